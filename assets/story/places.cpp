// What rooms, hidden-object scenes, mini-games and the items' views have in common: each is a
// module with a director.
#include "assets/rules/gates.h"
#include "assets/shared/cursors.h"
#include "assets/story/script.h"
#include "platform/renaming.h"
#include "platform/scene_data.h"

namespace story {
namespace {

class PlaceModule : public modules::Module {
 public:
  PlaceModule(const Place& place, const std::function<void(Director&)>& set_up)
      : director_(place, *this, *this) {
    ops["Init"] = [this, set_up] { set_up(director_); };
  }

 private:
  Director director_;
};

// The way back leads into a room of the chapter. Here it leads out, as the menu button does.
void LeadOut(const std::string& object) {
  for (const std::string& child : scene::Children(object)) {
    if (child.starts_with("grm_"))
      scene::Set(
          child,
          {.press = [] { bus::Send("Event_ButtonMenu_Click"); },
           .enter = [child] { common_impl::GateMouseEnter(CURSOR_DOWN, "replays", child); }});
    else
      LeadOut(child);
  }
}

}  // namespace

Place OwnPlace(Place::Kind kind, const std::string& word, const std::string& chapter) {
  const char* const prefix = kind == Place::InRoom ? "rm_" : kind == Place::InScene ? "ho_" : "mg_";
  const std::string object = prefix + word;
  return {.kind = kind,
          .word = word,
          .object = object,
          .scope = object,
          .room = object,
          .chapter = chapter,
          .owner = word,
          .folder = "assets/levels/" + chapter + "/" + object + "/"};
}

void Offer(const Place& place, const std::function<void(Director&)>& set_up) {
  modules::Offer(place.folder + "mod_" + place.word, place.object,
                 [=] { return std::make_unique<PlaceModule>(place, set_up); });
}

void OfferAgain(Place place, const std::function<void(Director&)>& set_up) {
  const std::string word = place.word, file = place.folder + "mod_" + word;
  place.again = true;
  place.word = place.owner = word + "_scr";
  place.object = place.scope = place.object + "_scr";
  modules::Offer("assets/levels/levelscr/" + place.object + "/mod_" + place.word, place.object,
                 [=] {
                   scene::Rename(word, place.word);
                   scene_data::Load(file);
                   LeadOut(place.object);
                   return std::make_unique<PlaceModule>(place, set_up);
                 });
}

}  // namespace story

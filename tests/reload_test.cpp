#include <gtest/gtest.h>

#include <cmath>
#include <fstream>
#include <sstream>

#include "assets/offer.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "platform/play/play.h"
#include "platform/scene_tree.h"
#include "tests/folder.h"

using namespace platform;

namespace {

// What a player can tell of an object.
std::string Look(const scene::Node& node, bool pressed) {
  const scene::State& state = node.state;
  std::ostringstream look;
  look << (state.active ? "" : "inactive, ") << (pressed ? "takes presses, " : "")
       << (state.drag ? "can be dragged, " : "") << "opacity " << state.alpha << ", at "
       << std::round(state.x) << " " << std::round(state.y);
  if (!state.res.empty()) look << ", " << state.res;
  if (node.kind == scene::Text) look << ", " << scene::ShownText(node);
  if (node.kind == scene::Animation && !state.playing) look << ", picture " << state.frame;
  return look.str();
}

using Looks = std::map<std::string, std::string>;

// All that is drawn or can be pressed.
void Collect(const scene::Node* node, Looks& looks, bool drawn = true, bool open = true) {
  if (!node || !node->state.visible) return;
  const bool begun =
      node->kind != scene::Video || node->state.playing || scene::Progress(*node) > 0;
  drawn = drawn && node->state.alpha > 0 && begun;
  open = open && node->state.input;
  const bool pressed = open && scene::HitArea(*node).w > 0;
  const bool picture = node->kind != scene::Group && node->kind != scene::Timer;
  if (pressed || (drawn && picture)) looks[node->name] = Look(*node, pressed);
  for (const scene::Node* child : node->children) Collect(child, looks, drawn, open);
}

// Some pictures change to and fro, so that it takes a good look to find them.
bool ChangesByItself(const std::string& name) {
  return name.find("_collect_") != std::string::npos ||
         name.find("_replace_") != std::string::npos || name.ends_with("_focus");
}

// The places that are open: a room, and a close-up or an item's view in it.
struct Places {
  std::string room = room::GetCurrent();
  std::string zone = common::GetCurrentSubRoom();
  std::string view = interface::GetCurrentInv();

  // What leads back to them: the close-up's gate, the item in the bar.
  std::string Gate() const { return zone.empty() ? "" : "gzz" + room.substr(2) + zone.substr(2); }
  std::string Item() const { return view.empty() ? "" : view.substr(view.find("inv_")); }
  Looks Look() const {
    Looks looks;
    for (const std::string& place : {room, zone, view}) Collect(scene::Find(place), looks);
    return looks;
  }
};

// One piece of the chapter, played by its script.
struct Stretch {
  const char* name;
  const char* event;  // that it begins with
  const char* room;
};
void PrintTo(const Stretch& stretch, std::ostream* out) { *out << stretch.name; }

class Playthrough {
 public:
  explicit Playthrough(const Stretch& stretch) {
    player_.Play("tests/play/steps/new_game.play");
    player_.Do(std::string("story ") + stretch.event + " in " + stretch.room);
  }

  // False if the line was no step of the story.
  bool Play(const std::string& line) {
    player_.Do(line);
    player_.Do("until free");
    player_.Do("wait 1");  // a search may be won
    if (Record() == record_ || IsAsked()) return false;
    record_ = Record();
    return true;
  }

  // The game is closed, and the player goes back to where it was left.
  void ComeBack() {
    player_.Do("wait 2");
    const Places places;
    player_.Do("restart");
    player_.Play("tests/play/steps/come_back.play");
    for (const std::string& way : {places.Gate(), places.Item()})
      if (scene::Exists(way)) player_.Do("press " + way);
    record_ = Record();  // the stopwatches have gone on
  }

  // All that stands still.
  Looks Scene() {
    player_.Do("wait 2");
    const Places places;
    Looks looks = places.Look();
    player_.Do("wait 0.47");  // no light blinks in this time
    const Looks later = places.Look();
    std::erase_if(looks, [&](const auto& entry) {
      const auto same = later.find(entry.first);
      return ChangesByItself(entry.first) || same == later.end() || same->second != entry.second;
    });
    return looks;
  }

 private:
  static const Value& Record() { return profiles::profile_global()["progress"]["std"]; }

  // The game waits for an answer that it does not ask for again.
  static bool IsAsked() {
    return scene::Get("obj_int_dialog_character_input").input ||
           scene::Get("obj_int_dialog_ho_impl_root").visible;
  }

  TemporaryFolder folder_;
  play::Player player_{{.saves = folder_.path}, OfferGame};
  Value record_;
};

class Reload : public testing::TestWithParam<Stretch> {
 protected:
  using Scenes = std::map<int, Looks>;  // by the line that was played

  Scenes Play(bool restarts) {
    Scenes scenes;
    Playthrough game(GetParam());
    std::ifstream script(std::string("tests/play/level1/") + GetParam().name + ".play");
    int number = 1;
    for (std::string line; std::getline(script, line); ++number) try {
        lines_[number] = line;
        if (!game.Play(line)) continue;
        if (restarts) game.ComeBack();
        scenes[number] = game.Scene();
      } catch (const play::Failure& failure) {
        ADD_FAILURE() << (restarts ? "with restarts, " : "") << number << ": " << line << "\n"
                      << failure.what();
        break;
      }
    return scenes;
  }

  std::map<int, std::string> lines_;
};

// Whenever a player closes the game: what was there before is there again.
TEST_P(Reload, ChangesNothing) {
  const Scenes played = Play(false), reloaded = Play(true);
  EXPECT_FALSE(played.empty());
  for (const auto& [number, before] : played) {
    const auto after = reloaded.find(number);
    if (after == reloaded.end()) continue;
    std::string differences;
    for (const auto& [name, look] : before)
      if (const auto now = after->second.find(name); now == after->second.end())
        differences += "\n  " + name + " is gone; it was: " + look;
      else if (now->second != look)
        differences += "\n  " + name + " was: " + look + "\n    is: " + now->second;
    for (const auto& [name, look] : after->second)
      if (!before.contains(name)) differences += "\n  " + name + " is new: " + look;
    EXPECT_TRUE(differences.empty()) << differences << "\n" << number << ": " << lines_[number];
  }
}

INSTANTIATE_TEST_SUITE_P(
    Level1, Reload,
    testing::Values(Stretch{"qvoffice_1", "see_intro_1", "rm_qvoffice"},
                    Stretch{"qvoffice_2", "see_zirnelreport", "rm_qvoffice"},
                    Stretch{"ballroom_1", "see_skull_1", "rm_ballroom"},
                    Stretch{"annabag", "clk_annabag1", "rm_ballroom"},
                    Stretch{"jamesconnector_on", "clk_jamesconnector_open", "rm_ballroom"},
                    Stretch{"warmclothes", "use_nailscissors", "rm_ballroom"},
                    Stretch{"ballroom_2", "use_climbinghook", "rm_ballroom"},
                    Stretch{"frozenisland_1", "opn_frozenisland", "rm_frozenisland"},
                    Stretch{"jamesconnector_call", "clk_jamesconnector_call", "rm_frozenisland"},
                    Stretch{"story", "win_story", "mg_story"},
                    Stretch{"frozenisland_2", "see_skull_2", "rm_frozenisland"},
                    Stretch{"ballroom_3", "use_oldvikingaxe", "rm_ballroom"},
                    Stretch{"frozenisland_3", "use_planks", "rm_frozenisland"},
                    Stretch{"ballroom_4", "use_arrowhead", "rm_ballroom"},
                    Stretch{"frozenisland_4", "use_lampad", "rm_frozenisland"},
                    Stretch{"vikingletter", "opn_vikingletter", "rm_frozenisland"},
                    Stretch{"mcgraystudy_1", "opn_mcgraystudy", "rm_mcgraystudy"},
                    Stretch{"mcgraystudy_2", "use_fingerprint", "rm_mcgraystudy"},
                    Stretch{"mcgraystudy_3", "use_picture1", "rm_mcgraystudy"},
                    Stretch{"mcgraystudy_4", "use_picture2", "rm_mcgraystudy"},
                    Stretch{"mcgraysecretroom_1", "opn_mcgraysecretroom", "rm_mcgraysecretroom"},
                    Stretch{"heirdiary", "use_heircameo", "rm_mcgraysecretroom"},
                    Stretch{"mcgraystudy_5", "use_mcgraymonogram", "rm_mcgraystudy"},
                    Stretch{"mcgraysecretroom_2", "use_chestofdrawerskey", "rm_mcgraysecretroom"},
                    Stretch{"vodezuzmansion_1", "opn_vodezuzmansion", "rm_vodezuzmansion"},
                    Stretch{"brownconnector", "clk_brownconnector_on", "rm_vodezuzmansion"},
                    Stretch{"vodezuzmansion_2", "see_vodezuzmansion_message_dark_vozo_2",
                            "rm_vodezuzmansion"},
                    Stretch{"vodezuzmansion_3", "get_mouldingpiece14", "rm_vodezuzmansion"},
                    Stretch{"vodezuzmansion_4", "use_drone", "rm_vodezuzmansion"},
                    Stretch{"vodezuzmansion_5", "use_ducktape", "rm_vodezuzmansion"},
                    Stretch{"vodezuzmansion_6", "use_ancientlatch", "rm_vodezuzmansion"},
                    Stretch{"vodezuzmansion_7", "use_nanoscrewdriver", "rm_vodezuzmansion"},
                    Stretch{"mcgraystudy_6", "use_nanoscrewdriverhandle", "rm_mcgraystudy"},
                    Stretch{"breakingsecurity", "win_breakingsecurity", "mg_breakingsecurity"},
                    Stretch{"mcgraydesk", "opn_mcgraydesk", "ho_mcgraydesk"},
                    Stretch{"ordersecret", "opn_ordersecret", "ho_ordersecret"},
                    Stretch{"mtcastletower_1", "opn_mtcastletower", "rm_mtcastletower"},
                    Stretch{"emptyshield", "use_crystal33", "rm_mtcastletower"},
                    Stretch{"mtcastletower_2", "use_mtshield", "rm_mtcastletower"},
                    Stretch{"sword", "use_powerglobe", "rm_mtcastletower"},
                    Stretch{"mtcastletower_3", "use_palm", "rm_mtcastletower"}),
    [](const auto& stretch) { return std::string(stretch.param.name); });

}  // namespace

#include "assets/shared/labels.h"

#include <algorithm>
#include <sstream>

#include "assets/shared/object_names.h"
#include "platform/engine.h"
#include "platform/files.h"
#include "platform/strings.h"
#include "platform/texts.h"

using namespace platform;

namespace labels {
namespace {

// Words of a name that tell how an object is used, not what it is.
constexpr Name kUnspoken[] = {"int",    "impl",  "dialog", "button",   "back",  "focus",  "inv",
                              "deploy", "but",   "ext",    "scr",      "ce",    "clk",    "lvl1",
                              "lvl2",   "lvl3",  "menu",   "portrait", "morph", "layers", "hh",
                              "big",    "small", "noname", "portret",  "zz",    "ho"};

// "red_key_focus" becomes "Red Key".
std::string Readable(Name name) {
  std::string readable;
  while (!name.empty()) {
    const size_t end = std::min(name.find('_'), name.size());
    const std::string word(names::WithoutNumber(name.substr(0, end)));
    name.remove_prefix(std::min(end + 1, name.size()));
    const bool number = word.find_first_not_of("0123456789") == std::string::npos;
    if (number || std::ranges::count(kUnspoken, word)) continue;
    if (!readable.empty()) readable += ' ';
    readable += static_cast<char>(std::toupper(static_cast<unsigned char>(word[0])));
    readable += word.substr(1);
  }
  return readable;
}

std::string NameOf(const scene::Node& node) {
  const std::string name = names::InBar(node);
  Name own = names::AfterKind(name);
  if (const scene::Node* const place = names::PlaceOf(node)) {
    const bool view = place->name.starts_with("deploy_inv_");
    const std::string word =
        std::string(view ? Name(place->name) : names::AfterKind(place->name)) + '_';
    if (own.starts_with(word)) own.remove_prefix(word.size());
  }
  // A counter has one picture for each number.
  if (node.kind == scene::Animation && own.ends_with("_num")) return Digits(node.state.frame);
  // Things to find, rooms, ways and items have names that players know.
  if (const std::string given = Given(name); !given.empty()) return given;
  for (const char* kind : {"pop_", "inv_"})
    if (const std::string key = kind + std::string(own); strings::Known(key))
      return strings::Get(key);
  // One object shows many things in turn: the speaker, the item in the middle.
  const std::string& shown = node.state.res;
  const std::string file = shown.substr(shown.rfind('/') + 1);
  const std::string agent = "str_int_dialog_portrait_" + names::LastWord(file);
  if (strings::Known(agent)) return strings::Get(agent);
  if (!shown.empty()) return Readable(file);
  const std::string item = "inv_" + names::LastWord(own);
  if (!strings::Known(item)) return Readable(own);
  return Readable(own.substr(0, own.rfind('_') + 1)) + " " + strings::Get(item);
}

// Drawings by the words for what they show.
class Drawings {
 public:
  Drawings() {
    const files::Path file = files::Asset("assets/shared/things", ".yaml");
    if (file.empty()) return;
    const Value drawings = files::Yaml(file);
    for (const auto& [words, drawing] : drawings.items()) {
      std::istringstream list(words);
      for (std::string word; std::getline(list >> std::ws, word, ',');) drawings_[word] = drawing;
    }
  }

  // "The red key to the cellar" is a key.
  std::string Find(std::string name) const {
    std::ranges::transform(name, name.begin(), [](unsigned char c) { return std::tolower(c); });
    for (const char* next : {" of ", " to ", " with ", " in ", " on ", " for ", " that "})
      name.resize(std::min(name.size(), name.find(next)));
    const auto found = drawings_.find(name.substr(name.rfind(' ') + 1));
    return found == drawings_.end() ? "" : found->second;
  }

 private:
  std::map<std::string, std::string> drawings_;
};

}  // namespace

std::string Given(Name name) {
  const std::string key = "tsk_" + std::string(names::AfterKind(name));
  if (strings::Known(key)) return strings::Get(key);
  const std::string kind(names::WithoutNumber(key));
  return strings::Known(kind) ? strings::Get(kind) : "";
}

// In the bar, and where things are searched for, a drawing must do without its name.
looks::Label Of(const scene::Node& node) {
  const std::string name = NameOf(node);
  const std::string drawing = engine::Own<Drawings>().Find(name);
  const scene::Node* const place = names::PlaceOf(node);
  const bool silent = place ? place->name.starts_with("ho_") || names::Contains(node.name, "_ho_")
                            : names::InBar(node).starts_with("inv_");
  return {silent && !drawing.empty() ? "" : name, drawing};
}

// A small view of a room, on the map or in a window, is painted as the room itself.
std::string SubjectOf(const scene::Node& node) {
  if (const Name room = names::RoomOnMap(node.name); !room.empty())
    return "rm_" + std::string(room);
  const std::string& shown = node.state.res;
  size_t place = 0;
  for (const Name kind : {"/rm_", "/ho_", "/mg_"})
    if (const size_t at = shown.rfind(kind); at != std::string::npos)
      place = std::max(place, at + 1);
  return place == 0 ? names::InBar(node) : shown.substr(place, shown.find('/', place) - place);
}

}  // namespace labels

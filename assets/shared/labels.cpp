#include "assets/shared/labels.h"

#include <algorithm>
#include <sstream>

#include "assets/shared/common.h"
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

// "lamp" of "spr_hall_lamp", which stands in the hall.
std::string OwnWord(const scene::Node& node) {
  const std::string name = names::InBar(node);
  Name own = names::AfterKind(name);
  if (const scene::Node* const place = names::PlaceOf(node)) {
    const bool view = place->name.starts_with("deploy_inv_");
    const std::string word =
        std::string(view ? Name(place->name) : names::AfterKind(place->name)) + '_';
    if (own.starts_with(word)) own.remove_prefix(word.size());
  }
  return std::string(own);
}

// The picture that an object shows may change: the speaker, the item in the middle, what to find
// next.
std::string ShownFile(const scene::Node& node) {
  return node.state.res.substr(node.state.res.rfind('/') + 1);
}

// For what nobody has given a name.
std::string Guess(const scene::Node& node) {
  if (!node.state.res.empty()) return Readable(ShownFile(node));
  const std::string own = OwnWord(node), item = "inv_" + names::LastWord(own);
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

  // "The red key to the cellar" is a key: what stands before the first "to" comes first.
  std::string Find(const std::string& name) const {
    std::string words = " ";
    for (const unsigned char c : name + ' ')
      if (std::isalnum(c) || c == '\'')
        words += std::tolower(c);
      else if (words.back() != ' ')
        words += ' ';
    size_t end = words.size();
    for (const char* next :
         {" of ", " to ", " with ", " without ", " in ", " on ", " across ", " for "})
      end = std::min(end, words.find(next));
    const std::string drawing = LastOf(words, end - 1);
    return drawing.empty() ? LastOf(words, words.size()) : drawing;
  }

 private:
  // Of words that end together the most are meant. All begin at `last` or before.
  std::string LastOf(const std::string& text, size_t last) const {
    std::pair<size_t, size_t> best;  // its end and its length
    std::string found;
    for (const auto& [words, drawing] : drawings_) {
      const size_t at = text.rfind(' ' + words + ' ', last);
      const std::pair rank = {at + words.size(), words.size()};
      if (at != std::string::npos && rank > best) best = rank, found = drawing;
    }
    return found;
  }

  std::map<std::string, std::string> drawings_;
};

// A place needs no small drawing of what the scene shows there already. A light that only passes
// over it when it is pressed shows nothing.
bool IsDrawnBeneath(const scene::Node& place, const std::string& drawing) {
  return std::ranges::any_of(names::PicturesBeneath(place), [&](const scene::Node* picture) {
    const looks::Shape shape = looks::Of(*picture).shape;
    return shape != looks::Shape::Nothing && shape != looks::Shape::Shine &&
           Of(*picture).drawing == drawing;
  });
}

}  // namespace

std::string Given(const scene::Node& node) {
  std::string task = "tsk_" + std::string(names::AfterKind(names::InBar(node)));
  // A picture in place of the written list is that of the thing to find.
  const Name in_panel = "_taskpanel";
  if (const size_t at = task.find(in_panel); at != std::string::npos)
    task.erase(at, in_panel.size());
  std::string kind(names::WithoutNumber(task));
  if (kind.ends_with('_')) kind.pop_back();
  const std::string place = "pop_" + OwnWord(node);
  for (const std::string& key : {task, kind, place, place + "_ce"})
    if (strings::Known(key)) return strings::Get(key);
  return "";
}

bool IsAwaited(const scene::Node& node) {
  const scene::Node* const place = names::PlaceOf(node);
  return node.state.playing && !node.state.loop && !(place && place->name == "rm_menu");
}

std::string WordsOn(const scene::Node& page) {
  const Name name = page.name, near = "_big";
  if (!name.ends_with(near)) return "";
  const std::string key =
      "bbt_" + std::string(names::AfterKind(name.substr(0, name.size() - near.size())));
  const std::string remark = strings::Known(key) ? strings::Get(key) : "";
  return remark.starts_with('"') ? remark.substr(1, remark.find('"', 1) - 1) : "";
}

// Where a drawing must do without its name: in the bar, where things are searched for or hide among
// the others, and where nothing can be done with it. The way out always says where it leads.
bool IsSilent(const scene::Node& node) {
  if (!WordsOn(node).empty()) return false;
  const scene::Node* const place = names::PlaceOf(node);
  const auto is = [&](Name part) { return names::Contains(node.name, part); };
  if (!place) return names::InBar(node).starts_with("inv_") || is("_secret_");
  const bool way_out = node.name.starts_with("grm_");
  const bool searched = place->name.starts_with("ho_") || place->name.ends_with("_secret");
  return (searched && !way_out) || is("_ho_") || is("_collect_") || is("_collect2_") ||
         (!node.state.input && !IsAwaited(node));
}

// "2/3": each piece of an item has a small picture beside the counter.
std::string Count(const scene::Node& node) {
  const auto pieces = std::ranges::count(node.parent->children, scene::Sprite, &scene::Node::kind);
  return Digits(node.state.frame) + "/" + Digits(pieces);
}

std::string NameOf(const scene::Node& node) {
  const std::string own = OwnWord(node), file = ShownFile(node);
  if (names::Counts(node)) return Count(node);
  if (const std::string words = WordsOn(node); !words.empty()) return words;
  if (const std::string given = Given(node); !given.empty()) return given;
  const std::string place(names::AfterKind(node.name.substr(0, node.name.find('_', 4))));
  const std::string hunted = file.substr(0, file.rfind("_off"));  // in the secret room
  // What a small view is about: "The bomb" on the way to play it again.
  const std::string about = own.ends_with("_subject") ? "str_" + place + '_' + file : "";
  for (const std::string& key :
       {own, "inv_" + names::WholeItem(own), "str_int_dialog_portrait_" + names::LastWord(file),
        "tsk_" + place + "_ho_" + file, about, "str_task_secret_" + hunted})
    if (strings::Known(key)) return strings::Get(key);
  return "";
}

int SubtitlesTold(const scene::Node& node) {
  const double now = scene::Progress(node) * node.reel.length;
  return int(std::ranges::count_if(node.reel.subtitles, [now](const auto& subtitle) {
    return subtitle.first <= now && !subtitle.second.empty();
  }));
}

looks::Label Of(const scene::Node& node) {
  const auto& drawings = engine::Own<Drawings>();
  // What was spoken of last stays in the picture.
  for (int told = SubtitlesTold(node); told > 0; --told) {
    const std::string& text = std::next(node.reel.subtitles.begin(), told - 1)->second;
    if (const std::string still = drawings.Find(strings::Get(text)); !still.empty())
      return {"", still};
  }
  std::string name = NameOf(node);
  if (name.empty() && node.kind != scene::Video) name = Guess(node);
  std::string drawing = drawings.Find(name);
  if (node.kind == scene::Group && IsDrawnBeneath(node, drawing)) drawing.clear();
  return {!drawing.empty() && IsSilent(node) ? "" : name, drawing};
}

// A small view of a room, on the map or in a window, is painted as the room itself, a close-up in
// the colours of its room, and what is numbered like its neighbours, unless it is a room.
std::string SubjectOf(const scene::Node& node) {
  if (node.name.starts_with("zz_")) return node.name + ' ' + common::GetCurrentRoom();
  if (const Name room = names::RoomOnMap(node.name); !room.empty())
    return "rm_" + std::string(room);
  const std::string& shown = node.state.res;
  size_t place = 0;
  for (const Name kind : {"/rm_", "/ho_", "/mg_"})
    if (const size_t at = shown.rfind(kind); at != std::string::npos)
      place = std::max(place, at + 1);
  if (place > 0) return shown.substr(place, shown.find('/', place) - place);
  std::string name = names::InBar(node);
  // What is played again looks as it did the first time.
  if (const size_t at = (name + '_').find("_scr_"); at != std::string::npos) name.erase(at, 4);
  return name.starts_with("rm_") ? name : std::string(names::WithoutNumber(name));
}

}  // namespace labels

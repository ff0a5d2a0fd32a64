#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <fstream>
#include <regex>
#include <sstream>

#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "platform/scene_tree.h"
#include "tests/chapters.h"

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

// One piece of a chapter, played by its script.
struct Stretch {
  std::string level, name, event, room;  // the last two are where it begins

  std::string File() const { return "tests/play/" + level + "/" + name + ".play"; }
};
void PrintTo(const Stretch& stretch, std::ostream* out) { *out << stretch.name; }

class Playthrough : chapters::Player {
 public:
  explicit Playthrough(const Stretch& stretch)
      : Player(stretch.level, stretch.event, stretch.room) {}

  // False if the line was no step of the story.
  bool Play(const std::string& line) {
    Do(line);
    Do("until free");
    Do("wait 1");  // a search may be won, and its reward come later
    Do("until free");
    if (Record() == record_ || IsAsked()) return false;
    record_ = Record();
    return true;
  }

  // The game is closed, and the player goes back to where it was left.
  void Restart() {
    Do("wait 2");
    const Places places;
    ComeBack();
    for (const std::string& way : {places.Gate(), places.Item()})
      if (scene::Exists(way)) Do("press " + way);
    record_ = Record();  // the stopwatches have gone on
  }

  // All that stands still.
  Looks Scene() {
    game().Move({512, 2});  // nothing lights up there
    Do("wait 2");
    const Places places;
    Looks looks = places.Look();
    Do("wait 0.47");  // no light blinks in this time
    const Looks later = places.Look();
    std::erase_if(looks, [&](const auto& entry) {
      const auto same = later.find(entry.first);
      return ChangesByItself(entry.first) || same == later.end() || same->second != entry.second;
    });
    return looks;
  }

 private:
  // The game waits for an answer that it does not ask for again.
  static bool IsAsked() {
    return scene::Get("obj_int_dialog_character_input").input ||
           scene::Get("obj_int_dialog_ho_impl_root").visible;
  }

  Value record_;
};

class Reload : public testing::TestWithParam<Stretch> {
 protected:
  using Scenes = std::map<int, Looks>;  // by the line that was played

  Scenes Play(bool restarts) {
    Scenes scenes;
    Playthrough game(GetParam());
    std::ifstream script(GetParam().File());
    int number = 1;
    for (std::string line; std::getline(script, line); ++number) try {
        lines_[number] = line;
        if (!game.Play(line)) continue;
        if (restarts) game.Restart();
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

// A first line that says neither where the script begins nor why it is left out fails the test.
std::vector<Stretch> Stretches() {
  static const std::regex from("# From (\\w+) in (\\w+)"), left_out("# No reload: .+");
  std::vector<Stretch> stretches;
  for (const chapters::Chapter& chapter : chapters::All()) {
    for (const auto& file : std::filesystem::directory_iterator("tests/play/" + chapter.level)) {
      std::string line;
      std::getline(std::ifstream(file.path()) >> std::ws, line);
      std::smatch begins;
      if (std::regex_match(line, left_out)) continue;
      std::regex_match(line, begins, from);
      stretches.push_back({chapter.level, file.path().stem(), begins[1], begins[2]});
    }
  }
  std::ranges::sort(stretches, {}, &Stretch::File);
  return stretches;
}

INSTANTIATE_TEST_SUITE_P(Chapters, Reload, testing::ValuesIn(Stretches()), [](const auto& stretch) {
  return stretch.param.level + "_" + stretch.param.name;
});

}  // namespace

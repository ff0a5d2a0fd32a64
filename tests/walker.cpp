#include "tests/walker.h"

#include "assets/offer.h"
#include "assets/rules/events.h"
#include "assets/rules/hints.h"
#include "assets/rules/notes.h"
#include "assets/shared/core.h"
#include "assets/shared/interface/interface.h"
#include "platform/play/conditions.h"
#include "platform/scene_tree.h"

using namespace platform;

namespace {

constexpr int kBackKey = 27;
constexpr double kWidths[] = {1024, 1366};

// Presses and drags by chance, half of them what answers to it, and now and then uses the back key
// or makes the window wide or narrow.
class Hand {
 public:
  Hand(Game& game, unsigned seed) : game_(game), random_(seed) {}

  void Act() {
    if (Draw(20) == 0) game_.Key(kBackKey);
    if (Draw(50) == 0) game_.Resize(kWidths[Draw(std::size(kWidths))]);
    const bool drags = Draw(4) == 0;
    const Point from = Spot(drags);
    if (GivesUp(from)) return;
    game_.Move(from);
    game_.Press(from);
    if (drags) {
      game_.Advance(0.1);
      const Point to = Spot();
      game_.Move(to);
      game_.Advance(0.1);
      game_.Release(to);
    } else {
      game_.Release(from);
    }
    game_.Advance(0.1 * Draw(20));
  }

  // The buttons around the game answer at any time: while one room makes way for the next, and
  // while the last move of a puzzle is still on its way.
  void Hurry() {
    static const Names kAround = {"obj_int_button_map_button", "obj_int_button_guide",
                                  "obj_int_button_menu",       "obj_int_button_skull",
                                  "obj_int_button_portrait",   "obj_int_button_hint_button"};
    game_.Advance(0.1 * Draw(25));
    std::vector<Point> spots;
    for (const std::string& button : kAround)
      if (const scene::Node* const node = scene::Find(button))
        if (const auto spot = scene::OpenPoint(*node)) spots.push_back(*spot);
    if (Draw(2) == 0) spots.resize(std::min<size_t>(spots.size(), 1));  // the map most of all
    for (size_t presses = 2 + Draw(3); presses > 0 && !spots.empty(); --presses) {
      const Point spot = spots[Draw(spots.size())];
      if (!GivesUp(spot)) Click(spot);
      game_.Advance(0.1 * Draw(9));
      spots.clear();
      if (const scene::Node* const around = scene::Find("interface_layer"))
        Collect(*around, false, spots);
    }
  }

  void PutDown() {
    if (input::Dragged().empty()) return;
    game_.Press(input::Pointer());
    game_.Release(input::Pointer());
  }

 private:
  size_t Draw(size_t count) { return random_() % count; }

  void Click(Point spot) {
    game_.Move(spot);
    game_.Press(spot);
    game_.Release(spot);
  }

  // In the menu a player may delete all that was reached.
  static bool GivesUp(Point spot) {
    static const Names kWays = {"menu_but_profile", "menu_but_personaldata",
                                "dialog_common_button_left"};
    const scene::Node* const node = modules::Find("menu") ? scene::At(spot) : nullptr;
    return node && std::ranges::find(kWays, node->name) != kWays.end();
  }

  Point Spot(bool dragged = false) {
    std::vector<Point> spots;
    if (Draw(2) == 0) Collect(scene::Root(), dragged, spots);
    if (spots.empty()) return {Draw(1366) - 171.0, 1.0 * Draw(768)};
    return spots[Draw(spots.size())];
  }

  static void Collect(const scene::Node& node, bool dragged, std::vector<Point>& spots) {
    if (!node.state.visible || !node.state.active || !node.state.input) return;
    if (node.state.drag || (!dragged && node.state.press))
      if (const auto spot = scene::OpenPoint(node)) spots.push_back(*spot);
    for (const scene::Node* child : node.children) Collect(*child, dragged, spots);
  }

  Game& game_;
  std::minstd_rand random_;
};

const std::string kSkip = "obj_int_button_skip_button";
const std::string kNextStage = "spr_story_next_btn";  // of a puzzle in stages

bool CanBePressed(const std::string& object) {
  const scene::Node* const node = scene::Find(object);
  return node && scene::OpenPoint(*node);
}

Setup DeviceOf(unsigned seed) {
  return {.device = seed % 2 ? "android" : "pc", .width = kWidths[seed / 2 % 2]};
}

void Choose(common::GameMode mode) {
  profiles::profile_global()["gamemode"] = mode;
  common::UpdateGameMode();
}

std::string Next() {
  for (const common::ProgressRow& row : common::game().progress_names_room)
    if (!common_impl::IsEventDone(row.event)) return row.event;
  return "the end";
}

}  // namespace

Walker::Walker(const std::string& level, const std::string& event, const std::string& room,
               unsigned seed)
    : Player(level, event, room, DeviceOf(seed)), seed_(seed), random_(seed) {}

// What a hint may change: the story, or where the player is.
std::string Walker::State() const {
  return Record().dump() + room::GetCurrent() + common::GetCurrentSubRoom();
}

// Also from the menu.
bool Walker::IsDone(const std::string& event) const {
  const Value record = Record().value(event, Value::object());
  return record.value("done", 0) == 1;
}

void Walker::Step(bool hasty) {
  if (CanBePressed(kNextStage)) {
    Do("press " + kNextStage);
  } else if (CanBePressed(kSkip)) {
    Do("wait 70");  // until it is charged
    Do("press " + kSkip);
  } else if (common_impl::IsNoteOpen() && !interface::GetCurrentInv().empty()) {
    Do("click 512 300");  // whoever has read it takes it out of the item
  } else {
    try {
      Do("hint");
    } catch (const play::Failure&) {
      // What was read on the way may have led into a puzzle. Or the back key has lifted the lock
      // while something still moves.
      if (!CanBePressed(kSkip)) {
        Do("wait 10");
        Do("hint");
      }
    }
  }
  if (hasty) Hurry();
  Do("until free");
  Do("wait 1");
  Do("until free");
}

// Whoever plays without hints must find the way himself: by the map, or through a gate. The
// close-up that holds the next step sparkles.
void Walker::FindWay() const {
  for (const common::ProgressRow& row : common::game().progress_names_room) {
    const auto step = common_impl::hint().find(row.event);
    if (step == common_impl::hint().end() || common_impl::IsEventDone(row.event)) continue;
    const std::string& room = step->second.room;
    const std::string& gate = step->second.zz_gate;
    const bool now = std::ranges::all_of(row.after, common_impl::IsEventDone);
    if (now && room == room::GetCurrent() && gate.starts_with("gzz_") &&
        scene::Get(gate).fx.empty())
      throw play::Failure("nothing sparkles at " + gate);
    const std::string word = common::GetObjectName(room);
    if (!room.starts_with("rm_") || room == common::GetCurrentRoom() || IsDone("opn_" + word))
      return;
    for (const std::string& other : common::game().room_names) {
      const std::string way = "grm_" + common::GetObjectName(other) + "_" + word;
      if (!scene::Exists(way)) continue;
      common::CallRoomEventHandlers(other);  // a loaded game rebuilds it when somebody comes there
      const scene::State& gate = scene::Get(way);
      if (gate.active && gate.input) return;
    }
    throw play::Failure("nothing but a hint leads to " + room);
  }
}

// Somebody who cannot wait for what comes of it, in any mode. At times the power fails, too.
void Walker::Hurry() {
  Choose(common::GameMode(random_() % common::gamemode_types.size()));
  Hand hand(game(), random_());
  hand.Hurry();
  hand.PutDown();
  Do(random_() % 10 == 0 ? "kill" : "wait 2");
  GoBack();
  Choose(common::kCasual);  // there may be no hints in the others
}

void Walker::WalkTo(const std::string& event) {
  constexpr int kPatience = 16;  // a lock of three wheels takes fifteen presses
  std::string before;
  int idle = 0;
  try {
    while (!IsDone(event)) {
      if (seed_ > 0 && random_() % 20 == 0) {
        Fidget(random_());
        if (IsDone(event)) return;  // by chance, and there may be no story to go back to
        GoBack();
        Choose(common::kCasual);  // there may be no hints in the others
        idle = 0;
      }
      FindWay();
      before = State();
      const bool hasty = seed_ > 0 && random_() % 4 == 0;
      Step(hasty);
      idle = State() == before && !hasty ? idle + 1 : 0;
      if (idle == kPatience) throw play::Failure("hints lead no further");
    }
    // Nothing of the story has been passed over on the way.
    for (const common::ProgressRow& row : common::game().progress_names_room) {
      if (row.event == event) break;
      if (!IsDone(row.event)) throw play::Failure("nobody has seen " + row.event);
    }
  } catch (const play::Failure& failure) {
    throw play::Failure("on the way to " + event + ", at " + Next() + ": " + failure.what() + "\n" +
                        play::CurrentGuide().where());
  }
}

// Presses and drags anywhere, in any mode. In the end the game is closed, or the power fails, or
// the player has had enough of it.
void Walker::Fidget(unsigned seed) {
  Choose(common::GameMode(seed % common::gamemode_types.size()));
  Hand hand(game(), seed);
  for (int act = 0; act < 100; ++act) hand.Act();
  hand.PutDown();
  const char* const ends[] = {"restart", "kill", "wait 2"};
  Do(ends[seed / 4 % std::size(ends)]);
}

// From the first logo, the menu or whatever window is open, into the chapter.
void Walker::GoBack() {
  const Names ways = {"obj_intro_logo",
                      "obj_int_dialog_video_skip",
                      "dialog_common_button_right",
                      "dialog_common_button_center",
                      "dialog_gamemode_custom_button_center",
                      "dialog_gamemode_button_right",
                      "dialog_options_button_right",
                      "dialog_options_button_center",
                      "obj_map_btn_close",
                      "wnd_int_strategy_guide_image",
                      "btn_int_strategy_guide_button_close",
                      "obj_achievements_btn_exit",
                      "obj_collectibles_btn_exit",
                      "obj_collectibles2_btn_exit",
                      "obj_credits_btn_quit",
                      "btn_sequel_back",
                      "btn_extra_mainmenu",
                      "spr_menu_but_back_button",
                      "dialog_playchoice_" + type() + "_play",
                      "menu_but_play"};
  constexpr int kLooks = 100;
  for (int look = 0; look < kLooks; ++look) {
    const auto way = std::ranges::find_if(ways, CanBePressed);
    const bool back = !modules::Find("menu") && room::GetCurrent() == common::GetCurrentRoom();
    if (way != ways.end()) {
      Do("press " + *way);
    } else if (!back) {
      Do("click 512 384");  // a picture may fill the screen
    } else if (play::Holds({"free"})) {
      return;
    }
    Do("wait 0.5");
  }
  throw play::Failure("there is no way back into the story");
}

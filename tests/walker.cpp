#include "tests/walker.h"

#include <random>

#include "assets/levels/common/rules/events.h"
#include "assets/levels/common/rules/notes.h"
#include "assets/offer.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "platform/play/conditions.h"
#include "platform/scene_tree.h"

using namespace platform;

namespace {

// Presses and drags by chance, half of them on things that answer.
class Hand {
 public:
  Hand(Game& game, unsigned seed) : game_(game), random_(seed) {}

  void Act() {
    const Point from = Spot();
    game_.Move(from);
    game_.Press(from);
    if (Draw(4) == 0) {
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

 private:
  size_t Draw(size_t count) { return random_() % count; }

  Point Spot() {
    std::vector<Point> spots;
    if (Draw(2) == 0) Collect(scene::Root(), spots);
    if (spots.empty()) return {1.0 * Draw(1024), 1.0 * Draw(768)};
    return spots[Draw(spots.size())];
  }

  static void Collect(const scene::Node& node, std::vector<Point>& spots) {
    if (!node.state.visible || !node.state.active || !node.state.input) return;
    if (node.state.press || node.state.drag)
      if (const auto spot = scene::OpenPoint(node)) spots.push_back(*spot);
    for (const scene::Node* child : node.children) Collect(*child, spots);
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

std::string Next() {
  for (const common::ProgressRow& row : common::game().progress_names_room)
    if (!common_impl::IsEventDone(row.event)) return row.event;
  return "the end";
}

}  // namespace

// What a hint may change: the story, or where the player is.
std::string Walker::State() const {
  return Record().dump() + room::GetCurrent() + common::GetCurrentSubRoom();
}

void Walker::Step() {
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
      if (!CanBePressed(kSkip)) throw;  // else what was read on the way has led into a puzzle
    }
  }
  Do("until free");
  Do("wait 1");
  Do("until free");
}

void Walker::WalkTo(const std::string& event, unsigned seed) {
  constexpr int kPatience = 16;  // a lock of three wheels takes fifteen presses
  std::minstd_rand random(seed);
  std::string before;
  int idle = 0;
  try {
    while (!common_impl::IsEventDone(event)) {
      if (seed > 0 && random() % 12 == 0) {
        Fidget(random());
        idle = 0;
      }
      before = State();
      Step();
      idle = State() == before ? idle + 1 : 0;
      if (idle == kPatience) throw play::Failure("hints lead no further");
    }
  } catch (const play::Failure& failure) {
    throw play::Failure("on the way to " + event + ", at " + Next() + ": " + failure.what() + "\n" +
                        play::CurrentGuide().where());
  }
}

// Presses and drags anywhere, until the game is closed or the power fails. No longer than to the
// menu: there a player may delete all that was reached.
void Walker::Fidget(unsigned seed) {
  Hand hand(game(), seed);
  for (int act = 0; act < 100 && !modules::Find("menu"); ++act) hand.Act();
  if (!level::Paused()) Do("until free");  // the options hold everything where it is
  Do(seed % 2 ? "restart" : "kill");
  ComeBack();
  Value& mode = profiles::profile_global()["gamemode"];
  if (mode == 0) return;
  mode = 0;  // there are no hints in the others
  ComeBack();
}

#include <algorithm>
#include <cmath>

#include "platform/bus.h"
#include "platform/engine.h"
#include "platform/input.h"
#include "platform/play/conditions.h"
#include "platform/scene_tree.h"

namespace platform::play {
namespace {

constexpr double kGlance = 0.05;   // a player looks again this often while things move,
constexpr double kRest = 0.25;     // and this often while they go round and round
constexpr double kHandTime = 0.2;  // for a drag
constexpr int kHandSteps = 8;

std::string NameAt(Point place) {
  const scene::Node* const node = scene::At(place);
  return node ? node->name : "";
}

// Where a press would reach an object.
std::optional<Point> SpotOf(const std::string& object) {
  const scene::Node* const node = scene::Find(object);
  return node ? scene::OpenPoint(*node) : std::nullopt;
}

// Where an object can be dropped on something.
std::optional<Point> Place(const std::string& target) {
  const scene::Node* const node = scene::Target(target);
  return node ? std::optional(scene::Middle(*node)) : std::nullopt;
}

// Until something may have changed.
double Pause() {
  const double due = engine::Seconds(engine::NextDue() - engine::Now());
  return std::min(due, engine::Moving() ? kGlance : kRest);
}

}  // namespace

std::string Obstacle(const std::string& object) {
  const scene::Node* const node = scene::Find(object);
  if (!node) return "there is no " + object;
  if (!scene::UnderRoot(*node)) return object + " is not on the screen";
  for (const scene::Node* at = node; at; at = at->parent) {
    const std::string name = at == node ? object : at->name + ", which holds " + object + ",";
    if (!at->state.visible) return name + " is hidden";
    if (!at->state.active) return name + " is inactive";
    if (!at->state.input) return name + " takes no input";
  }
  const std::string in_front = NameAt(scene::Middle(*node));
  if (in_front.empty() || in_front == object) return object + " has no place to press";
  return in_front + " lies in front of " + object;
}

Player::Player(Setup setup, Fn offer) : setup_(std::move(setup)), offer_(std::move(offer)) {
  Begin();
}
Player::~Player() = default;

void Player::Begin() {
  game_ = std::make_unique<Game>(setup_);
  offer_();
  const auto note = [this](const std::string& error) {
    if (error_.empty()) error_ = error;
  };
  bus::Subscribe(
      "script_error_message",
      [note](const Value& error) {
        note("the game's own code has failed: " + error["where"].get<std::string>() + ": " +
             error["what"].get<std::string>());
      },
      bus::Run);
  bus::Subscribe(
      "not_saved_message", [note](const Value&) { note("the game could not be saved"); }, bus::Run);
  game_->Start();
  frame_.Begin();
}

// A power cut leaves the game no word; the window's button lets it store what it must.
void Player::Restart(bool by_force) {
  if (!by_force && game_->Running()) game_->Close();
  game_.reset();
  Begin();
}

void Player::Advance(double seconds) {
  seconds_ += seconds;
  if (!setup_.show) return game_->Advance(seconds);
  const int frames = std::max(1, int(std::lround(seconds / Stopwatch::kFrame)));
  for (int i = 0; i < frames && game_->Running(); ++i) {
    game_->Advance(seconds / frames);
    frame_.Moved();
    if (game_->Running()) setup_.show();
    frame_.Next(CurrentGuide().where(), doing_);
  }
}

bool Player::Await(const std::function<bool()>& ready, double seconds) {
  const double end = seconds_ + seconds;
  while (!ready()) {
    if (!game_->Running()) throw Failure("the game has ended");
    const double left = end - seconds_;
    if (left <= 0) return false;
    Advance(std::min(left, Pause()));
  }
  return true;
}

Point Player::Reach(const std::string& object) {
  if (!input::Dragged().empty())
    PressAt(input::Pointer());  // one press took it, another gives it back
  std::optional<Point> spot;
  const bool reached = Await(
      [&] {
        const scene::Node* const node = scene::Find(object);
        if (node && (spot = scene::OpenPoint(*node))) return true;
        const Guide& guide = CurrentGuide();
        const std::string first =
            guide.first ? guide.first(object, node ? NameAt(scene::Middle(*node)) : "") : "";
        if (const auto way = SpotOf(first)) PressAt(*way);
        return false;
      },
      limit_);
  if (!reached) throw Failure(Obstacle(object));
  return *spot;
}

void Player::PressAt(Point place) {
  game_->Move(place);
  game_->Press(place);
  game_->Release(place);
}

void Player::DragTo(Point from, const std::function<Point()>& to, double seconds) {
  game_->Move(from);
  game_->Press(from);
  for (int step = 1; step <= kHandSteps; ++step) {
    const double part = static_cast<double>(step) / kHandSteps;
    const Point goal = to();
    game_->Move({from.x + (goal.x - from.x) * part, from.y + (goal.y - from.y) * part});
    Advance(seconds / kHandSteps);
  }
  const Point goal = to();
  game_->Move(goal);
  game_->Release(goal);
}

void Player::Drag(const std::string& object, const std::string& target) {
  const double end = seconds_ + limit_;
  std::optional<Point> place;
  if (!Await([&] { return (place = Place(target)).has_value(); }, limit_))
    throw Failure("nothing can be dropped on " + target + ": " + Obstacle(target));
  limit_ = end - seconds_;
  const Point from = Reach(object);
  DragTo(
      from, [&] { return place = Place(target).value_or(*place), *place; }, kHandTime);
}

void Player::FollowHint() {
  const Guide& guide = CurrentGuide();
  if (!guide.hint_charged || !guide.hinted) throw Failure("this game gives no hints");
  const double end = seconds_ + limit_;
  std::optional<Point> button;
  do {
    if (!Await(guide.hint_charged, end - seconds_)) throw Failure("the hint is not charged");
    Reach(guide.hint);  // what it reads on the way may set the story going
    Advance(kGlance);
    button = SpotOf(guide.hint);
  } while (!button || !guide.hint_charged());
  PressAt(*button);
  Names shown;
  if (!Await([&] { return !(shown = guide.hinted()).empty(); }, 2))
    throw Failure("the hint shows nothing");
  if (shown.size() > 1 && scene::Get(shown[0]).drag) return Drag(shown[0], shown[1]);
  std::ranges::stable_partition(
      shown, [](const std::string& object) { return SpotOf(object).has_value(); });
  PressAt(Reach(shown[0]));
  for (size_t other = 1; other < shown.size(); ++other)
    if (const auto spot = SpotOf(shown[other])) PressAt(*spot);
}

}  // namespace platform::play

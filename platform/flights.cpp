#include "platform/flights.h"

#include <algorithm>
#include <cmath>

#include "platform/course.h"
#include "platform/input.h"

namespace platform::flights {
namespace {

using engine::Time;
using scene::Node;
using scene::State;

constexpr Time kToPointer = 100'000;

class Flight final : public engine::Course {
 public:
  Flight(Node& node, const Value& record, Time whole, Fn call)
      : Course(&node, engine::Stands::AsFlight, whole, std::move(call)),
        type(record.value("type", "")),
        target_(record.value("toobj_name", "")),
        show_(record.value("show", 0) == 1),
        scale_(record.contains("scale") ? std::optional<double>(record["scale"]) : std::nullopt),
        from_{node.state.x, node.state.y},
        to_(from_) {}

  bool ToPointer() const { return type == "inventory_to_cursor"; }
  bool AtPointer() const { return ToPointer() && reached_; }

  void Show() override {
    // The bar may slide meanwhile; without a target the last place counts.
    if (ToPointer()) {
      to_ = input::Pointer();
    } else if (scene::Exists(target_)) {
      to_ = scene::Position(target_);
    }
    const double way =
        reached_ ? 1 : std::min(engine::Seconds(passed) / engine::Seconds(length), 1.0);
    const double t = way * way * (3 - 2 * way);  // it sets off and lands gently
    scene::Write(*on, &State::x, from_.x + (to_.x - from_.x) * t);
    scene::Write(*on, &State::y, from_.y + (to_.y - from_.y) * t);
  }

  Time Due() const override { return reported_ ? engine::kNever : length; }

  void Report() override {
    if (ToPointer()) {
      reached_ = reported_ = true;
      engine::Run(on->name, std::exchange(end, nullptr));
      return;
    }
    if (show_) scene::Set(target_, {.scale_x = 1, .scale_y = 1});
    if (type == "cursor_to_inventory" && scene::Exists(target_)) {
      scene::Attach(on->name, target_);
      scene::Set(on->name, {.x = 0, .y = 0, .scale_x = scale_, .scale_y = scale_});
    }
    Finish();
  }

  void Reach() {
    reached_ = true;
    Show();
  }

  const std::string type;

 private:
  const std::string target_;
  const bool show_;
  const std::optional<double> scale_;
  const Point from_;
  Point to_;
  bool reached_ = false;   // it is at the pointer
  bool reported_ = false;  // and was there in time
};

struct Flights {
  bool held = false;
};

// Under the layer of all flights, at the same place and as large as before.
void Lift(Node& node) {
  const scene::Transform before = scene::ToStage(node);
  scene::Attach(node.name, "transporter_layer");
  const scene::Transform layer = scene::ToStage(*node.parent);
  const Point place = scene::FromStage(*node.parent, {before.x, before.y});
  const double wide = std::hypot(before.xx, before.yx) / std::hypot(layer.xx, layer.yx);
  const double high = std::hypot(before.xy, before.yy) / std::hypot(layer.xy, layer.yy);
  scene::Set(node.name, {.x = place.x, .y = place.y, .scale_x = wide, .scale_y = high});
}

void Stop(Name type, const Node& node) {
  engine::ForEach<Flight>([&](Flight& flight) {
    if (flight.on == &node && (type.empty() || flight.type == type)) flight.Drop();
  });
}

Time Length(const Value& record) {
  const std::string type = record.value("type", "");
  if (type == "inventory_to_cursor") return kToPointer;
  if (type == "cursor_to_inventory") return 200'000;
  return 500'000 - engine::Micro(record.value("red_time", 0.0));
}

void Start(const Value& record, Fn end) {
  Node* const node = scene::Find(record.value("obj_name", ""));
  if (!node) {
    engine::Begin(std::make_unique<engine::Course>(nullptr, engine::Stands::Never, Length(record),
                                                   std::move(end)));
    return;
  }
  Stop("", *node);
  Lift(*node);
  auto flight = std::make_unique<Flight>(*node, record, Length(record), std::move(end));
  flight->held = engine::Own<Flights>().held;
  engine::Begin(std::move(flight));
}

}  // namespace

void FollowPointer() {
  engine::ForEach<Flight>([](Flight& flight) {
    if (flight.AtPointer()) flight.Show();
  });
}

void ReachPointer() {
  engine::ForEach<Flight>([](Flight& flight) {
    if (flight.ToPointer()) flight.Reach();
  });
}

void EndLevel() { engine::Own<Flights>().held = false; }

bool Carries(const Node& node) {
  bool carried = false;
  engine::ForEach<Flight>([&](const Flight& flight) {
    carried |= flight.ToPointer() && scene::LiesIn(node, *flight.on);
  });
  return carried;
}

}  // namespace platform::flights

namespace platform::engine {

void Transport(Name message, const Value& record, Fn end) {
  if (!record.is_object()) return;
  if (message == "transporter_move_command") {
    flights::Start(record, std::move(end));
  } else if (message == "transporter_stop_command") {
    if (const scene::Node* const node = scene::Find(record.value("obj_name", ""))) {
      flights::Stop(record.value("type", ""), *node);
    }
  } else if (message == "transporter_pause_command") {
    const bool held = record.value("pause", 0) == 1;
    Own<flights::Flights>().held = held;
    ForEach<flights::Flight>([&](flights::Flight& flight) { flight.held = held; });
  }
}

}  // namespace platform::engine

#include "platform/anim.h"

#include <array>

#include "platform/course.h"
#include "platform/film.h"
#include "platform/input_events.h"

namespace platform::anim {
namespace {

using engine::Time;
using scene::Node;
using scene::State;

using Field = double State::*;
using Fields = std::array<Field, 3>;  // null where there are fewer
using Values = std::array<double, 3>;

constexpr Fields kFields[] = {
    {&State::alpha},                     // Alpha
    {&State::x, &State::y},              // Place
    {&State::x},                         // X
    {&State::y},                         // Y
    {&State::z},                         // Z
    {&State::scale_x, &State::scale_y},  // Scale
    {&State::scale_x},                   // ScaleX
    {&State::scale_y},                   // ScaleY
    {&State::angle},                     // Angle
    {&State::r, &State::g, &State::b},   // Color
    {&State::clip_x},                    // ClipX
    {&State::clip_w},                    // ClipW
};

struct Mark {
  Time at;
  int easing;
  Values values;
};

double Ease(int easing, double t) {
  switch (easing) {
    case 1:
      return t * t;
    case 2:
      return 1 - (1 - t) * (1 - t);
    case 3:
      return t * t * (3 - 2 * t);
    default:
      return t;
  }
}

class Movement final : public engine::Course {
 public:
  Movement(Node* node, const Fields& fields, std::vector<Mark> marks, bool loops, Fn call)
      : Course(node, engine::Stands::AsMovement, marks.back().at, std::move(call)),
        fields_(fields),
        marks_(std::move(marks)),
        loops_(loops) {
    hurries = true;
  }

  void Show() override {
    if (loops_) passed %= length;
    const auto to =
        std::ranges::find_if(marks_, [this](const Mark& one) { return one.at > passed; });
    if (to == marks_.end()) return Write(marks_.back().values);
    const Mark& from = to[-1];
    const double t = Ease(
        to->easing, static_cast<double>(passed - from.at) / static_cast<double>(to->at - from.at));
    Values now;
    for (size_t i = 0; i < now.size(); ++i) {
      now[i] = from.values[i] + (to->values[i] - from.values[i]) * t;
    }
    Write(now);
  }

  Time Due() const override { return loops_ ? engine::kNever : length; }

  // Another movement takes these over, or they are to rest. The others go on and still report.
  void Release(const Fields& fields) {
    for (Field& own : fields_) {
      if (own && std::ranges::find(fields, own) != fields.end()) own = nullptr;
    }
    if (fields_ == Fields{}) Drop();
  }

 private:
  void Write(const Values& values) const {
    for (size_t i = 0; i < fields_.size(); ++i) {
      if (!fields_[i]) continue;
      const bool place = fields_[i] == &State::x || fields_[i] == &State::y;
      if (!place || !input::Holds(*on)) scene::Write(*on, fields_[i], values[i]);
    }
  }

  Fields fields_;
  const std::vector<Mark> marks_;  // the first one at 0
  const bool loops_;
};

void Release(const Node& node, const Fields& fields) {
  for (size_t i = node.courses.size(); i-- > 0;)  // from the last, as each may leave the row
    if (auto* const movement = dynamic_cast<Movement*>(node.courses[i])) movement->Release(fields);
}

enum class Way { Once, Relative, Round };

std::vector<Mark> Marks(const Node& node, const Fields& fields, const Keys& keys, Way way) {
  Values present{};
  for (size_t i = 0; i < fields.size(); ++i) {
    if (fields[i]) present[i] = node.state.*fields[i];
  }
  const Values base = way == Way::Relative ? present : Values{};
  std::vector<Mark> marks;
  if (keys.front().time > 0) marks.push_back({0, 0, present});
  for (const Key& key : keys) {
    marks.push_back(
        {engine::Micro(key.time), key.easing, {base[0] + key.a, base[1] + key.b, base[2] + key.c}});
  }
  if (marks.size() == 1) marks.push_back(marks.front());
  marks.back().at = std::max(marks.back().at, engine::kShortest);
  return marks;
}

void Begin(Name object, Property property, const Keys& keys, Way way, Fn end) {
  Node* const node = scene::Find(object);
  if (!node || keys.empty()) {
    const Time length = keys.empty() ? 0 : engine::Micro(keys.back().time);
    if (end) {
      engine::Begin(std::make_unique<engine::Course>(node, engine::Stands::AsMovement, length,
                                                     std::move(end)));
    }
    return;
  }
  const Fields& fields = kFields[property];
  Release(*node, fields);
  auto movement = std::make_unique<Movement>(node, fields, Marks(*node, fields, keys, way),
                                             way == Way::Round, std::move(end));
  movement->Show();
  engine::Begin(std::move(movement));
  if (fields[0] != &State::x && fields[0] != &State::y) return;
  if (!input::Holds(*node)) ++node->placed;
}

}  // namespace

void Run(Name object, Property property, const Keys& keys, Fn end) {
  Begin(object, property, keys, Way::Once, std::move(end));
}

void Loop(Name object, Property property, const Keys& keys) {
  Begin(object, property, keys, Way::Round, {});
}

void Shift(Name object, Property property, const Keys& keys, Fn end) {
  Begin(object, property, keys, Way::Relative, std::move(end));
}

void Stop(Name object, Property property) {
  if (const Node* const node = scene::Find(object)) Release(*node, kFields[property]);
}

void Play(Name object, Name tag, Fn end) { film::Play(object, &tag, std::move(end)); }

void Stop(Name object) {
  if (scene::Node* const node = scene::Find(object)) film::Stop(*node);
}

bool Has(Name object, Name tag) {
  const scene::Node* const node = scene::Find(object);
  if (!node || tag.empty()) return false;
  const Name name = node->name;
  return node->reel.tags.contains(tag) || name == tag ||
         (name.ends_with(tag) && name[name.size() - tag.size() - 1] == '_');
}

}  // namespace platform::anim

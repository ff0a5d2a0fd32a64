#include <algorithm>
#include <set>

#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/lock.h"

namespace interface {
namespace {

struct Side {
  std::string name;
  anim::Property axis;
  int sign;  // the way the picture moves
};
const Side kSides[] = {
    {"left", anim::X, 1}, {"right", anim::X, -1}, {"up", anim::Y, 1}, {"down", anim::Y, -1}};

constexpr char kArrows[] = "obj_int_slider";

// Arrows at the edges of a room whose picture is larger than the stage. Resting the pointer on one
// moves what lies in the room's group obj_<room>_center on by a pane, or back to the middle.
class Slider : public Widget {
 public:
  Slider();
  void Init(double z) override;
  void WideScreenUpdate() override;

 private:
  struct Room {
    double pane = 0;              // beyond the edges of the widest stage
    std::set<std::string> sides;  // to which it can be moved from the middle
  };

  void Enter(const std::string& room);
  void Leave();
  void Allow(const std::string& room, const Value& sides, bool on);
  void Pan(const Side& side);
  void MakeRoom(bool down) const;
  std::string Position() const;
  void Refresh() const;
  bool CanPan(const Side& side) const;
  double Pane(const Side& side) const;
  std::string Center() const { return "obj_" + common::GetObjectName(room_) + "_center"; }

  std::map<std::string, Room> rooms_;
  std::string room_;  // "" in one that does not pan
};

double At(const std::string& object, anim::Property axis) {
  const scene::State& state = scene::Get(object);
  return axis == anim::X ? state.x : state.y;
}

Slider::Slider() : Widget("slider", {.depth = 9}) {
  ops["AddRoom"] = [this](const std::string& room, double pane, const Value& sides) {
    rooms_[room].pane = pane;
    Allow(room, sides, true);
  };
  ops["Lock"] = [this](const std::string& room, const Value& sides) { Allow(room, sides, false); };
  ops["Unlock"] = [this](const std::string& room, const Value& sides) { Allow(room, sides, true); };
  ops["InitSlider"] = [this](const std::string& room) { Enter(room); };
  ops["CloseSlider"] = [this] { Leave(); };
  ops["MoveBbtDown"] = [this] { MakeRoom(true); };
  ops["MoveBbtUp"] = [this] { MakeRoom(false); };
  ops["current_pos"] = [this] { return Position(); };
}

void Slider::Init(double z) {
  Attach(z);
  WideScreenUpdate();
  for (const Side& side : kSides) {
    const std::string area = "obj_int_slider_clk_" + side.name;
    Hover(area, {.sprite = "spr_focus_arrow_" + side.name + "_sidefocus",
                 .enter = [this, side] { Pan(side); }});
    anim::Loop("spr_focus_arrow_" + side.name, side.axis, {{0, 0, 0}, {1, 0, 4}, {2, 0, 0}});
  }
}

void Slider::Allow(const std::string& room, const Value& sides, bool on) {
  std::set<std::string>& open = rooms_[room].sides;
  for (const Value& side : sides) on ? void(open.insert(side)) : void(open.erase(side));
}

void Slider::Enter(const std::string& room) {
  room_ = rooms_.contains(room) ? room : "";
  if (room_.empty()) return;
  scene::SetAll({kArrows, "obj_int_slider_root"}, {.input = true});
  common::PlayAudio("sfx", "common/audio/aud_display_show_arrow");
  Refresh();
}

void Slider::Leave() {
  if (room_.empty()) return;
  scene::Set(Center(), {.x = 0, .y = 0});
  room_.clear();
  common::PlayAudio("sfx", "common/audio/aud_display_hide_arrow");
  Refresh();
}

// A narrower stage has further to go to the edge of the picture.
double Slider::Pane(const Side& side) const {
  return rooms_.at(room_).pane + (side.axis == anim::X ? 171 - WideScreenOffset() : 0);
}

// On from the middle where that is open, and back to it.
bool Slider::CanPan(const Side& side) const {
  if (room_.empty()) return false;
  const double now = side.sign * At(Center(), side.axis);
  if (now != 0) return now < 0;
  const scene::State& center = scene::Get(Center());
  return center.x == 0 && center.y == 0 && rooms_.at(room_).sides.contains(side.name);
}

void Slider::Pan(const Side& side) {
  const double from = At(Center(), side.axis);
  const double to = side.sign * from < 0 ? 0 : side.sign * Pane(side);
  common::PlayAudio("sfx", "common/audio/aud_display_move");
  anim::Run(Center(), side.axis, {{0, 0, from}, {1, 0, to}}, common::Locked([this] {
              WideScreenUpdate();  // the stage may have changed its width on the way
              Refresh();
            }));
  // What a hint shows in the room goes along.
  for (const std::string& mark : scene::Children(room_)) {
    if (mark.starts_with("obj_hint_")) anim::Shift(mark, side.axis, {{0, 0, 0}, {1, 0, to - from}});
  }
}

// The arrows go down from a remark, and up again.
void Slider::MakeRoom(bool down) const {
  const bool shown = std::ranges::any_of(kSides, [this](const Side& side) { return CanPan(side); });
  if (shown) return anim::Run(kArrows, anim::Y, {{0.3, 0, down ? 430. : 384.}});
  if (!down) scene::Set(kArrows, {.y = 384});
}

// Where the player looks: "mid", or the side that he has gone to.
std::string Slider::Position() const {
  if (!room_.empty())
    for (const Side& side : kSides)
      if (side.sign * At(Center(), side.axis) > 0) return side.name;
  return "mid";
}

void Slider::Refresh() const {
  for (const Side& side : kSides) {
    const bool on = CanPan(side);
    scene::Set("obj_int_slider_clk_" + side.name, {.input = on});
    Fade("obj_int_slider_clk_" + side.name, on);
  }
}

void Slider::WideScreenUpdate() {
  const double edge = 459 + WideScreenOffset();
  scene::Set("obj_int_slider_clk_left", {.x = -edge});
  scene::Set("obj_int_slider_clk_right", {.x = edge});
  if (room_.empty()) return;
  const double now = At(Center(), anim::X);
  if (now != 0) scene::Set(Center(), {.x = now < 0 ? -Pane(kSides[0]) : Pane(kSides[0])});
}

}  // namespace

std::unique_ptr<modules::Module> int_slider() { return std::make_unique<Slider>(); }

}  // namespace interface

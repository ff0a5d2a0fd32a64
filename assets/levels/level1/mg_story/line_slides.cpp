// The second stage. The rows and the columns of the photo are out of order. Whoever drags a tile
// takes its whole row or column along, and the one that it comes to takes its place.
#include <cmath>

#include "assets/levels/level1/mg_story/stages.h"
#include "assets/shared/audio.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"

namespace story::level1 {
namespace {

constexpr double kSize = 72;  // of a tile

// Rows are dragged up and down, columns sideways.
enum { kRow, kColumn, kNone };
struct Axis {
  int lines;
  double first;
  anim::Property along;
  double Slot(int number) const { return first + kSize * number; }
};
constexpr Axis kAxes[] = {{6, 158, anim::Y}, {8, 424, anim::X}};

int Number(int row, int column) { return row + kAxes[kRow].lines * (column - 1); }
std::string Tile(int row, int column) {
  return "spr_mg_story_part_" + std::to_string(Number(row, column)) + "_2";
}
std::string Handle(int row, int column) {
  return "obj_mg_story_part_drag" + std::to_string(Number(row, column));
}
Names Tiles(int axis, int line) {
  Names tiles;
  for (int across = 1; across <= kAxes[1 - axis].lines; ++across)
    tiles.push_back(axis == kRow ? Tile(line, across) : Tile(across, line));
  return tiles;
}

// Saved: the numbers of the rows from above, and those of the columns from the left.
class Slides : public Board {
 public:
  bool HasRecord() const override {
    const Value orders = saved().value("game3_states", Value());
    return orders.is_array() && orders.size() == 2 && IsComplete(kRow, orders) &&
           IsComplete(kColumn, orders);
  }
  void Default() override {
    saved()["game3_states"] = {{4, 2, 1, 5, 3, 6}, {8, 5, 4, 6, 7, 2, 3, 1}};
  }

  void LogicInit() override {
    for (int row = 1; row <= kAxes[kRow].lines; ++row)
      for (int column = 1; column <= kAxes[kColumn].lines; ++column) {
        CutOut(Tile(row, column), row, column, kSize);
        // The handle leaves out the edge of its tile, which can be taken just as well.
        for (const std::string& taken : {Tile(row, column), Handle(row, column)}) {
          interface::Button(taken, [this] { begin_ = input::Pointer(); });
          scene::Set(taken, {.lift = [this] { Lift(); },
                             .carry = [=, this] { Carry(row, column); },
                             .drop = [this] { Drop(); }});
        }
      }
  }

  void Draw() override {
    for (int row = 0; row < kAxes[kRow].lines; ++row)
      for (int column = 0; column < kAxes[kColumn].lines; ++column)
        scene::Set(Tile(Order(kRow)[row], Order(kColumn)[column]),
                   {.x = kAxes[kColumn].Slot(column), .y = kAxes[kRow].Slot(row)});
  }

  bool CheckWin() const override {
    return std::ranges::is_sorted(Order(kRow)) && std::ranges::is_sorted(Order(kColumn));
  }

  void Skip() override {
    for (const int axis : {kRow, kColumn}) std::sort(Order(axis).begin(), Order(axis).end());
    Update();
  }

 private:
  static bool IsComplete(int axis, const Value& orders) {
    Value all;
    for (int line = 1; line <= kAxes[axis].lines; ++line) all.push_back(line);
    const Value& order = orders[axis];
    return order.is_array() &&
           std::is_permutation(order.begin(), order.end(), all.begin(), all.end());
  }
  Value& Order(int axis) const { return saved()["game3_states"][axis]; }

  void Lift() {
    common::PlayAudio("sfx", "level1/sfx/aud_mg_story_game2_clk_up");
    axis_ = kNone;
  }

  // The first few steps decide which way it goes.
  void Carry(int row, int column) {
    const double across = input::Pointer().x - begin_.x, down = input::Pointer().y - begin_.y;
    if (axis_ == kNone) {
      if (std::max(std::abs(across), std::abs(down)) <= 20) return;
      axis_ = std::abs(down) >= std::abs(across) ? kRow : kColumn;
      line_ = axis_ == kRow ? row : column;
      slot_ = std::find(Order(axis_).begin(), Order(axis_).end(), line_) - Order(axis_).begin();
      start_ = kAxes[axis_].Slot(slot_);
      scene::SetAll(Tiles(axis_, line_), {.z = 5});
    }
    const Axis& axis = kAxes[axis_];
    const double place =
        std::clamp(start_ + (axis_ == kRow ? down : across), axis.first, axis.Slot(axis.lines - 1));
    for (const std::string& tile : Tiles(axis_, line_))
      axis_ == kRow ? scene::Set(tile, {.y = place}) : scene::Set(tile, {.x = place});

    const int slot = std::ceil((place - axis.first) / kSize - 0.5);
    if (slot == slot_) return;
    Slide(Order(axis_)[slot], slot_);
    std::swap(Order(axis_)[slot], Order(axis_)[slot_]);
    slot_ = slot;
  }

  void Drop() {
    common::PlayAudio("sfx", "level1/sfx/aud_mg_story_game2_clk_dwn");
    if (axis_ == kNone) return;
    scene::SetAll(Tiles(axis_, line_), {.z = 0});
    Slide(line_, slot_, common::Locked([this] { Update(); }));
  }

  void Slide(int line, int slot, Fn end = {}) const {
    for (const std::string& tile : Tiles(axis_, line))
      anim::Run(tile, kAxes[axis_].along, {{0.1, 0, kAxes[axis_].Slot(slot)}},
                std::exchange(end, {}));
  }

  // What is dragged, and from where.
  Point begin_;
  int axis_ = kNone, line_ = 0, slot_ = 0;
  double start_ = 0;
};

}  // namespace

std::unique_ptr<Board> LineSlides() { return std::make_unique<Slides>(); }

}  // namespace story::level1

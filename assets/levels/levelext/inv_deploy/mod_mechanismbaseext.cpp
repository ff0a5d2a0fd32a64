// The mechanism base: gears and elastics, and then a board on which each colour's two gears must be
// joined by a band that crosses no other.
#include <algorithm>
#include <numbers>

#include "assets/levels/levelext/inv_deploy/items.h"
#include "assets/shared/audio.h"
#include "assets/story/director.h"

namespace story::levelext {
namespace {

constexpr int kColumns = 7, kRows = 5;
constexpr double kLeft = -268, kTop = -188, kAcross = 88, kDown = 91;

struct Cell {
  bool operator==(const Cell&) const = default;
  int column, row;
};
struct EndGear {
  Cell cell;
  int color;  // the band of this number, from 0
  bool drives = false;
};
const std::vector<EndGear> kEnds = {{{6, 2}, 0, true}, {{7, 5}, 0}, {{4, 2}, 1, true}, {{2, 4}, 1},
                                    {{2, 2}, 2, true}, {{5, 4}, 2}, {{4, 3}, 3, true}, {{7, 1}, 3},
                                    {{1, 4}, 4, true}, {{6, 3}, 4}};
constexpr std::array<Cell, 4> kAdded = {{{7, 1}, {5, 2}, {6, 3}, {2, 4}}};  // come with the gears

const Names kColors = {"yellow", "green", "red", "purple", "blue"};

const std::string kGearPictures =
    "assets/levels/levelext/inv_deploy/inv_ipmechanismbaseext/layers/";

std::string Named(const std::string& kind, const std::string& thing) {
  return kind + "_deploy_inv_mechanismbaseext_" + thing;
}
std::string Ending(const Cell& cell) {
  return "_" + std::to_string(cell.row) + "_" + std::to_string(cell.column);
}
std::string Gear(const Cell& cell) { return Named("spr", "mmg_gear_color") + Ending(cell); }
std::string Handle(const Cell& cell) { return Named("obj", "mmg_gear_drag") + Ending(cell); }
Names AddedGears() {
  Names objects;
  for (const Cell& cell : kAdded) objects.push_back(Named("obj", "gear") + Ending(cell));
  return objects;
}

bool AreNeighbours(const Cell& a, const Cell& b) {
  return std::abs(a.column - b.column) + std::abs(a.row - b.row) == 1;
}
const EndGear* EndAt(const Cell& cell) {
  const auto end = std::ranges::find(kEnds, cell, &EndGear::cell);
  return end == kEnds.end() ? nullptr : &*end;
}

using Band = std::vector<Cell>;

// Saved: a band for each colour, as a list of [column, row]. It begins at one of its end gears.
class Elastics : public Board {
 public:
  bool HasRecord() const override {
    const Value bands = saved().value("states", Value());
    if (!bands.is_array() || bands.size() != kColors.size()) return false;
    Band all;
    for (size_t color = 0; color < bands.size(); ++color)
      if (!IsSound(bands[color], int(color), all)) return false;
    return true;
  }

  void Default() override {
    saved()["states"] = {{{6, 2}, {7, 2}, {7, 3}, {7, 4}, {7, 5}},
                         {{4, 2}, {5, 2}},
                         {{2, 2}, {3, 2}},
                         {{4, 3}, {4, 4}},
                         {{1, 4}, {1, 3}}};
  }

  void LogicInit() override {
    for (int row = 1; row <= kRows; ++row)
      for (int column = 1; column <= kColumns; ++column) SetOut({column, row});
    scene::SetAll(AddedGears(), {.active = false, .alpha = 0});
    for (const EndGear& end : kEnds)
      scene::Set(Gear(end.cell), {.res = kGearPictures + "gear_" + kColors[end.color]});
    // A full board has as many links.
    for (int link = 1; link <= kRows * kColumns - int(kColors.size()); ++link)
      scene::CloneTree(Named("obj", "elastic"), Named("obj", "mmg_elastics"), std::to_string(link));
  }

  void Draw() override {
    for (; links_ > 0; --links_) scene::Set(Link(links_), {.active = false, .visible = false});
    for (int row = 1; row <= kRows; ++row)
      for (int column = 1; column <= kColumns; ++column)
        anim::Stop(Gear({column, row}), anim::Angle);
    for (const EndGear& end : kEnds)
      if (end.drives) Turn(end.cell);
    for (size_t color = 0; color < kColors.size(); ++color) {
      const Band band = BandOf(int(color));
      for (size_t i = 1; i < band.size(); ++i) Join(band[i], band[i - 1], kColors[color]);
      if (Drives(band.front()) || Drives(band.back())) std::ranges::for_each(band, Turn);
    }
  }

  bool CheckWin() const override {
    for (size_t color = 0; color < kColors.size(); ++color)
      if (!IsWhole(BandOf(int(color)), int(color))) return false;
    return true;
  }

  void Timers(bool run) override { input::DragMode(run ? 0 : 1); }

  void Skip() override {
    saved()["states"] = {{{6, 2}, {7, 2}, {7, 3}, {7, 4}, {7, 5}},
                         {{4, 2}, {4, 1}, {3, 1}, {2, 1}, {1, 1}, {1, 2}, {1, 3}, {2, 3}, {2, 4}},
                         {{2, 2}, {3, 2}, {3, 3}, {3, 4}, {4, 4}, {5, 4}},
                         {{4, 3}, {5, 3}, {5, 2}, {5, 1}, {6, 1}, {7, 1}},
                         {{1, 4}, {1, 5}, {2, 5}, {3, 5}, {4, 5}, {5, 5}, {6, 5}, {6, 4}, {6, 3}}};
    Update();
  }

 private:
  static std::string Link(int number) { return Named("obj", "elastic") + std::to_string(number); }
  static bool Drives(const Cell& cell) {
    const EndGear* const end = EndAt(cell);
    return end && end->drives;
  }
  static bool IsWhole(const Band& band, int color) {
    const EndGear* const last = EndAt(band.back());
    return last && last->color == color;
  }

  // `all` gathers the cells of the bands before, since none may lie in two.
  static bool IsSound(const Value& band, int color, Band& all) {
    if (!band.is_array() || band.size() < 2) return false;
    for (size_t i = 0; i < band.size(); ++i) {
      const Value& place = band[i];
      if (!place.is_array() || place.size() != 2 || !place[0].is_number_integer() ||
          !place[1].is_number_integer())
        return false;
      const Cell cell = {place[0], place[1]};
      if (cell.column < 1 || cell.column > kColumns || cell.row < 1 || cell.row > kRows)
        return false;
      if (std::ranges::count(all, cell) > 0 || (i > 0 && !AreNeighbours(cell, all.back())))
        return false;
      const EndGear* const end = EndAt(cell);
      if (end ? end->color != color : i == 0) return false;
      all.push_back(cell);
    }
    return true;
  }

  Band BandOf(int color) const {
    Band band;
    for (const Value& place : saved()["states"][color]) band.push_back({place[0], place[1]});
    return band;
  }
  std::optional<int> BandAt(const Cell& cell) const {
    for (size_t color = 0; color < kColors.size(); ++color)
      if (std::ranges::count(BandOf(int(color)), cell) > 0) return int(color);
    return {};
  }

  void SetOut(const Cell& cell) {
    const std::string ending = Ending(cell);
    scene::CloneTree(Named("obj", "gear"), Named("obj", "mmg"), ending);
    scene::Set(Named("obj", "gear") + ending, {.active = true,
                                               .visible = true,
                                               .input = true,
                                               .x = kLeft + kAcross * (cell.column - 1),
                                               .y = kTop + kDown * (cell.row - 1)});
    scene::Set(Handle(cell), {.drag = true,
                              .lift = [this, cell] { Lift(cell); },
                              .carry = [this] { Carry(); },
                              .drop = [this] { Drop(); }});
  }

  // An end gear begins its band anew; the loose end of a band goes on.
  void Lift(const Cell& cell) {
    tip_ = origin_ = cell;
    const std::optional<int> band = BandAt(cell);
    const EndGear* const end = EndAt(cell);
    begins_ = end != nullptr;
    color_.reset();
    if (end)
      color_ = end->color;
    else if (band && BandOf(*band).back() == cell)
      color_ = band;
  }

  void Carry() {
    if (!color_) return;
    for (int row = 1; row <= kRows; ++row)
      for (int column = 1; column <= kColumns; ++column) {
        const Cell cell = {column, row};
        if (cell == origin_ || !scene::Overlap(Handle(origin_), Handle(cell))) continue;
        if (!AreNeighbours(cell, tip_) || BandAt(cell)) continue;
        const EndGear* const end = EndAt(cell);
        if (end && end->color != *color_) return;
        Step(cell);
        if (end) {
          color_.reset();
          return input::EndDrag();
        }
      }
  }

  void Step(const Cell& cell) {
    Value& band = saved()["states"][*color_];
    if (std::exchange(begins_, false))
      band = {{origin_.column, origin_.row}, {cell.column, cell.row}};
    else
      band.push_back({cell.column, cell.row});
    tip_ = cell;
    Draw();
    common::PlayAudio("sfx", "levelext/sfx/aud_clk_elasticsgameext");
  }

  void Drop() {
    scene::Set(Handle(origin_), {.x = 0, .y = 0});
    if (CheckWin()) Win();
  }

  void Join(const Cell& cell, const Cell& before, const std::string& color) {
    const double quarter = std::numbers::pi / 2;
    const double angle = cell.column == before.column
                             ? (before.row > cell.row ? 3 : 1) * quarter
                             : (before.column > cell.column ? 0 : 2) * quarter;
    scene::Set(Link(++links_), {.active = true,
                                .visible = true,
                                .alpha = 1,
                                .x = kLeft + kAcross * (cell.column - 1),
                                .y = kTop + kDown * (cell.row - 1),
                                .angle = angle});
    for (const char* side : {"_1", "_2"}) {
      const std::string ending = side + std::to_string(links_);
      scene::Set(Named("spr", "line") + ending, {.res = kGearPictures + color});
      scene::Set(Named("spr", "corner") + ending, {.res = kGearPictures + color + "_corner"});
    }
  }

  static void Turn(const Cell& cell) {
    if (!Done("use_elasticsext")()) return;
    const double angle = scene::Get(Gear(cell)).angle;
    anim::Loop(Gear(cell), anim::Angle, {{0, 0, angle}, {2, 0, angle - 2 * std::numbers::pi}});
  }

  int links_ = 0;  // shown
  // The drag under way.
  Cell origin_ = {}, tip_ = {};
  std::optional<int> color_;
  bool begins_ = false;
};

}  // namespace

ItemView MechanismBase() {
  return {
      .item = "mechanismbaseext",
      .folder = "inv_ipmechanismbaseext",
      .becomes = "racksmechanismext",
      .here = {
          Use{.event = "use_gears1ext",
              .feedback = {Named("anm", "gears_hh"), "gears_hh"},
              .sound = "levelext/sfx/aud_use_gears1ext_ipmechanismbaseext",
              .play = {{Named("anm", "gears_use"), "gears_use"}},
              .anywhere = {Icon("inv_racksmechanismext_2")},
              .scene = {Set({.active = true, .alpha = 1}, AddedGears()),
                        Enable(Named("obj", "use_elasticsext")),
                        Delete(Named("anm", "gears_use"))}},
          Use{.event = "use_elasticsext",
              .needs = {"use_gears1ext"},
              .feedback = {Named("anm", "rubbers_hh"), "rubbers_hh"},
              .sound = "levelext/sfx/aud_use_elasticsext_ipmechanismbaseext",
              .play = {{.object = Named("obj", "mmg_elastics"), .keys = {{0, 0, 0}, {0.5, 0, 1}}}}},
          Puzzle{.event = "win_mechanismbaseext",
                 .unlocked_by = {"use_gears1ext", "use_elasticsext"},
                 .board = New<Elastics>,
                 .unlocked = {Set({.input = true, .alpha = 1}, Named("obj", "mmg")),
                              Set({.playing = true}, Named("anm", "ambient"))},
                 .win = {{Named("anm", "win"), "win"}},
                 .sound = "levelext/sfx/aud_win_mg_elasticsgameext",
                 .scene = {Set({.input = false, .alpha = 0}, Named("obj", "mmg")),
                           Enable(Named("obj", "get")),
                           Set({.active = true}, Named("gfx", "racksmechanismext"))}},
          Pickup{.event = "get_racksmechanismext",
                 .pressed = Named("obj", "get"),
                 .from = Named("obj", "all")}}};
}

}  // namespace story::levelext

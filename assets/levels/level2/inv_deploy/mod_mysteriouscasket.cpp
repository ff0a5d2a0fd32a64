// The mysterious casket. Both halves of the amulet open it, the photo of the amulet wakes its lock:
// seven chips, each of which slides away only while certain others stand right.
#include <algorithm>

#include "assets/levels/level2/inv_deploy/items.h"
#include "assets/rules/items.h"
#include "assets/rules/remarks.h"
#include "assets/shared/audio.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/contacts.h"
#include "assets/story/director.h"

namespace story::level2 {
namespace {

constexpr double kStep = 0.2;  // from one point of a way to the next

// Where a chip must still lie, or have gone.
struct Need {
  int chip;
  int gone;
};
struct Chip {
  std::vector<Need> needs;
  std::vector<Point> way;
  std::vector<Point> blocked;  // it comes back to where it began
};
const std::vector<Chip> kChips = {
    {{{2, 0}}, {{-106, -5}, {-78, 20}, {-128, 67}}, {{-106, -5}, {-78, 20}, {-106, -5}}},
    {{{3, 0}}, {{-171, 53}, {-126, 14}, {-84, 52}}, {{-171, 53}, {-168, 50}, {-171, 53}}},
    {{{1, 1}},
     {{-30, -32}, {-67, -63}, {-164, 21}},
     {{-30, -32}, {-67, -63}, {-98, -35}, {-67, -63}, {-30, -32}}},
    {{{3, 1}, {5, 0}}, {{-7, 84}, {-7, -52}}, {{-7, 84}, {-7, -15}, {-7, 84}}},
    {{{7, 0}}, {{151, 20}, {52, -62}, {15, -32}}, {{151, 20}, {126, 0}, {151, 20}}},
    {{{5, 1}},
     {{72, 51}, {112, 13}, {158, 54}},
     {{72, 51}, {112, 13}, {117, 16}, {112, 13}, {72, 51}}},
    {{{6, 1}}, {{116, 66}, {63, 21}, {92, -5}}, {{116, 66}, {105, 57}, {116, 66}}}};

std::string Named(const std::string& kind, const std::string& thing) {
  return kind + "_deploy_inv_mysteriouscasket_" + thing;
}
std::string Object(size_t chip) { return Named("obj", "chip_" + std::to_string(chip + 1)); }
std::string Hole(size_t chip) { return Named("spr", "hole_" + std::to_string(chip + 1)); }

void Slide(size_t chip, const std::vector<Point>& way, const Fn& end = {}) {
  anim::Keys keys;
  for (const Point& at : way) keys.push_back({kStep * std::ssize(keys), 0, at.x, at.y});
  anim::Run(Object(chip), anim::Place, keys, end);
}

// Saved: which chips have gone.
class ChipLock : public Board {
 public:
  void Default() override { saved()["states"] = Value(kChips.size(), 0); }

  void LogicInit() override {
    for (size_t chip = 0; chip < kChips.size(); ++chip)
      interface::Button(Object(chip), [this, chip] { Press(chip); });
  }

  void Reset() override {
    common_impl::HideBbt("bbt_deploy_inv_mysteriouscasket_stuck");
    Board::Reset();
  }

  void Draw() override {
    for (size_t chip = 0; chip < kChips.size(); ++chip) {
      const bool gone = Gone(chip);
      const Point at = gone ? kChips[chip].way.back() : kChips[chip].way.front();
      anim::Stop(Object(chip), anim::Place);
      scene::Set(Object(chip), {.input = !gone, .x = at.x, .y = at.y});
      scene::Set(Hole(chip), {.alpha = gone});
    }
  }

  bool CheckWin() const override { return saved()["states"] == Value(kChips.size(), 1); }

  void Skip() override {
    for (size_t chip = 0; chip < kChips.size(); ++chip)
      if (!Gone(chip)) Slide(chip, kChips[chip].way);
    anim::Run(Named("spr", "box"), anim::Alpha, {{0, 0, 1}, {0.6, 0, 1}}, common::Locked([this] {
                saved()["states"] = Value(kChips.size(), 1);
                Update();
              }));
  }

 private:
  bool Gone(size_t chip) const { return saved()["states"][chip] == 1; }

  bool Free(size_t chip) const {
    return !Gone(chip) && std::ranges::all_of(kChips[chip].needs, [this](const Need& need) {
      return Gone(need.chip - 1) == need.gone;
    });
  }
  bool Stuck() const {
    for (size_t chip = 0; chip < kChips.size(); ++chip)
      if (Free(chip)) return false;
    return true;
  }

  void Press(size_t chip) {
    const Chip& pressed = kChips[chip];
    const bool free = Free(chip);
    if (free) anim::Run(Hole(chip), anim::Alpha, {{0, 0, 0}, {0.3, 0, 1}});
    if (Stuck()) common_impl::ShowBbt("bbt_deploy_inv_mysteriouscasket_stuck");
    Slide(chip, free ? pressed.way : pressed.blocked, common::Locked([this, chip, free] {
            if (!free) return;
            saved()["states"][chip] = 1;
            Update();
          }));
    common::PlayAudio("sfx", "level2/sfx/aud_move_romb");
  }
};

// The second half opens the casket, whichever it is. From then on the photo rings in the bar.
Use Half(const std::string& half, const std::string& other) {
  return {
      .event = "use_halfofamulet" + half,
      .needs = {"get_fang"},
      .feedback = {Named("anm", "hh_for_amulet" + half)},
      .play = {{Named("anm", "using_of_amulet" + half)}},
      .anywhere = {If(Undone("use_halfofamulet" + other), {Show("spr_mysteriouscasket_" + half)}),
                   If(Done("use_halfofamulet" + other),
                      {Icon("inv_mysteriouscasket_4"),
                       Delete("spr_mysteriouscasket_1", "spr_mysteriouscasket_2"),
                       Set({.active = true, .visible = true}, "anm_theoneamuletphoto_lvl2")}),
                   If(Done("use_halfofamulet" + other) && Undone("use_theoneamuletphoto_lvl2"),
                      {StopSound(kRing), LoopSound(kRing)})},
      .then = {
          If(Done("use_halfofamulet" + other), {Remark("bbt_deploy_inv_mysteriouscasket_rings")})}};
}

}  // namespace

ItemView MysteriousCasket() {
  return {
      .item = "mysteriouscasket",
      .finished_by = {"win_mysteriouscasket"},
      .here = {
          Pickup{.event = "get_fang",
                 .anywhere = {Icon("inv_mysteriouscasket_2")},
                 .scene = {Enable(Named("obj", "use_halfofamulet1"),
                                  Named("obj", "use_halfofamulet2"))}},
          Half("2", "1"), Half("1", "2"),
          Together{
              .events = {"use_halfofamulet1", "use_halfofamulet2"},
              .play = {{.object = Named("anm", "casket_opening"),
                        .sound = "level2/sfx/aud_open_box",
                        .before = {Hide(Named("anm", "using_of_amulet1"),
                                        Named("anm", "using_of_amulet2"),
                                        Named("anm", "picking_up_a_fang"))}}},
              .scene = {Show(Named("spr", "cap_for_game")),
                        Enable(Named("obj", "use_theoneamuletphoto_lvl2")),
                        Delete(Named("anm", "using_of_amulet1"), Named("anm", "using_of_amulet2"),
                               Named("anm", "casket_opening"), Named("anm", "picking_up_a_fang"))}},
          Use{.event = "use_theoneamuletphoto_lvl2",
              .needs = {"use_halfofamulet1", "use_halfofamulet2"},
              .feedback = {Named("anm", "hh_connector")},
              .start = {Show(Named("anm", "door_opening")), Delete(Named("obj", "board"))},
              .play = {{.object = Named("spr", "box"),
                        .property = anim::X,
                        .keys = {{0, 3, 12}, {0.5, 3, -178}},
                        .with = {{Named("anm", "using_of_connector")}}}},
              .anywhere = {StopSound(kRing)}},
          SaysAfter({"use_halfofamulet1", "use_halfofamulet2"},
                    "deploy_inv_mysteriouscasket_board"),
          Puzzle{.event = "win_mysteriouscasket",
                 .unlocked_by = {"use_theoneamuletphoto_lvl2"},
                 .board = New<ChipLock>,
                 .unlocked = {Set({.input = true, .alpha = 1}, Named("obj", "mmg"))},
                 .win = {{Named("anm", "door_opening")}},
                 .sound = "level2/sfx/aud_win_mg_romb",
                 .then = {GoTo("rm_captainscabin")}}}};
}

}  // namespace story::level2

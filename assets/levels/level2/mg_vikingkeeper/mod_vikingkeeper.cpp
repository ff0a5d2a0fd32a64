// The keeper of the cave lets nobody pass who cannot turn all of his shields to one side.
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/places.h"

namespace story::level2 {
namespace {

struct Shield {
  int row, column;  // from 0
};
using Shields = std::vector<Shield>;

// Two boards, one after the other. Saved: which side each shield shows, by row, and the board in
// play.
class Wall : public Board {
 public:
  bool HasRecord() const override {
    const Value boards = saved().value("states", Value()), stage = saved().value("stage", Value());
    if (!boards.is_array() || boards.size() != kStart.size() || (stage != 1 && stage != 2))
      return false;
    for (size_t board = 0; board < kStart.size(); ++board)
      if (!IsLike(boards[board], kStart[board].size())) return false;
    return true;
  }

  void Default() override {
    saved()["states"] = kStart;
    saved()["stage"] = 1;
  }

  void LogicInit() override {
    for (int stage = 1; stage <= 2; ++stage)
      for (const Shield& shield : All(stage)) {
        const std::string ending = Ending(stage, shield);
        const double edge = stage == 1 ? kPitch : 0;
        scene::CloneTree(kTemplate, Group(stage), ending);
        scene::Set(kTemplate + ending, {.active = true,
                                        .visible = true,
                                        .input = true,
                                        .x = kLeft + edge + kPitch * shield.column,
                                        .y = kTop + edge + kPitch * shield.row});
        interface::Button(kTemplate + ending, [this, shield] { Turn(shield); });
      }
  }

  void Draw() override {
    for (int stage = 1; stage <= 2; ++stage) {
      const bool shown = stage == Stage();
      scene::Set(Group(stage), {.input = shown, .alpha = shown});
    }
    for (const Shield& shield : All(Stage())) Show(shield, At(shield));
  }

  bool CheckWin() const override { return Stage() == 2 && IsEven(); }

 private:
  static bool IsLike(const Value& board, size_t size) {
    const auto is_side = [](const Value& side) { return side == 0 || side == 1; };
    const auto is_row = [&](const Value& row) {
      return row.is_array() && row.size() == size && std::ranges::all_of(row, is_side);
    };
    return board.is_array() && board.size() == size && std::ranges::all_of(board, is_row);
  }

  static Shields All(int stage) {
    const int size = static_cast<int>(kStart[stage - 1].size());
    Shields shields;
    for (int row = 0; row < size; ++row)
      for (int column = 0; column < size; ++column) shields.push_back({row, column});
    return shields;
  }

  static std::string Group(int stage) { return "obj_vikingkeeper_mmg" + std::to_string(stage); }
  static std::string Ending(int stage, const Shield& shield) {
    return "_" + std::to_string(shield.row + 1) + "_" + std::to_string(shield.column + 1) + "_" +
           std::to_string(stage);
  }

  int Stage() const { return saved()["stage"]; }
  Value& At(const Shield& shield) const {
    return saved()["states"][Stage() - 1][shield.row][shield.column];
  }
  bool IsEven() const {
    return std::ranges::all_of(All(Stage()), [this](const Shield& shield) {
      return At(shield) == At({0, 0});
    });
  }

  void Show(const Shield& shield, int side) const {
    const std::string ending = Ending(Stage(), shield);
    scene::Set(kTemplate + ending,
               {.res = "assets/levels/level2/mg_vikingkeeper/part_" + std::to_string(side + 1)});
    scene::Set("anm_vikingkeeper_part_light" + ending, {.tag = side ? "button" : "button_1"});
  }

  // With those beside, above and below.
  void Turn(const Shield& pressed) {
    Shields turned;
    for (const Shield& shield : All(Stage()))
      if (std::abs(shield.row - pressed.row) + std::abs(shield.column - pressed.column) <= 1)
        turned.push_back(shield);
    PlayOneOf("level2/sfx/aud_clk_mg_vikingkeeper", 3);
    const Fn end = common::Locked([this, turned] { Turned(turned); });
    for (const Shield& shield : turned)
      TurnOver(shield, shield.row == pressed.row && shield.column == pressed.column ? end : Fn());
  }

  void TurnOver(const Shield& shield, const Fn& end) const {
    const std::string object = kTemplate + Ending(Stage(), shield);
    anim::Run(object, anim::ScaleY, {{0, 0, 1}, {0.1, 0, 0}}, [=, this] {
      Show(shield, 1 - At(shield).get<int>());
      anim::Run(object, anim::ScaleY, {{0, 0, 0}, {0.1, 0, 1}}, end);
    });
  }

  void Turned(const Shields& shields) {
    for (const Shield& shield : shields) At(shield) = 1 - At(shield).get<int>();
    if (Stage() == 1 && IsEven()) saved()["stage"] = 2;
    Update();
  }

  inline static const std::string kTemplate = "spr_vikingkeeper_part";
  static constexpr double kLeft = 562, kTop = 210, kPitch = 81;  // of the larger board
  inline static const Value kStart = {
      {{1, 1, 0}, {0, 0, 0}, {0, 1, 1}},
      {{1, 0, 0, 0, 1}, {1, 1, 0, 1, 1}, {1, 0, 0, 0, 1}, {0, 0, 0, 0, 0}, {1, 1, 0, 1, 1}}};
};

}  // namespace

extern const MiniGame mg_vikingkeeper = {
    .word = "vikingkeeper",
    .room = "frozencaveinpast_lvl2",
    .ambience = {"level2/env/aud_vikingkeeper_env"},
    .here = {Puzzle{.event = "win_vikingkeeper",
                    .board = New<Wall>,
                    .win = {{.object = "anm_vikingkeeper_win",
                             .before = {Set({.active = false, .alpha = 0}, "anm_vikingkeeper_fon")},
                             .with = {{"anm_vikingkeeper_win_1"}}}},
                    .sound = "level2/sfx/aud_win_mg_vikingkeeper",
                    .anywhere = {LockMap("frozencaveinpast_lvl2", false),
                                 OpenGate("gzz_frozencaveinpast_lvl2_wallwithfresco"),
                                 OpenGate("gzz_frozencaveinpast_lvl2_gangplank"),
                                 OpenGate("gzz_frozencaveinpast_lvl2_vikingscamp"),
                                 OpenGate("gzz_frozencaveinpast_lvl2_conflict")},
                    .then = {GoTo("rm_frozencaveinpast_lvl2"), Objective("lvl2_task_0"),
                             Remark("bbt_frozencaveinpast_see_intro_2")}},
             Press{.object = "anm_vikingkeeper_fon", .then = {Remark("bbt_vikingkeeper_fon")}}}};

}  // namespace story::level2

// The knight who guards the throne room plays for it. Each side spreads over the board and takes
// what it comes next to.
#include "assets/levels/level3/mg_fighttheknight/match.h"
#include "assets/rules/items.h"
#include "assets/shared/audio.h"
#include "assets/shared/cursors.h"
#include "assets/shared/lock.h"
#include "assets/story/places.h"

namespace story::level3 {
namespace {

using common::Locked;

const std::string kPictures = "assets/levels/level3/mg_fighttheknight/layers/";
const std::string kBoard = "obj_fighttheknight_mg";
const std::string kScore = "obj_fighttheknight_score";
const std::string kRest = "tmr_fighttheknight_pause";
const std::string kKnight = "anm_fighttheknight_knight";

std::string At(const std::string& object, Cell cell) {
  return object + "_" + std::to_string(cell.row) + "_" + std::to_string(cell.column);
}
// Each cell has a sprite for either side all the time, and only alpha tells which is seen. James
// at row 3, column 8 is spr_fighttheknight_1_3_8.
std::string PieceAt(int side, Cell cell) {
  return At("spr_fighttheknight_" + std::to_string(side), cell);
}
std::string LightAt(Cell cell) { return At("spr_fighttheknight_light", cell); }
std::string ZoneAt(Cell cell) { return At("obj_fighttheknight_zone", cell); }
std::string GlowAt(Cell cell) { return At("spr_fighttheknight_add", cell); }

void FadePiece(int side, Cell cell, bool in, const Fn& end = {}) {
  anim::Run(PieceAt(side, cell), anim::Alpha, {{0, 1, !in + 0.0}, {0.2, 1, in + 0.0}}, end);
}

void LightUp(Cell cell, bool on) {
  input::Cursor(on ? CURSOR_HAND : CURSOR_DEFAULT);
  // The glow goes on from the strength it has now, so a pointer that comes back during a fade
  // causes no jump. From 0.25 up to 1 it takes 0.15 seconds instead of 0.2.
  const double alpha = scene::Get(GlowAt(cell)).alpha;
  anim::Run(GlowAt(cell), anim::Alpha, {{0, 0, alpha}, {0.2 * (1 - alpha), 0, on + 0.0}});
}

// Saved: the board, whose turn it is, and how far the knight's game has come.
class Duel : public Board {
 public:
  bool HasRecord() const override {
    const Value board = saved().value("states", Value());
    const auto is_row = [](const Value& row) {
      return row.is_array() && row.size() == 10 &&
             std::ranges::all_of(row, [](const Value& cell) { return cell.is_number_integer(); });
    };
    // The shapes are tested first, because Now() converts what it finds without looking. IsSound()
    // then judges the values.
    return board.is_array() && board.size() == 10 && std::ranges::all_of(board, is_row) &&
           saved().value("cur_player", Value()).is_number_integer() &&
           saved().value("step", Value()).is_number_integer() && Now().IsSound();
  }
  // An empty Match is the opening position: one piece each in opposite corners, James to move,
  // step 1.
  void Default() override { Keep({}); }

  void LogicInit() override {
    for (const Cell& cell : Field()) {
      const auto make = [&](scene::Kind kind, const std::string& object, const std::string& parent,
                            scene::Props props) {
        // Columns 3 to 8 give x from 510 to 910. With 80 between the centres and zones 70 wide, 10
        // stay free between neighbours.
        props.x = 270 + 80.0 * cell.column;
        props.y = -98 + 79.25 * cell.row;
        scene::Create(kind, object, "obj_fighttheknight_" + parent, props);
      };
      make(scene::Sprite, PieceAt(James, cell), "james_icons",
           {.input = false, .alpha = 0, .res = kPictures + "gamer"});
      make(scene::Sprite, PieceAt(Knight, cell), "creature_icons",
           {.input = false, .alpha = 0, .res = kPictures + "monster"});
      make(scene::Sprite, LightAt(cell), "lights", {.input = false, .alpha = 0});
      make(scene::Group, ZoneAt(cell), "zones",
           {.hit = Rect{-35, -35, 70, 70},
            .press = [=, this] { Press(cell); },
            .enter = [=] { LightUp(cell, true); },
            .leave = [=] { LightUp(cell, false); }});
      scene::Create(
          scene::Sprite, GlowAt(cell), PieceAt(James, cell),
          {.input = false, .alpha = 0, .res = kPictures + "gamer_light_icon", .blend = 2});
    }
  }

  void Draw() override {
    const Match match = Now();
    for (const Cell& cell : Field()) {
      for (const int side : {James, Knight}) {
        // A fade that is still running would write over the alpha set next.
        anim::Stop(PieceAt(side, cell), anim::Alpha);
        scene::Set(PieceAt(side, cell), {.alpha = match.At(cell) == side});
      }
      // Opens James's own pieces only and shuts all other cells. ShowLights() opens the free cells
      // within reach, so it has to come after this loop.
      scene::Set(ZoneAt(cell), {.input = match.At(cell) == James});
      scene::Set(LightAt(cell), {.alpha = 0});
    }
    if (chosen_.row > 0) ShowLights(match);
    ShowScore(match, 0);
  }

  // On a full board 18 against 18 is a win, since IsLost() asks for fewer pieces of James than of
  // the knight.
  bool CheckWin() const override { return Now().IsWon(); }

  // Whoever comes back finds the knight where he was: perhaps at his turn.
  void Timers(bool run) override {
    // The board is saved only when a piece lands. A move that is cut off here has therefore not
    // happened, and GoOn() starts from the same turn again.
    timer::Stop(kRest);
    moving_ = false;
    if (run) GoOn();
  }

  // The knight laughs, also when the player gives up.
  void Reset() override {
    Timers(false);
    common::PlayAudio("sfx", "level3/sfx/aud_fail_fighttheknight");
    scene::Set(kKnight, {.alpha = 0});
    scene::Set(kKnight + "_lose", {.alpha = 1});
    anim::Play(kKnight + "_lose", "knight_lose");
    // Keeps Press() from starting a move on the old board until the fade has ended.
    moving_ = true;
    anim::Run(kBoard, anim::Alpha, {{0, 0, 1}, {0.2, 0, 0}, {0.9, 0, 0}, {1, 0, 1}}, Locked([this] {
                scene::Set(kKnight, {.alpha = 1, .frame = 0});
                scene::Set(kKnight + "_lose", {.alpha = 0});
                moving_ = false;
                // Has to come before Draw(), which would otherwise light the surroundings of the
                // old choice on the new board.
                chosen_ = {};
                Default();
                Draw();
              }));
  }

 private:
  // Gives a copy: what is done to it is lost unless Keep() writes it back.
  Match Now() const {
    Match match;
    match.board = saved()["states"].get<Match::Board>();
    match.side = saved()["cur_player"];
    match.step = saved()["step"];
    return match;
  }
  void Keep(const Match& match) {
    saved()["states"] = match.board;
    saved()["cur_player"] = match.side;
    saved()["step"] = match.step;
  }

  void GoOn() {
    Match match = Now();
    if (match.IsWon()) return;
    if (match.IsLost()) {
      common::PlayAudio("sfx", "level3/sfx/aud_loose_mg_creaturefight");
      common_impl::ShowBbt("bbt_fighttheknight_lost");
      return Reset();
    }
    // Here both sides have pieces and some cell is free, so some free cell lies next to a piece.
    // If one side cannot move, the other can, and one change of sides is enough.
    if (!match.CanMove()) {
      match.side = match.side == James ? Knight : James;
      Keep(match);
    }
    if (match.side == Knight) Answer();
  }

  // The lock may be lifted by something else meanwhile: what counts is whose turn it is.
  void Press(Cell cell) {
    const Match match = Now();
    // While the knight pauses over his choice moving_ is false, so his turn has to be ruled out by
    // side.
    if (moving_ || match.side != James) return;
    if (match.At(cell) == James) {
      common::PlayAudio("sfx", "level3/sfx/aud_clk_chip_fighttheknight");
      Choose(cell);
    } else if (match.At(cell) == Nobody && chosen_.row > 0 && Distance(cell, chosen_) <= 2) {
      common::PlayAudio("sfx", "level3/sfx/aud_move_chip_fighttheknight");
      Move(cell);
    }
  }

  void Answer() {
    Match match = Now();
    const auto random = [](int count) { return CurrentGame().Random(1, count); };
    const Match::Turn turn = match.Think(random);
    // Think() has moved step on, and Move() and Land() read the match anew, so it is saved now.
    // The board in it is still the old one.
    Keep(match);
    Choose(turn.from);
    // The pause shows which piece he has chosen and where it could go. It runs on the same timer
    // as the wait in Move(), so Timers() stops either of them with one call.
    timer::Run(kRest, 0.7, Locked([this, to = turn.to] { Move(to); }));
  }

  void Choose(Cell cell) {
    chosen_ = cell;
    Draw();
  }

  void Move(Cell to) {
    const Match match = Now();
    moving_ = true;
    for (const Cell& cell : Field()) {
      scene::Set(LightAt(cell), {.alpha = 0});
      scene::Set(ZoneAt(cell), {.input = false});
    }
    // A piece that copies itself stays in sight. Any other fades in 0.2 seconds, just as long as
    // the timer below waits before Land().
    if (!match.Copies(to)) FadePiece(match.side, chosen_, false);
    timer::Run(kRest, 0.2, Locked([this, to] { Land(to); }));
  }

  void Land(Cell to) {
    Match match = Now();
    const int side = match.side, other = side == James ? Knight : James;
    // The choice is cleared in the same step that hands it over. Move() also passes the turn on,
    // which is why side was read before.
    for (const Cell& cell : match.Move(std::exchange(chosen_, {}), to)) {
      FadePiece(side, cell, true);
      FadePiece(other, cell, false);
    }
    Keep(match);
    ShowScore(match, 0.2);
    // Only this fade has an end to call, so the next turn begins once, however many pieces change
    // sides. moving_ is cleared before GoOn(), because a lost match sets it again in Reset().
    FadePiece(side, to, true, Locked([this] {
                moving_ = false;
                Update();
                GoOn();
              }));
  }

  // A diagonal step counts as one: from 3,3 to 5,4 the larger of 2 and 1 is taken, so the distance
  // is 2.
  static int Distance(Cell one, Cell other) {
    return std::max(std::abs(one.row - other.row), std::abs(one.column - other.column));
  }

  // Where the chosen piece can go: next to it, or two cells away.
  void ShowLights(const Match& match) const {
    const std::string whose = match.side == James ? "gamer" : "monster";
    for (const Cell& cell : Around(chosen_, 2)) {
      // This also passes over the edge, whose cells hold -1 and have neither light nor zone.
      if (match.At(cell) != Nobody) continue;
      const std::string distance = std::to_string(Distance(cell, chosen_));
      scene::Set(LightAt(cell),
                 {.alpha = 1, .res = kPictures + whose + "_emptyzone_light_" + distance});
      scene::Set(ZoneAt(cell), {.input = true});
    }
  }

  static void ShowScore(const Match& match, double seconds) {
    const int james = match.Count(James), knight = match.Count(Knight);
    // With one piece each the share is -480 and the scale stands at 0; with 27 against 9 they are
    // -360 and 120. The sum is not 0, since HasRecord() refuses a board without pieces and a move
    // never removes the last one.
    const double share = -720 + 480.0 * james / (james + knight);
    anim::Run("spr_fighttheknight_greenline", anim::ClipX, {{seconds, 1, share}});
    anim::Run("spr_fighttheknight_scale", anim::X, {{seconds, 1, share + 480}});
    scene::Set("txt_fighttheknight_score_james", {.text = std::to_string(james)});
    scene::Set("txt_fighttheknight_score_creature", {.text = std::to_string(knight)});
  }

  Cell chosen_;          // none: row 0
  bool moving_ = false;  // a piece is on its way
};

// Whoever has both goes back, and the map shows the way there again.
Pickup Prize(const std::string& event, const std::string& item, const std::string& picture) {
  // Both prizes carry this condition, so the order does not matter: the way back opens with
  // whichever is taken second.
  const Condition both = Done("get_brokensword", "get_ironheart15");
  return {.event = event,
          .item = item,
          .picture = picture,
          .anywhere = {If(both, {LockMap("throneroom", false)})},
          .then = {If(both, {GoTo("rm_throneroom")})}};
}

}  // namespace

// The film of the beaten knight is enabled again in .scene, because the Press entry further down
// hangs on that same object.
extern const MiniGame mg_fighttheknight = {
    .word = "fighttheknight",
    .room = "throneroom",
    .ambience = {"level3/env/aud_throneroom_env"},
    .keeps_gate = true,
    .here = {
        Puzzle{.event = "win_fighttheknight",
               .board = New<Duel>,
               .win = {{.object = kKnight + "_win",
                        .before = {Hide(kKnight)},
                        .with = {{.object = kBoard,
                                  .property = anim::Alpha,
                                  .keys = {{0, 0, 1}, {0.2, 0, 0}}},
                                 // It lies over the sword that falls.
                                 {.object = kScore,
                                  .property = anim::Alpha,
                                  .keys = {{0, 0, 1}, {1.2, 0, 1}, {1.4, 0, 0}}}}}},
               .sound = "level3/sfx/aud_win_fighttheknight",
               .scene = {Uncover("brokensword", "ironheart15"),
                         Disable(kBoard, kScore, "obj_fighttheknight_knight"),
                         Enable(kKnight + "_win"), OpenGate("grm_fighttheknight_throneroom")},
               .then = {Do("get_brokensword"), Do("get_ironheart15"), Objective("lvl3_task_2")}},
        Says("fighttheknight_knight"),
        Press{.object = kKnight + "_win", .then = {Remark("bbt_fighttheknight_beaten")}},
        Prize("get_brokensword", "", ""),
        Prize("get_ironheart15", "ironheart55", "inv_ironheart15")}};

}  // namespace story::level3

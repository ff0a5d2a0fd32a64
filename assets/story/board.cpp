// Puzzles: what is the same for all of them around a board.
#include "assets/rules/achievements.h"
#include "assets/rules/events.h"
#include "assets/rules/hints.h"
#include "assets/rules/puzzles.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/lock.h"
#include "assets/story/script.h"
#include "platform/renaming.h"

namespace story {

void PlayOneOf(const std::string& sound, int count) {
  common::PlayAudio("sfx", sound + std::to_string(CurrentGame().Random(1, count)));
}

Value& Board::saved() const { return common::progress_entry(event); }

namespace {

// A puzzle is locked, then open to play whenever its place is on screen, then won for good.
class PuzzleInPlay {
 public:
  PuzzleInPlay(Director& director, const Puzzle& row)
      : director_(director),
        again_(director.place().again),
        word_(common::GetObjectName(scene::Renamed(row.event))),
        unlocked_by_(again_ ? Names() : row.unlocked_by),
        board_(row.board()) {
    board_->event = "win_" + word_;
  }

  void Init(const Deed& win) {
    board_->Win = [this, win] { Win(win); };
    board_->LogicInit();
  }

  bool Unlocked() const { return Done(unlocked_by_)(); }
  bool Won() const { return winning_ || (!again_ && IsDone(board_->event)); }

  // The place opens, or the last thing was done that the puzzle waited for.
  void Show() {
    if (again_ || !board_->HasRecord()) board_->Default();
    if (Won()) return;
    if (!Unlocked() || playing_) return board_->Draw();
    if (again_ || !common_impl::IsEventStart(board_->event))
      intro_ = board_->Intro([this] { Begin(); });
    // The game was closed during the win: that plays once the place can be seen.
    if (!intro_ && (board_->CheckWin() || CountsAsWon())) intro_ = [this] { Begin(); };
    intro_ ? board_->Draw() : Begin();
  }

  void Opened() {
    if (const Fn intro = std::exchange(intro_, {})) intro();
  }

  void Hide() {
    intro_ = {};
    if (!playing_) return;
    playing_ = false;
    board_->Timers(false);
    common_impl::MiniGameHide(word_);
    if (!again_) common_impl::PassingMgStop(word_);
  }

  // The buttons take a moment to leave a puzzle that is won.
  void Reset() const {
    if (playing_) board_->Reset();
  }
  void Skip() const {
    if (playing_) board_->Skip();
  }
  void SkipReady(const Steps& steps) const {
    if (playing_) director_.Run(steps);
  }
  Value Rules() const {
    const std::string rules = board_->Rules();
    return rules.empty() ? Value() : Value(rules);
  }

 private:
  void Begin() {
    if (playing_ || !director_.open) return;
    playing_ = true;
    common_impl::MiniGameShow(word_);
    if (!again_) common_impl::PassingMgStart(word_);
    if (CountsAsWon()) return board_->Win();
    board_->Timers(true);
    board_->Update();
  }

  bool CountsAsWon() const { return !again_ && board_->saved().value("won", false); }

  void Win(const Deed& win) {
    if (Won()) return;
    winning_ = true;
    board_->CountAsWon();
    Hide();
    again_ ? LeaveWon(win) : director_.Perform(win);
  }

  // Back to the extras.
  void LeaveWon(const Deed& win) const {
    win.sounds();
    director_.Play(win.play, common::Locked([this] {
                     common_impl::SetEventDone(board_->event);
                     modules::Call("levelscr", "ExitMG");
                   }));
  }

  Director& director_;
  const bool again_;
  const std::string word_;
  const Names unlocked_by_;
  const std::unique_ptr<Board> board_;
  Fn intro_;  // waits for the place to open
  bool playing_ = false;
  bool winning_ = false;
};

}  // namespace

void Bind(Director& director, const Puzzle& row) {
  const Place& place = director.place();
  const std::string word = common::GetObjectName(row.event);
  const auto game = std::make_shared<PuzzleInPlay>(director, row);

  const Deed win = {.event = row.event,
                    .sounds =
                        [sound = row.sound] {
                          common::PlayAudio("sfx", "aud_win_mg");
                          if (!sound.empty()) common::PlayAudio("sfx", sound);
                        },
                    .play = row.win,
                    .anywhere = row.anywhere,
                    .scene = row.scene,
                    .then = Steps{[word] { common_impl::PassingMgWin(word); }} + row.then};
  game->Init(win);

  director.On("PreOpen", [game] { game->Show(); });
  director.On("Open", [game] { game->Opened(); });
  director.On("PreClose", [game] { game->Hide(); });
  director.hooks.ops["Reset"] = [game] { game->Reset(); };
  director.hooks.ops["Skip"] = [game] { game->Skip(); };
  director.hooks.ops["Rules"] = [game] { return game->Rules(); };
  if (place.again) return director.Need(row.win);

  director.Remember(win);
  director.hooks.ops["SkipReady"] = [game, steps = row.can_skip] { game->SkipReady(steps); };
  director.Need(row.unlocked);
  director.Need(Mention::Event, row.unlocked_by);
  director.Need(row.can_skip);
  for (const std::string& event : row.unlocked_by)
    common::AddSubscriber(
        event,
        [&director, game, steps = row.unlocked] {
          if (!game->Unlocked()) return;
          director.Run(steps);
          if (!director.open) return;
          game->Show();
          game->Opened();
        },
        place.scope);

  director.Hint(row.event, {.type = common_impl::HintType::Win, .use_place = place.gate});
}

}  // namespace story

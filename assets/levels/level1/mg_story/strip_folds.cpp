// The first stage. Strips that do not belong there have slipped into the picture. Between two
// strips it can be folded, which takes both out of sight.
#include <numeric>

#include "assets/levels/level1/mg_story/stages.h"
#include "assets/shared/audio.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/lock.h"

namespace story::level1 {
namespace {

constexpr double kPiece = 42;  // of a square piece

// The rows lie between horizontal lines, the columns between vertical ones.
struct Direction {
  std::string line;
  int strips;
  double first;    // place of the first strip that is left
  double picture;  // place of the whole picture
  anim::Property along, scale;

  double Slot(size_t number) const { return first + kPiece * number; }
  double Picture(size_t strips_left) const {  // what is left stays in the middle
    return picture + kPiece / 2 * (strips - strips_left);
  }
};
const Direction kRows = {"hor_", 12, 116, 0, anim::Y, anim::ScaleY};
const Direction kColumns = {"ver_", 16, 360, -171, anim::X, anim::ScaleX};

// The first folds must be these, and each shows itself.
const Names kSolution = {"ver_5", "hor_5", "ver_11"};

const std::string kPicture = "obj_story_mg1";
std::string Line(const std::string& line) { return kPicture + "_" + line; }
std::string Piece(int row, int column) {
  const std::string number = std::to_string(row + kRows.strips * (column - 1));
  return "spr_mg_story_part_" + std::string(3 - number.size(), '0') + number;
}

using Strips = std::vector<int>;

// Where a line has the first of its two strips; past the end where it has no longer two.
size_t Before(const std::string& line, const Strips& strips) {
  const size_t at = std::ranges::find(strips, std::stoi(line.substr(4))) - strips.begin();
  return at + 1 < strips.size() ? at : strips.size();
}

Strips Left(const Direction& axis, const Value& folds) {
  Strips strips(axis.strips);
  std::iota(strips.begin(), strips.end(), 1);
  for (const std::string line : folds) {
    if (!line.starts_with(axis.line)) continue;
    const auto first = strips.begin() + Before(line, strips);
    if (first != strips.end()) strips.erase(first, first + 2);
  }
  return strips;
}

// Saved: the lines of all folds, the last one at the end.
class Folds : public Board {
 public:
  bool HasRecord() const override {
    const Value folds = saved().value("game1_revert_list", Value());
    return folds.is_array() && std::ranges::all_of(folds, [](const Value& line) {
             return line.is_string() && scene::Exists(Line(line));
           });
  }
  void Default() override { Done() = Value::array(); }

  void LogicInit() override {
    for (int row = 1; row <= kRows.strips; ++row)
      for (int column = 1; column <= kColumns.strips; ++column) {
        pieces_.push_back(Piece(row, column));
        CutOut(pieces_.back(), row, column, kPiece);
      }
    for (const Direction* axis : {&kRows, &kColumns})
      for (int i = 1; i < axis->strips; ++i) {
        const std::string line = axis->line + std::to_string(i);
        interface::Button(Line(line), [=, this] { Fold(line); });
      }
    interface::Button("obj_story_mg1_revert", [this] { Unfold(); },
                      {.sprite = "spr_story_back_button_light"});
  }

  void Draw() override {
    const Strips rows = Left(kRows, Done()), columns = Left(kColumns, Done());
    scene::Set(kPicture, {.x = kColumns.Picture(columns.size()),
                          .y = kRows.Picture(rows.size()),
                          .clip_w = kPiece * columns.size(),
                          .clip_h = kPiece * rows.size()});
    scene::SetAll(pieces_, {.alpha = 0, .scale_x = 1, .scale_y = 1, .r = 1, .g = 1, .b = 1});
    for (size_t i = 0; i < rows.size(); ++i)
      for (size_t j = 0; j < columns.size(); ++j)
        scene::Set(Piece(rows[i], columns[j]),
                   {.alpha = 1, .x = kColumns.Slot(j), .y = kRows.Slot(i)});
    DrawLines(kRows);
    DrawLines(kColumns);
  }

  bool CheckWin() const override {
    return Left(kRows, Done()) == Left(kRows, kSolution) &&
           Left(kColumns, Done()) == Left(kColumns, kSolution);
  }

  void Skip() override {
    Done() = kSolution;
    Update();
  }

 private:
  Value& Done() const { return saved()["game1_revert_list"]; }
  std::string Guided() const {
    return Done().size() < kSolution.size() ? kSolution[Done().size()] : "";
  }

  static const Direction& Other(const Direction& axis) {
    return &axis == &kRows ? kColumns : kRows;
  }
  Names Strip(const Direction& axis, int strip) const {
    Names pieces;
    for (const int across : Left(Other(axis), Done()))
      pieces.push_back(&axis == &kRows ? Piece(strip, across) : Piece(across, strip));
    return pieces;
  }

  // A guided line is broad, and what it takes away lies in the shadow.
  void DrawLines(const Direction& axis) const {
    const Strips strips = Left(axis, Done());
    const double length = kPiece * Left(Other(axis), Done()).size();
    const std::string guided = Guided();
    const double width = guided.empty() ? 14 : 80;
    for (int i = 1; i < axis.strips; ++i) {
      const std::string line = axis.line + std::to_string(i);
      const size_t before = Before(line, strips);
      const bool there = before < strips.size() && strips.size() > 2;
      const bool next = line == guided;
      const bool open = there && (guided.empty() || next);
      scene::Set(Line(line), {.input = open, .alpha = next ? 1 : there ? 0.3 : 0});
      if (!there) continue;
      const double place = axis.Slot(before) + kPiece / 2;
      if (&axis == &kRows)
        scene::Set(Line(line), {.y = place, .hit = Rect{0, -width / 2, length, width}});
      else
        scene::Set(Line(line), {.x = place, .hit = Rect{-width / 2, 0, width, length}});
      if (next)
        for (const size_t dark : {before, before + 1})
          scene::SetAll(Strip(axis, strips[dark]), {.r = 0.5, .g = 0.5, .b = 0.5});
    }
  }

  void Fold(const std::string& line) {
    Move(line, false, [this, line] { Done().push_back(line); });
  }

  void Unfold() {
    if (Done().empty()) return;
    const std::string line = Done().back();
    Done().erase(Done().size() - 1);
    Draw();
    Move(line, true);
  }

  // The strips on both sides of a line shrink to nothing and the others close up, or all of it
  // backwards.
  void Move(const std::string& line, bool back, const Fn& then = {}) {
    common::PlayAudio("sfx", "level1/sfx/aud_mg_story_game1_clk");
    const auto run = [back](const std::string& object, anim::Property property, double open,
                            double folded, const Fn& end = {}) {
      anim::Run(object, property, {{0, 0, back ? folded : open}, {0.2, 0, back ? open : folded}},
                end);
    };
    const Direction& axis = line.starts_with(kRows.line) ? kRows : kColumns;
    const Strips strips = Left(axis, Done());
    const size_t before = Before(line, strips);
    for (size_t i = before; i < strips.size(); ++i) {
      const bool goes = i < before + 2;
      for (const std::string& piece : Strip(axis, strips[i])) {
        run(piece, axis.along, axis.Slot(i),
            goes ? axis.Slot(before) - kPiece / 2 : axis.Slot(i - 2));
        if (goes) run(piece, axis.scale, 1, 0);
      }
    }
    run(kPicture, axis.along, axis.Picture(strips.size()), axis.Picture(strips.size() - 2),
        common::Locked([this, then] {
          if (then) then();
          Update();
        }));
  }

  Names pieces_;
};

}  // namespace

std::unique_ptr<Board> StripFolds() { return std::make_unique<Folds>(); }

}  // namespace story::level1

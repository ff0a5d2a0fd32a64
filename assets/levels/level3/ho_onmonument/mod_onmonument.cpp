// The monument at the lake: nine stones that turn. Some things lie on one face of a stone, and some
// figures are whole only while all their stones show the right one.
#include "assets/shared/audio.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/lock.h"
#include "assets/story/places.h"

namespace story::level3 {
namespace {

constexpr std::array kFaces = {3, 4, 2, 3, 3, 3, 4, 4, 3};  // of each stone
constexpr int kFindsBeforeSphere = 12;

// Faces and stones count from 1.
struct Piece {
  std::string name;
  int stone;
};
struct Figure {
  std::string name;
  int face;  // that all its stones must show; those of the first are whole from the beginning
  std::vector<Piece> pieces;
};
const std::vector<Figure> kFigures = {
    {"swan", 1, {{"swan", 1}, {"swan2", 2}}},
    {"rabbit", 1, {{"rabbit", 6}, {"rabbit2", 4}, {"rabbit3", 1}}},
    {"lizard", 1, {{"lizard", 6}, {"lizard2", 9}}},
    {"fish", 2, {{"fish", 6}, {"fish2", 1}}},
    {"elephant", 2, {{"elephant", 8}, {"elephant2", 9}, {"elephant3", 6}}},
    {"tree", 3, {{"tree", 7}, {"tree2", 8}}}};

// They lie on one face, and are on the list in another colour until it has been seen.
struct Hidden {
  std::string name;
  int stone, face;
};
const std::vector<Hidden> kHidden = {{"cat", 2, 3}, {"barells", 3, 2}, {"skull", 4, 3}};

std::string Picture(const std::string& thing) { return "spr_onmonument_" + thing; }

// Saved: the face that each stone shows.
class Stones : public SceneExtra {
 public:
  void Init() override {
    for (int stone = 1; stone <= std::ssize(kFaces); ++stone)
      interface::Button("obj_onmonument_clk_stone" + std::to_string(stone),
                        [this, stone] { Turn(stone); });
  }

  void PreOpen() override {
    const Value faces = saved().value("states", Value());
    bool sound = faces.is_array() && faces.size() == kFaces.size();
    for (size_t i = 0; sound && i < kFaces.size(); ++i)
      sound = faces[i].is_number_integer() && faces[i] >= 1 && faces[i] <= kFaces[i];
    if (!sound) saved()["states"] = std::vector<int>(kFaces.size(), 1);
    BreakUp();
    Draw();
    if (saved()["found"].size() >= kFindsBeforeSphere) ShowOwnPanel(true);
  }

  void Found(const std::string& /*thing*/) override {
    if (saved()["found"].size() == kFindsBeforeSphere) ShowOwnPanel(true);
  }

  void Close() override { ShowOwnPanel(false); }

 private:
  int Shown(int stone) const { return saved()["states"][stone - 1]; }
  static std::string Face(int stone, int face) {
    return "obj_onmonument_stone" + std::to_string(stone) + "_" + std::to_string(face);
  }

  void Turn(int stone) {
    if (!saved().contains("states")) return;  // the developers' panel has won it
    const int now = Shown(stone), next = now % kFaces[stone - 1] + 1;
    common::PlayAudio("sfx", "level3/sfx/aud_clk_plate_onmonument");
    BreakUp();
    anim::Run(Face(stone, now), anim::Alpha, {{0, 0, 1}, {0.3, 0, 0}});
    anim::Run(Face(stone, next), anim::Alpha, {{0, 0, 0}, {0.3, 0, 1}},
              common::Locked([this, stone, next] {
                saved()["states"][stone - 1] = next;
                Draw();
              }));
  }

  // While a stone turns, all figures lie in pieces.
  void BreakUp() const {
    for (const Figure& figure : kFigures) {
      if (IsFound(figure.name + "_win")) continue;
      for (const Piece& piece : figure.pieces) scene::Set(Picture(piece.name), {.alpha = 1});
      scene::Set(Picture(figure.name + "_win"), {.input = false, .alpha = 0});
    }
  }

  // A piece on the right face leaves the press to its stone. On a wrong one it shows hints the way.
  void Draw() const {
    for (int stone = 1; stone <= std::ssize(kFaces); ++stone)
      for (int face = 1; face <= kFaces[stone - 1]; ++face) {
        const bool shown = face == Shown(stone);
        scene::Set(Face(stone, face), {.input = shown, .alpha = shown});
      }
    for (const Hidden& thing : kHidden)
      if (!IsFound(thing.name) && Shown(thing.stone) == thing.face) Unmark(thing.name);
    for (const Figure& figure : kFigures) {
      if (IsFound(figure.name + "_win")) {
        for (const Piece& piece : figure.pieces) scene::Delete(Picture(piece.name));
        continue;
      }
      const auto fits = [&](const Piece& piece) { return Shown(piece.stone) == figure.face; };
      const bool whole = std::ranges::all_of(figure.pieces, fits);
      for (const Piece& piece : figure.pieces)
        scene::Set(Picture(piece.name), {.input = !fits(piece), .alpha = !whole});
      scene::Set(Picture(figure.name + "_win"), {.input = whole, .alpha = whole});
      if (whole && figure.face > 1) Unmark(figure.name + "_win");
    }
  }

  // The list has no line for the last thing.
  static void ShowOwnPanel(bool shown) {
    scene::Set("obj_int_taskpanel", {.visible = !shown, .alpha = !shown});
    if (shown)
      scene::Attach("obj_onmonument_taskpanel", "int_taskpanel_impl");
    else
      scene::Detach("obj_onmonument_taskpanel");
  }
};

Find Whole(const std::string& figure, bool marked = false) {
  Find find = {.task = figure + "_win", .marked = marked};
  for (const Figure& one : kFigures)
    if (one.name == figure)
      for (size_t i = 0; i < one.pieces.size(); ++i)
        find.hint.push_back({Picture(one.pieces[i].name)});
  find.hint.push_back({Picture(find.task)});
  return find;
}

const anim::Keys kShrinks = {{0, 0, 1}, {0.3, 0, 0.7}};

// The stone in the middle moves aside.
const Shot kOpens = {
    .object = "spr_onmonument_stone4",
    .property = anim::X,
    .keys = {{0, 0, 467}, {0.3, 0, 467}, {0.9, 0, 292}},
    .sound = "level3/sfx/aud_win_ho_onmonument",
    .with = {{.object = "spr_onmonument_stone4", .property = anim::Scale, .keys = kShrinks},
             {.object = "obj_onmonument_stone4", .property = anim::Scale, .keys = kShrinks},
             {.object = "obj_onmonument_stone4",
              .property = anim::X,
              .keys = {{0, 0, 0}, {0.3, 0, 0}, {0.9, 0, -175}}}}};

}  // namespace

extern const HiddenScene ho_onmonument = {
    .word = "onmonument",
    .room = "unergroundlake",
    .here = {ListSearch{
        .list = {{.task = "barells", .marked = true},
                 {.task = "cat", .marked = true},
                 Whole("elephant", true),
                 Whole("fish", true),
                 {"horse"},
                 Whole("lizard"),
                 {"octopus"},
                 Whole("rabbit"),
                 {.task = "skull", .marked = true},
                 {"snale"},
                 Whole("swan"),
                 Whole("tree", true),
                 {"sphere"}},
        .reveals = {{.after = {"barells", "cat", "elephant_win", "fish_win", "horse", "lizard_win",
                               "octopus", "rabbit_win", "skull", "snale", "swan_win", "tree_win"},
                     .tasks = {"sphere"},
                     .play = {kOpens},
                     .scene = {Show("spr_onmonument_sphere"), Enable("spr_onmonument_sphere"),
                               Hide("spr_onmonument_stone4", "obj_onmonument_stone4"),
                               Disable("obj_onmonument_clk_stone4")}}},
        .extra = New<Stones>,
        .reward = "freezingsphere",
        .picture = "inv_freezingsphere",
        .scene = {Show("spr_unergroundlake_open_ho")}}}};

}  // namespace story::level3

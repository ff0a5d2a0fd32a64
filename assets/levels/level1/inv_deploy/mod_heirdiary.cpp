// The heir's diary. The heir's cameo opens its cover; then three pages wait for their pictures, and
// the last page holds what the heir has hidden.
#include "assets/levels/level1/inv_deploy/items.h"
#include "assets/shared/audio.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/director.h"
#include "assets/story/pieces.h"

namespace story::level1 {
namespace {

// Runs a three-page picture puzzle and ties it to the steps of its inventory item. Each drop of a
// piece goes into the saved record, and drawing rebuilds the pages from that record alone. When a
// page has its third piece, its story animation plays and a button appears; the button turns the
// leaf, and only then does the saved page number move on. Page number 4 with no turn pending is
// the win. The start positions must be read before the first drawing, which looks them up.
constexpr int kPages = 3;
constexpr int kPieces = 3;  // on each page, every one with a place of its own

std::string Named(const std::string& kind, const std::string& thing) {
  return kind + "_deploy_inv_heirdiary_" + thing;
}
std::string Numbers(int page, int piece) {
  return std::to_string(page) + "_" + std::to_string(piece);
}
// Page 2, piece 3 gives "spr_deploy_inv_heirdiary_e2_3", and its place is
// "obj_deploy_inv_heirdiary_zone_use2_3". Scene objects must be named to match.
std::string Picture(int page, int piece) { return Named("spr", "e" + Numbers(page, piece)); }
std::string Tag(int page, int piece) { return Picture(page, piece) + "_tag"; }
std::string PlaceOf(int page, int piece) { return Named("obj", "zone_use" + Numbers(page, piece)); }
std::string Holder(int page) { return Named("obj", "stage_" + std::to_string(page)); }
std::string Story(int page) { return "text_and_image" + std::to_string(page); }

// The leaf that turns when a page is opened. Page 1 lies right under the cover.
std::string Leaf(int page) {
  // Leaf(2) is "mmg2_pages"; Leaf(4), one past the pages, is "last_page".
  return page > kPages ? "last_page" : "mmg" + std::to_string(page) + "_pages";
}

// Saved: which pieces lie in their places, the open page, and whether it is finished and can be
// turned. One page more than there are is the last one: solved.
class Diary : public Board {
 public:
  void Default() override {
    saved()["states"] = Value(kPages, Value(kPieces, 0));
    saved()["stage"] = 1;
    saved()["is_next"] = false;
  }

  void LogicInit() override {
    for (int page = 1; page <= kPages; ++page)
      for (int piece = 1; piece <= kPieces; ++piece) {
        const std::string object = Picture(page, piece);
        // Read here while the pieces still lie where the scene put them; drawing moves them later.
        start_[object] = {scene::Get(object).x, scene::Get(object).y};
        scene::Set(object, {.input = true, .drag = true});
        OnDrag({.object = object,
                .place = PlaceOf(page, piece),
                .lifted = "level1/sfx/aud_heirdiary_picture_up",
                .dropped = "level1/sfx/aud_heirdiary_picture_dwn",
                .hand = Named("obj", "dragobj")},
               [this, page, piece](bool there) { Drop(page, piece, there); });
      }
    interface::Button(Named("obj", "next_page"), [this] { TurnPage(); });
  }

  void Draw() override {
    for (int page = 1; page <= kPages; ++page) DrawPage(page);
    const bool next = saved()["is_next"];
    scene::Set(Named("obj", "next_page"), {.input = next, .alpha = next});
    // Has to follow the loop, because DrawPage puts every story back to invisible and frame 0. A
    // record kept between the last piece and the turn thus shows the story finished, without
    // playing it again.
    if (next) scene::Set(Named("anm", Story(OpenPage())), {.alpha = 1, .frame = kLastFrame});
  }

  bool CheckWin() const override { return !saved()["is_next"] && OpenPage() > kPages; }

  void Skip() override {
    // Writes the same record that playing to the end leaves: all pieces placed, page 4, no turn
    // pending.
    saved()["states"] = Value(kPages, Value(kPieces, 1));
    saved()["stage"] = kPages + 1;
    saved()["is_next"] = false;
    Update();
  }

 private:
  int OpenPage() const { return saved()["stage"]; }
  // Pages and pieces count from 1, the arrays from 0: page 2, piece 3 is states[1][2].
  Value& There(int page, int piece) const { return saved()["states"][page - 1][piece - 1]; }

  void DrawPage(int page) {
    const bool open = page == OpenPage();
    scene::Set(Named("anm", Story(page)), {.alpha = 0, .frame = 0});
    scene::Set(Holder(page), {.input = open, .alpha = open});
    // Page 1 has no leaf to show. An opened later page rests on the last frame of its turning.
    if (page > 1) scene::Set(Named("anm", Leaf(page)), {.alpha = open, .frame = kLastFrame});
    for (int piece = 1; piece <= kPieces; ++piece) {
      const std::string object = Picture(page, piece);
      const bool there = There(page, piece) == 1;
      // A placed piece sits at 0, 0 under its place; a loose one goes back to its start under the
      // page's holder. Parent and position must change together.
      const Point at = there ? Point{} : start_.at(object);
      scene::Attach(object, there ? PlaceOf(page, piece) : Holder(page));
      scene::Set(object, {.input = !there, .x = at.x, .y = at.y});
      scene::Set(Tag(page, piece), {.alpha = 0});
    }
  }

  // A miss changes nothing in the record, and the redraw takes the piece back. With {1, 0, 1},
  // placing piece 2 makes three ones and finishes the page.
  void Drop(int page, int piece, bool there) {
    if (there) There(page, piece) = 1;
    const Value& pieces = saved()["states"][page - 1];
    if (std::count(pieces.begin(), pieces.end(), 1) < kPieces) return Update();
    saved()["is_next"] = true;
    // Drawn before playing, since drawing sets the story to its last frame and would otherwise cut
    // into the animation.
    Draw();
    Play(Story(page));
  }

  void TurnPage() {
    const int before = OpenPage(), now = before + 1;
    scene::SetAll({Holder(before), Named("anm", Story(before))}, {.alpha = 0});
    scene::Set(Named("obj", "next_page"), {.input = false, .alpha = 0});
    // From page 3 the last leaf turns, so the cover and the leaf of page 3 go. Before that, the
    // tags of the coming page show during the turn, until drawing hides them.
    if (now > kPages)
      scene::SetAll({Named("anm", "cover"), Named("anm", Leaf(before))}, {.alpha = 0});
    else
      scene::SetAll({Tag(now, 1), Tag(now, 2), Tag(now, 3)}, {.alpha = 1});
    common::PlayAudio("sfx", "level1/sfx/aud_heirdiary_turn_page");
    // The record changes only when the leaf has turned. Until then it still holds the old page
    // with its turn pending.
    Play(Leaf(now), [this, now] {
      saved()["stage"] = now;
      saved()["is_next"] = false;
    });
  }

  void Play(const std::string& animation, const Fn& then = {}) {
    scene::Set(Named("anm", animation), {.alpha = 1});
    // The callback is copied because the argument may be a temporary that is gone when the
    // animation ends. It runs before the update, so that the update sees the new record.
    anim::Play(Named("anm", animation), animation, common::Locked([this, then] {
                 if (then) then();
                 Update();
               }));
  }

  std::map<std::string, Point> start_;  // of each piece
};

}  // namespace

// The cameo's event unlocks the puzzle, and the two pickups finish the item, so the event names
// must agree. The win's scene steps repeat what the last turn left: last page shown, cover and
// third leaf gone.
ItemView HeirDiary() {
  return {.item = "heirdiary",
          .finished_by = {"get_cemeterygatechip", "get_mcgraymonogram"},
          .here = {
              Use{.event = "use_heircameo",
                  .feedback = {"anm_deploy_inv_heirdiary_cameo_hh"},
                  .play = {{"anm_deploy_inv_heirdiary_cameo"},
                           {.object = "anm_deploy_inv_heirdiary_cover",
                            .sound = "level1/sfx/aud_open_book",
                            .before = {Hide("spr_deploy_inv_heirdiary_cover",
                                            "anm_deploy_inv_heirdiary_cameo")}}},
                  .anywhere = {Icon("inv_heirdiaryplus2")},
                  .scene = {Delete("spr_deploy_inv_heirdiary_cover",
                                   "anm_deploy_inv_heirdiary_cameo")}},
              Puzzle{.event = "win_heirdiary",
                     .unlocked_by = {"use_heircameo"},
                     .board = New<Diary>,
                     .unlocked = {Set({.input = true, .alpha = 1}, "obj_deploy_inv_heirdiary_mmg")},
                     .sound = "level1/sfx/aud_win_mmg_heirdiary",
                     .anywhere = {Icon("inv_heirdiaryplus3")},
                     .scene = {Set({.input = false, .alpha = 0}, "obj_deploy_inv_heirdiary_mmg"),
                               Hide(Tag(1, 1), Tag(1, 2), Tag(1, 3)),
                               ShowEnd("anm_deploy_inv_heirdiary_last_page"),
                               Show("spr_deploy_inv_heirdiary_cemeterygatechip",
                                    "spr_deploy_inv_heirdiary_mcgraymonogram"),
                               Uncover("cemeterygatechip", "mcgraymonogram"),
                               Delete("anm_deploy_inv_heirdiary_cover",
                                      "anm_deploy_inv_heirdiary_mmg3_pages")}},
              Pickup{.event = "get_cemeterygatechip", .anywhere = {Icon("inv_heirdiaryplus5")}},
              Pickup{.event = "get_mcgraymonogram", .anywhere = {Icon("inv_heirdiaryplus4")}}}};
}

}  // namespace story::level1

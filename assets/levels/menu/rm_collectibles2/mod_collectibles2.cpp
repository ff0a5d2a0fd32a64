/*
 * Runs a wall of four pictures, each cut into five strips that appear as their pieces are found.
 * The profile keeps two marks for a piece, found and seen, and the gap between them drives the
 * room: PreOpen shows only what was seen, and taking a picture up fades in the rest and marks it.
 * When that makes the picture whole, Complete brings in the moving version and the button for the
 * screensaver. The button opens a message box that is shared by all pictures and saves the one in
 * offered_.
 */
#include "assets/levels/menu/gallery.h"
#include "assets/rules/cursors.h"
#include "assets/shared/audio.h"
#include "assets/shared/chapters.h"
#include "assets/shared/lock.h"

namespace menu {
namespace {

constexpr int kPictures = 4;  // one for each chapter
constexpr int kPieces = 5;    // of each

// The objects of a picture: small on the wall, large in front of it.
std::string Small(int picture) { return "obj_collectibles2_lvl_" + std::to_string(picture); }
std::string Large(int picture) { return "obj_zz_collectibles2_" + std::to_string(picture); }
std::string Part(int picture, const std::string& part) {
  return "collectibles2_" + std::to_string(picture) + "_" + part;
}

// A view on one entry of the global profile. The entry is a reference, so writing "show" through a
// Piece changes the profile itself, even though the vector around it is temporary.
struct Piece {
  std::string large, small;
  Value& entry;

  bool IsFound() const { return entry["done"] == true; }
  bool IsSeen() const { return entry["show"] == true; }
};

std::vector<Piece> PiecesOf(int picture) {
  std::vector<Piece> pieces;
  // Pieces are numbered through across the pictures, from 1: picture 2 has the numbers 6 to 10,
  // and picture 4 ends with 20.
  for (int number = kPieces * (picture - 1) + 1; number <= kPieces * picture; ++number) {
    const std::string large = "spr_" + Part(picture, "puzzle_" + std::to_string(number));
    const std::string event = "get_collect2_item_" + std::to_string(number);
    pieces.push_back({large, large + "_mini", profiles::profile_global()["collectibles2"][event]});
  }
  return pieces;
}

// Found is not enough, each piece must have been seen too. Thus a picture whose last piece is new
// stays unfinished in PreOpen, and is completed before the eyes of the player.
bool IsWhole(int picture) {
  return std::ranges::all_of(PiecesOf(picture),
                             [](const Piece& one) { return one.IsFound() && one.IsSeen(); });
}

bool Is(const char* state, const std::string& type) {
  return common::progress_common(type).value(state, false);
}

// Replays and the secret room come after the bonus chapter.
bool IsReached(int picture) {
  return picture <= common::LevelNumber(common::progress_common()["chapter"]);
}

// Decides only how the picture looks on the wall. The first three need the "std" game won, the
// last needs "ext" won or at least started, unless the current chapter has reached them.
bool LooksOpen(int picture) {
  if (IsReached(picture)) return true;
  return picture < kPictures ? Is("gamewin", "std")
                             : Is("gamewin", "ext") || Is("gamestart", "ext");
}

// Decides whether a press does anything. It is wider than LooksOpen for the last picture, which a
// win in "std" is enough to open.
bool CanBeOpened(int picture) {
  return IsReached(picture) || Is("gamewin", "std") || Is("gamewin", "ext");
}

// Pictures in pieces. Taken up, one gets the pieces that were found since the last time; as soon as
// it is whole, it can be kept as a screensaver.
class PuzzlePictures : public Gallery {
 public:
  PuzzlePictures() : Gallery("collectibles2") {}

 private:
  void Init() override {
    // Goes back one step: a picture that is up is put down first, and only with none up does the
    // button leave the room. The other button, btn_close, leaves in either case.
    OnPress(
        "btn_exit", [this] { taken_up_ ? Move(taken_up_, false) : Leave(); },
        "spr_collectibles2_btn_exit_focus");
    OnPress("btn_close", Leave, "anm_collectibles2_btn_close_focus");
    for (int picture = 1; picture <= kPictures; ++picture) {
      const Fn take_up = [this, picture] {
        if (CanBeOpened(picture)) Move(picture, true);
      };
      const Fn point = [picture] {
        if (CanBeOpened(picture)) common_impl::SetCursor(CURSOR_HAND);
      };
      scene::Set(Small(picture), {.press = take_up, .enter = point, .leave = [] {
                                    common_impl::SetCursor(CURSOR_DEFAULT);
                                  }});
      interface::Button(
          "btn_" + Part(picture, "set"), [this, picture] { OfferScreensaver(picture); },
          Light("spr_" + Part(picture, "set_focus")));
      CutPieces(picture);
    }
    AddMessage();
  }

  // Every piece carries the whole picture, and shows its own strip of it.
  static void CutPieces(int picture) {
    // Clip positions count from the middle of an object. With a width of 500 the strips are 100
    // wide and begin at -250, -150, -50, 50 and 150. The small and the large object have their own
    // sizes, so the share x is kept and not a length.
    double x = -0.5;
    for (const Piece& piece : PiecesOf(picture)) {
      for (const std::string& object : {piece.large, piece.small}) {
        const Point size = scene::Size(object);
        scene::Set(object, {.clip = true,
                            .clip_x = x * size.x,
                            .clip_y = -size.y / 2,
                            .clip_w = size.x / kPieces,
                            .clip_h = size.y});
      }
      x += 1.0 / kPieces;
    }
  }

  void PreOpen() override {
    Gallery::PreOpen();
    taken_up_ = 0;
    for (int picture = 1; picture <= kPictures; ++picture) {
      scene::Set(Small(picture) + "_state", {.alpha = LooksOpen(picture)});
      PutAway(Large(picture));
      for (const Piece& piece : PiecesOf(picture)) {
        for (const std::string& object : {piece.large, piece.small}) {
          anim::Stop(object, anim::Alpha);
          // New pieces stay hidden here, though ShowCount already counts them; they wait for
          // AddNewPieces.
          scene::Set(object, {.alpha = piece.IsFound() && piece.IsSeen()});
        }
      }
      ShowCount(picture);
      ShowWhole(picture, IsWhole(picture));
      scene::Set("txt_" + Part(picture, "set"), {.text = "str_collectibles2_set"});
    }
  }

  static void ShowCount(int picture) {
    const std::string found = std::to_string(
        std::ranges::count_if(PiecesOf(picture), [](const Piece& one) { return one.IsFound(); }));
    for (const char* count : {"count", "found"})
      scene::Set("txt_" + Part(picture, count), {.param0 = found});
  }

  void Move(int picture, bool up) {
    TakeUp(Large(picture), Small(picture), up, [=, this] {
      // All this happens when TakeUp calls back, so taken_up_ does not change at the press. On the
      // way down the large picture is hidden and refuses input only then.
      scene::Set(Large(picture), {.visible = up, .input = up});
      taken_up_ = up ? picture : 0;
      if (up) AddNewPieces(picture);
    });
  }

  static void AddNewPieces(int picture) {
    constexpr double kSeconds = 0.5;
    // Run once for all new pieces. By then each of them has its "show" mark, since the loop below
    // sets the marks at once, so IsWhole judges the finished state.
    Fn end = common::Locked([picture] {
      if (IsWhole(picture)) Complete(picture);
    });
    for (const Piece& piece : PiecesOf(picture)) {
      if (!piece.IsFound() || piece.IsSeen()) continue;
      piece.entry["show"] = true;
      anim::Run(piece.small, anim::Alpha, {{0, 0, 0}, {kSeconds, 0, 1}});
      // The first new piece takes the callback with it and leaves an empty one for the others. If
      // pieces 2 and 4 are new, 2 carries it and 4 has none; as all fades take the same time, one
      // end is enough. Without the exchange, Complete could run several times.
      anim::Run(piece.large, anim::Alpha, {{0, 0, 0}, {kSeconds, 0, 1}}, std::exchange(end, {}));
    }
  }

  static void Complete(int picture) {
    scene::Set("txt_" + Part(picture, "found"), {.alpha = 0});
    // Alpha stays at 0 for half a second and rises during the next half.
    const anim::Keys appear = {{0, 0, 0}, {0.5, 0, 0}, {1, 0, 1}};
    anim::Run("btn_" + Part(picture, "set"), anim::Alpha, appear);
    // ShowWhole comes last because it also starts the playing and the input of the button, which
    // the fades leave alone, and hides both counters.
    anim::Run("anm_" + Part(picture, "all"), anim::Alpha, appear,
              common::Locked([picture] { ShowWhole(picture, true); }));
  }

  static void ShowWhole(int picture, bool whole) {
    const std::string alive = "anm_" + Part(picture, "all"), set = "btn_" + Part(picture, "set");
    // Fades from Complete may still be under way when PreOpen calls this, and would override the
    // alpha set below.
    for (const std::string& object : {alive, set}) anim::Stop(object, anim::Alpha);
    scene::Set(alive, {.alpha = whole, .playing = whole});
    scene::Set(set, {.input = whole, .alpha = whole});
    scene::Set("spr_collectibles2_lvl_" + std::to_string(picture) + "_done", {.alpha = whole});
    for (const char* count : {"count", "found"})
      scene::Set("txt_" + Part(picture, count), {.alpha = !whole});
  }

  // No system that the game runs on takes a screensaver from it: the player is offered the file.
  void AddMessage() {
    // Reads offered_ when the player agrees, so a single message type does for every picture. For
    // picture 3 the file is assets/levels/menu/rm_extra/screensaver3/3_screensaver.
    const Fn save = [this] {
      common::CloseMessage();
      SaveToDocuments(
          "assets/levels/menu/rm_extra/screensaver" + offered_ + "/" + offered_ + "_screensaver",
          "txt_collectibles2_" + offered_ + "_set");
    };
    common::AddMessageType("setscreen_mac",
                           {.left = {{"ok", save}}, .right = {{"no", common::CloseMessage}}});
  }

  void OfferScreensaver(int picture) {
    // Must be set before the player can answer the window, as the save handler builds both its
    // path and its text object from it.
    offered_ = std::to_string(picture);
    common::PlayAudio("sfx", "aud_click_menu");
    common::DialogWindowShow("common", "setscreen_mac");
  }

  int taken_up_ = 0;
  std::string offered_;
};

}  // namespace

std::unique_ptr<modules::Module> rm_collectibles2() { return std::make_unique<PuzzlePictures>(); }

}  // namespace menu

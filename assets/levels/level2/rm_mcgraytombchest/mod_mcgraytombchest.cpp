// Where the family keeps its dead, and what they took along: the founder's tomb under its picture
// of sixteen tiles, a picture of an owl, and a stone bench with a box.
#include "assets/levels/level2/lids.h"
#include "assets/shared/audio.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/places.h"

namespace story::level2 {
namespace {

// ---- The picture on the founder's tomb

// Any two tiles change places. Saved: for each place, row by row, the tile that lies there.
class TombPicture : public Board {
 public:
  bool HasRecord() const override {
    const Value order = saved().value("states", Value());
    return order.is_array() &&
           std::is_permutation(order.begin(), order.end(), kSolved.begin(), kSolved.end());
  }
  void Default() override {
    saved()["states"] = {15, 3, 10, 12, 4, 1, 8, 16, 13, 9, 11, 2, 6, 7, 14, 5};
  }

  void LogicInit() override {
    for (const int tile : kSolved)
      scene::Set(Named(tile), {.press = [this, tile] { Press(tile); },
                               .enter = [] { input::Cursor(CURSOR_HAND); },
                               .leave = [] { input::Cursor(CURSOR_DEFAULT); }});
    const interface::Glow glow = {.cursor = CURSOR_LOUPE,
                                  .enter = [] { SlidePhoto(true); },
                                  .leave = [] { SlidePhoto(false); }};
    for (const std::string& photo : {kPhoto, kUnderPhoto}) interface::Hover(photo, glow);
  }

  void Draw() override {
    chosen_ = 0;
    for (size_t place = 0; place < kSolved.size(); ++place) {
      const int tile = saved()["states"][place];
      const Point at = PlaceAt(place);
      scene::Set(Named(tile), {.x = at.x, .y = at.y});
      Light(tile, false);
    }
  }

  bool CheckWin() const override { return saved()["states"] == kSolved; }
  void Skip() override {
    saved()["states"] = kSolved;
    Update();
  }

 private:
  static std::string Named(int tile) { return "spr_foundertomb_tile_" + std::to_string(tile); }
  static void Light(int tile, bool on) { scene::Set(Named(tile) + "_focus", {.alpha = on}); }
  static Point PlaceAt(size_t place) {
    constexpr std::array<double, 4> kColumns = {-161, -54, 53, 160}, kRows = {-221, -114, -7, 100};
    return {kColumns[place % 4], kRows[place / 4]};
  }
  size_t PlaceOf(int tile) const {
    const Value& order = saved()["states"];
    return std::find(order.begin(), order.end(), tile) - order.begin();
  }
  static void Click(const std::string& what) {
    common::PlayAudio("sfx", "level2/sfx/aud_" + what + "_foundertomb");
  }

  void Press(int tile) {
    if (chosen_ && chosen_ != tile) return Swap(chosen_, tile);
    const bool on = !chosen_;
    chosen_ = on ? tile : 0;
    Light(tile, on);
    Click(on ? "clk_tile_on" : "clk_tile_off");
  }

  void Swap(int one, int other) {
    const size_t first = PlaceOf(one), second = PlaceOf(other);
    Move(one, PlaceAt(second));
    Move(other, PlaceAt(first), common::Locked([=, this] {
           std::swap(saved()["states"][first], saved()["states"][second]);
           for (const int tile : {one, other}) scene::Set(Named(tile), {.z = 0});
           Update();
         }));
    Click("move_tile");
  }
  static void Move(int tile, Point to, const Fn& end = {}) {
    scene::Set(Named(tile), {.z = 1});
    anim::Run(Named(tile), anim::Place, {{0.5, 3, to.x, to.y}}, end);
  }

  // A photograph of the whole rises under the pointer, from wherever it is, always at one speed.
  static void SlidePhoto(bool up) {
    constexpr double kDown = 288, kUp = 132, kSeconds = 0.3;
    const double to = up ? kUp : kDown;
    const double way = std::abs(to - scene::Get(kPhoto).y) / (kDown - kUp);
    scene::Set(kUnderPhoto, {.input = up});
    anim::Run(kPhoto, anim::Y, {{kSeconds * way, 3, to}});
    Click(up ? "photo1" : "photo2");
  }

  inline static const std::string kPhoto = "spr_foundertomb_mmg_connector";
  inline static const std::string kUnderPhoto = "obj_foundertomb_mmg_connector";
  inline static const Value kSolved = {1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16};
  int chosen_ = 0;  // none
};

const Shot fade_board = {
    .object = "spr_foundertomb_mmg",
    .keys = {{0, 0, 1}, {0.5, 0, 1}, {1, 0, 0}},
    .with = {{.object = "spr_foundertomb_tiles_after", .keys = {{0, 0, 0}, {0.3, 0, 1}}}}};

const Zone foundertomb = {
    .word = "foundertomb",
    .finished_by = {"get_mcgraydrawing", "get_memorialtablet"},
    .here = {
        Says("foundertomb_picture"),
        Says("foundertomb_picture", "foundertomb_use_tombtile", Undone("use_tombtile")),
        Says("foundertomb_picture", "foundertomb_open", Done("win_foundertomb")),
        Says("foundertomb_device"),
        Says("foundertomb_device", "foundertomb_device_green", Done("use_mcgrayfounderphoto_lvl2")),
        Pickup{.event = "get_mcgrayflag",
               .scene = {Delete("spr_mcgraytombchest_zz_foundertomb_wolf")}},
        Use{.event = "use_tombtile",
            .feedback = {"anm_foundertomb_tile_use_hh"},
            .play = {{"anm_foundertomb_tile_use"}},
            .scene = {Enable("obj_foundertomb_use_mcgrayfounderphoto_lvl2"),
                      Show("spr_mcgraytombchest_zz_foundertomb_tile")}},
        Use{.event = "use_mcgrayfounderphoto_lvl2",
            .needs = {"use_tombtile"},
            .feedback = {"anm_foundertomb_device_hh"},
            .play = {{"anm_foundertomb_device_use"}},
            .scene = {Delete("anm_foundertomb_device_use"),
                      Show("spr_mcgraytombchest_zz_foundertomb_photo")}},
        Tried("mcgrayfounderphoto_lvl2", "foundertomb_use_mcgrayfounderphoto_lvl2",
              "foundertomb_photo_early"),
        Puzzle{.event = "win_foundertomb",
               .unlocked_by = {"use_mcgrayfounderphoto_lvl2"},
               .board = New<TombPicture>,
               .unlocked = {Set({.input = true, .alpha = 1}, "spr_foundertomb_mmg")},
               .win = {fade_board,
                       {.object = "anm_foundertomb_secret_open",
                        .with = ComesToLight(
                            {"spr_foundertomb_mcgraydrawing", "spr_foundertomb_memorialtablet"})}},
               .sound = "level2/sfx/aud_win_mg_foundertomb",
               .scene = {Uncover("mcgraydrawing", "memorialtablet"),
                         Show("spr_mcgraytombchest_zz_foundertomb_after_patch"),
                         Delete("spr_foundertomb_mmg", "spr_mcgraytombchest_zz_foundertomb_tile",
                                "spr_mcgraytombchest_zz_foundertomb_secret_patch")}},
        Pickup{.event = "get_memorialtablet",
               .scene = {Delete("spr_mcgraytombchest_zz_foundertomb_plate")}},
        Pickup{.event = "get_mcgraydrawing",
               .scene = {Delete("spr_mcgraytombchest_zz_foundertomb_tube")}}}};

// ---- The owl and the bench

const Zone panelpicture = {
    .word = "panelpicture",
    .finished_by = {"get_owlwings"},
    .here = {Says("panelpicture_owl"),
             Says("panelpicture_owl", "panelpicture_use_panelpicturepiece33",
                  Undone("use_panelpicturepiece33")),
             Pickup{.event = "get_developer",
                    .scene = {Enable("obj_panelpicture_use_panelpicturepiece33"),
                              Delete("spr_mcgraytombchest_zz_panelpicture_developer")}},
             Use{.event = "use_panelpicturepiece33",
                 .needs = {"get_developer"},
                 .feedback = {"anm_panelpicture_hh_for_parts"},
                 .play = {{"anm_panelpicture_using_of_parts"}},
                 .scene = {Uncover("owlwings", "owlwings2"),
                           Show("spr_mcgraytombchest_zz_panelpicture_pieces"),
                           Delete("spr_mcgraytombchest_zz_panelpicture_wingscover")}},
             Pickup{.event = "get_owlwings",
                    .scene = {Delete("spr_mcgraytombchest_zz_panelpicture_wings")}},
             // Either wing will do.
             Press{.object = "spr_panelpicture_owlwings2", .then = {Do("get_owlwings")}}}};

const Zone exedra = {
    .word = "exedra",
    .finished_by = {"get_ireland", "get_panelpicturepiece13"},
    .here = {
        Use{.event = "use_angelfigurine",
            .feedback = {"anm_exedra_hh_box"},
            .play = {{.object = "anm_exedra_open_box",
                      .with =
                          ComesToLight({"spr_exedra_ireland", "spr_exedra_panelpicturepiece13"})}},
            .scene = {Uncover("ireland", "panelpicturepiece13"),
                      Show("spr_mcgraytombchest_zz_exedra_statue",
                           "spr_mcgraytombchest_zz_exedra_ireland",
                           "spr_mcgraytombchest_zz_exedra_piece")}},
        Pickup{.event = "get_ireland", .scene = {Delete("spr_mcgraytombchest_zz_exedra_ireland")}},
        Pickup{.event = "get_panelpicturepiece13",
               .item = "panelpicturepiece33",
               .scene = {Delete("spr_mcgraytombchest_zz_exedra_piece")}}}};

}  // namespace

extern const Room rm_mcgraytombchest = {
    .word = "mcgraytombchest",
    .visit = {.then = {Objective("lvl2_task_5")}},
    .zones = {foundertomb, panelpicture, exedra},
    .here = {PictureSays("mcgraytombchest_coffin"), PictureSays("mcgraytombchest_bust"),
             PictureSays("mcgraytombchest_founder"), PictureSays("mcgraytombchest_owl"),
             PictureSays("mcgraytombchest_bench"),
             WrongUse{.item = "developer",
                      .place = "inv_mcgrayfounderphoto_lvl2",
                      .then = {Remark("bbt_mcgraytombchest_photo")}},
             Collectible{6}, MorphItem{16}}};

}  // namespace story::level2

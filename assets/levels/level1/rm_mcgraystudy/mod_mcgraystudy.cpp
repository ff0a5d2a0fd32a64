// The mansion's study: a wall of ancestors, loose floorboards, and a door that four figures guard.
#include "assets/shared/audio.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/places.h"

namespace story::level1 {
namespace {

// ---- The wall of portraits

// Four ancestors hang in the wrong order. Saved: for each place the portrait that hangs there.
class Portraits : public Board {
 public:
  bool HasRecord() const override {
    const Value order = saved().value("states", Value());
    return order.is_array() &&
           std::is_permutation(order.begin(), order.end(), kSolved.begin(), kSolved.end());
  }
  void Default() override { saved()["states"] = {4, 3, 2, 1}; }

  // In the scene data everybody hangs in his own place.
  void LogicInit() override {
    for (const int portrait : kSolved) {
      places_.push_back({scene::Get(Named(portrait)).x, scene::Get(Named(portrait)).y});
      interface::Button(Named(portrait), [this, portrait] { Press(portrait); });
    }
  }

  void Draw() override {
    for (size_t place = 0; place < places_.size(); ++place)
      scene::Set(Named(saved()["states"][place]), {.x = places_[place].x, .y = places_[place].y});
  }

  bool CheckWin() const override { return saved()["states"] == kSolved; }

 private:
  static std::string Named(int portrait) {
    return "spr_wallwithportraits_photo" + std::to_string(portrait);
  }
  static void Light(int portrait, bool on) {
    scene::Set(Named(portrait) + "_light", {.alpha = on ? 0.5 : 0});
  }

  size_t PlaceOf(int portrait) const {
    const Value& order = saved()["states"];
    return std::find(order.begin(), order.end(), portrait) - order.begin();
  }

  // The first press chooses a portrait, the second one another to change places with.
  void Press(int portrait) {
    const int other = std::exchange(chosen_, 0);
    if (other) Light(other, false);
    if (other == portrait) return;
    if (other) return Swap(portrait, other);
    chosen_ = portrait;
    Light(portrait, true);
  }

  void Swap(int one, int other) {
    const size_t from = PlaceOf(one), to = PlaceOf(other);
    common::PlayAudio("sfx", "level1/sfx/aud_move_pictures_zz_wallwithportraits");
    Move(other, to, from);
    Move(one, from, to, common::Locked([this, from, to] {
           std::swap(saved()["states"][from], saved()["states"][to]);
           Update();
         }));
  }

  void Move(int portrait, size_t from, size_t to, const Fn& end = {}) const {
    const Point a = places_[from], b = places_[to];
    anim::Run(Named(portrait), anim::Place, {{0, 0, a.x, a.y}, {0.3, 0, b.x, b.y}}, end);
  }

  inline static const Value kSolved = {1, 2, 3, 4};
  std::vector<Point> places_;
  int chosen_ = 0;  // none
};

const Zone wallwithportraits = {
    .word = "wallwithportraits",
    .finished_by = {"get_chestofdrawerskey", "get_collect2_item_4"},
    .here = {
        Pickup{.event = "get_ducktape",
               .scene = {Delete("spr_mcgraystudy_zz_wallwithportraits_tape")}},
        Use{.event = "use_picture1",
            .feedback = {"anm_wallwithportraits_photo1_hh"},
            .play = {{"anm_wallwithportraits_photo1_use"}},
            .scene = {Show("spr_mcgraystudy_zz_wallwithportraits_photo1")}},
        Use{.event = "use_picture2",
            .feedback = {"anm_wallwithportraits_photo2_hh"},
            .play = {{"anm_wallwithportraits_photo2_use"}},
            .scene = {Show("spr_wallwithportraits_photo2_art",
                           "spr_mcgraystudy_zz_wallwithportraits_photo2_patch")}},
        Puzzle{.event = "win_wallwithportraits",
               .unlocked_by = {"use_picture1", "use_picture2"},
               .board = New<Portraits>,
               .unlocked = {Enable("obj_wallwithportraits_mmg")},
               .win = {{"anm_wallwithportraits_open_secret"}},
               .sound = "level1/sfx/aud_win_mg_wallwithportraits",
               .scene = {Set({.input = false}, "obj_wallwithportraits_mmg"),
                         Uncover("cannon", "mouldingpiece34"),
                         Show("spr_mcgraystudy_zz_wallwithportraits_after"),
                         Delete("spr_mcgraystudy_zz_wallwithportraits_before",
                                "obj_wallwithportraits_row", "obj_wallwithportraits_clk_panel")}},
        Pickup{.event = "get_cannon",
               .scene = {Delete("spr_mcgraystudy_zz_wallwithportraits_cannon")}},
        Pickup{.event = "get_mouldingpiece34",
               .item = "mouldingpiece44",
               .picture = "inv_mouldingpiece34",
               .scene = {Delete("spr_mcgraystudy_zz_wallwithportraits_pattern")}},
        Use{.event = "use_mcgraymonogram",
            .feedback = {"anm_wallwithportraits_monogram_hh"},
            .play = {{"anm_wallwithportraits_monogram_use"}},
            .scene = {Uncover("chestofdrawerskey"),
                      Show("spr_mcgraystudy_zz_wallwithportraits_door_after"),
                      Delete("spr_mcgraystudy_zz_wallwithportraits_door_before")}},
        Pickup{.event = "get_chestofdrawerskey",
               .scene = {Delete("spr_mcgraystudy_zz_wallwithportraits")}},
        Says("wallwithportraits_row"), Says("wallwithportraits_clk_panel"),
        PuzzlePiece{.number = 4,
                    .scene = {Delete("spr_mcgraystudy_zz_wallwithportraits_puzzle_4")}}}};

// ---- The floor and the globe

const Zone floorboards = {
    .word = "floorboards",
    .finished_by = {"get_nanoscrewdriver", "get_collect2_item_3"},
    .here = {
        Click{.event = "clk_floorboards_1",
              .sound = "level1/sfx/aud_clk_floorboards",
              .play = {{"anm_floorboards_tile"}},
              .scene = {Enable("obj_floorboards_use_fingerprint"),
                        Show("spr_mcgraystudy_zz_floorboards_tile_after"),
                        Delete("spr_mcgraystudy_zz_floorboards_tile_before")},
              .then = {Remark("bbt_floorboards_clk_floorboards_1"), Tutorial(3)}},
        Use{.event = "use_fingerprint",
            .needs = {"clk_floorboards_1"},
            .feedback = {"anm_floorboards_fingerprint_hh"},
            .play = {{"anm_floorboards_fingerprint_use"}},
            .scene = {Uncover("heirdiary", "ancientlatch"),
                      Enable("obj_floorboards_use_nanoscrewdriverhandle"),
                      Delete("spr_mcgraystudy_zz_floorboards_door")}},
        Pickup{.event = "get_heirdiary"}, Pickup{.event = "get_ancientlatch"},
        Use{.event = "use_nanoscrewdriverhandle",
            .needs = {"use_fingerprint"},
            .feedback = {"anm_floorboards_screwdriver_hh"},
            .play = {{"anm_floorboards_screwdriver_use"}},
            .scene = {Uncover("nanoscrewdriver"),
                      Delete("spr_mcgraystudy_zz_floorboards_screwdriver")},
            .then = {Do("get_nanoscrewdriver")}},
        Pickup{.event = "get_nanoscrewdriver"},
        PuzzlePiece{.number = 3, .scene = {Delete("spr_mcgraystudy_zz_floorboards_puzzle_3")}}}};

// Something is missing on the globe that nobody finds in this chapter.
Press Missing(const std::string& thing, const std::string& animation) {
  return {.object = "obj_globe_use_" + thing,
          .feedback = {.object = animation, .remark = "bbt_globe_lvl2_use_" + thing}};
}

const Zone globe = {
    .word = "globe",
    .here = {
        Pickup{.event = "get_wolfpaw", .scene = {Delete("spr_mcgraystudy_zz_globe_paw")}},
        Pickup{.event = "get_archerfigurine", .scene = {Delete("spr_mcgraystudy_zz_globe_archer")}},
        Missing("greenland", "anm_globe_hh_for_greenland"),
        Missing("ireland", "anm_globe_hh_for_ireland"),
        Missing("mcgrayflag", "anm_globe_hh_for_flag"), PictureSays("globe_sphere")}};

// ---- The door to the hidden room

// A niche that shows what it waits for stands in front of the others.
Use Figure(int number, const std::string& event, const std::string& figure) {
  const std::string waiting = "anm_secretroomdoor_hh_" + figure;
  const std::string use = "anm_secretroomdoor_use_" + std::to_string(number);
  Names standing = {"spr_mcgraystudy_zz_door_" + figure};
  for (int other = 1; other <= 4; ++other)
    if (other != number)
      standing.push_back("spr_secretroomdoor_" + figure + "_" + std::to_string(other));
  return {.event = event,
          .feedback = {.object = waiting,
                       .before = {Attach(waiting, "obj_secretroomdoor_parent_hhs")},
                       .after = {Attach(waiting, "obj_secretroomdoor_crop"), Hide(waiting)}},
          .play = {{use}},
          .scene = {Delete(use), Set({.visible = true, .alpha = 1}, standing)}};
}

const Zone secretroomdoor = {
    .word = "secretroomdoor",
    .finished_by = {"use_knightfigurine", "use_weigh", "use_cannon", "use_archerfigurine"},
    .here = {
        Figure(1, "use_knightfigurine", "knight"), Figure(2, "use_weigh", "weight"),
        Figure(3, "use_cannon", "cannon"), Figure(4, "use_archerfigurine", "archer"),
        Together{
            .events = {"use_knightfigurine", "use_weigh", "use_cannon", "use_archerfigurine"},
            .play = {{.object = "anm_secretroomdoor_door_open",
                      .sound = "level1/sfx/aud_open_door_figurine",
                      .before = {Hide("anm_secretroomdoor_arrow_static", "anm_secretroomdoor_use_1",
                                      "anm_secretroomdoor_use_2", "anm_secretroomdoor_use_3",
                                      "anm_secretroomdoor_use_4")}}},
            .scene = {OpenGate("grm_mcgraystudy_mcgraysecretroom"),
                      Show("spr_mcgraystudy_zz_door_dooropen"),
                      Delete("spr_mcgraystudy_zz_door_doorclosed")}}}};

}  // namespace

extern const Room rm_mcgraystudy = {
    .word = "mcgraystudy",
    .zones = {wallwithportraits, floorboards, globe, secretroomdoor},
    .here = {Says("mcgraystudy_clk_portraits"), Says("mcgraystudy_clk_strongbox"),
             Says("mcgraystudy_clk_desk"), Says("mcgraystudy_clk_books"),
             Says("mcgraystudy_clk_window"), MorphItem{6}}};

}  // namespace story::level1

// The liner's deck: a skull with a symbol, a game of chess, and an elevator that has lost its
// parts.
#include "assets/shared/audio.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/places.h"

namespace story::level3 {
namespace {

const Zone lifeboat = {
    .word = "lifeboat",
    .finished_by = {"get_krakententacle14", "get_harpoonarrow", "get_collect2_item_12"},
    .here = {Says("lifeboat_canvas"), Says("lifeboat_oars"),
             Pickup{.event = "get_deflatedbuoyring",
                    .scene = {Delete("spr_linerdeck_zz_lifeboat_ring")}},
             Pickup{.event = "get_krakententacle14",
                    .item = "krakententacle44",
                    .picture = "inv_krakententacle14",
                    .scene = {Delete("spr_linerdeck_zz_lifeboat_tentacle")}},
             Use{.event = "use_helmsymbol",
                 .feedback = {"anm_lifeboat_wheel_hh"},
                 .play = {{"anm_lifeboat_wheel_use"}},
                 .scene = {Uncover("awl")}},
             Pickup{.event = "get_awl"},
             Use{.event = "use_acid",
                 .feedback = {"anm_lifeboat_acid_hh"},
                 .play = {{.object = "vid_lifeboat_acid",
                           .before = {Show("spr_lifeboat_harpoonarrow")}}},
                 .scene = {Uncover("harpoonarrow"), Delete("vid_lifeboat_acid")}},
             Pickup{.event = "get_harpoonarrow"}, PuzzlePiece{12}}};

// ---- The chessboard

// Five figures on six fields: whichever is pressed moves to the free one. Saved: for each field the
// figure that stands there, or 0.
class Chessboard : public Board {
 public:
  bool HasRecord() const override {
    const Value fields = saved().value("states", Value());
    return fields.is_array() &&
           std::is_permutation(fields.begin(), fields.end(), kSolved.begin(), kSolved.end());
  }
  void Default() override { saved()["states"] = {1, 2, 4, 5, 3, 0}; }
  void LogicInit() override {
    for (int figure = 1; figure <= 5; ++figure)
      interface::Button(Figure(figure), [this, figure] { Move(figure); });
  }

  void Draw() override {
    for (size_t field = 0; field < kFields.size(); ++field) {
      const int figure = saved()["states"][field];
      if (figure == 0) continue;  // the empty field
      const auto [x, y, depth] = kFields[field];
      scene::Set(Figure(figure), {.x = x, .y = y, .z = depth});
      scene::Set(Shadow(figure), {.x = x, .y = y});
    }
  }

  bool CheckWin() const override { return saved()["states"] == kSolved; }
  void Skip() override {
    saved()["states"] = kSolved;
    Update();
  }

 private:
  static std::string Figure(int figure) { return "spr_chessboard_figure" + std::to_string(figure); }
  static std::string Shadow(int figure) { return "spr_chessboard_shadow" + std::to_string(figure); }

  size_t FieldOf(int figure) const {
    const Value& fields = saved()["states"];
    return std::find(fields.begin(), fields.end(), figure) - fields.begin();
  }

  void Move(int figure) {
    const size_t from = FieldOf(figure), to = FieldOf(0);
    const anim::Keys way = {{0, 0, kFields[from].x, kFields[from].y},
                            {0.5, 3, kFields[to].x, kFields[to].y}};
    common::PlayAudio("sfx", "level3/sfx/aud_clk_chessgamefigure");
    anim::Run(Shadow(figure), anim::Place, way);
    anim::Run(Figure(figure), anim::Place, way, common::Locked([this, from, to] {
                std::swap(saved()["states"][from], saved()["states"][to]);
                Update();
              }));
  }

  struct Field {
    double x, y;
    int depth;
  };
  static constexpr std::array<Field, 6> kFields = {
      {{-135, 41, 2}, {125, 169, 4}, {-16, -25, 0}, {133, 38, 1}, {-148, 181, 5}, {-7, 105, 3}}};
  inline static const Value kSolved = {1, 2, 3, 4, 5, 0};
};

const Zone chessboard = {
    .word = "chessboard",
    .finished_by = {"get_goldknob"},
    .here = {
        Says("chessboard_board"),
        Pickup{.event = "get_yarn", .scene = {Delete("spr_linerdeck_zz_chessboard_string")}},
        Use{.event = "use_clockbutton",
            .feedback = {"anm_chessboard_button_hh"},
            .play = {{"anm_chessboard_button_use"}},
            .scene = {Uncover("vintagearrow"), Show("spr_linerdeck_zz_chessboard_button"),
                      Set({.x = 386, .y = 562}, "spr_linerdeck_zz_chessboard_frame")}},
        Pickup{.event = "get_vintagearrow", .scene = {Delete("spr_linerdeck_zz_chessboard_arrow")}},
        Use{.event = "use_chessseahorse",
            .feedback = {"anm_chessboard_seahorse_hh"},
            .play = {{"anm_chessboard_seahorse_use"}},
            .scene = {Show("spr_chessboard_figure1", "spr_chessboard_shadow1",
                           "spr_linerdeck_zz_chessboard_seahorse"),
                      Delete("anm_chessboard_seahorse_use", "obj_chessboard_board")}},
        Use{.event = "use_chessfigurine",
            .feedback = {"anm_chessboard_chesspiece_hh"},
            .play = {{"anm_chessboard_chesspiece_use"}},
            .scene = {Show("spr_chessboard_figure2", "spr_chessboard_shadow2",
                           "spr_linerdeck_zz_chessboard_figure"),
                      Delete("anm_chessboard_chesspiece_use", "obj_chessboard_board")}},
        Puzzle{.event = "win_chessboard",
               .unlocked_by = {"use_chessseahorse", "use_chessfigurine"},
               .board = New<Chessboard>,
               .unlocked = {Enable("obj_chessboard_figure")},
               .win = {{.object = "anm_chessboard_secret_open",
                        .before = {Hide("obj_chessboard_shadow", "obj_chessboard_figure",
                                        "spr_chessboard_table")}}},
               .sound = "level3/sfx/aud_clk_chessgamewin",
               .scene = {Uncover("goldknob"), Show("spr_linerdeck_zz_chessboard_after"),
                         Delete("spr_chessboard_table", "obj_chessboard_figure",
                                "obj_chessboard_shadow", "spr_linerdeck_zz_chessboard_figure",
                                "spr_linerdeck_zz_chessboard_seahorse",
                                "spr_linerdeck_zz_chessboard_start")}},
        Pickup{.event = "get_goldknob", .scene = {Delete("spr_linerdeck_zz_chessboard_knob")}}}};

// ---- The deck chair and the elevator

const Zone deckchair = {
    .word = "deckchair",
    .finished_by = {"get_krakententacle24", "get_chessseahorse", "get_marinecrown"},
    .here = {
        Pickup{.event = "get_footpump", .scene = {Delete("spr_linerdeck_zz_deckchair_pump")}},
        Use{.event = "use_awl",
            .feedback = {"anm_deckchair_hh_use_awl"},
            .play = {{"anm_deckchair_use_awl_open_box"}},
            .scene = {Uncover("elevatorlever", "krakententacle24"),
                      Delete("anm_deckchair_use_awl_open_box",
                             "spr_linerdeck_zz_deckchair_box_cup")}},
        Pickup{.event = "get_elevatorlever",
               .scene = {Delete("spr_linerdeck_zz_deckchair_lift_lever")}},
        Pickup{.event = "get_krakententacle24",
               .item = "krakententacle44",
               .picture = "inv_krakententacle24",
               .scene = {Delete("spr_linerdeck_zz_deckchair_tentacle")}},
        Use{.event = "use_artistamulet",
            .feedback = {"anm_deckchair_hh_use_amulet"},
            .play = {{"anm_deckchair_use_amulet_open_bag"}},
            .scene = {Uncover("chessseahorse", "marinecrown"),
                      Show("spr_linerdeck_zz_deckchair_bag_cup_open",
                           "spr_linerdeck_zz_deckchair_crown"),
                      Delete("spr_linerdeck_zz_deckchair_bag_cup_closed")}},
        Says("deckchair_seat"), Pickup{.event = "get_chessseahorse"},
        Pickup{.event = "get_marinecrown", .scene = {Delete("spr_linerdeck_zz_deckchair_crown")}}}};

// The gate, and the lever once it is there, tell what is still missing.
Press StandsStill(const std::string& thing) {
  const Condition lever = Done("use_elevatorlever"), dial = Done("use_vintagearrow");
  return {.object = "obj_elevator_" + thing,
          .then = {If(!lever, {Remark("bbt_elevator_use_elevatorlever")}),
                   If(lever && !dial, {Remark("bbt_elevator_dial")}),
                   If(lever && dial, {Remark("bbt_elevator_badge")})}};
}

const Names elevator_parts = {"use_vintagearrow", "use_elevatorlever", "use_liftmansymbol"};
const Zone elevator = {.word = "elevator",
                       .finished_by = elevator_parts,
                       .here = {Pickup{.event = "get_clockbutton",
                                       .scene = {Delete("spr_linerdeck_zz_elevator_button")}},
                                StandsStill("gate"), StandsStill("clk_lever"),
                                Use{.event = "use_vintagearrow",
                                    .feedback = {"anm_elevator_arrow_hh"},
                                    .play = {{"anm_elevator_arrow_use"}},
                                    .scene = {Show("spr_linerdeck_zz_elevator_arrow")}},
                                Use{.event = "use_elevatorlever",
                                    .feedback = {"anm_elevator_lever_hh"},
                                    .play = {{"anm_elevator_lever_use"}},
                                    .scene = {Show("spr_linerdeck_zz_elevator_lever")}},
                                Use{.event = "use_liftmansymbol",
                                    .feedback = {"anm_elevator_elevator_badge_hh"},
                                    .play = {{"anm_elevator_elevator_badge_use"}},
                                    .scene = {Show("spr_linerdeck_zz_elevator_badge")}},
                                Together{.events = elevator_parts,
                                         .play = {{"anm_elevator_text_add"}},
                                         .scene = {OpenGate("grm_linerdeck_accomodationdeck"),
                                                   Show("spr_linerdeck_zz_elevator_add")}}}};

}  // namespace

extern const Room rm_linerdeck = {
    .word = "linerdeck",
    .intro = {.event = "see_linerdeck_past_ship",
              .sound = "level3/sfx/aud_linerdeck_past_ship",
              .video = "vid_linerdeck_past_ship",
              .anywhere = {Lose("annaticket_lvl3")},
              .scene = {Delete("spr_linerdeck_back_2")},
              .then = {Objective("lvl3_task_7")}},
    .visit = {.remark = ""},
    .zones = {lifeboat, chessboard, deckchair, elevator},
    .here = {SkullAppears("see_skull_5", {"see_linerdeck_past_ship"}),
             Talk{.event = "dlg_linerdeck_richard_5",
                  .skull = "see_skull_5",
                  .lines = {{.video = "vid_darkannaroom_richard_5_1_voc"},
                            {.video = "vid_darkannaroom_richard_5_2_voc",
                             .gesture = {.object = "anm_linerdeck_richard_5_arm_up",
                                         .tag = "arm_up",
                                         .instead_of = "anm_linerdeck_richard_5_arm_static_down",
                                         .leaves = "anm_linerdeck_richard_5_arm_static_up"}}},
                  .scene = {Uncover("helmsymbol")},
                  .then = {Do("get_helmsymbol")}},
             Pickup{.event = "get_helmsymbol"},
             // The ring seals the air pipe, and the pump lifts the grid off the net.
             Says("linerdeck_grid"), Says("linerdeck_funnel"), Says("linerdeck_porthole"),
             Says("linerdeck_sand"),
             Use{.event = "use_deflatedbuoyring",
                 .feedback = {.object = "anm_linerdeck_az_mechanism_hh", .stays = true},
                 .play = {{"anm_linerdeck_az_mechanism_circle"}},
                 .scene = {Enable("obj_linerdeck_use_footpump")},
                 .then = {Remark("bbt_linerdeck_tight")}},
             Use{.event = "use_footpump",
                 .needs = {"use_deflatedbuoyring"},
                 .feedback = {.object = "anm_linerdeck_az_mechanism_hh", .stays = true},
                 .play = {{"anm_linerdeck_az_mechanism_pump"},
                          {.object = "anm_linerdeck_az_mechanism_application",
                           .sound = "level3/sfx/aud_open_mechanism",
                           .before = {Hide("anm_linerdeck_az_mechanism_pump",
                                           "anm_linerdeck_az_mechanism_circle",
                                           "anm_linerdeck_az_mechanism_hh")}},
                          {.object = "vid_linerdeck_grid", .sound = "level3/sfx/aud_open_cage"}},
                 .scene = {Uncover("fishingnet"), Show("spr_linerdeck_grid_over_1"),
                           Delete("obj_linerdeck_grid", "anm_linerdeck_az_mechanism_pump",
                                  "anm_linerdeck_az_mechanism_circle",
                                  "anm_linerdeck_az_mechanism_hh", "vid_linerdeck_grid")},
                 .then = {Remark("bbt_linerdeck_open")}},
             Pickup{.event = "get_fishingnet"},
             Use{.event = "use_connectorwithhint",
                 .play = {{.object = "anm_linerdeck_az_trumpet_3",
                           .property = anim::Place,
                           .keys = {{0, 0, -100, 0}, {0.3, 3, -171, 0}, {0.5, 0, -171, 0}},
                           .before = {Show("anm_linerdeck_az_trumpet_3")}},
                          {"anm_linerdeck_az_trumpet_3"}},
                 .scene = {Uncover("shipsymbol")},
                 .then = {Do("get_shipsymbol")}},
             Pickup{.event = "get_shipsymbol", .scene = {Delete("anm_linerdeck_az_trumpet_3")}},
             MorphItem{21}}};

}  // namespace story::level3

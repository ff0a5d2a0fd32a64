// A photograph that has suffered. Three puzzles restore it, one after the other, and then it can be
// taken.
#include "assets/levels/level1/mg_story/stages.h"
#include "assets/rules/gates.h"
#include "assets/rules/items.h"
#include "assets/shared/audio.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/again.h"
#include "assets/story/places.h"

namespace story::level1 {
namespace {

// What is said of the photo after each stage.
void Comment(size_t solved) {
  const std::string number = std::to_string(solved);
  common_impl::ShowBbt("str_story_" + number);
  common::PlayAudio("voc", "level1/voc/aud_mg_story_" + number + "_voc");
}

struct PhotoStage {
  int number;  // by which records and rules know it
  std::unique_ptr<Board> puzzle;
  Names objects;
};

// Saved: the number of the stage that is played, and for each number whether the player has gone on
// from there.
class Photo : public Board {
 public:
  bool HasRecord() const override {
    const Value next = saved().value("next_states", Value());
    return next.is_array() && next.size() == stages_.size() && Played() < stages_.size() &&
           std::ranges::all_of(stages_, [](const auto& one) { return one.puzzle->HasRecord(); });
  }

  void Default() override {
    saved()["states"] = stages_[0].number;
    saved()["next_states"] = {0, 0, 0};
    for (const PhotoStage& stage : stages_) stage.puzzle->Default();
  }

  void LogicInit() override {
    for (const PhotoStage& stage : stages_) {
      stage.puzzle->event = event;
      stage.puzzle->Win = [this] { Solved(); };
      stage.puzzle->LogicInit();
    }
    interface::Button("spr_story_next_btn", [this] {
      Next() = 1;
      OfferNext(false);
      Now().puzzle->Update();
    });
  }

  void Draw() override {
    for (const PhotoStage& stage : stages_)
      scene::SetAll(stage.objects, {.input = &stage == &Now(), .alpha = &stage == &Now()});
    for (size_t i = 1; i < stages_.size(); ++i)
      scene::Set("spr_story_bar_check_" + std::to_string(i), {.alpha = i <= Played()});
    if (IsAgain(event))  // what was won before still shines
      scene::Set("spr_story_bar_check_3", {.alpha = saved().value("done", 0)});
    Now().puzzle->Update();
  }

  // The first picture takes its time to appear, once after each start of the game.
  void Timers(bool run) override {
    if (run && Played() == 0 && !std::exchange(appeared_, true))
      Change({}, Now().objects, 0.4, 2.4);
  }

  std::string Rules() const override { return "story_" + std::to_string(Now().number); }
  void Reset() override {
    OfferNext(false);
    Now().puzzle->Reset();
  }
  void Skip() override { Now().puzzle->Skip(); }

 private:
  size_t Played() const {
    const Value number = saved().value("states", Value());
    const auto is_played = [&](const PhotoStage& stage) { return stage.number == number; };
    return std::ranges::find_if(stages_, is_played) - stages_.begin();
  }
  const PhotoStage& Now() const { return stages_[Played()]; }
  Value& Next() const { return saved()["next_states"][Now().number - 1]; }

  // The player may look at it, and goes on by a button. After the last stage there is nothing more.
  void Solved() {
    const size_t solved = Played() + 1;
    if (solved == stages_.size()) return Win();
    if (Next() == 0) return OfferNext(true);
    const PhotoStage& next = stages_[solved];
    next.puzzle->Draw();
    Change(Now().objects, next.objects, 0.2, 1, [this, &next, solved] {
      saved()["states"] = next.number;
      Draw();
      Comment(solved);
    });
  }

  static void OfferNext(bool offered) {
    scene::Set("obj_story_next", {.active = offered, .input = offered, .alpha = offered});
    anim::Loop("spr_story_next_btn_light", anim::Alpha, {{0, 0, 0}, {0.2, 3, 1}, {0.4, 3, 0}});
  }

  // Behind a veil one picture makes way for another.
  static void Change(const Names& old, const Names& fresh, double fade, double lasts,
                     const Fn& end = {}) {
    for (const std::string& object : old) anim::Run(object, anim::Alpha, {{0, 0, 1}, {fade, 0, 0}});
    for (const std::string& object : fresh)
      anim::Run(object, anim::Alpha, {{0, 0, 0}, {lasts - fade, 0, 0}, {lasts, 0, 1}});
    anim::Run("spr_story_loading", anim::Alpha,
              {{0, 0, 0}, {fade, 0, 1}, {lasts - fade, 0, 1}, {lasts, 0, 0}}, common::Locked(end));
  }

  const std::array<PhotoStage, 3> stages_ = {
      {{1, StripFolds(), {"obj_story_mg1", "obj_story_mg1_revert"}},
       {3, LineSlides(), {"obj_story_mg3"}},
       {2, TornPieces(), {"obj_story_mg2"}}}};
  bool appeared_ = false;
};

// Its place on the island stays open. Without the photo it is the crate that it lay on.
const Step kOnlyTheCrate = [] {
  const std::string gate = "gmg_frozenisland_story";
  scene::Set(gate, {.alpha = 0, .hit = Rect{-56, 16, 104, 76}, .enter = [gate] {
                      common_impl::GateMouseEnter(CURSOR_LOUPE, "story_taken", gate);
                    }});
};

}  // namespace

extern const MiniGame mg_story = {
    .word = "story",
    .room = "frozenisland",
    .ambience = {"level1/env/aud_story_env"},
    .keeps_gate = true,
    .dragged = true,
    .here = {Puzzle{
                 .event = "win_story",
                 .board = New<Photo>,
                 .can_skip = {Tutorial(9)},
                 .scene = {Hide("obj_story_mg3"),
                           Show("obj_story_mg2", "spr_story_bar_check_1", "spr_story_bar_check_2",
                                "spr_story_bar_check_3", "txt_story_get"),
                           JoinTornPieces, Enable("obj_story_get"),
                           Set({.active = true}, "gfx_story_theoneamuletphoto")},
                 .then = {[] { Comment(3); }, Objective("lvl1_task_3")}},
             Pickup{.event = "get_theoneamuletphoto",
                    .pressed = "obj_story_get",
                    .from = "obj_story_mg2_base",
                    .anywhere = {Lose("jamesconnector"), LockMap("ballroom", false),
                                 Enable("obj_frozenisland_gates"), kOnlyTheCrate,
                                 Delete("obj_frozenisland_bbt_clk_connector")},
                    .scene = {Delete("obj_story_get", "obj_story_mg2", "txt_story_get")},
                    .then = {Do("see_skull_2"), GoTo("rm_frozenisland")}}},
    .hooks = {.pre_open = {Tutorial(8), If(Done("get_theoneamuletphoto"),
                                           {Show("spr_story_theoneamuletphoto", "txt_story_taken"),
                                            Enable("obj_story_leave")})}}};

}  // namespace story::level1

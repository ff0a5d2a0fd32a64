// The painting that is a door. Its bare fields want the colours that the miniature shows.
#include <array>

#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/places.h"

namespace story::levelext {
namespace {

constexpr int kFields = 45;

struct Paint {
  char letter;
  std::vector<int> wanted;  // fields that the player must paint with it
  std::vector<int> dry;     // that had it from the beginning
};
const std::array<Paint, 3> kPaints = {
    {{'g', {5, 3, 31, 30, 26, 24}, {42, 40, 16, 18, 14, 20, 44, 33, 8}},
     {'w', {37, 39, 38, 36, 12, 11, 19, 13, 25}, {}},
     {'y', {35, 32, 4, 27, 23, 22}, {15, 41, 34, 43, 29, 9, 21, 17, 10, 28}}}};

const std::string kPaintings = "assets/levels/levelext/mg_paintingext/";
constexpr char kBrush[] = "spr_paintingext_brash", kLid[] = "spr_paintingext_cap_1",
               kDoor[] = "anm_paintingext_door_open", kTimer[] = "tmr_paintingext_check";

std::string Field(int field) {
  return "spr_paintingext_elements_object_normal_" + std::to_string(field);
}
std::string Painted(int field, const Paint& paint) {
  return kPaintings + "object_normal_" + std::to_string(field) + "_" + paint.letter;
}

// Saved: the paint of each field, counted from 1, or 0.
class Painting : public Board {
 public:
  bool HasRecord() const override {
    const Value fields = saved().value("states", Value());
    const auto is_paint = [](const Value& paint) {
      return paint.is_number_integer() && paint >= 0 && paint <= std::ssize(kPaints);
    };
    return fields.is_array() && fields.size() == kFields && std::ranges::all_of(fields, is_paint);
  }
  void Default() override { saved()["states"] = std::vector<int>(kFields); }

  void LogicInit() override {
    for (size_t i = 0; i < kPaints.size(); ++i) {
      const int paint = int(i) + 1;
      interface::Button("obj_paintingext_pain_" + std::to_string(paint),
                        [this, paint] { Choose(paint); });
      for (const int field : kPaints[i].dry)
        scene::Set(Field(field), {.input = false, .res = Painted(field, kPaints[i])});
      for (const int field : kPaints[i].wanted)
        interface::Button(Field(field), [this, field] { Stroke(field); });
    }
    timer::OnEnd(kTimer, [] {
      timer::Start(kTimer);
      const Point pointer = input::Pointer();
      scene::Set(kBrush, {.x = pointer.x, .y = pointer.y});
    });
    timer::Set(kTimer, 0.05);
  }

  void Draw() override {
    ForWanted([this](int field, int) {
      const int paint = saved()["states"][field];
      scene::Set(Field(field),
                 {.alpha = paint > 0, .res = Painted(field, kPaints[std::max(paint, 1) - 1])});
    });
  }

  bool CheckWin() const override {
    bool right = true;
    ForWanted([&](int field, int paint) { right = right && saved()["states"][field] == paint; });
    return right;
  }

  void Timers(bool run) override { run ? timer::Start(kTimer) : timer::Stop(kTimer); }

  void Skip() override {
    anim::Run(kDoor, anim::Alpha, {{0, 0, 0}, {0.8, 0, 1}});
    anim::Run(kLid, anim::Alpha, {{0, 0, 1}, {0.8, 0, 0}}, common::Locked([this] {
                ForWanted([this](int field, int paint) { saved()["states"][field] = paint; });
                Update();
              }));
  }

 private:
  static void ForWanted(const std::function<void(int field, int paint)>& run) {
    for (size_t i = 0; i < kPaints.size(); ++i)
      for (const int field : kPaints[i].wanted) run(field, int(i) + 1);
  }

  void Choose(int paint) {
    chosen_ = paint;
    scene::Set("spr_paintingext_brash_1",
               {.alpha = 1, .res = kPaintings + "brash_" + std::to_string(paint)});
    common::PlayAudio("sfx", "levelext/sfx/aud_clk_color_mg_paintingext");
  }

  void Stroke(int field) {
    if (chosen_ == 0) return;
    saved()["states"][field] = chosen_;
    common::PlayAudio("sfx", "levelext/sfx/aud_clk_picture_mg_paintingext");
    Update();
  }

  int chosen_ = 0;  // paint on the brush
};

Names PaintedByHand() {
  Names objects = {"obj_paintingext_pain_1", "obj_paintingext_pain_2", "obj_paintingext_pain_3"};
  for (const Paint& paint : kPaints)
    for (const int field : paint.wanted) objects.push_back(Field(field));
  return objects;
}

const Steps kLeave = {GoTo("rm_thronehallext")};

}  // namespace

// Who takes the stone takes the handle, too: it is needed when there is no way back here.
extern const MiniGame mg_paintingext = {
    .word = "paintingext",
    .room = "thronehallext",
    .ambience = {"levelext/env/aud_paintingext_env"},
    .keeps_gate = true,
    .here = {
        Puzzle{.event = "win_paintingext",
               .board = New<Painting>,
               .win = {{.object = kDoor, .tag = "anm_door_open", .before = {Hide(kBrush, kLid)}}},
               .sound = "levelext/sfx/aud_win_mg_paintingext",
               .scene = {Delete(kLid), Hide(kBrush), Disable(PaintedByHand()),
                         Uncover("winduphandleext", "firestoneext")}},
        Pickup{.event = "get_winduphandleext"}, Pickup{.event = "get_firestoneext"},
        Press{.object = "spr_paintingext_firestoneext",
              .when = Undone("get_winduphandleext"),
              .then = {Do("get_winduphandleext"), Do("get_firestoneext")}},
        Together{.events = {"get_winduphandleext", "get_firestoneext"}, .then = kLeave}}};

}  // namespace story::levelext

// The writings in the sanctuary. Their runes lie in the panel, five in sight, and go in pairs.
#include <array>

#include "assets/shared/audio.h"
#include "assets/shared/interface/interface.h"
#include "assets/story/picture_strip.h"
#include "assets/story/places.h"

namespace story::levelext {
namespace {

using Pair = std::array<int, 2>;
const std::vector<Pair> kPairs = {{1, 4},   {2, 7},   {3, 9},   {5, 6},   {8, 11},  {10, 12},
                                  {13, 17}, {14, 16}, {15, 18}, {19, 24}, {20, 22}, {21, 23}};

const std::string kRunePictures = "assets/levels/levelext/ho_writingsext/spr_writingsext_task_";

std::string Rune(int number) { return "itm_writingsext_task_" + std::to_string(number); }
std::string Task(size_t pair) { return "task_" + std::to_string(pair + 1); }
std::string PlaceOf(size_t pair) { return "obj_writingsext_use_" + Task(pair); }

size_t PairOf(int rune) {
  return std::ranges::find_if(
             kPairs, [rune](const Pair& pair) { return std::ranges::count(pair, rune) > 0; }) -
         kPairs.begin();
}

class Runes : public SceneExtra {
 public:
  void Init() override {
    for (size_t pair = 0; pair < kPairs.size(); ++pair)
      for (const int rune : kPairs[pair]) {
        scene::SetAll({Rune(rune), Rune(rune) + "_add"},
                      {.res = kRunePictures + std::to_string(pair + 1)});
        interface::Button(Rune(rune), [this, rune] { Choose(rune); });
      }
  }

  void PreOpen() override {
    for (size_t pair = 0; pair < kPairs.size(); ++pair) {
      if (!IsFound(Task(pair))) continue;
      scene::Delete(PlaceOf(pair));
      scene::Delete("anm_writingsext_" + Task(pair));
      for (const int rune : kPairs[pair]) scene::Delete(Rune(rune));
    }
    CloseUp(0);
    Free();
  }

 private:
  static constexpr double kFirst = -200, kApart = 110;
  static constexpr size_t kInSight = 5;

  static Names Left() { return scene::Children("obj_writingsext_taskpanel_objects"); }
  static void Mark(int rune, bool chosen) { scene::Set(Rune(rune) + "_add", {.alpha = chosen}); }

  void Choose(int rune) {
    if (chosen_ && *chosen_ != rune && PairOf(*chosen_) == PairOf(rune)) return Match(PairOf(rune));
    common::PlayAudio("sfx", "levelext/sfx/aud_rune_ho_writingsext");
    if (chosen_) Mark(*chosen_, false);
    if (chosen_ == rune) return chosen_.reset();
    chosen_ = rune;
    Mark(rune, true);
  }

  // No rune takes a press until the others have closed up.
  void Match(size_t pair) {
    chosen_.reset();
    scene::SetAll(Left(), {.input = false});
    scene::Set("anm_writingsext_" + Task(pair), {.alpha = 0});
    scene::Delete(PlaceOf(pair));
    for (const int rune : kPairs[pair]) {
      Mark(rune, true);
      const bool last = rune == kPairs[pair].back();
      anim::Run(Rune(rune), anim::Scale, {{0, 0, 1}, {0.3, 0, 0}}, [this, pair, last] {
        if (!last) return;
        for (const int gone : kPairs[pair]) scene::Delete(Rune(gone));
        CloseUp(0.3);
      });
    }
    Find(Task(pair));
  }

  void CloseUp(double seconds) {
    PutInRow(Left(), kFirst, kApart, seconds, [this] { Free(); });
  }

  static void Free() {
    const Names left = Left();
    for (size_t i = 0; i < left.size(); ++i) scene::Set(left[i], {.input = i < kInSight});
  }

  std::optional<int> chosen_;
};

std::vector<Find> Pairs() {
  std::vector<Find> list;
  for (size_t pair = 0; pair < kPairs.size(); ++pair)
    list.push_back({.task = Task(pair),
                    .by_itself = true,
                    .hint = {{PlaceOf(pair), Rune(kPairs[pair][0]), Rune(kPairs[pair][1])}},
                    .hint_whole = true});
  return list;
}

}  // namespace

extern const HiddenScene ho_writingsext = {
    .word = "writingsext",
    .room = "mtsanctuaryext",
    .here = {ListSearch{.list = Pairs(),
                        .extra = New<Runes>,
                        .panel = "obj_int_taskpanel_writingsext",
                        .win = {{.object = "anm_writingsext_use_device",
                                 .sound = "levelext/sfx/aud_win_ho_writingsext",
                                 .with = {{.sound = "aud_ho_win"}}}},
                        .reward = "wallpictureext",
                        .scene = {Delete("spr_mtsanctuaryext_win_symbol")}}},
    .hooks = {.pre_close = {[] { common::PlayMusEnv(); }}}};

}  // namespace story::levelext

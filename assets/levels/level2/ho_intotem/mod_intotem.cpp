// Inside the totem: ten signs belong in ten sockets, and then a door opens.
#include "assets/story/places.h"

namespace story::level2 {
namespace {

constexpr int kSigns = 10;

Find Sign(int number) {
  const std::string sign = "thing_2_" + std::to_string(number);
  return {.task = "intotem_" + sign,
          .things = {sign},
          .parts = {{.name = sign,
                     .sound = "level2/sfx/aud_use_element_ho_intotem",
                     .sounds = 2,
                     .play = {{"anm_intotem_use_" + sign}}}},
          .by_itself = true};
}

std::vector<Find> List() {
  std::vector<Find> list;
  for (int number = 1; number <= kSigns; ++number) list.push_back(Sign(number));
  list.push_back({"witchwater"});
  return list;
}

Names AllSigns() {
  Names tasks;
  for (int number = 1; number <= kSigns; ++number) tasks.push_back(Sign(number).task);
  return tasks;
}

// The panel counts the signs, and then tells what else there is to find.
class Counter : public SceneExtra {
 public:
  void PreOpen() override { Show(); }
  void Found(const std::string& /*thing*/) override { Show(); }

 private:
  void Show() const {
    const auto placed = std::min<size_t>(saved()["found"].size(), kSigns);
    scene::Set("txt_intotem_taskpanel_count",
               {.text = placed < kSigns ? "str_intotem_count" : "str_intotem_task2",
                .param0 = std::to_string(placed)});
  }
};

}  // namespace

extern const HiddenScene ho_intotem = {
    .word = "intotem",
    .room = "ancientcemetery",
    .here = {ListSearch{.list = List(),
                        .reveals = {{.after = AllSigns(),
                                     .tasks = {"witchwater"},
                                     .play = {{.object = "anm_intotem_door_open",
                                               .sound = "level2/sfx/aud_win_ho_intotem"}},
                                     .scene = {Enable("spr_intotem_witchwater")}}},
                        .extra = New<Counter>,
                        .panel = "obj_intotem_taskpanel",
                        .reward = "witchwater",
                        .scene = {Show("spr_ancientcemetery_zz_totem_thing_1",
                                       "spr_ancientcemetery_zz_totem_thing_2"),
                                  Delete("spr_ancientcemetery_zz_totem_door")}}}};

}  // namespace story::level2

#include "assets/levels/level2/rm_mcgraycemetery_lvl2/ancient_tree.h"

#include "assets/rules/events.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/lock.h"

namespace story::level2 {
namespace {

struct Way {
  std::string arrow;
  int from, to;
};

// Functions, since the room is put together before any constant of this file need be there.
const std::vector<Names>& Things() {
  static const std::vector<Names> things = {{"airplane", "arrow", "panno", "buskets"},
                                            {"bag", "bicycle", "faketrap"},
                                            {"horn", "umbrella"}};
  return things;
}
const std::vector<Way>& Ways() {
  static const std::vector<Way> ways = {{"spr_ancienttree_ho_up_1", 1, 2},
                                        {"spr_ancienttree_ho_up_2", 2, 3},
                                        {"spr_ancienttree_ho_down_2", 2, 1},
                                        {"spr_ancienttree_ho_down_3", 3, 2}};
  return ways;
}

// A thing on another level is shown by the arrow that leads there.
std::vector<Find> List() {
  std::vector<Find> list;
  for (int level = 1; level <= std::ssize(Things()); ++level) {
    Names arrows;
    for (const Way& way : Ways())
      if (way.from != level && (way.to > way.from) == (level > way.from))
        arrows.push_back(way.arrow);
    for (const std::string& thing : Things()[level - 1])
      list.push_back({.task = thing,
                      .marked = level > 1,  // until the player has been there
                      .hint = {{"spr_ancienttree_" + thing}, arrows}});
  }
  return list;
}

class Levels : public SceneExtra {
 public:
  void Init() override {
    for (const Way& way : Ways()) {
      const auto glow = [light = way.arrow + "_focus"](int cursor, double alpha) {
        return [=] {
          input::Cursor(cursor);
          scene::Set(light, {.alpha = alpha});
        };
      };
      scene::Set(way.arrow, {.press = [this, &way] { Climb(way); },
                             .enter = glow(CURSOR_HAND, 0.2),
                             .leave = glow(CURSOR_DEFAULT, 0)});
    }
  }

  void PreOpen() override {
    const Value level = saved().value("state", Value());
    Show(level == 2 || level == 3 ? int(level) : 1);
  }

 private:
  static std::string Layer(int level) { return "obj_ancienttree_ho_" + std::to_string(level); }

  void Climb(const Way& way) {
    saved()["state"] = way.to;
    common::PlayAudio("sfx", "level2/sfx/aud_go_zz_ancienttree");
    anim::Run(Layer(way.to), anim::Alpha, {{0, 3, 0}, {0.3, 3, 1}});
    anim::Run(Layer(way.from), anim::Alpha, {{0, 3, 1}, {0.3, 3, 0}},
              common::Locked([this, &way] { Show(way.to); }));
  }

  void Show(int shown) {
    saved()["state"] = shown;
    for (int level = 1; level <= std::ssize(Things()); ++level) {
      const bool here = level == shown;
      for (const std::string& thing : Things()[level - 1]) {
        if (IsFound(thing)) continue;
        scene::Set("spr_ancienttree_" + thing, {.input = here});
        if (here && level > 1) Unmark(thing);
      }
      anim::Stop(Layer(level), anim::Alpha);
      scene::Set(Layer(level), {.input = here, .alpha = here ? 1. : 0.});
    }
    for (const Way& way : Ways()) scene::Set(way.arrow, {.input = way.from == shown});
  }
};

}  // namespace

Zone AncientTree() {
  return {.word = "ancienttree",
          .here = {Use{.event = "use_paletteknife",
                       .feedback = {"anm_ancienttree_hh_amulet"},
                       .play = {{"anm_ancienttree_get_amulet"}},
                       .scene = {Show("spr_ancienttree_chestofdrawersamules12"),
                                 Uncover("chestofdrawersamules12"),
                                 Delete("anm_ancienttree_get_amulet",
                                        "spr_mcgraycemetery_lvl2_zz_ancienttree_resin")},
                       .then = {Do("get_chestofdrawersamules12")}},
                   Pickup{.event = "get_chestofdrawersamules12",
                          .item = "chestofdrawersamules22",
                          .picture = "inv_chestofdrawersamules12"},
                   Says("ancienttree_resin"),
                   Use{.event = "use_lasersaw",
                       .play = {{"vid_ancienttree_lasersaw"}},
                       .scene = {Enable("obj_ancienttree_use_forestmap"),
                                 Delete("vid_ancienttree_lasersaw",
                                        "spr_mcgraycemetery_lvl2_zz_ancienttree_tree")}},
                   Use{.event = "use_forestmap",
                       .needs = {"use_lasersaw"},
                       .play = {{.object = "obj_ancienttree_ho", .keys = {{0, 3, 0}, {0.3, 3, 1}}}},
                       .scene = {Enable("obj_ancienttree_ho")}},
                   ListSearch{.starts_after = {"use_forestmap"},
                              .list = List(),
                              .extra = New<Levels>,
                              .reward = "panelpicturepiece33",
                              .picture = "inv_panelpicturepiece33",
                              .scene = {OpenGate("grm_mcgraycemetery_lvl2_ancientcemetery")}}},
          .hooks = {.close = {If(Done("win_ancienttree"), {GoTo("rm_ancientcemetery")})}}};
}

}  // namespace story::level2

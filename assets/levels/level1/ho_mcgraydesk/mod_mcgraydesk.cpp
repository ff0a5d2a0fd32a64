// The desk in the study. Its list is four boxes of silhouettes, each with a piece of a torn
// photograph behind it. A box opens when its three things are found.
#include "assets/levels/common/places.h"
#include "assets/shared/audio.h"

namespace story::level1 {
namespace {

// A spark flies from a thing to its silhouette and wipes it out.
class Silhouettes : public SceneExtra {
 public:
  void PreOpen() override {
    for (const Value& find : saved()["found"])
      scene::Set(Silhouette(find["task"]), {.visible = false, .alpha = 0});
  }

  void Found(const std::string& thing) override {
    const std::string silhouette = Silhouette(thing);
    if (!scene::Exists(silhouette)) return;
    FlySpark(thing, silhouette);
    anim::Run(silhouette, anim::Alpha, {{0, 1, 1}, {kSparkSeconds, 1, 1}, {1.1, 1, 0}});
  }

 private:
  std::string Silhouette(const std::string& thing) const {
    return "spr_" + word + "_" + thing + "_shadow";
  }
};

Reveal Box(const std::string& number, const Names& things) {
  return {.after = things,
          .play = {{.object = "spr_mcgraydesk_shadowbox" + number,
                    .property = anim::Y,
                    .keys = {{0, 3, 0}, {1.1, 3, 0}, {1.5, 3, 129}}}},
          .scene = {Set({.input = true, .drag = true}, "spr_mcgraydesk_photo_panel_" + number),
                    Enable("obj_mcgraydesk_use_photo_" + number)}};
}

LoosePart Piece(const std::string& number) {
  return {.name = "photo_panel_" + number,
          .place = "photo_" + number,
          .sound = "level1/sfx/aud_use_photo" + number + "_ho",
          .play = {{"anm_mcgraydesk_photo" + number}},
          .placed = "spr_mcgraydesk_photo" + number + "_" + number,
          .task = "photo" + number};
}

Press Gap(const std::string& number) {
  return {.object = "obj_mcgraydesk_use_photo_" + number, .then = {Remark("bbt_mcgraydesk_photo")}};
}

}  // namespace

extern const HiddenScene ho_mcgraydesk = {
    .word = "mcgraydesk",
    .room = "mcgraystudy",
    .gate = "gho_mcgraystudy_desk",
    .here = {Note{"spr_mcgraydesk_letter"}, Note{"spr_mcgraydesk_photo_boy"},
             Note{"spr_mcgraydesk_scroll"}, Note{"spr_mcgraydesk_tapestry"}, Gap("1"), Gap("2"),
             Gap("3"), Gap("4"),
             ListSearch{.list = {{"triangle"},
                                 {"spoon"},
                                 {"clamp"},
                                 {"origami"},
                                 {"wineglass"},
                                 {"cake"},
                                 {"stamp"},
                                 {"crystal"},
                                 {"floppydisk"},
                                 {"airplane"},
                                 {"magnifier"},
                                 {"totem"},
                                 {.task = "photo_win",
                                  .things = {"photo"},
                                  .parts = {Piece("1"), Piece("2"), Piece("3"), Piece("4")},
                                  .by_itself = true}},
                        .reveals = {Box("1", {"triangle", "spoon", "clamp"}),
                                    Box("2", {"origami", "wineglass", "cake"}),
                                    Box("3", {"stamp", "crystal", "floppydisk"}),
                                    Box("4", {"airplane", "magnifier", "totem"})},
                        .extra = New<Silhouettes>,
                        .panel = "obj_int_taskpanel_mcgraydesk",
                        .reward = "picture1",
                        .scene = {Delete("obj_mcgraystudy_ho")}}},
    .hooks = {.pre_close = {[] { common::PlayMusEnv(); }}}};

}  // namespace story::level1

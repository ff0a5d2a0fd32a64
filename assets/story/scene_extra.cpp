// What the code of a search's own can ask and do.
#include "assets/story/scene_extra.h"

#include "assets/rules/searches.h"
#include "assets/shared/common.h"

namespace story {

Value& SceneExtra::saved() const { return common::progress_entry("win_" + word); }

bool SceneExtra::IsFound(const std::string& thing) const {
  const Value& found = saved()["found"];
  return std::any_of(found.begin(), found.end(), [object = "spr_" + word + "_" + thing](auto& one) {
    return one.value("object", "") == object;
  });
}

void SceneExtra::Unmark(const std::string& task) const { common_impl::UnmarkTask(word, task); }
bool SceneExtra::IsUnmarked(const std::string& task) const {
  return common_impl::IsUnmarkedTask(word, task);
}

void SceneExtra::FlySpark(const std::string& thing, const std::string& mark) const {
  const std::string panel = "int_taskpanel_impl";
  const std::string spark = "pfx_" + word + "_" + thing;
  const Point from = scene::Position("spr_" + word + "_" + thing, panel);
  const Point to = scene::Position(mark, panel);
  scene::Create(scene::Particles, spark, panel,
                {.input = false, .fx = "assets/levels/common/fx/ho_shape_effect"});
  anim::Run(spark, anim::Place, {{0, 3, from.x, from.y}, {kSparkSeconds, 3, to.x, to.y}});
  anim::Run(spark, anim::Alpha, {{0, 0, 1}, {0.8, 0, 1}, {kSparkSeconds, 0, 0}},
            [spark] { scene::Delete(spark); });
}

}  // namespace story

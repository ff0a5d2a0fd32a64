/*
 * Mirrors the events and the record of the secret room in the panel's pictures. Init makes each
 * badge a button that explains it; the two updates read the stored state and set transparency,
 * keeping nothing of their own. They are static, so the free functions at the end can call them
 * once they know that the panel is loaded.
 */
#include "assets/rules/events.h"
#include "assets/rules/items.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"
#include "assets/shared/secret_room.h"

namespace interface {
namespace {

const std::string kPanel = "int_taskpanel_secret_";

// How far the player has come in the secret room, and what can still be won there.
class TaskpanelSecret : public Widget {
 public:
  TaskpanelSecret() : Widget("taskpanel_secret", {.depth = 5, .makes_way = Occasion::Gallery}) {}

  void Init(double z) override {
    Attach(z);
    for (const std::string badge : secret::kBadges)
      Button("obj_" + kPanel + "clk_" + badge,
             [badge] { common_impl::ShowBbt("bbt_secretroom_achiev_info_" + badge); },
             {.cursor = CURSOR_LOUPE});
  }

  // Segments are numbered from 1 in the order of kKinds, so that order must match the bar in the
  // scene. A segment is only lit here, not put out again.
  static void UpdateProgressPanel() {
    int number = 1;
    for (const secret::Kind& kind : secret::kKinds) {
      const std::string segment = "spr_" + kPanel + "progress_bar_" + std::to_string(number++);
      if (common_impl::IsEventDone(secret::Event(kind.name))) scene::Set(segment, {.alpha = 1});
    }
  }

  // Won in an earlier game, still to be won in this one, or lost.
  static void UpdateAchievpanel() {
    const Value& record = secret::Record();
    for (const std::string badge : secret::kBadges) {
      // A badge in achiev is won whatever achiev_temp says; one that is true in neither counts as
      // lost.
      const bool won = record["achiev"].value(badge, false);
      const bool lost = !won && !record["achiev_temp"].value(badge, false);
      const std::string picture = "spr_" + kPanel + badge;
      scene::Set(picture, {.alpha = lost ? 0 : 1});
      scene::SetAll({picture + "_done", picture + "_light"}, {.alpha = won ? 1 : 0});
      scene::Set(picture + "_off", {.alpha = lost ? 1 : 0});
    }
  }
};

// Without the panel there are no pictures to set, so the updates do nothing. The clock relies on
// this when it calls UpdateAchievpanel.
bool HasList() { return modules::Find("int_taskpanel_secret"); }

}  // namespace

void UpdateProgressPanel() {
  if (HasList()) TaskpanelSecret::UpdateProgressPanel();
}
void UpdateAchievpanel() {
  if (HasList()) TaskpanelSecret::UpdateAchievpanel();
}

std::unique_ptr<modules::Module> int_taskpanel_secret() {
  return std::make_unique<TaskpanelSecret>();
}

}  // namespace interface

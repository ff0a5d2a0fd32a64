#include "assets/rules/items.h"

#include <cmath>

#include "assets/rules/events.h"
#include "assets/rules/notes.h"
#include "assets/rules/remarks.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

// Taking and using items, and what the game remarks on it.
namespace common_impl {
namespace {

struct ItemsState {
  std::map<std::string, Names> sparkles;  // by key; a room's tree is walked once a level
};

void CollectSparkles(const std::string& parent, Names& found) {
  for (const std::string& child : scene::Children(parent)) {
    if (common::GetObjectPrefix(child) == "gfx") found.push_back(child);
    CollectSparkles(child, found);
  }
}

}  // namespace

std::string PlaceInFront() {
  for (const std::string& over : {common::GetCurrentSubRoom(), interface::GetCurrentInv()})
    if (!over.empty()) return over;
  return room::GetCurrent();
}

// A drop counts when the picture touches the target, or when the very middle of the item does.
bool ApplyObj(const std::string& item, const std::string& target) {
  if (subroom::IsAnim() || IsNoteOpen() || !interface::GetCurrentInv().empty()) return false;
  if (common::ApplyObj(item, target)) return true;
  return scene::OriginOn(item, target, PlaceInFront());
}

double Distance(const std::string& item, const std::string& place) {
  const Point middle = scene::Position(item, place), size = scene::Size(place);
  const Rect& hit = scene::Get(place).hit;
  const double x = std::abs(middle.x - hit.x - hit.w / 2) - size.x / 2;
  const double y = std::abs(middle.y - hit.y - hit.h / 2) - size.y / 2;
  return std::hypot(std::max(x, 0.), std::max(y, 0.));
}

void GetItem() { common::PlayAudio("sfx", "aud_get_inv_sfx"); }

void ShowBbt(const std::string& remark) {
  if (!HelpAllowed("text") || common::IsCatchingUp()) return;
  scene::Set("spr_int_blackbartext_icon", {.res = ""});
  interface::BBTShow(RemarkText(remark));
}

// Three remarks in turn of luck, never the same twice, not even after a break.
void WrongApply() {
  Value& last = profiles::profile_global()["wrongapply"]["bbt_wrongapply"];
  int next = CurrentGame().Random(1, 3);
  while (next == last) next = CurrentGame().Random(1, 3);
  last = next;
  ShowBbt("bbt_wrongapply_" + std::to_string(next));
  common::PlayAudio("sfx", "aud_clk_wrong");
}

void TurnChildGfx(const Names& parents, const std::string& key, const std::string& effect) {
  auto& sparkles = modules::State<ItemsState>().sparkles;
  if (!sparkles.count(key)) {
    for (const std::string& parent : parents) CollectSparkles(parent, sparkles[key]);
  }
  scene::SetAll(sparkles[key], {.fx = effect});
}

}  // namespace common_impl

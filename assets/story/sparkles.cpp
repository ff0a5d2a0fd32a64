// Sparkles over what can be taken and entered, as the game mode allows them.
#include "assets/rules/items.h"
#include "assets/shared/common.h"
#include "assets/story/script.h"

namespace story {
namespace {

// The custom mode has a switch for each kind of help.
std::string Unless(const std::string& custom_switch, const std::string& sparkle) {
  const Value& record = profiles::profile_global();
  const Value& switches = record.value("gamemode_custom", Value::object());
  const bool off = common::GetGameMode() == common::kCustom &&
                   !modules::Argument<bool>(switches.value(custom_switch, Value()));
  return off ? "" : "assets/levels/common/fx/" + sparkle;
}

}  // namespace

std::string AreaSparkle() { return Unless("sparkle_area", "sparkle_effect"); }

void ShowSparkles(const Names& places) {
  const std::string& room = places.front();
  common_impl::TurnChildGfx(places, room, AreaSparkle());
  for (const std::string& object : scene::Children(room)) {
    if (object.ends_with("_focus")) continue;
    if (object.starts_with("gho_")) scene::Set(object, {.fx = Unless("sparkle_ho", "ho_effect")});
    if (object.starts_with("gmg_")) scene::Set(object, {.fx = AreaSparkle()});
  }
}

// What sparkles is worth a look: something can be done there. Whoever plays without any help sees
// only what can be looked at.
void ShowWhereToLook(const Room& room) {
  const bool alone = common::GetGameMode() == common::kHardcore;
  for (const Zone& zone : room.zones) {
    const std::string gate = "gzz_" + room.word + "_" + zone.word;
    if (!scene::Exists(gate)) continue;
    scene::Set(gate, {.fx = alone || SomethingToDo(zone) ? AreaSparkle() : ""});
  }
}

}  // namespace story

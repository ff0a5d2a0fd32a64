#include "assets/rules/port.h"
#include "assets/shared/common.h"

// Open ways to other rooms blink, so that nobody has to search for them with a finger. They show
// neither caption nor cursor then, and neither do the ways back from scenes and puzzles, which do
// not blink. All this is for the story: the doors of the secret room are part of its search.
namespace port {
namespace {

void IgnorePointer(const std::string& object) {
  scene::Set(object, {.enter = Fn(), .leave = Fn()});
}

}  // namespace

void GrmLightOn(const std::string& room) {
  const std::string type = common::currentprogress();
  if (type == "secret" || type == "scr") return;
  for (const std::string& gate : scene::Children(room)) {
    if (!gate.starts_with("grm_")) continue;
    IgnorePointer(gate);
    if (room.starts_with("rm_") && scene::Get(gate).input) GrmEventLightOn(gate + "_focus");
  }
}

void GrmEventLightOn(const std::string& light) {
  IgnorePointer(light);
  scene::Set(light, {.active = true, .visible = true});
  const double lasts = 1.5 + CurrentGame().Random();
  anim::Loop(
      light, anim::Alpha,
      {{0, 0, 0}, {lasts / 2, 0, 1}, {lasts, 0, 1}, {1.5 * lasts, 0, 0}, {1.8 * lasts, 0, 0}});
}

}  // namespace port

#include <benchmark/benchmark.h>

#include "platform/bus.h"
#include "platform/window/painter.h"

using namespace platform;

namespace {

// A busy room: buttons and texts, a few of them turned, glowing or sparkling.
void Furnish(int objects) {
  scene::Create(scene::Sprite, "rm_hall", "level_layer", {.drawoff_x = 512.0, .drawoff_y = 384.0});
  scene::SetPicture(*scene::Find("rm_hall"), {1366, 768});
  for (int i = 0; i < objects; ++i) {
    const std::string name = "spr_hall_thing_" + std::to_string(i);
    const bool text = i % 10 == 0;
    scene::Create(text ? scene::Text : scene::Sprite, name, "rm_hall",
                  {.x = i % 15 * 88.0 - 100, .y = i / 15 * 74.0 + 40});
    scene::SetPicture(*scene::Find(name), {84, 70});
    if (text)
      scene::Set(name, {.text = "Thing " + std::to_string(i)});
    else
      scene::Set(name, {.res = "assets/interface/button"});
    if (i % 25 == 1) scene::Set(name, {.angle = 0.3});
    if (i % 25 == 2) scene::Set(name, {.alpha = 0.5});
    if (i % 25 == 3) scene::Set(name, {.fx = "sparkle"});
  }
}

// A frame in which only sparkles move, and one of a fade, in which everything changes.
void DrawARoom(benchmark::State& state, bool fades) {
  Game game({.assets = {"assets"}, .width = 1366});
  Furnish(150);
  bus::Send("level_loaded_command");
  window::Painter painter;
  const int height = int(state.range(0)), width = height * 1366 / 768;
  for (int i = 0; i < 3; ++i) painter.Paint(width, height);
  double alpha = 1;
  for (auto _ : state) {
    game.Advance(1.0 / 60);
    if (fades) scene::Set("rm_hall", {.alpha = alpha = alpha > 0.5 ? alpha - 0.01 : 1});
    painter.Paint(width, height);
  }
}
BENCHMARK_CAPTURE(DrawARoom, at_rest, false)->Arg(768)->Arg(1080)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(DrawARoom, in_a_fade, true)->Arg(768)->Arg(1080)->Unit(benchmark::kMillisecond);

}  // namespace

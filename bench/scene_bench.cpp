#include <benchmark/benchmark.h>

#include <unordered_map>

#include "platform/platform.h"

// What a frame costs in a full room, and what a name costs.
namespace platform {
namespace {

std::string NameOf(int number) { return "spr_frozenisland_thing_" + std::to_string(number); }

// 1,000 objects in groups of ten, as in a room with its zones.
void FillRoom() {
  for (int i = 0; i < 1000; ++i) {
    const std::string group = "obj_frozenisland_group_" + std::to_string(i / 10);
    if (i % 10 == 0) {
      scene::Create(scene::Group, group, "level_layer", {.x = i % 40 * 25.0, .y = i / 40 * 30.0});
      continue;
    }
    scene::Create(scene::Sprite, NameOf(i), group, {.x = i % 10 * 12.0, .res = "thing"});
  }
}

void Frame(benchmark::State& state) {
  Game game({.strict = true});
  FillRoom();
  for (int i = 0, running = 0; running < 100; ++i) {
    if (!scene::Exists(NameOf(i))) continue;
    const anim::Property property = running++ % 2 ? anim::Alpha : anim::Place;
    anim::Loop(NameOf(i), property, {{0, 0, 0}, {1, 3, 1}, {2, 3, 0}});
  }
  double x = 0;
  for (auto _ : state) {
    x = x < 1000 ? x + 7 : 0;
    game.Move({x, x / 2});
    game.Advance(1.0 / 60);
  }
}
BENCHMARK(Frame)->Unit(benchmark::kMicrosecond);

void FindObject(benchmark::State& state) {
  Game game;
  FillRoom();
  int i = 0;
  Names names;
  for (int number = 0; number < 1000; ++number) {
    if (number % 10) names.push_back(NameOf(number));
  }
  for (auto _ : state) {
    i = (i + 7) % 900;
    benchmark::DoNotOptimize(scene::Get(names[static_cast<size_t>(i)]).alpha);
  }
}
BENCHMARK(FindObject);

// The yardstick for the one above.
void FindInBareMap(benchmark::State& state) {
  std::unordered_map<std::string, scene::State> objects;
  Names names;
  for (int number = 0; number < 1000; ++number) {
    if (number % 10) names.push_back(NameOf(number));
  }
  for (const std::string& name : names) objects[name].alpha = 1;
  int i = 0;
  for (auto _ : state) {
    i = (i + 7) % 900;
    benchmark::DoNotOptimize(objects.find(names[static_cast<size_t>(i)])->second.alpha);
  }
}
BENCHMARK(FindInBareMap);

}  // namespace
}  // namespace platform

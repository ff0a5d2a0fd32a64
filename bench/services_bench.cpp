#include <benchmark/benchmark.h>

#include "platform/platform.h"

// What a message costs, and keeping a player's record, besides the disk.
namespace platform {
namespace {

void MessageToTenSubscribers(benchmark::State& state) {
  Game game({.strict = true});
  int heard = 0;
  for (int i = 0; i < 100; ++i) {
    const std::string message = "Event_Message_" + std::to_string(i / 10);
    bus::Subscribe(message, [&heard](const Value&) { ++heard; });
  }
  const Value record = {{"hint_state", true}};
  for (auto _ : state) bus::Send("Event_Message_4", record);
  benchmark::DoNotOptimize(heard);
}
BENCHMARK(MessageToTenSubscribers)->Unit(benchmark::kMicrosecond);

// As large as a finished game: each type with its events, the puzzles with their states.
void FillRecord() {
  Value& record = profiles::profile_global();
  for (const char* type : {"std", "ext", "scr", "secret"}) {
    Value& progress = record["progress"][type];
    for (int i = 0; i < 300; ++i) {
      Value& entry = progress["use_thing_number_" + std::to_string(i)];
      entry = {{"done", 1}, {"start", 1}};
      if (i % 10) continue;
      entry["skiptimer"] = i / 300.0;
      for (int piece = 0; piece < 20; ++piece) {
        entry["states"].push_back({{"x", piece}, {"y", piece * 0.5}, {"angle", piece}});
      }
    }
  }
}

void SaveAndLoadARecord(benchmark::State& state) {
  Game game({.strict = true});
  profiles::Add("Anna");
  profiles::Select("Anna");
  profiles::Reset();
  FillRecord();
  for (auto _ : state) {
    if (!profiles::Save() || !profiles::Load()) state.SkipWithError("not kept");
  }
  state.counters["bytes"] = static_cast<double>(profiles::profile_global().dump().size());
}
BENCHMARK(SaveAndLoadARecord)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace platform

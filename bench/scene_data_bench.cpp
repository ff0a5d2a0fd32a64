#include <benchmark/benchmark.h>

#include <fstream>

#include "assets/shared/scene_names.h"
#include "tests/folder.h"

// What the scene data of a chapter costs: read once a program, laid out at every level start.
namespace platform {
namespace {

void WriteChapter(const std::filesystem::path& folder) {
  std::ofstream file(folder / "mod_chapter.yaml");
  for (int room = 0; room < 15; ++room) {
    const std::string word = "room" + std::to_string(room);
    file << "rm_" << word << ":\n";
    for (int line = 0; line < 50; ++line)
      file << "  spr_" << word << "_" << line << "_{key,coin,hat,coat}: {input: no, alpha: 0}\n";
  }
}

void ReadSceneData(benchmark::State& state) {
  const TemporaryFolder folder;
  WriteChapter(folder.path);
  Game game({.assets = {folder.path}, .strict = true});
  scene_data::Use(CompleteScene);
  auto time = std::filesystem::file_time_type::clock::now();
  for (auto _ : state) {
    state.PauseTiming();
    std::filesystem::last_write_time(folder.path / "mod_chapter.yaml",
                                     time += std::chrono::seconds(1));
    state.ResumeTiming();
    scene_data::Read("assets/mod_chapter");
  }
}
BENCHMARK(ReadSceneData)->Unit(benchmark::kMillisecond);

void LoadSceneData(benchmark::State& state) {
  const TemporaryFolder folder;
  WriteChapter(folder.path);
  Game game({.assets = {folder.path}, .strict = true});
  scene_data::Use(CompleteScene);
  for (auto _ : state) scene_data::Load("assets/mod_chapter");
}
BENCHMARK(LoadSceneData)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace platform

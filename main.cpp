#include <cstdio>

#include "assets/offer.h"
#include "platform/options.h"
#include "platform/play/play.h"
#include "platform/window/fonts.h"
#include "platform/window/painter.h"
#include "platform/window/window.h"

namespace {

// Where the program was installed, or where it was built.
std::filesystem::path Assets() {
  std::error_code missing;
  const std::filesystem::path program = std::filesystem::read_symlink("/proc/self/exe", missing);
  const std::filesystem::path installed =
      program.parent_path().parent_path() / "share/mirelock/assets";
  for (const std::filesystem::path& assets : {installed, {ASSETS}})
    if (std::filesystem::is_regular_file(assets / "config.yaml", missing)) return assets;
  throw std::runtime_error("its folder \"assets\" is neither at " + installed.string() +
                           " nor at " ASSETS);
}

}  // namespace

int main(int count, char** words) {
  try {
    platform::Options options = platform::ReadOptions({words + 1, words + count});
    if (options.help) return std::fputs(platform::kHelp, stdout) < 0 || std::fflush(stdout) != 0;
    options.setup.assets = {Assets()};
    options.setup.measure = platform::window::Measure;
    options.setup.picture = platform::window::SavePicture;
    const auto play = [&](const platform::Setup& setup) {
      return platform::play::PlayFiles(options.scripts, setup, OfferGame);
    };
    if (options.watch) return platform::window::Watch(options.setup, play);
    if (!options.scripts.empty()) return play(options.setup);
    return platform::window::Open(options.setup, OfferGame);
  } catch (const platform::WrongOption& wrong) {
    std::fprintf(stderr, "mirelock: %s\n", wrong.what());
    return 2;
  } catch (const std::exception& error) {
    std::fprintf(stderr, "mirelock: %s\n", error.what());
    return 1;
  }
}

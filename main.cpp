#include <cstdio>

#include "assets/offer.h"
#include "platform/options.h"
#include "platform/play/play.h"
#include "platform/window/fonts.h"
#include "platform/window/painter.h"
#include "platform/window/window.h"

int main(int count, char** words) {
  try {
    platform::Options options = platform::ReadOptions({words + 1, words + count});
    if (options.help) return std::fputs(platform::kHelp, stdout) < 0;
    options.setup.assets = {ASSETS};
    options.setup.measure = platform::window::Measure;
    options.setup.picture = platform::window::SavePicture;
    if (!options.scripts.empty())
      return platform::play::PlayFiles(options.scripts, options.setup, OfferGame);
    return platform::window::Open(options.setup, OfferGame);
  } catch (const platform::WrongOption& wrong) {
    std::fprintf(stderr, "mirelock: %s\n", wrong.what());
    return 2;
  } catch (const std::exception& error) {
    std::fprintf(stderr, "mirelock: %s\n", error.what());
    return 1;
  }
}

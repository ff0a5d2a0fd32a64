#include "platform/device.h"

#include "platform/config.h"
#include "platform/display.h"
#include "platform/engine.h"

namespace platform::device {
namespace {

struct Launch {
  bool forced_fullscreen = settings::Connected() && settings::Connected()->ForcedFullscreen();
};

}  // namespace

std::string Platform() { return engine::Options().device; }
bool IsPhone() { return Platform() == "ios" || Platform() == "android"; }
std::string Version() { return "1.0"; }
bool Developer() { return engine::Options().developer; }
bool ForcedFullscreen() { return engine::Own<Launch>().forced_fullscreen; }
double Width() { return engine::StageWidth(); }
double FrameRate() { return settings::Connected() ? settings::Connected()->FrameRate() : 60; }

}  // namespace platform::device

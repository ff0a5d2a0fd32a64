#pragma once
#include "platform/game.h"

// The screen behind the settings; the window is one. Gamma and the system cursor need no call: the
// window reads them from settings::Get() as it draws.
namespace platform::settings {

constexpr double kNarrowStage = 1024, kWideStage = 1366, kStageHeight = 768;

class Display {
 public:
  virtual ~Display() = default;
  virtual bool Fullscreen(bool on) = 0;  // false: it cannot be done and nothing has changed
  virtual std::optional<double> StageWidth(bool widescreen) = 0;  // none: it cannot be done
  virtual bool ForcedFullscreen() const = 0;                      // the machine has no other mode
  virtual double FrameRate() const = 0;
  virtual bool OpenPage(const std::string& address) = 0;  // in the browser; checked before
};

// Before the first game. It stays the caller's and outlives the last one.
void Connect(Display* display);
Display* Connected();
inline bool IsWatched() { return Connected(); }  // by a player: no frame may wait

// The player changed the mode by the window's own means.
void FullscreenChanged(bool on);

}  // namespace platform::settings

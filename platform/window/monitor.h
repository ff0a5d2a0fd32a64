#pragma once
#include <SDL.h>

#include <array>

#include "platform/display.h"
#include "platform/owned.h"
#include "platform/window/canvas.h"
#include "platform/window/cursors.h"

namespace platform::window {

// The program's window. The stage lies in its middle, as large as it fits.
class Monitor : public settings::Display {
 public:
  // `wide` is the width of a wide stage; up to 1024 the monitor decides.
  explicit Monitor(double wide);
  ~Monitor() override;

  bool Works() const { return renderer_ || (window_ && SDL_GetWindowSurface(window_.get())); }
  bool Hidden() const;

  void SetIcon(Name picture);  // of the window
  Point PictureSize() const;   // in pixels, for the stage
  Point LargestPicture() const;
  void Show(const Canvas&);
  void Uncovered() { uncovered_ = true; }  // the desktop may have lost what was shown
  void ShowPointer();                      // the cursor that the game has chosen
  Point OnStage(int x, int y) const;
  void KeepPointer();  // where it was on the stage, after the screen became full or a window

  bool Fullscreen(bool on) override;
  std::optional<double> StageWidth(bool widescreen) override;
  bool ForcedFullscreen() const override { return false; }
  double FrameRate() const override { return frame_rate_; }
  bool OpenPage(const std::string& address) override;

 private:
  using Cursor = Owned<SDL_Cursor, SDL_FreeCursor>;

  bool IsSmall() const;
  Point Screen() const;  // in pixels, as the next one
  Point Window() const;
  double Unit() const;  // pixels of the window to one of the stage
  void CountFrame();
  SDL_Rect StageArea() const;  // of the window
  bool Clear(const Picture&);  // false: there is more to do in the next frame
  void Lay(const Picture&, const std::vector<Clip>& parts);
  void Enlarge(const Picture&, std::vector<Clip> parts);
  Cursor MakeCursor(const std::string& image, int system_cursor) const;

  const double wide_;
  double frame_rate_ = 60;
  Uint64 last_frame_ = 0;
  Owned<SDL_Window, SDL_DestroyWindow> window_;
  Owned<SDL_Renderer, SDL_DestroyRenderer> renderer_;  // only where the picture is enlarged
  Owned<SDL_Texture, SDL_DestroyTexture> texture_;
  using Sizes = std::array<int, 4>;
  Sizes sizes_ = {};    // of window and picture
  size_t cleared_ = 0;  // bytes of the window's memory
  bool uncovered_ = false;
  std::optional<Point> pointer_;  // on the stage, while the mode changes
  std::string cursor_name_ = "none";
  Cursor cursor_;
};

}  // namespace platform::window

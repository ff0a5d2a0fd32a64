/*
 * Shows the painted canvas in an SDL window, either by copying it into the window's memory or
 * through a renderer, and looks after the pointer, the icon and full screen. The constructor
 * chooses between the two ways, and renderer_ tells Show() which it was. Unit(), the window's
 * pixels to one of the stage, ties the sizes together: the picture, its place in the window and
 * the pointer's position follow from it. Show() passes on just what changed, or the whole after a
 * change of size.
 */
#include "platform/window/monitor.h"

#include <glib.h>

#include <algorithm>
#include <cmath>
#include <cstring>

#include "platform/cursor.h"
#include "platform/device.h"
#include "platform/pictures.h"
#include "platform/scene_tree.h"
#include "platform/settings.h"

namespace platform::window {
namespace {

using settings::kNarrowStage, settings::kWideStage, settings::kStageHeight;

// Pixels to one of the stage. More would cost more time than it adds beauty.
constexpr double kLargest = 1.5;

using Surface = Owned<SDL_Surface, SDL_FreeSurface>;

// Their colours do not fade with their opacity. The picture must outlive what is given back.
Surface AsSystemsDo(Picture& picture) {
  // Divides the opacity back out: at opacity 128 a colour of 64 becomes 64 * 255 / 128 = 127.
  // Opacity 0 would divide by zero, and 255 changes nothing.
  for (Pixel& pixel : picture.pixels)
    if (const Pixel opacity = pixel >> 24; opacity && opacity < 255) {
      const auto part = [&](int shift) { return (pixel >> shift & 255) * 255 / opacity << shift; };
      pixel = opacity << 24 | part(16) | part(8) | part(0);
    }
  return Surface(SDL_CreateRGBSurfaceWithFormatFrom(picture.pixels.data(), picture.width,
                                                    picture.height, 32, picture.width * 4,
                                                    SDL_PIXELFORMAT_ARGB8888));
}

SDL_Rect AreaOf(const Clip& part) {
  return {part.left, part.top, part.right - part.left, part.bottom - part.top};
}

}  // namespace

Monitor::Monitor(double wide) : wide_(wide) {
  if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) return;
  // Without a display the library would play on, unseen.
  if (!SDL_getenv("SDL_VIDEODRIVER") && SDL_GetCurrentVideoDriver() == std::string("offscreen")) {
    SDL_SetError("there is no display");
    return;
  }
  double width = StageWidth(true).value_or(kNarrowStage), height = kStageHeight;
  SDL_Rect room;
  const bool fills = IsSmall() && SDL_GetDisplayUsableBounds(0, &room) == 0;
  if (fills) width = room.w, height = room.h;
  window_.reset(SDL_CreateWindow("Mirelock", SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                                 int(width), int(height),
                                 SDL_WINDOW_RESIZABLE | (fills ? SDL_WINDOW_MAXIMIZED : 0)));
  if (!window_) return;
  SDL_SetWindowMinimumSize(window_.get(), 512, 384);
  // The picture is painted here, pixel by pixel. A graphics card is only worth its time and memory
  // where it has to be enlarged.
  const bool enlarged = Screen().y > kLargest * kStageHeight;
  SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
  // Asks SDL for plain window memory, not one that passes through a graphics card after all. The
  // hints must be set before the things they govern are made.
  SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
  // SDL does not let a window have both a surface and a renderer, so the surface is not even asked
  // for when the picture is to be enlarged. Where there is no surface, the renderer takes its
  // place.
  if (enlarged || !SDL_GetWindowSurface(window_.get()))
    renderer_.reset(SDL_CreateRenderer(window_.get(), -1, SDL_RENDERER_PRESENTVSYNC));
  SDL_StartTextInput();
}

Monitor::~Monitor() {
  // By hand and in this order: the texture belongs to the renderer, the renderer to the window,
  // and none may outlive the video system. Left to the members' own destruction, they would go
  // after SDL_QuitSubSystem.
  cursor_.reset();
  texture_.reset();
  renderer_.reset();
  window_.reset();
  SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

bool Monitor::Hidden() const { return SDL_GetWindowFlags(window_.get()) & SDL_WINDOW_MINIMIZED; }

double Monitor::Unit() const {
  const Point window = Window();
  // The smaller ratio keeps the whole stage in sight: a window twice as wide and 1.5 times as high
  // as the stage gives 1.5.
  return std::min(window.x / device::Width(), window.y / kStageHeight);
}

Point Monitor::PictureSize() const {
  // In larger windows the picture stops growing and is stretched when shown: at a unit of 2 it is
  // still painted at 1.5.
  const double unit = std::min(Unit(), kLargest);
  return {std::round(device::Width() * unit), std::round(kStageHeight * unit)};
}

Point Monitor::LargestPicture() const {
  const double unit = std::min(Screen().y / kStageHeight, kLargest);
  return {std::round(kWideStage * unit), std::round(kStageHeight * unit)};
}

void Monitor::SetIcon(Name name) {
  const pictures::Source* const source = pictures::Find(name);
  Picture icon = source ? Read(*source, 0, 128, 128) : Picture();
  if (icon.width > 0) SDL_SetWindowIcon(window_.get(), AsSystemsDo(icon).get());
}

SDL_Rect Monitor::StageArea() const {
  const double unit = Unit(), width = device::Width() * unit, height = kStageHeight * unit;
  return {int(std::lround((Window().x - width) / 2)), int(std::lround((Window().y - height) / 2)),
          int(std::lround(width)), int(std::lround(height))};
}

void Monitor::Show(const Canvas& canvas) {
  CountFrame();
  const Picture& picture = canvas.picture();
  // This may take several frames. Meanwhile uncovered_ stays set, so the changes skipped here are
  // made good by laying the whole picture once the memory is ready.
  if (!renderer_ && !Clear(picture)) return;
  const bool all = std::exchange(uncovered_, false);
  const std::vector<Clip> parts = all ? std::vector{Clip::Of(picture)} : canvas.changed();
  if (parts.empty()) return;
  if (renderer_) return Enlarge(picture, parts);
  Lay(picture, parts);
  if (all) SDL_UpdateWindowSurface(window_.get());  // with what lies beside the stage
}

// The window's memory, when it has another size. To fill it for the first time is slow: where that
// takes longer than a frame may, the player sees the picture a few frames later.
bool Monitor::Clear(const Picture& picture) {
  constexpr size_t kPiece = 250'000;  // bytes
  constexpr Uint32 kLongest = 8;      // ms
  SDL_Surface* const surface = SDL_GetWindowSurface(window_.get());
  if (!surface) return false;
  const Sizes sizes = {surface->w, surface->h, picture.width, picture.height};
  // The picture's size counts as well, since a smaller one would leave the edges of the old one
  // beside it.
  if (std::exchange(sizes_, sizes) != sizes) cleared_ = 0, uncovered_ = true;
  const size_t all = size_t(surface->pitch) * surface->h;
  // Goes on where the last frame left off. A window of 1920 by 1080 at four bytes a pixel has
  // 8,294,400 bytes, which makes 34 pieces.
  for (const Uint32 begin = SDL_GetTicks(); cleared_ < all && SDL_GetTicks() - begin < kLongest;) {
    const size_t piece = std::min(kPiece, all - cleared_);
    std::memset(static_cast<char*>(surface->pixels) + cleared_, 0, piece);
    cleared_ += piece;
  }
  return cleared_ == all;
}

// Pixel on pixel, but for players who have chosen a smaller picture.
void Monitor::Lay(const Picture& picture, const std::vector<Clip>& parts) {
  SDL_Surface* const to = SDL_GetWindowSurface(window_.get());
  // The surface is just read from, hence the cast. A format without opacity makes SDL copy instead
  // of blend.
  const Surface from(SDL_CreateRGBSurfaceWithFormatFrom(const_cast<Pixel*>(picture.pixels.data()),
                                                        picture.width, picture.height, 32,
                                                        picture.width * 4, SDL_PIXELFORMAT_RGB888));
  const SDL_Rect stage = StageArea();
  std::vector<SDL_Rect> changed;
  if (stage.w != picture.width || stage.h != picture.height) {
    SDL_SoftStretchLinear(from.get(), nullptr, to, &stage);
    changed.push_back(stage);
  } else {
    for (const Clip& part : parts) {
      const SDL_Rect area = AreaOf(part);
      changed.push_back({stage.x + area.x, stage.y + area.y, area.w, area.h});
      // SDL writes the area it really painted back into the last rectangle, so what is updated
      // below stays inside the window.
      SDL_BlitSurface(from.get(), &area, to, &changed.back());
    }
  }
  SDL_UpdateWindowSurfaceRects(window_.get(), changed.data(), int(changed.size()));
}

void Monitor::Enlarge(const Picture& picture, std::vector<Clip> parts) {
  int width = 0, height = 0;
  if (texture_) SDL_QueryTexture(texture_.get(), nullptr, nullptr, &width, &height);
  if (width != picture.width || height != picture.height) {
    texture_.reset(SDL_CreateTexture(renderer_.get(), SDL_PIXELFORMAT_RGB888,
                                     SDL_TEXTUREACCESS_STREAMING, picture.width, picture.height));
    // A new texture has no content yet, so the changed parts alone would not do.
    parts = {Clip::Of(picture)};
  }
  for (const Clip& part : parts) {
    const SDL_Rect area = AreaOf(part);
    SDL_UpdateTexture(texture_.get(), &area, picture.Row(part.top) + part.left, picture.width * 4);
  }
  const SDL_Rect stage = StageArea();
  SDL_SetRenderDrawColor(renderer_.get(), 0, 0, 0, 255);
  // What the back buffer holds after a present is undefined, so the whole window is drawn anew
  // even if one small part changed.
  SDL_RenderClear(renderer_.get());
  SDL_RenderCopy(renderer_.get(), texture_.get(), nullptr, &stage);
  SDL_RenderPresent(renderer_.get());
}

void Monitor::CountFrame() {
  const Uint64 now = SDL_GetPerformanceCounter();
  const double seconds = double(now - last_frame_) / double(SDL_GetPerformanceFrequency());
  // A running mean in which the newest frame weighs a sixteenth: at 60, one frame of 1/30 s gives
  // 60 - 30 / 16, about 58. The first call has nothing to compare with.
  if (last_frame_) frame_rate_ += (1 / std::max(seconds, 1e-3) - frame_rate_) / 16;
  last_frame_ = now;
}

void Monitor::ShowPointer() {
  const input::CursorPicture* const chosen = input::ShownCursor();
  const bool systems = settings::Get().system_cursor;
  const std::string name =
      !chosen ? ""
              : chosen->image + (systems ? " of the system " + Digits(chosen->system_cursor) : "") +
                    ' ' + Digits(Unit());
  // The name holds the unit as well, so the pointer is made anew when the window's scale changes.
  if (name == cursor_name_) return;
  cursor_name_ = name;
  SDL_ShowCursor(chosen ? SDL_ENABLE : SDL_DISABLE);
  if (!chosen) return;
  Cursor cursor = MakeCursor(systems ? "" : chosen->image, chosen->system_cursor);
  // Set before the old one is freed, since SDL falls back to its default when the cursor in use
  // goes.
  SDL_SetCursor(cursor.get());
  cursor_ = std::move(cursor);
}

Monitor::Cursor Monitor::MakeCursor(const std::string& image, int system_cursor) const {
  constexpr int kHand = 4, kQuestion = 5, kFourWay = 10, kUpward = 14;
  // Not every system has these two, so they are drawn.
  const std::string drawn = !image.empty()               ? image
                            : system_cursor == kUpward   ? "assets/cursors/system_up"
                            : system_cursor == kQuestion ? "assets/cursors/system_question"
                                                         : "";
  Pointer pointer = drawn.empty() ? Pointer() : DrawPointer(drawn, Unit());
  if (pointer.picture.pixels.empty())
    return Cursor(SDL_CreateSystemCursor(system_cursor == kHand      ? SDL_SYSTEM_CURSOR_HAND
                                         : system_cursor == kFourWay ? SDL_SYSTEM_CURSOR_SIZEALL
                                                                     : SDL_SYSTEM_CURSOR_ARROW));
  const Surface surface = AsSystemsDo(pointer.picture);
  return Cursor(SDL_CreateColorCursor(surface.get(), int(pointer.tip.x), int(pointer.tip.y)));
}

Point Monitor::OnStage(int x, int y) const {
  const Point window = Window();
  const double unit = Unit();
  // Counted from the middle, so the narrow stage keeps its coordinates within a wide one: if that
  // is 200 wider, its left edge lies at -100.
  return {(x - window.x / 2) / unit + kNarrowStage / 2,
          (y - window.y / 2) / unit + kStageHeight / 2};
}

void Monitor::KeepPointer() {
  const auto at = std::exchange(pointer_, {});
  if (!at) return;
  const double unit = Unit();
  // The reverse of OnStage(), with the unit that the window has by now.
  SDL_WarpMouseInWindow(window_.get(), int(Window().x / 2 + (at->x - kNarrowStage / 2) * unit),
                        int(Window().y / 2 + (at->y - kStageHeight / 2) * unit));
}

bool Monitor::Fullscreen(bool on) {
  int x = 0, y = 0;
  SDL_GetMouseState(&x, &y);
  // Noted before the switch changes the unit; KeepPointer() uses it up later.
  if (SDL_GetMouseFocus() == window_.get()) pointer_ = OnStage(x, y);
  const bool done =
      SDL_SetWindowFullscreen(window_.get(), on ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0) == 0;
  if (done && !on && IsSmall()) SDL_MaximizeWindow(window_.get());
  return done;
}

std::optional<double> Monitor::StageWidth(bool widescreen) {
  if (!widescreen) return kNarrowStage;
  if (wide_ > kNarrowStage) return wide_;
  const Point screen = Screen();
  // For a stage 768 high, a screen of 1920 by 1080 gives 1365.33, rounded up to 1366, if
  // kWideStage allows as much. A screen no wider in shape than the narrow stage gives no wide one.
  const double width = std::min(kWideStage, std::ceil(kStageHeight * screen.x / screen.y));
  return width > kNarrowStage ? std::optional(width) : std::nullopt;
}

// The whole stage does not fit there with a frame around it: the window takes all the room that
// other things leave.
bool Monitor::IsSmall() const { return Screen().y * 0.9 < kStageHeight; }

Point Monitor::Screen() const {
  SDL_DisplayMode mode;
  // The constructor asks before there is a window, and SDL answers below 0 when it fails; both
  // lead to the first display.
  const int display = window_ ? std::max(0, SDL_GetWindowDisplayIndex(window_.get())) : 0;
  if (SDL_GetDesktopDisplayMode(display, &mode) != 0) return {kNarrowStage, kStageHeight};
  return {double(mode.w), double(mode.h)};
}

Point Monitor::Window() const {
  int width = 0, height = 0;
  SDL_GetWindowSize(window_.get(), &width, &height);
  // At least 1, since OnStage() divides by the unit made from this.
  return {double(std::max(width, 1)), double(std::max(height, 1))};
}

bool Monitor::OpenPage(const std::string& address) {
  // SDL hands the page to this program, and takes it for opened even where there is none.
  const Owned<char, g_free> program(g_find_program_in_path("xdg-open"));
  return program && SDL_OpenURL(address.c_str()) == 0;
}

}  // namespace platform::window

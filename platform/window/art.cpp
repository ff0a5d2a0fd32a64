#include "platform/window/art.h"

#include <SDL_image.h>

#include <algorithm>
#include <cmath>

#include "platform/files.h"
#include "platform/log.h"

namespace platform::window {
namespace {

constexpr size_t kMost = 32'000'000;  // bytes

size_t Bytes(const auto& pictures) {
  size_t sum = 0;
  for (const auto& [name, one] : pictures)
    if (one.picture) sum += one.picture->pixels.size() * sizeof(Pixel);
  return sum;
}

bool Same(Point a, Point b) { return std::abs(a.x - b.x) < 1e-4 && std::abs(a.y - b.y) < 1e-4; }

SharedPicture Load(const std::string& path) {
  for (const char* extension : {".png", ".jpg"}) {
    const files::Path file = files::Asset(path, extension);
    if (file.empty()) continue;
    const std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> loaded(IMG_Load(file.c_str()),
                                                                      SDL_FreeSurface);
    const std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> surface(
        loaded ? SDL_ConvertSurfaceFormat(loaded.get(), SDL_PIXELFORMAT_ARGB8888, 0) : nullptr,
        SDL_FreeSurface);
    if (!surface) {
      log::Line("pictures: cannot read " + file.string() + ": " + IMG_GetError());
      continue;
    }
    auto picture = std::make_shared<Picture>(surface->w, surface->h);
    for (int y = 0; y < surface->h; ++y) {
      const auto* row = reinterpret_cast<const Pixel*>(static_cast<const char*>(surface->pixels) +
                                                       y * surface->pitch);
      std::transform(row, row + surface->w, picture->Row(y), [](Pixel pixel) {
        const unsigned opacity = pixel >> 24;
        return (Times(pixel, opacity + (opacity >> 7)) & 0xFFFFFF) | opacity << 24;
      });
    }
    return picture;
  }
  return nullptr;
}

}  // namespace

void Art::NextFrame() {
  ++frame_;
  if (!std::exchange(grown_, false)) return;
  for (int age = 1024; age > 1 && Bytes(drawings_) + Bytes(files_) > kMost; age /= 2) {
    const auto old = [&](const auto& one) { return one.second.used < frame_ - age; };
    std::erase_if(drawings_, old);
    std::erase_if(files_, old);
  }
}

const Drawing& Art::Get(const std::string& key, Point scale, Point usual_scale,
                        const std::function<Picture(Point scale)>& make) {
  Kept& drawing = drawings_[key];
  const bool rests = Same(scale, drawing.last);
  drawing.last = scale;
  drawing.used = frame_;
  if (!drawing.picture || (rests && !Same(scale, drawing.scale))) {
    const bool enlarged = scale.x > usual_scale.x;  // a film that comes at half its size
    drawing.scale = rests || enlarged ? scale : usual_scale;
    drawing.picture = std::make_shared<Picture>(make(drawing.scale));
    grown_ = true;
  }
  return drawing;
}

SharedPicture Art::File(const std::string& path) {
  if (path.empty()) return nullptr;
  const auto [found, fresh] = files_.try_emplace(path);
  Loaded& file = found->second;
  if (fresh) {
    file.picture = Load(path);
    grown_ = true;
  }
  file.used = frame_;
  return file.picture;
}

SharedPicture Art::Frame(const std::string& folder, double progress) {
  if (folder.empty()) return nullptr;
  const auto [found, fresh] = films_.try_emplace(folder);
  Film& film = found->second;
  if (fresh)
    while (!files::Asset(folder + "/" + std::to_string(film.length + 1), ".png").empty())
      ++film.length;
  if (film.length == 0) return nullptr;
  const int number = std::clamp(int(progress * film.length) + 1, 1, film.length);
  if (std::exchange(film.shown, number) != number)
    film.picture = Load(folder + "/" + std::to_string(number));
  return film.picture;
}

bool WritePng(const std::filesystem::path& file, const Picture& picture) {
  const std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> surface(
      SDL_CreateRGBSurfaceWithFormat(0, picture.width, picture.height, 24, SDL_PIXELFORMAT_RGB24),
      SDL_FreeSurface);
  for (int y = 0; surface && y < picture.height; ++y) {
    auto* to = static_cast<unsigned char*>(surface->pixels) + y * surface->pitch;
    for (int x = 0; x < picture.width; ++x)
      for (const int shift : {16, 8, 0})
        *to++ = static_cast<unsigned char>(picture.Row(y)[x] >> shift);
  }
  if (surface && IMG_SavePNG(surface.get(), file.c_str()) == 0) return true;
  log::Line("pictures: cannot write " + file.string() + ": " + IMG_GetError());
  return false;
}

}  // namespace platform::window

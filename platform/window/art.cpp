#include "platform/window/art.h"

#include <cairo.h>

#include <algorithm>
#include <cmath>

#include "platform/log.h"
#include "platform/pictures.h"

namespace platform::window {
namespace {

constexpr size_t kMost = 16;  // times the screen: two rooms with their close-ups

size_t Bytes(const auto& pictures) {
  size_t sum = 0;
  for (const auto& [name, one] : pictures)
    if (one.picture) sum += one.picture->pixels.size() * sizeof(Pixel);
  return sum;
}

bool Same(Point a, Point b) { return std::abs(a.x - b.x) < 1e-4 && std::abs(a.y - b.y) < 1e-4; }

}  // namespace

void Art::NextFrame(Point screen) {
  const size_t most = kMost * size_t(screen.x * screen.y) * sizeof(Pixel);
  ++frame_;
  for (auto& [key, drawing] : drawings_) Take(key, drawing);
  if (!std::exchange(grown_, false)) return;
  std::vector<SharedPicture> gone;
  for (int age = 1024; age > 1 && Bytes(drawings_) > most; age /= 2)
    std::erase_if(drawings_, [&](auto& one) {
      const bool old = one.second.used < frame_ - age;
      if (old) gone.push_back(std::move(one.second.picture));
      return old;
    });
  // The studio throws them away: giving so much memory back takes longer than painting a frame.
  if (gone.empty()) return;
  studio_.Order("", [gone = std::move(gone)] { return SharedPicture(); });
  studio_.Hurry("");  // before it draws more
}

void Art::Renew() {
  for (auto& [key, drawing] : drawings_) drawing.scale = drawing.next.scale = {};
}

std::optional<Point> Art::Lacks(Kept& drawing, Point scale, Point usual_scale) const {
  const bool rests = Same(scale, drawing.last);
  drawing.last = scale;
  drawing.used = frame_;
  if (drawing.picture && (!rests || Same(scale, drawing.scale))) return {};
  const bool enlarged = scale.x > usual_scale.x;  // a film that comes at half its size
  return rests || enlarged ? scale : usual_scale;
}

const Drawing& Art::Get(const std::string& key, Point scale, Point usual_scale, const Make& make) {
  Kept& drawing = drawings_[key];
  if (const auto wanted = Lacks(drawing, scale, usual_scale)) {
    drawing.scale = *wanted;
    drawing.picture = std::make_shared<Picture>(make(*wanted));
    grown_ = true;
  }
  return drawing;
}

const Drawing* Art::Ask(const std::string& key, Point scale, Point usual_scale, const Make& make,
                        int number) {
  Kept& drawing = drawings_[key];
  std::optional<Point> wanted = Lacks(drawing, scale, usual_scale);
  if (!wanted && number != drawing.number) wanted = drawing.scale;
  if (wanted && !drawing.coming.valid()) Order(key, drawing, {nullptr, *wanted, number}, make);
  if (wanted && !waits_) studio_.Hurry(key);
  if (wanted && waits_) {
    drawing.coming.wait();
    Take(key, drawing);
  }
  return drawing.picture ? &drawing : nullptr;
}

const Drawing* Art::Find(const std::string& key) {
  const auto found = drawings_.find(key);
  if (found == drawings_.end() || !found->second.picture) return nullptr;
  found->second.used = frame_;
  return &found->second;
}

void Art::Prepare(const std::string& key, Point usual_scale, const Make& make) {
  Kept& drawing = drawings_[key];
  drawing.used = frame_;
  if (!drawing.picture && !drawing.coming.valid())
    Order(key, drawing, {nullptr, usual_scale}, make);
}

void Art::Order(const std::string& key, Kept& drawing, Drawing next, const Make& make) {
  drawing.coming = studio_.Order(
      key, [make, scale = next.scale] { return std::make_shared<Picture>(make(scale)); });
  drawing.next = std::move(next);
}

void Art::Take(const std::string& key, Kept& drawing) {
  if (!drawing.coming.valid() ||
      drawing.coming.wait_for(std::chrono::seconds(0)) != std::future_status::ready)
    return;
  drawing.next.picture = drawing.coming.get();
  static_cast<Drawing&>(drawing) = std::exchange(drawing.next, {});
  grown_ = true;
  if (drawing.picture->width > 0) return;
  log::Line("pictures: cannot read all of " + key);
  drawing.picture = std::make_shared<Picture>(1, 1);  // nothing to see, and nothing to wait for
}

Art::Make Drawer(const pictures::Source& source, size_t part) {
  return [&source, part](Point scale) {
    Picture picture = Read(source, part, std::max(int(std::lround(source.box.w * scale.x)), 1),
                           std::max(int(std::lround(source.box.h * scale.y)), 1));
    if (picture.width > 0 && part == 0) pictures::Shows(source, {});  // has its sketch made
    return picture;
  };
}

bool WritePng(const std::filesystem::path& file, const Picture& picture) {
  cairo_surface_t* const surface = cairo_image_surface_create_for_data(
      reinterpret_cast<unsigned char*>(const_cast<Pixel*>(picture.pixels.data())),
      CAIRO_FORMAT_RGB24, picture.width, picture.height, 4 * picture.width);
  const cairo_status_t status = cairo_surface_write_to_png(surface, file.c_str());
  cairo_surface_destroy(surface);
  if (status == CAIRO_STATUS_SUCCESS) return true;
  log::Line("pictures: cannot write " + file.string() + ": " + cairo_status_to_string(status));
  return false;
}

}  // namespace platform::window

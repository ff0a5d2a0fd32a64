#include "platform/painted.h"

#include <librsvg/rsvg.h>
#include <webp/demux.h>

#include <algorithm>
#include <deque>
#include <fstream>
#include <memory>
#include <mutex>

namespace platform::painted {
namespace {

constexpr double kMost = 40'000'000;      // pixels of a picture: more than any screen has
constexpr size_t kLargest = 500'000'000;  // bytes of a film

// Colours multiplied by the opacity, as Cairo has them.
struct Image {
  int width = 0, height = 0;
  std::vector<std::uint32_t> pixels;
};

Image ReadStill(const files::Path& file) {
  const std::unique_ptr<GdkPixbuf, void (*)(void*)> read(
      gdk_pixbuf_new_from_file(file.c_str(), nullptr), g_object_unref);
  if (!read) return {};
  Image image = {gdk_pixbuf_get_width(read.get()), gdk_pixbuf_get_height(read.get())};
  const int parts = gdk_pixbuf_get_n_channels(read.get());
  for (int y = 0; y < image.height; ++y) {
    const guchar* from =
        gdk_pixbuf_read_pixels(read.get()) + ptrdiff_t(y) * gdk_pixbuf_get_rowstride(read.get());
    for (int x = 0; x < image.width; ++x, from += parts) {
      const unsigned opacity = parts == 4 ? from[3] : 255;
      const auto part = [&](int i) { return (from[i] * opacity + 127) / 255; };
      image.pixels.push_back(opacity << 24 | part(0) << 16 | part(1) << 8 | part(2));
    }
  }
  return image;
}

// The pictures of a WebP file, one after the other, whichever thread asks for them.
class Film {
 public:
  Film(const files::Path& file, std::filesystem::file_time_type written)
      : path(file),
        written(written),
        bytes_(files::Read(file, kLargest).value_or("")),
        decoder_(nullptr, WebPAnimDecoderDelete) {
    const WebPData data = {reinterpret_cast<const std::uint8_t*>(bytes_.data()), bytes_.size()};
    WebPAnimDecoderOptions options;
    WebPAnimDecoderOptionsInit(&options);
    options.color_mode = MODE_bgrA;
    decoder_.reset(WebPAnimDecoderNew(&data, &options));
  }

  Image Read(int number) {
    const std::scoped_lock alone(lock_);
    if (!decoder_) return {};
    WebPAnimInfo info;
    WebPAnimDecoderGetInfo(decoder_.get(), &info);
    if (number < next_) WebPAnimDecoderReset(decoder_.get()), next_ = 0;
    std::uint8_t* pixels = nullptr;
    for (int until = 0; next_ <= number; ++next_)
      if (!WebPAnimDecoderGetNext(decoder_.get(), &pixels, &until)) return {};
    const auto* const first = reinterpret_cast<const std::uint32_t*>(pixels);
    return {int(info.canvas_width),
            int(info.canvas_height),
            {first, first + size_t(info.canvas_width) * info.canvas_height}};
  }

  const files::Path path;
  const std::filesystem::file_time_type written;

 private:
  std::mutex lock_;
  std::string bytes_;  // the decoder reads from here
  std::unique_ptr<WebPAnimDecoder, void (*)(WebPAnimDecoder*)> decoder_;
  int next_ = 0;
};

// Several may run at once, as water and fire do in one room.
std::shared_ptr<Film> Open(const files::Path& file) {
  constexpr size_t kMost = 8;
  static std::mutex lock;
  static std::deque<std::shared_ptr<Film>> films;
  std::error_code missing;
  const auto written = std::filesystem::last_write_time(file, missing);
  const std::scoped_lock alone(lock);
  for (const std::shared_ptr<Film>& film : films)
    if (film->path == file && film->written == written) return film;
  std::erase_if(films, [&](const auto& film) { return film->path == file; });  // as it was before
  if (films.size() == kMost) films.pop_front();
  return films.emplace_back(std::make_shared<Film>(file, written));
}

// Its pictures are counted by the heads of their parts, for a film is large and may never be shown.
// The head of the file says where the last one ends: what follows is not of the film.
int CountPictures(std::ifstream& film) {
  constexpr std::int64_t kHead = 8;
  int count = 0;
  std::string head(kHead, 0);
  const auto read = [&](std::int64_t at) {
    film.seekg(at);
    if (!film.read(head.data(), kHead) || !head[0]) return head.clear(), INT64_MAX;
    std::uint32_t size = 0;
    for (size_t i = kHead; i > 4; --i) size = size << 8 | std::uint8_t(head[i - 1]);
    return at + kHead + size + size % 2;
  };
  const std::int64_t end = read(0);
  for (std::int64_t at = kHead + 4; at < end; count += head.starts_with("ANMF")) at = read(at);
  return std::max(count, 1);
}

}  // namespace

Extent Measure(const files::Path& file) {
  int width = 0, height = 0, pictures = 1;
  if (file.extension() == ".webp") {
    std::ifstream film(file, std::ios::binary);
    std::uint8_t begin[64] = {};
    film.read(reinterpret_cast<char*>(begin), sizeof begin);
    if (WebPGetInfo(begin, size_t(film.gcount()), &width, &height))
      film.clear(), pictures = CountPictures(film);
  } else {
    gdk_pixbuf_get_file_info(file.c_str(), &width, &height);
  }
  std::error_code missing;
  if (std::filesystem::file_size(file, missing) > kLargest)
    throw std::runtime_error(file.string() + " is absurdly large");
  if (width <= 0 || height <= 0) throw std::runtime_error("cannot read " + file.string());
  if (double(width) * height > kMost)
    throw std::runtime_error(file.string() + " is absurdly large: " + std::to_string(width) +
                             " x " + std::to_string(height) + " pixels");
  return {{double(width), double(height)}, pictures};
}

bool Draw(const files::Path& file, int number, int width, int height, std::uint32_t* pixels) {
  Image image = file.extension() == ".webp" ? Open(file)->Read(number) : ReadStill(file);
  if (image.pixels.empty()) return false;
  const auto surface = [](std::uint32_t* all, int w, int h) {
    return cairo_image_surface_create_for_data(reinterpret_cast<unsigned char*>(all),
                                               CAIRO_FORMAT_ARGB32, w, h, 4 * w);
  };
  cairo_surface_t* const from = surface(image.pixels.data(), image.width, image.height);
  cairo_surface_t* const to = surface(pixels, width, height);
  cairo_t* const pen = cairo_create(to);
  cairo_scale(pen, double(width) / image.width, double(height) / image.height);
  cairo_set_source_surface(pen, from, 0, 0);
  cairo_pattern_set_extend(cairo_get_source(pen), CAIRO_EXTEND_PAD);  // or its edges would fade
  cairo_paint(pen);
  cairo_destroy(pen);
  cairo_surface_destroy(to);
  cairo_surface_destroy(from);
  return true;
}

}  // namespace platform::painted

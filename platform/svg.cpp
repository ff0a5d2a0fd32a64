#include "platform/svg.h"

#include <librsvg/rsvg.h>

#include <algorithm>
#include <cmath>
#include <sstream>

namespace platform::svg {
namespace {

template <auto Destroy>
struct Free {
  template <class T>
  void operator()(T* one) const {
    Destroy(one);
  }
};
template <class T, auto Destroy>
using Owned = std::unique_ptr<T, Free<Destroy>>;

// Each thread has the file that it used last, since a place is drawn in one go.
RsvgHandle* Open(const files::Path& file) {
  thread_local files::Path last;
  thread_local Owned<RsvgHandle, g_object_unref> handle;
  if (last != file) handle.reset(rsvg_handle_new_from_file(file.c_str(), nullptr));
  last = file;
  return handle.get();
}

struct Reader {
  Sheet sheet;
  Names open;  // for each element around this one, the group that it lies in
};

void Begin(GMarkupParseContext*, const char* element, const char** names, const char** values,
           void* data, GError**) {
  Reader& reader = *static_cast<Reader*>(data);
  const auto attribute = [&](Name name) {
    for (int i = 0; names[i]; ++i)
      if (names[i] == name) return values[i];
    return "";
  };
  Point& size = reader.sheet.size;
  if (reader.open.empty()) {
    double left = 0, top = 0;
    std::istringstream box(attribute("viewBox"));
    if (!(box >> left >> top >> size.x >> size.y))
      size = {std::atof(attribute("width")), std::atof(attribute("height"))};
  }
  const std::string id = Name(element) == "g" ? attribute("id") : "";
  const std::string above = reader.open.empty() ? "" : reader.open.back();
  // Editors call theirs "layer1".
  const bool counts = !id.empty() && (id.find('_') != std::string::npos ||
                                      id.find_first_of("0123456789") == std::string::npos);
  reader.open.push_back(counts ? id : above);
  if (!counts) return;
  const std::string from = attribute("data-from");
  reader.sheet.groups.push_back({id, above, from.empty() ? -1 : std::atof(from.c_str())});
}

void End(GMarkupParseContext*, const char*, void* data, GError**) {
  static_cast<Reader*>(data)->open.pop_back();
}

}  // namespace

Sheet Read(const files::Path& file) {
  constexpr size_t kLargest = 50'000'000;
  const std::string text = files::Read(file, kLargest).value_or("");
  constexpr GMarkupParser kParser = {Begin, End, nullptr, nullptr, nullptr};
  Reader reader;
  const Owned<GMarkupParseContext, g_markup_parse_context_unref> parser(
      g_markup_parse_context_new(&kParser, {}, &reader, nullptr));
  const bool whole = g_markup_parse_context_parse(parser.get(), text.data(),
                                                  static_cast<gssize>(text.size()), nullptr) &&
                     g_markup_parse_context_end_parse(parser.get(), nullptr);
  constexpr double kLongest = 8192;
  const Point size = reader.sheet.size;
  const bool sane = std::min(size.x, size.y) >= 1 && std::max(size.x, size.y) <= kLongest;
  return whole && sane ? reader.sheet : Sheet();
}

// A small drawing tells it in a fraction of a millisecond. What the library says itself is too
// much: it counts the origin in for each straight line.
Rect Box(const files::Path& file, const std::string& group, Point sheet) {
  constexpr int kCell = 4;
  constexpr unsigned kFaint = 3;  // of 255: where a glow ends
  const int width = int(std::ceil(sheet.x / kCell)), height = int(std::ceil(sheet.y / kCell));
  std::vector<std::uint32_t> small(size_t(width) * height);
  Draw(file, group, sheet, {0, 0, double(width) * kCell, double(height) * kCell}, width, height,
       small.data());
  int left = width, top = height, right = 0, bottom = 0;
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x) {
      if (small[size_t(y) * width + x] >> 24 < kFaint) continue;
      left = std::min(left, x), right = std::max(right, x + 1);
      top = std::min(top, y), bottom = std::max(bottom, y + 1);
    }
  const auto place = [](int cells) { return double(cells) * kCell; };
  return {place(left), place(top), place(right - left), place(bottom - top)};
}

void Draw(const files::Path& file, const std::string& group, Point sheet, const Rect& part,
          int width, int height, std::uint32_t* pixels) {
  RsvgHandle* const handle = Open(file);
  if (!handle) return;
  const Owned<cairo_surface_t, cairo_surface_destroy> surface(cairo_image_surface_create_for_data(
      reinterpret_cast<unsigned char*>(pixels), CAIRO_FORMAT_ARGB32, width, height, 4 * width));
  const Owned<cairo_t, cairo_destroy> pen(cairo_create(surface.get()));
  cairo_scale(pen.get(), width / part.w, height / part.h);
  cairo_translate(pen.get(), -part.x, -part.y);
  const RsvgRectangle whole = {0, 0, sheet.x, sheet.y};
  rsvg_handle_render_layer(handle, pen.get(), ("#" + group).c_str(), &whole, nullptr);
}

}  // namespace platform::svg

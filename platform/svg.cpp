#include "platform/svg.h"

#include <librsvg/rsvg.h>
#include <pthread.h>
#include <time.h>

#include <algorithm>
#include <cmath>
#include <future>
#include <iterator>
#include <sstream>
#include <thread>

#include "platform/owned.h"
#include "platform/svg_parts.h"

namespace platform::svg {
namespace {

constexpr size_t kLargest = 50'000'000;  // bytes
constexpr double kLongest = 8192;        // units on a side

// What `art/draw` has written beside it. Nothing when this is another drawing by now, of somebody's
// own hand or of a script that is still at work: its size tells. Dates change when a game is
// copied.
std::optional<Sheet> ListOf(const files::Path& file) {
  const std::string list =
      files::Read(files::Path(file).replace_extension(".groups"), kLargest).value_or("");
  std::istringstream text(list);
  Sheet sheet;
  std::uintmax_t bytes = 0;
  std::string sum;  // for `art/draw`
  text >> sheet.size.x >> sheet.size.y >> bytes >> sum >> std::ws;
  std::error_code missing;
  if (!list.ends_with('\n') || bytes != std::filesystem::file_size(file, missing)) return {};
  for (std::string line; std::getline(text, line);) {
    std::istringstream words(line);
    Group group;
    Rect box;
    words >> group.id >> group.above >> group.from >> box.x >> box.y >> box.w >> box.h;
    if (!words) return {};
    if (group.above == "-") group.above.clear();
    group.box = box;
    std::vector<double>* numbers = &group.cut;
    for (std::string word; words >> word;) {
      double number = 0;
      if (word == "button")
        group.button = true;
      else if (word == "at")
        numbers = &group.at;
      else if (std::istringstream(word) >> number)
        numbers->push_back(number);
      else
        return {};
    }
    if (group.cut.size() % 4 != 0 || group.at.size() % 3 != 0) return {};
    sheet.groups.push_back(std::move(group));
  }
  return sheet;
}

using Handle = Owned<RsvgHandle, g_object_unref>;

// Each thread has the file that it used last, since a place is drawn in one go, and of it the last
// group.
Handle& Open(const files::Path& file, const std::string& group) {
  using File = std::pair<files::Path, std::filesystem::file_time_type>;
  thread_local File last;
  thread_local std::optional<Parts> parts;
  thread_local std::string last_group;
  thread_local Handle handle;
  std::error_code missing;
  File now = {file, std::filesystem::last_write_time(file, missing)};
  const bool known = last == now;
  if (handle && known && (!parts || last_group == group)) return handle;
  handle.reset();  // first: two large ones would be much
  if (!known) {
    parts.reset();
    if (ListOf(file)) parts.emplace(files::Read(file, kLargest).value_or(""));
  }
  const std::string only = parts ? parts->Only(group) : "";
  handle.reset(parts ? rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(only.data()),
                                                 only.size(), nullptr)
                     : rsvg_handle_new_from_file(file.c_str(), nullptr));
  last = std::move(now);
  last_group = group;
  return handle;
}

// Some drawings never come to an end, and the library cannot be stopped. So it works in a thread of
// its own, which is left to itself after so many seconds of work.
bool EndsInTime(std::packaged_task<void()> work) {
  constexpr time_t kPatience = 5;
  const std::future<void> end = work.get_future();
  std::thread thread(std::move(work));
  while (end.wait_for(std::chrono::milliseconds(100)) != std::future_status::ready) {
    clockid_t clock = 0;
    timespec worked = {};
    if (pthread_getcpuclockid(thread.native_handle(), &clock) == 0) clock_gettime(clock, &worked);
    if (worked.tv_sec < kPatience) continue;
    thread.detach();
    return false;
  }
  thread.join();
  return true;
}

// Drawing programs have groups of their own: "layer1", "g1234".
bool IsNamed(Name id) {
  const size_t letters = std::min(id.find_first_of("0123456789"), id.size());
  const bool numbered =
      letters < id.size() && id.find_first_not_of("0123456789", letters) == Name::npos;
  const Name word = id.substr(0, letters);
  return !id.empty() && !(numbered && (word == "layer" || word == "g"));
}

// So many of them, or none.
std::vector<double> Numbers(const std::string& text, size_t count) {
  std::istringstream words(text);
  std::vector<double> numbers{std::istream_iterator<double>(words), {}};
  if (numbers.size() != count) numbers.clear();
  return numbers;
}

// "1366", "361.4mm"; 0 for what is no length, such as "100%".
double Pixels(const std::string& length) {
  static const std::map<std::string, double> kUnits = {
      {"", 1}, {"px", 1}, {"mm", 96 / 25.4}, {"cm", 96 / 2.54}, {"in", 96}, {"pt", 96 / 72.}};
  char* end = nullptr;
  const double number = std::strtod(length.c_str(), &end);
  const auto unit = kUnits.find(end);
  return unit == kUnits.end() ? 0 : number * unit->second;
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
    // Its page may count in other units, which the library knows.
    size = {Pixels(attribute("width")), Pixels(attribute("height"))};
    double left = 0, top = 0;
    std::istringstream box(attribute("viewBox"));
    if (size.x == 0 || size.y == 0) box >> left >> top >> size.x >> size.y;
  }
  const std::string id = Name(element) == "g" ? attribute("id") : "";
  const std::string above = reader.open.empty() ? "" : reader.open.back();
  reader.open.push_back(IsNamed(id) ? id : above);
  if (!IsNamed(id)) return;
  const std::string from = attribute("data-from");
  reader.sheet.groups.push_back({id,
                                 above,
                                 from.empty() ? -1 : std::atof(from.c_str()),
                                 {},
                                 Numbers(attribute("data-cut"), 4),
                                 *attribute("data-button") != 0,
                                 Numbers(attribute("data-at"), 3)});
}

void End(GMarkupParseContext*, const char*, void* data, GError**) {
  static_cast<Reader*>(data)->open.pop_back();
}

}  // namespace

Sheet Read(const files::Path& file) {
  if (const auto known = ListOf(file)) return *known;
  const std::optional<std::string> text = files::Read(file, kLargest);
  if (!text) throw std::runtime_error(file.string() + " is missing or absurdly large");
  constexpr GMarkupParser kParser = {Begin, End, nullptr, nullptr, nullptr};
  Reader reader;
  const Owned<GMarkupParseContext, g_markup_parse_context_unref> parser(
      g_markup_parse_context_new(&kParser, {}, &reader, nullptr));
  Owned<GError, g_error_free> fault;
  GError* found = nullptr;
  const bool whole = g_markup_parse_context_parse(parser.get(), text->data(),
                                                  static_cast<gssize>(text->size()), &found) &&
                     g_markup_parse_context_end_parse(parser.get(), &found);
  fault.reset(found);
  if (!whole) throw std::runtime_error(file.string() + " is damaged: " + fault->message);
  const Point size = reader.sheet.size;
  const auto fits = [](double side) { return side >= 1 && side <= kLongest; };  // "nan" does not
  if (!fits(size.x) || !fits(size.y))
    throw std::runtime_error(file.string() + " is " + Digits(size.x) + " x " + Digits(size.y) +
                             " units, and 1 to " + Digits(kLongest) + " make sense");
  return reader.sheet;
}

// A small drawing tells it in a fraction of a millisecond. What the library says itself is too
// much: it counts the origin in for each straight line.
Rect Box(const files::Path& file, const std::string& group, Point sheet) {
  constexpr int kCell = 4;
  constexpr unsigned kFaint = 3;  // of 255: where a glow ends
  const int width = int(std::ceil(sheet.x / kCell)), height = int(std::ceil(sheet.y / kCell));
  const auto small = Draw(file, group, sheet, {0, 0, double(width) * kCell, double(height) * kCell},
                          width, height);
  if (small.empty()) throw std::runtime_error("cannot draw " + group + " of " + file.string());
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

std::vector<std::uint32_t> Draw(const files::Path& file, const std::string& group, Point sheet,
                                const Rect& part, int width, int height) {
  Handle& opened = Open(file, group);
  if (!opened) return {};
  struct Work {
    Handle handle;
    std::vector<std::uint32_t> pixels;
    bool done = false;
  };
  const auto work = std::make_shared<Work>();
  work->handle = std::move(opened);
  work->pixels.resize(size_t(width) * height);
  const auto draw = [=] {
    const Owned<cairo_surface_t, cairo_surface_destroy> surface(
        cairo_image_surface_create_for_data(reinterpret_cast<unsigned char*>(work->pixels.data()),
                                            CAIRO_FORMAT_ARGB32, width, height, 4 * width));
    const Owned<cairo_t, cairo_destroy> pen(cairo_create(surface.get()));
    cairo_scale(pen.get(), width / part.w, height / part.h);
    cairo_translate(pen.get(), -part.x, -part.y);
    const RsvgRectangle whole = {0, 0, sheet.x, sheet.y};
    const std::string id = "#" + group;
    const bool is_there = rsvg_handle_has_sub(work->handle.get(), id.c_str());
    work->done = rsvg_handle_render_layer(work->handle.get(), pen.get(),
                                          is_there ? id.c_str() : nullptr, &whole, nullptr);
  };
  if (!EndsInTime(std::packaged_task<void()>(draw))) return {};
  opened = std::move(work->handle);
  if (!work->done) return {};
  return std::move(work->pixels);
}

}  // namespace platform::svg

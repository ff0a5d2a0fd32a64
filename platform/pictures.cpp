#include "platform/pictures.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <set>
#include <thread>

#include "platform/display.h"
#include "platform/engine.h"
#include "platform/log.h"
#include "platform/painted.h"
#include "platform/svg.h"

namespace platform::pictures {
namespace {

constexpr Point kUndrawn = {64, 64};  // of objects of no scene file
constexpr double kCell = 4;           // of a sketch

// With the time of writing: one that has changed since is another file. The one before stays, for
// the studio may be drawing from it.
using File = std::pair<files::Path, std::filesystem::file_time_type>;
using Sources = std::map<std::string, Source, std::less<>>;
std::map<File, Sources> drawings;
std::map<File, Source> paintings;

struct Folder {
  bool operator==(const Folder&) const = default;
  std::vector<File> drawings;
  std::map<std::string, File, std::less<>> paintings;  // by object
};
struct Index {
  std::map<std::string, Folder, std::less<>> folders;
  std::map<std::string, const Source*, std::less<>> known;
  std::set<std::string, std::less<>> missing;
};

Folder List(Name path) {
  Folder folder;
  for (const files::Path& file : files::Folder(path)) {
    const files::Path kind = file.extension();
    const bool painted = kind == ".png" || kind == ".jpg" || kind == ".webp";
    if (!painted && kind != ".svg") continue;
    std::error_code gone;
    const File found = {file, std::filesystem::last_write_time(file, gone)};
    if (painted)
      folder.paintings.emplace(file.stem(), found);
    else
      folder.drawings.push_back(found);
  }
  std::ranges::sort(folder.drawings);
  return folder;
}

const Folder& Look(Name path) {
  auto& folders = engine::Own<Index>().folders;
  const auto known = folders.find(path);
  return known != folders.end() ? known->second : folders.emplace(path, List(path)).first->second;
}

// "vid_hall_water-2" in "vid_hall_water".
bool FollowsOthers(const svg::Group& group) {
  const Name id = group.id;
  return id.starts_with(group.above + '-') &&
         id.find_first_not_of("0123456789", group.above.size() + 1) == Name::npos;
}

Sources& ReadDrawing(const File& drawing) {
  const auto [found, fresh] = drawings.try_emplace(drawing);
  const files::Path& file = drawing.first;
  Sources& sources = found->second;
  if (!fresh) return sources;
  svg::Sheet sheet;
  try {
    sheet = svg::Read(file);
  } catch (const std::runtime_error& fault) {
    log::Line(std::string("pictures: ") + fault.what());
  }
  const auto measured = [&](const std::string& group) {
    try {
      return svg::Box(file, group, sheet.size);
    } catch (const std::runtime_error& fault) {
      log::Line(std::string("pictures: ") + fault.what());
      return Rect();
    }
  };
  for (const svg::Group& group : sheet.groups) {
    if (!group.above.empty() && FollowsOthers(group)) {
      sources[group.above].parts.push_back({group.id, group.from, group.at});
      continue;
    }
    Source& source = sources[group.id];
    source.file = file;
    source.whole = sheet.size;
    source.within = !group.above.empty();
    source.button = group.button;
    if (const auto& cut = group.cut; !cut.empty()) source.cut = {cut[0], cut[1], cut[2], cut[3]};
    const bool ground = file.stem() == group.id && !source.cut;
    source.box = ground      ? Rect{0, 0, sheet.size.x, sheet.size.y}
                 : group.box ? *group.box
                             : measured(group.id);
  }
  for (auto& [name, source] : sources) {
    std::vector<Part>& parts = source.parts;
    source.even = std::ranges::all_of(parts, [](const Part& part) { return part.from < 0; });
    for (size_t i = 0; i < parts.size(); ++i)
      if (parts[i].from < 0) parts[i].from = double(i) / double(parts.size());
    if (parts.empty()) parts.push_back({name});
  }
  return sources;
}

// "spr_hall_lamp", but not "Background", "Layer_2", "svg_3", "_x31_" or "button".
bool IsObject(Name group) {
  const auto is_letter = [](char c) { return 'a' <= c && c <= 'z'; };
  const Name kind = group.substr(0, group.find('_')), word = group.substr(kind.size());
  return !kind.empty() && kind.size() < 4 && std::ranges::all_of(kind, is_letter) &&
         word.size() > 1 && is_letter(word[1]);
}

// Somebody has drawn an object, and called no group like any: all of the drawing is meant.
const Source* TakeWhole(const files::Path& file, const std::string& name, Sources& sources) {
  for (const auto& [group, source] : sources)
    if (IsObject(group)) return nullptr;
  try {
    const Point size = svg::Read(file).size;
    Source& source = sources[name];
    source.file = file;
    source.parts = {{name}};
    source.whole = size;
    source.box = {0, 0, size.x, size.y};
    return &source;
  } catch (const std::runtime_error&) {
    return nullptr;  // damaged, as the log knows
  }
}

// What has a file of its own stands where the drawing of the whole place has it.
const Source* InPlaceOf(const Source& place, const Source& own) {
  static std::map<std::pair<const Source*, const Source*>, Source> placed;
  const auto [found, fresh] = placed.try_emplace({&place, &own});
  Source& source = found->second;
  if (!fresh) return &source;
  source.file = own.file;
  source.parts = own.parts;
  source.even = own.even;
  source.behind = &own;
  source.box = place.box;
  source.whole = place.whole;
  source.cut = place.cut;
  source.button = place.button;
  return &source;
}

// A drawing that is called like the object comes before one that shows it among others.
const Source* FindDrawn(const Folder& folder, Name name) {
  const std::string file_name = '/' + std::string(name) + ".svg";
  const Source* own = nullptr;
  for (const bool first : {true, false})
    for (const File& file : folder.drawings) {
      if (first != file.first.native().ends_with(file_name)) continue;
      Sources& sources = ReadDrawing(file);
      const auto found = sources.find(name);
      if (found == sources.end()) {
        if (first) own = TakeWhole(file.first, std::string(name), sources);
        continue;
      }
      const Source& source = found->second;
      if (source.box.w == 0) return own;
      if (!first) return own ? InPlaceOf(source, *own) : &source;
      own = &source;
    }
  return own;
}

const Source* FindPainted(const Folder& folder, Name name, const Source* drawn) {
  const auto file = folder.paintings.find(name);
  if (file == folder.paintings.end()) return nullptr;
  const auto [found, fresh] = paintings.try_emplace(file->second);
  Source& source = found->second;
  if (fresh) try {
      source.file = file->second.first;
      const painted::Extent extent = painted::Measure(source.file);
      for (int i = 0; i < extent.pictures; ++i)
        source.parts.push_back({"", double(i) / extent.pictures});
      source.behind = drawn;
      source.box = drawn ? drawn->box : Rect{0, 0, extent.size.x, extent.size.y};
      source.whole = drawn ? drawn->whole : Point{};
      source.cut = drawn ? drawn->cut : std::nullopt;
      source.button = drawn && drawn->button;
    } catch (const std::runtime_error& fault) {
      log::Line(std::string("pictures: ") + fault.what());
    }
  return source.parts.empty() ? nullptr : &source;
}

// The parts of one side: where they begin and end in the drawing, and in whole pixels.
struct Side {
  Side(double begin, double length, double first, double last, double scale, int size)
      : drawn{begin, begin + first, begin + length - last, begin + length} {
    const double room = std::min(scale, size / std::max(first + last, 1.0));
    shown = {0, int(std::lround(first * room)), size - int(std::lround(last * room)), size};
  }
  std::array<double, 4> drawn;
  std::array<int, 4> shown;

  // Which pixel of the whole thing, drawn `size` wide, is seen at this one.
  int From(int pixel, int size) const {
    int part = 0;
    while (part < 2 && pixel >= shown[part + 1]) ++part;
    const double way = (pixel + 0.5 - shown[part]) / (shown[part + 1] - shown[part]);
    const double at = std::lerp(drawn[part], drawn[part + 1], way) - drawn[0];
    return std::clamp(int(at / (drawn[3] - drawn[0]) * size), 0, size - 1);
  }
};

// What has a file of its own is drawn once, and its middle stretched.
void StretchOwn(const Source& source, Point scale, const Side& across, const Side& down,
                std::uint32_t* pixels) {
  const int width = int(std::ceil(source.box.w * scale.x));
  const int height = int(std::ceil(source.box.h * scale.y));
  const auto whole = Draw(source, 0, width, height);
  if (whole.empty()) return;
  for (int y = 0; y < down.shown[3]; ++y)
    for (int x = 0; x < across.shown[3]; ++x)
      *pixels++ = whole[size_t(down.From(y, height)) * width + across.From(x, width)];
}

// While a player watches, the thread of the window waits for no drawing. Until another one has made
// the sketch, the whole box can be pressed, and covers nothing.
const std::thread::id own_thread = std::this_thread::get_id();
bool MustNotWait() { return settings::IsWatched() && std::this_thread::get_id() == own_thread; }

constexpr unsigned kSeen = 64;    // of 255; a glow or a shadow is less
constexpr unsigned kDense = 160;  // through the shade of a rim one still sees what lies there

// At a point, or so many cells beside it.
bool IsSeen(const Source& source, Point point, int beside, unsigned least = kSeen) {
  const Rect& box = source.box;
  if (box.w == source.whole.x && box.h == source.whole.y)
    return source.known = true;  // the ground of a place
  if (!source.known && MustNotWait()) return beside > 0;
  const int width = int(std::ceil(box.w / kCell)), height = int(std::ceil(box.h / kCell));
  std::call_once(source.sketched, [&] {
    const auto small = Draw(source, 0, width, height);
    source.sketch.assign(size_t(width) * height, 255);  // damaged: the story must go on even so
    std::ranges::transform(small, source.sketch.begin(), [](auto pixel) { return pixel >> 24; });
    source.known = true;
  });
  const int column = int(std::floor(point.x / kCell)), row = int(std::floor(point.y / kCell));
  for (int y = std::max(row - beside, 0); y <= std::min(row + beside, height - 1); ++y)
    for (int x = std::max(column - beside, 0); x <= std::min(column + beside, width - 1); ++x)
      if (source.sketch[size_t(y) * width + x] >= least) return true;
  return false;
}

}  // namespace

const Source* Find(Name picture) {
  auto& known = engine::Own<Index>().known;
  if (const auto found = known.find(picture); found != known.end()) return found->second;
  const size_t begin = picture.rfind('/') + 1;  // 0 when it lies in no folder
  const Folder& folder = Look(picture.substr(0, begin));
  const Name name = picture.substr(begin);
  const Source* const drawn = FindDrawn(folder, name);
  const Source* const painted = FindPainted(folder, name, drawn);
  return known.emplace(picture, painted ? painted : drawn).first->second;
}

bool Renew() {
  Index& index = engine::Own<Index>();
  bool changed = false;
  for (auto& [path, folder] : index.folders) {
    Folder now = List(path);
    changed |= now != folder;
    folder = std::move(now);
  }
  if (changed) index.known.clear(), index.missing.clear();
  return changed;
}

std::filesystem::file_time_type Written(Name folder) {
  const Folder& files = Look(folder);
  std::filesystem::file_time_type last = std::filesystem::file_time_type::min();
  for (const File& file : files.drawings) last = std::max(last, file.second);
  for (const auto& [name, file] : files.paintings) last = std::max(last, file.second);
  return last;
}

std::vector<Names> Groups(Name folder) {
  std::vector<Names> groups;
  for (const File& file : Look(folder).drawings) {
    groups.emplace_back();
    for (const auto& [name, source] : ReadDrawing(file)) groups.back().push_back(name);
  }
  return groups;
}

std::vector<std::uint32_t> Draw(const Source& source, size_t part, int width, int height) {
  if (!source.IsPainted() && source.behind) return Draw(*source.behind, part, width, height);
  if (!source.IsPainted())
    return svg::Draw(source.file, source.parts[part].group, source.whole, source.box, width,
                     height);
  std::vector<std::uint32_t> pixels(size_t(width) * height);
  if (painted::Draw(source.file, int(part), width, height, pixels.data())) return pixels;
  return source.behind ? Draw(*source.behind, 0, width, height) : std::vector<std::uint32_t>();
}

void Stretch(const Source& source, Point scale, int width, int height, std::uint32_t* pixels) {
  const Rect& box = source.box;
  const Cut& cut = *source.cut;
  const Side across(box.x, box.w, cut.left, cut.right, scale.x, width);
  const Side down(box.y, box.h, cut.top, cut.bottom, scale.y, height);
  if (source.IsPainted() || source.behind) return StretchOwn(source, scale, across, down, pixels);
  for (int row = 0; row < 3; ++row)
    for (int column = 0; column < 3; ++column) {
      const int left = across.shown[column], top = down.shown[row];
      const int w = across.shown[column + 1] - left, h = down.shown[row + 1] - top;
      if (w <= 0 || h <= 0) continue;
      const double x = across.drawn[column], y = down.drawn[row];
      const auto part =
          svg::Draw(source.file, source.parts.front().group, source.whole,
                    {x, y, across.drawn[column + 1] - x, down.drawn[row + 1] - y}, w, h);
      for (int line = 0; line < h && !part.empty(); ++line)
        std::copy_n(&part[size_t(line) * w], w, pixels + size_t(top + line) * width + left);
    }
}

bool Shows(const Source& source, Point point) { return IsSeen(source, point, 0); }
bool Covers(const Source& source, Point point) { return IsSeen(source, point, 1); }
bool Hides(const Source& source, Point point) { return IsSeen(source, point, 0, kDense); }

bool Surrounds(const Source& source, Point point) {
  constexpr double kSmall = 130;  // through the middle of larger things one looks at what is behind
  if (std::max(source.box.w, source.box.h) > kSmall) return false;
  const auto meets = [&](double right, double down) {
    const Rect& box = source.box;
    for (Point at = point; at.x >= 0 && at.x < box.w && at.y >= 0 && at.y < box.h;
         at = {at.x + right, at.y + down})
      if (Shows(source, at)) return true;
    return false;
  };
  return meets(-kCell, 0) && meets(kCell, 0) && meets(0, -kCell) && meets(0, kCell);
}

void Measure(scene::Node& node) {
  const std::string& picture = node.state.res;
  node.source = nullptr;
  if (picture.empty() || node.kind == scene::Particles) return;
  node.source = Find(picture);
  if (node.source) {
    if (!node.source->cut || node.picture.x == 0)
      node.picture = {node.source->box.w, node.source->box.h};
    return;
  }
  if (engine::Own<Index>().missing.emplace(picture).second &&
      files::AssetOfAnyKind(picture).empty())
    log::Line("pictures: no file " + picture);
  if (node.picture.x == 0 && node.picture.y == 0) node.picture = kUndrawn;
}

bool IsMissing(const scene::Node& node) {
  if (node.source || node.emptied || node.traits.filled || node.traits.glows) return false;
  if (node.kind != scene::Group)
    return node.kind != scene::Text && node.kind != scene::Timer && node.kind != scene::Particles;
  if (!node.traits.welcomes) return false;
  for (const scene::Node* above = node.parent; above; above = above->parent)
    if (above->source) return false;
  return true;
}

}  // namespace platform::pictures

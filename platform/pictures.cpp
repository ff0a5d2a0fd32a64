#include "platform/pictures.h"

#include <array>
#include <fstream>

#include "platform/engine.h"
#include "platform/files.h"
#include "platform/log.h"

namespace platform::pictures {
namespace {

constexpr Point kStandIn = {64, 64};  // for objects of no scene file

struct Sizes {
  std::map<std::string, std::optional<Point>, std::less<>> known;
};

// Width and height stand at fixed places near the beginning of a PNG file.
std::optional<Point> ReadSize(const files::Path& file) {
  std::array<unsigned char, 24> head;
  std::ifstream stream(file, std::ios::binary);
  if (file.empty() || !stream.read(reinterpret_cast<char*>(head.data()), head.size())) return {};
  if (!std::equal(head.begin() + 12, head.begin() + 16, "IHDR")) return {};
  const auto number = [&](size_t at) {
    return static_cast<double>(head[at] << 24 | head[at + 1] << 16 | head[at + 2] << 8 |
                               head[at + 3]);
  };
  return Point{number(16), number(20)};
}

}  // namespace

void Measure(scene::Node& node) {
  const std::string& picture = node.state.res;
  if (picture.empty() || node.kind == scene::Particles) return;
  auto& known = engine::Own<Sizes>().known;
  auto found = known.find(picture);
  if (found == known.end()) {
    found = known.emplace(picture, ReadSize(files::Asset(picture, ".png"))).first;
    if (!found->second && files::AssetOfAnyKind(picture).empty())
      log::Line("pictures: no file " + picture);
  }
  if (found->second) {
    node.picture = *found->second;
  } else if (node.picture.x == 0 && node.picture.y == 0) {
    node.picture = kStandIn;
  }
}

}  // namespace platform::pictures

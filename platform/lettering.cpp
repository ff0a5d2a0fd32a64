#include <algorithm>

#include "platform/engine.h"
#include "platform/scene_tree.h"
#include "platform/texts.h"

namespace platform::scene {
namespace {

double Letters(Name text) {
  return static_cast<double>(std::ranges::count_if(
      text, [](char c) { return (static_cast<unsigned char>(c) & 0xC0) != 0x80; }));
}

// Without a window every letter is as wide as the next.
Point FixedWidth(Name text, double font_size, double wrap) {
  const double letter = 0.55 * font_size, height = 1.25 * font_size;
  const double fit = wrap > 0 ? std::max(wrap / letter, 1.0) : 1e9;
  double lines = 0, widest = 0;
  while (true) {
    const size_t end = text.find('\n');
    Name line = text.substr(0, end);
    double filled = 0;
    ++lines;
    while (!line.empty()) {
      const size_t space = std::min(line.find(' '), line.size());
      const double word = Letters(line.substr(0, space));
      const double with_word = filled == 0 ? word : filled + 1 + word;
      if (filled > 0 && with_word > fit) {
        ++lines;
        filled = word;
      } else {
        filled = with_word;
      }
      widest = std::max(widest, filled);
      line.remove_prefix(std::min(space + 1, line.size()));
    }
    if (end == Name::npos) break;
    text.remove_prefix(end + 1);
  }
  return {widest * letter, lines * height};
}

const Node::Lettering& Lettering(const Node& node) {
  if (!node.lettering) {
    const std::string text = strings::Shown(node.state);
    const auto& measure = engine::Options().measure;
    const Point size = text.empty() ? Point{}
                                    : (measure ? measure : FixedWidth)(text, node.state.font_size,
                                                                       node.state.wrap);
    node.lettering = {text, size};
  }
  return *node.lettering;
}

}  // namespace

const std::string& ShownText(const Node& node) { return Lettering(node).text; }
Point TextSize(const Node& node) { return Lettering(node).size; }

}  // namespace platform::scene

#include <algorithm>
#include <cmath>

#include "platform/engine.h"
#include "platform/letters.h"
#include "platform/pictures.h"
#include "platform/scene_tree.h"
#include "platform/texts.h"

namespace platform::letters {

static bool IsFirst(char byte) { return (static_cast<unsigned char>(byte) & 0xC0) != 0x80; }

size_t Count(Name text) { return static_cast<size_t>(std::ranges::count_if(text, IsFirst)); }

void RemoveLast(std::string& text) {
  while (!text.empty() && !IsFirst(text.back())) text.pop_back();
  if (!text.empty()) text.pop_back();
}

}  // namespace platform::letters

namespace platform::scene {
namespace {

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
      const auto word = double(letters::Count(line.substr(0, space)));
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

// What a label has in the button, the row or the field that it lies in, or on a picture. Where it
// has several lines, its longest word must fit.
double Room(const Node& label) {
  constexpr double kMargin = 8, kEndless = 1e9;
  if (label.state.wrap > 0) return label.state.wrap + 1;
  const bool own = label.has_hit || label.kind == Field;
  const Node* const on = own ? &label : label.parent;
  if (!on || (!on->has_hit && !on->source)) return kEndless;
  const Rect area = HitArea(*on);
  const Point at = own ? Point() : Point{label.state.x, label.state.y};
  const double left = at.x - area.x - kMargin, right = area.w - 2 * kMargin - left;
  const double above = at.y - area.y - kMargin, below = area.h - 2 * kMargin - above;
  const bool beside = std::min({left, right, above, below}) < -kMargin;
  if (beside && !on->has_hit) return kEndless;
  if (std::abs(std::sin(label.state.angle)) > 0.7) return 2 * std::min(above, below);
  const int align = label.state.align;
  return align == 0 ? right : align == 2 ? left : 2 * std::min(left, right);
}

const Node::Lettering& Lettering(const Node& node) {
  if (node.lettering) return *node.lettering;
  const scene::State& state = node.state;
  node.lettering = {strings::Shown(state), {}, state.font_size};
  auto& [text, size, font_size] = *node.lettering;
  if (text.empty()) return *node.lettering;
  const auto& measure = engine::Options().measure;
  const auto laid_out = [&] {
    return (measure ? measure : FixedWidth)(text, font_size, state.wrap);
  };
  size = laid_out();
  // Longer words, as other languages have them, have smaller letters.
  const double share = std::clamp(Room(node) / size.x, 0.5, 1.0);
  font_size *= share;
  size = state.wrap > 0 && share < 1 ? laid_out() : Point{size.x * share, size.y * share};
  return *node.lettering;
}

}  // namespace

const std::string& ShownText(const Node& node) { return Lettering(node).text; }
Point TextSize(const Node& node) { return Lettering(node).size; }
double FontSize(const Node& node) { return Lettering(node).font_size; }

}  // namespace platform::scene

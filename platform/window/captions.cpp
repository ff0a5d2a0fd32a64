#include "platform/window/captions.h"

#include <algorithm>
#include <array>

namespace platform::window {
namespace {

// Words of a name that tell how an object is used, not what it is.
constexpr std::array<Name, 16> kUnspoken = {"int", "impl",   "dialog", "button", "back", "focus",
                                            "inv", "deploy", "but",    "ext",    "scr",  "ce",
                                            "clk", "lvl2",   "lvl3",   "layers"};

constexpr std::array<Name, 6> kPlaces = {"rm_", "zz_", "ho_", "mg_", "deploy_", "int_"};

Name AfterKind(Name name) {
  const size_t end = name.find('_');
  return end == Name::npos ? name : name.substr(end + 1);
}

// The name less its kind and the word of the place that it lies in.
Name OwnPart(const scene::Node& node) {
  const Name own = AfterKind(node.name);
  for (const scene::Node* above = node.parent; above; above = above->parent) {
    if (std::ranges::none_of(kPlaces, [&](Name kind) { return above->name.starts_with(kind); }))
      continue;
    const Name place = AfterKind(above->name);
    if (own.size() > place.size() && own.starts_with(place) && own[place.size()] == '_')
      return own.substr(place.size() + 1);
  }
  return own;
}

}  // namespace

std::string Caption(const scene::Node& node) {
  std::string caption;
  Name rest = OwnPart(node);
  while (!rest.empty()) {
    const size_t end = std::min(rest.find('_'), rest.size());
    const std::string word(rest.substr(0, end));
    rest.remove_prefix(std::min(end + 1, rest.size()));
    if (word.empty() || std::ranges::count(kUnspoken, word)) continue;
    if (!caption.empty()) caption += ' ';
    caption += static_cast<char>(std::toupper(static_cast<unsigned char>(word[0])));
    caption += word.substr(1);
  }
  return caption;
}

}  // namespace platform::window

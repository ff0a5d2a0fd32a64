#include "platform/svg_parts.h"

#include <algorithm>

namespace platform::svg {
namespace {

// What stands behind a word, up to the next quote or bracket; nothing without that word.
Name After(Name word, Name text) {
  const size_t at = text.find(word);
  if (at == Name::npos) return {};
  const Name rest = text.substr(at + word.size());
  return rest.substr(0, rest.find_first_of("\")"));
}

}  // namespace

Parts::Parts(std::string drawing) : drawing_(std::move(drawing)) {
  const Name all = drawing_;
  std::vector<Name> open;  // the first lines of the groups around this one
  for (size_t at = 0, end = 0; at < all.size(); at = end) {
    end = std::min(all.find('\n', at), all.size() - 1) + 1;
    const Name line = all.substr(at, end - at);
    if (line.starts_with("<g")) {
      open.push_back(line);
      continue;
    }
    Name first = line;
    if (line.starts_with("</g>") && !open.empty()) first = open.back(), open.pop_back();
    const Name id = After(" id=\"", first.substr(0, first.find('>')));
    if (!id.empty()) parts_.emplace(id, Part{{first.begin(), line.end()}, open});
  }
}

std::string Parts::Only(Name group) const {
  const auto found = parts_.find(group);
  if (found == parts_.end()) return drawing_;
  std::string shown, defs;
  for (const Name first : found->second.around) shown += first;
  shown += found->second.text;
  for (size_t i = 0; i < found->second.around.size(); ++i) shown += "</g>";
  std::set<Name> used;
  Take(shown, used, defs);
  return drawing_.substr(0, drawing_.find('\n')) + "<defs>" + defs + "</defs>" + shown + "</svg>";
}

// Colours, outlines and shapes that it names: "url(#l12)", "#g7".
void Parts::Take(Name text, std::set<Name>& used, std::string& defs) const {
  for (size_t at = text.find('#'); at != Name::npos; at = text.find('#', at + 1)) {
    const Name id = After("#", text.substr(at, 20));
    const auto part = parts_.find(id);
    if (part == parts_.end() || !used.insert(id).second) continue;
    Take(part->second.text, used, defs);
    defs += part->second.text;
  }
}

}  // namespace platform::svg

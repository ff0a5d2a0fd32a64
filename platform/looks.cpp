#include "platform/looks.h"

#include "platform/engine.h"

namespace platform::looks {

void Use(Guide guide) { engine::Own<Guide>() = guide; }

Look Of(const scene::Node& node) {
  const Guide& guide = engine::Own<Guide>();
  if (guide.look) return guide.look(node);
  return {node.kind == scene::Sprite ? Shape::Plate : Shape::Nothing};
}

Label LabelOf(const scene::Node& node) {
  const Guide& guide = engine::Own<Guide>();
  return guide.label ? guide.label(node) : Label{node.name, ""};
}

std::string SubjectOf(const scene::Node& node) {
  const Guide& guide = engine::Own<Guide>();
  return guide.subject ? guide.subject(node) : node.name;
}

}  // namespace platform::looks

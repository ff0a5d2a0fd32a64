#include "assets/levels/common/stage.h"

namespace story {

[[gnu::weak]] void Bind(Stage&, const ListSearch&) {}

}  // namespace story

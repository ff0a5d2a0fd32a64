#include "platform/scene_data.h"

namespace platform::scene_data {

[[gnu::weak]] bool Load(Name /*path*/) { return false; }

}  // namespace platform::scene_data

#include "assets/offer.h"

#include "assets/interface/side_button.h"

using namespace platform;

namespace interface {

// A skin without movements of its own needs no file: its scene data says all but the edge of the
// stage that it keeps to.
template <class T = Skin, class... Arguments>
static modules::Maker Plain(const Arguments&... arguments) {
  return [=] { return std::make_unique<T>(arguments...); };
}

}  // namespace interface

void OfferSkins() {
  using namespace interface;
  const std::map<std::string, modules::Maker> all = {
      {"int_button_guide_impl", Plain("button_guide", 1, 90)},
      {"int_button_info_impl", Plain<SideButton>("button_info")},
      {"int_button_lock_impl", Plain("button_lock")},
      {"int_button_map_impl", Plain("button_map", -1, 85)},
      {"int_button_menu_impl", Plain("button_menu", -1, 85)},
      {"int_button_reset_impl", Plain<SideButton>("button_reset")},
  };
  for (const auto& [name, make] : all) modules::Offer("assets/interface/" + name, name, make);
}

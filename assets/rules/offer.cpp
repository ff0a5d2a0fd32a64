#include "assets/offer.h"

#include "assets/rules/gates.h"
#include "assets/rules/item_zoom.h"
#include "assets/rules/searches.h"

namespace common_impl {
namespace {

// What the scene data binds to its objects.
class CommonImpl : public modules::Module {
 public:
  CommonImpl() {
    ops = {{"GotoRm", GotoRm},
           {"GotoHo", GotoHo},
           {"GotoMg", GotoMg},
           {"GateMouseEnter", GateMouseEnter},
           {"GateMouseLeave", GateMouseLeave},
           {"ShowDeployInv", ShowDeployInv},
           {"HideDeployInv", HideDeployInv},
           {"HoItemFind", HoItemFind},
           {"GotoZz", [](const std::string& word, const std::string& frame) {
              GotoZz(word, frame.empty() ? "over_frame" : frame);
            }}};
  }
};

}  // namespace

}  // namespace common_impl

void OfferRules() {
  platform::modules::Offer("assets/levels/common/mod_common_impl", "common_impl",
                           [] { return std::make_unique<common_impl::CommonImpl>(); });
}

#include "assets/offer.h"

#include "assets/levels/common/common_impl.h"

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
           {"PopupShow", PopupShow},
           {"PopupHide", PopupHide},
           {"ShowDeployInv", ShowDeployInv},
           {"HideDeployInv", HideDeployInv},
           {"HoItemFind", HoItemFind},
           {"DialogButtonMouseEnter", DialogButtonMouseEnter},
           {"DialogButtonMouseLeave", DialogButtonMouseLeave},
           {"DialogCheckMouseEnter", DialogCheckMouseEnter},
           {"DialogCheckMouseLeave", DialogCheckMouseLeave},
           {"DialogScrollMouseEnter", DialogScrollMouseEnter},
           {"DialogScrollMouseLeave", DialogScrollMouseLeave},
           {"DialogProfileMouseEnter", DialogProfileMouseEnter},
           {"DialogProfileMouseLeave", DialogProfileMouseLeave},
           {"GotoZz", [](const std::string& word, const std::string& frame) {
              GotoZz(word, frame.empty() ? "over_frame" : frame);
            }}};
  }
};

}  // namespace

}  // namespace common_impl

void OfferCommon() {
  platform::modules::Offer("assets/levels/common/mod_common_impl", "common_impl",
                           [] { return std::make_unique<common_impl::CommonImpl>(); });
}

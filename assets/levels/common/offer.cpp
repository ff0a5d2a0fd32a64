#include "assets/offer.h"

#include "assets/levels/common/common_impl.h"

namespace common_impl {
namespace {

// What the scene data binds to its objects.
class CommonImpl : public modules::Module {
 public:
  CommonImpl() {
    using modules::Operation;
    ops = {{"GotoRm", Operation(GotoRm)},
           {"GotoHo", Operation(GotoHo)},
           {"GotoMg", Operation(GotoMg)},
           {"GateMouseEnter", Operation(GateMouseEnter)},
           {"GateMouseLeave", Operation(GateMouseLeave)},
           {"PopupShow", Operation(PopupShow)},
           {"PopupHide", Operation(PopupHide)},
           {"ShowDeployInv", Operation(ShowDeployInv)},
           {"HideDeployInv", Operation(HideDeployInv)},
           {"HoItemFind", Operation(HoItemFind)},
           {"DialogButtonMouseEnter", Operation(DialogButtonMouseEnter)},
           {"DialogButtonMouseLeave", Operation(DialogButtonMouseLeave)},
           {"DialogCheckMouseEnter", Operation(DialogCheckMouseEnter)},
           {"DialogCheckMouseLeave", Operation(DialogCheckMouseLeave)},
           {"DialogScrollMouseEnter", Operation(DialogScrollMouseEnter)},
           {"DialogScrollMouseLeave", Operation(DialogScrollMouseLeave)},
           {"DialogProfileMouseEnter", Operation(DialogProfileMouseEnter)},
           {"DialogProfileMouseLeave", Operation(DialogProfileMouseLeave)},
           {"GotoZz", [](const Value& arguments) -> Value {
              const auto frame = modules::Argument<std::string>(modules::At(arguments, 1));
              GotoZz(modules::At(arguments, 0), frame.empty() ? "over_frame" : frame);
              return {};
            }}};
  }
};

}  // namespace

}  // namespace common_impl

void OfferCommon() {
  platform::modules::Offer("assets/levels/common/mod_common_impl", "common_impl",
                           [] { return std::make_unique<common_impl::CommonImpl>(); });
}

#include "assets/shared/interface/offer.h"

namespace interface {

// Each stands at the end of the file that is called like it.
using Maker = std::unique_ptr<modules::Module>();

void OfferWidgets() {
  const std::string folder = "assets/shared/interface/";
  const std::map<std::string, Maker*> widgets = {};
  for (const auto& [name, maker] : widgets) modules::Offer(folder + name, name, maker);
}

}  // namespace interface

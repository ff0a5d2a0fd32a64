#include "assets/shared/interface/offer.h"

namespace interface {

// Each stands at the end of the file that is called like it.
using Maker = std::unique_ptr<modules::Module>();

void OfferSkins() {
  const std::string folder = "assets/interface/";
  const std::map<std::string, Maker*> skins = {};
  for (const auto& [name, maker] : skins) modules::Offer(folder + name, name, maker);
}

}  // namespace interface

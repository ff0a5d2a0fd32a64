#include "assets/offer.h"

#include "platform/platform.h"

namespace menu {

// Each stands at the end of the file that is called like it.
using Maker = std::unique_ptr<platform::modules::Module>();
Maker mod_menu, rm_intro, rm_menu, rm_credits, rm_achievements, rm_collectibles;

}  // namespace menu

void OfferMenu() {
  using platform::modules::Offer;
  Offer("assets/levels/menu/mod_menu", "menu", menu::mod_menu);
  Offer("assets/levels/menu/rm_intro/mod_intro", "rm_intro", menu::rm_intro);
  Offer("assets/levels/menu/rm_menu/mod_menu", "rm_menu", menu::rm_menu);
  Offer("assets/levels/menu/rm_credits/mod_credits", "rm_credits", menu::rm_credits);
  Offer("assets/levels/menu/rm_achievements/mod_achievements", "rm_achievements",
        menu::rm_achievements);
  Offer("assets/levels/menu/rm_collectibles/mod_collectibles", "rm_collectibles",
        menu::rm_collectibles);
}

/*
 * Puts the menu level and its nine rooms on offer, each under a path, a short name and a maker
 * function. The makers are only declared here, so a room with no definition of its maker shows up
 * when the program is linked, not when the room is entered.
 */
#include "assets/offer.h"

#include "platform/platform.h"

namespace menu {

// Each stands at the end of the file that is called like it.
using Maker = std::unique_ptr<platform::modules::Module>();
Maker mod_menu;
Maker rm_intro, rm_menu, rm_credits, rm_extra, rm_sequel, rm_moregames;
Maker rm_achievements, rm_collectibles, rm_collectibles2;

}  // namespace menu

void OfferMenu() {
  using platform::modules::Offer;
  Offer("assets/levels/menu/mod_menu", "menu", menu::mod_menu);
  const std::pair<std::string, menu::Maker*> rooms[] = {{"intro", menu::rm_intro},
                                                        {"menu", menu::rm_menu},
                                                        {"credits", menu::rm_credits},
                                                        {"extra", menu::rm_extra},
                                                        {"sequel", menu::rm_sequel},
                                                        {"moregames", menu::rm_moregames},
                                                        {"achievements", menu::rm_achievements},
                                                        {"collectibles", menu::rm_collectibles},
                                                        {"collectibles2", menu::rm_collectibles2}};
  // The word alone yields path and name: "extra" becomes assets/levels/menu/rm_extra/mod_extra and
  // rm_extra, so a room must keep to this pattern to stand in the table.
  for (const auto& [word, make] : rooms)
    Offer("assets/levels/menu/rm_" + word + "/mod_" + word, "rm_" + word, make);
}

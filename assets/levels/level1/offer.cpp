#include "assets/offer.h"

#include "assets/levels/common/chapter.h"
#include "assets/levels/common/places.h"

namespace story {

extern const Chapter level1;
extern const Inventory level1_inv;
extern const Room rm_qvoffice;
extern const Room rm_ballroom;
extern const Room rm_frozenisland;
extern const Room rm_frozencazeinpast;
extern const Room rm_vodezuzmansion;
extern const Room rm_mcgraystudy;
extern const Room rm_mcgraysecretroom;
extern const Room rm_mtcastletower;
extern const HiddenScene ho_background;
extern const HiddenScene ho_mcgraydesk;
extern const HiddenScene ho_ordersecret;
extern const MiniGame mg_breakingsecurity;
extern const MiniGame mg_story;
extern const MiniGame mg_waterfall;
std::unique_ptr<platform::modules::Module> rm_chapterend();

}  // namespace story

void OfferLevel1() {
  using namespace story;
  Offer(level1);
  Offer(level1_inv);
  Offer(rm_qvoffice);
  Offer(rm_ballroom);
  Offer(rm_frozenisland);
  Offer(rm_frozencazeinpast);
  Offer(rm_vodezuzmansion);
  Offer(rm_mcgraystudy);
  Offer(rm_mcgraysecretroom);
  Offer(rm_mtcastletower);
  Offer(ho_background);
  Offer(ho_mcgraydesk);
  Offer(ho_ordersecret);
  Offer(mg_breakingsecurity);
  Offer(mg_story);
  Offer(mg_waterfall);
  platform::modules::Offer("assets/levels/level1/rm_chapterend/mod_chapterend", "rm_chapterend",
                           rm_chapterend);
}

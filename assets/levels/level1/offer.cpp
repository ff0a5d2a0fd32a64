#include "assets/offer.h"

#include "assets/levels/common/chapter.h"
#include "assets/levels/common/places.h"

namespace story {

extern const Chapter level1;
extern const Room rm_qvoffice;

}  // namespace story

void OfferLevel1() {
  using namespace story;
  Offer(level1);
  Offer(rm_qvoffice);
}

#include "assets/offer.h"

#include "assets/levels/common/chapter.h"

namespace story::levelext {
extern const Chapter chapter;
}  // namespace story::levelext

void OfferLevelExt() { story::Offer(story::levelext::chapter); }

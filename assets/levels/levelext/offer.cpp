#include "assets/offer.h"

#include "assets/story/chapter.h"

namespace story::levelext {
extern const Chapter chapter;
}  // namespace story::levelext

void OfferLevelExt() { story::Offer(story::levelext::chapter); }

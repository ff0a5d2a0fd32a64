#include "assets/offer.h"

#include "assets/story/chapter.h"

namespace story::level2 {
extern const Chapter chapter;
}  // namespace story::level2

void OfferLevel2() { story::Offer(story::level2::chapter); }

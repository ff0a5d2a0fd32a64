#include "assets/offer.h"

#include "assets/story/chapter.h"

namespace story::level3 {
extern const Chapter chapter;
}  // namespace story::level3

void OfferLevel3() { story::Offer(story::level3::chapter); }

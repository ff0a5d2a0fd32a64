#include "assets/offer.h"

// Folders whose list is not written yet.
[[gnu::weak]] void OfferLevel2() {}
[[gnu::weak]] void OfferLevel3() {}
[[gnu::weak]] void OfferLevelExt() {}
[[gnu::weak]] void OfferLevelScr() {}

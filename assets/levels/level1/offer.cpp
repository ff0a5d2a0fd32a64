#include "assets/offer.h"

#include "assets/levels/common/chapter.h"

namespace story {
extern const Chapter level1;
std::unique_ptr<platform::modules::Module> rm_chapterend();
}  // namespace story

void OfferLevel1() {
  story::Offer(story::level1);
  platform::modules::Offer("assets/levels/level1/rm_chapterend/mod_chapterend", "rm_chapterend",
                           story::rm_chapterend);
}

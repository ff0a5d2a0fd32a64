#include "assets/offer.h"

#include "assets/story/chapter.h"

namespace story::level1 {
extern const Chapter chapter;
std::unique_ptr<platform::modules::Module> rm_chapterend();
}  // namespace story::level1

void OfferLevel1() {
  story::Offer(story::level1::chapter);
  platform::modules::Offer("assets/levels/level1/rm_chapterend/mod_chapterend", "rm_chapterend",
                           story::level1::rm_chapterend);
}

#include "assets/offer.h"

#include "assets/shared/play_guide.h"
#include "assets/shared/scene_names.h"
#include "assets/shared/sounds.h"
#include "assets/story/chapter.h"

namespace story {
namespace level1 {
extern const Chapter chapter;
std::unique_ptr<platform::modules::Module> rm_chapterend();
}  // namespace level1
namespace level2 {
extern const Chapter chapter;
}
namespace level3 {
extern const Chapter chapter;
}
namespace levelext {
extern const Chapter chapter;
}
}  // namespace story

void OfferGame() {
  platform::scene_data::Use(CompleteScene);
  platform::play::Use(PlayGuide());
  platform::sound::Use(SoundStandIns());
  OfferShared();
  OfferWidgets();
  OfferSkins();
  OfferRules();
  OfferMenu();
  story::Offer(story::level1::chapter);
  platform::modules::Offer("assets/levels/level1/rm_chapterend/mod_chapterend", "rm_chapterend",
                           story::level1::rm_chapterend);
  story::Offer(story::level2::chapter);
  story::Offer(story::level3::chapter);
  story::Offer(story::levelext::chapter);
  OfferReplays();
  OfferSecretRoom();
}

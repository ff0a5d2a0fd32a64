#include "assets/offer.h"

#include "assets/shared/play_guide.h"
#include "assets/shared/scene_names.h"
#include "assets/shared/sounds.h"

void OfferGame() {
  platform::scene_data::Use(CompleteScene);
  platform::play::Use(PlayGuide());
  platform::sound::Use(SoundStandIns());
  OfferShared();
  OfferWidgets();
  OfferSkins();
  OfferRules();
  OfferMenu();
  OfferLevel1();
  OfferLevel2();
  OfferLevel3();
  OfferLevelExt();
  OfferReplays();
  OfferSecretRoom();
}

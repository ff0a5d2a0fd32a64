#include "assets/offer.h"

void OfferGame() {
  OfferShared();
  OfferWidgets();
  OfferSkins();
  OfferCommon();
  OfferMenu();
  OfferLevel1();
  OfferLevel2();
  OfferLevel3();
  OfferLevelExt();
  OfferLevelScr();
  OfferSecretRoom();
}

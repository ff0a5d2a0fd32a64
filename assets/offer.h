#pragma once

// Every module that the program has, for the game that has just been made. Before Game::Start.
void OfferGame();

// One list a folder, in its own offer.cpp.
void OfferShared();    // assets/shared
void OfferWidgets();   // assets/shared/interface
void OfferSkins();     // assets/interface
void OfferRules();     // assets/rules
void OfferMenu();      // assets/levels/menu
void OfferLevel1();    // assets/levels/level1
void OfferLevel2();    // assets/levels/level2
void OfferLevel3();    // assets/levels/level3
void OfferLevelExt();  // assets/levels/levelext
void OfferReplays();   // assets/levels/levelscr
void OfferSecretRoom();

#pragma once

// Every module that the program has, for the game that has just been made. Before Game::Start.
void OfferGame();

// One list a folder, in its own offer.cpp.
void OfferShared();   // assets/shared
void OfferWidgets();  // assets/shared/interface
void OfferSkins();    // assets/interface
void OfferRules();    // assets/rules
void OfferMenu();     // assets/levels/menu
void OfferReplays();  // assets/levels/levelscr
void OfferSecretRoom();

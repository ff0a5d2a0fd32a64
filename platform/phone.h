#pragma once
#include "platform/game.h"

// What only phones answer in earnest; on desktops every answer is harmless.
namespace platform::phone {

void Analytics(int event, Name first = "", Name second = "");
bool MayStart();
bool Consent();
void SetConsent(bool given);  // kept over launches
std::string PersonalData();
void DeletePersonalData();
void KeepAwake(bool on);
void PerformanceWarning();
// "terms": the address of page.terms, else the page of that name that came with the game. On every
// platform.
bool HasPage(Name name);
bool Page(Name name);  // opens it
std::string Expansion();
std::string Language();
std::string Model();
std::string Build();
void Exit();

}  // namespace platform::phone

#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Collectibles, puzzle pieces and morphing objects.
inline constexpr int kCollectibles = 14;
void CollectiblesInit();
void CollectItemMorphing();
void GetCollectItem(int number);
void CollectiblesLoad();
int CollectiblesGetDoneItems();
void Collectibles2Init();
void GetCollect2Done(const std::string& event);
bool IsGetCollect2(const std::string& event);
void Collectibles2Load();
int Collectibles2GetDoneItems();
void MorphInit();
void MorphItemMorphing();
void GetMorphItem(const std::string& event);
void MorphLoad();
int MorphGetDoneItems();

}  // namespace common_impl

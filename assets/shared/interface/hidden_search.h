#pragma once
#include "assets/shared/interface/interface.h"

namespace interface {

// All things of a hidden-object scene, or of a search inside a zone, are found. The game will go on
// in the scene's exit room, also if it is closed before the reward is taken.
void CompleteSearch(const std::string& scene_word);

// The word of the named scene or zone, or of the one on screen.
std::string SceneWord(const std::string& scene);

// The list or the item panel has the foot of the stage for itself while a search is on.
void SetInventoryAside(bool aside);

// Lets what a hint shows sparkle for a while, or until the search is left.
void HintObjects(const Names& objects);
void EndHints();

}  // namespace interface

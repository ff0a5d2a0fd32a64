#pragma once
#include "assets/shared/interface/widget.h"

// How the buttons of the menu's rooms answer the pointer.
namespace menu {

inline interface::Glow Light(const std::string& sprite) { return {.sprite = sprite, .even = true}; }
inline interface::Glow LightWithSound(const std::string& sprite) {
  interface::Glow light = Light(sprite);
  light.sound = "aud_menter_menu";
  return light;
}

}  // namespace menu

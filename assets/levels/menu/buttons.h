#pragma once
#include "assets/shared/interface/widget.h"
#include "platform/desktop.h"
#include "platform/platform.h"

// How the buttons of the menu's rooms answer the pointer.
namespace menu {

inline interface::Glow Light(const std::string& sprite) { return {.sprite = sprite, .even = true}; }
inline interface::Glow LightWithSound(const std::string& sprite) {
  interface::Glow light = Light(sprite);
  light.sound = "aud_menter_menu";
  return light;
}

// What leads nowhere has no button.
inline void Offer(const std::string& button, bool there) {
  platform::scene::Set(button, {.active = there, .visible = there, .input = there});
}

// Its caption tells afterwards whether the file is there.
inline void SaveToDocuments(const std::string& asset, const std::string& caption) {
  const bool saved = platform::desktop::CopyToDocuments(asset);
  platform::scene::Set(caption, {.text = saved ? "str_common_saved" : "str_common_savefailed"});
}

}  // namespace menu

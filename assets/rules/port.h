#pragma once
#include "platform/platform.h"

// Touch screens. Most of it runs on every device: what helps a finger does not harm a mouse.
namespace port {

using namespace platform;

bool inDevices();        // a phone or tablet: its services can be called
void ReduceEffects();    // where they would be too slow
std::string ios_lang();  // of the interface: "en", "de" or "fr"

// Taps are ignored for a while. Blocks do not add up: the first to end frees them.
void TapDown(double seconds = 0.7);
void TapDownTimer(double seconds, const Fn& then);

// Captions shown by a tap go after two seconds.
void InventoryPopupInit(const std::string& container);
void ShowPopUp();
void HidePopUp();  // at once, if one is shown

bool& skip_mg();  // the skip button was pressed since the last puzzle was won

// Open exits blink.
void GrmLightOn(const std::string& room);
void GrmEventLightOn(const std::string& light);

// Pinch zoom, in hidden-object scenes only.
void Scale(bool enable, const std::string& room = "");

// One phone needs a bar at its lower edge. Galleries hide it.
bool checkIphoneX();
void fixUI();
void ShowBottomBar(bool shown);

}  // namespace port

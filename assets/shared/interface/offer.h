#pragma once
#include "platform/platform.h"

namespace interface {

using namespace platform;

void OfferWidgets();
void OfferSkins();  // and the game's own widgets, which lie beside them

}  // namespace interface

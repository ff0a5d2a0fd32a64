#pragma once
// All that the code of a game needs. The other headers are the engine's own. Whoever works on it
// begins with engine.h, course.h has all that takes time, and scene_tree.h the objects.
//
// A picture on its way to the screen: pictures.h finds it, and svg.h or painted.h reads its file.
// In window/, painter.h walks through the scene, art.h keeps what the thread of studio.h has drawn,
// canvas.h paints what has changed, and monitor.h shows it.
#include "platform/anim.h"
#include "platform/bus.h"
#include "platform/config.h"
#include "platform/debug.h"
#include "platform/desktop.h"
#include "platform/device.h"
#include "platform/game.h"
#include "platform/input.h"
#include "platform/level.h"
#include "platform/log.h"
#include "platform/modules.h"
#include "platform/phone.h"
#include "platform/profiles.h"
#include "platform/scene.h"
#include "platform/settings.h"
#include "platform/sound.h"
#include "platform/strings.h"
#include "platform/timer.h"
#include "platform/video.h"

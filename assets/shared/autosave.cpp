// The game saves itself: between two rooms, and soon after anything in the record has changed. So a
// power cut costs the player seconds.
#include "assets/shared/core.h"
#include "assets/shared/lock.h"

namespace common {
namespace {

struct Autosave {
  bool on = false;
  Value saved;  // the record as it was then
};

// Not while something moves: the disk may be slow.
void Watch() {
  constexpr double kSeconds = 2;
  RunLater("tmr_autosave", kSeconds, Watch);
  if (room::IsSwitching() || subroom::IsAnim() || IsLocked()) return;
  if (modules::State<Autosave>().saved != profiles::profile_global()) SaveGame();
}

}  // namespace

void StartAutosave() {
  modules::State<Autosave>().on = true;
  Watch();
}

void SaveGame() {
  Autosave& own = modules::State<Autosave>();
  if (!own.on) return;
  own.saved = profiles::profile_global();
  profiles::Save();
}

}  // namespace common

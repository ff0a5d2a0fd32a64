// Hidden-object scenes: rooms of their own, entered through a gate and left with a reward.
#include "assets/levels/common/rules/events.h"
#include "assets/levels/common/script.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

namespace story {
namespace {

void SetUp(Stage& stage, const HiddenScene& scene) {
  const Place& place = stage.place();
  common::game().exit_rooms[place.object] = place.room;
  if (!place.again) stage.Need(Mention::Room, place.room), stage.Need(Mention::Object, place.gate);
  stage.On("PreOpen", [opened = "opn_" + place.word] {
    interface::DialogTaskHide();  // the list takes its place
    common::StopMusEnv();
    common::StopAllMus();
    common::PlayMusEnv("mus_env/aud_ho_mus_env");
    if (!IsDone(opened)) common_impl::SetEventDone(opened);
  });
  stage.SetUp(scene.here, scene.hooks);
  stage.On("Close", [] {
    common::StopAllMus();
    common::PlayMusEnv();
  });
}

}  // namespace

void Offer(const HiddenScene& scene, const std::string& chapter) {
  Place place = OwnPlace(Place::InScene, scene.word, chapter);
  place.room = "rm_" + scene.room;
  place.gate = scene.gate.empty() ? "gho_" + scene.room + "_" + scene.word : scene.gate;
  Offer(place, [&scene](Stage& stage) { SetUp(stage, scene); });
}

void OfferAgain(const HiddenScene& scene, const std::string& chapter) {
  Place place = OwnPlace(Place::InScene, scene.word, chapter);
  place.room = "rm_" + scene.room;
  OfferAgain(place, [&scene](Stage& stage) { SetUp(stage, scene); });
}

}  // namespace story

// Hidden-object scenes: rooms of their own, entered through a gate and left with a reward.
#include "assets/rules/events.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/story/script.h"

namespace story {
namespace {

void SetUp(Director& director, const HiddenScene& scene) {
  const Place& place = director.place();
  common::game().exit_rooms[place.object] = place.room;
  if (!place.again)
    director.Need(Mention::Room, place.room), director.Need(Mention::Object, place.gate);
  // What is played again, from the extras, has no room around it.
  if (!place.again)
    director.On("PreOpen", [air = place.chapter + "/env/aud_" + scene.room + "_env"] {
      common::EnvPlay({air}, 0.5);
    });
  const std::string opened = "opn_" + place.word;
  director.Need(Mention::Event, opened);
  director.On("PreOpen", [opened] {
    interface::DialogTaskHide();  // the list takes its place
    common::PlayMusEnv("mus_env/aud_ho_mus_env");
    if (!IsDone(opened)) common_impl::SetEventDone(opened);
  });
  director.SetUp(scene.here, scene.hooks);
  director.On("Close", [] { common::PlayMusEnv(); });
}

}  // namespace

void Offer(const HiddenScene& scene, const std::string& chapter) {
  Place place = OwnPlace(Place::InScene, scene.word, chapter);
  place.room = "rm_" + scene.room;
  place.gate = scene.gate.empty() ? "gho_" + scene.room + "_" + scene.word : scene.gate;
  Offer(place, [&scene](Director& director) { SetUp(director, scene); });
}

void OfferAgain(const HiddenScene& scene, const std::string& chapter) {
  Place place = OwnPlace(Place::InScene, scene.word, chapter);
  place.room = "rm_" + scene.room;
  OfferAgain(place, [&scene](Director& director) { SetUp(director, scene); });
}

}  // namespace story

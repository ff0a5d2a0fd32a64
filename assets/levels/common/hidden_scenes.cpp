// Hidden-object scenes: rooms of their own, entered through a gate and left with a reward.
#include "assets/levels/common/common_impl.h"
#include "assets/levels/common/script.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

namespace story {
namespace {

Place PlaceOf(const HiddenScene& scene) {
  const std::string object = "ho_" + scene.word;
  return {.kind = Place::InScene,
          .word = scene.word,
          .object = object,
          .scope = object,
          .room = "rm_" + scene.room,
          .gate = scene.gate.empty() ? "gho_" + scene.room + "_" + scene.word : scene.gate,
          .chapter = scene.chapter,
          .owner = scene.word,
          .folder = "assets/levels/" + scene.chapter + "/" + object + "/"};
}

class SceneModule : public modules::Module {
 public:
  explicit SceneModule(const HiddenScene& scene)
      : scene_(scene), stage_(PlaceOf(scene), *this, *this) {
    ops["Init"] = [this] { Init(); };
    ops["Load"] = [this] { Complain(stage_.place().object, stage_.Missing()); };
  }

 private:
  void Init() {
    const Place& place = stage_.place();
    common::game().relations[place.object].exitroom = place.room;
    stage_.On("PreOpen", [opened = "opn_" + place.word] {
      interface::DialogTaskHide();  // the list takes its place
      common_impl::StopMusEnv();
      common_impl::StopAllMus();
      common_impl::PlayMusEnv("mus_env/aud_ho_mus_env");
      if (!IsDone(opened)) common_impl::SetEventDone(opened);
    });
    stage_.SetUp(scene_.here, scene_.hooks);
    stage_.On("Close", [] {
      common_impl::StopAllMus();
      common_impl::PlayMusEnv();
    });
  }

  const HiddenScene& scene_;
  Stage stage_;
};

}  // namespace

void Offer(const HiddenScene& scene) {
  const std::string name = "ho_" + scene.word;
  modules::Offer("assets/levels/" + scene.chapter + "/" + name + "/mod_" + scene.word, name,
                 [&scene] { return std::make_unique<SceneModule>(scene); });
}

}  // namespace story

// How a chapter begins: its first room waits in the dark until the video has played, then the agent
// presents himself and the first objective is set.
#include "assets/levels/common/common_impl.h"
#include "assets/levels/common/script.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

namespace story {
namespace {

const std::vector<Name> kHud = {interface::InterfaceWidget_Inventory,
                                interface::InterfaceWidget_BtnHint,
                                interface::InterfaceWidget_BtnMap,
                                interface::InterfaceWidget_BtnGuide,
                                interface::InterfaceWidget_morph,
                                interface::InterfaceWidget_BtnMenu,
                                interface::InterfaceWidget_all_collectibles,
                                interface::InterfaceWidget_Button_Portrait};

void ShowHud(bool shown) {
  for (Name widget : kHud) {
    interface::WidgetSetVisible(widget, shown, shown);
    interface::WidgetSetInput(widget, shown);
  }
}

// The room waits in the dark until the chapter's video has played.
void PlayIntro(Stage& stage, const Intro& intro) {
  const std::string chapter = stage.place().chapter;
  const std::string sound = intro.sound.value_or(chapter + "/sfx/aud_" + intro.event);
  const std::string voice = intro.voice.value_or(chapter + "/voc/aud_" + intro.event + "_voc");
  if (!voice.empty()) common_impl::PlayAudio("voc", voice);
  if (!sound.empty()) common_impl::PlayAudio("sfx", sound);
  common_impl::PlayDialogVideo(intro.video, [&stage, &intro, sound, voice](bool skipped) {
    if (skipped) {
      common_impl::StopAudio("voc", voice, 0.2);
      common_impl::StopAudio("sfx", sound, 0.2);
    }
    scene::Set(stage.place().object, {.r = 1, .g = 1, .b = 1});
    ShowHud(true);
    common_impl::SetEventDone(intro.event);
    common::CallEventHandler(intro.event);
    --script().on_hold;

    interface::DialogPortraitShow(intro.time, [&stage, &intro] { stage.Run(intro.then); });
  });
}

void PrepareIntro(Stage& stage, const Intro& intro) {
  if (IsDone(intro.event)) return;
  ++script().on_hold;
  ShowHud(false);
  scene::Set(stage.place().object, {.r = 0, .g = 0, .b = 0});
}

}  // namespace

void BeginChapter(Stage& stage, const Intro& intro) {
  if (intro.event.empty()) return;
  stage.On("PreOpen", [&] { PrepareIntro(stage, intro); });
  stage.On("Open", [&] {
    if (!IsDone(intro.event)) PlayIntro(stage, intro);
  });
  stage.Need(Mention::Event, intro.event);
  stage.Need(Mention::Object, intro.video);
  stage.Need(intro.then);
}

}  // namespace story

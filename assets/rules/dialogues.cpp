#include "assets/rules/dialogues.h"

#include "assets/rules/events.h"
#include "assets/rules/map.h"
#include "assets/rules/tutorial.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"
#include "assets/shared/lock.h"

// Talks: line after line over the room, with voice and moving lips, until the last one is clicked
// away or the player skips. A talk "ballroom_richard_1" has its scene dlg_..., its texts str_..._1
// and so on, and the event dlg_... at its end.
namespace common_impl {
namespace {

constexpr const char* kVoices = "aud_voices_mus_env";
constexpr double kFade = 0.3;

struct Talk {
  std::string name;
  int max_number = 0;
  int line = 0;  // shown now
  std::string text;
  Fn end;
  std::string fades;
  bool over = false;  // it fades out
};
Talk& talk() { return modules::State<Talk>(); }

void ShowInterface(bool shown) {
  for (const std::string& widget : interface::WidgetsInTheWay(interface::Occasion::Talk)) {
    scene::Set(widget, {.input = shown});
    if (shown) {
      anim::Stop(widget, anim::Alpha);
      scene::Set(widget, {.visible = true, .alpha = 1});
    } else {
      anim::Run(widget, anim::Alpha, {{0, 0, 1}, {0.3, 0, 0}});
    }
  }
}

// The story goes on by itself, whatever is being read.
void PutAllAway() {
  interface::BBTHide();
  TutorialPutAway();
  if (is_in_map()) interface::MapClose();
  if (interface::StrategyGuideIsActive()) interface::StrategyGuideHide();
}

void StopLips(const std::string& name) {
  for (const std::string& figure : scene::Children("obj_" + name + "_characters"))
    for (const std::string& lips : scene::Children(figure))
      if (lips.starts_with("vid")) scene::Set(lips, {.alpha = 0, .playing = false});
}

void EndTalk() {
  const Talk over = std::exchange(talk(), {});
  ShowInterface(true);
  common::PlayMusEnv();
  common::StopAudio("env", kVoices, 2.5);
  const std::string event = "dlg_" + over.name;
  SetEventDone(event);
  common::CallEventHandler(event + "_end");
  scene::Set("spr_int_dialog_character_iconpanel_icon", {.res = ""});
  scene::Detach(event);
  if (over.end) over.end();
}

}  // namespace

void DialogCharacterStart(const std::string& name, int max_number, const Fn& end_trigger,
                          const std::string& fades) {
  talk() = {.name = name, .max_number = max_number, .end = end_trigger, .fades = fades};
  ShowInterface(false);
  PutAllAway();
  common::StopAllVoc();
  common::StopMusEnv();
  common::PlayAudio("env", kVoices, true, 2.5);
  anim::Run("dlg_" + name, anim::Alpha, {{0, 0, 0}, {kFade, 0, 1}}, common::Locked());
  anim::Run(fades, anim::Alpha, {{0, 0, 1}, {kFade, 0, 0}});
  scene::Set("obj_int_dialog_character_skip", {.visible = true, .input = true});
  scene::Set("obj_int_dialog_character_input",
             {.input = true, .press = DialogCharacterContinueClick});
  anim::Stop("grd_int_dialog_character_choise", anim::X);
  scene::Set("grd_int_dialog_character_choise", {.x = -500});
  scene::Set("spr_int_dialog_character_iconpanel", {.x = -400});
  interface::DialogCharacterShow();
}

void DialogCharacterShow() {
  if (talk().name.empty() || talk().over) return;
  const std::string name = talk().name;
  talk().text = "str_" + name + "_" + std::to_string(++talk().line);
  const std::string chapter = common::progress_common().value("chapter", "");
  scene::Attach("dlg_" + name, "obj_int_dialog_character_scene");
  common::StopAllVoc();
  StopLips(name);
  modules::Call(room::GetCurrent(), "SwitchFrase", name, talk().line);
  if (talk().line < talk().max_number) {
    common::PlayAudio("voc", chapter + "/voc/aud_" + talk().text.substr(4) + "_voc");
    interface::DialogCharacterSay(name);
  }
  if (talk().line >= talk().max_number) DialogCharacterHide();
}

void DialogCharacterContinueClick() { interface::DialogCharacterShow(); }

void DialogCharacterSkipClick() {
  const std::string name = talk().name;
  DialogCharacterHide();
  StopLips(name);
}

void DialogCharacterHide() {
  if (talk().name.empty() || std::exchange(talk().over, true)) return;
  const std::string scene = "dlg_" + talk().name;
  common::StopAllVoc();
  interface::DialogCharacterHide();
  scene::Set("obj_int_dialog_character_input", {.input = false});
  anim::Run(talk().fades, anim::Alpha, {{0, 0, 0}, {kFade, 0, 1}});
  anim::Run(scene, anim::Alpha, {{0, 0, 1}, {kFade, 0, 0}}, common::Locked(EndTalk));
}

std::string answer_text() { return talk().text; }

void SayOtherwise() { talk().text += "_otherwise"; }

// The room's own sounds give way to those of the video, and come back after it. However it ends, it
// ends once.
void PlayDialogVideo(const std::string& video, const std::function<void(bool skipped)>& on_end) {
  PutAllAway();
  const Names ambience = common::GetAudio("env");
  common::StopMusEnv();
  common::StopAllEnv();
  const auto over = std::make_shared<bool>(false);
  const auto end = [=](bool skipped) {
    if (std::exchange(*over, true)) return;
    video::Stop(video);
    common::EnvPlay(ambience, 2);
    common::PlayMusEnv();
    interface::DialogVideoHide();
    on_end(skipped);
  };
  interface::DialogVideoShow(video, [end] { end(true); });
  video::Play(video, [end] { end(false); });
}

}  // namespace common_impl

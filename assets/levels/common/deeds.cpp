// Rows in which the player does something: takes, uses, clicks, or looks on.
#include "assets/levels/common/rules/dialogues.h"
#include "assets/levels/common/rules/events.h"
#include "assets/levels/common/rules/hints.h"
#include "assets/levels/common/rules/items.h"
#include "assets/levels/common/rules/markers.h"
#include "assets/levels/common/rules/notes.h"
#include "assets/levels/common/script.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/interface.h"

namespace story {
namespace {

using common_impl::HintType;

std::string After(const std::string& event) { return common::GetObjectName(event); }

// What showed that something was missing there has had its day.
Steps Clear(const std::string& place, const Feedback& feedback) {
  Names gone = {place};
  if (!feedback.object.empty() && !feedback.stays) gone.push_back(feedback.object);
  return {Delete(gone)};
}

Fn Effect(const std::string& file) {
  if (file.empty()) return {};
  return [file] { common::PlayAudio("sfx", file); };
}

// What is taken from a small picture is held up first, as large as a note. A place that closes
// meanwhile puts it back.
void ReadFirst(Stage& stage, const std::string& note, const std::string& large) {
  stage.OnPress(
      note, [note, large] { common_impl::NoteScale(note, large); }, CURSOR_LOUPE);
  stage.Need(Mention::Remark, "bbt_" + common::GetObjectName(note));
  stage.On("Close", [note, large] {
    if (scene::Get(large).input) common_impl::NoteScaleClose({note}, {large});
  });
}

// Dropped on the gate of its close-up an item only opens that, so it is shown where it belongs.
void LeadToPlace(Stage& stage, const std::string& item, const std::string& place,
                 const Names& needs) {
  const Place& here = stage.place();
  const auto dropped = std::make_shared<bool>(false);
  stage.OnDrop(item, here.gate, Done(needs), [gate = here.gate, dropped] {
    Fn(scene::Get(gate).press)();
    *dropped = true;
  });
  stage.On("Open", [zone = here.object, place, dropped] {
    if (std::exchange(*dropped, false) && common_impl::HelpAllowed("hint"))
      common_impl::CreateHintObj(place, zone);
  });
  stage.OnEarlyDrop(item, here.gate);
}

}  // namespace

void Bind(Stage& stage, const Pickup& row) {
  const std::string thing = After(row.event);
  const std::string item = "inv_" + (row.item.empty() ? thing : row.item);
  const std::string pressed = row.pressed.empty() ? stage.Named("spr", thing) : row.pressed;
  if (stage.place().again) return scene::Delete(pressed);  // the story has it
  const std::string from = row.from.empty() ? pressed : row.from;
  const std::string picture = stage.Picture(row.picture);
  const Step gain = [=](Stage&) { interface::InventoryItemAdd(item, from, picture); };
  const Step calm = [sparkle = stage.Named("gfx", thing), note = row.note](Stage&) {
    scene::Delete(sparkle);
    scene::Delete(note);
  };

  const Deed deed = {.event = row.event,
                     .counts_at_once = true,
                     .bar = Steps{gain} + row.anywhere,
                     .sounds = common_impl::GetItem,
                     .play = row.play,
                     .scene = Steps{calm} + row.scene,
                     .then = row.then};
  const Fn take = [&stage, deed, note = row.note] {
    if (!note.empty()) common_impl::NoteScaleClose({note}, {""});  // the large one is taken
    stage.Perform(deed);
  };
  if (!row.note.empty()) ReadFirst(stage, row.note, pressed);
  stage.Need(Mention::Object, {item, from});
  stage.OnPress(pressed, take, CURSOR_GET);
  stage.Starts(row.event, take);
  stage.Remember(deed);

  stage.Hint(row.event, {.type = HintType::Get, .get_obj = row.note.empty() ? pressed : row.note});
}

void Bind(Stage& stage, const Use& row) {
  const std::string item = "inv_" + (row.item.empty() ? After(row.event) : row.item);
  const std::string place = stage.Named("obj", row.event);
  const Deed deed = {.event = row.event,
                     .bar = (row.keeps_item ? Steps{} : Steps{Lose(item.substr(4))}) + row.anywhere,
                     .start = Clear(place, row.feedback) + row.start,
                     .sounds = Effect(row.sound.value_or(stage.place().chapter + "/sfx/aud_" +
                                                         row.event + "_" + stage.place().owner)),
                     .play = row.play,
                     .scene = row.scene,
                     .then = row.then};
  stage.OnPress(
      place, [&stage, row] { stage.Answer(row.event, row.feedback); }, CURSOR_USE);
  stage.OnWrongDrop(place, row.event, row.feedback);
  if (stage.place().kind == Place::InZone) LeadToPlace(stage, item, place, row.needs);
  for (const std::string& near : row.nearby)
    stage.OnDrop(item, near, Done(row.needs), [&stage, deed] { stage.Perform(deed); });
  stage.OnDrop(item, place, Done(row.needs), [&stage, deed] { stage.Perform(deed); });
  stage.OnEarlyDrop(item, place);
  stage.Remember(deed);
  stage.Need(row.event, row.feedback);
  stage.Hint(row.event, {.type = HintType::Use, .inv_obj = item, .use_place = place});
}

void Bind(Stage& stage, const WrongUse& row) {
  stage.OnDrop("inv_" + row.item, row.place, {}, [&stage, then = row.then] { stage.Run(then); });
  stage.Need(row.then);
}

void Bind(Stage& stage, const Click& row) {
  const std::string pressed = row.pressed.empty() ? stage.Named("obj", row.event) : row.pressed;
  const std::string sound = row.sound.value_or(stage.place().chapter + "/sfx/aud_" + row.event);
  const Deed deed = {.event = row.event,
                     .bar = row.anywhere,
                     .start = Clear(pressed, row.feedback) + row.start,
                     .sounds =
                         [sound, remark = row.remark] {
                           if (!remark.empty()) common_impl::ShowBbt(remark);
                           if (!sound.empty()) common::PlayAudio("sfx", sound);
                         },
                     .play = row.play,
                     .scene = row.scene,
                     .then = row.then};
  const Fn click = [&stage, deed] { stage.Perform(deed); };
  stage.OnPress(pressed, [&stage, row, click] {
    if (Done(row.needs)())
      click();
    else
      stage.Answer(row.event, row.feedback);
  });
  if (row.needs.empty()) stage.OnWrongDrop(pressed, row.event, {.remark = "bbt_bare_hands"});
  stage.Starts(row.event, click);
  stage.Remember(deed);
  stage.Need(Mention::Event, row.needs);
  if (!row.needs.empty()) stage.Need(row.event, row.feedback);
  stage.Need(Mention::Remark, row.remark);
  stage.Hint(row.event,
             {.type = HintType::Click, .use_place = row.hint.empty() ? pressed : row.hint});
}

void Bind(Stage& stage, const Together& row) {
  script().together.emplace_back(&stage, row);
  for (const std::string& event : row.events)
    stage.Recall(
        event,
        [&stage, row] {
          if (!Done(row.events)()) return;
          stage.Settle(row.play);
          stage.Run(row.scene);
        },
        stage.place().scope);
  stage.Need(Mention::Event, row.events);
  stage.Need(row.play);
  stage.Need(row.scene);
  stage.Need(row.then);
}

void Bind(Stage& stage, const CutScene& row) {
  const std::string sounds = stage.place().chapter + "/sfx/aud_" + row.event;
  const std::string voices = stage.place().chapter + "/voc/aud_" + row.event + "_voc";
  const bool film = !row.video.empty();
  const std::string sound = row.sound.value_or(film || !row.play.empty() ? sounds : "");
  const std::string voice = row.voice.value_or(film ? voices : "");
  const Fn begin = [=, remark = row.remark] {
    if (!voice.empty()) common::PlayAudio("voc", voice);
    if (!sound.empty()) common::PlayAudio("sfx", sound);
    if (!remark.empty()) common_impl::ShowBbt(remark);
  };
  const Deed deed = {.event = row.event,
                     .sounds = begin,
                     .play = row.play,
                     .anywhere = row.anywhere,
                     .scene = row.scene,
                     .then = row.then};

  Fn see = [&stage, deed] { stage.Perform(deed); };
  if (film)
    see = [&stage, deed, begin, voice, sound, video = row.video, before = row.before] {
      if (!stage.Begin(deed)) return;
      stage.Run(before);
      begin();
      common_impl::PlayDialogVideo(video, [&stage, deed, voice, sound](bool skipped) {
        if (skipped) {
          common::StopAudio("voc", voice, 0.2);
          common::StopAudio("sfx", sound, 0.2);
        }
        stage.Complete(deed);
      });
    };

  stage.Starts(row.event, see);
  stage.Follows(row.event, row.follows, see);
  stage.Remember(deed);

  if (!row.pressed.empty()) stage.OnPress(row.pressed, see);
  const std::string hint = row.hint.empty() ? row.pressed : row.hint;
  if (hint.starts_with("obj_portrait_"))  // an agent to call
    stage.Hint(row.event, {.type = HintType::Click,
                           .zz = "int_portrait",
                           .zz_gate = "obj_int_button_portrait",
                           .use_place = hint});
  else if (!hint.empty())
    stage.Hint(row.event, {.type = HintType::Click, .use_place = hint});
  stage.Need(Mention::Object, row.video);
  stage.Need(row.before);
  stage.Need(Mention::Remark, row.remark);
}

CutScene SkullAppears(const std::string& event, const Names& follows, const Steps& then) {
  return {.event = event,
          .follows = follows,
          .sound = "level1/sfx/aud_richardskull_flare",
          .anywhere = {SkullWaits(true)},
          .then = Steps{ShowSkull()} + then};
}

}  // namespace story

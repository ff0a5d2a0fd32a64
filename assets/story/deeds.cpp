// Rows in which the player does something: takes, uses, clicks, or looks on.
#include "assets/rules/dialogues.h"
#include "assets/rules/events.h"
#include "assets/rules/hints.h"
#include "assets/rules/items.h"
#include "assets/rules/notes.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/interface.h"
#include "assets/story/script.h"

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
void ReadFirst(Director& director, const std::string& note, const std::string& large) {
  director.OnPress(
      note, [note, large] { common_impl::NoteScale(note, large); }, CURSOR_LOUPE);
  director.Need(Mention::Remark, "bbt_" + common::GetObjectName(note));
  director.On("Close", [note, large] {
    if (scene::Get(large).input) common_impl::NoteScaleClose({note}, {large});
  });
}

}  // namespace

void Bind(Director& director, const Pickup& row) {
  const std::string thing = After(row.event);
  const std::string item = "inv_" + (row.item.empty() ? thing : row.item);
  const std::string pressed = row.pressed.empty() ? director.Named("spr", thing) : row.pressed;
  if (director.place().again) return scene::Delete(pressed);  // the story has it
  const std::string from = row.from.empty() ? pressed : row.from;
  const std::string picture = director.Picture(row.picture);
  const Step gain = [=](Director&) { interface::InventoryItemAdd(item, from, picture); };
  const Step calm = [sparkle = director.Named("gfx", thing), note = row.note](Director&) {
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
  const Fn take = [&director, deed, note = row.note] {
    if (!note.empty()) common_impl::NoteScaleClose({note}, {""});  // the large one is taken
    director.Perform(deed);
  };
  if (!row.note.empty()) ReadFirst(director, row.note, pressed);
  director.Need(Mention::Object, {item, from});
  director.On("Open", [pressed, item] {
    if (scene::Exists(pressed)) scene::Expect(item);  // it turns into that as soon as it is taken
  });
  director.OnPress(pressed, take, CURSOR_GET);
  director.Starts(row.event, take);
  director.Remember(deed);

  director.Hint(row.event,
                {.type = HintType::Get, .get_obj = row.note.empty() ? pressed : row.note});
}

void Bind(Director& director, const Use& row) {
  const std::string item = "inv_" + (row.item.empty() ? After(row.event) : row.item);
  const std::string place = director.Named("obj", row.event);
  const Deed deed = {.event = row.event,
                     .bar = (row.keeps_item ? Steps{} : Steps{Lose(item.substr(4))}) + row.anywhere,
                     .start = Clear(place, row.feedback) + row.start,
                     .sounds = Effect(row.sound.value_or(director.place().chapter + "/sfx/aud_" +
                                                         row.event + "_" + director.place().owner)),
                     .play = row.play,
                     .scene = row.scene,
                     .then = row.then};
  director.OnPress(
      place, [&director, row] { director.Answer(row.event, row.feedback); }, CURSOR_USE);
  director.OnWrongDrop(place, row.event, row.feedback);
  if (director.place().kind == Place::InZone)
    director.OnDrop(item, director.place().gate, Done(row.needs),
                    [gate = director.place().gate] { Fn(scene::Get(gate).press)(); });
  director.OnDrop(item, place, Done(row.needs), [&director, deed] { director.Perform(deed); });
  director.OnEarlyDrop(item, place);
  director.Remember(deed);
  director.Need(row.event, row.feedback);
  director.Hint(row.event, {.type = HintType::Use, .inv_obj = item, .use_place = place});
}

void Bind(Director& director, const WrongUse& row) {
  director.OnDrop("inv_" + row.item, row.place, {},
                  [&director, then = row.then] { director.Run(then); });
  director.Need(row.then);
}

void Bind(Director& director, const Click& row) {
  const std::string pressed = row.pressed.empty() ? director.Named("obj", row.event) : row.pressed;
  const std::string sound = row.sound.value_or(director.place().chapter + "/sfx/aud_" + row.event);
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
  const Fn click = [&director, deed] { director.Perform(deed); };
  director.OnPress(pressed, [&director, row, click] {
    if (Done(row.needs)())
      click();
    else
      director.Answer(row.event, row.feedback);
  });
  director.Starts(row.event, click);
  director.Remember(deed);
  director.Need(Mention::Event, row.needs);
  if (!row.needs.empty()) director.Need(row.event, row.feedback);
  director.Need(Mention::Remark, row.remark);
  director.Hint(row.event,
                {.type = HintType::Click, .use_place = row.hint.empty() ? pressed : row.hint});
}

void Bind(Director& director, const Together& row) {
  script().together.emplace_back(&director, row);
  for (const std::string& event : row.events)
    director.Recall(
        event,
        [&director, row] {
          if (!Done(row.events)()) return;
          director.Settle(row.play);
          director.Run(row.scene);
        },
        director.place().scope);
  director.Need(Mention::Event, row.events);
  director.Need(row.play);
  director.Need(row.scene);
  director.Need(row.then);
}

void Bind(Director& director, const CutScene& row) {
  const std::string sounds = director.place().chapter + "/sfx/aud_" + row.event;
  const std::string voices = director.place().chapter + "/voc/aud_" + row.event + "_voc";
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
                     .locks = row.locks,
                     .anywhere = row.anywhere,
                     .scene = row.scene,
                     .then = row.then};

  Fn see = [&director, deed] { director.Perform(deed); };
  if (film)
    see = [&director, deed, begin, voice, sound, video = row.video, before = row.before] {
      if (!director.Begin(deed)) return;
      director.Run(before);
      common_impl::PlayDialogVideo(video, [&director, deed, voice, sound](bool skipped) {
        if (skipped) {
          common::StopAudio("voc", voice, 0.2);
          common::StopAudio("sfx", sound, 0.2);
        }
        director.Complete(deed);
      });
      begin();
    };

  director.Starts(row.event, see);
  director.Follows(row.event, row.follows, see);
  director.Remember(deed);

  if (!row.pressed.empty()) director.OnPress(row.pressed, see);
  const std::string hint = row.hint.empty() ? row.pressed : row.hint;
  if (hint.starts_with("obj_portrait_"))  // an agent to call
    director.Hint(row.event, {.type = HintType::Click,
                              .zz = "int_portrait",
                              .zz_gate = "obj_int_button_portrait",
                              .use_place = hint});
  else if (!hint.empty())
    director.Hint(row.event, {.type = HintType::Click, .use_place = hint});
  director.Need(Mention::Object, row.video);
  director.Need(row.before);
  director.Need(Mention::Remark, row.remark);
}

CutScene SkullAppears(const std::string& event, const Names& follows, const Steps& then) {
  return {.event = event,
          .follows = follows,
          .sound = "level1/sfx/aud_richardskull_flare",
          .anywhere = {SkullWaits(true)},
          .then = Steps{ShowSkull()} + then};
}

}  // namespace story

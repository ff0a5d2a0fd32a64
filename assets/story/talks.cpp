// Talks: the rules layer shows the lines; here is what the speakers do meanwhile.
#include "assets/rules/dialogues.h"
#include "assets/rules/hints.h"
#include "assets/rules/item_zoom.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/lock.h"
#include "assets/story/script.h"

namespace story {
namespace {

void Gesticulate(Director& director, const Gesture& gesture) {
  if (gesture.object.empty()) return;
  scene::Set(gesture.instead_of, {.alpha = 0});
  const Fn end = [gesture] {
    if (gesture.leaves.empty()) return;
    scene::Set(gesture.leaves, {.active = true, .visible = true, .alpha = 1, .frame = 0});
    scene::Set(gesture.object, {.alpha = 0});
  };
  director.Play({{.object = gesture.object, .tag = gesture.tag}},
                gesture.locks ? common::Locked(end) : end);
}

// The words make room for the picture of the speaker, where there is one. It stays until another
// comes.
void ShowIcon(const std::string& icon) {
  scene::Set("spr_int_dialog_character_icon", {.res = icon});
  scene::Set("obj_int_dialog_character", {.x = icon.empty() ? 0 : 56});
}

// The text with the name of the one who speaks: "james_portret" and the talk
// "greenhouseext_jamesext_1" are both James.
std::string NameOf(const std::string& talk, const std::vector<Line>& lines, size_t number) {
  std::string who = common::GetObjectName(talk);
  for (size_t line = 0; line < number; ++line)
    if (const std::string& icon = lines[line].icon; !icon.empty())
      who = icon.substr(icon.rfind('/') + 1);
  who = who.substr(0, who.find('_'));
  if (who.ends_with("ext")) who.resize(who.size() - 3);
  return "str_speaker_" + who;
}

// Each line has a video of the speaker's lips, in place of the one before.
std::string VideoOf(const std::string& talk, const std::vector<Line>& lines, size_t number) {
  return lines[number - 1].video.value_or("vid_" + talk + "_" + std::to_string(number) + "_voc");
}

Fn Speak(Director& director, const std::string& talk, const std::vector<Line>& lines,
         size_t number) {
  return [&director, line = lines[number - 1], now = VideoOf(talk, lines, number),
          name = NameOf(talk, lines, number),
          before = number > 1 ? VideoOf(talk, lines, number - 1) : ""] {
    if (line.otherwise.test && line.otherwise()) common_impl::SayOtherwise();
    scene::Set("txt_int_dialog_character_name", {.text = name});
    if (!line.icon.empty()) ShowIcon(line.icon);
    scene::Set(before, {.visible = false, .alpha = 0});
    scene::Set(now, {.active = true, .visible = true, .alpha = 1});
    video::Play(now);
    Gesticulate(director, line.gesture);
  };
}

// The skull has something to say here. A press that finds nothing to say answers false.
void OnSkullClick(Director& director, const Talk& row, const Fn& begin) {
  modules::Op& click = director.hooks.ops["SkullClick"];
  click = [row, begin, before = click](const Value& none) -> Value {
    if (before && before(none) == true) return true;
    if (IsDone(row.event) || !IsDone(row.skull)) return false;
    common_impl::HideDeployInv();
    common::CloseSubRoomAll();
    begin();
    return true;
  };
  common_impl::hint()[row.event] = {.type = common_impl::HintType::Click,
                                    .room = director.place().room,
                                    .zz = "int_button_skull",
                                    .zz_gate = "obj_int_inventory_skull",
                                    .use_place = "int_button_skull"};
}

}  // namespace

void Bind(Director& director, const Talk& row) {
  const std::string talk = common::GetObjectName(row.event);
  // A call from an item's view cannot be made again, so it counts even if the game ends meanwhile.
  const bool call = director.place().kind == Place::InView;
  const Deed deed = {
      .event = row.event,
      .counts_at_once = call,
      .anywhere = (row.skull.empty() ? Steps{} : Steps{SkullWaits(false)}) + row.anywhere,
      .scene = row.scene,
      .then = row.then};

  std::vector<Fn> lines;
  for (size_t number = 1; number <= row.lines.size(); ++number)
    lines.push_back(Speak(director, talk, row.lines, number));

  const Fn begin = [&director, deed, talk, lines, fades = row.fades] {
    if (!director.Begin(deed)) return;
    script().talk_line = [lines](size_t number) {
      if (number <= lines.size()) lines[number - 1]();
    };
    common_impl::DialogCharacterStart(
        talk, static_cast<int>(lines.size()) + 1,
        [&director, deed] {
          ShowIcon("");
          director.Complete(deed);
        },
        fades);
  };
  for (const std::string& object : row.pressed) director.OnPress(object, begin, CURSOR_DIALOG);
  director.Starts(row.event, begin);
  director.Follows(row.event, row.follows, begin);
  director.Remember(deed);
  director.Need(Mention::Event, row.skull);
  director.Need(Mention::Object, row.fades);
  for (size_t number = 1; number <= row.lines.size(); ++number) {
    const auto& [icon, video, gesture, otherwise] = row.lines[number - 1];
    const std::string text = "str_" + talk + "_" + std::to_string(number);
    director.Need(Mention::Text, text);
    if (otherwise.test) director.Need(Mention::Text, text + "_otherwise");
    director.Need(otherwise);
    director.Need(Mention::Text, NameOf(talk, row.lines, number));
    director.Need(Mention::Object,
                  {VideoOf(talk, row.lines, number), gesture.instead_of, gesture.leaves});
    director.Need(Action{{.object = gesture.object, .tag = gesture.tag}});
  }

  if (!row.skull.empty()) return OnSkullClick(director, row, begin);
  const std::string marked =
      row.hint.empty() && !row.pressed.empty() ? row.pressed.front() : row.hint;
  if (!marked.empty())
    director.Hint(row.event, {.type = common_impl::HintType::Click, .use_place = marked});
}

}  // namespace story

// Rows for what lies about: collectibles, pictures to look at, and presses that change no story.
#include "assets/rules/collectibles.h"
#include "assets/rules/found.h"
#include "assets/rules/notes.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/story/script.h"

namespace story {

void Bind(Director& director, const Collectible& row) {
  const std::string event = "get_collect_item_" + std::to_string(row.number);
  director.OnPress(
      director.Named("obj", "collect_item"),
      [number = row.number] { common_impl::GetCollectItem(number); }, CURSOR_GET);
  common::AddSubscriber(
      event, [group = director.Named("obj", "collect")] { scene::Delete(group); },
      director.place().scope);
  director.On("PreOpen", common_impl::CollectItemMorphing);
  director.Need(Mention::Event, event);
}

void Bind(Director& director, const MorphItem& row) {
  const std::string event = "get_collect_morph_item_" + std::to_string(row.number);
  director.OnPress(
      director.Named("spr", "collect_morph_item"), [event] { common_impl::GetMorphItem(event); },
      CURSOR_GET);
  common::AddSubscriber(
      event, [group = director.Named("obj", "morph")] { scene::Delete(group); },
      director.place().scope);
  director.On("PreOpen", common_impl::MorphItemMorphing);
  director.Need(Mention::Event, event);
}

void Bind(Director& director, const PuzzlePiece& row) {
  const std::string name = "collect2_item_" + std::to_string(row.number);
  const std::string event = "get_" + name;
  const std::string piece = row.pressed.empty() ? director.Named("spr", name) : row.pressed;
  director.OnPress(
      piece,
      [event, piece, place = director.place().object] {
        common_impl::PlayEffectHO(piece, [event] { common::CallEventHandler(event); });
        common_impl::GetCollect2Done(event);
        modules::Call(place, "PieceTaken");
      },
      CURSOR_GET);
  common::AddSubscriber(
      event,
      [&director, piece, scene = row.scene] {
        scene::Delete(piece);
        director.Run(scene);
      },
      director.place().scope);
  director.Need(row.scene);
}

void Bind(Director& director, const Note& row) {
  const std::string big = row.picture + "_big";
  const Fn turn = [row, big] {
    common_impl::NoteScale(row.picture, big, false, false, {row.opens, row.closes});
  };
  director.OnPress(row.picture, turn, CURSOR_LOUPE);
  director.OnPress(big, [&director, turn, then = row.then] {
    turn();
    director.Run(then);
  });
  director.On("Close", [small = row.picture, big] {
    if (scene::Get(big).input) common_impl::NoteScaleClose({small}, {big});
  });
  director.Need(Mention::Remark, "bbt_" + common::GetObjectName(row.picture));
  director.Need(row.then);
}

// Other rows may have bound the object already: they answer when this one has nothing to say.
void Bind(Director& director, const Press& row) {
  const Fn otherwise = scene::Get(row.object).press;
  const std::string own = director.Named("obj", "");
  const std::string what = row.object.starts_with(own) ? row.object.substr(own.size()) : "";
  const Feedback& feedback = row.feedback;
  const bool answers = !feedback.object.empty() || feedback.remark || feedback.sound;
  const Fn answer = [&director, row, what, answers, otherwise] {
    if (!row.when()) {
      if (const Fn before = otherwise) before();
      return;
    }
    if (answers) director.Answer(what, row.feedback);
    director.Run(row.then);
  };
  if (otherwise)
    scene::Set(row.object, {.press = answer});
  else
    director.OnPress(row.object, answer);
  if (!row.after.empty())
    Bind(director, Together{.events = row.after, .scene = {Enable(row.object)}});
  director.Need(row.when);
  if (answers) director.Need(what, feedback);
  director.Need(row.then);
}

}  // namespace story

// Rows for what lies about: collectibles, pictures to look at, and presses that change no story.
#include "assets/levels/common/rules/collectibles.h"
#include "assets/levels/common/rules/found.h"
#include "assets/levels/common/rules/notes.h"
#include "assets/levels/common/script.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"

namespace story {

void Bind(Stage& stage, const Collectible& row) {
  const std::string event = "get_collect_item_" + std::to_string(row.number);
  stage.OnPress(
      stage.Named("obj", "collect_item"),
      [number = row.number] { common_impl::GetCollectItem(number); }, CURSOR_GET);
  common::AddSubscriber(
      event, [group = stage.Named("obj", "collect")] { scene::Delete(group); },
      stage.place().scope);
  stage.On("PreOpen", common_impl::CollectItemMorphing);
  stage.Need(Mention::Event, event);
}

void Bind(Stage& stage, const MorphItem& row) {
  const std::string event = "get_collect_morph_item_" + std::to_string(row.number);
  stage.OnPress(
      stage.Named("spr", "collect_morph_item"), [event] { common_impl::GetMorphItem(event); },
      CURSOR_GET);
  common::AddSubscriber(
      event, [group = stage.Named("obj", "morph")] { scene::Delete(group); }, stage.place().scope);
  stage.On("PreOpen", common_impl::MorphItemMorphing);
  stage.Need(Mention::Event, event);
}

void Bind(Stage& stage, const PuzzlePiece& row) {
  const std::string name = "collect2_item_" + std::to_string(row.number);
  const std::string event = "get_" + name;
  const std::string piece = row.pressed.empty() ? stage.Named("spr", name) : row.pressed;
  stage.OnPress(
      piece,
      [event, piece] {
        common_impl::PlayEffectHO(piece, [event] { common::CallEventHandler(event); });
        common_impl::GetCollect2Done(event);
      },
      CURSOR_GET);
  common::AddSubscriber(
      event,
      [&stage, piece, scene = row.scene] {
        scene::Delete(piece);
        stage.Run(scene);
      },
      stage.place().scope);
  stage.Need(row.scene);
}

void Bind(Stage& stage, const Note& row) {
  const std::string big = row.picture + "_big";
  const Fn turn = [row, big] {
    common_impl::NoteScale(row.picture, big, false, false, {row.opens, row.closes});
  };
  const Fn open = [&stage, turn, then = row.then] {
    turn();
    stage.Run(then);
  };
  stage.OnPress(row.picture, open, CURSOR_LOUPE);
  stage.OnPress(big, turn);
  stage.On("Close", [small = row.picture, big] {
    if (scene::Get(big).input) common_impl::NoteScaleClose({small}, {big});
  });
  stage.Need(Mention::Remark, "bbt_" + common::GetObjectName(row.picture));
  stage.Need(row.then);
}

// Other rows may have bound the object already: they answer when this one has nothing to say.
void Bind(Stage& stage, const Press& row) {
  const Fn otherwise = scene::Get(row.object).press;
  const std::string own = stage.Named("obj", "");
  const std::string what = row.object.starts_with(own) ? row.object.substr(own.size()) : "";
  const Fn answer = [&stage, row, what, otherwise] {
    if (!row.when()) {
      if (const Fn before = otherwise) before();
      return;
    }
    if (!row.feedback.object.empty()) stage.Answer(what, row.feedback);
    stage.Run(row.then);
  };
  if (otherwise)
    scene::Set(row.object, {.press = answer});
  else
    stage.OnPress(row.object, answer);
  stage.Need(row.when);
  if (!row.feedback.object.empty()) stage.Need(what, row.feedback);
  stage.Need(row.then);
}

}  // namespace story

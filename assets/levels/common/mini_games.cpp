// Puzzles that fill a room of their own.
#include "assets/levels/common/rules/items.h"
#include "assets/levels/common/script.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"

namespace story {
namespace {

void SetUp(Stage& stage, const MiniGame& game) {
  const Place& place = stage.place();
  common::game().exit_rooms[place.object] = place.room;
  if (!place.again) stage.Need(Mention::Room, place.room), stage.Need(Mention::Object, place.gate);
  const bool other = place.again && !game.ambience_again.empty();
  const Names& ambience = other ? game.ambience_again : game.ambience;
  if (!ambience.empty()) stage.On("PreOpen", [&ambience] { common::EnvPlay(ambience, 0.5); });
  if (game.dragged) {
    stage.On("PreOpen", [] { input::DragMode(0); });
    stage.On("PreClose", [] { input::DragMode(1); });
  }
  stage.SetUp(game.here, game.hooks);
  if (place.again) return;
  // Where nothing is left to do or to tell, the player goes back to the room.
  const auto* const puzzle = game.here.size() == 1 ? std::get_if<Puzzle>(&game.here[0]) : nullptr;
  if (puzzle && puzzle->then.empty())
    Bind(stage, Together{.events = {puzzle->event}, .then = {GoTo(place.room)}});
  if (game.keeps_gate) {
    Names& events = script().gates[place.gate];
    for (const Row& row : game.here)
      if (const std::string event = EventOf(row); !event.empty()) events.push_back(event);
  } else {
    stage.Elsewhere("win_" + game.word, {Delete(place.gate)}, place.room);
  }
  common::AddSubscriber(
      "update_game_mode_" + game.word,
      [object = place.object] { common_impl::TurnChildGfx({object}, object, AreaSparkle()); },
      place.object);
}

}  // namespace

void Offer(const MiniGame& game, const std::string& chapter) {
  Place place = OwnPlace(Place::InGame, game.word, chapter);
  place.room = "rm_" + game.room;
  if (!game.no_gate) place.gate = "gmg_" + game.room + "_" + game.word;
  Offer(place, [&game](Stage& stage) { SetUp(stage, game); });
}

void OfferAgain(const MiniGame& game, const std::string& chapter) {
  Place place = OwnPlace(Place::InGame, game.word, chapter);
  place.room = "rm_" + game.room;
  OfferAgain(place, [&game](Stage& stage) { SetUp(stage, game); });
}

}  // namespace story

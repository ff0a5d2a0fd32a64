// Puzzles that fill a room of their own.
#include "assets/rules/items.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/story/script.h"

namespace story {
namespace {

void SetUp(Director& director, const MiniGame& game) {
  const Place& place = director.place();
  common::game().exit_rooms[place.object] = place.room;
  if (!place.again)
    director.Need(Mention::Room, place.room), director.Need(Mention::Object, place.gate);
  const bool other = place.again && !game.ambience_again.empty();
  const Names& ambience = other ? game.ambience_again : game.ambience;
  if (!ambience.empty()) director.On("PreOpen", [&ambience] { common::EnvPlay(ambience, 0.5); });
  if (game.dragged) {
    director.On("PreOpen", [] { input::DragMode(0); });
    director.On("PreClose", [] { input::DragMode(1); });
  }
  director.SetUp(game.here, game.hooks);
  if (place.again) return;
  // Where nothing is left to do or to tell, the player goes back to the room.
  const auto* const puzzle = game.here.size() == 1 ? std::get_if<Puzzle>(&game.here[0]) : nullptr;
  if (puzzle && puzzle->then.empty())
    Bind(director, Together{.events = {puzzle->event}, .then = {GoTo(place.room)}});
  if (!game.keeps_gate) director.Elsewhere("win_" + game.word, {Delete(place.gate)}, place.room);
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
  Offer(place, [&game](Director& director) { SetUp(director, game); });
}

void OfferAgain(const MiniGame& game, const std::string& chapter) {
  Place place = OwnPlace(Place::InGame, game.word, chapter);
  place.room = "rm_" + game.room;
  OfferAgain(place, [&game](Director& director) { SetUp(director, game); });
}

}  // namespace story

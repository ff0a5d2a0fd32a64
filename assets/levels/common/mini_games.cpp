// Puzzles that fill a room of their own.
#include "assets/levels/common/common_impl.h"
#include "assets/levels/common/script.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

namespace story {
namespace {

Place PlaceOf(const MiniGame& game) {
  const std::string object = "mg_" + game.word;
  return {.kind = Place::InGame,
          .word = game.word,
          .object = object,
          .scope = object,
          .room = "rm_" + game.room,
          .gate = "gmg_" + game.room + "_" + game.word,
          .chapter = game.chapter,
          .owner = game.word,
          .folder = "assets/levels/" + game.chapter + "/" + object + "/"};
}

class GameModule : public modules::Module {
 public:
  explicit GameModule(const MiniGame& game) : game_(game), stage_(PlaceOf(game), *this, *this) {
    ops["Init"] = [this] { Init(); };
    ops["Load"] = [this] { Complain(stage_.place().object, stage_.Missing()); };
  }

 private:
  void Init() {
    const Place& place = stage_.place();
    interface::DeployPreviousLoc(place.object, place.room);
    if (!game_.ambience.empty())
      stage_.On("PreOpen", [this] { common_impl::EnvPlay(game_.ambience, 0.5); });
    if (game_.dragged) {
      stage_.On("PreOpen", [] { input::DragMode(0); });
      stage_.On("PreClose", [] { input::DragMode(1); });
    }
    stage_.SetUp(game_.here, game_.hooks);
    if (!game_.keeps_gate) stage_.Elsewhere("win_" + game_.word, {Delete(place.gate)}, place.room);
    common::AddSubscriber(
        "update_game_mode_" + game_.word,
        [object = place.object] { common_impl::TurnChildGfx({object}, object, AreaSparkle()); },
        place.object);
  }

  const MiniGame& game_;
  Stage stage_;
};

}  // namespace

void Offer(const MiniGame& game) {
  const std::string name = "mg_" + game.word;
  modules::Offer("assets/levels/" + game.chapter + "/" + name + "/mod_" + game.word, name,
                 [&game] { return std::make_unique<GameModule>(game); });
}

}  // namespace story

#pragma once
#include "assets/levels/menu/buttons.h"
#include "assets/rules/galleries.h"
#include "assets/rules/port.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/lock.h"

namespace menu {

using namespace platform;

// A room that shows what the player has found or earned. It is opened from the extras or from
// inside a game, and leads back there.
//
// Another player may have been here before: each opening begins with an empty room.
class Gallery : public modules::Module {
 public:
  explicit Gallery(const std::string& word) : word_(word) {
    ops["Init"] = [this] { Init(); };
    ops["PreOpen"] = [this] { PreOpen(); };
    ops["PreClose"] = [] { port::ShowBottomBar(true); };
    ops["Close"] = [] { Close(); };
    ops["Hide"] = [] { Leave(); };
  }

 protected:
  virtual void Init() { OnPress("btn_exit", Leave, "spr_" + word_ + "_btn_exit_focus"); }

  virtual void PreOpen() {
    common::PlayAudio("mus_env", kMusic, true);
    port::ShowBottomBar(false);
  }

  void OnPress(const std::string& button, const Fn& press, const std::string& light) const {
    interface::Button("obj_" + word_ + "_" + button, press, Light(light));
  }

  // A card comes up from its place to the middle of the stage, large, or goes back there. All
  // behind it is dark meanwhile.
  void TakeUp(const std::string& large, const std::string& card, bool up, const Fn& end) const {
    const std::string board = scene::Parent(large);
    const Point home = scene::Position(card, board), stage = scene::Position(board);
    const Point middle = {512 - stage.x, 384 - stage.y};
    const Point from = up ? home : middle, to = up ? middle : home;
    const double size = up ? 0 : 1;
    constexpr double kSeconds = 0.3, kDark = 0.75;
    anim::Run(Shade(), anim::Alpha, {{0, 0, up ? 0 : kDark}, {kSeconds, 0, up ? kDark : 0}});
    scene::Set(large, {.visible = true});
    anim::Run(large, anim::Scale, {{0, 3, size}, {kSeconds, 3, 1 - size}});
    anim::Run(large, anim::Place, {{0, 3, from.x, from.y}, {kSeconds, 3, to.x, to.y}},
              common::Locked(end));
  }

  // As if it had never been taken up.
  void PutAway(const std::string& large) const {
    for (const anim::Property moved : {anim::Place, anim::Scale}) anim::Stop(large, moved);
    scene::Set(large, {.visible = false, .input = false});
    anim::Stop(Shade(), anim::Alpha);
    scene::Set(Shade(), {.alpha = 0});
  }

  static void Leave() {
    const std::string game = common::GetCurrentRoom();
    common::GotoRoom(game.empty() ? "rm_extra" : game);
  }

  const std::string word_;

 private:
  std::string Shade() const { return "spr_" + word_ + "_shade"; }

  static constexpr char kMusic[] = "mus_env/aud_ho_mus_env";

  static void Close() {
    common::StopAudio("mus_env", kMusic, 0.2);
    if (common::GetCurrentRoom().empty()) return;
    common_impl::ExitRmWithoutInterface();
    common::PlayMusEnv();
  }
};

}  // namespace menu

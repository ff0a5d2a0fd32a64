/*
 * Lays out small cards for the keepsakes found and lets one at a time be looked at large. PreOpen
 * rebuilds the wall from the global profile and fades in what is new, while Move carries a card up
 * or down through the TakeUp of the gallery. All large cards share one holder, so only the one in
 * use may have an alpha above 0, and taken_up_ tells the press on it which card has to go back.
 */
#include "assets/levels/menu/gallery.h"
#include "assets/rules/collectibles.h"
#include "assets/rules/cursors.h"
#include "assets/shared/lock.h"

namespace menu {
namespace {

constexpr char kLarge[] = "hub_collectibles";  // holds all cards once more, large

std::string SmallCard(int number) {
  return "spr_collectibles_item_" + std::to_string(number) + "_1";
}
std::string LargeCard(int number) { return SmallCard(number) + "_big"; }

// A card for each keepsake that was found. A press takes one up to look at it.
class Collectibles : public Gallery {
 public:
  Collectibles() : Gallery("collectibles") {}

 private:
  void Init() override {
    Gallery::Init();
    OnPress("btn_close", Leave, "anm_collectibles_btn_close_focus");
    for (int number = 1; number <= common_impl::kCollectibles; ++number)
      scene::Set(SmallCard(number), {.press = [this, number] { Move(number, true); }});
    // The number is read when the press comes, not here, so this one handler serves whichever card
    // Move took up last.
    scene::Set("obj_collectibles_card", {.press = [this] { Move(taken_up_, false); },
                                         .enter = [] { common_impl::SetCursor(CURSOR_DOWN); },
                                         .leave = [] { common_impl::SetCursor(CURSOR_DEFAULT); }});
  }

  void PreOpen() override {
    Gallery::PreOpen();
    PutAway(kLarge);
    for (int number = 1; number <= common_impl::kCollectibles; ++number) {
      const std::string event = "get_collect_item_" + std::to_string(number);
      Value& entry = profiles::profile_global()["collectibles"]["item"][event];
      const bool found = entry["done"] == true, seen = entry["show"] == true;
      anim::Stop(SmallCard(number), anim::Alpha);
      scene::Set(SmallCard(number), {.input = found && seen, .alpha = found && seen});
      scene::Set("txt_collectibles_place_" + std::to_string(number), {.text = found ? " " : "?"});
      scene::Set(LargeCard(number), {.alpha = 0});
      if (found && !seen) {
        // Booked before the fade and not after it: a visit that ends early still counts, and the
        // next PreOpen shows the card at once, with its input on.
        entry["show"] = true;
        Reveal(SmallCard(number));
      }
    }
  }

  static void Reveal(const std::string& card) {
    // The card takes no press until it is fully there; PreOpen has left its input off.
    anim::Run(card, anim::Alpha, {{0, 0, 0}, {0.6, 0, 1}},
              common::Locked([card] { scene::Set(card, {.input = true}); }));
  }

  void Move(int number, bool up) {
    taken_up_ = number;
    scene::Set(LargeCard(number), {.alpha = 1});
    scene::Set(kLarge, {.input = true});
    // The small card does the opposite of the large one. Going up, seen is 1 and it fades from 1
    // to 0; going down, from 0 to 1.
    const double seen = up;
    anim::Run(SmallCard(number), anim::Alpha, {{0, 3, seen}, {0.3, 3, 1 - seen}});
    TakeUp(kLarge, SmallCard(number), up, [number, up] {
      scene::Set(SmallCard(number), {.input = !up});
      // After the way up the holder must stay visible and pressable, as a press on it is what
      // brings the card back. Only the way down clears it and the large card inside.
      if (up) return;
      scene::Set(kLarge, {.visible = false, .input = false});
      scene::Set(LargeCard(number), {.alpha = 0});
    });
  }

  int taken_up_ = 0;
};

}  // namespace

std::unique_ptr<modules::Module> rm_collectibles() { return std::make_unique<Collectibles>(); }

}  // namespace menu

// A look at the next case, and what the player thinks of this one. Three cards stand at the left.
// One at a time comes to the middle, where arrows bring the others; a press sends it home again.
#include "assets/levels/menu/buttons.h"
#include "assets/rules/port.h"
#include "assets/shared/common.h"

namespace menu {
namespace {

using namespace platform;

constexpr char kDark[] = "spr_sequel_screen_black";
constexpr char kArrows[] = "obj_sequel_btn_screen_hub";
constexpr char kDots[] = "spr_sequel_circles";
constexpr char kMarker[] = "spr_sequel_circle";

// How a card stands.
struct Stand {
  double x = 0, y = 0, z = 0, angle = 0, scale = 0.3;
};
constexpr Stand kMiddle = {512, 384, 11, 0, 1};
constexpr Stand kHomes[] = {{230, 640, 3}, {230, 400, 2}, {230, 160, 1}};
constexpr double kMarkers[] = {-48, 0, 47};
constexpr int kCards = 3;

std::string Card(int number) { return "spr_sequel_screen_" + std::to_string(number); }

void Move(const std::string& card, const Stand& from, const Stand& to) {
  anim::Run(card, anim::Place, {{0, 3, from.x, from.y}, {0.3, 3, to.x, to.y}});
  anim::Run(card, anim::Angle, {{0, 3, from.angle}, {0.3, 3, to.angle}});
  anim::Run(card, anim::Scale, {{0, 3, from.scale}, {0.3, 3, to.scale}});
  anim::Run(card, anim::Z, {{0, 0, from.z}, {0.1, 0, to.z}});
}

class Sequel : public modules::Module {
 public:
  Sequel() {
    ops["Init"] = Init;
    ops["ScreenDown"] = [this](int number) { ScreenDown(number ? number : current_); };
    ops["ArrowDown"] = [this](int step) { ArrowDown(step); };
    ops["BackDown"] = [] { LeaveFor(""); };
    ops["SequelDown"] = [] { LeaveFor("rate"); };
    ops["SequelFeedbackDown"] = [] { LeaveFor("feedback"); };
  }

 private:
  static void Init() {
    scene::Set("txt_sequel_text", {.param0 = strings::Get("window_title_ce")});
    scene::Set("txt_sequel_sneakpeak", {.alpha = 0});
    Offer("btn_sequel_rate", phone::HasPage("rate"));
    Offer("btn_sequel_feedback", phone::HasPage("feedback"));
    for (const char* button : {"btn_sequel_left", "btn_sequel_right", "btn_sequel_back",
                               "btn_sequel_rate", "btn_sequel_feedback"})
      interface::Hover(button);
    for (int card = 1; card <= kCards; ++card) interface::Hover(Card(card));
  }

  // The page opens in the browser; the main menu is there when the player comes back.
  static void LeaveFor(const std::string& page) {
    common::button_click_sound();
    if (!page.empty()) common::ShowPage(page);
    common::GotoRoom("rm_menu");
  }

  void ScreenDown(int number) {
    if (sliding_ || number == 0) return;
    common::button_click_sound();
    port::TapDown(0.7);
    sliding_ = true;
    const std::string card = Card(number);
    const scene::State now = scene::Get(card);
    const bool comes = now.scale_x != 1;
    if (comes) {
      current_ = number;
      home_ = {now.x, now.y, now.z, now.angle};
      scene::Set(kMarker, {.x = kMarkers[number - 1]});
      anim::Run(kArrows, anim::Alpha, {{0, 0, 0}, {0.1, 0, 0}, {0.4, 0, 1}});
    }
    scene::Set(kDark, {.input = comes});
    scene::Set(kArrows, {.active = comes, .visible = comes, .input = comes});
    anim::Run(kDark, anim::Alpha, {{0, 0, comes ? 0 : 0.6}, {0.2, 0, comes ? 0.6 : 0}});
    comes ? Move(card, home_, kMiddle) : Move(card, kMiddle, home_);
    anim::Run(kDots, anim::Alpha, {{0, 0, comes ? 0. : 1.}, {0.3, 0, comes ? 1. : 0.}},
              [this] { sliding_ = false; });
  }

  void ArrowDown(int way) {
    if (sliding_) return;
    common::button_click_sound();
    port::TapDown(1.3);
    sliding_ = true;
    SendAway(Card(current_), way);
    const double marked = kMarkers[current_ - 1];
    current_ = (current_ - 1 + way + kCards) % kCards + 1;
    home_ = kHomes[current_ - 1];
    anim::Run(kMarker, anim::X,
              {{0, 0, marked}, {0.3, 0, marked}, {0.3, 0, kMarkers[current_ - 1]}});
    anim::Run(kMarker, anim::Alpha, {{0, 3, 1}, {0.3, 3, 0}, {1, 3, 1}});
    anim::Run(kArrows, anim::Alpha, {{0, 0, 1}, {0.3, 0, 0}, {1, 0, 0}, {1.3, 0, 1}});
    BringIn(Card(current_));
  }

  // Out at the side, then home unseen.
  void SendAway(const std::string& card, int way) const {
    anim::Run(card, anim::Place,
              {{0, 3, kMiddle.x, kMiddle.y},
               {1, 3, kMiddle.x + 1100 * way, kMiddle.y},
               {1, 3, home_.x, home_.y}});
    anim::Run(card, anim::Z, {{0, 0, kMiddle.z}, {0.8, 0, kMiddle.z}, {0.9, 0, home_.z}});
    anim::Run(card, anim::Angle, {{0, 3, 0}, {1, 3, home_.angle}});
    anim::Run(card, anim::Scale, {{0, 3, 1}, {1, 3, home_.scale}});
  }

  void BringIn(const std::string& card) {
    scene::Set(card, {.z = kMiddle.z, .angle = 0});
    anim::Run(card, anim::Place, {{0, 3, home_.x, home_.y}, {0.3, 3, kMiddle.x, kMiddle.y}});
    anim::Run(card, anim::Scale, {{0, 3, 0.4}, {1.3, 3, 1}}, [this] { sliding_ = false; });
  }

  int current_ = 0;  // the card that came to the middle last; 0: none yet
  Stand home_;       // where it goes back to
  bool sliding_ = false;
};

}  // namespace

std::unique_ptr<modules::Module> rm_sequel() { return std::make_unique<Sequel>(); }

}  // namespace menu

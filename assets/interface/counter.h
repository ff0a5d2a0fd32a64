#pragma once
#include "assets/interface/drawer.h"
#include "assets/rules/galleries.h"
#include "assets/shared/interface/widgets.h"

namespace interface {

// How many things of one kind were found. It comes out alone for a while when there is one more,
// and then the tab of all counters makes way for it; or it comes and goes with that tab. Alone it
// is small and stands under the portraits, where it covers neither them nor a close-up. Each kind
// has a row of its own, so two finds soon after one another show both.
class Counter : public Drawer {
 public:
  Counter(const std::string& x, const std::string& number)
      : Drawer(x,
               {.depth = 18, .makes_way = Occasion::Film, .tall_phone = Placement::SqueezedAndCut},
               1, 351),
        numbers_({number, "txt_int_" + x + "_alone_count"}) {}

  virtual void Show(int found, bool with_all) {
    scene::SetAll(numbers_, {.param0 = std::to_string(found)});
    scene::Set(slider_, {.y = with_all ? home_y_ : home_y_ - kHigher});
    scene::Set(slider_ + "_row", {.visible = with_all});
    scene::Set(slider_ + "_alone", {.visible = !with_all});
    Widget::Show([this, with_all] {
      if (!with_all) timer::Run(countdown_, kStay, [this] { Hide(); });
    });
  }

  virtual void Hide() {
    Widget::Hide([] {
      if (!BtnAllCollectiblesGetState().show) BtnAllCollectiblesShow();
    });
  }

 private:
  static constexpr double kHigher = 263;

  const Names numbers_;  // the texts that show it
};

// A press on it opens the gallery of its kind.
class GalleryCounter : public Counter {
 public:
  explicit GalleryCounter(const std::string& kind)
      : Counter("button_" + kind, "txt_int_button_" + kind + "_button_count"),
        gallery_("rm_" + kind) {}

  void Init(double z) override {
    Drawer::Init(z);
    const auto press = [this] {
      common_impl::EnterRmWithoutInterface(gallery_);
      BtnAllCollectiblesGetState().show ? BtnAllCollectiblesClose() : Hide();
    };
    Button(button_, press, Holds({countdown_, "tmr_int_button_all_collectibles_hide"}));
  }

  void Show(int found, bool with_all) override {
    scene::Set(button_, {.hit = with_all ? Rect{-80, -23, 242, 46} : Rect{65, -23, 100, 46}});
    Counter::Show(found, with_all);
  }

 private:
  const std::string gallery_;
};

}  // namespace interface

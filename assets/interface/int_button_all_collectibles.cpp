#include "assets/interface/counter.h"
#include "assets/rules/collectibles.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

// The tab at the edge of the screen that brings all counters out, and for a while takes them back.
class CollectionTab : public Drawer {
 public:
  CollectionTab()
      : Drawer("button_all_collectibles",
               {.depth = 19, .makes_way = Occasion::Film, .tall_phone = Placement::SqueezedAndCut},
               1, 351) {}

  void Init(double z) override {
    Drawer::Init(z);
    const auto press = [this] { open_ ? BtnAllCollectiblesClose() : BtnAllCollectiblesOpen(); };
    Glow holds = Holds({countdown_});
    Button(button_, press, holds);
    holds.cursor = CURSOR_DEFAULT;
    Hover(slider_ + "_panel", holds);
    Show();
  }

  void Open() { Turn(true); }
  void Close() { Turn(false); }
  CollectiblesTab GetState() const {
    return {.show = state() == Showing || state() == Shown, .open = open_};
  }

 private:
  static constexpr double kOffEdge = 45;
  static constexpr double kQuick = 0.1;

  void ShowAnim(const Fn& end) override { Slide(home_x_, kQuick, 1, end); }
  void HideAnim(const Fn& end) override { Slide(home_x_ + kOffEdge, kQuick, 1, end); }

  void Turn(bool open) {
    open_ = open;
    scene::Set(part_, {.input = false});
    Slide(open ? OutX() : home_x_, kWholeWay, open ? 2 : 1, [this, open] {
      scene::Set(part_, {.input = true});
      if (open) timer::Run(countdown_, kStay, BtnAllCollectiblesClose);
    });
  }

  bool open_ = false;
};

CollectionTab* TheCollectionTab() {
  return modules::As<CollectionTab>("int_button_all_collectibles");
}

}  // namespace

void BtnAllCollectiblesOpen() {
  if (!TheCollectionTab()) return;
  TheCollectionTab()->Open();
  CounterShow("int_button_collectibles", common_impl::CollectiblesGetDoneItems(), true);
  CounterShow("int_button_collectibles2", common_impl::Collectibles2GetDoneItems(), true);
  CounterShow("int_button_morph", common_impl::MorphGetDoneItems(), true);
}

void BtnAllCollectiblesClose() {
  if (!TheCollectionTab()) return;
  TheCollectionTab()->Close();
  for (const char* counter :
       {"int_button_collectibles", "int_button_collectibles2", "int_button_morph"})
    CounterHide(counter);
}

CollectiblesTab BtnAllCollectiblesGetState() {
  return TheCollectionTab() ? TheCollectionTab()->GetState() : CollectiblesTab{};
}

void BtnAllCollectiblesShow() {
  if (TheCollectionTab()) TheCollectionTab()->Show();
}
void BtnAllCollectiblesHide() {
  if (TheCollectionTab()) TheCollectionTab()->Hide();
}

void CounterShow(const std::string& widget, int found, bool with_all) {
  if (auto* const counter = modules::As<Counter>(widget)) counter->Show(found, with_all);
}
void CounterHide(const std::string& widget) {
  if (auto* const counter = modules::As<Counter>(widget)) counter->Hide();
}

std::unique_ptr<modules::Module> int_button_all_collectibles() {
  return std::make_unique<CollectionTab>();
}
std::unique_ptr<modules::Module> int_button_collectibles() {
  return std::make_unique<GalleryCounter>("collectibles");
}
std::unique_ptr<modules::Module> int_button_collectibles2() {
  return std::make_unique<GalleryCounter>("collectibles2");
}

}  // namespace interface

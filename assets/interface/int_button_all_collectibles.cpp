#include "assets/interface/drawer.h"
#include "assets/levels/common/rules/collectibles.h"

namespace interface {
namespace {

// The tab at the edge of the screen that brings all counters out, and for a while takes them back.
class CollectionTab : public Drawer {
 public:
  CollectionTab()
      : Drawer("button_all_collectibles",
               {.depth = 19, .makes_way = Occasion::Film, .tall_phone = Manners::SqueezedAndCut}, 1,
               351) {
    ops["Show"] = [this] { Show(); };
    ops["Hide"] = [this] { Hide(); };
  }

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

CollectionTab* Own() { return modules::As<CollectionTab>("int_button_all_collectibles"); }

}  // namespace

void BtnAllCollectiblesOpen() {
  if (!Own()) return;
  Own()->Open();
  modules::Call("int_button_collectibles", "Show", common_impl::CollectiblesGetDoneItems(), true);
  modules::Call("int_button_collectibles2", "Show", common_impl::Collectibles2GetDoneItems(), true);
  modules::Call("int_button_morph", "Show", common_impl::MorphGetDoneItems(), true);
}

void BtnAllCollectiblesClose() {
  if (!Own()) return;
  Own()->Close();
  for (const char* counter :
       {"int_button_collectibles", "int_button_collectibles2", "int_button_morph"})
    modules::Call(counter, "Hide");
}

CollectiblesTab BtnAllCollectiblesGetState() {
  return Own() ? Own()->GetState() : CollectiblesTab{};
}

std::unique_ptr<modules::Module> int_button_all_collectibles() {
  return std::make_unique<CollectionTab>();
}

}  // namespace interface

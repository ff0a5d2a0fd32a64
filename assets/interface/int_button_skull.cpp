#include <algorithm>

#include "assets/levels/common/common_impl.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Where Richard wants a word with the player, and after what. The room plays the talk by an
// operation that is called like its event.
struct skull_event {
  std::string talk, previous, room;
};
const std::map<std::string, std::vector<skull_event>> kTalks = {
    {"level1",
     {{"dlg_ballroom_richard_1", "see_skull_1", "rm_ballroom"},
      {"dlg_frozenisland_richard_2", "see_skull_2", "rm_frozenisland"}}},
    {"level2",
     {{"dlg_frozencaveinpast_lvl2_richard_3", "see_skull_3", "rm_frozencaveinpast_lvl2"},
      {"dlg_captainscabin_richard_4", "see_skull_4", "rm_captainscabin"}}},
    {"level3",
     {{"dlg_linerdeck_richard_5", "see_skull_5", "rm_linerdeck"},
      {"dlg_darkannaroom_richard_6", "see_skull_6", "rm_darkannaroom"}}},
    {"levelext",
     {{"dlg_mtcastletowerext_richardext_1", "see_skull_7", "rm_mtcastletowerext"},
      {"dlg_mtsanctuaryext_richardext_2", "see_skull_8", "rm_mtsanctuaryext"}}}};

constexpr char kIdle[] = "anm_int_button_skull";

// A talking skull in the inventory bar. It gets restless when it has something to say, and says it
// only in the right room.
class ButtonSkull : public Widget {
 public:
  ButtonSkull() : Widget("button_skull") {}

  void Init(double z) override {
    Attach(z, "obj_int_inventory_skull");
    scene::Set(root_, {.active = false, .visible = false, .input = false});
    scene::Set("obj_int_button_skull", {.press = Press,
                                        .enter = [] { common_impl::SetCursor(CURSOR_HAND); },
                                        .leave = [] { input::Cursor(CURSOR_DEFAULT); }});
  }

  void Show() {
    if (shown_) return;
    scene::Set(root_, {.active = true, .visible = true, .input = true});
    common_impl::Lock(true);
    Play("anm_int_button_skull_on", "skull_on");
  }

  void Hide() {
    if (shown_) Play("anm_int_button_skull_off", "skul_off");
  }

  // The saved record says whether it is there, the rooms whether a talk waits.
  void Update() {
    shown_ = common::progress_common().value("skull", false);
    scene::Set(root_, {.active = shown_, .visible = shown_, .input = shown_});
    scene::Set(kIdle, {.tag = talk_waits_ ? "skull_doit" : "skull_all"});
  }

  void ChangeState(bool talk_waits) {
    talk_waits_ = talk_waits;
    Update();
  }

 private:
  void Play(const std::string& object, const std::string& tag) {
    for (const std::string other : {"anm_int_button_skull_on", "anm_int_button_skull_off"}) {
      if (other != object) anim::Stop(other);
      scene::Set(other, {.visible = other == object});
    }
    scene::Set(kIdle, {.visible = false});
    anim::Play(object, tag, [this, object] {
      common_impl::Lock(false);
      scene::Set(kIdle, {.visible = true});
      scene::Set(object, {.visible = false});
      Update();
    });
  }

  static void Press() {
    const auto talks = kTalks.find(common::progress_common().value("chapter", ""));
    const std::vector<skull_event> none;
    const auto& events = talks == kTalks.end() ? none : talks->second;
    const auto due = std::ranges::find_if(events, [](const skull_event& event) {
      return common_impl::IsEventDone(event.previous) && !common_impl::IsEventDone(event.talk) &&
             event.room == room::GetCurrent();
    });
    if (due == events.end()) return common_impl::ShowBbt("bbt_wrong_skull");
    common::CloseSubRoomAll();
    modules::Call(due->room, due->talk);
  }

  bool shown_ = false, talk_waits_ = false;
};

ButtonSkull* Own() { return modules::As<ButtonSkull>("int_button_skull"); }

}  // namespace

void ButtonSkullShow() {
  if (Own()) Own()->Show();
}
void ButtonSkullHide() {
  if (Own()) Own()->Hide();
}
void ButtonSkullState(bool waits) {
  if (Own()) Own()->ChangeState(waits);
}

std::unique_ptr<modules::Module> int_button_skull() { return std::make_unique<ButtonSkull>(); }

}  // namespace interface

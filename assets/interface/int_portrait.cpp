#include "assets/interface/int_portrait.h"

#include <algorithm>

#include "assets/rules/events.h"
#include "assets/rules/item_zoom.h"
#include "assets/rules/items.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/lock.h"

namespace interface {
namespace {

constexpr char kDark[] = "spr_portrait_dark";

struct Flight {
  double seconds;
  Point open;  // where the large portrait stands
};
constexpr Flight kFlights[] = {{0.8, {-334, 0}}, {0.7, {8, 7}}, {0.6, {325, -7}}};

// Half-way the small picture gives way to the large one.
void FlyOut(const std::string& portrait, Point from, const Flight& flight) {
  const double t = flight.seconds, half = t / 2, then = half + 0.001;
  const std::string small = portrait + "_small", big = portrait + "_big";
  anim::Run(portrait, anim::X, {{0, 0, from.x}, {t, 0, flight.open.x}});
  anim::Run(portrait, anim::Y, {{0, 1, from.y}, {t, 1, flight.open.y}});
  anim::Run(small, anim::Scale, {{0, 0, 1}, {half, 0, 2}});
  anim::Run(small, anim::Alpha, {{0, 0, 1}, {half, 0, 1}, {then, 0, 0}});
  anim::Run(big, anim::Scale, {{0, 0, 0.5}, {half, 0, 0.5}, {t, 0, 1}});
  anim::Run(big, anim::Alpha, {{0, 0, 0}, {half, 0, 0}, {then, 0, 1}});
}

// They set out one after the other and arrive together.
void FlyBack(const std::string& portrait, Point to, const Flight& flight) {
  const double wait = 1 - flight.seconds, half = wait + flight.seconds / 2, then = half + 0.001;
  const std::string small = portrait + "_small", big = portrait + "_big";
  anim::Run(portrait, anim::X, {{0, 0, flight.open.x}, {wait, 0, flight.open.x}, {1, 0, to.x}});
  anim::Run(portrait, anim::Y, {{0, 2, flight.open.y}, {wait, 2, flight.open.y}, {1, 2, to.y}});
  anim::Run(small, anim::Scale, {{0, 0, 2}, {half, 0, 2}, {1, 0, 1}});
  anim::Run(small, anim::Alpha, {{0, 0, 0}, {half, 0, 0}, {then, 0, 1}});
  anim::Run(big, anim::Scale, {{0, 0, 1}, {wait, 0, 1}, {half, 0, 0.5}});
  anim::Run(big, anim::Alpha, {{0, 0, 1}, {half, 0, 1}, {then, 0, 0}});
}

void FlyAll(const std::string& chooser, void (*fly)(const std::string&, Point, const Flight&)) {
  for (size_t i = 0; i < agents_all.size(); ++i) {
    const std::string& name = agents_all[i];
    fly("obj_portrait_" + name, scene::Position("obj_int_button_portrait_" + name, chooser),
        kFlights[i]);
  }
}

void ShowButton(bool shown) {
  WidgetSetVisible(InterfaceWidget_Button_Portrait, shown);
  WidgetSetInput(InterfaceWidget_Button_Portrait, shown);
}

Portrait* ThePortrait() { return modules::As<Portrait>("int_portrait"); }

}  // namespace

void Portrait::Init(double z) {
  Attach(z);
  for (size_t i = 1; i <= agents_all.size(); ++i)
    Button("obj_portrait_" + agents_all[i - 1], [this, i] { Choose(i); });
  Button("obj_portrait_close", [this] { Hide(); });
}

void Portrait::Show() {
  scene::Set(root_, {.active = true, .visible = true});
  ShowButton(false);
  Refresh();
  common_impl::HideDeployInv();
  common::CloseSubRoomAll();
  FlyAll(root_, FlyOut);
  anim::Run(kDark, anim::Alpha, {{0, 3, 0}, {1, 3, 0.8}}, common::Locked([this] {
              shown_ = true;
              scene::Set(root_, {.input = true});
            }));
}

void Portrait::Hide(bool not_lock) {
  FlyAll(root_, FlyBack);
  const Fn end = [this] {
    shown_ = false;
    scene::Set(root_, {.active = false, .visible = false, .input = false});
    ShowButton(true);
  };
  anim::Run(kDark, anim::Alpha, {{0, 3, 0.8}, {1, 3, 0}}, not_lock ? end : common::Locked(end));
}

const portrait_event* Portrait::Pending() const {
  const auto open = std::ranges::find_if(events, [](const portrait_event& choice) {
    return common_impl::IsEventDone(choice.previous) && !common_impl::IsEventDone(choice.event);
  });
  return open == events.end() ? nullptr : &*open;
}

void Portrait::Refresh() const {
  const portrait_event* const choice = Pending();
  for (size_t i = 1; i <= agents_all.size(); ++i) {
    const std::string& name = agents_all[i - 1];
    const bool wanted = choice && choice->agent == int(i);
    scene::Set("vid_portrait_" + name + "_focus", {.active = wanted, .visible = wanted});
    scene::Set("spr_portrait_" + name, {.res = AgentPicture("portrait/big_portrait_", i)});
    scene::Set("spr_portrait_" + name + "_small",
               {.res = AgentPicture("button_portrait/small_", i)});
  }
}

void Portrait::Choose(size_t agent) {
  const portrait_event* const choice = Pending();
  if (choice && choice->agent == int(agent)) {
    modules::Call(room::GetCurrent(), choice->event);
    common::PlayAudio("sfx", "aud_clk_vantors");
    return Hide(true);
  }
  common::PlayAudio("sfx", "aud_clk_wrong_vantors");
  const bool bonus = common::progress_common().value("chapter", "") == "levelext";
  const bool gray = agents_all[agent - 1] == "gray";
  common_impl::ShowBbt(bonus && gray ? "bbt_wrong_portrait_vozo_ext" : "bbt_wrong_portrait");
}

void PortraitShow() {
  auto* const chooser = ThePortrait();
  if (chooser) chooser->shown() ? chooser->Hide() : chooser->Show();
}

std::unique_ptr<modules::Module> int_portrait() { return std::make_unique<Portrait>(); }

}  // namespace interface

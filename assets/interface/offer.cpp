#include "assets/offer.h"

#include "assets/interface/hosting_skin.h"
#include "assets/shared/interface/recharge_button.h"

using namespace platform;

namespace interface {

// Each stands at the end of the file that is called like it.
using Maker = std::unique_ptr<modules::Module>();
Maker int_blackbartext_impl, int_button_map_impl, int_dialog_ho_impl, int_inventory_impl,
    int_itempanel_impl, int_map_impl, int_taskheader_impl, int_taskheader_inventory_impl,
    int_taskheader_taskpanel_impl, int_taskpanel_impl;

// A skin without habits of its own needs no file: its scene data says all but the edge of the stage
// that it keeps to, and the way in which it comes and goes.
template <class T = Skin, class... Arguments>
static modules::Maker Plain(const Arguments&... arguments) {
  return [=] { return std::make_unique<T>(arguments...); };
}

static Transition Fades(const std::string& x, double seconds, int easing) {
  return {.object = "int_" + x, .seconds = seconds, .coming = easing, .going = easing};
}

// The buttons of a puzzle wait beyond the left edge while none is open.
static Transition SlidesIn(const std::string& x) {
  return {.object = "int_" + x + "_impl",
          .property = anim::X,
          .hidden = -80,
          .shown = 54,
          .seconds = 0.6,
          .coming = 2,
          .going = 1};
}

// The bar and the list of a search look different in levels with a task header.
static modules::Maker WithHeader(Maker* skin, Maker* under_header) {
  return [=] { return modules::Find("int_taskheader") ? under_header() : skin(); };
}

}  // namespace interface

void OfferSkins() {
  using namespace interface;
  const std::map<std::string, modules::Maker> all = {
      {"int_blackbartext_impl", int_blackbartext_impl},
      {"int_button_guide_impl", Plain("button_guide", 1)},
      {"int_button_hint_impl", Plain<RechargeSkin>("hint")},
      {"int_button_info_impl", Plain("button_info", -1, SlidesIn("button_info"))},
      {"int_button_lock_impl", Plain("button_lock")},
      {"int_button_map_impl", int_button_map_impl},
      {"int_button_menu_impl", Plain("button_menu", -1)},
      {"int_button_reset_impl", Plain("button_reset", -1, SlidesIn("button_reset"))},
      {"int_button_skip_impl", Plain<RechargeSkin>("skip")},
      {"int_dialog_character_impl",
       Plain<HostingSkin>("dialog_character", Names{"obj_int_dialog_character_skip"}, 977)},
      {"int_dialog_ho_impl", int_dialog_ho_impl},
      {"int_dialog_impl", Plain("dialog", 0, Fades("dialog", 0.3, 2))},
      {"int_dialog_story_impl",
       Plain<HostingSkin>("dialog_story",
                          Names{"obj_int_dialog_story_skip", "obj_int_dialog_story_continue"},
                          465)},
      {"int_dialog_video_impl",
       Plain<HostingSkin>("dialog_video", Names{"obj_int_dialog_video_skip"}, 465)},
      {"int_frame_subroom_impl", Plain("frame_subroom")},
      {"int_inventory_impl", WithHeader(int_inventory_impl, int_taskheader_inventory_impl)},
      {"int_itempanel_impl", int_itempanel_impl},
      {"int_map_impl", int_map_impl},
      {"int_panel_notification_impl", Plain("panel_notification", -1,
                                            Transition{.object = "int_panel_notification_impl_root",
                                                       .property = anim::X,
                                                       .hidden = -128,
                                                       .shown = 128,
                                                       .seconds = 0.6,
                                                       .coming = 2,
                                                       .going = 1})},
      {"int_pause_impl", Plain("pause")},
      {"int_popup_impl", Plain("popup")},
      {"int_strategy_guide_impl", Plain("strategy_guide", 0, Fades("strategy_guide", 0.6, 0))},
      {"int_taskheader_impl", int_taskheader_impl},
      {"int_taskpanel_impl", WithHeader(int_taskpanel_impl, int_taskheader_taskpanel_impl)},
      {"int_tutorial_impl", Plain("tutorial", 0, Fades("tutorial", 0.3, 2))},
  };
  for (const auto& [name, make] : all) modules::Offer("assets/interface/" + name, name, make);
}

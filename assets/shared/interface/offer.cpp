/*
 * Registers the makers of the shared widgets with the module system. OfferWidgets goes through one
 * table and offers each maker under its path and its name; no widget is built here, for the maker
 * is handed over, not called. A new widget needs a declaration, a line in the table and a
 * definition for the linker to find.
 */
#include "assets/offer.h"

#include "platform/modules.h"

using namespace platform;

namespace interface {

// Each stands at the end of the file that is called like it, or in plain_buttons.cpp.
using Maker = std::unique_ptr<modules::Module>();
// Maker is a function type, so this declares functions, not variables.
Maker int_blackbartext, int_button_guide, int_button_hint, int_button_info, int_button_lock,
    int_button_map, int_button_menu, int_button_reset, int_button_skip, int_dialog,
    int_dialog_character, int_dialog_ho, int_dialog_story, int_dialog_video, int_effects,
    int_frame_subroom, int_inventory, int_itempanel, int_map, int_panel_notification, int_pause,
    int_popup, int_strategy_guide, int_taskheader, int_taskpanel, int_tutorial, int_window;

}  // namespace interface

void OfferWidgets() {
  using namespace interface;
  const std::map<std::string, modules::Maker> all = {
      {"int_blackbartext", int_blackbartext},
      {"int_button_guide", int_button_guide},
      {"int_button_hint", int_button_hint},
      {"int_button_info", int_button_info},
      {"int_button_lock", int_button_lock},
      {"int_button_map", int_button_map},
      {"int_button_menu", int_button_menu},
      {"int_button_reset", int_button_reset},
      {"int_button_skip", int_button_skip},
      {"int_dialog", int_dialog},
      {"int_dialog_character", int_dialog_character},
      {"int_dialog_ho", int_dialog_ho},
      {"int_dialog_story", int_dialog_story},
      {"int_dialog_video", int_dialog_video},
      {"int_effects", int_effects},
      {"int_frame_subroom", int_frame_subroom},
      {"int_inventory", int_inventory},
      {"int_itempanel", int_itempanel},
      {"int_map", int_map},
      {"int_panel_notification", int_panel_notification},
      {"int_pause", int_pause},
      {"int_popup", int_popup},
      {"int_strategy_guide", int_strategy_guide},
      {"int_taskheader", int_taskheader},
      {"int_taskpanel", int_taskpanel},
      {"int_tutorial", int_tutorial},
      {"int_window", int_window},
  };
  // The key serves twice: int_map is offered under assets/shared/interface/int_map, the id that
  // interface.h uses, and again as the bare module name.
  for (const auto& [name, make] : all) {
    modules::Offer("assets/shared/interface/" + name, name, make);
  }
}

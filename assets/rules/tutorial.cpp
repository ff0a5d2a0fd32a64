#include "assets/rules/tutorial.h"

#include "assets/rules/events.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"

// Short pages that explain the game as it goes on. Content offers them; whether one is shown
// depends on the game mode, on what the player answered before, and on whether he has seen it.
//
// The secret room has six pages of its own. Their answers also set its stages and stopwatch going.
namespace common_impl {
namespace {

enum Choice { kAllPages = 0, kNoPages = 1, kNeededPages = -1 };

// The one page for every player: without it nobody finds the other agents.
const std::string kForEveryone = "tutorial_page_41";

bool InSecretRoom() { return common::currentprogress() == "secret"; }

// Null in the bonus chapter and in replays, which explain nothing.
Value* Record() {
  if (InSecretRoom()) return EventRecord("see_tutorial_secret");
  return common::currentprogress() == "std" ? EventRecord("see_tutorial") : nullptr;
}

Value* Page(const std::string& page) {
  Value* record = Record();
  if (!record) return nullptr;
  Value& pages = (*record)["state"]["pages"];
  return pages.contains(page) ? &pages[page] : nullptr;
}

bool ModeExplains() {
  const common::GameMode mode = common::GetGameMode();
  return mode == common::kCasual || (mode == common::kCustom && HelpAllowed("tutorial"));
}

bool Wanted(const std::string& page, const Value& entry, int choice) {
  if (entry.value("shown", 0)) return false;
  if (page == kForEveryone || choice == kAllPages) return true;
  return choice == kNeededPages && entry.value("noskip", false);
}

void PrepareButtons(bool skip_all) {
  const std::string buttons = "obj_int_tutorial_buttons_";
  scene::SetAll({buttons + "left", buttons + "right"}, {.visible = true, .input = true});
  scene::Set(buttons + "mid", {.visible = skip_all, .input = skip_all});
  scene::Set("obj_int_tutorial_clk", {.input = false});
  scene::Detach("obj_int_tutorial_clk");
}

std::vector<interface::tutorial_arrow> Arrows(const Value& entry) {
  std::vector<interface::tutorial_arrow> arrows;
  for (const Value& arrow : entry.value("arrows", Value::array())) {
    arrows.push_back({.at = {arrow.value("pos_x", 0.0), arrow.value("pos_y", 0.0)},
                      .angle = arrow.value("ang", 0.0),
                      .target = arrow.value("target", "")});
  }
  return arrows;
}

}  // namespace

bool TutorialShow(const std::string& page) {
  const Value* entry = Page(page);
  if (!entry || !(ModeExplains() || page == kForEveryone)) return false;
  if (common::IsCatchingUp()) return false;
  Value& state = (*Record())["state"];
  const int choice = state.value("no", 0);
  PrepareButtons(choice == kAllPages && !InSecretRoom());
  if (!Wanted(page, *entry, choice)) return false;
  state["currentpage"] = page;
  const bool blocks = page == "tutorial_page_1" || page == "tutorial_page_1_secret";
  interface::TutorialShow("str_" + page, blocks,
                          {entry->value("posx", 512.0), entry->value("posy", 384.0)},
                          Arrows(*entry));
  if (InSecretRoom()) interface::PauseTimer();
  return true;
}

void TutorialSetShown(const std::string& page) {
  if (Value* entry = Page(page)) (*entry)["shown"] = 1;
}

void TutorialFollowUp(const std::string& page, const std::string& instead_of) {
  if (common::progress_common().value("chapter", "") != "level1") return;
  if (!IsEventStart("see_tutorial")) return;
  TutorialShow(page);
  TutorialSetShown(instead_of);
}

// The buttons are "yes", "no" and "skipall"; "empty" is a press beside the page.
void Tutorial_Click(const std::string& button) {
  Value* record = Record();
  if (!record) return;
  const bool first = record->value("start", 0) == 0;
  if (button == "empty" && first) return;

  const std::string page = (*record)["state"].value("currentpage", "");
  interface::TutorialHide();
  TutorialSetShown(page);
  (*record)["start"] = 1;
  if (button == "no" || button == "skipall") {
    (*record)["state"]["no"] = button == "no" ? kNoPages : kNeededPages;
    (*record)["done"] = 1;
  }
  if (InSecretRoom()) {
    modules::Call("secretroom", "TutorialGoesOn", page, button == "yes");
    return;
  }
  if (button == "yes" && first) TutorialFollowUp("tutorial_page_101");
}

void TutorialPutAway() {
  if (interface::TutorialIsUp()) Tutorial_Click("empty");
}

}  // namespace common_impl

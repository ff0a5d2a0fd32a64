// The automatic player. Every four seconds it looks at what is on screen: it answers boxes, skips
// films and puzzles, and else asks for a hint and presses what that marks.
#include "assets/levels/common/rules/hints.h"
#include "assets/levels/common/rules/puzzles.h"
#include "assets/shared/cheater/cheater.h"
#include "assets/shared/core.h"
#include "assets/shared/interface/widgets.h"
#include "platform/scene_tree.h"

namespace cheater {
namespace {

using common_impl::HintRecord;
using common_impl::HintType;

constexpr int kTriesBeforeReset = 10, kStepsBeforeBlock = 30;
constexpr Point kCorner = {0, 0}, kMiddle = {512, 384}, kBeside = {1124, 41};

struct Bot {
  bool runs = false, stops = false;
  int retry = 0;        // steps since it last pressed what a hint has marked
  int same = 0;         // presses in a row on the same target
  std::string pressed;  // the target pressed last
  std::string target;   // marked, and not pressed yet
  std::string event;    // the next one at the last step
  int stall = 0;        // steps in a row with that event
  std::string shown;    // the item that was brought into view last
};
Bot& bot() { return modules::State<Bot>(); }

void BotLog(const std::string& text) { log::Trace("BotLog: " + text); }

bool Begins(const std::string& name, Name with) { return name.starts_with(with); }

void Click(Point at) {
  debug::Mouse(3, at);
  debug::Mouse(4, at);
}

std::optional<Point> Reach(const std::string& object) {
  const scene::Node* const node = scene::Find(object);
  return node ? scene::OpenPoint(*node) : std::nullopt;
}

void Click(const std::string& object) {
  if (scene::Exists(object)) Click(Reach(object).value_or(scene::Position(object)));
}

void BotStep();
void Wait() { common::RunLater("tmr_cheater_bot", 4, BotStep); }

int Configured() { return static_cast<int>(config::Number("bot.start", 0)); }

void BotStart() {
  log::Trace("BotStart");
  if (panel().on_screen) HandleAltF1();  // it presses what lies in front
  debug::TestMode(1, 5);
  BotStep();
}

void BotStop() {
  log::Trace("BotStop");
  debug::TestMode(0);
  if (Configured() > 0) level::Quit();
}

void CountTry() { bot().retry = bot().retry >= kTriesBeforeReset ? 0 : bot().retry + 1; }

void AskHint() {
  debug::Key('H');
  Click("obj_int_button_hint_button");
}

void HintAction() {
  Bot& own = bot();
  Wait();
  if (own.retry == kTriesBeforeReset) {
    own.retry = 0;
    return;
  }
  if (own.target.empty()) {
    AskHint();
    CountTry();
    return;
  }
  const std::string target = std::exchange(own.target, "");
  own.retry = 0;
  if (Begins(target, "obj_int_frame_subroom_button")) return Click(kCorner);
  own.same = target == own.pressed ? own.same + 1 : 1;
  own.pressed = target;
  if (own.same == kTriesBeforeReset) {
    own.same = 0;
    ProgressStep();
    if (common::IsInSubRoom()) Click(kCorner);
  }
  Click(target);
}

void SkipPuzzle() {
  BotLog("Skip MG.." + NextEvent());
  debug::Key('S');
  common::RunLater("tmr_cheater_bot_press", 1, [] {
    Click("obj_int_button_skip_button");
    Wait();
  });
}

void SkipSearch() {
  BotLog("Skip HO...");
  debug::Key(' ');
  common::RunLater("tmr_cheater_bot_press", 1, [] {
    Click(kMiddle);
    Wait();
  });
}

// False when it had to be brought into view first.
bool IsItemInView(const std::string& item) {
  if (item.empty() || !interface::InventoryHas(item) || item == bot().shown) return true;
  bot().shown = item;
  interface::InventoryOpen();
  interface::InventoryShowObject(item);
  return false;
}

// The bar may still be on its way up, so the hand waits a moment.
void Use(const std::string& item, const std::string& place) {
  common::RunLater("tmr_cheater_bot_press", 1, [=] {
    if (!scene::Exists(item)) {
      BotLog("BotTryObjUse: '" + item +
             "' - объкт для драга не существует или Input/Drag выключен");
      return;
    }
    if (!scene::Exists(place)) {
      BotLog("BotTryObjUse: '" + place + "' - места применения не существует");
      return;
    }
    const Point to = scene::Position(place);
    debug::Mouse(3, scene::Position(item));
    debug::Mouse(5, to);
    common::RunLater("tmr_cheater_bot_drop", 0.65, [to] { debug::Mouse(4, to); });
  });
}

void DoClick(const std::string& event, const HintRecord& hint) {
  if (Begins(event, "dlg_")) return Wait(), Click(kBeside);
  if (hint.zz_gate.empty()) return HintAction();
  const bool in_view = Begins(hint.zz_gate, "inv");
  if (!in_view && common::GetCurrentSubRoom() != hint.zz) return HintAction();
  Click(hint.use_place);
  Wait();
}

void DoUse(const HintRecord& hint) {
  if (Begins(hint.zz_gate, "inv")) {
    IsItemInView(hint.inv_obj);
    Use(hint.inv_obj, hint.use_place);
    return Wait();
  }
  const bool here = hint.zz_gate.empty()
                        ? common::GetCurrentRoom() == hint.room
                        : Begins(hint.zz_gate, "gzz_") && common::GetCurrentSubRoom() == hint.zz;
  if (!here) return HintAction();
  AskHint();
  Use(hint.inv_obj, hint.use_place);
  Wait();
}

void DoWin(const HintRecord& hint) {
  const std::string zone = common::GetCurrentSubRoom();
  if (Begins(hint.zz, "ho_") || Begins(hint.zz_gate, "gho_")) {
    if (common::GetObjectPrefix(room::GetCurrent()) == "ho") return SkipSearch();
    return HintAction();
  }
  if (Begins(hint.zz_gate, "gmg_") && common::GetObjectPrefix(common::GetCurrentRoom()) != "mg") {
    if (common::GetCurrentRoom() != hint.room) return HintAction();
    Click(hint.zz_gate);
    return Wait();
  }
  if (zone.empty() && interface::GetCurrentInv().empty() &&
      common::GetObjectPrefix(common::GetCurrentRoom()) != "mg")
    return HintAction();
  // A search in a zone has nothing that could be skipped.
  const modules::Module* const module = modules::Find(zone);
  if (module && !module->ops.contains("Skip")) {
    ProgressStep();
    return Wait();
  }
  SkipPuzzle();
}

void Reset(const std::string& event, const HintRecord& hint) {
  BotLog("Reset");
  Click(kCorner);
  if (Begins(event, "win_")) {
    bot().retry = 0;
    return HintAction();
  }
  if (Begins(event, "dlg_")) {
    Click(hint.zz_gate.empty() ? hint.use_place : hint.zz_gate);
    return Wait();
  }
  bot().retry = 0;
  Wait();
}

// True when the story has stood still for too long.
bool IsBlocked(const std::string& event) {
  Bot& own = bot();
  own.stall = event == own.event ? own.stall + 1 : 0;
  own.event = event;
  if (own.stall != kStepsBeforeBlock) return false;
  BotLog("Game Block.." + event);
  BotStop();
  return true;
}

void PlayEvent() {
  const std::string event = NextEvent();
  if (IsBlocked(event)) return;
  if (Begins(event, "get_collect_")) {
    ProgressStep();
    return Wait();
  }
  const auto found = common_impl::hint().find(event);
  if (found == common_impl::hint().end()) return HintAction();
  const HintRecord hint = found->second;
  CountTry();
  if (bot().retry == kTriesBeforeReset) return Reset(event, hint);
  // What happens in an item's view begins with a press on the item.
  if (Begins(hint.zz_gate, "inv") && interface::GetCurrentInv() != "deploy_" + hint.zz_gate) {
    if (IsItemInView(hint.zz_gate)) Click(hint.zz_gate);
    return Wait();
  }
  if (hint.type == HintType::Click) return DoClick(event, hint);
  if (hint.type == HintType::Use) return DoUse(hint);
  if (hint.type == HintType::Win || Begins(event, "win")) return DoWin(hint);
  if (Begins(event, "dlg_")) return Wait(), Click(Point{500, 500});
  HintAction();
}

void BotStep() {
  if (bot().stops) return BotStop();
  if (common::GetCurrentRoom() == "rm_credits" || room::GetCurrent() == "rm_credits") {
    BotLog("BotStep: GameOver, last lucky step do for progress '" + bot().event + "'");
    return BotStop();
  }
  for (const char* button : {"dialog_common_button_left", "spr_story_next_btn"}) {
    if (!Reach(button)) continue;
    Click(button);
    return Wait();
  }
  if (!interface::GetDialogVideoActive().empty()) {
    BotLog("video");
    debug::Key('S');
    return Wait();
  }
  if (scene::Get("int_tutorial_impl").active && Reach("obj_int_tutorial_buttons_left")) {
    BotLog("туториал");
    Click("obj_int_tutorial_buttons_left");
    return Wait();
  }
  if (!common_impl::hint_dialog().empty()) {
    Click("obj_int_dialog_hint_teleport");
    bot().retry = 1;
    return Wait();
  }
  if (!common_impl::GetCurrentMgName().empty()) return SkipPuzzle();
  PlayEvent();
}

// On a fresh machine there is nobody whose story could go on.
void BotForceStart() {
  constexpr int kBeforeF1 = 111;
  if (!common::GetCurrentRoom().empty()) return BotStart();
  if (profiles::List().empty()) {
    profiles::Add("Bot");
    common::ProfileSetNew("Bot");
  }
  debug::Key(kBeforeF1 + Configured());
}

}  // namespace

void BotInit() {
  debug::TestMode(0);  // a run ends with its level
  if (Configured() > 0) common::RunLater("tmr_cheater_bot", 0.5, BotForceStart);
}

void BotKey() {
  Bot& own = bot();
  own.runs = !own.runs;
  own.stops = !own.runs;
  own.runs ? BotStart() : BotStop();
}

void HintMade(const std::string& target) {
  const bool of_interface = target.size() > 3 && Begins(target, "in") && target[3] == '_';
  if (!of_interface) bot().target = target;
}

}  // namespace cheater

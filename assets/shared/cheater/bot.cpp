// The automatic player. Every four seconds it looks at what is on screen: it answers boxes, skips
// films and puzzles, and else asks for a hint and presses what that marks.
#include "assets/rules/events.h"
#include "assets/rules/hints.h"
#include "assets/rules/puzzles.h"
#include "assets/shared/cheater/cheater.h"
#include "assets/shared/core.h"
#include "assets/shared/interface/widgets.h"
#include "platform/scene_tree.h"

namespace cheater {
namespace {

using common_impl::HintRecord;
using common_impl::HintType;

constexpr int kTriesBeforeReset = 10, kStepsBeforeBlock = 30, kUsesInARow = 6, kWaitsForItem = 3;
constexpr Point kCorner = {0, 0}, kMiddle = {512, 384}, kBeside = {1124, 41};

struct Bot {
  bool runs = false, stops = false;
  int retry = 0;                     // steps since it last pressed what a hint has marked
  int same = 0;                      // presses in a row on the same target
  std::string pressed;               // the target pressed last
  std::string target;                // marked, and not pressed yet
  std::string event;                 // the next one at the last step
  std::string thing;                 // what its hint shows then
  int stall = 0;                     // steps in a row with both
  std::string shown;                 // the item that was brought into view last
  std::string used;                  // the item that was dragged last
  int uses = 0;                      // of it in a row
  std::map<std::string, int> waits;  // by item: how often it could not be dragged yet
};
Bot& bot() { return modules::State<Bot>(); }

void BotLog(const std::string& text) { log::Trace("BotLog: " + text); }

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

void ForceStory() {
  ProgressExecuteOne(NextEvent("tutorial_"));
  if (!common::IsInSubRoom()) return;
  debug::Key('H');
  Click(kCorner);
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
  if (target.starts_with("obj_int_frame_subroom_button")) return Click(kCorner);
  own.same = target == own.pressed ? own.same + 1 : 1;
  own.pressed = target;
  if (own.same == kTriesBeforeReset) {
    own.same = 0;
    ForceStory();
  }
  Click(target);
}

void SkipPuzzle() {
  log::Trace("Skip MG.." + NextEvent());
  debug::Key('S');
  common::RunLater("tmr_cheater_bot_press", 1, [] {
    Click("obj_int_button_skip_button");
    Wait();
  });
}

void SkipSearch() {
  log::Trace("Skip HO...");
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

// An item may be held back for a moment. One that stays so is given free, or the run would end
// here.
bool CanBeDragged(const std::string& item) {
  const scene::State& now = scene::Get(item);
  if (now.input && now.drag) return true;
  int& waits = bot().waits[item];
  if (++waits <= kWaitsForItem) return false;
  waits = kWaitsForItem;
  BotLog("BotTryObjUse: '" + item + "' - у объекта для драга выключен " +
         (now.input ? "Drag" : "Input") + ", включаем програмно");
  scene::Set(item, now.input ? scene::Props{.drag = true} : scene::Props{.input = true});
  return false;
}

// In a room the same item again and again does not help, and a reset may.
bool IsWorthATry(const std::string& item) {
  Bot& own = bot();
  own.uses = item == own.used ? own.uses + 1 : 1;
  own.used = item;
  return own.uses <= kUsesInARow;
}

void Drag(const std::string& item, const std::string& place) {
  const Point to = scene::Position(place);
  debug::Mouse(3, scene::Position(item));
  debug::Mouse(5, to);
  common::RunLater("tmr_cheater_bot_drop", 0.65, [item, to] {
    if (input::Dragged() == item) log::Trace("RealDrag == True");
    debug::Mouse(4, to);
  });
}

// The bar may still be on its way up, so the hand waits a moment.
void Use(const std::string& item, const std::string& place) {
  common::RunLater("tmr_cheater_bot_press", 1, [=] {
    if (!scene::Exists(item))
      return BotLog("BotTryObjUse: '" + item +
                    "' - объкт для драга не существует или Input/Drag выключен");
    if (!CanBeDragged(item)) return;
    if (!scene::Exists(place))
      return BotLog("BotTryObjUse: '" + place + "' - места применения не существует");
    const bool in_view = !interface::GetCurrentInv().empty();
    if (IsWorthATry(item) || in_view) Drag(item, place);
  });
}

void DoClick(const std::string& event, const HintRecord& hint) {
  const bool here = hint.room == room::GetCurrent();
  if (event.starts_with("dlg_") && here) return Wait(), Click(kBeside);
  if (hint.zz_gate.empty()) return HintAction();
  const bool in_view = hint.zz_gate.starts_with("inv");
  if (!in_view && common::GetCurrentSubRoom() != hint.zz) return HintAction();
  Click(hint.use_place);
  Wait();
}

void DoUse(const HintRecord& hint) {
  if (hint.zz_gate.starts_with("inv")) {
    IsItemInView(hint.inv_obj);
    Use(hint.inv_obj, hint.use_place);
    return Wait();
  }
  const bool here = hint.zz_gate.empty() ? common::GetCurrentRoom() == hint.room
                                         : hint.zz_gate.starts_with("gzz_") &&
                                               common::GetCurrentSubRoom() == hint.zz;
  if (!here) return HintAction();
  AskHint();
  Use(hint.inv_obj, hint.use_place);
  Wait();
}

void DoWin(const HintRecord& hint) {
  const std::string zone = common::GetCurrentSubRoom();
  if (hint.zz.starts_with("ho_") || hint.zz_gate.starts_with("gho_")) {
    if (common::GetObjectPrefix(room::GetCurrent()) == "ho") return SkipSearch();
    return HintAction();
  }
  if (hint.zz_gate.starts_with("gmg_") &&
      common::GetObjectPrefix(common::GetCurrentRoom()) != "mg") {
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
  log::Trace("Reset");
  Click(kCorner);
  bot().used.clear();  // what did not work may work now
  if (event.starts_with("win_")) {
    bot().retry = 0;
    return HintAction();
  }
  if (event.starts_with("dlg_")) {
    Click(hint.zz_gate.empty() ? hint.use_place : hint.zz_gate);
    return Wait();
  }
  if (hint.type == HintType::Use && hint.zz.empty() && common::IsInSubRoom()) {
    Click(kCorner);  // one close-up may lie over another
    return Wait();
  }
  bot().retry = 0;
  Wait();
}

// A hunt for many things is one event, whose hint goes from one to the next.
std::string NextThing() {
  for (const auto& row : common::game().progress_names_room) {
    const auto hint = common_impl::hint().find(row.event);
    if (hint != common_impl::hint().end() && !common_impl::IsEventDone(row.event))
      return hint->second.get_obj;
  }
  return "";
}

// True when the story has stood still for too long.
bool IsBlocked(const std::string& event) {
  Bot& own = bot();
  const std::string thing = NextThing();
  own.stall = event == own.event && thing == own.thing ? own.stall + 1 : 0;
  own.event = event;
  own.thing = thing;
  if (own.stall != kStepsBeforeBlock) return false;
  log::Trace("Game Block.." + event);
  BotStop();
  return true;
}

void PlayEvent() {
  if (common::is_inmenunow()) return;
  const std::string event = NextEvent();
  if (IsBlocked(event)) return;
  if (event.starts_with("get_collect_")) {
    ProgressStep();
    return Wait();
  }
  const auto found = common_impl::hint().find(event);
  if (found == common_impl::hint().end()) return HintAction();
  const HintRecord hint = found->second;
  CountTry();
  if (bot().retry == kTriesBeforeReset) return Reset(event, hint);
  // What happens in an item's view begins with a press on the item.
  if (hint.zz_gate.starts_with("inv") && interface::GetCurrentInv() != "deploy_" + hint.zz_gate) {
    if (IsItemInView(hint.zz_gate)) Click(hint.zz_gate);
    return Wait();
  }
  if (hint.type == HintType::Click) return DoClick(event, hint);
  if (hint.type == HintType::Use) return DoUse(hint);
  if (hint.type == HintType::Win || event.starts_with("win")) return DoWin(hint);
  if (event.starts_with("dlg_")) return Wait(), Click(Point{500, 500});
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
    log::Trace("video");
    debug::Key('S');
    return Wait();
  }
  if (scene::Get("int_tutorial_impl").active && Reach("obj_int_tutorial_buttons_left")) {
    log::Trace("туториал");
    Click("obj_int_tutorial_buttons_left");
    return Wait();
  }
  if (!common_impl::HintDialog().empty()) {
    Click("obj_int_dialog_hint_teleport");
    bot().retry = 1;
    return Wait();
  }
  if (!common_impl::GetCurrentMgName().empty()) return SkipPuzzle();
  PlayEvent();
}

void BotForceStart() {
  constexpr int kBeforeF1 = 111;
  if (!common::GetCurrentRoom().empty()) return BotStart();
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
  const bool of_interface = target.size() > 3 && target.starts_with("in") && target[3] == '_';
  if (!of_interface) bot().target = target;
}

}  // namespace cheater

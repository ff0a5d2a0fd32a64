#include "assets/rules/hints.h"

#include "assets/rules/events.h"
#include "assets/rules/item_zoom.h"
#include "assets/rules/markers.h"
#include "assets/rules/notes.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"

// The hint button finds the first step of the story that is still to be done and points at it, or
// at the way to it. Only the step itself costs the charge. Where there is nothing to point at it
// says so.
namespace common_impl {
namespace {

struct HintsState {
  std::map<std::string, HintRecord> hint;
  std::string dialog;
};

enum class Shown { Nothing, Way, Step };

bool CanBeSeen(std::string object) {
  while (scene::Get(object).visible && scene::Get(object).active) {
    if (object == "origin_root") return true;
    object = scene::Parent(object);
  }
  return false;
}

// A marker that still shows is enough. An item marked beside its place makes no sound of its own.
bool Ring(const std::string& target, const std::string& place, bool alone = false) {
  if (IsMarked(target)) return true;
  const bool item = common::GetObjectPrefix(target) == "inv";
  if (item ? !interface::InventoryHas(target) : !CanBeSeen(target)) return false;
  item ? CreateInvHintPartSys(target) : CreateHintObj(target, place);
  if (alone || !item) common::PlayAudio("sfx", "aud_clk_hint");
  return true;
}

void PlayEffect(const std::string& name) {
  sound::Play(sound::Sfx, "assets/levels/common/audio/" + name);
}

Shown MarkWay(const std::string& object, const std::string& place = "") {
  return Ring(object, place, true) ? Shown::Way : Shown::Nothing;
}

void SpendCharge() {
  interface::StartAnimReloadBegin("hint");
  interface::ButtonHintReload(1);
}

void LoseNoHintAchievement() {
  profiles::profile_global()["secret"]["achiev_temp"]["no_hint"] = false;
  interface::UpdateAchievpanel();
}

// In an item's view each target is a place of its own.
Shown MarkStep(const HintRecord& step, const std::string& place = "") {
  if (step.type == HintType::GetSecret) LoseNoHintAchievement();
  bool shown = step.in_list;
  if (step.in_list) {
    common::PlayAudio("sfx", "aud_clk_hint");
    interface::TaskPanelHoHintShow();
  } else {
    for (const std::string& target : {step.inv_obj, step.get_obj, step.use_place}) {
      if (!target.empty() && Ring(target, place.empty() ? target : place)) shown = true;
    }
  }
  SpendCharge();
  return shown ? Shown::Step : Shown::Nothing;
}

Shown HintHere(const HintRecord& step) {
  HideDeployInv();
  const std::string room = room::GetCurrent();
  const std::string zone = common::GetCurrentSubRoom();
  if (!zone.empty()) {
    if (!step.zz.empty()) PlayEffect(zone == step.zz ? "aud_hint_sfx" : "aud_clk_hint");
    if (zone == step.zz) return MarkStep(step, zone);
    return MarkWay("obj_int_frame_subroom_button_" + zone, zone);
  }
  if (!scene::Get(room).input) return Shown::Nothing;
  if (step.zz.empty() || common::GetObjectPrefix(room) == "mg") return MarkStep(step, room);
  if (step.zz == "int_portrait" && scene::Get("int_portrait").input) {
    return Ring(step.use_place, step.use_place) ? Shown::Way : Shown::Nothing;
  }
  PlayEffect("aud_clk_hint");
  return MarkWay(step.zz_gate, room);
}

Shown HintInView(const HintRecord& step) {
  if (interface::GetCurrentInv() == step.zz) return MarkStep(step);
  HideDeployInv();
  return MarkWay(step.zz_gate);
}

Shown OfferTrip(const std::string& event, const std::string& room) {
  std::string& dialog = modules::State<HintsState>().dialog;
  if (!dialog.empty()) return Shown::Way;
  dialog = event;
  HideDeployInv();
  common::CloseSubRoomAll();
  interface::DialogHintShow(room);
  common::PlayAudio("sfx", "aud_teleport");
  return Shown::Way;
}

Shown HintStep(const std::string& event, const HintRecord& step) {
  const std::string room = room::GetCurrent();
  if (room == step.room || room == step.zz) return HintHere(step);
  if (step.room == "int_deploy_inv") return HintInView(step);
  if (step.room != "rm_") return OfferTrip(event, step.room);
  // Inside a solved puzzle: the way leads through the puzzle's own gate.
  const std::string win = "win_" + common::GetObjectName(step.zz);
  const auto puzzle = hint().find(win);
  if (event == win || puzzle == hint().end()) return Shown::Nothing;
  return HintStep(win, puzzle->second);
}

std::string NextStep() {
  for (const common::ProgressRow& row : common::game().progress_names_room) {
    if (hint().contains(row.event) && !IsEventDone(row.event)) return row.event;
  }
  return "";
}

}  // namespace

std::map<std::string, HintRecord>& hint() { return modules::State<HintsState>().hint; }

std::string& HintDialog() { return modules::State<HintsState>().dialog; }

void ButtonHint_Click(bool hint_state) {
  if (room::IsSwitching()) return;  // it would point at what is being left
  if (!HelpAllowed("hint")) return interface::DialogShow("hnt_hardcore");
  const std::string room = room::GetCurrent();
  Value* record = EventRecord("win_" + common::GetObjectName(room));
  if (record) (*record)["hint_clk"] = true;
  if (!hint_state) return interface::DialogShow("hnt_not_ready");
  const std::string next = NextStep();
  HintRecord step = next.empty() ? HintRecord() : hint()[next];
  // A note lies over all that could be shown, unless it is what is to be taken or read.
  std::string& target = step.get_obj.empty() ? step.use_place : step.get_obj;
  if (const std::string held_up = HeldUp(target); !held_up.empty()) {
    target = held_up;
  } else {
    PutNoteBack();
  }
  if (common::GetObjectPrefix(room) == "ho") {
    common::PlayAudio("sfx", "aud_clk_hint");
    interface::TaskPanelHoHintShow();
    interface::ItemPanelHoHintShow();
    return SpendCharge();
  }
  if (!next.empty()) common::LogTrace("[ H ] Hint show for < " + next + " >. ", 3);
  if (next.empty() || HintStep(next, step) == Shown::Nothing) HoHint_NoObjects();
}

void HoHint_NoObjects() { interface::DialogShow("hnt_nothing"); }

}  // namespace common_impl

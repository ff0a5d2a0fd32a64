#include "assets/shared/play_guide.h"

#include "assets/rules/events.h"
#include "assets/shared/chapters.h"
#include "assets/shared/common.h"
#include "assets/shared/core.h"
#include "assets/shared/interface/interface.h"
#include "platform/scene_tree.h"

using namespace platform;

namespace {

const std::string kHint = "obj_int_button_hint_button";

bool Is(const std::string& here, const std::string& asked) {
  return here == (asked == "none" ? "" : asked);
}

bool InTransit(Name picture) {
  const scene::Node* const node = scene::Find(picture);
  return node && node->state.visible && scene::UnderRoot(*node);
}

// Nothing that the player must wait for.
bool IsFree(const std::string&) {
  return !scene::Get("obj_int_lock").input && !InTransit("spr_room_black_screen") &&
         !subroom::IsAnim() && scene::Children("transporter_layer").empty();
}

// An item is reached by sliding the bar up and scrolling to its slot.
std::string WayToItem(const std::string& item) {
  constexpr double kHalfUp = 745;  // of the bar
  if (!interface::InventoryHas(item)) return "";
  if (scene::Get("int_inventory_impl").y > kHalfUp) return "spr_int_inventory";
  const scene::State& slot = scene::Get("hub_int_inventory_" + common::GetObjectName(item));
  if (slot.scale_x > 0) return "";
  return slot.x < 0 ? "obj_int_inventory_btn_left" : "obj_int_inventory_btn_right";
}

// Texts that lie over the scene until they have been read.
const std::map<std::string, std::string> kReadAway = {
    {"int_blackbartext", "obj_int_blackbartext_transpanent"},
    {"int_tutorial", "obj_int_tutorial_buttons_left"},
    {"int_dialog", "obj_dialog_transpanent"},
    {"int_dialog_task", "obj_int_dialog_task"},
    {"int_dialog_portrait", "obj_int_dialog_portrait_button"},
    {"int_dialog_secret", "obj_int_dialog_secret_button"},
};

// What a player goes through before asking for the next hint.
const std::map<std::string, std::string> kGoneThrough = {
    {"int_dialog_character", "obj_int_dialog_character_input"},
    {"int_dialog_ho", "obj_int_dialog_ho_button"},
};

std::string PressFirst(const std::string& wanted, const std::string& in_front) {
  for (std::string at = in_front; !at.empty(); at = scene::Parent(at)) {
    if (const auto text = kReadAway.find(at); text != kReadAway.end()) return text->second;
    if (const auto step = kGoneThrough.find(at); wanted == kHint && step != kGoneThrough.end())
      return step->second;
  }
  return wanted.starts_with("inv_") ? WayToItem(wanted) : "";
}

std::string Instead(const Names& condition) {
  const bool event = condition[0] == "done" || condition[0] == "started";
  if (!event || common_impl::EventRecord(condition.back())) return "it is not so";
  return "the chapter has no event " + condition.back();
}

std::string Where() {
  std::string where = "level ";
  for (const common::LevelRow& level : common::levels)
    if (modules::Find(level.name)) where += level.name;
  const std::pair<const char*, std::string> places[] = {{"room", room::GetCurrent()},
                                                        {"zone", common::GetCurrentSubRoom()},
                                                        {"view", interface::GetCurrentInv()}};
  for (const auto& [kind, name] : places)
    where += std::string(", ") + kind + " " + (name.empty() ? "none" : name);
  std::string windows;
  for (const std::string& window : scene::Children("int_window_hub"))
    if (window.starts_with("wnd_")) windows += " " + window;
  return where + ", windows" + (windows.empty() ? " none" : windows);
}

// Each mark of a hint is called after the object that it points at.
void FindMarked(const scene::Node& node, Names& marked) {
  for (const std::string begins : {"obj_hint_", "anm_int_effects_ho_hint_"})
    if (node.name.starts_with(begins)) marked.push_back(node.name.substr(begins.size()));
  for (const scene::Node* child : node.children) FindMarked(*child, marked);
}

// What lies on the back of something cannot be pressed there.
bool IsTurnedAway(const std::string& object) {
  const scene::Node* node = scene::Find(object);
  while (node && node->state.input) node = node->parent;
  return node;
}

Names Hinted() {
  const std::string trip = "obj_int_dialog_hint_teleport";
  const scene::Node* const offer = scene::Find(trip);
  if (offer && scene::IsShown(*offer)) return {trip};
  Names marked;
  FindMarked(scene::Root(), marked);
  // What can be dragged belongs on the other; an item whose view is open already needs no press.
  std::ranges::stable_sort(marked, [](const std::string& a, const std::string& b) {
    return scene::Get(a).drag > scene::Get(b).drag;
  });
  if (marked.size() > 1 && !scene::Get(marked[0]).drag)
    std::erase_if(marked, [](const std::string& name) { return name.starts_with("inv_"); });
  // A mark with a place of its own on a button means the button.
  if (marked.size() == 1 && (!scene::Get(marked[0]).press || IsTurnedAway(marked[0])))
    if (const scene::Node* const button = scene::At(scene::Position(marked[0])))
      marked[0] = button->name;
  return marked;
}

// By the developer's jump, whatever build it is. The record is then that of a player who has come
// here by the menu, where the bonus chapter is only for those who have won the story, and what can
// be played again for those who have won both.
void Begin(const std::string& level) {
  if (!modules::IsOffered("assets/levels/" + level + "/mod_" + level))
    throw play::Failure("there is no level " + level);
  common::BeginAnew(level);
  CurrentGame().Advance(1);
  common::progress_common()["gamestart"] = true;
  const std::string type = common::currentprogress();
  if (type != "ext" && type != "scr") return;
  common::progress_common("std")["gamewin"] = true;
  profiles::profile_global()["bonusunlock"] = true;  // the menu need not tell it
  if (type != "scr") return;
  common::progress_common("ext")["gamewin"] = true;
  profiles::profile_global()["secretunlock"] = true;
}

// Tests of a late room need not play the whole chapter.
void TakeUp(const std::string& event, const std::string& room) {
  const auto& rows = common::game().progress_names_room;
  if (std::ranges::find(rows, event, &common::ProgressRow::event) == rows.end())
    throw play::Failure("the chapter has no event " + event);
  if (std::ranges::count(common::game().room_names, room) == 0)
    throw play::Failure("the chapter has no room " + room);
  common::progress_entry("see_tutorial")["start"] = 1;
  common::progress_entry("see_tutorial")["state"]["no"] = 1;
  common::TakeUp(event, room);
  CurrentGame().Advance(1);
}

}  // namespace

play::Guide PlayGuide() {
  return {
      .conditions =
          {{"done", common_impl::IsEventDone},
           {"started", common_impl::IsEventStart},
           {"level", [](const std::string& name) { return modules::Find(name) != nullptr; }},
           {"room", [](const std::string& name) { return Is(room::GetCurrent(), name); }},
           {"zone", [](const std::string& name) { return Is(common::GetCurrentSubRoom(), name); }},
           {"view", [](const std::string& name) { return Is(interface::GetCurrentInv(), name); }},
           {"item", interface::InventoryHas},
           {"free", IsFree}},
      .instead = Instead,
      .first = PressFirst,
      .where = Where,
      .hint = kHint,
      .hint_charged = [] { return IsFree("") && interface::ButtonHintGetTime() == 0; },
      .hinted = Hinted,
      .begin = Begin,
      .take_up = TakeUp};
}

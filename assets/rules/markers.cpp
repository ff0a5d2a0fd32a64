#include "assets/rules/markers.h"

#include <algorithm>
#include <set>

#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "platform/scene_tree.h"

// A marker is a holder, which has the place and fades, with an animation in it. That a thing is
// marked is known from its holder alone: whoever deletes the thing or its place ends the marker.
namespace common_impl {
namespace {

const std::string kCloseButton = "obj_int_frame_subroom_button_";

struct MarkersState {
  std::set<std::string> targets;
};

std::string Holder(const std::string& target) { return "obj_hint_" + target; }
std::string Effect(const std::string& target) { return "anm_hint_" + target; }
std::string Countdown(const std::string& target) { return "tmr_inv_" + target; }

void Remove(const std::string& target) {
  scene::Delete(Holder(target));
  scene::Delete(Countdown(target));
}

void End(const std::string& target) {
  modules::State<MarkersState>().targets.erase(target);
  Remove(target);
}

// What lies in an item's view or on the interface is marked there: the mark makes way with it.
std::string MarkerParent(const std::string& target, const std::string& place) {
  if (target.starts_with(kCloseButton)) return target.substr(kCloseButton.size());
  if (target.find("deploy_inv") != std::string::npos) return "int_deploy_inv";
  if (target.starts_with("obj_int_")) return scene::Parent(target);
  return place;
}

void CreateEffect(const std::string& target, const std::string& picture) {
  scene::Create(scene::Animation, Effect(target), Holder(target),
                {.input = false,
                 .r = 0.3,
                 .g = 0.8078,
                 .b = 0.8196,
                 .res = "assets/interface/resources/fx/hint/" + picture});
}

// Wide enough to stand around the thing.
double ScaleFor(const std::string& target) {
  const Point thing = scene::Size(target);
  const Rect& area = scene::Get(target).hit;
  const double across = std::max({thing.x, thing.y, area.w, area.h});
  return std::clamp(1.2 * across / scene::Size(Effect(target)).x, 1.0, 3.5);
}

// It may be taken or covered in many ways, by a find, another level of a search, a win. What only
// hides behind its twin, as in the secret room, is still there.
struct There {
  explicit There(const std::string& thing) {
    const scene::Node* const node = scene::Find(thing);
    const bool hides = scene::Exists(thing + "_morph");
    shown = node && (hides || scene::IsShown(*node));
    pressed = node && (hides || node->state.input);
  }
  bool shown, pressed;
};

void Look(const std::string& thing, const std::string& mark, There first, const Fn& end) {
  common::RunLater("tmr_" + mark, 0.1, [=] {
    if (!scene::Exists(mark)) return;
    const There now(thing);
    const bool gone = now.shown < first.shown || now.pressed < first.pressed;
    gone ? end() : Look(thing, mark, first, end);
  });
}

}  // namespace

void KeepWith(const std::string& thing, const std::string& mark, const Fn& end) {
  Look(thing, mark, There(thing), end);
}

bool IsMarked(const std::string& target) { return scene::Exists(Holder(target)); }

void CreateHintObj(const std::string& target, const std::string& place) {
  modules::Call("cheater", "HintMade", target);
  const std::string parent = MarkerParent(target, place);
  const Point at = scene::Position(target, parent);
  scene::Create(scene::Group, Holder(target), parent,
                {.input = false, .alpha = 0, .x = at.x, .y = at.y, .z = 1000});
  modules::State<MarkersState>().targets.insert(target);
  CreateEffect(target, "anm_hint");
  const double scale = ScaleFor(target);
  scene::Set(Effect(target), {.scale_x = scale, .scale_y = scale});
  anim::Play(Effect(target), "DoAnim");
  KeepWith(target, Holder(target), [target] { End(target); });

  const bool in_zone = common::GetObjectPrefix(place) == "zz" && !target.starts_with(kCloseButton);
  const double out = in_zone ? 2.3 : 2.5;
  anim::Run(Holder(target), anim::Alpha, {{0, 0, 0}, {0.4, 0, 1}, {out, 0, 1}, {out + 0.4, 0, 0}},
            [target] { End(target); });
}

// The bar may slide away with the item meanwhile, so a timer of its own ends the marker.
void CreateInvHintPartSys(const std::string& item) {
  interface::InventoryOpen();
  interface::InventoryShowObject(item);
  scene::Create(scene::Group, Holder(item), item, {.input = false});
  modules::State<MarkersState>().targets.insert(item);
  CreateEffect(item, "anm_hint_inventory");
  anim::Play(Effect(item), "DoAnim");
  anim::Run(Holder(item), anim::Alpha, {{0, 0, 1}, {2.5, 0, 1}, {2.8, 0, 0}});
  scene::Create(scene::Timer, Countdown(item), "int_top");
  timer::Run(Countdown(item), 2.8, [item] { End(item); });
}

void DeleteHintFx() {
  for (const std::string& target : std::exchange(modules::State<MarkersState>().targets, {})) {
    Remove(target);
  }
}

}  // namespace common_impl

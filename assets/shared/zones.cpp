// Close-ups: each grows out of the point that was pressed, over the room or over one another.
//
// There are two stacks. GetCurrentSubRoom tells of the first: a zone leaves it as soon as it is
// asked to close. On screen it stays until it has shrunk; only then its Close runs, and the room
// below wakes.
#include <algorithm>
#include <set>

#include "assets/rules/hooks.h"
#include "assets/rules/port.h"
#include "assets/shared/core.h"
#include "assets/shared/lock.h"
#include "platform/hooks.h"

namespace subroom {
namespace {

constexpr char kContainer[] = "subroom";
constexpr char kDim[] = "spr_subroom_black_screen";
constexpr char kCatcher[] = "obj_subroom_subroom";  // takes what misses the top zone
constexpr double kDimness = 0.8;
constexpr double kTime = 0.5;

struct Zone {
  std::string name;
  Point start, target;
};

struct Stack {
  std::vector<Zone> zones;  // on screen, the top one last
  std::string frozen_room;
  std::set<std::string> moving;
};
Stack& stack() { return modules::State<Stack>(); }

std::string Word(const std::string& zone) { return common::GetObjectName(zone); }

void Opened(const std::string& zone) {
  scene::Set(zone, {.input = true, .cached = false});
  modules::Hook(zone, "Open");
  stack().moving.erase(zone);
}

void WakeRoom() {
  scene::Set(kContainer, {.active = false, .visible = false, .input = false});
  scene::Detach(kDim);
  // The player may have left for another room meanwhile, which wakes by itself.
  if (room::IsSwitching() || room::GetCurrent() != stack().frozen_room) return;
  room::SetCurrentRoomActive(true);
  room::SetCurrentRoomInput(true);
}

void Closed(const std::string& zone) {
  std::vector<Zone>& zones = stack().zones;
  interface::HideFrameSubroom(zone);
  scene::Set(zone, {.cached = false});
  modules::Hook(zone, "Close");
  scene::Detach(zone);
  if (port::inDevices()) {
    scene::Unload(zone);
    debug::ReleaseUnused();
  }
  std::erase_if(zones, [&](const Zone& one) { return one.name == zone; });
  scene::Set(kCatcher, {.z = double(zones.size())});
  if (zones.empty()) WakeRoom();
  stack().moving.erase(zone);
}

void ZoomIn(const Zone& zone) {
  stack().moving.insert(zone.name);
  anim::Run(zone.name, anim::Alpha, {{0, 0, 0}, {kTime, 1, 1}});
  anim::Run(zone.name, anim::Place,
            {{0, 0, zone.start.x, zone.start.y}, {kTime, 1, zone.target.x, zone.target.y}});
  anim::Run(zone.name, anim::Scale, {{0, 0, 0}, {kTime * 4 / 5, 3, 1.1}, {kTime, 3, 1}},
            common::Locked([name = zone.name] { Opened(name); }));
  anim::Run(kDim, anim::Alpha, {{kTime, 0, kDimness}});

  const Point size = scene::Size(zone.name);
  const Rect whole = {-size.x / 2, -size.y / 2, size.x, size.y};
  scene::Set(zone.name, {.hit = whole});
  scene::Set(
      "obj_" + Word(zone.name) + "_crop",
      {.clip = true, .clip_x = whole.x, .clip_y = whole.y, .clip_w = whole.w, .clip_h = whole.h});
}

void ZoomOut(const Zone& zone, bool over_another) {
  stack().moving.insert(zone.name);
  anim::Run(zone.name, anim::Alpha, {{0, 0, 1}, {kTime, 0, 0}});
  anim::Run(zone.name, anim::Place,
            {{0, 0, zone.target.x, zone.target.y}, {kTime, 0, zone.start.x, zone.start.y}});
  anim::Run(zone.name, anim::Scale, {{0, 0, 1}, {kTime / 5, 3, 1.1}, {kTime, 3, 0}},
            common::Locked([name = zone.name] { Closed(name); }));
  if (!over_another) anim::Run(kDim, anim::Alpha, {{0, 0, kDimness}, {kTime, 0, 0}});
}

void Close(const std::string& name, bool over_another) {
  std::vector<Zone>& zones = stack().zones;
  const auto zone =
      std::find_if(zones.begin(), zones.end(), [&](const Zone& one) { return one.name == name; });
  if (zone == zones.end()) return;
  const Zone closing = *zone;  // PreClose may open another
  scene::Set(name, {.input = false});
  modules::Hook(name, "PreClose");
  scene::Set(name, {.cached = true});
  ZoomOut(closing, over_another);
}

}  // namespace

void Define(const std::string& zone) { modules::Define(zone); }
bool IsAnim() { return !stack().moving.empty(); }

void Open(const std::string& name, const std::string& frame, Point start, Point target,
          std::optional<Point> close_button) {
  Stack& own = stack();
  own.frozen_room = room::GetCurrent();
  own.zones.push_back({name, start, target});
  const double depth = double(own.zones.size());
  room::SetCurrentRoomActive(false);
  room::SetCurrentRoomInput(false);
  scene::Set(kContainer, {.active = true, .visible = true, .input = true});
  scene::Attach(kDim, kContainer);
  scene::Set(kCatcher, {.z = depth});
  scene::Set(name, {.input = false, .z = depth});
  scene::Attach(name, kContainer);
  ZoomIn(own.zones.back());
  interface::ShowFrameSubroom(name, frame);
  modules::Hook(name, "PreOpen");
  const Point size = scene::Size(name);
  interface::ConstructFrameSubroom(size.x, size.y, close_button);
  scene::Set(name, {.cached = true});
}

}  // namespace subroom

namespace common {
namespace {

struct Zones {
  Names open;  // the top one last
};
Names& OpenZones() { return modules::State<Zones>().open; }

void AllowSlider() { scene::Set("obj_int_slider_check_zz", {.input = true}); }

}  // namespace

void GotoSubRoom(const std::string& zone, const std::string& frame, std::optional<Point> start,
                 Point target, std::optional<Point> close_button) {
  OpenZones().push_back(zone);
  const Point from = start.value_or(input::Pointer());
  modules::Call("cheater", "StartUpdateSubroom", zone);
  bus::Send("reset_zoom_command");
  port::TapDown(0.5);
  port::Scale(false);
  port::HidePopUp();
  CallRoomEventHandlers(zone);
  scene::Expect(zone);
  common_impl::GotoSubRoom(zone, frame, from, target, close_button);
}

void CloseSubRoom() {
  Names& open = OpenZones();
  if (open.empty()) return;
  AllowSlider();
  port::TapDown(0.5);
  port::Scale(true);
  port::HidePopUp();
  const std::string top = open.back();
  subroom::Close(top, open.size() > 1);
  std::erase(open, top);
}

void CloseSubRoomAll() {
  AllowSlider();
  const Names open = OpenZones();
  for (size_t zone = open.size(); zone-- > 0;) subroom::Close(open[zone], zone + 1 < open.size());
  OpenZones().clear();
}

std::string GetCurrentSubRoom() {
  const Names& open = OpenZones();
  return open.empty() ? "" : open.back();
}

bool IsInSubRoom() { return !OpenZones().empty(); }

bool ApplyObj(const std::string& object, const std::string& target) {
  return scene::Overlap(object, target, IsInSubRoom() ? GetCurrentSubRoom() : room::GetCurrent());
}

}  // namespace common

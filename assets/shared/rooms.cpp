// The room on screen, and the way to the next one through black.
//
// Between the fades nothing of either room can be pressed. At the black moment the old room has
// closed, the new one is not yet there, and the game is saved.
#include "assets/rules/hooks.h"
#include "assets/rules/port.h"
#include "assets/shared/core.h"
#include "assets/shared/interface/widgets.h"
#include "platform/hooks.h"

namespace room {
namespace {

constexpr char kHub[] = "room_hub";  // holds what is not on screen
constexpr char kBlack[] = "spr_room_black_screen";
constexpr double kFade = 0.5;

struct Passage {
  std::string current, next;
  enum { Still, ToBlack, FromBlack } phase = Still;
};
Passage& passage() { return modules::State<Passage>(); }

void FadeBlack(double from, double to, Fn end) {
  scene::Set(kBlack, {.active = true, .visible = true, .x = 512, .y = 384});
  anim::Run(kBlack, anim::Alpha, {{0, 0, from}, {kFade, 0, to}}, std::move(end));
}

// Close-ups open at once, so they are drawn while the player looks around.
void ExpectZones(const std::string& room) {
  const std::string gate = "gzz_" + common::GetObjectName(room) + "_";
  for (const std::string& child : scene::Children(room))
    if (child.starts_with(gate)) scene::Expect("zz_" + child.substr(gate.size()));
}

void Arrived() {
  Passage& own = passage();
  own.phase = Passage::Still;
  modules::Hook(own.current, "Open");
  if (own.phase != Passage::Still) return;  // it has sent the player on
  ExpectZones(own.current);
  scene::Set(own.current, {.active = true, .input = true});
  scene::Set(kBlack, {.active = false, .visible = false});
  scene::Attach(kBlack, kHub);
}

void AtBlack() {
  Passage& own = passage();
  if (!own.current.empty()) {
    modules::Hook(own.current, "Close");
    scene::Attach(own.current, kHub);
    scene::Set(own.current, {.active = true});
  }
  own.current = own.next;
  own.phase = Passage::FromBlack;
  common::SaveGame();
  scene::Attach(own.current, "level_layer");
  modules::Hook(own.current, "PreOpen");
  if (own.phase != Passage::FromBlack) return;
  scene::Expect(own.current);  // once more: a board has all its pieces now
  scene::Set(own.current, {.active = false, .visible = true, .input = false, .alpha = 1});
  FadeBlack(1, 0, Arrived);
}

// Asked again on the way out, the player arrives at the later room.
void Switch(const std::string& room) {
  Passage& own = passage();
  own.next = room;
  if (own.phase == Passage::ToBlack) return;
  scene::Attach(kBlack, "level_layer");
  if (own.current.empty()) return AtBlack();
  double darkness = own.phase == Passage::FromBlack ? scene::Get(kBlack).alpha : 0;
  // Behind a film that fades out the old room is not seen again.
  if (!interface::GetDialogVideoActive().empty()) darkness = 1;
  own.phase = Passage::ToBlack;
  modules::Hook(own.current, "PreClose");
  scene::Set(own.current, {.active = false, .input = false});
  FadeBlack(darkness, 1, AtBlack);
}

}  // namespace

std::string GetCurrent() { return passage().current; }
bool IsSwitching() { return passage().phase != Passage::Still; }
void Define(const std::string& object) { scene::Attach(object, kHub); }
void SetCurrentRoomActive(bool on) { scene::Set(passage().current, {.active = on}); }
void SetCurrentRoomInput(bool on) { scene::Set(passage().current, {.input = on}); }

}  // namespace room

namespace common {
namespace {

struct Place {
  std::string currentroom;
};

}  // namespace

std::string GetCurrentRoom() { return modules::State<Place>().currentroom; }

std::string ExitRoom(const std::string& scene) {
  const auto found = game().exit_rooms.find(scene);
  return found == game().exit_rooms.end() ? "" : found->second;
}

void GotoRoom(const std::string& room, bool no_bookkeeping) {
  if (!scene::Exists(room)) {
    log::Line("There is no room < " + room + " > yet.");
    return DialogWindowShow("common", "notbuilt");
  }
  if (!is_inmenunow() && !no_bookkeeping) {
    modules::State<Place>().currentroom = room;
    progress_common()["currentroom"] = room;
    CallRoomEventHandlers(room);
  }
  modules::Call("cheater", "UpdateRoom", room);
  port::GrmLightOn(room);
  bus::Send("reset_zoom_command");
  port::Scale(true, room);
  port::HidePopUp();
  interface::DialogHide();  // what it tells was asked in the room before
  common_impl::GotoRoom(room);
  scene::Expect(room);
  room::Switch(room);
}

}  // namespace common

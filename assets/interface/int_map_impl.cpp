#include "assets/rules/cursors.h"
#include "assets/rules/galleries.h"
#include "assets/rules/gates.h"
#include "assets/shared/chapters.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

// One for each chapter.
std::string Screen(int number) { return "map_screen_" + std::to_string(number); }

constexpr char kLit[] = "tmr_map_port_click";
const std::string kPieces = "assets/interface/";
constexpr double kView = 0.293;  // of a small picture, to fill a card

// The plan of the running chapter: where the player has been, what is closed, and where something
// is left to do. A room is lit while it is pressed; letting go on it travels there.
//
// What it knows of a room is not saved. The story tells it again when a game is loaded.
class MapSkin : public Skin {
 public:
  // Its widget fades as a whole when the interface makes way for a gallery.
  MapSkin() : Skin("map", 0, {.object = "int_map_impl"}) {}

  void Init() override {
    for (int i = 1; scene::Exists("obj_" + Screen(i)); ++i)
      for (const std::string& room : scene::Children("obj_" + Screen(i)))
        AddRoom(room.substr(Screen(i).size() + 5), std::to_string(i));  // spr_<screen>_<word>
    const Glow glow = {.even = true};
    for (const std::string gallery : {"achievements", "collectibles", "collectibles2"})
      Button(
          "obj_map_btn_bonus_" + gallery,
          [gallery] { common_impl::EnterRmWithoutInterface("rm_" + gallery); }, glow);
    Button(
        "obj_map_btn_close", [] { MapClose(); }, glow);
    scene::Create(scene::Timer, kLit, root);
  }

  void ShowAnim(const Fn& end) override {
    const Room* const here = Find(here_);
    ShowScreen(here ? here->screen : "1");
    if (here) {
      scene::Attach("obj_map_marker_player", "obj_map_marker_player_place" + here->suffix);
      scene::Set("obj_map_marker_player", {.visible = true, .x = 0, .y = 0});
    }
    for (const auto& [word, room] : rooms_) Refresh(room);
    Skin::ShowAnim(end);
  }

  void Visit(const std::string& word) {
    Room* const room = Find(word);
    if (!room) return;
    room->visit = true;
    here_ = word;
    scene::Set(room->Area(), {.active = true, .input = true});
    scene::Set(room->Marker("_undiscovered"), {.visible = false});
  }
  void Lock(const std::string& word, bool locked) {
    if (Room* const room = Find(word)) room->lock = locked;
  }
  void SetTask(const std::string& word, bool has_task) {
    if (Room* const room = Find(word)) room->activ = has_task;
  }

 private:
  struct Room {
    std::string screen;
    std::string suffix;  // of all objects that show it
    bool visit = false, lock = false, activ = false;

    std::string Area() const { return "spr_map" + suffix; }
    std::string Marker(const std::string& part) const { return "obj_map_marker" + part + suffix; }
  };

  Room* Find(const std::string& word) {
    const auto room = rooms_.find(word);
    return room == rooms_.end() ? nullptr : &room->second;
  }

  void AddRoom(const std::string& word, const std::string& screen) {
    const Room room = {.screen = screen, .suffix = "_screen_" + screen + "_" + word};
    rooms_[word] = room;
    const std::string area = room.Area(), on = area + "_on", off = area + "_off",
                      view = area + "_view";
    for (const std::string& part : {view, on, off}) scene::Clone(area, part, area);
    const std::string& chapter = common::levels.at(std::stoi(screen)).name;
    // The room as it was found, behind the frame of its card.
    scene::Set(view, {.active = true,
                      .input = false,
                      .x = 0,
                      .y = 0,
                      .z = -1,
                      .scale_x = kView,
                      .scale_y = kView,
                      .res = "assets/levels/" + chapter + "/rm_" + word + "/miniback"});
    scene::Set(on, {.active = true,
                    .input = false,
                    .alpha = 0,
                    .x = 0,
                    .y = 0,
                    .res = kPieces + "map_card_lit"});
    scene::Set(off,
               {.active = true, .input = false, .x = 0, .y = 0, .res = kPieces + "map_unknown"});
    scene::Set(area, {.res = kPieces + "map_card",
                      .hit = Rect{-120, -70, 240, 140},
                      .press = [this, word, on] { Press(word, on); },
                      .release = [word] { Release("rm_" + word); },
                      .enter = [] { common_impl::SetCursor(CURSOR_HAND); },
                      .leave = [] { common_impl::SetCursor(CURSOR_DEFAULT); }});

    scene::CloneTree("obj_map_marker", "obj_map_screen_" + screen, room.suffix);
    const scene::State& place = scene::Get(area);
    scene::Set(room.Marker(""), {.input = false, .x = place.x, .y = place.y + 2, .z = 3});
  }

  static void ShowScreen(const std::string& screen) {
    for (int i = 1; scene::Exists("obj_" + Screen(i)); ++i) {
      const std::string number = std::to_string(i);
      const bool shown = number == screen;
      scene::Set("obj_" + Screen(i), {.input = shown, .alpha = shown});
      scene::Set("spr_int_map_back_lvl_" + number,
                 {.visible = shown, .input = false, .alpha = shown});
    }
    scene::Set("obj_map_paper", {.visible = true, .alpha = 1});
  }

  static void Refresh(const Room& room) {
    scene::Set(room.Area() + "_off", {.visible = !room.visit});
    if (!room.visit) return;
    scene::Set(room.Area(), {.input = !room.lock});
    scene::Set(room.Marker("_blocked"), {.visible = room.lock});
    scene::Set(room.Marker("_task"), {.visible = !room.lock && room.activ});
    scene::Set(room.Marker("_no_task"), {.visible = !room.lock && !room.activ});
  }

  static void Press(const std::string& word, const std::string& light) {
    EndLight();
    common_impl::SetCursor(CURSOR_HAND);
    common_impl::PopupShow(word);
    scene::Set(light, {.alpha = 1});
    timer::Run(kLit, 2, [light] {
      common_impl::SetCursor(CURSOR_DEFAULT);
      common_impl::PopupHide();
      scene::Set(light, {.alpha = 0});
    });
  }

  static void EndLight() {
    if (!timer::Running(kLit)) return;
    const Fn end = timer::End(kLit);
    timer::Stop(kLit);
    end();
  }

  static void Release(const std::string& room) {
    EndLight();
    if (room::GetCurrent() != room) return common::GotoRoom(room);  // which puts the map away
    MapClose();
  }

  std::map<std::string, Room> rooms_;
  std::string here_;  // where the player was last
};

MapSkin* TheMapSkin() { return modules::As<MapSkin>("int_map_impl"); }

}  // namespace

void VisitMapRoom(const std::string& word) {
  if (TheMapSkin()) TheMapSkin()->Visit(word);
}
void LockMapRoom(const std::string& word, bool locked) {
  if (TheMapSkin()) TheMapSkin()->Lock(word, locked);
}
void ActiveTaskRoom(const std::string& word, bool has_task) {
  if (TheMapSkin()) TheMapSkin()->SetTask(word, has_task);
}

std::unique_ptr<modules::Module> int_map_impl() { return std::make_unique<MapSkin>(); }

}  // namespace interface

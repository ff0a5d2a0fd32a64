// The panel's lists: of the story, of the chapter's rooms and of the sounds that play.
#include "assets/rules/item_zoom.h"
#include "assets/shared/audio.h"
#include "assets/shared/cheater/cheater.h"
#include "assets/shared/common.h"
#include "platform/speaker.h"

namespace cheater {
namespace {

constexpr int kRows = 35, kColumns = 5;
constexpr double kWidth = 160, kHeight = 20;

const Names kLists = {"room", "progress", "execute", "music"};

void SetArrow(const std::string& side, const std::string& list, bool on) {
  scene::Set("obj_cheater_" + list + "_arrow_" + side, {.visible = on, .input = on});
}

// A film would lead away again at its end.
void Jump(const std::string& room) {
  modules::Call("int_dialog_video", "SkipClick");
  common_impl::HideDeployInv();
  common::CloseSubRoomAll();
  common::GotoRoom(room);
  ButtonDown("room");
}

std::vector<Row> RoomRows() {
  std::vector<Row> rows;
  for (const std::string& room : common::game().room_names) {
    const std::string kind = common::GetObjectPrefix(room);
    rows.push_back({.text = room,
                    .press = [room] { Jump(room); },
                    .g = kind == "ho" ? 1 : 0.95,
                    .b = kind == "mg" ? 1 : 0.95});
  }
  return rows;
}

// What sounds now. The last effect is over before one has read its name, so it stays, and is
// darker.
std::vector<Row> MusicRows() {
  std::vector<Row> rows;
  for (const std::string type : {"sfx", "env", "mus_env", "voc"})
    for (const std::string& path : common::GetAudio(type)) {
      const bool sounds = sound::Playing("assets/audio/" + path);
      const double light = sounds ? 1 : 0.6;
      if (sounds || type == "sfx")
        rows.push_back({.text = path, .r = light, .g = light, .b = light});
    }
  return rows;
}

// The menu and the extras have a tune of their own, which stands above the list.
void ShowMusic(int shift) {
  const Names tune = common::GetAudio("mus");
  scene::Set("txt_cheater_music_tune", {.text = tune.empty() ? "" : tune.back()});
  Fill("music", MusicRows(), shift);
  common::RunLater("tmr_cheater_music", 0.5, [] {
    if (scene::Get("cheater_music_list").visible) ShowMusic(panel().column["music"]);
  });
}

// All events up to the one under the pointer are darker: a press does them all.
void Darken(int first, int last, double by) {
  for (int row = first; row <= last; ++row) {
    const std::string sprite = "spr_cheater_progress_" + std::to_string(row);
    const scene::State& now = scene::Get(sprite);
    scene::Set(sprite, {.r = now.r * by, .g = now.g * by, .b = now.b * by});
  }
}

void AddRow(const std::string& list, const Row& row, int number, const std::string& column) {
  const std::string name = "cheater_" + list + "_" + std::to_string(number);
  const double width = list == "music" ? 360 : kWidth, y = kHeight * ((number - 1) % kRows);
  // All letters of this font are as wide as the next, and long names get smaller ones.
  const double letter = width / (0.61 * static_cast<double>(row.text.size()));
  scene::Create(scene::Sprite, "spr_" + name, column,
                {.x = (width - kWidth) / 2,
                 .y = y,
                 .scale_x = width / 2,
                 .scale_y = kHeight / 2,
                 .r = row.r,
                 .g = row.g,
                 .b = row.b,
                 .res = "assets/shared/cheater/editor_back",
                 .press = row.press});
  scene::Create(scene::Text, "txt_" + name, column,
                {.input = false,
                 .x = -kWidth / 2,
                 .y = y,
                 .r = 0,
                 .g = 0,
                 .b = 0,
                 .text = row.text,
                 .font = "assets/shared/cheater/courier_new",
                 .raw = true,
                 .font_size = std::min(12.0, letter),
                 .align = 0});
  if (list == "room") Glow("spr_" + name);
  if (list != "progress") return;
  const int first = panel().column[list] * kRows + 1;
  scene::Set("spr_" + name, {.enter =
                                 [=] {
                                   input::Cursor(CURSOR_HAND);
                                   Darken(first, number, 0.75);
                                   scene::Set("spr_cheater_progress_arrow_left", {.r = 0});
                                 },
                             .leave =
                                 [=] {
                                   input::Cursor(CURSOR_DEFAULT);
                                   Darken(first, number, 1 / 0.75);
                                   scene::Set("spr_cheater_progress_arrow_left", {.r = 1});
                                 }});
}

}  // namespace

void Fill(const std::string& list, const std::vector<Row>& rows, int shift) {
  const std::string hub = "cheater_" + list + "_names";
  const int first = shift * kRows, page = kRows * kColumns, all = static_cast<int>(rows.size());
  // One last room or sound still finds a place beside the page.
  const bool cut = all - first > page + (list == "progress" ? 0 : 1);
  panel().column[list] = shift;
  for (const std::string& column : scene::Children(hub)) scene::Delete(column);
  scene::Set(hub, {.x = -kWidth * shift});
  for (int row = first; row < (cut ? first + page : all); ++row) {
    const int number = row / kRows;
    const std::string column = "cheater_" + list + "_column_" + std::to_string(number + 1);
    if (row % kRows == 0) scene::Create(scene::Group, column, hub, {.x = kWidth * number});
    AddRow(list, rows[row], row + 1, column);
  }
  SetArrow("left", list, shift != 0);
  SetArrow("right", list, cut);
}

void Show(const std::string& list, int shift) {
  if (list == "music") return ShowMusic(shift);
  Fill(list, list == "room" ? RoomRows() : ProgressRows(), shift);
}

void ButtonDown(const std::string& list) {
  for (const std::string& one : kLists) {
    const std::string container = "cheater_" + one + "_list";
    const bool open = one == list && !scene::Get(container).visible;
    if (one == list) scene::Set("cheater_close", {.input = open});
    if (open && one != "execute") Show(one);
    scene::Set(container, {.visible = open, .input = open});
    scene::Set("spr_cheater_" + one + "_back", {.b = open ? 0 : 1});
  }
}

void Close() {
  for (const std::string& list : kLists)
    if (scene::Get("cheater_" + list + "_list").visible) return ButtonDown(list);
}

}  // namespace cheater

// The console: what is typed there goes to the log. Its keyboard on the screen serves touch
// screens.
#include "assets/shared/cheater/cheater.h"
#include "assets/shared/common.h"
#include "platform/letters.h"

namespace cheater {
namespace {

constexpr char kField[] = "ted_cheater_execute";
constexpr char kBoard[] = "cheater_console_keyboard_keys";

struct Keyboard {
  bool digits = false, shift = false;
};
Keyboard& keyboard() { return modules::State<Keyboard>(); }

std::string Caption(const std::string& key) { return "txt_" + std::string(kBoard) + "_" + key; }

// A row of letters and signs; a space leaves the key as it is.
void Label(int row, int first, Name letters) {
  for (size_t i = 0; i < letters.size(); ++i)
    if (letters[i] != ' ')
      scene::Set(Caption(std::to_string(row) + "_" + std::to_string(first + i)),
                 {.text = std::string(1, letters[i])});
}

void Update() {
  const auto [digits, shift] = keyboard();
  Label(1, 1, digits ? (shift ? "" : "1234567890") : shift ? "QWERTYUIOP" : "qwertyuiop");
  Label(2, 1, digits ? (shift ? " \\      '" : "#/{}()*:\"") : shift ? "ASDFGHJKL" : "asdfghjkl");
  Label(3, 2, digits ? (shift ? "" : "[]+=-_;") : shift ? "ZXCVBNM" : "zxcvbnm");
  Label(4, 2, ", .");  // around the space key
  scene::Set(Caption("3_1"), {.text = "shift"});
}

void ShiftDown() {
  keyboard().shift = !keyboard().shift;
  Update();
}

void Add(const std::string& symbol) {
  scene::Set(kField, {.text = scene::Get(kField).text + symbol});
  if (keyboard().shift) ShiftDown();
}

void ShowKeyboard() {
  const bool on = !scene::Get(kBoard).visible;
  scene::Set(kBoard, {.visible = on, .input = on});
  keyboard() = {};
  if (on) Update();
}

// The key shows the layout that it leads back to.
void Switch() {
  bool& digits = keyboard().digits;
  scene::Set(Caption("4_1"), {.text = digits ? "123" : "abc"});
  digits = !digits;
  keyboard().shift = false;
  Update();
}

void Backspace() {
  std::string text = scene::Get(kField).text;
  letters::RemoveLast(text);
  scene::Set(kField, {.text = text});
}

void LogText() {
  common::LogTrace("Code executed: " + scene::Get(kField).text);
  ShowKeyboard();
}

}  // namespace

void InitConsole() {
  const std::map<std::string, std::pair<std::string, Fn>> others = {
      {"1_11", {"del", Backspace}},
      {"3_1", {"shift", ShiftDown}},
      {"3_9", {"log", LogText}},
      {"4_1", {"123", Switch}},
      {"4_3", {"space", [] { Add(" "); }}}};
  constexpr int kKeys[] = {11, 9, 9, 4};
  for (int row = 1; row <= 4; ++row) {
    for (int column = 1; column <= kKeys[row - 1]; ++column) {
      const std::string key = std::to_string(row) + "_" + std::to_string(column);
      const std::string sprite = "spr_" + std::string(kBoard) + "_" + key;
      scene::Set(sprite, {.press = [key] { Add(scene::Get(Caption(key)).text); }});
      Glow(sprite);
      const auto other = others.find(key);
      if (other == others.end()) continue;
      scene::Set(sprite, {.press = other->second.second});
      scene::Set(Caption(key), {.text = other->second.first});
    }
  }
  scene::Set(kField, {.typed = FinishNote});
  scene::Set("spr_cheater_console_clear", {.press = [] { scene::Set(kField, {.text = ""}); }});
  Glow("spr_cheater_console_clear", 1);
  scene::Set("spr_cheater_console_keyboard", {.press = ShowKeyboard});
  Glow("spr_cheater_console_keyboard", 0.9);
}

}  // namespace cheater

// A new player's name, typed with the mouse or the keyboard.
#include <algorithm>

#include "assets/rules/port.h"
#include "assets/shared/dialogs/dialog.h"
#include "assets/shared/letters.h"
#include "platform/letters.h"

namespace common {
namespace {

constexpr char kWindow[] = "wnd_dialog_addprofile";
constexpr char kField[] = "ted_dialog_addprofile";
constexpr char kKeyboard[] = "wnd_dialog_addprofile_keyboard";
constexpr char kKey[] = "wnd_dialog_addprofile_";
constexpr size_t kMostTapped = 10, kMostTyped = 30;  // letters

// The first key replaces it. A phone says it in its own language, whatever the game speaks.
std::string Offered() {
  return strings::Get("str_dialog_addprofile_name_" +
                      (port::inDevices() ? port::ios_lang() : "en"));
}

std::string Trimmed(std::string name) {
  name.erase(0, name.find_first_not_of(' '));
  name.erase(name.find_last_not_of(' ') + 1);
  while (letters::Count(name) > kMostTyped) letters::RemoveLast(name);
  return name;
}

bool IsTaken(const std::string& name) {
  const Names players = profiles::List();
  return std::any_of(players.begin(), players.end(),
                     [&](const std::string& one) { return Lower(one) == Lower(name); });
}

class AddProfile : public Dialog {
 public:
  AddProfile() : Dialog("addprofile", {760, 540, 85, 85, 85, 85}) {
    Buttons({"left", "center", "right"});
    for (const std::string& key : scene::Children(kKeyboard)) {
      scene::Set(key, {.press = [this, key] { Tap(key); }});
    }
    scene::Set(kField, {.typed = [this] {
                 if (scene::Get(kWindow).input) Create();  // not under a box, nor a second time
               }});
  }

  void Open(const std::string& form) override {
    LogTrace("addprofile command = " + form);
    scene::Set(kKeyboard, {.active = true, .visible = true, .input = true, .alpha = 1});
    scene::Set(kField, {.visible = true, .text = Offered(), .raw = true});
    if (port::inDevices()) phone::Analytics(4);
    ShowButtons(form == "add" ? Names{"left", "right"} : Names{"center"});
  }

  void ButtonMouseDown(const std::string& button, const std::string& /*parameter*/) override {
    button == "right" ? Close() : Create();
  }

 private:
  void Tap(const std::string& object) {
    button_click_sound();
    anim::Run(object, anim::Color, {{0, 0, 1, 1, 1}, {0.15, 0, 0.6, 0.6, 0.6}, {0.3, 0, 1, 1, 1}});
    std::string name = scene::Get(kField).text;
    if (name == Offered()) name.clear();
    const std::string key = object.substr(std::size(kKey) - 1);
    if (key == "backspace") {
      letters::RemoveLast(name);
    } else if (letters::Count(name) < kMostTapped) {
      name += name.empty() ? Upper(key) : key;
    }
    scene::Set(kField, {.text = name});
  }

  void Create() {
    LogTrace("[ - ] Создание профиля.");
    const std::string name = Trimmed(scene::Get(kField).text);
    if (name.empty()) {
      LogTrace("[ - ] Создание профиля: пустое поле.");
      return DialogWindowShow("common", "emptyfield");
    }
    if (IsTaken(name) || !profiles::Add(name)) {
      LogTrace("[ - ] Создание профиля: профиль уже существует.");
      return DialogWindowShow("common", "existprofile");
    }
    LogTrace("[ - ] Создание профиля: профиль создан, установка профиля.");
    ProfileSetNew(name);
    modules::As<Dialog>("dialog_profile")->Open("");
    if (port::inDevices()) phone::Analytics(5, name);
    LogTrace("[ - ] Создание профиля: закрытие окна.");
    Close();
  }
};

}  // namespace

std::unique_ptr<modules::Module> dialog_addprofile() { return std::make_unique<AddProfile>(); }

}  // namespace common

// The list of players.
#include <algorithm>

#include "assets/shared/dialogs/dialog.h"

namespace common {
namespace {

constexpr size_t kSlots = 8;
constexpr double kLetters = 23, kWidth = 390;  // what is longer is written smaller
constexpr char kMarker[] = "spr_dialog_profile_names_focus";
constexpr char kNew[] = "dialog_profile_button_center";

std::string Slot(size_t number) { return "txt_dialog_profile_names_" + std::to_string(number); }

class ProfileList : public Dialog {
 public:
  ProfileList() : Dialog("profile", {640, 584, 85, 85, 85, 85}) {
    Buttons({"left", "center", "right"});
    for (size_t number = 1; number <= kSlots; ++number)
      interface::Button(Slot(number), Pressed("name", std::to_string(number)));
  }

  void Open(const std::string& /*form*/) override {
    LogTrace("[ - ] Открытие/обновление окна профилей.");
    const Names players = profiles::List();
    const std::string current = profiles::Current().name;
    for (size_t number = 1; number <= kSlots; ++number) {
      const std::string name = number <= players.size() ? players[number - 1] : "";
      scene::Set(Slot(number),
                 {.input = !name.empty(), .text = name, .raw = true, .font_size = kLetters});
      const double wide = scene::Size(Slot(number)).x;
      if (wide > kWidth) scene::Set(Slot(number), {.font_size = kLetters * kWidth / wide});
      if (!name.empty() && name == current) chosen_ = number;
    }
    PlaceMarker();
    const bool full = players.size() >= kSlots;
    const double light = full ? 0.5 : 1;
    scene::Set(kNew, {.input = !full, .r = light, .g = light, .b = light});
  }

  void ButtonMouseDown(const std::string& button, const std::string& slot) override {
    if (button == "name") {
      chosen_ = std::stoi(slot);
      PlaceMarker();
    } else if (button == "left") {
      Close();
      ProfileSet(Chosen());
    } else if (button == "center") {
      LogTrace("[ - ] Создание нового профиля из окна профиля.");
      DialogWindowShow("addprofile", "add");
    } else {
      DialogWindowShow("common", "delprofile");
    }
  }

  void DeleteChosen() {
    const std::string name = Chosen(), current = profiles::Current().name;
    profiles::Remove(name);
    profiles::Save();
    const Names players = profiles::List();
    if (players.empty()) {
      DialogWindowShow("addprofile", "new");
    } else {
      chosen_ = 1;
      ProfileSet(name == current ? players.front() : current);
    }
    Open("");
  }

 private:
  std::string Chosen() const {
    const Names players = profiles::List();
    return chosen_ <= players.size() ? players[chosen_ - 1] : "";
  }

  void PlaceMarker() {
    const scene::State& slot = scene::Get(Slot(chosen_));
    scene::Set(kMarker, {.x = slot.x, .y = slot.y - 13});
  }

  size_t chosen_ = 1;
};

}  // namespace

std::unique_ptr<modules::Module> dialog_profile() { return std::make_unique<ProfileList>(); }

void DeleteChosenProfile() {
  CloseMessage();
  modules::As<ProfileList>("dialog_profile")->DeleteChosen();
}

}  // namespace common

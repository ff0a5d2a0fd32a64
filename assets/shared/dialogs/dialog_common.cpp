// The message box: a text, and up to three buttons that go with it.
#include "assets/rules/port.h"
#include "assets/rules/secret_room.h"
#include "assets/shared/dialogs/dialog.h"
#include "assets/shared/interface/widgets.h"

namespace common {
namespace {

constexpr char kText[] = "txt_dialog_common";

void StartSecretRoom() {
  CloseMessage();
  StartGame("secret");
}

void finishsecretroom() {
  ResetSecretroom();
  StartSecretRoom();
}

void continuesecretroom() {
  scene::Set(kText, {.param0 = "", .param1 = ""});
  StartSecretRoom();
}

void closesecretroom() {
  common_impl::ResetSecretroom();
  LevelSwitch("menu", "extra");
  CloseMessage();
}

void NoAudio() {
  CloseMessage();
  is_enabled_show_window() = true;
  ProfileSetCurrent();
}

// A damaged list is made anew from the records that are found; the first of them goes on.
void Corrupt() {
  CloseMessage();
  const Names players = profiles::List();
  if (players.empty()) {
    LogTrace("[ - ] Закрытие диалога < corrupt >: нет профилей.");
    return DialogWindowShow("addprofile", "new");
  }
  const profiles::Who who = profiles::Current();
  ProfileSet(who.status == profiles::profile_status ? who.name : players.front());
}

void ResetAndChooseMode(const std::string& type) {
  ProgressReset(type);
  profiles::Save();
  CloseMessage();
  modules::As<Dialog>("dialog_playchoice")->Open("");  // it may be open, with the game as it was
  DialogWindowShow("gamemode", "newgame");
}

void ExitApp() {
  if (device::Platform() == "android") return phone::Exit();
  level::Quit();
}

void LoadData() {
  CloseMessage();
  DialogWindowShow("common", "loaddata");
}

// What the phone has gathered goes, and the player is asked for consent again. Games stay.
void DeleteData() {
  CloseMessage();
  phone::DeletePersonalData();
  phone::SetConsent(false);
  modules::Call("rm_menu", "GDPRDeleteData");
  GotoRoom("rm_intro");
}

std::string StoredData() {
  if (port::inDevices()) return phone::PersonalData();
  std::string players;
  for (const std::string& name : profiles::List()) players += (players.empty() ? "" : ", ") + name;
  return strings::Get("str_dialog_common_loaddata") + players;
}

MessageType Ok(Fn press = CloseMessage) { return {.center = {{"ok", std::move(press)}}}; }
MessageType YesNo(Fn yes, Fn no = CloseMessage) {
  return {.left = {{"yes", std::move(yes)}}, .right = {{"no", std::move(no)}}};
}

// A computer keeps nothing but players and their games, and those are deleted elsewhere.
MessageType PersonalData() {
  if (!port::inDevices()) return {.center = {{"loaddata", LoadData}}};
  return {.left = {{"loaddata", LoadData}}, .right = {{"deletedata", DeleteData}}};
}

// Rooms add theirs, long before a box is shown.
struct Types {
  std::map<std::string, MessageType> all = {
      {"finishstd", YesNo([] { ResetAndChooseMode("std"); })},
      {"finishext", YesNo([] { ResetAndChooseMode("ext"); })},
      {"noaudio", Ok(NoAudio)},
      {"corrupt", Ok(Corrupt)},
      {"quit", YesNo(ExitApp)},
      {"emptyfield", Ok()},
      {"existprofile", Ok()},
      {"delprofile", YesNo(DeleteChosenProfile)},
      {"reset", YesNo([] { ResetAndChooseMode(resetprogress()); })},
      {"bonusunlock", Ok()},
      {"unlockextra", Ok()},
      {"secretunlock", Ok()},
      {"unlocksecret", Ok()},
      {"unlock_mg_and_ho", Ok()},
      {"winsecrteroom", YesNo(finishsecretroom, closesecretroom)},
      {"continuesecret",
       {.left = {{"continue", continuesecretroom}}, .right = {{"restart", finishsecretroom}}}},
      {"personaldata", PersonalData()},
      {"loaddata", Ok()},
      {"notsaved", Ok()},
      {"wentback", Ok()},
      {"nopage", Ok()},
      {"notbuilt", Ok()}};
};
MessageType& TypeOf(const std::string& name) { return modules::State<Types>().all[name]; }

class MessageBox : public Dialog {
 public:
  MessageBox() : Dialog("common", {518, 246, 258, 122, 2, 2}) {
    Buttons({"left", "center", "right"});
  }

  void Open(const std::string& type) override {
    current_ = type;
    ShowText();
    for (const char* position : {"left", "center", "right"}) {
      const std::optional<MessageButton>& button = At(position);
      const std::string object = std::string("dialog_common_button_") + position;
      scene::Set(object, {.visible = button.has_value(), .input = button.has_value()});
      if (button) scene::Set("txt_" + object, {.text = "str_common_" + button->text});
    }
  }

  void ButtonMouseDown(const std::string& button, const std::string& /*parameter*/) override {
    const std::optional<MessageButton> pressed = At(button);
    if (pressed) pressed->press();
  }

  void Confirm() {
    const MessageType& type = TypeOf(current_);
    if (scene::Get("wnd_dialog_common").input && type.center && !type.left)
      ButtonMouseDown("center", "");
  }

  // A box that wants an answer gets one.
  void Back() override {
    const MessageType& type = TypeOf(current_);
    if (type.center && current_ != "personaldata") return ButtonMouseDown("center", "");
    if (current_ == "winsecrteroom") return ButtonMouseDown("right", "");
    Close();
  }

 private:
  const std::optional<MessageButton>& At(const std::string& position) {
    const MessageType& type = TypeOf(current_);
    return position == "left" ? type.left : position == "center" ? type.center : type.right;
  }

  void ShowText() {
    if (current_ == "loaddata")
      return scene::Set(kText,
                        {.visible = true, .text = StoredData(), .raw = true, .font_size = 18});
    scene::Set(kText, {.visible = true,
                       .text = "str_dialog_common_" + current_,
                       .raw = false,
                       .font_size = current_ == "winsecrteroom" ? 18 : 21});
  }

  std::string current_;
};

}  // namespace

std::unique_ptr<modules::Module> dialog_common() { return std::make_unique<MessageBox>(); }

void AddMessageType(const std::string& type, const MessageType& buttons) { TypeOf(type) = buttons; }

void ConfirmMessage() {
  if (auto* const box = modules::As<MessageBox>("dialog_common")) box->Confirm();
  if (interface::DialogIsUp()) interface::DialogHide();
}

void CloseMessage() { DialogWindowHide("common"); }

void ResetSecretroom() {
  scene::Set(kText, {.param0 = "", .param1 = ""});
  common_impl::ResetSecretroom();
  ProgressReset("secret");
  profiles::Save();
}

}  // namespace common

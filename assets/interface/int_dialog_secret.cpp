#include "assets/interface/card.h"
#include "assets/rules/events.h"
#include "assets/shared/interface/widgets.h"
#include "assets/shared/secret_room.h"

namespace interface {
namespace {

// Says what to look for next in the secret room. The search begins when it is closed.
class DialogSecret : public Card {
 public:
  DialogSecret() : Card("dialog_secret", {.depth = 22, .makes_way = Occasion::Gallery}) {}

  void Init(double z) override {
    Attach(z);
    const Fn close = [this] { Hide([this] { Begin(); }); };
    Button("obj_int_dialog_secret_button", close);
    Button("obj_int_dialog_secret_focus", close, {.cursor = CURSOR_LOUPE});
    Button(part_, close, {.cursor = CURSOR_DOWN});
    scene::Set(part_, {.z = -1});
  }

  void Open(const std::string& kind) {
    kind_ = kind;
    scene::Set("txt_int_dialog_secret_1", {.param0 = strings::Get("str_task_secret_" + kind)});
    scene::Set("spr_int_dialog_secret_dialog",
               {.res = "assets/interface/resources/dialog_secret/" + kind});
    PauseTimer();
    MorphSecretHide();
    Show();
  }

 private:
  void Begin() const {
    common_impl::SetEventStart(secret::Event(kind_));
    secret::Record()["game"] = false;
    modules::Call("secretroom", "StartMorhpTask");
  }

  std::string kind_;  // that it shows
};

}  // namespace

void DialogSecretShow(const std::string& kind) {
  if (auto* const dialog = modules::As<DialogSecret>("int_dialog_secret")) dialog->Open(kind);
}

std::unique_ptr<modules::Module> int_dialog_secret() { return std::make_unique<DialogSecret>(); }

}  // namespace interface

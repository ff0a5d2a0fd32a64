#include "assets/levels/common/common_impl.h"
#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

constexpr char kBox[] = "obj_int_dialog_secret_root";
constexpr char kBackdrop[] = "obj_int_dialog_secret_impl_root";
constexpr double kSeconds = 0.6;

// Says what to look for next in the secret room. The search begins when it is closed.
class DialogSecret : public Widget {
 public:
  DialogSecret() : Widget("dialog_secret") {
    ops["ShowAnim"] = [this](const std::string& kind) { Open(kind); };
  }

  void Init(double z) override {
    Attach(z);
    scene::Set(kBackdrop, {.z = -1});
    Button("obj_int_dialog_secret_button", [this] { Close(); });
    Button(kBackdrop, [this] { Close(); }, {.cursor = CURSOR_DOWN});
    Button("obj_int_dialog_secret_focus", [this] { Close(); }, {.cursor = CURSOR_LOUPE});
  }

 private:
  void Open(const std::string& kind) {
    kind_ = kind;
    scene::Set("txt_int_dialog_secret_1", {.param0 = strings::Get("str_task_secret_" + kind)});
    scene::Set("spr_int_dialog_secret_dialog",
               {.res = "assets/interface/resources/dialog_secret/" + kind});
    scene::Set(kBackdrop, {.active = true, .visible = true, .input = true});
    modules::Call("int_timer_secret", "PauseTimer");
    common_impl::PlayAudio("sfx", "aud_new_task");
    modules::Call("int_morph_secret", "Hide");
    anim::Run(root_, anim::Alpha, {{0, 2, 0}, {kSeconds / 2, 2, 0}, {kSeconds, 2, 1}});
    anim::Run(kBox, anim::Scale, {{0, 2, 0}, {kSeconds, 2, 1}}, common_impl::Locked());
  }

  void Close() {
    scene::Set(kBackdrop, {.input = false});
    common_impl::Lock(true);
    anim::Run(root_, anim::Alpha, {{0, 1, 1}, {kSeconds / 2, 1, 0}, {kSeconds, 1, 0}});
    anim::Run(kBox, anim::Scale, {{0, 1, 1}, {kSeconds, 1, 0}}, [this] { Begin(); });
  }

  void Begin() {
    common_impl::Lock(false);
    scene::Set(kBackdrop, {.active = false, .visible = false});
    common_impl::SetEventStart("get_" + std::exchange(kind_, "") + "_secret");
    profiles::profile_global()["secret"]["game"] = false;
    common_impl::StartMorhpTask();
  }

  std::string kind_;  // that it shows
};

}  // namespace

std::unique_ptr<modules::Module> int_dialog_secret() { return std::make_unique<DialogSecret>(); }

}  // namespace interface

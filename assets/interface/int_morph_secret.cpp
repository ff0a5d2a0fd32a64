#include "assets/shared/common.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"
#include "assets/shared/secret_room.h"

namespace interface {
namespace {

constexpr char kAnchor[] = "obj_int_morph_secret_root", kSlide[] = "obj_int_morph_secret";
constexpr char kIcon[] = "spr_int_morph_secret_icon", kGrey[] = "spr_int_morph_secret_icon_off";
constexpr double kOut = -188, kIn = 183, kSeconds = 0.6;

// What the player looks for in the secret room now, and how many are found.
class MorphSecret : public Widget {
 public:
  MorphSecret() : Widget("morph_secret", {.depth = 5, .makes_way = Occasion::Gallery}) {}

  void Init(double z) override {
    Attach(z);
    WideScreenUpdate();
    scene::Set(kAnchor, {.visible = false});
    scene::Set(kSlide, {.x = kOut});
  }

  void WideScreenUpdate() override {
    scene::Set(kAnchor, {.x = -43 - WideScreenOffset(), .y = 150});
  }

  // What is there already goes out first.
  static void SlideIn() {
    const std::string kind = secret::Record().value("curren_task", "");
    const std::string picture = "assets/interface/resources/morph_secret/" + kind;
    scene::Set(kAnchor, {.active = true, .visible = true, .input = true});
    scene::Set("txt_int_morph_secret_task", {.text = "str_task_secret_" + kind});
    scene::Set(kIcon, {.res = picture});
    scene::Set(kGrey, {.res = picture + "_off"});
    SetTaskCount(kind);
    const double from = scene::Get(kSlide).x;
    const double back = (from - kOut) * kSeconds / (kIn - kOut);
    anim::Run(kSlide, anim::X, {{0, 2, from}, {back, 2, kOut}, {back + kSeconds, 2, kIn}});
    UpdateAchievpanel();
  }

  static void SlideOut() {
    scene::Set(kAnchor, {.input = false});
    anim::Run(kSlide, anim::X, {{0, 1, scene::Get(kSlide).x}, {kSeconds, 1, kOut}});
  }

  static void SetTaskCount(const std::string& kind) {
    size_t found = 0, all = 0;
    for (const Value& room : secret::Record()["location"]) {
      if (!room.contains(kind)) continue;
      all += room[kind].size();
      found += static_cast<size_t>(std::ranges::count(room[kind], Value(true)));
    }
    scene::Set("txt_int_morph_secret_counter",
               {.text = std::to_string(found) + " / " + std::to_string(all)});
  }

  // Grey once this room holds no more of them.
  static void UpdateTaskIcon(const std::string& kind) {
    const Value& here = secret::Record()["location"][common::GetCurrentRoom()][kind];
    const bool done = std::ranges::count(here, Value(true)) == std::ssize(here);
    scene::Set(kIcon, {.alpha = done ? 0 : 1});
    scene::Set(kGrey, {.alpha = done ? 1 : 0});
  }
};

bool HasCounter() { return modules::Find("int_morph_secret"); }

}  // namespace

void MorphSecretShow() {
  if (HasCounter()) MorphSecret::SlideIn();
}
void MorphSecretHide() {
  if (HasCounter()) MorphSecret::SlideOut();
}
void SetTaskCount(const std::string& kind) {
  if (HasCounter()) MorphSecret::SetTaskCount(kind);
}
void UpdateTaskIcon(const std::string& kind) {
  if (HasCounter()) MorphSecret::UpdateTaskIcon(kind);
}

std::unique_ptr<modules::Module> int_morph_secret() { return std::make_unique<MorphSecret>(); }

}  // namespace interface

#include <algorithm>

#include "assets/rules/events.h"
#include "assets/rules/found.h"
#include "assets/rules/hints.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"
#include "assets/shared/lock.h"

namespace interface {
namespace {

constexpr Name kSlider = "obj_int_button_mini_ho";
constexpr Name kFinds = "obj_int_button_mini_ho_items";

Value& Found(const std::string& task) {
  Value& found = common::progress_entry(task)["found"];
  if (!found.is_array()) found = Value::array();
  return found;
}

class ButtonMiniHo : public Widget {
 public:
  ButtonMiniHo() : Widget("button_mini_ho", {.depth = 18}) {
    part_ = "obj_int_button_mini_ho_root";
  }

  void Init(double z) override { scene::Set(root_, {.z = z}); }
  void Show(const mini_ho_search& search);
  void Hide();
  void Find(const std::string& object, const std::string& picture_part);

 private:
  void Count() const;
  void RefreshHint() const;
  void Win();

  mini_ho_search search_;
};

void ButtonMiniHo::Show(const mini_ho_search& search) {
  search_ = search;
  common::PlayAudio("env", "aud_new_ho_env");
  const std::string zone = "zz_" + search.ho;
  const Point size = scene::Size(zone);
  const double beyond_edge = -65 - size.x / 2;
  transition_ = {.object = std::string(kSlider),
                 .property = anim::X,
                 .hidden = beyond_edge,
                 .shown = beyond_edge + 150,
                 .seconds = 0.6,
                 .coming = 2,
                 .going = 2};
  scene::Attach(root_, zone);
  scene::Set("obj_int_button_mini_ho_crop", {.y = search.height, .clip_x = -size.x / 2});
  scene::Set(part_, {.alpha = 1, .y = size.y / 2 - 55});

  const scene::State& picture = scene::Get(search.picture);
  scene::Set("spr_int_button_mini_ho_picture",
             {.res = picture.res, .drawoff_x = picture.drawoff_x, .drawoff_y = picture.drawoff_y});
  for (const Value& object : Found(search.task)) scene::Delete(object.get<std::string>());
  Count();
  RefreshHint();
  Widget::Show();
  Win();
}

void ButtonMiniHo::Hide() {
  if (state() == Hidden) return;
  common::StopAudio("env", "aud_new_ho_env");
  Widget::Hide([this] {
    for (const std::string& left : scene::Children(kFinds)) scene::Delete(left);
    scene::Detach(root_);
  });
}

void ButtonMiniHo::Count() const {
  const std::string found = std::to_string(Found(search_.task).size());
  scene::Set("txt_int_button_mini_ho_count", {.text = found + "/" + std::to_string(search_.count)});
}

void ButtonMiniHo::Find(const std::string& object, const std::string& picture_part) {
  common::PlayAudio("sfx", "aud_clk_ho_sfx1");
  Found(search_.task).push_back(object);
  Count();
  const bool last = int(Found(search_.task).size()) == search_.count;
  common_impl::Dissolve(object, std::string(kFinds), {{0, 0, 1}, {0.5, 0, 0}},
                        last ? common::Locked([this] { Win(); }) : Fn());
  RefreshHint();
  scene::Delete(picture_part);
}

// The first object that is still there.
void ButtonMiniHo::RefreshHint() const {
  const Value& found = Found(search_.task);
  const auto next = std::ranges::find_if(search_.objects, [&](const std::string& object) {
    return std::count(found.begin(), found.end(), Value(object)) == 0;
  });
  if (next == search_.objects.end()) return;
  common_impl::HintRecord& hint = common_impl::hint()[search_.task];
  (common::GetObjectPrefix(search_.task) == "get" ? hint.get_obj : hint.use_place) = *next;
}

void ButtonMiniHo::Win() {
  const std::string task = search_.task;
  if (int(Found(task).size()) != search_.count || common_impl::IsEventDone(task)) return;
  common_impl::SetEventDone(task);
  if (search_.noDialog) {
    Hide();
    modules::Call(room::GetCurrent(), task);
    common::CallEventHandler(task);
    return;
  }
  DialogHoShow("spr_" + search_.ho + "_win", [this, task] {
    Hide();
    common::CallEventHandler(task);
    modules::Call(room::GetCurrent(), task);
  });
  common::PlayAudio("sfx", "aud_win_miniho");
}

ButtonMiniHo* TheButtonMiniHo() { return modules::As<ButtonMiniHo>("int_button_mini_ho"); }

}  // namespace

void MiniHoShow(const mini_ho_search& search) {
  if (TheButtonMiniHo()) TheButtonMiniHo()->Show(search);
}

void MiniHoTaskFind(const std::string& object, const std::string& picture_part) {
  if (TheButtonMiniHo()) TheButtonMiniHo()->Find(object, picture_part);
}

void MiniHoUpdateLocation(const std::string& task, const std::string& picture) {
  if (task.empty()) return;
  for (const Value& object : Found(task))
    scene::Delete(picture + "_" + object.get<std::string>().back());
}

std::unique_ptr<modules::Module> int_button_mini_ho() { return std::make_unique<ButtonMiniHo>(); }

}  // namespace interface

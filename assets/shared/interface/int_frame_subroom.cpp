#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

// The border and close button of an open zone. A copy of this hidden widget hangs in each zone, so
// the frame grows, moves and fades with it.
class FrameSubroom : public Widget {
 public:
  FrameSubroom() : Widget("frame_subroom", {.depth = 8}) {}

  void Init(double z) override {
    Widget::Init(z);
    scene::Set(root_, {.active = false, .visible = false});
    // Behind the zones, over the whole stage: a press beside a zone closes it, too.
    Button("obj_subroom_exit", [this] { Close(); }, {.cursor = CURSOR_DOWN});
  }

  void Show(const std::string& zone, const std::string& kind);
  void Construct(double width, double height, std::optional<Point> close_button) const;
  void Hide(const std::string& zone) const { scene::Delete(root_ + "_" + zone); }
  void BlockClose(bool blocked) { blocked_ = blocked; }

 private:
  void Close() const {
    if (!blocked_) bus::Send("Event_FrameSubroom_Click");
  }

  std::string ending_;  // of all names in the copy of the zone opened last
  bool blocked_ = false;
};

void FrameSubroom::Show(const std::string& zone, const std::string& kind) {
  ending_ = "_" + zone;
  const std::string copy = root_ + ending_;
  const std::string glow = "spr_int_frame_subroom_button_focus" + ending_;
  const bool border = kind != "not_frame";
  scene::Delete(copy);
  scene::CloneTree(root_, zone, ending_);
  scene::Set(copy, {.active = true,
                    .visible = true,
                    .input = true,
                    .x = 0,
                    .y = 0,
                    .z = kind == "under_frame" ? -5 : 100});
  scene::Set("grd_int_frame_subroom" + ending_, {.visible = border, .input = border});
  scene::Set(glow, {.res = std::string("assets/interface/resources/frame_subroom/button") +
                           (border ? "_focus" : "2_focus")});
  Button("obj_int_frame_subroom_button" + ending_, [this] { Close(); }, {.sprite = glow});
}

void FrameSubroom::Construct(double width, double height, std::optional<Point> close_button) const {
  constexpr double kBorderWidth = 80, kBorderHeight = 70;  // both sides together
  const double w = width + kBorderWidth, h = height + kBorderHeight;
  const Point button = close_button.value_or(Point{w / 2, -h / 2});
  FrameGridSet("int_frame_subroom" + ending_, {w, h, 68, 68, 1, 1});
  // The border lies in front of the zone, but what the zone holds can be pressed.
  scene::Set("grd_int_frame_subroom" + ending_,
             {.hole = Rect{-width / 2, -height / 2, width, height}});
  scene::Set("pnt_int_frame_subroom_rgt_top" + ending_, {.x = button.x, .y = button.y});
}

FrameSubroom* TheFrameSubroom() { return modules::As<FrameSubroom>("int_frame_subroom"); }

}  // namespace

void ShowFrameSubroom(const std::string& zone, const std::string& kind) {
  if (TheFrameSubroom()) TheFrameSubroom()->Show(zone, kind);
}

void ConstructFrameSubroom(double width, double height, std::optional<Point> close_button) {
  if (TheFrameSubroom()) TheFrameSubroom()->Construct(width, height, close_button);
}

void HideFrameSubroom(const std::string& zone) {
  if (TheFrameSubroom()) TheFrameSubroom()->Hide(zone);
}

void BlockSubroomClose(bool blocked) {
  if (TheFrameSubroom()) TheFrameSubroom()->BlockClose(blocked);
}

std::unique_ptr<modules::Module> int_frame_subroom() { return std::make_unique<FrameSubroom>(); }

}  // namespace interface

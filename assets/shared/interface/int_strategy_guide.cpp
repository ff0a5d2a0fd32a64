#include "assets/rules/port.h"
#include "assets/shared/audio.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/guide_document.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

constexpr char kDocument[] = "assets/interface/guide/guide";
constexpr char kGuideBlocker[] = "int_strategy_guide_input";  // while the guide comes and goes
constexpr char kWindow[] = "wnd_int_strategy_guide_image";
constexpr int kContents = -1, kEmpty = 0, kSlots = 12, kImages = 6;

const std::string kContentsGroup = "obj_int_strategy_guide_toc";
const std::string kEmptyGroup = "obj_int_strategy_guide_empty";
const std::string kPageGroup = "obj_int_strategy_guide_page";

// Where the images of a page stand: in one column, or in two when there are more than three.
Point ImagePlace(size_t count, size_t image) {
  if (count <= 3) return {220, -190 + 130.0 * image};
  const bool left = image % 2 == 0 && image + 1 < count;
  return {left ? 20.0 : 220.0, -190 + 130.0 * (image / 2)};
}

// The walkthrough over the whole screen: contents, pages, and screenshots that a press enlarges. It
// opens where the player left it.
class StrategyGuide : public Widget {
 public:
  StrategyGuide() : Widget("strategy_guide", {.depth = 28}) { part_ = "int_strategy_guide_impl"; }

  void Init(double z) override {
    Widget::Init(z);
    scene::Attach(kGuideBlocker, root_);
    scene::Set(part_, {.active = false, .visible = false, .input = false});
    const std::string button = "btn_int_strategy_guide_button_";
    Bind(button + "close", "aud_take_inventory", [this] { Hide(); });
    Bind(button + "toc", "", [this] { Display(kContents); });
    Bind(button + "next", "aud_menu_click", [this] { Display(Next()); });
    Bind(button + "prev", "aud_menu_click", [this] { Display(Previous()); });
    for (int i = 1; i <= kImages; ++i) {
      const std::string frame = Image(i).substr(4) + "_focus";
      FrameGridSet(frame, {180, 106, 8, 8, 2, 2});
      Bind(
          Image(i), "aud_take_inventory", [i] { Enlarge(i); }, "grd_" + frame);
    }
    scene::Set(kWindow, {.press =
                             [] {
                               common::PlayAudio("sfx", "aud_take_inventory");
                               WindowHide(kWindow);
                             },
                         .enter = [] { input::Cursor(CURSOR_DOWN); },
                         .leave = [] { input::Cursor(CURSOR_DEFAULT); }});
  }

  bool IsActive() const { return open_; }

  void Show(int page) {
    open_ = true;
    for (const std::string& group : {kContentsGroup, kEmptyGroup, kPageGroup}) {
      anim::Stop(group, anim::Alpha);
      scene::Set(group, {.active = false, .visible = false, .input = false, .alpha = 0});
    }
    group_.clear();
    if (!page_) document_ = ReadGuide(kDocument);
    Display(page);
    scene::Set(kGuideBlocker, {.input = true});
    Widget::Show([] { scene::Set(kGuideBlocker, {.input = false}); });
  }

  void Hide() {
    open_ = false;
    scene::Set(kGuideBlocker, {.input = true});
    Widget::Hide([this] {
      scene::Set(kGuideBlocker, {.input = false});
      if (!port::inDevices()) return;
      scene::Unload(root_);
      debug::ReleaseUnused();
    });
  }

 private:
  static void Bind(const std::string& object, const std::string& sound, const Fn& press,
                   const std::string& glow = "") {
    const auto with_sound = [sound, press] {
      if (!sound.empty()) common::PlayAudio("sfx", sound);
      press();
    };
    Button(object, with_sound, {.sprite = glow});
  }

  static std::string Image(int number) {
    return "obj_int_strategy_guide_page_image_" + std::to_string(number);
  }

  int PageCount() const { return int(document_.pages.size()); }

  int Next() const {
    if (*page_ == kContents) return 1;
    return *page_ == kEmpty || *page_ + 1 > PageCount() ? kContents : *page_ + 1;
  }
  int Previous() const {
    if (*page_ == kContents) return PageCount();
    return *page_ <= 1 ? kContents : *page_ - 1;
  }

  // What was on screen goes first. Of several pages asked for meanwhile the last one is shown.
  void Display(int page) {
    page_ = page;
    if (page < kContents || page > PageCount()) return;
    if (group_.empty()) return Fill(page);
    scene::Set(group_, {.input = false});
    anim::Run(group_, anim::Alpha, {{0.2, 1, 0}}, [this, page] {
      scene::Set(group_, {.active = false, .visible = false});
      Fill(page);
    });
  }

  void Fill(int page) {
    group_ = page == kContents ? kContentsGroup : page == kEmpty ? kEmptyGroup : kPageGroup;
    std::string title;
    if (page == kContents) {
      title = document_.title;
      FillContents();
    } else if (page != kEmpty) {
      title = document_.pages[page - 1].header;
      FillPage(document_.pages[page - 1]);
    }
    scene::Set("txt_int_strategy_guide_title", {.text = title});
    const std::string count = std::to_string(page + 1) + "/" + std::to_string(PageCount() + 1);
    scene::Set("txt_int_strategy_guide_count", {.text = page == kContents ? "" : count});
    profiles::profile_global()["strategy_guide_page"] = page;
    scene::Set(group_, {.active = true, .visible = true});
    anim::Run(group_, anim::Alpha, {{0.2, 2, 1}},
              [group = group_] { scene::Set(group, {.input = true}); });
  }

  void FillContents() {
    for (size_t i = 0; i < document_.contents.size() && i < kSlots; ++i) {
      const std::string slot = "int_strategy_guide_toc_chapter_" + std::to_string(i + 1);
      const std::string text = "txt_" + slot;
      scene::Set(text, {.text = document_.contents[i].text});
      const Point size = scene::Size(text);
      scene::Set("obj_" + slot, {.hit = Rect{-size.x / 2, -size.y / 2, size.x, size.y}});
      Button("obj_" + slot, [this, page = document_.contents[i].page] { Display(page); });
    }
  }

  static void FillPage(const GuideDocument::Page& page) {
    constexpr char kText[] = "txt_int_strategy_guide_page";
    scene::Set(kText, {.text = page.text, .wrap = page.images.size() > 3 ? 450 : 650});
    scene::Set(kText, {.drawoff_y = scene::Size(kText).y / 2});
    for (size_t i = 0; i < kImages; ++i) {
      const bool used = i < page.images.size();
      const std::string image = Image(int(i) + 1);
      scene::Set(image, {.active = used, .visible = used, .input = used});
      if (!used) continue;
      const Point place = ImagePlace(page.images.size(), i);
      scene::Set(image, {.x = place.x, .y = place.y});
      scene::Set("spr" + image.substr(3), {.res = page.images[i]});
    }
  }

  // It grows out of its small picture.
  static void Enlarge(int number) {
    const std::string picture = scene::Get("spr" + Image(number).substr(3)).res;
    const auto show = [picture] { scene::Set("spr_int_strategy_guide_image", {.res = picture}); };
    WindowShow("assets/interface/int_strategy_guide_impl", "int_strategy_guide_impl", kWindow, show,
               scene::Position(Image(number)));
  }

  GuideDocument document_;
  std::optional<int> page_;  // none until the document has been read
  std::string group_;        // of pages on screen
  bool open_ = false;
};

StrategyGuide* TheStrategyGuide() { return modules::As<StrategyGuide>("int_strategy_guide"); }

}  // namespace

void StrategyGuideShow(std::optional<int> page) {
  auto* const guide = TheStrategyGuide();
  if (!guide) return;
  const Value& left_at = profiles::profile_global()["strategy_guide_page"];
  guide->Show(page.value_or(left_at.is_number() ? left_at.get<int>() : kContents));
}

bool StrategyGuideIsActive() { return TheStrategyGuide() && TheStrategyGuide()->IsActive(); }
void StrategyGuideHide() {
  if (TheStrategyGuide()) TheStrategyGuide()->Hide();
}

std::unique_ptr<modules::Module> int_strategy_guide() { return std::make_unique<StrategyGuide>(); }

}  // namespace interface

/*
 * Shows a guide read from a document, as a contents list and pages of text with up to six
 * pictures. StrategyGuideShow picks the page to open, Show resets the groups and calls Display,
 * and Display fades out the old group before Fill sets up the new one and fades it in. Contents,
 * the empty page and ordinary pages have a scene group each; page_ is the page last asked for and
 * group_ the group on screen. Fill also stores the page in the global profile, where the next
 * opening finds it.
 */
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
// Ordinary pages count from 1, so page n is document_.pages[n - 1]; the two values below that are
// special pages.
constexpr int kContents = -1, kEmpty = 0, kSlots = 12, kImages = 6;

constexpr char kText[] = "txt_int_strategy_guide_page";
const std::string kContentsGroup = "obj_int_strategy_guide_toc";
const std::string kEmptyGroup = "obj_int_strategy_guide_empty";
const std::string kPageGroup = "obj_int_strategy_guide_page";

constexpr Point kPage = {872, 528};
constexpr double kGap = 14, kShape = 16.0 / 9;

// Pictures in rows from 0 0 on, as large as they fit. The first of three is larger than the others,
// which stand beside it.
std::vector<Rect> PicturePlaces(size_t count, size_t columns, Point room) {
  std::vector<Rect> places;
  if (count == 3) {
    // The width taken is h * kShape + kGap + (h - kGap) / 2 * kShape; setting that equal to room.x
    // and solving for h gives the second bound. For a room 872 wide h is about 326.4, the large
    // picture about 580 wide and the small ones about 278, which with the gap makes 872 again.
    const double h = std::min(room.y, (room.x - kGap + kGap * kShape / 2) / (1.5 * kShape));
    const double small = (h - kGap) / 2, x = h * kShape + kGap;
    places = {{0, 0, h * kShape, h}};
    for (const double y : {0.0, small + kGap}) places.push_back({x, y, small * kShape, small});
    return places;
  }
  // Rounded up, so five pictures in three columns take two rows.
  const size_t rows = (count + columns - 1) / columns;
  // The tighter of the two directions decides. Four pictures in two columns in a room of 872 by
  // 400 could be 193 high by the height and about 241 by the width, so they become 193 high.
  const double h = std::min((room.y - kGap * double(rows - 1)) / double(rows),
                            (room.x - kGap * double(columns - 1)) / double(columns) / kShape);
  for (size_t i = 0; i < count; ++i) {
    const Point cell = {double(i % columns), double(i / columns)};
    places.push_back({cell.x * (h * kShape + kGap), cell.y * (h + kGap), h * kShape, h});
  }
  return places;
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
      // Dropping the first three letters of the name turns obj_ into grd_, which gives the focus
      // frame that belongs to the picture.
      Bind(
          Image(i), "aud_take_inventory", [i] { Enlarge(i); },
          "grd" + Image(i).substr(3) + "_focus");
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
    // An earlier visit may have left a group visible or in the middle of a fade, so the three
    // start from the same state.
    for (const std::string& group : {kContentsGroup, kEmptyGroup, kPageGroup}) {
      anim::Stop(group, anim::Alpha);
      scene::Set(group, {.active = false, .visible = false, .input = false, .alpha = 0});
    }
    // Tells Display that nothing is on screen, so that it fills the page at once and does not fade
    // out a group first.
    group_.clear();
    // Must come before Display, which sets page_. Later openings find page_ set and keep the
    // document already read.
    if (!page_) document_ = ReadGuide(kDocument);
    Display(page);
    scene::Set(kGuideBlocker, {.input = true});
    Widget::Show([] { scene::Set(kGuideBlocker, {.input = false}); });
  }

  void Hide() {
    // Cleared at the start of the hide, so IsActive is false while the guide is still going.
    open_ = false;
    scene::Set(kGuideBlocker, {.input = true});
    // Unloading waits for this callback, as the hide still needs the objects under root_.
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

  // Next and Previous run in a ring through the contents. With five pages, next from 5 leads to
  // the contents and from there to 1; previous from 1 leads to the contents and from there to 5.
  // Both need page_ to be set, so Display must have run before.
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
    // A page that is fading out must not take presses any more.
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
    // The contents take the first place in the count without showing it: page 3 of 10 reads 4/11.
    const std::string count = std::to_string(page + 1) + "/" + std::to_string(PageCount() + 1);
    scene::Set("txt_int_strategy_guide_count", {.text = page == kContents ? "" : count});
    // Stored here and not in Display, so a page number that Display rejects is not remembered.
    profiles::profile_global()["strategy_guide_page"] = page;
    scene::Set(group_, {.active = true, .visible = true});
    // Presses are let in when the fade has ended. The group's name is copied, because group_ may
    // name another group by then.
    anim::Run(group_, anim::Alpha, {{0.2, 2, 1}},
              [group = group_] { scene::Set(group, {.input = true}); });
  }

  void FillContents() {
    // The scene has a fixed number of slots. Those without an entry are switched off, since an
    // earlier filling may have left them on, and entries after the twelfth are not shown.
    for (size_t i = 0; i < kSlots; ++i) {
      const std::string slot = "int_strategy_guide_toc_chapter_" + std::to_string(i + 1);
      const bool used = i < document_.contents.size();
      scene::Set("obj_" + slot, {.active = used, .visible = used, .input = used});
      if (!used) continue;
      scene::Set("txt_" + slot, {.text = document_.contents[i].text});
      Button("obj_" + slot, [this, page = document_.contents[i].page] { Display(page); });
    }
  }

  // The pictures fill what the text leaves free. They stand above it, or two of them beside it.
  static void FillPage(const GuideDocument::Page& page) {
    const size_t count = page.images.size();
    constexpr double kHalf = kPage.x / 2 - kGap;
    // Half the page is 872 / 2 - 14 = 422 wide. Two pictures stand beside the text if it fits the
    // page height of 528 at that width.
    const bool beside = count == 2 && TextHeight(page.text, kHalf) <= kPage.y;
    // TextHeight leaves its wrap width set on the text object. This call must therefore come last,
    // with the width finally chosen, or a text tried at half width would stay that narrow.
    const double wide = beside ? kHalf : kPage.x, text = TextHeight(page.text, wide);
    const double below = beside ? 0 : text + 2 * kGap;
    // Beside the text the two pictures stand in one column. Above it, two get two columns, four
    // get two by two, and five or six get three; without pictures the clamp keeps the count at 1,
    // as PicturePlaces divides by it.
    const size_t columns = beside ? 1 : count == 4 ? 2 : std::clamp<size_t>(count, 1, 3);
    const std::vector<Rect> places = PicturePlaces(count, columns, {wide, kPage.y - below});
    Point all;
    for (const Rect& place : places)
      all = {std::max(all.x, place.x + place.w), std::max(all.y, place.y + place.h)};
    // Centres pictures and text together around 0. With pictures 300 high and text 100 high, below
    // is 128 and bottom 214: the pictures reach from -214 to 86, and the text is centred on 164,
    // which leaves the gap of 28 between them.
    const double bottom = (all.y + below) / 2;
    // The left edge is -436 for text over the full width, and 14 for text beside the pictures,
    // just right of the middle.
    scene::Set(kText, {.x = kPage.x / 2 - wide, .y = beside ? 0 : bottom - text / 2});
    // Goes through the six image objects and not the page's pictures, so that those left over from
    // a fuller page are switched off.
    for (size_t i = 0; i < kImages; ++i) {
      const std::string image = Image(int(i) + 1);
      scene::Set(image, {.active = i < count, .visible = i < count, .input = i < count});
      if (i < count)
        ShowImage(image.substr(4), page.images[i], places[i],
                  {beside ? -kPage.x / 2 : -all.x / 2, -bottom});
    }
  }

  // Measures by setting the text on the real object, so it changes what the page shows.
  static double TextHeight(const std::string& text, double wrap) {
    scene::Set(kText, {.text = text, .wrap = wrap});
    return scene::Size(kText).y;
  }

  static void ShowImage(const std::string& name, const std::string& picture, const Rect& place,
                        Point corner) {
    // A place is given by its top left corner, while the object stands at its centre; hence the
    // added halves and a hit area that starts at minus half the size.
    scene::Set("obj_" + name, {.x = corner.x + place.x + place.w / 2,
                               .y = corner.y + place.y + place.h / 2,
                               .hit = Rect{-place.w / 2, -place.h / 2, place.w, place.h}});
    // A place 400 wide gives a scale of 0.5, used for both directions so that the picture keeps
    // its shape.
    const double scale = place.w / 800;
    scene::Set("spr_" + name, {.scale_x = scale, .scale_y = scale, .res = picture});
    // The border and its focus version are 6 larger than the picture in both directions.
    for (const std::string& frame : {name, name + "_focus"})
      FrameGridSet(frame, {place.w + 6, place.h + 6, 16, 16, 2, 2});
  }

  // It grows out of its small picture.
  static void Enlarge(int number) {
    // Read from the small sprite, where ShowImage has put it, so the document and the current page
    // are not needed here.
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
  // A page asked for goes before the stored one. If the profile holds no number there, as before
  // the first visit, the contents open.
  guide->Show(page.value_or(left_at.is_number() ? left_at.get<int>() : kContents));
}

bool StrategyGuideIsActive() { return TheStrategyGuide() && TheStrategyGuide()->IsActive(); }
void StrategyGuideHide() {
  if (TheStrategyGuide()) TheStrategyGuide()->Hide();
}

std::unique_ptr<modules::Module> int_strategy_guide() { return std::make_unique<StrategyGuide>(); }

}  // namespace interface

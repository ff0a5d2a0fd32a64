// The office computer: icons on its desktop open windows, and some things lie in folders or on the
// pictures of a gallery. When all others are found the printer comes on, and prints the report.
#include <set>

#include "assets/rules/items.h"
#include "assets/rules/notes.h"
#include "assets/shared/audio.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/lock.h"
#include "assets/story/places.h"

namespace story::level1 {
namespace {

using common::Locked;

struct Window {
  std::string icon;
  Names things = {};     // that lie in it; in a gallery one for each page, "" where there is none
  bool gallery = false;  // small pictures, and a viewer that shows one of them large
};
const std::vector<Window> kWindows = {
    {"services", {"gear"}},
    {"dossier3"},
    {"dossier2", {"apple1"}},
    {"hh"},
    {"cp"},
    {"dossier1", {"lamp1"}},
    {"1exe"},
    {"photo", {"lamp2", "", "", "apple2", "cat", "", "", "corn", "apple3"}, true},
    {"connecter"},
    {"report"},
    {"photo2", Names(5), true},
    {"files"}};
const Names kLoose = {"ruby", "lamp3", "smile", "butterfly", "crow", "star"};

constexpr int kFindsBeforePrinter = 15;
constexpr double kProgressOfFind = 0.07;

const anim::Keys kFlash = {{0, 0, 0}, {0.1, 0, 1}, {0.2, 0, 0}};
const anim::Keys kFadeIn = {{0, 0, 0}, {0.3, 0, 1}};
const anim::Keys kFadeOut = {{0, 0, 1}, {0.3, 0, 0}};

class Desktop : public SceneExtra {
 public:
  void Init() override;
  void PreOpen() override;
  void Close() override;
  void Found(const std::string& thing) override;

 private:
  std::string Picture(const std::string& part) const { return "spr_" + word + "_" + part; }
  std::string Part(const std::string& part) const { return "obj_" + word + "_" + part; }
  std::string Film(const std::string& film) const { return "anm_" + word + "_" + film; }
  void PlaySound(const std::string& name) const {
    common::PlayAudio("sfx", "level1/sfx/aud_ho_background_" + name);
  }

  int Finds() const { return static_cast<int>(saved()["found"].size()); }
  bool IsLeft(const std::string& thing) const { return !thing.empty() && !IsFound(thing); }
  bool HoldsThings(const Window& window) const;
  bool IsEmptied(const Window& window) const;

  void OpenWindow(const Window& window);
  void CloseWindow(const std::string& button);
  void OpenViewer(int page);
  void CloseViewer();
  void Turn(int step);
  void MakeFolder();
  void ShowPrinter() const;
  void Print();
  void PlayFilm(const std::string& film, const Fn& end = {}) const;
  void HideFilm(const std::string& film) const;

  void Update();
  void UpdateGallery(const Window& gallery);
  void UpdateWayBack() const;
  void Show(const std::string& thing, bool in_sight);
  void CountFinds() const;

  const Window* window_ = nullptr;   // the open one
  int page_ = 0;                     // that its viewer shows; 0: the viewer is closed
  std::set<const Window*> emptied_;  // on an earlier visit: their icons do nothing more
};

void Desktop::Init() {
  using interface::Button;
  for (const Window& window : kWindows) {
    const std::string& icon = window.icon;
    const Fn close = [this, &icon] { CloseWindow(icon); };
    Button(Picture(icon), [this, &window] { OpenWindow(window); });
    Button(Picture(icon + "_big"), close);  // a press around it, too
    Button(Part(icon + "_big_close"), close);
    if (!window.gallery) continue;
    for (int page = 1; page <= std::ssize(window.things); ++page) {
      const std::string number = std::to_string(page);
      Button(Part(icon + "_big_obj_" + number), [this, page] { OpenViewer(page); },
             {.sprite = Picture(icon + "_focus" + number)});
    }
    for (const std::string part : {"_big", "_big_close1", "_big_close2"})
      Button(Part(icon + part), [this] { CloseViewer(); });
    Button(Part(icon + "_big_left"), [this] { Turn(-1); });
    Button(Part(icon + "_big_right"), [this] { Turn(1); });
  }
  Button(Part("filesok_big_close"), [this] { CloseWindow("filesok"); });
  Button(Picture("dti"), [this] { PlayFilm("dont_touch", [this] { HideFilm("dont_touch"); }); });
  Button(Picture("cnf"), [this] { MakeFolder(); });
  Button(Picture("pr"), [this] { Print(); });
  Button(Part("up"), [this] {
    Finds() == kFindsBeforePrinter ? Print() : common_impl::ShowBbt("bbt_background_up");
  });
}

void Desktop::PreOpen() {
  if (!saved().contains("page")) saved()["page"] = 0;
  emptied_.clear();
  for (const Window& window : kWindows)
    if (IsEmptied(window)) emptied_.insert(&window);
  CountFinds();
  if (IsUnmarked("folder"))
    scene::SetAll({Picture("folder"), Picture("cnf_button_off")}, {.visible = true, .alpha = 1});
  if (Finds() == kFindsBeforePrinter) {
    scene::Set(Picture("progress"), {.alpha = 0});
    scene::SetAll({Picture("pr"), Film("print")}, {.visible = true, .alpha = 1});
  }
  Update();
}

// The player is gone: nothing moves or sounds.
void Desktop::Close() {
  Names icons;
  for (const Window& window : kWindows) {
    icons.push_back(Picture(window.icon));
    if (window.gallery) anim::Run(Part(window.icon + "_big"), anim::Scale, {{0, 0, 0}});
  }
  HideFilm("files");
  common_impl::NoteScaleClose(icons);
  window_ = nullptr;
  page_ = 0;
}

void Desktop::Found(const std::string& /*thing*/) {
  CountFinds();
  if (window_ && !window_->gallery) {  // a folder holds one thing only
    scene::Delete(Picture(window_->icon));
    CloseWindow(window_->icon);
  } else {
    Update();
  }
  if (Finds() == kFindsBeforePrinter) ShowPrinter();
}

void Desktop::CountFinds() const {
  const double progress = std::min(1.0, Finds() * kProgressOfFind);
  saved()["count"] = Finds();
  saved()["progress"] = progress;
  scene::Set(Picture("progress"), {.scale_x = progress});
}

// ---- What can be pressed follows from what is open

bool Desktop::HoldsThings(const Window& window) const {
  return std::ranges::any_of(window.things, [this](auto& thing) { return IsLeft(thing); });
}

bool Desktop::IsEmptied(const Window& window) const {
  const auto is_found = [this](const std::string& thing) { return IsFound(thing); };
  return std::ranges::any_of(window.things, is_found) && !HoldsThings(window);
}

void Desktop::Update() {
  const bool desktop = !window_;
  const bool has_folder = IsUnmarked("folder");
  for (const Window& window : kWindows) {
    scene::Set(Picture(window.icon), {.input = desktop && !emptied_.contains(&window)});
    if (window.gallery)
      UpdateGallery(window);
    else
      for (const std::string& thing : window.things) Show(thing, window_ == &window);
  }
  for (const std::string& thing : kLoose) Show(thing, desktop);
  Show("folder", desktop && has_folder);
  Show("printreport", desktop && IsUnmarked("printreport"));
  scene::Set(Picture("cnf"), {.input = desktop && !has_folder});
  scene::Set(Picture("dti"), {.input = desktop});
  scene::Set(Picture("pr"), {.input = desktop && Finds() == kFindsBeforePrinter});
  scene::Set(Part("up"), {.input = desktop && Finds() <= kFindsBeforePrinter});
  UpdateWayBack();
}

void Desktop::UpdateGallery(const Window& gallery) {
  const std::string viewer = gallery.icon + "_big";
  const bool choosing = window_ == &gallery && page_ == 0;
  const bool viewing = window_ == &gallery && page_ > 0;
  scene::Set(Part(viewer + "_obj"), {.input = choosing});
  scene::Set(Part(viewer), {.input = viewing});
  for (int page = 1; page <= std::ssize(gallery.things); ++page) {
    const std::string& thing = gallery.things[page - 1];
    const std::string number = "_" + std::to_string(page);
    const bool shown = viewing && page == page_;
    scene::Set(Part(viewer + number), {.input = shown, .alpha = shown ? 1.0 : 0.0});
    if (thing.empty()) continue;
    scene::Set(Part(viewer + "_obj" + number + "_hint"), {.input = choosing && IsLeft(thing)});
    Show(thing, shown);
  }
}

// What comes into sight can be taken, and the list says so.
void Desktop::Show(const std::string& thing, bool in_sight) {
  scene::Set(Picture(thing), {.input = in_sight && IsLeft(thing)});
  if (in_sight && saved()["unmark"].contains(thing) && !IsUnmarked(thing)) Unmark(thing);
}

// Where nothing is left to find, a hint shows how to close what is open.
void Desktop::UpdateWayBack() const {
  const std::string mark = Part("hint_cross");
  if (window_) scene::Attach(mark, Part(window_->icon + (page_ ? "_big_close1" : "_big_close")));
  const bool has_things =
      window_ && (page_ ? IsLeft(window_->things[page_ - 1]) : HoldsThings(*window_));
  scene::Set(mark, {.input = window_ && !has_things});
}

// ---- Windows

void Desktop::OpenWindow(const Window& window) {
  window_ = &window;
  Update();
  common_impl::NoteScale(Picture(window.icon), "", true, true);
  if (window.icon == "files") PlayFilm("files");
}

void Desktop::CloseWindow(const std::string& button) {
  if (!window_) return;
  const std::string icon = std::exchange(window_, nullptr)->icon;
  Update();
  anim::Run(Picture(button + "_big_close"), anim::Alpha, kFlash, Locked([this, icon] {
              common_impl::NoteScale(Picture(icon));
              if (icon == "files") HideFilm("files");
            }));
}

void Desktop::PlayFilm(const std::string& film, const Fn& end) const {
  PlaySound(film);
  scene::Set(Film(film), {.visible = true, .alpha = 1});
  anim::Play(Film(film), film, Locked(end));
}

void Desktop::HideFilm(const std::string& film) const {
  anim::Stop(Film(film));
  scene::Set(Film(film), {.visible = false, .frame = 0});
}

// ---- The viewer of a gallery

void Desktop::OpenViewer(int page) {
  const std::string viewer = window_->icon + "_big";
  saved()["page"] = page_ = page;
  Update();
  PlaySound("open_gallery");
  for (int other = 1; other <= std::ssize(window_->things); ++other)
    scene::Set(Picture(viewer + "_" + std::to_string(other)), {.alpha = other == page ? 1.0 : 0.0});
  anim::Run(Part(viewer), anim::Scale, kFadeIn, Locked());
}

void Desktop::Turn(int step) {
  const std::string viewer = window_->icon + "_big";
  const int pages = static_cast<int>(window_->things.size());
  const int before = std::exchange(page_, (page_ - 1 + step + pages) % pages + 1);
  saved()["page"] = page_;
  Update();
  PlaySound("open_gallery");
  const std::string gone = viewer + "_" + std::to_string(before);
  const std::string shown = viewer + "_" + std::to_string(page_);
  for (const std::string& half : {Picture(gone), Part(gone)})
    anim::Run(half, anim::Alpha, {{0, 0, 1}, {0.2, 0, 0}});
  for (const std::string& half : {Picture(shown), Part(shown)})
    anim::Run(half, anim::Alpha, {{0, 0, 0}, {0.2, 0, 1}});
  anim::Run(Picture(viewer + (step < 0 ? "_left" : "_right")), anim::Alpha, kFlash, Locked());
}

void Desktop::CloseViewer() {
  if (!std::exchange(page_, 0)) return;
  const std::string viewer = window_->icon + "_big";
  Update();
  PlaySound("close_gallery");
  anim::Run(Picture(viewer + "_close1"), anim::Alpha, {{0, 0, 0}, {0.1, 0, 1}, {0.3, 0, 0}});
  anim::Run(Part(viewer), anim::Scale, kFadeOut, Locked());
}

// ---- Folder and printer

void Desktop::MakeFolder() {
  Unmark("folder");
  Update();
  PlaySound("cnf");
  scene::Set(Picture("folder"), {.visible = true});
  anim::Run(Picture("folder"), anim::Alpha, kFadeIn, Locked());
  anim::Run(Picture("cnf_button"), anim::Alpha, kFlash);
  anim::Run(Picture("cnf_button_off"), anim::Alpha, {{0, 0, 0}, {0.1, 0, 0}, {0.2, 0, 1}});
}

void Desktop::ShowPrinter() const {
  PlaySound("printreport1");
  scene::SetAll({Picture("pr"), Film("print")}, {.visible = true});
  anim::Run(Picture("progress"), anim::Alpha, kFadeOut);
  anim::Run(Film("print"), anim::Alpha, kFadeIn);
  anim::Run(Picture("pr"), anim::Alpha, kFadeIn, Locked());
}

void Desktop::Print() {
  Unmark("printreport");
  Update();
  scene::SetAll({Picture("pr"), Part("up")}, {.input = false});
  common::PlayAudio("sfx", "level1/sfx/aud_win_ho_background");
  anim::Run(Part("up"), anim::Alpha, {{0, 0, 1}, {0.2, 0, 0}, {0.6, 0, 0}, {0.8, 0, 1}});
  anim::Run(Picture("pr_button"), anim::Alpha, {{0, 0, 0}, {0.2, 0, 0}, {0.3, 0, 1}, {0.4, 0, 0}},
            Locked([this] { Find("printreport"); }));
}

// A hint leads from the icon to the small picture, then to the thing, and back when nothing is
// left.
Names OnPage(int page) {
  return {"spr_background_photo", "obj_background_photo_big_obj_" + std::to_string(page) + "_hint"};
}
const Names kWayBack = {"obj_background_hint_cross"};

Find Loose(const std::string& thing) {
  return {.task = thing, .hint = {{"spr_background_" + thing}, kWayBack}};
}

}  // namespace

extern const HiddenScene ho_background = {
    .word = "background",
    .room = "qvoffice",
    .here = {ListSearch{
        .list = {{.task = "apple",
                  .things = {"apple1", "apple2", "apple3"},
                  .hint = {{"spr_background_dossier2"},
                           {"spr_background_apple1"},
                           OnPage(4),
                           {"spr_background_apple2"},
                           OnPage(9),
                           {"spr_background_apple3"},
                           kWayBack}},
                 Loose("butterfly"),
                 {.task = "cat",
                  .marked = true,
                  .hint = {OnPage(5), {"spr_background_cat"}, kWayBack}},
                 {.task = "corn",
                  .marked = true,
                  .hint = {OnPage(8), {"spr_background_corn"}, kWayBack}},
                 Loose("crow"),
                 {.task = "gear",
                  .marked = true,
                  .hint = {{"spr_background_services"}, {"spr_background_gear"}, kWayBack}},
                 {.task = "lamp",
                  .things = {"lamp1", "lamp2", "lamp3"},
                  .hint = {{"spr_background_lamp3"},
                           {"spr_background_dossier1"},
                           {"spr_background_lamp1"},
                           OnPage(1),
                           {"spr_background_lamp2"},
                           kWayBack}},
                 {.task = "folder",
                  .marked = true,
                  .hint = {{"spr_background_cnf"}, {"spr_background_folder"}, kWayBack}},
                 Loose("ruby"),
                 Loose("smile"),
                 Loose("star"),
                 {.task = "printreport",
                  .marked = true,
                  .by_itself = true,
                  .hint = {{"spr_background_pr"}, {"spr_background_printreport"}, kWayBack}}},
        .extra = New<Desktop>,
        .reward = "zirnelreport"}},
    .hooks = {.open = {Tutorial(15)}}};

}  // namespace story::level1

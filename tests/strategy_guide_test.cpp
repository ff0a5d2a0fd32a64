#include <gtest/gtest.h>

#include "assets/shared/interface/guide_document.h"
#include "assets/shared/interface/interface.h"
#include "platform/scene_tree.h"
#include "platform/window/fonts.h"
#include "tests/folder.h"
#include "tests/house.h"

using namespace platform;

namespace {

constexpr char kGuide[] = R"(
toc: {header: Contents, chapters: [Cellar, Attic, Roof]}
chapters:
  - header: Cellar
    pages:
      - {text: "Go down.&nl&Light the lamp.", images: []}
      - {text: Dig., images: [{src: a.b.png}, {src: c}, {src: d}, {src: e}, {src: f}, {src: g}, {src: h}]}
  - header: Attic
    pages: [{text: Look up., images: []}]
)";

const std::string kPart = "int_strategy_guide_";

std::string Text(const std::string& object) { return scene::Get("txt_" + kPart + object).text; }

// A reader in the hall, with a guide of three pages.
struct Reader {
  Reader() {
    files.Write("interface/guide/guide_en.yaml", kGuide);
    hall.emplace(Setup{.assets = {files.path, "assets"}});
    interface::WidgetAdd(interface::InterfaceWidget_StrategyGuide, 28);
    Open();
  }
  void Open() {
    interface::StrategyGuideShow();
    hall->game.Advance(0.7);
  }
  void Press(const std::string& object) {
    EXPECT_TRUE(hall->game.Click(object)) << object;
    hall->game.Advance(0.5);
  }
  const TemporaryFolder files;
  std::optional<house::Visit> hall;
};

TEST(StrategyGuide, IsReadFromCoverToCover) {
  Reader reader;
  EXPECT_EQ(Text("title"), "Contents");
  for (const std::string count : {"2/4", "3/4", "4/4", ""}) {
    reader.Press("btn_" + kPart + "button_next");
    EXPECT_EQ(Text("count"), count);
  }
  for (const std::string count : {"4/4", "3/4", "2/4", ""}) {
    reader.Press("btn_" + kPart + "button_prev");
    EXPECT_EQ(Text("count"), count);
  }
  reader.Press("obj_" + kPart + "toc_chapter_2");
  EXPECT_EQ(Text("title"), "Attic");
  EXPECT_EQ(Text("page"), "- Look up.");
  reader.Press("btn_" + kPart + "button_toc");
  reader.Press("obj_" + kPart + "toc_chapter_3");
  EXPECT_EQ(Text("count"), "1/4") << "nobody has written about the roof";
}

TEST(StrategyGuide, OpensWhereItWasLeft) {
  Reader reader;
  reader.Press("btn_" + kPart + "button_next");
  EXPECT_FALSE(house::Open("spr_hall_key"));
  reader.Press("btn_" + kPart + "button_close");
  EXPECT_FALSE(house::Open("spr_hall_key")) << "it has not gone yet";
  reader.hall->game.Advance(0.2);
  EXPECT_TRUE(house::Open("spr_hall_key"));
  reader.Open();
  EXPECT_EQ(Text("count"), "2/4");
  EXPECT_EQ(Text("page"), "- Go down.\n- Light the lamp.");
}

// However fast the pages are turned, one is on screen in the end, and it is the last one.
TEST(StrategyGuide, CanBeLeafedThrough) {
  for (const double pause : {0.0, 0.1, 0.25}) {
    Reader reader;
    for (int press = 0; press < 3; ++press) {
      reader.hall->game.Click("btn_" + kPart + "button_next");
      reader.hall->game.Advance(pause);
    }
    for (const std::string button : {"toc", "prev"})
      reader.hall->game.Click("btn_" + kPart + "button_" + button);
    reader.hall->game.Advance(1);
    EXPECT_EQ(Text("count"), "4/4") << pause;
    EXPECT_TRUE(scene::IsShown(*scene::Find("obj_" + kPart + "page"))) << pause;
    EXPECT_FALSE(scene::IsShown(*scene::Find("obj_" + kPart + "toc"))) << pause;
  }
}

TEST(StrategyGuide, EnlargesItsPictures) {
  Reader reader;
  interface::StrategyGuideShow(2);
  reader.hall->game.Advance(1);
  reader.Press("obj_" + kPart + "page_image_6");
  EXPECT_EQ(scene::Get("spr_int_strategy_guide_image").res, "assets/interface/guide/screens/g");
  reader.Press("wnd_int_strategy_guide_image");
  reader.Press("obj_" + kPart + "page_image_1");
  EXPECT_EQ(scene::Get("spr_int_strategy_guide_image").res, "assets/interface/guide/screens/a.b");
}

TEST(StrategyGuide, IsReadInTheLanguageThatThereIs) {
  const std::pair<Names, std::string> cases[] = {{{"guide_ru", "guide_en", "guide"}, "guide_ru"},
                                                 {{"guide_en", "guide"}, "guide_en"},
                                                 {{"guide"}, "guide"},
                                                 {{}, ""}};
  for (const auto& [documents, expected] : cases) {
    const TemporaryFolder files;
    for (const std::string& document : documents)
      files.Write(document + ".yaml",
                  "{toc: {header: " + document + ", chapters: []}, chapters: []}");
    Game game({.assets = {files.path}, .config = {{"language", "ru"}}});
    EXPECT_EQ(interface::ReadGuide("assets/guide").title, expected);
  }
}

// The one that players read.
TEST(StrategyGuide, OfTheGameFitsItsPages) {
  house::Visit hall({.measure = window::Measure});
  interface::WidgetAdd(interface::InterfaceWidget_StrategyGuide, 28);
  const interface::GuideDocument guide = interface::ReadGuide("assets/interface/guide/guide");
  ASSERT_FALSE(guide.pages.empty());
  for (const auto& line : guide.contents) EXPECT_GT(line.page, 0) << line.text;
  for (size_t page = 1; page <= guide.pages.size(); ++page) {
    interface::StrategyGuideShow(int(page));
    const std::string text = "txt_" + kPart + "page", picture = "obj_" + kPart + "page_image_1";
    EXPECT_LE(scene::Get(text).y + scene::Size(text).y / 2, 266) << guide.pages[page - 1].text;
    EXPECT_GE(scene::Get(picture).hit.w, 380) << guide.pages[page - 1].text;
  }
}

}  // namespace

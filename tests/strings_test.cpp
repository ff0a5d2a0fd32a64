#include <gtest/gtest.h>

#include "platform/engine.h"
#include "platform/platform.h"
#include "platform/scene_data.h"
#include "platform/texts.h"
#include "tests/folder.h"

namespace platform {
namespace {

class Strings : public testing::Test {
 protected:
  Strings() {
    folder.Write("strings.yaml", "str_menu_play: Play\nstr_left: \"{1} of {0}, {5} {x\"\n");
    folder.Write("strings_ce.yaml", "str_menu_play: Play on\nstr_number: 7\n");
  }

  TemporaryFolder folder;
  Game game{{.assets = {folder.path}, .strict = true}};
};

TEST_F(Strings, LaterTablesWin) {
  strings::Load("assets/strings");
  EXPECT_EQ(strings::Get("str_menu_play"), "Play");
  strings::Load("assets/strings_ce");
  EXPECT_EQ(strings::Get("str_menu_play"), "Play on");
}

TEST_F(Strings, WhatATextObjectShows) {
  strings::Load("assets/strings");
  strings::Load("assets/strings_ce");
  const struct {
    scene::State text;
    std::string shown;
  } cases[] = {
      {{.text = "str_menu_play"}, "Play on"},
      {{.text = "str_number"}, "7"},
      {{.text = "str_left", .param0 = "{1}", .param1 = "2"}, "2 of {1}, {5} {x"},
      {{.text = "str_left"}, " of , {5} {x"},
      {{.text = "dlg_room_anna_12"}, ""},  // the line after the last one of a talk
      {{.text = "2/5"}, "2/5"},
      {{.text = "Anna_2"}, "Anna_2"},
      {{.text = "anna"}, "anna"},
      {{.text = "str_menu_play", .raw = true}, "str_menu_play"},  // a player may call herself so
      {{.text = ""}, ""},
  };
  for (const auto& one : cases) EXPECT_EQ(strings::Shown(one.text), one.shown) << one.text.text;
}

// Wherever the text comes from, and whatever is loaded later.
TEST_F(Strings, ATranslationComesInPlaceOfTheOriginal) {
  folder.Write("strings_de.yaml", "str_menu_play: Spielen\npop_hall: Die Halle\nbbt_hall: \"\"\n");
  folder.Write("mod_hall.yaml", "texts: {pop_hall: The hall, bbt_hall: Dust.}\n");
  strings::Translate("assets/strings_de");
  strings::Load("assets/strings");
  scene_data::Load("assets/mod_hall");
  strings::Load("assets/strings_ce");
  strings::Add("pop_hall_scr", "The hall", "pop_hall");
  const std::pair<const char*, const char*> shown[] = {{"str_menu_play", "Spielen"},
                                                       {"pop_hall", "Die Halle"},
                                                       {"pop_hall_scr", "Die Halle"},
                                                       {"bbt_hall", "Dust."},
                                                       {"str_number", "7"}};
  for (const auto& [key, text] : shown) EXPECT_EQ(strings::Get(key), text);
}

TEST(Translation, IsComparedWithTheOriginal) {
  TemporaryFolder folder;
  folder.Write("mod_hall.yaml",
               "texts: {str_time: \"{0} of {1}\", str_name: \"{0}\", str_hall: Hall}\n");
  folder.Write("strings_de.yaml",
               "str_time: \"{1} nach {O}\"\nstr_name: \"{0}, {0}\"\nstr_hall: \"Halle {2}\"\n"
               "str_hal: Halle\n");
  for (const bool developer : {true, false}) {
    Game game{{.assets = {folder.path}, .developer = developer}};
    strings::Translate("assets/strings_de");
    const Names faults = {"there is no text str_hal", "str_hall has a {2} too many",
                          "str_time lacks {0}"};
    EXPECT_EQ(strings::FaultsOfTranslation(), developer ? faults : Names());
  }
}

TEST_F(Strings, ABrokenTableNamesFileAndLine) {
  folder.Write("strings.yaml", "str_a: A\nstr_b: [B\n");
  try {
    strings::Load("assets/strings");
    FAIL();
  } catch (const engine::ContentError& error) {
    EXPECT_NE(std::string(error.what()).find("strings.yaml:3"), std::string::npos) << error.what();
  }
}

TEST_F(Strings, AGuideIsReadWholeOrNotAtAll) {
  const std::string good =
      "toc: {header: Contents, chapters: [One]}\n"
      "chapters:\n"
      "- {header: One, pages: [{text: 'Take it.&nl&Use it.', images: [{src: a.png}]}]}\n";
  folder.Write("guide/guide_en.yaml", good);
  const Value guide = strings::Guide("assets/guide/guide_en.xml");
  EXPECT_EQ(guide["chapters"][0]["pages"][0]["images"][0]["src"], "a.png");
  EXPECT_EQ(guide["toc"]["chapters"], Value::array({"One"}));

  folder.Write("guide/guide_en.yaml", good.substr(0, good.find("chapters:\n")));
  EXPECT_EQ(strings::Guide("assets/guide/guide_en.xml"), nullptr);
  EXPECT_EQ(strings::Guide("assets/guide/guide_de.xml"), nullptr);
}

TEST_F(Strings, NoPathLeavesTheAssets) {
  folder.Write("inside/table.yaml", "str_a: A\n");
  Names paths = {"assets/../strings", "../strings", folder.path / "strings"};
  for (const std::string& path : paths) {
    strings::Load(path);
    EXPECT_EQ(strings::Get("str_menu_play"), "") << path;
  }
}

}  // namespace
}  // namespace platform

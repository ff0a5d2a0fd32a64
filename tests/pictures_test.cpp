#include "platform/pictures.h"

#include <gtest/gtest.h>

#include <future>
#include <sstream>

#include "assets/shared/scene_names.h"
#include "platform/files.h"
#include "platform/platform.h"
#include "platform/scene_data.h"
#include "platform/svg.h"
#include "platform/window/painter.h"
#include "tests/folder.h"

namespace platform {
namespace {

// Code scales some pictures by their size, so that must be right without a window, too.
TEST(Pictures, HaveTheSizeOfTheirFile) {
  const TemporaryFolder folder;
  folder.Write("levels/broken.png", "PNG");
  ASSERT_TRUE(window::WritePng(folder.path / "levels/logo.png", window::Picture(300, 80)));
  Game game({.assets = {folder.path}});
  const auto size = [](Name res) {
    scene::Create(scene::Sprite, "logo", "level_layer");
    scene::SetPicture(*scene::Find("logo"), {50, 40});
    scene::Set("logo", {.res = std::string(res)});
    return std::pair(scene::Size("logo").x, scene::Size("logo").y);
  };
  EXPECT_EQ(size("assets/levels/logo"), std::pair(300.0, 80.0));
  EXPECT_EQ(size("assets/levels/broken"), std::pair(50.0, 40.0));
  EXPECT_EQ(size("assets/levels/none"), std::pair(50.0, 40.0));
}

// Two pixels by two, first red, then green.
std::string WebpFilm() {
  const std::string hex =
      "524946468400000057454250565038580a00000002000000010000010000414e494d06000000ffffffff0000414e"
      "4d4628000000000000000000010000010000640000025650384c0f0000002f014000000710fd8ffe0722a2ff0100"
      "414e4d4628000000000000000000010000010000640000005650384c0f0000002f0140000007d0ff88fe0722a2ff"
      "0100";
  std::string film;
  for (size_t i = 0; i < hex.size(); i += 2)
    film += static_cast<char>(std::stoi(hex.substr(i, 2), nullptr, 16));
  return film;
}

TEST(Pictures, MayComeFromADrawingProgram) {
  const std::string page = files::Read("docs/scene-files.md", 1 << 20).value();
  const size_t begin = page.find("<svg");
  const TemporaryFolder folder;
  folder.Write("rm_attic/rm_attic.svg", page.substr(begin, page.find("```", begin) - begin));
  folder.Write("rm_attic/mod_attic.yaml", "rm_attic:\n  spr_attic_lamp:\n");
  Game game({.assets = {folder.path}, .width = 1366, .strict = true});
  scene_data::Use(CompleteScene);
  scene_data::Load("assets/rm_attic/mod_attic");
  scene::Attach("rm_attic", "level_layer");
  bus::Send("level_loaded_command");
  EXPECT_EQ(scene::At({600 - 171, 300})->name, "spr_attic_lamp");
  EXPECT_EQ(scene::At({600 - 171, 400})->name, "rm_attic");
}

// Whoever has named none of its groups has drawn one picture.
TEST(Pictures, WithoutNamesAreShownWhole) {
  const std::string begin = "<svg xmlns='http://www.w3.org/2000/svg' width='1366' height='768'>";
  const std::string sun = "<circle cx='600' cy='300' r='40' fill='#ff0000'/></g></svg>";
  const TemporaryFolder folder;
  folder.Write("rm_attic.svg", begin + "<g id='svg_3'/><g id='_x31_'/><g id='Layer_1'>" + sun);
  folder.Write("rm_cellar.svg", begin + "<g id='spr_cellar_lamp'>" + sun);
  const Game game({.assets = {folder.path}});
  const pictures::Source* const attic = pictures::Find("assets/rm_attic");
  ASSERT_TRUE(attic);
  const auto pixels = pictures::Draw(*attic, 0, 1366, 768);
  ASSERT_EQ(pixels.size(), 1366u * 768);
  EXPECT_EQ(pixels[300 * 1366 + 600], 0xFFFF0000);
  EXPECT_FALSE(pictures::Find("assets/rm_cellar"));  // which is a lamp, and still has no ground
}

// What `art/draw` writes beside a drawing.
std::string ListOf(const std::string& drawing, const std::string& size, const std::string& groups) {
  return size + ' ' + std::to_string(drawing.size()) + " 0\n" + groups;
}

// A room with a ring on a hook, seen from afar, and a lamp that somebody has painted.
class Drawn : public testing::Test {
 protected:
  Drawn() {
    folder_.Write("rm_attic/mod_attic.yaml", R"(
rm_attic:
  gzz_attic_window:
  spr_attic_{ring,bangle}:
  spr_attic_lamp:
  obj_attic_clk_rope:
  vid_attic_{fire,smoke}: {loop: yes, length: 2}
  anm_attic_lid: {length: 2}
)");
    folder_.Write("rm_attic/rm_attic.svg", R"(<?xml version="1.0"?>
<svg xmlns="http://www.w3.org/2000/svg" width="1366" height="768">
  <g id="layer1">
    <g id="rm_attic">
      <rect width="1366" height="768" fill="#000080"/>
      <g id="gzz_attic_window"><rect x="371" y="100" width="200" height="100" fill="#808080"/></g>
    </g>
    <g id="spr_attic_ring">
      <circle cx="871" cy="300" r="90" fill="none" stroke="#ff0000" stroke-width="20"/>
    </g>
    <g id="spr_attic_bangle">
      <circle cx="1171" cy="300" r="40" fill="none" stroke="#ff0000" stroke-width="8"/>
    </g>
    <g id="spr_attic_lamp"><rect x="171" y="600" width="40" height="40"/></g>
    <g id="obj_attic_clk_rope"><path d="M671 400 V600" stroke="#ffffff" stroke-width="8"/></g>
    <g id="vid_attic_fire">
      <g id="vid_attic_fire-1"><rect x="271" y="600" width="40" height="40" fill="#ff0000"/></g>
      <g id="vid_attic_fire-2"><rect x="271" y="600" width="40" height="40" fill="#00ff00"/></g>
    </g>
    <g id="anm_attic_lid">
      <g id="anm_attic_lid-1"><rect x="471" y="600" width="40" height="40"/></g>
      <g id="anm_attic_lid-2"><rect x="471" y="600" width="40" height="20"/></g>
    </g>
    <g id="vid_attic_smoke"><rect x="371" y="600" width="40" height="40"/></g>
  </g>
</svg>)");
    folder_.Write("rm_attic/vid_attic_smoke.webp", WebpFilm());
    window::WritePng(folder_.path / "rm_attic/spr_attic_lamp.png",
                     window::Picture(10, 10, 0xFFFFFF00));
    scene_data::Use(CompleteScene);
    scene_data::Load("assets/rm_attic/mod_attic");
    scene::Attach("rm_attic", "level_layer");
    bus::Send("level_loaded_command");
  }

  static std::string At(Point point) {
    const scene::Node* const node = scene::At(point);
    return node ? node->name : "";
  }

  const TemporaryFolder folder_;
  Game game_{{.assets = {folder_.path}, .width = 1366, .strict = true}};
};

TEST_F(Drawn, ThingsArePressedWhereTheyAreSeen) {
  const std::pair<Point, const char*> cases[] = {
      {{300, 150}, "gzz_attic_window"},   // in the ground of the room
      {{610, 300}, "spr_attic_ring"},     // on its left side
      {{597, 300}, "spr_attic_ring"},     // a few pixels beside it
      {{700, 300}, "rm_attic"},           // through it
      {{1000, 300}, "spr_attic_bangle"},  // whoever wants a small one presses its middle
      {{612, 212}, "rm_attic"},           // in the corner of its box
      {{500, 500}, "obj_attic_clk_rope"}, {{530, 500}, "rm_attic"}, {{20, 620}, "spr_attic_lamp"},
  };
  for (const auto& [point, name] : cases) EXPECT_EQ(At(point), name) << point.x << " " << point.y;
  for (const char* name : {"spr_attic_ring", "gzz_attic_window", "obj_attic_clk_rope"})
    EXPECT_TRUE(game_.Click(name)) << name;
}

TEST_F(Drawn, PicturesStandWhereTheyAreDrawn) {
  window::Painter painter;
  const auto color = [&](Point at) {
    return painter.Paint(1366, 768).picture().Row(int(at.y))[int(at.x)] & 0xFFFFFF;
  };
  EXPECT_EQ(color({700, 50}), 0x000080u);
  EXPECT_EQ(color({471, 150}), 0x808080u);
  EXPECT_EQ(color({781, 300}), 0xFF0000u);
  EXPECT_EQ(color({191, 620}), 0xFFFF00u) << "what is painted comes before what is drawn";
  scene::SetAll({"vid_attic_fire", "vid_attic_smoke"}, {.playing = true});
  for (const window::Pixel shown : {0xFF0000u, 0x00FF00u, 0xFF0000u}) {
    EXPECT_EQ(color({291, 620}), shown) << "drawn";
    EXPECT_EQ(color({391, 620}), shown) << "painted";
    game_.Advance(1);
  }
}

// The lid is open after a second, and stays so.
TEST_F(Drawn, NobodyWaitsLongForAnAnimationThatStandsStill) {
  int ended = 0;
  anim::Play("anm_attic_lid", "lid", [&] { ++ended; });
  game_.Advance(1.4);
  EXPECT_EQ(ended, 0);
  game_.Advance(0.2);
  EXPECT_EQ(ended, 1);
  EXPECT_EQ(scene::Get("anm_attic_lid").frame, 59) << "as after a load";
}

// A coin whose left half lies under a letter, from which presses pass on to the way out. The other
// half lies in the letter's shade.
TEST(Pictures, OfWhatIsSearchedForArePressedOnlyWhereTheyAreSeen) {
  const TemporaryFolder folder;
  folder.Write("ho_trunk/mod_trunk.yaml", R"(
ho_trunk:
  grm_trunk_hall:
  spr_trunk_coin:
  grd_trunk_letter:
)");
  folder.Write("ho_trunk/ho_trunk.svg", R"(
<svg xmlns="http://www.w3.org/2000/svg" width="1366" height="768">
  <g id="ho_trunk"><rect width="1366" height="768"/></g>
  <g id="grm_trunk_hall"><rect x="171" y="100" width="80" height="80"/></g>
  <g id="spr_trunk_coin"><rect x="571" y="400" width="80" height="80"/></g>
  <g id="grd_trunk_letter"><rect x="171" y="100" width="440" height="500"/>
    <rect x="611" y="390" width="60" height="110" opacity="0.5"/></g>
</svg>)");
  Game game({.assets = {folder.path}, .strict = true});
  scene_data::Use(CompleteScene);
  scene_data::Load("assets/ho_trunk/mod_trunk");
  scene::Attach("ho_trunk", "level_layer");
  bus::Send("level_loaded_command");
  const auto at = [](Point point) { return scene::At(point)->name; };
  EXPECT_EQ(at({460, 440}), "spr_trunk_coin");
  EXPECT_EQ(at({438, 440}), "spr_trunk_coin") << "just beside what is seen of it";
  EXPECT_EQ(at({420, 440}), "ho_trunk");
  EXPECT_EQ(at({40, 140}), "grm_trunk_hall");
  EXPECT_TRUE(scene::OpenPoint(*scene::Find("spr_trunk_coin"))) << "hints and scripts find it";
  anim::Run("grd_trunk_letter", anim::X, {{0, 0, 0}, {1, 0, -600}});
  game.Move({420, 440});
  game.Advance(1.1);
  EXPECT_EQ(at({420, 440}), "spr_trunk_coin");
}

// Who has seen a thing may press its inside, or just beside it, but where something else is meant.
TEST(Pictures, OfWhatIsSearchedForNeedNotBeHitExactly) {
  const TemporaryFolder folder;
  folder.Write("ho_trunk/mod_trunk.yaml", R"(
ho_trunk:
  grm_trunk_hall:
  spr_trunk_{horseshoe,clamp,hoop,needle,ring}:
)");
  folder.Write("ho_trunk/ho_trunk.svg", R"(
<svg xmlns="http://www.w3.org/2000/svg" width="1366" height="768"><g fill="none" stroke="#000">
  <g id="ho_trunk"><rect width="1366" height="768" fill="#fff"/></g>
  <g id="grm_trunk_hall"><rect x="251" y="280" width="20" height="20" fill="#000"/></g>
  <g id="spr_trunk_horseshoe"><path d="M231 300V240H291V300" stroke-width="12"/></g>
  <g id="spr_trunk_clamp"><path d="M491 200H431V280H491" stroke-width="12"/></g>
  <g id="spr_trunk_hoop"><circle cx="771" cy="300" r="120" stroke-width="12"/></g>
  <g id="spr_trunk_needle"><path d="M231 500L331 520" stroke-width="3"/></g>
  <g id="spr_trunk_ring"><circle cx="471" cy="260" r="6" stroke-width="5"/></g>
</g></svg>)");
  Game game({.assets = {folder.path}, .strict = true});
  scene_data::Use(CompleteScene);
  scene_data::Load("assets/ho_trunk/mod_trunk");
  scene::Attach("ho_trunk", "level_layer");
  bus::Send("level_loaded_command");
  for (const char* thing : {"horseshoe", "clamp", "hoop", "needle", "ring"})
    scene::Set("spr_trunk_" + std::string(thing), {.press = [] {}});
  const std::pair<Point, const char*> cases[] = {
      {{90, 262}, "spr_trunk_horseshoe"},
      {{90, 290}, "grm_trunk_hall"},  // a way on lies in it
      {{90, 340}, "ho_trunk"},        // below its open end
      {{280, 232}, "spr_trunk_clamp"},
      {{301, 259}, "spr_trunk_ring"},  // in the clamp
      {{600, 300}, "ho_trunk"},        // much could lie in a hoop
      {{110, 519}, "spr_trunk_needle"},
      {{110, 540}, "ho_trunk"},
  };
  for (const auto& [point, name] : cases)
    EXPECT_EQ(scene::At(point)->name, name) << point.x << " " << point.y;
}

// Whoever draws has the game open beside it.
TEST_F(Drawn, WhatIsDrawnAnewIsShownAtOnce) {
  window::Painter painter;
  const auto color = [&](Point at) {
    return painter.Paint(1366, 768).picture().Row(int(at.y))[int(at.x)] & 0xFFFFFF;
  };
  color({0, 0});
  EXPECT_FALSE(scene_data::Renew());
  scene::Set("spr_attic_ring", {.y = 310.0});  // the game has moved it
  const files::Path file = folder_.path / "rm_attic/rm_attic.svg";
  const auto before = std::filesystem::last_write_time(file);
  std::string drawing = folder_.Read("rm_attic/rm_attic.svg");
  const std::string ring = "cx=\"871\"", blue = "#000080";
  drawing.replace(drawing.find(ring), ring.size(), "cx=\"971\"");
  drawing.replace(drawing.find(blue), blue.size(), "#008000");
  folder_.Write("rm_attic/rm_attic.svg", drawing);
  std::filesystem::last_write_time(file, before + std::chrono::seconds(1));
  EXPECT_TRUE(scene_data::Renew());
  painter.Renew();
  EXPECT_EQ(At({610, 310}), "rm_attic");
  EXPECT_EQ(At({710, 310}), "spr_attic_ring");
  EXPECT_EQ(color({700, 50}), 0x008000u);
  EXPECT_EQ(color({881, 310}), 0xFF0000u);
}

// Each is told once, in a line that says what is wrong with it, and nothing of it is kept.
TEST(Pictures, ThatCannotBeShownAreTold) {
  const TemporaryFolder folder, saves;
  const auto drawing = [](const std::string& size, const std::string& end) {
    return "<svg xmlns='http://www.w3.org/2000/svg' width='" + size + "' height='100'>" +
           "<g id='spr_lamp'><rect width='9' height='9'/></g>" + end;
  };
  const std::string head("\x89PNG\r\n\x1a\n\0\0\0\rIHDR\0\0\x75\x30\0\0\x75\x30\x08\x06\0\0\0", 29);
  const std::tuple<std::string, std::string, std::string> cases[] = {
      {"torn/lamp.svg", drawing("100", ""), "damaged"},
      {"half/lamp.svg", drawing("100", ""), "damaged"},  // though its groups are known
      {"wide/lamp.svg", drawing("90000", "</svg>"), "90000"},
      {"none/lamp.svg", drawing("nan", "</svg>"), "nan"},
      {"huge/spr_lamp.png", head + "\xef\xc6\x15\x3b", "spr_lamp.png"},
      {"film/spr_lamp.webp", "RIFF????WEBP", "cannot read"},
  };
  for (const auto& [file, content, fault] : cases) folder.Write(file, content);
  folder.Write("half/lamp.groups",
               ListOf(drawing("100", "</svg>"), "100 100", "spr_lamp - -1 0 0 9 9\n"));
  {
    const Game game({.assets = {folder.path}, .saves = saves.path});
    for (const auto& [file, content, fault] : cases)
      for (int times = 0; times < 2; ++times)
        EXPECT_FALSE(pictures::Find("assets/" + file.substr(0, 5) + "spr_lamp")) << file;
  }
  std::istringstream log(saves.Read("log.txt"));
  Names lines;
  for (std::string line; std::getline(log, line);) lines.push_back(line);
  for (const auto& [file, content, fault] : cases)
    EXPECT_EQ(std::ranges::count_if(lines,
                                    [&](const std::string& line) {
                                      return line.find(file) != std::string::npos &&
                                             line.find(fault) != std::string::npos;
                                    }),
              1)
        << file;
  EXPECT_EQ(lines.size(), std::size(cases));
}

// The library would work on it for hours.
TEST(Pictures, ThatNeverEndAreLeftOut) {
  const TemporaryFolder folder, saves;
  folder.Write("rm_attic.svg",
               "<svg xmlns='http://www.w3.org/2000/svg' width='1366' height='768'>"
               "<filter id='f'><feTurbulence baseFrequency='.1' numOctaves='900000'/></filter>"
               "<g id='spr_fog'><rect width='900' height='700' filter='url(#f)'/></g>"
               "<g id='spr_lamp'><rect width='40' height='40' fill='#ff0000'/></g></svg>");
  const Game game({.assets = {folder.path}, .saves = saves.path});
  EXPECT_FALSE(pictures::Find("assets/spr_fog"));
  EXPECT_TRUE(pictures::Find("assets/spr_lamp"));
  EXPECT_NE(saves.Read("log.txt").find("cannot draw spr_fog"), std::string::npos);
}

// Its upper half has arrived; a film has something else behind it.
TEST(Pictures, ThatBreakOffLeaveTheStoryGoingOn) {
  const TemporaryFolder folder;
  folder.Write("rm_attic.svg",
               "<svg xmlns='http://www.w3.org/2000/svg' width='1366' height='768'>"
               "<g id='spr_lamp'><rect x='8' width='40' height='40' fill='#ff0000'/></g></svg>");
  for (const std::string name : {"spr_lamp", "spr_coat"}) {
    window::Picture noise(40, 40);
    for (size_t i = 0; i < noise.pixels.size(); ++i) noise.pixels[i] = unsigned(i * i * 7919);
    ASSERT_TRUE(window::WritePng(folder.path / (name + ".png"), noise));
    std::filesystem::resize_file(folder.path / (name + ".png"), 2000);
  }
  folder.Write("vid_fire.webp", WebpFilm() + "ANMF" + std::string(100, '\0'));
  const Game game({.assets = {folder.path}});
  const pictures::Source* const lamp = pictures::Find("assets/spr_lamp");
  const pictures::Source* const coat = pictures::Find("assets/spr_coat");
  ASSERT_TRUE(lamp && coat);
  EXPECT_EQ(pictures::Draw(*lamp, 0, 1, 1), std::vector{0xFFFF0000u}) << "what was drawn is shown";
  EXPECT_TRUE(pictures::Shows(*lamp, {20, 20}));
  EXPECT_TRUE(pictures::Shows(*coat, {20, 20})) << "it can be pressed, though nobody sees it";
  EXPECT_EQ(pictures::Find("assets/vid_fire")->parts.size(), 2);
}

// Or each thread would begin anew, and the film would stand still meanwhile.
TEST(Pictures, OfAFilmGoOnWhicheverThreadDrawsThem) {
  const TemporaryFolder folder;
  folder.Write("vid_fire.webp", WebpFilm());
  const Game game({.assets = {folder.path}});
  const pictures::Source* const fire = pictures::Find("assets/vid_fire");
  ASSERT_TRUE(fire);
  const auto drawn = [&](size_t part) {
    return std::async(std::launch::async, [=] { return pictures::Draw(*fire, part, 1, 1); }).get();
  };
  EXPECT_EQ(drawn(0), std::vector{0xFFFF0000u});
  const std::filesystem::path file = folder.path / "vid_fire.webp";
  const auto written = std::filesystem::last_write_time(file);
  std::filesystem::resize_file(file, 0);
  std::filesystem::last_write_time(file, written);
  EXPECT_EQ(drawn(1), std::vector{0xFF00FF00u}) << "the file is read a second time";

  std::string painted_anew = WebpFilm();
  constexpr size_t kPicture = 48;
  std::rotate(painted_anew.end() - 2 * kPicture, painted_anew.end() - kPicture, painted_anew.end());
  folder.Write("vid_fire.webp", painted_anew);
  std::filesystem::last_write_time(file, written + std::chrono::seconds(1));
  EXPECT_EQ(drawn(0), std::vector{0xFF00FF00u});
}

// What stands in the list of groups spares measuring them, when it was written for this very
// drawing. Dates tell nothing: a copied game has any, and a drawing that is put there may be an old
// one.
TEST(Pictures, AreMeasuredBeforehand) {
  const TemporaryFolder folder;
  const std::string drawing =
      "<svg xmlns='http://www.w3.org/2000/svg' width='100' height='100'>"
      "<g id='spr_lamp'><rect x='40' y='40' width='20' height='20'/></g></svg>";
  const std::string groups = "spr_lamp - -1 8 8 12 12\n";
  const struct {
    std::string place, list;
    int older;  // seconds, than the list
    double width;
  } cases[] = {{"copied", ListOf(drawing, "100 100", groups), -9, 12},
               {"another", ListOf(drawing + ' ', "100 100", groups), 9, 20},
               {"torn", ListOf(drawing, "100 100", "spr_lamp - -1 8 8"), 9, 20},
               {"unknown", ListOf(drawing, "100 100", "spr_lamp - -1 8 8 12 12 shines\n"), 9, 20},
               {"cut short", ListOf(drawing, "100 100", "spr_lamp - -1 8 8 12 12 4 4\n"), 9, 20}};
  for (const auto& [place, list, older, width] : cases) {
    folder.Write(place + "/lamp.groups", list);
    folder.Write(place + "/lamp.svg", drawing);
    const files::Path file = folder.path / place / "lamp";
    std::filesystem::last_write_time(
        file.string() + ".svg",
        std::filesystem::last_write_time(file.string() + ".groups") - std::chrono::seconds(older));
  }
  const Game game({.assets = {folder.path}});
  for (const auto& [place, list, older, width] : cases) {
    const pictures::Source* const lamp = pictures::Find("assets/" + place + "/spr_lamp");
    ASSERT_TRUE(lamp) << place;
    EXPECT_EQ(lamp->box.w, width) << place;
  }
}

// Some drawing programs count in millimetres, or leave out how large a page is.
TEST(Pictures, AreAsLargeAsTheirPage) {
  const TemporaryFolder folder;
  const std::pair<std::string, std::string> pages[] = {
      {"px", "width='1366px' height='768px' viewBox='0 0 361.42 203.2'"},
      {"mm", "width='361.42mm' height='203.2mm' viewBox='0 0 361.42 203.2'"},
      {"all", "width='100%' height='100%' viewBox='0 0 1366 768'"},
      {"none", "viewBox='0 0 1366 768'"}};
  for (const auto& [place, page] : pages)
    folder.Write(place + "/rm_attic.svg",
                 "<svg xmlns='http://www.w3.org/2000/svg' " + page + "><g id='rm_attic'/></svg>");
  const Game game({.assets = {folder.path}});
  for (const auto& [place, page] : pages) {
    const pictures::Source* const attic = pictures::Find("assets/" + place + "/rm_attic");
    ASSERT_TRUE(attic) << place;
    EXPECT_NEAR(attic->box.w, 1366, 0.1) << place;
    EXPECT_NEAR(attic->box.h, 768, 0.1) << place;
  }
}

// Whoever draws one item anew leaves the others of the chapter as they are.
TEST(Pictures, MayHaveAFileOfTheirOwn) {
  const TemporaryFolder folder;
  const auto item = [](const std::string& name, int width) {
    return "<g id='" + name + "'><rect width='" + std::to_string(width) + "' height='40'/></g>";
  };
  const std::string head = "<svg xmlns='http://www.w3.org/2000/svg' width='80' height='80'>";
  folder.Write("inv_level1.svg", head + item("inv_axe", 40) + item("inv_map", 40) + "</svg>");
  folder.Write("inv_map.svg", head + item("inv_map", 60) + "</svg>");
  folder.Write("inv_key.svg", head + item("inv_key", 60) + "</svg>");
  const Game game({.assets = {folder.path}});
  EXPECT_EQ(pictures::Find("assets/inv_axe")->box.w, 40);
  EXPECT_EQ(pictures::Find("assets/inv_key")->box.w, 80) << "the whole page";
  const pictures::Source* const map = pictures::Find("assets/inv_map");
  EXPECT_EQ(map->box.w, 40) << "it lies where the one before lay";
  const auto row = pictures::Draw(*map, 0, 40, 40);
  EXPECT_EQ(row[28] >> 24, 255) << "three quarters of its page are drawn";
  EXPECT_EQ(row[32] >> 24, 0);
}

// Somebody has painted a button anew, twice as large, with a dark edge. It is shown 100 wide, and
// its edges are as wide as those of the one before.
TEST(Pictures, OfTheInterfaceStretchAsTheOneBefore) {
  const TemporaryFolder folder;
  folder.Write("interface.svg",
               "<svg xmlns='http://www.w3.org/2000/svg' width='80' height='80'><g id='button' "
               "data-cut='8 8 8 8' data-button='yes'><rect width='40' height='20'/></g></svg>");
  window::Picture painted(80, 40, 0xFF0000FF);
  for (int y = 0; y < painted.height; ++y) std::fill_n(painted.Row(y), 16, 0xFF000000);
  window::WritePng(folder.path / "button.png", painted);
  const Game game({.assets = {folder.path}});
  const pictures::Source* const button = pictures::Find("assets/button");
  ASSERT_TRUE(button);
  EXPECT_TRUE(button->cut);
  EXPECT_TRUE(button->button);
  window::Picture shown(100, 20);
  pictures::Stretch(*button, {1, 1}, shown.width, shown.height, shown.pixels.data());
  EXPECT_EQ(shown.Row(10)[6], 0xFF000000);
  EXPECT_EQ(shown.Row(10)[10], 0xFF0000FF);
  EXPECT_EQ(shown.Row(10)[99], 0xFF0000FF);
}

// Of a drawing that has a list of its groups only what one of them needs is read. It looks as in
// the whole drawing.
TEST(Pictures, AreReadGroupByGroup) {
  const TemporaryFolder folder;
  const std::string drawing = R"svg(<svg xmlns="http://www.w3.org/2000/svg" width="60" height="40">
<defs>
<linearGradient id="l0"><stop offset="0%" stop-color="#ff0000"/><stop offset="100%" stop-color="#0000ff"/></linearGradient>
<clipPath id="c1"><path d="M0 0H40V20H0Z"/></clipPath>
<g id="g0">
<path d="M0 0H20V20H0Z" fill="url(#l0)"/>
</g>
</defs>
<g id="rm_attic">
<path d="M0 0H60V40H0Z" fill="#808080"/>
<g transform="translate(10 5)" clip-path="url(#c1)">
<g id="gzz_attic_chest">
<use href="#g0"/>
<path d="M30 0H50V40H30Z" fill="#008000"/>
</g>
</g>
</g>
<g id="spr_attic_lamp">
<use href="#g0"/>
</g>
</svg>
)svg";
  folder.Write("whole.svg", drawing);
  folder.Write("parts.svg", drawing);
  folder.Write("parts.groups", ListOf(drawing, "60 40", ""));
  for (const std::string group : {"rm_attic", "gzz_attic_chest", "spr_attic_lamp"}) {
    const auto drawn = [&](const char* file) {
      return svg::Draw(folder.path / file, group, {60, 40}, {0, 0, 60, 40}, 60, 40);
    };
    const auto whole = drawn("whole.svg");
    EXPECT_EQ(whole.size(), 60 * 40);
    EXPECT_EQ(whole, drawn("parts.svg")) << group;
    EXPECT_NE(whole, std::vector<std::uint32_t>(60 * 40)) << group;
  }
}

}  // namespace
}  // namespace platform

#include "platform/window/painter.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <thread>

#include "platform/anim.h"
#include "platform/bus.h"
#include "platform/settings.h"
#include "platform/window/fonts.h"
#include "tests/slow_drawing.h"

using namespace platform;
using scene::Props;

namespace {

struct Painted {
  const char* what;
  Props parent, child;
  Point at;  // on the stage; the child's picture is white and lies from (0, 0) to (100, 100)
  window::Pixel color;
};

void PrintTo(const Painted& one, std::ostream* out) { *out << one.what; }

class Painter : public testing::TestWithParam<Painted> {};

TEST_P(Painter, ShowsWhatTheSceneAsksFor) {
  const TemporaryFolder assets;
  ASSERT_TRUE(window::WritePng(assets.path / "white.png", window::Picture(100, 100, ~0u)));
  ASSERT_TRUE(window::WritePng(assets.path / "blue.png", window::Picture(100, 100, 0xFF0000FF)));
  Game game({.assets = {assets.path}, .strict = true});
  bus::Send("level_loaded_command");
  // A grey ground that every case lies on.
  scene::Create(scene::Sprite, "ground", "level_layer",
                {.x = 50.0,
                 .y = 50.0,
                 .scale_x = 4.0,
                 .scale_y = 4.0,
                 .r = 0.2,
                 .g = 0.2,
                 .b = 0.2,
                 .res = "white"});
  scene::Create(scene::Sprite, "parent", "level_layer", GetParam().parent);
  scene::Create(scene::Sprite, "child", "parent", GetParam().child);
  scene::Set("child", {.x = 50.0, .y = 50.0, .res = "white"});

  window::Painter painter;
  const window::Pixel found =
      painter.Paint(1024, 768).picture().Row(int(GetParam().at.y))[int(GetParam().at.x)];
  for (const int shift : {16, 8, 0})
    EXPECT_NEAR(found >> shift & 255, GetParam().color >> shift & 255, 2) << std::hex << found;
}

const Props kBlue = {.res = "blue"};  // from (-50, -50) to (50, 50)
INSTANTIATE_TEST_SUITE_P(
    , Painter,
    testing::Values(
        Painted{"a child in front of its parent", kBlue, {}, {25, 25}, 0xFFFFFF},
        Painted{"colours multiplied down the tree",
                {.r = 0.5},
                {.r = 0.5, .g = 0.5},
                {25, 25},
                0x4080FF},
        Painted{
            "opacity multiplied down the tree", {.alpha = 0.5}, {.alpha = 0.5}, {25, 25}, 0x666666},
        Painted{"nothing through what covers it while a whole fades",
                {.alpha = 0.5, .res = "blue"},
                {},
                {25, 25},
                0x999999},
        Painted{"light added to what lies below", {.alpha = 0.5}, {.blend = 2}, {25, 25}, 0xB2B2B2},
        Painted{"a child behind its parent's picture", kBlue, {.z = -1.0}, {25, 25}, 0x0000FF},
        Painted{"inside the clip",
                {.clip = true, .clip_w = 40.0, .clip_h = 40.0},
                {},
                {20, 20},
                0xFFFFFF},
        Painted{"outside the clip",
                {.clip = true, .clip_w = 40.0, .clip_h = 40.0},
                {},
                {60, 20},
                0x333333},
        Painted{"a hidden parent", {.visible = false}, {}, {25, 25}, 0x333333},
        Painted{"a turned and enlarged child",
                {},
                {.scale_x = 2.0, .angle = 1.5708},
                {50, 140},
                0xFFFFFF}));

// A developer can play a room before it is drawn; a player is not shown boxes.
TEST(Undrawn, IsSeenByDevelopersAlone) {
  for (const bool developer : {false, true}) {
    Game game({.developer = developer});
    bus::Send("level_loaded_command");
    for (const char* const name : {"key", "curtain", "plain"}) {
      scene::Create(scene::Sprite, name, "level_layer", {.x = 200.0, .y = 200.0});
      scene::SetPicture(*scene::Find(name), {100, 100});
      scene::Set(name, {.visible = false});
    }
    scene::Find("curtain")->traits.filled = true;
    scene::Set("curtain", {.r = 0.0, .b = 0.0});
    scene::Set("plain", {.res = ""});
    const auto seen = [](const char* name) {
      scene::Set(name, {.visible = true});
      window::Painter painter;
      const window::Pixel pixel = painter.Paint(1024, 768).picture().Row(152)[200];
      scene::Set(name, {.visible = false});
      return pixel & 0xFFFFFF;
    };
    EXPECT_EQ(seen("key") != 0, developer);
    EXPECT_EQ(seen("curtain"), 0x00FF00u);
    EXPECT_EQ(seen("plain"), 0u);
  }
}

// "10r 180g 10r": what lies side by side in one line of the screen.
std::string Runs(const window::Picture& screen, int y) {
  std::string runs;
  for (int x = 0, begin = 0; x <= screen.width; ++x) {
    if (x < screen.width && screen.Row(y)[x] == screen.Row(y)[begin]) continue;
    const window::Pixel color = screen.Row(y)[begin] & 0xFFFFFF;
    const std::map<window::Pixel, char> names = {{0xFF0000, 'r'}, {0x00FF00, 'g'}, {0x0000FF, 'b'}};
    if (color) runs += std::to_string(x - begin) + (names.contains(color) ? names.at(color) : '?');
    begin = x;
  }
  return runs;
}

// Red corners, green edges, and blue between them.
TEST(Stretched, KeepsItsCornersAndHasNoSeam) {
  const TemporaryFolder assets;
  assets.Write("pieces.svg", R"svg(<svg xmlns="http://www.w3.org/2000/svg" width="60" height="50">
    <g id="frame" data-cut="10 8 10 8" transform="translate(4 4)">
      <rect width="40" height="40" fill="#f00"/>
      <path d="M10 0H30V40H10Z M0 8H40V32H0Z" fill="#0f0"/><path d="M10 8H30V32H10Z" fill="#00f"/>
    </g></svg>)svg");
  Game game({.assets = {assets.path}, .strict = true});
  bus::Send("level_loaded_command");
  const struct {
    Point size;
    int screen;  // its height
    std::string edge, middle;
  } cases[] = {{{200, 60}, 768, "10r180g10r", "10g180b10g"},
               {{201, 61}, 1080, "14r255g14r", "14g255b14g"},
               {{40, 90}, 1536, "20r40g20r", "20g40b20g"},
               {{12, 60}, 768, "12r", "12g"}};
  for (const auto& [size, height, edge, middle] : cases) {
    scene::Create(scene::Sprite, "frame", "level_layer");
    scene::SetPicture(*scene::Find("frame"), size);
    scene::Set("frame", {.x = 300.0, .y = 200.0, .res = "frame"});
    window::Painter painter;
    const window::Picture& screen = painter.Paint(height * 4 / 3, height).picture();
    const double unit = height / 768.0;
    EXPECT_EQ(Runs(screen, int((200 - size.y / 2 + 3) * unit)), edge) << size.x << " at " << height;
    EXPECT_EQ(Runs(screen, int(200 * unit)), middle) << size.x << " at " << height;
  }
}

// A ball rolls from 100 to 300, in one still of its own after the other or before a wall that
// stays.
TEST(Moving, GlidesAndIsNeverSeenTwice) {
  const TemporaryFolder assets;
  const std::string stills = R"svg(
      <g id="{}-1" data-from="0" data-at="100 200 0"><rect x="90" y="190" width="20" height="20" fill="#f00"/></g>
      <g id="{}-2" data-from="0.5" data-at="300 200 90"><rect x="290" y="190" width="20" height="20" fill="#f00"/></g>)svg";
  const auto group = [&](const std::string& name) {
    std::string text = "<g id=\"" + name + "\">" + stills + "</g>";
    for (size_t at; (at = text.find("{}")) != std::string::npos;) text.replace(at, 2, name);
    return text;
  };
  assets.Write("hall.svg", R"svg(<svg xmlns="http://www.w3.org/2000/svg" width="1366" height="768">
    <g id="anm_wall"><g id="anm_wall-1"><path d="M0 400H400V410H0Z"/></g><g id="anm_wall-2"><path d="M0 400H400V410H0Z"/></g></g>)svg" +
                               group("anm_ball") + group("anm_wall_moves") + "</svg>");
  for (const std::string name : {"anm_ball", "anm_wall"}) {
    SCOPED_TRACE(name);
    Game game({.assets = {assets.path}, .width = 1366, .strict = true});
    bus::Send("level_loaded_command");
    scene::Create(scene::Animation, name, "level_layer");
    scene::Set(name, {.x = 600.0, .y = 500.0, .res = name});
    anim::Play(name, "roll");
    game.Advance(name == "anm_ball"
                     ? 0.45
                     : 0.81);  // which ends sooner, as nobody says when its stills begin
    window::Painter painter;
    const window::Picture& screen = painter.Paint(1366, 768).picture();
    std::vector<int> red;
    for (int x = 0; x < 1366; ++x)
      for (int y = 0; y < 768; ++y)
        if ((screen.Row(y)[x] >> 16 & 255) > 100) {
          red.push_back(x);
          break;
        }
    ASSERT_FALSE(red.empty());
    EXPECT_NEAR(red.back() - red.front(), 24, 6) << "seen twice, or not whole";
  }
}

// In a window no frame waits for a drawing, and nobody sees a room into which its things pop up,
// however long the slowest of them takes. What is damaged keeps nobody waiting.
TEST(Window, ShowsNothingHalfDrawn) {
  const TemporaryFolder assets;
  assets.Write("hall.svg", R"svg(<svg xmlns="http://www.w3.org/2000/svg" width="1366" height="768">
    <g id="spr_lamp"><rect width="40" height="40" fill="#f00"/></g>
    <g id="spr_sofa"><rect width="200" height="40" fill="#f00"/></g>
    <g id="spr_coat"><rect width="60" height="40" fill="#0f0"/></g></svg>)svg");
  WriteSlowDrawing(assets, "spr_carpet");
  ASSERT_TRUE(window::WritePng(assets.path / "spr_torn.png", window::Picture(40, 40, ~0u)));
  std::filesystem::resize_file(assets.path / "spr_torn.png", 70);
  Game game({.assets = {assets.path}, .strict = true});
  bus::Send("level_loaded_command");
  window::Painter painter({1024, 768});
  const auto show = [](const std::string& thing, double x) {
    if (!scene::Exists(thing)) scene::Create(scene::Sprite, thing, "level_layer");
    scene::Set(thing, {.x = x, .y = 300.0, .res = thing});
  };
  const auto seen = [&] { return Runs(painter.Paint(1024, 768).picture(), 300); };
  const auto until = [&](const std::string& wanted) {
    std::string now = seen();
    for (int i = 0; i < 500 && now != wanted; ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(10));
      now = seen();
    }
    return now;
  };
  show("spr_lamp", 100);
  until("40r");
  game.Advance(1);  // the level has faded in
  ASSERT_EQ(until("40r"), "40r");
  scene::Set("spr_lamp", {.visible = false});
  show("spr_coat", 400);
  EXPECT_EQ(seen(), "40r");
  EXPECT_EQ(until("60g"), "60g");

  show("spr_carpet", 512);
  show("spr_torn", 900);
  show("spr_lamp", 100);
  scene::Set("spr_lamp", {.visible = true});
  std::string now = seen();
  for (; painter.IsLate(); now = seen()) {
    ASSERT_EQ(now, "60g");
    const std::string small = Runs(painter.Paint(800, 600).picture(), 300);
    if (painter.IsLate()) {
      ASSERT_EQ(small, "60g") << "in a window that shrinks";
    }
    game.Advance(60);
  }
  EXPECT_EQ(now, "40r400b");
  scene::Set("spr_carpet", {.scale_x = 0.1, .scale_y = 0.1});
  EXPECT_EQ(seen(), "40r60g40b") << "until it has been drawn small, the large one will do";

  show("spr_sofa", 800);
  scene::Set("spr_sofa", {.scale_x = 0.1, .scale_y = 0.1});
  ASSERT_EQ(until("40r60g40b20r"), "40r60g40b20r");
  scene::Set("spr_sofa", {.scale_x = 1.0, .scale_y = 1.0});
  EXPECT_EQ(seen(), "40r60g40b200r") << "and the other way round";
}

// Only what has changed is painted again, and it must look as if all of it were.
TEST(Canvas, ForgetsNoChange) {
  Game game({.strict = true});
  bus::Send("level_loaded_command");
  for (int i = 0; i < 12; ++i)
    scene::Create(i % 4 ? scene::Sprite : scene::Text, "thing_" + std::to_string(i), "level_layer",
                  {.x = 100.0 + i * 40, .y = 200.0 + i * 20, .res = "thing", .text = "Thing"});
  const std::pair<const char*, Fn> changes[] = {
      {"nothing", [] {}},
      {"one moves", [] { scene::Set("thing_3", {.x = 400.0}); }},
      {"one turns", [] { scene::Set("thing_5", {.angle = 0.4}); }},
      {"one fades", [] { scene::Set("thing_6", {.alpha = 0.5}); }},
      {"one comes to the front", [] { scene::Set("thing_1", {.z = 5.0}); }},
      {"the last becomes the first", [] { scene::Set("thing_11", {.z = -1.0}); }},
      {"a text changes", [] { scene::Set("thing_8", {.text = "Something"}); }},
      {"sparkles", [] { scene::Set("thing_2", {.fx = "sparkle"}); }},
      {"time passes", [&] { game.Advance(0.5); }},
      {"all darkens", [] { scene::Set("level_layer", {.r = 0.5, .g = 0.5, .b = 0.5}); }},
      {"some go",
       [] {
         scene::SetAll({"thing_3", "thing_4", "thing_8"}, {.visible = false});
       }},
      {"brighter", [] { settings::Set({.gamma = 1.3}); }},
      {"all go", [] { scene::Set("level_layer", {.visible = false}); }}};
  const auto paint = [](window::Painter& painter) {
    painter.Paint(1024, 768);
    return painter.Paint(1024, 768).picture().pixels;  // now everything rests at its scale
  };
  window::Painter painter;
  for (const auto& [what, change] : changes) {
    change();
    window::Painter fresh;
    const auto found = paint(painter), wanted = paint(fresh);
    int wrong = 0;
    for (size_t i = 0; i < wanted.size(); ++i)
      for (const int shift : {16, 8, 0})
        wrong += std::abs(int(found[i] >> shift & 255) - int(wanted[i] >> shift & 255)) > 3;
    EXPECT_EQ(wrong, 0) << what;
  }
}

// The letters of a window that has only just begun to grow would be a blot over the whole screen.
TEST(Canvas, ShowsWhatGrowsOutOfNothingInItsPlace) {
  Game game({.strict = true});
  bus::Send("level_loaded_command");
  scene::Create(scene::Group, "window", "level_layer", {.x = 500.0, .y = 400.0});
  scene::Create(scene::Text, "title", "window", {.text = "Welcome"});
  window::Painter painter;
  for (const double scale : {1e-5, 0.5}) {
    scene::Set("window", {.scale_x = scale, .scale_y = scale});
    const window::Picture& screen = painter.Paint(1024, 768).picture();
    EXPECT_EQ(Runs(screen, 300), "") << scale;
  }
}

TEST(Art, KeepsWhatIsShownAndLetsTheRestGo) {
  window::Art art;
  int lamps = 0;
  std::vector<std::weak_ptr<const window::Picture>> rooms;
  for (int i = 0; i < 50; ++i) {
    art.NextFrame({1920, 1080});
    art.Get("lamp", {1, 1}, {1, 1}, [&](Point) { return ++lamps, window::Picture(50, 50); });
    const auto room = [](Point) { return window::Picture(1920, 1080); };
    rooms.push_back(art.Get("room " + std::to_string(i), {1, 1}, {1, 1}, room).picture);
  }
  EXPECT_EQ(lamps, 1);
  EXPECT_FALSE(rooms[48].expired()) << "a player who comes straight back has to wait";
  const auto kept = [&] {
    return std::ranges::count_if(rooms, [](const auto& room) { return !room.expired(); });
  };
  for (int wait = 0; wait < 1000 && kept() >= 20; ++wait)  // the studio has its own time
    std::this_thread::sleep_for(std::chrono::milliseconds(10));
  EXPECT_LT(kept(), 20);
}

TEST(Art, IsDrawnOnceWhileItGrows) {
  const struct {
    std::vector<double> scales;
    double drawn;
  } cases[] = {{{0.1, 0.5, 0.9}, 1}, {{2, 1.9, 1.8}, 2}, {{0.5, 0.5}, 0.5}};
  for (const auto& [scales, drawn] : cases) {
    window::Art art;
    for (const double scale : scales)
      art.Get("film", {scale, scale}, {1, 1}, [](Point) { return window::Picture(1, 1); });
    const Point last = {scales.back(), scales.back() + 0.1};
    EXPECT_EQ(art.Get("film", last, {1, 1}, {}).scale.x, drawn);
  }
}

TEST(Art, NoFrameWaitsAndWhatIsSeenComesFirst) {
  std::promise<void> ink;
  const std::shared_future<void> begin = ink.get_future().share();
  std::string drawn;
  const auto draw = [&](char name) {
    return [&drawn, begin, name](Point) {
      begin.wait();
      drawn += name;
      return window::Picture(1, 1);
    };
  };
  window::Art art(false, 1);
  const auto ask = [&](char name) {
    return art.Ask(std::string(1, name), {1, 1}, {1, 1}, draw(name)) != nullptr;
  };
  for (const char name : {'a', 'b', 'c'}) art.Prepare(std::string(1, name), {1, 1}, draw(name));
  EXPECT_FALSE(ask('c'));
  EXPECT_FALSE(ask('d'));
  ink.set_value();
  while (!(ask('a') && ask('b') && ask('c') && ask('d'))) art.NextFrame({1920, 1080});
  std::erase(drawn, 'a');  // it may have been begun already
  EXPECT_EQ(drawn, "cdb");
}

TEST(Fonts, BreakLinesAtSpacesAndNeverInsideWords) {
  const window::TextStyle style = {.size = 20, .wrap = 90};
  const auto lines = [&](const std::string& text) { return window::Lines(text, style); };
  EXPECT_EQ(lines("the old key"), (Names{"the old key"}));
  EXPECT_EQ(lines("the old brass key"), (Names{"the old", "brass key"}));
  EXPECT_EQ(lines("one\n\ntwo"), (Names{"one", "", "two"}));
  EXPECT_EQ(lines("a gatekeeperess\u00e9"), (Names{"a", "gatekeeperess\u00e9"}));
}

TEST(Fonts, LeaveNoWordAloneInTheLastLine) {
  EXPECT_EQ(window::Lines("The way leads back onto the ship.", {.size = 20, .wrap = 270}),
            (Names{"The way leads", "back onto the ship."}));
}

TEST(Fonts, DrawATextThatGrowsOutOfNothing) {
  EXPECT_GT(window::DrawText("Find the key", {.size = 20}, 0.001).width, 0);
}

}  // namespace

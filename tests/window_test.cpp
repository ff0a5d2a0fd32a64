#include "platform/window/window.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <fstream>

#include "platform/bus.h"
#include "platform/display.h"
#include "platform/engine.h"
#include "platform/files.h"
#include "platform/pictures.h"
#include "platform/play/play.h"
#include "platform/scene.h"
#include "platform/settings.h"
#include "platform/sound.h"
#include "platform/window/imitation.h"
#include "platform/window/loudspeaker.h"
#include "tests/slow_drawing.h"

using namespace platform;

namespace {

void Send(SDL_EventType type, Point at = {}, Uint8 clicks = 1) {
  SDL_Event event = {};
  event.type = type;
  event.button.x = int(at.x);
  event.button.y = int(at.y);
  event.button.button = SDL_BUTTON_LEFT;
  event.button.clicks = clicks;
  SDL_PushEvent(&event);
}

void SendKey(SDL_Keycode key, int with = 0, bool held = false) {
  SDL_Event event = {.type = SDL_KEYDOWN};
  event.key.repeat = held;
  event.key.keysym.sym = key;
  event.key.keysym.mod = Uint16(with);
  SDL_PushEvent(&event);
}

void SendWheel(int right, int up) {
  SDL_Event event = {.type = SDL_MOUSEWHEEL};
  event.wheel.x = right;
  event.wheel.y = up;
  SDL_PushEvent(&event);
}

void SendWindow(SDL_WindowEventID what) {
  SDL_Event event = {.type = SDL_WINDOWEVENT};
  event.window.event = what;
  SDL_PushEvent(&event);
}

SDL_Window* TheWindow() {
  Uint32 id = 1;
  while (!SDL_GetWindowFromID(id)) ++id;
  return SDL_GetWindowFromID(id);
}

// Where the field is, in a window that leaves black borders.
Point OnScreen(int width, int height) {
  SDL_SetWindowSize(TheWindow(), width, height);
  const double unit = std::min(width / 1024.0, height / 768.0);
  return {width / 2.0 + (515 - 512) * unit, height / 2.0 + (285 - 384) * unit};
}

// In a window that nobody sees.
int OpenUnseen(const Setup& setup, const Fn& furnish) {
  SDL_setenv("SDL_VIDEODRIVER", "dummy", 1);
  SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
  return window::Open(setup, furnish);
}

TEST(Window, BringsMouseKeysAndItsEndToTheGame) {
  Names heard;
  const auto hears = [&](const std::string& what) {
    return [&heard, what](const Value&) { heard.push_back(what); };
  };
  const auto furnish = [&] {
    scene::Create(scene::Field, "name", "level_layer",
                  {.x = 500.0, .y = 300.0, .hit = Rect{-20, -20, 40, 40}});
    scene::Set("name", {.press = [&] { heard.push_back("press"); },
                        .typed = [&] { heard.push_back(scene::Get("name").text); }});
    bus::Subscribe("pause_show_command", hears("pause"));
    bus::Subscribe("pause_hide_command", hears("go on"));
    bus::Subscribe("closing_message", hears("closing"));
    bus::Subscribe("wheel_message", [&heard](const Value& wheel) {
      heard.push_back(wheel["step"] == 1 ? "on" : "back");
    });
    double now = 0;
    for (const auto& [width, height] : {std::pair{1500, 600}, {700, 900}})
      engine::After(now += 0.1, [=] {
        const Point at = OnScreen(width, height);
        Send(SDL_MOUSEBUTTONDOWN, at);
        Send(SDL_MOUSEBUTTONUP, at);
      });
    engine::After(0.3, [&] {
      SDL_Event text = {.type = SDL_TEXTINPUT};
      std::snprintf(text.text.text, sizeof text.text.text, "Anna");
      SDL_PushEvent(&text);
      SendKey(SDLK_RETURN);
      SendKey(SDLK_RETURN, KMOD_LALT);
      SendKey(SDLK_RETURN, KMOD_LALT, /*held=*/true);
      SendWheel(0, 1);
      SendWheel(0, -1);
      SendWheel(1, 0);
      SendWheel(-1, 0);
      SendWheel(0, 0);
    });
    engine::After(0.4, [&] {
      if (settings::Get().fullscreen) heard.push_back("full screen");
      SendWindow(SDL_WINDOWEVENT_MINIMIZED);
      SendWindow(SDL_WINDOWEVENT_RESTORED);
    });
    engine::After(0.5, [] { Send(SDL_QUIT); });
  };
  EXPECT_EQ(OpenUnseen({.strict = true}, furnish), 0);
  EXPECT_EQ(heard, (Names{"press", "press", "Anna", "back", "on", "on", "back", "full screen",
                          "pause", "go on", "closing"}));
}

TEST(Window, TakesADoublePressForOneThing) {
  Names pressed;
  const auto furnish = [&] {
    for (const std::string name : {"door", "box"})
      scene::Create(scene::Group, name, "level_layer",
                    {.hit = Rect{0, 0, 1024, 768}, .press = [&pressed, name] {
                       pressed.push_back(name);
                       scene::Set("box", {.input = false});
                     }});
    engine::After(0.1, [] {
      for (const Uint8 clicks : {1, 2, 1, 2}) Send(SDL_MOUSEBUTTONDOWN, {300, 300}, clicks);
    });
    engine::After(0.2, [] { CurrentGame().Close(); });
  };
  EXPECT_EQ(OpenUnseen({.strict = true}, furnish), 0);
  EXPECT_EQ(pressed, (Names{"box", "door", "door"}));
}

// Or a player with a slow computer would miss what happens.
TEST(Window, HoldsTheGameUntilAllIsThereToSee) {
  const TemporaryFolder assets;
  WriteSlowDrawing(assets, "spr_carpet");
  bool drawn = false;
  int presses = 0;
  const auto furnish = [&] {
    scene::Create(scene::Sprite, "spr_carpet", "level_layer", {.res = "spr_carpet"});
    scene::Create(scene::Group, "obj_carpet", "level_layer",
                  {.hit = Rect{0, 0, 1024, 768}, .press = [&] { ++presses; }});
    bus::Send("level_loaded_command");
    Send(SDL_MOUSEBUTTONDOWN, {300, 300});  // by somebody who is tired of waiting
    engine::After(0.01, [&] {
      drawn = scene::Find("spr_carpet")->source->known;
      EXPECT_EQ(presses, 0);
      Send(SDL_MOUSEBUTTONDOWN, {300, 300});
    });
    engine::After(0.2, [] { CurrentGame().Close(); });
  };
  EXPECT_EQ(OpenUnseen({.assets = {assets.path}}, furnish), 0);
  EXPECT_TRUE(drawn);
  EXPECT_EQ(presses, 1);
}

// A window that was as large as the screen is "restored", too, when it becomes smaller.
TEST(Window, LeavesSoundsAsTheyWere) {
  std::vector<bool> held;
  const auto restored = [] { SendWindow(SDL_WINDOWEVENT_RESTORED); };
  const auto look = [&] { held.push_back(sound::AllPaused()); };
  const auto furnish = [&] {
    engine::After(0.1, [&] { sound::PauseAll(true), restored(); });  // options over a film
    engine::After(0.2, [&] { look(), SendWindow(SDL_WINDOWEVENT_MINIMIZED), restored(); });
    engine::After(0.3, [&] { look(), sound::PauseAll(false), restored(); });
    engine::After(0.4, [&] { look(), CurrentGame().Close(); });
  };
  EXPECT_EQ(OpenUnseen({.strict = true}, furnish), 0);
  EXPECT_EQ(held, (std::vector{true, true, false}));
}

TEST(Window, IsNotOpenedTwiceOverTheSameSavedGames) {
  const TemporaryFolder folder;
  ASSERT_TRUE(files::Claim(folder.path));
  EXPECT_EQ(window::Open({.saves = folder.path}, [] {}), 1);
  EXPECT_EQ(play::PlayFiles({"tests/play/menu.play"}, {.saves = folder.path}, [] {}), 1);
}

// A sound file of one level all through.
void WriteSound(const std::filesystem::path& file, double seconds = 0.5, double level = 0) {
  constexpr unsigned kRate = 44100;
  const auto bytes = unsigned(seconds * kRate);
  std::ofstream sound(file, std::ios::binary);
  const auto number = [&](unsigned value, int count) {
    for (; count > 0; --count, value >>= 8) sound.put(char(value & 255));
  };
  sound << "RIFF";
  number(36 + bytes, 4);
  sound << "WAVEfmt ";
  number(16, 4), number(1, 2), number(1, 2), number(kRate, 4), number(kRate, 4), number(1, 2),
      number(8, 2);
  sound << "data";
  number(bytes, 4);
  sound << std::string(bytes, char(128 + 127 * level));
}

class Speaker : public testing::Test {
 protected:
  Speaker() {
    // Only In may ask for sound. The device's own thread would take some away while a test waits.
    constexpr SDL_AudioDeviceID kFirstOpened = 2;
    SDL_PauseAudioDevice(kFirstOpened, 1);
    WriteSound(folder.path / "bell.wav", 0.1, 0.2);
    WriteSound(folder.path / "drum.wav", 0.1, 0.8);
  }
  struct Heard {
    double first = 0, last = 0, loudest = 0, jump = 0;  // of one sample and the next
  };
  Heard In(double seconds) {
    std::vector<float> samples(size_t(seconds * 100) * 1024);
    speaker.Mix(samples);
    Heard heard = {samples.front(), samples.back()};
    for (size_t i = 2; i < samples.size(); ++i) {
      heard.loudest = std::max(heard.loudest, double(std::abs(samples[i])));
      heard.jump = std::max(heard.jump, double(std::abs(samples[i] - samples[i - 2])));
    }
    return heard;
  }

  TemporaryFolder folder;
  const Game game{{.assets = {folder.path}}};
  const int quiet = SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
  window::Loudspeaker speaker;
};

TEST_F(Speaker, StopsOnlyTheSoundThatIsMeant) {
  ASSERT_FALSE(speaker.Missing());
  speaker.Play(1, folder.path / "bell.wav", true, 5);
  speaker.Stop(1, 0);  // it has only just begun
  speaker.Play(2, folder.path / "bell.wav", true, 0);
  speaker.Play(3, folder.path / "bell.wav", true, 0);
  speaker.Stop(1, 0);
  EXPECT_NEAR(In(0.2).last, 0.4, 0.01);
  speaker.Stop(2, 0.1);
  EXPECT_NEAR(In(0.2).last, 0.2, 0.01);
  speaker.Pause(3, true);
  EXPECT_EQ(In(0.2).last, 0);
  speaker.Pause(3, false);
  EXPECT_NEAR(In(0.2).last, 0.2, 0.01);
}

TEST_F(Speaker, BeginsWithThePicture) {
  speaker.Shown();
  speaker.Play(1, folder.path / "bell.wav", true, 0);
  EXPECT_EQ(In(0.2).loudest, 0);
  speaker.Shown();
  EXPECT_NEAR(In(0.2).last, 0.2, 0.01);
}

TEST_F(Speaker, PlaysAsLoudAndAsLongAsItIsTold) {
  int sound = 0;
  for (const bool loops : {false, true})
    for (const double volume : {1.0, 0.25}) {
      speaker.Volume(++sound, volume);
      speaker.Play(sound, folder.path / "drum.wav", loops, 0);
      EXPECT_NEAR(In(0.3).loudest, 0.8 * volume, 0.02);
      EXPECT_EQ(In(0.1).last > 0.01, loops);
      speaker.Stop(sound, 0);
      In(0.1);
    }
  folder.Write("torn.ogg", "OggS");
  speaker.Play(++sound, folder.path / "torn.ogg", true, 0);
  EXPECT_EQ(In(0.1).loudest, 0);
  speaker.Imitate(++sound, "bell 440 0 0.5 0.5", false, 0);
  EXPECT_GT(In(0.2).loudest, 0.1);
}

// Each kind has a level of its own, so the sum tells which of them are heard.
TEST_F(Speaker, HasAVolumeForEachKind) {
  const struct {
    sound::Channel channel;
    double level;
    settings::Fields<std::optional> silent, loud;
  } kinds[] = {{sound::Sfx, 0.05, {.sfx = 0}, {.sfx = 1}},
               {sound::Env, 0.1, {.env = 0}, {.env = 1}},
               {sound::Music, 0.2, {.soundtrack = 0}, {.soundtrack = 1}},
               {sound::Voice, 0.4, {.voice = 0}, {.voice = 1}}};
  sound::Connect(&speaker);
  for (const auto& kind : kinds) {
    const std::string name = std::to_string(kind.channel);
    WriteSound(folder.path / (name + ".wav"), 0.1, kind.level);
    settings::Set(kind.loud);
    sound::Play(kind.channel, "assets/" + name, true);
  }
  for (const auto& kind : kinds) {
    settings::Set(kind.silent);
    EXPECT_NEAR(In(0.2).last, 0.75 - kind.level, 0.03) << kind.channel;
    settings::Set(kind.loud);
  }
  for (const auto& kind : kinds) sound::Stop("assets/" + std::to_string(kind.channel));
  sound::Connect(nullptr);
}

// Many at once are more than a device can do, and each begins and ends at its loudest.
TEST_F(Speaker, NeitherClipsNorCracks) {
  for (int sound = 1; sound <= 8; ++sound) {
    speaker.Play(sound, folder.path / "drum.wav", true, 0);
    const Heard heard = In(0.05);
    EXPECT_LT(heard.loudest, 0.95);
    EXPECT_LT(heard.jump, 0.02);
  }
  for (int sound = 1; sound <= 8; ++sound) speaker.Stop(sound, 0);
  EXPECT_LT(In(0.1).jump, 0.02);
}

TEST(Imitation, HasNoNoiseTwice) {
  window::noises::Dice dice(1);
  window::noises::Dice one(dice()), other(dice());
  const auto first = other();
  for (int later = 0; later < 1000; ++later) EXPECT_NE(one(), first) << later;
}

// A word that is misspelt would be silence.
TEST(Imitation, AllThatIsWrittenIsHeard) {
  const auto hear = [](const std::string& part) {
    window::Imitation sound(part);
    for (int piece = 0; piece < 2600; ++piece)
      if (std::ranges::any_of(sound.Next(), [](float one) { return std::abs(one) > 0.001; }))
        return true;
    return false;
  };
  const Game game;
  const Value all = files::Yaml("assets/shared/sounds.yaml");
  for (const Name group : {"effects", "otherwise", "places", "voices"})
    for (const auto& [name, sound] : all.at(std::string(group)).items()) {
      std::istringstream parts(sound.get<std::string>());
      for (std::string part; std::getline(parts >> std::ws, part, ',');)
        EXPECT_TRUE(part.starts_with("room ") || hear(part + " 0 0 hello")) << name << ": " << part;
    }
}

}  // namespace

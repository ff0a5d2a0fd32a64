#include "platform/window/window.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <atomic>
#include <fstream>

#include "platform/bus.h"
#include "platform/display.h"
#include "platform/engine.h"
#include "platform/files.h"
#include "platform/scene.h"
#include "platform/settings.h"
#include "platform/window/loudspeaker.h"
#include "platform/window/tones.h"
#include "tests/folder.h"

using namespace platform;

namespace {

void Send(SDL_EventType type, Point at = {}) {
  SDL_Event event = {};
  event.type = type;
  event.button.x = int(at.x);
  event.button.y = int(at.y);
  event.button.button = SDL_BUTTON_LEFT;
  SDL_PushEvent(&event);
}

void SendKey(SDL_Keycode key, int with = 0) {
  SDL_Event event = {.type = SDL_KEYDOWN};
  event.key.keysym.sym = key;
  event.key.keysym.mod = Uint16(with);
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

// A window that nobody sees.
TEST(Window, BringsMouseKeysAndItsEndToTheGame) {
  SDL_setenv("SDL_VIDEODRIVER", "dummy", 1);
  SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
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
    });
    engine::After(0.4, [&] {
      if (settings::Get().fullscreen) heard.push_back("full screen");
      SendWindow(SDL_WINDOWEVENT_MINIMIZED);
      SendWindow(SDL_WINDOWEVENT_RESTORED);
    });
    engine::After(0.5, [] { Send(SDL_QUIT); });
  };
  EXPECT_EQ(window::Open({.strict = true}, furnish), 0);
  EXPECT_EQ(heard, (Names{"press", "press", "Anna", "full screen", "pause", "go on", "closing"}));
}

TEST(Window, IsNotOpenedTwiceOverTheSameSavedGames) {
  const TemporaryFolder folder;
  ASSERT_TRUE(files::Claim(folder.path));
  EXPECT_EQ(window::Open({.saves = folder.path}, [] {}), 1);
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

TEST(Loudspeaker, StopsOnlyTheSoundThatIsMeant) {
  SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
  const TemporaryFolder folder;
  WriteSound(folder.path / "steps.wav");
  window::Loudspeaker speaker;
  ASSERT_FALSE(speaker.Missing());
  speaker.Play(1, folder.path / "steps.wav", false, 0);
  speaker.Stop(1, 0);
  speaker.Play(2, folder.path / "steps.wav", true, 0);  // where the first one was
  speaker.Play(3, folder.path / "steps.wav", true, 0);
  speaker.Stop(1, 0);
  EXPECT_EQ(Mix_Playing(-1), 2);
  speaker.Stop(2, 0);
  EXPECT_EQ(Mix_Playing(-1), 1);
}

TEST(Loudspeaker, StopsWhatHasOnlyJustBegun) {
  SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
  const TemporaryFolder folder;
  WriteSound(folder.path / "wind.wav");
  window::Loudspeaker speaker;
  ASSERT_FALSE(speaker.Missing());
  speaker.Play(1, folder.path / "wind.wav", true, 5);
  speaker.Stop(1, 2.5);
  EXPECT_EQ(Mix_Playing(-1), 0);
}

TEST(Loudspeaker, PlaysAsLoudAndAsLongAsItIsTold) {
  SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
  const TemporaryFolder folder;
  WriteSound(folder.path / "bell.wav", 0.1, 0.8);
  folder.Write("torn.ogg", "OggS");
  window::Loudspeaker speaker;
  ASSERT_FALSE(speaker.Missing());
  static std::atomic<double> heard = 0;
  Mix_SetPostMix(
      [](void*, Uint8* stream, int bytes) {
        const auto* const samples = reinterpret_cast<const Sint16*>(stream);
        heard = *std::max_element(samples, samples + bytes / 2) / 32768.0;
      },
      nullptr);
  const auto listen = [](double seconds) {
    double loudest = 0;
    for (int i = 0; i < seconds * 1000; ++i, SDL_Delay(1))
      loudest = std::max(loudest, heard.load());
    return loudest;
  };
  const Game game;  // for its log
  int sound = 0;
  for (const bool loops : {false, true})
    for (const double volume : {1.0, 0.25}) {
      speaker.Volume(++sound, volume);
      speaker.Play(sound, folder.path / "bell.wav", loops, 0);
      EXPECT_NEAR(listen(0.15), 0.8 * volume, 0.03);
      listen(0.2);
      EXPECT_EQ(listen(0.05) > 0.01, loops);
      speaker.Stop(sound, 0);
      listen(0.1);
    }
  speaker.Play(++sound, folder.path / "torn.ogg", true, 0);
  EXPECT_LT(listen(0.1), 0.01);
  speaker.Imitate(++sound, "tone 440 0 0.5 0.5", false, 0);
  EXPECT_GT(listen(0.15), 0.1);
  Mix_SetPostMix(nullptr, nullptr);
}

std::vector<float> Samples(const std::string& description) {
  window::Tones tones(description);
  std::vector<float> all;
  for (auto next = tones.Next(); !next.empty(); next = tones.Next())
    all.insert(all.end(), next.begin(), next.end());
  return all;
}

// A word that is misspelt would be silence.
TEST(Tones, AllThatIsWrittenIsHeard) {
  const auto hear = [](const std::string& part) {
    window::Tones tones(part);
    for (auto next = tones.Next(); !next.empty(); next = tones.Next())
      if (std::ranges::any_of(next, [](float sample) { return std::abs(sample) > 0.001; }))
        return true;
    return false;
  };
  const Game game;
  const Value all = files::Yaml("assets/shared/sounds.yaml");
  for (const auto& [group, sounds] : all.items()) {
    if (!sounds.is_object()) continue;  // a tune
    for (const auto& [name, sound] : sounds.items()) {
      std::istringstream parts(sound.get<std::string>());
      for (std::string part; std::getline(parts >> std::ws, part, ',');)
        EXPECT_TRUE(part.starts_with("room ") || hear(part + " hello")) << name << ": " << part;
    }
  }
}

// A tune begins again on the beat: nothing rings on beyond its row.
TEST(Tones, StandInARow) {
  EXPECT_EQ(Samples("row 0.25 0.375 0.5 440 0 220"),
            Samples("tone 440 0 0.375 0.5, tone 220 0.5 0.25 0.5"));
  EXPECT_EQ(Samples("row 0.25 0.25 0.5 440 0").size(), 0.5 * window::Tones::kRate);
}

}  // namespace

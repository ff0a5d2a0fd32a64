#include "platform/window/window.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <fstream>

#include "platform/bus.h"
#include "platform/display.h"
#include "platform/engine.h"
#include "platform/files.h"
#include "platform/scene.h"
#include "platform/settings.h"
#include "platform/window/loudspeaker.h"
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

// A window that nobody sees, 1024 x 768 on a machine whose monitor is as large.
TEST(Window, BringsMouseKeysAndItsEndToTheGame) {
  SDL_setenv("SDL_VIDEODRIVER", "dummy", 1);
  SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
  Names heard;
  const auto furnish = [&] {
    scene::Create(scene::Field, "name", "level_layer",
                  {.x = 500.0, .y = 300.0, .hit = Rect{-20, -20, 40, 40}});
    scene::Set("name", {.press = [&] { heard.push_back("press"); },
                        .typed = [&] { heard.push_back(scene::Get("name").text); }});
    bus::Subscribe("closing_message", [&](const Value&) { heard.push_back("closing"); });
    engine::After(0.1, [] {
      const double unit = settings::Connected()->Window().y / 768;
      const double beside = settings::Connected()->Window().x / 2 - 512 * unit;
      const Point at = {beside + 515 * unit, 285 * unit};
      Send(SDL_MOUSEBUTTONDOWN, at);
      Send(SDL_MOUSEBUTTONUP, at);
      SDL_Event text = {.type = SDL_TEXTINPUT};
      std::snprintf(text.text.text, sizeof text.text.text, "Anna");
      SDL_PushEvent(&text);
      SDL_Event enter = {.type = SDL_KEYDOWN};
      enter.key.keysym.sym = SDLK_RETURN;
      SDL_PushEvent(&enter);
    });
    engine::After(0.3, [] { Send(SDL_QUIT); });
  };
  EXPECT_EQ(window::Open({.strict = true}, furnish), 0);
  EXPECT_EQ(heard, (Names{"press", "Anna", "closing"}));
}

TEST(Window, IsNotOpenedTwiceOverTheSameSavedGames) {
  const TemporaryFolder folder;
  ASSERT_TRUE(files::Claim(folder.path));
  EXPECT_EQ(window::Open({.saves = folder.path}, [] {}), 1);
}

// Half a second of silence, as the smallest sound file there is.
void WriteSound(const std::filesystem::path& file) {
  constexpr unsigned kRate = 8000, kBytes = kRate / 2;
  std::ofstream sound(file, std::ios::binary);
  const auto number = [&](unsigned value, int bytes) {
    for (; bytes > 0; --bytes, value >>= 8) sound.put(char(value & 255));
  };
  sound << "RIFF";
  number(36 + kBytes, 4);
  sound << "WAVEfmt ";
  number(16, 4), number(1, 2), number(1, 2), number(kRate, 4), number(kRate, 4), number(1, 2),
      number(8, 2);
  sound << "data";
  number(kBytes, 4);
  sound << std::string(kBytes, '\x80');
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

}  // namespace

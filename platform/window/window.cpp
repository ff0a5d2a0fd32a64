#include "platform/window/window.h"

#include <malloc.h>

#include <algorithm>
#include <cstdio>

#include "platform/bus.h"
#include "platform/engine.h"
#include "platform/files.h"
#include "platform/input_events.h"
#include "platform/scene_data.h"
#include "platform/scene_tree.h"
#include "platform/settings.h"
#include "platform/window/keys.h"
#include "platform/window/loudspeaker.h"
#include "platform/window/monitor.h"
#include "platform/window/painter.h"

namespace platform::window {
namespace {

// The engine hears of it as of any other change of the mode, and it holds at the next start.
void ToggleFullscreen(Monitor& monitor) {
  const bool on = !settings::Get().fullscreen;
  if (!monitor.Fullscreen(on)) return;
  settings::FullscreenChanged(on);
  settings::Store();
}

// Sounds that were held before stay so afterwards. A window that was as large as the screen is
// "restored", too, when it becomes smaller.
void Minimise(bool on) {
  static bool minimised = false, held = false;
  if (std::exchange(minimised, on) == on) return;
  if (on) held = sound::AllPaused();
  bus::Send(on ? "pause_show_command" : "pause_hide_command");  // it, too, asks what was silent
  sound::PauseAll(on || held);
}

void PressKey(Game& game, Monitor& monitor, const SDL_KeyboardEvent& event) {
  const SDL_Keysym& key = event.keysym;
  const bool alt = key.mod & KMOD_ALT;
  if (alt && key.sym == SDLK_RETURN) {
    if (!event.repeat) ToggleFullscreen(monitor);
    return;
  }
  const int code = KeyCode(key.sym);
  if (code && !(alt && input::KeyWithAlt(code))) game.Key(code);
}

// Many press everything twice. If the first press has put away what it hit, or covered it, the
// second one is not for what lies there now.
bool IsMeant(const SDL_MouseButtonEvent& press, Point at) {
  static std::string hit;
  if (press.clicks == 2 && !hit.empty()) {
    const scene::Node* const before = scene::Find(hit);
    if (!before || !scene::OpenPoint(*before)) return false;
  }
  const scene::Node* const now = scene::At(at);
  hit = now ? now->name : "";
  return true;
}

// On is down or to the right.
void TurnWheel(int on) {
  if (on) bus::Send("wheel_message", {{"step", on > 0 ? 1 : -1}});
}

void Take(const SDL_Event& event, Game& game, Monitor& monitor) {
  switch (event.type) {
    case SDL_QUIT:
      return game.Close();
    case SDL_WINDOWEVENT:
      if (event.window.event == SDL_WINDOWEVENT_MINIMIZED) Minimise(true);
      if (event.window.event == SDL_WINDOWEVENT_RESTORED) Minimise(false);
      if (event.window.event == SDL_WINDOWEVENT_SIZE_CHANGED) monitor.KeepPointer();
      if (event.window.event == SDL_WINDOWEVENT_EXPOSED) monitor.Uncovered();
      return;
    case SDL_MOUSEMOTION:
      return game.Move(monitor.OnStage(event.motion.x, event.motion.y));
    case SDL_MOUSEBUTTONDOWN: {
      const Point at = monitor.OnStage(event.button.x, event.button.y);
      if (event.button.button == SDL_BUTTON_LEFT && IsMeant(event.button, at)) game.Press(at);
      return;
    }
    case SDL_MOUSEBUTTONUP:
      if (event.button.button == SDL_BUTTON_LEFT)
        game.Release(monitor.OnStage(event.button.x, event.button.y));
      return;
    case SDL_MOUSEWHEEL:
      return TurnWheel(event.wheel.x - event.wheel.y);
    case SDL_KEYDOWN:
      return PressKey(game, monitor, event.key);
    case SDL_TEXTINPUT:
      return game.Type(event.text.text);
    default:
      return;
  }
}

// What a game is seen and heard with.
struct Theatre {
  explicit Theatre(double width) : monitor(width) {
    // What one thread draws and another drops goes back to the system at once.
    mallopt(M_MMAP_THRESHOLD, 500'000);
    if (!monitor.Works())
      throw std::runtime_error("no window can be opened (" + std::string(SDL_GetError()) +
                               "). Start it on a desktop, or play without one: "
                               "mirelock --play FILE");
    SDL_SetHint(SDL_HINT_MOUSE_DOUBLE_CLICK_RADIUS, "8");  // small things lie side by side
    settings::Connect(&monitor);
    sound::Connect(&loudspeaker);
  }
  ~Theatre() {
    settings::Connect(nullptr);
    sound::Connect(nullptr);
  }
  Theatre(const Theatre&) = delete;
  Theatre& operator=(const Theatre&) = delete;

  Monitor monitor;
  Loudspeaker loudspeaker;
};

void ShowFrame(Painter& painter, Theatre& theatre) {
  const Point size = theatre.monitor.PictureSize();
  theatre.monitor.Show(painter.Paint(int(size.x), int(size.y)));
  theatre.monitor.ShowPointer();
  if (!painter.IsLate()) theatre.loudspeaker.Shown();
}

void Play(Game& game, Theatre& theatre) {
  Monitor& monitor = theatre.monitor;
  constexpr Uint32 kFrame = 16, kHiddenFrame = 50;  // ms
  constexpr double kLongest = 0.1;  // a machine that was busy elsewhere must not skip a scene
  constexpr Uint32 kLook = 1000;    // ms between two looks at the files of a developer
  Uint32 looked = 0, due = 0;
  Painter painter(monitor.LargestPicture());
  Uint64 last = SDL_GetPerformanceCounter();
  while (game.Running()) {
    const Uint32 begin = SDL_GetTicks();
    for (SDL_Event event; game.Running() && SDL_PollEvent(&event);) {
      const bool blind = event.type == SDL_MOUSEBUTTONDOWN && painter.IsDark();
      if (!blind) Take(event, game, monitor);  // or somebody who is tired of waiting hits anything
    }
    const Uint64 now = SDL_GetPerformanceCounter();
    const double seconds = double(now - last) / double(SDL_GetPerformanceFrequency());
    last = now;
    const bool hidden = monitor.Hidden();
    // Nothing happens while nobody looks, or before all is drawn that there is to see.
    if (!hidden && !painter.IsLate()) game.Advance(std::min(seconds, kLongest));
    if (!game.Running()) return;
    if (engine::Options().developer && begin - looked > kLook) {
      if (scene_data::Renew()) painter.Renew();
      looked = SDL_GetTicks();
    }
    if (!hidden) ShowFrame(painter, theatre);
    due = std::max(due + (hidden ? kHiddenFrame : kFrame), begin);  // who woke late sleeps less
    if (const Uint32 ready = SDL_GetTicks(); ready < due) SDL_Delay(due - ready);
  }
}

}  // namespace

int Open(const Setup& setup, const Fn& offer) {
  // Each of two games would write over what the other has saved.
  if (!setup.saves.empty() && !files::Claim(setup.saves)) {
    std::fprintf(stderr, "mirelock: the game is already open\n");
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_INFORMATION, "Mirelock", "The game is already open.",
                             nullptr);
    return 1;
  }
  Theatre theatre(setup.width);
  Game game(setup);
  offer();
  game.Start();
  theatre.monitor.SetIcon("assets/interface/logo");
  Play(game, theatre);
  return 0;
}

int Watch(const Setup& setup, const std::function<int(const Setup&)>& play) {
  Theatre theatre(setup.width);
  theatre.monitor.Fullscreen(true);
  Painter painter(theatre.monitor.LargestPicture());
  Setup shown = setup;
  shown.show = [&] {
    do {
      for (SDL_Event event; SDL_PollEvent(&event);)
        if (event.type == SDL_QUIT || event.type == SDL_WINDOWEVENT)
          Take(event, CurrentGame(), theatre.monitor);
      if (!CurrentGame().Running()) return;
      ShowFrame(painter, theatre);
      if (painter.IsLate()) SDL_Delay(5);
    } while (painter.IsLate());
  };
  return play(shown);
}

}  // namespace platform::window

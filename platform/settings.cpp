#include "platform/settings.h"

#include <algorithm>

#include "platform/bus.h"
#include "platform/device.h"
#include "platform/display.h"
#include "platform/engine.h"
#include "platform/members.h"
#include "platform/saves.h"

namespace platform::settings {
namespace {

using Wishes = Fields<std::optional>;
using Values = Fields<scene::Plain>;

const std::string kFile = "settings.json";

Display* display = nullptr;  // as long as the program runs

// Calls it with the name of each field and its two values.
template <class A, class B, class Call>
constexpr void Each(A& a, B& b, const Call& call) {
  call("fullscreen", a.fullscreen, b.fullscreen);
  call("widescreen", a.widescreen, b.widescreen);
  call("system_cursor", a.system_cursor, b.system_cursor);
  call("performance", a.performance, b.performance);
  call("gamma", a.gamma, b.gamma);
  call("sfx", a.sfx, b.sfx);
  call("env", a.env, b.env);
  call("soundtrack", a.soundtrack, b.soundtrack);
  call("voice", a.voice, b.voice);
}

constexpr size_t CountNamed() {
  size_t named = 0;
  const Values all;
  Each(all, all, [&](const char*, const auto&, const auto&) { ++named; });
  return named;
}
static_assert(CountNamed() == CountMembers<Values>(), "Each() lacks a setting");

// A damaged file leaves the default.
void Take(const Value& stored, bool& value) {
  if (stored.is_boolean()) value = stored;
}
template <class Number>
void Take(const Value& stored, Number& value) {
  if (stored.is_number()) value = stored;
}

void Limit(Values& values) {
  values.performance = std::clamp(values.performance, 0, 1);
  values.gamma = std::clamp(values.gamma, 0.5, 1.5);
  for (double* volume : {&values.sfx, &values.env, &values.soundtrack, &values.voice}) {
    *volume = std::clamp(*volume, 0.0, 1.0);
  }
}

std::optional<double> StageWidth(bool widescreen) {
  if (display) return display->StageWidth(widescreen);
  return widescreen ? kWideStage : kNarrowStage;
}

struct Settings {
  Values now = {.gamma = 1, .sfx = 1, .env = 1, .soundtrack = 1, .voice = 1};

  Settings() {
    now.widescreen =
        display ? StageWidth(true).has_value() : engine::Options().width > kNarrowStage;
    const Value stored = saves::Read(kFile).value_or(Value());
    Each(now, now, [&](const char* name, auto& value, const auto&) {
      if (stored.contains(name)) Take(stored[name], value);
    });
    Limit(now);
  }
};

bool ChangeFullscreen(bool on) {
  if (display && !display->Fullscreen(on)) return false;
  engine::Own<Settings>().now.fullscreen = on;
  return true;
}

bool ChangeWidescreen(bool on) {
  const std::optional<double> width = StageWidth(on);
  if (!width) return false;
  engine::Own<Settings>().now.widescreen = on;
  if (*width != device::Width()) {
    CurrentGame().Resize(*width);
  } else {
    bus::Send("texture_update_message");  // some widgets stand elsewhere even so
  }
  return true;
}

void Report(bool fullscreen, bool widescreen) {
  bus::Send("screen_mode_message",
            {{"togglefullscreen", fullscreen}, {"togglewidescreen", widescreen}});
}

}  // namespace

void Set(const Wishes& wishes) {
  Values& now = engine::Own<Settings>().now;
  const bool fullscreen = wishes.fullscreen.value_or(now.fullscreen) != now.fullscreen;
  const bool widescreen = wishes.widescreen.value_or(now.widescreen) != now.widescreen;
  Wishes at_once = wishes;
  at_once.fullscreen = at_once.widescreen = std::nullopt;
  Each(now, at_once,
       [](const char*, auto& value, const auto& wish) { value = wish.value_or(value); });
  Limit(now);
  engine::VolumesChanged();
  if (!fullscreen && !widescreen) return;
  const bool full_done = fullscreen && ChangeFullscreen(*wishes.fullscreen);
  const bool wide_done = widescreen && ChangeWidescreen(*wishes.widescreen);
  Report(full_done, wide_done);
}

const Values& Get() { return engine::Own<Settings>().now; }

void Store() {
  Value stored = Value::object();
  Each(Get(), Get(),
       [&](const char* name, const auto& value, const auto&) { stored[name] = value; });
  saves::Write(kFile, stored);
}

void Connect(Display* connected) { display = connected; }
Display* Connected() { return display; }

void FullscreenChanged(bool on) {
  if (engine::Own<Settings>().now.fullscreen == on) return;
  engine::Own<Settings>().now.fullscreen = on;
  Report(true, false);
}

}  // namespace platform::settings

namespace platform::engine {

void ApplyScreenMode() {
  const settings::Values stored = settings::Get();
  if (stored.fullscreen && !settings::ChangeFullscreen(true))
    Own<settings::Settings>().now.fullscreen = false;
  if (stored.widescreen && device::Width() <= settings::kNarrowStage)
    settings::ChangeWidescreen(true);
}

}  // namespace platform::engine

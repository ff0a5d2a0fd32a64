#include "platform/level.h"

#include <algorithm>

#include "platform/bus.h"
#include "platform/engine.h"
#include "platform/log.h"
#include "platform/modules.h"

namespace platform::level {
namespace {

struct Request {
  std::string module;
  Value arguments;  // of common.Start
};

struct Fields {
  std::optional<Request> request;
  bool quit = false;
  bool paused = false;
  bool loading = false;
  bool loading_picture = false;
  bool splash = true;
};

// Of "common.Start('<level>');" and "common.Start('<level>','<parameter>');".
Value ArgumentsOf(Name trigger) {
  const Name before = "common.Start('";
  const Name between = "','";
  const Name after = "');";
  if (trigger.size() >= before.size() + after.size() && trigger.starts_with(before) &&
      trigger.ends_with(after)) {
    const Name inside =
        trigger.substr(before.size(), trigger.size() - before.size() - after.size());
    const size_t comma = inside.find(between);
    Value arguments = {inside.substr(0, comma)};
    if (comma != Name::npos) arguments.push_back(inside.substr(comma + between.size()));
    const auto quoted = [](const std::string& text) { return text.find('\'') != Name::npos; };
    if (std::ranges::none_of(arguments, quoted)) return arguments;
  }
  throw std::invalid_argument("level.Switch does not know the trigger " + std::string(trigger));
}

}  // namespace

void Switch(Name module, Name trigger, int /*flag*/) {
  engine::Own<Fields>().request = Request{std::string(module), ArgumentsOf(trigger)};
}

void Pause(bool on) { engine::Own<Fields>().paused = on; }
bool Paused() { return engine::Own<Fields>().paused; }

void Quit() { engine::Own<Fields>().quit = true; }

}  // namespace platform::level

namespace platform::engine {

using level::Fields;

void Screen(Name message, const Value& record) {
  Fields& own = Own<Fields>();
  if (message == "level_loaded_command") {
    own.splash = false;
  } else if (record.is_object() && record.contains("visible")) {
    own.loading_picture = record["visible"] == true;
  }
}

// Whoever waits for the answer must not wait for ever because a disk is full.
void SaveScreenshot() {
  After(0, [] { bus::Send("screenshot_saved_message"); });
  const Setup& setup = Options();
  std::filesystem::path file;
  int number = 0;
  std::error_code ignored;
  do file = setup.saves / ("screenshot_" + std::to_string(++number) + ".png");
  while (std::filesystem::exists(file, ignored));
  if (setup.saves.empty() || !setup.picture || !setup.picture(file))
    log::Line("no screenshot: " + file.string() + " could not be saved");
}

bool LoadingPicture() { return Own<Fields>().loading_picture; }
bool SplashScreen() { return Own<Fields>().splash; }
bool LevelLoading() { return Own<Fields>().loading; }

bool SwitchWaits() { return Own<Fields>().request || Own<Fields>().quit; }

void SwitchLevel() {
  Fields& own = Own<Fields>();
  if (own.quit) {
    own.quit = false;
    CurrentGame().Close();
    return;
  }
  const level::Request next = std::move(*own.request);
  own.request.reset();
  CarryRecord();
  EndScene();
  EndSounds();
  EndSubscriptions();
  EndModules();
  StartLevel(next.module, next.arguments);
}

void StartLevel(Name module, const Value& arguments) {
  Fields& own = Own<Fields>();
  struct Loading {
    Fields& own;
    explicit Loading(Fields& fields) : own(fields) { own.loading = true; }
    ~Loading() { own.loading = own.loading_picture = false; }
  } loading(own);
  if (arguments.empty()) ApplyScreenMode();
  Run("common.Start", [&] {
    modules::Load(module);
    modules::CallWith("common", "Start", arguments);
  });
}

}  // namespace platform::engine

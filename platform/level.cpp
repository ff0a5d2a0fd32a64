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

struct Status {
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
  engine::Own<Status>().request = Request{std::string(module), ArgumentsOf(trigger)};
}

void Pause(bool on) { engine::Own<Status>().paused = on; }
bool Paused() { return engine::Own<Status>().paused; }

void Quit() { engine::Own<Status>().quit = true; }

}  // namespace platform::level

namespace platform::engine {

using level::Status;

void Screen(Name message, const Value& record) {
  Status& status = Own<Status>();
  if (message == "level_loaded_command") {
    status.splash = false;
  } else if (record.is_object() && record.contains("visible")) {
    status.loading_picture = record["visible"] == true;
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

bool LoadingPicture() { return Own<Status>().loading_picture; }
bool SplashScreen() { return Own<Status>().splash; }
bool LevelLoading() { return Own<Status>().loading; }

bool SwitchWaits() { return Own<Status>().request || Own<Status>().quit; }

void SwitchLevel() {
  Status& status = Own<Status>();
  if (status.quit) {
    status.quit = false;
    CurrentGame().Close();
    return;
  }
  const level::Request next = std::move(*status.request);
  status.request.reset();
  CarryRecord();
  EndScene();
  EndSounds();
  EndSubscriptions();
  EndModules();
  StartLevel(next.module, next.arguments);
}

void StartLevel(Name module, const Value& arguments) {
  Status& status = Own<Status>();
  struct Loading {
    Status& status;
    explicit Loading(Status& now) : status(now) { status.loading = true; }
    ~Loading() { status.loading = status.loading_picture = false; }
  } loading(status);
  if (arguments.empty()) ApplyScreenMode();
  Run("common.Start", [&] {
    modules::Load(module);
    modules::CallWith("common", "Start", arguments);
  });
}

}  // namespace platform::engine

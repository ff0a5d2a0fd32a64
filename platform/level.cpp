#include "platform/level.h"

#include <regex>

#include "platform/engine.h"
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
  bool loading = false;
  bool loading_picture = false;
  bool splash = true;
};

Value ArgumentsOf(Name trigger) {
  static const std::regex kForm(R"(common\.Start\('([^']*)'(?:,'([^']*)')?\);)");
  std::match_results<Name::const_iterator> parts;
  if (!std::regex_match(trigger.begin(), trigger.end(), parts, kForm)) {
    throw std::invalid_argument("level.Switch does not know the trigger " + std::string(trigger));
  }
  Value arguments = {parts.str(1)};
  if (parts[2].matched) arguments.push_back(parts.str(2));
  return arguments;
}

}  // namespace

void Switch(Name module, Name trigger, int /*flag*/) {
  engine::Own<Fields>().request = Request{std::string(module), ArgumentsOf(trigger)};
}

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

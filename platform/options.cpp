#include "platform/options.h"

#include <algorithm>
#include <charconv>
#include <cstdlib>

#include "platform/display.h"

namespace platform {

const char kHelp[] = R"(mirelock [OPTIONS]            plays the game in a window
mirelock --play FILE...       plays scripts without one, each in a game of its own
mirelock --watch FILE...      plays them on the whole screen, as fast as a person, and tells which
                              frames came late

  --data DIR                  saved games, settings, log.txt and pictures; else
                              ~/.local/share/mirelock
  --device pc|mac|ios|android
  --width 1024..1366          width of the stage, which is 768 high
  --seed N                    for the random numbers
  --set NAME=VALUE            a configuration value, over assets/config.yaml
  --developer                 strict content, and keys: F1 to F5 begin a chapter
                              with changed scene files and texts, Alt+F1 the panel
  --help
)";

namespace {

const Names kDevices = {"pc", "mac", "ios", "android"};

template <class T>
T Number(const std::string& option, const std::string& text, T from, T to) {
  T number{};
  const char* end = text.data() + text.size();
  const auto read = std::from_chars(text.data(), end, number);
  if (read.ec == std::errc{} && read.ptr == end && number >= from && number <= to) return number;
  throw WrongOption(option + " takes a number from " + Digits(double(from)) + " to " +
                    Digits(double(to)) + ", not \"" + text + "\"");
}

// Where the desktop's conventions keep the data of programs.
std::filesystem::path DataFolder() {
  const char* data = std::getenv("XDG_DATA_HOME");
  if (data && std::filesystem::path(data).is_absolute())
    return std::filesystem::path(data) / "mirelock";
  const char* home = std::getenv("HOME");
  if (home && *home) return std::filesystem::path(home) / ".local/share/mirelock";
  throw WrongOption("there is no home folder for saved games; name one with --data DIR");
}

}  // namespace

Options ReadOptions(const Names& arguments) {
  Options options;
  Setup& setup = options.setup;
  setup.config = Value::object();
  for (size_t i = 0; i < arguments.size(); ++i) {
    const std::string& option = arguments[i];
    const auto has_next = [&] {
      return i + 1 < arguments.size() && !arguments[i + 1].empty() &&
             !arguments[i + 1].starts_with("--");
    };
    const auto next = [&] {
      if (!has_next()) throw WrongOption(option + " needs a value; see --help");
      return arguments[++i];
    };
    if (option == "--help") {
      options.help = true;
    } else if (option == "--developer") {
      setup.developer = true;
    } else if (option == "--play" || option == "--watch") {
      options.watch = option == "--watch";
      do options.scripts.push_back(next());
      while (has_next());
    } else if (option == "--data") {
      setup.saves = next();
    } else if (option == "--device") {
      setup.device = next();
      if (std::find(kDevices.begin(), kDevices.end(), setup.device) == kDevices.end())
        throw WrongOption("--device is one of pc, mac, ios and android, not \"" + setup.device +
                          "\"");
    } else if (option == "--width") {
      setup.width = Number(option, next(), settings::kNarrowStage, settings::kWideStage);
    } else if (option == "--seed") {
      setup.seed = Number(option, next(), 0u, ~0u);
    } else if (option == "--set") {
      const std::string pair = next();
      const size_t equals = pair.find('=');
      if (equals == 0 || equals == std::string::npos)
        throw WrongOption("--set takes NAME=VALUE, not \"" + pair + "\"");
      setup.config[pair.substr(0, equals)] = pair.substr(equals + 1);
    } else {
      throw WrongOption("unknown option " + option + "; see --help");
    }
  }
  if (setup.saves.empty() && options.scripts.empty() && !options.help) setup.saves = DataFolder();
  return options;
}

}  // namespace platform

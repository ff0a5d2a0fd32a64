#include "platform/config.h"

#include <charconv>

#include "platform/device.h"
#include "platform/engine.h"
#include "platform/files.h"

namespace platform::config {
namespace {

struct Config {
  std::map<std::string, std::string, std::less<>> values;

  // {hint: {casual: 60}} is written for hint.casual, too.
  void Take(const std::string& name, const Value& value) {
    if (value.is_object()) {
      const std::string group = name.empty() ? name : name + '.';
      for (const auto& [part, one] : value.items()) Take(group + part, one);
    } else if (value.is_number() || value.is_boolean()) {
      values[name] = Digits(value.get<double>());
    } else if (value.is_string()) {
      values[name] = value;
    }
  }

  Config() {
    const files::Path file = files::Asset("assets/config", ".yaml");
    if (!file.empty()) Take("", files::Yaml(file));
    Take("", engine::Options().config);
  }
};

}  // namespace

std::string Text(Name name) {
  const auto& values = engine::Own<Config>().values;
  const auto found = values.find(name);
  return found == values.end() ? "" : found->second;
}

double Number(Name name, double otherwise) {
  const std::string text = Text(name);
  const char* const end = text.data() + text.size();
  double number = 0;
  const auto read = std::from_chars(text.data(), end, number);
  return read.ec == std::errc() && read.ptr == end ? number : otherwise;
}

std::string Address(Name name) {
  const std::string there =
      device::Platform() == "mac" ? Text(std::string(name) + ".mac") : std::string();
  return there.empty() ? Text(name) : there;
}

}  // namespace platform::config

#include "platform/modules.h"

#include "platform/engine.h"
#include "platform/hooks.h"
#include "platform/log.h"
#include "platform/scene_data.h"

namespace platform::modules {
namespace {

struct Offered {
  std::string name;
  Maker make;
};

struct Modules {
  std::map<std::string, Offered, std::less<>> offered;
  std::map<std::string, std::unique_ptr<Module>, std::less<>> modules;
  // Replaced ones: their handlers may still hang on objects and timers.
  std::vector<std::unique_ptr<Module>> replaced;
  std::vector<std::shared_ptr<void>> states;

  // As they go, modules may still look for one another and at their fields.
  void EndLevel() {
    std::exchange(modules, {}).clear();
    replaced.clear();
    states.clear();
    ++detail::level;
  }
  ~Modules() { EndLevel(); }
};

Module& Register(const std::string& name, std::unique_ptr<Module> fresh) {
  Modules& all = engine::Own<Modules>();
  std::unique_ptr<Module>& place = all.modules[name];
  if (place) all.replaced.push_back(std::move(place));
  place = std::move(fresh);
  return *place;
}

}  // namespace

namespace detail {

unsigned level = 1;

void Keep(std::shared_ptr<void> fields) {
  engine::Own<Modules>().states.push_back(std::move(fields));
}

}  // namespace detail

void Offer(Name path, Name name, Maker make) {
  engine::Own<Modules>().offered.insert_or_assign(std::string(path),
                                                  Offered{std::string(name), std::move(make)});
}

bool IsOffered(Name path) { return engine::Own<Modules>().offered.contains(path); }

void Load(Name path) {
  const bool has_scene = scene_data::Load(path);
  const auto& offered = engine::Own<Modules>().offered;
  const auto found = offered.find(path);
  if (found == offered.end()) {
    log::Line("modules: nobody offers " + std::string(path) + (has_scene ? "" : ", no scene data"));
    return;
  }
  const Offered module = found->second;
  Register(module.name, module.make());
}

Module& Define(Name name) { return Register(std::string(name), std::make_unique<Module>()); }

Module* Find(Name name) {
  const auto& modules = engine::Own<Modules>().modules;
  const auto found = modules.find(name);
  return found == modules.end() ? nullptr : found->second.get();
}

Value CallWith(Name module, Name op, const Value& arguments) {
  const Module* const found = Find(module);
  if (!found) return {};
  const auto named = found->ops.find(op);
  if (named == found->ops.end() || !named->second) return {};
  const Op run = named->second;  // it may be exchanged while it runs
  return run(arguments);
}

void Try(Name what, const Fn& part) { engine::Run(what, part); }

void Hook(Name module, Name op) {
  Try(std::string(module) + "." + std::string(op), [&] { Call(module, op); });
}

const Value& At(const Value& arguments, size_t number) {
  static const Value kNull;
  return arguments.is_array() && number < arguments.size() ? arguments[number] : kNull;
}

}  // namespace platform::modules

namespace platform::engine {

void EndModules() { Own<modules::Modules>().EndLevel(); }

}  // namespace platform::engine

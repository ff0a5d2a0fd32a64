#include "platform/bus.h"

#include "platform/engine.h"
#include "platform/log.h"

namespace platform::bus {
namespace {

struct Subscription {
  Handler handler;
  Life life;
  bool over = false;  // a delivery under way may still hold it
};
using Subscriptions = std::vector<std::shared_ptr<Subscription>>;

struct Subscribers {
  // Never changed, but replaced: a delivery under way goes on with those it began with.
  std::map<std::string, std::shared_ptr<const Subscriptions>, std::less<>> messages;
};

// What the layer itself does at a message.
void Obey(Name message, const Value& record, Fn end) {
  if (message.starts_with("transporter_")) {
    engine::Transport(message, record, std::move(end));
  } else if (message == "loading_screen_command" || message == "level_loaded_command") {
    engine::Screen(message, record);
  } else if (message == "save_screenshot_command") {
    engine::SaveScreenshot();
  }
}

}  // namespace

void Subscribe(Name message, Handler handler, Life life) {
  auto& subscriptions = engine::Own<Subscribers>().messages[std::string(message)];
  Subscriptions all = subscriptions ? *subscriptions : Subscriptions();
  all.push_back(std::make_shared<Subscription>(std::move(handler), life));
  subscriptions = std::make_shared<Subscriptions>(std::move(all));
}

void Send(Name message, const Value& record, Fn end_trig) {
  Obey(message, record, std::move(end_trig));
  const auto& messages = engine::Own<Subscribers>().messages;
  const auto found = messages.find(message);
  if (found == messages.end() || found->second->empty()) return;
  // All of them hear it in the same level, also when the first one asks for another.
  const auto deliver = [&, all = found->second] {
    for (const auto& one : *all) {
      if (!one->over) engine::Run(message, [&] { one->handler(record); });
    }
  };
  engine::Run(message, std::ref(deliver));
}

Value Request(Name message, const Value& record) {
  if (message == "level_loading_request") return {{"loading", engine::LevelLoading() ? 1 : 0}};
  log::Line("bus: nobody answers " + std::string(message) + " " + record.dump());
  return {};
}

}  // namespace platform::bus

namespace platform::engine {

void EndSubscriptions() {
  for (auto& [message, subscriptions] : Own<bus::Subscribers>().messages) {
    bus::Subscriptions left = *subscriptions;
    std::erase_if(left,
                  [](const auto& one) { return one->life == bus::Level && (one->over = true); });
    subscriptions = std::make_shared<bus::Subscriptions>(std::move(left));
  }
}

}  // namespace platform::engine

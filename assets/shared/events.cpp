// Story events and their handlers.
//
// A fired event puts its handlers into one queue, and those of the place that is played run at
// once. The others wait until their place is entered: so a room changes while the player is
// elsewhere, and so a loaded game rebuilds each room as the player comes to it.
#include <deque>

#include "assets/shared/common.h"
#include "platform/hooks.h"

namespace common {
namespace {

struct Subscriber {
  std::string place;
  Fn handler;
};

struct Hub {
  std::map<std::string, std::deque<Subscriber>> subscribers;  // never moved while the level lasts
  std::vector<const Subscriber*> queue;
};

}  // namespace

void AddSubscriber(const std::string& event, Fn handler, const std::string& place) {
  modules::State<Hub>().subscribers[event].push_back({place, std::move(handler)});
}

void AddSubscribersToQueue(const std::string& event) {
  Hub& hub = modules::State<Hub>();
  const auto found = hub.subscribers.find(event);
  if (found == hub.subscribers.end()) return;
  for (const Subscriber& one : found->second) hub.queue.push_back(&one);
}

// A handler may fire events for another place. Their walk can take away entries that lie before
// this one's position; what moves up is passed over and waits for the next walk.
void CallRoomEventHandlers(const std::string& place) {
  std::vector<const Subscriber*>& queue = modules::State<Hub>().queue;
  for (size_t position = 0; position < queue.size();) {
    const Subscriber& one = *queue[position];
    if (one.place != place && one.place != "instant") {
      ++position;
      continue;
    }
    queue.erase(queue.begin() + position);
    modules::Try("what follows an event in " + place, one.handler);
  }
}

void CallEventHandler(const std::string& event, std::optional<std::string> place) {
  AddSubscribersToQueue(event);
  CallRoomEventHandlers(place.value_or(room::GetCurrent()));
}

}  // namespace common

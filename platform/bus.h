#pragma once
#include "platform/game.h"

namespace platform::bus {

using Handler = std::function<void(const Value& record)>;  // null when sent without a record
enum Life { Level, Run };                                  // how long a subscription lasts

int Subscribe(Name message, Handler, Life = Level);
void Unsubscribe(int subscription);
// All subscribers have run, in the order of subscribing, when Send returns.
void Send(Name message, const Value& record = {}, Fn end_trig = {});  // end_trig: flights only
Value Request(Name message, const Value& record = {});

}  // namespace platform::bus

#pragma once
#include "platform/game.h"

namespace platform::modules {

using Op = std::function<Value(const Value& arguments)>;  // arguments: an array

// A unit of the game under one name. What others call by name stands in its ops.
struct Module {
  virtual ~Module() = default;
  std::map<std::string, Op, std::less<>> ops;
};
using Maker = std::function<std::unique_ptr<Module>()>;

void Offer(Name path, Name name, Maker);  // the program's list, once per game
bool IsOffered(Name path);
void Load(Name path);       // a fresh module under its name, with the scene data beside it
Module& Define(Name name);  // an empty one, for tables of hooks
Module* Find(Name name);
Value CallWith(Name module, Name op, const Value& arguments);  // null when module or op is missing
template <class... T>
Value Call(Name module, Name op, const T&... one) {
  return CallWith(module, op, Value::array({Value(one)...}));
}
const Value& At(const Value& arguments, size_t number);  // null when it was not given

// A plain function as an operation. Arguments that are not given are 0, false or "".
template <class T>
T Argument(const Value& argument) {
  if (argument.is_null()) return T();
  if constexpr (std::is_same_v<T, bool>) return argument != false && argument != 0;
  return argument.template get<T>();
}
template <class R, class... T, size_t... I>
Value Apply(R (*function)(T...), const Value& arguments, std::index_sequence<I...>) {
  if constexpr (std::is_void_v<R>) {
    function(Argument<std::decay_t<T>>(At(arguments, I))...);
    return {};
  } else {
    return function(Argument<std::decay_t<T>>(At(arguments, I))...);
  }
}
template <class R, class... T>
Op Operation(R (*function)(T...)) {
  return [function](const Value& arguments) {
    return Apply(function, arguments, std::index_sequence_for<T...>());
  };
}

template <class T>
T* As(Name name) {
  return dynamic_cast<T*>(Find(name));
}

// The fields of a module that is a namespace: one T a level, made new with it.
namespace detail {
extern unsigned level;                    // grows with every level and every game
void Keep(std::shared_ptr<void> fields);  // until the level ends
}  // namespace detail
template <class T>
T& State() {
  static T* fields = nullptr;
  static unsigned made_in = 0;
  if (made_in != detail::level) {
    auto fresh = std::make_shared<T>();
    fields = fresh.get();
    made_in = detail::level;
    detail::Keep(std::move(fresh));
  }
  return *fields;
}

}  // namespace platform::modules

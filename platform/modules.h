#pragma once
#include "platform/game.h"

namespace platform::modules {

const Value& At(const Value& arguments, size_t number);  // null when it was not given
template <class T>
T Argument(const Value& argument) {  // null is 0, false or ""
  if (argument.is_null()) return T();
  if constexpr (std::is_same_v<T, bool>) return argument != false && argument != 0;
  return argument.template get<T>();
}

// What can be called by name: any function. What its caller leaves out is 0, false or "". One that
// takes a single Value gets all arguments, as an array.
class Op {
 public:
  Op() = default;
  template <class Code, class = std::enable_if_t<!std::is_same_v<Code, Op>>>
  Op(Code code) : call_(Adapt(std::function(std::move(code)))) {}

  explicit operator bool() const { return call_ != nullptr; }
  Value operator()(const Value& arguments) const { return call_(arguments); }

 private:
  using Call = std::function<Value(const Value& arguments)>;

  template <class... T, size_t... I>
  static Value Run(const std::function<Value(T...)>& code, const Value& arguments,
                   std::index_sequence<I...>) {
    return code(Argument<std::decay_t<T>>(At(arguments, I))...);
  }
  template <class... T>
  static Call Adapt(std::function<Value(T...)> code) {
    if constexpr (std::is_same_v<std::tuple<T...>, std::tuple<const Value&>>) return code;
    return [code = std::move(code)](const Value& arguments) {
      return Run(code, arguments, std::index_sequence_for<T...>());
    };
  }
  template <class R, class... T>
  static Call Adapt(std::function<R(T...)> code) {
    return Adapt(std::function<Value(T...)>([code = std::move(code)](T... given) -> Value {
      if constexpr (std::is_void_v<R>)
        return code(given...), Value();
      else
        return code(given...);
    }));
  }

  Call call_;
};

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

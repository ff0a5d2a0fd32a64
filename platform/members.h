#pragma once
#include <cstddef>

namespace platform {

// Anything that can stand where a member is asked for.
struct Anything {
  template <class T>
  operator T() const;
};

// Of a plain struct, so that a list of them all cannot lack one.
template <class Struct, class... Members>
consteval size_t CountMembers() {
  if constexpr (requires { Struct{Members()..., Anything()}; })
    return CountMembers<Struct, Members..., Anything>();
  else
    return sizeof...(Members);
}

}  // namespace platform

#pragma once
#include <memory>

namespace platform {

// What a C library has handed out, with the function that takes it back.
template <auto Destroy>
struct Free {
  template <class T>
  void operator()(T* one) const {
    Destroy(one);
  }
};
template <class T, auto Destroy>
using Owned = std::unique_ptr<T, Free<Destroy>>;

}  // namespace platform

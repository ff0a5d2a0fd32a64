#pragma once
#include "assets/shared/interface/widget.h"

namespace interface {

// The task header and the list of a search come and go together. First the inventory bar sinks out
// of the way, then all three rise.
inline constexpr double kSinks = 0.6, kRises = 1.2;  // seconds
inline constexpr double kHeaderShown = 676, kHeaderHidden = 854;

inline void RiseWithHeader(const std::string& object, double below, const Fn& end) {
  const double hidden = kHeaderHidden + below;
  anim::Run(object, anim::Y,
            {{0, 0, hidden}, {kSinks, 0, hidden}, {kRises, 2, kHeaderShown + below}}, end);
}

inline void SinkWithHeader(const std::string& object, double below, const Fn& end) {
  const double hidden = kHeaderHidden + below;
  anim::Run(object, anim::Y, {{kSinks, 1, hidden}, {kRises, 0, hidden}}, end);
}

}  // namespace interface

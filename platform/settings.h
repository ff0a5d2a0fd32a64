#pragma once
#include "platform/scene.h"

namespace platform::settings {

template <template <class> class F>
struct Fields {
  F<bool> fullscreen{}, widescreen{}, system_cursor{};
  F<int> performance{};                                    // 0 full effects, 1 reduced
  F<double> gamma{}, sfx{}, env{}, soundtrack{}, voice{};  // gamma 0.5 to 1.5, volumes 0 to 1
};

void Set(const Fields<std::optional>&);  // at once
const Fields<scene::Plain>& Get();       // what holds now, also after a change that failed
void Store();                            // only this keeps them

}  // namespace platform::settings

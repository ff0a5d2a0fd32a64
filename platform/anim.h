#pragma once
#include "platform/game.h"

// Keyframe movements of properties, and the named animations of an object. An end that is asked of
// a missing object still comes, so that nobody waits for it under the input lock for ever.
namespace platform::anim {

enum Property { Alpha, Place, X, Y, Z, Scale, ScaleX, ScaleY, Angle, Color, ClipX };

// The easing belongs to the stretch that ends at the key: 0 linear, 1 slow start, 2 slow end, 3
// both.
struct Key {
  double time;
  int easing;
  double a;  // Place: x, y in a and b; Color: r, g, b
  double b = a;
  double c = b;
};
using Keys = std::vector<Key>;

void Run(Name object, Property, const Keys&, Fn end = {});
void Loop(Name object, Property, const Keys&);
void Shift(Name object, Property, const Keys&, Fn end = {});  // adds to the value at the start
void Stop(Name object, Property);                             // leaves the value where it is
void Play(Name object, Name tag, Fn end = {});  // a named animation, from its first frame
void Stop(Name object);
bool Has(Name object, Name tag);

}  // namespace platform::anim

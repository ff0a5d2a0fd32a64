#pragma once
#include "platform/game.h"

// Movements of properties from key to key, and the named animations of an object.
//
// A property has one movement at a time: a new one takes over, and the old one reports no end. An
// end that is asked of a missing object still comes, or somebody would wait for it for ever.
namespace platform::anim {

enum Property { Alpha, Place, X, Y, Z, Scale, ScaleX, ScaleY, Angle, Color, ClipX, ClipW };

struct Key {
  double time;
  int easing;  // on the way to this key: 0 none, 1 slow start, 2 slow end, 3 both
  double a;    // Place: x, y in a and b; Color: r, g, b
  double b = a;
  double c = b;
};
using Keys = std::vector<Key>;

void Run(Name object, Property, const Keys&, Fn end = {});  // without a key at 0: from where it is
void Loop(Name object, Property, const Keys&);
void Shift(Name object, Property, const Keys&, Fn end = {});  // adds to the value at the start
void Stop(Name object, Property);                             // leaves the value where it is

void Play(Name object, Name tag, Fn end = {});  // a named animation, once from its first frame
void Stop(Name object);
bool Has(Name object, Name tag);

}  // namespace platform::anim

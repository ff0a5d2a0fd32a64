#pragma once
#include "platform/game.h"

// The tree of named objects: what there is to see and to press.
//
// The stage is 1024 wide and 768 high, with y downwards. A wide one reaches as far to the left of
// x = 0 as to the right of 1024. Angles are radians and grow counter-clockwise; opacity and colours
// go from 0 to 1 and multiply down the tree.
//
// A missing object is no error: writing, attaching or deleting does nothing, reading gives 0, false
// or "". Handlers rely on it when they run again after a saved game was loaded.
namespace platform::scene {

enum Kind { Group, Sprite, Text, Field, Timer, Animation, Video, Particles, Grid };
enum Moves { Both, AlongX, AlongY, Nowhere };

// The properties of an object, in the order for designated initialisers.
template <template <class> class F>
struct Fields {
  F<bool> active{};   // off: the subtree takes no input and stands still, but stays drawn
  F<bool> visible{};  // off: the subtree is neither drawn nor hit
  F<bool> input{};    // off: the subtree is deaf
  F<bool> drag{};
  F<double> alpha{}, x{}, y{};
  F<double> z{};  // among siblings the larger is in front; below 0: behind the parent's own picture
  F<double> scale_x{}, scale_y{}, angle{}, r{}, g{}, b{};
  F<std::string> res{};  // picture or animation, path without extension
  F<std::string> fx{};   // particle effect at the object, of any kind
  F<std::string> tag{};  // the named animation that is shown
  F<std::string> mask{};
  F<double> drawoff_x{}, drawoff_y{};
  F<int> frame{};
  F<int> blend{};  // 2: additive
  F<bool> playing{}, loop{}, cached{}, clip{};
  F<double> clip_x{}, clip_y{}, clip_w{}, clip_h{};
  F<Rect> hit{};   // its own hit area; until set, its picture's rectangle
  F<Rect> hole{};  // a part of the hit area that lets events through
  F<Moves> moves{};
  // An object that takes what is pressed or dropped on this one, while this one itself is deaf.
  F<std::string> part_of{};
  F<std::vector<Point>> points{};  // grids: row by row from the top left
  F<std::string> text{}, param0{}, param1{}, param2{}, param3{}, param4{}, font{};
  F<bool> raw{};  // the text is never looked up in the string tables
  F<double> font_size{}, wrap{}, outline{};
  F<int> align{};
  F<Value> data{};
  F<Fn> press{}, release{}, enter{}, leave{}, lift{}, carry{}, drop{}, typed{};
};
template <class T>
using Plain = T;
using Props = Fields<std::optional>;  // what to write
using State = Fields<Plain>;          // what there is

void Set(Name object, const Props&);
void SetAll(const Names& objects, const Props&);
const State& Get(Name object);  // live; copy what you keep
Props Copy(Name object);        // everything, handlers included, to Set on another one

// A new object is visible and takes input. Without a parent it hangs nowhere: such objects keep
// their name, but are neither drawn nor hit, and stand still. An older one of this name goes.
void Create(Kind, Name object, Name parent = "", const Props& = {});
bool Exists(Name object);
void Attach(Name object, Name parent);
void Detach(Name object);
void Delete(Name object);  // the whole subtree; all that runs on it ends without a report
void Clone(Name object, Name as, Name parent);          // without children
void CloneTree(Name object, Name parent, Name ending);  // with them; every name gets the ending
Names Children(Name object);                            // in the order of attaching; a copy
std::string Parent(Name object);

Point Position(Name object, Name space = "");  // of its origin, on the stage or in another's space
Point Size(Name object);                       // as drawn now, before its own scale

// Whether the hit areas meet. A target that is hidden, inactive or not `within` meets nothing.
bool Overlap(Name object, Name target, Name within = "");
bool OriginOn(Name object, Name target, Name within = "");  // only a small spot at the origin

void Unload(Name object);  // pictures load again when shown
void Expect(Name object);  // it and all in it will be shown soon

}  // namespace platform::scene

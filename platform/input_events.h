#pragma once
#include "platform/input.h"
#include "platform/scene_tree.h"

// What the player's hand does, as it comes from a window, a test or a play script.
namespace platform::input {

void Press(Point);
void Move(Point);
void Release(Point);
void Key(int code);
bool KeyWithAlt(int code);  // false: no more than the key alone
void Type(Name utf8);
bool IsTyping();  // a text field is shown

void Look();         // finds the object under the pointer anew, if another one may lie there
bool DropIfAsked();  // carries out EndDrag, after the handler that asked for it

bool Holds(const scene::Node&);      // it is being dragged
bool IsPressed(const scene::Node&);  // it, or what it hangs under
void Watch(scene::Node& text_field);
void Forget(const scene::Node&);
void EndLevel();

}  // namespace platform::input

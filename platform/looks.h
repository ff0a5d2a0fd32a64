#pragma once
#include "platform/scene_tree.h"

// How objects look whose pictures are not there. The game tells it from their names; the window
// draws it.
namespace platform::looks {

enum class Shape {
  Nothing,
  Room,      // a calm backdrop
  View,      // a small picture of a room
  CloseUp,   // a room's little sister, with a frame
  ItemView,  // a table to lay an item on
  Plate,
  Item,      // round, as in the bar
  Page,      // to be read
  Portrait,  // head and shoulders
  Door,
  Lens,   // a way to a close-up
  Place,  // something can be used or done here
  Film,
  Button,  // and other pieces of the game's windows
  Field,   // to type in
  Panel,
  Frame,  // around a close-up; what lies inside shows through
  Arrow,  // points up
  Glow,   // the light around what the pointer is on
  Mark,   // a ring around what a hint points at
  Shine,  // a light that something moves in
  Black,
  Contour  // a glow along the edge of what is drawn
};

struct Look {
  Shape shape = Shape::Nothing;
  double opacity = 1;
  bool named = true;
  int still = 0;  // which picture, where one object shows several
  // Whose contour.
  const scene::Node* around = nullptr;
};

struct Label {
  std::string caption;  // as players read it; "" where the drawing says it all
  std::string drawing;  // as in platform/window/things.h
};

struct Guide {
  Look (*look)(const scene::Node&) = nullptr;
  Label (*label)(const scene::Node&) = nullptr;
  // Objects that show the same thing have the same subject, and are painted alike.
  std::string (*subject)(const scene::Node&) = nullptr;
};
void Use(Guide);  // once per game

Look Of(const scene::Node&);
Label LabelOf(const scene::Node&);
std::string SubjectOf(const scene::Node&);

}  // namespace platform::looks

#pragma once
#include <map>

#include "platform/scene.h"

namespace platform::engine {
class Course;
}
namespace platform::pictures {
struct Source;
}

// The objects behind the names, for the rest of this layer: drawing, scene data, play scripts.
namespace platform::scene {

// From an object's own coordinates to those of another space, usually the stage.
struct Transform {
  double xx = 1, xy = 0, yx = 0, yy = 1, x = 0, y = 0;
  bool operator==(const Transform&) const = default;
  Point operator()(Point) const;
  Transform operator*(const Transform& inner) const;  // the inner one first
};

// What the scene data says of the pictures that an object can play.
struct Reel {
  double length = 1;                                // seconds, for tags that are not listed
  std::map<std::string, double, std::less<>> tags;  // length by name
  std::map<double, std::string> subtitles;          // text by moment; "" takes it away
};

// What follows from its name or its scene file, once and for all.
struct Traits {
  bool filled = false;    // it has no picture, but is all of its colour
  bool glows = false;     // without a picture of its own: the contour of what it hangs under
  bool welcomes = false;  // lights up while an item is held over it
  bool hides = false;     // pressed only where it is seen, not through what lies over it
};

struct Node {
  std::string name;
  Node* parent = nullptr;
  std::vector<Node*> children;  // back to front; those with z below 0 lie behind the own picture
  unsigned attached = 0;        // siblings of one depth: the later one is in front
  Kind kind = Group;
  State state;           // only films write here, all others call Set or Write
  unsigned placed = 0;   // how often the game has written its position
  bool has_hit = false;  // else the picture's rectangle is hit
  bool emptied = false;  // it has no picture now, and needs none
  Traits traits;
  const pictures::Source* source = nullptr;  // of its picture; null: nobody has drawn it
  Point picture;  // natural size of what it shows; a group has none, unless it is drawn
  Reel reel;
  std::vector<engine::Course*> courses;  // that run on it, in the order of starting

  // What a text object shows and how large that is, from the first look until it is written again.
  struct Lettering {
    std::string text;
    Point size;
    double font_size;  // smaller than asked for where there is no room
  };
  mutable std::optional<Lettering> lettering;
};

Node* Find(Name object);  // null when missing
Node& Root();             // origin_root; what does not hang under it is not on the stage

void SetPicture(Node&, Point natural_size);
void SetReel(Node&, Reel);
void Write(Node&, double State::*, double value);  // a step of a movement, not the game's own word

// What has happened since At was last asked, so that it need not search again under a pointer that
// rests. Usually little has: a few objects on their way somewhere else.
struct SceneChanges {
  bool changed = true;       // anything may lie anywhere
  std::vector<Node*> moved;  // else these alone have another place
};
SceneChanges& UnseenChanges();

const std::string& ShownText(const Node&);  // looked up, parameters filled in
Point TextSize(const Node&);
double FontSize(const Node&);

Transform ToStage(const Node&);
Point FromStage(const Node&, Point);  // in the object's own coordinates
Rect PictureArea(const Node&);        // in own coordinates, drawoff and alignment included
Rect HitArea(const Node&);            // in own coordinates; empty when it has none

Point Middle(const Node&);  // of its hit area, on the stage, or the nearest point of its picture

std::vector<const Node*> Parts(const Node& whole);  // see part_of

constexpr double kFaint = 0.25;  // what is drawn with less opacity is not there for a player

bool LiesIn(const Node&, const Node& above);  // or is it
bool UnderRoot(const Node&);
bool IsShown(const Node&);     // it and all above it visible and not transparent, under a root
double Progress(const Node&);  // of the animation or video that it shows, 0 to 1

Node* At(Point on_stage);  // what would take a press there; null for nothing
// Where something can be dropped or run into; null when it is hidden, inactive or elsewhere.
const Node* Target(Name object, Name within = "");
std::optional<Point> OpenPoint(const Node&);  // where a press would reach it; its middle if it can

Names& Awaited();  // whose pictures will be shown soon, for whoever draws them

}  // namespace platform::scene

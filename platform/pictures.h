#pragma once
#include <atomic>
#include <mutex>

#include "platform/files.h"
#include "platform/scene_tree.h"

// Where the pictures of objects come from.
//
// An SVG file beside a scene file draws a place with all that is in it: a group that is called like
// an object is the object's picture, and stands where the object stands. One that is called like
// the file is the whole place. A file that is called like an object (SVG, PNG, JPG or WebP) comes
// before the group, and takes its place.
//
// A group with data-cut="14 14 14 14" stretches: so much of it at the left, the top, the right and
// the bottom keeps its size, and the object says how large all of it is. One with data-button="yes"
// is darker while it is pressed. A still with data-at="300 200 45" says where in the drawing a
// thing is now, and its turn: it glides on to where the next still has it.
namespace platform::pictures {

struct Part {
  std::string group;            // of the SVG file
  double from = 0;              // of the film that it is a part of, 0 to 1
  std::vector<double> at = {};  // x, y, degrees: see above
};

struct Cut {
  double left, top, right, bottom;
};

struct Source {
  files::Path file;
  std::vector<Part> parts;  // several follow one another: in an SVG file "vid_x-1", "vid_x-2", ...
  // The drawing that is shown if the painted file breaks off; of one thing with a drawing of its
  // own, that one.
  const Source* behind = nullptr;
  Rect box;                // in the drawing of the whole place
  Point whole;             // how large that is; nothing for what is painted and has no group
  bool within = false;     // a group in that of another object, which shows it already
  std::optional<Cut> cut;  // it stretches
  bool button = false;     // it is darker while it is pressed
  bool even = false;       // nobody has said when its parts begin

  bool IsPainted() const { return parts.front().group.empty(); }

  // A small copy, to know where there is something to press; made at the first question.
  mutable std::once_flag sketched;
  mutable std::atomic<bool> known = false;   // whether it is there
  mutable std::vector<std::uint8_t> sketch;  // its opacity
};

// "assets/levels/level1/rm_hall/spr_hall_lamp"; null for what nobody has drawn. Each file is read
// once per process, as scene files are.
const Source* Find(Name picture);
bool Renew();  // true when a picture has been changed since it was found
std::filesystem::file_time_type Written(Name folder);  // the latest of its pictures
std::vector<Names> Groups(Name folder);                // of each of its drawings

// Any thread may draw. Nothing when the file is damaged.
std::vector<std::uint32_t> Draw(const Source&, size_t part, int width, int height);
// The same for what stretches: its corners are drawn at `scale` pixels to a unit.
void Stretch(const Source&, Point scale, int width, int height, std::uint32_t* pixels);
// Whether there is something at a point of its box. Glows and shadows are nothing.
bool Shows(const Source&, Point);
bool Covers(const Source&, Point);  // or a few pixels beside it
bool Hides(const Source&, Point);   // what lies behind it there cannot be seen
// Or, of a small thing, on all four sides, as around the middle of a ring.
bool Surrounds(const Source&, Point);

// A file decides how large a picture is. What stretches, and what nobody has drawn, is as large as
// the scene data says.
void Measure(scene::Node&);

// Whether nobody has drawn it yet. What can only be done somewhere needs a picture of its own where
// the place has none.
bool IsMissing(const scene::Node&);

}  // namespace platform::pictures

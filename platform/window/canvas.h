#pragma once
#include "platform/window/picture.h"

namespace platform::window {

// The picture on the screen. Each frame is first noted down, stroke by stroke from the back to the
// front; only where it differs from the frame before is anything painted. So a room that rests
// costs next to nothing, and one in which a lamp flickers no more than the lamp.
class Canvas {
 public:
  // Memory for the largest picture is taken at once: to fill it for the first time is slow.
  explicit Canvas(Point largest = {}) : picture_(int(largest.x), int(largest.y)) {}

  void Begin(int width, int height, double gamma);
  void Draw(SharedPicture picture, const Transform& place, const Tint&, const Clip&);
  void Fill(const Rect& area, const Transform& place, const Tint&, const Clip&);
  void Finish();

  const Picture& picture() const { return picture_; }
  const std::vector<Clip>& changed() const { return changed_; }  // by the last frame

 private:
  struct Stroke {
    bool operator==(const Stroke&) const = default;
    SharedPicture picture;  // null: all of one colour
    Transform place;
    Tint tint;
    Clip area;
  };

  void Note(Stroke);
  void Compare();
  void Change(Clip area);
  void Repaint(const Clip& area);

  Picture picture_;
  double gamma_ = 1;
  // The strokes before are kept with their pictures, so that no new picture can be taken for one of
  // them.
  std::vector<Stroke> strokes_, before_;
  std::vector<Clip> changed_;
};

}  // namespace platform::window

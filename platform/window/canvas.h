#pragma once
#include "platform/window/picture.h"

namespace platform::window {

// The picture on the screen. Each frame is first noted down, stroke by stroke from the back to the
// front; only where it differs from the frame before is anything painted. So a room that rests
// costs next to nothing, and one in which a lamp flickers no more than the lamp.
class Canvas {
 public:
  // Memory for the largest picture is taken at once: to fill it for the first time is slow.
  explicit Canvas(Point largest = {})
      : picture_(int(largest.x), int(largest.y)), below_(1, picture_) {}

  void Begin(int width, int height, double gamma);
  const Clip& whole() const { return whole_; }  // of the frame that has begun
  void Draw(SharedPicture picture, const Transform& place, const Tint&, const Clip&);
  void Fill(const Rect& area, const Transform& place, const Tint&, const Clip&);
  // What is drawn in between fades as one, and nothing shines through it that it covers.
  void BeginLayer();
  void EndLayer(double opacity);
  void Finish();
  void Stay();  // instead: the frame before is still the one to see, in its own size

  const Picture& picture() const { return picture_; }
  const std::vector<Clip>& changed() const { return changed_; }  // by the last frame

 private:
  enum class Kind { Paint, LayerBegins, LayerEnds };
  struct Stroke {
    bool operator==(const Stroke&) const = default;
    SharedPicture picture;  // null: all of one colour
    Transform place;
    Tint tint;
    Clip area;
    Kind kind = Kind::Paint;
  };

  void Note(Stroke);
  void Compare();
  void Change(Clip area);
  void Repaint(const Clip& area);
  void Keep(const Clip& area, Picture& below) const;

  Picture picture_;
  Clip whole_;
  double gamma_ = 1, next_gamma_ = 1;
  // The strokes before are kept with their pictures, so that no new picture can be taken for one of
  // them.
  std::vector<Stroke> strokes_, before_;
  std::vector<size_t> layers_;  // where those begin that are open
  std::vector<Picture> below_;  // what lies under each, while it is painted
  std::vector<Clip> changed_;
};

}  // namespace platform::window

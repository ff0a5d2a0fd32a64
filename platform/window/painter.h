#pragma once
#include "platform/engine.h"
#include "platform/window/art.h"
#include "platform/window/canvas.h"

namespace platform::window {

// Draws the current game as its player sees it, in any size: the stage fills the height.
class Painter {
 public:
  Painter() = default;  // for one picture, which waits for all its drawings
  explicit Painter(Point largest) : art_(false), waits_(false), canvas_(largest) {}  // for a window

  const Canvas& Paint(int width, int height);
  // The studio has not drawn all of the last frame: the one before is still to be seen, and until
  // then the game should not go on, or its player would miss what happens.
  bool IsLate() const { return late_; }
  bool IsDark() const { return dark_; }  // there is nothing to be seen yet
  void Renew() { art_.Renew(); }         // files of pictures have changed

 private:
  struct Look {
    Transform place;
    Tint tint;
    Clip clip;
  };

  void Visit(const scene::Node&, const Look& above);
  void DrawOwn(const scene::Node&, const Look&);
  void Prepare(const scene::Node&);
  void DrawPicture(const scene::Node&, const Rect& area, const Look&);
  void DrawContour(const scene::Node& around, Look);
  void DrawWelcome(const scene::Node& place, const Rect& area, const Look&);
  void DrawFrame(const Rect& area, const Look&);
  void DrawName(const scene::Node&, const Rect& area, const Look&);
  void DrawText(const scene::Node&, const Look&);
  void DrawSparkles(const scene::Node&, const Look&);
  const Drawing& Drawn(const std::string& key, const Rect& area, const Transform& place,
                       const Art::Make& make);
  // By the studio: null until it is ready.
  const Drawing* Asked(const std::string& key, const Rect& area, const Transform& place,
                       const Art::Make& make, int number = 0);
  double Curtain() const;  // how much it covers, 0 to 1
  static Point ScaleOf(const Transform& place, const Rect& area);
  Point UsualScale(const Rect& area) const;
  void Lay(const Drawing&, const Rect& area, double margin, const Look&);
  void FillArea(const Rect& area, Color color, const Look&);

  // What has several pictures, one after the other; films.cpp.
  void DrawParts(const scene::Node&, const Rect& area, const Look&);
  void DrawMoving(const scene::Node&, const Rect& area, double progress, const Look&);
  void LayFilm(const scene::Node&, const Rect& area, size_t part, double passed, const Look&);

  Art art_;
  const bool waits_ = true;
  Canvas canvas_;
  double unit_ = 1;  // pixels of the screen to one of the stage
  Transform view_;   // from the stage to the screen

  bool late_ = true, dark_ = true;
};

// Saves what a player would see now as a PNG file; false and a log line when it cannot be written.
bool SavePicture(const std::filesystem::path& file);

}  // namespace platform::window

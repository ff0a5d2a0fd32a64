#pragma once
#include "platform/window/art.h"

namespace platform::window {

// Draws the current game as its player sees it, on a canvas of any size: the stage fills its
// height.
class Painter {
 public:
  void Paint(Picture& canvas);

 private:
  struct Look {
    Transform place;
    Tint tint;
    Clip clip;
  };

  void Visit(const scene::Node&, const Look& above);
  void DrawOwn(const scene::Node&, const Look&);
  bool DrawFile(const scene::Node&, const Rect& area, const Look&);
  void DrawStandIn(const scene::Node&, const Rect& area, Look);
  void DrawText(const scene::Node&, const Look&);
  void DrawProgress(const scene::Node&, const Rect& area, const Look&);
  void DrawSparkles(const scene::Node&, const Look&);
  void DrawCover();
  const Drawing& Drawn(const std::string& key, const Rect& area, const Transform& place,
                       const std::function<Picture(Point scale)>& make);
  void Lay(const Drawing&, const Rect& area, double margin, const Look&);
  void FillArea(const Rect& area, Color color, const Look&);

  Art art_;
  Picture* canvas_ = nullptr;
  double unit_ = 1;  // pixels of the canvas to one of the stage
  Transform view_;   // from the stage to the canvas
};

// Saves what a player would see now as a PNG file; false and a log line when it cannot be written.
bool SavePicture(const std::filesystem::path& file);

}  // namespace platform::window

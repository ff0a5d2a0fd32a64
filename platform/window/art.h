#pragma once
#include <unordered_map>

#include "platform/window/studio.h"

namespace platform::window {

struct Drawing {
  SharedPicture picture;
  Point scale;     // that it was made for: pixels to one unit of its object
  int number = 0;  // of a film
};

// The drawings that are on the screen, kept from one frame to the next. What is no longer shown
// stays for a while, as players often come straight back; the longer it has not been shown, the
// sooner it makes way for others.
class Art {
 public:
  using Make = std::function<Picture(Point scale)>;

  // Who wants one picture only waits for what takes long. In a window no frame may.
  explicit Art(bool waits = true, int threads = 3) : waits_(waits), studio_(threads) {}

  void NextFrame(Point screen);  // in pixels: the larger it is, the more is kept
  void Renew();  // the files have changed: all is drawn again, and shown as it was until then

  // The drawing of that name for a scale. While an object grows or shrinks the first one must do,
  // or each frame would draw everything anew. Of what comes small it is one of the usual scale.
  const Drawing& Get(const std::string& key, Point scale, Point usual_scale, const Make&);

  // The same for what takes long: the studio draws it. Null, or the one before, until it is done.
  // `make` must need nothing but what it holds. A film has one drawing, which turns into the next.
  const Drawing* Ask(const std::string& key, Point scale, Point usual_scale, const Make&,
                     int number = 0);
  const Drawing* Find(const std::string& key);  // whatever its scale; null when there is none yet
  void Prepare(const std::string& key, Point usual_scale, const Make&);  // it will be asked for

 private:
  struct Kept : Drawing {
    Point last;  // the scale that was asked for in the frame before
    int used = 0;
    Drawing next;  // its picture is under way
    Studio::Coming coming;
  };

  // The scale to draw it for now; none when what is there does.
  std::optional<Point> Lacks(Kept&, Point scale, Point usual_scale) const;
  void Order(const std::string& key, Kept&, Drawing next, const Make&);
  void Take(const std::string& key, Kept&);

  const bool waits_;
  int frame_ = 0;
  bool grown_ = false;  // since the frame before
  std::unordered_map<std::string, Kept> drawings_;
  Studio studio_;
};

// How the studio draws one of a source's pictures. Whatever a source holds stays as it is.
Art::Make Drawer(const pictures::Source&, size_t part);

// False and a log line when it cannot be written.
bool WritePng(const std::filesystem::path& file, const Picture&);

}  // namespace platform::window

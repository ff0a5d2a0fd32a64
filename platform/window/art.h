#pragma once
#include <unordered_map>

#include "platform/window/picture.h"

namespace platform::window {

struct Drawing {
  SharedPicture picture;
  Point scale;  // that it was made for: pixels to one unit of its object
};

// The drawings that are on the screen, kept from one frame to the next, and picture files. What is
// no longer shown stays for a while, as players often come straight back; the longer it has not
// been shown, the sooner it makes way for others.
class Art {
 public:
  void NextFrame();

  // The drawing of that name for a scale. While an object grows or shrinks the first one must do,
  // or each frame would draw everything anew. Of what comes small it is one of the usual scale.
  const Drawing& Get(const std::string& key, Point scale, Point usual_scale,
                     const std::function<Picture(Point scale)>& make);

  // Null when there is no such file.
  SharedPicture File(const std::string& path);
  // Films are folders of numbered pictures. Null when there is none.
  SharedPicture Frame(const std::string& folder, double progress);

 private:
  struct Kept : Drawing {
    Point last;  // the scale that was asked for in the frame before
    int used = 0;
  };

  struct Loaded {
    SharedPicture picture;
    int used = 0;
  };
  struct Film {
    int length = 0, shown = 0;  // in pictures, counted from 1
    SharedPicture picture;
  };

  int frame_ = 0;
  bool grown_ = false;  // since the frame before
  std::unordered_map<std::string, Kept> drawings_;
  std::unordered_map<std::string, Loaded> files_;
  std::unordered_map<std::string, Film> films_;
};

// False and a log line when it cannot be written.
bool WritePng(const std::filesystem::path& file, const Picture&);

}  // namespace platform::window

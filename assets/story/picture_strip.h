#pragma once
#include "assets/story/scene_extra.h"

namespace story {

// Pictures side by side without a gap: where one belongs follows from its number among them, never
// from where it stands.
void PutInRow(const Names& pictures, double first, double apart, double seconds = 0,
              const Fn& end = {});

// A search whose panel shows pictures in place of the list. They hang in obj_<scene>_taskpanel, in
// the order of the scene file: spr_<scene>_taskpanel_<thing> for each spr_<scene>_<thing>. What
// stands among the first five can be taken. A find takes its picture out, and the rest close up.
class PictureStrip : public SceneExtra {
 public:
  void PreOpen() override;
  void Found(const std::string& thing) override;

 protected:
  // For scenes where something is not there yet, or lies open whatever the strip shows.
  virtual bool CanTake(const std::string& /*thing*/, bool in_reach) const { return in_reach; }

 private:
  std::string Picture(const std::string& thing) const { return Prefix() + thing; }
  std::string Prefix() const { return "spr_" + word + "_taskpanel_"; }
  Names Things() const;  // that still have a picture, in their order
  void CloseUp(double seconds);
  void Free() const;
};

}  // namespace story

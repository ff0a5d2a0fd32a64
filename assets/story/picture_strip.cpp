#include "assets/story/picture_strip.h"

namespace story {
namespace {

constexpr double kFirst = -250, kApart = 120;
constexpr size_t kInReach = 5;

}  // namespace

void PutInRow(const Names& pictures, double first, double apart, double seconds, const Fn& end) {
  for (size_t i = 0; i < pictures.size(); ++i) {
    const double x = first + apart * static_cast<double>(i);
    anim::Stop(pictures[i], anim::X);
    if (seconds == 0)
      scene::Set(pictures[i], {.x = x});
    else
      anim::Run(pictures[i], anim::X, {{seconds, 3, x}}, i == 0 ? end : Fn());
  }
}

Names PictureStrip::Things() const {
  Names things;
  for (const std::string& picture : scene::Children("obj_" + word + "_taskpanel"))
    if (picture.starts_with(Prefix())) things.push_back(picture.substr(Prefix().size()));
  return things;
}

void PictureStrip::PreOpen() {
  for (const std::string& thing : Things())
    if (IsFound(thing)) scene::Delete(Picture(thing));
  CloseUp(0);
  Free();
}

void PictureStrip::Found(const std::string& thing) {
  const std::string picture = Picture(thing);
  if (!scene::Exists(picture)) return;
  anim::Run(picture, anim::Alpha, {{0, 0, 1}, {0.4, 0, 1}, {0.6, 0, 0}}, [this, picture] {
    scene::Delete(picture);
    CloseUp(0.4);
  });
}

// Those that still fade are no longer counted.
void PictureStrip::CloseUp(double seconds) {
  Names left;
  for (const std::string& thing : Things())
    if (!IsFound(thing)) left.push_back(Picture(thing));
  PutInRow(left, kFirst, kApart, seconds, [this] { Free(); });
}

void PictureStrip::Free() const {
  size_t place = 0;
  for (const std::string& thing : Things()) {
    if (IsFound(thing)) continue;
    scene::Set("spr_" + word + "_" + thing, {.input = CanTake(thing, place < kInReach)});
    ++place;
  }
}

}  // namespace story

#include <algorithm>
#include <cmath>

#include "assets/shared/interface/interface.h"

namespace interface {

void FrameGridSet(const std::string& x, const grid_params& size) {
  const double w = std::max(size.grid_w, 2 * size.corner_w + size.mid_w);
  const double h = std::max(size.grid_h, 2 * size.corner_h + size.mid_h);

  const double right = std::floor(w / 2), bottom = std::floor(h / 2);
  std::vector<Point> points;
  for (const double y : {-bottom, size.corner_h - bottom, bottom - size.corner_h, bottom}) {
    for (const double x : {-right, size.corner_w - right, right - size.corner_w, right}) {
      points.push_back({x, y});
    }
  }
  scene::Set("grd_" + x, {.hit = Rect{-w / 2, -h / 2, w, h}, .points = points});

  const std::pair<const char*, Point> anchors[] = {
      {"_mid", {0, 0}},      {"_top", {0, -1}},     {"_bot", {0, 1}},
      {"_lft", {-1, 0}},     {"_rgt", {1, 0}},      {"_lft_top", {-1, -1}},
      {"_rgt_top", {1, -1}}, {"_lft_bot", {-1, 1}}, {"_rgt_bot", {1, 1}}};
  for (const auto& [place, at] : anchors) {
    const std::string anchor = "pnt_" + x + place;
    if (scene::Exists(anchor)) scene::Set(anchor, {.x = at.x * w / 2, .y = at.y * h / 2});
  }
}

}  // namespace interface

#pragma once
#include <cstdint>

#include "platform/files.h"

// SVG files as drawing programs save them. Any thread may ask.
namespace platform::svg {

struct Group {
  std::string id;
  std::string above;  // the group that it lies in; groups without "_" in their names do not count
  double from = -1;   // its attribute data-from, if it has one
};

struct Sheet {
  Point size;  // in its own units
  std::vector<Group> groups;
};

Sheet Read(const files::Path&);  // empty when it is damaged or absurdly large
Rect Box(const files::Path&, const std::string& group, Point sheet);
void Draw(const files::Path&, const std::string& group, Point sheet, const Rect& part, int width,
          int height, std::uint32_t* pixels);

}  // namespace platform::svg

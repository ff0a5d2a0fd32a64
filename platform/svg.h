#pragma once
#include <cstdint>
#include <optional>

#include "platform/files.h"

// SVG files as drawing programs save them. Any thread may ask.
namespace platform::svg {

struct Group {
  std::string id;
  std::string above;             // the group that it lies in
  double from = -1;              // its attribute data-from, if it has one
  std::optional<Rect> box;       // where it is seen, if that has been measured
  std::vector<double> cut = {};  // its attributes data-cut and data-button: see pictures.h
  bool button = false;
  std::vector<double> at = {};  // its attribute data-at
};

struct Sheet {
  Point size;  // in its own units
  std::vector<Group> groups;
};

// Throws a line for the log when it is damaged or absurdly large. What `art/draw` has written
// beside a drawing, "rm_attic.groups", spares reading and measuring it.
Sheet Read(const files::Path&);
Rect Box(const files::Path&, const std::string& group, Point sheet);
// All of it if there is no such group. Nothing when the library cannot read the file, or would need
// too long.
std::vector<std::uint32_t> Draw(const files::Path&, const std::string& group, Point sheet,
                                const Rect& part, int width, int height);

}  // namespace platform::svg

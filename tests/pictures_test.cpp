#include <gtest/gtest.h>

#include "platform/platform.h"
#include "platform/scene_tree.h"
#include "tests/folder.h"

namespace platform {
namespace {

// Code scales some pictures by their size, so that must be right without a window, too.
TEST(Pictures, HaveTheSizeOfTheirFile) {
  const TemporaryFolder folder;
  const std::string head("\x89PNG\r\n\x1a\n\0\0\0\rIHDR\0\0\1\x2c\0\0\0\x50", 24);
  folder.Write("levels/logo.png", head);
  folder.Write("levels/broken.png", "PNG");
  Game game({.assets = {folder.path}});
  const auto size = [](Name res) {
    scene::Create(scene::Sprite, "logo", "level_layer");
    scene::SetPicture(*scene::Find("logo"), {50, 40});
    scene::Set("logo", {.res = std::string(res)});
    return std::pair(scene::Size("logo").x, scene::Size("logo").y);
  };
  EXPECT_EQ(size("assets/levels/logo"), std::pair(300.0, 80.0));
  EXPECT_EQ(size("assets/levels/broken"), std::pair(50.0, 40.0));
  EXPECT_EQ(size("assets/levels/none"), std::pair(50.0, 40.0));
}

}  // namespace
}  // namespace platform

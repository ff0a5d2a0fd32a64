#pragma once
#include <filesystem>
#include <functional>
#include <map>
#include <memory>
#include <nlohmann/json.hpp>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace platform {

using Fn = std::function<void()>;
using Name = std::string_view;  // for the call only; what a closure keeps is a std::string
using Value = nlohmann::json;

// A pair of braces too many changes nothing: {{"lamp", "rope"}} are two names, too. Of a plain
// vector they would be one, made of whatever lies in memory between the two.
struct Names : std::vector<std::string> {
  using vector::vector;
  Names(std::initializer_list<std::initializer_list<const char*>> groups) {
    for (const auto& group : groups) insert(end(), group.begin(), group.end());
  }
};

struct Point {
  double x = 0, y = 0;
};
struct Rect {
  double x = 0, y = 0, w = 0, h = 0;
};

// A number as players and names write it: 1 gives "1", 0.5 gives "0.5".
std::string Digits(double number);

struct Setup {
  std::vector<std::filesystem::path> assets = {"assets"};  // searched in turn
  std::filesystem::path saves = {};  // none: profiles live in memory until the game ends
  std::string device = "pc";         // or "mac", "ios", "android"
  bool developer = false;
  double width = 1024;  // of the stage
  unsigned seed = 1;
  Value config = {};  // over assets/config.yaml
  // The size of a text. Without it all letters are equally wide.
  std::function<Point(Name text, double font_size, double wrap)> measure = {};
  // Saves what a player sees now; false when that cannot be. Without it there are no pictures.
  std::function<bool(const std::filesystem::path&)> picture = {};
  Fn show = {};         // brings the next frame to a window, for scripts that are watched
  bool strict = false;  // what a handler throws comes out of the call into Game
};

// Owns the clock, the random numbers, the scene, the modules, the bus and the save folder. All
// other headers of this layer are free functions that act on the current game; everything ends with
// it.
//
// The clock counts whole microseconds and moves only in Advance, from one due moment to the next:
// first every running animation gets its value for that moment, then the ends that are due are
// reported in the order in which they were started. No end comes inside the call that asked for it.
class Game {
 public:
  explicit Game(Setup = {});  // becomes the current game; one at a time
  ~Game();
  Game(const Game&) = delete;
  Game& operator=(const Game&) = delete;

  void Start();  // launch: loads "assets/shared/mod_common" and calls common.Start
  void Advance(double seconds);

  // What a player does, on the stage.
  void Press(Point);
  void Move(Point);
  void Release(Point);
  void Key(int code);
  void Type(Name utf8);
  void Resize(double width);
  void Close();
  bool Click(Name object);  // press and release in its middle; false if something lies in front

  int Random(int from, int to);  // both included
  double Random();               // 0 to below 1
  bool Running() const;
};
Game& CurrentGame();

}  // namespace platform

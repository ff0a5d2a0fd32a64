#pragma once
#include "platform/platform.h"

// Code of a search's own beside its list.
namespace story {

using namespace platform;

// One per level load: a desktop with windows, pictures in a strip. The director runs the list.
class SceneExtra {
 public:
  using Kind = SceneExtra;
  virtual ~SceneExtra() = default;
  virtual void Init() {}     // once: handlers
  virtual void PreOpen() {}  // the scene stands as it was left, its list is shown
  virtual void Close() {}
  virtual void Found(const std::string& /*thing*/) {}

  std::string word;                              // of the scene
  std::function<void(const std::string&)> Find;  // a thing, as by a press; set by the director

 protected:
  Value& saved() const;  // the record of the scene's win
  bool IsFound(const std::string& thing) const;
  void Unmark(const std::string& task) const;  // it has come to light
  bool IsUnmarked(const std::string& task) const;

  // Where pictures stand in place of the written list: from what was found to its mark there.
  static constexpr double kSparkSeconds = 0.9;
  void FlySpark(const std::string& thing, const std::string& mark) const;
};

}  // namespace story

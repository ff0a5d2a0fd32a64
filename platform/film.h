#pragma once
#include "platform/scene_tree.h"

// The pictures of named animations and videos, 30 a second.
namespace platform::film {

// What a write of `tag`, `frame` or `playing` does: it starts, stops or exchanges without a report.
class Change {
 public:
  Change(const scene::Node&, const scene::Props&);  // before it
  void Follow(scene::Node&) const;                  // after it

 private:
  const scene::Props& props_;
  const bool exchanged_, played_;
};

void Play(Name object, const Name* tag, Fn end);  // once from its first frame
void Stop(scene::Node&);
void Measure(scene::Node&);  // the length of what runs is another one now

using Subtitles = std::map<double, std::string>;  // text by moment; "" takes it away
Subtitles Lines();                                // of the film that runs now

}  // namespace platform::film

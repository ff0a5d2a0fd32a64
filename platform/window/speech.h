#pragma once
#include <string>
#include <vector>

#include "platform/window/noises.h"

namespace platform::window::noises {

// Somebody who murmurs a line: its letters set the mouth, its stops the melody, and no word can be
// understood.
struct Person {
  double pitch = 120;  // in hertz
  double size = 1;     // of the head; a smaller one is 1.15
  double melody = 1;   // 0 for a machine
  double speed = 1;
};

class Speech {
 public:
  // Within so many seconds, as far as a tongue can hurry; 0 for its own time.
  Speech(const Person&, const std::string& words, double within = 0);
  double Length() const;  // in seconds
  Wave Say(Dice&) const;

 private:
  struct Sound {
    double formants[3];
    double voice, breath;  // how loud
    double seconds;
    double pitch = 1;
  };
  static Sound Of(char letter);
  void EndPhrase(size_t first, char stop);

  Person person_;
  std::vector<Sound> sounds_;
};

}  // namespace platform::window::noises

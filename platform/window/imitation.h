#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "platform/window/noises.h"

namespace platform::window {

// A sound in place of a recording, made from its description: parts with commas between them. No
// two times are quite alike.
//
//   box 140 0 0.2 0.5, cloth 900 0.1 0.4 0.3
//
//   NOISE PITCH START LENGTH VOLUME   as in noises.h; in hertz, seconds, and from 0 to 1. A LENGTH
//                                     of 0 goes on and on
//   every SECONDS NOISE...            again and again
//   about SECONDS NOISE...            the same, now sooner and now later
//   room SECONDS SHARE                echoes of the whole sound, and how long they are heard
//   say PITCH SIZE MELODY SPEED VOLUME START LENGTH WORDS...
//                                     somebody murmurs, as in speech.h; a LENGTH of 0 is his own
class Imitation {
 public:
  explicit Imitation(const std::string& description);
  std::vector<float> Next();  // a short piece; none at the end, and then the first one again
  double Length() const;      // in seconds; infinite if it goes on and on

 private:
  struct Part {
    noises::Noise noise;
    double pitch = 0, start = 0, length = 0, volume = 0;
    double every = 0, stray = 0;  // it comes again, this early or late
    std::int64_t next = 0;        // when it begins
  };
  struct Sounding {
    noises::Wave wave;
    bool swells = false;
    double volume = 0;
    std::int64_t from = 0, to = 0;
  };

  void Read(const std::string& part);
  void Begin();
  void Start(Part&);
  void Add(Sounding&, std::vector<float>& samples);

  std::vector<Part> parts_;
  std::vector<Sounding> sounding_;
  std::function<double(double)> room_;
  double rings_ = 0;                // seconds that the room goes on
  std::int64_t now_ = 0, end_ = 0;  // in samples
  double higher_ = 1;               // this time
  noises::Dice dice_{std::random_device()()};
};

}  // namespace platform::window

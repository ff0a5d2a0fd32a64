#pragma once
#include <functional>
#include <istream>
#include <string>
#include <vector>

#include "platform/window/things.h"

namespace platform::window {

// Makes a sound from its description: tones, knocks and air, and what stands in things.h, parted by
// commas. Pitch is in hertz, start and length in seconds, volume from 0 to 1.
//
//   knock 140 0 0.1 0.5, tone 880 0.05 0.4 0.3
//
//   tone PITCH START LENGTH VOLUME       rings out
//   slide PITCH TO START LENGTH VOLUME   rises or falls
//   knock PITCH START LENGTH VOLUME      short and dull
//   air PITCH START LENGTH VOLUME        a breath of wind or water, which swells and fades
//   row STEP LENGTH VOLUME PITCH...      a tone at each step, or none for a 0, up to the row's end
class Tones {
 public:
  static constexpr int kRate = int(noises::kRate);  // samples a second, of one channel

  explicit Tones(const std::string& description);
  std::vector<float> Next();  // a short piece; none at the end, and then the first one again

 private:
  struct Part {
    double pitch = 0, to = 0, start = 0, length = 0, volume = 0;
    std::function<double(double turn)> wave = {};
    double (*loudness)(double done) = nullptr;
    double turn = 0;
  };

  void ReadRow(std::istream& words);
  void Keep(Part);
  void Add(Part&, std::vector<float>& samples) const;

  std::vector<Part> parts_;
  noises::Things things_;
  size_t at_ = 0, end_ = 0;  // in samples
};

}  // namespace platform::window

#include "platform/window/tones.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <random>
#include <sstream>

namespace platform::window {
namespace {

constexpr double kLongest = 60;  // seconds

struct Part {
  double pitch = 0, to = 0, start = 0, length = 0, volume = 0;
};

// How loud a part is when `done` of it has passed, from 0 to 1.
double RingsOut(double done) { return std::exp(-5 * done) * std::min(1.0, done * 100); }
double Swells(double done) {
  const double height = std::sin(std::numbers::pi * done);
  return height * height;
}

class Mixer {
 public:
  explicit Mixer(std::vector<float>& samples) : samples_(samples) {}

  template <class Wave, class Loudness>
  void Add(const Part& part, Wave wave, const Loudness& loudness) {
    const auto first = size_t(part.start * kTonesRate), count = size_t(part.length * kTonesRate);
    if (samples_.size() < first + count) samples_.resize(first + count);
    double turn = 0;
    for (size_t i = 0; i < count; ++i) {
      const double done = double(i) / double(count);
      turn += (part.pitch + (part.to - part.pitch) * done) / kTonesRate;
      samples_[first + i] += float(part.volume * loudness(done) * wave(turn));
    }
  }

 private:
  std::vector<float>& samples_;
};

double Sine(double turn) { return std::sin(2 * std::numbers::pi * turn); }
double Bell(double turn) {
  return 0.8 * Sine(turn) + 0.15 * Sine(2 * turn) + 0.05 * Sine(3 * turn);
}

// Noise through a filter that lets pass what lies around its pitch.
class Air {
 public:
  explicit Air(double pitch) : share_(std::min(1.0, 2 * std::numbers::pi * pitch / kTonesRate)) {}
  double operator()(double) {
    low_ += share_ * (noise_(dice_) - low_);
    lower_ += share_ / 4 * (low_ - lower_);
    return (low_ - lower_) / (2 * std::sqrt(share_));  // about as loud at each pitch
  }

 private:
  const double share_;
  double low_ = 0, lower_ = 0;
  std::minstd_rand dice_;
  std::uniform_real_distribution<double> noise_{-1, 1};
};

void Add(Mixer& mixer, const std::string& kind, Part part) {
  if (kind == "tone" || kind == "slide") mixer.Add(part, Bell, RingsOut);
  if (kind == "knock") part.to = part.pitch / 3, mixer.Add(part, Sine, RingsOut);
  if (kind == "air") mixer.Add(part, Air(part.pitch), Swells);
}

}  // namespace

std::vector<std::int16_t> Tones(const std::string& description) {
  std::vector<float> mixed;
  Mixer mixer(mixed);
  std::istringstream parts(description);
  for (std::string text; std::getline(parts, text, ',');) {
    std::istringstream words(text);
    std::string kind;
    Part part;
    words >> kind >> part.pitch;
    part.to = part.pitch;
    if (kind == "slide") words >> part.to;
    words >> part.start >> part.length >> part.volume;
    if (words && part.start >= 0 && part.length > 0 && part.start + part.length <= kLongest)
      Add(mixer, kind, part);
  }
  std::vector<std::int16_t> samples(mixed.size());
  std::ranges::transform(mixed, samples.begin(), [](float sample) {
    return std::int16_t(std::lround(std::clamp(sample, -1.f, 1.f) * 32767));
  });
  return samples;
}

}  // namespace platform::window

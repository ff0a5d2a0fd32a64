#include "platform/window/tones.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <numbers>
#include <random>
#include <sstream>

namespace platform::window {
namespace {

constexpr double kLongest = 60;  // seconds

// How loud a part is when `done` of it has passed, from 0 to 1.
double RingsOut(double done) { return std::exp(-5 * done) * std::min(1.0, done * 100); }
double Swells(double done) {
  const double height = std::sin(std::numbers::pi * done);
  return height * height;
}

double Sine(double turn) { return std::sin(2 * std::numbers::pi * turn); }
double Bell(double turn) {
  return 0.8 * Sine(turn) + 0.15 * Sine(2 * turn) + 0.05 * Sine(3 * turn);
}

// Noise through a filter that lets pass what lies around its pitch.
class Air {
 public:
  explicit Air(double pitch) : share_(std::min(1.0, 2 * std::numbers::pi * pitch / Tones::kRate)) {}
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

size_t Samples(double seconds) { return size_t(seconds * Tones::kRate); }

}  // namespace

Tones::Tones(const std::string& description) {
  std::istringstream parts(description);
  for (std::string text; std::getline(parts, text, ',');) {
    if (things_.Read(text)) continue;
    std::istringstream words(text);
    std::string kind;
    words >> kind;
    if (kind == "row") {
      ReadRow(words);
      continue;
    }
    Part part;
    words >> part.pitch;
    part.to = part.pitch;
    if (kind == "slide") words >> part.to;
    words >> part.start >> part.length >> part.volume;
    if (!words) continue;
    part.loudness = kind == "air" ? Swells : RingsOut;
    if (kind == "tone" || kind == "slide") part.wave = Bell;
    if (kind == "knock") part.to = part.pitch / 3, part.wave = Sine;
    if (kind == "air") part.wave = Air(part.pitch);
    if (part.wave) Keep(std::move(part));
  }
  end_ = std::max(end_, things_.End());
}

void Tones::ReadRow(std::istream& words) {
  double step = 0, length = 0, volume = 0;
  words >> step >> length >> volume;
  const std::vector<double> pitches(std::istream_iterator<double>(words), {});
  const double end = step * double(pitches.size());
  if (step <= 0 || end > kLongest) return;
  for (size_t i = 0; i < pitches.size(); ++i) {
    const double start = step * double(i);
    if (pitches[i] > 0)
      Keep({.pitch = pitches[i],
            .to = pitches[i],
            .start = start,
            .length = std::min(length, end - start),
            .volume = volume,
            .wave = Bell,
            .loudness = RingsOut});
  }
  end_ = std::max(end_, Samples(end));
}

void Tones::Keep(Part part) {
  if (part.start < 0 || part.length <= 0 || part.start + part.length > kLongest) return;
  end_ = std::max(end_, Samples(part.start) + Samples(part.length));
  parts_.push_back(std::move(part));
}

std::vector<float> Tones::Next() {
  constexpr size_t kPiece = 1024;
  std::vector<float> samples(std::min(kPiece, end_ - at_));
  for (Part& part : parts_) Add(part, samples);
  if (at_ == 0) things_.Begin();
  things_.Add(samples);
  at_ = samples.empty() ? 0 : at_ + samples.size();
  return samples;
}

void Tones::Add(Part& part, std::vector<float>& samples) const {
  const size_t first = Samples(part.start), count = Samples(part.length);
  const size_t from = std::max(first, at_), to = std::min(first + count, at_ + samples.size());
  for (size_t i = from; i < to; ++i) {
    const double done = double(i - first) / double(count);
    if (i == first) part.turn = 0;
    part.turn += (part.pitch + (part.to - part.pitch) * done) / kRate;
    samples[i - at_] += float(part.volume * part.loudness(done) * part.wave(part.turn));
  }
}

}  // namespace platform::window

#pragma once
#include <functional>
#include <optional>
#include <random>
#include <string>

// How things sound. What is written in hertz and seconds becomes a wave, which differs a little
// each time.
namespace platform::window::noises {

constexpr double kRate = 44100;  // samples a second
constexpr double kTurn = 6.283185307179586;

using Wave = std::function<double()>;  // the next sample, from about -1 to 1
// Each noise has its own, begun with a number of another. A simpler kind would repeat that other
// one a moment later, and the two together sound like a pipe.
using Dice = std::mt19937;

// Struck, and ringing out:   wood box stone clay glass metal bell drum beep
// Many small blows:          paper cloth snow rubble scrape grind jingle shards shimmer crackle
// Sticking and slipping:     creak (its pitch: how often a second), ratchet
// Water, wind and fire:      drip stream sea wind hiss flames
// Whatever lives or runs:    crickets bird hum
struct Noise {
  std::function<Wave(double pitch, double length, Dice&)> make;
  bool swells = false;  // else it dies away by itself
};
std::optional<Noise> Find(const std::string& kind);

// A room answers a sound with ever more and ever duller echoes, for so many seconds.
std::function<double(double)> Room(double rings, double share);

}  // namespace platform::window::noises

#pragma once
#include <cstdint>
#include <functional>
#include <random>
#include <string>
#include <vector>

namespace platform::window::noises {

constexpr double kRate = 44100;  // samples a second; that of Tones
constexpr double kTurn = 6.283185307179586;

// The parts of a sound that are made as things sound. No two begin quite alike.
//
//   KIND PITCH START LENGTH VOLUME   as in tones.h; a LENGTH of 0 goes on and on
//   every SECONDS KIND...            again and again
//   about SECONDS KIND...            the same, now sooner and now later
//   room SECONDS SHARE               echoes of the whole sound, and how long they are heard
//   say PITCH SIZE MELODY SPEED VOLUME WORDS...   somebody murmurs, see speech.h
//
// Struck, and ringing out:   wood box stone clay glass metal bell drum beep
// Many small blows:          paper cloth snow rubble scrape grind jingle shards shimmer crackle
// Sticking and slipping:     creak (PITCH times a second), ratchet
// Water, wind and fire:      drip stream sea wind hiss flames
// Whatever lives or runs:    crickets bird hum
class Things {
 public:
  using Wave = std::function<double()>;  // the next sample, from about -1 to 1
  using Dice = std::minstd_rand;

  bool Read(const std::string& part);  // false: it is something else
  size_t End() const;                  // in samples; what goes on and on has none of its own
  void Begin();                        // once more from the start; what goes on and on does so
  void Add(std::vector<float>& samples);

 private:
  struct Part {
    std::function<Wave(double pitch, Dice&)> make = {};
    bool swells = false;  // else it dies away by itself
    double pitch = 0, start = 0, length = 0, volume = 0;
    double every = 0, stray = 0;  // it comes again, this early or late
    std::int64_t next = 0;        // when it begins
  };
  struct Sounding {
    Wave wave;
    bool swells = false;
    double volume = 0;
    std::int64_t from = 0, to = 0;  // no end: 0
  };

  void ReadRoom(std::istream& words);
  void ReadSpeech(std::istream& words);
  void Start(Part&);

  std::vector<Part> parts_;
  std::vector<Sounding> sounding_;
  std::function<double(double)> room_;
  double rings_ = 0;   // seconds that the room goes on
  double higher_ = 1;  // this time
  std::int64_t now_ = 0;
  Dice dice_{std::random_device()()};
};

}  // namespace platform::window::noises

#pragma once
#include <string>
#include <vector>

namespace platform::window {

// A piece of music, read from lines of text; docs/music.md shows how they are written.
struct Score {
  struct Instrument {
    std::string name;
    int program = 0;              // of General MIDI, or the key of a drum
    int lowest = 0, highest = 0;  // keys; 60 is the middle C
    int seat = 64;                // from 0, left, to 127
    int volume = 100;             // with which all are about as loud
    bool rings = false;           // after it has been struck
    bool drum = false;
  };
  struct Note {
    double start = 0, length = 0;  // in seconds
    size_t player = 0;
    int key = 0, velocity = 0;  // as in MIDI
  };

  explicit Score(const std::string& text);  // throws a line for the log

  std::vector<Instrument> players;
  std::vector<Note> notes;  // by start
  double length = 0;
  double volume = 1;
};

}  // namespace platform::window

#include "platform/window/score.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <iterator>
#include <limits>
#include <map>
#include <numbers>
#include <numeric>
#include <random>
#include <sstream>
#include <stdexcept>
#include <utility>

namespace platform::window {
namespace {

using Words = std::vector<std::string>;
constexpr size_t kMostPlayers = 15;
constexpr double kNever = std::numeric_limits<double>::infinity();

const Score::Instrument kInstruments[] = {
    {"piano", 0, 21, 108, 64, 110, true},
    {"harpsichord", 6, 29, 89, 50, 100, true},
    {"celesta", 8, 60, 108, 44, 127, true},
    {"glockenspiel", 9, 72, 108, 84, 127, true},
    {"musicbox", 10, 60, 108, 76, 100, true},
    {"vibraphone", 11, 53, 89, 80, 120, true},
    {"marimba", 12, 45, 96, 84, 127, true},
    {"xylophone", 13, 65, 108, 88, 127, true},
    {"bells", 14, 53, 77, 96, 110, true},
    {"dulcimer", 15, 50, 86, 40, 127, true},
    {"organ", 19, 36, 96, 64, 75},
    {"accordion", 21, 53, 93, 54, 92},
    {"guitar", 24, 40, 83, 48, 120, true},
    {"violin", 40, 55, 103, 40, 85},
    {"viola", 41, 48, 91, 70, 85},
    {"cello", 42, 36, 76, 84, 85},
    {"contrabass", 43, 28, 67, 92, 112},
    {"tremolo", 44, 36, 96, 56, 80},
    {"pizzicato", 45, 28, 96, 76, 122, true},
    {"harp", 46, 23, 103, 34, 122, true},
    {"timpani", 47, 38, 57, 72, 127, true},
    {"strings", 48, 28, 96, 60, 80},
    {"slowstrings", 49, 28, 96, 68, 68},
    {"choir", 52, 43, 84, 64, 75},
    {"voices", 53, 43, 84, 60, 75},
    {"trumpet", 59, 54, 86, 80, 75},
    {"horn", 60, 41, 77, 48, 85},
    {"oboe", 68, 58, 91, 58, 80},
    {"coranglais", 69, 52, 81, 62, 85},
    {"bassoon", 70, 34, 75, 74, 90},
    {"clarinet", 71, 50, 94, 52, 86},
    {"piccolo", 72, 74, 108, 60, 75},
    {"flute", 73, 60, 96, 56, 78},
    {"recorder", 74, 60, 98, 50, 65},
    {"whistle", 78, 60, 96, 70, 55},
    {"ocarina", 79, 60, 88, 66, 62},
    {"triangle", 81, 0, 0, 90, 110, true, true},
    {"woodblock", 76, 0, 0, 88, 110, true, true},
    {"lowblock", 77, 0, 0, 88, 110, true, true},
    {"castanets", 85, 0, 0, 36, 110, true, true},
    {"tambourine", 54, 0, 0, 36, 110, true, true},
    {"shaker", 70, 0, 0, 94, 110, true, true},
    {"chimes", 84, 0, 0, 30, 110, true, true},
};

const std::map<std::string, int> kLoudness = {{"pp", 34}, {"p", 48}, {"mp", 60},
                                              {"mf", 74}, {"f", 90}, {"ff", 108}};

// Its tones above the root, in half tones.
const std::map<std::string, std::vector<int>> kChords = {
    {"", {0, 4, 7}},          {"m", {0, 3, 7}},         {"7", {0, 4, 7, 10}},
    {"m7", {0, 3, 7, 10}},    {"maj7", {0, 4, 7, 11}},  {"m6", {0, 3, 7, 9}},
    {"6", {0, 4, 7, 9}},      {"dim", {0, 3, 6}},       {"dim7", {0, 3, 6, 9}},
    {"m7b5", {0, 3, 6, 10}},  {"aug", {0, 4, 8}},       {"sus4", {0, 5, 7}},
    {"sus2", {0, 2, 7}},      {"add9", {0, 2, 4, 7}},   {"madd9", {0, 2, 3, 7}},
    {"mmaj7", {0, 3, 7, 11}}, {"7sus4", {0, 5, 7, 10}}, {"5", {0, 7}},
};

[[noreturn]] void Wrong(const std::string& what) { throw std::runtime_error(what); }

Words Split(const std::string& text, char at) {
  Words words;
  std::istringstream rest(text);
  for (std::string word; std::getline(rest, word, at);) words.push_back(word);
  return words;
}

Words SplitAtSpaces(const std::string& text) {
  std::istringstream rest(text);
  return {std::istream_iterator<std::string>(rest), {}};
}

// "f#", "Bb" or "c" at the beginning of a word, which loses it; in half tones above a C.
int Pitch(std::string& word) {
  constexpr int kScale[] = {9, 11, 0, 2, 4, 5, 7};  // from A to G
  const char letter = word.empty() ? ' ' : char(std::tolower(word[0]));
  if (letter < 'a' || letter > 'g') Wrong("no note \"" + word + "\"");
  int pitch = kScale[letter - 'a'];
  size_t end = 1;
  for (; end < word.size() && (word[end] == '#' || word[end] == 'b'); ++end)
    pitch += word[end] == '#' ? 1 : -1;
  word.erase(0, end);
  return pitch;
}

int Key(std::string word) {
  const std::string name = word;
  const int pitch = Pitch(word);
  if (word.size() != 1 || word[0] < '0' || word[0] > '9') Wrong("no octave in \"" + name + "\"");
  return pitch + 12 * (word[0] - '0' + 1);
}

struct Chord {
  explicit Chord(const std::string& name) {
    Words halves = Split(name, '/');
    const int root = Pitch(halves.at(0));
    const auto kind = kChords.find(halves[0]);
    if (kind == kChords.end()) Wrong("no chord \"" + name + "\"");
    for (const int tone : kind->second) tones.push_back((root + tone + 12) % 12);
    bass = halves.size() > 1 ? Pitch(halves[1]) : root;
  }
  // The first, second, third tone above a key, and so on; 0 is the bass.
  int Find(int number, int key) const {
    const auto is_bass = [&] { return (key - bass) % 12 == 0; };
    const auto is_tone = [&] { return std::ranges::count(tones, key % 12) > 0; };
    if (number == 0)
      while (!is_bass()) ++key;
    else
      while (!is_tone() || --number > 0) ++key;
    return key;
  }

  std::vector<int> tones;
  int bass = 0;
};

struct Part {
  double fast = 90, slow = 90;  // its tempo at the beginning and in the end
  std::vector<std::vector<Chord>> bars;
  std::vector<std::pair<std::string, std::string>> voices;  // instrument and notes
};

class Reader {
 public:
  explicit Reader(Score& score) : score_(score) {}

  void Line(const std::string& line) {
    Words words = SplitAtSpaces(line);
    const std::string rest = line.substr(line.find(words[0]) + words[0].size());
    if (words[0] == "volume") {
      score_.volume = std::stod(words.at(1));
    } else if (words[0] == "bar") {
      beats_ = std::stod(words.at(1));
    } else if (words[0] == "tempo") {
      part_->fast = std::stod(words.at(1));
      part_->slow = std::stod(words.back());
    } else if (words[0] == "part") {
      const Part like = words.size() > 2 ? parts_.at(words[2]) : parts_[""];
      part_ = &(parts_[words.at(1)] = like);
    } else if (words[0] == "chords") {
      part_->bars.clear();
      for (const std::string& bar : Split(rest, '|')) {
        part_->bars.emplace_back();
        for (const std::string& chord : SplitAtSpaces(bar)) part_->bars.back().emplace_back(chord);
      }
    } else if (words[0] == "play") {
      for (const std::string& name : SplitAtSpaces(rest)) Play(parts_.at(name));
    } else {
      std::erase_if(part_->voices, [&](const auto& voice) { return voice.first == words[0]; });
      part_->voices.emplace_back(words[0], rest);
    }
  }

 private:
  struct Place {
    double start, length;
    const Chord* chord;
  };

  void Play(const Part& part) {
    starts_ = {score_.length};
    for (size_t bar = 0; bar < part.bars.size(); ++bar) {
      const double done = double(bar) / double(part.bars.size());
      starts_.push_back(starts_.back() + beats_ * 60 / std::lerp(part.fast, part.slow, done));
    }
    for (const auto& [name, notes] : part.voices) {
      player_ = Player(name);
      const size_t first = score_.notes.size();
      try {
        Voice(part, notes);
      } catch (const std::runtime_error& fault) {
        Wrong(name + ": " + fault.what());
      }
      Breathe(first);
    }
    score_.length = starts_.back();
  }

  size_t Player(const std::string& name) {
    const std::string kind = name.substr(0, name.find_first_of("0123456789"));
    const auto instrument = std::ranges::find(kInstruments, kind, &Score::Instrument::name);
    if (instrument == std::end(kInstruments)) Wrong("no instrument \"" + name + "\"");
    const auto player = std::ranges::find(score_.players, kind, &Score::Instrument::name);
    if (player != score_.players.end()) return size_t(player - score_.players.begin());
    if (score_.players.size() == kMostPlayers) Wrong("no chair is left for \"" + name + "\"");
    score_.players.push_back(*instrument);
    return score_.players.size() - 1;
  }

  // What is shorter than the part begins again.
  void Voice(const Part& part, const std::string& notes) {
    const Words bars = Split(notes, '|');
    if (bars.empty() || part.bars.size() % bars.size() != 0)
      Wrong(std::to_string(bars.size()) + " bars in a part of " + std::to_string(part.bars.size()));
    loudness_ = kLoudness.at("mp");
    held_.clear();
    for (size_t bar = 0; bar < part.bars.size(); ++bar) {
      const Words words = SplitAtSpaces(bars[bar % bars.size()]);
      const auto cells = size_t(std::ranges::count_if(words, std::not_fn(IsSign)));
      const auto& chords = part.bars[bar];
      const double length = (starts_[bar + 1] - starts_[bar]) / double(cells);
      size_t cell = 0;
      for (const std::string& word : words) {
        const double now = starts_[bar] + length * double(cell);
        if (IsSign(word))
          Sign(word, now);
        else
          Cell(word, {now, length, &chords.at(cell++ * chords.size() / cells)});
      }
    }
  }

  // Takes no time.
  static bool IsSign(const std::string& word) {
    return word[0] == '@' || word == "<" || word == ">" || kLoudness.count(word) > 0;
  }

  void Sign(const std::string& word, double now) {
    if (word[0] == '@') {
      lowest_ = Key(word.substr(1));
    } else if (word == "<" || word == ">") {
      swells_from_ = now;
    } else {
      const int more = kLoudness.at(word) - loudness_;
      const double from = std::exchange(swells_from_, kNever);
      for (Score::Note& note : score_.notes)
        if (note.player == player_ && note.start >= from && note.start < now)
          note.velocity += int(more * (note.start - from) / (now - from));
      loudness_ += more;
    }
  }

  void Cell(const std::string& cell, Place place) {
    const Words notes = Split(cell, ',');
    place.length /= double(notes.size());
    for (const std::string& note : notes) {
      if (note != "-") Strike(note, place);
      for (const size_t held : held_) score_.notes[held].length += place.length;
      place.start += place.length;
    }
  }

  void Strike(const std::string& note, const Place& place) {
    const std::vector<size_t> before = std::exchange(held_, {});
    if (note == ".") return;
    const Score::Instrument& player = score_.players[player_];
    if (player.drum) return Add(player.program, place.start);
    if (!std::isdigit(note[0])) {
      for (const std::string& name : Split(note, '+')) Add(Key(name), place.start);
      return;
    }
    for (const char number : note) {
      const int key = place.chord->Find(number - '0', lowest_);
      // In a chord that goes over into the next, what they share is held.
      const auto same = std::ranges::find_if(
          before, [&](const size_t one) { return score_.notes[one].key == key; });
      if (note.size() > 1 && !player.rings && same != before.end())
        held_.push_back(*same);
      else
        Add(key, place.start);
    }
  }

  void Add(int key, double start) {
    const Score::Instrument& player = score_.players[player_];
    if (!player.drum && (key < player.lowest || key > player.highest))
      Wrong("out of reach: " + std::to_string(key));
    held_.push_back(score_.notes.size());
    score_.notes.push_back({start, 0, player_, key, loudness_});
  }

  // As players do: louder on the beat, towards the middle of a phrase and on high notes.
  void Breathe(size_t first) {
    const auto begin = score_.notes.begin() + ptrdiff_t(first);
    if (begin == score_.notes.end()) return;
    const double middle = std::accumulate(begin, score_.notes.end(), 0.0,
                                          [](double sum, auto& note) { return sum + note.key; }) /
                          double(score_.notes.end() - begin);
    for (auto note = begin; note != score_.notes.end(); ++note) {
      const auto next = std::upper_bound(starts_.begin(), starts_.end() - 1, note->start + 0.001);
      const double bar = double(next - starts_.begin() - 1);
      const double beat = beats_ * (note->start - *(next - 1)) / (*next - *(next - 1));
      const bool off_beat = std::abs(beat - std::round(beat)) > 0.01;
      const double phrase = (std::fmod(bar, 4) + beat / beats_) / 4;
      double more = beat < 0.01 ? 5 : off_beat ? -4 : 0;
      more += 8 * std::sin(std::numbers::pi * phrase) - 4;
      more += std::clamp((note->key - middle) * 0.5, -6.0, 6.0) + chance_(dice_);
      note->velocity = std::clamp(note->velocity + int(more), 12, 120);
      note->start = std::max(note->start + chance_(dice_) * 0.003, 0.0);  // nobody is a clock
    }
  }

  Score& score_;
  std::map<std::string, Part> parts_{{"", Part()}};
  Part* part_ = &parts_[""];
  double beats_ = 4;
  std::vector<double> starts_;  // of the bars, and the end
  // Of the voice that is being read.
  size_t player_ = 0;
  int lowest_ = 48, loudness_ = 0;
  std::vector<size_t> held_;     // notes
  double swells_from_ = kNever;  // until the next sign
  std::minstd_rand dice_;
  std::uniform_real_distribution<double> chance_{-3, 3};
};

}  // namespace

Score::Score(const std::string& text) {
  Reader reader(*this);
  std::string line;  // with those that go on with it
  const auto read = [&] {
    if (SplitAtSpaces(line).empty()) return;
    try {
      reader.Line(line);
    } catch (const std::exception& fault) {
      Wrong("\"" + line.substr(0, 40) + "\": " + fault.what());
    }
  };
  for (std::string next : Split(text, '\n')) {
    if (next.starts_with('#')) continue;
    if (!next.starts_with(' ')) read(), line.clear();
    line += next;
  }
  read();
  if (notes.empty()) Wrong("it plays nothing");
  std::ranges::stable_sort(notes, {}, &Note::start);
}

}  // namespace platform::window

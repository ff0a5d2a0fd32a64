#include "platform/window/speech.h"

#include <algorithm>
#include <array>
#include <cctype>
#include <cmath>
#include <cstring>

namespace platform::window::noises {
namespace {

// The flow of air through the cords: it rises softly and shuts at once.
double Cords(double turn) {
  constexpr double kOpens = 0.42, kShut = 0.6;
  if (turn < kOpens) return 0.4 * std::sin(kTurn / 2 * turn / kOpens);
  if (turn < kShut) return -std::sin(kTurn / 2 / 2 * (turn - kOpens) / (kShut - kOpens));
  return 0;
}

// A hollow of the mouth that rings at one pitch.
struct Hollow {
  double low = 0, band = 0;
  double operator()(double in, double pitch, double width) {
    const double step = std::min(0.9, kTurn * pitch / kRate);
    low += step * band;
    band += step * (in - low - width / pitch * band);
    return width / pitch * band;
  }
  double Below(double pitch, double width) const { return width / pitch * low; }
};

}  // namespace

Speech::Sound Speech::Of(char letter) {
  switch (letter) {
    // Vowels, each as another one than it is written.
    case 'a':
      return {{570, 860, 2400}, 1, 0.02, 0.11};
    case 'e':
      return {{650, 1150, 2450}, 1, 0.02, 0.1};
    case 'i':
    case 'y':
      return {{500, 1600, 2500}, 1, 0.02, 0.09};
    case 'o':
      return {{420, 1900, 2550}, 1, 0.02, 0.11};
    case 'u':
      return {{340, 900, 2300}, 1, 0.02, 0.1};
    // Through the nose.
    case 'm':
    case 'n':
    case 'g':
      return {{260, 1100, 2200}, 0.4, 0, 0.07};
    // Gliding by.
    case 'l':
    case 'r':
    case 'w':
    case 'j':
    case 'v':
    case 'd':
      return {{360, 1050, 2350}, 0.5, 0.01, 0.06};
    case 's':
    case 'f':
    case 'h':
    case 'c':
    case 'x':
    case 'z':
      return {{480, 1700, 2900}, 0.05, 0.14, 0.07};
    default:  // the lips shut
      return {{300, 1000, 2300}, 0.03, 0.02, 0.055};
  }
}

Speech::Speech(const Person& person, const std::string& words, double within) : person_(person) {
  const auto open = [](char letter) { return letter && std::strchr("aeiouy", letter); };
  size_t phrase = 0;  // where it began
  char last = 0;      // 0 between two words
  for (const char written : words) {
    const auto byte = static_cast<unsigned char>(written);
    if (byte >= 0xc0) continue;  // the first half of a letter that is not Latin
    const char letter = char(byte >= 0x80 ? "aneloristum"[byte % 11] : std::tolower(byte));
    if (std::isalpha(static_cast<unsigned char>(letter))) {
      // Two vowels are one long one, and so are two equal consonants.
      if (last && (letter == last || (open(letter) && open(last))))
        sounds_.back().seconds *= 1.25;
      else
        sounds_.push_back(Of(letter));
      last = letter;
    } else if (letter != '\'') {
      const bool stops = letter && std::strchr(".!?;:", letter) && phrase < sounds_.size();
      if (stops) EndPhrase(phrase, letter);
      if (stops) phrase = sounds_.size();
      last = 0;
    }
  }
  if (phrase < sounds_.size()) EndPhrase(phrase, '.');
  const double speed = within > 0 ? std::clamp(Length() / within, 0.8, 1.7) : person.speed;
  for (Sound& sound : sounds_) sound.seconds /= speed;
}

// It sinks to its end, rises at a question, and begins high when somebody calls out.
void Speech::EndPhrase(size_t first, char stop) {
  const double count = double(sounds_.size() - first);
  for (size_t i = first; i < sounds_.size(); ++i) {
    const double done = double(i - first) / count, rest = count - double(i - first);
    double pitch = 1.1 - 0.22 * done + 0.08 * std::sin(double(i) * 1.9);
    if (stop == '?' && rest <= 6) pitch = 1 + 0.45 * (1 - rest / 7);
    if (stop == '!') pitch = 1.35 - 0.4 * done, sounds_[i].voice *= 1.25;
    if (rest <= 3) sounds_[i].seconds *= 1.35;
    sounds_[i].pitch = 1 + (pitch - 1) * person_.melody;
  }
  const Sound& last = sounds_.back();
  const bool comma = stop == ';' || stop == ':';
  sounds_.push_back({{last.formants[0], last.formants[1], last.formants[2]},
                     0,
                     0,
                     comma ? 0.16 : 0.32,
                     last.pitch});
}

double Speech::Length() const {
  double length = 0.1;
  for (const Sound& sound : sounds_) length += sound.seconds;
  return length;
}

Wave Speech::Say(Dice& dice) const {
  const Sound first = {{450, 1300, 2400}, 0, 0, 0, 1};
  return [person = person_, sounds = sounds_, at = size_t(0), left = 0.0, now = first, turn = 0.0,
          shake = 0.0, soft = 0.0, far = 0.0, hollows = std::array<Hollow, 5>(),
          dice = Dice(dice())]() mutable {
    while (left <= 0 && at < sounds.size()) left += sounds[at++].seconds * kRate;
    --left;
    const Sound& next = at > 0 ? sounds[at - 1] : now;
    // The mouth takes its time.
    constexpr double kMoves = 1 / (0.018 * kRate);
    for (int i = 0; i < 3; ++i)
      now.formants[i] += kMoves * (next.formants[i] * person.size - now.formants[i]);
    const double over = left <= 0 && at >= sounds.size() ? 0 : 1;
    now.voice += kMoves * (over * next.voice - now.voice);
    now.breath += kMoves * (over * next.breath - now.breath);
    now.pitch += kMoves / 3 * (next.pitch - now.pitch);

    const double noise = std::uniform_real_distribution<double>(-1, 1)(dice);
    shake += 0.002 * (noise - shake);
    turn += person.pitch * now.pitch * (1 + 0.5 * shake * person.melody) / kRate;
    turn -= std::floor(turn);
    const double air = now.voice * (Cords(turn) + 0.04 * noise) + now.breath * noise;
    soft += 0.6 * (air - soft);
    hollows[0](soft, now.formants[0], 90);
    const double near = 2 * hollows[0].Below(now.formants[0], 90) -
                        1.4 * hollows[1](soft, now.formants[1], 120) +
                        1.2 * hollows[2](soft, now.formants[2], 190) -
                        1.2 * hollows[3](soft, 3500 * person.size, 300) +
                        0.8 * hollows[4](now.breath * noise, 6000, 3000);  // between the teeth
    return far += 0.45 * (near - far);
  };
}

}  // namespace platform::window::noises

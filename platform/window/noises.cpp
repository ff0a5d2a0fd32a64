#include "platform/window/noises.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <complex>
#include <map>
#include <vector>

namespace platform::window::noises {
namespace {

double Between(Dice& dice, double low, double high) {
  return std::uniform_real_distribution<double>(low, high)(dice);
}
double White(Dice& dice) { return Between(dice, -1, 1); }
double Sine(double turn) { return std::sin(kTurn * turn); }

// Struck: a thing rings in its modes, the higher ones shorter.

struct Mode {
  double pitch, share;  // of the lowest one
};
struct Material {
  double dull;   // how much sooner the higher modes die away
  double crack;  // how much of the blow itself is heard
  std::vector<Mode> modes;
};

const std::map<std::string, Material> kMaterials = {
    {"wood", {0.7, 0.25, {{1, 1}, {1.58, 0.3}, {2.76, 0.5}, {4.1, 0.2}, {5.4, 0.2}}}},
    {"box", {0.8, 0.5, {{1, 1}, {1.47, 0.8}, {2.09, 0.6}, {2.56, 0.5}, {3.9, 0.35}, {5.2, 0.25}}}},
    {"stone", {0.7, 0.9, {{1, 1}, {1.41, 0.8}, {2.17, 0.7}, {2.93, 0.5}, {3.8, 0.4}, {5.1, 0.3}}}},
    {"clay", {0.35, 0.3, {{1, 1}, {1.83, 0.7}, {2.95, 0.5}, {4.4, 0.3}, {6.1, 0.15}}}},
    {"glass", {0.4, 0.1, {{1, 1}, {1.004, 0.4}, {2.32, 0.6}, {4.25, 0.35}, {6.63, 0.2}}}},
    {"metal",
     {0.2, 0.15, {{1, 0.6}, {1.53, 0.3}, {2.76, 1}, {2.77, 0.4}, {5.4, 0.7}, {8.93, 0.4}}}},
    {"bell",
     {0.3,
      0.05,
      {{0.5, 0.7},
       {1, 0.7},
       {1.002, 0.3},
       {1.19, 0.7},
       {1.5, 0.3},
       {2, 1},
       {2.51, 0.3},
       {3, 0.3},
       {4.1, 0.2},
       {5.4, 0.1}}}},
    {"beep", {0, 0, {{1, 1}}}},
    {"drum", {0.5, 0.4, {{1, 1}, {1.59, 0.7}, {2.14, 0.5}, {2.3, 0.4}, {2.65, 0.3}, {2.92, 0.2}}}},
};

class Body {
 public:
  Body(const Material& material, double pitch, double rings, Dice& dice) {
    double whole = 0;
    for (const Mode& mode : material.modes) {
      const double high = pitch * mode.pitch * Between(dice, 0.996, 1.004);
      if (high > 0.45 * kRate) continue;
      const double seconds = rings / (1 + material.dull * std::max(0.0, mode.pitch - 1));
      const double share = mode.share * Between(dice, 0.6, 1.2);  // where it is hit
      modes_.push_back(
          {0, std::polar(std::pow(0.001, 1 / (seconds * kRate)), kTurn * high / kRate), share});
      whole += share;
    }
    for (Ringing& mode : modes_) mode.share /= whole;
  }
  void Hit(double strength) {
    for (Ringing& mode : modes_) mode.now += strength * mode.share;
  }
  double operator()() {
    double sum = 0;
    for (Ringing& mode : modes_) {
      const double real = mode.now.real() * mode.step.real() - mode.now.imag() * mode.step.imag();
      const double imag = mode.now.real() * mode.step.imag() + mode.now.imag() * mode.step.real();
      mode.now = {real + 1e-20, imag};  // never as small as what processors are slow with
      sum += imag;
    }
    return sum;
  }

 private:
  struct Ringing {
    std::complex<double> now, step;
    double share;
  };
  std::vector<Ringing> modes_;
};

// Lets pass what lies around a pitch.
class Band {
 public:
  explicit Band(double width) : width_(width) {}
  double operator()(double in, double pitch) {
    const double step = std::min(1.0, kTurn * pitch / kRate);
    low_ += step * band_;
    band_ += step * (in - low_ - width_ * band_);
    return width_ * band_;
  }

 private:
  double width_, low_ = 0, band_ = 0;
};

// Wanders between 0 and 1 and takes about so many seconds from one place to the next.
class Drift {
 public:
  explicit Drift(double seconds) : seconds_(seconds) {}
  double operator()(Dice& dice) {
    if (at_ >= 1) {
      from_ = to_;
      to_ = Between(dice, 0, 1);
      step_ = 1 / (kRate * seconds_ * Between(dice, 0.5, 1.5));
      at_ = 0;
    }
    at_ += step_;
    return from_ + (to_ - from_) * at_ * at_ * (3 - 2 * at_);
  }

 private:
  double seconds_, from_ = 0.5, to_ = 0.5, at_ = 1, step_ = 0;
};

Wave Struck(const Material& material, double pitch, double rings, Dice& dice) {
  Body body(material, pitch, rings, dice);
  body.Hit(2);
  return [=, blow = Band(0.8), crack = 4 * material.crack, noise = Dice(dice())]() mutable {
    crack *= 1 - 250 / kRate;
    return body() + blow(crack * White(noise), 3 * pitch);
  };
}

// Rubbed and crumbled: many small blows, by chance.

struct Crumbs {
  double many;    // in a second
  double rings;   // seconds, each
  double gusts;   // seconds from one bunch to the next
  double uneven;  // a few are much louder than the others
  const char* material;
};
const std::map<std::string, Crumbs> kCrumbs = {
    {"paper", {1500, 0.002, 0.05, 4, "clay"}},  {"cloth", {3500, 0.003, 0.12, 1, "wood"}},
    {"snow", {500, 0.008, 0.06, 4, "stone"}},   {"rubble", {45, 0.09, 0.15, 4, "stone"}},
    {"scrape", {900, 0.012, 0.08, 2, "stone"}}, {"grind", {700, 0.03, 0.05, 1, "metal"}},
    {"jingle", {22, 0.25, 0.15, 2, "metal"}},   {"shards", {28, 0.2, 0.3, 3, "glass"}},
    {"shimmer", {16, 0.9, 0.3, 1, "bell"}},     {"crackle", {14, 0.006, 0.5, 7, "wood"}},
};

Wave Crumbled(const Crumbs& kind, double pitch, Dice& dice) {
  std::vector<Body> bodies;
  for (const double higher : {0.6, 0.8, 1.0, 1.25, 1.5, 2.0})
    bodies.emplace_back(kMaterials.at(kind.material), pitch * higher * Between(dice, 0.95, 1.05),
                        kind.rings, dice);
  // About as loud whatever it is: fewer or unlike blows leave it more silent.
  const double loud = 0.8 * std::sqrt((1 + 2 * kind.uneven) / (1 + kind.many * kind.rings * 0.1));
  const double soft = 1 - std::exp(-1.5 * kTurn * pitch / kRate);  // nothing here is hard
  return [=, gusts = Drift(kind.gusts), until = 0.0, heard = 0.0, dice = Dice(dice())]() mutable {
    until -= kind.many * 2 * gusts(dice) / kRate;
    if (until <= 0) {
      until = Between(dice, 0.1, 1.9);
      const double strength = std::pow(Between(dice, 0.35, 1), kind.uneven);
      bodies[dice() % bodies.size()].Hit(dice() % 2 ? strength : -strength);
    }
    double sum = 0;
    for (Body& body : bodies) sum += body();
    return loud * (heard += soft * (sum - heard));
  };
}

// Sticks and slips, so many times a second, and each time the boards ring.
Wave Creak(double pitch, double seconds, Dice& dice) {
  const double whole = std::max(seconds, 0.1) * kRate;
  return [=, board = Body(kMaterials.at("box"), Between(dice, 380, 460), 0.035, dice),
          pull = Drift(0.25), passed = 0.0, until = 0.0, dice = Dice(dice())]() mutable {
    const double arch = Sine(std::fmod(passed++ / whole, 1.0) / 2);
    const double force = pull(dice);
    if (--until <= 0) {
      until = kRate / (pitch * std::exp2(2.5 * arch * force - 1)) * Between(dice, 0.93, 1.07);
      board.Hit(0.6 + 0.9 * force);
    }
    return board();
  };
}

// A wheel with teeth.
Wave Ratchet(double pitch, double, Dice& dice) {
  return [body = Body(kMaterials.at("metal"), pitch, 0.04, dice), until = 0.0,
          dice = Dice(dice())]() mutable {
    if (--until <= 0) {
      until = kRate / 13 * Between(dice, 0.9, 1.1);
      body.Hit(Between(dice, 1.2, 2));
    }
    return body();
  };
}

// Water. A drop shuts in a bubble, whose tone rises while it dies away.

struct Bubble {
  double pitch = 0, loud = 0, dies = 0, turn = 0;
  Bubble() = default;
  Bubble(double pitch, double loud)
      : pitch(pitch), loud(loud), dies((0.043 * pitch + 0.0014 * std::pow(pitch, 1.5)) / kRate) {}
  double operator()() {
    if (loud < 1e-4) return 0;
    turn += pitch / kRate;
    pitch *= 1 + 0.12 * dies;
    loud *= 1 - dies;
    return loud * Sine(turn);
  }
};

Wave Drip(double pitch, double, Dice& dice) {
  return [first = Bubble(pitch, 0.9), second = Bubble(1.7 * pitch, 0.5),
          later = kRate * Between(dice, 0.03, 0.09)]() mutable {
    return first() + (--later < 0 ? second() : 0);
  };
}

Wave Stream(double pitch, double, Dice& dice) {
  return [=, bubbles = std::array<Bubble, 12>(), next = size_t(0), gusts = Drift(0.3),
          splash = Band(1.2), dice = Dice(dice())]() mutable {
    const double gust = 0.4 + 0.6 * gusts(dice);
    if (Between(dice, 0, 1) < 90 * gust / kRate)
      bubbles[next++ % bubbles.size()] =
          Bubble(pitch * std::exp(Between(dice, -0.8, 0.8)), Between(dice, 0.05, 0.4));
    double sum = 0;
    for (Bubble& bubble : bubbles) sum += bubble();
    return sum + 0.35 * gust * splash(White(dice), 2.5 * pitch);
  };
}

// Waves come, break and run out over the shore.
Wave Sea(double pitch, double, Dice& dice) {
  return [=, wave = 0.4, step = 1 / (8 * kRate), deep = Band(1.4), foam = Band(1.4),
          dice = Dice(dice())]() mutable {
    wave += step;
    if (wave >= 1) wave = 0, step = 1 / (Between(dice, 6, 11) * kRate);
    const double height = wave < 0.35 ? std::pow(wave / 0.35, 2) : std::exp(-(wave - 0.35) * 5);
    const double noise = White(dice);
    return (0.5 + 0.8 * height) * deep(noise, 0.3 * pitch) +
           1.1 * height * foam(noise, pitch * (0.7 + height));
  };
}

// Air.

Wave Wind(double pitch, double, Dice& dice) {
  return [=, blows = Drift(2.2), flutters = Drift(0.25), wide = Band(0.5), narrow = Band(0.06),
          dice = Dice(dice())]() mutable {
    const double force = 0.85 * blows(dice) + 0.15 * flutters(dice);
    const double noise = White(dice);
    return (0.25 + 0.75 * force) * 2 *
           (wide(noise, pitch * (0.6 + 0.8 * force)) +
            2 * force * narrow(noise, pitch * (1.5 + 0.9 * force)));
  };
}

Wave Hiss(double pitch, double, Dice& dice) {
  return [=, band = Band(1), flutters = Drift(0.03), dice = Dice(dice())]() mutable {
    return (0.7 + 0.6 * flutters(dice)) * band(White(dice), pitch);
  };
}

// Flames: a flutter of warm air. They crackle with "crackle".
Wave Flames(double pitch, double, Dice& dice) {
  return [=, band = Band(1.2), flutters = Drift(0.09), gusts = Drift(0.8),
          dice = Dice(dice())]() mutable {
    return 3 * (0.2 + flutters(dice) * gusts(dice)) * band(White(dice), pitch);
  };
}

// Engines and animals.

Wave Hum(double pitch, double, Dice& dice) {
  return [=, turn = 0.0, load = Drift(0.7), dice = Dice(dice())]() mutable {
    const double strength = load(dice);
    turn += pitch * (1 + 0.01 * strength) / kRate;
    double sum = 0;
    for (int over = 1; over <= 6; ++over)
      sum += Sine(over * turn) * (over % 2 ? 0.5 : 0.25 + 0.2 * strength) / over;
    return sum;
  };
}

Wave Crickets(double pitch, double, Dice& dice) {
  struct Cricket {
    double pitch, loud, chirps, turn, at;
  };
  std::vector<Cricket> all;
  for (const double loud : {1.0, 0.5, 0.3, 0.2})
    all.push_back(
        {pitch * Between(dice, 0.9, 1.1), loud, Between(dice, 0.5, 0.9), 0, Between(dice, 0, 1)});
  return [=]() mutable {
    double sum = 0;
    for (Cricket& one : all) {
      one.turn += one.pitch / kRate;
      one.at = std::fmod(one.at + 1 / (one.chirps * kRate), 1.0);
      const double pulse = one.at * one.chirps * 32;  // three to a chirp
      const double swell = pulse < 3 ? std::abs(Sine(pulse / 2)) : 0;
      sum += one.loud * swell * swell * Sine(one.turn);
    }
    return 0.6 * sum;
  };
}

// A call of a few whistles, each time another one.
Wave Bird(double pitch, double, Dice& dice) {
  return [=, turn = 0.0, at = 1.0, left = 2 + dice() % 4, from = 0.0, to = 0.0, step = 0.0,
          dice = Dice(dice())]() mutable {
    if (at >= 1 && left > 0) {
      --left, at = 0, step = 1 / (kRate * Between(dice, 0.07, 0.2));
      from = pitch * Between(dice, 0.8, 1.3), to = pitch * Between(dice, 0.8, 1.3);
    }
    if (at >= 1) return 0.0;
    at += step;
    turn += (from + (to - from) * at) / kRate;
    return Sine(std::min(at, 1.0) / 2) * Sine(turn);
  };
}

const std::map<std::string, Noise> kOthers = {
    {"creak", {Creak, true}},       {"ratchet", {Ratchet, true}}, {"drip", {Drip, false}},
    {"stream", {Stream, true}},     {"sea", {Sea, true}},         {"wind", {Wind, true}},
    {"hiss", {Hiss, true}},         {"flames", {Flames, true}},   {"hum", {Hum, true}},
    {"crickets", {Crickets, true}}, {"bird", {Bird, false}},
};

class Echo {
 public:
  Echo(size_t samples, double back) : line_(std::max<size_t>(samples, 1)), back_(back) {}
  double operator()(double in) {
    double& place = line_[at_];
    at_ = (at_ + 1) % line_.size();
    const double out = place;
    dull_ += 0.6 * (out - dull_);
    place = in + back_ * dull_;
    return out;
  }

 private:
  std::vector<double> line_;
  double back_, dull_ = 0;
  size_t at_ = 0;
};

}  // namespace

std::optional<Noise> Find(const std::string& kind) {
  if (const auto material = kMaterials.find(kind); material != kMaterials.end())
    return Noise{[&material = material->second](double pitch, double length, Dice& dice) {
      return Struck(material, pitch, length, dice);
    }};
  if (const auto crumbs = kCrumbs.find(kind); crumbs != kCrumbs.end())
    return Noise{[&crumbs = crumbs->second](double pitch, double, Dice& dice) {
                   return Crumbled(crumbs, pitch, dice);
                 },
                 true};
  const auto other = kOthers.find(kind);
  return other == kOthers.end() ? std::nullopt : std::optional(other->second);
}

std::function<double(double)> Room(double rings, double share) {
  std::vector<Echo> walls;
  for (const double metres : {9.1, 11.3, 13.1, 15.7, 17.3, 20.9}) {
    const double seconds = metres / 340 * std::clamp(rings, 0.3, 1.6);
    walls.emplace_back(size_t(seconds * kRate), std::pow(0.001, seconds / rings));
  }
  return [=](double dry) mutable {
    double sum = 0, sign = 1;
    for (Echo& wall : walls) sum += (sign = -sign) * wall(dry);
    return dry + share * sum;
  };
}

}  // namespace platform::window::noises

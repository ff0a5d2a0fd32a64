/*
 * Turns a textual description into samples, piece by piece. The constructor reads the parts and
 * works out where the whole ends; Next() then starts the parts that fall due, adds what sounds to
 * a fresh piece, sends the sum through the room and limits it. The position now_ ties the calls
 * together: at 0 a new pass begins with a newly drawn pitch, and the empty piece at the end sets
 * it back to 0.
 */
#include "platform/window/imitation.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <sstream>

#include "platform/window/speech.h"

namespace platform::window {
namespace {

constexpr double kLongest = 60, kSoonest = 0.05;  // seconds
constexpr std::int64_t kNever = std::numeric_limits<std::int64_t>::max();
constexpr float kLoudest = 0.5f;  // leaves room for others; louder blows are only fuller

std::int64_t Samples(double seconds) { return std::int64_t(seconds * noises::kRate); }

double Between(noises::Dice& dice, double low, double high) {
  return std::uniform_real_distribution<double>(low, high)(dice);
}

}  // namespace

Imitation::Imitation(const std::string& description) {
  std::istringstream parts(description);
  for (std::string part; std::getline(parts, part, ',');) Read(part);
  std::int64_t last = 0;
  for (const Part& part : parts_) {
    // A part that repeats, or one without a length, makes the whole endless.
    const bool ends = part.every == 0 && part.length > 0;
    last = std::max(last, ends ? Samples(part.start + part.length) : kNever);
  }
  // With no part read, last stays 0 and Next() gives an empty piece at once, even if a room was
  // named.
  end_ = last == kNever || last == 0 ? last : last + Samples(rings_);
}

// What cannot be read is not heard.
void Imitation::Read(const std::string& text) {
  std::istringstream words(text);
  std::string kind;
  words >> kind;
  if (kind == "room") {
    double share = 0;
    if (words >> rings_ >> share && rings_ > 0 && rings_ < 10) room_ = noises::Room(rings_, share);
    return;
  }
  Part part;
  if (kind == "say") {
    noises::Person person;
    words >> person.pitch >> person.size >> person.melody >> person.speed >> part.volume >>
        part.start >> part.length;
    std::string line;
    std::getline(words, line);
    const noises::Speech speech(person, line, part.length);
    part.pitch = person.pitch;
    // Cut to fit the check below: words that start at 50 s get at most 10 s.
    part.length = std::min(speech.Length(), kLongest - part.start);
    part.noise.make = [speech](double, double, noises::Dice& dice) { return speech.Say(dice); };
  } else {
    if (kind == "every" || kind == "about") {
      part.stray = kind == "about" ? 0.7 : 0;
      words >> part.every >> kind;
      // Keeps the loop in Next() short: at 0.05 s and the strongest stray the wait is still 0.05 *
      // 0.3 = 0.015 s.
      if (part.every < kSoonest) return;
    }
    words >> part.pitch >> part.start >> part.length >> part.volume;
    const auto noise = noises::Find(kind);
    if (!noise) return;
    part.noise = *noise;
  }
  const bool endless = part.length == 0 && part.noise.swells && part.every == 0;
  if (!words || part.pitch <= 0 || part.start < 0 || !(part.length > 0 || endless) ||
      part.start + part.length > kLongest)
    return;
  parts_.push_back(std::move(part));
}

std::vector<float> Imitation::Next() {
  constexpr std::int64_t kPiece = 1024;
  if (now_ == 0) Begin();
  std::vector<float> samples(size_t(std::min(kPiece, end_ - now_)));
  const std::int64_t end = now_ + std::int64_t(samples.size());
  for (Part& part : parts_)
    while (part.next < end) Start(part);
  for (Sounding& one : sounding_) Add(one, samples);
  std::erase_if(sounding_, [&](const Sounding& one) { return one.to <= end; });
  for (float& sample : samples) {
    if (room_) sample = float(room_(sample));
    // Quiet samples pass almost unchanged and loud ones bend towards 0.5: a sum of 1 becomes 0.5 *
    // tanh(2), about 0.48.
    sample = kLoudest * std::tanh(sample / kLoudest);
  }
  // Moved on last, since Add() reckons from the start of the piece.
  now_ = samples.empty() ? 0 : end;
  return samples;
}

double Imitation::Length() const {
  return end_ == kNever ? std::numeric_limits<double>::infinity() : double(end_) / noises::kRate;
}

void Imitation::Begin() {
  higher_ = Between(dice_, 0.97, 1.03);
  for (Part& part : parts_) part.next = Samples(part.start);
}

void Imitation::Start(Part& part) {
  // Parts that come irregularly draw a new pitch each time. The others share that of the pass, so
  // their intervals stay in tune.
  const double pitch = part.pitch * (part.stray > 0 ? Between(dice_, 0.9, 1.1) : higher_);
  const double louder = part.length > 0 ? Between(dice_, 0.85, 1.1) : 1;
  sounding_.push_back({.wave = part.noise.make(pitch, part.length, dice_),
                       .swells = part.noise.swells,
                       .volume = part.volume * louder,
                       .from = part.next,
                       .to = part.length > 0 ? part.next + Samples(part.length) : kNever});
  const double wait = part.every * (1 + part.stray * Between(dice_, -1, 1));
  // Counted from the planned start, so that the rhythm does not depend on where pieces end.
  part.next = wait > 0 ? part.next + Samples(wait) : kNever;
}

// What swells is soft at both ends. The rest is a blow, which neither cracks nor breaks off.
void Imitation::Add(Sounding& one, std::vector<float>& samples) {
  constexpr double kAtOnce = 0.0005 * noises::kRate, kSoftly = 0.004 * noises::kRate;
  const std::int64_t end = std::min(one.to, now_ + std::int64_t(samples.size()));
  const double whole = double(one.to - one.from);
  // A swelling sound of 2 s rises for 0.24 s and falls for 1 s. An endless one rises for 0.5 s and
  // does not reach its fall.
  const double comes = one.swells ? std::min(0.12 * whole, 0.5 * noises::kRate) : kAtOnce;
  const double goes = one.swells ? std::min(0.5 * whole, 1.5 * noises::kRate) : kSoftly;
  for (std::int64_t i = std::max(one.from, now_); i < end; ++i) {
    const double loud =
        std::min({1.0, double(i - one.from + 1) / comes, double(one.to - i) / goes});
    samples[size_t(i - now_)] += float(loud * one.volume * one.wave());
  }
}

}  // namespace platform::window

#include "platform/window/orchestra.h"

#include <fluidsynth.h>

#include <cmath>
#include <future>
#include <numbers>

#include "platform/files.h"
#include "platform/owned.h"
#include "platform/window/score.h"

namespace platform::window {
namespace {

constexpr int kRate = Track::kRate;
constexpr size_t kLargestScore = 1 << 20;

// A copy of the game may bring its own instruments. The music was balanced with the second ones;
// the others are what a system usually has.
std::string Instruments() {
  const std::string system = "/usr/share/sounds/";
  for (const files::Path& font :
       {files::Asset("assets/shared/music/instruments", ".sf3"),
        files::Path(system + "sf3/FluidR3Mono_GM.sf3"), files::Path(system + "sf3/default-GM.sf3"),
        files::Path(system + "sf2/default-GM.sf2")})
    if (std::filesystem::exists(font)) return font;
  throw std::runtime_error("no instruments: install fluidr3mono-gm-soundfont");
}

class Orchestra {
 public:
  Orchestra(Score score, std::string font) : score_(std::move(score)), font_(std::move(font)) {}

  // Takes a moment, since the instruments are unpacked. Ends when nobody listens any more.
  void SitDown(const std::function<bool()>& wanted) {
    const auto set = [&](const char* name, double value) {
      if (fluid_settings_get_type(settings_.get(), name) == FLUID_INT_TYPE)
        fluid_settings_setint(settings_.get(), name, int(value));
      else
        fluid_settings_setnum(settings_.get(), name, value);
    };
    set("synth.sample-rate", kRate);
    set("synth.dynamic-sample-loading", 1);
    set("synth.lock-memory", 0);
    set("synth.chorus.active", 0);
    set("synth.reverb.room-size", 0.75);
    set("synth.reverb.damp", 0.35);
    set("synth.reverb.width", 0.9);
    set("synth.reverb.level", 0.6);
    set("synth.gain", 0.8 * score_.volume);
    synth_.reset(new_fluid_synth(settings_.get()));
    const int font = fluid_synth_sfload(synth_.get(), font_.c_str(), 0);
    for (size_t player = 0; player < score_.players.size(); ++player) {
      if (!wanted()) return;
      const Score::Instrument& one = score_.players[player];
      fluid_synth_program_select(synth_.get(), Channel(player), font, one.drum ? 128 : 0,
                                 one.drum ? 0 : one.program);
      fluid_synth_cc(synth_.get(), Channel(player), kVolume, one.volume);
      fluid_synth_cc(synth_.get(), Channel(player), kPan, one.seat);
      fluid_synth_cc(synth_.get(), Channel(player), kReverb, 64);
    }
    ready_ = true;
  }

  // The notes that still sound go on into the beginning.
  std::vector<float> Next() {
    constexpr int kBlock = 64, kPiece = 16 * kBlock;
    std::vector<float> samples;
    if (!ready_) return std::vector<float>(2 * kPiece);
    if (now_ >= score_.length) {
      now_ -= score_.length;
      for (Sounding& one : sounding_) one.end -= score_.length;
      next_ = 0;
      return samples;
    }
    Swell();
    samples.reserve(2 * kPiece);
    while (samples.size() < 2 * kPiece && now_ < score_.length) {
      End();
      for (; next_ < score_.notes.size() && score_.notes[next_].start <= now_; ++next_)
        Begin(score_.notes[next_]);
      samples.resize(samples.size() + 2 * kBlock);
      float* const to = &samples[samples.size() - 2 * kBlock];
      fluid_synth_write_float(synth_.get(), kBlock, to, 0, 2, to, 1, 2);
      now_ += double(kBlock) / kRate;
    }
    return samples;
  }

 private:
  static constexpr int kVolume = 7, kPan = 10, kExpression = 11, kReverb = 91, kDrums = 9;
  struct Sounding {
    double end;
    int channel, key;
  };

  int Channel(size_t player) const {
    if (score_.players[player].drum) return kDrums;
    return int(player) + (player >= kDrums);
  }

  // Whoever can hold a tone lets it come and go, each in waves of his own.
  void Swell() {
    const double waves = std::round(score_.length / 7) * 2 * std::numbers::pi / score_.length;
    for (size_t player = 0; player < score_.players.size(); ++player)
      if (!score_.players[player].rings)
        fluid_synth_cc(synth_.get(), Channel(player), kExpression,
                       int(115 + 12 * std::sin(waves * now_ + double(player))));
  }

  void Begin(const Score::Note& note) {
    constexpr double kRings = 1.2;
    const int channel = Channel(note.player);
    const bool rings = score_.players[note.player].rings;
    std::erase_if(sounding_, [&](const Sounding& one) {
      return one.channel == channel && one.key == note.key;
    });
    fluid_synth_noteon(synth_.get(), channel, note.key, note.velocity);
    sounding_.push_back(
        {note.start + std::max(note.length, rings ? kRings : 0), channel, note.key});
  }

  void End() {
    std::erase_if(sounding_, [&](const Sounding& one) {
      if (one.end > now_) return false;
      fluid_synth_noteoff(synth_.get(), one.channel, one.key);
      return true;
    });
  }

  const Score score_;
  const std::string font_;
  const Owned<fluid_settings_t, delete_fluid_settings> settings_{new_fluid_settings()};
  Owned<fluid_synth_t, delete_fluid_synth> synth_;
  std::atomic<bool> ready_ = false;
  double now_ = 0;
  size_t next_ = 0;  // note
  std::vector<Sounding> sounding_;
};

// Work that nobody waits for but the end of the program.
void Aside(Fn work) {
  static std::vector<std::future<void>> running;
  std::erase_if(running, [](const std::future<void>& one) {
    return one.wait_for(std::chrono::seconds(0)) == std::future_status::ready;
  });
  running.push_back(std::async(std::launch::async, std::move(work)));
}

}  // namespace

Track::Source Played(const std::string& score) {
  const std::string text = files::Read(files::Asset(score, ".score"), kLargestScore).value_or("");
  const auto orchestra = std::make_shared<Orchestra>(Score(text), Instruments());
  Aside([own = orchestra]() mutable {
    own->SitDown([&] { return own.use_count() > 1; });
    own.reset();
  });
  // To send it home takes a moment, too.
  const std::shared_ptr<Orchestra> heard(orchestra.get(), [own = orchestra](auto) mutable {
    Aside([last = std::move(own)]() mutable { last.reset(); });
  });
  return {kRate, 2, [heard] { return heard->Next(); }};
}

}  // namespace platform::window

// Plays the game and lists what was to be heard: each sound once, with its length. tools/sounds
// calls it.
#include "assets/shared/sounds.h"

#include <fstream>
#include <iomanip>
#include <limits>
#include <regex>

#include "assets/offer.h"
#include "assets/rules/hints.h"
#include "assets/shared/audio.h"
#include "assets/shared/chapters.h"
#include "assets/shared/interface/widgets.h"
#include "platform/play/play.h"
#include "platform/scene_tree.h"
#include "platform/speaker.h"
#include "platform/window/imitation.h"

using namespace platform;

namespace {

constexpr double kLoop = std::numeric_limits<double>::infinity();

// Keeps the length of all that the game would play. What is recorded already is not asked for.
class Listener : public sound::Speaker {
 public:
  std::string Hear(sound::Channel channel, Name file) {
    const std::string imitation = imitate_(channel, file);
    name_ = file;
    is_music_ = channel == sound::Music || imitation.starts_with("score ");
    const scene::Node* const film = scene::Find(interface::GetDialogVideoActive());
    const size_t track = file.find("mus_env/");
    if (is_music_ && track != file.npos)
      length_ = common::TrackLength(std::string(file.substr(track)));
    else if (film && (!is_music_ || file.find("films/") != file.npos))
      length_ = film->reel.length;
    else
      length_ = is_music_ ? kLoop : window::Imitation(imitation).Length();
    return imitation;
  }
  bool HasHeard(const std::string& piece) const {
    return std::ranges::any_of(
        lengths_, [&](const auto& one) { return one.first.find(piece) != piece.npos; });
  }
  void Tell(const std::string& path) const {
    std::ofstream list(path);
    list << std::fixed << std::setprecision(1);
    for (const auto& [name, length] : lengths_) {
      if (length == kRecorded)
        list << "recorded";
      else if (length == kLoop)
        list << "loop";
      else
        list << length;
      list << '\t' << name << '\n';
    }
  }

  bool Missing() const override { return false; }
  void Play(int /*sound*/, const std::filesystem::path& file, bool, double) override {
    lengths_[std::filesystem::relative(file, ASSETS "/..").replace_extension()] = kRecorded;
  }
  void Imitate(int /*sound*/, const std::string&, bool loop, double) override {
    const double length = loop && !is_music_ ? kLoop : length_;  // music begins again by itself
    // A click during a film is shorter than that.
    const auto [known, fresh] = lengths_.emplace(name_, length);
    if (!fresh) known->second = std::min(known->second, length);
  }
  void Volume(int, double) override {}
  void Pause(int, bool) override {}
  void Stop(int, double) override {}

 private:
  static constexpr double kRecorded = -1;
  const sound::Imitations imitate_ = SoundStandIns();
  std::map<std::string, double> lengths_;  // in seconds, by file
  std::string name_;                       // of the last one, with its own length
  double length_ = 0;
  bool is_music_ = false;
};

// Each place that waits for an item has an answer to a press without it.
void PressWithoutItems() {
  for (const auto& [event, hint] : common_impl::hint()) {
    const Fn press = scene::Get(hint.use_place).press;
    const bool is_film = event.starts_with("see_");  // all that follows would be as long
    if (press && !is_film) press();
  }
}

// What none of the scripts has met, as the sound of a puzzle that is lost, stands in the code.
void PlayTheRest(const Listener& listener) {
  const std::regex sound("\"((?:\\w+/)*aud_\\w*[a-z0-9])\"");
  for (const auto& file : std::filesystem::recursive_directory_iterator(ASSETS)) {
    if (file.path().extension() != ".cpp" && file.path().extension() != ".h") continue;
    std::ifstream code(file.path());
    for (std::string line; std::getline(code, line);)
      for (std::sregex_iterator found(line.begin(), line.end(), sound), end; found != end; ++found)
        if (const std::string name = (*found)[1]; !listener.HasHeard(name))
          sound::Play(name.ends_with("_env") ? sound::Env : sound::Sfx, "assets/audio/" + name);
  }
}

}  // namespace

// sounds LIST SCRIPT...
int main(int count, char** words) {
  Listener listener;
  sound::Connect(&listener);
  const Setup setup = {.assets = {ASSETS}};
  const Fn offer = [&] {
    OfferGame();
    sound::Use([&](sound::Channel channel, Name file) { return listener.Hear(channel, file); });
  };
  play::PlayFiles({words + 2, words + count}, setup, offer);
  for (const common::LevelRow& level : common::levels) {
    if (level.progress.empty()) continue;
    play::Player player(setup, offer);
    player.Do("begin " + level.name);
    player.Do("wait 60");  // until its film is over
    PressWithoutItems();
    PlayTheRest(listener);
  }
  listener.Tell(words[1]);
}

#include "assets/shared/sounds.h"

#include <sstream>

#include "platform/files.h"
#include "platform/platform.h"

using namespace platform;

namespace {

class Sounds {
 public:
  Sounds() {
    const files::Path file = files::Asset("assets/shared/sounds", ".yaml");
    if (file.empty()) return;
    const Value sounds = files::Yaml(file);
    for (const auto& [words, sound] : sounds.items()) {
      std::istringstream list(words);
      for (std::string word; std::getline(list >> std::ws, word, ',');) by_word_[word] = sound;
    }
  }

  std::string Find(const std::string& words) const {
    std::istringstream list(words);
    for (std::string word; std::getline(list, word, '_');)
      for (size_t length = word.size(); length > 1; --length)
        if (const auto sound = by_word_.find(word.substr(0, length)); sound != by_word_.end())
          return sound->second;
    return {};
  }

 private:
  std::map<std::string, std::string> by_word_;
};

std::string Imitation(sound::Channel channel, Name file) {
  const auto& sounds = modules::State<Sounds>();
  const std::string name(file.substr(file.rfind('/') + 1));
  const auto speaks_of = [&](std::initializer_list<const char*> words) {
    return std::ranges::any_of(words, [&](Name word) { return name.find(word) != name.npos; });
  };
  const auto tune = [&] {
    if (speaks_of({"theme"})) return sounds.Find("theme");
    const size_t number = name.find_first_of("0123456789");
    return sounds.Find("tune" + (number == name.npos ? "" : name.substr(number, 1)));
  };
  switch (channel) {
    case sound::Sfx: {
      const std::string found = sounds.Find(name);
      return found.empty() ? sounds.Find("click") : found;
    }
    case sound::Env:
      if (speaks_of({"theme"})) return tune();  // the credits have no other air
      if (speaks_of({"lake", "pond", "waterfall", "river", "deck"})) return sounds.Find("shore");
      if (speaks_of({"island", "mansion", "cemetery", "cave", "tower"}))
        return sounds.Find("outdoors");
      return sounds.Find("place");
    case sound::Music:
      return speaks_of({"vid_"}) ? sounds.Find("film") : tune();
    case sound::Voice:
      return sounds.Find("voice" + std::to_string(std::hash<std::string>()(name) % 4));
  }
  return {};
}

}  // namespace

sound::Imitations SoundStandIns() { return Imitation; }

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
    for (const auto& [pieces, sound] : sounds.items()) {
      if (sound.is_string()) Keep("", pieces, sound);
      if (!sound.is_object()) continue;
      for (const auto& [of_group, one] : sound.items()) Keep(pieces, of_group, one);
    }
  }

  // By the first word that has a piece written there, and the last one of its pieces.
  std::string Find(const std::string& name, const std::string& group = "") const {
    const auto pieces = groups_.find(group);
    if (pieces == groups_.end()) return {};
    std::istringstream words(name);
    for (std::string word; std::getline(words, word, '_');) {
      std::pair<size_t, size_t> best;  // its end, its length
      const std::string* found = nullptr;
      for (const auto& [piece, sound] : pieces->second) {
        const size_t at = piece.empty() ? word.npos : word.rfind(piece);
        if (at == word.npos || std::pair(at + piece.size(), piece.size()) <= best) continue;
        best = {at + piece.size(), piece.size()};
        found = &sound;
      }
      if (found) return *found;
    }
    const auto other = pieces->second.find("");
    return other == pieces->second.end() ? "" : other->second;
  }

 private:
  void Keep(const std::string& group, const std::string& pieces, const std::string& sound) {
    std::istringstream list(pieces + ",");
    for (std::string piece; std::getline(list >> std::ws, piece, ',');)
      groups_[group][piece] = sound;
  }

  std::map<std::string, std::map<std::string, std::string>> groups_;
};

// What is said in a line, or in all of them.
std::string Text(const std::string& line) {
  const std::string key = "str_" + line;
  if (strings::Has(key)) return strings::Get(key);
  std::string all;
  for (int i = 1; strings::Has(key + "_" + std::to_string(i)); ++i)
    all += strings::Get(key + "_" + std::to_string(i)) + " ";
  return all;
}

// A line is named after its text, a film almost: "see_hall_meeting" has those of "hall_meeting".
// Who has no text murmurs the name.
std::string Words(std::string name) {
  if (name.starts_with("aud_")) name.erase(0, 4);
  if (name.ends_with("_voc")) name.resize(name.size() - 4);
  std::string words = Text(name);
  for (size_t at = 0; words.empty() && (at = name.find('_', at)) != name.npos;)
    words = Text(name.substr(++at));
  if (words.empty()) words = name + "; " + name + ". " + name;
  std::ranges::replace(words, ',', ';');  // it would end this part of the sound
  std::ranges::replace(words, '_', ' ');
  return words;
}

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
      const std::string found = sounds.Find(name, "effects");
      return found.empty() ? sounds.Find(name, "otherwise") : found;
    }
    case sound::Env:
      if (speaks_of({"theme"})) return tune();  // the credits have no other air
      return sounds.Find(name, "places");
    case sound::Music:
      if (speaks_of({"ad_temp"})) return {};  // what plays already shows how loud it is
      return speaks_of({"vid_"}) ? sounds.Find("film") : tune();
    case sound::Voice: {
      std::string who = name;  // one word, so the last piece counts: rooms come first
      std::ranges::replace(who, '_', ' ');
      return sounds.Find(who, "voices") + " " + Words(name);
    }
  }
  return {};
}

}  // namespace

sound::Imitations SoundStandIns() { return Imitation; }

#include "assets/shared/sounds.h"

#include <algorithm>
#include <sstream>

#include "assets/rules/dialogues.h"
#include "platform/files.h"
#include "platform/film.h"
#include "platform/platform.h"

using namespace platform;

namespace {

class Sounds {
 public:
  Sounds() {
    const files::Path file = files::Asset("assets/shared/sounds", ".yaml");
    if (file.empty()) return;
    const Value sounds = files::Yaml(file);
    for (const auto& [group, rows] : sounds.items()) {
      if (!rows.is_object()) continue;
      for (const auto& [pieces, sound] : rows.items()) {
        std::istringstream list(pieces + ",");
        for (std::string piece; std::getline(list >> std::ws, piece, ',');)
          groups_[group][piece] = sound;
      }
    }
  }

  // By the whole name, or the first word that has a piece written there, and the last one of its
  // pieces.
  std::string Find(const std::string& group, const std::string& name) const {
    const auto rows = groups_.find(group);
    if (rows == groups_.end()) return {};
    const auto& pieces = rows->second;
    if (const auto whole = pieces.find(name); whole != pieces.end()) return whole->second;
    std::istringstream words(name);
    for (std::string word; std::getline(words, word, '_');) {
      std::pair<size_t, size_t> best;  // its end, its length
      const std::string* found = nullptr;
      for (const auto& [piece, sound] : pieces) {
        const size_t at = piece.empty() ? word.npos : word.rfind(piece);
        if (at == word.npos || std::pair(at + piece.size(), piece.size()) <= best) continue;
        best = {at + piece.size(), piece.size()};
        found = &sound;
      }
      if (found) return *found;
    }
    const auto other = pieces.find("");
    return other == pieces.end() ? "" : other->second;
  }

  // Who says this line of a film.
  std::string Speaker(const std::string& line) const {
    const auto all = groups_.find("lines");
    if (all == groups_.end()) return {};
    for (const auto& [who, lines] : all->second)
      if ((", " + lines + ",").find(", " + line + ",") != lines.npos) return who;
    return {};
  }

 private:
  std::map<std::string, std::map<std::string, std::string>> groups_;
};

// What somebody says from a moment on, and in how many seconds; 0 for his own time.
std::string Say(const std::string& who, std::string words, double from = 0, double within = 0) {
  std::ranges::replace(words, ',', ';');  // it would end this part of the sound
  std::ranges::replace(words, '\n', ' ');
  std::ostringstream all;
  all << modules::State<Sounds>().Find("voices", who) << ' ' << from << ' ' << within << ' '
      << words;
  return all.str();
}

// Each line of a film as long as it is shown.
std::string SayLines(const film::Subtitles& lines) {
  std::string all;
  for (auto line = lines.begin(); line != lines.end(); ++line) {
    const auto next = std::next(line);
    if (line->second.empty() || next == lines.end()) continue;
    if (line->second.starts_with("str_dialog_")) continue;  // the title of a chapter
    const std::string who = modules::State<Sounds>().Speaker(line->second.substr(4));
    const double within = next->first - line->first - 0.4;
    all += Say(who, strings::Get(line->second), line->first, within) + ", ";
  }
  return all;
}

// A line of a talk has the name of its text; what else is said stands there as a remark.
std::string Voice(std::string name) {
  if (const film::Subtitles lines = film::Lines(); !lines.empty()) return SayLines(lines);
  if (name.starts_with("aud_")) name.erase(0, 4);
  if (name.ends_with("_voc")) name.resize(name.size() - 4);
  const std::string line = "str_" + name;
  std::string text = strings::Has(line) ? line : scene::Get("txt_int_blackbartext").text;
  std::ranges::replace(name, '_', ' ');  // one word, so the last piece counts: rooms come first
  if (text.empty()) text = name;
  if (line != common_impl::answer_text()) return Say(name, strings::Get(text));
  const std::string who = scene::Get("txt_int_dialog_character_name").text;  // str_speaker_james
  return Say(who.substr(who.rfind('_') + 1), strings::Get(text));
}

std::string Music(const std::string& group, std::string name) {
  std::erase(name, '_');
  return "score assets/shared/music/" + modules::State<Sounds>().Find(group, name);
}

std::string Imitation(sound::Channel channel, Name file) {
  const auto& sounds = modules::State<Sounds>();
  const std::string name(file.substr(file.rfind('/') + 1));
  switch (channel) {
    case sound::Sfx: {
      const std::string found = sounds.Find("effects", name);
      return found.empty() ? sounds.Find("otherwise", name) : found;
    }
    case sound::Env:  // the credits have no other air
      return name.find("theme") == name.npos ? sounds.Find("places", name) : Music("music", name);
    case sound::Music:
      if (name.find("ad_temp") != name.npos) return {};  // what plays already shows how loud it is
      return Music(file.find("films/") == file.npos ? "music" : "films", name);
    case sound::Voice:
      return Voice(name);
  }
  return {};
}

}  // namespace

sound::Imitations SoundStandIns() { return Imitation; }

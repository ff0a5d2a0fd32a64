#include <cmath>
#include <fstream>
#include <sstream>

#include "platform/input_events.h"
#include "platform/play/conditions.h"

namespace platform::play {
namespace {

// Seconds of play that a command may wait, if it names no others.
constexpr double kPatience = 60;
constexpr double kCharging = 150;

// Words in double quotes may hold spaces; # begins a comment.
Names Split(const std::string& line) {
  Names words;
  bool quoted = false, open = false;
  for (const char c : line) {
    if (c == '#' && !quoted) break;
    if (c == '"') {
      quoted = !quoted;
      if (!open) words.emplace_back();
      open = true;
    } else if (!quoted && std::isspace(static_cast<unsigned char>(c))) {
      open = false;
    } else {
      if (!open) words.emplace_back();
      open = true;
      words.back() += c;
    }
  }
  if (quoted) throw Failure("a quotation mark is missing");
  return words;
}

double Number(const std::string& word) {
  constexpr double kLargest = 1e9;  // and no infinity
  size_t used = 0;
  try {
    const double number = std::stod(word, &used);
    if (used == word.size() && std::abs(number) <= kLargest) return number;
  } catch (const std::exception&) {
  }
  throw Failure("'" + word + "' is no number");
}

double Seconds(const std::string& word) {
  const double seconds = Number(word);
  if (seconds < 0) throw Failure("time does not run backwards");
  return seconds;
}

}  // namespace

// A command is known by its form: words in capitals stand for anything.
struct Player::Command {
  Name form;
  void (*run)(Player&, const Names&);

  // The words that stand for the capitals, or nothing.
  std::optional<Names> Match(const Names& line) const {
    std::istringstream words{std::string(form)};
    Names values;
    size_t number = 0;
    for (std::string word; words >> word; ++number) {
      if (word == "CONDITION") {
        values.assign(line.begin() + static_cast<std::ptrdiff_t>(number), line.end());
        return values;
      }
      if (number >= line.size()) return {};
      if (std::isupper(static_cast<unsigned char>(word[0]))) {
        values.push_back(line[number]);
      } else if (word != line[number]) {
        return {};
      }
    }
    if (number != line.size()) return {};
    return values;
  }
};

const std::vector<Player::Command> Player::kCommands = {
    {"press OBJECT",
     [](Player& player, const Names& words) { player.PressAt(player.Reach(words[0])); }},
    {"hover OBJECT",
     [](Player& player, const Names& words) { player.game_->Move(player.Reach(words[0])); }},
    {"drag OBJECT to OBJECT",
     [](Player& player, const Names& words) { player.Drag(words[0], words[1]); }},
    {"drag OBJECT by DX DY in SECONDS",
     [](Player& player, const Names& words) {
       const Point from = player.Reach(words[0]);
       const Point to = {from.x + Number(words[1]), from.y + Number(words[2])};
       player.DragTo(
           from, [to] { return to; }, Seconds(words[3]));
     }},
    {"click X Y",
     [](Player& player, const Names& words) {
       player.PressAt({Number(words[0]), Number(words[1])});
     }},
    {"key CODE", [](Player& player,
                    const Names& words) { player.game_->Key(static_cast<int>(Number(words[0]))); }},
    {"key CODE with alt",
     [](Player& player, const Names& words) {
       const int code = static_cast<int>(Number(words[0]));
       if (!input::KeyWithAlt(code)) player.game_->Key(code);
     }},
    {"type TEXT", [](Player& player, const Names& words) { player.game_->Type(words[0]); }},
    {"wait SECONDS", [](Player& player, const Names& words) { player.Advance(Seconds(words[0])); }},
    {"until CONDITION",
     [](Player& player, const Names& words) {
       if (!player.Await([&] { return Holds(words); }, player.limit_))
         throw Failure(Instead(words));
     }},
    {"expect CONDITION",
     [](Player&, const Names& words) {
       if (!Holds(words)) throw Failure(Instead(words));
     }},
    {"restart", [](Player& player, const Names&) { player.Restart(false); }},
    {"kill", [](Player& player, const Names&) { player.Restart(true); }},
    {"shot FILE",
     [](Player& player, const Names& words) {
       const auto& save = player.setup_.picture;
       if (!save || !save(words[0])) throw Failure("the picture could not be saved");
     }},
    {"include FILE",
     [](Player& player, const Names& words) {
       const std::filesystem::path from = player.scripts_.empty() ? "" : player.scripts_.back();
       player.Play(from.parent_path() / words[0]);
     }},
    {"hint", [](Player& player, const Names&) { player.FollowHint(); }},
    {"developer",
     [](Player& player, const Names&) {
       player.setup_.developer = true;
       player.Restart(false);
     }},
    {"begin LEVEL", [](Player&, const Names& words) { CurrentGuide().begin(words[0]); }},
    {"story EVENT in ROOM",
     [](Player&, const Names& words) { CurrentGuide().take_up(words[0], words[1]); }},
    {"width N", [](Player& player, const Names& words) { player.game_->Resize(Number(words[0])); }},
};

void Player::Do(const std::string& line) {
  Names words = Split(line);
  if (words.empty()) return;
  limit_ = words[0] == "hint" ? kCharging : kPatience;
  if (words.size() > 2 && words[words.size() - 2] == "within") {
    limit_ = Seconds(words.back());
    words.resize(words.size() - 2);
  }
  ++steps_;
  doing_ = line;
  std::string forms;
  for (const Command& command : kCommands) {
    if (const auto values = command.Match(words)) {
      try {
        command.run(*this, *values);
      } catch (const std::exception&) {
        if (error_.empty()) throw;
      }
      if (!error_.empty()) throw Failure(error_);
      return;
    }
    if (command.form.substr(0, command.form.find(' ')) == words[0])
      forms += (forms.empty() ? "write '" : "' or '") + std::string(command.form);
  }
  throw Failure(forms.empty() ? "there is no command '" + words[0] + "'" : forms + "'");
}

void Player::Play(const std::filesystem::path& file) {
  struct Located : Failure {
    using Failure::Failure;
  };
  std::error_code missing;
  std::ifstream script(file);
  if (!script || std::filesystem::is_directory(file, missing))
    throw Failure("cannot read " + file.string());
  for (const std::filesystem::path& one : scripts_)
    if (std::filesystem::equivalent(one, file, missing))
      throw Failure(file.string() + " includes itself");
  struct Open {
    std::vector<std::filesystem::path>& scripts;
    ~Open() { scripts.pop_back(); }
  } open{scripts_};
  scripts_.push_back(file);
  std::string line;
  for (int number = 1; std::getline(script, line); ++number) {
    try {
      Do(line);
    } catch (const Located&) {
      throw;
    } catch (const std::exception& fault) {
      throw Located(file.string() + ":" + std::to_string(number) + ": " + line + "\n  " +
                    fault.what() + "\n  " + CurrentGuide().where());
    }
  }
}

}  // namespace platform::play

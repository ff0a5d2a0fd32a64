#include "platform/play/conditions.h"

#include "platform/engine.h"
#include "platform/profiles.h"
#include "platform/scene_tree.h"
#include "platform/speaker.h"

namespace platform::play {
namespace {

bool Is(const Value& value, const std::string& text) {
  if (value.is_string()) return value == text;
  if (value.is_boolean()) return text == (value ? "true" : "false") || text == (value ? "1" : "0");
  return value.is_number() ? Digits(value) == text : value.dump() == text;
}

// "progress.std.clk_book.done"
const Value* Field(const Value& record, const std::string& path) {
  const Value* found = &record;
  for (size_t from = 0; from <= path.size();) {
    const size_t to = std::min(path.find('.', from), path.size());
    const std::string name = path.substr(from, to - from);
    from = to + 1;
    if (found->is_array() && std::isdigit(name[0])) {
      const size_t number = std::stoul(name);
      if (number >= found->size()) return nullptr;
      found = &(*found)[number];
    } else {
      const auto field = found->find(name);
      if (field == found->end()) return nullptr;
      found = &*field;
    }
  }
  return found;
}

std::string TextOf(const std::string& object) {
  const scene::Node* const node = scene::Find(object);
  return node ? scene::ShownText(*node) : "";
}

struct Condition {
  size_t words;
  bool (*holds)(const Names&);
  std::string (*instead)(const Names&) = nullptr;  // what is there when it does not hold
};
const std::map<Name, Condition> kConditions = {
    {"sound", {1, [](const Names& words) { return sound::Playing(words[0]); }}},
    {"exists", {1, [](const Names& words) { return scene::Exists(words[0]); }}},
    {"shown",
     {1,
      [](const Names& words) {
        const scene::Node* const node = scene::Find(words[0]);
        return node && scene::IsShown(*node);
      }}},
    {"open",
     {1,
      [](const Names& words) {
        const scene::Node* const node = scene::Find(words[0]);
        return node && scene::OpenPoint(*node).has_value();
      },
      [](const Names& words) { return Obstacle(words[0]); }}},
    {"text",
     {2, [](const Names& words) { return TextOf(words[0]).find(words[1]) != std::string::npos; },
      [](const Names& words) { return words[0] + " reads \"" + TextOf(words[0]) + "\""; }}},
    {"record",
     {2,
      [](const Names& words) {
        const Value* const value = Field(profiles::profile_global(), words[0]);
        return value && Is(*value, words[1]);
      },
      [](const Names& words) {
        const Value* const value = Field(profiles::profile_global(), words[0]);
        return words[0] + (value ? " is " + value->dump() : " is not in the record");
      }}},
};

}  // namespace

void Use(Guide guide) { engine::Own<Guide>() = std::move(guide); }
const Guide& CurrentGuide() { return engine::Own<Guide>(); }

std::string Instead(const Names& condition) {
  const auto known = kConditions.find(condition[0]);
  const auto& of_game = CurrentGuide().instead;
  if (known == kConditions.end() && of_game) return of_game(condition);
  if (known == kConditions.end() || !known->second.instead) return "it is not so";
  return known->second.instead({condition.begin() + 1, condition.end()});
}

bool Holds(Names condition) {
  if (!condition.empty() && condition[0] == "not") {
    condition.erase(condition.begin());
    return !Holds(std::move(condition));
  }
  if (condition.empty()) throw Failure("a condition is missing");
  const std::string word = condition[0];
  condition.erase(condition.begin());
  const auto known = kConditions.find(word);
  if (known != kConditions.end()) {
    if (condition.size() != known->second.words)
      throw Failure(word + " takes " + std::to_string(known->second.words) + " words");
    return known->second.holds(condition);
  }
  const auto& of_game = CurrentGuide().conditions;
  const auto asked = of_game.find(word);
  if (asked == of_game.end()) throw Failure("there is no condition '" + word + "'");
  if (condition.size() > 1) throw Failure(word + " takes one word");
  return asked->second(condition.empty() ? "" : condition[0]);
}

}  // namespace platform::play

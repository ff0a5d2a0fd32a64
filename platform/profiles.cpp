#include "platform/profiles.h"

#include <algorithm>
#include <cstdio>
#include <set>

#include "platform/bus.h"
#include "platform/engine.h"
#include "platform/log.h"
#include "platform/saves.h"

// Files: "profiles.json" lists the players, "profile_<number>.json" holds one player's name and
// record, and "profile_<number>.before.json" is what that file held before the last save. The list
// is written first: a player without a record yet simply starts afresh. What cannot be read,
// perhaps only for a moment, is set aside.
namespace platform::profiles {
namespace {

const std::string kList = "profiles.json";
constexpr size_t kLongestName = 200;

struct Profile {
  int number = 0;
  std::string name;
};

// Whose the live record is. Nobody's is not stored.
enum class Owner { Nobody, New, Current };

struct Players {
  std::vector<Profile> profiles;
  int current = 0;  // number; 0: none
  bool damaged = false;
  std::vector<int> removed;  // their files go at the next save
  Value stored_list;
  Value file = {{"record", Value::object()}};  // the live record, as it is stored: with a name
  Owner owner = Owner::Nobody;
  bool went_back = false;  // to the save before the last one, which is damaged

  Players();
};

std::string FileOf(int number) { return "profile_" + std::to_string(number) + ".json"; }
std::string BeforeOf(int number) { return "profile_" + std::to_string(number) + ".before.json"; }
void RemoveAll(const std::string& beginning) {
  for (const std::string& file : saves::List())
    if (file.starts_with(beginning)) saves::Remove(file);
}

bool IsName(const Value& name) {
  return name.is_string() && !name.get_ref<const std::string&>().empty();
}

bool HasNumber(const std::vector<Profile>& profiles, int number) {
  return std::ranges::find(profiles, number, &Profile::number) != profiles.end();
}

template <class Profiles>
auto Find(Profiles& profiles, Name name) {
  return std::ranges::find(profiles, name, &Profile::name);
}

// The players in the stored list; none when it is damaged.
std::optional<std::vector<Profile>> Listed(const Value& list) {
  if (!list.is_object() || !list.contains("profiles") || !list["profiles"].is_array()) return {};
  std::vector<Profile> profiles;
  for (const Value& one : list["profiles"]) {
    const bool good = one.is_object() && one.contains("name") && IsName(one["name"]) &&
                      one.contains("number") && one["number"].is_number_integer();
    if (!good || HasNumber(profiles, one["number"])) return {};
    profiles.push_back({one["number"], one["name"]});
  }
  return profiles;
}

// The numbers of all players that have files, in the order in which they were first made.
std::set<int> Numbers() {
  std::set<int> numbers;
  for (const std::string& file : saves::List()) {
    int number = 0;
    std::sscanf(file.c_str(), "profile_%d.", &number);
    if (number > 0) numbers.insert(number);
  }
  return numbers;
}

std::optional<Value> ReadGood(const std::string& file) {
  auto stored = saves::Read(file);
  const bool good = stored && stored->is_object() && stored->contains("record") &&
                    (*stored)["record"].is_object();
  return good ? std::move(stored) : std::nullopt;
}

// The last save that is good.
std::optional<Value> ReadRecord(int number) {
  auto stored = ReadGood(FileOf(number));
  return stored ? std::move(stored) : ReadGood(BeforeOf(number));
}

std::vector<Profile> FoundInRecords() {
  std::vector<Profile> profiles;
  for (const int number : Numbers()) {
    const auto record = ReadRecord(number);
    if (!record || !record->contains("name") || !IsName((*record)["name"])) continue;
    const std::string name = (*record)["name"];
    if (Find(profiles, name) == profiles.end()) profiles.push_back({number, name});
  }
  return profiles;
}

Players::Players() {
  if (const auto list = saves::Read(kList)) {
    if (auto listed = Listed(*list)) {
      profiles = std::move(*listed);
      stored_list = *list;
      const Value number = list->value("current", Value());
      if (number.is_number_integer() && HasNumber(profiles, number)) current = number;
      if (!current && !profiles.empty()) current = profiles.front().number;
      return;
    }
  }
  profiles = FoundInRecords();
  damaged = saves::Exists(kList) || !profiles.empty();
  if (damaged) log::Line("profiles: the list was damaged and is made again from the records");
}

bool SaveList(Players& players) {
  Value list = {{"current", players.current}, {"profiles", Value::array()}};
  for (const Profile& one : players.profiles) {
    list["profiles"].push_back({{"number", one.number}, {"name", one.name}});
  }
  if (list == players.stored_list) return true;
  if (players.stored_list.is_null() && !saves::SetAside(kList)) return false;
  if (!saves::Write(kList, list)) return false;
  players.stored_list = std::move(list);
  for (const int number : players.removed) RemoveAll("profile_" + std::to_string(number) + ".");
  players.removed.clear();
  if (players.profiles.empty())
    RemoveAll("profiles.earlier");  // nobody is left whom it could bring back
  return true;
}

// A new record never destroys an older one, which may only have been unreadable for a moment.
bool SaveRecord(Players& players) {
  const auto current = std::ranges::find(players.profiles, players.current, &Profile::number);
  if (players.owner == Owner::Nobody || current == players.profiles.end()) return true;
  const std::string file = FileOf(current->number), before = BeforeOf(current->number);
  const bool is_new = players.owner == Owner::New;
  if ((is_new || players.went_back) && !saves::SetAside(file)) return false;
  if (is_new && !saves::SetAside(before)) return false;
  players.owner = Owner::Current;  // even on a full disk, for the rest of this game
  players.went_back = false;
  players.file["name"] = current->name;
  return saves::Write(file, players.file, before);
}

bool Store(Players& players) {
  const bool list_saved = SaveList(players);
  const bool record_saved = SaveRecord(players);
  if (!list_saved || !record_saved) log::Line("profiles: not saved");
  return list_saved && record_saved;
}

}  // namespace

Value& profile_global() { return engine::Own<Players>().file["record"]; }

void Reset() {
  profile_global() = Value::object();
  engine::Own<Players>().owner = Owner::New;
}

Names List() {
  Names names;
  for (const Profile& one : engine::Own<Players>().profiles) names.push_back(one.name);
  return names;
}

Who Current() {
  const Players& players = engine::Own<Players>();
  if (players.damaged) return {profile_error_status};
  const auto current = std::ranges::find(players.profiles, players.current, &Profile::number);
  if (current == players.profiles.end()) return {no_profiles_status};
  return {profile_status, current->name};
}

bool Add(Name name) {
  Players& players = engine::Own<Players>();
  const bool control = std::ranges::any_of(
      name, [](char c) { return static_cast<unsigned char>(c) < ' ' || c == '\x7f'; });
  if (name.empty() || name.size() > kLongestName || control) return false;
  if (Find(players.profiles, name) != players.profiles.end()) return false;
  int last = 0;
  for (const Profile& one : players.profiles) last = std::max(last, one.number);
  for (const int number : Numbers()) last = std::max(last, number);
  players.profiles.push_back({last + 1, std::string(name)});
  return true;
}

void Remove(Name name) {
  Players& players = engine::Own<Players>();
  const auto found = Find(players.profiles, name);
  if (found == players.profiles.end()) return;
  players.removed.push_back(found->number);
  const bool was_current = found->number == players.current;
  players.profiles.erase(found);
  if (!was_current) return;
  players.current = players.profiles.empty() ? 0 : players.profiles.front().number;
  players.owner = Owner::Nobody;
}

void Select(Name name) {
  Players& players = engine::Own<Players>();
  const auto found = Find(players.profiles, name);
  if (found == players.profiles.end()) return;
  players.damaged = false;
  if (found->number == players.current) return;
  players.current = found->number;
  players.owner = Owner::Nobody;
}

bool Load() {
  Players& players = engine::Own<Players>();
  if (auto stored = players.damaged ? std::nullopt : ReadRecord(players.current)) {
    profile_global() = std::move((*stored)["record"]);
    players.owner = Owner::Current;
    const std::string file = FileOf(players.current);
    players.went_back = saves::Exists(file) && !ReadGood(file);
    return true;
  }
  if (players.owner != Owner::New) players.owner = Owner::Nobody;
  return false;
}

bool Save() {
  const bool went_back = engine::Own<Players>().went_back;
  const bool saved = Store(engine::Own<Players>());
  if (went_back && saved) bus::Send("went_back_message");
  if (!saved) bus::Send("not_saved_message");
  return saved;
}

}  // namespace platform::profiles

namespace platform::engine {

void CarryRecord() {
  profiles::Players& players = Own<profiles::Players>();
  if (players.owner == profiles::Owner::Current) profiles::Store(players);
}

}  // namespace platform::engine

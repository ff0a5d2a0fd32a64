#include "platform/profiles.h"

#include <algorithm>
#include <charconv>

#include "platform/bus.h"
#include "platform/engine.h"
#include "platform/log.h"
#include "platform/saves.h"

// Files: "profiles.json" lists the players, "profile_<number>.json" holds one player's name and
// record. The list is written first: a player without a record yet simply starts afresh. A damaged
// file is kept as "....earlier.json", until the next one takes its place.
namespace platform::profiles {
namespace {

const std::string kList = "profiles.json";
const std::string kEarlierList = "profiles.earlier.json";
constexpr size_t kLongestName = 200;

struct Profile {
  int number = 0;
  std::string name;
};

// Whose the live record is. Only an own or a new one is ever stored.
enum class Owner { Nobody, New, Current };

struct Fields {
  std::vector<Profile> profiles;
  int current = 0;  // number; 0: none
  bool damaged = false;
  std::vector<int> removed;  // their files go at the next save
  Value stored_list;
  Value file = {{"record", Value::object()}};  // the live record, as it is stored: with a name
  Owner owner = Owner::Nobody;

  Fields();
};

std::string FileOf(int number) { return "profile_" + std::to_string(number) + ".json"; }
std::string EarlierFileOf(int number) {
  return "profile_" + std::to_string(number) + ".earlier.json";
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

// The numbers of all records there are, in the order in which they were first made.
std::vector<int> RecordNumbers() {
  std::vector<int> numbers;
  for (const std::string& file : saves::List()) {
    int number = 0;
    const size_t digits = file.find('_') + 1;
    std::from_chars(file.data() + digits, file.data() + file.size(), number);
    if (file == FileOf(number)) numbers.push_back(number);
  }
  std::ranges::sort(numbers);
  return numbers;
}

std::vector<Profile> FoundInRecords() {
  std::vector<Profile> profiles;
  for (const int number : RecordNumbers()) {
    const auto record = saves::Read(FileOf(number));
    if (!record || !record->contains("name") || !IsName((*record)["name"])) continue;
    const std::string name = (*record)["name"];
    if (Find(profiles, name) == profiles.end()) profiles.push_back({number, name});
  }
  return profiles;
}

Fields::Fields() {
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

Fields& Own() { return engine::Own<Fields>(); }

bool SaveList(Fields& own) {
  Value list = {{"current", own.current}, {"profiles", Value::array()}};
  for (const Profile& one : own.profiles) {
    list["profiles"].push_back({{"number", one.number}, {"name", one.name}});
  }
  if (list == own.stored_list) return true;
  if (own.stored_list.is_null() && saves::Exists(kList)) saves::Rename(kList, kEarlierList);
  if (!saves::Write(kList, list)) return false;
  own.stored_list = std::move(list);
  for (const int number : own.removed) {
    saves::Remove(FileOf(number));
    saves::Remove(EarlierFileOf(number));
  }
  own.removed.clear();
  if (own.profiles.empty()) saves::Remove(kEarlierList);  // nobody is left whom it could bring back
  return true;
}

// A new record never destroys an older one, which may only have been unreadable for a moment.
bool SaveRecord(Fields& own) {
  const auto current = std::ranges::find(own.profiles, own.current, &Profile::number);
  if (own.owner == Owner::Nobody || current == own.profiles.end()) return true;
  const std::string file = FileOf(current->number);
  if (own.owner == Owner::New && saves::Exists(file)) {
    log::Line("profiles: a new " + file + "; the one before is kept");
    saves::Rename(file, EarlierFileOf(current->number));
  }
  own.owner = Owner::Current;  // even on a full disk, for the rest of this game
  own.file["name"] = current->name;
  return saves::Write(file, own.file);
}

bool Store(Fields& own) {
  const bool list_saved = SaveList(own);
  const bool record_saved = SaveRecord(own);
  if (!list_saved || !record_saved) log::Line("profiles: not saved");
  return list_saved && record_saved;
}

}  // namespace

Value& profile_global() { return Own().file["record"]; }

void Reset() {
  profile_global() = Value::object();
  Own().owner = Owner::New;
}

Names List() {
  Names names;
  for (const Profile& one : Own().profiles) names.push_back(one.name);
  return names;
}

Who Current() {
  const Fields& own = Own();
  if (own.damaged) return {profile_error_status};
  const auto current = std::ranges::find(own.profiles, own.current, &Profile::number);
  if (current == own.profiles.end()) return {no_profiles_status};
  return {profile_status, current->name};
}

bool Add(Name name) {
  Fields& own = Own();
  const bool control = std::ranges::any_of(
      name, [](char c) { return static_cast<unsigned char>(c) < ' ' || c == '\x7f'; });
  if (name.empty() || name.size() > kLongestName || control) return false;
  if (Find(own.profiles, name) != own.profiles.end()) return false;
  int last = 0;
  for (const Profile& one : own.profiles) last = std::max(last, one.number);
  for (const int number : RecordNumbers()) last = std::max(last, number);
  own.profiles.push_back({last + 1, std::string(name)});
  return true;
}

void Remove(Name name) {
  Fields& own = Own();
  const auto found = Find(own.profiles, name);
  if (found == own.profiles.end()) return;
  own.removed.push_back(found->number);
  const bool was_current = found->number == own.current;
  own.profiles.erase(found);
  if (!was_current) return;
  own.current = own.profiles.empty() ? 0 : own.profiles.front().number;
  own.owner = Owner::Nobody;
}

void Select(Name name) {
  Fields& own = Own();
  const auto found = Find(own.profiles, name);
  if (found == own.profiles.end()) return;
  own.damaged = false;
  if (found->number == own.current) return;
  own.current = found->number;
  own.owner = Owner::Nobody;
}

bool Load() {
  Fields& own = Own();
  auto stored = own.damaged ? std::nullopt : saves::Read(FileOf(own.current));
  if (stored && stored->contains("record") && (*stored)["record"].is_object()) {
    profile_global() = std::move((*stored)["record"]);
    own.owner = Owner::Current;
    return true;
  }
  if (own.owner != Owner::New) own.owner = Owner::Nobody;
  return false;
}

bool Save() {
  const bool saved = Store(Own());
  if (!saved) bus::Send("not_saved_message");
  return saved;
}

}  // namespace platform::profiles

namespace platform::engine {

void CarryRecord() {
  profiles::Fields& own = profiles::Own();
  if (own.owner == profiles::Owner::Current) profiles::Store(own);
}

}  // namespace platform::engine

#include "assets/levels/menu/rm_extra/replays.h"

#include <algorithm>

#include "assets/shared/common.h"

namespace menu {
namespace {

bool HasFlag(const std::string& type, const char* flag) {
  return common::progress_common(type).value(flag, false);
}

void Say(const std::string& message) { common::DialogWindowShow("common", message); }

}  // namespace

const Names kSceneReplays = {
    "ho_background",     "ho_mcgraydesk",         "ho_ordersecret",        "ho_inchest",
    "ho_intotem",        "ho_intreehouse",        "ho_darkannabelongings", "ho_onmonument",
    "ho_thefalloftitan", "ho_abovegreenhouseext", "ho_ancientrecordsext",  "ho_constellationsext",
    "ho_writingsext"};
const Names kPuzzleReplays = {
    "mg_breakingsecurity", "mg_story",           "mg_waterfall",           "mg_searchlights",
    "mg_shootingdoor",     "mg_vikingkeeper",    "mg_defusingbomb",        "mg_fighttheknight",
    "mg_gettingout",       "mg_againstjamesext", "mg_battlingmorpheusext", "mg_paintingext",
    "mg_planetsext"};

// The record may have been written by anyone.
ReturnPoint ReturnPoint::Load() {
  const Value stored = common::progress_common("scr").value("transitions", Value());
  if (!stored.is_object()) return {};
  const Value list = stored.value("current", Value(""));
  const auto is_entry = [&](const char* list, const Names& replays) {
    const Value number = stored.value(list, Value());
    return number.is_number_integer() && number >= 1 && number <= replays.size();
  };
  if (list != "" && list != "ho" && list != "mg") return {};
  if (!is_entry("ho", kSceneReplays) || !is_entry("mg", kPuzzleReplays)) return {};
  return {list, stored["ho"], stored["mg"]};
}

void ReturnPoint::Store() const {
  Value& stored = common::progress_common("scr")["transitions"];
  stored = {{"ho", ho}, {"mg", mg}};
  if (!list.empty()) stored["current"] = list;
}

void ReturnTo(const std::string& list) {
  ReturnPoint back = ReturnPoint::Load();
  back.list = list;
  back.Store();
}

bool ReplaysAreOpen() { return HasFlag("ext", "gamewin"); }

void PlayBonusChapter() {
  if (!HasFlag("std", "gamewin")) return Say("unlockextra");
  if (HasFlag("ext", "gamewin") && !HasFlag("ext", "gamestart")) return Say("finishext");
  common::StartGame("ext");
}

void PlayReplay(const std::string& list, int number) {
  if (!ReplaysAreOpen()) return Say("unlock_mg_and_ho");
  const std::string name = (list == "ho" ? kSceneReplays : kPuzzleReplays)[number - 1] + "_scr";
  const std::string module = name + "/mod_" + common::GetObjectName(name);
  if (!modules::IsOffered("assets/levels/levelscr/" + module)) return Say("notbuilt");
  if (!common::StartGame("scr")) return;
  common::progress_common("scr")["currentroom"] = name;
  ReturnPoint back = ReturnPoint::Load();
  back.list = list;
  (list == "ho" ? back.ho : back.mg) = number;
  back.Store();
}

void PlaySecretRoom() {
  if (!ReplaysAreOpen()) return Say("unlocksecret");
  if (HasFlag("secret", "gamestart")) {
    common::GoToStory("secret");
    return Say("continuesecret");
  }
  if (HasFlag("secret", "gamewin")) {
    common::ResetSecretroom();
    common::progress_common("secret")["gamewin"] = false;
  }
  common::StartGame("secret");
}

}  // namespace menu

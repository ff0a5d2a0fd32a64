#include "assets/levels/common/port.h"
#include "assets/shared/common.h"

// Open exits blink, so that nobody has to search for them with a finger. They show neither caption
// nor cursor then.
namespace port {
namespace {

struct Exit {
  const char* from;  // room, scene or mini-game
  const char* to;
  bool lit;  // from the start; others when the story opens them
};
const Exit kExits[] = {
    {"ho_background", "qvoffice", false},
    {"ho_mcgraydesk", "mcgraystudy", false},
    {"ho_ordersecret", "mtcastletower", false},
    {"mg_breakingsecurity", "vodezuzmansion", false},
    {"mg_story", "frozenisland", false},
    {"rm_ballroom", "frozenisland", false},
    {"rm_frozenisland", "ballroom", true},
    {"rm_vodezuzmansion", "mcgraystudy", false},
    {"rm_mcgraysecretroom", "mcgraystudy", true},
    {"rm_mcgraystudy", "vodezuzmansion", true},
    {"rm_mcgraystudy", "mcgraysecretroom", false},

    {"ho_inchest", "captainscabin", false},
    {"ho_intotem", "ancientcemetery", false},
    {"ho_intreehouse", "mcgraymansion_lvl2", false},
    {"mg_shootingdoor", "shipdeck", false},
    {"rm_ancientcemetery", "mcgraycemetery_lvl2", true},
    {"rm_captainscabin", "shipdeck", true},
    {"rm_frozencaveinpast_lvl2", "shipdeck", false},
    {"rm_mcgraycemetery_lvl2", "mcgraymansion_lvl2", true},
    {"rm_mcgraycemetery_lvl2", "mcgraytombchest", false},
    {"rm_mcgraycemetery_lvl2", "ancientcemetery", false},
    {"rm_mcgraymansion_lvl2", "mcgraystudy_lvl2", true},
    {"rm_mcgraymansion_lvl2", "mcgraycemetery_lvl2", true},
    {"rm_mcgraysecretroom_lvl2", "mcgraystudy_lvl2", true},
    {"rm_mcgraystudy_lvl2", "mcgraymansion_lvl2", true},
    {"rm_mcgraystudy_lvl2", "mcgraysecretroom_lvl2", true},
    {"rm_mcgraytombchest", "mcgraycemetery_lvl2", true},
    {"rm_shipdeck", "frozencaveinpast_lvl2", true},
    {"rm_shipdeck", "captainscabin", false},

    {"ho_darkannabelongings", "darkannaroom", false},
    {"ho_onmonument", "unergroundlake", false},
    {"ho_thefalloftitan", "accomodationdeck", false},
    {"mg_defusingbomb", "darkannaroom", false},
    {"rm_accomodationdeck", "linerdeck", true},
    {"rm_accomodationdeck", "darkannaroom", false},
    {"rm_darkannaroom", "accomodationdeck", true},
    {"rm_linerdeck", "accomodationdeck", false},
    {"rm_mtsanctuary", "unergroundlake", true},
    {"rm_throneroom", "unergroundlake", false},
    {"rm_unergroundlake", "throneroom", true},
    {"rm_unergroundlake", "mtsanctuary", false},

    {"ho_abovegreenhouseext", "castlecorridorext", false},
    {"ho_ancientrecordsext", "oldarchivesext", false},
    {"ho_constellationsext", "mtcastletowerext", false},
    {"ho_writingsext", "mtsanctuaryext", false},
    {"mg_againstjamesext", "greenhouseext", false},
    {"mg_battlingmorpheusext", "archivesext", false},
    {"mg_paintingext", "thronehallext", false},
    {"mg_planetsext", "mtcastletowerext", false},
    {"rm_archivesext", "castlecorridorext", true},
    {"rm_castlecorridorext", "greenhouseext", false},
    {"rm_castlecorridorext", "archivesext", false},
    {"rm_greenhouseext", "castlecorridorext", true},
    {"rm_greenhouseext", "mtcastletowerext", false},
    {"rm_mtcastletowerext", "thronehallext", false},
    {"rm_mtsanctuaryext", "undergroundlakeext", true},
    {"rm_oldarchivesext", "thronehallext", true},
    {"rm_thronehallext", "mtcastletowerext", true},
    {"rm_thronehallext", "undergroundlakeext", false},
    {"rm_thronehallext", "oldarchivesext", false},
    {"rm_undergroundlakeext", "thronehallext", true},
    {"rm_undergroundlakeext", "mtsanctuaryext", false},
};

std::string Gate(const Exit& exit) {
  return "grm_" + common::GetObjectName(exit.from) + "_" + exit.to;
}

struct Lights {
  std::map<std::string, bool> lit;  // by light; only what the running chapter can show
  Lights() {
    for (const Exit& exit : kExits) lit[Gate(exit) + "_focus"] = exit.lit;
  }
};
std::map<std::string, bool>& Lit() { return modules::State<Lights>().lit; }

void IgnorePointer(const std::string& object) {
  scene::Set(object, {.enter = Fn(), .leave = Fn()});
}

void Blink(const std::string& light) {
  const double lasts = 1.5 + CurrentGame().Random();
  anim::Loop(
      light, anim::Alpha,
      {{0, 0, 0}, {lasts / 2, 0, 1}, {lasts, 0, 1}, {1.5 * lasts, 0, 0}, {1.8 * lasts, 0, 0}});
}

}  // namespace

void GrmLightOn(const std::string& room) {
  for (const Exit& exit : kExits) {
    if (exit.from != room) continue;
    const std::string gate = Gate(exit), light = gate + "_focus";
    IgnorePointer(gate);
    if (!Lit()[light]) continue;
    IgnorePointer(light);
    scene::Set(light, {.active = true, .visible = true});
    Blink(light);
  }
}

void GrmEventLightOn(const std::string& light) {
  const auto found = Lit().find(light);
  if (found == Lit().end() || std::exchange(found->second, true)) return;
  IgnorePointer(light);
  Blink(light);
}

}  // namespace port

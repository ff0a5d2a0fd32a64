/*
 * Holds the table of chapters that the tests are driven by, and a player who is put down at a
 * given event of one of them. The player's constructor begins the level and goes on to the event
 * by script lines, then keeps the type of progress that this level uses. Coming back to a closed
 * game and reading the record both depend on that type.
 */
#include "tests/chapters.h"

#include "assets/offer.h"
#include "assets/shared/common.h"

namespace chapters {

const std::vector<Chapter>& All() {
  // Built at the first call and kept, so the reference stays good. A piece may begin and end with
  // the same event, as win_waterfall does.
  static const std::vector<Chapter> chapters = {
      {.level = "level1",
       .ways = {{"see_intro_1", "rm_qvoffice", "use_eye"},
                {"opn_mcgraydesk", "rm_mcgraystudy", "win_mcgraydesk"},
                {"see_skull_1", "rm_ballroom", "opn_frozenisland"},
                {"opn_frozenisland", "rm_frozenisland", "opn_vodezuzmansion"},
                {"opn_vodezuzmansion", "rm_vodezuzmansion", "opn_mcgraystudy"},
                {"use_archerfigurine", "rm_mcgraystudy", "get_nanoscrewdriver"},
                {"win_waterfall", "mg_waterfall", "win_waterfall"},
                {"win_breakingsecurity", "mg_breakingsecurity", "win_breakingsecurity"},
                {"opn_mtcastletower", "rm_mtcastletower", "use_eye"}},
       .never = {"opn_frozencazeinpast", "see_game_for_agent", "see_frozencazeinpast_brown_in_boat",
                 "see_game_for_james"}},
      {.level = "level2",
       .ways = {{"beg_level2", "rm_frozencaveinpast_lvl2", "opn_shipdeck"},
                {"opn_shipdeck", "rm_shipdeck", "win_shootingdoor"},
                {"opn_captainscabin", "rm_captainscabin", "see_captainscabin_amulet_one_lvl2"},
                {"win_searchlights", "mg_searchlights", "opn_mcgraytombchest"},
                {"opn_mcgraytombchest", "rm_mcgraytombchest", "opn_ancientcemetery"},
                {"opn_ancientcemetery", "rm_ancientcemetery", "clk_artifact"}}},
      {.level = "level3",
       .ways = {{"beg_level3", "rm_throneroom", "see_intro_3"},
                {"get_monsterhorn", "rm_throneroom", "see_mtsanctuary_james_outro_lvl3"},
                {"see_linerdeck_past_ship", "rm_linerdeck", "use_woodpanelpiece3"}}},
      {.level = "levelext",
       .ways = {{"beg_level4", "rm_castlecorridorext", "opn_mtcastletowerext"},
                {"opn_mtcastletowerext", "rm_mtcastletowerext", "opn_undergroundlakeext"},
                {"opn_undergroundlakeext", "rm_undergroundlakeext", "win_writingsext"},
                {"use_wallpictureext", "rm_undergroundlakeext",
                 "see_oldarchivesext_return_to_present"},
                {"use_antihypnosisparchmentext", "rm_greenhouseext", "win_battlingmorpheusext"}}},
  };
  return chapters;
}

void PrintTo(const Chapter& chapter, std::ostream* out) { *out << chapter.level; }

// The comma puts the folder's path into the setup before the setup is moved into player_. This
// needs folder_ to be declared before player_, as members are built in that order.
Player::Player(const std::string& level, const std::string& event, const std::string& room,
               platform::Setup device)
    : player_((device.saves = folder_.path, std::move(device)), OfferGame) {
  // On this platform the consent dialog has to be answered before a level can begin.
  if (platform::device::Platform() == "android") Do("press dialog_gdpr_button_accept");
  Do("begin " + level);
  Do("story " + event + " in " + room);
  // Read only now, since it is the level begun above that decides it.
  type_ = common::currentprogress();
}

void Player::ComeBack() {
  player_.Play(type_ == "ext" ? "tests/play/steps/come_back_ext.play"
                              : "tests/play/steps/come_back.play");
}

const platform::Value& Player::Record() const {
  // Refers to the live record, so what it shows changes as the game goes on.
  return platform::profiles::profile_global()["progress"][type_];
}

}  // namespace chapters

#include "assets/levels/common/port.h"

// Some videos come at half their size and are shown at twice the scale that the scene data gives
// them. Once doubled, a video no longer has that scale, so it is never doubled twice.
namespace port {
namespace {

struct Half {
  const char* place;  // a room, scene or mini-game without its prefix, or an inventory module
  const char* video;
  const char* scale;  // its first digits
};
constexpr Half kHalves[] = {
    {"ballroom", "vid_ballroom_dressing_up_vozo", "1.3"},
    {"qvoffice", "vid_qvoffice_intro", "1.3"},
    {"qvoffice", "vid_qvoffice_meeting_and_cruise", "1.3"},
    {"frozencazeinpast", "vid_frozencazeinpast_brown_in_boat", "1.3"},
    {"frozenisland", "vid_frozenisland_moving_to_the_past_1", "1.3"},
    {"frozenisland", "vid_frozenisland_water", "1"},
    {"vodezuzmansion", "vid_vodezuzmansion_security", "1.3"},
    {"vodezuzmansion", "vid_vodezuzmansion_use_drone", "1"},
    {"mtcastletower", "vid_mtcastletower_outro_1", "1.3"},
    {"mtcastletower", "vid_steammachine_water", "1"},
    {"level2_inv", "vid_deploy_inv_oldtorch_oil", "1"},
    {"level2_inv", "vid_deploy_inv_laserswbase_screwdriver", "1"},
    {"level2_inv", "vid_deploy_inv_mcgraydrawing_developer", "1"},
    {"shootingdoor", "vid_shootingdoor_shot_1", "1"},
    {"shootingdoor", "vid_shootingdoor_shot_2", "1"},
    {"shootingdoor", "vid_shootingdoor_shot_3", "1"},
    {"shootingdoor", "vid_shootingdoor_shot_4", "1"},
    {"shootingdoor", "vid_shootingdoor_miss", "1"},
    {"ancientcemetery", "vid_ancientcemetery_outro_2", "1.3"},
    {"ancientcemetery", "vid_pond_cleanwater", "1"},
    {"ancientcemetery", "vid_pond_darkwater", "1"},
    {"ancientcemetery", "vid_pond_witchwater", "1"},
    {"captainscabin", "vid_captainscabin_amulet_one_lvl2", "1.3"},
    {"frozencaveinpast_lvl2", "vid_frozencaveinpast_lvl2_intro_2", "1.3"},
    {"frozencaveinpast_lvl2", "vid_gangplank_use_crane", "1"},
    {"frozencaveinpast_lvl2", "vid_gangplank_use_leverpieces", "1"},
    {"shipdeck", "vid_shipdeck_use_torch", "1"},
    {"level3_inv", "vid_darkannafolder_flashback_2", "1.3"},
    {"defusingbomb", "vid_defusingbomb_outro_lvl3", "1.3"},
    {"accomodationdeck", "vid_accomodationdeck_craken_use_net", "1"},
    {"accomodationdeck", "vid_accomodationdeck_craken_dead", "1"},
    {"darkannaroom", "vid_darkannaroom_flashback_1", "1.3"},
    {"linerdeck", "vid_linerdeck_past_ship", "1.3"},
    {"mtsanctuary", "vid_mtsanctuary_morpheus_is_free", "1.3"},
    {"mtsanctuary", "vid_mtsanctuary_james_outro_lvl3", "1.3"},
    {"throneroom", "vid_throneroom_intro_3", "1.3"},
    {"unergroundlake", "vid_unergroundlake_waterfall", "1"},
    {"unergroundlake", "vid_unergroundlake_ice_water", "1"},
    {"unergroundlake", "vid_lilies_water", "1"},
    {"unergroundlake", "vid_waterfall_water_loop", "1"},
    {"unergroundlake", "vid_waterfall_use_bucket", "1"},
    {"unergroundlake", "vid_waterfall_use_stavesacre", "1"},
    {"unergroundlake", "vid_waterfall_use_sphere", "1"},
    {"battlingmorpheusext", "vid_battlingmorpheusext_outro", "1.3"},
    {"archivesext", "vid_archivesext_morfeus", "1.3"},
    {"archivesext", "vid_archivesext_boss_fight", "1.3"},
    {"archivesext", "vid_racksext_use_mechanism", "1"},
    {"archivesext", "vid_racksext_use_screwdriver", "1"},
    {"archivesext", "vid_archivesext_smoke", "2"},
    {"castlecorridorext", "vid_castlecorridorext_intro_4", "1.3"},
    {"castlecorridorext", "vid_archtogreenhouseext_growth_accelerator", "1"},
    {"castlecorridorext", "vid_archivesdoorext_lemon", "1"},
    {"greenhouseext", "vid_greenhouseext_dangerous_james", "1.3"},
    {"greenhouseext", "vid_greenhouseext_we_tie_james", "1.3"},
    {"greenhouseext", "vid_greenhouseext_vozo_in_past", "1.3"},
    {"greenhouseext", "vid_greenhouseext_handshake", "1.3"},
    {"greenhouseext", "vid_plantpatchext_glove_end", "1"},
    {"greenhouseext", "vid_workcornerext_bud", "1"},
    {"greenhouseext", "vid_workcornerext_water", "1"},
    {"greenhouseext", "vid_workcornerext_dew", "1"},
    {"greenhouseext", "vid_workcornerext_knife", "1"},
    {"mtcastletowerext", "vid_blockeddoorext_acid", "1"},
    {"oldarchivesext", "vid_oldarchivesext_return_to_present", "1.3"},
    {"oldarchivesext", "vid_oldarchivesext_barrier_cycle", "1"},
    {"oldarchivesext", "vid_oldarchivesext_barrier_neutralization", "1"},
    {"oldarchivesext", "vid_oldarchivesext_barrier_start", "1"},
    {"undergroundlakeext", "vid_undergroundlakeext_water_cycle", "1"},
    {"undergroundlakeext", "vid_stonecupext_lavastone", "1"},
    {"battlingmorpheusext_scr", "vid_battlingmorpheusext_scr_outro", "1.3"},
    {"defusingbomb_scr", "vid_defusingbomb_scr_outro_lvl3", "1.3"},
    {"shootingdoor_scr", "vid_shootingdoor_scr_shot_1", "1"},
    {"shootingdoor_scr", "vid_shootingdoor_scr_shot_2", "1"},
    {"shootingdoor_scr", "vid_shootingdoor_scr_shot_3", "1"},
    {"shootingdoor_scr", "vid_shootingdoor_scr_shot_4", "1"},
    {"shootingdoor_scr", "vid_shootingdoor_scr_miss", "1"},
    {"credits", "vid_credits_see", "1"},
    {"menu", "vid_menu_sheap", "1"},
};

}  // namespace

void VideoResizeInRoom(const std::string& module) {
  const std::string place = module.ends_with("_inv") ? module : module.substr(3);
  for (const Half& half : kHalves) {
    if (half.place != place || !scene::Exists(half.video)) continue;
    const scene::State& now = scene::Get(half.video);
    if (Digits(now.scale_x).substr(0, 3) != half.scale) continue;
    scene::Set(half.video, {.scale_x = 2 * now.scale_x,
                            .scale_y = 2 * now.scale_y,
                            .drawoff_x = now.drawoff_x / 2,
                            .drawoff_y = now.drawoff_y / 2});
  }
}

}  // namespace port

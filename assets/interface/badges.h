#pragma once
#include <string>

namespace interface {

// All achievements, and what belongs to each on the screen: the names of its badge in the gallery
// and of its icon beside the game, and a character that some bring with them. Its words stand in
// the gallery's scene file; art/menu/rm_achievements.py and art/medals.py draw badge and icon.
struct Badge {
  const char* achievement;
  const char* badge;
  const char* character = "";
  const char* icon = badge;
};

inline constexpr Badge kBadges[] = {
    {"not_skip_mg_1", "fin_3_mg_withoutskip", "shade"},
    {"not_skip_mg_2", "fin_5_mg_withoutskip", "vozo"},
    {"not_skip_mg_3", "fin_10_mg_withoutskip"},
    {"not_skip_mg_4", "fin_all_mg_withoutskip", "richard"},
    {"not_skip_ho_1", "fin_3_ho_withouthint"},
    {"not_skip_ho_2", "fin_5_ho_withouthint"},
    {"not_skip_ho_3", "fin_10_ho_withouthint"},
    {"not_skip_ho_4", "fin_all_ho_withouthint"},
    {"ho_three_1", "fin_3ho_3minutes"},
    {"ho_three_2", "fin_5ho_3minutes"},
    {"ho_three_3", "fin_10ho_3minutes"},
    {"ho_three_obj_three", "fin_get3object_ho_3seconds", "", "get3object_ho_3seconds"},
    {"ho_five_obj_five", "fin_get3object_ho_5seconds", "", "get3object_ho_5seconds"},
    {"ho_ten_obj_ten", "fin_get3object_ho_10seconds", "", "get3object_ho_10seconds"},
    {"ho_ten_min", "fin_1ho_10minutes", "james"},
    {"ho_one_min", "fin_1ho_1minutes", "", "fin_1ho_1minute"},
    {"mg_one_min", "fin_1mg_1minutes"},
    {"getsecretroom", "fin_secretroom"}};

}  // namespace interface

/*
 * Plays the extras and the secret room by handing text commands to Do. PlayAgain goes through a
 * table of replays, starts each from its page and lets PlayAsIn feed it the fitting lines of a
 * chapter's script until IsWon says that it is over. Then it waits for the extras' room and checks
 * what progress was kept. FindNext stands apart: each call makes one move towards the current
 * secret task, so it has to be called again and again.
 */
#pragma once
#include <fstream>
#include <sstream>

#include "assets/rules/hints.h"
#include "assets/rules/puzzles.h"
#include "platform/scene_tree.h"
#include "tests/visit.h"

// Somebody who plays what opens when the story is won.
class Winner : public Guest {
 public:
  using Guest::Guest;

  // All scenes ("ho") or all puzzles ("mg"), out of the extras, one after the other.
  void PlayAgain(const std::string& list) {
    Do("press btn_extra_replay" + list);
    const auto& replays = list == "ho" ? kScenes : kPuzzles;
    // The tables must keep the order of the pages in the extras: entry 0 waits for "1/13", entry
    // 12 for "13/13". The 13 is written out, so a longer or shorter table needs it changed too.
    for (size_t i = 0; i < replays.size(); ++i) {
      const auto& [name, script] = replays[i];
      SCOPED_TRACE(name);
      // The first page is already on view when the list opens, so only the later ones need a turn
      // to the right.
      if (i > 0) Do("press btn_extra_change_rgt");
      Do("until text txt_extra_play " + std::to_string(i + 1) + "/13");
      Do("press btn_extra_replay" + list + "_button");
      Do("until level levelscr");
      Do("until free");
      // The room's name is put together from list and entry: "ho" and "background" give
      // "ho_background_scr".
      EXPECT_EQ(room::GetCurrent(), list + "_" + name + "_scr");
      PlayAsIn(script);
      Do("until room rm_extra");
      const platform::Value& won = common::progress_entry("win_" + name + "_scr", "scr");
      if (list == "ho") {
        EXPECT_EQ(won, platform::Value::object()) << "it can be searched anew";
      }
      // A scene must have no "done" left, which reads as 0, while a puzzle must keep 1.
      EXPECT_EQ(won.value("done", 0), list == "mg");
      // Each replay begins on the page where the one before ended, so after a failure the rest
      // would only fail in its wake.
      if (testing::Test::HasFailure()) return;
    }
  }

  // In the secret room: takes what a hint would point at, as soon as it shows.
  void FindNext() {
    Do("until free");
    Do("wait 0.6");  // the room has opened
    // These buttons come before the task: if one of them can be pressed, that press is the whole
    // move and the task waits for the next call.
    for (const std::string text : {"obj_int_tutorial_buttons_left", "obj_int_dialog_secret_button"})
      if (const auto* const button = platform::scene::Find(text);
          platform::scene::OpenPoint(*button)) {
        Do("press " + text);
        return;
      }
    // The task's kind picks the hint record: a kind "lamp" would be looked up as
    // "get_lamp_secret". The record names the room and the object to press.
    const std::string kind = platform::profiles::profile_global()["secret"]["curren_task"];
    const common_impl::HintRecord& target = common_impl::hint()["get_" + kind + "_secret"];
    if (room::GetCurrent() != target.room) {
      // Goes one room further in the list, from the last back to the first, so repeated calls come
      // to the target's room. The gate's name drops the "rm" of both rooms: from "rm_a" to "rm_b"
      // it is "grm_a_b".
      const platform::Names rooms = common::game().room_names;
      const auto here = std::ranges::find(rooms, room::GetCurrent());
      const std::string next = here + 1 == rooms.end() ? rooms.front() : *(here + 1);
      Do("press grm" + here->substr(2) + next.substr(2));
      Do("until room " + next);
      return;
    }
    Do("press " + std::string(target.get_obj));
    Do("wait 0.5");
  }

 private:
  using Replays = std::vector<std::pair<std::string, std::string>>;  // with the chapter's script

  static inline const Replays kScenes = {{"background", "level1/background.play"},
                                         {"mcgraydesk", "level1/mcgraydesk.play"},
                                         {"ordersecret", "level1/ordersecret.play"},
                                         {"inchest", "level2/inchest.play"},
                                         {"intotem", "level2/intotem.play"},
                                         {"intreehouse", "level2/intreehouse.play"},
                                         {"darkannabelongings", "level3/darkannabelongings.play"},
                                         {"onmonument", "level3/onmonument.play"},
                                         {"thefalloftitan", "level3/thefalloftitan.play"},
                                         {"abovegreenhouseext", "levelext/abovegreenhouseext.play"},
                                         {"ancientrecordsext", "levelext/ancientrecordsext.play"},
                                         {"constellationsext", "levelext/constellationsext.play"},
                                         {"writingsext", "levelext/writingsext.play"}};
  // The script is written out beside each name because it can't be derived from it:
  // "battlingmorpheusext" plays "battlingmorpheus.play", and "searchlights" lies under steps.
  static inline const Replays kPuzzles = {{"breakingsecurity", "level1/breakingsecurity.play"},
                                          {"story", "level1/story.play"},
                                          {"waterfall", "level1/waterfall.play"},
                                          {"searchlights", "steps/searchlights.play"},
                                          {"shootingdoor", "level2/shootingdoor.play"},
                                          {"vikingkeeper", "level2/vikingkeeper.play"},
                                          {"defusingbomb", "level3/defusingbomb.play"},
                                          {"fighttheknight", "level3/fighttheknight.play"},
                                          {"gettingout", "level3/gettingout.play"},
                                          {"againstjamesext", "levelext/againstjamesext.play"},
                                          {"battlingmorpheusext", "levelext/battlingmorpheus.play"},
                                          {"paintingext", "levelext/paintingext.play"},
                                          {"planetsext", "levelext/planetsext.play"}};

  // What the chapter's script does to the scene or the puzzle. What is not there belongs to the
  // rest of the chapter, and so do the ways back.
  void PlayAsIn(const std::string& script) {
    // The path is relative to the directory the tests run in. A script that can't be opened ends
    // only this method; the caller goes on.
    std::ifstream lines("tests/play/" + script);
    ASSERT_TRUE(lines) << script;
    for (std::string line; std::getline(lines, line) && !IsWon();) {
      std::istringstream words(line);
      std::string command, object;
      words >> command >> object;
      // An object counts only if it exists when its line is reached, which drops the presses meant
      // for other rooms. Gates, "grm_", are left out even if they exist, since they would lead
      // away.
      const bool acts = (command == "press" || command == "drag") &&
                        platform::scene::Exists(object) && !object.starts_with("grm_") &&
                        object != "obj_int_dialog_video_skip";
      // Waits for a room or a text are dropped, because the replay may never get there and the
      // script would hang on them. An empty line gives no command and is skipped as well.
      const bool waits =
          command == "wait" || (command == "until" && (object == "free" || object == "shown"));
      // The win may come during this wait, so IsWon is asked once more before the press, which
      // would otherwise land after the end.
      if (acts) Do("until free");
      if ((acts && !IsWon()) || waits) Do(line);
    }
  }

  // Over means that the replay's level is gone or, in a puzzle's room, that no puzzle is running
  // any more. A scene has only the first sign.
  static bool IsWon() {
    if (!platform::modules::Find("levelscr")) return true;
    return room::GetCurrent().starts_with("mg_") && common_impl::GetCurrentMgName().empty();
  }
};

#pragma once
#include "platform/platform.h"

// The panel that lies over the game in a developer's build. Nobody else includes this: the game
// tells the panel by name what happens, and players have no such module.
namespace cheater {

using namespace platform;

struct Panel {
  bool on_screen = false, tall = false, shows_frame_rate = false;
  bool is_show_done = false;  // in the list of events
  bool executing = false;     // events are done by the panel, not by the player
  std::string currentroom;
  std::map<std::string, int> column;  // by list: how many columns have left the page
};
Panel& panel();

// A list has pages of five columns. A shift moves the page by columns.
struct Row {
  std::string text;
  Fn press = {};
  double r = 1, g = 1, b = 1;
};
void Fill(const std::string& list, const std::vector<Row>& rows, int shift);
void Show(const std::string& list, int shift = 0);
void ButtonDown(const std::string& list);  // opens it and closes any other, or closes it
void Close();
void Glow(const std::string& sprite, double rest = 1);  // red turns off under the pointer

// The story. Done by the panel, an event changes the game as when a saved one is loaded.
std::string NextEvent(Name but_no = "");        // "" when all are done
void ProgressExecute(const std::string& last);  // and all before it
void ProgressExecuteOne(const std::string& event);
void ProgressStep();
std::vector<Row> ProgressRows();
void LogNextEvent();
void LogNextUse();

void InitConsole();  // a text for the log, typed with the pointer if need be

// Review: notes on a level that stands still, and a picture of both.
void InitReview();
bool IsInReview();
void ReviewKey();           // begins it, then saves the picture and ends it
void FinishNote();          // the one that is being typed, if any
void ScaleMark(double by);  // the one in the hand

// The automatic player, who asks for a hint at every step and does what it shows.
void BotInit();
void BotKey();  // starts or stops it
void HintMade(const std::string& target);
void HandleAltF1();

}  // namespace cheater

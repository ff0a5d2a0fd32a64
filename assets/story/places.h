#pragma once
#include "assets/story/rows.h"

// Rooms, close-ups, hidden-object scenes, mini-games and item views: one constant each, with a list
// `here` of what can be done in it. A place without code of its own includes nothing else.
namespace story {

// What else a place does each time: before it comes, when it is there, before it goes, after.
struct Hooks {
  Steps pre_open;
  Steps open;
  Steps pre_close;
  Steps close;
};

enum class Frame { Over, Under, None };

// A close-up inside a room.
struct Zone {
  std::string word;
  Names finished_by;   // when all are done its gate goes, and the last one closes it
  Names closed_by;     // the last of these closes it, where others do
  std::string opened;  // event of its first opening, with a remark
  Frame frame = Frame::Over;
  std::optional<Point> from;  // where it grows from, if not at the pointer
  Point to = {512, 360};
  std::optional<Point> close_button;
  Rows here;
  Hooks hooks;
};

// The close-up of an item in the bar. Its plus marker shines while something can be done there.
struct ItemView {
  std::string item;
  std::string folder;   // of its pictures, if not called like the item in the bar
  std::string becomes;  // once all else is done: that is taken then, and this one goes
  Names finished_by;    // or else: when all are done it goes, and the last one closes the view
  Condition plus;       // when its plus marker shines, if not simply while its next row can be done
  Rows here;
  Hooks hooks;
};

// An item gathered piece by piece. It can be used when all are there.
struct ItemInPieces {
  std::string item;
  struct Piece {
    std::string event;
    std::string picture;  // inside the item's own
  };
  std::vector<Piece> pieces;
};

struct Inventory {
  Names scenes;  // of larger views: files inv_deploy/mod_<scene>
  std::vector<ItemView> views;
  std::vector<ItemInPieces> in_pieces;
};

// The first time in a room, which is its event opn_<word>. The map marks it visited.
struct Visit {
  Steps anywhere;
  std::optional<std::string> remark;  // bbt_<word>_opn
  Steps then;
};

struct Room {
  std::string word;
  CutScene intro;  // a chapter or a part of it begins here: the room waits in the dark until then
  Visit visit;
  std::vector<Zone> zones;
  Rows here;
  Hooks hooks;
};

struct HiddenScene {
  std::string word;
  std::string room;  // the word of the room that its gate stands in
  std::string gate;  // where it is not called gho_<room>_<word>
  Rows here;
  Hooks hooks;
};

struct MiniGame {
  std::string word;
  std::string room;  // the word of the room that its gate stands in
  Names ambience;
  Names ambience_again;     // where it is another one when played again, from the extras
  bool keeps_gate = false;  // once it is won
  bool no_gate = false;     // only the story leads there
  bool dragged = false;     // touch screens: a drag belongs to the puzzle
  Rows here;
  Hooks hooks;
};

}  // namespace story

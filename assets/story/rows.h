#pragma once
#include <variant>

#include "assets/story/board.h"
#include "assets/story/scene_extra.h"
#include "assets/story/steps.h"

// The rows of a place: what can be done there, and what comes of it.
//
// A field is written only where it differs from what follows from the names. Four kinds of steps
// stand in many rows, and differ in when they run again after a saved game was loaded:
//   start     changes as the action begins       when its room or view is next entered
//   anywhere  bar, map, portraits, in any room   at once
//   scene     the place as it is afterwards      when its room or view is next entered
//   then      remarks, objectives, what follows  never
// What was played needs no steps: it stays as it ended.
namespace story {

// One piece of what the player sees happen; the next begins at its end. The object is shown and
// plays: an animation, a video (vid_...), or, with `keys`, a movement of one property.
struct Shot {
  std::string object;
  std::string tag;  // of the animation, where it is not called like its object
  anim::Property property = anim::Alpha;
  anim::Keys keys;
  std::string sound;
  Condition when;          // asked as it begins, and again after a load; else it is left out
  Steps before;            // changes of the scene
  std::vector<Shot> with;  // play along; nobody waits for them
};
using Action = std::vector<Shot>;

// The answer to a press on something that cannot be done yet.
struct Feedback {
  std::string object;
  std::string tag;
  Names instead_of;  // hidden while it plays, back on their first picture afterwards
  std::vector<Shot> with;
  std::optional<std::string> remark;
  std::optional<std::string> sound;
  Steps before;
  Steps after;
  bool stays = false;  // else the object goes as soon as it can be done
};

struct Pickup {
  std::string event;    // get_<item>
  std::string item;     // in the bar, where it has another name
  std::string pressed;  // spr_<place>_<item>
  std::string from;     // where its flight begins, if not there
  std::string picture;  // in flight, if not the item's own; a file of the place's folder inv/
  std::string note;     // the small picture that a press enlarges into the one to be taken
  Action play;          // once it is taken
  Steps anywhere;
  Steps scene;  // besides its sparkle and its note going
  Steps then;
};

struct Use {
  std::string event;  // use_<item>, on obj_<place>_use_<item>
  std::string item;   // where the event has another name
  Names needs;
  Feedback feedback;
  Steps start;  // besides place and feedback going
  std::optional<std::string> sound;
  Action play;
  Steps anywhere;  // besides the item leaving the bar
  bool keeps_item = false;
  Steps scene;
  Steps then;
};

// A wrong item that gets an answer of its own.
struct WrongUse {
  std::string item;
  std::string place;
  Steps then;
};

struct Click {
  std::string event;    // clk_<thing>
  std::string pressed;  // obj_<place>_clk_<thing>
  Names needs;          // until then a press gets the feedback
  Feedback feedback;
  std::string hint;
  std::string remark;  // as it begins
  Steps start;         // besides the pressed object and the feedback going
  std::optional<std::string> sound;
  Action play;
  Steps anywhere;
  Steps scene;
  Steps then;
};

// Events that achieve something together, in any order. `play` follows the last one's own action.
struct Together {
  Names events;
  Action play;
  Steps scene;
  Steps then;
};

// With `follows` it starts by itself as soon as these events are done and the room is free.
struct CutScene {
  std::string event;  // see_<scene>
  Names follows;
  std::string pressed;
  std::string hint;
  std::string remark;
  std::optional<std::string> sound;  // by default only where there is something to see
  std::optional<std::string> voice;  // by default only with a video
  Action play;
  bool locks = true;  // nothing can be pressed while it plays
  std::string video;  // in the video dialog, where it can be skipped
  Steps before;       // what makes way for it
  Steps anywhere;
  Steps scene;
  Steps then;
};
CutScene SkullAppears(const std::string& event, const Names& follows, const Steps& then = {});

// What a speaker does during a line: `object` plays in place of one picture and leaves another.
struct Gesture {
  std::string object;
  std::string tag;
  std::string instead_of;
  std::string leaves;
  bool locks = true;
};
struct Line {
  std::string icon;
  std::optional<std::string> video;  // vid_<room>_<speaker>_<line>_voc
  Gesture gesture;
  Condition otherwise;  // it has another text then, which ends in _otherwise
};
// A press starts it, what it follows, or the skull button.
struct Talk {
  std::string event;  // dlg_<room>_<speaker>
  Names pressed;
  Names follows;
  std::string skull;  // see_skull_<number>: from then on the skull has this to say

  std::string hint;
  std::string fades;  // room object that makes way for the speaker
  std::vector<Line> lines;
  Steps anywhere;
  Steps scene;
  Steps then;
};

// A puzzle in a zone or an item's view, or one that fills a mini-game.
struct Puzzle {
  std::string event;  // win_<zone> or win_<item>
  Names unlocked_by;
  std::unique_ptr<Board> (*board)() = nullptr;  // New<...>
  Steps unlocked;                               // the scene once it can be played
  Steps can_skip;                               // whenever the skip button is ready
  Action win;
  std::string sound;  // after the common win sound
  Steps anywhere;
  Steps scene;
  Steps then;
};

// A small search: its targets count one at a time, in this order. Its objects are called after the
// event: spr_<x>_ho_<target>_<number>; spr_<x>_win, for the won pop-up; and spr_<x>_panel, whose
// picture is that of the next target, task/<target>.
struct OrderedSearch {
  std::string event;   // win_<zone> or win_<item>
  Names starts_after;  // none: whenever the place opens
  Names targets;
  int of_each = 1;
  double slides = 187;  // how far its panel comes into a close-up
  Steps drawn;          // whenever its things are laid out: what shows how far it is
  Action win;
  std::string reward;  // get_<item>, handed over by the won pop-up; none: no pop-up
  std::string reward_sound = "aud_win_miniho";
  Steps scene;
};

struct Collectible {
  int number = 0;
};
struct MorphItem {
  int number = 0;
};
struct PuzzlePiece {
  int number = 0;
  std::string pressed;  // spr_<place>_collect2_item_<number>
  Steps scene;
};

// A picture that a press enlarges.
struct Note {
  std::string picture;
  std::string opens, closes;  // its sounds, if not those of paper
  Steps then;                 // each time it is put back
};

// Any other press. While `when` holds it comes before what a row binds to the same object.
struct Press {
  std::string object;
  Names after;  // only then it is there
  Condition when;
  Feedback feedback;
  Steps then;
};

// What only stands there has something to say, too: obj_<thing> answers with bbt_<thing>, or with
// what something else says.
inline Press Says(const std::string& thing, const std::string& like = "",
                  const Condition& when = {}) {
  return {.object = "obj_" + thing,
          .when = when,
          .then = {Remark("bbt_" + (like.empty() ? thing : like))}};
}
// The same of a thing with a picture of its own, spr_<thing>.
inline Press PictureSays(const std::string& thing, const std::string& like = "",
                         const Condition& when = {}) {
  Press row = Says(thing, like, when);
  row.object = "spr_" + thing;
  return row;
}

// An item that does not help at obj_<place>, and why: bbt_<remark>.
inline WrongUse Tried(const std::string& item, const std::string& place,
                      const std::string& remark) {
  return {.item = item, .place = "obj_" + place, .then = {Remark("bbt_" + remark)}};
}

// What is there, and has something to say, only after these events.
inline Press SaysAfter(const Names& events, const std::string& thing,
                       const std::string& like = "") {
  Press row = Says(thing, like);
  row.after = events;
  return row;
}

// A loose part spr_<scene>_<name>, dragged onto obj_<scene>_use_<name>.
struct LoosePart {
  std::string name;
  std::string place;  // <name> of the place, where it differs
  std::string sound;
  int sounds = 0;  // one of so many, <sound>1 and on, by chance
  Action play;
  std::string placed;  // picture that lies there afterwards, in place of what was played
  std::string task;    // its own line of the record, where a thing has several parts
  std::string remark;  // to a press on the place
};
// One line of the list. A thing in parts must be put together before it can be found.
struct Find {
  std::string task;
  Names things;         // spr_<scene>_<thing>, where they are not called like the task
  bool marked = false;  // until the scene's own code brings it to light
  Names unfinished;     // pictures that stand there until all parts are placed
  std::vector<LoosePart> parts;
  Action whole;                   // once all parts are placed
  bool by_itself = false;         // not by a press: once it is whole, or by the scene's own code
  std::vector<Names> hint;        // where it differs: its parts, then the things
  bool hint_whole = false;        // only a group of which all can be pressed
  std::vector<Names> hint_again;  // where it is another one when played again, from the extras
};
// A thing that lacks one part. What is seen as it is put together takes the place of the broken
// one.
Find Broken(const std::string& whole, const std::string& broken, LoosePart part);

// When all of `after` are found, the scene changes and others come to light.
struct Reveal {
  Names after;
  Names tasks;  // marked until then
  Action play;
  Steps scene;
  bool locks = true;  // nothing can be found while it plays
};
// What a hidden-object scene is for: things to find by a list. In a close-up the last find changes
// the room at once and closes it; what follows waits until the reward has been taken.
struct ListSearch {
  Names starts_after;  // none: at the first opening
  std::vector<Find> list;
  std::vector<Reveal> reveals;
  std::unique_ptr<SceneExtra> (*extra)() = nullptr;  // New<...>
  std::string panel;                                 // pictures in place of the written list
  Action win;
  std::string reward;   // the item that flies out of the won pop-up
  std::string picture;  // in flight, as of a Pickup
  Steps scene;          // in the room it was entered from, besides its gate going
  Steps then;           // at the last find, in a close-up when the reward has been taken
};

using AnyRow =
    std::variant<Pickup, Use, WrongUse, Click, Together, CutScene, Talk, Puzzle, OrderedSearch,
                 ListSearch, Collectible, MorphItem, PuzzlePiece, Note, Press>;

// Dozens of files list rows. How they are taken, copied and dropped is compiled once, in rows.cpp;
// that halves the time each of them takes.
struct Row : AnyRow {
  template <class Kind>
  Row(Kind);
  Row(const Row&);
  ~Row();
};
struct Rows : std::vector<Row> {
  Rows();
  Rows(std::initializer_list<Row>);
  Rows(const Rows&);
  ~Rows();
};

}  // namespace story

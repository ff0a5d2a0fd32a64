#include "assets/rules/notes.h"

#include "assets/rules/items.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"

// Letters, photographs and newspapers: a press on the small picture lets a large one fly out of it,
// and a press anywhere sends it back.
namespace common_impl {
namespace {

// One for each room; what lies in a zone or an item's view counts for the room below.
struct Note {
  bool open = false;
  bool moving = false;
  common::Hold hold;  // while it moves
  std::string small, large;
  Point from;   // the place of the small picture
  Fn next;      // asked for during a move
  Fn put_back;  // none for windows of a scene, which only the scene closes
};

struct NotesState {
  std::map<std::string, Note> notes;
  std::map<std::string, Point> reading_places;  // by large picture
};

Note& NoteHere() { return modules::State<NotesState>().notes[room::GetCurrent()]; }

std::string Sound(const NoteSounds& own, bool opens) {
  const std::string& sound = opens ? own.opens : own.closes;
  return !sound.empty() ? sound : opens ? "aud_clk_paper" : "aud_clk_paper2";
}

std::string Reading() { return "tmr_note_" + room::GetCurrent(); }

// The small picture, and its shadow if it has one.
Names Lying(const std::string& small) {
  const std::string shadow = small + "_shadow";
  return scene::Exists(shadow) ? Names{small, shadow} : Names{small};
}

void EndMove(Note& note) {
  note.moving = false;
  note.hold.reset();
}

}  // namespace

bool IsNoteOpen() { return NoteHere().open || NoteHere().moving; }

void NoteScale(const std::string& small, const std::string& large, bool notlock, bool notbbt,
               const NoteSounds& sounds) {
  Note& note = NoteHere();
  if (note.moving) {
    note.next = [=] { NoteScale(small, large, notlock, notbbt, sounds); };
    return;
  }
  const std::string word = common::GetObjectName(small);
  const std::string big = large.empty() ? "spr_" + word + "_big" : large;
  const std::string place = PlaceInFront();
  const Point home = modules::State<NotesState>()
                         .reading_places.try_emplace(big, scene::Position(big, place))
                         .first->second;
  const bool opens = !note.open;
  note.moving = true;
  if (!notlock) note.hold = common::Lock();
  common::PlayAudio("sfx", Sound(sounds, opens));
  if (opens) {
    note.small = small;
    note.large = big;
    note.from = scene::Position(small, place);
    note.put_back = notlock ? Fn() : [=] { NoteScale(small, large, notlock, notbbt, sounds); };
    scene::Set(big, {.active = true,
                     .visible = true,
                     .input = true,
                     .alpha = 1,
                     .hit = Rect{-1000, -1000, 2000, 2000}});
    if (!notbbt) ShowBbt("bbt_" + word);
  }

  constexpr double kSeconds = 0.3;
  const Point from = opens ? note.from : home;
  const Point to = opens ? home : note.from;
  const double out = opens ? 0 : 1;
  for (const std::string& picture : Lying(small))
    anim::Run(picture, anim::Alpha, {{0, 0, 1 - out}, {kSeconds, 0, out}});
  anim::Run(big, anim::Place, {{0, 3, from.x, from.y}, {kSeconds, 3, to.x, to.y}});
  anim::Run(big, anim::Scale, {{0, 3, out}, {kSeconds, 3, 1 - out}});
  // Even if the room is left or the picture deleted meanwhile, the move must come to its end.
  common::RunLater(Reading(), kSeconds, [=, &note] {
    note.open = opens;
    if (!opens) {
      scene::Set(big, {.active = false, .input = false, .alpha = 0, .x = home.x, .y = home.y});
    }
    EndMove(note);
    if (note.next) std::exchange(note.next, nullptr)();
  });
}

std::string HeldUp(const std::string& small) {
  const Note& note = NoteHere();
  return note.open && !note.moving && note.small == small ? note.large : "";
}

void PutNoteBack() {
  const Note& note = NoteHere();
  if (note.open && !note.moving && note.put_back) Fn(note.put_back)();
}

// Without a movement, when the player has left the place with a note still open.
void NoteScaleClose(const Names& smalls, const Names& bigs) {
  Note& note = NoteHere();
  note.open = false;
  note.next = nullptr;
  EndMove(note);
  scene::Delete(Reading());
  for (size_t i = 0; i < smalls.size(); ++i) {
    const std::string big = i < bigs.size() ? bigs[i] : smalls[i] + "_big";
    for (const anim::Property moved : {anim::Place, anim::Scale}) anim::Stop(big, moved);
    scene::Set(big, {.input = false, .alpha = 0});
    scene::SetAll(Lying(smalls[i]), {.alpha = 1});
    scene::Set(smalls[i], {.input = true});
  }
}

}  // namespace common_impl

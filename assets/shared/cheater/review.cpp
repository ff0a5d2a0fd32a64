// Review: the level stands still, and whoever tests it pins notes on it. Then all that is to see is
// saved as a picture, and the game goes on.
#include <cmath>

#include "assets/shared/cheater/cheater.h"
#include "assets/shared/common.h"

namespace cheater {
namespace {

const std::string kLayer = "obj_cheater_review_field", kNotes = "cheater_review_notes";
const std::string kMark = "spr_cheater_review_field_mark_";

struct Review {
  bool on = false;
  bool typing = false;  // the newest note is being written
  int notes = 0;        // no number is given twice
};
Review& review() { return modules::State<Review>(); }

// A ring around the place, and a plate with the words beside it.
struct Note {
  explicit Note(int number)
      : ending(std::to_string(number)),
        mark(kMark + ending),
        back("spr_cheater_review_field_back_" + ending),
        link("spr_cheater_review_field_link_" + ending),
        typed("ted_cheater_review_field_text_" + ending),
        text("txt_cheater_review_field_text_" + ending),
        timer("tmr_cheater_review_field_text_" + ending) {}
  std::string ending, mark, back, link, typed, text, timer;
};

// From edge to edge, where they face each other. The plate is two by two without its scale, the
// link as large as the mark.
void LayLink(const Note& note) {
  constexpr double kRadius = 32;
  const scene::State &mark = scene::Get(note.mark), &back = scene::Get(note.back);
  Point from = {mark.x, mark.y}, to = {back.x, back.y};
  const double across = to.x - from.x, down = to.y - from.y;
  if (std::abs(across) > std::abs(down)) {
    from.x += std::copysign(kRadius * mark.scale_x, across);
    to.x -= std::copysign(back.scale_x, across);
  } else {
    from.y += std::copysign(kRadius * mark.scale_y, down);
    to.y -= std::copysign(back.scale_y, down);
  }
  scene::Set(note.link, {.x = (from.x + to.x) / 2,
                         .y = (from.y + to.y) / 2,
                         .scale_x = std::hypot(to.x - from.x, to.y - from.y) / (2 * kRadius),
                         .angle = std::atan2(from.y - to.y, to.x - from.x)});
}

void FitPlate() {
  constexpr double kLine = 24;
  const Note note(review().notes);
  scene::Set(note.back, {.scale_y = std::max(scene::Size(note.typed).y, kLine) / 2});
  timer::Run(note.timer, 0.01, FitPlate);
}

void Put(const std::string& part, const std::string& like, Point at) {
  scene::Clone(like, part, kNotes);
  scene::Set(part, {.x = at.x, .y = at.y});
}

void Pin() {
  if (std::exchange(review().typing, true)) return;
  const Note note(++review().notes);
  const Point at = input::Pointer();
  const Point beside = {at.x + (at.x > 512 ? -186 : 186), at.y};
  Put(note.link, "spr_cheater_default_review_field_link", at);
  Put(note.mark, "spr_cheater_default_review_field_mark", at);
  Put(note.back, "spr_cheater_default_review_field_back", beside);
  Put(note.typed, "ted_cheater_default_review_field_text", beside);
  scene::Set(note.typed, {.typed = FinishNote});
  anim::Loop(note.mark, anim::Color, {{0, 3, 1, 0, 0}, {0.3, 3, 1, 1, 1}, {0.6, 3, 1, 0, 0}});
  scene::Create(scene::Timer, note.timer, kNotes);
  FitPlate();
  LayLink(note);
}

// Its middle goes to the pointer, wherever it was taken.
void LetDrag(const Note& note, const std::string& part, const Names& moved) {
  scene::Set(part, {.input = true,
                    .lift = [] { input::Cursor(CURSOR_NULL); },
                    .carry =
                        [=] {
                          const Point at = input::Pointer();
                          scene::SetAll(moved, {.x = at.x, .y = at.y});
                          LayLink(note);
                        },
                    .drop = [] { input::Cursor(CURSOR_DEFAULT); }});
}

// Films and talks belong to the interface, and would run on.
void StandStill(bool on) { scene::SetAll({"level_root", "interface_root"}, {.active = !on}); }

void Leave() {
  if (!std::exchange(review().on, false)) return;
  review().typing = false;
  scene::Detach(kLayer);
  scene::Delete(kNotes);
  StandStill(false);
  input::Cursor(CURSOR_DEFAULT);  // a mark may have been on its way
}

}  // namespace

bool IsInReview() { return review().on; }

void InitReview() {
  scene::Set(kLayer, {.press = Pin});
  bus::Subscribe("screenshot_saved_message", [](const Value&) { Leave(); });
}

void ReviewKey() {
  if (std::exchange(review().on, true)) {
    FinishNote();
    return bus::Send("save_screenshot_command");
  }
  StandStill(true);
  scene::Attach(kLayer, "application_root");
  scene::Create(scene::Group, kNotes, kLayer);
  anim::Loop("txt_cheater_review_field", anim::Alpha, {{0, 3, 0.5}, {1.5, 3, 1}, {3, 3, 0.5}});
}

// One without words was a slip.
void FinishNote() {
  if (!std::exchange(review().typing, false)) return;
  const Note note(review().notes);
  scene::Props words = scene::Copy(note.typed);
  scene::Delete(note.timer);
  scene::Delete(note.typed);
  if (words.text->empty()) {
    for (const std::string& part : {note.mark, note.back, note.link}) scene::Delete(part);
    return;
  }
  words.input = false;
  scene::Create(scene::Text, note.text, kNotes, words);
  anim::Run(note.mark, anim::Color, {{0.3, 3, 1, 0, 0}});
  LetDrag(note, note.mark, {note.mark});
  LetDrag(note, note.back, {note.back, note.text});
}

void ScaleMark(double by) {
  const std::string mark = input::Dragged();
  if (!mark.starts_with(kMark)) return;
  const double scale = scene::Get(mark).scale_x + by;
  scene::Set(mark, {.scale_x = scale, .scale_y = scale});
}

}  // namespace cheater

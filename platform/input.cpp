#include <algorithm>
#include <cmath>

#include "platform/bus.h"
#include "platform/cursor.h"
#include "platform/device.h"
#include "platform/engine.h"
#include "platform/flights.h"
#include "platform/input_events.h"
#include "platform/letters.h"

namespace platform::input {
namespace {

using scene::Node;
using scene::State;

constexpr double kTap = 4;  // a press that moves less is no drag

struct Hand {
  Point pointer;
  Node* hovered = nullptr;
  Fn gone;  // the leave of what was deleted under the pointer

  Node* pressed = nullptr;
  Point pressed_at;

  Node* dragged = nullptr;
  bool taken = false;   // by a press that did not move: the next one puts it down
  Point grip;           // from the pointer to its origin, on the stage
  Point home;           // where it lay when it was pressed
  unsigned placed = 0;  // how often the game had written its position by then
  bool drop_asked = false;

  struct TextField {
    Node* node;
    bool shown;
    std::string offered;  // the text with which it appeared; the first key replaces it
  };
  std::vector<TextField> text_fields;  // the last one that is shown gets what is typed
};

void Call(const Node& node, Fn State::*handler) {
  if (const Fn& call = node.state.*handler) engine::Run(node.name, call);
}

// What has left the stage or can no longer be dragged has left the hand, too, without a drop.
Node* DraggedNode() {
  Node*& dragged = engine::Own<Hand>().dragged;
  if (dragged && !(dragged->state.drag && scene::UnderRoot(*dragged))) dragged = nullptr;
  return dragged;
}

void Grip(const Node& node) {
  Hand& hand = engine::Own<Hand>();
  const Point origin = scene::ToStage(node)({0, 0});
  hand.grip = {origin.x - hand.pressed_at.x, origin.y - hand.pressed_at.y};
}

void StartDrag(Node& node) {
  Hand& hand = engine::Own<Hand>();
  hand.pressed = nullptr;
  hand.dragged = &node;
  Grip(node);
  const unsigned placed = node.placed;
  Call(node, &State::lift);
  if (DraggedNode() && node.placed != placed) Grip(node);
}

// Many a player takes a thing with one press and gives it with the next. A thing that a press alone
// does something else with, or that moves on a line, stays where it is.
bool IsTakenByPress(const Node& node) {
  const State& state = node.state;
  return state.drag && state.lift && !state.press && !state.release && state.moves == scene::Both &&
         !device::IsPhone();
}

void Follow(Node& node) {
  const Hand& hand = engine::Own<Hand>();
  const scene::Moves moves = node.state.moves;
  if (moves == scene::Nowhere || flights::Carries(node)) return;
  const Point at =
      scene::FromStage(*node.parent, {hand.pointer.x + hand.grip.x, hand.pointer.y + hand.grip.y});
  if (moves != scene::AlongY) scene::Write(node, &State::x, at.x);
  if (moves != scene::AlongX) scene::Write(node, &State::y, at.y);
}

void Drop() {
  Hand& hand = engine::Own<Hand>();
  hand.drop_asked = false;
  if (!DraggedNode()) return;
  flights::ReachPointer();
  Node* const node = std::exchange(hand.dragged, nullptr);
  hand.pressed = node;  // until it is forgotten
  Call(*node, &State::drop);
  if (std::exchange(hand.pressed, nullptr) != node) return;
  if (node->placed != hand.placed || !node->state.drag) return;
  scene::Write(*node, &State::x, hand.home.x);
  scene::Write(*node, &State::y, hand.home.y);
}

void Focus(const Node& node) {
  auto& fields = engine::Own<Hand>().text_fields;
  const auto at = std::ranges::find(fields, &node, &Hand::TextField::node);
  if (at != fields.end()) std::rotate(at, at + 1, fields.end());
}

void FocusWhatAppears() {
  std::vector<const Node*> fresh;
  for (auto& [node, shown, offered] : engine::Own<Hand>().text_fields) {
    const bool before = std::exchange(shown, scene::IsShown(*node));
    if (!shown || before) continue;
    offered = node->state.text;
    fresh.push_back(node);
  }
  for (const Node* const node : fresh) Focus(*node);
}

Hand::TextField* FocusedField() {
  FocusWhatAppears();
  auto& fields = engine::Own<Hand>().text_fields;
  const auto last = std::ranges::find_if(fields.rbegin(), fields.rend(), &Hand::TextField::shown);
  return last == fields.rend() ? nullptr : &*last;
}

// What the next letter is added to.
std::string Begun(Hand::TextField& field) {
  const std::string& text = field.node->state.text;
  return text == std::exchange(field.offered, "") ? "" : text;
}

}  // namespace

void Press(Point point) {
  Hand& hand = engine::Own<Hand>();
  hand.pressed = nullptr;
  // Put down where it is let go: some begin to drag it after all.
  const bool puts_down = std::exchange(hand.taken, false) && DraggedNode();
  if (!puts_down) Drop();  // a release got lost
  Move(point);
  if (Node* const node = puts_down ? nullptr : scene::At(point)) {
    hand.pressed = node;
    hand.pressed_at = point;
    hand.home = {node->state.x, node->state.y};
    hand.placed = node->placed;
    Focus(*node);
  }
  // What makes way now was meant all the same, not what lies behind it.
  bus::Send("press_message");
  if (hand.pressed) Call(*hand.pressed, &State::press);
  Look();
}

void Move(Point point) {
  Hand& hand = engine::Own<Hand>();
  hand.pointer = point;
  flights::FollowPointer();
  if (hand.pressed && hand.pressed->state.drag &&
      std::hypot(point.x - hand.pressed_at.x, point.y - hand.pressed_at.y) >= kTap) {
    StartDrag(*hand.pressed);
  }
  if (Node* const node = DraggedNode()) {
    Follow(*node);
    Call(*node, &State::carry);
  }
  Look();
}

void Release(Point point) {
  Hand& hand = engine::Own<Hand>();
  if (point.x != hand.pointer.x || point.y != hand.pointer.y) Move(point);
  Drop();
  Node* const pressed = std::exchange(hand.pressed, nullptr);
  if (pressed && scene::At(point) == pressed) {
    hand.taken = IsTakenByPress(*pressed);
    hand.taken ? StartDrag(*pressed) : Call(*pressed, &State::release);
  }
  Look();
}

bool KeyWithAlt(int code) {
  constexpr int kF1 = 112;
  if (code != kF1 || !engine::Options().developer) return false;
  bus::Send("alt_f1_message");
  return true;
}

void Key(int code) {
  constexpr int kBackspace = 8, kEnter = 13;
  Hand::TextField* const field = FocusedField();
  if (!field) return;
  if (code == kEnter) return Call(*field->node, &State::typed);
  if (code != kBackspace) return;
  std::string text = Begun(*field);
  letters::RemoveLast(text);
  scene::Set(field->node->name, {.text = text});
}

bool IsTyping() { return FocusedField(); }

void Type(Name utf8) {
  if (Hand::TextField* const field = FocusedField()) {
    scene::Set(field->node->name, {.text = Begun(*field) + std::string(utf8)});
  }
}

void Look() {
  Hand& hand = engine::Own<Hand>();
  if (DraggedNode()) return;
  FocusWhatAppears();
  const Fn gone = std::exchange(hand.gone, {});
  Node* const now = scene::At(hand.pointer);
  if (now == hand.hovered && !gone) return;
  const Node* const before = std::exchange(hand.hovered, now);
  if (gone) engine::Run("leave", gone);
  if (before) Call(*before, &State::leave);
  if (now && hand.hovered == now) Call(*now, &State::enter);
}

bool DropIfAsked() {
  if (!engine::Own<Hand>().drop_asked) return false;
  Drop();
  return true;
}

bool Holds(const Node& node) { return engine::Own<Hand>().dragged == &node && DraggedNode(); }

bool IsPressed(const Node& node) {
  const Node* const pressed = engine::Own<Hand>().pressed;
  return pressed && scene::LiesIn(node, *pressed);
}

void Watch(Node& text_field) {
  engine::Own<Hand>().text_fields.push_back({&text_field, false, ""});
}

void Forget(const Node& node) {
  Hand& hand = engine::Own<Hand>();
  if (hand.hovered == &node) hand.gone = node.state.leave;
  for (Node** held : {&hand.pressed, &hand.hovered, &hand.dragged}) {
    if (*held == &node) *held = nullptr;
  }
  if (node.kind == scene::Field) {
    std::erase_if(hand.text_fields, [&](const auto& one) { return one.node == &node; });
  }
}

Point Pointer() { return engine::Own<Hand>().pointer; }

std::string Dragged() {
  const Node* const node = DraggedNode();
  return node ? node->name : "";
}

void EndDrag() {
  if (!DraggedNode()) return;
  engine::Own<Hand>().drop_asked = true;
  engine::Run("EndDrag", [] {});  // outside of any handler this one's end is the moment
}

void DragMode(int) {}  // one finger drags like a mouse
void MultiTouch(bool) {}

void EndLevel() {
  Hand& hand = engine::Own<Hand>();
  hand.hovered = hand.pressed = hand.dragged = nullptr;
  hand.gone = {};
  hand.drop_asked = false;
  hand.text_fields.clear();
  ForgetCursors();
}

}  // namespace platform::input

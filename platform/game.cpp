#include "platform/game.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <random>
#include <stdexcept>

#include "platform/bus.h"
#include "platform/course.h"
#include "platform/display.h"
#include "platform/input_events.h"
#include "platform/log.h"
#include "platform/saves.h"

namespace platform {
namespace {

struct Kept {
  std::shared_ptr<void> fields;
  void** slot;
};

struct Machine {
  Setup options;
  double stage_width = 0;
  std::mt19937 dice;
  std::vector<Kept> kept;
  int handlers = 0;  // that run now, one inside the other
  bool reporting = false;
  bool closing = false;
  bool running = true;
};

Game* current = nullptr;
std::unique_ptr<Machine> machine;

double Possible(double stage_width) {
  return std::clamp(stage_width, settings::kNarrowStage, settings::kWideStage);
}

// Another handler may only begin when the last one is over.
bool MayGoOn() {
  if (machine->handlers > 0) throw std::logic_error("the game goes on only between its handlers");
  engine::Run("", [] {});  // a level switch may have been asked for from outside
  return machine->running;
}

void Report(const std::string& where, const std::string& what) {
  log::Line(where + ": " + what);
  if (std::exchange(machine->reporting, true)) return;
  bus::Send("script_error_message", {{"what", what}, {"where", where}});
  machine->reporting = false;
}

// What was asked for during a handler and waits for its end.
void Settle() {
  while (!machine->closing) {
    if (engine::SwitchWaits()) {
      engine::SwitchLevel();
    } else if (!input::DropIfAsked()) {
      return;
    }
  }
}

}  // namespace

std::string Digits(double number) {
  constexpr int kDecimals = 6;
  char text[400];
  char* const end =
      std::to_chars(text, std::end(text), number, std::chars_format::fixed, kDecimals).ptr;
  std::string digits(text, end);
  if (digits.find('.') != std::string::npos) {
    digits.erase(digits.find_last_not_of('0') + 1);
    if (digits.back() == '.') digits.pop_back();
  }
  return digits == "-0" ? "0" : digits;
}

Game::Game(Setup setup) {
  if (current) throw std::logic_error("only one game at a time");
  current = this;
  machine = std::make_unique<Machine>();
  machine->dice.seed(setup.seed);
  machine->stage_width = Possible(setup.width);
  machine->options = std::move(setup);
}

Game::~Game() {
  machine->running = false;
  engine::EndScene();
  engine::EndSounds();
  engine::EndSubscriptions();
  engine::EndModules();
  while (!machine->kept.empty()) {
    const Kept last = std::move(machine->kept.back());
    machine->kept.pop_back();
    *last.slot = nullptr;
  }
  machine.reset();
  current = nullptr;
}

Game& CurrentGame() {
  if (!current) throw std::logic_error("there is no game");
  return *current;
}

void Game::Start() { engine::StartLevel("assets/shared/mod_common", Value::array()); }

void Game::Advance(double seconds) {
  if (!MayGoOn()) return;
  if (!saves::Kept()) bus::Send("not_saved_message");
  engine::Pass(seconds);
}

void Game::Press(Point point) {
  if (MayGoOn()) input::Press(point);
}

void Game::Move(Point point) {
  if (MayGoOn()) input::Move(point);
}

void Game::Release(Point point) {
  if (MayGoOn()) input::Release(point);
}

void Game::Key(int code) {
  if (MayGoOn()) engine::TakeKey(code);
}

void Game::Type(Name utf8) {
  if (MayGoOn()) input::Type(utf8);
}

void Game::Resize(double width) {
  const double before = std::exchange(machine->stage_width, Possible(width));
  if (before != machine->stage_width) bus::Send("texture_update_message");
}

void Game::Close() {
  if (std::exchange(machine->closing, true)) return;
  bus::Send("closing_message");
  engine::CarryRecord();
  saves::Finish();
  machine->running = false;
}

bool Game::Click(Name object) {
  const scene::Node* const node = scene::Find(object);
  if (!node) return false;
  const Point middle = scene::Middle(*node);
  if (scene::At(middle) != node) return false;
  Press(middle);
  Release(middle);
  return true;
}

int Game::Random(int from, int to) {
  return std::uniform_int_distribution(from, std::max(from, to))(machine->dice);
}

double Game::Random() { return static_cast<double>(machine->dice()) / (std::mt19937::max() + 1.0); }

bool Game::Running() const { return machine->running; }

}  // namespace platform

namespace platform::engine {

void Keep(std::shared_ptr<void> fields, void** slot) {
  machine->kept.push_back({std::move(fields), slot});
}

const Setup& Options() { return machine->options; }

void TakeKey(int code) {
  constexpr int kEnter = 13, kBack = 27, kSpace = 32, kF1 = 112, kFirstSign = 186;
  const bool writes = code == kSpace || (code >= '0' && code < kF1) || code >= kFirstSign;
  const bool typed = writes && input::IsTyping();
  if (code == kEnter) bus::Send("enter_key_message");
  input::Key(code);
  if (code == kBack) bus::Send("back_key_message");
  if (!machine->options.developer || typed) return;
  for (const Name message : {"debug_key_message", "panel_key_message"}) {
    bus::Send(message, {{"key", code}});
  }
}

double StageWidth() { return machine->stage_width; }

void Run(Name where, Fn handler) {  // NOLINT: a copy, for the reason given in the header
  if (!handler) return;
  struct Inside {
    Inside() { ++machine->handlers; }
    ~Inside() { --machine->handlers; }
  } inside;
  char place[100];  // the handler may delete its object, and the name with it
  const size_t length = where.copy(place, sizeof place);
  try {
    handler();
  } catch (const ContentError&) {
    throw;
  } catch (const std::exception& error) {
    if (machine->options.strict) throw;
    Report({place, length}, error.what());
  }
  if (machine->handlers == 1) Settle();
}

}  // namespace platform::engine

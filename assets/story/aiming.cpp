#include "assets/story/aiming.h"

#include "assets/rules/items.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

namespace story {

std::string AimingGame::Object(const std::string& thing) const {
  return "obj_" + common::GetObjectName(event) + "_" + thing;
}

bool AimingGame::HasRecord() const {
  const Value turn = saved().value("states", Value());
  return turn.is_number_integer() && turn >= 1 && turn <= Turns() + 1;
}

void AimingGame::LogicInit() {
  interface::Button(Object("clk"), [this] { Press(); });
}

void AimingGame::Timers(bool run) {
  if (run && !CheckWin())
    Begin();
  else
    Stop();
}

void AimingGame::Reset() {
  Stop();
  Default();
  Draw();
  Begin();
}

void AimingGame::Begin() {
  for (const SweepingLine& line : lines_) scene::Set(line.object, {.alpha = 0});
  sweeping_ = 0;
  Sweep();
}

void AimingGame::Sweep() {
  const SweepingLine& line = lines_[*sweeping_];
  const double seconds = seconds_[Turn() - 1];
  scene::Set(line.object, {.alpha = 1});
  anim::Loop(line.object, line.along,
             {{0, 3, line.from}, {seconds, 3, line.to}, {2 * seconds, 3, line.from}});
}

void AimingGame::Stop() {
  for (const SweepingLine& line : lines_) anim::Stop(line.object, line.along);
  sweeping_.reset();
}

void AimingGame::Press() {
  if (!sweeping_) return;
  const SweepingLine& line = lines_[*sweeping_];
  anim::Stop(line.object, line.along);
  if (!line.sound.empty()) common::PlayAudio("sfx", line.sound);
  const scene::State& stopped = scene::Get(line.object);
  if (line.along == anim::X)
    scene::Set(Object("check"), {.x = stopped.x});
  else
    scene::Set(Object("check"), {.y = stopped.y});
  if (++*sweeping_ < lines_.size()) return Sweep();

  sweeping_.reset();
  const bool hit = common_impl::ApplyObj(Object("check"), target_);
  Shoot(hit, [this, hit] {
    if (hit) saved()["states"] = Turn() + 1;
    Update();
    if (CheckWin()) return;
    if (IsLost()) return Reset();
    Begin();
  });
}

}  // namespace story

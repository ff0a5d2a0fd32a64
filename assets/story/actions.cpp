// What is played: animations, videos and movements, one after the other.
#include "assets/rules/items.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/lock.h"
#include "assets/story/script.h"

namespace story {

std::string Director::Tag(const Shot& shot) const {
  if (!shot.tag.empty()) return shot.tag;
  const std::string place = "anm_" + place_.word + "_";
  return shot.object.starts_with(place) ? shot.object.substr(place.size())
                                        : common::GetObjectName(common::GetObjectName(shot.object));
}

void Director::PlayShot(const Shot& shot, const Fn& end) {
  if (!shot.when()) {
    if (end) end();
    return;
  }
  Run(shot.before);
  for (const Shot& beside : shot.with) PlayShot(beside, {});
  if (!shot.sound.empty()) common::PlayAudio("sfx", shot.sound);
  if (shot.object.empty()) {
    if (end) end();
    return;
  }
  scene::Set(shot.object, {.active = true, .visible = true});
  if (!shot.keys.empty()) {
    anim::Run(shot.object, shot.property, shot.keys, end);
    return;
  }
  scene::Set(shot.object, {.alpha = 1});
  if (shot.object.starts_with("vid_"))
    video::Play(shot.object, end);
  else
    anim::Play(shot.object, Tag(shot), end);
}

void Director::PlayFrom(const std::shared_ptr<const Action>& action, size_t shot, const Fn& end) {
  if (shot < action->size())
    PlayShot((*action)[shot], [=, this] { PlayFrom(action, shot + 1, end); });
  else if (end)
    end();
}

// A talk may end when its item has been put away by a phone's back key: nothing moves there, and an
// action would wait for ever.
void Director::Play(const Action& action, const Fn& end) {
  if (!open) {
    Settle(action);
    if (end) end();
    return;
  }
  PlayFrom(std::make_shared<const Action>(action), 0, end);
}

void Director::Settle(const Action& action) {
  for (const Shot& shot : action) {
    if (!shot.when()) continue;
    Run(shot.before);
    Settle(shot.with);
    if (shot.object.empty()) continue;
    scene::Set(shot.object, {.active = true, .visible = true});
    if (shot.keys.empty()) {
      scene::Props end = {.alpha = 1, .frame = kLastFrame};
      if (shot.object.starts_with("anm_")) end.tag = Tag(shot);
      scene::Set(shot.object, end);
    } else {
      anim::Key last = shot.keys.back();
      last.time = 0;
      anim::Run(shot.object, shot.property, {last});
    }
  }
}

std::string Director::RemarkOf(const std::string& event, const Feedback& feedback) const {
  return feedback.remark.value_or("bbt_" + place_.word + "_" + event);
}

// It goes when the event is done.
void Director::Tell(const std::string& event, const Feedback& feedback) const {
  const std::string remark = RemarkOf(event, feedback);
  if (remark.empty()) return;
  common_impl::ShowBbt(remark);
  script().answers[event] = remark;
}

void Director::Answer(const std::string& event, const Feedback& feedback) {
  Tell(event, feedback);
  const std::string sound = feedback.sound.value_or(place_.chapter + "/sfx/aud_hh_" + event);
  if (!sound.empty()) common::PlayAudio("sfx", sound);
  if (feedback.object.empty()) {
    Run(feedback.before);
    Run(feedback.after);
    return;
  }
  for (const std::string& other : feedback.instead_of) scene::Set(other, {.alpha = 0});
  // Nothing has changed, so all stands there again as before.
  for (const Shot& beside : feedback.with)
    PlayShot(beside, [object = beside.object] { scene::Set(object, {.frame = 0}); });
  const scene::State& before = scene::Get(feedback.object);
  const int rest = before.frame;
  const double shown = before.visible && feedback.instead_of.empty() ? before.alpha : 0;
  PlayShot({.object = feedback.object, .tag = feedback.tag, .before = feedback.before},
           common::Locked([this, feedback, rest, shown] {
             scene::Set(feedback.object, {.alpha = shown, .frame = rest});
             for (const std::string& other : feedback.instead_of)
               scene::Set(other, {.alpha = 1, .frame = 0, .playing = scene::Get(other).playing});
             Run(feedback.after);
           }));
}

}  // namespace story

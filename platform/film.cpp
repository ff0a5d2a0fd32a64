#include "platform/film.h"

#include <cmath>

#include "platform/anim.h"
#include "platform/bus.h"
#include "platform/course.h"
#include "platform/pictures.h"
#include "platform/video.h"

namespace platform::film {
namespace {

using engine::Time;
using scene::Node;

constexpr Time kFramesPerSecond = 30;
constexpr double kMissing = 0.1;  // how long one on a missing object takes

Time Length(const Node& node) {
  const auto tag = node.reel.tags.find(node.state.tag);
  return std::max(engine::Micro(tag == node.reel.tags.end() ? node.reel.length : tag->second),
                  engine::kShortest);
}

// Whoever waits for the end need not wait long where nothing moves any more: the last drawing
// stands half as long as the others.
Time Lasts(const Node& node, bool awaited) {
  const pictures::Source* const source = node.source;
  const bool drawn = node.kind == scene::Animation && source && !source->IsPainted();
  if (!awaited || !drawn) return Length(node);
  return Length(node) * Time(500 * (1 + source->parts.back().from)) / 1000;
}

int FrameAt(Time passed) { return static_cast<int>(passed * kFramesPerSecond / 1'000'000); }

int LastFrame(const Node& node) {
  const double frames = engine::Seconds(Length(node)) * kFramesPerSecond;
  return std::max(static_cast<int>(std::lround(frames)) - 1, 0);
}

class Film final : public engine::Course {
 public:
  Film(Node& node, bool once, Fn call = {})
      : Course(&node, engine::Stands::AsPicture, 0, std::move(call)), once_(once) {
    Measure();
    hurries = true;
  }

  void Measure() { length = Lasts(*on, bool(end)); }

  void StartAt(int frame) {
    passed = (frame * Time{1'000'000} + kFramesPerSecond - 1) / kFramesPerSecond;
    told_ = passed - 1;
  }

  void Show() override {
    if (Loops()) passed %= length;
    on->state.frame = std::min(FrameAt(passed), LastFrame(*on));
  }

  Time Due() const override {
    if (Loops()) return engine::kNever;
    const auto next = Subtitle();
    return next == on->reel.subtitles.end() ? length : std::min(engine::Micro(next->first), length);
  }

  void Report() override {
    for (auto next = Subtitle();
         next != on->reel.subtitles.end() && engine::Micro(next->first) <= passed;
         next = Subtitle()) {
      told_ = engine::Micro(next->first);
      const std::string text = next->second;
      bus::Send("subtitle_message", {{"show", text.empty() ? 0 : 1}, {"text_id", text}});
      if (over) return;
    }
    if (passed < length) return;
    on->state.playing = false;
    on->state.frame = LastFrame(*on);
    Finish();
  }

 private:
  bool Loops() const { return !once_ && on->state.loop; }
  std::map<double, std::string>::const_iterator Subtitle() const {
    return std::ranges::find_if(
        on->reel.subtitles, [this](const auto& one) { return engine::Micro(one.first) > told_; });
  }

  const bool once_;  // whatever `loop` says
  Time told_ = -1;   // the moment of the last subtitle that was sent
};

}  // namespace

void Stop(Node& node) {
  if (Film* const film = engine::CourseOf<Film>(node)) film->Drop();
  node.state.playing = false;
}

void Play(Name object, const Name* tag, Fn end) {
  Node* const node = scene::Find(object);
  if (!node) {
    if (end)
      engine::Begin(std::make_unique<engine::Course>(nullptr, engine::Stands::Never,
                                                     engine::Micro(kMissing), std::move(end)));
    return;
  }
  Stop(*node);
  if (tag) node->state.tag = *tag;
  node->state.frame = 0;
  node->state.playing = true;
  engine::Begin(std::make_unique<Film>(*node, true, std::move(end)));
}

Change::Change(const Node& node, const scene::Props& props)
    : props_(props),
      exchanged_(props.tag && *props.tag != node.state.tag),
      played_(node.state.playing) {}

void Change::Follow(Node& node) const {
  if (node.kind == scene::Particles || !(exchanged_ || props_.frame || props_.playing)) return;
  const bool plays = props_.playing.value_or(played_ && !props_.frame);
  if (plays && played_ && !exchanged_ && !props_.frame) return;
  Stop(node);
  int& frame = node.state.frame;
  const int last = LastFrame(node);
  frame = exchanged_ && !props_.frame ? 0 : std::clamp(frame, 0, last);
  if (!plays) return;
  if (frame == last) frame = 0;
  node.state.playing = true;
  auto film = std::make_unique<Film>(node, false);
  film->StartAt(frame);
  engine::Begin(std::move(film));
}

void Measure(Node& node) {
  if (Film* const film = engine::CourseOf<Film>(node)) film->Measure();
}

Subtitles Lines() {
  Subtitles lines;
  engine::ForEach<Film>([&](const Film& film) {
    if (lines.empty()) lines = film.on->reel.subtitles;
  });
  return lines;
}

}  // namespace platform::film

namespace platform::video {

void Play(Name object, Fn end) { film::Play(object, nullptr, std::move(end)); }

void Stop(Name object) { anim::Stop(object); }

void Pause(Name object, bool on) {
  const scene::Node* const node = scene::Find(object);
  if (!node) return;
  if (film::Film* const film = engine::CourseOf<film::Film>(*node)) film->held = on;
}

}  // namespace platform::video

namespace platform::scene {

double Progress(const Node& node) {
  if (const film::Film* const film = engine::CourseOf<film::Film>(node)) {
    return static_cast<double>(film->passed) / static_cast<double>(film::Length(node));
  }
  return static_cast<double>(node.state.frame) / std::max(film::LastFrame(node), 1);
}

}  // namespace platform::scene

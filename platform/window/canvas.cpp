#include "platform/window/canvas.h"

#include <algorithm>

namespace platform::window {
namespace {

bool Meet(const Clip& one, const Clip& other) { return !one.And(other).Empty(); }

Clip Around(const Clip& one, const Clip& other) {
  return {std::min(one.left, other.left), std::min(one.top, other.top),
          std::max(one.right, other.right), std::max(one.bottom, other.bottom)};
}

}  // namespace

void Canvas::Begin(int width, int height, double gamma) {
  std::swap(strokes_, before_);
  strokes_.clear();
  changed_.clear();
  whole_ = {0, 0, width, height};
  next_gamma_ = gamma;
}

void Canvas::Draw(SharedPicture picture, const Transform& place, const Tint& tint,
                  const Clip& clip) {
  const Clip area = clip.And({-1, -1, picture->width + 2.0, picture->height + 2.0}, place);
  Note({std::move(picture), place, tint, area});
}

void Canvas::Fill(const Rect& area, const Transform& place, const Tint& tint, const Clip& clip) {
  Note({nullptr, {}, tint, clip.And(area, place)});
}

void Canvas::BeginLayer() {
  layers_.push_back(strokes_.size());
  strokes_.push_back({.kind = Kind::LayerBegins});
}

void Canvas::EndLayer(double opacity) {
  const auto begins = strokes_.begin() + layers_.back(), first = begins + 1;
  layers_.pop_back();
  // What covers nothing of its own layer can fade by itself, which is quicker.
  const auto covers = [&](const Stroke& one) {
    return one.kind != Kind::Paint || std::any_of(first, strokes_.end(), [&](const Stroke& other) {
             return &one != &other && Meet(one.area, other.area);
           });
  };
  if (std::none_of(first, strokes_.end(), covers)) {
    for (auto stroke = first; stroke != strokes_.end(); ++stroke) stroke->tint.color.a *= opacity;
    strokes_.erase(begins);
    return;
  }
  Clip area = first->area;
  for (auto stroke = first + 1; stroke != strokes_.end(); ++stroke)
    area = Around(area, stroke->area);
  begins->area = area;
  strokes_.push_back({.tint = {{.a = opacity}}, .area = area, .kind = Kind::LayerEnds});
}

void Canvas::Note(Stroke stroke) {
  stroke.area = stroke.area.And(whole_);
  if (!stroke.area.Empty() && stroke.tint.color.a > 0) strokes_.push_back(std::move(stroke));
}

void Canvas::Stay() { std::swap(strokes_, before_); }

void Canvas::Finish() {
  if (Clip::Of(picture_) != whole_ || gamma_ != next_gamma_) {
    picture_.width = whole_.right, picture_.height = whole_.bottom;
    picture_.pixels.assign(size_t(picture_.width) * picture_.height, 0xFF000000);
    gamma_ = next_gamma_;
    before_.clear();
  }
  Compare();
  for (const Clip& area : changed_) Repaint(area);
}

// What is gone, what is new, and what lies in another order now.
void Canvas::Compare() {
  auto old = before_.begin();
  for (const Stroke& stroke : strokes_) {
    const auto same = std::find(old, before_.end(), stroke);
    if (same == before_.end()) {
      Change(stroke.area);
      continue;
    }
    for (; old != same; ++old) Change(old->area);
    ++old;
  }
  for (; old != before_.end(); ++old) Change(old->area);
}

// Areas that meet become one, so that nothing is painted twice.
void Canvas::Change(Clip area) {
  const auto meets = [&](const Clip& other) { return Meet(area, other); };
  for (auto other = std::ranges::find_if(changed_, meets); other != changed_.end();
       other = std::ranges::find_if(changed_, meets)) {
    area = Around(area, *other);
    changed_.erase(other);
  }
  changed_.push_back(area);
}

void Canvas::Keep(const Clip& area, Picture& below) const {
  below.width = area.right - area.left, below.height = area.bottom - area.top;
  const size_t size = size_t(below.width) * below.height;
  if (below.pixels.size() < size) below.pixels.resize(size);
  for (int y = 0; y < below.height; ++y)
    std::copy_n(picture_.Row(area.top + y) + area.left, below.width, below.Row(y));
}

void Canvas::Repaint(const Clip& area) {
  size_t open = 0;
  for (int y = area.top; y < area.bottom; ++y)
    std::fill_n(picture_.Row(y) + area.left, area.right - area.left, 0xFF000000);
  for (const Stroke& stroke : strokes_) {
    const Clip part = stroke.area.And(area);
    if (part.Empty()) continue;
    if (stroke.kind == Kind::LayerBegins) {
      if (++open > below_.size()) below_.emplace_back();
      Keep(part, below_[open - 1]);
    } else if (stroke.kind == Kind::LayerEnds) {
      window::Draw(picture_, below_[--open], Shifted(part.left, part.top),
                   {{.a = 1 - stroke.tint.color.a}}, part);
    } else if (stroke.picture) {
      window::Draw(picture_, *stroke.picture, stroke.place, stroke.tint, part);
    } else {
      window::Fill(picture_, part, stroke.tint);
    }
  }
  Brighten(picture_, area, gamma_);
}

}  // namespace platform::window

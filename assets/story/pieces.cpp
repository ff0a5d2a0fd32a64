#include "assets/story/pieces.h"

#include "assets/rules/items.h"
#include "assets/shared/audio.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/interface.h"

namespace story {
namespace {

void PlayEffect(const std::string& sound) {
  if (!sound.empty()) common::PlayAudio("sfx", sound);
}

}  // namespace

void OnDrag(const Piece& piece, const std::function<void(bool there)>& drop) {
  constexpr double kInFront = 1000;
  const std::string& object = piece.object;
  const auto lift = [piece] {
    PlayEffect(piece.lifted);
    if (!piece.hand.empty()) scene::Attach(piece.object, piece.hand);
    scene::Set(piece.object, {.z = kInFront});
  };
  const auto put_down = [piece, drop, rest = scene::Get(object).z] {
    PlayEffect(piece.dropped);
    // What is dropped while an item's view is open can only belong there.
    const bool in_view = !interface::GetCurrentInv().empty();
    const bool there = in_view ? scene::Overlap(piece.object, piece.place)
                               : common_impl::ApplyObj(piece.object, piece.place);
    scene::Set(piece.object, {.z = rest});
    drop(there);
  };
  scene::Set(object, {.enter = [] { input::Cursor(CURSOR_HAND); },
                      .leave = [] { input::Cursor(CURSOR_DEFAULT); },
                      .lift = lift,
                      .drop = put_down});
}

}  // namespace story

#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Close-ups of letters and pictures.
struct NoteSounds {
  std::string opens, closes;
};
void NoteScale(const std::string& small, const std::string& big = "", bool notlock = false,
               bool notbbt = false, const NoteSounds& sounds = {});
void NoteScaleClose(const Names& smalls, const Names& bigs = {});
bool IsNoteOpen();                             // in this room; then no item can be used
std::string HeldUp(const std::string& small);  // its large picture, if that is open
void PutNoteBack();

}  // namespace common_impl

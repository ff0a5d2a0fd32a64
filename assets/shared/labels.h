#pragma once
#include "platform/looks.h"

// What is written and drawn on objects whose pictures are not there.
namespace labels {

// The text that says what an object is, tsk_<place>_<thing>; several of a kind may share it.
std::string Given(platform::Name name);

platform::looks::Label Of(const platform::scene::Node&);
std::string SubjectOf(const platform::scene::Node&);

}  // namespace labels

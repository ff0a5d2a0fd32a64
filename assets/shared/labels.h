#pragma once
#include "platform/looks.h"

// What is written and drawn on objects whose pictures are not there.
namespace labels {

// What the scene's own texts call an object: tsk_<place>_<thing> or pop_<thing>. Several of a kind
// may share one. "" when it has no name.
std::string Given(const platform::scene::Node&);

// What players call an object. "" when there is only the name of the object or its file.
std::string NameOf(const platform::scene::Node&);

// Whether players wait for the end of a film. What goes on and on is scenery, and so is all that
// moves behind the menu.
bool IsAwaited(const platform::scene::Node&);

// How many subtitles of a film have come. Each has a picture of its own.
int SubtitlesTold(const platform::scene::Node&);

// What is written on a page that has been brought near: the words that its remark quotes.
std::string WordsOn(const platform::scene::Node& page);

platform::looks::Label Of(const platform::scene::Node&);
std::string SubjectOf(const platform::scene::Node&);

}  // namespace labels

#pragma once

namespace interface {

// The kinds of levels, by what stands around them.
enum class Around : char { Chapter = 'C', Replay = 'R', Menu = 'M', SecretRoom = 'S' };

void WidgetsAdd(Around level);  // the table stands in interface.cpp

}  // namespace interface

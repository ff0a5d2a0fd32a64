#pragma once
#include "assets/shared/interface/widget.h"

namespace interface {

// The three who carry the story. Their numbers stand in the saved record: `agent`, how many have
// joined, and `currentagent`, whom the player is now.
inline const Names agents_all = {"agent", "james", "gray"};
int AgentsJoined();
int CurrentAgent();  // 1 to 3
std::string CurrentAgentName();

// One who has not joined yet is a blank.
std::string AgentPicture(const std::string& folder_and_size, size_t agent);

}  // namespace interface

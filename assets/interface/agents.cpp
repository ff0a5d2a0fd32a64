#include "assets/interface/agents.h"

#include <algorithm>

#include "assets/shared/common.h"

namespace interface {

int AgentsJoined() { return common::progress_common().value("agent", 1); }

int CurrentAgent() {
  return std::clamp(common::progress_common().value("currentagent", 1), 1, int(agents_all.size()));
}

std::string CurrentAgentName() { return agents_all[CurrentAgent() - 1]; }

std::string AgentPicture(const std::string& folder_and_size, size_t agent) {
  const bool joined = int(agent) <= AgentsJoined();
  return "assets/interface/resources/" + folder_and_size +
         (joined ? agents_all[agent - 1] : "noname");
}

}  // namespace interface

#include "assets/rules/secret_room.h"

#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/secret_room.h"

// The secret room's part of the saved record, which every player has.
namespace common_impl {

void SecretroomInit() {
  if (profiles::profile_global().contains("secret")) return;
  Value& record = secret::Record();
  record = {{"game", false}, {"best_time", 0}};
  for (const char* badge : secret::kBadges) record["achiev"][badge] = false;
  ResetSecretroom();
}

void ResetSecretroom() {
  Value& record = secret::Record();
  record["curr_time"] = 0;
  record["curren_task"] = "";
  for (const char* badge : secret::kBadges) record["achiev_temp"][badge] = true;
  for (const secret::Room& room : secret::kRooms)
    for (const secret::Kind& kind : secret::kKinds)
      record["location"][room.name][kind.name] = std::vector<bool>(kind.in_each_room);
}

}  // namespace common_impl

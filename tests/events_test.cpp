#include <gtest/gtest.h>

#include "assets/shared/common.h"
#include "tests/house.h"

using namespace platform;

namespace {

// Handlers write their letter as they run.
struct Events : testing::Test {
  void Subscribe(const std::string& event, const std::string& letter, const std::string& place) {
    common::AddSubscriber(
        event, [this, letter] { ran += letter; }, place);
  }
  house::Visit hall;
  std::string ran;
};

TEST_F(Events, RunWhereTheyBelongAndWaitElsewhere) {
  Subscribe("bell", "a", "instant");
  Subscribe("bell", "b", "rm_hall");
  Subscribe("bell", "c", "rm_garden");
  Subscribe("bell", "z", "zz_chest");
  common::CallEventHandler("bell");
  EXPECT_EQ(ran, "ab");
  common::CallEventHandler("bell");
  EXPECT_EQ(ran, "abab");
  common::CallEventHandler("nobody listens", "zz_chest");
  EXPECT_EQ(ran, "ababzz");
  common::GotoRoom("rm_garden");
  EXPECT_EQ(ran, "ababzzcc") << "the garden changes before the way there begins";
}

TEST_F(Events, FiredByAHandlerRunBeforeTheNextOne) {
  common::AddSubscriber("bell", [this] {
    ran += "(";
    common::CallEventHandler("echo");
    ran += ")";
  });
  Subscribe("bell", "b", "rm_hall");
  Subscribe("echo", "e", "rm_hall");
  common::CallEventHandler("bell");
  EXPECT_EQ(ran, "(be)") << "the walk inside takes what waits for the hall, front to back";
}

TEST_F(Events, AWalkInsideLetsTheOuterOnePassOverOne) {
  Subscribe("old", "a", "rm_hall");
  common::AddSubscriber(
      "old",
      [this] {
        ran += "b";
        common::CallEventHandler("new");
      },
      "rm_garden");
  Subscribe("old", "c", "rm_garden");
  Subscribe("new", "d", "rm_hall");
  common::AddSubscribersToQueue("old");
  common::CallRoomEventHandlers("rm_garden");
  EXPECT_EQ(ran, "bad");
  common::CallRoomEventHandlers("rm_garden");
  EXPECT_EQ(ran, "badc");
}

}  // namespace

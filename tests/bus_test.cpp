#include <gtest/gtest.h>

#include "platform/platform.h"

namespace platform {
namespace {

class Bus : public testing::Test {
 protected:
  // Subscribes a handler that writes its name down.
  void Listen(const std::string& name, bus::Life life = bus::Level) {
    bus::Subscribe(
        "news", [this, name](const Value&) { heard += name; }, life);
  }
  std::string Send() {
    heard.clear();
    bus::Send("news");
    return heard;
  }

  Game game{{.strict = true}};
  std::string heard;
};

TEST_F(Bus, SendsToAllInTheOrderOfSubscribing) {
  Listen("a");
  Listen("b");
  Listen("c");
  EXPECT_EQ(Send(), "abc");
}

TEST_F(Bus, PassesTheRecordOrNull) {
  Value heard_record = 1;
  bus::Subscribe("news", [&](const Value& record) { heard_record = record; });
  bus::Send("news");
  EXPECT_EQ(heard_record, nullptr);
  bus::Send("news", {{"hint_state", true}});
  EXPECT_EQ(heard_record, (Value{{"hint_state", true}}));
}

TEST_F(Bus, WhoeverSubscribesInAHandlerHearsTheNextMessage) {
  bus::Subscribe("news", [&](const Value&) {
    if (heard.empty()) Listen("new");
    heard += "1";
  });
  Listen("2");
  EXPECT_EQ(Send(), "12");
  EXPECT_EQ(Send(), "12new");
}

TEST_F(Bus, AHandlerMaySendTheSameMessageAgain) {
  bus::Subscribe("news", [&](const Value& record) {
    heard += "(";
    if (record.is_null()) bus::Send("news", 1);
    heard += ")";
  });
  EXPECT_EQ(Send(), "(())");
}

TEST(BusFailure, OneBadHandlerSilencesNoOther) {
  Game game;
  int heard = 0;
  Value reported;
  bus::Subscribe("script_error_message", [&](const Value& record) {
    reported = record;
    throw std::runtime_error("once more");  // must not be reported in turn
  });
  bus::Subscribe("news", [](const Value&) { throw std::runtime_error("broken"); });
  bus::Subscribe("news", [&](const Value&) { ++heard; });
  bus::Send("news");
  EXPECT_EQ(heard, 1);
  EXPECT_EQ(reported["what"], "broken");
  EXPECT_EQ(reported["where"], "news");
}

}  // namespace
}  // namespace platform

#pragma once
#include <gtest/gtest.h>

#include "assets/offer.h"
#include "assets/shared/common.h"
#include "platform/play/play.h"
#include "tests/folder.h"

// A player who has gone through this script. What cannot be done fails the test.
class Guest {
 public:
  explicit Guest(const std::string& script) { player_.Play("tests/play/steps/" + script); }

  void Do(const std::string& line) {
    try {
      player_.Do(line);
    } catch (const platform::play::Failure& failure) {
      FAIL() << line << ": " << failure.what();
    }
  }
  platform::Game& game() { return player_.game(); }

 private:
  const TemporaryFolder saves_;
  platform::play::Player player_{{.saves = saves_.path, .strict = true}, OfferGame};
};

// One in the first chapter who has come as far as this event.
class Visit : public Guest {
 public:
  Visit(const std::string& event, const std::string& room) : Guest("new_game.play"), event_(event) {
    Do("story " + event + " in " + room);
    Do("until room " + room);
    Do("until free");
  }

  void GoTo(const std::string& room) {
    common::GotoRoom(room);
    Do("until room " + room);
    Do("until free");
  }

  platform::Value& record() const { return common::progress_entry(event_); }

 private:
  const std::string event_;
};

class MiniGame : public Visit {
 public:
  explicit MiniGame(const std::string& word) : Visit("win_" + word, "mg_" + word), word_(word) {}

  void ComeAgain() {
    platform::modules::Call("mg_" + word_, "PreClose");
    platform::modules::Call("mg_" + word_, "PreOpen");
  }

 private:
  const std::string word_;
};

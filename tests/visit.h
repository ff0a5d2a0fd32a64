#pragma once
#include <gtest/gtest.h>

#include "assets/offer.h"
#include "assets/shared/common.h"
#include "platform/play/play.h"
#include "tests/folder.h"

// A player who has just come to a mini-game of the first chapter.
class Visit {
 public:
  explicit Visit(const std::string& word) : word_(word) {
    player_.Play("tests/play/steps/new_game.play");
    Do("story win_" + word + " in mg_" + word);
    Do("until room mg_" + word);
    Do("until free");
  }

  void Do(const std::string& line) {
    try {
      player_.Do(line);
    } catch (const platform::play::Failure& failure) {
      FAIL() << line << ": " << failure.what();
    }
  }

  void ComeAgain() {
    platform::modules::Call("mg_" + word_, "PreClose");
    platform::modules::Call("mg_" + word_, "PreOpen");
  }

  void GoTo(const std::string& room) {
    common::GotoRoom(room);
    Do("until room " + room);
    Do("until free");
  }

  platform::Value& record() const { return common::progress_entry("win_" + word_); }
  platform::Game& game() { return player_.game(); }

 private:
  const std::string word_;
  const TemporaryFolder saves_;
  platform::play::Player player_{{.saves = saves_.path}, OfferGame};
};

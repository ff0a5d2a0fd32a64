#pragma once
#include "platform/play/play.h"
#include "tests/folder.h"

namespace chapters {

// A piece of the story. Hints alone must lead through it.
struct Way {
  std::string begins;  // event
  std::string room;
  std::string ends;
};

// The scripts of a chapter lie in tests/play/<level>, and tests/play/<level>.play plays all of them
// in turn. Their first lines say where they begin: "# From see_intro_1 in rm_qvoffice".
struct Chapter {
  std::string level;
  std::vector<Way> ways;
  platform::Names never;  // the events of places that the story does not lead to
};
const std::vector<Chapter>& All();
void PrintTo(const Chapter&, std::ostream*);

// Somebody who plays one chapter, and has come as far as this event.
class Player {
 public:
  Player(const std::string& level, const std::string& event, const std::string& room,
         platform::Setup device = {});

  void Do(const std::string& line) { player_.Do(line); }
  void ComeBack();                        // closes the game and takes it up where it was left
  const platform::Value& Record() const;  // of this chapter's progress
  platform::Game& game() { return player_.game(); }

 protected:
  const std::string& type() const { return type_; }  // of progress

 private:
  TemporaryFolder folder_;
  platform::play::Player player_;
  std::string type_;
};

}  // namespace chapters

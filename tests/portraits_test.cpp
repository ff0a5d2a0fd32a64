#include <random>

#include "assets/rules/events.h"
#include "tests/visit.h"

using namespace platform;

namespace {

// A player in front of the four ancestors, who can be put in order now.
class Portraits : public testing::Test, public Visit {
 protected:
  Portraits() : Visit("win_wallwithportraits", "rm_mcgraystudy") { Open(); }

  void Open() {
    Do("press gzz_mcgraystudy_wallwithportraits");
    Do("until free");
  }

  void Press(int portrait) {
    Do("press spr_wallwithportraits_photo" + std::to_string(portrait));
    Do("until free");
  }

  Value& Order() const { return record()["states"]; }
};

TEST_F(Portraits, TheChosenOneChangesPlacesWithTheNext) {
  const std::string close = "press obj_int_frame_subroom_button_zz_wallwithportraits";
  struct {
    const char* between;
    std::vector<std::string> lines;
    int next;
    std::vector<int> order;
  } const cases[] = {
      {"nothing", {}, 1, {1, 3, 2, 4}},
      {"the same again", {}, 4, {4, 3, 2, 1}},
      {"a new start", {"press obj_int_button_reset"}, 1, {1, 3, 2, 4}},
      {"a look at the room", {close, "press gzz_mcgraystudy_wallwithportraits"}, 2, {2, 3, 4, 1}},
      {"another day",
       {"restart", "include tests/play/steps/come_back.play",
        "press gzz_mcgraystudy_wallwithportraits"},
       1,
       {4, 3, 2, 1}},
  };
  for (const auto& [between, lines, next, order] : cases) {
    SCOPED_TRACE(between);
    Do("press obj_int_button_reset");
    Press(4);
    for (const std::string& line : lines) Do(line);
    Press(next);
    EXPECT_EQ(Order(), Value(order));
  }
}

TEST_F(Portraits, CanBePutInOrderWhateverWasPressed) {
  std::minstd_rand random(1);
  for (int press = 0; press < 30 && !common_impl::IsEventDone("win_wallwithportraits"); ++press)
    Press(static_cast<int>(random() % 4) + 1);
  for (int place = 1; place <= 4;) {
    const int there = Order()[place - 1];
    if (there == place) {
      ++place;
      continue;
    }
    Press(place);
    Press(there);
  }
  Do("until done win_wallwithportraits within 5");
}

TEST_F(Portraits, HangAnewAfterADamagedRecord) {
  for (const Value& damaged : {Value({1, 2, 2, 9}), Value({1, 2, 3}), Value("lost"), Value()}) {
    Order() = damaged;
    Do("press obj_int_frame_subroom_button_zz_wallwithportraits");
    Open();
    EXPECT_EQ(Order(), Value({4, 3, 2, 1})) << damaged;
  }
}

}  // namespace

#include <random>
#include <set>

#include "assets/rules/back_key.h"
#include "tests/visit.h"

using namespace platform;

namespace {

constexpr int kNodes = 20;

std::string Button(int node) { return "obj_treehouse_btn_" + std::to_string(node); }

// A player in front of the overgrown tree house, with the glove in place.
class Thicket : public Visit {
 public:
  Thicket() : Visit("win_treehouse", "rm_vodezuzmansion") { Open(); }

  void Open() { Do("press gzz_vodezuzmansion_treehouse"), Do("until free"); }
  void Close() {
    Do("press obj_int_frame_subroom_button_zz_treehouse"), Do("until zone none"), Do("until free");
  }
  void Come(const Value& thorns, const Value& glove) {
    Close();
    record()["states"] = thorns;
    record()["cur_pos"] = glove;
    Open();
  }
  void Go(int node) { Do("press " + Button(node)), Do("until free"); }

  int Thorns() const {
    int thorns = 0;
    for (const Value& thorn : record()["states"]) thorns += thorn.get<int>();
    return thorns;
  }
  static std::set<int> Lit() {
    std::set<int> lit;
    for (int node = 1; node <= kNodes; ++node)
      if (scene::Get("spr_treehouse_thorn_" + std::to_string(node) + "_light").visible)
        lit.insert(node);
    return lit;
  }

  // The next step of the shortest way to a thorn, along the branches that are drawn.
  int StepToNearestThorn() const {
    const int glove = record()["cur_pos"];
    std::map<int, int> first = {{glove, 0}};
    std::vector<int> reached = {glove};
    for (size_t next = 0; next < reached.size(); ++next) {
      const int from = reached[next];
      if (record()["states"][from - 1] == 1) return first[from];
      for (int to = 1; to <= kNodes; ++to) {
        const std::string ends = std::to_string(100 * std::min(from, to) + std::max(from, to));
        if (!scene::Exists("spr_treehouse_branch_" + ends) || first.contains(to)) continue;
        first[to] = from == glove ? to : first[from];
        reached.push_back(to);
      }
    }
    return 0;
  }
};

TEST(TreeHouse, TheGloveCutsWhatItComesTo) {
  Thicket visit;
  EXPECT_EQ(visit.Thorns(), 15);
  EXPECT_EQ(visit.Lit(), std::set({16, 19}));
  visit.Go(16);
  EXPECT_EQ(visit.Thorns(), 14);
  EXPECT_EQ(visit.Lit(), std::set({12, 13, 18, 19}));
  visit.Go(18);
  EXPECT_EQ(visit.Thorns(), 14);
  EXPECT_EQ(scene::Get("obj_treehouse_hand_mmg").x, scene::Get(Button(18)).x);
  visit.Do("press obj_int_button_reset");
  EXPECT_EQ(visit.Thorns(), 15);
}

TEST(TreeHouse, ThornsGrowBackWhileThePlayerLooksOn) {
  Thicket visit;
  visit.Do("wait 4");
  visit.Close();
  visit.Do("wait 20");
  visit.Open();
  visit.Do("wait 4");
  EXPECT_EQ(visit.Thorns(), 15);
  visit.Do("wait 1.1");
  EXPECT_EQ(visit.Thorns(), 16);
  visit.Do("wait 60");
  EXPECT_EQ(visit.Thorns(), 19);
  EXPECT_EQ(visit.record()["states"][17], 0) << "under the glove";
}

TEST(TreeHouse, StandsStillWhileItsRulesAreRead) {
  for (const bool back_key : {false, true}) {
    Thicket visit;
    visit.Do("press obj_int_button_info");
    visit.Do("wait 20");
    EXPECT_EQ(visit.Thorns(), 15);
    back_key ? common_impl::AndroidBackPressed() : visit.Do("press obj_dialog_transpanent");
    visit.Do("wait 5.5");
    EXPECT_EQ(visit.Thorns(), 16);
  }
}

TEST(TreeHouse, CanBeClearedWhateverGrowsThere) {
  std::minstd_rand random(1);
  for (int round = 0; round < 5; ++round) {
    Thicket visit;
    const int glove = 1 + static_cast<int>(random() % kNodes);
    Value thorns = Value::array();
    for (int node = 1; node <= kNodes; ++node)
      thorns.push_back(node != glove && random() % 4 > 0 ? 1 : 0);
    SCOPED_TRACE(thorns.dump() + " from " + std::to_string(glove));
    visit.Come(thorns, glove);
    int steps = 0;
    for (; visit.Thorns() > 0 && steps < 200; ++steps) visit.Go(visit.StepToNearestThorn());
    ASSERT_LT(steps, 200);
    visit.Do("expect done win_treehouse");
  }
}

TEST(TreeHouse, BeginsAnewFromADamagedRecord) {
  Thicket visit;
  const Value thorns = visit.record()["states"];
  for (const auto& [states, glove] : std::vector<std::pair<Value, Value>>{
           {{1, 0}, 18}, {thorns, 21}, {thorns, "here"}, {7, 3}, {Value(20, 2), 3}}) {
    visit.Come(states, glove);
    EXPECT_EQ(visit.record()["states"], thorns);
    EXPECT_EQ(visit.record()["cur_pos"], 18);
  }
}

}  // namespace

#include <gtest/gtest.h>

#include "assets/offer.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/story/aiming.h"
#include "assets/story/boxes.h"
#include "assets/story/chapter.h"
#include "assets/story/contacts.h"
#include "assets/story/director.h"
#include "assets/story/picture_strip.h"
#include "assets/story/walks.h"
#include "assets/story/wheels.h"
#include "platform/cursor.h"
#include "platform/play/play.h"
#include "tests/folder.h"

// A fair with one of each: the boards and searches that stand in several chapters.
using namespace platform;

namespace story {
namespace {

// The goose is asleep until the apple has been taken.
class Stall : public PictureStrip {
  bool CanTake(const std::string& thing, bool in_reach) const override {
    return in_reach && (thing != "goose" || IsFound("apple"));
  }
};
const HiddenScene stall = {
    .word = "stall",
    .room = "fair",
    .here = {ListSearch{
        .list = {{"apple"}, {"bell"}, {"cap"}, {"drum"}, {"egg"}, {"fan"}, {"goose"}, {"prize"}},
        .reveals = {{.after = {"apple", "bell", "cap", "drum", "egg", "fan", "goose"},
                     .tasks = {"prize"},
                     .scene = {Show("spr_stall_prize"), Enable("spr_stall_prize")}}},
        .extra = New<Stall>,
        .panel = "obj_stall_taskpanel",
        .reward = "bear"}}};

const Boxes boxes = {
    .word = "wagon",
    .things = {{"cup"}},
    .gap = "gap",
    .piece = [](const std::string&) { return LoosePart{.play = {{"anm_wagon_mend"}}}; },
    .whole = {.things = {"kite"}}};
const HiddenScene wagon = {
    .word = "wagon", .room = "fair", .here = {InBoxes(boxes, {.reward = "kite"})}};

class Gallery : public AimingGame {
 public:
  Gallery()
      : AimingGame(
            {{"spr_gallery_line1", anim::X, 212, 812}, {"spr_gallery_line2", anim::Y, 234, 534}},
            {2, 1}, "spr_gallery_tin") {}
  void Draw() override {}
  void Shoot(bool /*hit*/, const Fn& end) override { end(); }
};
const MiniGame gallery = {
    .word = "gallery",
    .room = "fair",
    .here = {Puzzle{.event = "win_gallery", .board = New<Gallery>, .then = {GoTo("rm_fair")}}}};

const Wheels wheels = {.event = "win_booth",
                       .areas = "obj_booth_wheel_",
                       .signs = "spr_booth_wheel_",
                       .hint = "obj_booth_hint",
                       .heights = {-60, 0, 60, 120},
                       .start = {1, 3},
                       .right = {2, 1}};
const Room fair = {.word = "fair",
                   .visit = {.remark = ""},
                   .zones = {{.word = "booth",
                              .here = {Wheel(wheels, 1), Wheel(wheels, 2),
                                       CutScene{.event = "win_booth", .hint = wheels.hint}},
                              .hooks = {.pre_open = {ShowWheels(wheels)}}}}};

void ShowNumber(Director&, int contact) {
  scene::Set("txt_deploy_inv_phone_number", {.text = std::to_string(contact)});
}
const Contacts contacts = {
    .item = "phone",
    .arrows = {"anm_deploy_inv_phone_up_light", "anm_deploy_inv_phone_down_light"},
    .shown = ShowNumber,
    .leads_to = {"clk_phone1", "clk_phone2"}};
const Inventory inventory = {
    .scenes = {"phone"},
    .views = {{.item = "phone",
               .here = {ContactUp(contacts), ContactDown(contacts), CutScene{.event = "clk_phone1"},
                        CutScene{.event = "clk_phone2"}}}}};

const Chapter chapter = {.level = "level1",
                         .inventory = &inventory,
                         .rooms = {&fair},
                         .scenes = {&stall, &wagon},
                         .games = {&gallery},
                         .tasks = {{"opn_fair"},
                                   {"opn_stall"},
                                   {"win_stall"},
                                   {"opn_wagon"},
                                   {"win_wagon"},
                                   {"win_gallery"},
                                   {"win_booth"},
                                   {"clk_phone1"},
                                   {"clk_phone2"}}};

}  // namespace
}  // namespace story

namespace {

struct Fair {
  Fair() {
    player.Play("tests/play/steps/new_game.play");
    player.Do("until done opn_fair");
    player.Do("until free");
  }
  void Play(const std::string& lines) {
    std::istringstream each(lines);
    for (std::string line; std::getline(each, line, ';');) {
      try {
        player.Do(line);
      } catch (const play::Failure& failure) {
        FAIL() << line << ": " << failure.what();
      }
    }
  }
  void GoTo(const std::string& room) {
    common::GotoRoom(room);
    Play("until room " + room + ";until free");
  }

  TemporaryFolder saves;
  play::Player player{{.assets = {"tests/fair", "assets"}, .saves = saves.path, .strict = true},
                      [] {
                        OfferGame();
                        story::Offer(story::chapter);
                      }};
};

// ---- Pictures in a strip

const Names kStall = {"apple", "bell", "cap", "drum", "egg", "fan", "goose"};

// The strip from its left end, and the things that can be taken.
void ExpectStrip(const Names& pictures, const Names& open) {
  for (size_t i = 0; i < pictures.size(); ++i)
    EXPECT_EQ(scene::Get("spr_stall_taskpanel_" + pictures[i]).x, -250 + 120.0 * i) << pictures[i];
  for (const std::string& thing : kStall)
    EXPECT_EQ(scene::Exists("spr_stall_" + thing) && scene::Get("spr_stall_" + thing).input,
              std::ranges::count(open, thing) > 0)
        << thing;
}

TEST(PictureStrip, ClosesUpAfterEachFind) {
  Fair fair;
  fair.GoTo("ho_stall");
  ExpectStrip(kStall, {"apple", "bell", "cap", "drum", "egg"});
  fair.Play("hover spr_stall_cap");
  EXPECT_EQ(input::ShownCursor()->image, "assets/cursors/cursor") << "sweeping finds it all";
  fair.Play("press spr_stall_cap;wait 2");
  ExpectStrip({"apple", "bell", "drum", "egg", "fan", "goose"},
              {"apple", "bell", "drum", "egg", "fan"});

  // The goose comes into reach, and sleeps on.
  fair.Play("press spr_stall_egg;wait 2");
  ExpectStrip({"apple", "bell", "drum", "fan", "goose"}, {"apple", "bell", "drum", "fan"});
  fair.Play("press spr_stall_apple;wait 2");
  ExpectStrip({"bell", "drum", "fan", "goose"}, {"bell", "drum", "fan", "goose"});

  for (const char* thing : {"goose", "bell", "fan", "drum", "prize"})
    fair.Play(std::string("press spr_stall_") + thing);
  fair.Play("press obj_int_dialog_ho_button;until room rm_fair;until item inv_bear");
}

TEST(PictureStrip, IsWholeAgainAfterAnInterruptedMove) {
  for (const bool load : {false, true}) {
    Fair fair;
    fair.GoTo("ho_stall");
    fair.Play("press spr_stall_bell;wait 0.8");
    fair.GoTo("rm_fair");
    if (load) fair.Play("include tests/play/steps/come_back.play");
    fair.GoTo("ho_stall");
    ExpectStrip({"apple", "cap", "drum", "egg", "fan", "goose"},
                {"apple", "cap", "drum", "egg", "fan"});
    fair.Play("wait 1");
    ExpectStrip({"apple", "cap", "drum", "egg", "fan", "goose"},
                {"apple", "cap", "drum", "egg", "fan"});
  }
}

// ---- Pieces in boxes

TEST(Boxes, GiveTheirPieceWhenTheirThingsAreFound) {
  Fair fair;
  fair.GoTo("ho_wagon");
  fair.Play("expect not open spr_wagon_photo_panel_1;press spr_wagon_cup;until free");
  fair.GoTo("rm_fair");
  fair.Play("include tests/play/steps/come_back.play");
  fair.GoTo("ho_wagon");
  EXPECT_LT(scene::Get("txt_wagon_cup").r, 0.1);
  fair.Play("drag spr_wagon_photo_panel_1 to obj_wagon_use_gap_1;press obj_int_dialog_ho_button");
  fair.Play("until room rm_fair;until item inv_kite");
}

// ---- Lines that sweep

void Shoot(Fair& fair, double x, double y) {
  for (const auto& [line, at] : {std::pair("spr_gallery_line1", x), {"spr_gallery_line2", y}}) {
    const bool first = at == x;
    const auto away = [&] {
      const scene::State& now = scene::Get(line);
      return std::abs((first ? now.x : now.y) - at);
    };
    for (int look = 0; look < 1000 && away() > 20; ++look) fair.player.game().Advance(0.01);
    EXPECT_TRUE(fair.player.game().Click("obj_gallery_clk"));
  }
}

TEST(AimingGame, IsWonByAHitInEachTurn) {
  Fair fair;
  fair.GoTo("mg_gallery");
  const Value& turn = common::progress_entry("win_gallery")["states"];
  Shoot(fair, 300, 384);
  Shoot(fair, 512, 500);
  EXPECT_EQ(turn, 1) << "missed";
  Shoot(fair, 512, 384);
  EXPECT_EQ(turn, 2);

  fair.GoTo("rm_fair");
  fair.GoTo("mg_gallery");
  EXPECT_EQ(turn, 2);
  fair.Play("press obj_int_button_reset;wait 0.1");
  EXPECT_EQ(turn, 1);
  Shoot(fair, 512, 384);
  Shoot(fair, 512, 384);
  fair.Play("until room rm_fair;expect done win_gallery");
}

// ---- What walks by itself

TEST(Walks, EndWhereTheWayEndsOrWhereSomebodyIsMet) {
  Fair fair;
  const auto wait = [&](double seconds) { fair.player.game().Advance(seconds); };
  int ends = 0, meetings = 0;
  story::Patrol("spr_fair_cat", {{500, 500}, {500, 600, 3, -1}, {500, 500}}, 0.01);
  story::Watch("tmr_fair_watch", "spr_fair_dog", {"spr_fair_cat"}, [&] {
    ++meetings;
    story::Halt("spr_fair_dog");
    timer::Stop("tmr_fair_watch");
  });
  story::Walk("spr_fair_dog", {{100, 100}, {200, 100}}, 0.01, [&] { ++ends; });
  wait(0.5);
  EXPECT_EQ(scene::Get("spr_fair_cat").scale_x, -1);
  story::Walk("spr_fair_dog", {{100, 100}, {150, 100}, {150, 200}}, 0.01, [&] { ++ends; });
  wait(1.4);
  EXPECT_EQ(ends, 0);
  wait(0.2);
  EXPECT_EQ(ends, 1) << "that of the second way only";
  EXPECT_EQ(meetings, 0);

  story::Walk("spr_fair_dog", {{100, 550}, {900, 550}}, 0.005, [&] { ++ends; });
  wait(10);
  EXPECT_EQ(meetings, 1);
  EXPECT_EQ(ends, 1);
  EXPECT_LT(scene::Get("spr_fair_dog").x, 560);
  EXPECT_NE(scene::Get("spr_fair_cat").y, 500) << "walks on";
}

// ---- A lock of wheels

TEST(Wheels, OpenWhenAllShowTheirSign) {
  Fair fair;
  fair.Play("press gzz_fair_booth;until zone zz_booth;until free");
  const auto hint = [] { return scene::Get("obj_booth_hint").x; };
  EXPECT_EQ(hint(), -100);
  fair.Play("press obj_booth_wheel_1;until free");
  EXPECT_EQ(hint(), 100);
  fair.Play("include tests/play/steps/come_back.play;press gzz_fair_booth;until zone zz_booth");
  fair.Play("until free");
  EXPECT_EQ(hint(), -100) << "begins anew";
  fair.Play("press obj_booth_wheel_2;until free");
  EXPECT_EQ(scene::Get("spr_booth_wheel_2").y, -60) << "after the last sign comes the first";
  fair.Play("expect not done win_booth;press obj_booth_wheel_1;until done win_booth");
}

// ---- Three contacts

TEST(Contacts, LeadOnOneAfterTheOther) {
  Fair fair;
  interface::InventoryItemAdd("inv_phone");
  fair.Play("press inv_phone;until view deploy_inv_phone;until free");
  const struct {
    const char *button, *number, *done;
  } presses[] = {{"up", "1", ""},
                 {"down", "2", ""},
                 {"up", "1", ""},
                 {"down", "2", ""},
                 {"down", "1", "clk_phone1"},
                 {"down", "2", ""},
                 {"down", "3", "clk_phone2"},
                 {"down", "3", ""},
                 {"up", "2", ""}};
  for (const auto& [button, number, done] : presses) {
    fair.Play(std::string("press obj_deploy_inv_phone_") + button + ";wait 0.5");
    EXPECT_EQ(scene::Get("txt_deploy_inv_phone_number").text, number);
    EXPECT_EQ(scene::Get("anm_deploy_inv_phone_up_light").alpha, *number != '1');
    if (*done) fair.Play(std::string("expect done ") + done);
  }
}

}  // namespace

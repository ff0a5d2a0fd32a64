/*
 * Turns the description of a chapter into modules that can be loaded, and starts the chapter.
 * Offer checks the chapter's events against those offered before, then registers its inventory,
 * rooms, scenes, games and the chapter itself. Once the chapter's module is made, its Start
 * operation puts up the widgets, fills the shared game state with names and tasks, and loads the
 * level. NewTutorial supplies the tutorial's record when the loaded progress has none.
 */
#include "assets/levels/common/chapter.h"

#include "assets/levels/common/common_impl.h"
#include "assets/levels/common/script.h"
#include "assets/shared/chapters.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "platform/hooks.h"

namespace story {
namespace {

using namespace interface;

// What stands on screen around every chapter. Larger depths lie in front.
const std::pair<Name, std::optional<double>> kWidgets[] = {
    {InterfaceWidget_Pause, 10000000},
    {InterfaceWidget_BtnMenu, 20},
    {InterfaceWidget_BtnGuide, 20},
    {InterfaceWidget_BtnHint, 20},
    {InterfaceWidget_BtnSkip, 20},
    {InterfaceWidget_BtnInfo, 9},
    {InterfaceWidget_BtnReset, 9},
    {InterfaceWidget_Inventory, 9},
    {InterfaceWidget_TaskPanel, 10},
    {InterfaceWidget_Effects, 11},
    {InterfaceWidget_BtnMap, 18},
    {InterfaceWidget_DialogHo, 22},
    {InterfaceWidget_BtnLock, 0},
    {InterfaceWidget_Lock, 1501},
    {InterfaceWidget_FrameSubroom, 8},
    {InterfaceWidget_ItemPanel, {}},
    {InterfaceWidget_Popup, 27},
    {InterfaceWidget_BlackBarText, 1500},
    {InterfaceWidget_Dialog, 26},
    {InterfaceWidget_DialogVideo, 26},
    {InterfaceWidget_DialogStory, {}},
    {InterfaceWidget_DialogCharacter, 9},
    {InterfaceWidget_StrategyGuide, 28},
    {InterfaceWidget_Window, {}},
    {InterfaceWidget_Tutorial, 27},
    {InterfaceWidget_Map, 26},
    {InterfaceWidget_PanelNotification, 0},
    {InterfaceWidget_Deploy_Inv, 9},
    {InterfaceWidget_Dialog_Hint, 0},
    {InterfaceWidget_Button_Task, 1},
    {InterfaceWidget_Button_Skull, 1},
    {InterfaceWidget_Dialog_Task, 20},
    {InterfaceWidget_MiniHO, 18},
    {InterfaceWidget_Button_Portrait, 11},
    {InterfaceWidget_Portrait, 9},
    {InterfaceWidget_Dialog_Portrait, 22},
    {InterfaceWidget_all_collectibles, 19},
    {InterfaceWidget_collectibles2, 18},
    {InterfaceWidget_collectibles, 18},
    {InterfaceWidget_achievements, 18},
    {InterfaceWidget_morph, 18},
};

// Holds a reference to the description and no copy, so the chapter must outlive the module.
class ChapterModule : public modules::Module {
 public:
  explicit ChapterModule(const Chapter& chapter) : chapter_(chapter) {
    ops["Start"] = [this](const std::string& key_number) { Start(key_number); };
  }

 private:
  // The items' handlers must be there before the level load replays the saved events; what was
  // collected and the tutorial belong to the record that it brings.
  void Start(const std::string& key_number) {
    for (const auto& [widget, depth] : kWidgets) WidgetAdd(widget, depth);
    common::Chapter& game = common::game();
    // Names are a prefix and the word, so a room with the word "hall" becomes "rm_hall". The rooms
    // go in first because LevelLoad below is given the front of this list; the list must not be
    // empty by then.
    for (const Room* room : chapter_.rooms) game.room_names.push_back("rm_" + room->word);
    for (const HiddenScene* scene : chapter_.scenes) game.room_names.push_back("ho_" + scene->word);
    for (const MiniGame* one : chapter_.games) game.room_names.push_back("mg_" + one->word);
    game.room_names.insert(game.room_names.end(), chapter_.more.begin(), chapter_.more.end());
    // The event, its room and what must come before it are passed on in the order of the chapter's
    // tasks.
    for (const Task& task : chapter_.tasks)
      game.progress_names_room.push_back({task.event, task.room, task.after});

    const std::string inventory = chapter_.level + "_inv";
    // The module is loaded first, as the hook is addressed to it by name; its Init must run before
    // LevelLoad.
    modules::Load("assets/levels/" + chapter_.level + "/mod_" + inventory);
    modules::Hook(inventory, "Init");
    // Progress is kept under the name of the record, which several levels may share, and not under
    // the level's own.
    const std::string progress = common::ProgressOf(chapter_.level);
    common::LevelLoad(chapter_.level, progress, game.room_names.front(), key_number,
                      {"rm_credits", "rm_collectibles2", "rm_collectibles", "rm_achievements"});

    common_impl::CollectiblesLoad();
    common_impl::Collectibles2Load();
    common_impl::MorphLoad();
    Value& records = profiles::profile_global()["progress"][progress];
    // Made only when absent, so that a player who returns keeps the pages already seen. In a
    // shared record the tutorial of the chapter started first stays.
    if (!records.contains("see_tutorial")) records["see_tutorial"] = NewTutorial(chapter_.tutorial);
    KeyUpdate();
    common_impl::PlayMusEnv();
    Refresh();
  }

  const Chapter& chapter_;
};

// Chapters of one record share its events: the player would find done what he did in another.
void CheckEvents(const Chapter& chapter) {
  struct Offered {
    std::map<std::pair<std::string, std::string>, std::string> levels;  // by record and event
  };
  // Kept in the modules' state between calls, so that each chapter is compared with those offered
  // earlier.
  auto& levels = modules::State<Offered>().levels;
  // A chapter that is offered again first drops its own entries, or it would be reported as
  // clashing with itself.
  std::erase_if(levels, [&](const auto& one) { return one.second == chapter.level; });
  for (const Task& task : chapter.tasks) {
    // The first to claim an event in a record keeps it. If two levels share a record and both have
    // the event "door", the second is reported and the first is named; the same event twice in one
    // chapter is reported too. The same event in different records is no clash.
    const auto [first, is_new] =
        levels.try_emplace({common::ProgressOf(chapter.level), task.event}, chapter.level);
    if (!is_new)
      log::Fault(chapter.level + ": " + first->second + " has an event " + task.event + " already");
  }
}

}  // namespace

// Builds the record of a tutorial not yet begun, with its flags at 0. Pages are keyed by number
// and ending, so page 2 with the ending "_b" becomes "tutorial_page_2_b"; of two pages with the
// same key the later one replaces the earlier.
Value NewTutorial(const std::vector<Page>& pages, const std::string& ending) {
  Value all = Value::object();
  for (const Page& page : pages) {
    // A fresh array for each page, so a page without arrows gets an empty list and not a missing
    // one.
    Value arrows = Value::array();
    for (const Arrow& arrow : page.arrows)
      arrows.push_back({{"pos_x", arrow.at.x},
                        {"pos_y", arrow.at.y},
                        {"ang", arrow.angle},
                        {"target", arrow.target}});
    all["tutorial_page_" + std::to_string(page.number) + ending] = {{"shown", 0},
                                                                    {"noskip", page.noskip},
                                                                    {"posx", page.at.x},
                                                                    {"posy", page.at.y},
                                                                    {"arrows", arrows}};
  }
  return {{"done", 0},
          {"start", 0},
          {"state", {{"no", 0}, {"currentpage", "tutorial_page_1"}, {"pages", all}}}};
}

// The inventory must not be null, since it is dereferenced here.
void Offer(const Chapter& chapter) {
  CheckEvents(chapter);
  Offer(*chapter.inventory, chapter.level);
  for (const Room* room : chapter.rooms) Offer(*room, chapter.level);
  for (const HiddenScene* scene : chapter.scenes) Offer(*scene, chapter.level);
  for (const MiniGame* game : chapter.games) Offer(*game, chapter.level);
  // The maker runs only later, when the module is wanted, and captures the chapter by reference:
  // pass one that lives as long as the offer does, not a temporary.
  modules::Offer("assets/levels/" + chapter.level + "/mod_" + chapter.level, chapter.level,
                 [&chapter] { return std::make_unique<ChapterModule>(chapter); });
}

}  // namespace story

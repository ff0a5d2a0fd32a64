#include "assets/story/chapter.h"

#include "assets/rules/collectibles.h"
#include "assets/shared/audio.h"
#include "assets/shared/chapters.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/around.h"
#include "assets/shared/interface/interface.h"
#include "assets/story/script.h"
#include "platform/hooks.h"

namespace story {
namespace {

class ChapterModule : public modules::Module {
 public:
  explicit ChapterModule(const Chapter& chapter) : chapter_(chapter) {
    ops["Start"] = [this](const std::string& key_number) { Start(key_number); };
    ops["CatchUp"] = [](const Value& arguments) {  // with a developer, who has done these events
      Names events;
      for (const Value& event : arguments.at(0)) events.push_back(event);
      CatchUp(events);
    };
  }

 private:
  // The items' handlers must be there before the level load replays the saved events; what was
  // collected and the tutorial belong to the record that it brings.
  void Start(const std::string& key_number) {
    interface::WidgetsAdd(interface::Around::Chapter);
    common::Chapter& game = common::game();
    for (const Room* room : chapter_.rooms) game.room_names.push_back("rm_" + room->word);
    for (const HiddenScene* scene : chapter_.scenes) game.room_names.push_back("ho_" + scene->word);
    for (const MiniGame* one : chapter_.games) game.room_names.push_back("mg_" + one->word);
    game.room_names.insert(game.room_names.end(), chapter_.more.begin(), chapter_.more.end());
    for (const Task& task : chapter_.tasks)
      game.progress_names_room.push_back({task.event, task.room, task.after});

    const std::string inventory = chapter_.level + "_inv";
    modules::Load("assets/levels/" + chapter_.level + "/mod_" + inventory);
    modules::Hook(inventory, "Init");
    // Called when all places are there and the player is in none.
    modules::Find(inventory)->ops["Load"] = [this] { CheckNames(chapter_); };
    const std::string progress = common::ProgressOf(chapter_.level);
    common::PlayMusEnv();  // until the place in which it goes on has a tune of its own
    common::LevelLoad(chapter_.level, progress, game.room_names.front(), key_number,
                      {"rm_credits", "rm_collectibles2", "rm_collectibles", "rm_achievements"});

    common_impl::CollectiblesLoad();
    common_impl::Collectibles2Load();
    common_impl::MorphLoad();
    Value& records = profiles::profile_global()["progress"][progress];
    if (!records.contains("see_tutorial")) records["see_tutorial"] = NewTutorial(chapter_.tutorial);
    interface::KeyUpdate();
    Refresh();
  }

  const Chapter& chapter_;
};

// Chapters of one record share its events: the player would find done what he did in another.
void CheckEvents(const Chapter& chapter) {
  struct Offered {
    std::map<std::pair<std::string, std::string>, std::string> levels;  // by record and event
  };
  auto& levels = modules::State<Offered>().levels;
  std::erase_if(levels, [&](const auto& one) { return one.second == chapter.level; });
  for (const Task& task : chapter.tasks) {
    const auto [first, is_new] =
        levels.try_emplace({common::ProgressOf(chapter.level), task.event}, chapter.level);
    if (!is_new)
      log::Fault(chapter.level + ": " + first->second + " has an event " + task.event + " already");
  }
}

}  // namespace

Value NewTutorial(const std::vector<Page>& pages, const std::string& ending) {
  Value all = Value::object();
  for (const Page& page : pages) {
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

void Offer(const Chapter& chapter) {
  CheckEvents(chapter);
  Offer(*chapter.inventory, chapter.level);
  for (const Room* room : chapter.rooms) Offer(*room, chapter.level);
  for (const HiddenScene* scene : chapter.scenes) Offer(*scene, chapter.level);
  for (const MiniGame* game : chapter.games) Offer(*game, chapter.level);
  modules::Offer("assets/levels/" + chapter.level + "/mod_" + chapter.level, chapter.level,
                 [&chapter] { return std::make_unique<ChapterModule>(chapter); });
}

}  // namespace story

// Small searches: things in a close-up that are found one at a time, in a fixed order.
#include "assets/rules/events.h"
#include "assets/rules/found.h"
#include "assets/rules/hints.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/lock.h"
#include "assets/story/script.h"

namespace story {
namespace {

class SmallSearch {
 public:
  SmallSearch(Director& director, const OrderedSearch& row)
      : director_(director),
        row_(row),
        word_(common::GetObjectName(row.event)),
        in_view_(director.place().kind == Place::InView) {
    for (const std::string& target : row.targets)
      for (int number = 1; number <= row.of_each; ++number) {
        const std::string object = Object(target, number);
        director.OnFind(object, [this, target, object] { Find(target, object); });
      }
    panel_ = "spr_" + word_ + "_panel";
    away_ = scene::Get(panel_).x;
    win_ = {.event = row.event, .play = row.win, .scene = row.scene};
    win_.then = {[this](Director&) {
      if (!in_view_ && scene::Get(panel_).x == away_) ClearUp();  // it left before the win was over
      if (!row_.reward.empty()) Reward();
    }};
    director.Remember(win_);
    director.Need(row.drawn);
    director.Need(Mention::Event, row.starts_after);
    director.Need(Mention::Event, row.reward);
    director.Need(Mention::Object,
                  {panel_, panel_ + "_picture", "txt_" + word_ + "_panel_ho_count"});
    if (row.reward.empty())  // until it is seen, a hint leads there
      director.Hint(row.event, {.type = common_impl::HintType::Win});
    else
      director.Need(Mention::Object, "spr_" + word_ + "_win");
  }

  bool Running() const { return Done(row_.starts_after)() && !IsDone(row_.event); }

  void Update() {
    Draw();
    if (Running() && AllFound()) Win();
  }

  void Draw() {
    if (!Running()) return ClearUp();
    Value& record = common::progress_entry(row_.event);
    if (!record.contains("cur_task") || !record.contains("states")) {
      record["cur_task"] = 1;
      record["states"] = Value::object();
      for (const std::string& target : row_.targets) record["states"][target] = Value::array();
    }
    const size_t current = record["cur_task"];
    director_.Run(row_.drawn);
    LayOut(record["states"]);
    if (!AllFound()) ShowTask(row_.targets[current - 1], record["states"]);
  }

  // The place can be seen. If the game was closed during the win, that plays now.
  void Begin() {
    if (!Running()) return;
    if (!AllFound()) return Panel(true);
    ClearUp();
    Win();
  }

  // It waits beyond an edge of the close-up and slides in from there. In an item's view it fades.
  void Panel(bool shown) {
    if (in_view_)
      return anim::Run(panel_, anim::Alpha, {{0, 2, shown ? 0. : 1.}, {0.6, 2, shown ? 1. : 0.}},
                       [this] { ClearUp(); });
    const double here = away_ + (away_ < 0 ? row_.slides : -row_.slides);
    anim::Run(panel_, anim::X, {{0, 2, shown ? away_ : here}, {0.6, 2, shown ? here : away_}},
              [this] { ClearUp(); });
  }

 private:
  bool AllFound() const {
    return common::progress_entry(row_.event).value("cur_task", size_t(1)) > row_.targets.size();
  }

  // Nothing is left to find.
  void ClearUp() const {
    if (IsDone(row_.event) || AllFound()) scene::Set(panel_, {.visible = false});
  }

  std::string Object(const std::string& target, int number) const {
    return "spr_" + word_ + "_ho_" + target + "_" + std::to_string(number);
  }

  static bool IsFound(const Value& found, const std::string& target, const std::string& object) {
    const auto& names = found.value(target, Value::array());
    return std::find(names.begin(), names.end(), object) != names.end();
  }

  // What was found in an earlier game lies there again after a load, and is hidden.
  void LayOut(const Value& found) const {
    for (const std::string& target : row_.targets)
      for (int number = 1; number <= row_.of_each; ++number) {
        const std::string object = Object(target, number);
        const bool there = !IsFound(found, target, object);
        scene::Set(object, {.visible = there, .input = there, .alpha = there});
      }
  }

  void ShowTask(const std::string& target, const Value& found) {
    Names wanted;
    for (int number = 1; number <= row_.of_each; ++number)
      if (const std::string object = Object(target, number); !IsFound(found, target, object))
        wanted.push_back(object);
    if (scene::Get(panel_).visible)  // else a note in the scene tells it
      scene::Set(panel_ + "_picture", {.res = director_.place().folder + "task/" + target});
    scene::Set("txt_" + word_ + "_panel_ho_count",
               {.text = std::to_string(found.value(target, Value::array()).size()) + "/" +
                        std::to_string(row_.of_each)});
    if (!wanted.empty())
      director_.Hint(row_.reward.empty() ? row_.event : row_.reward,
                     {.type = common_impl::HintType::Click, .use_place = wanted.front()});
  }

  void Find(const std::string& target, const std::string& object) {
    if (!Running()) return;
    Value& record = common::progress_entry(row_.event);
    const size_t current = record["cur_task"];
    if (current > row_.targets.size() || row_.targets[current - 1] != target) return;
    Value& found = record["states"][target];
    found.push_back(object);
    if (found.size() == static_cast<size_t>(row_.of_each)) record["cur_task"] = current + 1;
    if (!in_view_ && AllFound())
      return common_impl::PlayEffectHO(object, common::Locked([this] { Update(); }));
    common_impl::PlayEffectHO(object);  // first: a win may delete what it lies in
    Update();                           // the next one can be pressed at once
    scene::Set(object, {.visible = true, .alpha = 1});
  }

  void Win() {
    Panel(false);
    director_.Perform(win_);
  }

  // The reward counts already; it is handed over when the player closes the pop-up.
  void Reward() {
    const bool has_it = common_impl::IsEventDone(row_.reward);
    common_impl::SetEventDone(row_.reward);
    if (common::IsCatchingUp()) {
      if (!has_it) director_.Fire(row_.reward);
      return;
    }
    common::PlayAudio("sfx", row_.reward_sound);
    interface::DialogHoShow("spr_" + word_ + "_win", [this] { director_.Fire(row_.reward); });
  }

  Director& director_;
  const OrderedSearch row_;
  const std::string word_;  // that its objects are called after
  const bool in_view_;
  std::string panel_;
  double away_ = 0;
  Deed win_;
};

}  // namespace

void Bind(Director& director, const OrderedSearch& row) {
  const auto search = std::make_shared<SmallSearch>(director, row);
  director.On("PreOpen", [search] { search->Draw(); });
  director.On("Open", [search] { search->Begin(); });
  director.On("PreClose", [search] {
    if (search->Running()) search->Panel(false);
  });
  for (const std::string& event : row.starts_after)
    common::AddSubscriber(
        event,
        [&director, search] {
          if (!director.open) return;
          search->Draw();
          search->Begin();
        },
        director.place().scope);
}

}  // namespace story

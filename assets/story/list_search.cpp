// Searches by a list: things to find in any order, some of them in pieces that must first be put
// together, some only to be seen when others are found.
#include "assets/rules/achievements.h"
#include "assets/rules/hints.h"
#include "assets/rules/items.h"
#include "assets/rules/searches.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/pieces.h"
#include "assets/story/script.h"

namespace story {

namespace {

const scene::Props kThere = {.active = true, .visible = true, .input = true, .alpha = 1};

Names Things(const Find& find) { return find.things.empty() ? Names{find.task} : find.things; }

// Its own line of the record says that a part has been placed.
const std::string& LineOf(const Find& find, const LoosePart& part) {
  return part.task.empty() ? find.task : part.task;
}

// One list as it is played. Nothing is kept here: what was found, placed and revealed stands in the
// record of the win, and the scene is put back from there whenever the player comes.
class Search {
 public:
  Search(Director& director, const ListSearch& row)
      : director_(director), row_(row), word_(director.place().word), event_("win_" + word_) {
    if (row.extra) extra_ = row.extra();
  }

  void Init();
  void Restore();
  void Open();
  void Leave();
  void Complete();
  void ChangeRoom();
  void Reward();

  bool Starts() const { return director_.place().again || Done(row_.starts_after)(); }
  bool Running() const { return Starts() && !IsDone(event_); }
  void ShowList();

 private:
  std::string Picture(const std::string& thing) const { return director_.Named("spr", thing); }
  std::string Place(const LoosePart& part) const {
    return director_.Named("obj", "use_" + (part.place.empty() ? part.name : part.place));
  }
  // What is broken takes its parts wherever they are laid on it, but for the gap of another one,
  // and can be laid on each of them. Others belong on their places.
  std::string Target(const Find& find, const LoosePart& part) const {
    return find.unfinished.empty() ? Place(part) : find.unfinished.front();
  }
  bool IsPlaced(const Find& find, const LoosePart& part) const {
    return common_impl::IsUnmarkedTask(word_, LineOf(find, part));
  }
  bool IsWhole(const Find& find) const;
  bool IsFound(const std::string& task) const;
  bool IsMarked(const Find& find) const;
  std::vector<Names> Hints(const Find& find) const;

  void Begin() const;
  void Take(const Find& find, const std::string& thing);
  void TakeWhole();

  bool LiesOnAnother(const LoosePart& part) const;
  void BindPart(const Find& find, const LoosePart& part);
  void BindBroken(const Find& find);
  void Use(const Find& find, const LoosePart& part);
  void Lay(const LoosePart& part);
  void Unite(const Find& find);

  void RevealNext();
  void ShowPanel(bool shown) const;
  void Check() const;

  Director& director_;
  const ListSearch& row_;
  const std::string word_;
  const std::string event_;

  std::unique_ptr<SceneExtra> extra_;
  std::set<const Reveal*> revealed_;
  bool pays_ = false;  // the won pop-up is on its way
  bool changed_ = false;
};

// ---- The record

// One from a damaged file is begun anew.
bool IsSound(const Value& record) {
  const auto is_find = [](const Value& find) {
    return find.is_object() && find.value("task", Value()).is_string() &&
           find.value("object", Value()).is_string();
  };
  const auto is_mark = [](const Value& mark) {
    return mark.is_object() && mark.value("done", Value(0)).is_number();
  };
  const Value found = record.value("found", Value());
  const Value unmark = record.value("unmark", Value());
  return found.is_array() && std::ranges::all_of(found, is_find) && unmark.is_object() &&
         std::ranges::all_of(unmark, is_mark);
}

bool Search::IsFound(const std::string& task) const {
  const auto find = std::ranges::find(row_.list, task, &Find::task);
  if (find == row_.list.end()) return false;
  const Value& found = common::progress_entry(event_)["found"];
  return std::ranges::count_if(found, [&](auto& one) { return one.value("task", "") == task; }) >=
         std::ssize(Things(*find));
}

bool Search::IsWhole(const Find& find) const {
  return std::ranges::all_of(find.parts,
                             [&](const LoosePart& part) { return IsPlaced(find, part); });
}

bool Search::IsMarked(const Find& find) const {
  return find.marked || !find.parts.empty() ||
         std::ranges::any_of(row_.reveals, [&](const Reveal& reveal) {
           return std::ranges::count(reveal.tasks, find.task) > 0;
         });
}

void Search::Begin() const {
  common_impl::InitHo(word_);
  for (const Find& find : row_.list) {
    if (IsMarked(find)) common_impl::SetMarkedTask(word_, find.task);
    for (const LoosePart& part : find.parts) common_impl::SetMarkedTask(word_, LineOf(find, part));
  }
}

// ---- Finds

void Search::Init() {
  for (const Find& find : row_.list) {
    for (const std::string& thing : Things(find)) {
      if (find.by_itself) continue;
      director_.OnFind(Picture(thing), [this, &find, thing] { Take(find, thing); });
    }
    for (const LoosePart& part : find.parts) BindPart(find, part);
    if (!find.unfinished.empty()) BindBroken(find);
  }
  if (extra_) {
    extra_->word = word_;
    extra_->Find = [this](const std::string& thing) {
      for (const Find& find : row_.list)
        for (const std::string& one : Things(find))
          if (one == thing) return Take(find, thing);
    };
    extra_->Init();
  }
  Check();
}

void Search::Take(const Find& find, const std::string& thing) {
  common_impl::HoTaskFind(Picture(thing), find.task, director_.place().object);
  if (extra_) extra_->Found(thing);
  RevealNext();
}

// ---- Loose parts

bool IsUnderPointer(const std::string& place) {
  const Point at = input::Pointer(), origin = scene::Position(place);
  const Rect& hit = scene::Get(place).hit;
  const double x = at.x - origin.x - hit.x, y = at.y - origin.y - hit.y;
  return x >= 0 && y >= 0 && x < hit.w && y < hit.h;
}

// Of several gaps that it touches the one is meant to which the player has led it, by whatever end
// he holds it, or else the nearest.
bool Search::LiesOnAnother(const LoosePart& part) const {
  if (IsUnderPointer(Place(part))) return false;
  const std::string picture = Picture(part.name);
  const double away = common_impl::Distance(picture, Place(part));
  for (const Find& find : row_.list)
    for (const LoosePart& other : find.parts)
      if (common_impl::Distance(picture, Place(other)) < away &&
          common_impl::ApplyObj(picture, Place(other)))
        return true;
  return false;
}

void Search::BindPart(const Find& find, const LoosePart& part) {
  const std::string picture = Picture(part.name), target = Target(find, part);
  OnDrag({.object = picture, .place = Place(part), .lifted = "aud_take_inventory"},
         [this, &find, &part, picture, target](bool there) {
           there = there || common_impl::ApplyObj(picture, target);
           there && !LiesOnAnother(part) ? Use(find, part) : common_impl::WrongApply();
         });
  scene::Set(picture, {.enter = Fn(), .leave = Fn()});  // it is searched for, too
  if (!part.remark.empty())
    director_.OnPress(target, [&part] { common_impl::ShowBbt(part.remark); });
  if (target != Place(part)) scene::Set(Place(part), {.input = false});
}

void Search::BindBroken(const Find& find) {
  const std::string broken = find.unfinished.front();
  OnDrag({.object = broken, .lifted = "aud_take_inventory"}, [this, &find, broken](bool) {
    for (const LoosePart& part : find.parts)
      if (common_impl::ApplyObj(broken, Picture(part.name))) return Use(find, part);
    common_impl::WrongApply();
  });
  scene::Set(broken, {.input = true, .drag = true, .enter = Fn(), .leave = Fn()});
}

// It counts at once; the picture follows.
void Search::Use(const Find& find, const LoosePart& part) {
  scene::Delete(Place(part));
  scene::Delete(Picture(part.name));
  common_impl::UnmarkTask(word_, LineOf(find, part));
  if (IsWhole(find)) common_impl::UnmarkTask(word_, find.task);
  if (part.sounds > 0)
    PlayOneOf(part.sound, part.sounds);
  else if (!part.sound.empty())
    common::PlayAudio("sfx", part.sound);
  director_.Play(part.play, common::Locked([this, &find, &part] {
                   Lay(part);
                   if (!IsWhole(find)) return;
                   director_.Play(find.whole, common::Locked([this, &find] {
                                    Unite(find);
                                    TakeWhole();
                                  }));
                 }));
}

void Search::Lay(const LoosePart& part) {
  if (part.placed.empty()) return;
  for (const Shot& shot : part.play) scene::Set(shot.object, {.visible = false, .alpha = 0});
  scene::Set(part.placed, kThere);
  scene::Set(part.placed, {.input = false});  // or it would keep the broken thing from the hand
}

// All its parts are placed: now it can be found.
void Search::Unite(const Find& find) {
  for (const std::string& picture : find.unfinished) scene::Delete(picture);
  for (const std::string& thing : Things(find)) scene::Set(Picture(thing), kThere);
}

// What is found by itself needs no press once its parts are together.
void Search::TakeWhole() {
  for (const Find& find : row_.list)
    if (find.by_itself && !find.parts.empty() && IsWhole(find) && !IsFound(find.task))
      return Take(find, Things(find).front());
}

// ---- What comes to light

void Search::RevealNext() {
  for (const Reveal& reveal : row_.reveals) {
    const auto is_found = [this](const std::string& task) { return IsFound(task); };
    if (!std::ranges::all_of(reveal.after, is_found) || !revealed_.insert(&reveal).second) continue;
    for (const std::string& task : reveal.tasks) common_impl::UnmarkTask(word_, task);
    if (reveal.play.empty()) {
      director_.Run(reveal.scene);
      continue;
    }
    const Fn end = [this, &reveal] { director_.Run(reveal.scene); };
    director_.Play(reveal.play, reveal.locks ? common::Locked(end) : end);
  }
}

// ---- Coming and going

void Search::Restore() {
  if (director_.place().again) common::progress_entry(event_) = {{"done", 0}, {"start", 0}};
  if (!Running()) return;
  Value& record = common::progress_entry(event_);
  if (!IsSound(record)) Begin();
  for (const Value& find : record["found"]) scene::Delete(find.value("object", ""));
  for (const Find& find : row_.list) {
    for (const LoosePart& part : find.parts) {
      if (!IsPlaced(find, part)) continue;
      scene::Delete(Place(part));
      scene::Delete(Picture(part.name));
      if (part.placed.empty()) director_.Settle(part.play);
      Lay(part);
    }
    if (find.parts.empty() || !IsWhole(find)) continue;
    director_.Settle(find.whole);
    Unite(find);
  }
  for (const Reveal& reveal : row_.reveals) {
    const auto is_found = [this](const std::string& task) { return IsFound(task); };
    if (!std::ranges::all_of(reveal.after, is_found)) continue;
    revealed_.insert(&reveal);
    for (const std::string& task : reveal.tasks) common_impl::UnmarkTask(word_, task);
    director_.Settle(reveal.play);
    director_.Run(reveal.scene);
  }
}

std::vector<Names> Search::Hints(const Find& find) const {
  if (director_.place().again && !find.hint_again.empty()) return find.hint_again;
  if (!find.hint.empty()) return find.hint;
  std::vector<Names> groups;
  for (const LoosePart& part : find.parts)
    groups.push_back({Target(find, part), Picture(part.name)});
  for (const std::string& thing : Things(find)) groups.push_back({Picture(thing)});
  return groups;
}

void Search::ShowList() {
  if (!Running()) return;
  std::vector<interface::ho_task> list;
  for (const Find& find : row_.list)
    list.push_back({.name = find.task,
                    .count = int(Things(find).size()),
                    .marked = IsMarked(find),
                    .hint = Hints(find),
                    // What is broken stays while its parts go.
                    .hint_whole = find.hint_whole || !find.unfinished.empty()});
  interface::TaskPanelShow(list, director_.place().object);
  ShowPanel(true);
  if (extra_) extra_->PreOpen();
}

void Search::ShowPanel(bool shown) const {
  if (row_.panel.empty()) return;
  scene::Set("obj_int_taskpanel", {.visible = !shown, .alpha = !shown});
  if (shown)
    scene::Attach(row_.panel, "int_taskpanel_impl");
  else
    scene::Detach(row_.panel);
}

void Search::Open() {
  if (!Running()) return;
  if (!director_.place().again) common_impl::PassingHoStart(director_.place().object);
  TakeWhole();
}

void Search::Leave() {
  if (!Starts()) return;
  if (extra_) extra_->Close();
  ShowPanel(false);
  if (!IsDone(event_) && !director_.place().again)
    common_impl::PassingHoStop(director_.place().object);
}

// ---- The win

// The last thing is found. The scene closes when the reward has been taken, a close-up at once: the
// won pop-up stands over its room, and the story goes on when that is gone, too.
void Search::Complete() {
  if (director_.place().again) return director_.Play(row_.win);
  pays_ = true;
  ++script().on_hold;
  common_impl::PassingHoWin(director_.place().object);
  director_.Play(row_.win);
  if (director_.place().kind != Place::InZone) return director_.Run(row_.then);
  ChangeRoom();
  common::CloseSubRoom();
}

// Once a level: the win is fired when the reward is taken, and by then the story may have gone on.
void Search::ChangeRoom() {
  if (!IsDone(event_) || std::exchange(changed_, true)) return;
  scene::Delete(director_.place().gate);
  director_.Run(row_.scene);
}

void Search::Reward() {
  if (!IsDone(event_)) return;
  if (!row_.reward.empty())
    interface::InventoryItemAdd("inv_" + row_.reward, Picture("win"),
                                director_.Picture(row_.picture));
  if (!std::exchange(pays_, false)) return;
  if (director_.place().kind == Place::InZone) director_.Run(row_.then);
  --script().on_hold;
  Refresh();
  FollowUp();
}

void Search::Check() const {
  director_.Need(Mention::Event, event_);
  director_.Need(Mention::Object, Picture("win"));
  director_.Need(Mention::Object, row_.panel);
  director_.Need(row_.win);
  if (!director_.place().again) {
    director_.Need(Mention::Item, row_.reward);
    director_.Need(Mention::Event, row_.starts_after);
    director_.Need(row_.scene);
    director_.Need(row_.then);
  }
  const auto need_task = [this](const std::string& task) {
    director_.Need(Mention::Text, interface::TaskPanelGetTaskId(word_, task));
  };
  for (const Reveal& reveal : row_.reveals) {
    std::ranges::for_each(reveal.after, need_task);
    std::ranges::for_each(reveal.tasks, need_task);
    director_.Need(reveal.play);
    director_.Need(reveal.scene);
  }
  for (const Find& find : row_.list) {
    need_task(find.task);
    for (const Names& group : Hints(find))
      for (const std::string& object : group) director_.Need(Mention::Object, object);
    director_.Need(Mention::Object, find.unfinished);
    director_.Need(find.whole);
    for (const LoosePart& part : find.parts) {
      director_.Need(part.play);
      director_.Need(Mention::Object, part.placed);
      director_.Need(Mention::Remark, part.remark);
    }
  }
}

}  // namespace

Find Broken(const std::string& whole, const std::string& broken, LoosePart part) {
  Names unfinished = {broken};
  for (Shot& shot : part.play) {
    shot.before.push_back(Hide(broken));
    unfinished.push_back(shot.object);
  }
  return {.task = whole, .unfinished = unfinished, .parts = {std::move(part)}};
}

void Bind(Director& director, const ListSearch& row) {
  const Place& place = director.place();
  const std::string event = "win_" + place.word;

  const auto search = std::make_shared<Search>(director, row);
  search->Init();

  director.On("PreOpen", [search] {
    search->Restore();
    search->ShowList();
  });
  director.On("Open", [search] { search->Open(); });
  director.On("PreClose", [search] {
    if (search->Running()) interface::TaskPanelHide();
  });
  director.On("Close", [search] { search->Leave(); });
  director.On("HoComplete", [search] { search->Complete(); });
  if (place.again) return;

  script().follows[event].push_back([&director, &row] { director.Run(row.then); });
  for (const std::string& start : row.starts_after)
    common::AddSubscriber(
        start,
        [&director, search] {
          if (!director.open) return;
          search->Restore();
          search->ShowList();
          search->Open();
        },
        place.scope);
  common::AddSubscriber(event, [search] { search->Reward(); });
  common::AddSubscriber(
      event, [search] { search->ChangeRoom(); }, place.room);
  director.Hint(event, {.type = common_impl::HintType::Win, .in_list = true});
}

}  // namespace story

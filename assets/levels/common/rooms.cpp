// A room's coming and going, and that of its close-ups.
#include "assets/levels/common/common_impl.h"
#include "assets/levels/common/script.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

namespace story {
namespace {

// ---- Visits and the tutorial

void Add(Stage& stage, const Room& room) {
  const std::string event = "opn_" + room.word;
  const Visit& visit = room.visit;
  const auto arrive = [&] {
    common_impl::VisitMapRoom(room.word);
    stage.Run(visit.every);
  };
  common::AddSubscriber(event, [&, event, arrive] {
    if (!IsDone(event) || script().playing.contains(event)) return;
    stage.Run(visit.first);
    arrive();
  });

  stage.On("Open", [&, event, arrive] {
    arrive();
    if (IsDone(event)) return;
    script().playing.insert(event);
    common_impl::SetEventDone(event);
    stage.Run(visit.first);
    common::CallEventHandler(event);
    script().playing.erase(event);
    const std::string remark = visit.remark.value_or("bbt_" + room.word + "_opn");
    if (!remark.empty()) common_impl::ShowBbt(remark);
    stage.Run(visit.then);
    Refresh();
  });
  if (visit.remark.value_or("bbt") != "")
    stage.Need(Mention::Text, visit.remark.value_or("bbt_" + room.word + "_opn"));
  for (const Steps* steps : {&visit.first, &visit.every, &visit.then}) stage.Need(*steps);
}

void OfferTutorial(const std::vector<TutorialPage>& pages) {
  const bool begun = common_impl::IsEventStart("see_tutorial");
  for (const TutorialPage& page : pages)
    if (begun == (page.page != 1) && page.when())
      common_impl::TutorialShow("tutorial_page_" + std::to_string(page.page));
}

// ---- Places

Place PlaceOf(const Room& room) {
  const std::string object = "rm_" + room.word;
  return {.kind = Place::InRoom,
          .word = room.word,
          .object = object,
          .scope = object,
          .room = object,
          .chapter = room.chapter,
          .owner = room.word,
          .folder = "assets/levels/" + room.chapter + "/" + object + "/"};
}

Place PlaceOf(const Room& room, const Zone& zone) {
  Place place = PlaceOf(room);
  place.kind = Place::InZone;
  place.word = zone.word;
  place.object = "zz_" + zone.word;
  place.gate = "gzz_" + room.word + "_" + zone.word;
  place.folder += place.object + "/";
  return place;
}

const char* NameOf(Frame frame) {
  switch (frame) {
    case Frame::Under:
      return "under_frame";
    case Frame::None:
      return "not_frame";
    default:
      return "over_frame";
  }
}

// Nothing leads there any more when all is done, and it closes with the last thing to do.
void Finish(Stage& stage, const Zone& zone) {
  const auto when_all_done = [&stage](const Names& events, const Fn& then) {
    for (const std::string& event : events)
      common::AddSubscriber(
          event,
          [events, then] {
            if (AllDone(events)()) then();
          },
          stage.place().scope);
  };
  when_all_done(zone.finished_by, [&stage] { scene::Delete(stage.place().gate); });

  when_all_done(zone.closed_by.empty() ? zone.finished_by : zone.closed_by, [&stage] {
    if (common::GetCurrentSubRoom() == stage.place().object) common::CloseSubRoom();
  });
}

std::unique_ptr<Stage> SetUp(const Room& room, const Zone& zone, modules::Module& module) {
  const Place place = PlaceOf(room, zone);
  scene::Attach(place.object, "room_hub");
  subroom::Define(place.object);
  auto owned = std::make_unique<Stage>(place, module, *modules::Find(place.object));
  Stage& stage = *owned;

  scene::Set(place.gate, {.press = [&zone, object = place.object] {
               common_impl::DeleteHintFx();
               common::GotoSubRoom(object, NameOf(zone.frame), zone.from, zone.to,
                                   zone.close_button);
             }});
  stage.SetUp(zone.here, zone.hooks);
  if (!zone.opened.empty())
    stage.On("Open", [&zone] {
      if (IsDone(zone.opened)) return;
      common_impl::SetEventDone(zone.opened);
      common::CallEventHandler(zone.opened);
      common_impl::ShowBbt("bbt_" + zone.word + "_opn");
    });
  Finish(stage, zone);
  return owned;
}

class RoomModule : public modules::Module {
 public:
  explicit RoomModule(const Room& room) : room_(room), stage_(PlaceOf(room), *this, *this) {
    ops["Init"] = [this] { Init(); };
    ops["Load"] = [this] { Check(); };
    ops["SwitchFrase"] = [](const std::string& /*talk*/, size_t line) {
      if (script().talk_line) script().talk_line(line);
    };
  }

 private:
  void Init() {
    const std::string object = stage_.place().object;
    Names places = {object};
    for (const Zone& zone : room_.zones) {
      zones_.push_back(SetUp(room_, zone, *this));
      places.push_back("zz_" + zone.word);
    }
    const Names ambience = room_.ambience.empty()
                               ? Names{room_.chapter + "/env/aud_" + room_.word + "_env"}
                               : room_.ambience;
    stage_.On("PreOpen", [ambience] { common_impl::EnvPlay(ambience, 0.5); });
    Add(stage_, room_);
    stage_.SetUp(room_.here, room_.hooks);
    Add(stage_, room_.intro);

    const std::string mode = "update_game_mode_" + room_.word;
    const std::string effects = "update_performance_mode_" + room_.word;
    common::AddSubscriber(
        mode, [=] { ShowSparkles(object, places); }, object);
    common::AddSubscriber(
        effects,
        [ambient = stage_.Named("obj", "anim")] {
          scene::Set(ambient, {.active = settings::Get().performance != 1});
        },
        object);
    stage_.On("Open", [=, this] {
      OfferTutorial(room_.tutorial);
      common::CallEventHandler(mode);
      common::CallEventHandler(effects);
    });
  }

  void Check() const {
    Names missing = stage_.Missing();
    for (const auto& zone : zones_)
      for (const std::string& name : zone->Missing()) missing.push_back(name);
    Complain(stage_.place().object, missing);
  }

  const Room& room_;
  Stage stage_;
  std::vector<std::unique_ptr<Stage>> zones_;
};

}  // namespace

void Offer(const Room& room) {
  const std::string name = "rm_" + room.word;
  modules::Offer("assets/levels/" + room.chapter + "/" + name + "/mod_" + room.word, name,
                 [&room] { return std::make_unique<RoomModule>(room); });
}

}  // namespace story

// A room's coming and going, and that of its close-ups.
#include "assets/rules/markers.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/story/script.h"

namespace story {
namespace {

Place PlaceOf(const Zone& zone, Place place) {
  place.kind = Place::InZone;
  place.gate = "gzz_" + place.word + "_" + zone.word;
  place.word = zone.word;
  place.object = "zz_" + zone.word;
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

// Nothing leads there any more when all is done, and it closes with the last thing to do. A puzzle
// piece counts as soon as it is pressed.
void Finish(Director& director, const Zone& zone) {
  const std::string& scope = director.place().scope;
  for (const std::string& event : zone.finished_by)
    common::AddSubscriber(
        event,
        [&director, &zone] {
          if (Done(zone.finished_by)()) scene::Delete(director.place().gate);
        },
        scope);
  const Names& last = zone.closed_by.empty() ? zone.finished_by : zone.closed_by;
  const Fn close = [&director, &last] {
    if (Done(last)() && common::GetCurrentSubRoom() == director.place().object)
      common::CloseSubRoom();
  };
  for (const std::string& event : last) common::AddSubscriber(event, close, scope);
  if (!last.empty()) director.On("PieceTaken", close);
}

void SetUp(Director& director, const Zone& zone) {
  const std::string& object = director.place().object;
  scene::Attach(object, "room_hub");
  scene::Set(director.place().gate, {.press = [&zone, object] {
               common_impl::DeleteHintFx();
               common::GotoSubRoom(object, NameOf(zone.frame), zone.from, zone.to,
                                   zone.close_button);
             }});
  director.SetUp(zone.here, zone.hooks);
  director.On("Close", Refresh);  // a puzzle piece may have been all that was left to take
  director.Need(Mention::Object, {object, director.place().gate});
  director.Need(Mention::Event, zone.finished_by);
  director.Need(Mention::Event, zone.closed_by);
  if (!zone.opened.empty()) {
    const Deed open = {.event = zone.opened, .then = {Remark("bbt_" + zone.word + "_opn")}};
    director.Remember(open);
    director.On("Open", [&director, open] { director.Perform(open); });
  }
  Finish(director, zone);
}

// What depends on the game mode and on how fast the machine is.
void FollowSettings(Director& director, const Room& room, const Names& places) {
  const Place& place = director.place();
  const std::string mode = "update_game_mode_" + place.word;
  const std::string effects = "update_performance_mode_" + place.word;
  common::AddSubscriber(
      mode,
      [&room, places] {
        ShowSparkles(places);
        ShowWhereToLook(room);
      },
      place.object);
  common::AddSubscriber(
      effects,
      [ambient = director.Named("obj", "anim")] {
        const bool full = settings::Get().performance != 1;
        if (scene::Exists(ambient)) scene::Set(ambient, {.active = full, .visible = full});
      },
      place.object);
  director.On("Open", [mode, effects] {
    common::CallEventHandler(mode);
    common::CallEventHandler(effects);
  });
}

// What a close-up holds, seen from the room, belongs to its gate: "spr_hall_zz_chest_lamp" and
// "spr_hall_lamp_zz_chest" to the one of zz_chest, zz_oldchest or zz_chest_lvl2.
void HandToGates(const std::string& object, const Room& room) {
  constexpr Name kZone = "_zz_";
  for (const std::string& child : scene::Children(object)) {
    HandToGates(child, room);
    const size_t at = child.find(kZone);
    if (at == std::string::npos || !scene::Get(child).part_of.empty()) continue;
    const std::string thing = child.substr(at + kZone.size());
    const std::string first = thing.substr(0, thing.find('_'));
    // The whole word of a zone comes before a piece of a longer one: a "bed" is no bedside table.
    const Zone* whole = nullptr;
    std::pair<bool, size_t> best;
    for (const Zone& zone : room.zones) {
      const std::pair fits = {thing.starts_with(zone.word), zone.word.size()};
      if ((!fits.first && zone.word.find(first) == std::string::npos) || fits <= best) continue;
      whole = &zone;
      best = fits;
    }
    if (whole) scene::Set(child, {.part_of = "gzz_" + room.word + "_" + whole->word});
  }
}

void SetUp(Director& director, const Room& room) {
  director.hooks.ops["SwitchFrase"] = [](const std::string& /*talk*/, size_t line) {
    if (script().talk_line) script().talk_line(line);
  };
  Names places = {director.place().object};
  for (const Zone& zone : room.zones) {
    Director& inner = director.Inside(PlaceOf(zone, director.place()), "zz_" + zone.word);
    SetUp(inner, zone);
    places.push_back(inner.place().object);
  }
  HandToGates(director.place().object, room);
  director.On("PreOpen", [loop = director.place().chapter + "/env/aud_" + room.word + "_env"] {
    common::EnvPlay({loop}, 0.5);
  });
  BeginChapter(director, room.intro);
  CountVisits(director, room);
  director.SetUp(room.here, room.hooks);
  FollowSettings(director, room, places);
  script().refresh.push_back([&room] { ShowWhereToLook(room); });
  director.On("PreOpen", [&room] { ShowWhereToLook(room); });
}

}  // namespace

void Offer(const Room& room, const std::string& chapter) {
  Offer(OwnPlace(Place::InRoom, room.word, chapter),
        [&room](Director& director) { SetUp(director, room); });
}

}  // namespace story

// How a chapter begins, or a part of it: the room waits in the dark, with nothing around it, until
// the video has played.
#include "assets/shared/interface/interface.h"
#include "assets/story/script.h"

namespace story {
namespace {

using namespace interface;

Step Light(const std::string& room, bool on) {
  return [=] {
    const double light = on ? 1 : 0;
    scene::Set(room, {.r = light, .g = light, .b = light});
    for (const std::string& widget : WidgetsInTheWay(Occasion::Film)) {
      WidgetSetVisible(widget, on, on);
      WidgetSetInput(widget, on);
    }
  };
}

}  // namespace

void BeginChapter(Director& director, CutScene intro) {
  if (intro.event.empty()) return;
  const Place& room = director.place();
  intro.follows = {"opn_" + room.word};
  intro.then = Steps{Light(room.object, true)} + intro.then;
  Bind(director, intro);
  director.On("PreOpen", [&director, event = intro.event, darken = Light(room.object, false)] {
    if (!IsDone(event)) director.Run({darken});
  });
}

}  // namespace story

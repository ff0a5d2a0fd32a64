// Coming into a room: the map marks it visited, the first time there is a remark, and the tutorial
// may have something to explain.
#include "assets/levels/common/common_impl.h"
#include "assets/levels/common/script.h"
#include "assets/shared/common.h"

namespace story {

void CountVisits(Stage& stage, const Room& room) {
  const std::string event = "opn_" + room.word;
  const Visit& visit = room.visit;
  const std::string remark = visit.remark.value_or("bbt_" + room.word + "_opn");
  const auto arrive = [&] {
    common_impl::VisitMapRoom(room.word);
    stage.Run(visit.every);
  };
  common::AddSubscriber(event, [&, event, arrive] {
    if (!IsDone(event) || script().playing.contains(event)) return;
    stage.Run(visit.first);
    arrive();
  });

  stage.On("Open", [&, event, remark, arrive] {
    arrive();
    if (IsDone(event)) return;
    script().playing.insert(event);
    common_impl::SetEventDone(event);
    stage.Run(visit.first);
    common::CallEventHandler(event);
    script().playing.erase(event);
    if (!remark.empty()) common_impl::ShowBbt(remark);
    stage.Run(visit.then);
    Refresh();
  });
  if (!remark.empty()) stage.Need(Mention::Text, remark);
  for (const Steps* steps : {&visit.first, &visit.every, &visit.then}) stage.Need(*steps);
}

void OfferTutorial(const std::vector<TutorialPage>& pages) {
  const bool begun = common_impl::IsEventStart("see_tutorial");
  for (const TutorialPage& page : pages)
    if (begun == (page.page != 1) && page.when())
      common_impl::TutorialShow("tutorial_page_" + std::to_string(page.page));
}

}  // namespace story

// Coming into a room: the map marks where the player is, and the first time there is a remark.
#include "assets/levels/common/rules/map.h"
#include "assets/levels/common/script.h"

namespace story {

void CountVisits(Stage& stage, const Room& room) {
  const Visit& visit = room.visit;
  const std::string remark = visit.remark.value_or("bbt_" + room.word + "_opn");
  const Step mark = [word = room.word] { common_impl::VisitMapRoom(word); };
  const Deed deed = {.event = "opn_" + room.word,
                     .anywhere = Steps{mark} + visit.anywhere,
                     .then = remark.empty() ? visit.then : Steps{Remark(remark)} + visit.then};
  stage.Remember(deed);
  stage.On("Open", [&stage, deed, mark] {
    stage.Run({mark});
    stage.Perform(deed);
  });
}

}  // namespace story

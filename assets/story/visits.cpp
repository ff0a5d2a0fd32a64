// Coming into a room: the map marks where the player is, and the first time there is a remark.
#include "assets/rules/map.h"
#include "assets/story/script.h"

namespace story {

void CountVisits(Director& director, const Room& room) {
  const Visit& visit = room.visit;
  const std::string remark = visit.remark.value_or("bbt_" + room.word + "_opn");
  const Step mark = [word = room.word] { common_impl::VisitMapRoom(word); };
  const Deed deed = {.event = "opn_" + room.word,
                     .anywhere = Steps{mark} + visit.anywhere,
                     .then = remark.empty() ? visit.then : Steps{Remark(remark)} + visit.then};
  director.Remember(deed);
  director.On("Open", [&director, deed, mark] {
    director.Run({mark});
    director.Perform(deed);
  });
}

}  // namespace story

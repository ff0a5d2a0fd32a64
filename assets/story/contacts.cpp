#include "assets/story/contacts.h"

#include "assets/shared/audio.h"
#include "assets/shared/lock.h"
#include "assets/story/script.h"

namespace story {
namespace {

constexpr int kContacts = 3;
constexpr double kTurnOfList = 0.5;  // to turn the list by one

struct ChosenContacts {
  std::map<std::string, int> chosen;  // by item
};
int& Chosen(const std::string& item) {
  return modules::State<ChosenContacts>().chosen.try_emplace(item, 1).first->second;
}

void Choose(Director& director, const Contacts& contacts, int contact) {
  Chosen(contacts.item) = contact;
  const bool turns[] = {contact > 1, contact < kContacts};
  for (size_t i = 0; i < contacts.arrows.size(); ++i)
    scene::Set(contacts.arrows[i], {.alpha = turns[i]});
  if (contacts.shown) contacts.shown(director, contact);
}

void LeadOn(Director& director, const Contacts& contacts) {
  const auto next = std::ranges::find_if_not(contacts.leads_to, IsDone);
  if (next == contacts.leads_to.end()) return;
  if (*next != contacts.leads_to.back()) Choose(director, contacts, 1);
  Start(*next);
}

Press Turn(const Contacts& contacts, const std::string& button, int by) {
  const std::string place = "deploy_inv_" + contacts.item + "_";
  const std::string pressed = "anm_" + place + button + "_press";
  std::vector<Mention> mentions = {{Mention::Object, pressed, button + "_press"}};
  for (const std::string& arrow : contacts.arrows) mentions.push_back({Mention::Object, arrow});
  if (!contacts.list.empty()) mentions.push_back({Mention::Object, contacts.list});
  for (const std::string& event : contacts.leads_to) mentions.push_back({Mention::Event, event});

  const auto turn = [=](Director& director) {
    const int before = Chosen(contacts.item), now = before + by;
    if (now < 1 || now > kContacts) return;
    common::PlayAudio("sfx", contacts.sound);
    director.Play({{pressed}});
    const Fn turned = [=, &director] {
      Choose(director, contacts, now);
      if (now == kContacts) LeadOn(director, contacts);
    };
    if (contacts.list.empty()) return turned();
    anim::Run(
        contacts.list, anim::Y,
        {{0, 0, (1 - before) * contacts.height}, {kTurnOfList, 3, (1 - now) * contacts.height}},
        common::Locked(turned));
  };
  return {.object = "obj_deploy_inv_" +
                    (contacts.buttons.empty() ? contacts.item : contacts.buttons) + "_" + button,
          .then = {Step(mentions, turn)}};
}

}  // namespace

Press ContactUp(const Contacts& contacts) { return Turn(contacts, "up", -1); }
Press ContactDown(const Contacts& contacts) { return Turn(contacts, "down", 1); }

Condition OnLastContact(const std::string& item) {
  return {{}, [item] { return Chosen(item) == kContacts; }};
}

}  // namespace story

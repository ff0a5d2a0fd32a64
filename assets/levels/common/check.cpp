// Names that content uses and that are nowhere: found when a level has loaded, not when a player
// comes to them.
#include "assets/levels/common/common_impl.h"
#include "assets/levels/common/rules/remarks.h"
#include "assets/levels/common/script.h"
#include "assets/shared/common.h"

namespace story {
namespace {

bool HasRecord(const std::string& event) {
  if (event == "see_tutorial" || event.starts_with("get_collect2_")) return true;
  const auto& rows = common::game().progress_names_room;
  return std::any_of(rows.begin(), rows.end(), [&](const auto& row) { return row.event == event; });
}

bool IsThere(const Mention& mention) {
  switch (mention.kind) {
    case Mention::Object:
      return scene::Exists(mention.name) &&
             (mention.tag.empty() || anim::Has(mention.name, mention.tag));
    case Mention::Item:
      return scene::Exists("inv_" + mention.name);
    case Mention::Event:
      return HasRecord(mention.name);
    case Mention::Text:
      return !strings::Get(mention.name).empty();
    case Mention::Remark:
      return !strings::Get(common_impl::RemarkText(mention.name)).empty();
  }
  return false;
}

}  // namespace

void Stage::Need(Mention::Kind kind, const std::string& name, const std::string& tag) {
  mentions_.push_back({kind, name, tag});
}

void Stage::Need(const Steps& steps) {
  for (const Step& step : steps)
    mentions_.insert(mentions_.end(), step.mentions.begin(), step.mentions.end());
}

void Stage::Need(const Condition& condition) {
  for (const std::string& event : condition.events) Need(Mention::Event, event);
}

void Stage::Need(const Action& action) {
  for (const Shot& shot : action) {
    if (!shot.object.empty())
      Need(Mention::Object, shot.object,
           shot.keys.empty() && shot.object.starts_with("anm_") ? Tag(shot) : "");
    Need(shot.when);
    Need(shot.before);
    Need(shot.with);
  }
}

void Stage::AddMissing(std::set<std::string>& names) const {
  for (const Mention& mention : mentions_)
    if (!IsThere(mention))
      names.insert(mention.name + (mention.tag.empty() ? "" : ":" + mention.tag));
  for (const auto& stage : inside_) stage->AddMissing(names);
}

void Stage::Check() const {
  std::set<std::string> missing;
  AddMissing(missing);
  if (missing.empty()) return;
  std::string text = place_.object + " names what is nowhere:";
  for (const std::string& name : missing) text += " " + name;
  log::Fault(text);
}

}  // namespace story

// Names that content uses and that are nowhere: found when a level has loaded, not when a player
// comes to them.
#include "assets/rules/remarks.h"
#include "assets/shared/common.h"
#include "assets/story/script.h"
#include "platform/texts.h"

namespace story {
namespace {

// Puzzle pieces have a record of their own.
bool HasRecord(const std::string& event) {
  if (event == "see_tutorial" || event.starts_with("get_collect2_")) return true;
  return std::ranges::count(common::game().progress_names_room, event,
                            &common::ProgressRow::event) > 0;
}

bool IsThere(const Mention& mention) {
  const std::string& name = mention.name;
  switch (mention.kind) {
    case Mention::Object:
    case Mention::Shown:
    case Mention::Gone:
    case Mention::Thing:
      return scene::Exists(name) && (mention.tag.empty() || anim::Has(name, mention.tag));
    case Mention::Item:
      return scene::Exists("inv_" + name);
    case Mention::Event:
      return HasRecord(name);
    case Mention::Start:
      return script().starts.contains(name);
    case Mention::Text:
      return !strings::Get(name).empty();
    case Mention::Remark:
      return !strings::Get(common_impl::RemarkText(name)).empty();
    case Mention::Room:
      return std::ranges::count(common::game().room_names, name) > 0 && modules::Find(name);
    case Mention::Level:
      return modules::IsOffered("assets/levels/" + name + "/mod_" + name);
  }
  return false;
}

std::string Describe(const Mention& mention) {
  const std::string& name = mention.name;
  switch (mention.kind) {
    case Mention::Object:
    case Mention::Shown:
    case Mention::Gone:
    case Mention::Thing:
      if (scene::Exists(name)) return name + " has no animation " + mention.tag;
      return "no scene file has an object " + name;
    case Mention::Item:
      return "no scene file has an item inv_" + name;
    case Mention::Event:
      return "the chapter's list has no event " + name;
    case Mention::Start:
      return "no row plays the event " + name;
    case Mention::Text:
      return "there is no text " + name;
    case Mention::Remark:
      return "there is no text " + common_impl::RemarkText(name);
    case Mention::Room:
      return "the level has no place " + name;
    case Mention::Level:
      return "there is no level " + name;
  }
  return name;
}

void AddIfMissing(const std::string& where, const Mention& mention, std::set<std::string>& lines) {
  if (!mention.name.empty() && !IsThere(mention))
    lines.insert("\n  " + where + ": " + Describe(mention));
}

}  // namespace

void Director::Need(Mention::Kind kind, const std::string& name, const std::string& tag) {
  if (name.empty()) return;
  mentions_.push_back({row_, {kind, kind == Mention::Thing ? Named("spr", name) : name, tag}});
}

void Director::Need(Mention::Kind kind, const Names& names) {
  for (const std::string& name : names) Need(kind, name);
}

void Director::Need(const Steps& steps) {
  for (const Step& step : steps)
    for (const auto& [kind, name, tag] : step.mentions) Need(kind, name, tag);
}

void Director::Need(const Action& action) {
  for (const Shot& shot : action) {
    Need(Mention::Object, shot.object,
         shot.keys.empty() && shot.object.starts_with("anm_") ? Tag(shot) : "");
    Need(shot.when);
    Need(shot.before);
    Need(shot.with);
  }
}

void Director::Need(const Condition& condition) { Need(Mention::Event, condition.events); }

void Director::Need(const std::string& event, const Feedback& feedback) {
  Need(Action{{.object = feedback.object, .tag = feedback.tag}});
  Need(Mention::Object, feedback.instead_of);
  Need(feedback.with);
  Need(Mention::Remark, RemarkOf(event, feedback));
  Need(feedback.before);
  Need(feedback.after);
}

void Director::AddMissing(std::set<std::string>& lines) const {
  for (const auto& [row, mention] : mentions_)
    AddIfMissing(place_.object + (row.empty() ? "" : ", " + row), mention, lines);
}

void CheckNames(const Chapter& chapter) {
  std::set<std::string> missing;
  const auto need = [&](const std::string& row, const Mention& mention) {
    AddIfMissing(chapter.level + ", " + row, mention, missing);
  };
  for (const auto& [object, director] : script().directors) director->AddMissing(missing);
  for (const std::string& module : chapter.more) need("more", {Mention::Room, module});
  for (const Task& task : chapter.tasks) {
    need(task.event, {Mention::Room, task.room});
    for (const std::string& event : task.after) need(task.event, {Mention::Event, event});
  }
  for (const Page& page : chapter.tutorial) {
    const std::string id = "tutorial_page_" + std::to_string(page.number);
    need(id, {Mention::Text, "str_" + id});
    for (const Arrow& arrow : page.arrows) need(id, {Mention::Object, arrow.target});
  }
  for (const std::string& fault : strings::FaultsOfTranslation())
    missing.insert("\n  the translation: " + fault);
  if (missing.empty()) return;
  std::string text = "Names that lead nowhere:";
  for (const std::string& line : missing) text += line;
  log::Fault(text);
}

}  // namespace story

// Choosing a player and checking that the saved record can be read.
#include "assets/shared/core.h"

namespace common {
namespace {

void ReportDamage() { DialogWindowShow("common", "corrupt"); }

void ProfileCheck() {
  LogTrace("[ - ] Проверка профилей.");
  if (profiles::Current().status == profiles::no_profiles_status) {
    LogTrace("[ - ] Проверка профилей: нет профилей.");
    DialogWindowShow("addprofile", "new");
    return;
  }
  LogTrace("[ - ] Проверка профилей: существуют.");
  if (!LoadRecord()) {
    LogTrace("[ - ] Проверка профилей: текущий поврежден.");
    ReportDamage();
    return;
  }
  LogTrace("[ - ] Проверка профилей: текущий загружен, установка режима игры.");
  UpdateGameMode();
  UpdatePerformanceMode();
}

}  // namespace

void ProfileSetNew(const std::string& name) {
  LogTrace("[ - ] Установка профиля: профиль установлен.");
  profiles::Select(name);
  ProfileInit();
  profiles::Save();
}

// Where the record cannot be read, the fresh one takes its place.
void ProfileSet(const std::string& name) {
  LogTrace("[ - ] Установка профиля: профиль установлен.");
  profiles::Select(name);
  ProfileInit();
  ProfileCheck();
  profiles::Save();
}

void ProfileSetCurrent() {
  const profiles::Who who = profiles::Current();
  if (who.status != profiles::profile_error_status) return ProfileSet(who.name);
  LogTrace("[ - ] Проверка профилей: < profile_list > поврежден.");
  ReportDamage();
}

}  // namespace common

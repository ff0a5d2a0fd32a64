#include "platform/phone.h"

#include "platform/config.h"
#include "platform/desktop.h"
#include "platform/device.h"
#include "platform/engine.h"
#include "platform/files.h"
#include "platform/level.h"
#include "platform/log.h"
#include "platform/saves.h"

// With --device ios or android the game plays a phone, whose answers are configuration values:
// phone.language, phone.model and so on.
namespace platform::phone {
namespace {

const std::string kFile = "consent.json";

struct Privacy {
  bool consent = saves::Read(kFile).value_or(false) == true;
};

std::string Answer(Name name, const std::string& otherwise = "") {
  const std::string answer = device::IsPhone() ? config::Text("phone." + std::string(name)) : "";
  return answer.empty() ? otherwise : answer;
}

std::string AddressOf(Name page) { return config::Address("page." + std::string(page)); }
files::Path OwnPage(Name name) {
  const std::string page = "assets/pages/" + std::string(name);
  const files::Path translated = files::Asset(page + "_" + Language(), ".html");
  return translated.empty() ? files::Asset(page, ".html") : translated;
}

}  // namespace

void Analytics(int event, Name first, Name second) {
  if (!device::IsPhone()) return;
  log::Line("analytics " + std::to_string(event) + " " + std::string(first) + " " +
            std::string(second));
}

bool MayStart() { return Answer("may_start", "1") != "0"; }
bool Consent() { return !device::IsPhone() || engine::Own<Privacy>().consent; }

void SetConsent(bool given) {
  if (!device::IsPhone()) return;
  engine::Own<Privacy>().consent = given;
  saves::Write(kFile, given);
}

std::string PersonalData() { return Answer("personal_data"); }
void DeletePersonalData() { SetConsent(false); }
void KeepAwake(bool /*on*/) {}
void PerformanceWarning() {
  if (device::IsPhone()) log::Line("phone: this device is slow");
}

bool HasPage(Name name) { return !AddressOf(name).empty() || !OwnPage(name).empty(); }
bool Page(Name name) {
  const std::string address = AddressOf(name);
  return address.empty() ? desktop::OpenOwnPage(OwnPage(name)) : desktop::OpenPage(address);
}

std::string Expansion() { return Answer("expansion", "ready"); }
std::string Language() {
  const std::string configured = config::Text("language");
  return Answer("language", configured.empty() ? "en" : configured);
}
std::string Model() { return Answer("model"); }
std::string Build() { return Answer("build"); }
void Exit() {
  if (device::IsPhone()) level::Quit();
}

}  // namespace platform::phone

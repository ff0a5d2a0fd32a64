// The dark behind the castle tower's door. The game is saved here, and goes on in the next chapter:
// so a player who stops now does not see the end of this one again.
#include "assets/rules/galleries.h"
#include "assets/shared/audio.h"
#include "assets/shared/chapters.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

namespace story::level1 {
namespace {

using namespace platform;

void Darken() {
  common_impl::WidgetsSetVisible(false);
  interface::WidgetSetVisible(interface::InterfaceWidget_BlackBarText, false, true);
  interface::WidgetSetInput(interface::InterfaceWidget_BlackBarText, false);
  common::StopMusEnv();
  common::StopAllMus();
  common::StopAllEnv();
  common::PlayAudio("mus", "aud_main_theme_mus", true);
}

void GoOn() { common::NextChapter(common::NextLevel()); }

struct ChapterEnd : modules::Module {
  ChapterEnd() { ops = {{"PreOpen", Darken}, {"Open", GoOn}}; }
};

}  // namespace

std::unique_ptr<modules::Module> rm_chapterend() { return std::make_unique<ChapterEnd>(); }

}  // namespace story::level1

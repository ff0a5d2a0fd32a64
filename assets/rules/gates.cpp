#include "assets/rules/gates.h"

#include "assets/rules/found.h"
#include "assets/rules/markers.h"
#include "assets/rules/remarks.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/interface.h"

// Gates lead to rooms, scenes, mini-games and zones. The scene data binds their press and hover to
// these operations.
namespace common_impl {
namespace {

void Enter(const std::string& place) {
  WhenLanded([place] {
    DeleteHintFx();
    common::GotoRoom(place);
  });
}

}  // namespace

void GotoRm(const std::string& word) { Enter("rm_" + word); }
void GotoHo(const std::string& word) { Enter("ho_" + word); }
void GotoMg(const std::string& word) { Enter("mg_" + word); }

void GotoZz(const std::string& word, const std::string& frame) {
  DeleteHintFx();
  common::GotoSubRoom("zz_" + word, frame);
}

void GateMouseEnter(int cursor, const std::string& word, const std::string& gate) {
  input::Cursor(cursor ? cursor : CURSOR_DEFAULT);
  interface::Fade(gate + "_focus", 1);
  PopupShow(word);
}

void GateMouseLeave(const std::string& gate) {
  input::Cursor(CURSOR_DEFAULT);
  interface::Fade(gate + "_focus", 0);
  PopupHide();
}

void PopupShow(const std::string& word) { interface::PopupShow(CaptionText(word)); }

void PopupHide() { interface::PopupHide(); }

}  // namespace common_impl

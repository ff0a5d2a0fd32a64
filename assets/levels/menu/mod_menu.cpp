// The menu level: what a player sees first, and where every game comes back to.
#include "assets/shared/common.h"
#include "assets/shared/interface/around.h"
#include "assets/shared/interface/interface.h"

namespace menu {
namespace {

using namespace platform;

// The origin is "game" or "extra" when a level comes back; at launch there is none.
class Menu : public modules::Module {
 public:
  Menu() {
    ops["Start"] = [this](const std::string& origin) { Start(origin); };
    ops["enter_from"] = [this] { return enter_from_; };
  }

 private:
  void Start(const std::string& origin) {
    interface::WidgetsAdd(interface::Around::Menu);
    enter_from_ = origin;
    common::MenuLoad(origin,
                     {"rm_intro", "rm_menu", "rm_moregames", "rm_credits", "rm_sequel", "rm_extra",
                      "rm_achievements", "rm_collectibles", "rm_collectibles2"});
    if (origin.empty()) common::ProjectSet();
  }

  std::string enter_from_;
};

}  // namespace

std::unique_ptr<modules::Module> mod_menu() { return std::make_unique<Menu>(); }

}  // namespace menu

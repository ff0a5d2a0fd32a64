#include "assets/shared/common.h"
#include "assets/shared/interface/int_inventory.h"
#include "platform/pictures.h"

namespace interface {

// Of what is gathered a piece flies, as it will lie on its plate.
static std::string PictureOf(const std::string& picture) {
  if (picture.empty() || pictures::Find(picture)) return picture;
  return scene::Get("spr_" + picture.substr(picture.rfind("inv_") + 4)).res;
}

// The objective lies between the bar's tabs, and goes with them.
static void MoveObjective(double down, double seconds, int easing) {
  constexpr char kObjective[] = "obj_int_dialog_task_root";
  if (scene::Exists(kObjective)) anim::Run(kObjective, anim::Y, {{seconds, easing, down}});
}

void InventorySkin::ShowAnim(const Fn& end) {
  MoveObjective(0, seconds_, 2);
  anim::Run(root, anim::Y, {{seconds_, 2, heights_.shown}}, end);
}

void InventorySkin::HideAnim(const Fn& end) {
  MoveObjective(heights_.hidden - heights_.shown, seconds_, 1);
  anim::Run(root, anim::Y, {{seconds_, 1, heights_.hidden}}, end);
}

void InventorySkin::ForceShow() {
  MoveObjective(0, 0, 0);
  anim::Stop(root, anim::Y);
  scene::Set(root, {.y = heights_.shown});
}

// The object shrinks and the item's picture grows out of it, with a flash and smoke. Then it flies.
void InventorySkin::ItemFlyAnim(const std::string& flying, const std::string& slot, bool first,
                                const std::string& item, const std::string& picture,
                                const Fn& end) {
  const std::string object = scene::Children(flying).front(), morph = object + "_morph";
  const std::string effect = "fx_" + common::GetObjectName(object);
  scene::Clone(item, morph, flying);
  scene::Set(morph, {.x = 0, .y = 0, .z = 1000, .scale_x = 0, .scale_y = 0});
  if (const std::string own = PictureOf(picture); !own.empty()) scene::Set(morph, {.res = own});
  scene::Create(scene::Particles, effect + "_top", flying,
                {.z = 1001, .fx = "assets/levels/common/fx/inv/fx_flash"});
  anim::Run(object, anim::Scale, {{0.3, 0, 0}});
  anim::Run(morph, anim::Scale, {{0.3, 0, 1}}, [=] {
    scene::Create(scene::Particles, effect + "_bot", flying,
                  {.fx = "assets/levels/common/fx/inv/fx_smoke"});
    Fly("scene_to_inventory", flying, slot, end, {{"show", first ? 1 : 0}});
  });
}

std::unique_ptr<modules::Module> int_inventory_impl() {
  return std::make_unique<InventorySkin>(RowSkin::Sizes{85, 0.79, 0.86},
                                         InventorySkin::Heights{708, 781}, 0.4);
}

}  // namespace interface

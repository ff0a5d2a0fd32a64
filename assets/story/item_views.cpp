// Items that open into a view of their own, and items that are gathered piece by piece.
#include "assets/rules/item_zoom.h"
#include "assets/rules/items.h"
#include "assets/rules/port.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/story/script.h"
#include "platform/scene_data.h"

namespace story {
namespace {

Place PlaceOf(const ItemView& view, Place place) {
  const std::string item = "inv_" + view.item;
  place.word = place.object = "deploy_" + item;
  place.scope = place.gate = item;
  place.room = "int_deploy_inv";
  place.owner = view.item;
  place.folder += "inv_deploy/" + (view.folder.empty() ? item : view.folder) + "/";
  return place;
}

// Who has put it together may believe that this was all. It bears its new name, and whoever looks
// at it hears that it wants to be taken.
void TellWhenReady(Director& director, const ItemView& view) {
  const std::string taken = "get_" + view.becomes, name = "inv_" + view.becomes;
  Names before;
  for (const Row& row : view.here)
    if (const std::string event = EventOf(row); !event.empty() && event != taken)
      before.push_back(event);
  director.Need(Mention::Text, name);
  director.Need(Mention::Remark, "bbt_item_ready");
  director.Follows(taken, before, [] {
    if (!interface::BBTIsShown()) common_impl::ShowBbt("bbt_item_ready");
  });
  script().refresh.push_back([item = "inv_" + view.item, before, name] {
    scene::Set(item, {.text = Done(before)() ? name : item});
  });
}

void SetUp(Director& director, const ItemView& view) {
  const std::string item = "inv_" + view.item;
  scene::Set(item, {.drag = false});
  director.SetUp(view.here, view.hooks);
  director.Need(view.plus);
  if (!view.becomes.empty()) TellWhenReady(director, view);
  const Names last = view.becomes.empty() ? view.finished_by : Names{"get_" + view.becomes};
  director.Need(Mention::Event, last);
  for (const std::string& event : last)
    common::AddSubscriber(event, [last, item] {
      if (!Done(last)()) return;
      if (interface::GetCurrentInv() == "deploy_" + item) common_impl::HideDeployInv();
      interface::InventoryItemRemove(item);
    });
}

// Its picture fills in and its counter goes up; it can be dragged when it is whole.
void SetUp(Director& director, const ItemInPieces& item) {
  const auto press = [name = "inv_" + item.item] {
    if (!scene::Get(name).drag) common_impl::ShowBbt("bbt_in_pieces");
  };
  scene::Set("inv_" + item.item, {.drag = false, .press = press});
  director.Need(Mention::Object, {"inv_" + item.item, "anm_" + item.item + "_num"});
  for (const ItemInPieces::Piece& piece : item.pieces) {
    director.Need(Mention::Event, piece.event);
    director.Need(Mention::Object, piece.picture);
    common::AddSubscriber(piece.event, [&item, &piece] {
      if (!IsDone(piece.event)) return;
      const auto there = std::count_if(item.pieces.begin(), item.pieces.end(),
                                       [](const auto& each) { return IsDone(each.event); });
      scene::Set(piece.picture, {.alpha = 1});
      scene::Set("anm_" + item.item + "_num", {.frame = static_cast<int>(there)});
      const bool whole = there == std::ssize(item.pieces);
      scene::Set("inv_" + item.item, {.drag = whole});
      // Then a press takes it. On phones it tells the name, and always does.
      if (whole && !port::inDevices()) scene::Set("inv_" + item.item, {.press = Fn()});
    });
  }
}

void SetUp(Director& director, const Inventory& inventory) {
  for (const std::string& scene : inventory.scenes)
    scene_data::Load(director.place().folder + "inv_deploy/mod_" + scene);
  for (const ItemView& view : inventory.views)
    SetUp(director.Inside(PlaceOf(view, director.place()), view.item), view);
  for (const ItemInPieces& item : inventory.in_pieces) SetUp(director, item);
  script().refresh.push_back([&inventory] {
    for (const ItemView& view : inventory.views)
      common_impl::SetInvPlusRGB(view.item, SomethingToDo(view));
  });
  const std::string chapter = director.place().chapter;
  const std::string views = chapter + "_inv_deploy";
  common::AddSubscriber("update_game_mode_" + views,
                        [views] { common_impl::TurnChildGfx({views}, views, AreaSparkle()); });
  port::InventoryPopupInit(chapter + "_inv_hub");
  port::fixUI();
}

}  // namespace

void Offer(const Inventory& inventory, const std::string& chapter) {
  const std::string name = chapter + "_inv";
  const Place place = {.kind = Place::InView,
                       .word = name,
                       .object = name,
                       .chapter = chapter,
                       .folder = "assets/levels/" + chapter + "/"};
  Offer(place, [&inventory](Director& director) { SetUp(director, inventory); });
}

}  // namespace story

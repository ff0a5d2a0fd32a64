/*
 * Runs a search in which pictures in a row stand for the objects to be found. The list is built
 * first with ItemPanelItemAdd, which leaves out what the progress record holds as found, and is
 * then given to ItemPanelShow. Removing a picture shrinks the row, and the last one to go
 * completes the search. Hiding the panel early puts the remaining pictures back into the scene's
 * hub.
 */
#include "assets/shared/common.h"
#include "assets/shared/interface/hidden_search.h"
#include "assets/shared/interface/item_row.h"

namespace interface {
namespace {

// The place in the scene that a picture of the panel belongs on.
std::string PlaceOf(const std::string& picture) { return "obj_" + common::GetObjectName(picture); }

// A search with pictures in place of words: each is dragged from the panel onto its place in the
// scene. The scene's items hub holds them while the panel is closed.
class ItemPanel : public ItemRow {
 public:
  ItemPanel()
      : ItemRow("itempanel", {.depth = 16,
                              .makes_way = Occasion::Gallery,
                              .tall_phone = Placement::SqueezedAndCut}) {}

  void Show(const Names& pictures) {
    listed_ = true;
    // For the scene word attic this is obj_attic_items. It is kept because Hide needs the same hub
    // later.
    hub_ = "obj_" + SceneWord("") + "_items";
    for (const std::string& picture : pictures) {
      Insert(picture);
      scene::Create(
          scene::Sprite, Part("spr", picture) + "_back", Part("sub", picture),
          {.input = false, .res = "assets/interface/resources/inventory/item_back", .blend = 2});
    }
    Layout();
    Widget::Show();
  }

  void Hide() {
    // Clearing listed_ first makes a second call do nothing, and keeps DeleteObject and ShowHoHint
    // from acting on a panel that is going away.
    if (!std::exchange(listed_, false)) return;
    // The row is emptied in the callback, not before the panel starts to go. Each name is copied,
    // because Erase removes the item that owns it.
    Widget::Hide([this] {
      while (!items_.empty()) Erase(std::string(items_.back().name), hub_);
    });
  }

  void DeleteObject(const std::string& picture) {
    if (!listed_ || !Has(picture)) return;
    Erase(picture);
    if (!items_.empty()) return;
    CompleteSearch(SceneWord(""));
    bus::Send("Event_DialogHo_Show");
  }

  void ShowHoHint() const {
    if (!listed_ || items_.empty()) return;
    // With three pictures the index is drawn from 0 to 2; the check for an empty row above keeps
    // the upper bound from becoming -1.
    const std::string& chosen = items_[CurrentGame().Random(0, int(items_.size()) - 1)].name;
    // Two sparkles: the name with itm_ is treated as lying in the panel, the one with obj_ as
    // lying in the scene.
    HintObjects({chosen, PlaceOf(chosen)});
  }

 private:
  bool listed_ = true;  // until it is hidden
  std::string hub_;
};

ItemPanel* TheItemPanel() { return modules::As<ItemPanel>("int_itempanel"); }

}  // namespace

// For the scene word attic and the item key the picture is itm_attic_key. If the record win_attic
// lists it under found, the list stays as it is.
void ItemPanelItemAdd(Names& pictures, const std::string& item) {
  const std::string word = SceneWord(""), picture = "itm_" + word + "_" + item;
  const Value& record = common::progress_entry("win_" + word);
  for (const Value& find : record.value("found", Value::array())) {
    if (find.value("item", "") == picture) return;
  }
  pictures.push_back(picture);
}

void ItemPanelShow(const Names& pictures) {
  SetInventoryAside(true);
  if (TheItemPanel()) TheItemPanel()->Show(pictures);
}

void ItemPanelHide() {
  SetInventoryAside(false);
  if (TheItemPanel()) TheItemPanel()->Hide();
}

void ItemPanelItemRemove(const std::string& picture) {
  if (TheItemPanel()) TheItemPanel()->DeleteObject(picture);
}

void ItemShowObject(const std::string& picture) {
  if (TheItemPanel()) TheItemPanel()->ShowObject(picture);
}

void ItemPanelHoHintShow() {
  if (TheItemPanel()) TheItemPanel()->ShowHoHint();
}

std::unique_ptr<modules::Module> int_itempanel() { return std::make_unique<ItemPanel>(); }

}  // namespace interface

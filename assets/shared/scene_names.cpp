#include "assets/shared/scene_names.h"

#include <algorithm>

#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/scene_places.h"
#include "platform/pictures.h"

using namespace platform;
using scene_data::Binding;
using scene_data::Extent;
using scene_data::File;
using scene_data::Object;

namespace {

struct Kind {
  Name begins;
  scene::Kind kind;
  bool input;
};
constexpr Kind kKinds[] = {
    {"rm_", scene::Sprite, true},         {"ho_", scene::Sprite, true},
    {"mg_", scene::Sprite, true},         {"zz_", scene::Sprite, true},
    {"grm_", scene::Sprite, true},        {"gho_", scene::Sprite, true},
    {"gmg_", scene::Sprite, true},        {"gzz_", scene::Sprite, true},
    {"spr_", scene::Sprite, true},        {"btn_", scene::Sprite, true},
    {"inv_", scene::Sprite, true},        {"itm_", scene::Sprite, true},
    {"deploy_inv_", scene::Sprite, true}, {"dialog_", scene::Sprite, true},
    {"menu_but_", scene::Sprite, true},   {"ted_", scene::Field, true},
    {"anm_", scene::Animation, false},    {"vid_", scene::Video, false},
    {"txt_", scene::Text, false},         {"tmr_", scene::Timer, false},
    {"grd_", scene::Grid, false},         {"gfx_", scene::Particles, false},
    {"pfx_", scene::Particles, false},    {"fx_", scene::Particles, false},
};

struct Gate {
  Name begins, operation;
  CursorId cursor;
};
constexpr Gate kGates[] = {{"grm_", "GotoRm", CURSOR_UP},
                           {"gho_", "GotoHo", CURSOR_LOUPE},
                           {"gmg_", "GotoMg", CURSOR_LOUPE},
                           {"gzz_", "GotoZz", CURSOR_LOUPE}};

// "CURSOR_HAND" is 5; anything else stays as it is.
void ReplaceCursor(Value& constant) {
  if (!constant.is_string()) return;
  if (const auto cursor = CursorByName(constant.get<std::string>())) constant = *cursor;
}

class Completion {
 public:
  explicit Completion(File& file) : module_(file.module) {
    for (const Object& root : file.objects) Note(root);
    std::ranges::sort(words_, std::greater(), &std::string::size);
    for (Object& root : file.objects) {
      search_ = root.name.starts_with("ho_");
      Complete(root);
    }
  }

 private:
  void Note(const Object& object) {
    for (const Name begins : {"rm_", "ho_", "mg_", "zz_"})
      if (object.name.starts_with(begins))
        words_.push_back(object.name.substr(begins.size()) + "_");
    if (object.name.starts_with("deploy_inv_")) opened_.push_back(object.name.substr(7));
    for (const Object& child : object.children) Note(child);
  }

  // `res: button` is a piece of the interface.
  static void CompletePicture(Object& object) {
    std::optional<std::string>& picture = object.props.res;
    if (!picture || picture->empty() || picture->find('/') != std::string::npos) return;
    picture = "assets/interface/" + *picture;
    const pictures::Source* const source = pictures::Find(*picture);
    const bool as_large_as_another = source && source->cut && object.name.ends_with("_focus");
    if (!source || as_large_as_another || object.size != Extent::Unsaid) return;
    object.size = Extent::Given;
    object.picture = {source->box.w, source->box.h};
  }

  void Complete(Object& object) {
    CompletePicture(object);
    for (Binding& binding : object.bindings)
      for (Value& constant : binding.arguments) ReplaceCursor(constant);

    const auto kind = std::ranges::find_if(
        kKinds, [&](const Kind& one) { return object.name.starts_with(one.begins); });
    const bool known = kind != std::end(kKinds);
    const bool glow = object.name.ends_with("_focus");
    if (known) object.kind = kind->kind;
    if (!object.props.input) object.props.input = !glow && (!known || kind->input);
    object.traits.hides = IsSearchedFor(object.name);
    object.traits.glows = glow;
    object.traits.welcomes = !glow && (known ? IsLens(object.name) : IsToBeUsed(object.name));
    if (glow && !object.props.alpha) object.props.alpha = 0;

    if (object.name.starts_with("zz_")) HoldInCrop(object);
    if (object.name.starts_with("inv_")) CompleteItem(object);
    for (const Gate& gate : kGates)
      if (!glow && object.name.starts_with(gate.begins)) CompleteGate(object, gate);
    for (Object& child : object.children) Complete(child);
  }

  // In a scene of its own, "spr_trunk_coin", or among the other things of a place,
  // "spr_chest_ho_coin_1".
  bool IsSearchedFor(Name name) const {
    return name.starts_with("spr_") && (search_ || name.find("_ho_") != Name::npos);
  }

  static bool IsLens(Name name) {
    return name.starts_with("gzz_") || name.starts_with("gho_") || name.starts_with("gmg_");
  }

  // "obj_hall_use_key". Puzzles and the interface show by themselves what can be pressed.
  static bool IsToBeUsed(Name name) {
    const auto has = [&](Name part) { return name.find(part) != Name::npos; };
    return (has("_use_") || has("_clk_") || has("_see_")) && !has("_mmg_") && !has("_int_");
  }

  // What a close-up holds is cut off at its edge.
  static void HoldInCrop(Object& zone) {
    const std::string name = "obj_" + zone.name.substr(3) + "_crop";
    if (std::ranges::count(zone.children, name, &Object::name)) return;
    Object crop{.name = name, .line = zone.line};
    crop.children.swap(zone.children);
    zone.children.push_back(std::move(crop));
  }

  static void Bind(Object& object, const std::string& event, const std::string& operation,
                   const Value& arguments) {
    if (!std::ranges::count(object.bindings, event, &Binding::event))
      object.bindings.push_back({event, "common_impl", operation, arguments});
  }

  void CompleteGate(Object& gate, const Gate& kind) const {
    const std::string rest = gate.name.substr(kind.begins.size());
    const auto own = std::ranges::find_if(
        words_, [&](const std::string& word) { return rest.starts_with(word); });
    std::string target = rest.substr(own != words_.end() ? own->size() : rest.find('_') + 1);
    // One that the file leads elsewhere is called after that place, too.
    for (const Binding& binding : gate.bindings)
      if (binding.operation == kind.operation) target = binding.arguments.at(0).get<std::string>();
    Value cursor = gate.cursor.empty() ? Value(kind.cursor) : Value(gate.cursor);
    ReplaceCursor(cursor);
    Bind(gate, "press", std::string(kind.operation), {target});
    Bind(gate, "enter", "GateMouseEnter", {cursor, target, gate.name});
    Bind(gate, "leave", "GateMouseLeave", {gate.name});
    const std::string light = gate.name + "_focus";
    if (!std::ranges::count(gate.children, light, &Object::name))
      gate.children.push_back({.name = light, .line = gate.line});
  }

  // Its name is shown under the pointer. An item is used where it is dropped, by the room on screen
  // or inside an item's view. A press opens its own view, if it has one.
  void CompleteItem(Object& item) const {
    if (!item.props.drag) item.props.drag = true;
    const bool opens = std::ranges::count(opened_, item.name) > 0;
    if (opens) Bind(item, "press", "ShowDeployInv", {item.name});
    if (!item.props.text) item.props.text = item.name;
    item.props.enter = [name = item.name, opens] {
      interface::PopupShow(scene::Get(name).text);
      if (opens) scene::Expect("deploy_" + name);
    };
    item.props.leave = [] { interface::PopupHide(); };
    item.props.drop = [name = item.name, module = module_] {
      const std::string use = "use_" + name.substr(4);
      const Names places = {room::GetCurrent(), module};
      for (const std::string& place : places)
        if (modules::Call(place, use) == true) return;
      for (const std::string& place : places)
        if (modules::Call(place, "WrongItem", name) == true) return;
    };
    for (Object& picture : item.children)
      if (!picture.props.input) picture.props.input = false;
  }

  std::string module_;
  bool search_ = false;  // in a hidden-object scene
  Names words_;   // of the places in the file, longest first: a gate's target follows after one
  Names opened_;  // items with a view of their own
};

}  // namespace

void CompleteScene(File& file) {
  Completion{file};
  PlaceObjects(file);
}

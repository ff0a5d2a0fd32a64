#include "platform/scene.h"

#include <algorithm>
#include <set>
#include <tuple>
#include <unordered_map>

#include "platform/course.h"
#include "platform/film.h"
#include "platform/flights.h"
#include "platform/input_events.h"
#include "platform/log.h"
#include "platform/members.h"
#include "platform/pictures.h"
#include "platform/renaming.h"
#include "platform/scene_data.h"

namespace platform::scene {
namespace {

struct Tree {
  std::unordered_map<std::string_view, std::unique_ptr<Node>> nodes;  // keys lie in the nodes
  Node* root = nullptr;
  unsigned attached = 0;
  SceneChanges changes;
  Names awaited;
  std::unordered_multimap<std::string, std::string> parts;  // by what they are part of

  std::vector<std::pair<std::string, std::string>> renamed;  // words, and what stands for them

  // In a developer's build: all names that there ever were, and those that were asked for in vain.
  std::set<std::string, std::less<>> created, missed;

  Tree() { PlantRoots(); }

  Node& Add(Kind kind, Name name) {
    auto fresh = std::make_unique<Node>();
    fresh->name = name;
    fresh->kind = kind;
    Node& node = *fresh;
    nodes.emplace(node.name, std::move(fresh));
    if (engine::Options().developer) created.insert(node.name);
    State& state = node.state;
    state.active = state.visible = state.input = true;
    state.alpha = state.scale_x = state.scale_y = state.r = state.g = state.b = 1;
    state.playing = kind == Particles;
    if (kind == Field) input::Watch(node);
    if (kind == Text || kind == Field) {
      state.font_size = 20;
      state.align = 1;
      state.raw = kind == Field;  // what a player types is never a key
    }
    return node;
  }

  void Hang(Node& node, Node& parent) {
    node.parent = &parent;
    node.attached = ++attached;
    parent.children.push_back(&node);
  }

  void PlantRoots() {
    root = &Add(Group, "origin_root");
    for (const auto& [name, layer] : {std::pair{"level_root", "level_layer"},
                                      {"interface_root", "interface_layer"},
                                      {"transporter_layer", ""},
                                      {"application_root", ""}}) {
      Node& top = Add(Group, name);
      Hang(top, *root);
      if (*layer) Hang(Add(Group, layer), top);
    }
  }
};

// All properties, so that each one is written, read and copied alike.
template <class T>
auto All(T& of) {
  return std::tie(of.active, of.visible, of.input, of.drag, of.alpha, of.x, of.y, of.z, of.scale_x,
                  of.scale_y, of.angle, of.r, of.g, of.b, of.res, of.fx, of.tag, of.mask,
                  of.drawoff_x, of.drawoff_y, of.frame, of.blend, of.playing, of.loop, of.cached,
                  of.clip, of.clip_x, of.clip_y, of.clip_w, of.clip_h, of.hit, of.hole, of.moves,
                  of.part_of, of.points, of.text, of.param0, of.param1, of.param2, of.param3,
                  of.param4, of.font, of.raw, of.font_size, of.wrap, of.outline, of.align, of.data,
                  of.press, of.release, of.enter, of.leave, of.lift, of.carry, of.drop, of.typed);
}

static_assert(std::tuple_size_v<decltype(All(std::declval<State&>()))> == CountMembers<State>(),
              "All() lacks a property");

template <class To, class From, class Assign>
void Each(To to, From from, Assign assign) {
  [&]<size_t... i>(std::index_sequence<i...>) { (assign(std::get<i>(to), std::get<i>(from)), ...); }
  (std::make_index_sequence<std::tuple_size_v<To>>());
}

bool Behind(const Node* one, const Node* other) {
  return std::pair(one->state.z, one->attached) < std::pair(other->state.z, other->attached);
}

// Puts an object in its place among its siblings, after its depth has changed.
void Sort(Node& node) {
  if (!node.parent) return;
  std::vector<Node*>& row = node.parent->children;
  const auto at = std::ranges::find(row, &node);
  const bool sorted =
      (at == row.begin() || Behind(at[-1], &node)) && (at + 1 == row.end() || Behind(&node, at[1]));
  if (sorted) return;
  row.erase(at);
  row.insert(std::ranges::upper_bound(row, &node, Behind), &node);
}

// A misspelt name does nothing, and nobody would ever notice. Who ends or stops what is not there
// has what he wants.
void Miss(Name object) {
  Tree& tree = engine::Own<Tree>();
  if (!engine::Options().developer || object.empty() || tree.created.contains(object)) return;
  if (!tree.missed.emplace(object).second || scene_data::Mentions(object)) return;
  log::Trace("scene: there never was an object " + std::string(object));
}

// Where a word stands in a name by itself, and not as part of what takes its place.
size_t FindWord(Name name, Name word, Name as) {
  const auto ends = [&](size_t at) { return at == name.size() || name[at] == '_'; };
  const auto stands = [&](Name one, size_t at) {
    return name.substr(at).starts_with(one) && ends(at + one.size());
  };
  for (size_t at = name.find(word); at != Name::npos; at = name.find(word, at + 1))
    if ((at == 0 || name[at - 1] == '_') && stands(word, at) && !stands(as, at)) return at;
  return Name::npos;
}

Node* LookUp(Name object) {
  const Tree& tree = engine::Own<Tree>();
  auto found = tree.nodes.find(object);
  if (found == tree.nodes.end() && !tree.renamed.empty()) found = tree.nodes.find(Renamed(object));
  return found == tree.nodes.end() ? nullptr : found->second.get();
}

void TakeOff(Node& node) {
  if (node.parent) std::erase(node.parent->children, &node);
  node.parent = nullptr;
}

void Remove(Node& node) {
  for (Node* const child : node.children) {
    child->parent = nullptr;
    Remove(*child);
  }
  engine::DropCourses(node);
  input::Forget(node);
  engine::Own<Tree>().nodes.erase(node.name);
}

void Apply(Node& node, const Props& props) {
  const film::Change film(node, props);
  Each(All(node.state), All(props), [](auto& to, const auto& from) {
    if (from) to = *from;
  });
  if (props.z) Sort(node);
  if (props.x || props.y) ++node.placed;
  if (props.hit) node.has_hit = true;
  if (props.part_of) engine::Own<Tree>().parts.emplace(*props.part_of, node.name);
  if (props.res) {
    node.emptied = props.res->empty();
    pictures::Measure(node);
  }
  node.lettering.reset();
  film.Follow(node);
  UnseenChanges().changed = true;
}

}  // namespace

Node* Find(Name object) {
  if (Node* const node = LookUp(object)) return node;
  Miss(object);
  return nullptr;
}

Node& Root() { return *engine::Own<Tree>().root; }

SceneChanges& UnseenChanges() { return engine::Own<Tree>().changes; }
Names& Awaited() { return engine::Own<Tree>().awaited; }

std::vector<const Node*> Parts(const Node& whole) {
  std::vector<const Node*> parts;
  const auto [from, to] = engine::Own<Tree>().parts.equal_range(whole.name);
  for (auto part = from; part != to; ++part) {
    const Node* const node = LookUp(part->second);
    if (node && node->state.part_of == whole.name) parts.push_back(node);
  }
  return parts;
}

void SetPicture(Node& node, Point natural_size) {
  node.picture = natural_size;
  pictures::Measure(node);
  UnseenChanges().changed = true;
}

void SetReel(Node& node, Reel reel) {
  node.reel = std::move(reel);
  film::Measure(node);
}

void Write(Node& node, double State::*field, double value) {
  double& now = node.state.*field;
  if (now == value) return;
  const bool appears = field == &State::alpha && (now < kFaint) != (value < kFaint);
  now = value;
  if (appears && !node.state.part_of.empty()) UnseenChanges().changed = true;
  if (field == &State::alpha || field == &State::r || field == &State::g || field == &State::b) {
    return;
  }
  if (field == &State::z) Sort(node);
  SceneChanges& changes = UnseenChanges();
  const bool only_moved = field == &State::x || field == &State::y;
  const bool many =
      changes.moved.size() >= engine::Own<Tree>().nodes.size() / 4;  // a search costs no more
  if (!only_moved || many) changes.changed = true;
  if (!changes.changed && (changes.moved.empty() || changes.moved.back() != &node))
    changes.moved.push_back(&node);
}

void Set(Name object, const Props& props) {
  if (Node* const node = Find(object)) Apply(*node, props);
}

void SetAll(const Names& objects, const Props& props) {
  for (const std::string& object : objects) Set(object, props);
}

const State& Get(Name object) {
  static const State kMissing;
  const Node* const node = Find(object);
  return node ? node->state : kMissing;
}

Props Copy(Name object) {
  Props copy;
  const Node* const node = Find(object);
  if (!node) return copy;
  Each(All(copy), All(node->state), [](auto& to, const auto& from) { to = from; });
  if (!node->has_hit) copy.hit.reset();
  if (node->state.res.empty() && !node->emptied) copy.res.reset();
  return copy;
}

bool Exists(Name object) { return LookUp(object); }

void Rename(Name word, Name as) { engine::Own<Tree>().renamed.emplace_back(word, as); }

std::string Renamed(Name name) {
  std::string own(name);
  for (const auto& [word, as] : engine::Own<Tree>().renamed)
    if (const size_t at = FindWord(own, word, as); at != Name::npos)
      own.replace(at, word.size(), as);
  return own;
}

void Create(Kind kind, Name object, Name parent, const Props& props) {
  if (object.empty() || object == engine::Own<Tree>().root->name) return;
  const std::string name = Renamed(object);
  const std::string above(parent);  // it may lie in what is deleted now
  if (Exists(name)) Delete(name);
  Node& node = engine::Own<Tree>().Add(kind, name);
  Attach(name, above);
  Apply(node, props);
}

void Attach(Name object, Name parent) {
  Node* const node = Find(object);
  Node* const above = Find(parent);
  if (!node || !above || LiesIn(*above, *node)) return;
  TakeOff(*node);
  engine::Own<Tree>().Hang(*node, *above);
  Sort(*node);
  UnseenChanges().changed = true;
}

void Detach(Name object) {
  Node* const node = LookUp(object);
  if (!node) return;
  TakeOff(*node);
  UnseenChanges().changed = true;
}

void Delete(Name object) {
  Node* const node = LookUp(object);
  if (!node || node == engine::Own<Tree>().root) return;
  TakeOff(*node);
  Remove(*node);
  UnseenChanges().changed = true;
}

void CloneTree(Name object, Name parent, Name ending) {
  const Node* const node = Find(object);
  const Node* const above = Find(parent);
  if (!node || (above && LiesIn(*above, *node))) return;
  const std::string as = node->name + std::string(ending);
  const Names children = Children(object);
  Clone(object, as, parent);
  for (const std::string& child : children) CloneTree(child, as, ending);
}

void Clone(Name object, Name as, Name parent) {
  const Node* const from = Find(object);
  if (!from || as.empty() || from->name == as) return;
  const Props props = Copy(object);
  const Point picture = from->picture;
  const Traits traits = from->traits;
  Reel reel = from->reel;
  Create(from->kind, as, parent);
  Node& copy = *Find(as);
  copy.picture = picture;
  copy.traits = traits;
  copy.reel = std::move(reel);
  Apply(copy, props);
}

Names Children(Name object) {
  const Node* const node = Find(object);
  if (!node) return {};
  std::vector<Node*> row = node->children;
  std::ranges::sort(row, {}, &Node::attached);
  Names names;
  for (const Node* const child : row) names.push_back(child->name);
  return names;
}

std::string Parent(Name object) {
  const Node* const node = Find(object);
  return node && node->parent ? node->parent->name : "";
}

void Unload(Name) {}  // pictures are kept by the window, which drops what it has not drawn lately

void Expect(Name object) {
  Names& awaited = Awaited();
  if (!std::ranges::count(awaited, object)) awaited.emplace_back(object);
}

}  // namespace platform::scene

namespace platform::engine {

void EndScene() {
  EndCourses();
  flights::EndLevel();
  input::EndLevel();
  scene::Tree& tree = Own<scene::Tree>();
  tree.nodes.clear();
  tree.renamed.clear();
  tree.parts.clear();
  tree.PlantRoots();
  scene::UnseenChanges().changed = true;
}

}  // namespace platform::engine

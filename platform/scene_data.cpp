#include "platform/scene_data.h"

#include <algorithm>
#include <set>

#include "platform/engine.h"
#include "platform/files.h"
#include "platform/log.h"
#include "platform/modules.h"
#include "platform/pictures.h"
#include "platform/renaming.h"
#include "platform/scene_file.h"
#include "platform/texts.h"

namespace platform::scene_data {
namespace {

// What was read in this process, by file, time of writing, that of the pictures beside it, and the
// game's function. Handlers point into it, so nothing ever leaves it.
using Time = std::filesystem::file_time_type;
using Key = std::tuple<std::string, Time, Time, Complete>;
std::map<Key, File> files_read;

struct SceneFiles {
  Complete complete = nullptr;
  std::map<std::string, const File*, std::less<>> loaded;  // by path
  std::set<std::string, std::less<>> mentioned;            // in any file
  std::map<std::string, std::string, std::less<>> texts;   // in any file
};

void Gather(const std::vector<Object>& objects, std::set<std::string, std::less<>>& names) {
  for (const Object& object : objects) {
    names.insert(object.name);
    Gather(object.children, names);
  }
}

// Scene files lie beside modules and are called like them.
void GatherAll(SceneFiles& own) {
  if (!own.mentioned.empty()) return;
  for (const std::filesystem::path& folder : engine::Options().assets) {
    std::error_code none;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder, none)) {
      const std::string name = entry.path().filename().string();
      const bool module = std::ranges::any_of(std::array{"mod_", "int_", "dialog_"},
                                              [&](Name begin) { return name.starts_with(begin); });
      if (!module || entry.path().extension() != ".yaml") continue;
      try {
        const auto path = "assets" / std::filesystem::relative(entry.path(), folder);
        const File* const file = Read(std::filesystem::path(path).replace_extension().string());
        if (!file) continue;
        Gather(file->objects, own.mentioned);
        own.texts.insert(file->texts.begin(), file->texts.end());
      } catch (const engine::ContentError&) {
        continue;  // its fault is told when it is loaded
      }
    }
  }
}

// A picture beside the scene file that is called like its object needs no more words.
void FindPictures(std::vector<Object>& objects, const std::string& folder) {
  for (Object& object : objects) {
    FindPictures(object.children, folder);
    if (object.props.res) continue;
    object.source = pictures::Find(folder + object.name);
    if (!object.source) continue;
    object.props.res = folder + object.name;
    object.half &= object.source->whole.x == 0;  // else it has its size from the drawing
  }
}

Name WithoutNumber(Name name) { return name.substr(0, name.find_last_not_of("0123456789") + 1); }

// A drawing of what is in this file should hold nothing else: a misspelt group is shown nowhere.
// Code may pick a look of its own, "inv_compass2" or "inv_key_bent", and pictures that are no
// objects at all, "brush_3".
void TellStrangers(const File& file, const std::string& folder) {
  std::set<std::string, std::less<>> names, kinds;
  Gather(file.objects, names);
  for (const std::string& name : std::set(names)) {
    names.emplace(WithoutNumber(name));
    kinds.insert(name.substr(0, name.find('_')));
  }
  const auto known = [&](Name group) {
    const size_t last_word = group.rfind('_') + 1;
    return names.contains(WithoutNumber(group)) || names.contains(group.substr(0, last_word - 1)) ||
           std::ranges::any_of(names, [&](Name name) {
             return group.starts_with(name) && name.size() > last_word;
           });
  };
  for (const Names& groups : pictures::Groups(folder)) {
    if (std::ranges::none_of(groups, [&](auto& group) { return names.contains(group); })) continue;
    for (const std::string& group : groups)
      if (kinds.contains(group.substr(0, group.find('_'))) && !known(group))
        log::Trace("pictures: " + file.path + " has no object " + group);
  }
}

// Shown at twice its scale, it looks as the file says.
void Double(scene::Props& props, Point& picture) {
  picture = {picture.x / 2, picture.y / 2};
  for (const auto scale : {&scene::Props::scale_x, &scene::Props::scale_y})
    props.*scale = 2 * (props.*scale).value_or(1);
  for (const auto offset : {&scene::Props::drawoff_x, &scene::Props::drawoff_y})
    props.*offset = (props.*offset).value_or(0) / 2;
}

void Create(const Object& object, const std::string& parent) {
  scene::Props props = object.props;
  Point picture = object.picture;
  if (object.half) Double(props, picture);
  for (const Binding& binding : object.bindings)
    props.*kEvents.at(binding.event) = [call = &binding] {
      const modules::Module* const module = modules::Find(call->module);
      if (module && !module->ops.contains(call->operation))
        return log::Line("scene: " + call->module + " has no operation " + call->operation);
      modules::CallWith(call->module, call->operation, call->arguments);
    };
  scene::Create(object.kind, object.name, parent);
  scene::Node& node = *scene::Find(object.name);
  node.traits = object.traits;
  scene::SetPicture(node, picture);
  scene::SetReel(node, object.reel);  // first: which frame is the last one depends on it
  scene::Set(object.name, props);
  for (const Object& child : object.children) Create(child, object.name);
}

void TellMissing(const scene::Node& node) {
  if (pictures::IsMissing(node)) log::Trace("pictures: nobody has drawn " + node.name);
  for (const scene::Node* const child : node.children) TellMissing(*child);
}

// An object of a place that has been drawn anew: it goes as far as its picture went.
void Follow(const std::vector<Object>& before, const std::vector<Object>& now) {
  for (size_t i = 0; i < std::min(before.size(), now.size()); ++i) {
    const Object &old = before[i], &fresh = now[i];
    if (old.name != fresh.name) return;  // the scene file has changed, too
    Follow(old.children, fresh.children);
    if (!scene::Exists(fresh.name)) continue;
    scene::Node& node = *scene::Find(fresh.name);
    const auto went = [&](auto side) {
      return (fresh.props.*side).value_or(0) - (old.props.*side).value_or(0);
    };
    scene::Write(node, &scene::State::x, node.state.x + went(&scene::Props::x));
    scene::Write(node, &scene::State::y, node.state.y + went(&scene::Props::y));
    if (fresh.source && !old.source) scene::Set(node.name, {.res = fresh.props.res});
    scene::SetPicture(node, fresh.picture);
  }
}

}  // namespace

void Use(Complete complete) { engine::Own<SceneFiles>().complete = complete; }

const File* Read(Name path) {
  const std::filesystem::path place = files::Asset(path, ".yaml");
  if (place.empty()) return nullptr;
  const Complete complete = engine::Own<SceneFiles>().complete;
  const std::string folder(path.substr(0, path.rfind('/') + 1));
  const Key key = {place.string(), std::filesystem::last_write_time(place),
                   pictures::Written(folder), complete};
  if (const auto known = files_read.find(key); known != files_read.end()) return &known->second;
  File file = ReadFile(place.string(), path);
  FindPictures(file.objects, folder);
  if (complete) complete(file);
  if (engine::Options().developer) TellStrangers(file, folder);
  return &files_read.emplace(key, std::move(file)).first->second;
}

bool Mentions(Name object) {
  GatherAll(engine::Own<SceneFiles>());
  return engine::Own<SceneFiles>().mentioned.contains(object);
}

const std::string* TextOf(Name key) {
  SceneFiles& own = engine::Own<SceneFiles>();
  GatherAll(own);
  const auto found = own.texts.find(key);
  return found == own.texts.end() ? nullptr : &found->second;
}

bool Load(Name path) {
  const File* const file = Read(path);
  if (!file) return false;
  engine::Own<SceneFiles>().loaded.insert_or_assign(std::string(path), file);
  for (const auto& [key, text] : file->texts)
    for (const std::string& one : {key, scene::Renamed(key)}) strings::Add(one, text, key);
  for (const Object& object : file->objects) Create(object, object.in);
  for (const Object& object : file->objects)
    if (engine::Options().developer) TellMissing(*scene::Find(object.name));
  return true;
}

bool Renew() {
  if (!pictures::Renew()) return false;
  for (auto& [path, file] : engine::Own<SceneFiles>().loaded) try {
      const File* const now = Read(path);
      if (!now || now == file) continue;
      Follow(file->objects, now->objects);
      file = now;
    } catch (const engine::ContentError& fault) {
      log::Line(fault.what());  // somebody is still writing it
    }
  return true;
}

}  // namespace platform::scene_data

#pragma once
#include "platform/scene_tree.h"

// Scene files: one YAML file beside each module, with the objects that it begins with.
//
// This layer reads objects, properties and bindings. What follows from an object's name, its place
// among the others included, is the game's business: one function completes each file once it is
// read. Files are read once per process, since every level start loads the same ones.
namespace platform::scene_data {

// What an event of an object calls: an operation of a module, with constants.
struct Binding {
  std::string event;  // press, release, enter, leave, lift, carry, drop
  std::string module, operation;
  Value arguments = Value::array();
};

enum class Extent { Unsaid, Given, Stage };

struct Object {
  std::string name;
  int line = 0;
  scene::Kind kind = scene::Group;
  scene::Props props;  // only what the file says, until the game has completed it
  std::vector<Binding> bindings;
  Extent size = Extent::Unsaid, hit = Extent::Unsaid;
  Point picture;  // natural size
  scene::Traits traits;
  bool half = false;   // a film that comes at half of all that
  std::string cursor;  // over a gate
  std::string in;      // the object of another file that this one hangs under
  scene::Reel reel;
  const pictures::Source* source = nullptr;  // of a picture beside the file
  std::vector<Object> children;
};

struct File {
  std::string path;    // without extension
  std::string module;  // "level1_inv" for ".../mod_level1_inv"
  std::vector<Object> objects;
  std::map<std::string, std::string> texts;
};

using Complete = void (*)(File&);
void Use(Complete);  // once per game, before the first file

// Null when there is no such file. A damaged one names file and line: it stops a developer's build,
// and is logged in a player's, who gets what can be read.
const File* Read(Name path);
bool Load(Name path);  // creates the objects; false when there is no such file
bool Renew();  // shows what has been drawn anew beside the loaded files; false when nothing has
// Any scene file, loaded or not; all are read at the first question.
bool Mentions(Name object);
const std::string* TextOf(Name key);

}  // namespace platform::scene_data

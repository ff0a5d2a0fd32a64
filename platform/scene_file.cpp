#include "platform/scene_file.h"

#include <yaml-cpp/yaml.h>

#include <algorithm>
#include <sstream>
#include <variant>

#include "platform/log.h"

namespace platform::scene_data {
namespace {

using scene::Props;

template <class T>
using Field = std::optional<T> Props::*;
using AnyField = std::variant<Field<bool>, Field<double>, Field<int>, Field<std::string>>;
const std::map<std::string_view, AnyField> kFields = {
    {"active", &Props::active},   {"visible", &Props::visible}, {"input", &Props::input},
    {"drag", &Props::drag},       {"alpha", &Props::alpha},     {"z", &Props::z},
    {"angle", &Props::angle},     {"res", &Props::res},         {"fx", &Props::fx},
    {"tag", &Props::tag},         {"mask", &Props::mask},       {"frame", &Props::frame},
    {"blend", &Props::blend},     {"playing", &Props::playing}, {"loop", &Props::loop},
    {"text", &Props::text},       {"raw", &Props::raw},         {"font", &Props::font_size},
    {"wrap", &Props::wrap},       {"outline", &Props::outline}, {"align", &Props::align},
    {"part_of", &Props::part_of},
};

// Several numbers under one word.
const std::map<std::string_view, std::vector<Field<double>>> kNumbers = {
    {"at", {&Props::x, &Props::y}},
    {"scale", {&Props::scale_x, &Props::scale_y}},
    {"color", {&Props::r, &Props::g, &Props::b}},
    {"offset", {&Props::drawoff_x, &Props::drawoff_y}},
    {"clip", {&Props::clip_x, &Props::clip_y, &Props::clip_w, &Props::clip_h}},
};

const std::map<std::string_view, scene::Moves> kMoves = {
    {"x", scene::AlongX}, {"y", scene::AlongY}, {"none", scene::Nowhere}};

struct Fault : std::runtime_error {
  Fault(const YAML::Mark& mark, const std::string& what)
      : std::runtime_error(what), line(mark.line + 1) {}
  int line;
};

// `a_{b,c}` stands for two names and `a_{1..3}` for three. Below such an object `{}` is the part in
// which it differs from the others.
struct Expanded {
  std::string name, part;
};
std::vector<Expanded> Expand(const std::string& text, const std::string& part) {
  const size_t open = text.find('{');
  const size_t close = text.find('}', open);
  if (open == std::string::npos || close == std::string::npos) return {{text, part}};
  const std::string inside = text.substr(open + 1, close - open - 1);
  Names parts;
  if (const size_t dots = inside.find(".."); dots != std::string::npos) {
    const int last = std::stoi(inside.substr(dots + 2));
    for (int i = std::stoi(inside); i <= last; ++i) parts.push_back(std::to_string(i));
  } else if (inside.empty()) {
    parts = {part};
  } else {
    std::istringstream list(inside);
    for (std::string one; std::getline(list >> std::ws, one, ',');) parts.push_back(one);
  }
  std::vector<Expanded> all;
  for (const std::string& one : parts)
    for (const Expanded& rest : Expand(text.substr(close + 1), one))
      all.push_back({text.substr(0, open) + one + rest.name, one});
  return all;
}

bool HasGap(const YAML::Node& node) {
  if (node.IsSequence()) return std::any_of(node.begin(), node.end(), HasGap);
  return node.IsScalar() && node.Scalar().find("{}") != std::string::npos;
}

// The same in what such an object says. Only what has a gap is copied: a new list that takes in a
// node takes in the whole document with it.
YAML::Node Fill(const YAML::Node& node, const std::string& part) {
  if (part.empty() || !HasGap(node)) return node;
  if (node.IsSequence()) {
    YAML::Node filled;
    for (const YAML::Node& one : node) filled.push_back(Fill(YAML::Clone(one), part));
    return filled;
  }
  std::string text = node.Scalar();
  for (size_t at; (at = text.find("{}")) != std::string::npos;) text.replace(at, 2, part);
  return YAML::Node(text);
}

Value Constant(const YAML::Node& node) {
  if (node.IsSequence()) {
    Value list = Value::array();
    for (const YAML::Node& one : node) list.push_back(Constant(one));
    return list;
  }
  if (node.IsMap()) {
    Value record = Value::object();
    for (const auto& one : node) record[one.first.as<std::string>()] = Constant(one.second);
    return record;
  }
  if (!node.IsScalar()) return nullptr;
  if (node.Tag() != "!") {  // not in quotes
    if (int number = 0; YAML::convert<int>::decode(node, number)) return number;
    if (double number = 0; YAML::convert<double>::decode(node, number)) return number;
    if (bool flag = false; YAML::convert<bool>::decode(node, flag)) return flag;
  }
  return node.Scalar();
}

std::vector<double> Doubles(const YAML::Node& node, size_t count) {
  if (!node.IsSequence() || node.size() != count)
    throw Fault(node.Mark(), "expected a list of " + std::to_string(count) + " numbers");
  return node.as<std::vector<double>>();
}

Rect Area(const YAML::Node& node) {
  const auto area = Doubles(node, 4);
  return {area[0], area[1], area[2], area[3]};
}

Binding ReadBinding(const std::string& event, const YAML::Node& node) {
  const std::string called = (node.IsSequence() ? node[0] : node).as<std::string>();
  const size_t dot = called.find('.');
  if (dot == std::string::npos) throw Fault(node.Mark(), "expected module.Operation");
  Binding binding = {event, called.substr(0, dot), called.substr(dot + 1)};
  for (size_t i = 1; node.IsSequence() && i < node.size(); ++i)
    binding.arguments.push_back(Constant(node[i]));
  return binding;
}

// The words that are more than one plain property.
bool ReadSpecial(Object& object, const std::string& word, const YAML::Node& value) {
  const auto extent = [&] {
    if (!value.IsScalar()) return Extent::Given;
    if (value.Scalar() == "stage") return Extent::Stage;
    throw Fault(value.Mark(), "expected numbers or 'stage'");
  };
  if (word == "size") {
    object.size = extent();
    if (object.size == Extent::Given) {
      const auto size = Doubles(value, 2);
      object.picture = {size[0], size[1]};
    }
  } else if (word == "hit") {
    object.hit = extent();
    if (object.hit == Extent::Given) object.props.hit = Area(value);
  } else if (word == "hole") {
    object.props.hole = Area(value);
  } else if (word == "step") {
    // Reader::StepAside
  } else if (word == "away") {
    if (!value.as<bool>()) return true;
    for (const auto field : {&Props::active, &Props::visible, &Props::input})
      if (!(object.props.*field)) object.props.*field = false;
  } else if (word == "moves") {
    const auto moves = kMoves.find(value.as<std::string>());
    if (moves == kMoves.end()) throw Fault(value.Mark(), "moves: x, y or none");
    object.props.moves = moves->second;
  } else if (word == "data") {
    object.props.data = Constant(value);
  } else if (word == "cursor") {
    object.cursor = value.as<std::string>();
  } else if (word == "in") {
    object.in = value.as<std::string>();
  } else if (word == "length") {
    object.reel.length = value.as<double>();
  } else if (word == "fill") {
    object.traits.filled = value.as<bool>();
  } else if (word == "half") {
    object.half = value.as<bool>();
  } else if (word == "tags") {
    for (const auto& tag : value) object.reel.tags[tag.first.Scalar()] = tag.second.as<double>();
  } else if (word == "subtitles") {
    object.reel.subtitles = value.as<std::map<double, std::string>>();
  } else {
    return false;
  }
  return true;
}

void ReadProperty(Object& object, const YAML::Node& key, const YAML::Node& value) {
  const std::string& word = key.Scalar();
  if (const auto field = kFields.find(word); field != kFields.end()) {
    std::visit(
        [&]<class T>(Field<T> member) {
          object.props.*member = value.IsNull() ? T() : value.as<T>();
        },
        field->second);
  } else if (const auto numbers = kNumbers.find(word); numbers != kNumbers.end()) {
    const auto& fields = numbers->second;
    const auto values = word == "scale" && value.IsScalar()
                            ? std::vector<double>(2, value.as<double>())
                            : Doubles(value, fields.size());
    for (size_t i = 0; i < fields.size(); ++i) object.props.*fields[i] = values[i];
    if (word == "clip") object.props.clip = true;
  } else if (kEvents.contains(word)) {
    object.bindings.push_back(ReadBinding(word, value));
  } else if (!ReadSpecial(object, word, value)) {
    throw Fault(key.Mark(), "there is no property '" + word + "'");
  }
}

class Reader {
 public:
  explicit Reader(std::string file) : file_(std::move(file)) {}

  void ReadObjects(std::vector<Object>& list, const YAML::Node& key, const YAML::Node& value,
                   const std::string& part = "") {
    double number = 0;
    std::vector<Expanded> all;
    Guard(key, [&] { all = Expand(key.Scalar(), part); });
    for (const Expanded& one : all) {
      Object& object = list.emplace_back();
      object.name = one.name;
      object.line = key.Mark().line + 1;
      if (value.IsNull()) continue;
      if (!value.IsMap()) {
        Report({value.Mark(), one.name + ": expected properties and objects"});
        continue;
      }
      for (const auto& entry : value) {
        const std::string word = entry.first.Scalar();
        if (word.find('_') != std::string::npos && word != "part_of")
          ReadObjects(object.children, entry.first, entry.second, one.part);
        else
          Guard(entry.second,
                [&] { ReadProperty(object, entry.first, Fill(entry.second, one.part)); });
      }
      if (const YAML::Node step = value["step"])
        Guard(step, [&] { StepAside(object, Doubles(step, 2), number++); });
    }
  }

  // Objects of one line stand in a row: each a step further than the one before.
  static void StepAside(Object& object, const std::vector<double>& step, double steps) {
    object.props.x = object.props.x.value_or(0) + steps * step[0];
    object.props.y = object.props.y.value_or(0) + steps * step[1];
  }

  void Guard(const YAML::Node& node, const Fn& read) {
    try {
      read();
    } catch (const Fault& fault) {
      Report(fault.line > 0 ? fault : Fault(node.Mark(), fault.what()));
    } catch (const std::exception&) {
      const std::string what = node.IsScalar() ? "'" + node.Scalar() + "' " : "";
      Report({node.Mark(), what + "cannot be read"});
    }
  }

  void Report(const Fault& fault) const {
    log::Fault(file_ + ":" + std::to_string(fault.line) + ": " + fault.what());
  }

 private:
  std::string file_;
};

}  // namespace

File ReadFile(const std::string& place, Name path) {
  File file;
  file.path = path;
  file.module = path.substr(path.rfind('/') + 1);
  if (file.module.starts_with("mod_")) file.module.erase(0, 4);
  Reader reader(place);
  YAML::Node root;
  try {
    root = YAML::LoadFile(place);
  } catch (const YAML::Exception& error) {
    reader.Report({error.mark, error.msg});
  }
  if (root.IsSequence() || root.IsScalar()) {
    reader.Report({root.Mark(), "expected objects"});
    return file;
  }
  for (const auto& entry : root) {
    if (entry.first.Scalar() == "texts")
      reader.Guard(entry.second,
                   [&] { file.texts = entry.second.as<std::map<std::string, std::string>>(); });
    else
      reader.ReadObjects(file.objects, entry.first, entry.second);
  }
  return file;
}

}  // namespace platform::scene_data

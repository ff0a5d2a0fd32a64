#include "platform/strings.h"

#include <algorithm>
#include <set>

#include "platform/engine.h"
#include "platform/files.h"
#include "platform/log.h"
#include "platform/scene_data.h"
#include "platform/texts.h"

namespace platform::strings {
namespace {

using Table = std::map<std::string, std::string, std::less<>>;

struct Texts {
  Table entries;
  Table translated;
  std::set<std::string, std::less<>> reported;
};

bool LooksLikeKey(Name text) {
  return text.find('_') != Name::npos && std::ranges::all_of(text, [](char c) {
           return c == '_' || (c >= 'a' && c <= 'z') || (c >= '0' && c <= '9');
         });
}

using Parameters = std::array<Name, 5>;

// Every {0} to {4} gives way to its parameter, whose own braces stay.
std::string Fill(const std::string& text, const Parameters& params) {
  std::string filled;
  for (size_t at = 0; at < text.size(); ++at) {
    const size_t number = at + 2 < text.size() && text[at] == '{' && text[at + 2] == '}'
                              ? static_cast<size_t>(text[at + 1] - '0')
                              : params.size();
    if (number < params.size()) {
      filled += params[number];
      at += 2;
    } else {
      filled += text[at];
    }
  }
  return filled;
}

bool Fills(const std::string& text, size_t number) {
  Parameters params;
  params[number] = "?";
  return Fill(text, params) != Fill(text, {});
}

std::string LookUp(Name key, const Parameters& params) {
  Texts& texts = engine::Own<Texts>();
  const auto found = texts.entries.find(key);
  if (found != texts.entries.end()) return Fill(found->second, params);
  if (!LooksLikeKey(key)) return std::string(key);
  if (texts.reported.emplace(key).second) log::Line("strings: no text for " + std::string(key));
  return {};
}

bool IsGuide(const Value& guide) {
  const auto text = [](const Value& in, const char* field) {
    return in.is_object() && in.contains(field) && in[field].is_string();
  };
  const auto list = [](const Value& in, const char* field) {
    return in.is_object() && in.contains(field) && in[field].is_array();
  };
  const auto each = [&](const Value& in, const char* field, const auto& fits) {
    return !in.contains(field) || (list(in, field) && std::ranges::all_of(in[field], fits));
  };
  const auto page = [&](const Value& one) {
    return text(one, "text") &&
           each(one, "images", [&](const Value& image) { return text(image, "src"); }) &&
           each(one, "places", [](const Value& place) { return place.is_string(); });
  };
  const auto chapter = [&](const Value& one) {
    return text(one, "header") && list(one, "pages") && std::ranges::all_of(one["pages"], page);
  };
  return guide.is_object() && guide.contains("toc") && text(guide["toc"], "header") &&
         list(guide["toc"], "chapters") &&
         std::ranges::all_of(guide["toc"]["chapters"], &Value::is_string) &&
         list(guide, "chapters") && std::ranges::all_of(guide["chapters"], chapter);
}

Table Read(Name path) {
  Table table;
  const files::Path file = files::Asset(path, ".yaml");
  const Value stored = file.empty() ? Value() : files::Yaml(file);
  for (const auto& [key, text] : stored.items()) {
    if (text.is_string()) {
      table.emplace(key, text);
    } else {
      log::Fault(file.string() + ": " + key + " is no text");
    }
  }
  return table;
}

}  // namespace

void Load(Name path) {
  for (const auto& [key, text] : Read(path)) Add(key, text);
}

void Translate(Name path) {
  Table& translated = engine::Own<Texts>().translated = Read(path);
  std::erase_if(translated, [](const auto& one) { return one.second.empty(); });
}

Names FaultsOfTranslation() {
  const Texts& own = engine::Own<Texts>();
  Names faults;
  if (!engine::Options().developer) return faults;  // players need not wait for all scene files
  for (const auto& [key, text] : own.translated) {
    const std::string* const original = scene_data::TextOf(key);
    if (!original && !own.entries.contains(key)) faults.push_back("there is no text " + key);
    for (size_t number = 0; original && number < Parameters().size(); ++number) {
      const bool fills = Fills(text, number);
      if (fills == Fills(*original, number)) continue;
      const std::string gap = "{" + std::to_string(number) + "}";
      faults.push_back(key + (fills ? " has a " + gap + " too many" : " lacks " + gap));
    }
  }
  return faults;
}

void Add(Name key, Name text, Name original) {
  Texts& texts = engine::Own<Texts>();
  const auto found = texts.translated.find(original.empty() ? key : original);
  texts.entries.insert_or_assign(
      std::string(key), found == texts.translated.end() ? std::string(text) : found->second);
}

std::string Get(Name key) { return LookUp(key, {}); }
bool Has(Name key) { return engine::Own<Texts>().entries.contains(key); }

std::string Shown(const scene::State& text) {
  if (text.raw) return text.text;
  return LookUp(text.text, {text.param0, text.param1, text.param2, text.param3, text.param4});
}

Value Guide(Name path) {
  // The documents are asked for by the name under which their authors know them.
  const Name stem = path.ends_with(".xml") ? path.substr(0, path.size() - 4) : path;
  const files::Path file = files::Asset(stem, ".yaml");
  if (file.empty()) return {};
  Value guide = files::Yaml(file);
  if (IsGuide(guide)) return guide;
  log::Line("strings: " + file.string() + " is no guide");
  return {};
}

}  // namespace platform::strings

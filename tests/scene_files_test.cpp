#include <gtest/gtest.h>

#include <algorithm>
#include <set>

#include "assets/offer.h"
#include "assets/rules/remarks.h"
#include "platform/modules.h"
#include "platform/scene_data.h"
#include "platform/strings.h"
#include "platform/texts.h"

// What the scene files of the game name must be there: in the level that is running, or a press
// would do nothing and a caption would stay empty.
using namespace platform;
using scene_data::Binding;
using scene_data::File;
using scene_data::Object;

namespace {

// The files of a folder; others that lie in it are no scene data.
std::vector<const File*> Files(const std::string& folder) {
  std::vector<const File*> files;
  if (!std::filesystem::exists(folder)) return files;
  for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
    std::filesystem::path path = entry.path();
    if (path.extension() != ".yaml") continue;
    path.replace_extension();
    const std::string name = path.filename().string();
    if (name.starts_with("mod_") || name.starts_with("int_") || name.starts_with("dialog_"))
      files.push_back(scene_data::Read(path.generic_string()));
  }
  return files;
}

template <class Look>
void Visit(const std::vector<Object>& objects, const File& file, const Look& look) {
  for (const Object& object : objects) {
    look(object, file.path + ".yaml:" + std::to_string(object.line) + ": " + object.name);
    Visit(object.children, file, look);
  }
}

class SceneFiles : public testing::TestWithParam<const char*> {
 protected:
  SceneFiles() {
    OfferGame();
    strings::Load("assets/strings");
    strings::Load("assets/strings_ce");
    for (const std::string folder : {"assets/shared", "assets/interface", "assets/levels/common"})
      for (const File* file : Files(folder)) files_.push_back(file);
    for (const File* file : Files(std::string("assets/levels/") + GetParam()))
      files_.push_back(file);
    const std::string level = GetParam();
    profiles::profile_global()["currentprogress"] = level == "levelext"     ? "ext"
                                                    : level == "levelscr"   ? "scr"
                                                    : level == "secretroom" ? "secret"
                                                                            : "std";
  }

  Game game_{{.strict = true}};
  std::vector<const File*> files_;
};

TEST_P(SceneFiles, NoNameComesTwice) {
  std::map<std::string, std::string> places;
  for (const File* file : files_) {
    if (file->path.find("taskheader") != std::string::npos)
      continue;  // in place of the standard bar
    Visit(file->objects, *file, [&](const Object& object, const std::string& place) {
      const auto [first, fresh] = places.emplace(object.name, place);
      EXPECT_TRUE(fresh) << place << "\n  is also " << first->second;
    });
  }
}

TEST_P(SceneFiles, WhatObjectsNeedIsThere) {
  std::set<std::string> names;
  for (const File* file : files_) {
    for (const auto& [key, text] : file->texts) strings::Add(key, text);
    modules::Load(file->path);
    Visit(file->objects, *file,
          [&](const Object& object, const std::string&) { names.insert(object.name); });
  }
  const auto has_text = [](const std::string& key) { return !strings::Get(key).empty(); };
  for (const File* file : files_) {
    Visit(file->objects, *file, [&](const Object& object, const std::string& place) {
      for (const Binding& binding : object.bindings) {
        const modules::Module* const module = modules::Find(binding.module);
        EXPECT_TRUE(module && module->ops.contains(binding.operation))
            << place << " calls " << binding.module << "." << binding.operation;
        if (binding.operation == "GateMouseEnter") {
          const std::string caption = common_impl::CaptionText(binding.arguments[1]);
          EXPECT_TRUE(has_text(caption)) << place << " has no caption " << caption;
        }
        if (!binding.operation.starts_with("Goto")) continue;
        const std::string target = binding.arguments[0];
        EXPECT_TRUE(names.contains((binding.operation == "GotoRm"   ? "rm_"
                                    : binding.operation == "GotoHo" ? "ho_"
                                    : binding.operation == "GotoMg" ? "mg_"
                                                                    : "zz_") +
                                   target))
            << place << " leads nowhere";
      }
      Names texts;
      if (!object.props.raw.value_or(false)) texts.push_back(object.props.text.value_or(""));
      if (object.name.starts_with("inv_")) texts.push_back(object.name);
      for (const auto& [moment, text] : object.reel.subtitles) texts.push_back(text);
      for (const std::string& text : texts)
        EXPECT_TRUE(text.empty() || has_text(text)) << place << " has no text " << text;
      EXPECT_TRUE(object.in.empty() || names.contains(object.in) || scene::Exists(object.in))
          << place << " hangs nowhere";
    });
  }
}

// Or its translation would fit one of them only.
TEST(Texts, HaveAKeyOfTheirOwn) {
  const Game game({.strict = true});
  std::map<std::string, std::string> texts;
  for (const File* file : Files("assets"))
    for (const auto& [key, text] : file->texts)
      EXPECT_EQ(texts.emplace(key, text).first->second, text) << file->path << ": " << key;
}

INSTANTIATE_TEST_SUITE_P(Levels, SceneFiles,
                         testing::Values("menu", "level1", "level2", "level3", "levelext",
                                         "levelscr", "secretroom"),
                         [](const auto& level) { return std::string(level.param); });

}  // namespace

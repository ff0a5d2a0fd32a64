#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <regex>

// The house keeps its shape as long as includes point one way: from the chapters to the words that
// content is written in, on to the three folders below them, and down to the platform.
namespace {

const std::string kPlatform = "platform/(?!engine\\.h)";  // that is for its own services
const std::string kLayers = "assets/(offer\\.h|shared/|interface/|rules/)|" + kPlatform;
const std::string kVocabulary = "|assets/story/";

// Who may include what. The first row that fits a file counts; $1 is the folder that it matched.
struct Rule {
  const char* file;
  std::string may_include;
};
const std::vector<Rule> kRules = {
    {"platform/window/.*", "platform/|SDL|pango/|glib|sndfile"},
    {"platform/(files|scene_file)\\.cpp", "platform/|yaml-cpp/"},
    {"platform/(svg|painted)\\.cpp", "platform/|librsvg/|webp/"},
    {"platform/(desktop|sound)\\.cpp", "platform/|glib|sndfile"},
    {"platform/.*", "platform/"},
    // What the three layers offer one another: whoever includes one of these gets nothing else.
    {"assets/shared/(audio|common|lock|interface/(interface|widgets))\\.h|"
     "assets/rules/.*\\.h",
     kPlatform + "|assets/shared/cursors\\.h"},
    {"assets/shared/letters\\.cpp", kPlatform + "|assets/shared/|glib"},
    {"assets/(shared|interface|rules)/.*", kLayers},
    {"assets/story/.*", kLayers + kVocabulary},
    {"(assets/levels/[a-z0-9]+/).*", kLayers + kVocabulary + "|$1"},
    {".*", ".*"},
};

std::vector<std::string> Forbidden(const std::string& file) {
  const auto rule = std::ranges::find_if(
      kRules, [&](const Rule& one) { return std::regex_match(file, std::regex(one.file)); });
  std::smatch folder;
  std::regex_match(file, folder, std::regex(rule->file));
  const std::regex allowed("(" + folder.format(rule->may_include) + ").*");
  const std::regex include(
      "#include (?:\"|<(?=SDL|yaml|librsvg|webp|pango|glib|sndfile))([^\">]+)[\">]");
  std::vector<std::string> forbidden;
  std::ifstream source(file);
  for (std::string line; std::getline(source, line);) {
    std::smatch path;
    if (std::regex_match(line, path, include) && !std::regex_match(path.str(1), allowed))
      forbidden.push_back(path.str(1));
  }
  return forbidden;
}

TEST(Includes, PointOneWay) {
  for (const char* folder : {"platform", "assets"}) {
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
      const std::string file = entry.path().generic_string();
      if (!file.ends_with(".cpp") && !file.ends_with(".h")) continue;
      for (const std::string& path : Forbidden(file))
        ADD_FAILURE() << file << " must not include " << path;
    }
  }
}

}  // namespace

#include "assets/shared/interface/guide_document.h"

#include <algorithm>

namespace interface {
namespace {

Value Find(const std::string& path) {
  for (const std::string& language : {"_" + phone::Language(), std::string("_en")}) {
    Value guide = strings::Guide(path + language);
    if (!guide.is_null()) return guide;
  }
  return strings::Guide(path);
}

// Every line becomes a point of a list.
std::string AsList(std::string text) {
  constexpr Name kNewLine = "&nl&";
  for (size_t at = 0; (at = text.find(kNewLine, at)) != std::string::npos;)
    text.replace(at, kNewLine.size(), "\n- ");
  return "- " + text;
}

}  // namespace

GuideDocument ReadGuide(const std::string& path) {
  GuideDocument document;
  const Value guide = Find(path);
  if (guide.is_null()) return document;
  document.title = guide["toc"]["header"];
  for (const std::string line : guide["toc"]["chapters"]) document.contents.push_back({line});

  const std::string screens = path.substr(0, path.rfind('/')) + "/screens/";
  for (const Value& chapter : guide["chapters"]) {
    const std::string header = chapter["header"];
    const auto line = std::ranges::find(document.contents, header, &GuideDocument::Line::text);
    if (line != document.contents.end()) line->page = int(document.pages.size()) + 1;
    for (const Value& page : chapter["pages"]) {
      Names images;
      for (const Value& image : page.value("images", Value::array())) {
        const std::string file = image["src"];
        images.push_back(screens + file.substr(0, file.rfind('.')));
      }
      for (const std::string place : page.value("places", Value::array()))
        images.push_back("assets/levels/" + place + "/miniback");
      if (images.size() > 6) images.resize(6);
      document.pages.push_back({header, AsList(page["text"]), images});
    }
  }
  return document;
}

}  // namespace interface

#pragma once
#include "platform/platform.h"

namespace interface {

using namespace platform;

// The walkthrough as the strategy guide turns it over. Pages count from 1.
struct GuideDocument {
  struct Line {  // of the contents
    std::string text;
    int page = 0;  // where the chapter of that name begins; 0: there is none
  };
  struct Page {
    std::string header, text;
    Names images;  // six at most fit on a page
  };
  std::string title;
  std::vector<Line> contents;
  std::vector<Page> pages;
};

// In the player's language, else in English, else in the only one there is. A page shows the places
// that it names, and screenshots from the folder "screens" beside the document.
GuideDocument ReadGuide(const std::string& path);

}  // namespace interface

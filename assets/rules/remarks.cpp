#include "assets/rules/remarks.h"

#include "assets/shared/common.h"
#include "assets/shared/interface/widgets.h"

namespace common_impl {

std::string RemarkText(const std::string& key) {
  const std::string type = common::currentprogress();
  if (type != "scr") return key + (type == "ext" ? "_ce" : "");
  // What is played again has the words of its chapter, unless there are others.
  for (const char* const ending : {"_sc", "", "_ce"})
    if (strings::Has(key + ending)) return key + ending;
  return key + "_sc";
}

void HideBbt(const std::string& remark) { interface::BBTWithdraw(RemarkText(remark)); }

std::string CaptionText(const std::string& word) {
  const std::string type = common::currentprogress();
  return "pop_" + word + (type == "ext" || type == "secret" ? "_ce" : "");
}

}  // namespace common_impl

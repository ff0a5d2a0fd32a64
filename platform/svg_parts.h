#pragma once
#include <set>
#include <unordered_map>

#include "platform/game.h"

namespace platform::svg {

// A drawing that `art/draw` has written, with an element a line. The library needs two kilobytes
// and some time for each of them, so it gets those alone that one group is made of.
class Parts {
 public:
  explicit Parts(std::string drawing);
  Parts(const Parts&) = delete;
  Parts& operator=(const Parts&) = delete;

  std::string Only(Name group) const;  // a drawing of its own

 private:
  struct Part {
    Name text;
    std::vector<Name> around;  // the first lines of the groups that it lies in
  };
  void Take(Name text, std::set<Name>& used, std::string& defs) const;

  const std::string drawing_;
  std::unordered_map<Name, Part> parts_;  // all that have an id
};

}  // namespace platform::svg

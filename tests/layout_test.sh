#!/usr/bin/env bash
# Whether clang-format would lay out any file of C++ otherwise. Versions differ in small things, so only
# the one that all of them were laid out by can tell.
version=14
tool=$(command -v "clang-format-$version" || command -v clang-format)
[[ $("$tool" --version) == *" version $version."* ]] || {
  echo "The sources are laid out by clang-format $version. Here is: $("$tool" --version)"
  exit 77
}
others=$(find main.cpp assets bench docs platform tests tools -name '*.cpp' -o -name '*.h' |
  xargs -P "$(nproc)" -n 20 "$tool" --dry-run -Werror 2>&1 | sed -n 's/:[0-9]*:[0-9]*: error: .*//p' | sort -u)
[[ -z $others ]] || {
  echo "clang-format lays these out otherwise. To have them so:
clang-format -i" $others
  exit 1
}

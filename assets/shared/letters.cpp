#include "assets/shared/letters.h"

#include <glib.h>

#include "platform/owned.h"

namespace common {
namespace {

// Letter by letter: what has no capital of its own, as "ß", stays as it is.
std::string Change(const std::string& text, gunichar (*change)(gunichar)) {
  const platform::Owned<char, g_free> whole(g_utf8_make_valid(text.data(), gssize(text.size())));
  std::string changed;
  char letter[6];
  for (const char* at = whole.get(); *at; at = g_utf8_next_char(at))
    changed.append(letter, size_t(g_unichar_to_utf8(change(g_utf8_get_char(at)), letter)));
  return changed;
}

}  // namespace

std::string Upper(const std::string& text) { return Change(text, g_unichar_toupper); }
std::string Lower(const std::string& text) { return Change(text, g_unichar_tolower); }

}  // namespace common

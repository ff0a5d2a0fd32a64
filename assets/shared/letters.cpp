#include "assets/shared/letters.h"

namespace common {
namespace {

bool IsInside(char byte) { return (byte & 0xC0) == 0x80; }

// Two-byte letters from U+0080 to U+07FF.
int Code(char first, char second) { return (first & 0x1F) << 6 | (second & 0x3F); }

// How far the small letter lies behind the capital one; 0 for what is neither.
int Distance(int code, bool small) {
  if (code < 0x80) {
    const char first = small ? 'a' : 'A';
    return code >= first && code < first + 26 ? 'a' - 'A' : 0;
  }
  if (code >= 0xC0 && code <= 0xFE && code != 0xD7 && code != 0xF7 && code != 0xDF) {
    return (code >= 0xE0) == small ? 0x20 : 0;
  }
  const bool odd_is_capital = (code >= 0x139 && code <= 0x148) || (code >= 0x179 && code <= 0x17E);
  const bool has_pair = code >= 0x100 && code <= 0x17E && code != 0x130 && code != 0x131 &&
                        code != 0x138 && code != 0x149 && code != 0x178;
  return has_pair && (code % 2 == odd_is_capital) != small ? 1 : 0;
}

std::string Change(const std::string& text, bool to_small) {
  std::string changed;
  for (size_t i = 0; i < text.size(); ++i) {
    const bool two = (text[i] & 0xE0) == 0xC0 && i + 1 < text.size();
    int code = two ? Code(text[i], text[i + 1]) : static_cast<unsigned char>(text[i]);
    if (!two && code >= 0x80) {
      changed += text[i];
      continue;
    }
    code += to_small ? Distance(code, false) : -Distance(code, true);
    if (two) {
      changed += static_cast<char>(0xC0 | code >> 6);
      changed += static_cast<char>(0x80 | (code & 0x3F));
      ++i;
    } else {
      changed += static_cast<char>(code);
    }
  }
  return changed;
}

}  // namespace

std::string Upper(const std::string& text) { return Change(text, false); }
std::string Lower(const std::string& text) { return Change(text, true); }

void RemoveLastLetter(std::string& text) {
  while (!text.empty() && IsInside(text.back())) text.pop_back();
  if (!text.empty()) text.pop_back();
}

}  // namespace common

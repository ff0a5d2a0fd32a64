#include "platform/window/fonts.h"

#include <SDL_ttf.h>
#include <fontconfig/fontconfig.h>

#include <algorithm>
#include <cmath>
#include <stdexcept>
#include <utility>

#include "platform/files.h"
#include "platform/owned.h"

namespace platform::window {
namespace {

// Lengths are taken from letters of this size, so that they grow evenly with the size.
constexpr double kMeasured = 64;

using Font = Owned<TTF_Font, TTF_CloseFont>;
using Surface = Owned<SDL_Surface, SDL_FreeSurface>;
using Pattern = Owned<FcPattern, FcPatternDestroy>;

// For each the nearest that this machine has.
Names Nearest(const Names& fonts) {
  const Owned<FcConfig, FcConfigDestroy> machine(FcInitLoadConfigAndFonts());
  Names files;
  for (const std::string& font : fonts) {
    const Pattern wanted(FcNameParse(reinterpret_cast<const FcChar8*>(font.c_str())));
    FcConfigSubstitute(machine.get(), wanted.get(), FcMatchPattern);
    FcDefaultSubstitute(wanted.get());
    FcResult result = FcResultNoMatch;
    const Pattern found(FcFontMatch(machine.get(), wanted.get(), &result));
    FcChar8* file = nullptr;
    if (!found || FcPatternGetString(found.get(), FC_FILE, 0, &file) != FcResultMatch)
      throw std::runtime_error("this machine has no fonts");
    files.push_back(reinterpret_cast<const char*>(file));
  }
  return files;
}

const std::string& File(const std::string& font) {
  static const Names files =
      Nearest({"Caladea,serif", "Caladea,serif:bold", "DejaVu Sans Mono,monospace"});
  return files[font.find("courier") != std::string::npos ? 2 : font.ends_with("_b") ? 1 : 0];
}

// From memory: the library reads each letter anew, piece by piece.
Font Load(const std::string& file, int dots) {
  constexpr size_t kLargest = 16'000'000;
  static std::map<std::string, std::string> files;
  std::string& bytes = files[file];
  if (bytes.empty()) bytes = files::Read(file, kLargest).value_or("");
  SDL_RWops* const source = SDL_RWFromConstMem(bytes.data(), int(bytes.size()));
  Font font(source ? TTF_OpenFontDPIRW(source, 1, 1, dots, dots) : nullptr);
  if (!font) throw std::runtime_error("the font " + file + " cannot be read");
  return font;
}

// Labels come in hundreds of sizes, and an open font is large: one for each file takes whatever
// size is asked for. Those that measure keep theirs.
TTF_Font* Open(const std::string& font, double pixels) {
  struct Opened {
    Font font;
    int dots = 0;
  };
  static std::map<std::pair<std::string, bool>, Opened> fonts;
  // The library takes sizes in whole points, but any number of dots to the inch, and no letters of
  // less than a pixel, as a window has them that grows out of nothing.
  const int dots = std::max(72, int(std::lround(pixels * 72)));
  Opened& found = fonts[{File(font), pixels == kMeasured}];
  if (!found.font) {
    if (!TTF_WasInit()) TTF_Init();
    found = {Load(File(font), dots), dots};
    TTF_SetFontHinting(found.font.get(), TTF_HINTING_LIGHT_SUBPIXEL);
  }
  if (std::exchange(found.dots, dots) != dots) TTF_SetFontSizeDPI(found.font.get(), 1, dots, dots);
  return found.font.get();
}

double Width(const std::string& line, const TextStyle& style) {
  int width = 0;
  TTF_SizeUTF8(Open(style.font, kMeasured), line.c_str(), &width, nullptr);
  return width * style.size / kMeasured;
}

double LineHeight(const TextStyle& style) {
  return TTF_FontLineSkip(Open(style.font, kMeasured)) * style.size / kMeasured;
}

// How many bytes of a word fit into a line; at least one whole character.
size_t Fitting(const std::string& word, const TextStyle& style) {
  size_t end = 0;
  for (size_t next = 1; next <= word.size(); ++next) {
    if (next < word.size() && (word[next] & 0xC0) == 0x80) continue;
    if (end && Width(word.substr(0, next), style) > style.wrap) break;
    end = next;
  }
  return end;
}

Names Filled(std::string rest, const TextStyle& style) {
  Names lines;
  while (Width(rest, style) > style.wrap) {
    size_t end = 0;
    for (size_t space = rest.find(' ', 1); space != std::string::npos;
         space = rest.find(' ', space + 1)) {
      if (Width(rest.substr(0, space), style) > style.wrap) break;
      end = space;
    }
    const bool cut = end == 0;
    if (cut) end = Fitting(rest.substr(0, rest.find(' ', 1)), style);
    if (end == rest.size()) break;
    lines.push_back(rest.substr(0, end));
    rest.erase(0, cut ? end : end + 1);
  }
  lines.push_back(rest);
  return lines;
}

// As few lines as will do. Around a middle all are about as long, and no word is left alone.
Names Wrapped(const std::string& text, TextStyle style) {
  Names lines = Filled(text, style);
  if (lines.size() == 1 || style.align != 1) return lines;
  double narrow = 0, wide = style.wrap;
  for (size_t from = 0, end; from < text.size(); from = end + 1) {
    end = std::min(text.find(' ', from), text.size());
    narrow = std::max(narrow, Width(text.substr(from, end - from), style));
  }
  while (wide - narrow > 4) {
    style.wrap = (narrow + wide) / 2;
    Names even = Filled(text, style);
    if (even.size() > lines.size()) {
      narrow = style.wrap;
    } else {
      wide = style.wrap;
      lines = std::move(even);
    }
  }
  return lines;
}

void Stamp(TTF_Font* font, const std::string& line, double middle_x, int top, Picture& onto) {
  const Surface letters(TTF_RenderUTF8_Blended(font, line.c_str(), {255, 255, 255, 255}));
  if (!letters) return;
  const int left = int(std::lround(middle_x - letters->w / 2.0));
  for (int y = std::max(0, -top); y < letters->h && top + y < onto.height; ++y) {
    const auto* row = reinterpret_cast<const Pixel*>(static_cast<const char*>(letters->pixels) +
                                                     y * letters->pitch);
    for (int x = std::max(0, -left); x < letters->w && left + x < onto.width; ++x) {
      const unsigned cover = row[x] >> 24;
      Pixel& pixel = onto.Row(top + y)[left + x];
      pixel = Over(pixel, Times(~0u, cover + (cover >> 7)));
    }
  }
}

// The letters on a dark edge, which is as dense as they are within its width. Their library can
// widen them, too, but takes ten times as long.
Picture Edged(const Picture& letters, int wide) {
  Picture edged(letters.width, letters.height);
  for (int down = -wide; down <= wide; ++down)
    for (int right = -wide; right <= wide; ++right) {
      const int share = int(256 * std::clamp(wide + 1 - std::hypot(down, right), 0.0, 1.0));
      for (int y = std::max(0, -down); y < std::min(edged.height, edged.height - down); ++y) {
        const Pixel* const from = letters.Row(y + down) + right;
        Pixel* const to = edged.Row(y);
        for (int x = std::max(0, -right); x < std::min(edged.width, edged.width - right); ++x)
          to[x] = std::max(int(to[x]), int(from[x] >> 24) * share >> 8);
      }
    }
  const Pixel dark = ToPixel({0.08, 0.07, 0.1, 0.9});
  for (size_t i = 0; i < edged.pixels.size(); ++i) {
    const unsigned cover = std::min(edged.pixels[i] * 3 / 2, 255u);  // thin strokes are faint
    edged.pixels[i] = Over(Times(dark, cover + (cover >> 7)), letters.pixels[i]);
  }
  return edged;
}

}  // namespace

Names Lines(const std::string& text, const TextStyle& style) {
  Names lines;
  size_t from = 0;
  while (true) {
    const size_t end = text.find('\n', from);
    const std::string line = text.substr(from, end == std::string::npos ? end : end - from);
    if (style.wrap > 0)
      std::ranges::move(Wrapped(line, style), std::back_inserter(lines));
    else
      lines.push_back(line);
    if (end == std::string::npos) return lines;
    from = end + 1;
  }
}

Point TextSize(const std::string& text, const TextStyle& style) {
  if (text.empty()) return {};
  const Names lines = Lines(text, style);
  double width = 0;
  for (const std::string& line : lines) width = std::max(width, Width(line, style));
  return {width, double(lines.size()) * LineHeight(style)};
}

Picture DrawText(const std::string& text, const TextStyle& style, double scale) {
  const Point size = TextSize(text, style);
  const int outline = style.outline > 0 ? std::max(1, int(std::lround(style.outline * scale))) : 0;
  const int margin = outline + 2;
  Picture picture(int(std::ceil(size.x * scale)) + 2 * margin,
                  int(std::ceil(size.y * scale)) + 2 * margin);
  TTF_Font* const font = Open(style.font, style.size * scale);
  double top = margin;
  for (const std::string& line : Lines(text, style)) {
    const double slack = (size.x - Width(line, style)) * scale / 2 * (style.align - 1);
    const double middle = picture.width / 2.0 + slack;
    Stamp(font, line, middle, int(std::lround(top)), picture);
    top += LineHeight(style) * scale;
  }
  return outline ? Edged(picture, outline) : picture;
}

Point Measure(Name text, double font_size, double wrap) {
  return TextSize(std::string(text), {.size = font_size, .wrap = wrap});
}

}  // namespace platform::window

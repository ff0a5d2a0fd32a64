#include "platform/window/fonts.h"

#include <pango/pangocairo.h>

#include <algorithm>
#include <cmath>

#include "platform/owned.h"

#ifdef __SANITIZE_ADDRESS__
// Both font libraries keep their lists to the end, which is no leak.
extern "C" const char* __lsan_default_suppressions() {
  return "leak:libfontconfig\nleak:libpango\n";
}
#endif

namespace platform::window {
namespace {

using Layout = Owned<PangoLayout, g_object_unref>;
using Description = Owned<PangoFontDescription, pango_font_description_free>;

// Lengths grow evenly with the size, so nothing is rounded to whole pixels.
PangoContext* Context() {
  static PangoContext* const context = [] {
    PangoContext* const made = pango_font_map_create_context(pango_cairo_font_map_get_default());
    const Owned<cairo_font_options_t, cairo_font_options_destroy> exact(
        cairo_font_options_create());
    cairo_font_options_set_hint_metrics(exact.get(), CAIRO_HINT_METRICS_OFF);
    cairo_font_options_set_hint_style(exact.get(), CAIRO_HINT_STYLE_SLIGHT);
    pango_cairo_context_set_font_options(made, exact.get());
    pango_context_set_round_glyph_positions(made, false);
    return made;
  }();
  return context;
}

// As few lines as will do. Around a middle all are about as long, and no word is left alone. Words
// stay whole: with a long one, the text is wider than it should be.
void Wrap(PangoLayout* text, const TextStyle& style) {
  const auto lines = [&](double width) {
    pango_layout_set_width(text, int(width * PANGO_SCALE));
    return pango_layout_get_line_count(text);
  };
  pango_layout_set_wrap(text, PANGO_WRAP_WORD);
  lines(0);
  PangoRectangle longest_word;
  pango_layout_get_extents(text, nullptr, &longest_word);
  double narrow = double(longest_word.width) / PANGO_SCALE, wide = std::max(style.wrap, narrow);
  const int fewest = lines(wide);
  if (fewest == 1 || style.align != 1) return;
  while (wide - narrow > 4) {
    const double middle = (narrow + wide) / 2;
    (lines(middle) > fewest ? narrow : wide) = middle;
  }
  lines(wide);
}

bool IsLatin(const char* text) {
  for (; *text; text = g_utf8_next_char(text)) {
    const GUnicodeScript script = g_unichar_get_script(g_utf8_get_char(text));
    if (script != G_UNICODE_SCRIPT_LATIN && script != G_UNICODE_SCRIPT_COMMON &&
        script != G_UNICODE_SCRIPT_INHERITED)
      return false;
  }
  return true;
}

// The game's own font has Latin letters only. A text with others takes its commas and figures from
// their font, too, and letters that this one lacks come from the next that has them.
Layout LaidOut(const std::string& text, const TextStyle& style) {
  Layout layout(pango_layout_new(Context()));
  pango_layout_set_text(layout.get(), text.c_str(), int(text.size()));
  const Description font(pango_font_description_new());
  pango_font_description_set_family_static(
      font.get(), style.font.find("courier") != std::string::npos ? "DejaVu Sans Mono,monospace"
                  : IsLatin(pango_layout_get_text(layout.get()))  ? "Caladea,serif"
                                                                  : "serif");
  if (style.font.ends_with("_b")) pango_font_description_set_weight(font.get(), PANGO_WEIGHT_BOLD);
  pango_font_description_set_absolute_size(font.get(), style.size * PANGO_SCALE);
  pango_layout_set_font_description(layout.get(), font.get());
  pango_layout_set_alignment(layout.get(), PangoAlignment(style.align));
  const Owned<PangoAttrList, pango_attr_list_unref> plain(pango_attr_list_new());
  pango_attr_list_insert(plain.get(), pango_attr_insert_hyphens_new(false));
  pango_layout_set_attributes(layout.get(), plain.get());
  if (style.wrap > 0) Wrap(layout.get(), style);
  return layout;
}

Rect Area(const Layout& text) {
  PangoRectangle area;
  pango_layout_get_extents(text.get(), nullptr, &area);
  return {double(area.x) / PANGO_SCALE, double(area.y) / PANGO_SCALE,
          double(area.width) / PANGO_SCALE, double(area.height) / PANGO_SCALE};
}

// The letters on a dark edge, which is as dense as they are within its width. A stroke around their
// outlines takes four times as long.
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
  const Layout layout = LaidOut(text, style);
  Names lines;
  for (int i = 0; i < pango_layout_get_line_count(layout.get()); ++i) {
    const PangoLayoutLine* const line = pango_layout_get_line_readonly(layout.get(), i);
    lines.push_back(text.substr(line->start_index, line->length));
    if (lines.back().ends_with(' ')) lines.back().pop_back();
  }
  return lines;
}

Point TextSize(const std::string& text, const TextStyle& style) {
  if (text.empty()) return {};
  const Rect area = Area(LaidOut(text, style));
  return {area.w, area.h};
}

Picture DrawText(const std::string& text, const TextStyle& style, double scale) {
  const Layout layout = LaidOut(text, style);
  const Rect area = Area(layout);
  const int outline = style.outline > 0 ? std::max(1, int(std::lround(style.outline * scale))) : 0;
  const int margin = outline + 2;
  Picture picture(int(std::ceil(area.w * scale)) + 2 * margin,
                  int(std::ceil(area.h * scale)) + 2 * margin);
  const Owned<cairo_surface_t, cairo_surface_destroy> surface(cairo_image_surface_create_for_data(
      reinterpret_cast<unsigned char*>(picture.pixels.data()), CAIRO_FORMAT_ARGB32, picture.width,
      picture.height, picture.width * int(sizeof(Pixel))));
  const Owned<cairo_t, cairo_destroy> pen(cairo_create(surface.get()));
  cairo_scale(pen.get(), scale, scale);
  cairo_set_source_rgb(pen.get(), 1, 1, 1);
  // As outlines: other letters would be moved to whole pixels, and stand unevenly. Only the lines
  // begin on them, or they would be blurred.
  const Owned<PangoLayoutIter, pango_layout_iter_free> line(pango_layout_get_iter(layout.get()));
  do {
    PangoRectangle own;
    pango_layout_iter_get_line_extents(line.get(), nullptr, &own);
    const double x = double(own.x) / PANGO_SCALE - area.x - area.w / 2;
    const double y =
        double(pango_layout_iter_get_baseline(line.get())) / PANGO_SCALE - area.y - area.h / 2;
    cairo_move_to(pen.get(), std::round(picture.width / 2.0 + x * scale) / scale,
                  std::round(picture.height / 2.0 + y * scale) / scale);
    pango_cairo_layout_line_path(pen.get(), pango_layout_iter_get_line_readonly(line.get()));
  } while (pango_layout_iter_next_line(line.get()));
  cairo_fill(pen.get());
  return outline ? Edged(picture, outline) : picture;
}

Point Measure(Name text, double font_size, double wrap) {
  return TextSize(std::string(text), {.size = font_size, .wrap = wrap});
}

}  // namespace platform::window

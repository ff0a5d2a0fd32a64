"""Four pictures in pieces: a frame for each, closed until its part of the story is reached, and the same large."""
import ui
from kit import *

s = Sheet()


def frame(x, y, w, h, glass, gems=True):
    """A window in a carved frame; `glass` is x, y, width and height of its opening, from the middle."""
    gx, gy, gw, gh = glass
    s.p(ui.plaque(w, h, 16, x, y + 6), '#04040a', op=.45)
    ui.plate(s, w, h, 16, 6, (.5, .24), x=x, y=y)
    s.p([(x + gx + a, y + gy + b) for a, b in ui.rectangle(gw + 14, gh + 14)], INK)
    inner, outer = ([(x + gx + a, y + gy + b) for a, b in ui.rectangle(gw + k, gh + k)] for k in (2, 12))
    ui.bevel(s, outer, inner, ui.BRASS, .5, -.3)
    s.p(inner, s.slant('#2a3a52', '#16202f', '#0a0f18'), INK, 1.4)
    if gems:
        for a in (-1, 1): ui.gem(s, x + a * (w / 2 - 3), y, 6, 11)


def cuts(x, y, w, h):
    """Where the five pieces will meet."""
    for i in range(1, 5):
        u = x - w / 2 + w * i / 5
        s.p([(u, y - h / 2 + 2), (u, y + h / 2 - 2)], 'none', '#8cc9e0', max(1, w / 300), .3)


with s.g('rm_collectibles2'):
    s.p('M0 0H1366V768H0Z', s.slant('#24405e', '#132640', '#060c18'))
    for i in range(9):
        x = 76 + i * 152
        s.p([(x - 70, 0), (x + 70, 0), (x + 70, 768), (x - 70, 768)], s.across(('#ffffff', .05), ('#000000', .12)))
        s.p([(x + 74, 0), (x + 74, 768)], 'none', '#04070f', 4, .5)
    s.p('M0 590H1366V614H0Z', s.down(*(tone(ui.HIDE, v) for v in (.8, .5, .2))), INK, 2)
    s.p('M0 614H1366V768H0Z', s.down(*(tone(ui.HIDE, v) for v in (.34, .16))))
    for i in range(4):
        x = 311 + 248 * i
        s.glow(x, 300, 190, 230, '#ffd98a', .22)
        for colour, w in ((INK, 5), (ui.BRASS[3], 2.4)): s.p([(x - 66, 250), (x, 178), (x + 66, 250)], 'none', colour, w)
        s.oval(x, 176, 7, None, ui.BRASS[4], INK, 2)
    s.p('M0 0H1366V768H0Z', s.round((0, '#000000', 0), (.6, '#000000', .1), (1, '#000000', .6)))
for i in range(4):
    x = 311 + 248 * i
    with s.g(f'btn_collectibles2_lvl_{i + 1}_closed'):
        frame(x, 360, 232, 240, (0, 0, 204, 115), False)
        s.p([(x - 102, 302.5), (x + 102, 302.5), (x + 102, 417.5), (x - 102, 417.5)], '#05070d', op=.6)
        s.p(ui.disc(40, 24, x, 360), s.slant('#4a5a70', '#2a3648', '#161e2a'), INK, 3)
        ui.keyhole(s, x, 358, 1.2, False)
    with s.g(f'btn_collectibles2_lvl_{i + 1}_open'):
        frame(x, 360, 232, 240, (0, 0, 204, 115))
        cuts(x, 360, 204, 115)
for i in range(4):
    with s.g(f'btn_collectibles2_{i + 1}_back'):
        frame(683, 384, 760, 580, (0, -30, 700, 394))
        cuts(683, 354, 700, 394)
s.save()

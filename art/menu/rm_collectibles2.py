"""Four pictures in pieces: a frame for each, closed until its part of the story is reached, and the same large."""
import ui
from kit import *

PLACES = [(478, 222), (888, 222), (478, 512), (888, 512)]
GLASS = 0, -19, 350, 197  # of a small frame, from its middle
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
    s.p('M0 662H1366V680H0Z', s.down(*(tone(ui.HIDE, v) for v in (.8, .5, .2))), INK, 2)
    s.p('M0 680H1366V768H0Z', s.down(*(tone(ui.HIDE, v) for v in (.34, .16))))
    for x, y in PLACES:
        s.glow(x, y - 20, 270, 210, '#ffd98a', .2)
        for colour, w in ((INK, 5), (ui.BRASS[3], 2.4)):
            s.p([(x - 90, y - 124), (x, y - 150), (x + 90, y - 124)], 'none', colour, w)
        s.oval(x, y - 151, 7, None, ui.BRASS[4], INK, 2)
    s.p('M0 0H1366V768H0Z', s.round((0, '#000000', 0), (.6, '#000000', .1), (1, '#000000', .6)))
    for i, (x, y) in enumerate(PLACES):
        with s.g(f'obj_collectibles2_lvl_{i + 1}'): s.p(ui.plaque(380, 260, 16, x, y), '#04040a', op=.45)
for i, (x, y) in enumerate(PLACES):
    with s.g(f'btn_collectibles2_lvl_{i + 1}_closed'):
        frame(x, y, 380, 260, GLASS, False)
        u, v, w, h = GLASS
        s.p([(x + u + a, y + v + b) for a, b in ui.rectangle(w, h)], '#05070d', op=.6)
        s.p(ui.disc(46, 24, x, y + v), s.slant('#4a5a70', '#2a3648', '#161e2a'), INK, 3)
        ui.keyhole(s, x, y + v - 2, 1.4, False)
    with s.g(f'btn_collectibles2_lvl_{i + 1}_open'):
        frame(x, y, 380, 260, GLASS)
        cuts(x, y + GLASS[1], *GLASS[2:])
for i in range(4):
    with s.g(f'btn_collectibles2_{i + 1}_back'):
        frame(683, 384, 760, 580, (0, -30, 700, 394))
        cuts(683, 354, 700, 394)
s.save()

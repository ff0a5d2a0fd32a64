"""The unfinished painting from near: its tray and its brush pot are empty."""
import items
import past
import shade
import thronehall as own
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (380, 220), 900, seed=8, w=760, h=520)
CANVAS, TRAY, POT = (380, 186), (250, 418), (520, 420)


def easel():
    for a, b in (((340, 0), (150, 560)), ((420, 0), (610, 560)), ((380, -20), (380, 540))):
        s.board(a, b, 26, s.m['wood'], .52)
    s.board((140, 372), (620, 372), 28, s.m['wood'], .62)


def studio():
    """Spilt colours, and near us the folds of a cloth that hung over the painting."""
    r = random.Random(4)
    for c, x, y, k in (('#c8483c', 690, 470, 20), ('#e8c85c', 660, 488, 11), ('#4f9a5a', 250, 498, 17),
        ('#f4ecd4', 430, 500, 14),
            ('#4f8fb8', 560, 502, 12)):
        for _ in range(5): s.oval(x + r.gauss(0, k), y + r.gauss(0, 4), r.uniform(3, k * .7), r.uniform(2, k * .26), c,
            op=.85)
    s.p('M780 120Q690 150 706 260Q720 380 668 540H780Z', s.across(s.t('paper', .5), s.t('paper', .2)),
        s.t('wood', .02), 3.4)
    for x, k in ((724, 10), (748, -6)): s.p(f'M{x + 16} 150Q{x - 10 + k} 290 {x + 10} 380Q{x + 14} 460 {x - 12} 540',
        'none', s.t('wood', .1), 3, .6)


def place():
    with s.g('zz_paintingext'):
        s.shell('stone', 'chequer', 'plain', wall_lit=.56, wall_tall=58, floor_size=110)
        easel()
        with s.g('spr_paintingext_canvas'), s.g(at=CANVAS, scale=1.08): own.canvas(s)
        s.board((120, 466), (640, 466), 22, s.m['wood'], .6)
        with s.g(at=TRAY): own.tray(s)
        with s.g(at=POT): own.brush_pot(s)
        s.ray((560, -60), (300, 500), 110, 320, op=.34)
        shade.pool(s, 340, 220, 74, .84)
        studio()
    with s.g('spr_paintingext_handkerchiefext'): s.lay(items.handkerchief, 72, 452, 1, -8, high=.6)
    with s.g('anm_paintingext_anm_door_hh'):
        for glow in (0, .7, 0):
            with s.still(), s.g(at=CANVAS, scale=1.08):
                own.canvas(s)
                if glow: s.glow(0, -40, 130, 90, s.m['lamp'][4], glow)
    for name, spot, draw in (('paints', TRAY, own.tray), ('brush', POT, own.brush_pot)):
        with s.g(f'anm_paintingext_anm_{name}_use'):
            for lift in (60, 20, 0):
                with s.still(), s.g(at=spot): draw(s, True, lift)
    s.save()


place()

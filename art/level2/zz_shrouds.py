"""The shrouds from near: ropes from the mast to the ship's side. One chain plate is gone, and all hang loose."""
import items
from longship import *

s = Sheet(760, 520, 4)
FEET = [(96, 398), (236, 390), (376, 382), (516, 374)]  # where the ropes are fixed; the third has lost its plate
TOP = 664, -60
GONE = 2


def scenery():
    s.facets([(0, 0), (760, 0), (760, 520), (0, 520)], 84, B, .42, .3, .1, seed=6)
    s.p(rect(0, 0, 760, 520), s.slant(('#bfe4f5', .26), (N[1], .1), (N[0], .5)))
    icicles(s, (10, 420), -4, 70, 3, .7)
    for i in range(6):
        if i != 4: shield(s, 30 + i * 140, 372 - i * 8, 60, i)


def rail():
    """The ship's side from within, with three chain plates and the scar of a fourth."""
    for i in range(4):
        y = 422 + i * 31
        s.board((-8, y), (768, y - 46), 32, W, .56 - .05 * i, False, i)
    for x in (26, 306, 586):
        s.p([(x - 13, 404 - x * .06), (x + 13, 403 - x * .06), (x + 13, 526), (x - 13, 526)], s.across(W[4], W[2]),
            W[0], 2.4)
    s.board((-10, 402), (770, 355), 26, W, .74)
    s.snow_on([(-10, 392), (150, 383), (310, 374), (470, 363), (770, 344)], 13, seed=4)


def mast():
    x = 676
    s.p([(x - 52, 526), (x - 40, -10), (x + 40, -10), (x + 52, 526)], s.across(tone(W, .86), tone(W, .62), tone(W, .38),
        tone(W, .18)), W[0], 3)
    r = random.Random(2)
    for _ in range(24):
        u, v = x + r.uniform(-34, 30), r.uniform(0, 500)
        s.p(f'M{n(u)} {n(v)} q4 20 0 {n(r.uniform(24, 60))}', 'none', W[1], 2, .6)
    for y in (70, 90, 110, 300, 320, 340):
        s.p(f'M{x - 50} {y} q50 20 100 0', 'none', W[0], 22)
        s.p(f'M{x - 50} {y} q50 20 100 0', 'none', tone(W, .8), 17)
        s.p(f'M{x - 42} {y + 1} q30 12 70 4', 'none', W[5], 3, .8)


def by_fire():
    """The bowl on the deck burns to our left; above the rail it is cold and nearly dark."""
    s.p(rect(0, 0, 760, 520), s.grad('radial', 'cx="26%" cy="74%" r="84%"', ((.24, N[0], 0), (.6, N[0], .36), (1, N[0],
        .86))))
    s.glow(60, 500, 520, 330, '#ff9440', .5)
    s.p([(624, -10), (634, -10), (630, 526), (616, 526)], '#ffb870', op=.5)  # its light on the mast
    s.p([(500, -10), (560, -10), (470, 350), (270, 350)], s.down(('#bfe4f5', .34), ('#bfe4f5', 0)))


def small_plate(x, y):
    s.p([(x - 13, y + 14), (x + 13, y + 14), (x + 15, y + 70), (x, y + 82), (x - 15, y + 70)],
        s.slant(I[4], I[3], I[1]), W[0], 2.4)
    for v in (30, 56): s.oval(x, y + v, 5, None, tone(GOLD, .6), W[0], 1.6)
    s.oval(x, y + 4, 13, None, 'none', W[0], 12)
    s.oval(x, y + 4, 13, None, 'none', I[4], 7)


def scar(x, y):
    """Four holes, and clean wood where the plate has been."""
    s.p([(x - 24, y + 14), (x + 24, y + 14), (x + 27, y + 76), (x, y + 94), (x - 27, y + 76)], tone(W, .9), W[1], 2, .9)
    for u, v in ((-11, 32), (11, 32), (-12, 62), (12, 62)): s.oval(x + u, y + v, 5.4, None, '#120a0c')


def slack(i, sway):
    x, y = FEET[i]
    end = (x - 62 + sway, y - 76) if i == GONE else (x, y)
    mx, my = (end[0] + TOP[0]) / 2, (end[1] + TOP[1]) / 2
    return [TOP, (mx + 118 - i * 26, my - 66), (mx + 10 - i * 9 + sway, my + 74 - i * 6),
        (end[0] + 34, end[1] - 26 + i * 3), end]


def loose(sway):
    for i in range(4): rope(s, slack(i, sway), 9, .62)
    for k, (a, b) in enumerate(((0, 1), (1, 2), (0, 1), (1, 3))):
        p, q = slack(a, sway)[1 + k // 2], slack(b, sway)[1 + k // 2]
        rope(s, [p, ((p[0] + q[0]) / 2 + sway, (p[1] + q[1]) / 2 + 34), q], 6, .74)
    x, y = slack(GONE, sway)[-1]
    s.oval(x, y + 11, 11, None, 'none', W[0], 10)
    s.oval(x, y + 11, 11, None, 'none', I[4], 5.6)


def tight(steps):
    """A ladder: so many of its steps are there."""
    top = [(TOP[0] - 26 + i * 16, TOP[1]) for i in range(4)]
    at = lambda i, t: (FEET[i][0] + (top[i][0] - FEET[i][0]) * t, FEET[i][1] + (top[i][1] - FEET[i][1]) * t)
    for i in range(steps):
        t = .1 + i * .125
        a, b = at(0, t), at(3, t)
        s.board((a[0] - 12, a[1]), (b[0] + 12, b[1]), 17, W, .76, True, i)
    for i in range(4):
        rope(s, [FEET[i], top[i]], 10, .68)
        strands(s, FEET[i], top[i], 10)


def new_plate(size=1.0, up=0):
    x, y = FEET[GONE]
    s.lay(items.chainplate, x, y + 36 - up, 1.05 * size, 0, high=.6)


with s.g('zz_shrouds'):
    scenery()
    rail()
    for i, foot in enumerate(FEET): (scar if i == GONE else small_plate)(*foot)
    with s.g('spr_shrouds_mast'): mast()
    by_fire()
with s.g('anm_shrouds_werwes'):
    for sway in (0, 3, 1, -2):
        with s.still(): loose(sway)
with s.g('anm_shrouds_werwes_hh'):
    for sway in (0, 9, -8, 0):
        with s.still(): loose(sway)
with s.g('anm_shrouds_werwes_on'):
    for start in (0, .22):
        with s.still(start): loose(0)
    with s.still(.25):
        loose(0)
        new_plate()
    for start, steps in ((.5, 0), (.66, 3), (.82, 8)):
        with s.still(start):
            tight(steps)
            new_plate()
with s.g('spr_shrouds_cloth_lvl2'): s.lay(items.cloth, 166, 442, 1.3, -4)
with s.g('spr_shrouds_cloth_lvl2_hh'):
    rope(s, [(98, 412), (130, 404), (170, 410), (204, 400), (236, 404)], 7, .8)
s.moves('anm_shrouds_werwes_on', items.chainplate, (0, FEET[GONE][0] + 30, FEET[GONE][1] - 40, 20), (.23, FEET[GONE][0],
    FEET[GONE][1] + 36), size=1.05, end=.25)
s.save()

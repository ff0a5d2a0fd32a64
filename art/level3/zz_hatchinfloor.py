"""The hatch from near: one looks down a wet shaft, and there is water far below."""
import items
from places import *

s = Place(CHAPTER['three'], (60, 40, 360, 300), (210, 110), 500, seed=8, w=420, h=360)
MOUTH = 36, 40, 384, 324  # the opening in the floor
DEEP = 216, 232  # where all walls meet, seen from above
FOOT = 2.1  # how deep the water lies


def down(x, y, deep):
    """A point of the opening's edge, so far below it."""
    k = 1 / (1 + deep)
    return DEEP[0] + (x - DEEP[0]) * k, DEEP[1] + (y - DEEP[1]) * k


def ring(deep):
    x0, y0, x1, y1 = MOUTH
    return [down(x, y, deep) for x, y in rect(x0, y0, x1, y1)]


def walls():
    """Course under course. Light from above still reaches the far wall and the right one."""
    x0, y0, x1, y1 = MOUTH
    corners = rect(x0, y0, x1, y1)
    for side, lit in ((2, .2), (3, .3), (1, .5), (0, .66)):
        (ax, ay), (bx, by) = corners[side], corners[(side + 1) % 4]
        for row in range(10):
            near, far = FOOT * (row / 10) ** 1.15, FOOT * ((row + 1) / 10) ** 1.15
            cuts = [0] + [(i + (row % 2) * .5) / 4 for i in range(1 - row % 2,
                5) if 0 < (i + (row % 2) * .5) / 4 < 1] + [1]
            for a, b in zip(cuts, cuts[1:]):
                at = lambda k, deep: down(ax + (bx - ax) * k, ay + (by - ay) * k, deep)
                tone = lit * (1 - row / 13) + s.rnd.uniform(-.05, .05)
                s.p([at(a, near), at(b, near), at(b, far), at(a, far)], s.t('stone', max(.04, tone)), s.t('stone',
                    .01), 1.8)
                (u, v), (p, q) = at(a + .01, near + .02), at(b - .01, near + .02)
                s.p([(u, v), (p, q)], 'none', s.t('stone', min(1, tone + .24)), 1.4, .5)


def water():
    """As small as a window, with our own light in it."""
    pool = ring(FOOT)
    s.p(pool, s.down('#0a2c38', '#2c8a9c', '#123c50'), s.t('stone', .01), 2)
    with s.inside(pool):
        x, y = down(210, 170, FOOT)
        s.p([(x - 26, y - 12), (x + 22, y - 14), (x + 30, y + 12), (x - 20, y + 14)], '#bff4f2', op=.75)
        for i in range(9):
            u, v = x + s.rnd.uniform(-50, 40), y + s.rnd.uniform(-26, 34)
            s.p(f'M{n(u)} {n(v)}q9 -3 18 0', 'none', '#d8fbf8', 1.8, .7)
    s.glow(x, y, 120, 90, '#58d0d8', .42)


def wet():
    """What runs down and grows there, and the rungs of those who came before: the lower ones have rusted away."""
    for x, long in ((70, .9), (150, .6), (336, 1.1), (372, .7)):
        (u, v), (p, q) = down(x, MOUTH[1], .02), down(x, MOUTH[1], long)
        s.p(f'M{n(u)} {n(v)}L{n(p)} {n(q)}', 'none', '#a8dce4', 2, .4)
    for x, y in ((44, 300), (60, 318), (92, 322), (380, 290), (370, 316)):
        for k in range(7):
            s.p(f'M{x} {y}q{n(s.rnd.uniform(-18, 18))} -10 {n(s.rnd.uniform(-26, 26))} {n(s.rnd.uniform(-18, 4))}',
                'none',
                s.t('leaf', s.rnd.uniform(.3, .7)), 4)
    for deep in (.16, .42):
        a, b = down(MOUTH[2], 150, deep), down(MOUTH[2], 214, deep)
        d = f'M{n(a[0])} {n(a[1])}l-16 -2L{n(b[0] - 17)} {n(b[1])}l17 2'
        for colour, w in ((s.t('iron', .02), 9), ('#8a5a44', 5.4), ('#c08a64', 1.6)): s.p(d, 'none', colour, w)


def rim():
    """The frame of the hatch, let into the floor: stone with gold, as thick as a hand."""
    x0, y0, x1, y1 = MOUTH
    outer = rounded(4, 4, 416, 356, 14)
    hole = f'M{x0} {y0}V{y1}H{x1}V{y0}Z'
    s.p(outer + hole, s.slant(s.t('stone', .84), s.t('stone', .58), s.t('stone', .38)), s.t('stone', .01), 4)
    s.p(rounded(13, 14, 407, 348, 9), 'none', s.t('gold', .1), 7)
    s.p(rounded(13, 14, 407, 348, 9), 'none', s.t('gold', .66), 4)
    s.p(rounded(12, 13, 406, 347, 9), 'none', s.t('gold', .95), 1.2, .8)
    for a, b in (((140, 20), (140, 38)), ((280, 20), (280, 38)), ((112, 326), (112, 342)), ((300, 326), (300, 342)),
            ((18, 130), (34, 130)), ((18, 236), (34, 236)), ((386, 110), (402, 110)), ((386, 250), (402, 250))):
        s.p([a, b], 'none', s.t('stone', .06), 2.6)
    for x, y in ((23, 25), (397, 25), (23, 337), (397, 337)):
        s.p([(x - 15, y), (x, y - 15), (x + 15, y), (x, y + 15)], s.slant(s.t('gold', .95), s.t('gold', .5)),
            s.t('gold', .02), 2.4)
        s.oval(x, y, 5, None, s.t('cloth', .56), s.t('gold', .04), 1.6)
    # Its inner edge throws a shadow.
    s.p([(x0, y0), (x1, y0), (x1, y0 + 13), (x0 + 12, y0 + 13), (x0 + 12, y1), (x0, y1)], s.m['dark'], op=.5)
    s.p(hole, 'none', s.t('stone', .01), 3)
    s.p(line([(x0 + 2, y1 + 1), (x1, y1 + 1), (x1 + 1, y0 + 2)], False), 'none', s.t('stone', .98), 2, .8)


def ledge():
    """One stone has slid out of its wall, and something lies on it."""
    s.p([(50, 196), (146, 190), (150, 214), (56, 222)], s.slant(s.t('stone', .84), s.t('stone', .56)), s.t('stone',
        .01), 2.6)
    s.p([(56, 222), (150, 214), (150, 234), (60, 246)], s.t('stone', .22), s.t('stone', .01), 2.6)
    s.p([(60, 246), (150, 234), (158, 262), (84, 280)], s.m['dark'], op=.4)


def hooks(glow=0):
    """Two, on the far edge."""
    for x in (224, 300):
        for colour, w in ((s.t('iron', .02), 13), (s.t('iron', .66), 8)):
            s.p(f'M{x} 30V58Q{x} 72 {x + 11} 68', 'none', colour, w)
        s.p(f'M{x - 2} 32V56', 'none', s.t('iron', .98), 2)
    if glow: s.glow(262, 60, 84, 46, s.m['lamp'][4], glow)


def ladder(low):
    """Down to `low`, along the far wall. It gets smaller with the depth."""
    hooks()
    rail = lambda x, deep: down(x, 52, deep)
    for x in (228, 304):
        (u, v), (p, q) = rail(x, 0), rail(x, low)
        s.wire(f'M{n(u)} {n(v)}Q{n((u + p) / 2 + 4)} {n((v + q) / 2)} {n(p)} {n(q)}', 7, '#d3b47c')
    for i in range(12):
        deep = .1 + i * .15 + i * i * .006
        if deep > low: break
        (u, v), (p, q) = rail(220, deep), rail(312, deep)
        s.wire(f'M{n(u)} {n(v)}Q{n((u + p) / 2)} {n(v + 5 / (1 + deep))} {n(p)} {n(q)}', 11 / (1 + deep * .7),
            '#a0683c')


def place():
    with s.g('zz_hatchinfloor'):
        s.p(ring(0), s.m['dark'])
        walls()
        water()
        wet()
        s.p([(60, 40), (250, 40), (330, 250), (214, 250)], s.down((s.m['light'], .3), (s.m['light'], 0)))
        ledge()
        rim()
    with s.g('anm_hatchinfloor_hh_for_ladder'):
        for glow in (0, .8, 0):
            with s.still(): hooks(glow)
    with s.g('anm_hatchinfloor_using_of_ladder1'):
        for low in in_steps(.1, 1.2, steps=10):
            with s.still(): ladder(low)
    with s.g('anm_hatchinfloor_using_of_ladder2'):
        for low in in_steps(.1, FOOT, steps=12):
            with s.still(): ladder(low)
    with s.g('spr_hatchinfloor_ironheart35'): s.lay(items.heart_piece, 102, 184, 1.4, which=3)
    s.save()


place()

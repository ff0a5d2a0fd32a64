"""The stone bench from near. On it stands a box whose lid lacks its angel."""
import familytomb as own
import items
from places import *

s = Place(CHAPTER['two'], (-80, -60, 840, 340), (380, 200), 900, seed=9, w=760, h=520)
BOX = (380, 428), 1.16


def on_box(): return s.g(at=BOX[0], scale=BOX[1])


def scenery():
    """A niche in the dark; only its candles give light."""
    with s.on('back'): blocks(s, -80, 840, tall=74, lit=.24)
    s.p(rect(-10, 330, 770, 400), s.across(s.t('stone', .3), s.t('stone', .08)))
    recess()
    s.glow(150, 330, 330, 260, s.m['lamp'][3], .42)
    back_rest()
    s.p([(40, 376), (720, 376), (770, 462), (-10, 462)], s.across(s.t('stone', .86), s.t('stone', .6), s.t('stone',
        .34)), s.t('stone', .02), 3)
    s.glow(150, 418, 190, 34, s.m['lamp'][4], .8)
    s.p(rect(-14, 460, 774, 502), s.across(s.t('stone', .72), s.t('stone', .46), s.t('stone', .24)), s.t('stone',
        .02), 3)
    s.p(rect(-14, 500, 774, 530), s.t('stone', .08))
    s.p([(270, 434), (540, 434), (720, 458), (420, 458)], s.across((s.m['dark'], .6), (s.m['dark'], 0)))
    s.shadow(400, 434, 200, 20, .6)
    for x, y, h in ((60, 414, 62), (102, 424, 104), (148, 440, 74), (196, 428, 40)): candle(s, x, y, h, 13)
    for x, y in ((60, 345), (102, 312), (148, 358), (196, 380)): s.glow(x, y, 74, 74, s.m['lamp'][4], .5)
    with on_box(): own.stone_box(s)
    s.p(rect(0, 0, 760, 520), s.across((s.m['dark'], 0), (.5, s.m['dark'], 0), (1, s.m['dark'], .62)))
    s.p(rect(0, 0, 760, 130), s.down((s.m['dark'], .7), (s.m['dark'], 0)))
    near()


def recess():
    """Between voussoirs, with ivy that has grown in from above."""
    x, y, w, rise = 380, 360, 236, 150
    ring = lambda r, k: (x + (w + r) * math.cos(k), y - 120 - (rise + r) * math.sin(k))
    for i in range(11):
        a, b = (math.pi * k / 11 for k in (i, i + 1))
        t = .62 - .034 * (10 - i)
        s.p([ring(0, a), ring(44, a), ring(44, b), ring(0, b)], s.t('stone', t), s.t('stone', .02), 2.4)
    for side in (-1, 1):
        for i in range(3):
            u = sorted((x + side * w, x + side * (w + 44)))
            s.p(rect(u[0], y - 120 + i * 46, u[1], y - 76 + i * 46), s.t('stone', .62 if side < 0 else .3), s.t('stone',
                .02), 2.4)
    inside = [ring(0, math.pi * i / 22) for i in range(23)] + [(x - w, y + 20), (x + w, y + 20)]
    s.p(inside, s.across(s.t('stone', .16), s.t('stone', .36), s.t('stone', .26)), s.t('stone', .02), 3)
    with s.inside(inside):
        s.p([(300, 170), (560, 130), (640, 150), (640, 380), (300, 380)], s.m['dark'], op=.34)  # the box, as its shadow
        s.p('M230 250l40 -20l16 -44l34 -14M286 186l-10 -34M470 110l24 30l-8 26', 'none', s.t('stone', .08), 3, .8)
        s.p(rect(100, 60, 660, 200), s.down((s.m['dark'], .7), (s.m['dark'], 0)))
    for a, l in ((470, 92), (520, 150), (560, 110), (604, 190), (640, 140)):
        s.p(f'M{a} -10q{l * .1} {l * .5} -6 {l}', 'none', s.t('leaf', .1), 4)
        for k in range(int(l / 17)):
            v = k * 17
            with s.g(at=(a + (9 if k % 2 else -9), v), turn=40 if k % 2 else -40):
                s.p('M0 -11Q12 -3 0 12Q-12 -3 0 -11Z', s.t('leaf', .46 - .04 * (k % 3)), s.t('leaf', .04), 1.6)


def near():
    """A column between us and the light."""
    s.p([(706, -10), (770, -10), (770, 530), (694, 530)], s.across(s.t('stone', .22), s.t('stone', .06)), s.t('stone',
        .01), 3)
    s.p(rect(676, 470, 770, 530), s.across(s.t('stone', .24), s.t('stone', .06)), s.t('stone', .01), 3)


def back_rest():
    s.p(rect(130, 296, 630, 380), s.across(s.t('stone', .66), s.t('stone', .4)), s.t('stone', .02), 3)
    for x in (144, 306, 468): panel(s, x, 316, 148, 56, 'stone', .4, 6)
    s.p(rect(120, 288, 640, 306), s.across(s.t('stone', .9), s.t('stone', .5)), s.t('stone', .02), 3)


def in_box(name, x, turn, thing, **look):
    """Its foot is behind the front."""
    with s.g('spr_exedra_' + name), s.inside(rect(0, 0, 760, 312)): s.fit(thing, x, 268, 104, turn, **look)


with s.g('zz_exedra'):
    with s.g('spr_exedra_bench'): scenery()
with s.g('anm_exedra_hh_box'):
    for light in (0, .8, 0):
        with s.still():
            with on_box(): own.stone_box(s)
            if light: s.glow(380, 296, 90, 34, s.m['lamp'][4], light)
with s.g('anm_exedra_open_box'):
    for lift in (0, .5, 1):
        with s.still(), on_box(): own.stone_box(s, lift, True)
in_box('ireland', 318, -6, items.ireland)
in_box('panelpicturepiece13', 444, 8, items.panel, part=1)
s.save()

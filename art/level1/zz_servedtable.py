"""The captain's table from near: it burns, and an anchor and a lamp stand on it."""
import aboard
import items
import things
from places import *

s = Place(CHAPTER['one'], (-120, -160, 880, 250), (380, 90), 900, seed=3, w=760, h=400)
TOP = 226  # the far edge of the table, as it is seen


def scenery():
    s.shell('wood', 'chequer', 'plain', wall_lit=.42, floor_lit=.3, floor_mat='paper', floor_mat2='wood')
    mirror(s, 380, 176, 300, 330)
    for x in (110, 650):
        s.glow(x, 20, 190, 150, s.m['lamp'][3], .4)
    s.p(rect(0, 0, 760, 400), s.across((s.m['dark'], .3), (s.m['dark'], 0), (s.m['light'], .1)))


def cloth():
    s.p([(52, TOP), (708, TOP), (780, 322), (-20, 322)], s.down(s.t('paper', .66), s.t('paper', .96)),
        s.t('wood', .05), 2.4)
    s.p([(276, TOP), (484, TOP), (512, 322), (248, 322)], s.down(s.t('cloth', .42), s.t('cloth', .62)),
        s.t('cloth', .05), 2)
    for x, u in ((284, 258), (476, 502)): s.p([(x, TOP + 2), (u, 320)], 'none', s.t('gold', .7), 4)
    s.p(rect(-20, 322, 780, 410), s.down(s.t('paper', .8), s.t('paper', .5)), s.t('wood', .05), 2.4)
    for i in range(17):
        x = 4 + i * 46
        s.p(f'M{x} 326 Q{x + 8} 360 {x - 8} 404 H{x + 12} Q{x + 20} 360 {x} 326 Z', s.t('paper', .4), op=.5)
    s.p([(248, 322), (512, 322), (512, 384), (248, 384)], s.down(s.t('cloth', .66), s.t('cloth', .4)),
        s.t('cloth', .05), 2)
    s.p([(252, 376), (508, 376)], 'none', s.t('gold', .75), 6)
    s.p([(-20, 324), (780, 324)], 'none', '#ffffff', 2, .5)


def laid():
    """Plates, glasses, and a dish under its silver cover."""
    for x, y, r in ((124, 300, 66), (636, 300, 66), (280, 252, 40), (484, 252, 40)):
        for q, a, b in ((1, .95, .75), (.66, .85, .98)):
            s.oval(x, y, r * q, r * q * .27, s.slant(s.t('sky', a), s.t('sky', b)), s.t('wood', .1), 2)
    for x, y, k in ((214, 296, 1.2), (548, 296, 1.2)): glass(x, y, k)
    with s.g('obj_servedtable_clk_cover'): goose()


def goose():
    """Burnt to a cinder, on a silver dish. The cover hides it."""
    s.oval(380, 284, 84, 13, s.across(s.t('iron', .95), s.t('iron', .6)), s.t('iron', .02), 2.4)
    s.oval(380, 282, 66, 8, s.t('iron', .4))
    s.p('M330 280Q322 252 352 246Q384 234 414 250Q434 262 428 280Q380 290 330 280Z', s.slant('#5c4034', '#2a1a16', '#120a0a'),
        INK, 2.4)
    for a, x in ((-1, 344), (1, 420)):
        s.p(f'M{x} 262Q{x + a * 16} 250 {x + a * 22} 238', 'none', INK, 12)
        s.p(f'M{x} 262Q{x + a * 16} 250 {x + a * 22} 238', 'none', '#3a2620', 8)
        s.oval(x + a * 23, 236, 6, None, '#e8d8b8', INK, 1.6)
    s.p('M350 256Q372 246 394 250M356 268Q380 260 404 266', 'none', '#8a5f48', 2.6, .8)


def smoke(k):
    for i, x in enumerate((360, 384, 406)):
        s.p(f'M{x} {236 - 6 * k}q{-12 + 6 * i} {-14 - 3 * k} 0 {-26 - 5 * k}t0 {-24 - 5 * k}', 'none', s.t('sky', .8), 5, .5)


def cover():
    s.p('M310 282 Q310 206 380 204 Q450 206 450 282 Z', s.across(s.t('iron', .98), s.t('iron', .7), s.t('iron', .45)),
        s.t('iron', .02), 2.4)
    s.p('M328 268 Q330 226 366 216', 'none', '#ffffff', 6, .8)
    s.oval(380, 283, 76, 9, s.across(s.t('iron', .95), s.t('iron', .6)), s.t('iron', .02), 2.4)
    s.oval(380, 198, 9, None, s.slant(s.t('gold', .95), s.t('gold', .4)), s.t('gold', .02), 2)


def glass(x, y, k):
    s.oval(x, y, 15 * k, 4 * k, s.t('sky', .85), s.t('sky', .2), 1.4)
    with s.g(at=(x, y), scale=k):
        s.p([(0, 0), (0, -30)], 'none', s.t('sky', .9), 3)
        s.p('M-16 -70H16Q18 -32 0 -29Q-18 -32 -16 -70Z', s.slant(('#e8fbff', .8), ('#7fb4cc', .5)), s.t('sky', .3), 1.4)
        s.p('M-14 -52H14Q12 -32 0 -30Q-12 -32 -14 -52Z', s.t('cloth', .5), op=.9)


LAMP = 586, 214


def rope(*points):
    """Of hemp, and twisted."""
    for c, w in (('#2a170c', 13), ('#b9a27c', 9.4), ('#efe2c4', 3)): s.p(smooth(points), 'none', c, w)
    for (x, y), (u, v) in zip(points, points[1:]):
        long = math.hypot(u - x, v - y)
        for i in range(max(1, round(long / 8))):
            k = (i + .5) / max(1, round(long / 8))
            dx, dy = (u - x) / long * 3, (v - y) / long * 3
            q, r = x + (u - x) * k, y + (v - y) * k
            s.p([(q - dx + dy, r - dy - dx), (q + dx - dy, r + dy + dx)], 'none', '#5c4426', 1.8)


def ropes():
    """Wound around the lamp, and knotted to a ring in the table. They are shown as large as what can be pressed."""
    x, y = LAMP
    s.p(rect(x - 50, y - 56, x + 110, y + 104), '#000000', op=.01)
    s.oval(x + 84, y + 66, 15, 7, 'none', s.t('iron', .02), 9)
    s.oval(x + 84, y + 66, 15, 7, 'none', s.t('iron', .7), 5)
    rope((x + 18, y + 38), (x + 34, y + 58), (x + 54, y + 68), (x + 76, y + 66))
    for d, top in ((-34, -12), (-14, -19), (6, -21)):  # from edge to edge of its belly
        rope((x + d + 9, y + top), (x + d - 1, y), (x + d - 2, y + 20), (x + d + 10, y + 39))
    s.disc(x + 20, y + 38, 11, '#b9a27c', 10, 2)
    s.p(f'M{x + 13} {y + 42}L{x + 25} {y + 32}M{x + 18} {y + 46}L{x + 28} {y + 38}', 'none', '#5c4426', 1.8)


def lamp_there(): s.lay(things.oil_lamp, *LAMP, 1.5, high=0)


def blaze(k, strong=1):
    s.glow(380, 200, 470, 260, s.m['lamp'][2], .6 * strong)
    aboard.fire(s, 10, 750, 318, 290 * strong, k + 3, 84, 56)


def foam(much, seed=2):
    """White, and soon gone."""
    r = random.Random(seed)
    for i in range(int(90 * much)):
        x, y, q = r.uniform(20, 740), 300 - abs(r.gauss(0, 40)), r.uniform(14, 40)
        s.oval(x + 4, y + 5, q, q * .72, s.t('sky', .8), op=.5)
        s.oval(x, y, q, q * .72, s.slant('#ffffff', s.t('sky', .98)))


with s.g('zz_servedtable'):
    scenery()
    with s.g('spr_servedtable_table'):
        cloth()
        laid()
    lit_from(s, 470, 190, s.m['lamp'][3], .66)
with s.g('anm_servedtable_cover'):
    for k, up in enumerate((0, .16, .33, .5, .66, .83, 1, 1, 1, 1, .8, .6, .4, .2, 0)):
        with s.still():
            if up: smoke(k)
            with s.g(at=(380 + 96 * up, 240 - 92 * up), turn=24 * up), s.g(at=(-380, -240)): cover()
with s.g('spr_servedtable_chainwithanchor'): s.lay(items.anchor_chain, 168, 190, 1.5, -6, high=0)
with s.g('spr_servedtable_lampad'): lamp_there()
with s.g('obj_servedtable_use_arrowhead'): ropes()
with s.g('vid_servedtable_arrow'):
    with s.still(0): ropes()
    with s.still(.7): s.oval(*LAMP, 1, None, s.t('gold', .3))
s.moves('vid_servedtable_arrow', things.arrow, (0, 480, 130, 30), (.35, 556, 190, 50), (.55, 548, 182, 30),
    (.75, 556, 190, 50), size=1.6, end=.85)
with s.g('vid_servedtable_fire'):
    for k in range(4):
        with s.still(): blaze(k)
with s.g('vid_servedtable_extinguisher'):
    with s.still():
        blaze(1, .8)
        foam(.4)
    with s.still():
        blaze(2, .4)
        foam(1)
    with s.still(): foam(.7)
    with s.still(): foam(.2)
s.save()

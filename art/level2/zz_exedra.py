"""The stone bench from near. On it stands a box whose lid lacks its angel."""
import familytomb as own
import items
from places import *

s = Place(CHAPTER['two'], (-80, -60, 840, 340), (380, 200), 900, seed=9, w=760, h=520)
BOX = (380, 428), 1.16


def on_box(): return s.g(at=BOX[0], scale=BOX[1])


def turned(): return s.turned(380, 0, -10)


def wall():
    """Below the owl's picture. The moon comes in through the door on the left."""
    with turned():
        blocks(s, -520, 520, 'stone', 66, .5, y0=-160, y1=470)
        s.p(rect(-520, -160, 520, 470), s.across((NIGHT, .3), (NIGHT, .5), (NIGHT, .84)))
        s.p(rect(-92, -90, 326, 84), s.m['dark'], op=.5)
        s.p(rect(-100, -100, 316, 70), s.slant('#a04a30', '#5c2418', '#2c100e'), INK, 4)
        s.p(rect(-74, -100, 290, 44), s.across('#2c5a44', '#122c24'), INK, 3)
        for x in (84, 96, 108, 122, 134, 146): s.p(f'M{x} 4Q{x - 3} 22 {x + 1} 34', 'none', INK, 10)
        for x in (84, 96, 108, 122, 134, 146): s.p(f'M{x} 4Q{x - 3} 22 {x + 1} 34', 'none', '#d8a048', 6)
        s.p([(40, 34), (190, 34)], 'none', INK, 13)
        s.p([(40, 34), (190, 34)], 'none', '#7a4a2c', 8)
    s.ray((60, -80), (300, 430), 110, 300, '#b8e8c0', .34)


def bench():
    """Wide, and cold since three hundred years. Wax has run over its edge."""
    with turned():
        s.box(-330, 306, 330, 440, -150, -112, 'stone', .5, 3)
        s.box(-346, 286, 346, 308, -160, -104, 'stone', .64, 3)
        s.box(-430, 448, 430, 488, -130, 90, 'stone', .6, 3)
    s.shadow(400, 436, 230, 24, .8, NIGHT)
    s.p('M150 474Q176 464 214 470Q232 474 226 482V500Q220 512 214 500V488Q206 484 202 496V522Q196 534 190 522V490Q180 484 174 492'
        'V506Q168 516 162 506V486Q146 482 150 474Z', s.across('#f4e2bc', '#c09a70'), INK, 2)


NIGHT = '#071513'
CANDLES = (50, 432, 62), (98, 444, 110), (150, 462, 76), (198, 448, 44)


def scenery():
    s.p(rect(0, 0, 760, 520), NIGHT)
    wall()
    bench()
    s.glow(130, 330, 400, 330, s.m['lamp'][3], .44)
    s.glow(170, 452, 230, 40, s.m['lamp'][4], .7)
    with on_box(): own.stone_box(s)
    s.p(rect(230, 312, 534, 428), s.across((s.m['lamp'][3], .4), (s.m['lamp'][3], 0)))
    s.p(rect(0, 0, 760, 520), s.grad('radial', 'cx="40%" cy="66%" r="74%"', ((.36, NIGHT, 0), (1, '#030807', .88))))
    for x, y, h in CANDLES: candle(s, x, y, h, 13)
    for x, y, h in CANDLES: s.glow(x, y - h - 12, 64, 64, s.m['lamp'][4], .5)
    bust_beside()


def bust_beside():
    """He stands between us and the bench, and never takes his eyes off the picture."""
    s.p('M790 150Q740 96 690 126Q656 150 660 200L640 236L660 246Q658 290 690 300Q690 330 664 346Q600 370 596 440V540H790Z',
        s.across('#2c3a34', '#0c1614'), '#030807', 4)
    s.p('M690 126Q656 150 660 200L640 236L660 246Q658 290 690 300Q690 330 664 346Q600 370 596 440V530', 'none',
        '#e0a868', 2.6, .6)
    s.p('M676 196q16 -8 30 0M664 262q14 4 24 -2', 'none', '#030807', 4)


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
    for lift in (i / 9 for i in range(10)):
        with s.still(), on_box(): own.stone_box(s, lift, True)
in_box('ireland', 318, -6, items.ireland)
in_box('panelpicturepiece13', 444, 8, items.panel, part=1)
s.save()

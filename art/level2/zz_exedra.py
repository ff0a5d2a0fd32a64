"""The stone bench from near. On it stands a box whose lid lacks its angel."""
import familytomb as own
import items
from places import *

s = Place(CHAPTER['two'], (-80, -60, 840, 340), (380, 200), 900, seed=9, w=760, h=520)
BOX = (380, 428), 1.16


def on_box(): return s.g(at=BOX[0], scale=BOX[1])


def scenery():
    with s.on('back'): blocks(s, -80, 840, tall=74, lit=.42)
    with s.quiet(.1, .7), s.g(at=(420, -128)): own.owl_panel(s)
    s.p(rect(-10, 338, 770, 530), s.down(s.t('stone', .1), s.t('stone', .3)))
    back_rest()
    s.p([(40, 376), (720, 376), (770, 462), (-10, 462)], s.down(s.t('stone', .56), s.t('stone', .8)),
        s.t('stone', .02), 3)
    s.p(rect(-14, 460, 774, 502), s.down(s.t('stone', .72), s.t('stone', .5)), s.t('stone', .02), 3)
    for x in (70, 560): s.p(rect(x, 500, x + 130, 530), s.t('stone', .4), s.t('stone', .02), 3)
    s.shadow(400, 434, 230, 26, .6)
    for x, y, h in ((92, 420, 96), (136, 434, 60)): candle(s, x, y, h, 12)
    with on_box(): own.stone_box(s)
    s.p(rect(0, 0, 760, 520), s.across((s.m['light'], .08), (s.m['dark'], 0), (s.m['dark'], .36)))


def back_rest():
    s.p(rect(30, 250, 730, 380), s.down(s.t('stone', .62), s.t('stone', .42)), s.t('stone', .02), 3)
    for x in (44, 272, 500): panel(s, x, 276, 216, 92, 'stone', .44, 7)
    s.p(rect(18, 242, 742, 264), s.down(s.t('stone', .86), s.t('stone', .6)), s.t('stone', .02), 3)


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

"""The tomb from near: two seals open its gate. Behind it is a box that only fire opens."""
import items
import oldsanctuary as own
import past
import shade
from places import *

s = Place(past.YOUNG, (-120, -160, 880, 350), (380, 90), 900, sun=(.3, -.7, .5), seed=11, w=760, h=520)


def front(): return s.g(at=(380, 264), scale=1.05)


def stills(name, draw, steps):
    with s.g('anm_emptytombext_' + name):
        for step in steps:
            with s.still(), front(): draw(step)


def opens(step):
    if step < 2: own.conductor(s, step)
    else: own.open_box(s)


with s.g('zz_emptytombext'):
    s.shell('stone', 'flags', 'plain', wall_lit=.5, wall_tall=58, floor_lit=.5)
    s.shadow(390, 426, 400, 40, .8)
    s.p(rect(30, 412, 730, 440), s.down(s.t('stone', .84), s.t('stone', .46)), s.t('stone', .02), 3)
    shade.pool(s, 380, 200, 74, .86)
    own.candles(s, 660, 500, .9)
with s.g('spr_emptytombext_slab'):
    with front(): own.tomb_front(s)
    s.p([(16, 66), (744, 66), (728, 32), (32, 32)], s.across(s.t('stone', 1), s.t('stone', .8)), s.t('stone', .02), 3)
    s.p(rect(16, 66, 744, 114), s.down(s.t('stone', .9), s.t('stone', .56)), s.t('stone', .02), 3)
    s.p(rect(60, 114, 700, 140), s.down((s.m['dark'], .6), (s.m['dark'], 0)))
    own.age(s, ('M250 66l12 18l-8 16l10 14', 'M64 300l20 -10l12 -24', 'M690 210l-22 12l-4 22'),
        ((120, 70, 90), (560, 112, 70), (90, 408, 80), (640, 410, 100)))
    own.root(s, [(800, 8), (706, 34), (672, 70), (690, 130), (676, 200), (700, 270)], 34)
    own.root(s, [(800, 60), (730, 80), (640, 52), (560, 44), (500, 60)], 24)
    for x, y, turn in ((676, 66, 160), (700, 130, 30), (664, 196, 200), (560, 40, 250), (610, 46, 60),
        (704, 250, 20)): leaf(s, x, y, 46, turn, .44)
with s.g('anm_emptytombext_door_static'), front(): own.gate(s)
for which, sign in enumerate('ma'):
    stills(f'stamp_{sign}_hh', lambda glow: own.seal_hollow(s, which, glow), (0, .8, 0))
    stills(f'stamp_{sign}_use', lambda size: own.sealed(s, which, size), (1.4, 1.15, 1))
stills('gate', lambda part: own.gate_opens(s, part), (0, .3, .66, 1))
stills('wire_hh', lambda spark: own.strongbox(s, spark), (0, 1, 0))
stills('wire_use', lambda _: own.conductor(s), (0, 1))
stills('match_hh', lambda fire: own.conductor(s), (0, 1))
stills('match_use', opens, (.4, 1, .7, 2))
with s.g('spr_emptytombext_scrollext'): s.lay(items.knight_scroll, 108, 466, 1.05, 12)
with s.g('spr_emptytombext_book3ext'): s.lay(items.book_part, 314, 272, 1.15, part=3)
with s.g('spr_emptytombext_goldenkeyext'): s.lay(items.golden_key, 452, 272, 1.1, 16)
s.save()

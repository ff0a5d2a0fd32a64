"""What is left of a knight, from near: wax frees his ring, a file the hilt of his sword."""
import items
import oldsanctuary as own
import past
import things
from places import *

s = Place(past.YOUNG, (-120, -160, 880, 300), (380, 90), 900, sun=(.3, -.7, .5), seed=11, w=760, h=520)


def knight(): return s.g(at=(380, 252), scale=1.1)


def stills(name, draw, steps):
    with s.g('anm_knightmortalremainsext_' + name):
        for step in steps:
            with s.still(), knight(): draw(step)


def waxed(step):
    own.hand(s, step)
    if step < 1: s.lay(items.wax, own.RING[0] - 30, own.RING[1] - 56 + 30 * step, .7, 20, high=0)
    else: s.glow(own.RING[0] - 18, own.RING[1] - 10, 50, 50, '#fff0b0', .6)


def filed(step):
    own.chain(s, step == 2)
    if step < 2: s.lay(items.file, own.HILT[0] + 40 + step * 30, own.HILT[1] + 82, .9, -12, high=0)


def how_he_came():
    """On his knees at last, from the stairs to the lake."""
    own.chamber(s, 690)
    s.ray((600, -80), (400, 500), 90, 300, own.LAKE, .3)
    s.p('M760 420Q640 430 560 452Q480 470 430 470Q520 490 620 462Q700 446 770 446Z', '#4a0c1c', op=.55)
    s.shadow(380, 476, 270, 34, .9, own.GLOOM)
    s.glow(120, 400, 360, 300, s.m['lamp'][3], .5)


def night():
    """Warm from the candles, cold from the lake."""
    own.sinks(s, 330, 260, .86)
    own.candles(s, 78, 470, 1)
    for x, y, k in ((26, 500, .7), (138, 500, .6)): own.candles(s, x, y, k)


with s.g('zz_knightmortalremainsext'): how_he_came()
with s.g('spr_knightmortalremainsext_armour'):
    with knight(): own.remains(s)
    night()
stills('xx_ring', lambda open: own.hand(s, open), (0, .2, 0))
stills('ring', waxed, in_steps(0, 1))
with s.g('spr_knightmortalremainsext_mtknightsignetext'), knight(): own.ring(s)
stills('xx_fesa', lambda _: own.chain(s), (0, 1))
stills('fesa', filed, (*in_steps(0, 1, steps=5), *in_steps(1, 0, 1, steps=8), 2))
with s.g('spr_knightmortalremainsext_intricatehiltext'), knight(): own.hilt(s)
with s.g('spr_knightmortalremainsext_collect2_item_19'): s.lay(things.jigsaw, 690, 466, .74, 12, high=.5)
s.save()

"""What is left of a knight, from near: wax frees his ring, a file the hilt of his sword."""
import items
import oldsanctuary as own
import past
import shade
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


with s.g('zz_knightmortalremainsext'):
    s.shell('stone', 'flags', 'plain', wall_lit=.5, wall_tall=54, floor_lit=.5)
    s.ray((560, -80), (360, 500), 110, 330, op=.44)
    shade.pool(s, 380, 260, 72, .88)
    s.shadow(380, 476, 270, 34, .8)
    own.candles(s, 78, 470, 1)
with s.g('spr_knightmortalremainsext_armour'), knight(): own.remains(s)
stills('xx_ring', lambda open: own.hand(s, open), (0, .2, 0))
stills('ring', waxed, (0, .5, 1))
with s.g('spr_knightmortalremainsext_mtknightsignetext'), knight(): own.ring(s)
stills('xx_fesa', lambda _: own.chain(s), (0, 1))
stills('fesa', filed, (0, 1, 0, 1, 2))
with s.g('spr_knightmortalremainsext_intricatehiltext'), knight(): own.hilt(s)
with s.g('spr_knightmortalremainsext_collect2_item_19'): s.lay(things.jigsaw, 690, 466, .74, 12, high=.5)
s.save()

"""The door of the old archives from near: three hollows wait for an owl, a snake and a tree."""
import past
import shade
import thronehall as own
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 466), (380, 230), 900, seed=5, w=760, h=520)


def door(): return s.g(at=(380, 500), scale=1.02)


with s.g('zz_oldarchivedoorext'):
    s.shell('stone', 'flags', 'plain', wall_lit=.56, wall_tall=58, floor_lit=.5, floor_size=110)
    for x in (60, 700): column(s, x, 512, 560, 84, 'stone', .56, gold=True)
    with door(): s.p(arched(0, 0, 320, 460, 130, grow=24), s.slant(s.t('stone', .9), s.t('stone', .6)), s.t('stone',
        .02), 4)
    for x in (170, 590): torch(s, x, 210, 80)
    s.shadow(380, 506, 230, 16, .7)
    shade.pool(s, 380, 250, 76, .86)
with s.g('anm_oldarchivedoorext_door'), door(): own.old_door(s)
with s.g('anm_oldarchivedoorext_door_open'):
    for part in (.1, .5, 1):
        with s.still(), door(): own.open_door(s, part)
for name in own.AMULETS:
    with s.g(f'anm_oldarchivedoorext_{name}_hh'):
        for glow in (0, .7, 0):
            with s.still(), door(): own.hollow(s, name, glow)
    with s.g(f'anm_oldarchivedoorext_{name}_use'):
        for lift in (70, 26, 0):
            with s.still(), door(): own.amulet(s, name, lift)
s.save()

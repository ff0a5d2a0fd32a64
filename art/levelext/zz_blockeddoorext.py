"""The door to the throne hall from near: iron bars lock it, and no key is left."""
import items
import mtcastletower as own
import past
import shade
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (380, 220), 900, seed=5, w=760, h=520)


def door(): return s.g(at=(420, 494), scale=1.08)


def place():
    with s.g('zz_blockeddoorext'):
        s.shell('stone', 'flags', 'plain', wall_lit=.54, wall_tall=58, floor_lit=.56, floor_size=110)
        with s.quiet(.25, .6): banner(s, 92, 30, 92, 220, 'cloth')
        torch(s, 690, 230, 110)
        with door():
            own.gate(s)
            own.gate_leaf(s)
        s.shadow(420, 496, 210, 16, .7)
        s.shine(690, 170, 420, 380, s.m['lamp'][4], .4)
        shade.pool(s, 560, 230, 84, .88)
    with s.g('spr_blockeddoorext_spinnerext'): s.lay(items.spinner, 650, 436, 1, 12, high=.6)
    with s.g('anm_blockeddoorext_hh_door'):
        for glow in (0, .7, 0):
            with s.still(), door():
                own.gate_bars(s)
                own.lit_up(s, 0, -190, glow, 100)
    with s.g('vid_blockeddoorext_acid'):
        for eaten in (.12, .4, .8):
            with s.still(), door():
                own.gate_leaf(s)
                own.gate_bars(s, eaten)
    with s.g('anm_blockeddoorext_open_door'):
        for part in (0, .5, 1):
            with s.still(), door():
                own.hall_behind(s)
                own.gate_leaf(s, part)
                own.gate_bars(s, 1)
    s.save()


place()

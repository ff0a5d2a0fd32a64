"""The wall from near: what is poured into its basin runs into every letter."""
import items
import oldsanctuary as own
import past
import shade
from places import *

s = Place(past.YOUNG, (-120, -160, 880, 440), (380, 90), 900, sun=(.3, -.7, .5), seed=11, w=760, h=520)


def wall(): return s.g(at=(380, 246), scale=1.1)


with s.g('zz_wallwithwritingsext'):
    s.shell('stone', 'flags', 'plain', wall_lit=.5, wall_tall=54, floor_lit=.5)
    s.ray((120, -60), (420, 500), 120, 320, op=.34)
    shade.pool(s, 360, 220, 74, .88)
with s.g('spr_wallwithwritingsext_stones'), wall():
    own.slab(s)
    own.age(s, ('M-286 -60l26 12l10 26l-14 20', 'M150 -212l-8 22l14 16', 'M292 40l-26 10l-8 24',
        'M-180 200l10 -24l22 -8'),
        ((-250, 194, 80), (150, 198, 110), (-278, -170, 30)))
    own.root(s, [(360, -236), (270, -214), (250, -160), (276, -96), (262, -30), (300, 40)], 30)
    own.root(s, [(360, 150), (300, 176), (214, 190), (120, 212), (60, 208)], 30)
    own.picture(s)
with s.g('anm_wallwithwritingsext_symbols'):
    for part in (.1, .3, .6, 1):
        with s.still(), wall(): own.bloody(s, part)
with s.g('anm_wallwithwritingsext_hh_water'):
    for glow in (0, .7, 0):
        with s.still(), wall():
            s.oval(0, 70, 74, 18, s.t('stone', .1), s.t('gold', .6), 5)
            if glow: s.glow(0, 70, 90, 50, own.WET, glow)
with s.g('vid_wallwithwritingsext_goblet'):
    for turn in (0, -50, -100):
        with s.still(), wall():
            if turn: s.oval(0, 70, 66, 13, own.RED)
            if turn == -50: s.p('M10 2Q0 30 0 70', 'none', own.RED, 12)
            s.lay(items.blood_cup if turn > -100 else items.cup, 46, 0, .9, turn, high=0)
with s.g('spr_wallwithwritingsext_emptyritualcupext'), wall(): s.lay(items.ritual_cup, 0, 40, 1, high=0)
with s.g('spr_wallwithwritingsext_daggerhandleext'): s.lay(items.dagger_handle, 92, 462, 1.2, 70)
s.save()

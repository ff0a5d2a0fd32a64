"""The stone angel from near: it holds out an empty vase. Flowers in it open the plinth."""
import items
from cemetery import *

s = Sheet(760, 520, 5)
HERE = (380, 250), .96


def here(): return s.g(at=HERE[0], scale=HERE[1])


def scenery():
    fog(s, 760, 380, (92, 74, 42))
    woods(s, -10, 780, 360, 190, mix(SKY[3], SKY[4], .3), 4)
    wall(s, -10, 770, 306, 392, .46)
    s.glow(380, 384, 420, 50, SKY[5], .4)
    ground(s, 760, 378, 520, 90)
    for x, k, kind in ((58, .9, 0), (706, .8, 2)):
        with s.g(at=(x, 424), scale=k): grave(s, kind)
    gloom(s, 760, (92, 74))
    near_bough(s, 776, 4, -1)
    with here(): angel(s)
    s.p('M0 0H760V520H0Z', s.across((DARK, 0), (.74, DARK, 0), (1, DARK, .6)))
    near_grave(s, 736, 552, 2, 0, 8)
    near_grave(s, 10, 560, 1.7, 2, -6)


with s.g('zz_angelstatue'):
    with s.g('spr_angelstatue_angel'): scenery()
with s.g('spr_angelstatue_greenland'), here(): s.lay(items.greenland, -104, 174, .86, high=0)
with s.g('spr_angelstatue_chestofdrawersamules22'), here(): s.lay(items.wolf, 88, 176, .92, high=0, half=2)
with s.g('spr_angelstatue_familynecklace'), here(): s.lay(items.necklace, 0, -66, .84, high=0)
with s.g('anm_angelstatue_flowers_hh'):
    for glow in (0, .8, 0):
        with s.still(), here():
            slabs(s)
            if glow: s.glow(VASE[0], VASE[1] - 8, 80, 70, LAMP[4], glow)
with s.g('anm_angelstatue_flowers_use'):
    for up, down in ((70, 0), (0, 0), (0, 44), (0, 98)):
        with s.still(), here():
            slabs(s, down)
            bouquet(s, VASE[0] + up * .6, VASE[1] - 42 - up)
s.save()

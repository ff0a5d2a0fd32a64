"""The large picture from near. Corals have grown over it."""
import accomodationdeck as hall
import dim
import items
from places import *

s = Place(CHAPTER['three'], (-70, -90, 830, 620), (380, 200), 900, seed=6, w=760, h=520)


def here(): return hall.on_wall(s, 400, 244, 12)


with s.g('zz_picture_lvl3'):
    hall.panelled(s, 400, 12)
    with here(): s.shadow(6, 196, 270, 24, .6)
    hall.moon_from(s, 730, -60)
    dim.pool(s, 290, 190, 330, .9, .8)
    dim.gas_lamp(s, 84, 128)
    s.p(rect(0, 462, 760, 520), s.down(s.t('wood', .8), s.t('wood', .44)), s.t('wood', .02), 3)
    s.p([(0, 465), (760, 465)], 'none', s.t('wood', .98), 2, .7)
    dim.fern(s, 752, 530, 190, 2)
with s.g('spr_picture_lvl3_frame'), here():
    hall.titan(s)
    hall.corals(s)
with s.g('anm_picture_lvl3_hh'):
    for op in (.04, .8, .04):
        with s.still(), here(): s.glow(0, 0, 230, 170, s.m['lamp'][4], op)
with s.g('anm_picture_lvl3_use_brush'):
    for i in range(8):
        with s.still(.1 + .1 * i), here():
            hall.titan(s)
            hall.corals(s, 1 - i / 7)
s.moves('anm_picture_lvl3_use_brush', items.hard_brush, *((i / 8, 190 - 56 * i, (-90, 70)[i % 2], -24) for i in range(8)),
    at=(400, 244), size=1.4, end=.88)
with s.g('spr_picture_lvl3_acid'): s.lay(items.acid, 92, 428, 1.1)
s.save()

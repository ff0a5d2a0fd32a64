"""The cabin door from near. Its lock is a kraken without tentacles, and its knob is gone."""
import accomodationdeck as hall
import dim
import items
from places import *

s = Place(CHAPTER['three'], (-70, -90, 830, 500), (380, 200), 900, seed=6, w=760, h=520)


OPEN = 78  # degrees, into the cabin


def here(): return hall.on_wall(s, 380, 260, -15)


def shut():
    hall.door_leaf(s)
    hall.lock_tentacles(s)
    hall.knob_on(s)


with s.g('zz_darkannaroomdoor'):
    hall.panelled(s, 380, -15)
    with here(): hall.door_frame(s)
    hall.moon_from(s, 30, -60)
    dim.pool(s, 460, 200, 320, .9, .82)
    dim.gas_lamp(s, 606, 150)
    dim.fern(s, 14, 520, 200, 4)
    hall.near_column(s, 724)
with s.g('spr_darkannaroomdoor_door'), here(): hall.door_leaf(s)
with s.g('spr_darkannaroomdoor_door_open'), here(): hall.cabin_behind(s)
with s.g('anm_darkannaroomdoor_door_open'):
    for turn in in_steps(0, OPEN, steps=14):
        with s.still():
            with here(): hall.cabin_behind(s, False)
            with s.turned(380, 0, -15), s.turned(-114, 0, turn), s.g(at=(114, 260)): shut()
    with s.still(), here(): hall.cabin_behind(s)
with here():
    hall.glows(s, 'anm_darkannaroomdoor_octopus_hh', *hall.LOCK, 96)
    hall.glows(s, 'anm_darkannaroomdoor_hanle_hh', *hall.KNOB, 56)
with s.g('anm_darkannaroomdoor_tentacles'):
    for which in ((1,), (1, 2), (1, 2, 3), (1, 2, 3, 4)):
        with s.still(), here(): hall.lock_tentacles(s, which)
with s.g('anm_darkannaroomdoor_handle'):
    for size in in_steps(1, .62):
        with s.still(), here(): hall.knob_on(s, size)
with s.g('spr_darkannaroomdoor_scrub'): s.lay(items.hard_brush, 634, 446, 1.3, -14)
s.save()

"""The bedside table from near, and a bag that stands beside it."""
import darkannaroom as own
import dim
import items
import things
from places import *

s = Place(CHAPTER['three'], (-70, -90, 830, 470), (380, 180), 900, seed=3, w=760, h=520)


def here(): return s.g(at=(380, 262))


with s.g('zz_bedsidetable'):
    with s.on('back'): paper(s, *s.ends('back'), low=170)
    with s.on('floor'): boards(s, 'wood', .5)
    dim.pool(s, 500, 190, 330, .9, .78, .5)
    dim.drape(s, 690, 90, 'cloth')
with s.g('spr_bedsidetable_table'), here():
    own.bedside(s)
    own.small_door(s)
with here(): own.glows(s, 'anm_bedsidetable_hh_for_parts', *own.DOOR, 90)
with s.g('anm_bedsidetable_using_of_parts'):
    with s.still(), here(): own.small_door(s, True)
    with s.still(.6), here(): own.small_door_open(s)
with s.g('spr_bedsidetable_darkannabrooch'), here(): s.lay(items.dark_brooch, 84, 104, .9, high=0)
with s.g('spr_bedsidetable_darkannafolder'), here(): own.in_bag(s)
with s.g('spr_bedsidetable_collect2_item_14'), here(): s.lay(things.jigsaw, 286, 206, .84, 12)
s.save()

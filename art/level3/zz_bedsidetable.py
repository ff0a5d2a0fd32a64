"""The bedside table from near, and a bag that stands beside it."""
import darkannaroom as own
import dim
import items
import things
from places import *

s = Place(CHAPTER['three'], (-70, -90, 830, 470), (380, 180), 900, seed=3, w=760, h=520)


def here(): return s.g(at=(380, 262))


def bed_beside():
    """She has slept badly: the blanket hangs down to the floor."""
    s.p('M-20 226Q90 214 204 222L212 440Q190 456 170 440Q150 462 120 446Q96 466 60 448Q20 464 -20 450Z',
        s.slant(s.t(own.VIOLET, .74), s.t(own.VIOLET, .5), s.t(own.VIOLET, .26)), s.t(own.VIOLET, .02), 3.4)
    s.p('M-20 250Q90 238 206 246', 'none', s.t('gold', .7), 5)
    for d in ('M40 266Q52 350 34 440', 'M96 258Q116 350 98 444', 'M158 262Q176 350 162 438'): s.p(d, 'none',
        s.t(own.VIOLET, .14), 5, .8)
    s.p('M-20 200Q40 176 120 190Q150 204 130 226Q50 214 -20 236Z', s.slant('#f0e6f0', '#a898b8'), s.t(own.VIOLET, .02), 3)
    s.p(rect(206, 132, 234, 456), s.across(s.t('wood', .7), s.t('wood', .44), s.t('wood', .2)), s.t('wood', .02), 3)
    for y in (150, 166, 400): s.p([(207, y), (233, y)], 'none', s.t('wood', .1), 3)
    s.oval(220, 114, 22, None, s.grad('radial', 'cx="34%" cy="30%" r="76%"', ('#ffdc9a', '#b87c34', '#4c2c18')),
        s.t('wood', .02), 3)
    porthole(s, 330, 76, 56, 'gold', 'sea')
    s.ray((340, 84), (470, 480), 110, 330, s.m['light'], .3)


with s.g('zz_bedsidetable'):
    with s.on('back'): paper(s, *s.ends('back'), low=170)
    with s.on('floor'): boards(s, 'wood', .5)
    bed_beside()
    dim.pool(s, 480, 210, 330, .9, .8, .5)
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

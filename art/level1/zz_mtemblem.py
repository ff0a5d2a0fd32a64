"""The order's emblem from near: claws hold a sword until a shield lies before it."""
import items
import tower
from places import *

s = Place(CHAPTER['one'], (-80, -60, 840, 482), (380, 230), 900, seed=5, w=760, h=520)


def disc(): return s.g(at=(380, 238), scale=1.14)


with s.g('zz_mtemblem'):
    s.shell('stone', 'flags', 'plain', wall_lit=.44, wall_tall=58, floor_lit=.46, floor_size=110)
    with disc(): tower.emblem(s)
    s.ray((-60, -120), (460, 470), 140, 420, op=.34)
    s.p(rect(0, 0, 760, 520), s.across((s.m['light'], .1), (s.m['dark'], 0), (s.m['dark'], .5)))
with s.g('spr_mtemblem_sword'), disc(): tower.hung_sword(s)
with s.g('anm_mtemblem_hh'):
    for glow in (0, .8, 0):
        with s.still(), disc():
            tower.mount(s)
            if glow: s.glow(0, 20, 110, 110, tower.GLOW, glow)
with s.g('anm_mtemblem_use'):
    for lift in (90, 40, 0):
        with s.still(), disc():
            tower.mount(s)
            tower.set_shield(s, lift)
    with s.still(), disc():
        tower.mount(s, False)
        tower.set_shield(s)
with s.g('spr_mtemblem_fruitcollector'): s.lay(items.fruit_picker, 96, 330, 2, -10)
s.save()

"""The order's emblem from near: claws hold a sword until a shield lies before it."""
import items
import tower
from places import *

s = Place(CHAPTER['one'], (-80, -60, 840, 482), (380, 230), 900, seed=5, w=760, h=520)


def disc(): return tower.on_wall(s, -26, 232, 1.1)


with s.g('zz_mtemblem'):
    tower.wall_and_floor(s, -26)
    with disc(): tower.emblem(s)
    s.ray((700, -120), (330, 470), 140, 420, op=.34)
    lit_from(s, 430, 190, s.m['light'])
    tower.fire_from(s, 800, 500, .5)
with s.g('spr_mtemblem_sword'), disc(): tower.hung_sword(s)
with s.g('anm_mtemblem_hh'):
    for glow in (0, .8, 0):
        with s.still(), disc():
            tower.mount(s)
            if glow: s.glow(0, 20, 110, 110, tower.GLOW, glow)
with s.g('anm_mtemblem_use'):
    with s.still(0), disc(): tower.mount(s)
    with s.still(.6), disc():
        tower.mount(s, False)
        tower.set_shield(s)
with s.g('anm_mtemblem_use_moves'):
    for start, lift in ((0, 110), (.5, 0)):
        with s.still(start, (0, -1.1 * lift)), disc(): tower.set_shield(s, lift)
    with s.still(.66): pass
with s.g('spr_mtemblem_fruitcollector'): s.lay(items.fruit_picker, 668, 344, 1.9, 12, high=2.4)
s.save()

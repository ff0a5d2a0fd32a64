"""The window from near: shutters with a long bolt, and a fruit tree behind them."""
import items
import tower
from places import *

s = Place(CHAPTER['one'], (-80, -60, 840, 452), (380, 220), 900, seed=5, w=760, h=520)


def here(): return tower.on_wall(s, 24, 196, 1.12)


def picked(left, wrench=True):
    """A fruit, then the wrench, fall into the bag."""
    with s.still(), here():
        tower.shutters(s, 1)
        tower.fruits(s, 0, wrench, left)


with s.g('zz_window'):
    tower.wall_and_floor(s, 24)
    with here(): tower.opening(s)
    # The machine's fire is behind us, on the right. There the ice has melted.
    lit_from(s, 480, 300, s.m['lamp'][3])
    tower.fire_from(s, 790, 430, .6)
    tower.sparks(s, 690, 470, 18)
    with here(): tower.icicles(s, -216, 90, 160)
    tower.near_pillar(s, 34, -1)
with s.g('anm_window_hh_doors'):
    for part in (0, .07, 0):
        with s.still(), here(): tower.shutters(s, part)
with s.g('spr_window_window_2'), here(): tower.long_bolt(s)
with s.g('anm_window_use_wire'):
    for lift in (0, 0, 9, 17, 26, 34):
        with s.still(), here():
            tower.shutters(s)
            tower.long_bolt(s, lift)
            s.lay(items.wire, 64, 70 - lift, 1.5, -8)
    for part in (.16, .33, .5, .66, .83, 1):
        with s.still(), here(): tower.shutters(s, part)
with s.g('anm_window_tree_hh'):
    for sway in (0, 9, -6, 0):
        with s.still(), here(): tower.fruits(s, sway)
with s.g('anm_window_use_plodosbornik'):
    picked(3)
    picked(3)
    picked(0)
    with s.still(), here():
        tower.shutters(s, 1)
        tower.fruits(s, 0, False, 0)
with s.g('anm_window_use_plodosbornik_moves'):
    for start, x, y in ((0, -40, 170), (.25, -86, 50), (.45, -86, 50), (.66, 4, 70)):
        with s.still(start, (1.1 * x, 1.1 * y)), here(), s.inside(rect(-260, -140, 260, 300)):
            s.lay(items.fruit_picker, x, y, 1.5)
    with s.still(.75): pass
with s.g('spr_window_emptyshield'): s.lay(items.shield, 150, 436, 1.24, -8, gem=False, crest=False)
with s.g('spr_window_bucketofwater'): s.lay(items.bucket, 618, 430, 1.24)
with s.g('spr_window_mutagenicfruit'): s.lay(items.mutagenic_fruit, 316, 330, .9)
with s.g('spr_window_ringwrench'): s.lay(items.ring_wrench, 450, 348, .9, -12)
s.save()

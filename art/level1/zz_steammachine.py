"""The steam machine from near: it wants a handle, water and a fruit, and gives what nobody expects."""
import items
import things
import tower
from places import *

s = Place(CHAPTER['one'], (-80, -60, 840, 430), (380, 220), 900, seed=5, w=760, h=520)


def here(): return s.g(at=(380, 266), scale=1.06)


def still_of(draw, *more, **named):
    with s.still(), here(): draw(s, *more, **named)


def poured():
    """Out of the bucket into the boiler."""
    x, y = tower.BOILER
    s.p(f'M{x - 38} {y - 52}Q{x - 6} {y - 56} {x - 4} {y + 16}H{x + 14}Q{x + 14} {y - 76} {x - 34} {y - 74}Z',
        s.down('#d8f8ff', '#58b8dc'), '#1f5a80', 2)


def steam(x, size=1):
    for u, r in ((-26, 22), (0, 34), (28, 24), (-8, 20)):
        s.oval(x + u * size, 112 - r * .7, r * size, None, s.round(('#f4fbff', .85), ('#dfe8f4', .5), ('#dfe8f4', 0)))


def made(t):
    """The crystal and the globe come out of the pipes."""
    for x, thing, look in ((tower.CUPS[0], items.crystal, dict(part=3)), (tower.CUPS[1], items.power_globe, {})):
        steam(x, 1.2)
        if t: s.lay(thing, x, 40 + 66 * t, .5 + .35 * t, 30 * (1 - t), high=0, **look)


with s.g('zz_steammachine'):
    s.shell('stone', 'flags', 'plain', wall_lit=.36, wall_tall=58, floor_lit=.42, floor_size=110)
    s.shadow(380, 486, 390, 34, .7)
    with here(): tower.machine(s)
    lit_from(s, 380, 340, s.m['lamp'][3], .86)
    tower.fire_from(s, 380, 350, .34)
    s.glow(380, 476, 310, 54, s.m['lamp'][3], .5)  # on the floor
    tower.sparks(s, 380, 330, 34, 5)
with s.g('anm_steammachine_hh_all'):
    for _ in range(2): still_of(tower.links, hot=False)
with s.g('anm_steammachine_hh_bucket'):
    for lid in (0, 24, 0): still_of(tower.hatch, lid=lid)
with s.g('vid_steammachine_water'):
    for water in (0, .3, .7):
        with s.still(), here():
            tower.hatch(s, water, 40)
            if water: poured()
POURS = tower.BOILER[0] - 74, tower.BOILER[1] - 66
s.moves('vid_steammachine_water', items.bucket, (0, POURS[0] - 60, POURS[1] - 30, 0), (.15, *POURS, 30), (.3, *POURS, 96),
    (.8, *POURS, 104), at=(380, 266), scale=1.06, end=0)
with s.g('anm_steammachine_woter'):
    for water in (.7, 1): still_of(tower.hatch, water, 30)
with s.g('anm_steammachine_check_1'):
    for on in (False, True):
        with s.still(), here():
            tower.hatch(s, 1)
            tower.signal(s, *tower.SIGNALS[0], on)
with s.g('anm_steammachine_hh_fruit'):
    for down in (0, 16, 0): still_of(tower.press, down)
with s.g('anm_steammachine_use_fruit'):
    for down, fruit in ((0, 1), (9, 1), (18, 1), (27, 1), (36, 1), (44, 2), (44, 2), (30, 2), (15, 2), (0, 2)): still_of(tower.press, down, fruit)
with s.g('anm_steammachine_check_2'):
    for on in (False, True): still_of(tower.signal, *tower.SIGNALS[1], on)
# A film that does not play is not seen, so what is pressed has a picture of its own.
with s.g('obj_steammachine_use_wheelhandle'), here(): tower.flywheel(s, 0, False)
with s.g('obj_steammachine_clk_steammachine_handle'), here(): tower.flywheel(s)
with s.g('vid_steammachine_wheel_hh'):
    for turn in (0, 6, 0): still_of(tower.flywheel, turn, False)
with s.g('vid_steammachine_handle'):
    still_of(tower.flywheel, 0, False)
    still_of(tower.flywheel)
RIM = tower.polar(62, -72)
RIM = tower.WHEEL[0] + RIM[0] + 32, tower.WHEEL[1] + RIM[1] - 32
s.moves('vid_steammachine_handle', items.crank, (0, RIM[0] + 60, RIM[1] - 60, 20), (.44, *RIM), size=1.06, at=(380, 266),
    scale=1.06, end=.5)
with s.g('vid_steammachine_handle_hh'):
    for turn in (0, 6, 0): still_of(tower.flywheel, turn)
with s.g('vid_steammachine_wheel'):
    for turn in range(0, 361, 15): still_of(tower.flywheel, turn)
with s.g('anm_steammachine_mechanism_part1'):
    for t in (0, .01, .15, .3, .45, .6, .75, .9, 1, 1):
        with s.still(), here(): made(t)
for part, x in ((2, tower.CUPS[0]), (3, tower.CUPS[1])):
    with s.g(f'anm_steammachine_mechanism_part{part}'):
        for size in (1, 1.3):
            with s.still(), here(): steam(x, size)
with s.g('spr_steammachine_crystal33'), here(): s.lay(items.crystal, tower.CUPS[0], 106, .95, high=0, part=3)
with s.g('spr_steammachine_powerglobe'), here(): s.lay(items.power_globe, tower.CUPS[1], 100, .85, high=0)
with s.g('spr_steammachine_wire'): s.lay(items.wire, 106, 438, .96)
with s.g('spr_steammachine_magnifyingglass'): s.lay(items.magnifier, 380, 424, .9, -50)
with s.g('spr_steammachine_collect2_item_5'): s.lay(things.jigsaw, 648, 440, .74, 12)
s.save()

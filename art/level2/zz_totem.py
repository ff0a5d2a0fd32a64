"""The totem from near: a face without its nose, and above it one whose eyes are missing."""
import items
import things
from old_stones import *
from rm_ancientcemetery import lamps

s = Sheet(760, 520, 5)


def here(): return s.g(at=(380, 262))


def answer(glow, *places):
    if glow:
        for x, y in places: s.glow(x, y, 80, 80, LAMP[4], glow)


def note():
    """What somebody has written about this place: its words are laid over it."""
    s.p('M160 60L604 48L598 468L152 456Z', s.slant('#fff4d4', '#e8d4a0', '#b8955c'), INK, 3)
    for x, thing in ((270, items.time_sign), (380, items.life_sign), (490, items.water)): s.lay(thing, x, 374, .94,
        high=0)


with s.g('zz_totem'):
    with s.g('spr_totem_pole'):
        dawn(s, 760, 440, (380, 60, 210))
        woods(s, -10, 780, 430, 240, mix(SKY[4], SKY[5], .1), 3)
        ground(s, 760, 428, 520, 90)
        for x, y in ((90, 460), (660, 456)): long_shadow(s, x, y, 50, 90, (380, 60))
        for x, y, k, kind in ((90, 462, 1, 0), (660, 458, 1.05, 1)):
            with s.g(at=(x, y), scale=k): standing(s, kind, .56, ((10, 0), (1, 4))[kind], None, x)
        with here():
            totem(s)
        s.p('M0 0H760V520H0Z', s.across((OLD[0], .9), (.28, OLD[0], .2), (.36, OLD[0], 0), (.64, OLD[0], 0),
            (.72, OLD[0], .2), (1, OLD[0], .9)))
        for x in (202, 558): s.glow(x, 470, 210, 190, LAMP[3], .5)  # the fire at its feet
        with here(): lamps(s)
with s.g('spr_totem_silverswindingupkey'), here(): s.lay(items.winding_key, -42, 206, .5, 90, high=0)
with s.g('anm_totem_door_hh'):
    for glow in (0, .7, 0):
        with s.still(), here():
            upper_face(s)
            answer(glow, TIME, LIFE)
for number, lay in ((1, time_in), (2, life_in)):
    with s.g(f'anm_totem_door_{number}'):
        for x, y, size in ((0, 72 - 9 * i, 1.48 - .06 * i) for i in range(9)):
            with s.still(), here(): lay(s, x, y, size)
with s.g('anm_totem_door'):
    for _ in range(2):
        with s.still(), here():
            upper_face(s)
            time_in(s)
            life_in(s)
            answer(.5 * _, TIME, LIFE)
    for wide in in_steps(.1, .94, steps=7):
        with s.still(), here(): opening(s, wide)
    with s.still(), here(): gateway(s)
with s.g('anm_totem_door_1_hh'):
    for glow in (0, .7, 0):
        with s.still(), here():
            teeth(s)
            answer(glow, NOSE)
with s.g('anm_totem_door_1_open'):
    for y, down in (*((60 - 10 * i, 0) for i in range(7)), *((0, 8 * i) for i in range(1, 9))):
        with s.still(), here():
            teeth(s, down)
            nose(s, NOSE[0], NOSE[1] + y, .84 + y * .006)
with s.g('spr_totem_paper'), here(): s.lay(things.page, 44, 206, .62, 84, high=0)
with s.g('spr_totem_paper_big'): note()
s.save()

"""The casket. Both halves of the amulet open it, and the photo wakes the lock under its lid: each chip slides along its
groove into the ring of its colour. Behind a small door lies the amulet."""
import items
from level1 import items as earlier
from views import *

NAME = 'deploy_inv_mysteriouscasket'
X, Y, K = 320, 190, 2
C = CHAPTER['two']
WOOD = '#5a4258'
CHIPS = ('#e0483c', '#ef8f2c', '#f4d24a', '#5cb85a', '#4a9ae0', '#a468d0', '#f4f4f4')
# Where each chip slides, as the rules have it, from the middle.
WAYS = (((-106, -5), (-78, 20), (-128, 67)), ((-171, 53), (-126, 14), (-84, 52)), ((-30, -32), (-67, -63), (-164, 21)),
    ((-7, 84), (-7, -52)), ((151, 20), (52, -62), (15, -32)), ((72, 51), (112, 13), (158, 54)),
    ((116, 66), (63, 21), (92, -5)))
BOX = 332, 372  # the slide under the board
DOOR, FRAME = (58, 220), (582, 220)


def casket(**look): s.lay(items.casket, X, Y, K, high=1.6, **look)


def half(part, x=0, y=0, high=.4): s.lay(items.amulet, X - 26 * K + x, Y + 35 * K + y, .64 * K, high=high, part=part)


def at(x, y): return 320 + x, 210 + y


def mark(x, y, which, colour):
    """So that a chip and its ring belong together for those, too, who see few colours."""
    with s.g(at=(x - 10 * .42, y - 25 * .42), scale=.42): s.p(SIGNS[which], 'none', colour, 7)


def board():
    """The casket from above, its lid off."""
    wood = lambda v: mix(WOOD, '#0c0610' if v < 0 else '#e8c8d8', abs(v))
    s.p(rounded(8, 8, 632, 412, 18), s.slant(wood(.2), WOOD, wood(-.5)), INK, 3)
    s.p(rounded(18, 18, 622, 402, 12), 'none', GOLD[3], 2.4)
    for ink, wide in ((INK, 9), (GOLD[3], 5)):  # a braid, as on the ship
        for up in (-1, 1): s.p(f'M112 64q26 {up * 40} 52 0' + 't52 0' * 7, 'none', ink, wide)
    s.p(rounded(112, 112, 528, 336, 14), s.down('#241826', '#3c2a3e'), GOLD[2], 4)
    for x in (28, 612):
        for y in (28, 392): s.disc(x, y, 7, 'gold', None, 1.2)
    for way, colour in zip(WAYS, CHIPS):  # where two cross, one runs over the other
        for ink, wide in (('#0c0610', 15), (mix(colour, '#3a2a3c', .5), 9)):
            s.p(line([at(*p) for p in way], False), 'none', ink, wide)
    for i, (way, colour) in enumerate(zip(WAYS, CHIPS)):
        x, y = at(*way[-1])
        s.oval(x, y, 15, None, mix(colour, '#0c0610', .72), colour, 4.5)
        mark(x, y, i + 4, mix(colour, '#0c0610', .2))
    s.p(rounded(72, 350, 402, 394, 8), '#1c1220', GOLD[2], 3)  # the slide runs here
    for (x, y), h in ((DOOR, 66), (FRAME, 40)): s.p(rounded(x - 42, y - h, x + 42, y + h, 6), '#120a14', GOLD[2], 3)


def door(open_=0):
    x, y = DOOR
    if open_:
        s.p(rounded(x - 36, y - 60, x + 36, y + 60, 4), s.round('#fff6d0', '#f0b850', '#5a2c18'))
        s.lay(items.amulet, x, y, .68, high=.3)
    w = 72 * (1 - open_)
    s.p(rounded(x - 36, y - 60, x - 36 + w, y + 60, min(4, w / 3)), s.across(mix(WOOD, '#ffffff', .2), WOOD), INK, 2.4)
    if not open_:
        s.p(rounded(x - 27, y - 51, x + 27, y + 51, 4), 'none', GOLD[3], 2)
        s.disc(x + 22, y, 6, 'gold', None, 1.2)


s = case(NAME, 'two')
with s.g(f'spr_{NAME}_body'): casket(fang_in=False)
for i, x in ((1, -28), (2, 28)):
    with s.g(f'anm_{NAME}_hh_for_amulet{i}'): gap(s, X - 26 * K + x, Y + 35 * K, 34, 62)
    with s.g(f'anm_{NAME}_using_of_amulet{i}'):
        for k in range(7, 0, -1):
            with s.still(.07 * (7 - k)): half(i, x * 2 * k / 7, -40 * k / 7, .3 + .3 * k)
        with s.still(.5): half(i)
with s.g(f'spr_{NAME}_fang'): s.lay(items.fang, X + 17 * K, Y + 54 * K, .62 * K, 10)
with s.g(f'anm_{NAME}_casket_opening'):
    with s.still(): casket(fang_in=False, halves=(1, 2))
    for i, lid in enumerate(in_steps(.9, 0)):
        with s.still(.2 + i * .05): casket(fang_in=False, halves=(1, 2), lid=round(lid, 3))
    with s.still(.75): board()
with s.g(f'spr_{NAME}_cap_for_game'):
    board()
    door()
with s.g(f'spr_{NAME}_box'):
    x, y = BOX
    s.p(rounded(x - 60, y - 16, x + 60, y + 16, 6), s.down(GOLD[4], GOLD[3], GOLD[2]), INK, 2.4)
    for k in range(-3, 4): s.p(f'M{x + k * 12} {y - 8}V{y + 8}', 'none', GOLD[1], 3)
with s.g(f'anm_{NAME}_door_opening'):
    for far in (.085 * i for i in range(11)):
        with s.still(): door(far)
with s.g(f'anm_{NAME}_hh_connector'): gap(s, *FRAME, 46, 44)
with s.g(f'anm_{NAME}_using_of_connector'):
    for x, y, high in ((-50, -60, 2.4), (0, 0, .3)):
        with s.still(None, (FRAME[0] + x, FRAME[1] + y)): s.lay(earlier.amulet_photo, FRAME[0] + x, FRAME[1] + y, .78, 2, high=high)
for i, (way, colour) in enumerate(zip(WAYS, CHIPS)):
    x, y = at(*way[0])
    with s.g(f'spr_{NAME}_hole_{i + 1}'): s.oval(x, y, 13, None, '#08040a', mix(colour, '#0c0610', .6), 2)
for i, colour in enumerate(CHIPS):
    with s.g(f'spr_{NAME}_stone_{i + 1}'):
        s.disc(320, 210, 18, colour, None, 2)
        s.oval(320, 210, 12.5, None, 'none', mix(colour, INK, .35), 1.6)
        mark(320, 210, i + 4, mix(colour, INK, .75))
s.save()

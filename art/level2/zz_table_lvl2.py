"""The chart table from above, in the light of the fire."""
import cabin
import items
import things
from places import *

s = cabin.near(5)
CHART = 326, 258
SLIPS = 678, 264
at = lambda q: (CHART[0] + q[0], CHART[1] + q[1])


def table_top():
    for i in range(6): s.board((-20, 40 + i * 88), (790, 38 + i * 88), 90, s.m['wood'], .42 - .02 * (i % 2), seed=i)
    s.board((-20, 510), (790, 510), 44, s.m['wood'], .62, True, 9)


def slips():
    for y, turn in ((10, 5), (5, -6), (0, 3)): s.lay(cabin.strip, SLIPS[0], SLIPS[1] + y, 1.1, turn, high=.4)


def written(count):
    """How much of the cipher stands on the slip."""
    s.lay(items.cipher if count == 3 else cabin.strip, *SLIPS, 1.1, 3, high=.3)
    for i, name in enumerate(cabin.WANTED[:count] if count < 3 else ()):
        cabin.sign(s, name, SLIPS[0] + (-41, 1, 42)[i] * 1.1, SLIPS[1] - 2, .95)


def pencil(x, y, turn): s.lay(things.pencil, x, y, 1.15, turn, high=.6)


def glint(spot, d, side=1):
    """The rim of a hollow lights up."""
    with s.g(at=at(spot), scale=(side, 1)):
        for w, colour, op in ((13, '#ffb53c', .45), (5, '#ffe9a8', 1)): s.p(d, 'none', colour, w, op)


def answer(name, spot, d, side=1):
    """To a press on what is missing."""
    with s.g(name):
        for shine in (False, True, True, False):
            with s.still():
                with s.g(at=at(spot), scale=(side, 1)): s.p(d, 'none', METAL['brass'][1], 4)
                if shine: glint(spot, d, side)


def placed(name, spot, thing, size, **look):
    """It comes from above, and fits."""
    x, y = at(spot)
    with s.g(name):
        for up, larger in ((46, 1.22), (14, 1.06), (0, 1)):
            with s.still(): s.lay(thing, x, y - up, size * larger, high=.2 + up / 12, **look)


CIRCLE = 'M-56 0a56 56 0 1 0 112 0a56 56 0 1 0 -112 0Z'
with s.g('zz_table_lvl2'):
    table_top()
    with s.g('spr_table_lvl2_chart'): s.lay(cabin.chart, *CHART, high=1)
    with s.g('spr_table_lvl2_paper'): slips()
    cabin.dusk(s, 330, 120, .2)
with s.g('spr_table_lvl2_navigationamulet'): s.lay(items.star, 682, 120, .95, 12, high=.6)
for i, (spot, side) in enumerate(zip(cabin.SHIPS, (1, -1)), 1):
    answer(f'anm_table_lvl2_amulet_{i}_hh', spot, cabin.HULL, side)
    placed(f'anm_table_lvl2_amulet_{i}', spot, items.ship, 1.12, kind=i)
answer('anm_table_lvl2_compass_hh', cabin.ROUND, CIRCLE)
placed('anm_table_lvl2_compass', cabin.ROUND, items.compass, 1.12, inside=('scale', 'needle'))
with s.g('anm_table_lvl2_symbols'):
    for count in (1, 2, 3):
        with s.still(), s.g(at=at(cabin.WORDS)): cabin.signs(s, count)
with s.g('spr_table_lvl2_pencil'): pencil(680, 336, -8)
with s.g('anm_table_lvl2_get_code'):
    for count, x in ((0, 650), (1, 690), (2, 736)):
        with s.still():
            written(count)
            pencil(x + 26, 218, 124)
    with s.still():
        written(3)
        pencil(680, 336, -8)
with s.g('spr_table_lvl2_cipher'): written(3)
with s.g('spr_table_lvl2_lvl2_collect2_item_6'): s.lay(things.jigsaw, 684, 426, .78, 14, high=.6)
s.save()

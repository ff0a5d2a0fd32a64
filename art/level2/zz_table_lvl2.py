"""The chart table from above, in the light of the fire."""
import cabin
import items
import things
from places import *

s = cabin.near(5)
CHART = 326, 258
SLIPS = 678, 264
at = lambda q: (CHART[0] + q[0], CHART[1] + q[1])


def flat():
    """We stand before the table: its far edge is smaller. Places count as if we hung above it."""
    lean, up = .9, .44
    return s.on(((0, 256 * (1 - lean), -256 * up), (1, 0, 0), (0, lean, up), (0, -up, lean)))


def lay(thing, x, y, size=1, turn=0, **look):
    with flat(): s.lay(thing, x, y, size, turn, **look)


def table_top():
    s.p(rect(0, 0, 760, 520), s.m['dark'])
    with flat():
        for i in range(8): s.board((-140, 4 + i * 78), (900, 2 + i * 78), 80, s.m['wood'], .44 - .03 * (i % 2), seed=i)


def his_things():
    """His cup is empty. It stands before us, cut off by the edge."""
    s.shadow(48, 478, 110, 60, .8)
    s.p('M-30 540Q-26 450 10 420H94Q112 440 104 540Z', s.across(s.t('wood', .5), s.t('wood', .24), s.t('wood', .06)),
        INK, 4)
    s.oval(50, 420, 46, 15, '#140a08', s.t('gold', .5), 5)
    for y in (452, 496): s.p(f'M-24 {y + 6}Q40 {y + 20} 106 {y}', 'none', s.t('gold', .36), 7)
    s.p('M108 454Q146 452 142 486Q138 514 106 512', 'none', INK, 17)
    s.p('M108 454Q146 452 142 486Q138 514 106 512', 'none', s.t('wood', .3), 10)


def slips():
    for y, turn in ((10, 5), (5, -6), (0, 3)): lay(cabin.strip, SLIPS[0], SLIPS[1] + y, 1.1, turn, high=.4)


def written(count):
    """How much of the cipher stands on the slip."""
    lay(items.cipher if count == 3 else cabin.strip, *SLIPS, 1.1, 3, high=.3)
    for i, name in enumerate(cabin.WANTED[:count] if count < 3 else ()):
        with flat(): cabin.sign(s, name, SLIPS[0] + (-41, 1, 42)[i] * 1.1, SLIPS[1] - 2, .95)


def pencil(x, y, turn): lay(things.pencil, x, y, 1.15, turn, high=.6)


def glint(spot, d, side=1):
    """The rim of a hollow lights up."""
    with flat(), s.g(at=at(spot), scale=(side, 1)):
        for w, colour, op in ((13, '#ffb53c', .45), (5, '#ffe9a8', 1)): s.p(d, 'none', colour, w, op)


def answer(name, spot, d, side=1):
    """To a press on what is missing."""
    with s.g(name):
        for shine in (False, True, True, False):
            with s.still():
                with flat(), s.g(at=at(spot), scale=(side, 1)): s.p(d, 'none', METAL['brass'][1], 4)
                if shine: glint(spot, d, side)


def placed(name, spot, thing, size, **look):
    """It comes from above, and fits."""
    x, y = at(spot)
    with s.g(name):
        for up, larger in ((46, 1.22), (14, 1.06), (0, 1)):
            with s.still(): lay(thing, x, y - up, size * larger, high=.2 + up / 12, **look)


CIRCLE = 'M-56 0a56 56 0 1 0 112 0a56 56 0 1 0 -112 0Z'
with s.g('zz_table_lvl2'):
    table_top()
    with s.g('spr_table_lvl2_chart'): lay(cabin.chart, *CHART, high=1)
    with s.g('spr_table_lvl2_paper'): slips()
    s.glow(420, 190, 420, 260, s.m['lamp'][3], .3)
    s.ray((60, -80), (330, 440), 90, 280, '#c8f0dc', .2)
    s.p(rect(0, 0, 760, 520), s.grad('radial', 'cx="56%" cy="44%" r="74%"', ((.42, s.m['dark'], 0), (1, s.m['dark'],
        .84))))
    his_things()
with s.g('spr_table_lvl2_navigationamulet'): lay(items.star, 682, 120, .95, 12, high=.6)
for i, (spot, side) in enumerate(zip(cabin.SHIPS, (1, -1)), 1):
    answer(f'anm_table_lvl2_amulet_{i}_hh', spot, cabin.HULL, side)
    placed(f'anm_table_lvl2_amulet_{i}', spot, items.ship, 1.12, kind=i)
answer('anm_table_lvl2_compass_hh', cabin.ROUND, CIRCLE)
placed('anm_table_lvl2_compass', cabin.ROUND, items.compass, 1.12, inside=('scale', 'needle'))
with s.g('anm_table_lvl2_symbols'):
    for count in (1, 2, 3):
        with s.still(), flat(), s.g(at=at(cabin.WORDS)): cabin.signs(s, count)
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
with s.g('spr_table_lvl2_lvl2_collect2_item_6'): lay(things.jigsaw, 684, 426, .78, 14, high=.6)
s.save()

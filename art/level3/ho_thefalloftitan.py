"""The titan has fallen onto the tiles of the deck, seen from above. Between his parts is a door in the floor."""
import items
import things
import titan
from hiding import Hiding
from kit import *
from search import Floor, lay

# Could pass for a part, or for the amulet.
NOT_HERE = (things.feather, things.glove, things.sabre, things.dagger, things.knife, things.wheel, things.plate,
    things.hammer, things.tricorn, things.star, things.pearls, things.epaulette, things.watch, things.compass,
    things.pebble, things.horse, things.spike, things.razor, things.letter)  # the last bears a cross
s = Sheet()


def tiles():
    s.patch('M0 0H1366V768H0Z', '#27394a')
    for row in range(8):
        for column in range(14):
            x, y = column * 100 - 10, row * 100 - 10
            s.solid(f'M{x} {y}h100v100h-100Z', ('#2f4658', '#4a4f5c')[(row + column) % 2], 1.4)


def heap():
    for x, y, size, turn, colour in ((180, 180, 2.6, 20, '#5d2f36'), (430, 420, 2.4, -16, '#3b4a38'),
            (960, 200, 2.6, 10, '#5d2f36'), (1180, 470, 2.6, 50, '#6a4a30'), (760, 560, 2.5, 0, '#33485c'),
            (200, 560, 2.5, -10, '#6a4a30')): s.lay(things.cloth, x, y, size, turn, col=colour, dots=False)
    floor = Floor(s, 20, 62, 1326, 622)
    floor.close(570, 130, 772, 370)
    lay(floor, (titan.column, 330, 130, 1.2, 24), (titan.block, 500, 130, .9, 0),
            (titan.column, 900, 420, 1.2, -30), (titan.block, 1080, 130, 1, 40), (titan.block, 300, 440, 1, -20),
            (titan.column, 520, 610, 1.1, 6), (titan.block, 1060, 600, 1, 10), (titan.block, 120, 330, 1.1, 60),
            (titan.column, 1240, 250, 1.2, 70), (things.anchor, 440, 290, 1, 20), (things.rope, 860, 130, 1, -10),
            (things.lantern, 940, 290, .95, 14), (things.paddles, 660, 470, 1, 8), (things.pulley, 190, 210, 1, 30),
            (things.flag, 1090, 360, 1, -12), (things.globe, 200, 600, 1, 0), (things.box, 780, 600, 1, -8),
            (things.fiddle, 1240, 560, 1.1, 60), (titan.block, 640, 440, 1, 14))
    floor.stuff(50, 26, seed=5, without=NOT_HERE + tuple(floor.own))


def frame():
    s.solid('M576 136H766V364H576Z', 'brass', 2.4)
    s.solid('M586 146H756V354H586Z', '#100c18', 2)
    s.glow(671, 250, 80, 96, '#e8a850', .35)


def door(wide=170):
    """Its hinges are at the left."""
    s.solid(f'M586 146h{wide}v208h{-wide}Z', '#7b4c2e', 2.2)
    for y in (176, 316): s.solid(f'M586 {y}h{wide * .8}v14h{-wide * .8}Z', 'iron', 1.6)
    s.disc(586 + wide * .84, 250, min(11, wide * .1), 'gold')


# Each part lies on a stone of its own colour: where, its size and turn.
SPOTS = ((304, 440, 1.05, 58), (350, 142, .95, -36), (896, 424, 1.1, 60), (1064, 602, .95, 0), (520, 606, 1, 96),
    (1092, 352, .85, -14), (1080, 126, 1.4, 48), (500, 134, .95, 74), (742, 586, .9, 196), (858, 134, .95, 62),
    (946, 240, .9, -16), (636, 438, .95, 0))

# Rubble of the same stone, and what slid over it.
PALE = ((titan.capital, 270, 240, 1, -14), (titan.chip, 610, 430, 1.1, 30), (titan.chip, 780, 430, 1, 0),
    (titan.capital, 1120, 420, 1, 18), (titan.chip, 1010, 540, 1.1, 50), (titan.chip, 420, 470, 1.2, 10),
    (titan.capital, 820, 250, .9, 70), (titan.chip, 560, 230, 1, 80), (titan.chip, 300, 300, 1, 0),
    (titan.capital, 600, 640, 1, -20), (titan.chip, 900, 590, 1, 0), (titan.chip, 1180, 300, 1.2, 20),
    (titan.capital, 130, 470, 1, 30), (titan.chip, 700, 420, 1, 60))
# The number of the part, the thing, on which side, its size, turn, and how far out.
OVER = ((1, titan.chip, 60, .9, 10, 1.1, {}), (1, things.scroll, 200, .8, 70, 1.1, {}), (2, titan.capital, 190, .7, 20, .9,
        {}), (2, things.pencil, 70, .8, 16, .8, {}), (3, titan.chip, 60, .9, 0, .7, {}), (3, things.coral, -120, .8, 40, .8,
        {}), (4, titan.chip, 30, 1.1, 30, .9, {}), (4, things.starfish, 200, .7, 20, 1, {}), (5, titan.chip, 0, .9, 40, .9,
        {}), (5, things.flute, 110, .8, 100, .7, {}), (6, things.cloth, 20, .5, 30, 1.5, dict(col='#2c5a66', dots=False)),
    (7, titan.chip, 220, .7, 0, .9, {}), (7, things.key, 140, .7, 30, 1.9, {}), (8, titan.chip, 100, .9, 30, .7, {}),
    (8, things.scroll, -60, .8, 20, 1, {}), (9, things.flute, 90, .7, 12, .9, {}), (9, titan.chip, 210, .7, 60, 1.2, {}),
    (10, titan.chip, 30, .7, 0, .9, {}), (11, things.cloth, 30, .66, 0, 1.1, dict(col='#5d2f36', dots=False)),
    (11, things.corkscrew, 180, .7, 70, .9, {}), (12, titan.chip, 200, 1, 20, .9, {}), (12, things.starfish, 60, .7, 0, .9,
        {}), (12, titan.chip, -30, .8, 80, 1, {}))

with s.g('ho_thefalloftitan'):
    tiles()
    heap()
    for thing, x, y, size, turn in PALE: s.lay(thing, x, y, size, turn)
    frame()
    with s.g('grm_thefalloftitan_accomodationdeck'):
        s.solid('M188 8H278V50H188Z', 'iron', 2)
        s.solid([(206, 29), (230, 13), (230, 22), (260, 22), (260, 36), (230, 36), (230, 45)], 'brass', 1.6)
with s.g('spr_thefalloftitan_door'): door()
with s.g('anm_thefalloftitan_open_door'):
    for wide in in_steps(170, 26):
        with s.still(): door(wide)
with s.g('spr_thefalloftitan_amulet'): s.fit(items.artist_amulet, 684, 250, 110)
hidden = Hiding(s, 'thefalloftitan')
for i, spot in enumerate(SPOTS): hidden.wanted(f'part{i + 1}', titan.PARTS[i], *spot)
with s.g('grd_thefalloftitan_front'):
    for i, thing, way, size, turn, far, look in OVER: hidden.across(f'part{i}', way, thing, size, turn, far, **look)
with s.g('spr_thefalloftitan_win'): s.fit(items.artist_amulet, 683, 384, 230)
s.save()

"""Dark Vozo's open suitcase, seen from above: violet silk, and on it all that was packed in a hurry."""
import belongings
import items
import things
from hiding import Hiding
from kit import *
from search import Floor, lay

# Could pass for something wanted.
NOT_HERE = (things.twine, things.glove, things.compass, things.watch, things.bottle, things.glass_ball, things.cup,
    things.candle, things.letter, things.book, things.open_book, things.epaulette, things.tassel, things.inkpot,
    things.pawn, things.ship_bottle, things.plate, things.crab, things.fish, things.biscuit)
s = Sheet()


def lining():
    s.patch('M40 50H1326V690H40Z', '#3b2550')
    seams = ''.join(f'M{x} 50l640 640M{x} 50l-640 640' for x in range(-640, 2000, 64))
    with s.inside('M40 50H1326V690H40Z'):
        s.mark(seams, '#0b0a10', 4, .3)
        s.mark(seams, '#fff0d0', 1.3, .1)


def clothes():
    for x, y, size, turn, colour in ((150, 160, 2.6, 10, '#5d3340'), (420, 150, 2.5, -14, '#33485c'),
            (700, 160, 2.6, 8, '#4a3a5c'), (980, 150, 2.5, -6, '#44573d'), (1220, 180, 2.5, 30, '#5a3a2c'),
            (160, 400, 2.6, 60, '#3b4a38'), (430, 400, 2.6, 12, '#6a4a30'), (710, 400, 2.6, -20, '#5d2f36'),
            (980, 400, 2.6, 16, '#33485c'), (1230, 430, 2.5, 80, '#4a3a5c'), (200, 610, 2.5, 0, '#33485c'),
            (500, 620, 2.5, 10, '#44573d'), (800, 620, 2.5, -8, '#5a3a2c'), (1100, 620, 2.6, 12, '#5d3340')):
        s.lay(things.cloth, x, y, size, turn, col=colour, dots=False)


def heap():
    """Near each wanted thing lies a large one of its colour."""
    floor = Floor(s, 50, 62, 1266, 612)
    lay(floor, (things.fiddle, 330, 170, 1.1, 30), (things.tricorn, 640, 130, 1, -8), (things.globe, 1090, 170, 1.1, 10),
        (things.spyglass, 870, 130, 1.1, 14), (things.lantern, 120, 180, 1, -14), (things.box, 400, 350, 1.1, -8),
        (things.pistol, 640, 300, 1.05, 20), (things.hourglass, 870, 310, 1.05, 24),
        (things.binoculars, 1070, 340, .95, -16), (things.flag, 220, 330, .95, 8), (things.sabre, 570, 480, 1.25, 6),
        (things.sextant, 800, 500, 1.05, -12), (things.pearls, 960, 520, 1, 10), (things.rope, 1120, 500, .9, -20),
        (things.pouch, 330, 500, 1.05, 12), (things.wheel, 1240, 330, 1, 0), (things.anchor, 110, 440, .9, 16),
        (things.horse, 210, 600, .9, -12), (things.padlock, 660, 600, .9, 10), (things.oil_lamp, 480, 600, 1.05, -6))
    floor.stuff(60, 30, seed=8, without=NOT_HERE + tuple(floor.own))


def case():
    """Leather edges with brass corners, and the way back."""
    for x, y, w, h in ((0, 0, 1366, 58), (0, 676, 1366, 92), (0, 50, 46, 632), (1320, 50, 46, 632)):
        s.solid(f'M{x} {y}h{w}v{h}h{-w}Z', '#6b3a2a', 2)
    s.mark('M34 46H1332V688H34Z', '#e0b070', 2.4, .6)
    for x, y, across, down in ((0, 0, 1, 1), (1366, 0, -1, 1), (0, 768, 1, -1), (1366, 768, -1, -1)):
        s.solid([(x, y), (x + across * 120, y), (x, y + down * 120)], 'brass', 2)
    with s.g('grm_darkannabelongings_darkannaroom'):
        s.solid('M188 8H278V50H188Z', 'iron', 2)
        s.solid([(206, 29), (230, 13), (230, 22), (260, 22), (260, 36), (230, 36), (230, 45)], 'brass', 1.6)


def big_book():
    s.lay(things.open_book, 683, 350, 4.6)
    s.fit(items.kraken, 590, 340, 130)


# What is wanted, in the order of the list: where it lies, its size and turn.
PLACES = ((312, 158, .95, -58), (1096, 158, .9, -152), (868, 138, .95, 104), (1016, 452, .9, 150), (500, 592, .72, 34),
    (700, 196, .85, 24), (392, 342, .95, -100), (806, 516, .78, 0), (600, 484, .66, 96), (672, 316, .86, 112),
    (872, 306, .92, 204), (324, 506, .85, 0))
# What was thrown in last covers a part of each: the thing, on which side, its size, turn, and how far out.
OVER = ((1, things.scroll, 150, .9, 64, .9, dict(col='#b0743a', tie='#7a2f2a')), (1, things.cloth, 40, .62, 20, 1.2,
        dict(col='#6a4a30', dots=False)),
    (2, things.feather, 20, .9, 70, .7, {}), (2, things.cloth, 120, .6, 0, 1.2, dict(col='#33607a', dots=False)),
    (3, things.coins, 200, .8, 0, 1.1, {}), (3, things.scroll, -60, .8, 20, 1.3, {}),
    (4, things.cloth, -20, .66, 40, 1.2, dict(col='#8a4a78', dots=False)), (4, things.coral, 120, .8, 60, .9, {}),
    (5, things.coins, 60, .7, 0, 1, dict(n=3)), (5, things.brush, 190, .8, 62, 1, {}),
    (6, things.cloth, 40, .6, 10, 1.1, dict(col='#8c2c38', dots=False)), (6, things.card_back, 200, .7, 24, 1.25, {}),
    (7, things.flute, 100, .9, 8, .5, {}), (7, things.cloth, 0, .6, 60, 1.1, dict(col='#5a3a2c', dots=False)),
    (8, things.brush, 200, .8, 30, .9, {}), (8, things.pencil, 40, .8, -30, .9, dict(col='#8a6a2c')),
    (9, things.razor, 100, .7, 4, 1, {}), (10, things.flute, 0, .8, 60, .8, {}),
    (11, things.spike, 60, .9, 100, .6, {}), (11, things.cloth, 200, .46, 80, 1.3, dict(col='#4d7484', dots=False)),
    (12, things.cloth, 30, .56, 10, 1.15, dict(col='#8c2c38', dots=False)), (12, things.spike, 190, .8, 60, 1, {}))

with s.g('ho_darkannabelongings'):
    lining()
    clothes()
    heap()
    case()
with s.g('spr_darkannabelongings_newspaper'): s.lay(items.newspaper, 850, 450, 1.1, -16)
with s.g('spr_darkannabelongings_book'): s.lay(things.book, 480, 260, 1.1, 12, col='#33503f')
hidden = Hiding(s, 'darkannabelongings')
for i, place in enumerate(PLACES): hidden.wanted(f'subjects_{i + 1}', belongings.WANTED[i], *place)
with s.g('grd_darkannabelongings_front'):
    for i, thing, way, size, turn, far, look in OVER: hidden.across(f'subjects_{i}', way, thing, size, turn, far, **look)
with s.g('spr_darkannabelongings_newspaper_big'): s.lay(items.newspaper, 683, 350, 4.6)
with s.g('spr_darkannabelongings_book_big'): big_book()
with s.g('spr_darkannabelongings_win'): s.fit(lambda s: items.panel_piece(s, 2), 683, 384, 220)
s.save()

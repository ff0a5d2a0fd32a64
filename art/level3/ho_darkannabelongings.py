"""Dark Vozo's open suitcase, seen from above: violet silk, and on it all that was packed in a hurry."""
import belongings
import items
import things
from kit import *
from search import Floor

K = 1.42  # how much larger things lie here than they were drawn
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
    floor = Floor(s, 50, 62, 1266, 612)
    for thing, x, y, size, turn, *look in ((things.fiddle, 330, 170, 1.1, 30), (things.tricorn, 640, 130, 1, -8),
            (things.globe, 1110, 160, .95, 10), (things.spyglass, 860, 130, 1, 14), (things.lantern, 120, 180, 1, -14),
            (things.box, 420, 350, 1.05, -8), (things.pistol, 640, 300, 1, 20), (things.hourglass, 850, 310, .95, 24),
            (things.binoculars, 1040, 330, .95, -16), (things.flag, 240, 360, .95, 8), (things.sabre, 560, 490, 1.2, 6),
            (things.sextant, 780, 500, .95, -12), (things.pearls, 960, 510, 1, 10), (things.rope, 1120, 500, .9, -20),
            (things.pouch, 340, 530, 1, 12), (things.wheel, 1250, 330, 1, 0), (things.anchor, 110, 420, .9, 16),
            (things.horse, 230, 590, .9, -12), (things.padlock, 680, 610, .9, 10), (things.oil_lamp, 470, 620, .9, -6)):
        floor.lay(thing, x, y, size * K, turn, **dict(*look))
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


PLACES = ((410, 150, 1, 14), (930, 330, 1, 28), (610, 410, 1.1, -24), (1030, 440, .95, 12), (500, 500, .85, -14),
    (770, 160, 1, 10), (330, 310, 1, -28), (870, 560, .9, 0), (720, 370, .75, 16), (342, 594, 1.1, -12),
    (1040, 190, 1, 18), (740, 480, .95, 0))

with s.g('ho_darkannabelongings'):
    lining()
    clothes()
    heap()
    case()
with s.g('spr_darkannabelongings_newspaper'): s.lay(items.newspaper, 850, 450, 1.1, -16)
with s.g('spr_darkannabelongings_book'): s.lay(things.book, 480, 260, 1.1, 12, col='#33503f')
for i, (x, y, size, turn) in enumerate(PLACES):
    with s.g(f'spr_darkannabelongings_subjects_{i + 1}'): s.lay(belongings.WANTED[i], x, y, size, turn)
# What was thrown in last lies over the edges of all that is wanted.
OVER = ((things.cloth, 366, 184, .8, 20, '#33485c'), (things.feather, 436, 176, .8, 60),
    (things.scroll, 950, 372, .8, -20), (things.coral, 974, 308, .9, 30), (things.key, 640, 444, .7, -10),
    (things.cloth, 580, 466, .8, -10, '#5d2f36'), (things.pencil, 1040, 474, .8, -12), (things.snail, 994, 470, .9, 20),
    (things.spyglass, 512, 530, .8, -28), (things.card_back, 816, 146, .8, 24), (things.star, 806, 190, .5, 0),
    (things.flute, 340, 350, .9, 10), (things.coins, 292, 276, .8, 0), (things.brush, 880, 596, .8, 14),
    (things.starfish, 838, 544, .8, 10), (things.coral, 748, 398, .7, -50), (things.spike, 312, 560, .6, 40),
    (things.card, 378, 622, .8, 30), (things.razor, 1040, 232, .8, 8), (things.fruit, 1070, 166, .8, 0),
    (things.dagger, 760, 516, .8, -10), (things.lemon, 784, 470, .8, 30))

with s.g('grd_darkannabelongings_front'):
    for thing, x, y, size, turn, *colour in OVER:
        s.lay(thing, x, y, size, turn, **(dict(col=colour[0], dots=False) if colour else {}))
with s.g('spr_darkannabelongings_newspaper_big'): s.lay(items.newspaper, 683, 350, 4.6)
with s.g('spr_darkannabelongings_book_big'): big_book()
with s.g('spr_darkannabelongings_win'): s.fit(lambda s: items.panel_piece(s, 2), 683, 384, 220)
s.save()

"""The floor of the tree house, from above: whoever played here has put nothing away."""
import items
import search
import things
import toys
from hiding import Hiding
from kit import *
from search import lay

C = CHAPTER['two']
s = Sheet()
search.DECOYS += toys.TOYS

# What could pass for something wanted, and what no child was given.
WITHOUT = (things.ball, things.glass_ball, things.key, things.snail, things.starfish, things.ship_bottle, things.coral,
    things.crab, things.fish, things.pistol, things.dagger, things.knife, things.razor, things.bottle, things.spike,
    things.anchor, things.sextant, things.epaulette, things.corkscrew, things.padlock, things.lemon, things.globe,
    things.feather, things.pearls, things.tricorn, things.inkpot, toys.yoyo)


def boards():
    s.patch('M0 0H1366V768H0Z', C['wood'][1])
    for i in range(12):
        x, y = -40 - i * 97 % 300, 62 + i * 56
        while x < 1366:
            s.board((x, y), (x + 420, y), 55, C['wood'], .42 + .03 * (i % 3), True, i * 7 + x)
            x += 424


def heap():
    floor = search.Floor(s, 66, 66, 1234, 600)
    lay(floor, (things.cloth, 300, 200, 2.2, 12, dict(col='#7b5130', dots=False)),
        (things.cloth, 540, 160, 1.8, -8, dict(col='#c79a78', dots=False)),
        (things.cloth, 790, 170, 1.9, 6, dict(col='#8d322e', dots=False)),
        (things.cloth, 1040, 170, 1.9, -12, dict(col='#55534f')),
        (things.cloth, 190, 420, 2, 70, dict(col='#5d4a34', dots=False)),
        (things.cloth, 450, 380, 2, 20, dict(col='#8a3430')),
        (things.cloth, 690, 370, 1.8, -16, dict(col='#b08a3c', dots=False)),
        (things.cloth, 930, 390, 2.1, 14, dict(col='#2f5870', dots=False)),
        (things.cloth, 1180, 380, 2, 80, dict(col='#3f5a44', dots=False)),
        (things.cloth, 320, 580, 2, -6, dict(col='#55364f', dots=False)), (things.chart, 570, 570, 1.4, 8),
        (things.cloth, 810, 580, 2, 10, dict(col='#5b3a26', dots=False)),
        (things.cloth, 1070, 570, 2, -20, dict(col='#8a6a34', dots=False)),
        (things.cloth, 110, 140, 1.8, 30, dict(col='#3f5a44', dots=False)),
        (things.cloth, 110, 620, 1.8, -30, dict(col='#2f5870')))
    lay(floor, (things.book, 250, 130, 1.1, -14, dict(col='#7b5130')), (things.fiddle, 360, 262, 1.05, 24),
        (things.plate, 500, 150, 1, 0), (toys.kite, 730, 170, 1.2, 40), (toys.drum, 848, 130, 1, 12),
        (toys.xylophone, 1060, 220, 1.1, -14), (toys.block, 940, 130, 1, 10), (toys.engine, 140, 300, 1.1, -12),
        (toys.slingshot, 300, 400, 1.1, -60), (toys.top, 396, 330, 1.05, -24, dict(col='#a83a30')),
        (toys.drum, 540, 400, 1.1, -16), (toys.pinwheel, 630, 290, 1.05, 30), (toys.bucket, 980, 350, 1.15, 14),
        (things.book, 860, 440, 1.15, -10, dict(col='#34506c')), (toys.engine, 1170, 370, 1.15, 12),
        (things.book, 260, 540, 1.1, 12, dict(col='#5b3a5a')), (things.open_book, 600, 540, 1.15, -9),
        (things.book, 780, 590, 1.2, 10, dict(col='#6d4a24')), (toys.trumpet, 1050, 520, 1.15, -20),
        (toys.skittle, 720, 470, 1, 74), (toys.block, 440, 520, 1.1, -12, dict(col='#8a3430', sign=6)),
        (toys.skittle, 1230, 200, 1.1, -30, dict(col='#7a9a4a')), (things.rope, 130, 500, 1.1, 20),
        (toys.bucket, 1240, 560, 1.1, -18), (things.lantern, 1150, 100, .95, 24), (things.flag, 120, 150, 1.1, -20))
    floor.stuff(34, 24, seed=6, without=WITHOUT + tuple(floor.own))
    s.patch('M60 62H1306V672H60Z', '#120a1c', .1)


# Each lies on something of its own colour.
WANTED = (('bear', toys.bear, 318, 176, .98, -24), ('bird', toys.bird, 908, 404, .94, 16),
    ('cloud', toys.cloud, 566, 566, .96, 14), ('horse', things.horse, 800, 560, .92, -28),
    ('lolipop', toys.lollipop, 462, 392, .94, 48), ('mask', toys.mask, 322, 578, .92, -18),
    ('racket', toys.racket, 240, 420, 1, 34), ('shell', things.shell, 540, 178, .86, 160),
    ('shiep', toys.ship, 776, 214, .92, -22), ('sphere', toys.ball, 690, 386, .96, 30),
    ('zebra', toys.zebra, 1030, 176, .94, 22), ('tombchestkey', items.tomb_key, 1086, 546, .84, 152))


# What lies over a part of each, in its own colour: name, side, thing, size, turn, how far out.
ACROSS = (('bear', 100, things.book, 1, 24, 1.2, dict(col='#7b5130')), ('bird', 160, things.book, .9, -20, 1.15,
        dict(col='#34506c')), ('cloud', 30, things.letter, .9, 24, 1.15, dict(seal=None)),
    ('horse', 190, things.glove, .9, 60, 1.05), ('lolipop', 150, things.flag, .9, 30, 1.2, dict(col='#8d322e')),
    ('mask', 170, things.card_back, 1, 74, 1.1), ('racket', -50, things.horn, 1, 120, 1.25),
    ('shell', -20, things.biscuit, 1.2, 0, 1.15), ('shiep', -30, toys.block, 1, 30, 1.1, dict(col='#a83a30', sign=2)),
    ('sphere', 150, things.twine, 1.2, 0, 1.05), ('zebra', 60, things.plate, .9, 0, 1.2),
    ('tombchestkey', 10, things.rope, .9, 30, 1.6))


def over(lying):
    """What lies across the edges of the wanted things."""
    for name, side, thing, size, turn, far, *look in ACROSS: lying.across(name, side, thing, size, turn, far,
        **dict(*look))
    lay(s, (things.pencil, 352, 214, .66, 60), (things.brush, 950, 428, .66, 24), (things.pencil, 604, 596, .62, -34,
        dict(col='#3a5a4c')), (things.twine, 846, 596, .5, 0), (things.candle, 440, 424, .6, 100),
        (things.brush, 364, 604, .62, -30), (things.flute, 262, 374, .62, -20), (things.tassel, 566, 206, .5, -50),
        (things.pencil, 730, 248, .62, 16), (things.tassel, 724, 416, .52, 40), (things.flute, 1066, 146, .6, 40),
        (things.pencil, 1118, 520, .62, 70, dict(col='#b98a3c')), (things.coins, 286, 140, .5, 0),
        (toys.skittle, 652, 424, .5, 62, dict(col='#c8973c')), (things.card_back, 366, 588, .5, 24),
        (things.biscuit, 508, 160, .42, 0), (things.pawn, 806, 236, .5, 70), (things.twine, 516, 584, .42, 0),
        (things.pencil, 440, 372, .56, 100, dict(col='#a8452c')), (things.tassel, 492, 372, .5, 120),
        (things.brush, 606, 542, .52, 150), (things.pencil, 290, 556, .5, 30, dict(col='#6a4890')),
        (things.candle, 768, 528, .42, 60), (toys.slingshot, 998, 200, .42, 210), (things.brush, 662, 358, .5, 40),
        (things.flute, 556, 146, .46, 20))


def rim():
    """The foot of the walls, and the light of the moon."""
    for a, b, w in (((-10, 28), (1376, 28), 60), ((-10, 722), (1376, 722), 100), ((30, 50), (30, 680), 62),
            ((1336, 50), (1336, 680), 62)): s.board(a, b, w, C['wood'], .44, True, int(w))
    fog, none, dark = (0, '#f0f4d8', .16), (.42, '#1a0c10', 0), (1, '#07040a', .5)
    s.patch('M0 0H1366V768H0Z', s.grad('radial', 'cx="46%" cy="36%" r="80%"', (fog, none, dark)))


with s.g('ho_intreehouse'):
    boards()
    heap()
lying = Hiding(s, 'intreehouse')
for wanted in WANTED: lying.wanted(*wanted)
with s.g('grd_intreehouse_over'):
    over(lying)
    rim()
with s.g('grm_intreehouse_mcgraymansion_lvl2'):
    s.solid('M184 6H286V52H184Z', '#8a4a2c', 2)
    s.solid([(206, 29), (230, 12), (230, 22), (264, 22), (264, 36), (230, 36), (230, 46)], 'brass', 1.6)
with s.g('spr_intreehouse_win'): s.lay(items.tomb_key, 683, 360, 2.6, -20, high=0)
s.save()

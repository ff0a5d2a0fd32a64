"""The ancient records: a table full of what the order kept, and in its middle a chest that wants four triangles."""
import items
import records as own
import things
from hiding import Hiding
from kit import *
from search import Floor, lay, way_back

X, Y = own.CHEST
s = Sheet()
hides = Hiding(s, 'ancientrecordsext')

# What could pass for something wanted.
WITHOUT = (things.scroll, things.letter, things.card, things.card_back, things.compass, things.watch, things.pawn,
    things.gem, things.ship_bottle, things.spyglass, things.flag, things.epaulette, things.star, things.starfish,
    things.crab, things.fish, things.pistol, things.flute, things.button, things.candle)
# Each beside something of its own colour.
LIES = dict(cat=(own.cat, 316, 206, 1, -8), elephant=(own.elephant, 476, 156, .96, 6),
    moon=(own.moon, 622, 158, .84, 16),
    letter=(things.letter, 800, 152, .86, -12), ring=(things.ring, 944, 186, 1.2, 10),
    compass=(things.compass, 1070, 250, .86, 0), crest=(things.crest, 1060, 424, 1, 10),
    flower=(own.flower, 330, 394, .9, 0), pawn=(things.pawn, 446, 318, 1, -24),
    swen=(own.swan, 390, 556, .96, 0), tube=(own.tube, 634, 574, .96, -8), shiep=(own.ship, 902, 560, .96, 5))


def table():
    s.patch('M0 0H1366V768H0Z', '#38251a')
    wood = CHAPTER['extra']['wood']
    for i in range(9): s.board((-20, 42 + i * 88), (1390, 38 + i * 88), 90, wood, .36 - .03 * (i % 2), seed=i)


def heap():
    floor = Floor(s, 130, 66, 1110, 600)
    floor.close(X - 176, Y - 140, X + 176, Y + 146)
    lay(floor, (things.chart, 250, 180, 1.2, -12), (things.cloth, 470, 150, 1.7, 10, dict(col='#4c1a35', dots=False)),
        (things.cloth, 260, 440, 1.9, 40, dict(col='#175433', dots=False)), (things.chart, 470, 570, 1.2, 9),
        (things.cloth, 740, 130, 1.8, 2, dict(col='#4a300e', dots=False)),
        (things.cloth, 990, 170, 1.8, -14, dict(col='#2b564b', dots=False)), (things.chart, 1150, 250, 1.2, 76),
        (things.cloth, 1100, 470, 2, -30, dict(col='#4c1a35', dots=False)),
        (things.cloth, 720, 600, 1.8, 4, dict(col='#2b564b', dots=False)), (things.chart, 960, 580, 1.15, -9))
    lay(floor, (things.book, 300, 130, 1.1, -14, dict(col='#8a4a2c')),
        (things.book, 300, 330, 1.2, 10, dict(col='#4a74b0')), (things.open_book, 470, 230, 1, -6),
        (things.plate, 640, 130, .9, 0), (things.open_book, 800, 110, .9, 8),
        (things.coins, 960, 250, 1, 0), (things.sextant, 1090, 150, .95, 14), (things.globe, 1180, 340, 1, 6),
        (things.book, 950, 380, 1, 80, dict(col='#175433')), (things.pearls, 400, 450, 1, 0),
        (things.book, 300, 520, 1.15, 18, dict(col='#4b7f6c')),
        (things.cloth, 400, 580, .9, -8, dict(col='#e4e8dc', dots=False)), (things.hourglass, 520, 560, .95, 70),
        (things.book, 700, 620, 1.1, -4, dict(col='#845a18')),
        (things.casket, 1090, 570, .9, 0), (things.fiddle, 840, 600, 1, 14), (things.lantern, 196, 380, .95, -14),
        (things.binoculars, 190, 200, .95, 30))
    floor.stuff(34, 24, seed=5, without=WITHOUT + tuple(floor.own))


def over():
    """What lies across the edges of the wanted things."""
    lay(s, (things.book, 284, 274, .74, 62, dict(col='#8a4a2c')), (things.feather, 348, 252, .6, 20),
        (things.feather, 498, 184, .74, 62), (things.key, 450, 196, .7, -8, dict(m='brass')),
        (things.plate, 662, 200, .56, 0), (things.pencil, 628, 184, .66, 12), (things.pouch, 842, 188, .6, -24),
        (things.brush, 802, 176, .66, -34), (things.wheel, 1126, 286, .56, 10), (things.tassel, 1066, 276, .6, 70),
        (things.cloth, 1108, 470, .5, 60, dict(col='#7a2a2c')), (things.feather, 1040, 452, .64, -30,
            dict(col='#8a5a3c')),
        (things.pearls, 334, 432, .5, 0), (things.book, 388, 392, .6, 84, dict(col='#4a74b0')), (things.key, 430, 346,
            .5, 10),
        (things.twine, 476, 350, .5, 0),
        (things.cloth, 430, 612, .6, -16, dict(col='#e4e8dc', dots=False)), (things.pencil, 372, 606, .66, -8,
            dict(col='#3a5a4c')),
        (things.brush, 668, 588, .66, 60), (things.pouch, 590, 612, .56, 20), (things.nail, 944, 204, .8, 20),
        (things.tricorn, 880, 618, .66, 14), (things.knife, 930, 592, .7, 6), (things.book, 268, 420, .5, 70,
            dict(col='#34506c')))
    for name, side, thing, size, turn, far, look in (
            ('swen', 180, things.cloth, .6, 70, 1, dict(col='#e4e8dc', dots=False)),
            ('flower', 200, things.book, .46, 20, 1.4, dict(col='#4a74b0')), ('pawn', 60, things.rope, .42, 0, 1.2, {}),
            ('ring', 250, things.coins, .5, 0, .9, {}), ('cat', 200, things.cloth, .46, 0, 1.3,
                dict(col='#8a4a2c', dots=False)), ('crest', 250, things.cloth, .44, 20, 1.3,
                dict(col='#9a3a34', dots=False)), ('compass', 60, things.coins, .5, 0, 1, {}),
            ('elephant', 200, things.cloth, .46, 0, 1.3, dict(col='#d8ccb0', dots=False))):
        hides.across(name, side, thing, size, turn, far, **look)


def light():
    warm, none, dark = (0, '#fff3c4', .16), (.55, '#04110d', 0), (1, '#04110d', .6)
    s.patch('M0 0H1366V768H0Z', s.grad('radial', 'cx="48%" cy="40%" r="76%"', (warm, none, dark)))


def triangles():
    for k in range(1, 5):
        x, y = own.place(k)
        with s.g(f'spr_ancientrecordsext_gap_{k}'): own.gap(s, k, x, y)
    for k in range(1, 5):
        x, y = own.place(k)
        with s.g('anm_ancientrecordsext_use_amulet' + (str(k) if k > 1 else '')):
            for glow in (.9, .4, 0):
                with s.still():
                    own.triangle(s, k, x, y)
                    if glow: s.glow(x, y, 80, 70, own.COLOURS[k - 1], glow)


def place():
    with s.g('ho_ancientrecordsext'):
        table()
        heap()
        light()
    for name, (thing, x, y, size, turn) in LIES.items():
        hides.wanted(name, thing, x, y, size, turn)
    with s.g('spr_ancientrecordsext_over'): over()
    with s.g('spr_ancientrecordsext_chest'): own.chest(s)
    triangles()
    with s.g('anm_ancientrecordsext_open_box'):
        for part in (.3, .7, 1):
            with s.still(): own.open_chest(s, part)
    with s.g('spr_ancientrecordsext_antihypnosisparchmentext'): s.lay(items.hypnosis_parchment, X, Y + 20, 1.4)
    with s.g('spr_ancientrecordsext_win'):
        s.glow(X, Y, 130, 110, '#fff3c4', .6)
        s.lay(items.hypnosis_parchment, X, Y, 1.6)
    with s.g('grm_ancientrecordsext_oldarchivesext'): way_back(s, '#6a4a30')
    s.save()


place()

"""The star map: a book on a round table of stars. Four wanted figures are on the table, four on each pair of pages, and
all around them hang others."""
import items
import starmap as own
from kit import *
from search import way_back

s = Sheet(seed=4)
X, Y = 683, 366  # the middle of the table and of the book
WIDE, HIGH = 296, 172  # half of the book
WOOD, PAGES = CHAPTER['extra']['wood'], (('#2b564b', '#183530'), ('#34406a', '#1c2444'))
# Around the book, and on its two pages.
AROUND = ((260, 366), (318, 258), (318, 474), (450, 144), (562, 116), (683, 108), (804, 116), (916, 144), (1106, 366),
    (1048, 258), (1048, 474), (450, 592), (562, 616), (683, 624), (804, 616), (916, 592))
OPENED = tuple((X + side * 146 + x, Y + y) for side in (-1, 1)
    for x, y in ((-92, -104), (2, -112), (92, -100), (-48, -4), (46, 2), (-90, 102), (4, 108), (92, 98)))
# Where a wanted figure hangs, which way it is turned, and whether it is mirrored.
TABLE = ((2, 24, 1), (6, -28, 1), (14, 22, -1), (9, 160, 1))
FIRST = ((5, -24, -1), (12, 30, 1), (1, 18, 1), (8, 40, 1))
SECOND = ((11, 24, 1), (6, -32, 1), (13, 60, -1), (3, -14, -1))
LIT = 10, 9  # so many others are in each sky


def free(places, taken): return [at for i, at in enumerate(places) if i not in [one[0] for one in taken]]


def table():
    for i in range(9): s.board((-20, 42 + i * 88), (1390, 38 + i * 88), 90, WOOD, .3 - .03 * (i % 2), seed=i)
    s.shadow(X + 10, Y + 24, 560, 372, .8)
    s.oval(X, Y, 500, 326, s.slant('#fbe8ac', '#bb8a2c', '#4a300e'), INK, 4)
    s.oval(X, Y, 476, 304, s.round('#1f5153', '#0f2f33'), INK, 3)
    for r in (.62, .8, .96): s.oval(X, Y, 476 * r, 304 * r, 'none', own.GOLD_LINE, 1.4, .3)
    for i in range(12):
        a = i * math.pi / 6 + .2
        s.p([(X, Y), (X + 470 * math.cos(a), Y + 300 * math.sin(a))], 'none', own.GOLD_LINE, 1.2, .22)
    for _ in range(260):
        a, r = s.rnd.uniform(0, math.tau), s.rnd.uniform(.3, .96) ** .7
        s.oval(X + 470 * r * math.cos(a), Y + 300 * r * math.sin(a), s.rnd.choice((1, 1.5, 2, 3)), None, own.STAR,
            op=.6)


def book(second=False):
    s.shadow(X + 8, Y + 14, 330, 206, .8)
    s.p(f'M{X - WIDE - 14} {Y - HIGH - 2}H{X + WIDE + 14}V{Y + HIGH + 8}H{X - WIDE - 14}Z', '#4c1a35', INK, 4)
    for a in (-1, 1):
        s.p(f'M{X} {Y - HIGH + 12}Q{X + a * 130} {Y - HIGH - 14} {X + a * WIDE} {Y - HIGH + 6}V{Y + HIGH - 4}Q'
            f'{X + a * 130} {Y + HIGH - 22} {X} {Y + HIGH}Z', s.down(*PAGES[second]), '#e9e5c2', 5)
    rnd = random.Random(second + 3)
    for _ in range(150):
        s.oval(X + rnd.uniform(-WIDE + 12, WIDE - 12), Y + rnd.uniform(-HIGH + 22, HIGH - 24),
            rnd.choice((1, 1.5, 2.6)), None, own.STAR, op=.6)
    s.p([(X, Y - HIGH + 12), (X, Y + HIGH)], 'none', '#04110d', 6, .7)


def turning(part):
    """A page on its way from the right to the left. Under it lies the next sky."""
    book(True)
    x = X + (WIDE - 4) * math.cos(math.pi * part)
    s.p([(X, Y - HIGH + 12), (x, Y - HIGH - 26), (x, Y + HIGH - 40), (X, Y + HIGH)], s.across('#7db5a6', '#2b564b'),
        '#e9e5c2', 5)


def hang(name, at, turn=0, side=1, lit=False, page=None):
    """On the table, or on one of the skies of the book."""
    ground = own.NIGHT if page is None else mix(*PAGES[page], (at[1] - Y + HIGH) / 2 / HIGH)
    with s.g(at=at, turn=turn, scale=(.86 * side, .86)): own.in_sky(s, name, lit, ground)


def wanted():
    places = [(AROUND, None)] * 4 + [(OPENED, 0)] * 4 + [(OPENED, 1)] * 4
    for k, (name, (at, turn, side), (where, page)) in enumerate(zip(own.FIGURES, TABLE + FIRST + SECOND, places), 1):
        for end in ('', '_f'):
            with s.g(f'spr_constellationsext_part{k}{end}'): hang(name, where[at], turn, side, end == '_f', page)


def others():
    """Those of the table belong to it. Those of the book light up, and go with their page."""
    rnd = random.Random(8)
    names = iter(own.OTHERS * 3)
    look = lambda: dict(turn=rnd.uniform(-40, 40), side=rnd.choice((-1, 1)))
    with s.g('ho_constellationsext'):
        table()
        for at in free(AROUND, TABLE): hang(next(names), at, **look())
    for first, taken, page in ((13, FIRST, 0), (23, SECOND, 1)):
        for k, at in zip(range(first, first + LIT[page]), free(OPENED, taken)):
            name, way = next(names), look()
            for end in ('', '_f'):
                with s.g(f'spr_constellationsext_part{k}{end}'): hang(name, at, lit=end == '_f', page=page, **way)


def door(part):
    """In the table, where the book was: its two wings open to both sides."""
    s.oval(X, Y, 500, 326, s.slant('#fbe8ac', '#bb8a2c', '#4a300e'), INK, 4)  # over all that hung at its edge
    s.oval(X, Y, 475, 303, s.round('#1f5153', '#0f2f33'), own.GOLD_LINE, 4)
    s.p(f'M{X - 150} {Y - 150}H{X + 150}V{Y + 150}H{X - 150}Z', s.down('#04110d', '#183530'), own.GOLD_LINE, 7)
    for a in (-1, 1):
        x = X + a * 150
        s.p([(x, Y - 150), (x - a * 150 * (1 - part), Y - 150 - 24 * part), (x - a * 150 * (1 - part),
            Y + 150 + 24 * part), (x, Y + 150)] if part < 1 else [(x, Y - 150), (x + a * 70, Y - 172),
            (x + a * 70, Y + 172), (x, Y + 150)], s.across('#bc9564', '#5e412b'), INK, 4)


def place():
    others()
    for name, second in (('first', False), ('second', True)):
        with s.g('spr_constellationsext_book_' + name): book(second)
    with s.g('anm_constellationsext_next_page'):
        for part in in_steps(.04, .96, steps=10):
            with s.still(): turning(part)
        with s.still(): book(True)
    wanted()
    with s.g('anm_constellationsext_door_open'):
        for part in in_steps(0, 1):
            with s.still(): door(part)
    for name, size in (('amulet', 1.3), ('win', 1.7)):
        with s.g('spr_constellationsext_' + name):
            s.glow(X, Y, 100, 100, own.STAR, .5)
            s.lay(items.bare_planet, X, Y, size)
    with s.g('grm_constellationsext_mtcastletowerext'): way_back(s, '#6a4a30')
    s.save()


place()

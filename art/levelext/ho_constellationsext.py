"""The star map: a book on a round table of stars. Four figures are on the table, four on each pair of pages."""
import items
import starmap as own
from kit import *

s = Sheet(seed=4)
X, Y = 683, 366  # the middle of the table and of the book
TABLE = ((340, 252), (1026, 252), (1026, 480), (340, 480))
FIRST = ((512, 280), (612, 430), (760, 288), (858, 440))
SECOND = ((516, 436), (606, 288), (762, 440), (856, 286))
WOOD, PAGE = CHAPTER['extra']['wood'], ('#2b564b', '#183530')


def table():
    for i in range(9): s.board((-20, 42 + i * 88), (1390, 38 + i * 88), 90, WOOD, .3 - .03 * (i % 2), seed=i)
    s.shadow(X + 10, Y + 24, 560, 372, .8)
    s.oval(X, Y, 500, 326, s.slant('#fbe8ac', '#bb8a2c', '#4a300e'), INK, 4)
    s.oval(X, Y, 476, 304, s.round('#1f5153', '#0f2f33'), INK, 3)
    for r in (.72, .95): s.oval(X, Y, 476 * r, 304 * r, 'none', own.GOLD_LINE, 1.6, .5)
    for _ in range(130):
        a, r = s.rnd.uniform(0, math.tau), s.rnd.uniform(.3, .94)
        s.oval(X + 476 * r * math.cos(a), Y + 304 * r * math.sin(a), s.rnd.choice((1, 1.5, 2)), None, own.STAR, op=.5)


def book(second=False):
    s.shadow(X + 8, Y + 14, 290, 206, .8)
    s.p(f'M{X - 256} {Y - 170}H{X + 256}V{Y + 176}H{X - 256}Z', '#4c1a35', INK, 4)
    for a in (-1, 1):
        s.p(f'M{X} {Y - 156}Q{X + a * 110} {Y - 182} {X + a * 244} {Y - 160}V{Y + 162}Q{X + a * 110} {Y + 142} {X} '
            f'{Y + 166}Z', s.down(*(PAGE if not second else ('#34406a', '#1c2444'))), '#e9e5c2', 5)
    s.p([(X, Y - 156), (X, Y + 166)], 'none', '#04110d', 6, .7)


def turning(part):
    """A page on its way from the right to the left."""
    book(True)
    x = X + 240 * math.cos(math.pi * part)
    s.p([(X, Y - 156), (x, Y - 196), (x, Y + 126), (X, Y + 166)], s.across('#7db5a6', '#2b564b'), '#e9e5c2', 5)


def figures():
    for k, (name, (x, y)) in enumerate(zip(own.FIGURES, TABLE + FIRST + SECOND), 1):
        for end in ('', '_f'):
            with s.g(f'spr_constellationsext_part{k}{end}'), s.g(at=(x, y), scale=.98): own.figure(s, name, end == '_f')


def single_stars():
    """They only light up."""
    for k in range(13, 32):
        side, apart = (1, k - 17.5) if k < 23 else (-1, k - 27)
        x, y = X + apart * 54, Y + side * 262 * math.sqrt(1 - (apart * 54 / 410) ** 2)
        for end in ('', '_f'):
            with s.g(f'spr_constellationsext_part{k}{end}'), s.g(at=(x, y)): own.star(s, 15, end == '_f')


def door(part):
    """In the table, where the book was: its two wings open to both sides."""
    s.oval(X, Y, 372, 258, s.round('#1f5153', '#0f2f33'), own.GOLD_LINE, 4)
    s.p(f'M{X - 150} {Y - 150}H{X + 150}V{Y + 150}H{X - 150}Z', s.down('#04110d', '#183530'), own.GOLD_LINE, 7)
    for a in (-1, 1):
        x = X + a * 150
        s.p([(x, Y - 150), (x - a * 150 * (1 - part), Y - 150 - 24 * part), (x - a * 150 * (1 - part),
            Y + 150 + 24 * part), (x, Y + 150)] if part < 1 else [(x, Y - 150), (x + a * 70, Y - 172),
            (x + a * 70, Y + 172), (x, Y + 150)], s.across('#bc9564', '#5e412b'), INK, 4)


def place():
    with s.g('ho_constellationsext'): table()
    for name, second in (('first', False), ('second', True)):
        with s.g('spr_constellationsext_book_' + name): book(second)
    with s.g('anm_constellationsext_next_page'):
        for part in (.1, .5, .85):
            with s.still(): turning(part)
        with s.still(): book(True)
    single_stars()
    figures()
    with s.g('anm_constellationsext_door_open'):
        for part in (0, .5, 1):
            with s.still(): door(part)
    for name, size in (('amulet', 1.3), ('win', 1.7)):
        with s.g('spr_constellationsext_' + name):
            s.glow(X, Y, 100, 100, own.STAR, .5)
            s.lay(items.bare_planet, X, Y, size)
    with s.g('grm_constellationsext_mtcastletowerext'):  # the way back
        s.solid('M190 626V548Q222 496 254 548V626Z', '#7a7b5f', 2.4)
        s.solid('M200 626V552Q222 514 244 552V626Z', '#5e412b', 2)
        s.disc(235, 588, 4, 'gold')
    s.save()


place()

"""The keepsakes: fourteen places on a board, a card for each that was found, and the same cards large."""
import importlib
import sys
from pathlib import Path

ART = Path(__file__).parent.parent
sys.path += [str(ART / f'level{n}') for n in (1, 2, 3)]

import things
import ui
from kit import *


def of(module, name): return getattr(importlib.import_module(module), name)


def comb(s):
    s.solid('M-46 -26Q0 -50 46 -26L40 2H-40Z', '#e8d4aa')
    for i in range(9): s.solid(f'M{-40 + i * 9} 0h6l-1 34h-4Z', '#e8d4aa', 1)
    s.mark('M-30 -22Q0 -36 30 -22', '#8f7650', 3)


def amber(s):
    s.solid(smooth([(-40, 9), (-28, -28), (6, -42), (36, -18), (39, 15), (9, 35), (-24, 30)], True), '#f0932a')
    s.patch(smooth([(-22, -12), (-6, -29), (12, -29), (0, -18)], True), '#fff6d6', .8)
    s.dot(7, 4, 11, '#4a1c10', ry=8)
    s.mark('M0 -3l-8 -8M14 -3l8 -8M-2 10l-9 6M16 9l9 6', '#4a1c10', 3, .9)


def eye(s):
    s.disc(0, 0, 42, '#f0ece8')
    s.disc(3, 0, 22, '#b06a2c')
    s.dot(3, 0, 10, '#0a0608')
    s.dot(-8, -12, 7, '#ffffff')


def quill(s): things.feather(s, col='#20222c')


KEEPSAKES = (things.compass, things.rune, comb, of('tower', 'wax_seal'), amber, of('familytomb', 'thimble'),
    of('cabin', 'sundial'), of('sanctuary', 'tin_soldier'), eye, of('throneroom', 'music_key'), things.ship_bottle,
    of('archives', 'dice'), quill, of('corridor', 'worn_coin'))
LIGHT = '#fff0c8', '#e6cc94', '#a8834e'
s = Sheet()


def card(w, h, thing, size, x=0, y=0):
    """Paper in brass corners, and what it is about on a round of blue."""
    s.p(ui.plaque(w, h, 10, x, y + 3), '#04040a', op=.5)
    s.p(ui.plaque(w, h, 10, x, y), s.slant(*LIGHT), INK, 3)
    s.p(ui.plaque(w - 14, h - 14, 7, x, y), 'none', '#8a6230', 1.6)
    for a in (-1, 1):
        for b in (-1, 1): ui.corner(s, x + a * w / 2, y + b * h / 2, -a, -b, 26 if w < 200 else 54, 8, w > 200)
    ry = y if w < 200 else y - 128
    r = size * .68
    s.glow(x, ry, r * 1.25, r * 1.25, '#5a3a1c', .4)
    s.p(ui.disc(r, 32, x, ry), INK)
    ui.bevel(s, ui.disc(r - 1, 32, x, ry), ui.disc(r * .93, 32, x, ry))
    s.p(ui.disc(r * .93, 32, x, ry), s.round('#3d7f93', '#1d4158', '#0d1c30'), INK, 1.4)
    s.fit(thing, x, ry, size)


def place(i): return 293 + 130 * (i % 7), 284 + 200 * (i // 7)


with s.g('rm_collectibles'):
    s.p('M0 0H1366V768H0Z', s.round('#4a2f24', '#281814', '#0e0809'))
    for y in range(-30, 800, 88):
        s.board((-20, y + 44), (1400, y + 44), 86, ['#140c0c', '#20130f', '#33211a', '#4a3024', '#6b4834', '#94694c'], .4,
            seed=y)
    s.p('M0 0H1366V768H0Z', s.round((0, '#000000', 0), (.6, '#000000', .1), (1, '#000000', .7)))
    # A tray of green cloth, with a hollow for each card.
    s.p(ui.plaque(980, 470, 24, 683, 390), '#04040a', op=.5)
    s.p(ui.plaque(968, 458, 22, 683, 384), INK)
    ui.bevel(s, ui.plaque(964, 454, 21, 683, 384), ui.plaque(940, 430, 14, 683, 384))
    s.p(ui.plaque(940, 430, 14, 683, 384), s.slant('#2c5f50', '#1a3f38', '#0d2422'), INK, 2.4)
    for x in (-1, 1):
        for y in (-1, 1): ui.corner(s, 683 + x * 482, 384 + y * 227, -x, -y, 74, 22)
    for i in range(14):
        x, y = place(i)
        s.p(ui.plaque(116, 162, 11, x, y), s.down('#071512', '#15332c'), '#0a1a16', 3)
        s.p(ui.plaque(116, 162, 11, x, y + 1.6), 'none', '#5c9a80', 1, .5)
for i, thing in enumerate(KEEPSAKES):
    x, y = place(i)
    with s.g(f'spr_collectibles_item_{i + 1}_1'): card(108, 154, thing, 62, x, y)
for i, thing in enumerate(KEEPSAKES):
    with s.g(f'spr_collectibles_item_{i + 1}_1_big'): card(420, 560, thing, 176, 683, 384)
s.save()

"""The card index: three drawers, each with the metal of its key."""
import archives as own
import items
import past
from places import *

s = own.near(11, past.YOUNG)
DRAWERS = dict(zip(own.METALS, (240, 380, 520)))
MIDDLE = 296
KEYS = dict(gold=items.golden_key, silver=items.silver_key, bronze=items.bronze_key)


def scrolls():
    """In two rows above the drawers."""
    for row in range(2):
        for i in range(5):
            x, y = 188 + i * 96, 30 + row * 88
            s.p(rect(x - 42, y, x + 42, y + 78), s.down(s.m['dark'], s.t('wood', .18)), s.t('wood', .02), 2.4)
            for u, v in ((-16, 62), (16, 62), (0, 35)):
                s.oval(x + u, y + v, 15, None, s.slant(s.t('paper', 1), s.t('paper', .68)), s.t('paper', .05), 2)
                s.p(f'M{x + u + 7} {y + v}q-2 -8 -9 -5q-4 7 4 9', 'none', s.t('paper', .2), 2)


def cabinet():
    """It stands on the floor, and banners hang beside it."""
    s.shell('stone', 'chequer', 'plain', wall_lit=.4, wall_tall=58, floor_size=110)
    for x in (40, 720): banner(s, x, -60, 96, 250, 'cloth', 3)
    s.shadow(400, 440, 330, 30)
    s.p(rect(140, 10, 654, 436), s.m['dark'], op=.5)
    own.stripped(s, rect(126, -20, 634, 440), 'wood', .52, 3)
    scrolls()
    s.p(rect(158, 208, 602, 384), s.t('wood', .2), s.t('wood', .02), 3)
    own.stripped(s, rect(110, 400, 650, 440), 'wood', .66, 3)


def place():
    with s.g('zz_scrollcardindexext'):
        cabinet()
        own.side_light(s)
    with s.g('spr_scrollcardindexext_archivistssealext'): s.lay(items.archivist_seal, 176, 436, .84, -8)
    for metal, x in DRAWERS.items():
        with s.g(f'anm_scrollcardindexext_{metal}_hh'):
            for op in (0, .9, 0):
                with s.still():
                    with s.g(at=(x, MIDDLE)): own.drawer(s, metal)
                    if op: s.glow(x, MIDDLE - 8, 60, 60, s.m['lamp'][4], op)
        with s.g(f'anm_scrollcardindexext_{metal}_open'):
            with s.still():
                with s.g(at=(x, MIDDLE)): own.drawer(s, metal)
                s.lay(KEYS[metal], x, MIDDLE + 34, .9)
            for part in (.3, 1):
                with s.still(), s.g(at=(x, MIDDLE)): own.open_drawer(s, metal, part)
    s.save()


place()

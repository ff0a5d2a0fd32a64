"""The card index: three drawers, each with the metal of its key."""
import archives as own
import items
import past
from places import *

s = own.near(11, past.YOUNG)
DRAWERS = dict(zip(own.METALS, (268, 380, 492)))
MIDDLE = 250
KEYS = dict(gold=items.golden_key, silver=items.silver_key, bronze=items.bronze_key)


def scrolls():
    """In two rows above the drawers."""
    for i in range(7):
        x = 176 + i * 68
        s.p(rect(x - 30, 42, x + 30, 144), s.down(s.m['dark'], s.t('wood', .18)), s.t('wood', .02), 2.4)
        for u, v in ((-14, 128), (14, 128), (0, 104), (-14, 80))[:3 + i % 2]:
            s.oval(x + u, v, 13, None, s.slant(s.t('paper', 1), s.t('paper', .68)), s.t('paper', .05), 2)
            s.p(f'M{x + u + 6} {v}q-2 -7 -8 -4q-4 6 4 8', 'none', s.t('paper', .2), 2)


def cabinet():
    own.between_shelves(s)
    s.p(rect(140, 20, 654, 540), s.m['dark'], op=.5)
    own.stripped(s, rect(126, 20, 634, 540), 'wood', .52, 3)
    own.stripped(s, rect(110, 6, 650, 32), 'gold', .5, 2.6)
    scrolls()
    s.p(rect(204, 164, 556, 336), s.t('wood', .2), s.t('wood', .02), 3)
    for x in (164, 596): panel(s, x - 28, 166, 56, 168, 'wood', .5, 6)
    own.stripped(s, [(96, 396), (664, 396), (700, 440), (60, 440)], 'wood', .74, 3)
    own.stripped(s, rect(60, 440, 700, 466), 'wood', .5, 3)
    panel(s, 150, 480, 460, 60, 'wood', .44, 6)


def place():
    with s.g('zz_scrollcardindexext'):
        cabinet()
        own.side_light(s)
    with s.g('spr_scrollcardindexext_archivistssealext'): s.lay(items.archivist_seal, 130, 398, .84, -8)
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

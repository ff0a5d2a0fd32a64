"""The card index: three drawers, each with the metal of its key."""
import archives as own
import items
import past
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 420), (300, 130), 900, seed=11, w=760, h=520)
DRAWERS = dict(zip(own.METALS, (240, 380, 520)))
MIDDLE = 296
KEYS = dict(gold=items.golden_key, silver=items.silver_key, bronze=items.bronze_key)


@contextlib.contextmanager
def cabinet_here():
    """We stand at its left."""
    with s.turned(380, 0, 13), s.g(at=(-380, 0)): yield


@contextlib.contextmanager
def at(x, y):
    with cabinet_here(), s.g(at=(x, y)): yield


def scrolls():
    """In two rows above the drawers."""
    for row in range(2):
        for i in range(5):
            x, y = 188 + i * 96, 30 + row * 88
            s.p(rect(x - 42, y, x + 42, y + 78), s.down(s.m['dark'], s.t('wood', .18)), s.t('wood', .02), 2.4)
            for u, v in ((-16, 62), (16, 62), (0, 35)):
                s.oval(x + u, y + v, 15, None, s.slant(s.t('paper', 1), s.t('paper', .68)), s.t('paper', .05), 2)
                s.p(f'M{x + u + 7} {y + v}q-2 -8 -9 -5q-4 7 4 9', 'none', s.t('paper', .2), 2)


def hall():
    """The shelves run into the dark. A lamp stands on the floor: somebody has looked for something all night."""
    s.shell('stone', 'chequer', 'plain', wall_lit=.34, wall_tall=58, floor_size=96)
    s.p(rect(0, 0, 760, 520), past.NIGHT, op=.46)
    for x, k in ((-40, 1), (660, .9)):
        s.p(rect(x - 6, -10, x + 150, 430), '#140c1c', '#0a0614', 4)
        for y in (96, 200, 304, 408):
            with s.g(at=(x, y), scale=1.9 * k): books(s, 0, 74, 0, 46)
            s.p(rect(x - 6, y, x + 150, y + 13), '#5c4038', '#0a0614', 3)
        s.p(rect(x - 10, -10, x + 154, 430), past.NIGHT, op=.5)


def cabinet():
    with s.turned(380, 0, 13):
        s.box(-254, -60, 254, 412, -130, 0, 'wood', .46, 3)
        s.box(-274, 402, 274, 444, -140, 18, 'wood', .56, 3)
    with cabinet_here():
        scrolls()
        s.p(rect(158, 208, 602, 384), s.t('wood', .2), s.t('wood', .02), 3)


def what_he_read():
    """And let fall, beside his lantern."""
    x, y = 628, 500
    past.lantern(s, x, y, 1.08)
    for u, v, turn in ((-110, 2, 10), (-150, -10, -20)):
        with s.g(at=(x + u, y + v), turn=turn, scale=(1, .5)):
            s.p(rect(-44, -15, 44, 15), s.down('#f0dcb0', '#9a7c60'), INK, 2.6)
            s.oval(44, 0, 8, 15, '#c8a880', INK, 2.4)


def place():
    with s.g('zz_scrollcardindexext'):
        hall()
        cabinet()
        past.dusk(s, 430, 290)
        what_he_read()
    with s.g('spr_scrollcardindexext_archivistssealext'): s.lay(items.archivist_seal, 176, 436, .84, -8)
    for metal, x in DRAWERS.items():
        with s.g(f'anm_scrollcardindexext_{metal}_hh'):
            for op in (0, .9, 0):
                with s.still():
                    with at(x, MIDDLE): own.drawer(s, metal)
                    if op: s.glow(x, MIDDLE - 8, 60, 60, s.m['lamp'][4], op)
        with s.g(f'anm_scrollcardindexext_{metal}_open'):
            with s.still():
                with at(x, MIDDLE): own.drawer(s, metal)
                with at(x, MIDDLE): s.lay(KEYS[metal], 0, 34, .9)
            for part in in_steps(0, 1):
                with s.still(), at(x, MIDDLE): own.open_drawer(s, metal, part)
    s.save()


place()

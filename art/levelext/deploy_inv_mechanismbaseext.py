"""The board of gears. Each pair has a colour, and a mark of its own for who cannot tell them apart: one that stays
itself however the gear turns."""
import items
from views import *

NAME = 'deploy_inv_mechanismbaseext'
W, H = 664, 448  # a little larger than other views
LEFT, TOP, ACROSS, DOWN = 64, 36, 88, 91  # as in its code
COLOURS = dict(yellow='#e8b92c', green='#4aa84e', red='#d0402f', purple='#9a5ac8', blue='#3a86d0')
MARKS = dict(yellow='M0 -9L9 7H-9Z', green='M-8 -8H8V8H-8Z',
    red='M0 -11L3 -4L11 -3L5 2L7 10L0 6L-7 10L-5 2L-11 -3L-3 -4Z', purple='M5 -11A11 11 0 1 0 5 11A13 13 0 0 1 5 -11Z',
    blue='M-9 0a9 9 0 1 0 18 0a9 9 0 1 0 -18 0')
ADDED = (7, 1), (5, 2), (6, 3), (2, 4)  # come with the gears


def place(column, row): return LEFT + ACROSS * (column - 1), TOP + DOWN * (row - 1)


def wheel(s, colour=None):
    """68 across, on 0 0."""
    items.gear(s, COLOURS.get(colour, '#8d8f8a'), 33, 10)
    s.disc(0, 0, 17, mix(COLOURS[colour], '#ffffff', .12) if colour else '#a5a69e', None, 1.4)
    if colour: s.p(MARKS[colour], '#fffbe6', INK, 1.6)
    else: s.disc(0, 0, 6, '#3a3a36', None, 1.2)


def board(s):
    s.p(f'M0 0H{W}V{H}H0Z', s.slant('#8a6244', '#6a4630', '#452c20'), GOLD[2], 5)
    for y in range(5):
        s.p(f'M4 {y * 90 + 40}q160 -14 328 0t328 0', 'none', '#3c261a', 2, .4)
        s.p(f'M4 {y * 90 + 62}q200 12 390 0t266 0', 'none', '#c09468', 1.6, .25)
    for column in range(1, 8):
        for row in range(1, 6):
            x, y = place(column, row)
            s.oval(x, y + 2, 30, None, '#1f130e', op=.45)
            s.oval(x, y, 9, None, s.slant(*(GOLD[i] for i in (4, 3, 1))), INK, 1.6)
    s.p(rect(633, 56, 655, 392), '#1f130e', GOLD[1], 2)


def rack(s):
    """The toothed rod beside the board. It goes up and down in its groove while the gears turn."""
    teeth = [point for y in range(-80, 80, 16) for point in ((-9, y), (-9, y + 6), (-3, y + 10), (-3, y + 16))]
    s.solid([(7, -80), *teeth, (7, 80)], 'brass', 1.6)


JOINED = dict(yellow=((6, 2), (7, 2), (7, 5)), green=((4, 2), (4, 1), (1, 1), (1, 3), (2, 3), (2, 4)),
    red=((2, 2), (3, 2), (3, 4), (5, 4)), purple=((4, 3), (5, 3), (5, 1), (7, 1)),
    blue=((1, 4), (1, 5), (6, 5), (6, 3)))


def finished(s):
    """The whole mechanism, with all its bands."""
    board(s)
    with s.g(at=(644, 224)): rack(s)
    for colour, way in JOINED.items():
        points = [place(*one) for one in way]
        for c, w in ((mix(COLOURS[colour], '#120a08', .5), 26), (mix(COLOURS[colour], '#ffffff', .25), 21),
                (mix(COLOURS[colour], '#120a08', .5), 13), ('#3a261c', 10)): s.p(line(points, False), 'none', c, w)
    ends = {one: colour for colour, way in JOINED.items() for one in (way[0], way[-1])}
    for column in range(1, 8):
        for row in range(1, 6):
            with s.g(at=place(column, row), scale=.8): wheel(s, ends.get((column, row)))


def parts():
    """The pictures that the code lays out."""
    sheet = Sheet(600, 220)
    for i, colour in enumerate((None, *COLOURS)):
        with sheet.g('gear_' + (colour or 'default')), sheet.g(at=(50 + i * 90, 50)): wheel(sheet, colour)
        if not colour: continue
        x = 50 + i * 90
        with sheet.g(colour):
            sheet.p(f'M{x - 44} 117H{x + 44}V125H{x - 44}Z', mix(COLOURS[colour], '#120a08', .5))
            sheet.p(f'M{x - 44} 118.6H{x + 44}V122.6H{x - 44}Z', mix(COLOURS[colour], '#ffffff', .25))
        with sheet.g(colour + '_corner'): sheet.oval(x, 170, 10, None, COLOURS[colour], mix(COLOURS[colour], '#120a08',
            .5), 2)
    return sheet


s = Sheet(W, H)
with s.g(NAME): board(s)
with s.g(f'grd_{NAME}_board'): s.p(f'M3 3H{W - 3}V{H - 3}H3Z', 'none', GOLD[3], 2)
with s.g(f'anm_{NAME}_ambient'):
    for when, y in ((0, 144), (.48, 304), (.98, 144)):
        with s.still(when, (644, y)), s.g(at=(644, y)): rack(s)
with s.g(f'anm_{NAME}_gears_hh'):
    for op in (0, .8, 0):
        with s.still():
            for one in ADDED: s.oval(*place(*one), 31, None, 'none', BRIGHT, 5, op + .01)
with s.g(f'anm_{NAME}_gears_use'):
    for up in in_steps(46, 0):
        with s.still(None, (0, -up)):
            for (column, row), colour in zip(ADDED, ('purple', 'blue', 'blue', 'green')):
                x, y = place(column, row)
                with s.g(at=(x, y - up)): wheel(s, None)
with s.g(f'anm_{NAME}_rubbers_hh'):
    for op in (0, .75, 0):
        with s.still():
            for a, b in (((6, 2), (7, 5)), ((2, 2), (5, 4))):
                (x, y), (u, v) = place(*a), place(*b)
                s.p(f'M{x} {y}L{u} {v}', 'none', BRIGHT, 5, op + .01)
with s.g(f'anm_{NAME}_win'):
    for glow in (.7, .2):
        with s.still():
            finished(s)
            s.glow(W / 2, H / 2, 330, 230, BRIGHT, glow)
s.save()
save_beside(parts(), 'inv_ipmechanismbaseext/layers/parts.svg')

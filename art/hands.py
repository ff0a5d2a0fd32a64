"""Hands: bare, in gloves, and in Anna's mittens."""
from faces import *

RED = ['#2c0a14', '#5c1420', '#93222b', '#c93b38', '#ea6650', '#ff9d78']  # her coat, and with it her mittens

# Wrist at 0 0, fingers down, thumb to our left. The fingers are one mass with an edge of its own, parted by a few short
# lines; the thumb lies before it, and is open where it grows out of the palm.
BACK = ('M-23 -14C-25 6 -30 22 -31 42C-33 60 -32 78 -28 92C-25 103 -16 104 -12 96C-11 109 1 112 5 103'
    'C9 110 18 106 19 95'
    'C26 96 30 88 30 78C32 58 31 36 28 18C26 6 24 -4 23 -14Z')
PARTED = ['M-12 97C-15 84 -16 72 -15 56', 'M5 104C3 92 2 80 2 66', 'M19 96C18 86 17 76 15 64']
HELD = 'M-18 68C-14 78 -3 79 0 71C5 78 15 76 17 67C25 69 33 60 33 47C33 30 27 8 23 -14Z'
KNUCKLES = ['M0 72C-1 64 -1 56 0 48', 'M17 68C17 60 16 54 15 46']
BARE = dict(rest=(BACK, PARTED, 'M-20 0C-34 8 -44 24 -46 44C-48 62 -46 78 -38 78C-30 78 -29 66 -27 56'
    'C-25 46 -20 42 -14 30'),
    flat=(BACK, PARTED, None),
    open=('M-22 -14C-25 4 -29 20 -30 38C-33 54 -41 76 -46 90C-49 104 -36 110 -30 98C-26 88 -20 76 -14 65C-15 80 -16 98 '
        '-15 112C-14 126 1 126 2 112C3 98 3 82 5 66C9 80 14 94 18 106C23 118 35 112 32 100C29 86 24 74 22 61C27 69 33 '
        '77 39 84C48 92 57 83 51 74C42 60 35 46 31 32C28 14 25 0 22 -14Z', [],
        'M-20 0C-34 6 -48 20 -62 34C-72 46 -62 60 -50 52C-42 46 -36 44 -28 46'),
    fist=('M-23 -14C-28 8 -36 24 -37 44C-38 62 -28 72 -18 68' + HELD[7:], ['M-18 69C-18 62 -17 54 -16 46', *KNUCKLES],
        'M-21 0C-38 12 -49 30 -46 46C-43 58 -32 61 -20 61C-12 61 -8 61 -2 59C6 55 4 44 -5 43C-12 43 -18 44 -22 40C-26 36 -25 30 -20 24'),
    point=('M-23 -14C-28 8 -36 24 -36 44C-37 70 -36 94 -34 112C-32 124 -19 124 -18 112C-17 98 -18 82 -18 68' + HELD[7:],
        ['M-18 69C-18 62 -17 54 -16 46', *KNUCKLES],
        'M-21 0C-38 12 -48 28 -45 43C-42 55 -32 58 -20 58C-10 58 -4 58 4 56C11 52 9 41 0 40C-10 40 -18 41 -22 37C-26 33 -25 28 -20 22'))
WOOLLEN = 'M-25 -14C-28 6 -37 26 -38 54C-38 92 -22 114 0 114C22 114 35 92 34 56C33 28 27 6 25 -14Z'
CLENCHED = 'M-25 -14C-30 8 -40 24 -40 46C-40 74 -22 86 0 86C22 86 37 74 36 48C35 24 28 6 25 -14Z'
MITTEN = dict(rest=(WOOLLEN, [], 'M-22 0C-40 10 -54 30 -54 50C-54 70 -42 80 -34 72C-28 64 -32 54 -20 38'),
    flat=(WOOLLEN, [], None),
    open=(WOOLLEN, [], 'M-22 0C-40 6 -60 22 -72 38C-82 54 -66 70 -52 60C-44 52 -38 50 -28 52'),
    fist=(CLENCHED, [], 'M-22 0C-42 10 -56 30 -52 50C-48 66 -34 69 -20 68C-10 67 -2 66 4 62C12 56 8 44 -2 43'
        'C-12 43 -20 44 -24 39C-28 35 -27 30 -22 24'),
    point=(WOOLLEN, [], 'M-22 0C-40 10 -52 28 -50 46C-48 60 -34 62 -24 54C-18 48 -20 44 -18 34'))
BARE['grip'] = *BARE['fist'][:2], 'M-20 0C-34 8 -43 26 -43 46C-42 68 -37 86 -28 87C-19 87 -20 72 -19 62C-17 50 -14 42 -8 32'
MITTEN['grip'] = CLENCHED, [], 'M-22 0C-40 10 -52 30 -51 52C-49 74 -42 92 -30 91C-18 90 -20 74 -18 64C-16 52 -12 44 -8 34'


def hand(s, R, how='rest', lit=True, ink=INK, palm=False, part=None):
    """A hand, bare or gloved by its colours; red is a mitten. `how`: rest, flat on something without its thumb, open,
    fist, point, grip. `palm`: we see its inner side. `part`: what it grips lies between its fingers and its thumb."""
    own, dark, light = (mix(R[4], R[3], .45), R[2], R[5]) if lit else (R[3], R[1], R[4])
    mass, lines, thumb = (MITTEN if R is RED else BARE)[how]
    if part != 'thumb': _palm(s, R, mass, lines, thumb if how not in ('open', 'grip') else None, palm, own, dark,
        light, ink)
    if thumb and part != 'fingers':
        root = mix(own, light, .1)  # it has the colour of the palm that it grows out of
        s.p(thumb, s.across((0, mix(own, light, .45), 1), (.6, root, 1), (1, root, 1)), ink, 3.2)
        with s.inside(thumb):
            s.shadow(0, -12, 40, 26, .6, R[0])
            if R is RED: s.p(brushed('M-43 34C-46 46 -45 56 -41 62', 5), light, op=.7)


def _palm(s, R, mass, lines, thumb, palm, own, dark, light, ink):
    s.p(mass, s.across(mix(own, light, .3), (.5, own, 1), mix(own, dark, .7)), ink, 3.2)
    with s.inside(mass):
        s.shadow(0, -12, 40, 26, .6, R[0])  # of the sleeve
        if not palm: s.glow(-10, 40, 20, 26, light, .5)
        for d in lines: s.p(brushed(d, 6), mix(dark, ink, .6), op=.9)
        if palm:
            for d in ('M-6 8C2 22 0 40 -14 52', 'M-16 60C-2 50 14 50 26 56'): s.p(brushed(d, 4.6), dark, op=.7)
        if thumb:
            with s.g(at=(3, 3)): s.p(thumb, 'none', R[0], 7, .3)

"""What is carried in the bonus chapter. Each is drawn once, as in things.py, and looks the same in a room, in a
close-up and in the bar. What changes has one function, and a look for each of its states."""
import things
from kit import *
from things import polar

JADE, PLUM, OCHRE, CLAY, BONE, OAK, STRAW = ('#3f8a78', '#8a3a64', '#c4923a', '#b4583a', '#e6dcc0', '#8a6642',
    '#dcb45a')
PARCHMENT, WRITING = '#e0cb9b', '#54402a'


# ---- Shapes that several things share

def ring_of(rx, ry, inner):
    """A flat ring. The hole runs the other way round, and so stays open."""
    hole = f'{n(rx * inner)} {n(ry * inner)} 0 1 1'
    return (f'M{-rx} 0a{rx} {ry} 0 1 0 {2 * rx} 0a{rx} {ry} 0 1 0 {-2 * rx} 0Z'
        f'M{n(-rx * inner)} 0a{hole} {n(2 * rx * inner)} 0a{hole} {n(-2 * rx * inner)} 0Z')


def gear(s, m='brass', r=40, teeth=10):
    points = []
    for i in range(teeth):
        a, half = i * 360 / teeth, 180 / teeth
        points += [polar(r, a - half * .5), polar(r, a + half * .5), polar(r * .8, a + half * .78),
            polar(r * .8, a + half * 1.22)]
    s.solid(points, m)
    s.disc(0, 0, r * .55, m, None, 1.1)
    for i in range(5): s.dot(*polar(r * .37, i * 72 - 90), r * .1, INK, .8)
    s.disc(0, 0, r * .15, '#2a1a14', None, 1)


def loop(s, y, m='gold', r=6):
    """By which an amulet hangs."""
    s.wire(f'M{-r} {y}a{r} {r} 0 1 0 {2 * r} 0a{r} {r} 0 1 0 {-2 * r} 0', 3.4, m, 1.2)


def links(s, d, m='silver', size=7, w=3):
    """A chain along a curve."""
    points = list(points_of(d))
    path = [points[0]]
    for a, b in zip(points, points[1:]):
        steps_on = max(1, round(math.dist(a, b)))
        path += [(a[0] + (b[0] - a[0]) * i / steps_on, a[1] + (b[1] - a[1]) * i / steps_on)
            for i in range(1, steps_on + 1)]
    every = round(size * 1.62)
    for i in range(0, len(path) - 1, every):
        (x, y), (u, v) = path[i], path[min(i + 2, len(path) - 1)]
        flat = .56 if i // every % 2 else .2
        with s.g(at=(x, y), turn=math.degrees(math.atan2(v - y, u - x))):
            s.wire(f'M{-size} 0a{size} {n(size * flat)} 0 1 0 {2 * size} 0a{size} {n(size * flat)} 0 1 0 '
                f'{-2 * size} 0', w, m, 1.1)


def sheet(s, w, h, colour=PARCHMENT):
    """Old paper: no edge of it is straight."""
    s.solid(f'M{-w} {-h}Q0 {-h + 5} {w} {-h - 2}Q{w - 4} 0 {w + 1} {h}Q0 {h - 5} {-w - 1} {h + 2}Q{-w + 4} 0 {-w} '
        f'{-h}Z', colour)


def written(s, x, y, w, lines, step=8, colour=WRITING, thick=1.9):
    for i in range(lines):
        long = w * (.6 if i == lines - 1 else 1)
        s.mark(f'M{x} {y + i * step}q{n(long / 4)} -3 {n(long / 2)} 0t{n(long / 2)} -1', colour, thick, .8)


# ---- Of the stairs and the workshop

def step(s):
    """One board of a stair, worn hollow in the middle, with a screw hole there."""
    s.solid('M-62 4L-46 -16Q0 -9 52 -16L64 4Q0 13 -62 4Z', '#b58856')
    s.solid('M-62 4Q0 13 64 4V13Q0 24 -62 13Z', '#7d5430')
    s.mark('M-52 -2Q0 6 54 -2M-47 -9Q0 -1 50 -9M-30 13Q0 17 34 13', INK, 1.4, .4)
    s.mark('M-22 -6Q0 -2 24 -6Q34 0 26 4Q0 8 -26 4Q-34 0 -22 -6Z', '#f0cc94', 2.4, .55)
    s.mark('M-61 5Q0 14 63 5', '#f0cc94', 2, .8)
    s.disc(1, -2, 5.4, '#1f120c', 3.4, 1)


def screw(s):
    s.solid('M-9 -20H9V36L0 48L-9 36Z', 'pewter')
    for i in range(6): s.wire(f'M-11 {-5 + i * 8}L11 {-10 + i * 8}', 3.4, 'silver', 1)
    s.solid('M-27 -40L-14 -47H14L27 -40V-22L14 -15H-14L-27 -22Z', 'silver')
    s.mark('M-13 -45V-17M13 -45V-17', INK, 2, .7)
    s.mark('M-10 -42H10', '#fff', 3, .7)


def knife(s):
    """Small, for fruit."""
    s.solid('M-58 6Q-52 -14 -20 -15H10V8Q-30 12 -58 6Z', 'silver')
    s.mark('M-50 3Q-20 6 8 3', '#fff', 2.4, .8)
    s.solid('M8 -16h8v26h-8Z', 'brass', 1.3)
    s.solid('M15 -13Q38 -17 54 -8Q62 0 54 8Q36 6 15 8Z', JADE)
    for x in (26, 42): s.dot(x, -3, 2.6, '#f3dca0')


def wrench(s):
    s.solid('M-22 -50Q-30 -30 -9 -18L-8 20Q-18 28 -15 40Q0 56 15 40Q18 28 8 20L9 -18Q30 -30 22 -50L10 -42V-30L0 '
        '-25L-10 -30V-42Z', 'silver')
    s.disc(0, 34, 7, '#2a1a14', None, 1.3)
    s.mark('M-3 -12V16', '#fff', 2.6, .7)


def screwdriver(s):
    s.solid('M-58 -6L-50 -4H-6V4H-50L-58 6Z', 'silver')
    s.solid('M-8 -9h9v18h-9Z', 'brass', 1.4)
    s.solid('M0 -8Q8 -16 20 -14H46Q58 -12 58 0Q58 12 46 14H20Q8 16 0 8Z', CLAY)
    s.mark('M18 -7H48M18 7H48', INK, 2.2, .5)
    s.mark('M20 -10H46', '#ffd9b0', 2, .8)


def file(s):
    s.solid('M-60 -5L-52 -10H12V10H-52L-60 5Z', 'pewter')
    for i in range(10): s.mark(f'M{-50 + i * 6} -9l8 18M{-42 + i * 6} -9l-8 18', INK, 1.5, .55)
    s.solid('M10 -6h8v12h-8Z', 'brass', 1.2)
    s.solid('M16 -8Q30 -16 50 -11Q62 0 50 11Q30 16 16 8Z', OAK)
    s.mark('M26 -7Q38 -11 50 -6', '#f0cc94', 2.2, .8)


def chain(s):
    links(s, 'M-44 -26C-20 -52 10 -40 2 -16C-8 10 -54 -4 -44 22C-34 46 30 44 46 10', 'silver', 8, 3.2)


def glue(s):
    s.wire('M10 -18L34 -50', 6, OAK)
    s.solid('M-30 -10Q-34 -16 -28 -20H28Q34 -16 30 -10V34Q30 44 20 44H-20Q-30 44 -30 34Z', '#dfe3d8')
    s.solid('M-31 -20Q0 -32 31 -20V-8Q24 -6 24 4Q20 12 16 4Q14 -6 6 -5Q0 -4 -2 12Q-7 20 -11 12Q-12 -4 -20 -6Q-30 '
        '-6 -31 -14Z', '#d9982c')
    s.mark('M-22 -19Q-6 -25 12 -23', '#fff0b0', 3, .9)
    s.mark('M-20 30H20', JADE, 6, 1)


def weight(s):
    """Of a tall clock."""
    s.wire('M0 -32V-38Q-10 -40 -10 -47Q-9 -55 0 -55Q9 -55 9 -47', 4.4, 'iron')
    s.solid('M-12 -34H12L18 -24H-18Z', 'gold')
    s.solid('M-20 -25H20V32H-20Z', 'brass')
    s.solid('M-20 32H20L10 42L0 52L-10 42Z', 'gold')
    s.mark('M-20 -15H20M-20 22H20', INK, 2, .7)
    s.mark('M-11 -11V18', '#fff6d0', 5, .7)


def clock_hands(s):
    """Bent: they lie like a moustache."""
    for side in (-1, 1):
        with s.g(scale=(side, 1)):
            s.solid('M2 -9Q20 -20 32 -2Q38 10 46 2Q50 -4 44 -11Q58 -10 58 4Q56 20 40 20Q24 20 16 8Q10 2 2 5Z',
                '#3c4658')
            s.mark('M8 -8Q20 -13 25 -4M46 11Q53 8 54 0', '#c8d6e8', 2.6, .9)
            s.disc(35, 9, 5.4, '#8fa0b8', None, 1.2)
    s.disc(0, -2, 10, 'gold')
    s.disc(0, -2, 4, '#2a1a14', None, 1)


def lever(s):
    s.wire('M-26 30L26 -34', 8, 'silver')
    s.solid('M-48 28Q-48 12 -30 12Q-12 12 -10 28V44H-48Z', 'brass')
    s.disc(-29, 29, 7, 'iron', None, 1.3)
    s.disc(30, -38, 15, '#b8362c')
    s.dot(25, -43, 4.4, '#fff', .7)


def elastics(s):
    for x, y, rx, ry, turn, colour in ((-16, -14, 25, 18, 20, '#e8c23a'), (16, -15, 23, 17, -24, '#4fa34a'),
            (-19, 15, 22, 16, -18, '#c8402f'), (20, 14, 25, 17, 24, '#8a5ac0'), (0, 2, 21, 16, 80, '#3f88cc')):
        with s.g(at=(x, y), turn=turn):
            s.wire(f'M{-rx} 0C{-rx} {-ry * 1.3} {rx * .6} {-ry} {rx} {-ry * .3}S{-rx} {ry * 1.8} {-rx} 0', 5, colour,
                1.3)


# ---- Gears

BANDS = ('#e8c23a', '#c8402f', '#3f88cc')


def mechanism(s, gears=(), bands=False):
    """A board with room for six gears. It has two; `gears` are those that were put in."""
    s.solid('M-50 -38Q-50 -46 -42 -46H42Q50 -46 50 -38V38Q50 46 42 46H-42Q-50 46 -50 38Z', '#6a4a34')
    s.mark('M-43 -39H43V39H-43Z', 'brass', 2.4, 1)
    places = (-28, -20), (0, -20), (28, -20), (-28, 20), (0, 20), (28, 20)
    for i, (x, y) in enumerate(places):
        if i in (0, 4) or i in gears: continue
        s.disc(x, y, 10.5, '#1f130e', None, 1.3)
        s.disc(x, y, 3.4, 'brass', None, 1)
    for i, (x, y) in enumerate(places):
        if i in (0, 4) or i in gears:
            with s.g(at=(x, y), turn=i * 14): gear(s, ('brass', 'copper', 'silver')[i % 3], 15.5, 8)
    if bands:
        for (a, b), colour in zip(((0, 1), (2, 5), (3, 4)), BANDS):
            (x, y), (u, v) = places[a], places[b]
            side = (0, 10) if y == v else (10, 0)
            for k in (-1, 1):
                s.wire(f'M{x + side[0] * k} {y + side[1] * k}L{u + side[0] * k} {v + side[1] * k}', 3.2, colour, 1.1)


def racks_mechanism(s): mechanism(s, (1, 2, 3, 5), True)


# ---- The little archivist, and what broke off

GLAZE, CRACK = '#4c8f86', '#fbf4e0'


def archivist_head(s):
    s.solid('M-15 8Q-22 -26 0 -32Q22 -26 15 8Z', '#2f655e')
    s.disc(0, -8, 10, '#ecc9a4', 11, 1.3)
    s.solid('M-12 -6Q-5 0 0 -4Q5 0 12 -6Q17 18 0 32Q-17 18 -12 -6Z', CRACK)
    s.mark('M-5 6Q-5 16 0 24M5 6Q5 14 3 18', '#a89a84', 1.5, .8)
    s.mark('M-6 -12h3M3 -12h3', INK, 2, .9)


def archivist_arm(s):
    """It holds a book."""
    s.solid('M28 -22Q30 0 10 12L-8 14L-12 2Q8 -2 12 -24Z', GLAZE)
    s.solid('M-24 -12L2 -18L8 12L-18 18Z', '#a33a34')
    s.mark('M-16 -7L-2 -10M-14 2L1 -1', 'gold', 2.6, 1)
    s.disc(3, 7, 5.5, '#ecc9a4', None, 1.2)


def archivist_foot(s):
    """A corner of the base, with some of the hem."""
    s.solid('M-6 -28L6 -18L18 -20Q24 -4 24 10H-14L-2 -6L-12 -16Z', GLAZE)
    s.solid('M-14 9H26L32 25H-8Z', 'brass')
    s.mark('M-5 -26L5 -17L17 -19M-13 9L-3 -5L-11 -15', CRACK, 3, .9)


def broken_open(s, edge, hollow):
    """He is of thin clay, and empty."""
    s.solid(edge, CRACK, 1.3)
    s.patch(hollow, '#16302c')


def archivist(s, head=True, arm=True, foot=True, cracks=False):
    """Whole, or without what has broken off; `cracks` before it is glued."""
    s.solid('M-30 38H30L36 54H-36Z' if foot else 'M-30 38H4L12 54H-36Z', 'brass')
    s.solid('M-14 -18Q-28 4 -28 39H' + ('28' if foot else '4L12 28L6 18L27 22') + 'Q26 0 14 -18Z', GLAZE)
    s.mark('M-17 4Q-20 22 -18 36M-6 20Q-8 28 -7 36', '#1e4a45', 2.2, .7)
    if not foot: s.mark('M4 38L12 28L6 18L26 22', CRACK, 2.8, 1)
    if head:
        with s.g(at=(0, -26)): archivist_head(s)
    else:
        s.mark('M-19 -6Q-8 8 0 9Q8 8 19 -6', 'gold', 3, 1)
        broken_open(s, 'M-16 -15L-15 -22L-8 -20L-3 -22L3 -19L9 -25L14 -22L16 -15Q8 -7 0 -7Q-8 -7 -16 -15Z',
            'M-12 -15Q-7 -19 0 -18Q8 -19 12 -16Q6 -10 0 -10Q-6 -10 -12 -15Z')
    if arm:
        with s.g(at=(-2, 12), scale=.86): archivist_arm(s)
    else:
        s.mark('M-23 17Q0 24 25 17', 'gold', 3.4, 1)
        broken_open(s, 'M8 -8L14 -12L21 -6L25 4L24 14L17 16L14 12L7 9L9 3L6 -1Z',
            'M12 -6Q20 -9 21 4Q22 13 17 12Q8 6 12 -6Z')
    if cracks: s.mark('M-14 -19L-5 -14L4 -19L14 -16M12 -12L20 -4L16 8M4 38L12 28L6 18L27 22', INK, 2, .9)


def broken_archivist(s): archivist(s, False, False, False)


# ---- Devices

def connector(s):
    """Anna's. It finds others of its kind, and rings near them."""
    s.wire('M15 -34V-54', 4, 'iron')
    s.disc(15, -55, 4.4, CLAY, None, 1.3)
    s.solid('M-26 -32Q-26 -42 -16 -42H16Q26 -42 26 -32V38Q26 50 14 50H-14Q-26 50 -26 38Z', '#45606a')
    s.solid('M-19 -34H19V-4H-19Z', '#7fe0c8', 1.4)
    s.mark('M-12 -12a12 12 0 0 1 24 0M-6 -12a6 6 0 0 1 12 0', '#12443e', 3, 1)
    s.disc(0, 14, 10, 'brass', None, 1.4)
    for x in (-9, 0, 9): s.dot(x, 35, 3, INK, .8)


def james_connector(s, recipe=False):
    """`recipe`: it has found how the dagger is made."""
    def found(s):
        with s.g(at=(.5, 0), turn=-42, scale=.52): dagger(s, '#2fae9c')
    things.james_connector(s, found if recipe else 'list', '#e9ffd8')


def conductor(s):
    """Copper wound on a glass rod, with an end for each bare wire."""
    s.wire('M-40 0V-24Q-40 -32 -50 -32M40 0V24Q40 32 50 32', 5, 'copper')
    s.solid('M-46 -9H46V9H-46Z', '#a9dcd0')
    for x in range(-26, 27, 9): s.wire(f'M{x - 3} 13Q{x - 7} 0 {x + 3} -13', 5.4, 'copper', 1.2)
    for x in (-46, 36): s.solid(f'M{x} -14h10v28h-10Z', 'brass')


def extinguisher(s):
    s.wire('M4 -36Q40 -40 38 -6V20', 6, '#3a3f48')
    s.solid('M32 16H44L48 42H28Z', '#3a3f48')
    s.solid('M-8 -44H8V-30H-8Z', 'brass')
    s.wire('M-20 -50L16 -46', 6, 'iron')
    s.solid('M-26 -16Q-26 -32 0 -32Q26 -32 26 -16V48Q26 54 20 54H-20Q-26 54 -26 48Z', '#c2382a')
    s.solid('M-26 0H26V24H-26Z', BONE, 1.2)
    s.patch('M0 3Q10 14 5 20Q0 24 -5 20Q-10 14 0 3Z', '#c2382a')
    s.mark('M-17 -18V-6M-17 30V44', '#ffd0b8', 5, .7)


# ---- Daggers

GRIP = '#5a2c3c'


def hilt(s, bare=False):
    """Of the ritual dagger: a moon for its guard. `bare`: the blade is missing."""
    if bare: s.solid('M-9 -12H9V8H-9Z', '#1f130e', 2)
    s.solid('M-34 -14Q-22 4 0 4Q22 4 34 -14Q34 17 0 18Q-34 17 -34 -14Z', 'gold')
    s.solid('M-7 16H7V52H-7Z', GRIP)
    for y in (22, 31, 40): s.mark(f'M-7 {y + 4}L7 {y}', 'silver', 3, 1)
    s.disc(0, 57, 9, JADE)
    s.dot(-3, 54, 2.6, '#fff', .8)


def dagger(s, blade='#98a2b4', shines=False):
    """Its blade is dark, until the order's brew has made it shine."""
    with s.g(at=(0, -4)):
        if shines and not s.shading: s.glow(0, -34, 40, 62, '#8ffff0', .9)
        s.solid('M-10 8L-16 -26Q-14 -58 0 -86Q14 -58 16 -26L10 8Z', blade)
        s.patch('M0 -84Q-13 -58 -14 -26L-9 7H0Z', '#ffffff', .3)
        s.mark('M0 -62l5 9l-5 9l-5 -9ZM0 -38V-4', '#f4fffb' if shines else '#2a1420', 2.6, .95)
        hilt(s)


def banishing_dagger(s): dagger(s, '#3fc8b4', True)
def dagger_handle(s): hilt(s, True)


def ornate_hilt(s):
    """Of a knight's sword, with what is left of its chain. Its end opens a lock."""
    links(s, 'M30 -4C44 12 30 34 40 50', 'iron', 6, 2.6)
    s.solid('M-5 -52H5V-46H12V-38H5V-32H12V-24H-5Z', 'gold')
    s.wire('M-6 -16Q-40 -16 -40 12Q-40 42 -8 40', 5.4, 'gold')
    s.solid('M-16 -26Q6 -16 26 -28Q42 -34 42 -20Q40 -8 28 -12Q8 -6 -16 -10Z', 'gold')
    s.solid('M-7 -12Q-14 8 -7 30H7Q14 8 7 -12Z', '#34506c')
    s.mark('M-9 0Q0 6 9 -2M-10 10Q0 16 10 8M-9 20Q0 26 9 18', 'gold', 3, 1)
    s.solid('M-14 30Q0 24 14 30L10 46Q0 54 -10 46Z', 'gold')
    s.disc(0, 38, 6, '#b02c4c', None, 1.2)


def battle_axe(s):
    s.wire('M0 -46V62', 8, OAK)
    s.solid('M-4 -58L0 -72L4 -58L6 -46H-6Z', 'silver')
    for side in (-1, 1):
        with s.g(scale=(side, 1)):
            s.solid('M4 -38Q22 -38 34 -56Q52 -26 34 8Q22 -12 4 -12Z', 'silver')
            s.mark('M36 -50Q48 -26 35 2', '#fff', 3.4, .9)
    s.solid('M-9 -42H9V-8H-9Z', 'brass')
    s.mark('M-4 30L4 26M-4 38L4 34M-4 46L4 42', '#2a1a14', 3, .9)


# ---- Glass, and what it holds

def water_glass(s):
    s.solid('M-30 -42H30L23 44H-23Z', '#cfe6e6')
    s.patch('M-27 -20Q-10 -26 0 -20T27 -20L22 42H-22Z', '#4fa8c8', .85)
    s.patch('M-27 -20Q-10 -26 0 -20T27 -20Q10 -12 0 -15T-27 -20Z', '#c8f2fa')
    s.mark('M-21 -34L-16 34', '#fff', 5, .8)
    for x, y, r in ((8, 6, 4), (14, -6, 2.6), (6, 26, 3)): s.dot(x, y, r, '#e8fcff', .8)


def accelerator(s):
    """So strong that its own cork has begun to grow."""
    s.wire('M0 -26Q-4 -40 2 -52', 4, '#3f7a34')
    s.solid('M1 -42Q8 -62 32 -56Q26 -38 1 -42Z', '#7cc04c', 1.4)
    s.solid('M-1 -36Q-10 -54 -32 -46Q-24 -30 -1 -36Z', '#5aa83c', 1.4)
    s.solid('M-10 -22V-2L-34 40Q-38 52 -26 52H26Q38 52 34 40L10 -2V-22Z', '#d3e8d0')
    s.patch('M-20 18Q0 12 20 18L32 41Q35 50 26 50H-26Q-35 50 -32 41Z', '#4cb82e')
    s.solid('M-14 -28H14V-18H-14Z', '#a87c4c', 1.4)
    for x, y, r in ((-10, 32, 5), (8, 26, 3.6), (14, 40, 4.4), (-2, 42, 2.6)): s.dot(x, y, r, '#dcffa0', .9)
    s.mark('M-6 0L-24 34', '#fff', 4, .7)


def acid(s):
    s.wire('M0 -46Q-12 -54 -2 -62', 3.4, '#e8e4a0', 1)
    s.solid('M-14 -34V34Q-14 50 0 50Q14 50 14 34V-34Z', '#dfe8dc')
    s.patch('M-12 -8Q0 -13 12 -8V34Q12 48 0 48Q-12 48 -12 34Z', '#e88a1c')
    s.solid('M-17 -46H17V-32H-17Z', '#6b4326')
    for x, y, r in ((-3, 8, 4), (5, -2, 2.8), (4, 24, 4.4), (-5, 34, 3)): s.dot(x, y, r, '#fff0a0', .95)
    s.solid('M-20 10H20V18H-20Z', 'iron', 1.2)
    s.mark('M-9 -28V2', '#fff', 3.4, .8)


def lens(s):
    s.disc(0, 0, 44, 'brass')
    s.disc(0, 0, 35, '#a8dbe8', None, 1.5)
    s.patch('M-30 -8Q-26 -30 0 -32Q-16 -20 -18 6Q-26 4 -30 -8Z', '#fff', .85)
    s.patch('M30 6Q26 28 2 32Q18 22 20 0Z', '#3f88a8', .55)
    for a in (45, 135, 225, 315): s.dot(*polar(39.5, a), 2.8, INK, .8)


def mirror_shard(s):
    """Sharp as a knife, and flat: bands of light run across it."""
    s.solid('M-38 30L-28 -18L14 -58L34 -4L20 20L-6 54Z', '#3f6c82')
    shard = 'M-34 26L-25 -18L13 -53L28 -6L14 18L-8 46Z'
    s.patch(shard, '#a9d4e2')
    if not s.shading:
        with s.inside(shard):
            s.p('M-50 10L30 -70L46 -54L-34 26Z', '#f8ffff', op=.95)
            s.p('M-34 38L40 -36L46 -30L-28 44Z', '#f8ffff', op=.8)


# ---- Keys: those of the drawers differ in metal and in shape

def bit(s, m, teeth, l=46):
    s.wire(f'M0 -6V{l}', 7, m)
    s.solid(teeth, m, 1.4)
    s.wire('M-7 0H7M-6 8H6', 3.4, m, 1)


def golden_key(s):
    bit(s, 'gold', 'M2 28H18V34H12V38H18V46H2Z')
    for i in range(8): s.disc(*[v + w for v, w in zip(polar(19, i * 45), (0, -27))], 7, 'gold', None, 1.3)
    s.disc(0, -27, 18, 'gold', None, 1.2)
    s.disc(0, -27, 8, '#b02c4c', None, 1.3)


def silver_key(s):
    bit(s, 'silver', 'M2 26H14V32H20V38H14V46H2Z')
    s.solid('M0 -60L24 -32L0 -4L-24 -32ZM0 -44L-11 -32L0 -19L11 -32Z', 'silver')


def bronze_key(s):
    m = '#a86a34'
    bit(s, m, 'M2 30H20V46H12V38H8V46H2Z')
    s.solid('M-26 -52H26V-8H-26ZM-14 -40V-20H14V-40Z', m)
    for x in (-26, 26):
        for y in (-52, -8): s.disc(x, y, 5.5, m, None, 1.2)


def vintage_key(s):
    """Of a window. Long, thin and rusty."""
    m = '#7d5a4c'
    for x, y in ((-13, -38), (13, -38), (0, -54)):
        s.wire(f'M{x - 9} {y}a9 9 0 1 0 18 0a9 9 0 1 0 -18 0', 5, m)
    s.wire('M0 -36V58', 6, m)
    s.wire('M0 36H17V54M0 46H10M0 56H17', 5, m)
    s.disc(0, -28, 6.5, m, None, 1.3)
    s.disc(0, -10, 5.5, m, 4, 1.3)


def winding_key(s):
    """Two wings and a square end, to wind up a clockwork."""
    s.solid('M-7 0H7V52H-7Z', 'brass')
    s.mark('M-1 42V50M-6 38H6', INK, 2.6, .8)
    s.solid('M0 -8Q-20 -46 -46 -34Q-58 -20 -42 -2Q-24 10 0 -2Q24 10 42 -2Q58 -20 46 -34Q20 -46 0 -8Z', 'brass')
    for x in (-32, 32): s.disc(x, -18, 9, '#2f3a4c', None, 1.3)
    s.disc(0, 2, 9, 'brass', None, 1.3)


# ---- Amulets, seals and badges

def necklace(s):
    """The magister's: a hollow in a door has its shape."""
    links(s, 'M-38 -50C-52 -10 -34 18 0 26', 'gold', 7, 3.2)
    links(s, 'M38 -50C52 -10 34 18 0 26', 'gold', 7, 3.2)
    for x, y, turn in ((-36, 0, 60), (36, 0, -60)):
        with s.g(at=(x, y), turn=turn): s.solid('M-10 -7L0 -11L10 -7V7L0 11L-10 7Z', 'gold', 1.4)
        s.dot(x, y, 4, '#8a3fb0')
    s.solid('M0 4L22 16V40L0 54L-22 40V16Z', 'gold')
    s.solid('M0 12L14 20V37L0 46L-14 37V20Z', '#8a3fb0', 1.4)
    s.patch('M0 12L0 28L-14 20Z', '#fff', .6)
    s.mark('M0 28L14 20M0 28V46M0 28L-14 20', '#e8c8ff', 1.6, .7)


def worker_amulet(s):
    s.wire('M-9 -30Q-6 -46 18 -60M9 -30Q6 -46 -18 -60', 4, '#5a3a26')
    s.disc(0, -44, 5.5, BONE, None, 1.3)
    s.solid('M-34 -32H34L40 -8L24 44H-24L-40 -8Z', 'copper')
    s.mark('M-28 -25H28L33 -8L19 37H-19L-33 -8Z', INK, 2, .6)
    with s.g(at=(0, 4), turn=32):
        s.solid('M-4 -12H4V32H-4Z', BONE, 1.4)
        s.solid('M-18 -24H12L20 -16V-10H-18Z', BONE, 1.4)


def tree_amulet(s):
    loop(s, -52)
    s.solid('M-7 4Q-6 26 -20 46H-6L0 38L6 46H20Q6 26 7 4Z', 'gold')
    s.solid('M-12 10Q-34 18 -40 0Q-54 -14 -38 -26Q-36 -46 -14 -42Q0 -54 14 -42Q36 -46 38 -26Q54 -14 40 0Q34 18 12 10Q0 '
        '16 -12 10Z', '#3f9a54')
    s.mark('M0 10V-30M0 2L-20 -14M0 -6L20 -20M0 -16L-10 -30', 'gold', 4, 1)
    for x, y in ((-30, -8), (30, -4), (-22, -30), (24, -32)): s.dot(x, y, 4, '#f0d060')


def owl_amulet(s):
    loop(s, -52, 'silver')
    s.solid('M-32 -46Q-20 -34 0 -36Q20 -34 32 -46Q40 -20 36 8Q30 44 0 50Q-30 44 -36 8Q-40 -20 -32 -46Z', '#8f7ab0')
    for x in (-15, 15):
        s.disc(x, -14, 14, '#f0ead0', None, 1.5)
        s.dot(x, -14, 8, '#e8a020')
        s.dot(x, -14, 4.4, INK)
    s.solid('M0 -10L7 -2L0 12L-7 -2Z', '#e0a030', 1.3)
    s.mark('M-16 16q6 7 11 0M5 16q6 7 11 0M-6 26q6 7 12 0M-18 30q5 6 9 0M9 30q5 6 9 0', '#f0ead0', 2.8, .9)


def snake_amulet(s):
    loop(s, -54)
    s.wire('M16 -36Q-30 -50 -32 -22Q-30 2 4 0Q38 0 34 26Q28 48 -4 44Q-30 42 -34 28', 13, '#2f9a5c')
    s.mark('M0 -42L-8 -40M-30 -30L-33 -22M-24 -8L-16 -3M2 0H10M26 6L32 12M34 26L30 34M16 44L8 45', '#f0e070', 4, 1)
    s.solid('M10 -46Q24 -52 36 -40Q42 -32 34 -28Q20 -24 10 -30Z', '#2f9a5c')
    s.dot(26, -40, 3.4, '#f0e070')
    s.dot(26, -40, 1.6, INK)
    s.mark('M38 -33L48 -30M44 -31L48 -36', '#c8302c', 2.4, 1)


def book_amulet(s):
    loop(s, -48)
    s.solid('M-30 -42H24Q32 -42 32 -34V42H-24Q-32 42 -32 34V-34Q-32 -42 -30 -42Z', BONE)
    s.solid('M-32 -38Q-32 -43 -27 -43H28V34H-24Q-32 34 -32 42Z', '#2f5f9a')
    s.mark('M-22 -42V33', INK, 2, .6)
    s.mark('M-14 -34H20V26H-14Z', 'silver', 2.6, 1)
    s.solid('M3 -20L14 -4L3 12L-8 -4Z', 'silver', 1.4)
    s.solid('M22 -10H36V4H22Z', 'silver', 1.3)


def badge(s):
    """Of the order: a case has a lock of its shape."""
    s.solid('M0 -52Q10 -34 30 -36Q28 -16 46 0Q28 16 30 36Q10 34 0 52Q-10 34 -30 36Q-28 16 -46 0Q-28 -16 -30 -36Q-10 '
        '-34 0 -52Z', 'silver')
    s.disc(0, 0, 26, JADE)
    with s.g(at=(-11, -19), scale=(1.1, .76)): s.mark(SIGNS[2] + 'M10 20V50', 'gold', 6.4, 1)


def rune(s):
    """One letter of the old writing, cut from stone."""
    with s.g(at=(-21, -44), scale=(2.1, 1.76)): s.wire(SIGNS[3], 8, '#d0c8b0', 1)
    s.disc(0, 0, 8, '#2fc0a4', None, 1.4)


def seal(s, m, outline, letter, wax):
    """To press into a hollow with the same letter."""
    s.solid(outline, m, 2)
    s.disc(0, 0, 33, m, None, 1.3)
    s.disc(0, 0, 28, wax, None, 1.3)
    s.mark(letter, '#fff0c0', 7, 1)


def magister_seal(s):
    seal(s, 'gold', [polar(46 if i % 2 else 40, i * 15) for i in range(24)], 'M-14 15V-14L0 4L14 -14V15', '#7a2c5c')


def archivist_seal(s):
    seal(s, 'silver', [polar(48, i * 45 + 22.5) for i in range(8)], 'M-14 16L0 -16L14 16M-8 5H8', '#2c5c6c')


def signet(s):
    """A knight's. His shield is on it, and on the scroll that it opens."""
    s.wire('M-26 18a26 26 0 1 0 52 0a26 26 0 1 0 -52 0', 9, 'gold')
    s.solid('M-26 -44H26L32 -36V-10L20 0H-20L-32 -10V-36Z', 'gold')
    s.solid('M-18 -38H18V-22Q14 -8 0 -4Q-14 -8 -18 -22Z', '#2c4470', 1.4)
    s.mark('M-13 -20L0 -30L13 -20', '#fff0c0', 5, 1)


# ---- Paper

def star_map(s):
    sheet(s, 50, 38, '#22407a')
    s.mark('M-44 -31Q0 -28 44 -33Q41 0 44 31Q0 28 -44 33Q-41 0 -44 -31Z', 'gold', 2.2, .9)
    s.mark('M-32 16L-18 -8L-2 -18L12 -4L4 14ZM12 -4L32 -16', '#a8d8ff', 2.4, .9)
    for x, y, r in ((-32, 16, 5), (-18, -8, 3.6), (-2, -18, 5), (12, -4, 3.6), (4, 14, 4), (32, -16, 5.4)):
        s.patch(f'M{x} {y - r * 1.5}L{x + r * .4} {y - r * .4}L{x + r * 1.5} {y}L{x + r * .4} {y + r * .4}L{x} '
            f'{y + r * 1.5}L{x - r * .4} {y + r * .4}L{x - r * 1.5} {y}L{x - r * .4} {y - r * .4}Z', '#fff6c8')


def leader_note(s):
    """In the leader's own hand. It will burn: a corner of it has tried."""
    s.solid('M-34 -50Q0 -46 36 -52Q33 0 36 30Q28 26 26 38Q16 34 14 48Q-10 46 -36 52Q-32 0 -34 -50Z', PARCHMENT)
    s.mark('M35 30Q28 26 26 38Q16 34 14 48', '#3a1a10', 6, .9)
    s.mark('M-24 -38H-10M-17 -38V-22M-24 -22H-10', PLUM, 5, 1)
    written(s, -2, -34, 28, 2, 10, '#3a2a4c', 2.6)
    written(s, -24, -12, 50, 4, 10, '#3a2a4c', 2.6)
    s.mark('M-20 36q8 -14 14 -2t14 -6', PLUM, 3.4, 1)


def hall_drawing(s):
    """The throne between two pillars. It lay in a candle, and wax still clings to it."""
    sheet(s, 40, 50, '#efe0b8')
    s.mark('M-32 40H32M-26 40V-34M-18 40V-34M18 40V-34M26 40V-34M-30 -36H-14M14 -36H30', '#6a4a34', 2.6, .9)
    s.solid('M-9 38V-8L-12 -16L0 -30L12 -16L9 -8V38Z', '#c89a5c', 1.4)
    s.solid('M-14 14H14V22H-14Z', '#b0403a', 1.3)
    s.solid('M22 -52Q40 -54 42 -44Q44 -30 36 -28Q32 -32 30 -40Q20 -42 22 -52Z', '#fff6dc', 1.3)


def hypnosis_parchment(s):
    """An eye that has turned away from its spiral."""
    sheet(s, 38, 44)
    for y in (-46, 46):
        s.solid(f'M-44 {y - 7}H44a4 7 0 0 1 0 14H-44a4 7 0 0 1 0 -14Z', '#c8a468')
    s.mark('M0 -6a4 4 0 0 1 6 4a9 9 0 0 1 -16 4a13 13 0 0 1 14 -20a18 18 0 0 1 14 26', '#8a3fb0', 4.4, 1)
    s.mark('M-30 -8Q-16 -30 0 -30Q16 -30 30 -8Q16 16 0 16Q-16 16 -30 -8', '#8a3fb0', 4, 1)
    s.solid('M-9 28L-12 52L-4 47L0 53L5 47L12 52L9 28Z', '#2f7a44', 1.3)
    s.disc(0, 28, 10, '#3f9a54', None, 1.4)
    s.disc(0, 28, 5, '#7cc87a', None, 1)


def knight_scroll(s, opened=False):
    """Sealed; later its two halves lie apart, and there is room for what it held."""
    if opened:
        sheet(s, 42, 34)
        for y in (-34, 34): s.solid(f'M-50 {y - 9}H50a4 9 0 0 1 0 18H-50a4 9 0 0 1 0 -18Z', '#d0ac70')
        return s.mark('M-30 -18H30M-30 18H30', WRITING, 2.2, .5)
    with s.g(turn=-24):
        s.solid('M-54 -17L-40 -18L-22 -17H30L44 -18L54 -17a7 17 0 0 1 0 34L38 18L20 17H-30L-46 18L-54 17a7 17 0 0 1 '
            '0 -34Z', PARCHMENT)
        s.mark('M-52 -9H-16M14 -9H46M-50 -1q14 3 26 0M24 3q12 -2 24 1', '#a88a54', 1.2, .5)
        s.dot(-38, 4, 6, '#b8935a', .35, 3.4)
        s.dot(36, -4, 5, '#b8935a', .3, 3)
        s.disc(54, 0, 7, '#cbb07c', 17, 1.5)
        s.mark('M53 -9q6 9 0 17q-4 -6 -1 -10M-48 10H40', WRITING, 1.8, .7)
        s.solid('M-11 -18H11Q17 0 11 18H-11Q-5 0 -11 -18Z', '#2c4470', 1.4)
    s.solid('M-4 -22Q8 -24 16 -14Q26 -6 20 6Q20 20 6 21Q-6 28 -14 17Q-26 10 -21 -3Q-20 -18 -4 -22Z', '#b8342c')
    s.mark('M-9 -9H9V0Q7 8 0 11Q-7 8 -9 0ZM-6 2L0 -3L6 2', '#ffc8a8', 2.6, .9)


def scroll_piece(s, opened=False, swims=0):
    """Torn off. Its letters shine, and begin to move when it is read: `swims` is how far they have got."""
    if opened:
        s.solid('M-54 -34Q0 -30 54 -36L50 -14L56 -4L48 10L54 36Q0 30 -54 36Q-50 0 -54 -34Z', PARCHMENT)
        for i, w in enumerate((20, 18, 20, 15)):
            x, y = -40 + 6 * (-1) ** i * math.sin(swims * .8), -18 + i * 13 + 4 * math.sin(swims * (1 + i * .2))
            s.mark(f'M{x} {y}q{w / 2} {-7 * math.cos(swims)} {w} 0t{w} 0t{w} 0t{w} 0', '#12a890', 5, 1)
        return
    s.solid('M-22 -44L-10 -38L2 -46L14 -38L28 -44V32H-22Z', PARCHMENT)
    for i, w in enumerate((34, 40, 30, 38)): s.mark(f'M-14 {-26 + i * 13}q{w / 4} -6 {w / 2} 0t{w / 2 - 4} 0',
        '#12a890', 5, 1)
    s.solid('M-32 26H36a6 12 0 0 1 0 24H-32a6 12 0 0 1 0 -24Z', '#cfae74')
    s.disc(36, 38, 6, '#b8925a', 12, 1.4)
    s.mark('M35 32q5 6 0 11', WRITING, 1.8, .8)


def book_part(s, part):
    """Three parts of one thick volume: its front, its pages, its back with the spine."""
    if part == 1:
        s.solid('M-30 -42H26Q32 -42 32 -36V42H-30Z', '#8a2f4c')
        s.mark('M-20 -32H22V32H-20Z', 'gold', 3, 1)
        s.solid('M1 -16L13 0L1 16L-11 0Z', 'gold', 1.4)
    elif part == 2:
        s.solid('M-32 -34L24 -40L34 -30V32L-22 40L-32 30Z', '#d8c290')
        s.solid('M-32 -34L24 -40V26L-32 32Z', BONE, 1.3)
        written(s, -24, -22, 40, 6, 8.5)
        s.mark('M28 -34V28M31 -31V30', WRITING, 1.4, .7)
    else:
        s.solid('M-34 -42H-14V42H-34Q-40 0 -34 -42Z', '#5c1c34')
        s.solid('M-15 -42H32V42H-15Z', '#8a2f4c')
        for y in (-28, 0, 28): s.mark(f'M-36 {y}H-16', 'gold', 5, 1)
        s.mark('M-6 -32H22V32H-6Z', '#5c1c34', 3, 1)


def wall_picture(s):
    """Signs in four columns, in a frame that fits a door."""
    s.solid('M-52 -40H52V40H-52Z', OCHRE)
    s.solid('M-43 -31H43V31H-43Z', '#5a6a64', 1.5)
    for i, sign in enumerate((0, 1, 3, 4)):
        x = -37 + i * 20
        s.mark(f'M{x - 2} -24H{x + 14}V24H{x - 2}Z', '#22302c', 2, .7)
        with s.g(at=(x, -14), scale=(.6, .56)): s.mark(SIGNS[sign], '#f4e8c0', 7, 1)


# ---- Of the painter

PAINTS = '#fbfaf0', '#f0c42c', '#3f9a3c'


def paint(s, colour=PAINTS[0]):
    """A tube. Some has come out."""
    with s.g(turn=-14):
        s.solid('M-7 -36H7V-24H-7Z', 'pewter', 1.3)
        s.wire('M0 -38Q0 -54 14 -54Q29 -52 27 -38', 12, colour)
        s.solid('M-17 -15L-8 -26H8L17 -15L20 40H-20Z', 'silver')
        s.solid('M-18 -8H18L20 28H-20Z', colour, 1.4)
        s.solid('M-24 37H24V51H-24Z', 'silver', 1.4)
        for x in range(-18, 19, 6): s.mark(f'M{x} 40V48', INK, 1.6, .6)
        s.mark('M-11 -3L-12 23', '#fff', 4, .75)


def paints(s):
    for i, (x, turn) in enumerate(((-28, -14), (0, 0), (28, 14))):
        with s.g(at=(x, abs(x) * .2), turn=turn, scale=.76): paint(s, PAINTS[i])


def miniature(s, painted=True):
    """A small copy of the painting: a golden tree. White, yellow and green were missing."""
    s.solid('M-50 -42H50V42H-50Z', '#7a4a34')
    for x in (-50, 50):
        for y in (-42, 42): s.disc(x * .97, y * .97, 7, 'gold', None, 1.3)
    canvas = 'M-40 -32H40V32H-40Z'
    white, yellow, green = PAINTS if painted else ('#efe2c0',) * 3
    s.solid(canvas, white, 1.5)
    if s.shading: return
    edge = INK if painted else '#a08860'
    with s.inside(canvas):
        s.p('M-44 16Q-10 4 14 14T44 8V36H-44Z', green, edge, 2)
        s.oval(0, -8, 25, 20, yellow, edge, 2)
        s.p('M0 22V-16M0 6L-13 -7M0 0L13 -12', 'none', '#6a3c22' if painted else edge, 4.4 if painted else 2)
        for x, y in ((-17, -13), (-8, -21), (6, -22), (18, -3), (-18, 1), (9, -3)) if painted else ():
            s.oval(x, y, 3, None, '#fff0a0')


def bare_miniature(s): miniature(s, False)


def painted_miniature(s):
    """With the tubes that it was painted from."""
    with s.g(at=(0, -10)): miniature(s)
    with s.g(at=(4, 34), scale=.54): paints(s)


def splinter(s):
    """Broken off an old boat: a piece of plank with its nails, and tar that drips from its middle."""
    s.solid('M-62 -26L-44 -20L-58 -8L-40 -4L-56 8L-34 10H40L62 2L46 -6L64 -16L42 -26H-40Z', '#c0925c')
    s.mark('M-42 -16H50M-38 2H44M-30 -8H-16M34 -12H48', '#6a4426', 2.4, .7)
    for x in (-30, 44): s.disc(x, -18, 4.4, 'silver', None, 1.2)
    s.solid('M-18 -27Q8 -34 26 -27Q34 -16 28 -2L30 14V32Q26 40 22 32V18Q16 12 11 18V46Q6 55 1 46V18Q-4 12 -9 18V28Q-13 35 -17 28V8'
        'Q-28 -8 -18 -27Z', '#1c1a22')
    s.mark('M-12 -19Q6 -25 20 -19M-14 -8V4', '#b0bcd8', 5, .9)


def twig_brush(s):
    """Twigs, held by tar and cut even."""
    for x, top, colour in ((-17, -52, '#8a5a34'), (15, -54, '#7a4a2c'), (-7, -58, '#a87444'), (5, -50, '#946238')):
        s.wire(f'M{x * .5} 20Q{x * .4} -20 {x} {top}', 6, colour, 1.2)
    s.solid('M-13 12H13L25 50H-25Z', '#c09258')
    s.mark('M-8 22L-15 48M-3 22L-5 48M3 22L5 48M8 22L15 48', '#5a3820', 2.2, .8)
    s.solid('M-14 0Q0 -5 14 0L16 19Q0 25 -16 19Z', '#1c1a22')
    s.mark('M-9 4Q0 1 8 4', '#9aa4c0', 3.4, .9)


# ---- The sky

def moon_ornament(s):
    loop(s, -50, 'silver')
    s.solid('M6 -45A45 45 0 1 0 44 18A34 34 0 1 1 6 -45Z', 'silver')
    for a in (125, 160, 195): s.dot(*polar(34, a), 4.6, '#2c4470')
    s.solid('M14 -16L19 -5L31 -4L22 4L25 16L14 9L3 16L6 4L-3 -4L9 -5Z', '#a8d8ff', 1.4)


def sun_ornament(s):
    loop(s, -56)
    for i in range(12):
        with s.g(turn=i * 30):
            s.solid('M-8 -26Q-8 -36 0 -50Q4 -38 8 -26Z' if i % 2 else 'M-6 -26L0 -42L6 -26Z', 'gold', 1.4)
    s.disc(0, 0, 29, 'gold')
    s.disc(0, 0, 17, '#e0622c', None, 1.4)
    s.dot(-5, -6, 5, '#ffe0a0', .9)


def planet(s, ring=True, opened=0):
    """Saturn. A groove runs around him, and when his ring lies in it he opens, from 0 to 1."""
    if not opened: return closed_planet(s, ring)
    with s.g(turn=18 * opened - 18):
        s.solid(ring_of(60, 20, .7), '#e8d49c')
        s.solid('M-36 0A36 36 0 0 0 36 0Z', '#d89a4c')
        s.mark('M-28 17Q0 26 28 17', '#8a4a24', 4.4, .6)
        s.disc(0, 0, 36, '#2a1712', 11, 1.6)
        s.solid('M-60 0A60 20 0 0 0 60 0L42 0A42 14 0 0 1 -42 0Z', '#e8d49c')
        with s.g(at=(10 * opened, -20 * opened), turn=22 * opened):
            s.solid('M-34 0A34 34 0 0 1 34 0Q0 9 -34 0Z', '#d89a4c')
            s.mark('M-27 -14Q0 -8 27 -14', '#8a4a24', 4.4, .6)


def closed_planet(s, ring):
    with s.g(turn=-18):
        if ring:
            s.solid(ring_of(62, 19, .72), '#e8d49c')
        s.disc(0, 0, 36, '#d89a4c')
        with s.inside(circle(36)):
            s.mark('M-34 -8Q0 2 34 -8M-33 -13Q0 -4 33 -13M-15 -32Q0 -29 15 -32M-25 25Q0 33 25 25', '#f6cf92', 2.6, .5)
            s.mark('M-29 -17Q0 -10 29 -17M-24 -25Q0 -19 24 -25M-30 18Q0 27 30 18', '#8a4a24', 4.4, .6)
            s.mark('M-20 -21Q0 -15 22 -21M-34 11Q0 25 34 11M-20 30Q0 35 18 30', '#a85c2c', 1.4, .6)
            s.dot(13, 21, 5, '#c2622e', .8, 2.6)
            s.dot(12, 20.6, 2.4, '#f0b070', .8, 1.2)
            s.mark('M-40 0Q0 19 40 0', '#3a1f16', 7 if ring else 6, .95)
        if not ring: return s.mark('M-34 6Q0 21 34 6', '#ffdca0', 2, .8)
        s.solid('M-62 0A62 19 0 0 0 62 0L45 0A45 13.7 0 0 1 -45 0Z', '#e8d49c')
        s.mark('M-54 2A54 16 0 0 0 54 2', '#8a6a3c', 2, .8)


def bare_planet(s): planet(s, False)


def saturn_ring(s):
    with s.g(turn=-18):
        s.solid(ring_of(58, 24, .66), '#e8d49c')
        s.mark('M-48 0a48 19.5 0 1 0 96 0a48 19.5 0 1 0 -96 0', '#8a6a3c', 2.4, .8)


def earth_and_moon(s):
    s.wire('M-10 34V50M-10 50H10Q40 46 38 -8', 4.4, 'brass')
    s.solid('M-26 48H6V56H-26Z', 'brass')
    s.disc(-10, 0, 36, '#3a84b8')
    s.patch('M-36 -20Q-22 -36 -6 -30Q-2 -20 -12 -14Q-14 -2 -24 -2Q-36 -6 -36 -20ZM4 -10Q18 -18 24 -4Q22 14 10 22Q0 14 '
        '4 -10ZM-30 14Q-18 12 -14 24Q-20 30 -26 26Z', '#58a84c')
    s.mark('M-36 -18Q-26 -32 -12 -33', '#fff', 4, .7)
    s.disc(38, -24, 15, '#d0d0c8')
    s.dot(34, -28, 3.4, '#8a8a88', .8)
    s.dot(43, -19, 2.6, '#8a8a88', .8)


def spinner(s):
    """A wheel to turn a telescope by."""
    for i in range(5): s.wire('M0 0L' + ' '.join(n(v) for v in polar(34, i * 72 - 90)), 6, 'iron')
    s.wire('M-36 0a36 36 0 1 0 72 0a36 36 0 1 0 -72 0', 9, '#b8402c')
    for i in range(5): s.disc(*polar(38, i * 72 - 54), 8, '#b8402c', None, 1.4)
    s.disc(0, 0, 13, 'brass')
    s.solid('M-5 -5H5V5H-5Z', '#1f130e', 1)


# ---- Out of the woods and the garden

def berries(s, part=1):
    """Three twigs, and no two alike."""
    places = (((-16, 6), (8, -2), (0, 26)), ((-18, -8), (10, 14), (-12, 20)), ((-20, 16), (4, 24), (16, 2)))[part - 1]
    for x, y in places: s.wire(f'M4 -42Q{x * .4} {y - 26} {x} {y}', 3, '#5a4426', 1.1)
    side = -1 if part == 2 else 1
    with s.g(at=(4, -38), scale=(side, 1)):
        s.solid('M0 2Q10 -18 40 -10Q32 12 0 2Z', '#4a9a44')
        s.mark('M4 0Q18 -4 32 -6', '#c8e890', 2, .8)
    for x, y in places:
        s.disc(x, y, 15, '#c4283c')
        s.dot(x - 5, y - 6, 4, '#fff', .8)
        s.dot(x + 2, y + 9, 2.4, INK, .7)


def seeds(s):
    """Of a lemon. One has begun to sprout."""
    s.wire('M18 -24Q16 -38 26 -46', 3.6, '#5aa83c', 1.2)
    s.solid('M25 -44Q28 -60 46 -58Q44 -42 25 -44Z', '#7cc04c', 1.3)
    for x, y, turn in ((-24, -18, 70), (18, -8, 8), (-34, 20, -20), (2, 26, 100), (38, 30, -50)):
        with s.g(at=(x, y), turn=turn):
            s.solid('M0 -20Q13 -4 11 8Q6 18 0 18Q-6 18 -11 8Q-13 -4 0 -20Z', '#f0dfa4')
            s.mark('M-4 -4Q-6 4 -3 11', '#fff', 3, .8)


def half_lemon(s):
    s.disc(0, 0, 46, '#e8b820', 44)
    s.disc(-1, -1, 40, '#fff8d8', 38, 1)
    for i in range(8):
        with s.g(turn=i * 45): s.patch('M0 -5L-11 -28Q0 -38 11 -28Z', '#f6d02c')
    for i in (0, 3, 5): s.dot(*polar(20, i * 45 - 90), 3.4, '#fffbe8')


def buds(s):
    """They burst when they are touched."""
    s.wire('M0 54Q2 30 -22 8M1 40Q6 10 18 -16M0 46Q20 36 32 30', 5, '#3f7a34')
    s.solid('M-2 46Q-26 50 -36 34Q-16 26 -2 46Z', '#5aa83c', 1.4)
    for x, y, k, turn in ((-24, -4, 1, -20), (36, 22, .74, 28)):
        with s.g(at=(x, y), turn=turn, scale=k):
            s.solid('M0 -32Q22 -12 18 6Q12 20 0 20Q-12 20 -18 6Q-22 -12 0 -32Z', '#f0682a')
            s.mark('M-8 -12Q-12 -2 -8 6', '#fff0a8', 5, .95)
            s.solid('M-18 2L-9 8L0 0L9 8L18 2Q16 24 0 24Q-16 24 -18 2Z', '#4a8a3c', 1.4)
    for i in range(10): s.mark('M' + 'L'.join(f'{n(16 + x)} {n(-28 + y)}' for x, y in (polar(24, i * 36),
        polar(33 if i % 2 else 29, i * 36))), '#ffd84c', 4.4, 1)
    s.solid([(16 + x, -28 + y) for x, y in (polar(22 if i % 2 else 12, i * 22.5) for i in range(16))], '#d8321c')
    s.disc(16, -28, 9, '#fff0a8', None, 1)


def steam_drops(s):
    """Drops from a poisonous blossom, and what rises from them."""
    for x, k in ((-22, 1), (4, -1), (28, 1)):
        s.mark(f'M{x} -14q{10 * k} -10 0 -20t0 -20', '#ffffff', 6, .75)
    for x, y, k in ((-24, 22, .8), (28, 18, .72), (2, 26, 1.15)):
        with s.g(at=(x, y), scale=k):
            s.solid('M0 -28Q20 -2 18 10Q14 26 0 26Q-14 26 -18 10Q-20 -2 0 -28Z', '#8fd03c')
            s.mark('M-9 4Q-10 14 -3 18', '#f6ffd0', 5, .95)


def straw_doll(s):
    s.solid('M-48 -14Q-52 -4 -46 6L46 4Q52 -6 48 -16Q0 -8 -48 -14Z', STRAW)
    s.solid('M-12 -14H12L34 48L22 44L12 52L0 45L-12 52L-22 44L-34 48Z', STRAW)
    s.solid('M-14 -18Q-22 -34 -12 -44L-16 -56L-4 -50L2 -60L8 -50L18 -54L13 -43Q22 -32 14 -18Z', STRAW)
    s.mark('M-6 10L-20 42M0 8V42M6 10L20 42M-5 -42Q-8 -32 -4 -22M5 -42Q8 -32 5 -22M-44 -6H-36M36 -8H44', '#8a5c20', 2,
        .8)
    for d in ('M-13 -18Q0 -12 13 -18', 'M-14 7Q0 13 14 7', 'M-33 -13V5', 'M33 -14V4'): s.wire(d, 5, '#b8342c', 1.1)


def lily(s, half=0):
    """An emblem in two halves: 1 is the left one, 2 the right one."""
    if half == 0:
        for one in (1, 2): lily(s, one)
        return
    with s.g(scale=(1 if half == 2 else -1, 1)):
        s.solid('M3 6Q10 -34 34 -34Q52 -30 48 -10Q42 4 32 -4Q38 -14 30 -17Q18 -12 16 12H3Z', 'gold')
        s.solid('M1 -56Q18 -34 15 -10Q12 4 8 12H1Z', 'gold')
        s.solid('M1 22H12Q16 40 28 42Q16 54 1 50Z', 'gold')
        s.solid('M1 10H22V24H1Z', JADE, 1.5)
        s.mark('M6 -36Q9 -22 6 -2', '#fff6d0', 3, .8)


# ---- Stones

def lava_crystal(s):
    s.solid('M-46 30L-30 14L0 22L30 12L46 32L28 48H-26Z', '#3a2a30')
    for d, lit in (('M-24 26L-40 -10L-28 -24L-10 20Z', 'M-28 -24L-22 24L-38 -10Z'),
            ('M12 26L28 -22L42 -12L34 24Z', 'M28 -22L24 25L13 24Z'), ('M-14 28L-18 -28L0 -56L18 -26L14 30Z',
            'M0 -56L-2 28L-13 26L-17 -28Z')):
        s.solid(d, '#f0541c')
        s.patch(lit, '#ffd84c', .85)
    s.mark('M-30 36L-18 30L-8 38M12 40L24 32', '#ff9a3c', 3, .9)


def element(s, outline, colour, sign, light):
    """For the arch. A sign is cut into each, and each has a shape of its own."""
    s.solid(outline, colour, 2)
    with s.g(scale=.8): s.mark(outline, light, 3, .55)
    s.solid(sign, light, 1.5)


def earth_stone(s):
    element(s, 'M-30 -44H30L44 -30V30L30 44H-30L-44 30V-30Z', '#3f7a3c', 'M-20 24Q-30 -20 22 -26Q26 20 -20 24Z',
        '#c8f08c')
    s.mark('M-26 30L12 -16M-8 8V-8M-2 2H12', '#2a5a2a', 3, 1)


def fire_stone(s):
    element(s, 'M4 -56Q10 -36 32 -20Q48 -4 44 18Q36 48 0 48Q-36 48 -44 18Q-48 -4 -28 -20Q-2 -34 4 -56Z', '#b8321c',
        'M2 -24Q22 0 18 20Q14 36 0 36Q-16 36 -18 18Q-18 6 -8 -2Q-6 6 -1 8Q6 -6 2 -24Z', '#ffc83c')
    s.patch('M0 14Q10 24 5 31Q0 34 -5 31Q-10 24 0 14Z', '#fff6c8')


def water_stone(s):
    element(s, 'M-46 0A46 46 0 0 1 46 0A46 46 0 0 1 -46 0Z', '#2468b0',
        'M-32 12Q-26 -26 4 -24Q26 -20 22 0Q16 10 8 4Q12 -8 0 -8Q-10 -4 -4 8Q6 20 32 10Q20 30 -4 28Q-26 26 -32 12Z',
        '#b8ecff')


def wax(s):
    """What is left of a thick candle."""
    s.solid('M-46 40Q-52 28 -36 26Q-30 20 -28 4L-26 -16Q-22 -24 0 -24Q22 -24 26 -16L28 0Q30 22 38 26Q52 30 46 40Q30 50 '
        '0 48Q-32 50 -46 40Z', '#f2e2b0')
    s.disc(0, -16, 25, '#fff4d0', 8, 1.4)
    s.wire('M0 -16Q-4 -28 6 -36', 3.4, '#3a2a24', 1)
    s.solid('M14 -11Q24 -10 24 0Q24 20 18 20Q12 18 13 4Z', '#fff8e0', 1.3)
    s.mark('M-18 -2Q-20 18 -26 30', '#fff', 5, .8)


# ---- Cups

def cup(s, blood=False, signs=False):
    """Richard's cup: with the blood of the tree, and then empty, with the writing that the blood brought out."""
    s.solid('M-8 8H8L6 34Q24 36 26 48H-26Q-24 36 -6 34Z', 'silver')
    s.disc(0, 20, 11, 'silver', 5.5, 1.4)
    s.solid('M-38 -38Q-38 10 0 14Q38 10 38 -38Z', 'silver')
    s.disc(0, -38, 38, '#c01c34' if blood else '#2e343e', 10, 1.7)
    if blood:
        s.mark('M-24 -40Q-6 -46 14 -43', '#ff9aa0', 3.4, .9)
        s.solid('M-30 -33Q-26 -30 -18 -29Q-16 -10 -22 -6Q-29 -8 -27 -20Q-30 -24 -30 -33Z', '#c01c34', 1.3)
    if signs:
        for x, sign in ((-25, 1), (-6, 0), (13, 4)):
            with s.g(at=(x, -20), scale=(.6, .46)): s.mark(SIGNS[sign], '#e0203c', 8, 1)
    else: s.mark('M-30 -20Q-24 2 -6 8', '#fff', 4, .7 if not blood else 0)


def blood_cup(s): cup(s, True)
def ritual_cup(s): cup(s, False, True)


# ---- Tools of the past

def shovel(s):
    s.wire('M0 -50V10', 7, OAK)
    s.wire('M-14 -54H14', 7, OAK)
    s.solid('M-22 2H22V26Q20 46 0 58Q-20 46 -22 26Z', 'pewter')
    s.solid('M-7 -6H7V14H-7Z', 'iron', 1.4)
    s.mark('M-14 10V28Q-12 40 -2 48', '#fff', 3.4, .75)


def pincers(s):
    """A cogwheel closes them, so that nobody has to come near."""
    for side in (-1, 1):
        with s.g(scale=(side, 1)):
            s.wire('M-7 2Q22 18 20 50', 9, '#b8402c')
            s.solid('M-10 6L4 -10Q34 -18 30 -44Q26 -58 6 -58L10 -48Q18 -44 17 -36L9 -37L14 -28L6 -29Q0 -20 -10 -12Z',
                'pewter')
    gear(s, 'gold', 17, 8)


def matches(s):
    for x, y, turn in ((-22, -26, -12), (-8, -32, -4), (8, -30, 6), (22, -25, 14)):
        with s.g(at=(x, y), turn=turn):
            s.solid('M-2.5 0H2.5V34H-2.5Z', '#e8cc94', 1.2)
            s.solid('M0 -12Q7 -6 5 2Q0 6 -5 2Q-7 -6 0 -12Z', '#d0301c', 1.2)
    s.solid('M-36 0H36V46H-36Z', '#2f5f86')
    s.solid('M-36 34H36V46H-36Z', '#4a2c24', 1.3)
    s.solid('M0 5Q13 16 8 26Q0 32 -8 26Q-13 16 0 5Z', '#ffc83c', 1.3)


def cage(s):
    s.wire('M-7 -50a7 7 0 1 0 14 0a7 7 0 1 0 -14 0', 3.6, 'gold', 1.2)
    if not s.shading: s.p('M-34 36V-8Q-32 -42 0 -42Q32 -42 34 -8V36Z', '#141a2c', op=.35)
    for x in (-34, -17, 0, 17, 34): s.wire(f'M0 -42Q{x} -38 {x} -6V36', 3.6, 'gold', 1.2)
    s.wire('M-34 -4H34', 4, 'gold', 1.2)
    s.wire('M-14 20H14', 4, OAK, 1.2)
    s.solid('M-40 34H40L36 50H-36Z', 'gold')
    for x, col in ((-20, 'silver'), (20, '#e0622c')): s.disc(x, 42, 5, col, None, 1.2)


def handkerchief(s):
    """Of fine linen, with a flower in its corner."""
    s.solid('M-6 -52Q2 -58 8 -51Q20 -20 48 6L38 14L36 28L22 26L14 40L2 32L-12 52L-20 34L-34 36L-34 20L-48 12Q-18 -20 '
        '-6 -52Z', '#fbfaf4')
    s.mark('M-2 -44Q-10 -10 -32 20M2 -44Q0 -6 2 31M5 -44Q14 -8 35 26', '#a8b0c0', 3, .8)
    s.mark('M-42 11L-29 14L-28 28L-17 27L-12 42L0 24L13 32L18 19L31 20L32 9L42 5', PLUM, 2.6, .9)
    for i in range(5): s.dot(*[v + w for v, w in zip(polar(5.4, i * 72), (-14, 12))], 3.8, '#d8608c')
    s.dot(-14, 12, 2.8, '#f0c42c')


def gloves(s):
    for x, turn, side, col in ((15, 16, 1, '#c87a9c'), (-15, -14, -1, '#e8a8c0')):
        with s.g(at=(x, 0), turn=turn, scale=(side, 1)):
            s.solid('M-16 34Q-17 14 -18 4L-30 -10Q-34 -18 -27 -21Q-20 -20 -14 -8L-13 -36Q-12 -44 -6 -44Q0 -44 0 -36L1 '
                '-46Q2 -53 8 -52Q13 -51 13 -44L13 -34Q16 -42 21 -40Q26 -38 25 -30Q24 0 18 34Z', col)
            s.mark('M0 -34V-8M13 -34L12 -8', INK, 2, .5)
            s.solid('M-20 32Q0 38 22 32L25 44L17 50L9 46L1 52L-7 46L-15 50L-23 44Z', '#fff4ec', 1.4)


def badger_knob(s):
    s.disc(0, 0, 48, 'brass')
    s.solid('M-34 -18Q-42 -34 -28 -36Q-18 -34 -16 -28Q0 -36 16 -28Q18 -34 28 -36Q42 -34 34 -18Q34 10 14 34Q0 42 -14 '
        '34Q-34 10 -34 -18Z', '#f6f2e6')
    for side in (-1, 1):
        with s.g(scale=(side, 1)):
            s.patch('M10 -28Q28 -26 27 -8Q22 16 10 28Q4 0 10 -28Z', '#22242c')
            s.dot(17, -5, 4.4, '#f0c860')
            s.dot(17, -5, 2, INK)
    s.disc(0, 30, 9, '#22242c', 7, 1.3)


def toad_knob(s):
    s.disc(0, 0, 48, 'copper')
    s.solid('M-38 12Q-36 -12 -24 -14Q-26 -34 -12 -32Q-4 -30 -4 -20H4Q4 -30 12 -32Q26 -34 24 -14Q36 -12 38 12Q28 36 0 '
        '36Q-28 36 -38 12Z', '#6a9a3c')
    for x in (-14, 14):
        s.disc(x, -20, 8.5, '#f0d048', None, 1.4)
        s.dot(x, -20, 5, INK, 1, 2.4)
    s.mark('M-32 10Q0 26 32 10', INK, 3.4, .9)
    for x, y, r in ((-22, 0, 3.4), (22, -2, 3), (0, -8, 3), (-8, 26, 3), (12, 28, 3.4)): s.dot(x, y, r, '#c8dc70', .9)


def carp(s, black=False):
    """Two of them swim round one another."""
    body, fin, spot = ('#2c3040', '#596078', '#8a94b4') if black else ('#f6f2e8', '#f0b8a0', '#e0522c')
    with s.g(scale=(-1, -1) if black else 1):
        s.solid('M22 22Q46 18 50 44Q34 40 30 48Q20 46 14 32Z', fin)
        s.solid('M-6 -30Q8 -46 22 -36Q20 -20 8 -14Z', fin, 1.4)
        s.solid('M-26 -2Q-40 10 -34 22Q-18 20 -12 8Z', fin, 1.4)
        s.solid('M-42 -34Q-20 -52 6 -26Q26 -4 24 30L14 34Q-2 18 -22 4Q-44 -10 -42 -34Z', body)
        s.patch('M-16 -33Q-2 -30 4 -18Q-6 -12 -14 -18Q-22 -26 -16 -33ZM8 4Q18 6 18 18Q10 18 4 10Z', spot)
        s.dot(-32, -28, 4, '#f0d048' if black else INK)
        s.dot(-32, -28, 1.8, INK)
        s.mark('M-22 -38Q-14 -26 -24 -12', INK, 2.2, .6 if not black else 0)
        if black: s.mark('M-22 -38Q-14 -26 -24 -12', spot, 2.4, 1)


def black_carp(s): carp(s, True)

"""The hall of the order's archives, as it is and as it was centuries earlier: the same walls, arches and shelves."""
import shade
from places import *
from tonight import TONIGHT

BACK, EYE = (330, 96, 1036, 446), (683, 316)
RACK = 452, 210, 306  # its middle, how wide, how tall


def way_to_corridor(s, x):
    """The archivist's door from within: it has gone up into the wall, and one sees the corridor."""
    y, w, h = BACK[3], 122, 246
    with s.wall(x):
        surround(s, x, y, w, h, 0, 'stone', f=16)
        with s.hole(rect(x - w / 2, y - h, x + w / 2, y), 18, s.across(s.t('stone', .2), s.t('stone', .44))):
            view(s, 'hall', x - w / 2 - 8, y - h - 8, x + w / 2 + 8, y + 8)
        with s.inside(rect(x - w / 2, y - h, x + w / 2, y)):
            leaf_of(s, x, y - 140, w, h, knob=0)
            s.p(rect(x - w / 2 - 2, y - h - 2, x + w / 2 + 2, y - h + 18), s.down((s.m['dark'], .6), (s.m['dark'], 0)))
        s.p(rect(x - w / 2, y - h, x + w / 2, y), 'none', s.t('stone', .02), 1.8)


def hall_within(film): return Nameless(film.m, BACK, EYE, 900, seed=3, within=film)


def hall(seed=3, colours=TONIGHT): return Place(colours, BACK, EYE, 900, seed=seed)


def near(seed=4, colours=TONIGHT):
    """For what is seen from near."""
    return Place(colours, (-80, -60, 840, 430), (380, 220), 900, seed=seed, w=760, h=520)


def walls(s, lit=.4, left=(286, 150, 20)):
    """The two sides have shelves up to the arches; in the middle of the far wall stands a round window.
    `left`: where the shelves of that side are."""
    s.shell('stone', 'chequer', 'vault', wall_lit=lit, floor_lit=.6)
    with s.quiet(.2, .5):
        for x in left: bookshelf(s, s.strip(x), w=104, h=290, rows=6)
        for x in (1210, 1330): bookshelf(s, s.strip(x), w=96, h=290, rows=6)


def cobweb(s, x, y, way):
    """In an upper corner. Nobody has dusted here for centuries."""
    ends = [(x + way * u, y + v) for u, v in ((96, 4), (84, 36), (58, 64), (30, 86), (4, 104))]
    for end in ends: s.p([(x, y), end], 'none', '#dfe8cc', 1.3, .6)
    for part in (.3, .5, .7, .9):
        at = [(x + (a - x) * part, y + (b - y) * part) for a, b in ends]
        for (a, b), (c, d) in zip(at, at[1:]):
            u, v = (a + c) / 2 - way * 5, (b + d) / 2 - 6
            s.p(f'M{n(a)} {n(b)}Q{n(u)} {n(v)} {n(c)} {n(d)}', 'none', '#dfe8cc', 1.2, .55)


def stripped(s, outline, mat, lit=.5, ink=2.4):
    s.p(outline, s.slant(s.t(mat, lit + .25), s.t(mat, lit), s.t(mat, lit - .22)), s.t(mat, .02), ink)


def shelf_rows(s, rows, size=2.7, lit=.5):
    """Boards with books on them, from near. Each row: where its books stand, and from where to where they reach."""
    s.p(rect(-10, -10, 770, 530), s.down(s.m['dark'], s.t('wood', .16)))
    top = -40
    for y, *parts in rows:
        for x0, x1 in parts:
            with s.g(at=(x0, y), scale=size): books(s, 0, (x1 - x0) / size, 0, (y - top - 20) / size)
        s.p(rect(-10, top, 770, top + 34), s.down((s.m['dark'], .7), (s.m['dark'], 0)))
        top = y + 22
        s.board((-20, y + 11), (780, y + 11), 24, s.m['wood'], lit)


def between_shelves(s):
    """What stands in the middle of a close-up has the hall's wall behind it, and shelves to both sides."""
    s.shell('stone', 'chequer', 'plain', wall_lit=.4, wall_tall=58, floor_size=110)
    with s.quiet(.2, .6):
        for x in (60, 700): s.p(rect(x - 90, -10, x + 90, 400), s.m['dark'], s.t('wood', .3), 14)
        for x in (-22, 618):
            for y in (120, 250, 390):
                with s.g(at=(x, y), scale=2.2): books(s, 0, 74, 0, 54)
                s.board((x - 4, y + 7), (x + 166, y + 7), 15, s.m['wood'], .45)


def side_light(s, hour='#081430'):
    """A torch burns somewhere to the left. What it does not reach has the colour of the hour."""
    s.ray((150, -70), (430, 500), 100, 330, s.m['lamp'][4], .3)
    s.glow(90, 60, 420, 360, s.m['lamp'][3], .34)
    shade.colour(s, 330, 230, hour, None, .88, .3)


# ---- Smoke: one cloud that rolls upwards. Its outline is a row of billows, and every few of them curl in.

SMOKE = ['#1e174e', '#40338a', '#6b59ba', '#a390e2', '#e0d6ff']


def curl(s, x, y, way, r, colour, w, op, turns=1.1, lead=0):
    """From there a line goes on and rolls in on itself, thinner and thinner. `lead`: how long it only sways before."""
    outer, inner, side, count = [], [], math.copysign(1, turns), lead + 26
    for i in range(count + 1):
        thick = w * (1 - i / count) ** .8 / 2
        outer.append((x + math.sin(way) * thick, y - math.cos(way) * thick))
        inner.append((x - math.sin(way) * thick, y + math.cos(way) * thick))
        left = min(1, (count - i) / 26) ** .85
        way += -.09 * side if i < lead else turns * math.tau / 26
        x, y = x + math.cos(way) * r * left * .24 * abs(turns), y + math.sin(way) * r * left * .24 * abs(turns)
    s.p(smooth([*outer[::2], *inner[::-2]], True), colour, op=op)


def cloud(s, x, y, wide, tall, phase=0):
    """Its foot at x, y. `phase` from 0 to 1 rolls each billow to where the next one was."""
    dark, low, own, light, rim = SMOKE
    count = max(5, round(tall / 66))

    def side(way, up):
        """On the outline: it spreads on the floor, rises, swells, and leans away as it grows thin."""
        up += .03 * math.sin(up * 17 + way)
        half = .33 + .64 * max(0, 1 - up) ** 4.5 + .24 * math.exp(-((up - .66) / .2) ** 2)
        half = (half + .05 * math.sin(up * 13 + way)) * min(1, max(0, 1.03 - up) * 3) ** .7
        return x + wide * (.2 * math.sin(up * 6.4 - .2) + way * half), y - 12 - tall * up

    left = [side(-1, (i + phase) / count) for i in range(count)]
    right = [side(1, (i + (phase + .5) % 1) / count) for i in range(count)]
    ring = [*left, *right[::-1], *((x + wide * v, y + 5 * (i % 2)) for i, v in enumerate((.62, .24, -.2, -.68)))]
    # Each billow: from where to where, how long and in which direction. They swell outwards, clockwise.
    rows = [(a, b, math.dist(a, b), math.atan2(b[1] - a[1], b[0] - a[0])) for a, b in zip(ring, ring[1:] + ring[:1])]
    outline = f'M{n(ring[0][0])} {n(ring[0][1])}' + ''.join(f'A{n(d * .55)} {n(d * .55)} 0 0 1 {n(b[0])} {n(b[1])}'
        for _, b, d, _ in rows) + 'Z'

    s.glow(x + wide * .1, y - tall * .46, wide * 1.7, tall * .7, own, .46)
    # Wisps that leave it: how high, where between its sides, and how they go on.
    for up, part, way, r, turns, lead in ((.86, .7, -1.1, 36, -1.1, 16), (.62, .84, -.7, 26, -1.1, 14),
            (.42, .1, -2.5, 25, 1.1, 14)):
        (l, v), (u, _) = side(-1, up), side(1, up)
        curl(s, l + (u - l) * part, v, way, r, light, 22, .34, turns, lead)
    s.p(outline, s.down((0, own, .12), (.3, own, .42), (.7, low, .62), (1, dark, .62)))
    with s.inside(outline):
        for i in range(count * 2 + 1):  # what rolls within: dark below, light on its shoulder
            up = (i / 2 + phase) / count
            (l, b), (r, _) = side(-1, min(1, up)), side(1, min(1, up))
            at, size = l + (r - l) * (.3, .7)[i % 2], (r - l) * .32 + 10
            s.oval(at + size * .2, b + size * .5, size, size * .8, s.round((0, dark, .5), (.6, dark, .26),
                (1, dark, 0)))
            s.oval(at - size * .2, b - size * .2, size * .8, size * .7, s.round((0, light, .44), (1, light, 0)))
        for a, b, d, way in rows:
            u, v = (a[0] + b[0]) / 2 + math.sin(way) * d * .1, (a[1] + b[1]) / 2 - math.cos(way) * d * .1
            s.oval(u, v, d * .62, d * .6, s.round((0, light, .5), (.6, own, .26), (1, own, 0)))
    s.p(outline, 'none', s.down((rim, .3), (rim, .75), (light, .5)), 2.2)
    for i, (_, (u, v), d, way) in enumerate(rows[:count * 2]):
        if (i + 1) % 3: curl(s, u, v, way + 1.14, min(d * .53, 40), rim, 4.4, .75)


def crow(s):
    """It sits where a candle stood."""
    s.wire('M-5 26V42M9 26V42M-12 43H2M3 43H16', 4, 'iron', 1.2)
    s.solid('M-52 32L-24 2Q-26 -22 -4 -32Q6 -46 22 -40Q32 -36 30 -28L52 -19L30 -15Q32 10 12 24Q-12 34 -26 20Z',
        '#2a2c3e')
    s.mark('M-32 20Q-6 22 10 0M-22 8Q-4 10 8 -10', '#8fa6d8', 2.4, .8)
    s.dot(20, -28, 3.6, '#ffd24a')


# ---- As it was: the wise man, the drawers, and what guards them

SAGE = '#b3a283', '#cdbd9c', '#e2d5b8', '#8e7c62'  # his robe, his skin, his beard, his hood


def sage(s):
    """Of stone, 500 tall. His hands are held out, 105 below the middle."""
    robe, skin, beard, hood = SAGE
    s.solid('M-66 -84Q-88 -212 0 -230Q88 -212 66 -84Z', hood, 2.4)
    s.solid('M-58 -104Q-128 -86 -136 -10L-158 270H158L136 -10Q128 -86 58 -104Q0 -84 -58 -104Z', robe, 2.6)
    s.mark('M-104 120L-116 262M-54 140L-60 262M0 150V262M54 140L60 262M104 120L116 262', hood, 7, .7)
    s.solid('M-36 -150Q-38 -200 0 -202Q38 -200 36 -150Q34 -104 0 -100Q-34 -104 -36 -150Z', skin, 2)
    for k in (-1, 1):
        s.mark(f'M{k * 8} -160Q{k * 18} -168 {k * 28} -158', beard, 6, 1)
        s.mark(f'M{k * 9} -148Q{k * 17} -142 {k * 25} -149', '#4a3d30', 3, 1)
    s.mark('M2 -152Q10 -132 0 -128', '#6b5a48', 3, .9)
    s.solid('M-37 -138Q-30 -112 -13 -120Q0 -126 13 -120Q30 -112 37 -138Q54 -64 28 -14Q10 34 0 48Q-10 34 -28 -14'
        'Q-54 -64 -37 -138Z', beard, 2)
    s.mark('M-24 -96Q-26 -40 -8 14M0 -104V30M24 -96Q26 -40 8 14M-8 -112H8', '#a8936f', 3.4, .8)
    for k in (-1, 1):
        s.solid(f'M{k * 104} -76Q{k * 152} 10 {k * 128} 96Q{k * 86} 150 {k * 50} 128L{k * 34} 88'
            f'Q{k * 70} 74 {k * 76} 6Z', robe, 2.4)
        s.mark(f'M{k * 110} -20Q{k * 118} 50 {k * 78} 112', hood, 6, .6)
    s.solid('M-56 98Q-40 78 0 90Q40 78 56 98Q52 132 0 136Q-52 132 -56 98Z', skin, 2.2)
    s.mark('M-34 94Q-30 112 -14 118M34 94Q30 112 14 118M0 92V120', '#857258', 3, .8)


METALS = dict(gold='#f0b83c', silver='#d4dce0', bronze='#a8602c')


def drawer(s, metal, w=108, h=150):
    """Shut, around 0 0. Its plate shows which key it wants."""
    stripped(s, rect(-w / 2, -h / 2, w / 2, h / 2), 'wood', .54, 2.6)
    panel(s, -w / 2 + 7, -h / 2 + 7, w - 14, h - 14, 'wood', .54, 5, True)
    k = w / 108
    with s.g(scale=k):
        s.solid('M-30 -34H30V22L0 42L-30 22Z', METALS[metal], 2.2)
        s.dot(0, -10, 8, '#160e0a')
        s.patch('M-4 -8H4L7 14H-7Z', '#160e0a')


def open_drawer(s, metal, part=1, w=108, h=150):
    """Pulled out, full of scrolls."""
    s.p(rect(-w / 2, -h / 2, w / 2, h / 2), s.m['dark'], s.t('wood', .02), 2.6)
    k, low = w / 108, 26 * part * w / 108
    s.p([(-w / 2 + 4, -h / 2 + 8), (w / 2 - 4, -h / 2 + 8), (w / 2 + 4, low - 8), (-w / 2 - 4, low - 8)],
        s.down(s.t('wood', .16), s.t('wood', .42)), s.t('wood', .02), 2)
    for i in range(4):
        x = (-38 + i * 25) * k
        s.p(rect(x - 9 * k, -h / 2 + 16 + i % 2 * 9, x + 9 * k, low), s.across(s.t('paper', 1), s.t('paper', .7)),
            s.t('paper', .05), 1.6)
        s.oval(x, -h / 2 + 16 + i % 2 * 9, 9 * k, 4 * k, s.t('paper', .8), s.t('paper', .05), 1.4)
    with s.g(at=(0, low + 42 * k), scale=(1.08, .62)): drawer(s, metal, w, h)


def dice(s):
    five, two = ((-9, -9), (9, 9), (0, 0), (-9, 9), (9, -9)), ((-8, 8), (8, -8))
    for x, y, turn, spots in ((-20, 8, -12, five), (24, 2, 16, two)):
        with s.g(at=(x, y), turn=turn):
            s.solid('M-20 -20H20V20H-20Z', '#f4ead0', 2)
            for u, v in spots: s.dot(u, v, 4, '#7a1c34')


def lightning(s, x0, x1, y, seed, colour='#d8fff4', w=4):
    """One bolt from post to post."""
    rnd = random.Random(seed)
    d = [(x0, y), *((x0 + (x1 - x0) * i / 13, y + rnd.uniform(-26, 26)) for i in range(1, 13)), (x1, y)]
    s.p(line(d, False), 'none', '#2fb8a0', w * 3.4, .5)
    s.p(line(d, False), 'none', colour, w)
    for x, y in d[2:-2:4]: s.p([(x, y), (x + 22, y + 34), (x + 14, y + 58)], 'none', colour, w * .5, .8)

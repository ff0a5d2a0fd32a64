"""What the interface is made of: brass, leather and cut ice, and the signs on its buttons, about 20 across."""
from kit import *

INK = '#0a0810'
BRASS = ['#24150f', '#57361b', '#94652c', '#c99849', '#efcb84', '#fff3cd']
HIDE = ['#0f0b0e', '#1d1516', '#30221f', '#4a332b', '#6d4c39', '#a67c58']
FROST = ['#0b1c38', '#1d4770', '#4384ad', '#8cc9e0', '#d3f2fb', '#ffffff']
WORDS = '#fbf1dc'
LIGHT = (-.6, -.8)


def rectangle(w, h): return [(-w / 2, -h / 2), (w / 2, -h / 2), (w / 2, h / 2), (-w / 2, h / 2)]


def plaque(w, h, c, x=0, y=0):
    """A rectangle with its corners cut off, clockwise."""
    a, b = w / 2, h / 2
    return [(x + p, y + q) for p, q in ((c - a, -b), (a - c, -b), (a, c - b), (a, b - c), (a - c, b), (c - a, b),
        (-a, b - c), (-a, c - b))]


def disc(r, sides=24, x=0, y=0, turn=.5):
    return [(x + r * math.cos((i + turn) * math.tau / sides - math.pi / 2),
        y + r * math.sin((i + turn) * math.tau / sides - math.pi / 2)) for i in range(sides)]


def ring(outer, inner): return line(outer) + ' ' + line(inner[::-1])


def bevel(s, outer, inner, ramp=BRASS, lit=.52, spread=.34):
    """The band between two outlines: each of its faces has the light that falls on it."""
    k = len(outer)
    for i in range(k):
        a, b, c, d = outer[i], outer[(i + 1) % k], inner[(i + 1) % k], inner[i]
        dx, dy = b[0] - a[0], b[1] - a[1]
        if not (dx or dy): continue
        facing = (dy * LIGHT[0] - dx * LIGHT[1]) / math.hypot(dx, dy)
        colour = tone(ramp, lit + spread * facing)
        s.p([a, b, c, d], colour, colour, .5)


def gem(s, x, y, rx, ry=None, ramp=FROST, lit=.55, edge=1.6):
    """A cut stone of ice."""
    ry = ry or rx * 1.35
    o = [(x, y - ry), (x + rx, y), (x, y + ry), (x - rx, y)]
    m = [(x + (p - x) * .42, y + (q - y) * .42) for p, q in o]
    s.p(o, tone(ramp, lit), INK, edge * 2)
    bevel(s, o, m, ramp, lit, .4)
    s.p(m, tone(ramp, lit + .22))


def plate(s, w, h, c=8, t=3, hide=(.5, .26), rim=BRASS, lit=.46, x=0, y=0, op=1):
    """What can be pressed and what holds words: leather in a rim of brass, and its shadow."""
    s.p(plaque(w - 2, h - 2, c, x, y + 1), '#04040a', op=.45)
    w, h = w - 4, h - 4
    s.p(plaque(w, h, c, x, y), INK)
    i = plaque(w - 2, h - 2, c - .6, x, y), plaque(w - 2 - 2 * t, h - 2 - 2 * t, c - .6 - t * .59, x, y)
    bevel(s, *i, rim, lit)
    s.p(i[1], s.down(tone(HIDE, hide[0]), tone(HIDE, hide[1])), INK, 1.4, op)
    j = plaque(w - 5 - 2 * t, h - 5 - 2 * t, c - 1.5 - t * .59, x, y)
    s.p(line([j[7], j[0], j[1]], False), 'none', '#ffe9cf', 1, .18)


def corner(s, x, y, sx, sy, big=34, c=13, stone=True):
    """The brass corner of an old book; x y is where its edges would meet."""
    P = lambda pts: [(x + sx * p, y + sy * q) for p, q in (pts if sx * sy > 0 else pts[::-1])]
    o, i = P([(c, 0), (big, 0), (big - 5, 8), (8, big - 5), (0, big), (0, c)]), P([(c + 1.4, 3.4), (big - 6, 3.4),
        (big - 8, 6.4), (6.4, big - 8), (3.4, big - 6), (3.4, c + 1.4)])
    s.p(o, INK, INK, 2.4)
    bevel(s, o, i, BRASS, .55, .36)
    s.p(i, s.slant(BRASS[4], BRASS[3], BRASS[2]) if sx + sy > -2 else s.slant(BRASS[5], BRASS[3]))
    if stone: gem(s, x + sx * big * .36, y + sy * big * .36, big * .115, big * .15, edge=.9)


def sign(s, d, w=0, fill=None):
    """A shape, or with `w` a line of that width."""
    if w:
        s.p(d, 'none', INK, w + 2.6)
        s.p(d, 'none', fill or BRASS[4], w)
    else:
        s.p(d, fill or s.slant(BRASS[5], BRASS[4], BRASS[3]), None)
        s.p(d, 'none', INK, 1.3)


def wheel(s, x, y, r=10):
    with s.g(at=(x, y), scale=r / 10):
        spokes = ' '.join(f'M0 0 L{n(10.5 * math.cos(a))} {n(10.5 * math.sin(a))}'
            for a in (i * math.tau / 8 for i in range(8)))
        s.p(spokes, 'none', INK, 4.4)
        s.oval(0, 0, 6.6, None, 'none', INK, 5)
        s.p(spokes, 'none', BRASS[4], 2)
        s.oval(0, 0, 6.6, None, 'none', BRASS[4], 2.4)
        s.oval(0, 0, 2.2, None, BRASS[5])


def book(s, x, y, k=1):
    with s.g(at=(x, y), scale=k):
        s.p('M0 -6 Q-5 -10 -11 -7 V7 Q-5 4 0 8 Q5 4 11 7 V-7 Q5 -10 0 -6 Z',
            s.across(BRASS[4], BRASS[5], BRASS[2], BRASS[4]), INK, 1.8)
        s.p('M0 -6 V8', 'none', INK, 1.6)
        s.p('M-8 -3.4 q3 -1 5.4 .4 M-8 1 q3 -1 5.4 .4 M8 -3.4 q-3 -1 -5.4 .4 M8 1 q-3 -1 -5.4 .4', 'none', BRASS[1],
            1.3)


def flag(s, x, y, k=1):
    with s.g(at=(x, y), scale=k):
        s.p('M-6 -9 V10', 'none', INK, 4.6)
        s.p('M-5 -8 L9 -4 L-5 2 Z', s.slant(BRASS[5], BRASS[3]), INK, 1.8)
        s.p('M-6 -9 V10', 'none', BRASS[4], 2.2)


def pin(s, x, y, turn=0, k=1):
    with s.g(at=(x, y), turn=turn, scale=k):
        s.p('M0 2 V10', 'none', INK, 4)
        s.p('M0 2 V10', 'none', BRASS[5], 1.6)
        s.p('M-4 -9 H4 L3 -3 Q7 -1 7 3 H-7 Q-7 -1 -3 -3 Z', s.across(BRASS[5], BRASS[3]), INK, 1.7)


def scroll(s, x, y, k=1):
    with s.g(at=(x, y), scale=k):
        s.p('M-7 -9 H7 V9 H-7 Z', s.slant(BRASS[5], BRASS[3]), INK, 1.8)
        s.p('M-4 -4.5 H4 M-4 0 H4 M-4 4.5 H1', 'none', BRASS[1], 1.6)
        for v in (-9, 9):
            s.p(f'M-9 {v} H9', 'none', INK, 5)
            s.p(f'M-9 {v} H9', 'none', BRASS[4], 2.4)


def again(s, x, y, k=1):
    with s.g(at=(x, y), scale=k):
        sign(s, 'M7.5 -2.5 A8 8 0 1 0 7 4.6', 2.6)
        s.p('M2.6 -3.6 L11.6 -2 L10 -10.6 Z', BRASS[5], INK, 1.4)


def sideways(s, x, y, to=1, k=1, fill=None):
    with s.g(at=(x, y), scale=(to * k, k)): sign(s, 'M-4 -11 L5 0 L-4 11', 4, fill)


def shard(s, o, mid, lit):
    """A crystal: an outline, and the point where its faces meet."""
    s.p(o, FROST[2], INK, 3)
    for a, b in zip(o, o[1:] + o[:1]):
        dx, dy = b[0] - a[0], b[1] - a[1]
        f = (dy * LIGHT[0] - dx * LIGHT[1]) / (math.hypot(dx, dy) or 1)
        c = tone(FROST if lit else ['#0a1322', '#13233a', '#1f3853', '#30506d', '#486c88', '#6d91a9'],
            (.62 if lit else .45) + .36 * f)
        s.p([a, b, mid], c, c, .5)


def crystals(s, lit):
    shard(s, [(-13, 20), (-25, 4), (-19, -8), (-10, 2), (-6, 20)], (-16, 4), lit)
    shard(s, [(13, 20), (6, 20), (11, -2), (20, -11), (26, 5)], (16, 3), lit)
    shard(s, [(-9, 21), (-11, -12), (1, -29), (11, -11), (10, 21)], (1, -9), lit)

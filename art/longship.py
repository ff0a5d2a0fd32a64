"""What the deck of the longship and its close-ups share: the ice around her, ropes, shields, sails and fire."""
import things
from places import *

# Night blue ice, old oak, and red and cream for all that is woven or painted.
SHIP = dict(CHAPTER['one'], wood=ICE['wood'], stone=ICE['berg'], iron=ICE['iron'], wall=ICE['berg'])
N, S, B, R, W, I, F, SH, A = ICE.values()  # night, snow, berg, rock, wood, iron, warm, shade, aurora
RED, CREAM, BLUE = '#a63a32', '#ead9b0', '#2f5f7c'


BOOT = 'M-4 -6Q8 -9 16 -4Q19 0 16 4Q8 9 -4 6ZM-8 -5V5Q-17 6 -17 0Q-17 -6 -8 -5Z'  # a woman's sole, heel on the left


def boot_print(s, x, y, size=1., turn=-90):
    """Of snow, where somebody has kicked."""
    with s.g(at=(x, y), turn=turn, scale=size):
        s.p(BOOT, '#eef8fc', op=.85)
        for u in (2, 7, 12, -12): s.p(f'M{u} -5V5', 'none', W[2], 1.6, .7)


def icicles(s, xs, y, long, seed=1, lit=.8):
    """Hanging from a line; xs are left and right."""
    rnd = random.Random(seed)
    x = xs[0]
    while x < xs[1]:
        w = long * rnd.uniform(.1, .2)
        l = long * rnd.uniform(.35, 1)
        s.p(f'M{n(x - w)} {n(y - 4)} h{n(2 * w)} L{n(x + w * .2)} {n(y + l)} Z',
            s.across((tone(S, lit), .95), (tone(S, lit - .3), .85)))
        s.p(f'M{n(x - w * .4)} {n(y)} L{n(x)} {n(y + l * .7)}', 'none', '#ffffff', max(.8, w * .2), .6)
        x += w * rnd.uniform(1.6, 3.4)


def shield(s, x, y, r, kind=0):
    """Round, of boards, with an iron boss. No two neighbours are painted alike."""
    one, two = ((RED, CREAM), (BLUE, CREAM), (CREAM, RED), (RED, BLUE))[kind % 4]
    s.oval(x, y, r, None, one, W[0], r * .07)
    with s.g(at=(x, y), scale=r / 40, turn=kind * 20):
        if kind % 2: s.p('M0 -37 A37 37 0 0 1 37 0 L0 0 Z M0 37 A37 37 0 0 1 -37 0 L0 0 Z', two)
        else:
            for i in range(4): s.p([polar(37, i * 90), polar(37, i * 90 + 30), polar(9, i * 90 + 45)], two)
        s.p('M-37 0 H37 M-30 -20 H30 M-30 20 H30', 'none', W[0], 1.4, .45)
    s.oval(x, y, r * .94, None, 'none', I[3], r * .1)
    s.oval(x, y, r * .27, None, s.slant(I[5], I[3], I[1]), W[0], r * .06)


def polar(r, a): return r * math.cos(math.radians(a)), r * math.sin(math.radians(a))


def rope(s, points, w=6, lit=.6, ink=True):
    """Laid rope through all points."""
    d = smooth(points) if len(points) > 2 else line(points, False)
    if ink: s.p(d, 'none', W[0], w + 2.4)
    s.p(d, 'none', tone(W, lit), w)
    s.p(d, 'none', tone(W, min(1, lit + .34)), w * .34, .8)


def strands(s, a, b, w):
    """The twist of a straight rope that is seen from near."""
    long = math.hypot(b[0] - a[0], b[1] - a[1])
    k = int(long / (w * .8))
    ux, uy = (b[0] - a[0]) / long, (b[1] - a[1]) / long
    for i in range(k):
        t = (i + .5) * long / k
        x, y = a[0] + ux * t, a[1] + uy * t
        s.p([(x - uy * w * .42 - ux * w * .2, y + ux * w * .42 - uy * w * .2),
            (x + uy * w * .42 + ux * w * .2, y - ux * w * .42 + uy * w * .2)], 'none', W[1], w * .13, .75)


def tongue(s, x, y, w, h, lean, fill):
    left, right = x - w / 2, x + w / 2
    s.p(f'M{n(left)} {n(y)} C{n(x - w * .7)} {n(y - h * .3)} {n(x - w * .2 + lean * .3)} {n(y - h * .55)} '
        f'{n(x + lean)} {n(y - h)} C{n(x + w * .2 + lean * .6)} {n(y - h * .62)} {n(x + w * .72)} {n(y - h * .34)} '
        f'{n(right)} {n(y)} Q{n(x)} {n(y + w * .2)} {n(left)} {n(y)} Z', fill)


def fire(s, x, y, h, phase=0, glow=.7, wide=1.0):
    """Flames of a wide fire that move from one picture to the next."""
    rnd = random.Random(phase * 7 + 3)
    if glow: s.glow(x, y - h * .4, h * 2, h * 1.7, F[3], glow)
    outer, middle, inner = s.down(F[2], F[2], F[1]), s.down(F[4], F[3], F[2]), s.down(F[5], F[5], F[4])
    for fill, size, at in ((outer, 1, ((-.42, .5), (.42, .46), (-.2, .8), (.2, .74), (0, 1))),
            (middle, .74, ((-.34, .5), (.34, .46), (-.14, .86), (.14, .8))), (inner, .42, ((-.12, .8), (.1, 1)))):
        for u, tall in at:
            tall *= h * size * rnd.uniform(.86, 1.08)
            tongue(s, x + u * h * wide, y, h * .36 * wide * (.6 + .4 * size), tall, rnd.uniform(-.07, .07) * h, fill)
    for _ in range(9):
        r = rnd.uniform(1, 2.4) * h / 80
        s.oval(x + rnd.gauss(0, h * .3), y - h * rnd.uniform(.7, 1.7), r, None, F[4], op=rnd.uniform(.5, 1))


def smoke(s, puffs, op=.8, colour=None):
    """Each puff: x, y and how large."""
    dark, light = colour or ('#59616e', '#c9d2da')
    for x, y, r in puffs:
        s.oval(x, y, r, r * .86, s.round((0, light, op), (.6, mix(light, dark, .5), op * .85), (1, dark, 0)))


def dragon_head(s, near=False):
    """A ship's beast that looks to the right; its neck begins at 0 0. From near one sees how it was carved, and its eye
    is left to whoever draws it."""
    line = .5 if near else 1
    s.p('M-46 0 Q-60 -74 -28 -112 Q4 -140 44 -128 L112 -112 Q124 -104 116 -92 L70 -86 Q60 -78 72 -74 L104 -70 Q110 '
        '-58 98 -54 L48 -50 Q24 -46 26 0 Z', s.slant('#e0a864', '#a86a38', '#5a3020'), W[0], 5 * line)
    if near: carving(s)
    for x, y, turn in ((-40, -92, -40), (-54, -58, -64), (-54, -22, -84)):  # mane
        with s.g(at=(x, y), turn=turn):
            s.p('M-12 6 Q-4 -34 22 -36 Q12 -18 16 8 Z', s.slant('#d2584a', RED, '#5a1c22'), W[0], 4 * line)
            if near: s.p('M-4 2 Q0 -20 14 -28 M5 3 Q4 -10 12 -18', 'none', '#f0a08a', 1.6, .7)
    s.p('M-8 -126 Q-18 -168 14 -186 Q8 -160 24 -132 Z', s.slant(CREAM, '#a88a5c'), W[0], 4 * line)
    for x in (78, 94, 108): s.p(f'M{x - 5} -91 L{x} -76 L{x + 5} -92 Z', CREAM, W[0], 2 * line)
    s.p('M-10 -100 Q10 -126 40 -118', 'none', '#ffe0a8', 5 * line, .8)
    if near: return
    s.oval(110, -107, 4, None, W[0])
    s.p('M-16 -40 q18 -14 32 0 M-18 -18 q18 -14 34 0', 'none', W[0], 5, .7)
    s.oval(30, -104, 13, None, W[0])
    s.oval(30, -104, 9.4, None, SH[2])
    s.oval(27, -107, 3.4, None, '#ffffff')


def carving(s):
    """Scales down the neck, a curled nostril, a tongue, and a collar of brass."""
    s.p('M52 -84 Q76 -84 92 -83 Q112 -84 122 -76 Q108 -77 98 -75 Q80 -74 62 -76 Z', '#c84a3a', W[0], 1.6)
    for row in range(6):
        y, left = -88 + row * 12, -44 + 5 * (row % 2) - row * .6
        for i in range(6 - row // 3):
            x = left + i * 12
            s.p(f'M{n(x)} {y} q6 11 12 0', 'none', W[0], 1.7, .75)
            s.p(f'M{n(x + 2)} {y - 1} q4 6 8 0', 'none', '#f0c080', 1.2, .6)
    s.p('M100 -110 q14 -7 13 5 q-3 7 -9 2 q-1 -5 4 -5', 'none', W[0], 2)
    s.p('M54 -98 Q78 -104 98 -98 M56 -64 Q76 -66 96 -62', 'none', W[0], 1.6, .6)
    s.p('M58 -120 l36 8 M62 -113 l24 5', 'none', '#5a3020', 1.3, .6)
    for x in (84, 97): s.p(f'M{x - 4} -71 L{x} -80 L{x + 4} -70 Z', CREAM, W[0], 1)
    s.p('M-49 -18 Q-12 -8 25 -18 L26 0 H-46 Z', s.down(GOLD[4], GOLD[2]), W[0], 2)
    for x in range(-36, 22, 12): s.oval(x, -6, 2.2, None, GOLD[5], W[0], 1)

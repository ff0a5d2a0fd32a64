"""What is found on the ship and carried from there: drawn like all in things.py, about 100 across."""
import things
from kit import *

LEATHER = '#8a4b2a'


def bag(s):
    """For a journey."""
    s.wire('M-20 -22Q-20 -48 0 -48Q20 -48 20 -22', 6, LEATHER)
    s.solid('M-46 -18Q-24 -26 0 -26Q24 -26 46 -18Q56 14 50 38Q0 48 -50 38Q-56 14 -46 -18Z', LEATHER)
    s.solid('M-46 -18Q0 -34 46 -18L44 -8Q0 -22 -44 -8Z', 'brass', 1.4)
    s.solid('M-9 -24h18v18q-9 6 -18 0Z', 'gold', 1.4)
    s.dot(0, -14, 2.6, INK)
    for x in (-32, 32): s.solid(f'M{x-5} -12h10l1 52q-6 2 -12 1Z', '#5a2c1c', 1.2)
    s.mark('M-46 30Q0 41 46 30', '#f0c890', 1.6, .5)


# ---- In the bag: seven small things

def moon(s): s.solid('M14 -42A43 43 0 1 0 38 26A35 35 0 1 1 14 -42Z', 'silver')


def sun(s):
    for k in range(12):
        a, b, c = (things.polar(r, k * 30 + d) for r, d in ((25, -9), (47 if k % 2 else 39, 0), (25, 9)))
        s.solid([a, b, c], 'gold', 1.3)
    s.disc(0, 0, 25, '#f0a030')
    s.mark('M-15 0a15 15 0 1 0 30 0a15 15 0 1 0 -30 0', '#fff0b0', 2.4, .7)


def ribbon(s, col='#3c8a78'):
    s.solid('M-4 6L-26 46L-14 42L-6 50L6 8ZM4 6L26 46L14 42L6 50L-6 8Z', col)
    for side in (-1, 1):
        with s.g(scale=(side, 1)):
            s.solid('M2 0Q26 -34 48 -20Q54 0 46 18Q26 26 2 2Z', col)
            s.mark('M10 0Q28 -8 42 -4', INK, 2, .4)
    s.solid('M-9 -10h18v20h-18Z', col, 1.4)


def cameo(s):
    s.disc(0, 0, 34, 'gold', 43)
    s.disc(0, 0, 26, '#a8543c', 35, 1.4)
    s.solid('M-1 -28C-13 -28 -16 -18 -14 -12L-20 -3L-15 -1L-17 4L-14 7Q-15 13 -6 12Q-5 20 -17 25Q0 36 17 25'
        'Q8 18 8 7Q14 4 14 -4Q24 -7 20 -17Q14 -24 9 -20Q6 -28 -1 -28Z', '#f4e6cc', 1)
    s.mark('M-12 -14Q0 -18 8 -8', '#8a6a4c', 1.6, .7)


IN_THE_BAG = dict(month=moon, clock=things.watch, beads=things.pearls, sun=sun, cameo=cameo, ribbon=ribbon)


# ---- Fire

def lick(s, x, y, w, h, lean, fill):
    """A tongue that swings one way and tips over the other."""
    at = lambda u, v: f'{n(x + w * u + lean * (v * v * 1.5 - v * .5))} {n(y - h * v)}'
    s.p(f'M{at(-.5, 0)}C{at(-.72, .2)} {at(-.34, .42)} {at(-.27, .6)}C{at(-.2, .76)} {at(-.1, .88)} {at(0, 1)}'
        f'C{at(.03, .84)} {at(.24, .72)} {at(.25, .54)}C{at(.26, .42)} {at(.74, .26)} {at(.5, 0)}'
        f'Q{at(0, -.06)} {at(-.5, 0)}Z', fill)


def fire(s, x0, x1, y, tall, seed, wide=46, deep=20):
    """It runs along a table from x0 to x1, whose edge is at y: tall tongues behind, low ones before them, each hotter
    within."""
    warm, r, long = ICE['warm'], random.Random(seed), x1 - x0
    many, tongues = round(long / wide * 2), []
    for i in range(many):
        back = (i * .618 + r.uniform(0, .2)) % 1
        x = x0 + wide * .3 + (long - wide * .6) * (i + .5 + r.uniform(-.3, .3)) / many
        high = tall * (.5 + .5 * math.sin(math.pi * (x - x0) / long)) * (.26 + .6 * back ** 1.5) * r.uniform(.8, 1.25)
        tongues.append((x, y - deep * back, wide * (.7 + .7 * back) * r.uniform(.8, 1.2), high,
            r.choice((-1, 1)) * r.uniform(.1, .3) * high))
    tongues.sort(key=lambda one: one[1])
    low = round(long / wide * 1.5)
    tongues += [(x0 + long * (i + .5 + r.uniform(-.2, .2)) / low, y + r.uniform(-3, 3), wide * r.uniform(.9, 1.2),
        tall * r.uniform(.12, .24), r.choice((-1, 1)) * tall * .05) for i in range(low)]
    glow = [(x0 + long * u, y - deep - wide * r.uniform(.1, .4)) for u in (.04, .2, .4, .6, .8, .96)]
    s.p(smooth([(x0, y - wide * .1), *glow, (x1, y - wide * .1)]) + 'Z', s.down((warm[2], .8), (warm[3], .95)))
    for fill, part in ((s.down((warm[2], .86), (warm[2], .96), (warm[1], .96)), 1), (s.down(warm[3], warm[3], warm[2]), .7),
            (s.down(warm[5], warm[4], warm[3]), .42)):
        for x, foot, w, high, lean in tongues: lick(s, x, foot, w * part, high * part, lean * part, fill)
    for x, foot, _, high, lean in tongues:  # what tears itself off
        if high > tall * .6 and r.random() < .6:
            with s.g(at=(x + lean * 1.2, foot - high * 1.1), turn=lean / high * 60):
                s.p(f'M0 {n(-high * .1)}Q{n(high * .05)} 0 0 {n(high * .04)}Q{n(-high * .05)} 0 0 {n(-high * .1)}Z',
                    warm[3])
    for _ in range(int(long / 16)):
        s.oval(r.uniform(x0, x1), y - tall * r.uniform(.7, 1.5), r.uniform(.01, .024) * tall, None, warm[4],
            op=r.uniform(.5, 1))


# ---- Pictures that the rows ask for by their path

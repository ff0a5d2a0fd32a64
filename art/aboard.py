"""What is found on the ship and carried from there: drawn like all in things.py, about 100 across."""
import sys
from pathlib import Path

import things
from kit import *

RED, WOOL, LEATHER, STEEL = '#b8323a', '#f2e8d8', '#8a4b2a', '#5d7488'


def bag(s):
    """Vozo's travelling bag."""
    s.wire('M-20 -22Q-20 -48 0 -48Q20 -48 20 -22', 6, LEATHER)
    s.solid('M-46 -18Q-24 -26 0 -26Q24 -26 46 -18Q56 14 50 38Q0 48 -50 38Q-56 14 -46 -18Z', LEATHER)
    s.solid('M-46 -18Q0 -34 46 -18L44 -8Q0 -22 -44 -8Z', 'brass', 1.4)
    s.solid('M-9 -24h18v18q-9 6 -18 0Z', 'gold', 1.4)
    s.dot(0, -14, 2.6, INK)
    for x in (-32, 32): s.solid(f'M{x-5} -12h10l1 52q-6 2 -12 1Z', '#5a2c1c', 1.2)
    s.mark('M-46 30Q0 41 46 30', '#f0c890', 1.6, .5)


def nail_scissors(s):
    for side in (-1, 1):
        with s.g(scale=(side, 1)):
            s.solid('M-4 4L6 -46Q12 -20 6 6Z', 'silver', 1.4)
            s.wire('M3 4Q6 14 12 20', 6, 'gold', 1.4)
            s.wire('M4 32a12 13 0 1 0 24 0a12 13 0 1 0 -24 0', 5.4, 'gold', 1.4)
    s.disc(0, 0, 4, 'brass', None, 1.2)


def flashlight(s, lit=True):
    """Brown's: of yellow metal, so that one finds it in the dark."""
    s.solid('M-52 -11H18V11H-52Q-57 0 -52 -11Z', '#c98a2e')
    s.solid('M16 -12L34 -20H48V20H34L16 12Z', '#3c4654')
    s.disc(48, 0, 6, '#fff0b8' if lit else '#8fb0c0', 19, 1.4)
    for x in (-44, -36, -28): s.mark(f'M{x} -10v20', INK, 2.4, .6)
    s.solid('M-14 -15h16v8h-16Z', RED, 1.2)


def extinguisher(s):
    s.wire('M8 -44Q36 -42 34 -8L30 10', 5, '#2a2a30', 1.4)
    s.solid('M24 8h12l5 20h-18Z', '#2a2a30', 1.4)
    s.solid('M-26 -20Q-26 -36 -6 -36Q14 -36 14 -20V46Q-6 54 -26 46Z', '#d33a30')
    s.solid('M-13 -46h14v11h-14Z', 'brass', 1.4)
    s.solid('M-24 -54L12 -50V-44H-14Z', 'iron', 1.3)
    s.solid('M-22 -4H10V20H-22Z', '#f0e4c8', 1.2)
    s.patch('M-6 0Q3 8 -2 16H-10Q-15 9 -6 0Z', '#e0722c')
    s.mark('M-20 -22V40', '#ffd0b8', 3, .55)


def chained_anchor(s, links=True):
    with s.g(at=(6, 10), turn=14, scale=.86): things.anchor(s, 'pewter')
    if links:
        for k, (x, y) in enumerate(((17, -36), (10, -46), (-2, -49), (-15, -47), (-26, -41), (-35, -31), (-40, -19))):
            s.wire(f'M{x-6} {y}a6 {4 if k % 2 else 6} 0 1 0 12 0a6 {4 if k % 2 else 6} 0 1 0 -12 0', 3, 'gold', 1.2)


def drape_tie(s):
    """A cord as thick as a thumb, with two tassels."""
    s.wire('M-30 20Q-44 -34 0 -36Q44 -34 30 20', 8, '#d9a440')
    for k in range(9):
        a = 200 + k * 17.5
        x, y = 36 * math.cos(math.radians(a)), 2 + 38 * math.sin(math.radians(a))
        s.mark(f'M{x-3:.1f} {y+2:.1f}l6 -4', '#7a4a18', 1.8, .8)
    for x in (-30, 30):
        with s.g(at=(x, 24), scale=.86): things.tassel(s, '#d9a440')


def warm_coat(s):
    """Red, with white wool: what Vozo wears on the ice."""
    s.solid('M-20 -38L-46 -22Q-56 8 -54 32L-38 34L-32 2ZM20 -38L46 -22Q56 8 54 32L38 34L32 2Z', '#a02a34')
    s.solid('M-26 -38Q0 -28 26 -38Q34 0 38 46Q0 56 -38 46Q-34 0 -26 -38Z', RED)
    s.mark('M0 -24V46', INK, 2, .6)
    for y in (-6, 12, 30): s.wire(f'M-8 {y}h16', 3.4, '#e8c070', 1)
    for x, y, r in ((-24, -36, 10), (-15, -27, 10), (-5, -22, 9), (5, -22, 9), (15, -27, 10), (24, -36, 10),
            (-46, 35, 7), (-55, 34, 6), (46, 35, 7), (55, 34, 6)):
        s.disc(x, y, r, WOOL, None, 1.2)


def climbing_hook(s):
    """Claws that bite from above, and a ring for the rope below: light, and made for ice."""
    s.wire('M0 -34V30', 7, 'silver')
    s.wire('M0 -34Q-42 -48 -44 -4M0 -34Q42 -48 44 -4M0 -34Q22 -30 19 2', 6.4, 'silver')
    for d in ('M-50 -8L-42 16L-38 -8Z', 'M50 -8L42 16L38 -8Z', 'M14 -1L18 20L24 -1Z'): s.solid(d, 'silver', 1.3)
    s.solid('M-8 0h16v22h-16Z', RED, 1.4)
    s.wire('M-10 40a10 10 0 1 0 20 0a10 10 0 1 0 -20 0', 4.6, 'gold', 1.4)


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


IN_THE_BAG = dict(month=moon, clock=things.watch, beads=things.pearls, sun=sun, cameo=cameo, ribbon=ribbon,
    warmclothesplus=warm_coat)


# ---- Fire

def fire(s, x0, x1, y, tall, seed, wide=46):
    """It runs along a table from x0 to x1: tongue beside tongue, hotter within."""
    warm = ICE['warm']
    for colour, part, op in ((warm[1], 1, .66), (warm[2], .82, .8), (warm[3], .58, .85), (warm[4], .36, .9)):
        r, x = random.Random(seed), x0
        d = f'M{n(x0)} {n(y)}'
        while x < x1 - 4:
            w = min(wide * r.uniform(.7, 1.4), x1 - x)
            high = tall * part * r.uniform(.3, 1) * (.6 + .4 * math.sin(math.pi * (x + w / 2 - x0) / (x1 - x0)))
            tip, lean = x + w * r.uniform(.4, .75), w * .2
            d += (f'C{n(x - lean)} {n(y - high * .4)} {n(tip - w * .1)} {n(y - high * .6)} {n(tip)} {n(y - high)}'
                f'C{n(tip + w * .1)} {n(y - high * .7)} {n(x + w + lean)} {n(y - high * .4)} {n(x + w)} '
                f'{n(y - tall * part * .14)}')
            x += w
        s.p(d + f'L{n(x1)} {n(y)}Q{n((x0 + x1) / 2)} {n(y + tall * .12)} {n(x0)} {n(y)}Z',
            s.down((colour, op), (colour, op), (colour, op * .5)))
    r = random.Random(seed)
    for _ in range(int((x1 - x0) / 16)):
        s.oval(r.uniform(x0, x1), y - tall * r.uniform(.5, 1.3), r.uniform(.01, .024) * tall, None, warm[4],
            op=r.uniform(.5, 1))


# ---- Pictures that the rows ask for by their path

def save_as(sheet, path):
    """Writes one more drawing, at a path seen from where the own one goes."""
    own = sys.argv[1]
    sys.argv[1] = str(Path(own).parent / path)
    Path(sys.argv[1]).parent.mkdir(parents=True, exist_ok=True)
    sheet.save()
    sys.argv[1] = own

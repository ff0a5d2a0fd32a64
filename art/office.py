"""What belongs to the agency: cards, amulet and report, the liner in the harbour, the cat. The office, its films, the
search in its computer and the bar have it from here."""
import cast
from kit import *

BRASS, IVORY = 'brass', '#e6d8b4'
AGENT = dict(anna='#b5363a', james='#2f5690', brown='#3f7a4c')  # whose coat has which colour
SKY, SNOW, WARM = (ICE[name] for name in ('night', 'snow', 'warm'))


# ---- Things, as in things.py

def diamond(s, x=0, y=0, r=20):
    """The agency's sign."""
    s.solid(f'M{x} {y - r}L{x + r * .76} {y}L{x} {y + r}L{x - r * .76} {y}Z', 'gold')
    s.patch(f'M{x} {y - r * .5}L{x + r * .38} {y}L{x} {y + r * .5}L{x - r * .38} {y}Z', '#6cc7d6')
    s.patch(f'M{x} {y - r * .5}L{x + r * .38} {y}H{x - r * .38}Z', '#c9f2f6')


def access_card(s, who='anna', stands=False):
    """In the colour of its owner's coat. It `stands` in the scanner."""
    w, h, x, y = (34, 50, 0, -15) if stands else (50, 34, -23, 2)  # of the card, and the middle of the portrait
    s.solid(rounded(-w, -h, w, h, 8), AGENT[who])
    s.patch(rounded(5 - w, 5 - h, w - 5, h - 5, 5), '#ffffff', .14)
    s.solid(rounded(x - 20, y - 25, x + 20, y + 25, 3), '#cfe0e6', 1.2)
    if not s.shading and not isinstance(s, Ruler):
        keep = s.ink, s.full
        s.ink, s.full = 1.5, None  # who holds the card is drawn in full, the head on it is not
        with s.inside(rounded(x - 19, y - 24, x + 19, y + 24, 2)), s.g(at=(x, y - 3), scale=.123):
            cast.PEOPLE[who](s, 'glad')
        s.ink, s.full = keep
    if stands:
        diamond(s, -14, 29, 12)
        s.mark('M4 24H24M4 34H18', '#ffffff', 5, .85)
    else:
        diamond(s, 23, -10, 14)
        s.mark('M8 12H38M8 22H28', '#ffffff', 5, .85)


def amulet(s):
    """The key of a strongbox that has the same shape in its lock."""
    s.wire('M-30 -50Q-34 -18 0 -14Q34 -18 30 -50', 3, 'gold', 1.2)
    s.disc(0, -12, 6, 'gold')
    diamond(s, 0, 20, 33)
    s.mark('M0 -10V-4M-22 20h6M22 20h-6M0 50v-6', INK, 2, .6)


def report(s, signed=False):
    """Two typed pages about an amulet, under a clip."""
    s.solid('M-36 -48L40 -44L36 52L-40 48Z', '#cdb184')
    s.solid('M-38 -50H36V48H-38Z', '#f3e8cc')
    s.disc(-20, -32, 11, 'gold')
    s.dot(-20, -32, 5, '#2f9a5c')
    s.mark('M-4 -36H26M-4 -28H18', '#9a2c26', 3.4, .9)
    for i in range(6): s.mark(f'M-28 {-14 + i * 8}H{26 if i % 3 else 12}', '#54402a', 2, .7)
    if signed: s.mark('M-8 38q8 -14 12 -2t12 -3t10 -3', '#203765', 3.4, 1)
    s.solid('M-12 -58H12V-45H-12Z', 'silver')


def folder(s):
    """Open and empty."""
    s.solid('M-62 -40H-6L0 -36L6 -40H62V42H-62Z', '#c79a4e')
    s.solid('M-58 -36H-3V38H-58Z', '#efcf8a')
    s.solid('M3 -36H58V38H3Z', '#e6c078')
    s.solid('M30 -36V-46H54V-36Z', '#efcf8a')
    s.mark('M-46 -22H-16M-46 -12H-24', '#9a2c26', 3, .7)


def shut_folder(s):
    s.solid('M-60 -38H16L22 -48H56L60 -38V40H-60Z', '#c79a4e')
    s.solid('M-60 -28H60V40H-60Z', '#efcf8a')
    s.mark('M-42 -8H-2M-42 6H-16', '#9a2c26', 4, .7)


def cactus(s):
    s.solid('M-13 14V-30Q-13 -46 0 -46Q13 -46 13 -30V14Z', '#4f8a50')
    s.wire('M-10 0H-22Q-28 0 -28 -8V-18', 11, '#4f8a50')
    s.wire('M10 -8H20Q26 -8 26 -16V-26', 10, '#4f8a50')
    for x in (-6, 0, 6): s.mark(f'M{x} -36V10', '#1f5238', 1.6, .7)
    s.solid('M0 -44Q-14 -50 -10 -58Q-2 -60 0 -52Q2 -62 10 -58Q14 -50 0 -44Z', '#da7062')
    s.solid('M-24 14H24L18 44H-18Z', '#b4643c')
    s.solid('M-27 10H27V20H-27Z', '#da9660')


def cat(s):
    """She sits where the cactus stood."""
    fur = '#3a3f58'
    s.wire('M22 38Q46 38 40 14Q36 4 44 -4', 8, fur)
    s.solid('M-20 44Q-30 0 -4 -14Q26 -6 26 24Q28 40 22 44Z', fur)
    s.solid('M-26 -22L-26 -50L-11 -39H9L24 -50V-22Q22 -4 -1 -4Q-24 -4 -26 -22Z', fur)
    s.patch('M-14 44Q-16 16 -2 8Q12 16 10 44Z', '#e4e2e6', .9)
    s.patch('M-23 -42V-32L-16 -37ZM21 -42V-32L14 -37Z', '#d99a9a')
    for x in (-11, 10):
        s.dot(x, -24, 5.4, '#ffd98a', ry=6)
        s.dot(x, -24, 1.8, '#0d0709', ry=5)
    s.patch('M-4 -15H3L-.5 -11Z', '#e89a9a')
    s.mark('M-.5 -11q-4 5 -8 1M-.5 -11q4 5 8 1M-14 -14l-16 -3M-14 -11l-15 3M13 -14l16 -3M13 -11l15 3', '#e4e2e6', 1.6,
        .8)
    s.mark('M-2 22V42', fur, 1.8, .7)
    s.wire('M-14 -3Q0 4 13 -3', 5, '#b5363a')
    s.disc(0, 3, 4.4, 'gold')


# ---- Films

def from_behind(s, who, x, y, h, arms=('down', 'down')):
    """Somebody who stands at x, y and looks at what we look at."""
    with s.g(at=(x, y - h * 1325 / 1460), scale=round(h / 1460, 4)): cast.back(s, who, arms)


def case(s, x, y, k=1., col='#a3402e'):
    """A suitcase in somebody's hand."""
    with s.g(at=(x, y), scale=k):
        s.p('M-13 -44q13 -16 26 0', 'none', INK, 9)
        s.p('M-13 -44q13 -16 26 0', 'none', '#c79a6c', 5)
        s.p(rounded(-44, -42, 44, 24, 7), s.slant(mix(col, '#ffd9b0', .35), col, mix(col, '#150a12', .6)), INK, 3)
        for u in (-26, 18): s.p(rounded(u, -42, u + 8, 24, 1), '#e0ac4a', INK, 1.4)


# ---- The harbour

def funnel(s, x, y, w, h, lean=.12):
    """Red with a pale ring and a black top, leaning back."""
    at = lambda v, side: (x + h * v * lean + side * w / 2, y - h * v)
    ring = lambda a, b: [at(a, -1), at(b, -1), at(b, 1), at(a, 1)]
    s.p(ring(0, 1), s.across('#d9544a', '#a3322f', '#4d1420'), INK, 1.6)
    s.p(ring(.56, .74), s.across('#fff6e0', '#cdb99c'))
    s.p(ring(.82, 1), s.across('#3b4258', '#10131f'))


def smoke(s, x, y, size, colour='#8fb3cc', op=.3):
    """Three puffs that drift away."""
    for i in range(7):
        s.glow(x - size * i * .34, y - size * (.1 + .16 * i), size * (.22 + .1 * i), size * (.16 + .06 * i), colour,
            op * (1 - i / 9))


def liner(s, lit=1, steam=True):
    """From the side, her bow at the right, her waterline from -300 to 300 at 0. `lit`: how bright her windows are."""
    if steam:
        for x in (-104, -4, 96): smoke(s, x + 26, -196, 70)
    s.p('M226 -74 L236 -214 M-236 -74 L-232 -196 M236 -214 L330 -76 M236 -214 Q0 -176 -232 -196 M-232 -196 L-306 -72',
        'none', '#0c1424', 2.4)
    for x in (-118, -18, 82): funnel(s, x, -128, 46, 84)
    for x0, x1, y, shade in ((-176, 168, -134, .94), (-214, 206, -108, .86), (-246, 238, -82, .78)):
        white = s.across(*(tone(SNOW, shade - k) for k in (0, .22, .5)))
        s.p([(x0, y), (x1, y), (x1 + 12, y + 30), (x0 - 4, y + 30)], white, INK, 1.6)
        s.p([(x0 - 4, y), (x1 + 6, y)], 'none', '#ffffff', 3)
        for x in range(x0 + 14, x1 - 4, 18): s.p(rounded(x, y + 9, x + 10, y + 21, 2), mix('#28486a', WARM[4], lit))
    for x in range(-160, 130, 50):
        s.p(f'M{x} -140h30q-3 10 -15 10t-15 -10Z', '#e8d3a8', INK, 1.2)
    hull = 'M-306 -54 Q-150 -46 60 -48 Q220 -52 334 -74 Q316 -30 292 4 H-270 Q-300 -20 -306 -54 Z'
    s.p(hull, s.slant('#3d5f80', '#1d3350', '#0c1424'), INK, 2.4)
    with s.inside(hull): s.p('M-320 -10 H340 V10 H-320 Z', s.across('#b0443c', '#6e2a2c'))
    s.p('M-306 -52 Q-150 -44 60 -46 Q220 -50 334 -72', 'none', '#f4fbff', 4)
    for x in range(-272, 290, 20):
        s.oval(x, -30, 4, None, mix('#28486a', WARM[4], lit))
        if -250 < x < 250: s.oval(x + 8, -17, 3.2, None, mix('#28486a', WARM[3], lit))


def morning(s, w, h, sea=.66, stars=40, seed=4):
    """The sky before sunrise over the sea: night above, a warm line where the day comes from."""
    rnd = random.Random(seed)
    y = h * sea
    s.p([(0, 0), (w, 0), (w, h), (0, h)], s.down((0, SKY[2], 1), (sea * .45, SKY[3], 1), (sea * .74, SKY[5], 1),
        (sea * .9, WARM[4], 1), (sea, '#fff0cc', 1), (1, SKY[4], 1)))
    for _ in range(stars):
        s.oval(rnd.uniform(0, w), rnd.uniform(0, y * .45), rnd.choice((.6, .9, 1.3)) * max(1, h / 500), None, '#eaf6ff',
            op=rnd.uniform(.3, .9))
    s.glow(w * .62, y, w * .5, h * .3, '#fff0cc', .8)
    coast = [(0, y + 1), (0, y - h * .07), (w * .1, y - h * .1), (w * .2, y - h * .05), (w * .34, y - h * .075),
        (w * .46, y - h * .03), (w * .6, y + 1)]
    s.p(coast, mix(SKY[4], WARM[3], .25))
    s.p([(0, y), (w, y), (w, h), (0, h)], s.down(mix(SKY[5], WARM[4], .55), SKY[4], SKY[3], SKY[2]))
    for _ in range(int(24 + h / 16)):
        t = rnd.random() ** 1.5
        x, l = w * .62 + rnd.gauss(0, w * (.06 + .22 * t)), w * (.02 + .07 * t)
        s.p(f'M{n(x - l / 2)} {n(y + (h - y) * t)}h{n(l)}', 'none', '#fff0cc', max(1, h * .004 * (1 + t)),
            rnd.uniform(.3, .8))

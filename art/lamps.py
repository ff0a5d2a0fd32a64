"""Fire, and what carries it."""
from kit import *


def wisp(s, x, y, h=90, w=8, colour='#ffffff', op=.45, way=1):
    """Smoke, steam, breath: it rises from x, y."""
    at = [(x + way * math.sin(i * .62) * h * .07 * (.5 + i / 7), y - h * i / 10,
        w * math.sin(math.pi * min(1, .06 + i / 10.6)) ** .7 * (1 + i * .05)) for i in range(11)]
    with s.beneath(late=True):
        s.p(smooth([(u - k / 2, v) for u, v, k in at] + [(u + k / 2, v) for u, v, k in at[::-1]], True),
            s.down((colour, 0), (colour, op * .6), (colour, op), (colour, op * .2)))


def flame(s, x, y, h=22, glow=True):
    a = s.m['lamp']
    w = h * .36
    if glow: s.shine(*(s._to(x, y - h * .5) if s.flat else (x, y - h * .5)), h * 2.6, None, a[3], .6)
    for k, c in ((1, s.down((a[3], .95), (a[2], .95), (a[1], .8))), (.62, s.down(a[5], a[4], a[3]))):
        s.p(f'M{n(x)} {n(y)} C{n(x - w * k)} {n(y - h * .08)} {n(x - w * k)} {n(y - h * .45 * k)} {n(x + w * .1)} '
            f'{n(y - h * k)} C{n(x + w * .2)} {n(y - h * .6 * k)} {n(x + w * k)} {n(y - h * .38 * k)} {n(x)} {n(y)} Z',
            c)


def candle(s, x, y, h=34, r=5, lit=True):
    s.p(f'M{n(x - r)} {n(y - h)} V{n(y)} H{n(x + r)} V{n(y - h)} Z',
        s.across(s.t('paper', 1), s.t('paper', .8), s.t('paper', .5)), s.t('wood', .05), 1.2)
    s.p(f'M{n(x - r)} {n(y - h + 2)} v{n(h * .3)} q2 5 3.5 0 v{n(-h * .12)} q2 4 3 -2 L{n(x + r)} {n(y - h + 2)} Z',
        s.t('paper', 1))
    s.oval(x, y - h, r, r * .36, s.t('paper', .95), s.t('wood', .1), .8)
    s.p([(x, y - h), (x, y - h - 4)], 'none', s.t('wood', .05), 1.3)
    if lit: flame(s, x, y - h - 2, max(14, r * 3.4))


def candlestick(s, x, y, h=70, arms=3, mat='gold', lit=True):
    """Stands at x, y: on a table or, taller, on the floor."""
    def stem(d, w):
        s.p(d, 'none', s.t(mat, .03), w + 2.4)
        s.p(d, 'none', s.t(mat, .55), w)
        s.p(d, 'none', s.t(mat, .9), w * .3, .8)
    c = h * .34
    top = y - h + c
    k = h / 70
    s.oval(x, y - 2 * k, 15 * k, 5 * k, s.across(s.t(mat, .85), s.t(mat, .5), s.t(mat, .25)), s.t(mat, .02), 1.6)
    stem(f'M{n(x)} {n(y - 4 * k)} V{n(top)}', 4.4 * k)
    for t in (.2, .55): s.oval(x, y - h * t, 5.4 * k, 3.6 * k, s.across(s.t(mat, .9), s.t(mat, .4)), s.t(mat, .03), 1)
    for i in range(arms):
        a = (i - (arms - 1) / 2) * 19 * k
        if a: stem(f'M{n(x)} {n(top + 15 * k)} Q{n(x + a)} {n(top + 19 * k)} {n(x + a)} {n(top + 3 * k)}', 3 * k)
        s.oval(x + a, top + 2 * k, 7 * k, 2.6 * k, s.t(mat, .75), s.t(mat, .03), 1.2)
        candle(s, x + a, top + 1, c * .62, 3.6 * k, lit)


def torch(s, x, y, h=70, lit=True):
    """In an iron ring on the wall. Its flame reaches above x, y by half its height."""
    with s.facing(x, y, 12), s.g(scale=h / 70):
        x, y, k, h = 0, 0, h / 70, 70
        s.p([(x - 9, y - 6), (x + 9, y - 6), (x + 6, y + 16), (x - 6, y + 16)],
            s.slant(s.t('iron', .6), s.t('iron', .2)), s.t('iron', .02), 1.6)
        s.p([(x - 5, y - h * .45), (x + 5, y - h * .45), (x + 3, y + h * .2), (x - 3, y + h * .2)],
            s.across(s.t('wood', .8), s.t('wood', .3)), s.t('wood', .02), 1.6)
        s.p([(x - 9, y - h * .56), (x + 9, y - h * .56), (x + 6, y - h * .36), (x - 6, y - h * .36)],
            s.across(s.t('iron', .75), s.t('iron', .2)), s.t('iron', .02), 1.6)
        s.p([(x - 8, y - 2), (x + 8, y - 2)], 'none', s.t('iron', .7), 3.5)
        if lit:
            flame(s, x - 3, y - h * .52, h * .4, False)
            flame(s, x + 3, y - h * .52, h * .46, False)
            flame(s, x, y - h * .54, h * .62, False)
        q = s._to(x, y - h * .75)
    if lit:
        s.shine(*q, h * k * 2.1, None, None, .55)
        s.shine(*q, h * k * .8, None, s.m['lamp'][4], .5)


def chandelier(s, x, y, w=150, drop=80, arms=8, mat='gold', lit=True):
    """Hangs from x, y; its ring lies `drop` below. Not on a wall: where it is seen."""
    r, e, c = w / 2, w * .13, y + drop
    for i in range(int(drop * .62 / 7)):
        s.oval(x, y + 4 + i * 7, 2.2 if i % 2 else 1.2, 4.4, 'none', s.t(mat, .5), 1.5)
    at = sorted(((math.sin(t), math.cos(t)) for t in (math.tau * (i + .5) / arms for i in range(arms))))
    def ring():
        s.oval(x, c, r, e, 'none', s.t(mat, .02), 8)
        s.oval(x, c, r, e, 'none', s.t(mat, .55), 5.4)
        s.oval(x, c - 1.4, r, e, 'none', s.t(mat, .9), 1.2)
    for k, (q, p) in enumerate(at):
        if k == arms // 2:
            s.p(f'M{n(x - 7)} {n(c + 12)} Q{n(x - 15)} {n(c - 12)} {n(x - 4)} {n(c - 24)} L{n(x - 3)} '
                f'{n(y + drop * .58)} H{n(x + 3)} L{n(x + 4)} {n(c - 24)} Q{n(x + 15)} {n(c - 12)} {n(x + 7)} '
                f'{n(c + 12)} L{n(x)} {n(c + 24)} Z', s.across(s.t(mat, .92), s.t(mat, .6), s.t(mat, .25)),
                s.t(mat, .02), 1.8)
            ring()
        u, v = x + p * r, c + q * e
        d = f'M{n(x)} {n(c - 26)} Q{n(x + p * r * .55)} {n(v + 18)} {n(u)} {n(v)}'
        s.p(d, 'none', s.t(mat, .02), 4.6)
        s.p(d, 'none', s.t(mat, .62), 2.8)
        s.oval(u, v - 3, 8, 3, s.t(mat, .8), s.t(mat, .02), 1.3)
        candle(s, u, v - 4, 17, 3.4, False)
        if lit: flame(s, u, v - 23, 15, False)
    if lit: s.shine(x, c - 24, w * 1.15, w * .7, None, .5)


def lamp(s, x, y, h=70, mat='gold', shade='leaf', lit=True):
    """A lamp for a desk."""
    s.oval(x, y - 2, h * .22, h * .07, s.across(s.t(mat, .9), s.t(mat, .3)), s.t(mat, .02), 1.5)
    s.p([(x, y - 4), (x, y - h * .6)], 'none', s.t(mat, .02), 6)
    s.p([(x, y - 4), (x, y - h * .6)], 'none', s.t(mat, .7), 3.6)
    if lit:
        s.shine(x, y - h * .4, h * 2.1, h * 1.5, None, .6)
        s.p([(x - h * .34, y - h * .6), (x + h * .34, y - h * .6), (x + h * .5, y - 4), (x - h * .5, y - 4)],
            s.down((s.m['lamp'][4], .6), (s.m['lamp'][3], 0)))
    s.p(f'M{n(x - h * .4)} {n(y - h * .56)} Q{n(x - h * .34)} {n(y - h)} {n(x)} {n(y - h)} Q{n(x + h * .34)} '
        f'{n(y - h)} {n(x + h * .4)} {n(y - h * .56)} Q{n(x)} {n(y - h * .48)} {n(x - h * .4)} {n(y - h * .56)} Z',
        s.down(s.t(shade, .62), s.t(shade, .85), s.m['lamp'][4]) if lit else s.down(s.t(shade, .7), s.t(shade, .35)),
        s.t(shade, .02), 2)
    s.p(f'M{n(x - h * .26)} {n(y - h * .66)} Q{n(x - h * .24)} {n(y - h * .9)} {n(x - h * .08)} {n(y - h * .93)}',
        'none', '#ffffff', 2.4, .6)
    s.oval(x, y - h - 2, 3.2, None, s.t(mat, .8), s.t(mat, .02), 1)

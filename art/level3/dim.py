"""What makes a close-up a place: one pool of light, shade around it, and something near and dark at the edge."""
from kit import *

FAR = 1200


def pool(s, x, y, r, flat=.8, op=.74, warm=.34):
    """Only around x, y one sees well."""
    dark, a = s.m['dark'], r / FAR
    if warm: s.glow(x, y, r * 1.25, r * 1.25 * flat, s.m['lamp'][3], warm)
    s.oval(x, y, FAR, FAR * flat, s.round((0, dark, 0), (a * .7, dark, 0), (a * 1.25, dark, op * .55),
        (a * 2.1, dark, op), (1, dark, op)))


def gas_lamp(s, x, y, size=1):
    """On the wall, and lit."""
    with s.g(at=(x, y), scale=size):
        s.glow(0, -20, 190, 170, s.m['lamp'][4], .62)
        s.oval(0, 62, 17, 25, s.slant(s.t('gold', .9), s.t('gold', .4)), s.t('gold', .02), 2.6)
        for colour, w in ((s.t('gold', .02), 11), (s.t('gold', .66), 6.5), (s.t('gold', .98), 1.6)):
            s.p('M0 66Q-26 60 -24 38Q-18 18 0 22', 'none', colour, w)
        s.p('M-24 14H24L17 27H-17Z', s.slant(s.t('gold', .95), s.t('gold', .45)), s.t('gold', .02), 2.4)
        s.p('M-19 14Q-38 -16 -15 -50Q0 -58 15 -50Q38 -16 19 14Z', s.down('#fff6cc', '#ffd98a', '#f0a850'),
            s.t('gold', .04), 2.4)
        s.p('M0 8Q-12 -8 0 -34Q12 -8 0 8Z', '#ffffff', op=.9)
        s.glow(0, -18, 70, 70, '#fff0b8', .7)


def drape(s, x, wide, mat='cloth', lit=.16):
    """A curtain quite near, cut off by the edge. `wide` less than nothing: it hangs on the left of x."""
    way = 1 if wide > 0 else -1
    s.p(f'M{x} -10Q{x - way * 18} 150 {x + way * 16} 300Q{x + way * 34} 420 {x - way * 6} 530H{x + wide}V-10Z',
        s.across(*((s.t(mat, lit + .2), s.t(mat, lit), s.m['dark'])[::way])), s.m['dark'], 3)
    for k in (.22, .46, .7):
        u = x + wide * k
        s.p(f'M{n(u)} -10Q{n(u - way * 14)} 170 {n(u + way * 12)} 320T{n(u)} 530', 'none', s.m['dark'], 7, .7)
        s.p(f'M{n(u - way * 9)} -10Q{n(u - way * 23)} 170 {n(u + way * 3)} 320T{n(u - way * 9)} 530', 'none',
            s.t(mat, lit + .34), 2, .5)


def fern(s, x, y, long=190, seed=1):
    """Of a palm in its pot, before us."""
    rnd = random.Random(seed)
    for i in range(7):
        a = math.radians(-160 + i * 23 + rnd.uniform(-6, 6))
        r = long * rnd.uniform(.75, 1.1)
        tip = x + math.cos(a) * r, y + math.sin(a) * r
        mid = x + math.cos(a) * r * .55, y + math.sin(a) * r * .55 - 34
        at = lambda k: tuple((1 - k) ** 2 * p + 2 * k * (1 - k) * q + k * k * e for p, q, e in zip((x, y), mid, tip))
        s.p(smooth([at(k / 6) for k in range(7)]), 'none', '#070b10', 5)
        for k in range(3, 13):
            u, v = at(k / 12)
            for way in (-1, 1):
                b = a + way * 1.0 + .24
                e, w = 78 * (1.1 - k / 14), 11
                s.p([(u - math.sin(a) * w, v + math.cos(a) * w), (u + math.cos(b) * e, v + math.sin(b) * e + 8),
                    (u + math.sin(a) * w, v - math.cos(a) * w)], '#0a1016', '#22303a', .8)


def pillar(s, x, wide):
    """A column beside us, cut off by the edge. `wide` less than nothing: on the left."""
    way = 1 if wide > 0 else -1
    s.p([(x, -10), (x + wide, -10), (x + wide, 530), (x, 530)], s.across(*((s.t('stone', .34), s.t('stone', .16),
        s.m['dark'])[::way])), s.m['dark'], 3)
    for k in (.2, .45, .7): s.p([(x + wide * k, -10), (x + wide * k, 530)], 'none', s.m['dark'], 6, .8)
    s.p([(x + way * 3, -10), (x + way * 3, 530)], 'none', s.t('stone', .7), 2, .6)
    for y in (446, 474):
        s.p([(x - way * 14, y), (x + wide, y), (x + wide, y + 30), (x - way * 14, y + 30)], s.across(*((s.t('stone',
            .4),
            s.t('stone', .16), s.m['dark'])[::way])), s.m['dark'], 3)


def window_light(s, x, low=520):
    """It falls from high up on the left."""
    for k in range(3):
        s.p([(x - 150 - k * 12, -10), (x - 20 + k * 12, -10), (x + 250 + k * 30, low), (x - 20 - k * 30, low)],
            s.down((s.m['light'], .13), (s.m['light'], .02)))

"""The name of the game, its letters cut like ice with a chisel."""
from brass import *


def ridge(s, pts, half, ramp, lit=.52, spread=.42, closed=False, edge=None):
    """A stroke cut like a chisel's: two faces that meet in a ridge, and a small one at each end."""
    k = len(pts)
    half = half if isinstance(half, (list, tuple)) else [half] * k
    l, r, m, u = [], [], [], []
    for i, (x, y) in enumerate(pts):
        a, b = (pts[i - 1], pts[(i + 1) % k]) if closed else (pts[max(0, i - 1)], pts[min(k - 1, i + 1)])
        d = math.hypot(b[0] - a[0], b[1] - a[1])
        tx, ty = (b[0] - a[0]) / d, (b[1] - a[1]) / d
        l.append((x + ty * half[i], y - tx * half[i]))
        r.append((x - ty * half[i], y + tx * half[i]))
        m.append((x, y))
        u.append((tx, ty))
    if edge:
        if closed: s.p(ring(l, r), INK, INK, edge)
        else: s.p(l + r[::-1], INK, INK, edge)
        return
    if not closed:
        m[0] = (m[0][0] + u[0][0] * half[0] * .8, m[0][1] + u[0][1] * half[0] * .8)
        m[-1] = (m[-1][0] - u[-1][0] * half[-1] * .8, m[-1][1] - u[-1][1] * half[-1] * .8)
    face = lambda q, nx, ny: s.p(q, *[tone(ramp, lit + spread * (nx * LIGHT[0] + ny * LIGHT[1]))] * 2, .6)
    for i in range(k if closed else k - 1):
        j = (i + 1) % k
        tx, ty = u[i][0] + u[j][0], u[i][1] + u[j][1]
        d = math.hypot(tx, ty)
        tx, ty = tx / d, ty / d
        face([l[i], l[j], m[j], m[i]], ty, -tx)
        face([r[i], r[j], m[j], m[i]], -ty, tx)
    if not closed:
        face([l[0], r[0], m[0]], -u[0][0], -u[0][1])
        face([l[-1], r[-1], m[-1]], *u[-1])


def stem(x, h=8.6, top=0, low=100, lean=0):
    at = lambda t: (x + lean * t, top + (low - top) * t)
    return [at(0), at(.13), at(.5), at(.87), at(1)], [h * 1.5, h * 1.04, h * .94, h * 1.04, h * 1.5]


def arm(x0, x1, y, h=4.6, up=1): return [(x0, y), (x1 - 12, y), (x1, y - .01)], [h, h, h * 2]


def arc(cx, cy, r, a, b, h, k=14, ry=None, flare=1):
    t = [math.radians(a + (b - a) * i / k) for i in range(k + 1)]
    thick = [h * (.62 + .38 * abs(math.cos(q))) for q in t]
    if flare > 1:
        thick[0] *= flare
        thick[-1] *= flare
        thick[1] *= 1 + (flare - 1) * .4
        thick[-2] *= 1 + (flare - 1) * .4
    return [(cx + r * math.cos(q), cy + (ry or r) * math.sin(q)) for q in t], thick


LETTERS = dict(M=(112, [([(56, 78), (93, 2)], [4, 5.6]), stem(95, 8.6, 0, 100, 7), stem(17, 5.6, 0, 100, -7),
    ([(17, 2), (56, 80)], [8.6, 8])]), I=(34, [stem(17)]), R=(78,
    [([(34, 54), (50, 74), (66, 100)], [6, 7.6, 12]), ([(17, 7), (36, 6), (50, 10), (58, 20), (58, 34), (50, 46),
    (36, 52), (17, 52)], [4.6, 4.6, 6, 8, 8, 6, 4.6, 4.6]), stem(17)]),
    E=(66, [arm(17, 58, 6), arm(17, 50, 49), arm(17, 62, 94), stem(17)]), L=(62, [arm(17, 60, 94), stem(17)]),
    C=(88, [arc(50, 50, 41, -46, -314, 9.4, 20, 47, 1.7)]), K=(82,
    [([(74, 2), (56, 24), (24, 58)], [10, 5, 4.4]), ([(36, 46), (54, 72), (72, 100)], [7, 8, 12]), stem(17)]))


def keyhole(s, x, y, k=1, warm=True):
    d = 'M0 -21 A11.5 11.5 0 0 1 6.4 0 L11 24 H-11 L-6.4 0 A11.5 11.5 0 0 1 0 -21 Z'
    with s.g(at=(x, y), scale=k):
        if warm: s.glow(0, 0, 46, 50, '#ffb14d', .75)
        s.p(d, s.down('#fff4cf', '#ffd98a', '#ffb14d') if warm else INK, INK, 3)


def lock(s, x, y, r, ramp, sides=28):
    """The O: a ring one can look into, with light behind its keyhole."""
    s.p(disc(r * .82, sides, x, y), s.round('#3a2a2c', '#151a2e', '#0a1024'))
    keyhole(s, x, y + r * .02, r / 47)
    ring_ = [(x + (r - 6) * math.cos(q), y + (r - 6) * math.sin(q))
        for q in (i * math.tau / sides for i in range(sides))]
    return ring_, [8.6] * sides


def name(s, ramp=FROST, snow=True):
    """MIRELOCK, 100 high; returns its width."""
    x = 0
    gap = dict(MI=2, IR=2, RE=-1, LO=-8, OC=2)
    word, places = 'MIRELOCK', []
    for i, c in enumerate(word):
        x += gap.get(word[i - 1:i + 1], 0) if i else 0
        places.append((c, x))
        x += 106 if c == 'O' else LETTERS[c][0]
    for dark in (10, 0):
        for c, at in places:
            with s.g(at=(at, 0)):
                if c == 'O':
                    if not dark: s.p(disc(48, 28, 53, 50), '#0a1024')
                    o = lock(s, 53, 50, 52, ramp) if not dark else ([(53 + 46 * math.cos(i * math.tau / 28),
                        50 + 46 * math.sin(i * math.tau / 28)) for i in range(28)], [8.6] * 28)
                    ridge(s, *o, BRASS, closed=True, edge=dark)
                else:
                    for pts, half in LETTERS[c][1]: ridge(s, pts, half, ramp, edge=dark)
    if snow:
        for c, a, b, y, t in (('M', 4, 32, 1, 9), ('M', 80, 110, 1, 9), ('I', 4, 30, 1, 9), ('R', 4, 46, 1, 10),
                ('E', 4, 60, 1, 10), ('L', 4, 30, 1, 9), ('C', 32, 72, 1, 11), ('K', 4, 30, 1, 9), ('K', 64, 84, 0, 7),
                ('L', 32, 56, 89, 5), ('E', 30, 46, 44, 4)):
            x0 = dict(places[::-1])[c]
            s.snow_on([(x0 + a, y + 2), (x0 + a + (b - a) * .3, y), (x0 + a + (b - a) * .7, y), (x0 + b, y + 2)], t,
                seed=int(a + x0))
        for c, a, l in (('E', 40, 17), ('E', 48, 11), ('L', 42, 19), ('L', 50, 11), ('M', 8, 14), ('R', 66, 13),
                ('K', 70, 16), ('C', 50, 15), ('I', 14, 10)):
            x0 = dict(places[::-1])[c]
            s.p(f'M{n(x0 + a - 3.4)} 100 h6.8 l-3.4 {l} Z', s.down((FROST[5], .95), (FROST[3], .7)), INK, .8)
    return x


NAME = 634

"""Walls, floors and ceilings of rooms."""
from kit import *


def panel(s, x, y, w, h, mat='wood', lit=.5, b=5, raised=False):
    """A field with bevelled edges, x, y its upper left corner: doors, wainscots, drawers, coffers."""
    hi, lo = (lit + .2, lit - .24) if raised else (lit - .26, lit + .2)
    s.p([(x, y), (x + w, y), (x + w - b, y + b), (x + b, y + b)], s.t(mat, hi))
    s.p([(x, y), (x + b, y + b), (x + b, y + h - b), (x, y + h)], s.t(mat, hi - .05 if raised else hi + .05))
    s.p([(x + w, y), (x + w, y + h), (x + w - b, y + h - b), (x + w - b, y + b)], s.t(mat, lo + .04))
    s.p([(x, y + h), (x + b, y + h - b), (x + w - b, y + h - b), (x + w, y + h)], s.t(mat, lo))
    s.p(rect(x + b, y + b, x + w - b, y + h - b), s.slant(s.t(mat, lit + .08), s.t(mat, lit), s.t(mat, lit - .1)))


def rail(s, x0, x1, y, tall, out, mat='wood', lit=.5):
    """A moulding along the wall."""
    s.box(x0, y, x1, y + tall, 0, out, mat, lit, 0)
    with s.on(out=out):
        s.p([(x0, y + 1), (x1, y + 1)], 'none', s.t(mat, lit + .35), 1.6, .7)
        s.p([(x0, y + tall * .55), (x1, y + tall * .55)], 'none', s.t(mat, lit - .25), 1.2, .7)
        s.p(rect(x0, y + tall, x1, y + tall + 7), s.down((s.m['dark'], .45), (s.m['dark'], 0)))


def paper(s, x0, x1, mat='wall', low=104, wood='wood', lit=.42, figure=True):
    """Patterned paper above a wainscot."""
    _, y0, _, y1 = s.back
    top = y1 - low
    s.p(rect(x0, y0, x1, y1), s.down(s.t(mat, lit - .12), s.t(mat, lit + .04), s.t(mat, lit - .04)))
    if figure:
        for r, y in enumerate(range(int(y0) + 46, int(top) - 8, 34)):
            x = x0 + (22 if r % 2 else 0) + 10
            while x < x1 - 6:
                s.p(f'M{n(x)} {y - 13} q8 7 0 14 q-8 -7 0 -14 M{n(x)} {y + 1} q13 -3 12 -13 q-9 1 -12 13 q-3 -12 -12 '
                    f'-13 q-1 10 12 13 M{n(x)} {y + 1} v9', s.t(mat, lit + .16), op=.34)
                x += 44
    if low:
        s.p(rect(x0, top, x1, y1), s.down(s.t(wood, .4), s.t(wood, .3)))
        k = max(1, round((x1 - x0) / 64))
        w = (x1 - x0) / k
        for i in range(k): panel(s, x0 + i * w + 7, top + 15, w - 14, low - 34, wood, .4)
        rail(s, x0, x1, top - 5, 11, 6, wood, .5)
        rail(s, x0, x1, y1 - 13, 13, 5, wood, .36)
    rail(s, x0, x1, y0, 15, 12, wood, .4)


def blocks(s, x0, x1, mat='stone', tall=32, lit=.42, rough=.1, y0=None, y1=None):
    """Hewn stone in courses."""
    y0, y1 = s.back[1] if y0 is None else y0, s.back[3] if y1 is None else y1
    s.p(rect(x0, y0, x1, y1), s.t(mat, lit - .26))
    y = y1
    rnd = s.rnd
    while y > y0 + 3:
        h, x = min(tall * rnd.uniform(.85, 1.15), y - y0), x0 - rnd.uniform(0, 40)
        if y - h - y0 < 8: h = y - y0
        while x < x1:
            w = tall * rnd.uniform(1.2, 2.7)
            a, b = max(x, x0) + 1, min(x + w, x1) - 1
            x += w
            if b - a < 4: continue
            t = lit + rnd.uniform(-rough, rough)
            j = lambda: rnd.uniform(0, 1.6)
            s.p([(a + j(), y - h + 1 + j()), (b - j(), y - h + 1 + j()), (b - j(), y - 1 - j()),
                (a + j(), y - 1 - j())], s.t(mat, t))
            s.p(line([(a + 1, y - 3), (a + 2, y - h + 2.5), (b - 2, y - h + 2.5)], False), 'none', s.t(mat, t + .2),
                1.3, .6)
            if rnd.random() < .25:
                s.p(f'M{n(a + (b - a) * rnd.uniform(.2, .7))} {n(y - h * .75)} l4 7 l-3 6 l5 6', 'none',
                    s.t(mat, t - .2), 1.1, .7)
        y -= h


def plaster(s, x0, x1, mat='wall', lit=.5, wood=None):
    _, y0, _, y1 = s.back
    s.p(rect(x0, y0, x1, y1), s.down(s.t(mat, lit - .1), s.t(mat, lit + .05), s.t(mat, lit - .08)))
    for _ in range(int((x1 - x0) / 60)):
        x, y = s.rnd.uniform(x0 + 20, x1 - 30), s.rnd.uniform(y0 + 30, y1 - 50)
        s.p(f'M{n(x)} {n(y)} l7 12 l-4 9 l9 13', 'none', s.t(mat, lit - .2), 1.2, .5)
        s.oval(x, y, s.rnd.uniform(20, 50), s.rnd.uniform(10, 30),
            s.round((s.t(mat, lit + .14), .4), (s.t(mat, lit), 0)))
    if wood:
        rail(s, x0, x1, y1 - 16, 16, 6, wood, .42)
        rail(s, x0, x1, y0, 14, 10, wood, .4)


def boarded(s, x0, x1, mat='wood', lit=.42, wide=36):
    """Panelled from floor to ceiling: cabins, halls."""
    _, y0, _, y1 = s.back
    s.p(rect(x0, y0, x1, y1), s.down(s.t(mat, lit - .06), s.t(mat, lit), s.t(mat, lit - .1)))
    k = max(1, round((x1 - x0) / 84))
    w = (x1 - x0) / k
    cut = y1 - (y1 - y0) * .32
    for i in range(k):
        panel(s, x0 + i * w + 8, y0 + 26, w - 16, cut - y0 - 40, mat, lit)
        panel(s, x0 + i * w + 8, cut + 12, w - 16, y1 - cut - 34, mat, lit)
    rail(s, x0, x1, cut - 5, 10, 6, mat, lit + .08)
    rail(s, x0, x1, y1 - 14, 14, 5, mat, lit - .04)
    rail(s, x0, x1, y0, 15, 12, mat, lit)


def plates(s, x0, x1, mat='iron', lit=.42):
    """Riveted steel: ships, vaults."""
    _, y0, _, y1 = s.back
    s.p(rect(x0, y0, x1, y1), s.down(s.t(mat, lit - .06), s.t(mat, lit + .02), s.t(mat, lit - .12)))
    k = max(1, round((x1 - x0) / 120))
    w = (x1 - x0) / k
    for i in range(k):
        for a, b in ((y0, y0 + (y1 - y0) * .45), (y0 + (y1 - y0) * .45, y1)):
            x = x0 + i * w
            s.p(rect(x + 1, a + 1, x + w - 1, b - 1), s.slant((s.t(mat, lit + .2), .5), (s.t(mat, lit), 0),
                (s.t(mat, lit - .25), .5)), s.t(mat, lit - .28), 1.4)
            for j in range(7):
                for q in ((x + 7, a + 8 + j * (b - a - 16) / 6), (x + 7 + j * (w - 14) / 6, a + 8)):
                    s.oval(*q, 1.9, None, s.t(mat, lit + .28), s.t(mat, lit - .3), .6)
    rail(s, x0, x1, y1 - 12, 12, 8, mat, lit - .05)
    rail(s, x0, x1, y0, 14, 12, mat, lit)


def boards(s, mat='wood', lit=.46, wide=34):
    """Planks that run towards us."""
    x0, _, x1, y1 = s.back
    x = x0
    s.p(rect(x0, y1, x1, y1 + s.near), s.t(mat, lit - .3))
    while x < x1 - 1:
        w = min(wide * s.rnd.uniform(.85, 1.15), x1 - x)
        w = x1 - x if x1 - x - w < 9 else w
        z = -s.rnd.uniform(0, 150)
        while z < s.near:
            l = s.rnd.uniform(130, 260)
            a, b = max(0, z), min(s.near, z + l)
            t = lit + s.rnd.uniform(-.07, .07)
            z += l
            if b - a < 2: continue
            s.p(rect(x + .6, y1 + a, x + w - .6, y1 + b - 1.2), s.down(s.t(mat, t - .03), s.t(mat, t + .04)))
            s.p([(x + 1.8, y1 + a), (x + 1.8, y1 + b - 2)], 'none', s.t(mat, t + .26), 1, .5)
            for _ in range(2):
                u, v = x + w * s.rnd.uniform(.25, .85), s.rnd.uniform(a, b)
                s.p([(u, y1 + v), (u + 1, y1 + min(b, v + 50))], 'none', s.t(mat, t - .2), .9, .6)
            if b < s.near:
                s.oval(x + 6, y1 + b - 6, 1.1, None, s.t(mat, t - .3))
                s.oval(x + w - 6, y1 + b - 6, 1.1, None, s.t(mat, t - .3))
        x += w


def flags(s, mat='stone', lit=.44, size=58):
    """Worn slabs."""
    x0, _, x1, y1 = s.back
    s.p(rect(x0, y1, x1, y1 + s.near), s.t(mat, lit - .28))
    z = 0
    while z < s.near:
        d, x = min(size * s.rnd.uniform(.8, 1.1), s.near - z), x0 - s.rnd.uniform(0, size)
        while x < x1:
            w = size * s.rnd.uniform(.9, 1.8)
            a, b = max(x, x0) + 1, min(x + w, x1) - 1
            x += w
            if b - a < 5: continue
            t = lit + s.rnd.uniform(-.08, .08)
            j = lambda: s.rnd.uniform(0, 2)
            s.p([(a + j(), y1 + z + 1 + j()), (b - j(), y1 + z + 1 + j()), (b - j(), y1 + z + d - 1.5),
                (a + j(), y1 + z + d - 1.5)], s.slant(s.t(mat, t + .06), s.t(mat, t - .06)))
            s.p([(a + 2, y1 + z + d - 3), (b - 2, y1 + z + d - 3)], 'none', s.t(mat, t + .22), 1.2, .5)
            if s.rnd.random() < .12:
                u = a + (b - a) * .4
                s.p(line([(u, y1 + z + 2), (u + 6, y1 + z + d * .4), (u - 2, y1 + z + d * .7)], False), 'none',
                    s.t(mat, t - .22), 1, .7)
        z += d


def chequer(s, mat='stone', mat2=None, lit=.62, dark=.2, size=56):
    """Polished squares, light and dark."""
    x0, _, x1, y1 = s.back
    k = round((x1 - x0) / size)
    w = (x1 - x0) / k
    z, r = 0, 0
    while z < s.near:
        d = min(w, s.near - z)
        for i in range(k):
            t = (lit if (i + r) % 2 else dark) + s.rnd.uniform(-.03, .03)
            m = mat if (i + r) % 2 else mat2 or mat
            s.p(rect(x0 + i * w - .3, y1 + z - .3, x0 + (i + 1) * w + .3, y1 + z + d + .3),
                s.slant(s.t(m, t + .07), s.t(m, t - .06)))
            s.p([(x0 + i * w + 1, y1 + z + d - 1), (x0 + (i + 1) * w - 1, y1 + z + d - 1)], 'none', s.t(m, t + .22),
                .9, .5)
        z += d
        r += 1


def parquet(s, mat='wood', lit=.5, size=62):
    """Squares of four staves, laid crosswise."""
    x0, _, x1, y1 = s.back
    k = round((x1 - x0) / size)
    w = (x1 - x0) / k
    z, r = 0, 0
    s.p(rect(x0, y1, x1, y1 + s.near), s.t(mat, lit - .25))
    while z < s.near:
        for i in range(k):
            for q in range(4):
                t = lit + s.rnd.uniform(-.08, .08) + (.05 if (i + r) % 2 else -.03)
                a, b, e = x0 + i * w, y1 + z, w / 4
                s.p(rect(a + q * e + .5, b + .5, a + (q + 1) * e - .5, b + w - .5) if (i + r) % 2
                    else rect(a + .5, b + q * e + .5, a + w - .5, b + (q + 1) * e - .5), s.t(mat, t))
        z += w
        r += 1


def beams(s, mat='wood', lit=.34, across=True, gap=120, fill=None):
    """Planks above heavy beams."""
    x0, y0, x1, _ = s.back
    with s.on('ceiling'):
        s.p(rect(x0, y0 - s.near, x1, y0), s.t(fill or mat, lit + .04))
        x = x0
        while x < x1:
            s.p([(x, y0), (x, y0 - s.near)], 'none', s.t(fill or mat, lit - .2), 1.2, .8)
            x += 30
    with s.on('back'):
        z = gap * .4
        while z < s.near:
            s.box(x0, y0, x1, y0 + 17, z, z + 20, mat, lit + .1, 1)
            z += gap
        if across: s.box((x0 + x1) / 2 - 13, y0, (x0 + x1) / 2 + 13, y0 + 12, 0, s.near, mat, lit + .3, 1)


def coffers(s, mat='wood', lit=.55, size=92, gold=True):
    """Sunk fields with a rosette in each."""
    x0, y0, x1, _ = s.back
    k = round((x1 - x0) / size)
    w = (x1 - x0) / k
    z = 0
    with s.on('ceiling'):
        s.p(rect(x0, y0 - s.near, x1, y0), s.t(mat, lit))
        while z < s.near - 5:
            for i in range(k):
                panel(s, x0 + i * w + 8, y0 - z - w + 8, w - 16, w - 16, mat, lit - .08, 12)
                if gold:
                    s.oval(x0 + (i + .5) * w, y0 - z - w / 2, 11, None, s.t('gold', .72), s.t('gold', .3), 1.5)
                    s.oval(x0 + (i + .5) * w, y0 - z - w / 2, 4, None, s.t('gold', .95))
            z += w


def vault(s, mat='stone', lit=.42, rise=150, ribs=3, rib=None):
    """A barrel of stone on ribs. It springs from the top of the side walls and reaches `rise` higher."""
    x0, y0, x1, _ = s.back
    m, r = (x0 + x1) / 2, (x1 - x0) / 2
    k = 18
    at = lambda i, z, grow=0: s.see((m - (r - grow) * math.cos(math.pi * i / k),
        y0 - (rise - grow) * math.sin(math.pi * i / k), z))
    zs = [s.near * (i / (ribs * 3)) ** 1.25 for i in range(ribs * 3 + 1)]
    for a, b in reversed(list(zip(zs, zs[1:]))):
        for i in range(k):
            v = math.pi * (i + .5) / k
            nrm = (math.cos(v), math.sin(v), 0)
            t = lit + .2 * s.sunlit(nrm) + s.rnd.uniform(-.025, .025)
            Sheet.p(s, [at(i, a), at(i + 1, a), at(i + 1, b), at(i, b)], s.t(mat, t), s.t(mat, t - .07), .9)
    end = [at(i, 0) for i in range(k + 1)]
    with s.inside(line(end)), s.on('back'): blocks(s, x0, x1, mat, 27, lit - .04, .05, y0 - rise, y0 + 2)
    Sheet.p(s, end, s.down((s.m['dark'], .5), (s.m['dark'], 0)))
    for j in range(ribs, -1, -1):
        z = zs[min(len(zs) - 1, j * 3)] + 2
        o, i_ = [at(i, z) for i in range(k + 1)], [at(i, z, 15) for i in range(k + 1)]
        back = [at(i, z - 18, 15) for i in range(k + 1)]
        Sheet.p(s, i_ + back[::-1], s.across(s.t(rib or mat, lit - .1), s.t(rib or mat, lit - .3)), s.t(mat, .05), .6)
        Sheet.p(s, o + i_[::-1], s.across(s.t(rib or mat, lit + .06), s.t(rib or mat, lit + .16),
            s.t(rib or mat, lit + .24)), s.t(mat, .05), 1)
    def corbels():
        for side in ('left', 'right'):
            with s.on(side): rail(s, *s.ends(side), y0, 9, 7, mat, lit + .1)
        with s.on('back'):
            rail(s, x0, x1, y0, 9, 7, mat, lit + .1)
            for j in range(ribs + 1):
                z = zs[min(len(zs) - 1, j * 3)] + 2
                for a, b in ((x0, x0 + 18), (x1 - 18, x1)):
                    s.box(a, y0 - 3, b, y0 + 8, z - 20, z + 3, rib or mat, lit + .16, 1.4)
                    s.box(a + (4 if a > x0 else 0), y0 + 8, b - (0 if a > x0 else 4), y0 + 24, z - 18, z, rib or mat,
                        lit + .06, 1.4)
    return corbels


def plain(s, mat='wall', lit=.3):
    x0, y0, x1, _ = s.back
    with s.on('ceiling'): s.p(rect(x0, y0 - s.near, x1, y0), s.down(s.t(mat, lit - .1), s.t(mat, lit + .1)))


def glasshouse(s, rise=120, low=64, mat='iron', lit=.5, floor=flags, sun=(250, 60)):
    """Instead of a shell: iron and glass under a gable, a garden around it, the sun outside at `sun`."""
    x0, y0, x1, y1 = s.back
    xm, r = (x0 + x1) / 2, random.Random(5)
    sky, green = s.m['sky'], s.m['leaf']
    Sheet.p(s, rect(0, 0, s.w, s.h), s.down(sky[3], (.3, sky[4], 1), (.55, sky[5], 1), sky[4]))
    s.glow(*sun, 620, 460, s.m['light'], 1)
    s.glow(*sun, 170, 150, '#ffffff', .95)
    for far, (tall, k) in enumerate(((.5, .68), (.34, .5), (.2, .3))):
        for i in range(17):
            x = i * s.w / 15 + r.uniform(-40, 20)
            side = abs(x - s.eye[0]) / s.eye[0]
            t = (y1 - y0) * tall * r.uniform(.7, 1.25) * (.9 + 1.2 * side)
            foot = y1 + side * 130
            c = mix(green[2 + (far < 2)], sky[4], k)
            s.p(f'M{n(x - 5)} {n(foot)} L{n(x - 2)} {n(foot - t * .6)} h5 L{n(x + 7)} {n(foot)} Z',
                mix(c, green[0], .3))
            for u, v, q in ((-.26, .42, .24), (.27, .46, .25), (.02, .36, .27), (-.15, .68, .25), (.16, .72, .24),
                    (0, .88, .2)):
                s.oval(x + t * u, foot - t * v, t * q, t * q * .92, c)
    def frame(o, a, b):
        c = (a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0])
        return o, a, b, c
    def bar(pts, w, l=0):
        s.p(pts, 'none', s.t(mat, .05), w + 1.8)
        s.p(pts, 'none', s.t(mat, lit + l), w)
        s.p([(x - w * .22, y) for x, y in pts], 'none', s.t(mat, lit + l + .35), w * .25, .8)
    L = math.hypot(xm - x0, rise)
    f = s.near
    for org, a, b in (((xm, y0 - rise, 0), (0, 0, -1), ((x0 - xm) / L, rise / L, 0)),
            ((xm, y0 - rise, 0), (0, 0, 1), ((x1 - xm) / L, rise / L, 0))):
        with s.on(frame(org, a, b)):
            e = -1 if a[2] < 0 else 1
            z = 0
            i = 0
            s.p(rect(min(0, e * f), 0, max(0, e * f), L), s.down(('#ffffff', .14), ('#ffffff', .04)))
            while z < f:
                if r.random() < .6:
                    s.p([(e * z, L * .1), (e * (z + 20), L * .1), (e * (z + 50), L * .9), (e * (z + 22), L * .9)],
                        '#ffffff', op=.1)
                bar([(e * z, 0), (e * z, L)], 7 if i % 3 == 0 else 2.6)
                z += 42
                i += 1
            for v in (.02, .36, .7): bar([(0, L * v), (e * f, L * v)], 3 if v > .1 else 9)
    with s.on('back'):
        s.p([(x0, y0), (xm, y0 - rise), (x1, y0)], '#ffffff', op=.1)
        for i in range(1, 8):
            x = x0 + (x1 - x0) * i / 8
            bar([(x, y0), (x, y0 - rise * (1 - abs(x - xm) / (xm - x0)))], 3)
        bar([(x0, y0), (xm, y0 - rise)], 8)
        bar([(xm, y0 - rise), (x1, y0)], 8)
    for side in ('left', 'right', 'back'):
        a, b = s.ends(side)
        with s.on(side):
            s.p(rect(a, y0, b, y1), s.slant(('#ffffff', .2), ('#ffffff', .03), ('#ffffff', .12)))
            k = round((b - a) / 42)
            for i in range(k + 1):
                x = a + (b - a) * i / k
                if r.random() < .4 and i < k:
                    s.p([(x + 8, y1 - low), (x + 26, y0 + 30), (x + 36, y0 + 30), (x + 20, y1 - low)], '#ffffff',
                        op=.13)
                bar([(x, y0), (x, y1 - low)], 7 if i % 3 == 0 else 2.6)
            for v in (.3, .66):
                y = y0 + (y1 - low - y0) * v
                bar([(a, y), (b, y)], 2.6)
            blocks(s, a, b, 'stone', 21, .5, .08, y1 - low, y1)
        with s.on(side):
            rail(s, a, b, y1 - low - 6, 9, 10, 'stone', .66)
            rail(s, a, b, y0 - 4, 11, 7, mat, lit + .06)
    with s.on('floor'):
        floor(s, lit=.5)
        side = 1 if sun[0] < s.w / 2 else -1
        w = (x1 - x0) / 9
        for j in range(5):
            for i in range(5):
                a, b = xm + side * (i - 2.9) * w + side * j * 22, y1 + 60 + j * 66
                s.p([(a + 3, b + 3), (a + w - 4, b + 3), (a + w - 4 + side * 19, b + 60), (a + 3 + side * 19, b + 60)],
                    s.m['light'], op=.5)
    for i in range(26):  # grass along the walls
        side, z = r.choice((-1, 1)), r.uniform(10, f * .8)
        x, y = s.see((x0 + 6 if side < 0 else x1 - 6, y1, z)) if i % 3 else s.see((r.uniform(x0, x1), y1, 4))
        k = (y - s.eye[1]) / (y1 - s.eye[1]) * 8
        s.p(' '.join(f'M{n(x + q * k * .4)} {n(y + 2)} q{n(q * k * .2)} {n(-k)} {n(q * k * .6)} '
            f'{n(-k * r.uniform(1, 2))}' for q in (-2, -1, 0, 1, 2)), 'none', mix(green[2], green[3], r.random()),
            k * .2)
    s.corners(.2)


WALLS = dict(paper=paper, stone=blocks, plaster=plaster, wood=boarded, steel=plates)
FLOORS = dict(boards=boards, flags=flags, chequer=chequer, parquet=parquet)
CEILINGS = dict(beams=beams, coffers=coffers, vault=vault, plain=plain, none=lambda s: None)

"""Faces and hair, from the front. Eyes are at 0 0, a head is 225 high."""
from kit import *

SKIN = dict(fair=['#4a1f22', '#8f4b40', '#cf8667', '#efb78f', '#fcdcbc', '#fff3e2'],
    brown=['#231013', '#4a261e', '#7d4831', '#a96a47', '#cf9668', '#f0c79a'],
    ruddy=['#4d1d1c', '#964a3a', '#d6835f', '#f2b086', '#ffd5b0', '#fff0dc'],
    moon=['#2c1733', '#70496a', '#b78a9c', '#e3c2c2', '#f8e6df', '#fffaf6'],
    pale=['#2b2140', '#66557f', '#a796b6', '#d9cddd', '#f1ebf3', '#ffffff'],
    ice=['#10325c', '#2f73a8', '#6fbfe0', '#aee6f5', '#dcfaff', '#ffffff'])
HAIR = dict(chestnut=['#17080a', '#34130f', '#5c261b', '#853d26', '#b4663b', '#e6a871'],
    black=['#07060f', '#14121f', '#262437', '#454562', '#7d82a6', '#c3cbe8'],
    ginger=['#3a120c', '#7a2a12', '#b8491a', '#e37429', '#ffa850', '#ffd998'],
    raven=['#08050f', '#17102a', '#2a1f47', '#493a72', '#8377b4', '#cfc9f0'],
    silver=['#2a2c46', '#565a80', '#8d93b5', '#bfc6dd', '#e4e9f5', '#ffffff'],
    blond=['#3b2214', '#74492a', '#ac7a45', '#d5a868', '#f0d09a', '#fff0cd'],
    ice=['#174a7a', '#2f7fb4', '#68bfe2', '#a5e5f6', '#d8f9ff', '#ffffff'])

# How a mood looks. Brows: their inner end, middle and outer end, up is less. Lids: 1 is open.
# Mouth: corners, how far open, how wide.
MOODS = dict(calm=dict(brow=(-1, -2, 0), lid=1.02, low=1, mouth=(-5, 0, 1.06)),
    glad=dict(brow=(-5, -6, -1), lid=.84, low=4, mouth=(-8, .34, 1.14)),
    worried=dict(brow=(-9, -2, 5), lid=1.1, low=-1, mouth=(4, .1, .84)),
    angry=dict(brow=(9, 0, -5), lid=.8, low=2.5, mouth=(5, 0, .92)),
    talk=dict(brow=(-4, -4, 0), lid=1, low=0, mouth=(-2, .62, .9)))


def along(d, at):
    """The path with each of its points moved. Only capital letters with pairs of numbers: M L C Q."""
    parts = iter(re.findall(r'[A-Za-z]|-?[\d.]+', d))
    return ' '.join(part if part.isalpha() else ' '.join(map(n, at(float(part), float(next(parts))))) for part in parts)


class Head:
    """A face that is turned a little: what lies on it moves along, what stands out moves further."""
    def __init__(self, turn=9): self.s, self.c = math.sin(math.radians(turn)), math.cos(math.radians(turn))

    def at(self, x, y, out=0):
        z = math.sqrt(max(0, 92 ** 2 - min(x * x, 92 ** 2)))
        return x * self.c + (z + out) * self.s, y

    def __call__(self, d, out=0, side=1):
        """The same path, on the face."""
        return along(d, lambda x, y: self.at(side * x, y, out))

    def jaw(self, d):
        return along(d, lambda x, y: (x + self.s * 78 * max(0, min(1, (y + 50) / 150)), y))


WOMAN = ('M-67 -40 C-73 -10 -71 16 -65 38 C-58 66 -34 94 -13 105 Q0 110 13 105 C34 94 58 66 65 38 C71 16 73 -10 67 -40 '
    'C62 -92 30 -112 0 -112 C-30 -112 -62 -92 -67 -40 Z')
MAN = ('M-70 -40 C-75 -8 -72 24 -67 48 C-63 76 -44 102 -23 113 Q0 120 23 113 C44 102 63 76 67 48 C72 24 75 -8 70 -40 '
    'C64 -94 32 -114 0 -114 C-32 -114 -64 -94 -70 -40 Z')
HEAD = 1.13  # a head is so much larger than its own numbers: faces are what one looks at


def head(s): return s.g(scale=HEAD)


def gape(mood, mouth=None):
    """How far a mouth is open: that of the mood, of another one, or of its own corners, opening and width."""
    return (mouth if isinstance(mouth, tuple) else MOODS[mouth or mood]['mouth'])[1]


def brushed(d, w):
    """The same lines as strokes of a brush: thick in the middle, thin at their ends."""
    out, run = [], []

    def stroke(p):
        k = len(p) - 1
        if k < 1: return
        left, right = [], []
        for i, (x, y) in enumerate(p):
            (ax, ay), (bx, by) = p[max(0, i - 1)], p[min(k, i + 1)]
            l = math.hypot(bx - ax, by - ay) or 1
            h = w / 2 * math.sin(math.pi * (i + .12) / (k + .24)) ** .8
            left.append((x + (by - ay) / l * h, y - (bx - ax) / l * h))
            right.append((x - (by - ay) / l * h, y + (bx - ax) / l * h))
        out.append(smooth(left) + 'L' + smooth(right[::-1])[1:] + 'Z')
    for kind, q in steps(d):
        if kind == 'M':
            stroke(run)
            run = [q[0]]
        elif kind == 'C':
            a = run[-1]
            for t in (.25, .5, .75, 1):
                u = 1 - t
                run.append(tuple(u ** 3 * a[i] + 3 * u * u * t * q[0][i] + 3 * u * t * t * q[1][i] + t ** 3 * q[2][i]
                    for i in (0, 1)))
        elif kind == 'L':
            a = run[-1]
            run += [((a[0] + q[0][0]) / 2, (a[1] + q[0][1]) / 2), q[0]]
    stroke(run)
    return ' '.join(out)


def face(s, mood='calm', turn=9, skin='fair', eyes='#5d7f3d', brows='#3c1714', man=False, lips=None, mouth=None,
        brow=None, look=(0, 0), lash=1, glow=None, thick=None, freckles=False, blush='#e8604a', lid=None, beard=None,
        ear=None, ink=INK, smoky=None, throat='#3a0d16', tongue='#b8505a', big=None, old=0, nose=1):
    """`big`: how large the eyes are. `old`: lines from 0 to 1. `nose`: how strong it is."""
    k, h, m = SKIN[skin], Head(turn), dict(MOODS[mood])
    if mouth: m['mouth'] = MOODS[mouth]['mouth'] if isinstance(mouth, str) else mouth
    if brow: m['brow'] = brow
    if lid: m['lid'] *= lid
    edge = mix(ink, k[0], .45)
    shape = h.jaw(MAN if man else WOMAN)
    if ear or (man and ear is None):
        a = -1 if turn >= 0 else 1
        with s.g(at=(a * 71, 10), scale=(a, 1), turn=-4 * a):
            s.p('M-8 -22 C4 -34 20 -26 17 -4 C15 10 12 28 2 28 C-6 26 -8 10 -8 -22 Z',
                s.across(k[3], k[3] if a < 0 else k[2]), edge, 2.8)
            s.p(brushed('M-2 -14 C8 -20 12 -10 8 0 C4 4 8 8 4 16', 3.4), k[1], op=.8)
            s.glow(4, 0, 10, 20, blush, .35)
    s.p(shape, s.slant(k[4], (.5, mix(k[3], k[4], .45), 1), mix(k[2], k[3], .3)), edge, 3)
    with s.inside(shape):
        # Shade away from the light: a soft one, and a clear one that follows brow, cheek and jaw.
        x, y = h.at(66, 20)
        s.shadow(x + 26, y, 62, 130, .5, k[1])
        s.p(h.jaw('M90 -120 L52 -120 C60 -70 56 -40 50 -22 C58 -10 62 6 58 24 C52 34 48 40 50 52 C44 78 30 96 6 108 '
            'L10 130 L100 120 Z'), k[1], op=.24)
        s.p(h.jaw('M-90 -120 L90 -120 L90 -56 C50 -78 -40 -84 -90 -46 Z'), k[1], op=.22)
        # Blood under the skin, light on what stands out, and the sky on the far cheek.
        for side, o in ((-1, .46), (1, .36)):
            x, y = h.at(side * 42, 36)
            s.glow(x, y, 30, 20, blush, o if not man else o * .6)
        x, y = h.at(1, 36, 12)
        s.glow(x, y, 20, 15, blush, .34)
        if beard: beard(s, h)
        if freckles:
            for i, (x, y) in enumerate(((-46, 24), (-38, 30), (-30, 24), (-24, 33), (-42, 38), (-14, 27), (-4, 22),
                    (8, 27), (24, 32), (32, 24), (40, 30), (46, 23), (36, 38))):
                a, b = h.at(x, y)
                s.oval(a, b, 1.9, None, k[1], op=.55)
        x, y = h.at(-20, -56)
        s.glow(x, y, 40, 24, k[5], .6)
        x, y = h.at(-47, 20)
        s.glow(x, y, 20, 12, k[5], .6)
        x, y = h.at(-2, 98)
        s.glow(x, y, 15, 9, k[5], .4)
        s.p(brushed(h.jaw('M66 -34 C70 0 68 28 63 46 C56 74 40 94 22 106'), 6), '#a9d6f2', op=.34 if not beard else .12)
    if old:
        for side in (-1, 1):
            s.p(brushed(h('M17 43 C27 50 33 58 35 70 M56 4 C61 7 63 11 64 16 M57 -2 C62 -2 65 0 67 3 M18 17 C28 24 40 '
                '23 48 17', 2, side), 2.8), k[0], op=.5 * old)
        s.p(brushed(h('M-34 -56 C-16 -61 14 -61 32 -56 M-26 -68 C-10 -72 10 -72 24 -68'), 3), k[0], op=.34 * old)
    # Nose: its shaded side, the wings, the light along it and on its tip.
    with s.g(at=(h.at(0, 44, 12)[0] * (1 - nose), 44 * (1 - nose)), scale=nose):
        if man:
            s.p(h('M7 -16 C11 6 15 24 20 38 C20 48 11 54 1 54 C7 44 5 20 7 -16 Z', 12), k[1], op=.4)
            s.p(brushed(h('M9 8 C13 18 18 28 21 38 C23 46 17 51 12 49', 12), 3.8), k[0], op=.7)
            s.p(brushed(h('M-18 44 C-19 53 -13 56 -8 52 C-3 58 5 58 10 52', 10), 4), k[0], op=.85)
            s.p(brushed(h('M-2 -10 C0 8 1 22 2 34', 14), 6), k[5], op=.55)
            x, y = h.at(-1, 41, 14)
        else:
            s.p(h('M6 -10 C8 12 11 26 14 37 C13 46 6 49 0 49 C4 40 4 20 6 -10 Z', 10), k[1], op=.26)
            s.p(brushed(h('M11 31 C16 38 15 45 9 46', 10), 3), k[0], op=.6)
            s.p(brushed(h('M-12 42 C-11 48 -7 49 -4 47 C-1 51 5 51 8 46', 9), 3.2), k[0], op=.8)
            s.p(brushed(h('M0 6 C1 18 2 26 2 32', 12), 4), k[5], op=.7)
            x, y = h.at(0, 38, 12)
        s.oval(x - 2, y, 4.4, 3.2, k[5], op=.75)
    # Eyes
    up, low = m['lid'] * (.88 if man else 1), m['low']
    e = big or (1.13 if man else 1.24)
    for side in (-1, 1):
        U = 17.5 * up
        grown = lambda d: re.sub(r'(-?[\d.]+) (-?[\d.]+)', lambda v: f'{n(34 + (float(v[1]) - 34) * e)} '
            f'{n(float(v[2]) * e)}', d)
        on = lambda d: h(grown(d), 0, side)
        opening = on(f'M15 5 C20 {n(-11 * up)} 38 {n(-U)} 54 -4 C49 {n(10 - low)} 26 {n(13 - low)} 15 5 Z')
        s.p(on(f'M11 3 C19 {n(-U - 7)} 42 {n(-U - 12)} 59 -7 C48 {n(-U)} 24 {n(-U)} 11 3 Z'), k[1], op=.5)
        if smoky:
            s.p(on(f'M11 3 C20 {n(-U - 8)} 44 {n(-U - 14)} 66 -13 C56 4 44 12 34 13 C24 12 16 8 11 3 Z'), smoky, op=.46)
        s.p(opening, s.down('#d9d3d6', '#fffaf4', '#fffaf4') if not glow else mix(glow, '#1a0840', .72))
        with s.inside(opening):
            x, y = h.at(side * 34 + look[0] - h.s * 4, -2 * e + look[1])
            r = (11.8 if not man else 10.6) * e
            if glow:
                s.oval(x, y, r + 5, r + 4, s.round((0, '#ffffff', 1), (.5, glow, 1), (1, glow, 0)))
                s.oval(x, y, r * .86, r * .9, 'none', mix(glow, '#1a0840', .5), 2.6)
                s.oval(x, y, 2.6, 5, '#1a0840')
            else:
                s.oval(x, y, r, r + .8, s.down(mix(eyes, '#000000', .6), eyes, mix(eyes, '#fff6c8', .55)),
                    mix(eyes, '#000000', .78), 2.4)
                for i in range(9):
                    a = math.radians(20 + i * 17.5)
                    s.p(f'M{n(x + r * .5 * math.cos(a))} {n(y + r * .5 * math.sin(a))}L{n(x + r * .86 * math.cos(a))} '
                        f'{n(y + r * .86 * math.sin(a))}', 'none', mix(eyes, '#ffffff', .5), 1.2, .45)
                s.oval(x, y, r * .47, None, '#0d0709')
                s.oval(x - r * .36, y - r * .4, r * .31, None, '#ffffff')
                s.oval(x + r * .4, y + r * .42, r * .16, None, '#ffffff', op=.75)
                s.p(on(f'M5 6 C20 {n(-U - 2)} 42 {n(-U - 4)} 62 -6 L54 2 C42 {n(-U + 7)} 24 {n(-U + 8)} 15 6 Z'), k[0],
                    op=.38)
        t = 5 * lash if not man else 3
        out = (58, -10) if not man else (55, -5)
        s.p(on(f'M13 7 C19 {n(-11 * up - t * .6)} 37 {n(-U - t)} {out[0]} {out[1]} C{50 if not man else 52} -2 50 -3 '
            f'52 -1 C41 {n(-U + 2)} 22 {n(-10 * up + 1)} 13 7 Z'), ink if not glow else k[0])
        s.p(brushed(on(f'M52 1 C45 {n(10 - low)} 32 {n(13 - low)} 19 {n(8.5 - low * .6)}'), 2.8), k[0], op=.7)
        s.p(brushed(on(f'M17 {n(-U - 1)} C28 {n(-U - 7)} 44 {n(-U - 9)} 57 {n(-U + 1)}'), 2.6), k[0], op=.55)
        a, b, c = m['brow']
        w = (thick or (8.5 if man else 5.4)) * 1.1
        y0 = -27 if man else -34
        pts = [(13, y0 + 1 + a + w * .45), (11, y0 + a - w * .35), (27, y0 - 3.5 + (a + b) / 2 - w * .6),
            (46, y0 - 6 + b - w * .3), (66, y0 + 4 + c), (46, y0 - 4 + b + w * .4),
            (27, y0 - 2.5 + (a + b) / 2 + w * .5)]
        s.p(smooth([h.at(side * x, y) for x, y in pts], True), s.down(mix(brows, '#ffffff', .12), brows))
    if mood in ('angry', 'worried'):
        s.p(brushed(h(f'M-6 {-38 if not man else -32} C-8 -30 -7 -26 -4 -20 M7 {-38 if not man else -32} C9 -30 8 -26 '
            f'5 -20'), 3), k[0], op=.55)
    # Mouth
    c, o, w = m['mouth']
    y = 72 if not man else 78
    W = (22 if not man else 26) * w
    lip = lips or mix(k[2], '#c8403e', .5 if not man else .2)
    up, dn = (7.4, 10) if not man else (4.5, 7)
    top = y - o * 5 + (2 if c > 2 else 0)
    bot = y + o * 21 + (2 if c > 2 else 0)
    e = y + c
    dark = mix(lip, '#22060e', .72)
    s.p(h(f'M{n(-W)} {n(e)} C{n(-W*.6)} {n(top-up*.55)} -10 {n(top-up)} -5 {n(top-up)} Q0 {n(top-up+3)} 5 {n(top-up)} '
        f'C10 {n(top-up)} {n(W*.6)} {n(top-up*.55)} {n(W)} {n(e)} C{n(W*.6)} {n(bot+dn)} 10 {n(bot+dn+1.5)} 0 '
        f'{n(bot+dn+1.5)} C-10 {n(bot+dn+1.5)} {n(-W*.6)} {n(bot+dn)} {n(-W)} {n(e)} Z', 5),
        s.down(mix(lip, dark, .36), lip, mix(lip, '#ffffff', .2)), op=1 if not man else .8)
    gap = h(f'M{n(-W)} {n(e)} C{n(-W*.55)} {n(top+1)} -8 {n(top-1)} 0 {n(top+1)} C8 {n(top-1)} {n(W*.55)} {n(top+1)} '
        f'{n(W)} {n(e)} C{n(W*(.6+.3*o))} {n(bot+.6)} {n(W*.5)} {n(bot+1)} 0 {n(bot+1)} C{n(-W*.5)} {n(bot+1)} '
        f'{n(-W*(.6+.3*o))} {n(bot+.6)} {n(-W)} {n(e)} Z', 5)
    if o > .05:
        s.p(gap, throat, dark, 2)
        with s.inside(gap):
            x, _ = h.at(0, 0, 5)
            s.oval(x, bot + 2, W * .6, 7 * min(1, o * 2), tongue)
            s.p(f'M{n(x-W-4)} {n(top-16)} H{n(x+W+4)} V{n(top+4.5+3*min(o,.5))} Q{n(x)} {n(top+8.5+3*min(o,.5))} '
                f'{n(x-W-4)} {n(top+4.5+3*min(o,.5))} Z', s.down('#cfc2bc', '#fffaf2', '#fffaf2'))
    else:
        s.p(brushed(h(f'M{n(-W-3)} {n(e+(.6 if c < 0 else 1))} C{n(-W*.55)} {n(top+1)} -8 {n(top-1)} 0 {n(top+1)} C8 '
            f'{n(top-1)} {n(W*.55)} {n(top+1)} {n(W+3)} {n(e)}', 5), 4.2), dark)
    s.p(brushed(h(f'M-9 {n(bot+dn*.5)} Q-2 {n(bot+dn*.5+2)} 6 {n(bot+dn*.5)}', 5), 4), '#ffffff', op=.5 if not man else
        .18)
    s.p(brushed(h(f'M-11 {n(bot+dn+6)} Q0 {n(bot+dn+9)} 12 {n(bot+dn+5)}', 3), 4.6), k[1], op=.5)
    if mood == 'glad' and man:
        for side in (-1, 1):
            s.p(brushed(h(f'M{n(W+5)} {n(e-7)} Q{n(W+11)} {n(e)} {n(W+6)} {n(e+8)}', 0, side), 3.2), k[0], op=.5)
    return h


def neck(s, skin, w=34, y0=60, y1=200, turn=9, ink=INK):
    k, d = SKIN[skin], math.sin(math.radians(turn)) * 40
    shape = (f'M{n(-w+d*.4)} {y0} C{n(-w+d*.2)} {n(y0+70)} {n(-w-4)} {n(y1-40)} {n(-w-30)} {y1} H{n(w+34)} C{n(w+6)} '
        f'{n(y1-40)} {n(w+d*.2)} {n(y0+70)} {n(w+d*.4)} {y0} Z')
    s.p(shape, s.across(k[3], k[2], k[1]), mix(ink, k[0], .45), 3)
    with s.inside(shape):
        s.p(f'M-90 {y0-20} H120 V{y0+80} Q{n(d+30)} {y0+100} {n(d)} {y0+96} Q{n(-w)} {y0+84} -90 {y0+54} Z', k[0],
            op=.46)


def flip(d):
    """The same path, seen in a mirror. The light stays where it is."""
    k, r = 0, []
    for v in re.findall(r'[A-Za-z]|-?[\d.]+', d):
        if v.isalpha():
            r.append(v)
            k = 0
            continue
        r.append(n(-float(v)) if k % 2 == 0 else v)
        k += 1
    return ' '.join(r)


def strands(s, paths, dark, light, w=2):
    """Lines in hair: dark ones give it its fall, light ones its shine, which runs across all as a band."""
    for i, d in enumerate(paths):
        shines = i % 3 == 2
        s.p(brushed(d, w * (4.6 if shines else 2.4)), light if shines else dark, op=.42 if shines else .62)
        run = [q for one in d.split('M')[1:2] for q in points_of('M' + one)]
        k = len(run)
        if k > 5 and math.dist(run[0], run[-1]) > 90:
            band = 'M' + 'L'.join(f'{n(x + 3)} {n(y + 2)}' for x, y in run[k // 4:k // 2 + 1])
            s.p(brushed(band, w * 5), light, op=.36)


def coils(s, d, box, H, light=(-40, -110), seed=3):
    """Hair in short tight curls: a soft mass, and many small bows that catch the light."""
    rnd, (x0, y0, x1, y1) = random.Random(seed), box
    wide, high = x1 - x0, y1 - y0
    with s.inside(d):
        s.glow(*light, wide * .5, high * .42, H[4], .42)
        for _ in range(round(wide * high / 46)):
            x, y = rnd.uniform(x0, x1), rnd.uniform(y0, y1)
            near = max(0, 1 - math.hypot((x - light[0]) / wide, (y - light[1]) / high / 1.1) * 1.3)
            q, a = rnd.uniform(2.2, 3.8), rnd.uniform(-2, 2)
            lit = rnd.random() < .25 + .5 * near
            s.p(f'M{n(x - q)} {n(y + a)}C{n(x - q)} {n(y - q * 1.3)} {n(x + q)} {n(y - q * 1.3)} {n(x + q)} {n(y - a)}',
                'none', mix(H[2], H[4], near) if lit else H[0], 1.9, .3 + .4 * near if lit else .5)


def braid(s, path, w, H, tie='#c93b38'):
    """A plait along some points: leaves that lie over one another, left and right by turns."""
    m = len(path)
    x, y = path[-1]
    s.p(f'M{n(x-w*.35)} {n(y)} C{n(x-w*.8)} {n(y+w)} {n(x-w*.2)} {n(y+w*1.6)} {n(x+w*.1)} {n(y+w*2.3)} C{n(x+w*.5)} '
        f'{n(y+w*1.5)} {n(x+w*.9)} {n(y+w)} {n(x+w*.35)} {n(y)} Z', s.down(H[3], H[1]), INK, 2.8)
    s.p(f'M{n(x-w*.1)} {n(y+w*.3)} L{n(x)} {n(y+w*1.8)} M{n(x+w*.25)} {n(y+w*.3)} L{n(x+w*.25)} {n(y+w*1.4)}', 'none',
        H[0], 1.8, .6)
    for i in range(m - 1, -1, -1):
        x, y = path[i]
        q = w * (1 - .3 * i / m)
        for side in ((-1, 1) if i % 2 else (1, -1)):
            with s.g(at=(x + side * q * .34, y), turn=side * 32):
                s.p(f'M0 {n(-q*.9)} C{n(q*.75)} {n(-q*.5)} {n(q*.7)} {n(q*.5)} 0 {n(q*.95)} C{n(-q*.7)} {n(q*.5)} '
                    f'{n(-q*.75)} {n(-q*.5)} 0 {n(-q*.9)} Z', s.slant(H[4] if side < 0 else H[3], H[2], H[1]), INK,
                    2.6)
                s.p(f'M{n(-q*.16)} {n(-q*.5)} Q{n(-q*.3)} 0 {n(-q*.1)} {n(q*.6)} M{n(q*.16)} {n(-q*.5)} Q{n(q*.28)} 0 '
                    f'{n(q*.1)} {n(q*.6)}', 'none', H[0], 1.5, .5)
    x, y = path[-1]
    s.p(f'M{n(x-w*.42)} {n(y+w*.1)} Q{n(x)} {n(y+w*.5)} {n(x+w*.42)} {n(y+w*.1)}', 'none', INK, 13)
    s.p(f'M{n(x-w*.42)} {n(y+w*.1)} Q{n(x)} {n(y+w*.5)} {n(x+w*.42)} {n(y+w*.1)}', 'none', tie, 8)

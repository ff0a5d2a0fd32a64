"""Paper, colours, light and the hand that draws. Every function that draws takes a Sheet first, called s."""
import collections
import contextlib
import functools
import math
import random
import re
import sys
from pathlib import Path

# ---- Colours: six tones a material, from dark to light. All of a picture come from its chapter.

GOLD = ['#2b1a10', '#6b4218', '#b07a2a', '#e3b452', '#ffe39a', '#fff6d6']
PAPER = ['#3f2f26', '#80674a', '#bb9f70', '#e0ca9b', '#f5e8cb', '#fffaf0']

# Out of doors in the snow.
ICE = dict(night=['#060b18', '#0c1730', '#163052', '#28567d', '#4f86a8', '#8fc0d4'],
    snow=['#1d3557', '#34587f', '#5f8db0', '#98c1d8', '#cfe6f1', '#f4fbff'],
    berg=['#0b1526', '#182b47', '#2d4d70', '#557fa2', '#97c0d6', '#e4f3f9'],
    rock=['#0d1424', '#18243a', '#263750', '#3b506b', '#5b748d', '#8ea8ba'],
    wood=['#1a1114', '#33211f', '#543629', '#7b5238', '#a67a50', '#d2a875'],
    iron=['#10151f', '#232c39', '#414e5d', '#6c7c8b', '#a3b2bd', '#e2ecf1'],
    warm=['#5a2418', '#a34a22', '#e0812f', '#ffb14d', '#ffd98a', '#fff4cf'],
    shade=['#1b2f5a', '#3a6a9c', '#74b9dc', '#b9ecf7', '#eafcff', '#ffffff'],
    aurora=['#0e5a5c', '#1f9a86', '#58d6ac', '#a8f5cf', '#7a6bd0', '#b59cf0'])

# Within doors. `light` falls through windows, `dark` fills corners.
CHAPTER = dict(
    # Night and snow outside, walnut and brass within.
    one=dict(
        sky=['#060b18', '#0c1730', '#163052', '#28567d', '#5f9cbf', '#c4e6f2'],
        wall=['#07131c', '#0f2634', '#1a3f4f', '#2c5f6c', '#5c8f96', '#a9cfcb'],
        stone=ICE['rock'],
        wood=['#160d10', '#30191a', '#54301f', '#80512f', '#b07d4b', '#e2b67a'],
        cloth=['#1e0810', '#470f1e', '#7c1f30', '#b03c43', '#da7062', '#f8bc9f'],
        cloth2=['#080e20', '#12203f', '#203765', '#34568f', '#5c88bf', '#a5c8ea'],
        leaf=['#06150f', '#113024', '#1f5238', '#3a7b50', '#72aa6d', '#c3e2a0'],
        clay=['#241014', '#4d221c', '#83402a', '#b4643c', '#da9660', '#f6cc9a'],
        iron=ICE['iron'], gold=GOLD, paper=PAPER, lamp=ICE['warm'], light='#bfe4f5', dark='#04070f'),
    # Fog and moss outside, mahogany and bottle green within.
    two=dict(
        sky=['#0a1314', '#132526', '#23433f', '#3f6b5f', '#7fa68d', '#d3e5c2'],
        wall=['#0e130d', '#1e281a', '#34432a', '#55663f', '#87945f', '#c6cb98'],
        stone=['#121216', '#232427', '#3c3d3d', '#5f5f59', '#8f8c7e', '#c9c4ae'],
        wood=['#18090a', '#391512', '#65281b', '#934529', '#c27345', '#eeb07a'],
        cloth=['#08140f', '#12301f', '#1e5136', '#35774e', '#6ca678', '#b6dcae'],
        cloth2=['#22100a', '#4d2412', '#84451c', '#b9702e', '#e0a35a', '#f8d9a0'],
        leaf=['#0a1408', '#1b2f12', '#36511f', '#5d7a33', '#94a955', '#d6dd9a'],
        clay=['#20100e', '#46211a', '#77402a', '#a5653f', '#cf9763', '#f1cc9c'],
        iron=['#101312', '#242a28', '#434c47', '#6d7770', '#a2aca0', '#e0e6d8'],
        gold=GOLD, paper=PAPER, lamp=ICE['warm'], light='#e3ecc6', dark='#060a07'),
    # Violet stone, old oak, crimson, torches.
    three=dict(
        sky=['#0b0818', '#1a1434', '#322a5c', '#54508f', '#8f94c6', '#dfe4f8'],
        wall=['#120d1c', '#231a33', '#3b2e50', '#5b4a72', '#8a7a9e', '#c9bcd4'],
        stone=['#100d1a', '#211c30', '#39334b', '#59536d', '#878199', '#c8c4d2'],
        wood=['#140c0e', '#2d1b19', '#4d3125', '#745039', '#a57c58', '#d9b287'],
        cloth=['#1f0612', '#4d0d20', '#871c30', '#bd3a3e', '#e3705a', '#ffba92'],
        cloth2=['#0c0a22', '#1c1a48', '#322f76', '#5250a6', '#8683d0', '#c8c6f4'],
        leaf=['#08140f', '#143022', '#275238', '#477a50', '#80a872', '#c8dda4'],
        clay=['#220e14', '#4a1f20', '#7c3c2e', '#ab5f40', '#d49266', '#f4c99e'],
        iron=['#0d0f18', '#202432', '#3d4456', '#697286', '#a2abbd', '#e6ebf4'],
        gold=GOLD, paper=PAPER, lamp=ICE['warm'], light='#cfd6ff', dark='#060410'),
    # First light on old glass: verdigris, sandstone, clay.
    extra=dict(
        sky=['#0f2f33', '#1f5153', '#438079', '#7db5a6', '#c3e0b6', '#fff8d2'],
        wall=['#0c1c1a', '#183530', '#2b564b', '#4b7f6c', '#86b097', '#cfe3c2'],
        stone=['#14160f', '#2c2f24', '#4e5140', '#7a7b5f', '#b0ae88', '#e9e5c2'],
        wood=['#1a110c', '#38251a', '#5e412b', '#8a6642', '#bc9564', '#ebcb96'],
        cloth=['#200d16', '#4c1a35', '#803058', '#b3527c', '#dc8aa6', '#fbcdd3'],
        cloth2=['#1d1308', '#4a300e', '#845a18', '#bb8a2c', '#e3bb5c', '#fbe8ac'],
        leaf=['#04140f', '#0c3020', '#175433', '#35824a', '#7cb55c', '#d8ea94'],
        clay=['#260f0a', '#542414', '#8f4424', '#c36a3a', '#e69a62', '#fbd0a0'],
        iron=['#0b1a1a', '#17342f', '#2d574c', '#52826f', '#8fb8a0', '#dcf0d8'],
        gold=GOLD, paper=PAPER, lamp=ICE['warm'], light='#fff3c4', dark='#04110d'))

# What things are made of, from the light to the shadow. Any other colour gets its own light and shadow.
METAL = dict(gold=('#fff0b8', '#e0ac4a', '#9a6a22', '#5c3a14'), brass=('#f3dca0', '#b98a44', '#7c5526', '#4a2f16'),
    silver=('#f6f7f4', '#a9aeb2', '#6b7078', '#3e424b'), pewter=('#cfd2cd', '#868a8b', '#575b5f', '#34363c'),
    iron=('#8f9296', '#50545b', '#33363d', '#1d1f25'), copper=('#f0b890', '#b0663c', '#743c22', '#451f14'))
INK = '#1c110c'
SHADOW = '#0c0507'
LIGHT = (-.55, -.83)  # where it comes from

# Old signs, 20 by 50. They are invented: real runes say more than we mean.
SIGNS = ('M0 8q10 -14 20 0M0 26q10 -14 20 0M0 44q10 -14 20 0',
    'M3 12a7 7 0 1 0 14 0a7 7 0 1 0 -14 0M0 38q5 -8 10 0t10 0', 'M2 6q8 10 16 0M10 12v26M2 46q8 -10 16 0',
    'M2 8q8 8 16 0M10 20v2M10 30v2M2 46q8 -12 16 0', 'M0 46q0 -40 20 -40M8 46q0 -24 12 -24', 'M0 4h20M4 25h12M0 46h20',
    'M10 25m-10 0a10 10 0 1 0 20 0a10 10 0 1 0 -20 0M10 0v6M10 44v6',
    'M10 26a3 3 0 1 1 3 -3a7 7 0 1 1 -14 0a11 11 0 0 1 21 -3V46', 'M10 2q14 8 0 15t0 15t0 15',
    'M0 22h20q-1 22 -10 22t-10 -22M10 4v8', 'M1 5q10 20 0 40M19 5q-10 20 0 40', 'M1 46V30H11V12H20')


def mix(a, b, t):
    """t is how much of b."""
    pairs = [(int(a[i:i + 2], 16), int(b[i:i + 2], 16)) for i in (1, 3, 5)]
    return '#' + ''.join(f'{round(x + (y - x) * max(0, min(1, t))):02x}' for x, y in pairs)


def in_steps(*points, steps=8):
    """From the first to the last of these numbers or tuples, slower at the end: for stills so close to one another that
    what opens or comes is never seen twice."""
    many = isinstance(points[0], tuple)
    for i in range(steps):
        t = (1 - (1 - i / (steps - 1)) ** 2) * (len(points) - 1)
        k = min(int(t), len(points) - 2)
        a, b = (p if many else (p,) for p in points[k:k + 2])
        now = tuple(u + (v - u) * (t - k) for u, v in zip(a, b))
        yield now if many else now[0]


def tone(ramp, t):
    """0 is the darkest of a ramp, 1 the lightest."""
    t = max(0, min(.9999, t)) * (len(ramp) - 1)
    return mix(ramp[int(t)], ramp[int(t) + 1], t % 1)


# ---- Outlines

def n(v):
    """A number as short as it can be."""
    short = f'{v:.1f}'.removesuffix('.0')
    return '0' if short == '-0' else short.replace('0.', '.', 1) if abs(v) < .95 else short


def shortened(d): return re.sub(r'-?\d*\.\d\d+(?:e-?\d+)?', lambda v: n(float(v[0])), d)


def line(points, closed=True): return 'M' + 'L'.join(f'{n(x)} {n(y)}' for x, y in points) + ('Z' if closed else '')


def rect(x0, y0, x1, y1): return [(x0, y0), (x1, y0), (x1, y1), (x0, y1)]


def arched(x, y, w, h, rise=0, point=False, grow=0):
    """The outline of an opening: `rise` is how high its round or pointed top is."""
    l, r, t = x - w / 2 - grow, x + w / 2 + grow, y - h - grow
    if not rise: return f'M{n(l)} {n(y)} V{n(t)} H{n(r)} V{n(y)} Z'
    s = y - h + rise
    if point:
        return (f'M{n(l)} {n(y)} V{n(s)} C{n(l)} {n(s - rise * .55)} {n(x - w * .16)} {n(t + rise * .2)} {n(x)} '
            f'{n(t - grow * .5)} C{n(x + w * .16)} {n(t + rise * .2)} {n(r)} {n(s - rise * .55)} '
            f'{n(r)} {n(s)} V{n(y)} Z')
    return f'M{n(l)} {n(y)} V{n(s)} A{n(w / 2 + grow)} {n(rise + grow)} 0 0 1 {n(r)} {n(s)} V{n(y)} Z'


def rounded(x0, y0, x1, y1, r=5):
    """A box with round corners."""
    return (f'M{n(x0 + r)} {n(y0)}H{n(x1 - r)}Q{n(x1)} {n(y0)} {n(x1)} {n(y0 + r)}V{n(y1 - r)}Q{n(x1)} {n(y1)} '
        f'{n(x1 - r)} {n(y1)}H{n(x0 + r)}Q{n(x0)} {n(y1)} {n(x0)} {n(y1 - r)}V{n(y0 + r)}Q{n(x0)} {n(y0)} {n(x0 + r)} '
        f'{n(y0)}Z')


def circle(r, x=0, y=0, ry=None, hole=False):
    """As an outline. One in another makes a ring: a hole runs the other way round, and so stays open."""
    arc = f'{n(r)} {n(ry or r)} 0 1 {0 if hole else 1}'
    return f'M{n(x - r)} {n(y)}a{arc} {n(2 * r)} 0a{arc} {n(-2 * r)} 0Z'


def smooth(points, closed=False):
    """A soft curve through all points: snow, cloth, smoke."""
    p, k = points, len(points)
    at = (lambda i: p[i % k]) if closed else (lambda i: p[max(0, min(k - 1, i))])
    d = f'M{n(p[0][0])} {n(p[0][1])}'
    for i in range(k if closed else k - 1):
        a, b, c, e = at(i - 1), at(i), at(i + 1), at(i + 2)
        d += ' C' + ' '.join(n(v) for v in (b[0] + (c[0] - a[0]) / 6, b[1] + (c[1] - a[1]) / 6,
            c[0] - (e[0] - b[0]) / 6, c[1] - (e[1] - b[1]) / 6, *c))
    return d + ('Z' if closed else '')


def clip(subject, convex):
    """What of a polygon lies in a convex one that runs clockwise on screen."""
    out = subject
    for (ax, ay), (bx, by) in zip(convex, convex[1:] + convex[:1]):
        side = lambda q: (bx - ax) * (q[1] - ay) - (by - ay) * (q[0] - ax)
        new = []
        for q, r in zip(out, out[-1:] + out[:-1]):
            sq, sr = side(q), side(r)
            if (sq >= 0) != (sr >= 0):
                t = sr / (sr - sq)
                new.append((r[0] + (q[0] - r[0]) * t, r[1] + (q[1] - r[1]) * t))
            if sq >= 0: new.append(q)
        out = new
    return out


def steps(d):
    """Any outline as M, L, C and Z with absolute points."""
    v = re.findall(r'[A-Za-z]|-?(?:\d+\.?\d*|\.\d+)', d)
    out, i, letter, last = [], 0, 'M', None
    x = y = start_x = start_y = 0
    while i < len(v):
        if v[i].isalpha():
            letter = v[i]
            i += 1
            if letter in 'Zz':
                out.append(('Z', ()))
                x, y, last = start_x, start_y, None
                continue
        kind, (ox, oy) = letter.upper(), (x, y) if letter.islower() else (0, 0)
        k = dict(M=2, L=2, H=1, V=1, C=6, S=4, Q=4, T=2, A=7)[kind]
        a = [float(t) for t in v[i:i + k]]
        i += k
        if kind == 'H': a, kind = [a[0] + ox, y], 'L'
        elif kind == 'V': a, kind = [x, a[0] + oy], 'L'
        elif kind == 'A': a[5:] = a[5] + ox, a[6] + oy
        else: a = [t + (oy if j % 2 else ox) for j, t in enumerate(a)]
        bend, last = last, None
        if kind in 'ML':
            out.append((kind, ((a[0], a[1]),)))
            if kind == 'M': start_x, start_y, letter = a[0], a[1], 'l' if letter == 'm' else 'L'
        elif kind in 'CS':
            if kind == 'S': a = [*((2 * x - bend[0], 2 * y - bend[1]) if bend else (x, y)), *a]
            out.append(('C', ((a[0], a[1]), (a[2], a[3]), (a[4], a[5]))))
            last = a[2], a[3]
        elif kind in 'QT':
            last = (a[0], a[1]) if kind == 'Q' else (2 * x - bend[0], 2 * y - bend[1]) if bend else (x, y)
            third = lambda p: (p[0] + (last[0] - p[0]) * 2 / 3, p[1] + (last[1] - p[1]) * 2 / 3)
            out.append(('C', (third((x, y)), third(a[-2:]), tuple(a[-2:]))))
        else:
            out += _arc(x, y, *a)
        x, y = a[-2:]
    return out


def _arc(x, y, rx, ry, turn, big, sweep, ex, ey):
    if not rx or not ry or (x, y) == (ex, ey): return [('L', ((ex, ey),))]
    c, s = math.cos(math.radians(turn)), math.sin(math.radians(turn))
    px, py = (c * (x - ex) + s * (y - ey)) / 2, (c * (y - ey) - s * (x - ex)) / 2
    k = max(1, math.hypot(px / rx, py / ry))
    rx, ry = rx * k, ry * k
    f = math.sqrt(max(0, 1 / ((px / rx) ** 2 + (py / ry) ** 2) - 1)) * (-1 if bool(big) == bool(sweep) else 1)
    cx, cy = f * rx * py / ry, -f * ry * px / rx
    a, b = math.atan2((py - cy) / ry, (px - cx) / rx), math.atan2((-py - cy) / ry, (-px - cx) / rx)
    whole = (b - a) % math.tau if sweep else -((a - b) % math.tau)
    parts = math.ceil(abs(whole) / 1.6)
    each = whole / parts
    h = 4 / 3 * math.tan(each / 4)

    def at(u, v):
        u, v = cx + rx * u, cy + ry * v
        return c * u - s * v + (x + ex) / 2, s * u + c * v + (y + ey) / 2

    def part(p, q):
        return ('C', (at(math.cos(p) - h * math.sin(p), math.sin(p) + h * math.cos(p)),
            at(math.cos(q) + h * math.sin(q), math.sin(q) - h * math.cos(q)), at(math.cos(q), math.sin(q))))
    return [part(a + i * each, a + (i + 1) * each) for i in range(parts)]


def points_of(d):
    """Points along an outline, close enough to know how large it is."""
    at = (0, 0)
    for kind, q in steps(d):
        if kind == 'C':
            for t in (.25, .5, .75):
                u = 1 - t
                yield tuple(u ** 3 * at[i] + 3 * u * u * t * q[0][i] + 3 * u * t * t * q[1][i] + t ** 3 * q[2][i]
                    for i in (0, 1))
        if q:
            at = q[-1]
            yield at


# ---- Paper

class Sheet:
    ink = 1  # how thick edges are: less for what lies far off, more for small figures
    zoom = 1  # of the groups around what is drawn now
    flat = None  # see Place.on
    full = None  # see cast.stand

    def __init__(self, w=1366, h=768, seed=1):
        self.w, self.h, self.out, self.defs, self.known, self.depth = w, h, [], [], {}, 1
        self.rnd = random.Random(seed)
        self.group, self.stills = '', 0  # the named group around what is drawn, and how many pictures it has
        self.lying, self.shading = (0, 1, 1), False  # how the present thing lies: its turn, size, and -1 if mirrored

    def put(self, text): self.out.append(' ' * self.depth + text)

    @contextlib.contextmanager
    def g(self, name=None, at=None, turn=0, scale=1, op=1, start=None, moving=None):
        """A group, called like an object or not."""
        sx, sy = scale if isinstance(scale, tuple) else (scale, scale)
        moved = [f'translate({n(at[0])} {n(at[1])})'] if at else []
        if turn: moved.append(f'rotate({n(turn)})')
        if scale != 1: moved.append(f'scale({sx:.4g}' + (f' {sy:.4g})' if sx != sy else ')'))
        self.put('<g' + (f' id="{name}"' if name else '') + (f' data-from="{start}"' if start is not None else '')
            + (f' data-at="{" ".join(map(n, moving))}"' if moving else '')
            + (f' transform="{" ".join(moved)}"' if moved else '') + (f' opacity="{op}"' if op != 1 else '') + '>')
        keep, self.zoom = (self.zoom, self.group, self.stills), self.zoom * min(abs(sx), abs(sy))
        if name: self.group, self.stills = name, 0
        self.depth += 1
        yield
        self.depth -= 1
        self.zoom, self.group, self.stills = keep
        self.put('</g>')

    def still(self, start=None, moving=None):
        """The next picture of the film or animation that it lies in. They melt together; each has its time, from 0
        to 1. If only one thing is in it, and moves: `moving` is where that is in the drawing, and its turn. It glides
        from one still to the next, and is never seen twice."""
        self.stills += 1
        if moving: moving = (*moving, 0)[:3]
        return self.g(f'{self.group}-{self.stills}', start=start, moving=moving)

    def moves(self, animation, thing, *way, size=1, at=(0, 0), scale=1, end=.9, **look):
        """What moves before the stills of an animation, which show only what stays: a thing, or a function that draws
        it around 0 0. `way`: when it is where, and how it is turned, as (0, 300, 200, 45). It glides along, is never
        seen twice, and is gone at `end`. `at` and `scale` are those of a group that the way is in."""
        with self.g(f'{animation}_moves'):
            for start, x, y, *turn in way:
                x, y, turn = at[0] + x * scale, at[1] + y * scale, turn[0] if turn else 0
                with self.still(start, moving=(x, y, turn)): self.lay(thing, x, y, size * scale, turn, high=0, **look)
            if end:
                with self.still(end): pass

    @contextlib.contextmanager
    def inside(self, d):
        """What is drawn here is seen only within this outline: shade on a face, a landscape in a window."""
        if not isinstance(d, str): d = line(d)
        if d not in self.known:
            self.known[d] = f'c{len(self.known)}'
            self.defs.append(f'<clipPath id="{self.known[d]}"><path d="{shortened(d)}"/></clipPath>')
        self.put(f'<g clip-path="url(#{self.known[d]})">')
        self.depth += 1
        yield
        self.depth -= 1
        self.put('</g>')

    # Gradients. Stops are colours, or (colour, opacity), or (place, colour, opacity).
    def grad(self, kind, where, stops):
        body = f'{where}>'
        for i, one in enumerate(stops):
            even = i / max(1, len(stops) - 1)
            at, colour, op = (even, one, 1) if isinstance(one, str) else (even, *one) if len(one) == 2 else one
            body += f'<stop offset="{n(at * 100)}%" stop-color="{colour}"'
            body += f' stop-opacity="{op:.2g}"/>' if op < .995 else '/>'
        if (kind, body) not in self.known:
            self.known[kind, body] = f'{kind[0]}{len(self.known)}'
            self.defs.append(f'<{kind}Gradient id="{self.known[kind, body]}" {body}</{kind}Gradient>')
        return f'url(#{self.known[kind, body]})'

    def down(self, *stops): return self.grad('linear', 'x2="0%" y2="100%"', stops)
    def across(self, *stops): return self.grad('linear', 'x2="100%"', stops)
    def slant(self, *stops): return self.grad('linear', 'x2="100%" y2="100%"', stops)
    def round(self, *stops): return self.grad('radial', 'r="50%"', stops)

    def p(self, d, fill='none', stroke=None, w=1, op=1):
        """An outline, as text or as points: filled, with an edge, or both."""
        if not isinstance(d, str): d = line(d, len(d) > 2)
        # A straight stroke has no area, and then a group seems to begin at 0 0 when it is measured.
        if fill == 'none' and not re.search('[CQSTAZcqstaz]', d): d += 'l.1 .1'
        self.put(f'<path d="{shortened(d)}"' + self._paint(fill, stroke, w, op))

    def oval(self, x, y, rx, ry=None, fill='none', stroke=None, w=1, op=1):
        size = f'r="{n(rx)}"' if ry in (None, rx) else f'rx="{n(rx)}" ry="{n(ry)}"'
        self.put(f'<{"circle" if size[1] == "=" else "ellipse"} cx="{n(x)}" cy="{n(y)}" {size}'
            + self._paint(fill, stroke, w, op))

    def _paint(self, fill, stroke, w, op):
        """Each shape is see-through by itself: plain opacity would make a layer for each, which is slow."""
        seen = lambda what: f' {what}-opacity="{op:.2g}"' if op < .995 else ''
        out = '' if fill == 'none' else f' fill="{fill}"' + seen('fill')
        if stroke:
            # What is thinner than half a pixel spoils the measures, too.
            w = max(w * self.ink, math.ceil(5.5 / self.zoom) / 10)
            out += f' stroke="{stroke}"' + (f' stroke-width="{n(w)}"' if n(w) != '1' else '') + seen('stroke')
        return out + '/>'

    # Light and shadow: never a filter, always a gradient that ends in nothing.
    def glow(self, x, y, rx, ry, colour, op=.6):
        stops = (0, colour, op), (.35, colour, op * .45), (.7, colour, op * .1), (1, colour, 0)
        self.oval(x, y, rx, ry, self.round(*stops))

    def lights_up(self, name, x, y, rx, ry, colour='#ffe0a0'):
        """The answer to a wrong press: what is missing lights up and is quiet again."""
        with self.g(name):
            for op in (.04, .85, .04):
                with self.still(): self.glow(x, y, rx, ry, colour, op)

    def shadow(self, x, y, rx, ry, op=.55, colour='#050a16'):
        self.oval(x, y, rx, ry, self.round((0, colour, op), (.55, colour, op * .7), (1, colour, 0)))

    def halo(self, x, y, rx, ry, colour, op=.6):
        """Light around a thing that can be laid. It makes it no larger and throws no shadow."""
        if not self.shading: self.glow(x, y, rx, ry, colour, op)

    # ---- Things: all by one hand. However one lies, its light comes from the upper left and its edge is as thick.

    def lay(self, thing, x, y, size=1, turn=0, flip=False, high=1, **look):
        """One of things.py, its middle at x, y. `high`: how far it lies above what is under it; 0 is no shadow."""
        side = -1 if flip else 1
        scale = (size * side, size) if flip else size
        keep = self.lying, self.shading
        self.lying = turn, size, side
        if high:
            self.shading = True
            with self.g(at=(x - LIGHT[0] * 6 * high, y - LIGHT[1] * 7 * high), turn=turn, scale=scale):
                thing(self, **look)
        self.shading = False
        with self.g(at=(x, y), turn=turn, scale=scale): thing(self, **look)
        self.lying, self.shading = keep

    def fit(self, thing, x, y, room, turn=0, **look):
        """As large as there is room around x, y."""
        w, h, mx, my = size_of(thing, **look)
        c, i = math.cos(math.radians(turn)), math.sin(math.radians(turn))
        # What is long may reach a little further, if it lies aslant.
        size = room / max(w, h, math.hypot(w, h) * .8)
        self.lay(thing, x - (mx * c - my * i) * size, y - (mx * i + my * c) * size, size, turn, **look)

    def on_card(self, thing, x, y, **look):
        """On pale paper, 76 by 76: whatever it is made of, its outline is seen on a dark panel."""
        self.p(rounded(x - 38, y - 38, x + 38, y + 38, 7), self.slant('#f4e8cc', '#d9c298'), '#7a5a34', 1.6)
        self.fit(thing, x, y, 64, **look)

    def shadow_of(self, thing, x, y, size=1, op=.6, colour=SHADOW, **look):
        """On the wall behind it, in one tone, and often larger than it is."""
        plain = dict(solid=lambda d, *_, **__: self.p(d, colour, colour, 3), mark=lambda *_, **__: None,
            wire=lambda d, w, *_, **__: self.p(d, 'none', colour, w + 3),
            disc=lambda x, y, rx, _, ry=None, *more, **others: self.oval(x, y, rx, ry, colour))
        self.__dict__.update(plain, patch=plain['mark'], dot=plain['mark'])
        with self.g(at=(x, y), scale=size, op=op): thing(self, **look)
        for name in (*plain, 'patch', 'dot'): del self.__dict__[name]

    def _toward(self, length):
        """Towards the light, for who is drawn turned."""
        turn, _, side = self.lying
        a = math.radians(-turn)
        x, y = LIGHT
        return (x * math.cos(a) - y * math.sin(a)) * side * length, (x * math.sin(a) + y * math.cos(a)) * length

    def _lit(self, colour):
        if colour.startswith('url'): return colour
        if colour in METAL:
            a, b, c, e = METAL[colour]
            stops = (0, a, 1), (.28, b, 1), (.62, c, 1), (.8, b, 1), (1, e, 1)
        else: stops = (0, mix(colour, '#fff3d0', .34), 1), (.45, colour, 1), (1, mix(colour, '#150a12', .5), 1)
        turn, size, side = self.lying
        # What lies on a side of a room is turned there, not by its group. Few directions make few gradients.
        self.lying = (0, size, 1) if self.flat else (round(turn / 15) * 15, size, side)
        x, y = self._toward(50)
        self.lying = turn, size, side
        where = f'x1="{50 + x:.0f}%" y1="{50 + y:.0f}%" x2="{50 - x:.0f}%" y2="{50 - y:.0f}%"'
        return self.grad('linear', where, stops)

    def solid(self, d, colour, line=1.7):
        """A body with its light, its shadow and its edge."""
        size = self.lying[1]
        if self.shading: return self.p(d, SHADOW, SHADOW, 7 / size, .16)
        self.p(d, self._lit(colour), INK, line / size)

    def disc(self, x, y, rx, colour, ry=None, line=1.7):
        ry = ry or rx
        self.solid(f'M{n(x - rx)} {n(y)}a{n(rx)} {n(ry)} 0 1 0 {n(2 * rx)} 0a{n(rx)} {n(ry)} 0 1 0 {n(-2 * rx)} 0Z',
            colour, line)

    def wire(self, d, w, colour, line=1.7):
        """Something long and round: a handle, a rope, a bent wire."""
        size, plain = self.lying[1], METAL[colour][1] if colour in METAL else colour
        if self.shading: return self.p(d, 'none', SHADOW, w + 3 / size, .26)
        self.p(d, 'none', INK, w + 2 * line / size)
        self.p(d, 'none', mix(plain, '#150a12', .22), w)
        with self.g(at=self._toward(w * .2)): self.p(d, 'none', mix(plain, '#fff3d0', .42), w * .36)

    # What is on a thing. From afar one does not see it.
    def mark(self, d, colour=INK, w=1.2, op=.7):
        if not self.shading and w * self.zoom > .3:
            self.p(d, 'none', METAL[colour][1] if colour in METAL else colour, w, op)

    def patch(self, d, colour, op=1):
        if not self.shading: self.p(d, colour, op=op)

    def dot(self, x, y, r, colour, op=1, ry=None):
        if not self.shading and r * self.zoom > .3: self.oval(x, y, r, ry, colour, op=op)

    # ---- Rock, wood and snow

    def facets(self, outline, cell, ramp, lit=.5, spread=.3, fall=0, light=(-.75, -.65), tall=1.25, seed=1):
        """Rock and ice: flat faces, those towards the light are lighter. `fall` darkens downwards."""
        rnd = random.Random(seed)
        xs, ys = [x for x, _ in outline], [y for _, y in outline]
        x0, y0, x1, y1 = min(xs), min(ys), max(xs), max(ys)
        area = sum(a[0] * b[1] - b[0] * a[1] for a, b in zip(outline, outline[1:] + outline[:1]))
        subject = outline if area > 0 else outline[::-1]
        self.p(outline, tone(ramp, lit - fall / 2))

        def corner(column, row):
            x = x0 + (column - 1 + (row % 2) / 2 + rnd.uniform(-.36, .36)) * cell
            return x, y0 + (row - 1 + rnd.uniform(-.36, .36)) * cell * tall, rnd.uniform(0, cell)

        def face(a, b, c):
            piece = clip(subject, [a[:2], b[:2], c[:2]])
            if len(piece) < 3: return
            ux, uy, uz, vx, vy, vz = *(q - p for p, q in zip(a, b)), *(q - p for p, q in zip(a, c))
            nx, ny, nz = uy * vz - uz * vy, uz * vx - ux * vz, ux * vy - uy * vx
            facing = (nx * light[0] + ny * light[1]) / (math.hypot(nx, ny, nz) or 1) * (1 if nz > 0 else -1)
            depth = ((a[1] + b[1] + c[1]) / 3 - y0) / max(1, y1 - y0)
            colour = tone(ramp, lit + facing * spread - fall * (depth - .5))
            # A clipped piece may hang together by a line of no width, which a stroke would show.
            whole = len(piece) == 3 and set(piece) == {a[:2], b[:2], c[:2]}
            self.p(piece, colour, colour if whole else None, .7)

        columns, rows = int((x1 - x0) / cell) + 3, int((y1 - y0) / cell / tall) + 3
        grid = [[corner(c, r) for c in range(columns + 1)] for r in range(rows + 1)]
        for r in range(rows):
            for c in range(columns):
                a, b, d, e = grid[r][c], grid[r][c + 1], grid[r + 1][c], grid[r + 1][c + 1]
                for three in ((a, b, e), (a, e, d)) if r % 2 else ((a, b, d), (b, e, d)): face(*three)

    def board(self, a, b, wide, ramp, lit=.5, nails=False, seed=None):
        """A plank from a to b, lit from above."""
        rnd = random.Random(seed if seed is not None else a[0] * 7 + b[1])
        long, h = math.hypot(b[0] - a[0], b[1] - a[1]), wide / 2
        with self.g(at=a, turn=math.degrees(math.atan2(b[1] - a[1], b[0] - a[0]))):
            self.p([(0, -h), (long, -h * .92), (long + h * .15, h), (-h * .15, h * .95)],
                self.down(tone(ramp, lit + .14), tone(ramp, lit), tone(ramp, lit - .2)), tone(ramp, .04),
                max(.8, wide * .06))
            self.p([(1, -h * .78), (long - 1, -h * .72)], 'none', tone(ramp, lit + .42), max(.6, wide * .07), .75)
            for _ in range(int(2 + long / 45)):
                y, x, l = rnd.uniform(-.5, .75) * h, rnd.uniform(.04, .7) * long, rnd.uniform(.12, .28) * long
                bend = rnd.uniform(-.15, .15) * h
                self.p(f'M{n(x)} {n(y)}q{n(l / 2)} {n(bend)} {n(l)} 0', 'none', tone(ramp, lit - .28),
                    max(.5, wide * .05), .6)
            if nails:
                for x in (.07, .93):
                    self.oval(long * x, 0, wide * .09, None, tone(ICE['iron'], .75), tone(ramp, .03), .6)

    def aurora(self, points, tall, colour, op, rnd):
        """Northern lights above a line from left to right."""
        fill = self.down((0, colour, 0), (.5, colour, .18 * op), (.9, colour, op), (1, colour, 0))
        top = 0
        for i in range(len(points) - 1):
            (x0, y0), (x1, y1) = points[i], points[i + 1]
            steps = int((x1 - x0) / 7) + 1
            for k in range(steps):
                t = k / steps
                e = t * t * (3 - 2 * t)
                x, y = x0 + (x1 - x0) * t, y0 + (y1 - y0) * e
                top = top * .7 + rnd.uniform(.3, 1) * .3
                h = tall * (.5 + top) * min(1, (i + t) * 1.6, (len(points) - 1 - i - t) * 1.6 + .3)
                if h > 6: self.p(f'M{n(x)} {n(y - h)} l9 -2 v{n(h + 6)} l-9 -4 Z', fill)

    def snow_on(self, points, thick, ramp=ICE['snow'], seed=3):
        """Snow lying on an edge, from left to right."""
        rnd = random.Random(seed)
        top = [(x, y - thick * rnd.uniform(.55, 1)) for x, y in points]
        top[0], top[-1] = points[0], points[-1]
        low = [(x, y + thick * rnd.uniform(.05, .5)) for x, y in points[-2:0:-1]]
        self.p(smooth(top + low, True), self.down(tone(ramp, 1), tone(ramp, .78), tone(ramp, .55)))

    def save(self):
        """Where ./draw says."""
        head = (f'<svg xmlns="http://www.w3.org/2000/svg" width="{self.w}" height="{self.h}" viewBox="0 0 '
            f'{self.w} {self.h}"')
        with open(sys.argv[1], 'w', encoding='utf8') as file:
            shared, rest = once(self.out)
            print(head + ' fill="none" stroke-linecap="round" stroke-linejoin="round">', ' <defs>', *self.defs, *shared,
                ' </defs>', *rest, '</svg>', sep='\n', file=file)


def once(lines):
    """Groups that come again are written once, and used: of who speaks only the lips move, and each shape takes two
    kilobytes of the game's memory. Gives back what is shared, and the rest."""
    parents, around = collections.Counter(), [[]]  # how many different ones a group lies in
    for text in map(str.strip, lines):
        if text.startswith('<g'): around.append([text])
        elif text != '</g>': around[-1].append(text)
        else:
            group = tuple(around.pop())
            if group not in parents: parents.update(part for part in group if isinstance(part, tuple))
            parents[group] += 0
            around[-1].append(group)
    parents.update(part for part in around[0] if isinstance(part, tuple))
    shared, names = [], {}

    def write(part):
        if isinstance(part, str): return [part]
        if part in names: return [f'<use href="#{names[part]}"/>']
        head, *inside = part
        written = [line for one in inside for line in write(one)]
        if parents[part] < 2 or len(written) < 4: return [head, *written, '</g>']
        names[part] = f'g{len(names)}'
        shared.extend([head.replace('<g', f'<g id="{names[part]}"', 1), *written, '</g>'])
        return write(part)

    return shared, [line for part in around[0] for line in write(part)]


def bars(s):
    """Of a film: room for the words below, the same above."""
    s.p('M0 0H1366V70H0ZM0 660H1366V768H0Z', '#000000')


def save_beside(sheet, path):
    """One more drawing, at a path seen from where the script's own one goes."""
    own = sys.argv[1]
    sys.argv[1] = str(Path(own).parent / path)
    Path(sys.argv[1]).parent.mkdir(parents=True, exist_ok=True)
    sheet.save()
    sys.argv[1] = own


class Ruler(Sheet):
    """Draws nothing, but knows how far it would reach."""

    def __init__(self):
        super().__init__()
        self.move, self.xs, self.ys = (1, 0, 0, 1, 0, 0), [], []

    @contextlib.contextmanager
    def g(self, name=None, at=None, turn=0, scale=1, **more):
        keep, (sx, sy) = self.move, scale if isinstance(scale, tuple) else (scale, scale)
        a, b, c, d, e, f = keep
        (x, y), u, v = at or (0, 0), math.cos(math.radians(turn)), math.sin(math.radians(turn))
        self.move = ((a * u + c * v) * sx, (b * u + d * v) * sx, (c * u - a * v) * sy, (d * u - b * v) * sy,
            a * x + c * y + e, b * x + d * y + f)
        yield
        self.move = keep

    def halo(self, *more, **others): pass

    def p(self, d, fill='none', stroke=None, w=0, op=1):
        a, b, c, e, x0, y0 = self.move
        for x, y in points_of(d if isinstance(d, str) else line(d)):
            for out in (-w / 2, w / 2) if stroke else (0,):
                self.xs.append(a * x + c * y + x0 + out)
                self.ys.append(b * x + e * y + y0 + out)

    def oval(self, x, y, rx, ry=None, *more, **others):
        self.p([(x - rx, y), (x + rx, y), (x, y - (ry or rx)), (x, y + (ry or rx))])


@functools.cache
def size_of(thing, **look):
    """Width and height of a thing, and where its middle is."""
    ruler = Ruler()
    thing(ruler, **look)
    left, right, top, bottom = min(ruler.xs), max(ruler.xs), min(ruler.ys), max(ruler.ys)
    return right - left, bottom - top, (left + right) / 2, (top + bottom) / 2

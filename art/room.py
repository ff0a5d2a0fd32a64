"""A room seen from within: a box in perspective.

It is unfolded like a carton. Its back wall has the pixels of the picture; the left wall goes on beyond its left edge,
the right wall beyond the right one, the floor below it. So a door at x = 150 hangs on the left wall if the back wall
begins at 300, and nobody has to think of perspective."""
from shells import *


def _bends_back(a, b, c): return (b[0] - a[0]) * (c[1] - a[1]) <= (b[1] - a[1]) * (c[0] - a[0])


def _hull(points):
    points = sorted(set(points))
    out = []
    for run in (points, points[::-1]):
        half = []
        for q in run:
            while len(half) > 1 and _bends_back(*half[-2:], q): half.pop()
            half.append(q)
        out += half[:-1]
    return out


def _add(o, *parts):
    for k, v in parts: o = (o[0] + k * v[0], o[1] + k * v[1], o[2] + k * v[2])
    return o


def _dot(a, b): return a[0] * b[0] + a[1] * b[1] + a[2] * b[2]
def _minus(a): return (-a[0], -a[1], -a[2])
def _unit(a):
    k = math.sqrt(_dot(a, a)) or 1
    return (a[0] / k, a[1] / k, a[2] / k)


BACKDROPS = 'rm_', 'zz_', 'ho_', 'mg_'


class Place(Sheet):
    """`back`: the back wall in the picture. `eye`: the point where all lines to the front meet. `far`: the larger,
    the flatter.
    `sun`: towards the light: left is -1, up is -1, on our side of the room is 1."""

    def __init__(self, m, back=(320, 100, 1046, 455), eye=(683, 290), far=900, sun=(-.55, -.6, .58), seed=1, w=1366,
            h=768, within=None):
        super().__init__(w, h, seed)
        if within: self.out, self.defs, self.known, self.depth = within.out, within.defs, within.known, within.depth
        self.m, self.back, self.eye, self.far, self.sun = m, back, eye, far, _unit(sun)
        x0, y0, x1, y1 = back
        k = 1.06 * max((h - eye[1]) / (y1 - eye[1]), eye[0] / (eye[0] - x0), (w - eye[0]) / (x1 - eye[0]),
            eye[1] / max(1, eye[1] - y0))
        self.near = far * (1 - 1 / k)  # how much of the room lies between the back wall and us
        # A frame: where it begins, and its steps to the right, down, and out towards who looks at it.
        self.sides = dict(back=((0, 0, 0), (1, 0, 0), (0, 1, 0), (0, 0, 1)),
            left=((x0, 0, x0), (0, 0, -1), (0, 1, 0), (1, 0, 0)),
            right=((x1, 0, -x1), (0, 0, 1), (0, 1, 0), (-1, 0, 0)),
            floor=((0, y1, -y1), (1, 0, 0), (0, 0, 1), (0, -1, 0)),
            ceiling=((0, y0, y0), (1, 0, 0), (0, 0, -1), (0, 1, 0)))
        self.frame, self.up, self.flat, self.dim, self.mist = self.sides['back'], 0, None, 0, 0
        self.named, self.early, self.late, self.beside = False, [], [], []

    # Where things are.
    def see(self, q):
        k = self.far / max(self.far * .12, self.far - q[2])
        return self.eye[0] + (q[0] - self.eye[0]) * k, self.eye[1] + (q[1] - self.eye[1]) * k

    def point(self, x, y, out=0):
        """Where a point of the present frame is seen."""
        o, a, b, c = self.frame
        return self.see(_add(o, (x, a), (y, b), (out + self.up, c)))

    def strip(self, x):
        """The x on the unfolded walls that is seen at x of the picture."""
        x0, _, x1, _ = self.back
        if x0 <= x <= x1: return x
        edge = x0 if x < x0 else x1
        z = self.far * (1 - (edge - self.eye[0]) / (x - self.eye[0]))
        return x0 - z if x < x0 else x1 + z

    @contextlib.contextmanager
    def on(self, frame=None, out=0):
        """All that is drawn here lies on that side of the room, `out` before it, however it was written: shapes,
        groups, people."""
        keep = self.frame, self.up, self.flat, self.dim
        self.frame = self.sides[frame] if isinstance(frame, str) else frame or self.frame
        self.up, self.flat = out, (1, 0, 0, 1, 0, 0)
        self.dim = .2 * self.sunlit(_unit(self.frame[3]))
        yield self
        self.frame, self.up, self.flat, self.dim = keep

    def wall(self, x, out=0):
        return self.on('left' if x < self.back[0] else 'right' if x > self.back[2] else 'back', out)

    def spot(self, x, y, turn=0, level=0):
        """A thing stands on the floor where x, y is seen, `turn` degrees to our right. `level`: how high the ground
        is there, in pixels of the back wall."""
        ground = self.back[3] - level
        k = max(.3, (y - self.eye[1]) / (ground - self.eye[1]))
        t = math.radians(turn)
        o = (self.eye[0] + (x - self.eye[0]) / k, ground, self.far * (1 - 1 / k))
        return self.on((o, (math.cos(t) / k, 0, -math.sin(t) / k), (0, 1 / k, 0),
            (math.sin(t) / k, 0, math.cos(t) / k)))

    def facing(self, x, y, out=10):
        """At x, y of a wall, but drawn as seen from the front: flames, lanterns, horns. 0 0 is there."""
        with self.wall(x): o, a, b, c = self.frame
        return self.on((_add(o, (x, a), (y, b), (out, c)), (1, 0, 0), (0, 1, 0), (0, 0, 1)))

    def turned(self, x, out, turn):
        """The present frame, turned around an upright line: a door that stands open."""
        o, a, b, c = self.frame
        t = math.radians(turn)
        cs, sn = math.cos(t), math.sin(t)
        mixed = lambda p, q, i, j: tuple(i * u + j * v for u, v in zip(p, q))
        return self.on((_add(o, (x, a), (out + self.up, c)), mixed(a, c, cs, -sn), b, mixed(c, a, cs, sn)))

    def laid(self, y=0):
        """The ground of the present frame, or what lies level with its y: there y runs to the front."""
        o, a, b, c = self.frame
        return self.on((_add(o, (y, b)), a, c, _minus(b)))

    def thick(self, outline, deep, colour, edge=INK):
        """The side of a stone or a chest whose front is drawn over it: it reaches as far back."""
        up = self.up
        for k in range(deep, -1, -4):
            self.up = up - k
            self.p(outline, colour, *((edge, 4) if k == deep else (colour, 1.6)))
        self.up = up

    # Drawing on a side of the room.
    def _to(self, x, y):
        a, b, c, d, e, f = self.flat
        return self.point(a * x + c * y + e, b * x + d * y + f)

    def _slope(self, x, y):
        p, q, r, t = self._to(x - 1, y), self._to(x + 1, y), self._to(x, y - 1), self._to(x, y + 1)
        return (q[0] - p[0]) / 2, (q[1] - p[1]) / 2, (t[0] - r[0]) / 2, (t[1] - r[1]) / 2

    def _lay(self, d):
        if not isinstance(d, str): d = line(d, len(d) > 2)
        out, all_ = [], []
        for c, pts in steps(d):
            all_ += pts
            out.append(c + ' '.join(f'{n(x)} {n(y)}' for x, y in (self._to(*q) for q in pts)))
        a, b, c, e = self._slope(sum(q[0] for q in all_) / len(all_), sum(q[1] for q in all_) / len(all_))
        return ' '.join(out), math.sqrt(abs(a * e - b * c))

    def p(self, d, fill='none', stroke=None, w=1, op=1):
        if self.flat:
            d, k = self._lay(d)
            w *= k
        super().p(d, fill, stroke, w, op)

    def oval(self, x, y, rx, ry=None, fill='none', stroke=None, w=1, op=1):
        if not self.flat: return super().oval(x, y, rx, ry, fill, stroke, w, op)
        a, (e, f) = self._slope(x, y), self._to(x, y)
        k = math.sqrt(abs(a[0] * a[3] - a[1] * a[2]))
        if k * k * rx * (ry or rx) < .4: return  # a speck
        keep, self.zoom = self.zoom, self.zoom * k
        self.put(f'<ellipse rx="{n(rx)}" ry="{n(ry or rx)}" transform="matrix({" ".join(f"{v:.3g}" for v in a)} {n(e)} '
            f'{n(f)})"' + self._paint(fill, stroke, w, op))
        self.zoom = keep

    def inside(self, d):
        return super().inside(self._lay(d)[0] if self.flat else d)

    @contextlib.contextmanager
    def g(self, name=None, at=None, turn=0, scale=1, op=1, start=None, moving=None):
        keep, first = self.flat, name and not self.named and not name.startswith(BACKDROPS + ('vid_',))
        if self.flat and (at or turn or scale != 1):
            t, (sx, sy), (x, y) = math.radians(turn), scale if isinstance(scale, tuple) else (scale, scale), at or (0,
                0)
            a, b, c, d, e, f = self.flat
            i, j, k, l = math.cos(t) * sx, math.sin(t) * sx, -math.sin(t) * sy, math.cos(t) * sy
            self.flat = a * i + c * j, b * i + d * j, a * k + c * l, b * k + d * l, a * x + c * y + e, b * x + d * y + f
            at, turn, scale = None, 0, 1
        if self.flat and moving:
            (a, b, c, d, e, f), (x, y, turned) = self.flat, moving
            moving = a * x + c * y + e, b * x + d * y + f, turned
        if first: self.named, here = True, len(self.out)
        if name or at or turn or scale != 1 or op != 1 or start is not None:
            with super().g(name, at, turn, scale, op, start, moving): yield
        else: yield
        self.flat = keep
        if name and name.startswith(BACKDROPS):
            self.out += self.beside
            self.beside = []
        if first:
            self.named = False
            self.out[here:here] = self.early
            self.out += self.late
            self.early, self.late = [], []

    @contextlib.contextmanager
    def apart(self, name, light=False):
        """For what will be taken, change or go: a group of its own after the backdrop. Its shadow and its light
        stay in the backdrop, unless `light` goes with it."""
        here, keep = len(self.out), (self.named, self.early, self.late)
        self.named, self.early, self.late = not light, [], []
        with super().g(name): yield
        self.beside += self.out[here:]
        self.out[here:] = self.early + self.late
        self.named, self.early, self.late = keep

    def save(self):
        if self.beside: raise ValueError("s.apart belongs into the backdrop's group: " + self.beside[0].strip())
        super().save()

    # Soft light and shadow would count for the box that can be pressed: out of a named group they go before or
    # after it.
    @contextlib.contextmanager
    def beneath(self, late=False):
        here = len(self.out)
        yield
        if self.named:
            (self.late if late else self.early).extend(self.out[here:])
            del self.out[here:]

    def shine(self, x, y, rx, ry=None, colour=None, op=.5):
        with self.beneath(late=True): self.glow(x, y, rx, ry or rx, colour or self.m['lamp'][3], op)

    # Colours.
    def sunlit(self, side):
        """How much more light a side gets than one that faces us."""
        return _dot(side, self.sun) - self.sun[2]

    def t(self, mat, v):
        """A tone of a material on this side of the room."""
        c = tone(self.m[mat] if isinstance(mat, str) else mat, max(0, v + self.dim) if v > .12 else v)
        return mix(c, self.m['sky'][1], self.mist) if self.mist else c

    @contextlib.contextmanager
    def quiet(self, mist=.4, ink=.4):
        """For what cannot be pressed: paler, with hardly an edge."""
        keep = self.mist, self.ink
        self.mist, self.ink = mist, ink
        yield
        self.mist, self.ink = keep

    # Solids.
    def box(self, x0, y0, x1, y1, o0, o1, mat, lit=.5, ink=2, paint=None):
        """From x0, y0 to x1, y1, and from o0 to o1 towards us. `paint(s, w, h, side)` draws on each side that is
        seen, from its upper left corner."""
        o, a, b, c = self.frame
        w, h, d = x1 - x0, y1 - y0, o1 - o0
        up = self.up
        for side, at, i, j, k, (fw, fh) in (('back', (x1, y0, o0), _minus(a), b, _minus(c), (w, h)),
                ('under', (x0, y1, o1), a, _minus(c), b, (w, d)), ('left', (x0, y0, o0), c, b, _minus(a), (d, h)),
                ('right', (x1, y0, o1), _minus(c), b, a, (d, h)), ('top', (x0, y0, o0), a, c, _minus(b), (w, d)),
                ('front', (x0, y0, o1), a, b, c, (w, h))):
            org = _add(o, (at[0], a), (at[1], b), (at[2] + up, c))
            if _dot(k, _add((*self.eye, self.far), (-1, org))) <= 0: continue
            v = lit + dict(top=.13, under=-.12).get(side, 0)
            with self.on((org, i, j, k)):
                self.p(rect(0, 0, fw, fh), self.down(self.t(mat, v + .08), self.t(mat, v), self.t(mat, v - .12))
                    if side != 'top' else self.across(self.t(mat, v + .1), self.t(mat, v - .06)),
                    self.t(mat, .03) if ink else None, ink)
                if paint: paint(self, fw, fh, side)
                if ink and side != 'under' and fw > 5:
                    self.p([(1.2, 1.2), (fw - 1.2, 1.2)], 'none', self.t(mat, v + .4), min(2, ink * .8), .6)

    def prism(self, profile, x0, x1, mat, lit=.5, ink=1.6, ends=True):
        """A profile of (out, y), from the lower front over the top to the back, drawn out from x0 to x1: lids,
        roofs, rolls. A band around them has no ends."""
        o, a, b, c = self.frame
        at = lambda x, q: _add(o, (x, a), (q[1], b), (q[0] + self.up, c))
        eye = (*self.eye, self.far)
        for x, side in ((x0, _minus(a)), (x1, a)):
            if ends and _dot(side, _add(eye, (-1, at(x, profile[0])))) > 0:
                l = lit + .2 * self.sunlit(_unit(side))
                Sheet.p(self, [self.see(at(x, q)) for q in profile],
                    self.down(self.t(mat, l + .08), self.t(mat, l - .1)), self.t(mat, .03) if ink else None, ink)
        seen = []
        for p, q in zip(profile, profile[1:]):
            nrm = _unit(_add((0, 0, 0), (p[1] - q[1], c), (q[0] - p[0], b)))
            if _dot(nrm, _add(eye, (-1, at(x0, p)))) <= 0: continue
            l = lit + .26 * self.sunlit(nrm) + .12 * max(0, -nrm[1])
            quad = [self.see(at(x0, q)), self.see(at(x1, q)), self.see(at(x1, p)), self.see(at(x0, p))]
            Sheet.p(self, quad, self.across(self.t(mat, l + .05), self.t(mat, l - .05)), self.t(mat, l), .7)
            seen.append(quad)
        if seen and ink:
            edge = [quad[3] for quad in seen] + [seen[-1][0], seen[-1][1]] + [quad[2] for quad in seen[::-1]]
            Sheet.p(self, edge, 'none', self.t(mat, .03), ink)

    def grounded(self, w, d, h=0, op=.55):
        """The shadow of what stands in the present frame, its front foot at 0, and the longer one that the light
        casts."""
        dark = self.m['dark']
        with self.beneath(), self.laid():
            if h:
                k = .55 * h / max(.3, -self.sun[1])
                dx, dz = -self.sun[0] * k, -self.sun[2] * k * .6
                foot = [(-w / 2, -d), (w / 2, -d), (w / 2, 0), (-w / 2, 0)]
                stops = ((dark, op * .8), (dark, op * .3), (dark, 0))
                self.p(_hull(foot + [(x + dx, y + dz) for x, y in foot]),
                    self.across(*(stops if dx > 0 else stops[::-1])))
            self.oval(0, -d / 2, w * .7, d * .82 + 4, self.round(*((i / 6, dark,
                op * (1 - i / 6) ** 1.4 * min(1, .75 + i / 8)) for i in range(7))))

    @contextlib.contextmanager
    def hole(self, d, deep=12, fill=None):
        """An opening in a wall. What is drawn in it lies `deep` behind the wall."""
        self.p(d, fill or self.across(self.t('stone', .1), self.t('stone', .3)))
        with self.inside(d), self.on(out=self.up - deep): yield

    # ---- The shell

    def shell(self, wall='paper', floor='boards', ceiling='beams', **more):
        """Ceiling, walls and floor, and the shade in their corners."""
        then = CEILINGS[ceiling](self, **{k[8:]: v for k, v in more.items() if k.startswith('ceiling_')})
        for side in ('left', 'right', 'back'):
            with self.on(side):
                WALLS[wall](self, *self.ends(side), **{k[5:]: v for k, v in more.items() if k.startswith('wall_')})
        if then: then()
        with self.on('floor'): FLOORS[floor](self, **{k[6:]: v for k, v in more.items() if k.startswith('floor_')})
        self.corners()

    def ends(self, side):
        return dict(left=(self.back[0] - self.near, self.back[0]), back=(self.back[0], self.back[2]),
            right=(self.back[2], self.back[2] + self.near))[side]

    def corners(self, op=.5):
        x0, y0, x1, y1 = self.back
        c, f = self.m['dark'], self.near
        a, b = (c, op), (c, 0)
        with self.on('back'):
            for pts, g in ((rect(x0, y0, x0 + 90, y1), self.across(a, b)),
                    (rect(x1 - 90, y0, x1, y1), self.across(b, a)), (rect(x0, y0, x1, y0 + 80), self.down(a, b)),
                    (rect(x0, y1 - 46, x1, y1), self.down(b, a))):
                self.p(pts, g)
        with self.on('left'):
            self.p(rect(x0 - 120, y0, x0, y1), self.across(b, a))
            self.p(rect(x0 - f, y0, x0, y1), self.across((c, op * 1.5), (c, op * .3), (c, 0)))
        with self.on('right'):
            self.p(rect(x1, y0, x1 + 120, y1), self.across(a, b))
            self.p(rect(x1, y0, x1 + f, y1), self.across((c, 0), (c, op * .3), (c, op * 1.5)))
        with self.on('floor'):
            self.p(rect(x0, y1, x1, y1 + 60), self.down(a, b))
            self.p(rect(x0, y1, x1, y1 + f), self.down((c, 0), (c, op * .2), (c, op * 1.3)))

    def beam(self, x, y, w, h, fall=1, along=.2, panes=(2, 3), op=.4, colour=None, air=.16):
        """Light through a window (its middle, its foot) onto the floor: `fall` how far it reaches for each step
        down, `along` how far to the front."""
        colour, ground = colour or self.m['light'], self.back[3]
        with self.wall(x): frame = self.frame
        n_ = frame[3]
        side = 1 if n_[0] >= 0 else -1
        def land(u, v):
            o = _add(frame[0], (u, frame[1]), (v, frame[2]))
            t = ground - v
            return (o[0] + t * fall * (n_[0] or side * along), ground,
                o[2] + t * (n_[2] * fall + (along if n_[0] else 0)))
        l, t = x - w / 2, y - h
        cw, ch = w / panes[0], h / panes[1]
        with self.beneath(late=True):
            for i in range(panes[0]):
                for j in range(panes[1]):
                    q = [land(l + cw * (i + a), t + ch * (j + b)) for a,
                        b in ((.06, .05), (.94, .05), (.94, .95), (.06, .95))]
                    Sheet.p(self, [self.see(v) for v in q], self.down((colour, op * .8), (colour, op * .55)))
            start = [self.see(_add(frame[0], (u, frame[1]), (v, frame[2]))) for u,
                v in ((l, t), (x + w / 2, t), (x + w / 2, y), (l, y))]
            self._air(start, [self.see(land(u, v)) for u, v in ((l, t), (x + w / 2, t), (x + w / 2, y), (l, y))],
                colour, air)

    def _air(self, start, end, colour, op, dust=30, layers=9):
        mid = lambda q: (sum(v[0] for v in q) / len(q), sum(v[1] for v in q) / len(q))
        a, b = mid(start), mid(end)
        fill = self.grad('linear', f'gradientUnits="userSpaceOnUse" x1="{n(a[0])}" y1="{n(a[1])}" x2="{n(b[0])}" '
            f'y2="{n(b[1])}"', ((0, colour, op * .07), (.22, colour, op * .19), (.6, colour, op * .11),
            (1, colour, 0)))
        grow = lambda q, m, f: [(m[0] + (x - m[0]) * f, m[1] + (y - m[1]) * f) for x, y in q]
        for i in range(layers):
            f = 1.08 - i / layers
            Sheet.p(self, _hull(grow(start, a, f) + grow(end, b, f)), fill)
        for _ in range(dust):
            t, f = self.rnd.random(), self.rnd.random() * .9
            p, q = self.rnd.choice(list(zip(grow(start, a, f), grow(end, b, f))))
            Sheet.oval(self, p[0] + (q[0] - p[0]) * t, p[1] + (q[1] - p[1]) * t, self.rnd.uniform(.6, 1.7), None,
                colour, op=self.rnd.uniform(.25, .8))

    def ray(self, a, b, w0, w1, colour=None, op=.16, dust=30):
        """Light in the air from a to b of the picture, w0 wide there and w1 here."""
        k = math.hypot(b[0] - a[0], b[1] - a[1])
        nx, ny = (a[1] - b[1]) / k, (b[0] - a[0]) / k
        across = lambda q, w: [(q[0] + nx * w * v, q[1] + ny * w * v) for v in (-.5, .5)]
        with self.beneath(late=True): self._air(across(a, w0), across(b, w1), colour or self.m['light'], op, dust)

    def finish(self, op=.62):
        """Last of all: the edges of the picture sink into the dark."""
        c = self.m['dark']
        Sheet.p(self, rect(0, 0, self.w, self.h), self.grad('radial', 'cx="50%" cy="48%" r="72%"',
            ((.45, c, 0), (.72, c, op * .35), (1, c, op))))
        Sheet.p(self, rect(0, self.h - 130, self.w, self.h), self.down((c, 0), (c, op)))


def lit_from(s, x, y, colour=None, dark=.8, reach=92):
    """Close-ups have one light. What is far from it sinks into the dark."""
    c = s.m['dark']
    Sheet.p(s, rect(0, 0, s.w, s.h), s.grad('radial', f'cx="{x * 100 / s.w:.0f}%" cy="{y * 100 / s.h:.0f}%" r="{reach}%"',
        ((.12, c, 0), (.45, c, dark * .22), (.75, c, dark * .7), (1, c, dark))))
    if colour: s.glow(x, y, s.w * .5, s.h * .62, colour, .3)


class Nameless(Place):
    """For a room that is seen in a film: its objects are none here."""
    def g(self, name=None, *more, **others): return super().g(None, *more, **others)
    def apart(self, name, light=False): return contextlib.nullcontext()


def keep_light(s):
    """From here on light, smoke and shadow stay in the group that they are drawn in: in stills, and after the
    backdrop, where they would be lost."""
    s.beneath = lambda late=False: contextlib.nullcontext()

"""What stands on the floor. x, y is where the middle of its front foot is seen, and its sizes are pixels there. `turn`:
degrees to our right."""
from room import Place
from walls import *


def grain(s, w, h, mat, lit, k=3):
    for i in range(k):
        y = h * (i + .7) / (k + .4)
        s.p(f'M{n(w * .06)} {n(y)} q{n(w * .3)} {n((-1) ** i * h * .04)} {n(w * .62)} 0', 'none', s.t(mat, lit - .2),
            1, .55)


def table(s, x, y, w=200, h=95, d=90, mat='wood', turn=0, cloth=None, lit=.5, level=0):
    """Gives back a function: where on its top (from the middle, from the front edge back) is seen."""
    with s.spot(x, y, turn, level):
        s.grounded(w, d, h * .5)
        l, e = w / 2 - 14, 11
        for o in (-d + 10 + e, -6):
            for a in (-l - e, l): s.box(a, -h + 8, a + e, 0, o - e, o, mat, lit - .06, 1.6)
        s.box(-l, -h + 10, l, -h + 26, -d + 12, -9, mat, lit - .08, 1.6, lambda s, fw, fh,
            side: grain(s, fw, fh, mat, lit, 1) if side != 'top' else None)
        s.box(-w / 2, -h, w / 2, -h + 10, -d, 0, mat, lit + .06, 2, lambda s, fw, fh,
            side: grain(s, fw, fh, mat, lit + .1, 4) if side == 'top' else None)
        if cloth:
            s.box(-w * .34, -h - 1, w * .34, -h, -d, 1, cloth, .6, 1)
            s.p(f'M{n(-w * .34)} {n(-h)} H{n(w * .34)} V{n(-h + 26)} '
                + ' '.join(f'q{n(-w * .034)} 8 {n(-w * .068)} 0' for _ in range(10)) + ' Z',
                s.down(s.t(cloth, .66), s.t(cloth, .42)), s.t(cloth, .03), 1.4)
        f = s.frame
    def top(u=0, back=None):
        with s.on(f): return s.point(u, -h, -(d / 2 if back is None else back))
    return top


def desk(s, x, y, w=260, h=112, d=100, mat='wood', turn=0, leather='leaf', lit=.48, back=False):
    """Two pedestals with drawers. `back`: we see its closed side."""
    with s.spot(x, y, turn):
        s.grounded(w, d, h * .6)
        p = w * .3
        def front(s, fw, fh, side):
            if side in ('left', 'right') or back and side == 'front': panel(s, 8, 8, fw - 16, fh - 18, mat, lit, 5)
            elif side == 'front':
                for i in range(3):
                    panel(s, 6, 6 + i * (fh - 12) / 3, fw - 12, (fh - 12) / 3 - 4, mat, lit + .04, 4, True)
                    s.oval(fw / 2, 4 + (i + .5) * (fh - 12) / 3, 4, None, s.t('gold', .8), s.t('gold', .02), 1.2)
        if back:
            s.box(-w / 2 + 6, -h + 10, w / 2 - 6, 0, -d + 6, -5, mat, lit, 1.8, lambda s, fw, fh,
                side: [panel(s, 8 + i * (fw - 12) / 3, 9, (fw - 12) / 3 - 5, fh - 20, mat, lit, 6) for i in range(3)]
                if side == 'front' else front(s, fw, fh, side))
        else:
            s.box(-w / 2 + p, -h + 10, w / 2 - p, 0, -d + 6, -d + 12, mat, .14, 0)
            for a in sorted((-w / 2 + 6, w / 2 - p), key=lambda a: -abs(s.point(a, 0)[0] - s.eye[0])):
                s.box(a, -h + 10, a + p - 6, 0, -d + 6, -5, mat, lit, 1.8, front)
            s.box(-w / 2 + p, -h + 10, w / 2 - p, -h + 30, -14, -6, mat, lit, 1.4, lambda s, fw, fh,
                side: panel(s, 5, 3, fw - 10, fh - 6, mat, lit + .04, 3, True) if side == 'front' else None)
        def top_(s, fw, fh, side):
            if side == 'top':
                s.p(rect(14, 12, fw - 14, fh - 14), s.across(s.t(leather, .58), s.t(leather, .42)), s.t(leather, .05),
                    1.4)
                s.p(rect(19, 17, fw - 19, fh - 19), 'none', s.t('gold', .62), 1.4)
        s.box(-w / 2, -h, w / 2, -h + 11, -d, 0, mat, lit + .08, 2, top_)
        f = s.frame
    def top(u=0, back=None):
        with s.on(f): return s.point(u, -h, -(d / 2 if back is None else back))
    return top


def chair(s, x, y, h=130, turn=0, mat='wood', cloth='cloth', lit=.5, arms=False):
    w, d, q = h * .46, h * .44, h * .45
    with s.spot(x, y, turn):
        s.grounded(w, d, h * .4)
        e = h * .055
        def seatback():
            for a in (-w / 2, w / 2 - e): s.box(a, -h, a + e, 0, -d, -d + e, mat, lit, 1.5)
            s.box(-w / 2 + e, -h * .97, w / 2 - e, -h * .54, -d + e * .2, -d + e * .8, cloth or mat, lit + .03, 1.4,
                lambda s, fw, fh, side: s.p(rect(4, 4, fw - 4, fh - 4), 'none', s.t('gold' if cloth else mat, .62),
                1.5) if side in ('front', 'back') else None)
            s.box(-w / 2 - 1, -h * 1.03, w / 2 + 1, -h * .96, -d - 1, -d + e + 1, mat, lit + .08, 1.5)
        def seat():
            for a in (-w / 2, w / 2 - e): s.box(a, -q, a + e, 0, -e, 0, mat, lit, 1.5)
            s.box(-w / 2, -q, w / 2, -q + h * .07, -d, 0, mat, lit + .04, 1.5)
            s.box(-w / 2 + 3, -q - h * .045, w / 2 - 3, -q, -d + e, -2, cloth or mat, lit + .1, 1.4)
            if arms:
                for a in (-w / 2, w / 2 - e):
                    s.box(a, -q - h * .2, a + e, -q, -e * 1.5, -e * .5, mat, lit, 1.3)
                    s.box(a - 1, -q - h * .24, a + e + 1, -q - h * .19, -d + e, 0, mat, lit + .08, 1.4)
        for part in ((seat, seatback) if 90 < abs((turn + 180) % 360 - 180) else (seatback, seat)): part()


def cupboard(s, x, y=None, w=130, h=210, d=50, mat='wood', turn=None, lit=.47, drawers=0, glass=False):
    """Against the wall (no y or turn), or free. `drawers`: a chest of so many instead of doors."""
    free = turn is not None
    with s.spot(x, y, turn) if free else s.wall(x):
        X, Y, o = (0, 0, -d) if free else (x, s.back[3] if y is None else y, 0)
        if free: s.grounded(w, d, h * .5)
        else:
            s.p(rect(X - w / 2 + 6, Y - h + 6, X + w / 2 + 18, Y),
                s.across((s.m['dark'], .5), (s.m['dark'], .4), (s.m['dark'], 0)))
        def front(s, fw, fh, side):
            if side in ('left', 'right'): return panel(s, 8, 12, fw - 16, fh - 26, mat, lit, 5)
            if side != 'front': return
            if drawers:
                e = (fh - 16) / drawers
                for i in range(drawers):
                    panel(s, 8, 8 + i * e, fw - 16, e - 5, mat, lit + .04, 5, True)
                    for a in (.28, .72):
                        s.oval(fw * a, 6 + (i + .5) * e, 4, None, s.t('gold', .82), s.t('gold', .02), 1.3)
                return
            for i in (0, 1):
                a = 7 + i * (fw - 10) / 2
                b = (fw - 10) / 2 - 4
                if glass:
                    s.p(rect(a + 6, 16, a + b - 6, fh * .6), s.slant(s.t('sky', .6), s.t('sky', .25)), s.t(mat, .03),
                        2)
                    s.p([(a + 10, fh * .45), (a + b * .7, 24)], 'none', '#ffffff', 4, .25)
                    panel(s, a + 4, fh * .64, b - 8, fh * .3, mat, lit, 5)
                else:
                    panel(s, a, 10, b, fh * .55, mat, lit, 6)
                    panel(s, a, fh * .55 + 16, b, fh * .45 - 32, mat, lit, 6)
                s.oval(fw / 2 - 8 + 16 * i, fh * .6, 3.4, None, s.t('gold', .85), s.t('gold', .02), 1.2)
            s.p([(fw / 2, 6), (fw / 2, fh - 8)], 'none', s.t(mat, .03), 1.6)
        s.box(X - w / 2, Y - h, X + w / 2, Y, o, o + d, mat, lit, 2, front)
        s.box(X - w / 2 - 6, Y - h - 10, X + w / 2 + 6, Y - h, o, o + d + 6, mat, lit + .12, 1.8)
        s.box(X - w / 2 - 3, Y - 9, X + w / 2 + 3, Y, o + d, o + d + 3, mat, lit, 1.5)


def chest(s, x, y, w=150, h=62, d=84, turn=0, mat='wood', metal='gold', lit=.5, lid=.5):
    """With a round lid and bands."""
    with s.spot(x, y, turn):
        s.grounded(w, d, h)
        r = d * lid
        def side(s, fw, fh, name):
            if name in ('top', 'under'): return
            for i in range(1, 4): s.p([(0, fh * i / 4), (fw, fh * i / 4)], 'none', s.t(mat, .08), 1.4)
            grain(s, fw, fh, mat, lit, 4)
            for a in ((.14, .86) if name in ('front', 'back') else ()):
                s.p(rect(fw * a - 6, 0, fw * a + 6, fh), s.across(s.t(metal, .78), s.t(metal, .5), s.t(metal, .3)),
                    s.t(metal, .02), 1.4)
                for i in range(4): s.oval(fw * a, fh * (i + .5) / 4, 2.2, None, s.t(metal, .95), s.t(metal, .1), .7)
            for q in ([(0, fh - 15), (0, fh), (15, fh)], [(fw, fh - 15), (fw, fh), (fw - 15, fh)]):
                s.p(q, s.t(metal, .55), s.t(metal, .02), 1.2)
        s.box(-w / 2, -h, w / 2, 0, -d, 0, mat, lit, 2, side)
        arc = lambda g: [(-d / 2 + (d / 2 + g) * math.cos(math.pi * i / 12), -h - (r + g) * math.sin(math.pi * i / 12))
            for i in range(13)]
        s.box(-w / 2 - 3, -h - 4, w / 2 + 3, -h + 3, -d - 1, 3, metal, .58, 1.3)
        s.prism(arc(1), -w / 2 - 2, w / 2 + 2, mat, lit + .04, 2)
        for i in range(1, 12, 2):
            (o, v), k = arc(1.4)[i], s.frame
            a, b = s.point(-w / 2, v, o), s.point(w / 2, v, o)
            if i < 8: Sheet.p(s, line([a, b], False), 'none', s.t(mat, .1), 1, .6)
        for a in (-.36, .36): s.prism(arc(2.6), w * a - 6, w * a + 6, metal, .56, 1.3, ends=False)
        s.p([(-13, -h - 9), (13, -h - 9), (12, -h + 15), (0, -h + 22), (-12, -h + 15)],
            s.slant(s.t(metal, .95), s.t(metal, .6), s.t(metal, .3)), s.t(metal, .02), 1.8)
        s.oval(0, -h + 2, 3.4, None, s.t(metal, 0))
        s.p([(-1.6, -h + 2), (1.6, -h + 2), (2.6, -h + 11), (-2.6, -h + 11)], s.t(metal, 0))


def crate(s, x, y, w=90, h=80, d=80, turn=0, mat='wood', lit=.52, level=0):
    with s.spot(x, y, turn, level):
        s.grounded(w, d, h * .6)
        def side(s, fw, fh, name):
            if name == 'under': return
            for i in range(4):
                t = lit + (.05, -.03, .02, -.05)[i]
                s.p(rect(2, fh * i / 4 + 1, fw - 2, fh * (i + 1) / 4 - .5),
                    s.across(s.t(mat, t + .06), s.t(mat, t - .06)))
                grain(s, fw, fh, mat, lit, 1)
            if name != 'top':
                s.p([(10, fh - 20), (10, fh - 8), (fw - 10, 20), (fw - 10, 8), (fw - 21, 8)],
                    s.across(s.t(mat, lit + .18), s.t(mat, lit)), s.t(mat, .05), 1.2)
            b = 10
            for q in (rect(0, 0, fw, b), rect(0, fh - b, fw, fh), rect(0, b, b, fh - b), rect(fw - b, b, fw, fh - b)):
                s.p(q, s.down(s.t(mat, lit + .18), s.t(mat, lit + .02)), s.t(mat, .04), 1.2)
            for q in ((5, 5), (fw - 5, 5), (5, fh - 5), (fw - 5, fh - 5)):
                s.oval(*q, 1.7, None, s.t('iron', .8), s.t('iron', .05), .6)
        s.box(-w / 2, -h, w / 2, 0, -d, 0, mat, lit, 2, side)


def barrel(s, x, y, w=70, h=90, mat='wood', lit=.5):
    with s.spot(x, y):
        s.grounded(w, w * .6, h * .6)
        r, e = w * .42, w * .12
        d = (f'M{n(-r)} {n(-h)} Q{n(-w * .58)} {n(-h / 2)} {n(-r)} {n(-e)} Q0 {n(e)} {n(r)} {n(-e)} Q{n(w * .58)} '
            f'{n(-h / 2)} {n(r)} {n(-h)} Z')
        s.p(d, s.across(s.t(mat, lit + .06), (.3, s.t(mat, lit + .24), 1), s.t(mat, lit), s.t(mat, lit - .3)),
            s.t(mat, .03), 2)
        for i in (-.62, -.25, .1, .45, .72):
            s.p(f'M{n(r * i)} {n(-h + e * .8)} Q{n(w * .58 * i)} {n(-h / 2)} {n(r * i)} {n(-e * .4)}', 'none',
                s.t(mat, .1), 1.2, .8)
        for v, k in ((.84, .94), (.62, 1.12), (.3, 1.12), (.1, .96)):
            s.p(f'M{n(-r * k)} {n(-h * v)} Q0 {n(-h * v + e * 1.9)} {n(r * k)} {n(-h * v)}', 'none', s.t('iron', .02),
                8)
            s.p(f'M{n(-r * k)} {n(-h * v)} Q0 {n(-h * v + e * 1.9)} {n(r * k)} {n(-h * v)}', 'none',
                s.across(s.t('iron', .75), s.t('iron', .5), s.t('iron', .2)), 5.4)
        s.oval(0, -h, r, e, s.across(s.t(mat, lit + .2), s.t(mat, lit - .1)), s.t(mat, .03), 2)


def stairs(s, x, y, w=160, n_=6, rise=20, run=26, mat='stone', turn=0, runner=None, lit=.52, level=0):
    """Go up and back from x, y."""
    with s.spot(x, y, turn, level):
        s.grounded(w, n_ * run, n_ * rise * .5)
        for i in range(n_):
            s.box(-w / 2, -(i + 1) * rise, w / 2, -i * rise, -n_ * run, -i * run, mat, lit, 1.8)
            if runner:
                with s.on(out=-i * run):
                    s.p(rect(-w * .3, -(i + 1) * rise, w * .3, -i * rise), s.down(s.t(runner, .66), s.t(runner, .36)))
                    s.p([(-w * .27, -(i + 1) * rise), (-w * .27, -i * rise)], 'none', s.t('gold', .6), 2)
                    s.p([(w * .27, -(i + 1) * rise), (w * .27, -i * rise)], 'none', s.t('gold', .6), 2)
                with s.laid(-(i + 1) * rise):
                    s.p(rect(-w * .3, -(i + 1) * run, w * .3, -i * run), s.down(s.t(runner, .55), s.t(runner, .74)))


def dais(s, x, y, w=300, d=160, n_=2, rise=16, run=22, mat='stone', lit=.55, level=0):
    """A platform with steps on three sides. Gives back where its top is seen (from the middle, from the front
    back), and the `level` of what stands there."""
    top, k = -n_ * rise, (y - s.eye[1]) / (s.back[3] - level - s.eye[1])
    with s.spot(x, y, 0, level):
        f = s.frame
        s.grounded(w, d, 20)
        for i in range(n_):
            s.box(-w / 2 + i * run, -(i + 1) * rise, w / 2 - i * run, -i * rise, -d, -i * run, mat, lit, 1.8)
    def at(u=0, back=0):
        with s.on(f): return s.point(u, top, -n_ * run - back)
    return at, level + n_ * rise / k


def column(s, x, y, h=330, w=46, mat='stone', lit=.5, level=0, flutes=True, gold=False, cap=True):
    """Round, with foot and head. Seen the same from all sides."""
    with s.spot(x, y, 0, level):
        s.grounded(w * 1.4, w * 1.1, h * .3)
        r = w / 2
        body = s.across(s.t(mat, lit + .06), (.26, s.t(mat, lit + .26), 1), (.6, s.t(mat, lit - .04), 1),
            s.t(mat, lit - .32))
        s.p([(-r, -18), (-r * .88, -h + 26), (r * .88, -h + 26), (r, -18)], body, s.t(mat, .03), 1.8)
        if flutes:
            for i in (-.66, -.34, 0, .34, .66):
                s.p([(r * i, -24), (r * i * .88, -h + 34)], 'none', s.t(mat, lit - .25), w * .05, .6)
                s.p([(r * i + w * .045, -24), (r * i * .88 + w * .045, -h + 34)], 'none', s.t(mat, lit + .3), 1, .4)
        for a, b, k in ((-9, 0, 1.42), (-19, -9, 1.2)) + (((-h + 12, -h + 28, 1.12), (-h, -h + 13, 1.5)) if cap
                else ()):
            g = s.across(s.t(mat, lit + .1), (.26, s.t(mat, lit + .3), 1), (.6, s.t(mat, lit), 1), s.t(mat, lit - .28))
            s.p(f'M{n(-r * k)} {n(a + 2)} Q{n(-r * k)} {n(a)} {n(-r * k + 3)} {n(a)} H{n(r * k - 3)} Q{n(r * k)} '
                f'{n(a)} {n(r * k)} {n(a + 2)} V{n(b)} H{n(-r * k)} Z', g, s.t(mat, .03), 1.6)
        if gold:
            for v in (-26, -h + 34):
                s.p(rect(-r * .98, v - 3, r * .98, v + 3), s.across(s.t('gold', .6), (.26, s.t('gold', .95), 1),
                    s.t('gold', .55), s.t('gold', .3)), s.t('gold', .03), 1.4)


def carpet(s, x, y, w=300, d=170, mat='cloth', turn=0, gold=True, level=0):
    """x, y is the middle of its front edge; it lies `d` deep."""
    with s.spot(x, y, turn, level):
        with s.laid():
            s.p(rect(-w / 2 - 3, -d - 2, w / 2 + 5, 4), s.m['dark'], op=.45)
            s.p(rect(-w / 2, -d, w / 2, 0), s.down(s.t(mat, .38), s.t(mat, .55)), s.t(mat, .04), 1.6)
            if gold:
                s.p(rect(-w / 2 + 8, -d + 8, w / 2 - 8, -8), 'none', s.t('gold', .58), 2.6)
                s.p(rect(-w / 2 + 15, -d + 15, w / 2 - 15, -15), s.down(s.t(mat, .26), s.t(mat, .4)), s.t('gold', .45),
                    1.2)
                W, D = w - 40, d - 40
                k = max(1, round(max(W, D) / min(W, D)))
                e, f = (W / k, D) if W > D else (W, D / k)
                for i in range(k):
                    u, v = (-W / 2 + (i + .5) * e, -d / 2) if W > D else (0, -d + 20 + (i + .5) * f)
                    for q, c_ in ((.92, s.t(mat, .52)), (.62, s.t('gold', .5)), (.5, s.t(mat, .3)),
                            (.24, s.t('gold', .65))):
                        s.p([(u, v - f / 2 * q), (u + e / 2 * q, v), (u, v + f / 2 * q), (u - e / 2 * q, v)], c_)
            for i in range(int(w / 7)):
                s.p([(-w / 2 + 3 + i * 7, 0), (-w / 2 + 2 + i * 7, 7)], 'none', s.t('gold', .62), 2)


def leaf(s, x, y, l, turn=0, w=.3, mat='leaf', lit=.55, bend=.16):
    """One leaf from its stalk, half of it in the light."""
    h = l * w
    if l < 17:
        with s.g(at=(x, y), turn=turn):
            return s.p(f'M0 0 Q{n(l * .4)} {n(-h * 1.5)} {n(l)} {n(l * bend)} Q{n(l * .4)} {n(h * 1.5)} 0 0 Z',
                s.across(s.t(mat, lit - .16), s.t(mat, lit + .14)), s.t(mat, .03), 1)
    with s.g(at=(x, y), turn=turn):
        a = f'M0 0 C{n(l * .2)} {n(-h)} {n(l * .65)} {n(-h + l * bend * .4)} {n(l)} {n(l * bend)}'
        rib = f'C{n(l * .6)} {n(l * bend * .3)} {n(l * .3)} 0 0 0'
        s.p(f'M0 0 C{n(l * .2)} {n(h * .8)} {n(l * .65)} {n(h * .8 + l * bend * .5)} {n(l)} {n(l * bend)} {rib} Z',
            s.across(s.t(mat, lit - .24), s.t(mat, lit - .06)), s.t(mat, .03), 1.2)
        s.p(f'{a} {rib} Z', s.across(s.t(mat, lit - .04), s.t(mat, lit + .22)), s.t(mat, .03), 1.2)
        s.p(f'M{n(l)} {n(l * bend)} {rib}', 'none', s.t(mat, lit + .4), 1, .7)


def frond(s, x, y, l, turn=0, mat='leaf', lit=.5, k=9):
    """A feathered leaf that hangs over."""
    at = lambda t: (l * t * (1 - .12 * t), -l * .3 * math.sin(t * 2.4) + l * .25 * t * t)
    flip = math.cos(math.radians(turn)) < 0
    with s.g(at=(x, y), turn=(180 + turn if flip else turn), scale=(-1, 1) if flip else 1):
        for i in range(k, 0, -1):
            t = i / k
            px, py = at(t)
            b = l * .3 * math.sin(math.pi * (.15 + .8 * t)) + 3
            for a, q in ((58 + 20 * t, -.12), (-58 + 30 * t, .08)): leaf(s, px, py, b, a, .2, mat, lit + q, .05)
        s.p(smooth([at(i / 6) for i in range(7)]), 'none', s.t(mat, lit - .25), max(1.2, l * .025))
        leaf(s, *at(1), l * .14, 40, .24, mat, lit)


def pot(s, x, y, w=60, h=50, mat='clay', lit=.55):
    s.p([(x - w * .5, y - h), (x - w * .36, y), (x + w * .36, y), (x + w * .5, y - h)],
        s.across(s.t(mat, lit + .05), (.3, s.t(mat, lit + .25), 1), s.t(mat, lit - .05), s.t(mat, lit - .3)),
        s.t(mat, .03), 2)
    s.oval(x, y - h, w * .56, w * .13, s.t('wood', .16), s.t(mat, .03), 2)
    s.p(f'M{n(x - w * .56)} {n(y - h)} Q{n(x)} {n(y - h + w * .26)} {n(x + w * .56)} {n(y - h)} V{n(y - h + 9)} '
        f'Q{n(x)} {n(y - h + w * .26 + 9)} {n(x - w * .56)} {n(y - h + 9)} Z',
        s.across(s.t(mat, lit + .16), (.3, s.t(mat, lit + .36), 1), s.t(mat, lit), s.t(mat, lit - .25)), s.t(mat, .03),
        1.6)


def plant(s, x, y, h=150, kind='fern', potted=True, mat='leaf', lit=.52, seed=None, w=None):
    """fern, palm, broad or ivy (hangs from x, y). It stands on the floor if it is not `potted=False`."""
    r = random.Random(seed if seed is not None else int(x + y))
    base = y
    if kind == 'ivy':
        for a in (-1, 0, 1): s.p([(x + a * 32, y), (x, y - 74)], 'none', s.t('iron', .1), 1.6)
        s.p(f'M{n(x - 34)} {n(y - 4)} H{n(x + 34)} Q{n(x + 28)} {n(y + 26)} {n(x)} {n(y + 28)} Q{n(x - 28)} '
            f'{n(y + 26)} {n(x - 34)} {n(y - 4)} Z', s.across(s.t('clay', .75), s.t('clay', .5), s.t('clay', .25)),
            s.t('clay', .03), 2)
        for i in range(7):
            a = x + (i - 3) * 10
            l = h * r.uniform(.5, 1) * (1 - .1 * abs(i - 3))
            pts = [(a + math.sin(j * 1.1 + i) * 7 + (i - 3) * j * 1.6, y + l * j / 6) for j in range(7)]
            s.p(smooth(pts), 'none', s.t(mat, lit - .2), 1.8)
            for j in range(int(l / 6)):
                t = j * 6 / l * 6
                (u, v), (e, f) = pts[int(t)], pts[min(6, int(t) + 1)]
                leaf(s, u + (e - u) * (t % 1), v + (f - v) * (t % 1), r.uniform(10, 16),
                    r.choice((25, 155)) + r.uniform(-20, 30), .42, mat, lit + r.uniform(-.1, .12))
        return
    if potted:
        pw = w or h * .4
        with s.spot(x, y): s.grounded(pw * 1.1, pw * .6, h * .5)
        pot(s, x, y, pw, pw * .78)
        base = y - pw * .78 + 3
    l = h - (y - base)
    if kind == 'fern':
        for a in (-172, -8, -150, -30, -128, -52, -104, -74):
            frond(s, x, base, l * r.uniform(.85, 1.05), a, mat, lit + (.08 if a < -90 else -.06)
                + r.uniform(-.04, .04))
    elif kind == 'palm':
        s.p(f'M{n(x - 7)} {n(base)} Q{n(x - 2)} {n(base - l * .3)} {n(x - 4)} {n(base - l * .6)} H{n(x + 5)} '
            f'Q{n(x + 8)} {n(base - l * .3)} {n(x + 8)} {n(base)} Z', s.across(s.t('wood', .75), s.t('wood', .3)),
            s.t('wood', .03), 1.8)
        for j in range(7): s.p(f'M{n(x - 6)} {n(base - l * .08 * j - 6)} q7 4 13 0', 'none', s.t('wood', .12), 1.6)
        for a in (-178, -2, -155, -25, -130, -50, -95):
            frond(s, x, base - l * .58, l * r.uniform(.55, .66), a, mat, lit + (.08 if a < -90 else -.05), 10)
    else:
        for a, k in ((-165, .66), (-15, .62), (-140, .86), (-40, .84), (-118, 1), (-64, .98), (-92, 1.06)):
            t = math.radians(a + r.uniform(-5, 5))
            e = l * .5 * k
            u, v = x + math.cos(t) * e * .55, base + math.sin(t) * e
            s.p(f'M{n(x)} {n(base)} Q{n(x)} {n(v + e * .2)} {n(u)} {n(v)}', 'none', s.t(mat, .05), 5)
            s.p(f'M{n(x)} {n(base)} Q{n(x)} {n(v + e * .2)} {n(u)} {n(v)}', 'none', s.t(mat, lit), 3)
            leaf(s, u, v, l * .48 * k, a + (25 if a > -90 else -25) * (1 if abs(a + 90) > 5 else 0), .36, mat,
                lit + (.1 if a < -90 else -.04), .1 if a > -90 else -.1)


def globe(s, x, y, h=150, mat='wood'):
    """On a stand, as one turns it."""
    with s.spot(x, y):
        r = h * .31
        c = -h + r + 6
        s.grounded(r * 1.8, r * 1.1, h * .5)
        for a in (-1, 1):
            d = f'M{n(a * r * .95)} {n(c + r * .5)} Q{n(a * r * .5)} {n(-h * .2)} {n(a * r * .82)} 0'
            s.p(d, 'none', s.t(mat, .02), 9)
            s.p(d, 'none', s.t(mat, .5 - a * .1), 6.4)
            s.p(d, 'none', s.t(mat, .85), 1.4, .6)
        s.p([(0, c + r), (0, -3)], 'none', s.t(mat, .02), 9)
        s.p([(0, c + r), (0, -3)], 'none', s.t(mat, .58), 6)
        s.oval(0, -h * .17, r * .55, 4, s.t(mat, .5), s.t(mat, .03), 1.4)
        s.oval(0, c, r, None, s.grad('radial', 'cx="36%" cy="32%" r="78%"',
            ('#a5d3d6', '#4f94a4', '#1d4a62', '#0c2234')), '#07131f', 2)
        with s.inside(f'M{n(-r)} {n(c)} A{n(r)} {n(r)} 0 1 1 {n(r)} {n(c)} A{n(r)} {n(r)} 0 1 1 {n(-r)} {n(c)} '
                f'Z'), s.g(at=(0, c), scale=r / 50):
            for d in ('M-34 -34 Q-8 -44 -4 -24 Q-14 -12 -22 -8 Q-16 0 -20 6 Q-34 -2 -40 -14 Z',
                    'M-22 8 Q-6 6 -4 20 Q-10 34 -16 44 Q-24 30 -24 18 Z',
                    'M8 -32 Q30 -40 46 -20 Q40 -4 30 -6 Q26 4 20 -6 Q8 -6 6 -18 Z',
                    'M10 -4 Q26 -2 30 8 Q24 26 16 30 Q8 18 6 6 Z'):
                s.p(d, s.slant('#f2d9a0', '#c89a58', '#7a5a34'), '#3a2a1c', 1)
            s.p('M-50 0 Q0 16 50 0 M-44 -24 Q0 -10 44 -24 M-44 24 Q0 40 44 24 M0 -50 Q-26 0 0 50 M0 -50 Q26 0 0 50',
                'none', '#dff4f4', .8, .4)
            s.oval(-18, -24, 14, 9, '#ffffff', op=.28)
        with s.g(at=(0, c), turn=-20):
            s.p(f'M0 {n(-r - 5)} A{n(r + 5)} {n(r + 5)} 0 0 1 0 {n(r + 5)}', 'none', s.t('gold', .03), 6.4)
            s.p(f'M0 {n(-r - 5)} A{n(r + 5)} {n(r + 5)} 0 0 1 0 {n(r + 5)}', 'none', s.t('gold', .72), 4)
        d = f'M{n(-r - 8)} {n(c + 4)} Q0 {n(c + r * .56)} {n(r + 8)} {n(c + 4)}'
        s.p(d, 'none', s.t(mat, .02), 9)
        s.p(d, 'none', s.across(s.t(mat, .85), s.t(mat, .6), s.t(mat, .35)), 6.4)


def armour(s, x, y, h=260, **more):
    """An empty suit on the floor: the knight of the cast, without his light."""
    import cast
    with s.spot(x, y): s.grounded(h * .3, h * .16, h * .5)
    person(s, x, y, h, cast.stand, 'knight', **dict(dict(glow='#0a0d16', heart=False), **more))


def person(s, x, y, h, how, who, *more, **named):
    """Somebody of the cast, standing at x, y, also out of doors: how is cast.stand or cast.back. Their own
    shadow is left out."""
    keep = s.shadow
    if isinstance(s, Place):
        with s.spot(x, y): s.grounded(h * .26, h * .12, h * .45, .5)
    else: s.shadow(x, y, h * .24, h * .05)
    s.shadow = lambda *a, **b: None
    with s.g(at=(x, y - h * 1325 / 1460), scale=round(h / 1460, 4)): how(s, who, *more, **named)
    s.shadow = keep


def throne(s, x, y, h=270, mat='wood', cloth='cloth', gold='gold', lit=.5, level=0, arm=None):
    """`arm(s, w, h, left)` draws on the front of each arm."""
    with s.spot(x, y, level=level):
        k = h / 270
        s.grounded(h * .85, h * .3, h * .25)
        B = lambda a, b, c, d, e, f, *more: s.box(a * k, b * k, c * k, d * k, e * k, f * k, *more)
        B(-66, -212, 66, 0, -84, -66, mat, lit, 2)
        with s.on(out=-66 * k), s.g(scale=k):
            s.p('M-74 -206 L-66 -236 L-40 -226 L0 -270 L40 -226 L66 -236 L74 -206 Z',
                s.slant(s.t(gold, .9), s.t(gold, .6), s.t(gold, .3)), s.t(gold, .02), 2.2)
            s.oval(0, -232, 11, None, s.slant(s.t(cloth, 1), s.t(cloth, .6), s.t(cloth, .2)), s.t(gold, .02), 2)
            s.p('M-62 -212 H62', 'none', s.t(gold, .95), 2)
            s.p(rect(-52, -196, 52, -60), s.across(s.t(cloth, .52), s.t(cloth, .66), s.t(cloth, .4)), s.t(gold, .55),
                4)
            for i in range(3):
                for j in range(4): s.oval(-30 + i * 30, -178 + j * 30, 2.6, None, s.t(gold, .8), s.t(cloth, .05), 1)
        B(-56, -70, 56, 0, -66, -2, mat, lit - .06, 2)
        B(-54, -84, 54, -70, -64, 0, cloth, .62, 2)
        for a in (-122, 58):
            B(a, -96, a + 64, 0, -70, 2, mat, lit + .02, 2, lambda s, w, h_, side,
                a=a: arm(s, w, h_, a < 0) if arm and side == 'front' else panel(s, 6, 8, w - 12, h_ - 16, mat, lit, 4)
                if side != 'top' else None)
            B(a - 4, -104, a + 68, -94, -74, 6, gold, .56, 1.8)


def bed(s, x, y, w=150, d=210, h=62, mat='wood', cloth='cloth', turn=0, lit=.5):
    """Its foot towards us."""
    with s.spot(x, y, turn):
        s.grounded(w, d, h)
        s.box(-w / 2, -h * 2.3, w / 2, 0, -d, -d + 10, mat, lit, 2, lambda s, fw, fh,
            side: panel(s, 8, 8, fw - 16, fh * .5, mat, lit, 6) if side == 'front' else None)
        s.box(-w / 2 + 4, -h * .5, w / 2 - 4, 0, -d + 10, -8, mat, lit - .05, 1.6)
        s.box(-w / 2 + 6, -h, w / 2 - 6, -h * .45, -d + 10, -8, 'paper', .78, 1.6)
        for a in (-1, 1):
            s.box(a * w * .23 - w * .19, -h * 1.3, a * w * .23 + w * .19, -h, -d + 14, -d + 52, 'paper', .86, 1.6)
        s.box(-w / 2 + 2, -h * 1.07, w / 2 - 2, -h * .3, -d + 74, -6, cloth, .56, 2, lambda s, fw, fh,
            side: [s.p([(0, 14), (fw, 14)], 'none', s.t('gold', .7), 3)]
            + [s.p([(fw * i / 5, 20), (fw * i / 5 + 4, fh)], 'none', s.t(cloth, .3), 1.6, .6) for i in range(1, 5)]
            if side in ('top', 'front') else None)
        s.box(-w / 2, -h * .95, w / 2, 0, -8, 2, mat, lit + .02, 2, lambda s, fw, fh,
            side: panel(s, 9, 9, fw - 18, fh - 22, mat, lit, 6) if side == 'front' else None)


def tomb(s, x, y, w=210, h=70, d=100, mat='stone', turn=0, lit=.52, sign=3, ajar=0):
    """A stone chest with its slab, which may lie `ajar` by so many degrees."""
    with s.spot(x, y, turn):
        s.grounded(w, d, h)
        def side(s, fw, fh, name):
            if name == 'top': return s.p(rect(10, 10, fw - 10, fh - 10), s.m['dark'], s.t(mat, .03), 1.6)
            k = max(1, round(fw / 70))
            for i in range(k):
                panel(s, 8 + i * (fw - 10) / k, 12, (fw - 10) / k - 6, fh - 26, mat, lit, 5)
                with s.g(at=(8 + (i + .5) * (fw - 10) / k - 11, 20), scale=(fh - 42) / 54 if fh > 60 else .4):
                    s.p(SIGNS[(sign + i) % 7], 'none', s.t(mat, lit - .3), 4)
        s.box(-w / 2 - 6, -10, w / 2 + 6, 0, -d - 6, 6, mat, lit + .05, 1.8)
        s.box(-w / 2, -h, w / 2, -10, -d, 0, mat, lit, 2, side)
        with s.turned(0, -d / 2, ajar):
            s.box(-w / 2 - 8, -h - 15, w / 2 + 8, -h, -d / 2 - 8, d / 2 + 8, mat, lit + .1, 2, lambda s, fw, fh,
                name: panel(s, 12, 10, fw - 24, fh - 20, mat, lit + .14, 6, True) if name == 'top' else None)


def pedestal(s, x, y, w=60, h=90, mat='stone', lit=.55, turn=0):
    """Gives back where its top is seen."""
    with s.spot(x, y, turn):
        s.grounded(w, w, h * .5)
        s.box(-w * .58, -10, w * .58, 0, -w * 1.08, w * .08, mat, lit, 1.8)
        s.box(-w / 2, -h + 9, w / 2, -10, -w, 0, mat, lit, 1.8, lambda s, fw, fh,
            side: panel(s, 8, 8, fw - 16, fh - 16, mat, lit, 4))
        s.box(-w * .6, -h, w * .6, -h + 10, -w * 1.1, w * .1, mat, lit + .08, 1.8)
        return s.point(0, -h, -w * .45)


def bust(s, x, y, h=80, mat='stone', lit=.68):
    """A head of stone, seen a little from the side: on a pedestal, a shelf."""
    with s.g(at=(x, y), scale=h / 100):
        s.p('M-14 0 H14 L10 -14 H-10 Z', s.across(s.t(mat, lit), s.t(mat, lit - .35)), s.t(mat, .03), 2)
        s.p('M-34 -18 Q-34 -38 -10 -42 L-8 -54 H12 L12 -42 Q36 -38 36 -18 Q0 -6 -34 -18 Z',
            s.across(s.t(mat, lit + .18), s.t(mat, lit - .04), s.t(mat, lit - .34)), s.t(mat, .03), 2)
        s.p('M-17 -74 Q-22 -100 3 -101 Q25 -100 21 -72 Q19 -52 4 -49 Q-8 -50 -12 -58 L-19 -64 Z',
            s.across(s.t(mat, lit + .24), s.t(mat, lit), s.t(mat, lit - .3)), s.t(mat, .03), 2)
        s.p('M-17 -78 Q-8 -92 10 -88 Q18 -84 20 -66 Q28 -80 22 -94 Q10 -108 -8 -102 Q-22 -94 -17 -78 Z',
            s.across(s.t(mat, lit + .08), s.t(mat, lit - .3)), s.t(mat, .03), 1.8)
        s.p('M-12 -74 q5 -3 9 0 M-13 -60 q4 2 8 0 M-30 -22 Q-6 -30 14 -12 M-24 -32 Q6 -30 28 -14', 'none',
            s.t(mat, lit - .4), 1.8)


def tallclock(s, x, y=None, w=62, h=235, d=34, mat='wood', lit=.48):
    y = s.back[3] if y is None else y
    with s.wall(x):
        s.p(rect(x - w / 2 + 6, y - h, x + w / 2 + 16, y), s.across((s.m['dark'], .5), (s.m['dark'], 0)))
        s.box(x - w / 2, y - 44, x + w / 2, y, 0, d, mat, lit, 2, lambda s, fw, fh,
            side: panel(s, 6, 6, fw - 12, fh - 14, mat, lit, 4))
        s.box(x - w * .38, y - h + 62, x + w * .38, y - 44, 0, d - 7, mat, lit, 2)
        with s.on(out=d - 7):
            s.p(rect(x - w * .25, y - h + 74, x + w * .25, y - 54), s.down(s.m['dark'], s.t(mat, .2)), s.t(mat, .03),
                1.6)
            s.p([(x, y - h + 76), (x + 5, y - 78)], 'none', s.t('gold', .75), 2.4)
            s.oval(x + 5, y - 76, w * .15, None, s.slant(s.t('gold', .95), s.t('gold', .4)), s.t('gold', .02), 1.4)
        s.box(x - w / 2, y - h, x + w / 2, y - h + 62, 0, d, mat, lit + .03, 2)
        with s.on(out=d):
            s.p(f'M{n(x - w / 2 - 4)} {n(y - h)} Q{n(x - w * .3)} {n(y - h - 4)} {n(x)} {n(y - h - 24)} '
                f'Q{n(x + w * .3)} {n(y - h - 4)} {n(x + w / 2 + 4)} {n(y - h)} Z',
                s.slant(s.t(mat, lit + .26), s.t(mat, lit - .05)), s.t(mat, .03), 2)
    with s.wall(x, d): clock_face(s, x, y - h + 31, w * .36)


def safe(s, x, y, w=100, h=110, d=80, mat='iron', turn=0, lit=.46, level=0):
    with s.spot(x, y, turn, level):
        s.grounded(w, d, h * .5)
        def front(s, fw, fh, side):
            if side != 'front': return
            panel(s, 9, 9, fw - 18, fh - 18, mat, lit + .06, 5, True)
            c = fw * .42, fh * .45
            for v in (.22, .72): s.p(rect(fw - 16, fh * v, fw - 6, fh * v + 16), s.t(mat, .75), s.t(mat, .02), 1.4)
            s.oval(*c, fw * .15, None, s.slant(s.t('gold', .95), s.t('gold', .35)), s.t('gold', .02), 2)
            s.oval(*c, fw * .09, None, s.t(mat, .25), s.t('gold', .1), 1.4)
            for i in range(10):
                a = i * math.tau / 10
                s.p([(c[0] + math.cos(a) * fw * .11, c[1] + math.sin(a) * fw * .11),
                    (c[0] + math.cos(a) * fw * .14, c[1] + math.sin(a) * fw * .14)], 'none', s.t('gold', .05), 1.3)
            s.p([(fw * .3, fh * .74), (fw * .56, fh * .74)], 'none', s.t('gold', .02), 8)
            s.p([(fw * .3, fh * .74), (fw * .56, fh * .74)], 'none', s.t('gold', .75), 5)
        s.box(-w / 2, -h, w / 2, -5, -d, 0, mat, lit, 2, front)


def ladder(s, x, y, h=230, w=46, mat='wood', lean=14, lit=.55):
    """Leans away from us against whatever is behind it."""
    with s.g(at=(x, y), turn=lean):
        for i in range(int(h / 26)): s.board((-w / 2, -18 - i * 26), (w / 2, -18 - i * 26), 8, s.m[mat], lit)
        for a in (-1, 1): s.board((a * w / 2, 0), (a * w / 2 * .9, -h), 9, s.m[mat], lit + .05)


def railing(s, x0, x1, y, h=70, mat='wood', lit=.5, gap=20):
    """From x0 to x1 of the picture, its foot at y."""
    for i in range(int((x1 - x0) / gap) + 1):
        x = x0 + i * gap
        s.p(f'M{n(x - 3)} {n(y)} Q{n(x - 7)} {n(y - h * .3)} {n(x - 2.5)} {n(y - h * .5)} Q{n(x - 5)} {n(y - h * .75)} '
            f'{n(x - 3)} {n(y - h)} H{n(x + 3)} Q{n(x + 5)} {n(y - h * .75)} {n(x + 2.5)} {n(y - h * .5)} Q{n(x + 7)} '
            f'{n(y - h * .3)} {n(x + 3)} {n(y)} Z', s.across(s.t(mat, lit + .25), s.t(mat, lit - .2)), s.t(mat, .03),
            1.4)
    for v, k in ((y - h, 9), (y, 7)):
        s.p(rect(x0 - 8, v - k, x1 + 8, v), s.down(s.t(mat, lit + .28), s.t(mat, lit - .1)), s.t(mat, .03), 1.8)


def sheet_of(s, x, y, w=44, turn=-20, lines=4, mat='paper'):
    """A written page on a table or on the floor."""
    with s.g(at=(x, y), turn=turn, scale=(1, .5)):
        s.p(rect(-w / 2 + 3, -w * .62 + 4, w / 2 + 3, w * .62 + 5), s.m['dark'], op=.4)
        s.p(rect(-w / 2, -w * .62, w / 2, w * .62), s.slant(s.t(mat, 1), s.t(mat, .76)), s.t(mat, .05), 1.4)
        for i in range(lines):
            s.p([(-w * .36, -w * .42 + i * w * .9 / lines), (w * (.36 - .12 * (i % 2)),
                -w * .42 + i * w * .9 / lines)], 'none', s.t(mat, .2), 1.6, .75)

"""What people have below the neck, and what they wear there: arms, legs, coats, wool and fur."""
from hands import *

NAVY = ['#080e20', '#12203f', '#203765', '#34568f', '#5c88bf', '#a5c8ea']
GREEN = ['#0b1d17', '#163628', '#26593f', '#3c8156', '#70b175', '#bfe6a8']
NIGHT = ['#06050d', '#100c1d', '#1f1833', '#332850', '#57477c', '#9483bd']
LAMB = ['#5d473f', '#8f7564', '#bfa48b', '#e2ccb0', '#f6e9d4', '#fffaf0']
FUR = ['#150d0c', '#2c1c17', '#4c3226', '#715038', '#9c7651', '#cfaa7c']
STEEL = ['#0b0f1a', '#1d2536', '#36435a', '#5b6c86', '#96a8bd', '#e2edf6']
LEATHER = ['#1a0f0d', '#3a2019', '#643824', '#8f5633', '#bd7f4e', '#e9b783']


@contextlib.contextmanager
def _recoloured(s, change):
    """All that is drawn here has other colours. What is see-through stays so."""
    grad, paint, change = s.grad, s._paint, functools.cache(change)
    seen = lambda one: change(one) if isinstance(one, str) and re.fullmatch('#[0-9a-fA-F]{6}', one) else one
    s.grad = lambda kind, where, stops: grad(kind, where, [seen(one) if isinstance(one, str) else tuple(map(seen, one))
        for one in stops])
    s._paint = lambda fill, stroke, *more: paint(seen(fill), seen(stroke), *more)
    yield
    s.grad, s._paint = grad, paint


def lit_by(s, colour, much=.6):
    """Who is drawn here stands in this light: the moon, a fire, the last of the sun."""
    channels = lambda c: [int(c[i:i + 2], 16) for i in (1, 3, 5)]
    return _recoloured(s, lambda own: '#' + ''.join(f'{round(v * (1 - much + much * w / 255)):02x}'
        for v, w in zip(channels(own), channels(colour))))


def against(s, draw, rim, colour, much=.7, way=(3, -3)):
    """Somebody with the sun behind him: dark towards us, and a bright line where it gets past him."""
    keep = s.shadow, s.glow
    s.shadow = s.glow = lambda *more, **others: None
    with s.g(at=way), _recoloured(s, lambda own: rim): draw()
    s.shadow, s.glow = keep
    with lit_by(s, colour, much): draw()


def badge(s, x, y, k=1):
    """The agency's brass diamond. All three agents wear it."""
    with s.g(at=(x, y), scale=k):
        s.p('M0 -13 L10 0 L0 13 L-10 0 Z', s.slant('#fff0b8', '#e0ac4a', '#8a5a1e'), INK, 2.2)
        s.p('M0 -6 L4.6 0 L0 6 L-4.6 0 Z', '#6cc7d6', '#5a3414', 1)


def wool(s, shape, r, ramp, seed=1, light=.9):
    """Lambskin: a soft mass with a curly edge. `shape` are the corners of it."""
    rnd = random.Random(seed)
    edge = []
    for a, b in zip(shape, shape[1:] + shape[:1]):
        m = max(1, round(math.hypot(b[0] - a[0], b[1] - a[1]) / (r * 1.25)))
        edge += [(a[0] + (b[0] - a[0]) * (i + rnd.uniform(-.15, .15)) / m, a[1] + (b[1] - a[1]) * i / m,
            r * rnd.uniform(.8, 1.2)) for i in range(m)]
    xs, ys = [x for x, _ in shape], [y for _, y in shape]
    lit = lambda x, y: tone(ramp,
        light - .22 * (x - min(xs)) / (max(xs) - min(xs)) - .2 * (y - min(ys)) / (max(ys) - min(ys)))
    for x, y, q in edge: s.oval(x, y, q + 3, None, INK)
    for x, y, q in edge: s.oval(x, y, q, None, lit(x + q, y + q))
    s.p(shape, lit(sum(xs) / len(xs), sum(ys) / len(ys)))
    x0, x1, y0, y1 = min(xs), max(xs), min(ys), max(ys)
    inside = lambda x, y: sum((a[1] > y) != (b[1] > y) and x < a[0] + (b[0] - a[0]) * (y - a[1]) / (b[1] - a[1]) for a,
        b in zip(shape, shape[1:] + shape[:1])) % 2
    spots = [q for q in ((rnd.uniform(x0, x1), rnd.uniform(y0, y1)) for _ in range(260)) if inside(*q)][:70]
    for x, y in spots:
        s.oval(x, y, r * rnd.uniform(.5, .85), None, lit(x, y) if rnd.random() < .6 else tone(ramp, light), op=.7)
    for x, y in spots[::3]:
        q = r * .5
        s.p(f'M{n(x-q)} {n(y)} C{n(x-q)} {n(y+q*1.2)} {n(x+q)} {n(y+q*1.2)} {n(x+q)} {n(y)}', 'none', ramp[1], 1.8, .4)


def fur(s, shape, r, ramp, seed=1, light=.62):
    """Long hair of a pelt: tufts at the edge that hang down, strokes within."""
    rnd = random.Random(seed)
    turn_ = 1 if sum(a[0] * b[1] - b[0] * a[1] for a, b in zip(shape, shape[1:] + shape[:1])) > 0 else -1
    d, first = '', None
    for a, b in zip(shape, shape[1:] + shape[:1]):
        l = math.hypot(b[0] - a[0], b[1] - a[1])
        m = max(1, round(l / r))
        nx, ny = (b[1] - a[1]) / l * turn_, -(b[0] - a[0]) / l * turn_
        for i in range(m):
            q = lambda f: (a[0] + (b[0] - a[0]) * f / m, a[1] + (b[1] - a[1]) * f / m)
            x0, y0 = q(i)
            x1, y1 = q(i + .55)
            x2, y2 = q(i + 1)
            o = r * rnd.uniform(.5, .95)
            if first is None:
                d = f'M{n(x0)} {n(y0)}'
                first = 1
            tx, ty = x1 + nx * o, y1 + ny * o + r * .35
            d += (f' Q{n(x0 + nx * o * .9)} {n(y0 + ny * o * .9)} {n(tx)} {n(ty)} Q{n(x1 + nx * o * .3)} '
                f'{n(y1 + ny * o * .3)} {n(x2)} {n(y2)}')
    d += ' Z'
    s.p(d, s.slant(tone(ramp, light + .2), tone(ramp, light), tone(ramp, light - .3)), INK, 3)
    xs, ys = [x for x, _ in shape], [y for _, y in shape]
    with s.inside(d):
        for _ in range(170):
            x, y = rnd.uniform(min(xs), max(xs)), rnd.uniform(min(ys), max(ys))
            v = rnd.uniform(-.3, .34) - .3 * (x - min(xs)) / (max(xs) - min(xs))
            l = r * rnd.uniform(.8, 1.5)
            k = (x - sum(xs) / len(xs)) / 300
            s.p(f'M{n(x)} {n(y)} q{n(l * k - 2)} {n(l * .6)} {n(l * k * 1.6)} {n(l)}', 'none', tone(ramp, light + v),
                3, .75)


def sides(points, widths):
    """Both edges of an arm or a leg: its middle line and how thick it is at each point."""
    p = [points[0]] + list(points) + [points[-1]]
    mid = []
    for i in range(len(points) - 1):
        a, b, c, e = p[i:i + 4]
        for q in range(5):
            u = q / 5
            mid.append((tuple(.5 * (2 * b[k] + (c[k] - a[k]) * u + (2 * a[k] - 5 * b[k] + 4 * c[k] - e[k]) * u * u
                + (3 * b[k] - a[k] - 3 * c[k] + e[k]) * u ** 3) for k in (0, 1)),
                widths[i] + (widths[i + 1] - widths[i]) * u))
    mid.append((points[-1], widths[-1]))
    left, right = [], []
    for i, ((x, y), w) in enumerate(mid):
        (ax, ay), (bx, by) = mid[max(0, i - 1)][0], mid[min(len(mid) - 1, i + 1)][0]
        l = math.hypot(bx - ax, by - ay) or 1
        nx, ny = (by - ay) / l * w / 2, -(bx - ax) / l * w / 2
        left.append((x + nx, y + ny))
        right.append((x - nx, y - ny))
    return left, right


def unknotted(points):
    """An edge without the loop that it makes inside a sharp bend."""
    for i in range(len(points) - 2):
        (ax, ay), (bx, by) = points[i:i + 2]
        for j in range(len(points) - 2, i + 1, -1):
            (cx, cy), (dx, dy) = points[j:j + 2]
            across = (bx - ax) * (dy - cy) - (by - ay) * (dx - cx)
            if not across: continue
            t = ((cx - ax) * (dy - cy) - (cy - ay) * (dx - cx)) / across
            u = ((cx - ax) * (by - ay) - (cy - ay) * (bx - ax)) / across
            if 0 <= t <= 1 and 0 <= u <= 1: return points[:i + 1] + [(ax + t * (bx - ax), ay + t * (by - ay))] + points[j + 1:]
    return points


def tube(points, widths, cap=0):
    """An arm or a leg as an outline. `cap` rounds its upper end."""
    left, right = map(unknotted, sides(points, widths))
    if not cap: return smooth(left) + ' L' + smooth(right[::-1])[1:] + ' Z'
    return smooth(right[::-1] + round_end(right[0], left[0], cap) + left) + ' Z'


def round_end(a, b, cap):
    """Three points on the way around the upper end, from its right edge to its left one."""
    (ax, ay), (bx, by) = a, b
    x, y, u, v = (ax + bx) / 2, (ay + by) / 2, (bx - ax) / 2, (by - ay) / 2
    return [(x + u * k + v * 2 * cap * up, y + v * k - u * 2 * cap * up) for k, up in ((-.72, .7), (0, 1), (.72, .7))]


def limb(s, points, widths, R, lit=True, cap=0):
    d = tube(points, widths, cap)
    s.p(d, s.across(R[4], (.4, R[3], 1), R[1]) if lit else s.across(R[3], (.4, R[2], 1), R[1]), INK, 3.4)


def foot(s, x, y, R, a, back=False):
    """A boot that points a little outwards."""
    with s.g(at=(x, y), scale=(a * 1.04, 1.06)):
        d = ('M-40 -248 Q2 -234 44 -248 C46 -196 38 -150 31 -108 C28 -80 38 -62 56 -42 C76 -22 76 0 60 4 H-24 C-38 0 '
            '-37 -30 -31 -62 C-27 -92 -34 -150 -40 -248 Z' if not back else 'M-40 -248 Q2 -234 44 -248 C46 -196 36 '
            '-150 30 -108 C28 -70 38 -40 38 4 H-32 C-38 -40 -28 -70 -28 -108 C-32 -150 -42 -196 -40 -248 Z')
        s.p(d, s.across(R[4], R[3], R[1]) if a < 0 else s.across(R[2], R[3], R[1]), INK, 3.4)
        with s.inside(d):
            s.glow(-16 * -a, -190, 18, 70, R[5], .3)
            for q in ('M-34 -96 C-20 -84 10 -84 32 -100', 'M-30 -76 C-10 -62 16 -66 34 -80', 'M34 -130 C16 -116 0 -116 '
                    '-14 -122'): s.p(brushed(q, 7), R[0], op=.5)
            s.p('M-60 -14 H90 V20 H-60 Z' if not back else 'M-60 -18 H90 V20 H-60 Z', R[0])
        s.p('M-43 -252 Q2 -236 47 -252 L44 -214 Q2 -198 -39 -214 Z', s.across(R[5], R[3], R[1]) if a < 0 else
            s.across(R[3], R[3], R[1]), INK, 3)


def legs(s, R, boots, hem, sole=1320, plate=False, back=False):
    """Trousers in boots. The weight is on one leg; the other rests, its knee a little out."""
    for a, hip, knee, ankle, y in ((1, 44, 78, 92, sole + 4), (-1, -40, -52, -52, sole)):
        points = [(5 + hip, hem - 90), (5 + knee, 960), (5 + ankle, y - 236)]
        limb(s, points, [132, 92, 74], R, a < 0)
        with s.inside(tube(points, [132, 92, 74])):
            s.shadow(5, hem + 16, 150, 50, .8, R[0])
            for v, u in ((1010, 1), (1034, -1), (1058, 1)):
                s.p(brushed(f'M{5+ankle-36} {v} C{5+ankle-10} {v+16+6*u} {5+ankle+10} {v+14} {5+ankle+36} {v-4*u}', 7),
                    R[0], op=.5)
        if plate:
            for v in (hem + 60, hem + 150):
                s.p(f'M{5+hip+a*6-50} {v} Q{5+hip+a*10} {v+24} {5+hip+a*10+50} {v}', 'none', INK, 3)
        foot(s, 5 + ankle, y, boots, a, back)
        if plate: s.oval(5 + knee + a * 4, 990, 48, 44, s.slant(R[5], R[3], R[1]), INK, 3.4)


# Where elbow and wrist are, from the middle of the body, for an arm on either side, and what the hand does.
ARMS = dict(down=((178, 396), (168, 580)), hip=((268, 352), (172, 452)), out=((226, 362), (318, 500)),
    up=((262, 250), (250, 60)), wields=((262, 250), (250, 60)), ahead=((196, 392), (112, 474)), behind=((186, 392), (96, 520)),
    heart=((212, 430), (34, 398)), casts=((282, 306), (366, 176)))
HANDS = dict(up='open', wields='fist', out='open', casts='open', hip='flat')


def cuff_of(s, C, lit):
    """The end of a sleeve, at the wrist. Lambskin is thick, and has a curly edge."""
    if C is not LAMB: return s.p('M-35 -16 Q0 -6 35 -16 L34 10 Q0 20 -34 10 Z', lit(C[4], C[2], C[1]), INK, 3)
    s.p('M-38 -20Q-28 -28 -19 -17Q-9 -24 0 -14Q9 -24 19 -17Q28 -28 38 -20Q47 -10 40 -2Q46 10 35 17Q27 25 18 18'
        'Q9 27 0 20'
        'Q-9 27 -18 18Q-27 25 -35 17Q-46 10 -40 -2Q-47 -10 -38 -20Z', lit(C[5], C[4], C[2]), INK, 3)
    for x, y in ((-24, -4), (-6, 4), (14, -2), (26, 6)): s.p(f'M{x - 6} {y}q6 8 12 0', 'none', C[1], 2.4, .6)


def arm(s, R, G, a, wide, top, pose='down', hold=None):
    (ex, ey), (wx, wy) = ARMS[pose] if isinstance(pose, str) else pose
    k = wide / 180
    sh, el, wr = (5 + a * (wide - 40), top + 70), (5 + a * ex * k, ey), (5 + a * wx * k, wy)
    turn = math.degrees(math.atan2(wr[1] - el[1], wr[0] - el[0])) - 90
    how = 'grip' if hold else HANDS.get(pose, 'rest')
    # It turns its palm to who is before it, and its thumb to the other side.
    palm = how == 'open' or how == 'grip' and wr[1] < el[1]
    for part in ('fingers', 'thumb') if hold else (None,):
        with s.g(at=wr, turn=turn, scale=(-a if palm else a, 1)):
            hand(s, G, how, a < 0, palm=palm and not s.full.get('back'), part=part)
        if part == 'fingers': hold(s, wr[0], wr[1] + 84)
    points, thick = [sh, el, wr], [94, 78, 62]
    d, (outer, inner) = tube(points, thick, .42), sides(points, thick)[::a]
    s.p(d, s.across(R[4], (.4, R[3], 1), R[2]) if a < 0 else s.across(R[3], (.35, R[2], 1), R[1]))
    plate = s.full.get('plate')
    with s.inside(d):
        # Cloth gathers inside the elbow of an arm that hangs; the shoulder is lit from above.
        (x, y), (u, v) = inner[5], outer[5]
        for f, o in ((.42, .6), (.26, .5), (.58, .4)) if not plate and wr[1] > el[1] else ():
            q = (el[1] + 60 * (f - .42) - y) * .5
            s.p(brushed(f'M{n(x)} {n(y + q)} C{n(x + (u - x) * .3)} {n(y + q + 14)} {n(x + (u - x) * .55)} '
                f'{n(y + q + 12)} {n(x + (u - x) * .8)} {n(y + q - 2)}', 8), R[0], op=o)
        if a < 0: s.glow(sh[0] - 8, sh[1] - 6, 46, 60, R[5], .4)
        else: s.p(smooth(unknotted(outer)), 'none', '#a9d6f2', 7, .2)
    # One edge runs on from the shoulder, the other from the armpit: the coat is one piece.
    left, right = sides(points, thick)
    over = round_end(right[0], left[0], .42)[::a]
    s.p(smooth([(5 + a * (wide - 96), top + 12), *over[1:], *unknotted(outer)]), 'none', INK, 3.4)
    s.p(smooth(unknotted(inner[2:])), 'none', INK, 3.4)
    with s.g(at=wr, turn=turn):
        if plate: s.p('M-44 -78 Q0 -62 44 -78 L34 10 Q0 20 -34 10 Z', s.across(R[5], R[3], R[1]), INK, 3)
        else: cuff_of(s, s.full.get('cuff') or R, s.across)
    if plate: s.oval(*el, 46, 42, s.slant(R[5], R[3], R[1]), INK, 3.2)


def draped(s, d, R, wide, top, low, back=False):
    """Light and shade of thick cloth on a trunk: soft where it is round, strokes where it folds."""
    with s.inside(d):
        s.shadow(5, top + 6, 150, 92, .62, R[0])  # of the head
        s.shadow(wide - 6, (top + low) / 2, 92, low - top, .72, R[0])
        s.glow(-wide * .62, top + 66, 74, 66, R[5], .5)
        s.glow(-wide * .34, top + 190, 70, 150, R[5], .16)
        for a, x in ((-1, wide - 50), (1, wide - 44)):
            s.shadow(a * (x - 6), top + 240, 26, 150, .5, R[0])
            s.p(brushed(f'M{a*(x-26)} {top+112} C{a*(x-6)} {top+160} {a*(x+2)} {top+220} {a*x} {low+60}', 7), R[0],
                op=.85)
            # The cloth gathers in the bend of the elbow.
            for y, long, fall, o in ((top + 138, 40, 26, .5), (top + 184, 56, 8, .62), (top + 212, 40, -12, .5),
                    (top + 262, 50, 22, .3)):
                q = f'C{a*(x+14)} {y+10} {a*(x+long*.6)} {n(y+12+fall*.5)} {a*(x+long)} {y+fall}'
                s.p(brushed(f'M{a*(x+1)} {y} {q}', 8), R[0], op=o)
                if a < 0:
                    with s.g(at=(1, 8)): s.p(brushed(f'M{a*(x+3)} {y} {q}', 7), R[5], op=o * .45)
        if not back:
            for x, e in ((-wide * .36, -10), (wide * .34, 14)):
                s.p(brushed(f'M{n(x)} {top+110} C{n(x*.92)} {top+170} {n(x*.8)} {top+230} {n(x*.7+e)} {top+290}', 9),
                    R[0], op=.3)


def tassets(s, hem):
    """A plate hangs before each thigh."""
    for a in (1, -1):
        with s.g(at=(5 + a * 62, hem - 14)):
            s.p('M-62 -8Q0 14 62 -8Q70 66 44 122Q0 150 -44 122Q-70 66 -62 -8Z', s.across(STEEL[5], STEEL[3], STEEL[1])
                if a < 0 else s.across(STEEL[4], STEEL[2], STEEL[1]), INK, 3.2)
            s.p('M0 10V124', 'none', INK, 2.6, .6)
            s.p('M-46 14Q-50 66 -32 106', 'none', '#ffffff', 5, .45 if a < 0 else .2)
            for u in (-44, 44): s.oval(u, 8, 5, None, '#e0ac4a', INK, 2)


def torso(s, R, wide=180, top=134, low=470, neck_=70, seam=True, front=None):
    """Shoulders and arms in a thick coat. Returns the outline. Down to the feet if `s.full` says how. `front()` draws
    what is on it, under the hands."""
    f = s.full
    if f:
        hem, fl = f.get('hem', 780), f.get('flare', 20)
        back, w = f.get('back', False), f.get('waist', 0)
        if f.get('legs'): legs(s, *f['legs'], hem, plate=f.get('plate', False), back=back)
        poses = f.get('arms', ('down', 'down'))
        d = (f'M{-neck_} {top} C{n(-neck_-40)} {top+14} {n(-wide+34)} {top+16} {n(-wide+16)} {top+46} C{n(-wide+30)} '
            f'{top+160} {n(-wide+54+w)} 360 {n(-wide+56+w)} 430 C{n(-wide+48+w*.5)} 540 {n(-wide+36-fl)} {n(hem-100)} '
            f'{n(-wide+26-fl)} {hem-6} Q-20 {hem+30} {n(wide-14+fl)} {hem+4} C{n(wide-26+fl)} {n(hem-100)} '
            f'{n(wide-38-w*.5)} 540 {n(wide-46-w)} 430 C{n(wide-44-w)} 360 {n(wide-24)} {top+160} {n(wide-8)} {top+46} '
            f'C{n(wide-28)} {top+16} {neck_+46} {top+14} {neck_+6} {top} Z')
        s.p(d, s.slant(R[4], (.36, R[3], 1), (.72, R[2], 1), R[1]), INK, 3.4)
        with s.inside(d):
            s.shadow(5, top + 6, 150, 92, .6, R[0])
            s.shadow(wide - 20, hem * .56, 96, hem * .62, .7, R[0])
            s.glow(-wide * .42, top + 150, 74, 190, R[5], .28)
            s.shadow(5, 452, wide, 34, .34, R[0])
            # Folds hang from the waist and widen to the hem; a short straight coat has few.
            wide_skirt = fl > 14
            folds = (-.64, .8, .5), (-.36, .55, .4), (-.08, .9, .5), (.3, 1, .5), (.62, .7, .4)
            for x, long, o in folds if wide_skirt else ((-.5, .5, .3), (.46, .62, .36)):
                a, b = x * (wide - 50), x * (wide - 20 + fl)
                y = 470 + (1 - long) * (hem - 470) * .8
                s.p(f'M{n(a)} {n(y)} C{n(a*1.05)} {n(y+(hem-y)*.4)} {n(b-15)} {hem-60} {n(b-19)} {hem+40} L{n(b+17)} '
                    f'{hem+40} C{n(b+10)} {hem-60} {n(a*1.1+3)} {n(y+(hem-y)*.4)} {n(a)} {n(y)} Z',
                    s.across((R[0], o), (R[0], .04)))
                if wide_skirt: s.p(brushed(f'M{n(a-3)} {n(y+30)} C{n(a*1.05-5)} {n(y+(hem-y)*.4)} {n(b-20)} {hem-60} '
                    f'{n(b-24)} {hem+40}', 9), R[5], op=.24 if x < .1 else .1)
            if f.get('plate'):  # Hoops around the hips
                for y in range(hem - 200, hem + 20, 52):
                    s.p(f'M{-wide} {y - 12} Q5 {y + 30} {wide} {y - 12} V{y + 44} Q5 {y + 86} {-wide} {y + 44} Z',
                        s.slant(R[5], (.35, R[3], 1), R[1]), INK, 3)
            if back:
                s.p(f'M5 {top+60} V{hem+30}', 'none', R[0], 3, .8)
                s.p(brushed('M-120 446 C-60 474 70 474 132 446', 7), R[0], op=.9)
        if front:
            with s.inside(d): front()
        if f.get('plate'): tassets(s, hem)
        hold = f.get('hold') if isinstance(f.get('hold'), tuple) else (None, f.get('hold'))
        for a in (-1, 1):
            arm(s, R, f.get('glove') or R, a, wide, top, poses[(a + 1) // 2], hold[(a + 1) // 2])
        return d
    d = (f'M{-neck_} {top} C{n(-neck_-40)} {top+12} {n(-wide+36)} {top+16} {n(-wide+14)} {top+50} C{n(-wide-6)} '
        f'{top+84} {n(-wide-12)} {top+190} {n(-wide-18)} {low} H{n(wide+24)} C{n(wide+18)} {top+190} {n(wide+12)} '
        f'{top+84} {n(wide-8)} {top+50} C{n(wide-30)} {top+16} {neck_+46} {top+12} {neck_+6} {top} Z')
    s.p(d, s.slant(R[4], (.36, R[3], 1), (.72, R[2], 1), R[1]), INK, 3.4)
    if seam: draped(s, d, R, wide, top, low)
    if front:
        with s.inside(d): front()
    with s.inside(d):
        s.p(brushed(f'M{n(-wide+2)} {top+110} C{n(-wide+18)} {top+36} {n(-neck_-50)} {top+24} {n(-neck_-6)} {top+10}',
            10), R[5], op=.8)
        s.p(brushed(f'M{n(wide-26)} {top+34} C{n(wide+8)} {top+90} {n(wide+10)} {top+190} {n(wide+17)} {low+30}', 7),
            '#a9d6f2', op=.34)
    return d

"""The order's castle from afar, on its rock over the valley: how the bonus chapter begins and how it ends."""
import cast
from places import *

SUN = 300, 318


def sky(s, early):
    a, b = (.06, .3) if early else (.3, .56)
    s.p(rect(-60, -20, 1430, 788), s.down((0, s.t('sky', a), 1), (.2, s.t('sky', b), 1), (.34, s.t('sky', .8), 1),
        (.42, '#ffe9b4', 1), (.52, '#ffc98e', 1), (.62, '#f2a184', 1)))
    if early:
        rnd = random.Random(4)
        for _ in range(46):
            s.oval(rnd.uniform(0, 1366), rnd.uniform(72, 230), rnd.uniform(.8, 2), None, '#f4ffe8', op=.7)
    x, y = SUN
    s.glow(x, y + 10, 720, 330, '#ffe7a0', .8)
    if not early:
        for a, w in ((-76, 5), (-52, 7), (-30, 4), (-8, 5), (14, 7), (33, 4), (52, 6)):
            ends = [(x + 900 * math.sin(math.radians(v)), y - 900 * math.cos(math.radians(v))) for v in (a, a + w)]
            s.p([(x, y), *ends], s.round((0, '#fffbe0', .34), (.7, '#fffbe0', .1), (1, '#fffbe0', 0)))
        s.oval(x, y, 46, None, '#fffdf0')
        s.glow(x, y, 150, 150, '#ffffff', .9)
    # Long thin clouds, lit from below
    for x, y, w, h in ((250, 148, 300, 9), (430, 176, 210, 6), (1130, 150, 260, 8), (1010, 128, 130, 5),
            (700, 236, 260, 6), (80, 238, 170, 7), (1240, 262, 190, 7)):
        d = smooth([(x - w, y), (x - w * .5, y - h), (x, y - h * 1.5), (x + w * .6, y - h * .7), (x + w, y),
            (x + w * .3, y + h * .6), (x - w * .4, y + h * .7)], True)
        s.p(d, s.down(s.t('sky', .5) if early else '#f4c0a8', '#ffe3b0' if not early else '#e7a98c'), op=.85)


def ranges(s, early):
    """Hill behind hill, the farther the paler."""
    for k, (y, high, colour, foot) in enumerate(((372, 74, mix('#f2c79a', s.t('sky', .6), .5), '#ffe2ac'),
            (408, 50, s.t('sky', .5), s.t('sky', .8)), (446, 40, s.t('sky', .36), s.t('sky', .66)))):
        rnd = random.Random(k + 3)
        points = [(x, y - high * (.5 + .5 * math.sin(x / 97 + k * 2) * math.sin(x / 41 + k)) - rnd.uniform(0,
            high * .22))
            for x in range(-80, 1450, 30 + 8 * k)]
        d = 'M-80 700' + (line(points, False) if k == 0 else smooth(points)).replace('M', 'L', 1) + 'V700Z'
        s.p(d, s.down(colour, foot))
        crest = line(points, False) if k == 0 else smooth(points)
        if k == 0:  # slopes that the sun does not reach yet
            for (x0, y0), (x1, y1), (x2, y2) in zip(points, points[1:], points[2:]):
                if y1 <= min(y0, y2): s.p([(x1, y1), (x2, y2), (x2 + 70, y + 30), (x1 - 16, y + 30), (x1 + 8, y1 + 26)],
                    s.down(('#9a7f92', .5), ('#b98a86', 0)))
        s.p(crest, 'none', '#fff6d2', 3 - k * .4, .75 if not early else .3)
        if early: s.p(d, s.t('sky', .2), op=.35)
        s.glow(460, y + 44, 900, 40, '#fff3cf', .55 if not early else .3)


def roof(s, x, y, w, h, sleeping=True):
    """A tall cap of slates that flares at its foot, and a pennant that hangs."""
    C = s.m['cloth']
    d = (f'M{n(x - w * .64)} {n(y + 3)}Q{n(x - w * .4)} {n(y - h * .2)} {n(x - 1)} {n(y - h)}H{n(x + 1)}'
        f'Q{n(x + w * .4)} {n(y - h * .2)} {n(x + w * .64)} {n(y + 3)}Q{n(x)} {n(y + w * .16)} {n(x - w * .64)} {n(y + 3)}Z')
    s.p(d, s.across(tone(C, .78), (.4, tone(C, .52), 1), tone(C, .2)), tone(C, .04), 1.8)
    with s.inside(d):
        for i in range(1, int(h / 11)):
            v = y - i * 11
            s.p(f'M{n(x - w)} {n(v)}Q{n(x)} {n(v + w * .2)} {n(x + w)} {n(v)}', 'none', tone(C, .08), 1.2, .5)
        s.p([(x - w * .5, y), (x - 3, y - h), (x - w * .26, y)], '#ffe3b4', op=.3)
    s.p([(x, y - h), (x, y - h - 17)], 'none', s.t('gold', .5), 2.4)
    s.oval(x, y - h - 3, 3.2, None, s.t('gold', .8), INK, 1)
    hang = ((1, -16), (9, -9), (5, 2), (7, 12), (1, 3)) if sleeping else ((1, -17), (27, -13), (18, -9), (27, -4),
        (1, -6))
    s.p([(x + u, y - h + v) for u, v in hang], tone(s.m['cloth2'], .62), INK, 1)


def slit(s, x, y, lit=False, w=7, h=17):
    d = arched(x, y, w, h, w / 2)
    if lit: s.glow(x, y - 8, 40, 36, s.m['lamp'][3], .9)
    s.p(d, s.m['lamp'][4] if lit else s.t('stone', .05), s.t('stone', .2), 1.2)
    s.p([(x - w * .8, y + 1), (x + w * .8, y + 1)], 'none', s.t('stone', .92), 2, .8)


def stones(s, d, x0, y0, x1, y1, seed):
    """A few that stand out: from afar a wall is not a net."""
    rnd = random.Random(seed)
    with s.inside(d):
        for _ in range(int((x1 - x0) * (y1 - y0) / 420)):
            x, y, w = rnd.uniform(x0, x1), round(rnd.uniform(y0, y1) / 7) * 7, rnd.uniform(6, 12)
            s.p(rect(x, y, x + w, y + 5), s.t('stone', rnd.choice((.3, .42, .8))), op=.4)


def tower(s, x, foot, w, h, cap, slits=(), lit=(), battlements=False, sleeping=True):
    """Round, lit from the left, wider where its guard walked."""
    M, top = s.m['stone'], foot - h
    body = rect(x - w / 2, top, x + w / 2, foot + 4)
    s.p(body, s.across(tone(M, .92), (.3, tone(M, .7), 1), (.66, tone(M, .42), 1), tone(M, .24)), tone(M, .05), 1.8)
    stones(s, body, x - w / 2, top + 26, x + w / 2, foot, round(x + h))
    for v in slits: slit(s, x - w * .1, foot - v, v in lit)
    if not cap or battlements:
        for i in range(5):
            u = x - w * .6 + i * w * .27
            s.p(rect(u, top - 16, u + w * .16, top), s.t('stone', .82 - i * .12), tone(M, .05), 1.4)
    ring = (f'M{n(x - w * .5)} {n(top + 17)}L{n(x - w * .6)} {n(top + 8)}V{n(top - 3)}H{n(x + w * .6)}V{n(top + 8)}'
        f'L{n(x + w * .5)} {n(top + 17)}Q{n(x)} {n(top + 17 + w * .12)} {n(x - w * .5)} {n(top + 17)}Z')
    s.p(ring, s.across(tone(M, 1), (.4, tone(M, .72), 1), tone(M, .3)), tone(M, .05), 1.6)
    for i in range(6):
        u = x - w * .46 + i * w * .184
        s.oval(u, top + 8, w * .045, 4, tone(M, .1))
    if cap: roof(s, x, top - (12 if battlements else 1), w * (.8 if battlements else 1), cap, sleeping)


def curtain_wall(s, x0, x1, y, h, slope=0, lit=.62):
    """With battlements; `slope`: how much higher its right end stands."""
    M = s.m['stone']
    at = lambda x: y - h - slope * (x - x0) / (x1 - x0)
    step = 13
    for i in range(int((x1 - x0) / step)):
        if i % 2 == 0:
            x = x0 + i * step
            s.p([(x, at(x) - 9), (x + step, at(x + step) - 9), (x + step, at(x + step) + 4), (x, at(x) + 4)],
                tone(M, lit + .2), tone(M, .05), 1.2)
    d = [(x0, at(x0)), (x1, at(x1)), (x1, y + 6), (x0, y + 6)]
    s.p(d, s.across(tone(M, lit + .14), tone(M, lit - .16)), tone(M, .05), 1.6)
    s.p([(x0 + 2, at(x0) + 4), (x1 - 2, at(x1) + 4)], 'none', tone(M, .96), 2, .6)
    stones(s, line(d), x0, at(x1), x1, y, round(x0))


def house(s, x0, x1, foot, h, ridge, windows, lit=()):
    """The great hall: a long roof, chimneys, tall windows."""
    M, C = s.m['stone'], s.m['cloth']
    for x in (x0 + 22, x1 - 30):
        s.p(rect(x, foot - h - ridge - 16, x + 11, foot - h - ridge + 20), s.across(tone(M, .8), tone(M, .4)),
            tone(M, .05), 1.4)
    s.p(rect(x0, foot - h, x1, foot + 4), s.across(tone(M, .78), tone(M, .44)), tone(M, .05), 1.8)
    d = [(x0 - 7, foot - h + 3), (x0 + 16, foot - h - ridge), (x1 - 16, foot - h - ridge), (x1 + 7, foot - h + 3)]
    s.p(d, s.slant(tone(C, .74), tone(C, .3)), tone(C, .04), 1.8)
    for i in range(1, 5):
        y = foot - h - ridge + i * ridge / 5
        s.p([(x0 + 14 - i * 4, y), (x1 - 14 + i * 4, y)], 'none', tone(C, .08), 1.1, .5)
    for i in range(windows):
        x = x0 + (x1 - x0) * (i + .5) / windows
        slit(s, x, foot - h * .32, i in lit, 9, h * .46)


def gatehouse(s, x, foot, sleeping):
    tower(s, x - 38, foot, 38, 104, 46, (58,), sleeping=sleeping)
    tower(s, x + 38, foot, 38, 104, 46, (58,), sleeping=sleeping)
    M = s.m['stone']
    s.p(rect(x - 22, foot - 88, x + 22, foot + 4), s.across(tone(M, .8), tone(M, .5)), tone(M, .05), 1.6)
    for i in range(3): s.p(rect(x - 20 + i * 15, foot - 98, x - 11 + i * 15, foot - 86), tone(M, .8), tone(M, .05), 1.2)
    d = arched(x, foot + 4, 29, 56, 14)
    s.p(d, tone(s.m['wood'], .26) if sleeping else s.m['lamp'][4], tone(M, .95), 3.4)
    with s.inside(d):
        if sleeping:  # both leaves are shut
            for u in (-8, 0, 8): s.p([(x + u, foot + 4), (x + u, foot - 54)], 'none', tone(s.m['wood'], .04), 1.6)
            for v in (14, 34): s.p([(x - 15, foot - v), (x + 15, foot - v)], 'none', tone(s.m['gold'], .5), 2.6)
        else: s.p(rect(x - 15, foot - 54, x + 15, foot - 30), tone(M, .06), op=.8)


def rock(s):
    """It rises out of the mist, steep on the side of the valley."""
    M = s.m['stone']
    s.facets([(622, 590), (640, 520), (668, 470), (690, 424), (742, 408), (800, 404), (900, 388), (1010, 386),
        (1100, 400),
        (1148, 430), (1172, 480), (1230, 540), (1300, 600)], 40, M, .44, .4, .2, light=(-.8, -.5), seed=7)
    rnd = random.Random(9)
    for _ in range(15):  # bushes that hold on to it
        x = rnd.uniform(700, 1190)
        y = rnd.uniform(428 if x < 1100 else 480, 520)
        for u, v, r in ((-7, 2, 6), (6, 3, 6), (0, -2, 8)):
            s.oval(x + u, y + v, r, r * .8, s.slant(s.t('leaf', .7), s.t('leaf', .3)), s.t('leaf', .12), .8)


def bridge(s):
    """From the gate over the gorge to our side."""
    M = s.m['stone']
    d = 'M520 470L706 434V610H520Z'
    holes = ''
    for x, y, w in ((546, 474, 30), (590, 466, 33), (636, 457, 36), (682, 449, 30)):
        holes += f'M{x - w / 2} 620V{y + w / 2}A{w / 2} {w / 2} 0 0 1 {x + w / 2} {y + w / 2}V620Z'
    s.put(f'<path fill-rule="evenodd" d="{d}{holes}" fill="{s.across(tone(M, .84), tone(M, .5))}" '
        f'stroke="{tone(M, .06)}" stroke-width="1.6"/>')
    s.p([(514, 463), (708, 426), (708, 437), (514, 474)], s.across(tone(M, 1), tone(M, .74)), tone(M, .06), 1.6)


def castle(s, sleeping=True):
    """From the rear to the front: keep, hall, chapel, walls, gate."""
    lit = (214,) if not sleeping else ()
    awake = dict(sleeping=sleeping)
    tower(s, 1010, 400, 50, 214, 92, (150, 110), **awake)
    tower(s, 860, 400, 30, 262, 78, (210, 150), **awake)
    tower(s, 912, 400, 74, 236, 112, (214, 176, 130), lit, True, **awake)
    house(s, 936, 1064, 404, 108, 44, 5)
    tower(s, 800, 408, 44, 178, 82, (140, 100), **awake)
    house(s, 814, 900, 408, 84, 40, 3)
    tower(s, 1096, 414, 54, 150, 76, (112, 70), **awake)
    curtain_wall(s, 750, 920, 412, 50, 8)
    curtain_wall(s, 920, 1144, 418, 54, -18, .54)
    tower(s, 926, 416, 42, 84, 0, (44,), **awake)
    tower(s, 1148, 440, 38, 92, 50, (56,), **awake)
    gatehouse(s, 728, 430, sleeping)


def pines(s, points, lit, seed=2):
    rnd = random.Random(seed)
    for x, y, h in points:
        w, steps_ = h * .2, 5
        d = [(x, y - h)]
        for way in (1, -1):
            side = []
            for i in range(1, steps_ + 1):
                u = w * i / steps_
                side += [(x + way * (u + rnd.uniform(0, 2)), y - h + h * i / steps_ * .94),
                    (x + way * u * .62, y - h + h * i / steps_ * .94 - 3)]
            d += side[:-1] if way == 1 else side[-2::-1]
        s.p(d, s.across(s.t('leaf', lit + .24), s.t('leaf', lit), s.t('leaf', lit - .14)), s.t('leaf', .02), 1)


def valley(s, early):
    """Mist over a river, and woods that stand out of it."""
    s.p('M-60 520Q300 486 620 520T1430 540V760H-60Z', s.down(s.t('leaf', .5), s.t('leaf', .2)))
    rnd = random.Random(12)
    pines(s, sorted(((x, 540 + 30 * math.sin(x / 90) + rnd.uniform(-6, 12), rnd.uniform(38, 66)) for x in
        [*range(-10, 470, 19), *range(1150, 1380, 17)]), key=lambda q: q[1]), .36)
    for x, y, rx, ry, op in ((600, 548, 420, 50, .95), (960, 548, 460, 62, 1), (200, 550, 340, 34, .7),
            (1240, 580, 280, 46, .8), (760, 520, 180, 24, .6)):
                s.glow(x, y, rx, ry, '#fff6dc' if not early else '#b9d6c4', op)
    for x, y, rx in ((760, 552, 320), (1040, 566, 260), (560, 578, 260)):
        s.glow(x, y, rx * 1.3, 17, '#fffdf2' if not early else '#c8e0cc', .8)


def ridge(s, early):
    """Where one stands and looks back: grass, flowers, and the path that led there."""
    edge = [(-60, 560), (120, 566), (300, 580), (480, 588), (640, 604), (820, 632), (1000, 650), (1200, 656),
        (1430, 640)]
    d = smooth(edge) + 'V790H-60Z'
    s.p(d, s.down(s.t('leaf', .66 if not early else .4), (.34, s.t('leaf', .36 if not early else .24), 1),
        s.t('leaf', .08)),
        s.t('leaf', .04), 2)
    with s.inside(d):
        s.p('M520 560C600 604 560 640 300 700L240 800H700C640 720 700 640 640 590Z', s.down('#f3d9a0', s.t('clay', .6)),
            s.t('leaf', .1), 2, .8)
        s.glow(380, 580, 360, 34, '#fff0b0', .8 if not early else .3)
    grass(s)


def grass(s):
    rnd = random.Random(6)
    for _ in range(520):
        x = rnd.uniform(-40, 1400)
        y = rnd.uniform(574, 668) + max(0, (x - 560) * .07)
        if 440 < x < 650 and y < 690 and rnd.random() < .9: continue
        h = rnd.uniform(8, 20) * (.5 + (y - 570) / 110)
        s.p(f'M{n(x)} {n(y)}q{n(rnd.uniform(-3, 3))} {n(-h * .6)} {n(rnd.uniform(-8, 8))} {n(-h)}', 'none',
            s.t('leaf', rnd.choice((.2, .5, .8))), 2.2, .8)
        if rnd.random() < .1:
            s.oval(x + 3, y - h, 3.6, None, rnd.choice(('#fff6d8', s.t('cloth', .78), '#ffd870')), s.t('leaf', .06), 1)


def friends(s, who, foot=636, scale=.208):
    """From behind, the sun before them: light on their edges, and shadows that reach to us."""
    for x, one, arms in who:
        s.p(f'M{x - 26} {foot - 6}L{x + 24} {foot - 6}L{x + 104} 780H{x + 10}Z', s.t('leaf', .02), op=.42)
    s.glow(sum(q[0] for q in who) / len(who), foot - 190, 190, 240, '#fff0b4', .4)
    for x, one, arms in sorted(who, key=lambda q: q[1] != 'anna'):  # the others have their arms around her
        with s.g(at=(x, foot - 1326 * scale), scale=scale):
            cast.against(s, lambda: cast.back(s, one, arms), '#fff0b4', '#a88c98', .6, (-8, -6))


def scene(s, early=False):
    """All but who looks at it. `early`: before sunrise, with a light in the keep and the gate open."""
    sky(s, early)
    ranges(s, early)
    with s.g(at=(208, 104), scale=.78):
        bridge(s)
        rock(s)
        castle(s, not early)
    if early: s.p(rect(600, 60, 1330, 620), s.round((0, '#0c2a30', .34), (.7, '#0c2a30', .2), (1, '#0c2a30', 0)))
    s.glow(640, 360, 420, 300, '#ffdf9c', .5)
    valley(s, early)
    # Birds, which are up first
    if not early:
        for x, y, k in ((560, 196, 1), (596, 180, .8), (626, 206, .7), (1130, 210, .9), (1164, 196, .7)):
            s.p(f'M{x - 13 * k} {y - 5 * k}Q{x - 5 * k} {y - 9 * k} {x} {y}Q{x + 5 * k} {y - 9 * k} {x + 13 * k} {y - 5 * k}',
                'none', INK, 2.4)
    ridge(s, early)


def meadow(s):
    """What one looks across: blades and bells, out of the light."""
    rnd = random.Random(8)
    for i in range(150):
        x = rnd.uniform(-60, 1430)
        if 250 < x < 760 and rnd.random() < .86: continue
        h, lean, w = rnd.uniform(26, 84), rnd.uniform(-26, 26), rnd.uniform(4, 8)
        s.p(f'M{n(x - w)} 690Q{n(x)} {n(670 - h * .5)} {n(x + lean)} {n(664 - h)}Q{n(x + w)} {n(676 - h * .4)} {n(x + w)} 690Z',
            s.down(s.t('leaf', .3), s.t('leaf', .04)))
        if i % 9 == 0:
            for a in range(0, 360, 72):
                with s.g(at=(x + lean, 660 - h), turn=a + i):
                    s.oval(0, -7, 4.6, 6.4, s.t('cloth', .84), s.t('cloth', .3), 1.4)
            s.oval(x + lean, 660 - h, 3.6, None, '#ffd870', s.t('clay', .3), 1)

"""The river of a thousand years ago, in low warm light: its boat, its banks, and what drifts in it. The cave at its
head and the ride down it both show them."""
import cast
import figures
import things
from kit import *

SKY = ['#4a2c4e', '#a3506a', '#ec8f5c', '#ffc978', '#fff0c0']
ROCK = ['#2a1b2c', '#4d3040', '#7d4b4c', '#b97a58', '#eab878', '#ffe6b0']
GRASS = ['#1d2f2b', '#33503a', '#5f7f45', '#9fae55', '#dcd07a']
WATER = ['#1c2c4c', '#2f4c6c', '#5c7688', '#c99a86', '#f6c691', '#ffe9bb']
FLOE = ['#33507a', '#6f93b4', '#a9cbdc', '#dff0f3', '#fffdf2']
BARK = ['#1a1114', '#33211f', '#543629', '#7b5238', '#a67a50', '#d2a875']
EDGE = '#170f1c'
FOAM = '#fff6dd'

# The boat, 300 long: the far edge, the near one, and where the water begins.
FAR = [(-140, -46), (-76, -27), (0, -22), (76, -29), (150, -64)]
RIM = [(-140, -46), (-86, -5), (0, 8), (86, -6), (150, -64)]
KEEL = [(-118, 20), (-66, 44), (0, 50), (66, 44), (124, 12)]

SEAT, SIZE = (-34, -112), .36  # who sits in it


def between(a, b, t): return [(p[0] + (q[0] - p[0]) * t, p[1] + (q[1] - p[1]) * t) for p, q in zip(a, b)]


def boat(s, who=None, mood='calm'):
    """Seen from its right side, its head to the right. Who sits in it looks where it goes."""
    s.p(smooth(FAR) + 'L' + smooth(RIM[::-1])[1:] + 'Z', s.down('#170e12', BARK[2]), EDGE, 2)
    for x in (-78, 0, 74): s.board((x - 9, -22), (x + 5, 4), 15, BARK, .6)
    s.p(smooth(FAR), 'none', EDGE, 9)
    s.p(smooth(FAR), 'none', BARK[4], 5.6)
    if who:
        with s.inside(smooth(RIM) + 'V-400H-140Z'), s.g(at=SEAT, scale=SIZE):
            figures.side(s, who, 'sit', mood, True, arms=((12, 16), (12, 16)))
    for i in range(4):
        up, low = between(RIM, KEEL, i / 4), between(RIM, KEEL, min(1, (i + 1.3) / 4))
        s.p(smooth(up) + 'L' + smooth(low[::-1])[1:] + 'Z', s.across(tone(BARK, .5 - i * .07), tone(BARK, .68 - i * .1),
            tone(BARK, .9 - i * .12)), EDGE, 1.8)
        s.p(smooth([(x, y + 3) for x, y in up]), 'none', tone(BARK, .98 - i * .14), 1.6, .6)
        for x, y in up[1:-1]: s.oval(x + 12, y + 9, 2, None, '#c9b08a', EDGE, .7)
    s.p(smooth(RIM), 'none', EDGE, 10)
    s.p(smooth(RIM), 'none', BARK[5], 6.4)
    # Both ends curl up.
    for d in ('M122 14Q150 -20 150 -62Q150 -104 178 -106Q200 -102 194 -84Q186 -76 180 -86',
            'M-118 22Q-142 -8 -140 -46Q-142 -74 -162 -74Q-176 -68 -168 -58'):
        s.p(d, 'none', EDGE, 15)
        s.p(d, 'none', BARK[3], 10.5)
        with s.g(at=(1.6, -2)): s.p(d, 'none', BARK[5], 2.4, .8)


def paddling(s, stroke=0):
    """Brown's arms and his paddle, in front of the boat. stroke: 0 to 1, from its head to its tail."""
    turn = 58 + 44 * stroke
    u, v = math.cos(math.radians(turn)), math.sin(math.radians(turn))
    x, y = 66 - 26 * stroke, -62 + 6 * stroke
    his_arm(s, x + u * 4, y + v * 4, False)
    s.lay(things.paddle, x + u * 54, y + v * 54, 1.4, turn, high=0)
    his_arm(s, x + u * 40, y + v * 40, True)


def his_arm(s, x, y, near):
    """From his shoulder to x, y, bent at the elbow."""
    with s.g(at=SEAT, scale=SIZE):
        (a, b), (c, d) = (-8 if near else 20, 226), ((x - SEAT[0]) / SIZE, (y - SEAT[1]) / SIZE)
        far = math.hypot(c - a, d - b)
        wrist = a + (c - a) * (1 - 44 / far), b + (d - b) * (1 - 44 / far)
        far = min(far - 44, 330)
        bend = math.acos(far / 340) + math.atan2(wrist[1] - b, wrist[0] - a)
        elbow = a + 170 * math.cos(bend), b + 170 * math.sin(bend)
        cast.limb(s, [(a, b), elbow, wrist], [92, 78, 60], cast.GREEN, near, .42)
        with s.g(at=wrist, turn=math.degrees(math.atan2(wrist[1] - elbow[1], wrist[0] - elbow[0])) - 90, scale=(-1, 1)):
            cast.hand(s, cast.SKIN['ruddy'], 'fist', near)
            cast.cuff_of(s, cast.GREEN, s.across)


def wake(s, strong=1):
    """The water parts before the boat and closes behind it."""
    rnd = random.Random(round(strong * 10))
    s.p('M-118 34Q-60 60 0 62Q70 62 126 24Q146 18 160 24Q140 52 90 68Q20 80 -66 68Z', FOAM, op=.3 + .3 * strong)
    for y, long in ((36, 70), (50, 110), (64, 84)):
        long *= strong
        s.p(f'M-104 {y}q{n(-long / 2)} {rnd.choice((-5, 5))} {n(-long)} {rnd.uniform(-4, 6):.0f}', 'none', FOAM, 4, .7)
    for _ in range(round(14 * strong)):
        s.oval(150 + rnd.uniform(-18, 26), 18 + rnd.uniform(-22, 16), rnd.uniform(2, 5), None, FOAM,
            op=rnd.uniform(.5, .95))


def splash(s, high, seed=1):
    """Water thrown up from 0 0."""
    rnd = random.Random(seed)
    for i in range(11):
        a = math.pi * (1.06 + .88 * i / 10)
        tall = high * rnd.uniform(.6, 1) * (.7 + .5 * math.sin(-a))
        x, y, side = math.cos(a) * tall, math.sin(a) * tall, high * .085
        u = math.cos(a) * high * .3
        s.p(f'M{n(u - side)} 4Q{n(x * .7 - side)} {n(y * .6)} {n(x)} {n(y)}Q{n(x * .7 + side)} {n(y * .6)} '
            f'{n(u + side)} 4Z', s.down('#ffffff', FLOE[3], FLOE[2]), op=.95)
        s.oval(x * 1.14, y * 1.12, rnd.uniform(.03, .06) * high, None, FOAM)
    s.p(f'M{n(-high * .7)} 4Q{n(-high * .3)} {n(-high * .14)} 0 0T{n(high * .7)} 4Q0 {n(high * .3)} {n(-high * .7)} 4Z',
        FOAM)


# ---- What drifts, about 100 across around 0 0

def waterline(s, rx, y, seed=1):
    """Foam where a thing meets the water."""
    rnd = random.Random(seed)
    s.oval(0, y, rx, rx * .22, '#1c2c4c', op=.4)
    for a in range(5):
        x = -rx + 2 * rx * a / 5
        s.p(f'M{n(x)} {n(y + rnd.uniform(0, rx * .14))}q{n(rx * .2)} {n(rx * .12)} {n(rx * .42)} 0', 'none', FOAM, 3.2,
            .85)


def floe(s, seed=1):
    rnd = random.Random(seed)
    waterline(s, 52, 17, seed)
    top = [(math.cos(a) * 50 * rnd.uniform(.86, 1), -8 + math.sin(a) * 21 * rnd.uniform(.86, 1))
        for a in (i * math.tau / 9 + .2 for i in range(9))]
    low = sorted(top, key=lambda p: p[0])
    front = [p for p in top if p[1] > -8 or p in (low[0], low[-1])]
    front.sort(key=lambda p: p[0])
    s.p(front + [(x * .96, y + 17) for x, y in front[::-1]], s.across(FLOE[2], FLOE[1], FLOE[2]), EDGE, 2)
    s.facets(top, 24, FLOE, .78, .34, 0, light=(.6, -.7), seed=seed)
    s.p(top, 'none', EDGE, 2)
    s.p(line(sorted((p for p in top if p[1] < -8), key=lambda p: p[0]), False), 'none', '#ffffff', 3, .9)


def log(s, seed=1):
    """Driftwood: a trunk with the stump of a branch."""
    rnd = random.Random(seed)
    waterline(s, 58, 13, seed)
    x = rnd.uniform(-20, 24)
    s.p(f'M{n(x)} -6L{n(x + 12)} -32L{n(x + 24)} -34L{n(x + 22)} -4Z', s.across(BARK[4], BARK[2]), EDGE, 2)
    s.p('M-50 -13Q0 -17 50 -13L50 13Q0 17 -50 13Z', s.down(BARK[5], BARK[3], BARK[1]), EDGE, 2.2)
    for y in (-5, 3, 9):
        s.p(f'M{n(rnd.uniform(-42, -20))} {y}q30 -3 {n(rnd.uniform(36, 62))} 0', 'none', BARK[1], 1.8, .7)
    s.oval(-50, 0, 8, 13, '#e6c490', EDGE, 2.2)
    s.oval(-50, 0, 4, 7, 'none', BARK[3], 1.6)


def boulder(s, seed=1, wet=True):
    if wet: waterline(s, 44, 20, seed)
    rnd = random.Random(seed)
    shape = [(-40, 22), (-38, -2), (-24, -24 - rnd.uniform(0, 8)), (rnd.uniform(-8, 8), -34), (26, -22), (40, 0),
        (38, 22)]
    s.facets(shape, 26, ROCK, .42, .5, .2, light=(.6, -.7), seed=seed)
    s.p(shape, 'none', EDGE, 2.4)
    if wet: s.p('M-44 22Q-20 12 0 20T44 22Q20 36 -10 32Z', FOAM, op=.9)


# ---- Banks

def fir(s, x, y, tall, ramp=GRASS, snow=0):
    """Its foot at x, y. The light comes along the river, from the right."""
    w = tall * .27
    s.p([(x - tall * .035, y), (x - tall * .03, y - tall * .2), (x + tall * .03, y - tall * .2), (x + tall * .035, y)],
        BARK[2], EDGE, 1.4)
    for i in range(4):
        low, half = y - tall * (.1 + .2 * i), w * (1 - .2 * i)
        top = low - tall * (.34 if i < 3 else .3)
        s.p([(x, top), (x + half * .46, low - tall * .1), (x + half, low), (x + half * .4, low - tall * .02),
            (x + half * .06, low + tall * .035), (x - half * .42, low - tall * .015), (x - half, low),
            (x - half * .46, low - tall * .1)], s.across(tone(ramp, .12), tone(ramp, .4), tone(ramp, .72)), EDGE, 1.6)
        if snow: s.p([(x, top + 1), (x + half * .46, low - tall * .1), (x + half * .92, low - 2),
            (x + half * .4, low - tall * .07), (x + half * .1, low - tall * .04), (x - half * .2, low - tall * .1)],
            FLOE[4], op=snow)


def standing_stone(s, x, y, tall, sign=0):
    w = tall * .2
    s.p([(x - w, y), (x - w * .9, y - tall * .86), (x - w * .2, y - tall), (x + w * .8, y - tall * .9), (x + w, y)],
        s.across(ROCK[1], ROCK[2], ROCK[4]), EDGE, 2)
    with s.g(at=(x - w * .42, y - tall * .72), scale=tall / 110): s.p(SIGNS[sign], 'none', '#ffe9b0', 4.6, .9)


def sunset(s, x0, x1, horizon, sun, r=40):
    """Sky with the sun low above the river."""
    x, y = sun
    s.p([(x0, -10), (x1, -10), (x1, horizon), (x0, horizon)], s.down(*SKY[:4]))
    s.glow(x, y, r * 9, r * 6, '#fff0c0', .95)
    s.oval(x, y, r, None, '#fffdf0')

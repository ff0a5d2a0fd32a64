"""The grounds of the mansion by night: what its room and its close-ups both show, around 0 0 and as large as in a
close-up."""
import items  # of the chapter that draws
import things
from kit import *

C = CHAPTER['one']
STONE, WALL, WOOD, LEAF, IRON, LAMP, SKY = (C[k] for k in ('stone', 'wall', 'wood', 'leaf', 'iron', 'lamp', 'sky'))
SLATE = ['#0a1020', '#151f36', '#263450', '#40547a', '#6f88ab', '#b4c8dc']
GRASS = ['#06130f', '#0d241d', '#163b2e', '#265643', '#47806a', '#9cc9ac']
BRONZE = '#a87b3e'
BARK = ['#0e0b12', '#231c24', '#42353a', '#69544e', '#97806c', '#cdb89c']
VINE = ['#0d0a10', '#241626', '#43283a', '#6d4250', '#a06a6a', '#dba99a']


def night(s, w, horizon, moon=None, stars=70, seed=2):
    """Sky, its stars and the moon, down to the horizon."""
    rnd = random.Random(seed)
    s.p(f'M0 0H{w}V{horizon}H0Z', s.down(SKY[0], SKY[1], SKY[2], SKY[3], mix(SKY[3], SKY[4], .6)))
    for _ in range(stars):
        s.oval(rnd.uniform(0, w), rnd.uniform(0, horizon * .6), rnd.choice((.8, 1.1, 1.7)), None, '#dff1ff',
            op=rnd.uniform(.25, .9))
    if not moon: return
    x, y, r = moon
    s.glow(x, y, r * 8, r * 7, '#bfe4f5', .5)
    s.oval(x, y, r, None, s.slant('#ffffff', '#d5ecf5', '#a8cddd'))
    for a, b, c in ((-.3, -.2, .22), (.3, .2, .3), (.1, -.5, .12), (-.2, .4, .14)):
        s.oval(x + a * r, y + b * r, c * r, c * r * .85, '#9cc3d6', op=.35)


def moonlit(s, x, y):
    """Last in the backdrop of a close-up: what is far from the light sinks into the night."""
    s.p([(0, 0), (s.w, 0), (s.w, s.h), (0, s.h)], s.grad('radial', f'cx="{x * 100 / s.w:.0f}%" cy="{y * 100 / s.h:.0f}%" r="90%"',
        ((.2, SKY[0], 0), (.6, SKY[0], .3), (1, SKY[0], .8))))


def woods(s, x0, x1, foot, tall, colour, seed=1):
    """Firs and round trees, as one dark edge."""
    rnd = random.Random(seed)
    x, d = x0, f'M{x0} {foot}V{foot - tall * .4:.0f}'
    while x < x1:
        w, h = rnd.uniform(.16, .3) * tall, rnd.uniform(.5, 1) * tall
        d += f'L{n(x + w * .25)} {n(foot - h * .55)}L{n(x + w * .2)} {n(foot - h * .55)}L{n(x + w * .5)} {n(foot - h)}'
        d += f'L{n(x + w * .8)} {n(foot - h * .55)}L{n(x + w * .75)} {n(foot - h * .55)}L{n(x + w)} {n(foot - h * .3)}'
        x += w
    s.p(d + f'V{foot}Z', colour)


def wolf(s, paw=False):
    """Of bronze, howling. One of its forelegs is lifted, and ends in nothing."""
    s.solid('M40 78Q88 92 106 52Q118 18 96 -14Q98 22 78 42Q60 56 40 54Z', BRONZE)
    s.mark('M54 72Q88 72 98 30', INK, 2.4, .5)
    s.wire('M-22 -16Q-50 -16 -70 6', 17, BRONZE)
    s.solid('M-70 -150Q-52 -138 -34 -124Q-20 -120 -10 -112L18 -126L6 -98L22 -86L18 -72L36 -50L32 -40Q58 -14 70 30Q74 62 62 82H-2'
        'Q-12 80 -10 72Q-4 66 10 66Q-4 48 -8 24L-12 82H-46Q-50 72 -36 68L-40 12Q-54 -12 -54 -34L-64 -38L-50 -52L-62 -66L-46 -76'
        'Q-46 -92 -52 -100Q-70 -106 -84 -120L-78 -126Q-62 -116 -50 -114Q-62 -128 -76 -142Z', BRONZE)
    s.mark('M12 66Q-2 36 22 16Q46 4 62 26M-30 -84L-22 -66L-32 -56L-20 -40L-30 -28M-8 -92L0 -70L-8 -56L6 -38M10 -72L18 -50', INK,
        2.6, .55)
    s.mark('M-64 -144Q-40 -124 -18 -116M24 -78L34 -52M36 -38Q58 -10 66 26M-8 -110L10 -120', '#ffe6a8', 2.6, .8)
    s.mark('M-42 -112q5 -7 12 -4', INK, 3.4, .9)
    s.dot(-72, -146, 4.4, INK)
    if paw: s.lay(items.wolf_paw, -80, 18, .42, 30, high=0)
    else: s.disc(-73, 9, 6, '#3a2414', 9, 1.4)


def plinth(s, gap=False):
    """What the wolf sits on, 150 wide. In it there is a drawer without a handle."""
    s.solid('M-76 0H76L84 16H-84Z', '#7f97a8')
    s.solid('M-74 16H74V76H-74Z', '#5b748d')
    s.solid('M-84 74H84V90H-84Z', '#6f8799')
    if gap:
        s.p('M-46 24H46V68H-46Z', s.down('#04060c', '#141c2c'), INK, 2.4)
        return s.solid('M-54 66H54L62 86H-62Z', '#8299a9')
    s.mark('M-46 24H46V68H-46Z', INK, 2.6, .8)
    s.mark('M-10 46a10 10 0 1 0 20 0a10 10 0 1 0 -20 0', '#1a2536', 3, .7)


def rocking_chair(s):
    """From the front, 200 wide and 330 high."""
    for x in (-1, 1):
        s.wire(f'M{x * 84} 150Q{x * 104} 176 {x * 122} 150M{x * 84} 150Q{x * 70} 140 {x * 60} 122', 11, '#7b4a2c')
        s.wire(f'M{x * 66} 60V136', 12, '#6b4026')
    s.wire('M-60 112H60', 8, '#7b4a2c')
    for x in (-42, -21, 0, 21, 42): s.wire(f'M{x} -136L{x * .94} 22', 9, '#80512f')
    for x in (-1, 1): s.wire(f'M{x * 70} -146L{x * 64} 34', 14, '#8a5834')
    s.solid('M-84 -142Q0 -190 84 -142L80 -114Q0 -156 -80 -114Z', '#a06a3c')
    s.mark('M-40 -146q20 -12 40 0q20 12 40 0', INK, 2.6, .6)
    s.solid('M-70 22H70L92 66Q0 80 -92 66Z', '#8e2f3a')
    s.mark('M-60 34Q0 42 60 34', '#f0a890', 2.4, .6)
    s.solid('M-92 62Q0 78 92 62V78Q0 94 -92 78Z', '#80512f')
    for x in (-1, 1):
        s.wire(f'M{x * 92} -14L{x * 90} 148', 13, '#8a5834')
        s.solid(f'M{x * 62} -44L{x * 82} -44L{x * 112} -4Q{x * 112} 12 {x * 96} 12Q{x * 78} 10 {x * 76} -4Z', '#a9744a')


def iron_gate(s):
    """Two wings in an arch, 200 wide and 270 high."""
    s.wire('M-94 132V-52Q-90 -128 0 -132Q90 -128 94 -52V132', 11, 'iron')
    for i in range(-4, 5):
        if i == 0: continue
        x = i * 20
        top = -122 + abs(i) ** 2.2 * 2.6
        s.wire(f'M{x} 126V{top:.0f}', 5, 'iron', 1.3)
    for x in (-5, 5): s.wire(f'M{x} 130V-128', 6, 'iron', 1.3)
    for y in (-46, 44, 118): s.wire(f'M-92 {y}H92', 7, 'iron', 1.4)
    for x in (-1, 1):
        s.wire(f'M{x * 14} 0Q{x * 14} -32 {x * 44} -32Q{x * 74} -30 {x * 74} -2Q{x * 70} 24 {x * 46} 22Q{x * 28} 18 '
            f'{x * 34} 0Q{x * 42} -12 {x * 52} -2', 6, 'brass', 1.3)
    for i in range(-4, 5, 2):
        x, top = i * 20, -128 + abs(i) ** 2.2 * 2.6
        s.solid(f'M{x - 8} {top:.0f}L{x} {top - 26:.0f}L{x + 8} {top:.0f}L{x} {top + 8:.0f}Z', 'brass', 1.3)


MCGRAY = ('M0 8V0L4 5L8 0V8', 'M6.4 4Q4 2 2 4Q.6 6 2 7.4Q4 9 6.4 7', 'M8 1.6Q4 -1.4 1 2Q-.6 6 2 7.6Q5 9 8 7V4.6H5',
    'M0 8V0H5Q7.6 .4 7.2 2.4Q6.6 4.4 0 4.4M3.6 4.4L7.6 8', 'M0 8L4 0L8 8M1.6 5.4H6.4', 'M0 0L4 4L8 0M4 4V8')


def name_over_gate(s):
    """In brass between two rails that lead from pillar to pillar: around 0 0 with `iron_gate`, which it stays above."""
    for rise in (0, 42): s.wire(f'M-124 {-132 - rise}Q0 {-190 - rise} 124 {-132 - rise}', 6, 'iron', 1.3)
    for x in (-88, 88): s.wire(f'M{x} -147V-189', 4, 'iron', 1.3)
    for i, d in enumerate(MCGRAY):
        x = (i - 2.5) * 27
        with s.g(at=(x, -182 + x * x / 500), turn=x * .22, scale=2.7), s.g(at=(-4, -4)): s.wire(d, 1.7, 'brass', 1.1)


def pillar(s, tall=270, wide=74, lit=0):
    """Of the wall around the cemetery; its foot at 0 0."""
    a = wide / 2
    s.p([(-a, 0), (-a, -tall), (a, -tall), (a, 0)], s.across(tone(STONE, .8), tone(STONE, .52), tone(STONE, .26)),
        INK, 2)
    for i in range(1, int(tall / 40) + 1):
        y = -tall + i * 40
        if y > -8: break
        s.p([(-a + 2, y), (a - 2, y)], 'none', STONE[0], 2, .6)
        x = a * (.3 if i % 2 else -.25)
        s.p([(x, y - 38), (x, y - 2)], 'none', STONE[0], 2, .5)
    s.p([(-a - 9, -tall), (a + 9, -tall), (a + 5, -tall - 16), (-a - 5, -tall - 16)],
        s.across(STONE[5], STONE[3], STONE[2]), INK, 2)
    s.disc(0, -tall - 34, 20, '#8ea8ba')


def foliage(s, x, y, rx, ry, seed=1, ramp=GRASS, lit=.5):
    """A mass of leaves: round clumps, each lit from the upper left."""
    rnd = random.Random(seed)

    def clump(cx, cy, a, b, fill):
        k = max(7, int(a / 6))
        points = [(cx + a * math.cos(i * math.tau / k), cy + b * math.sin(i * math.tau / k)) for i in range(k)]
        d = f'M{n(points[0][0])} {n(points[0][1])}'
        for i in range(k):
            (x0, y0), (x1, y1) = points[i], points[(i + 1) % k]
            mx, my, out = (x0 + x1) / 2 - cx, (y0 + y1) / 2 - cy, rnd.uniform(1.22, 1.42)
            d += f'Q{n(cx + mx * out)} {n(cy + my * out)} {n(x1)} {n(y1)}'
        s.p(d + 'Z', fill)
    clump(x, y, rx, ry, s.slant(tone(ramp, lit + .06), tone(ramp, lit - .2), tone(ramp, lit - .42)))
    for i in range(int(7 + rx / 16)):
        a, q = rnd.uniform(0, math.tau), rnd.uniform(.2, .8)
        u, v = math.cos(a) * q, math.sin(a) * q
        light = lit + .1 - .2 * (u * .55 + v * .83) + rnd.uniform(-.04, .04)
        size = rnd.uniform(.16, .3)
        clump(x + u * rx, y + v * ry, size * rx, size * ry * 1.1,
            s.slant(tone(ramp, light + .16), tone(ramp, light - .06), tone(ramp, max(0, light - .26))))


def thorn(s):
    """A knot of thorns on the branches: hooked, long and short."""
    for i in range(8):
        a, long = i * 45 + 10, 26 if i % 2 else 19
        (x, y), (mx, my) = things.polar(long, a + 8), things.polar(long * .55, a - 8)
        u, v = things.polar(6.5, a + 90)
        s.solid(f'M{n(u)} {n(v)}Q{n(mx + u * .5)} {n(my + v * .5)} {n(x)} {n(y)}'
            f'Q{n(mx - u * .7)} {n(my - v * .7)} {n(-u)} {n(-v)}Z', '#b0455c' if i % 2 else '#8e3a54', 1.3)
    s.solid('M-11 1Q-12 -9 -3 -11Q8 -13 11 -3Q13 8 4 11Q-8 13 -11 1Z', '#7a2a48', 1.5)
    s.mark('M-5 5Q-7 -4 1 -5Q7 -4 5 2Q3 6 -1 3', '#e08a9a', 1.8, .8)


def tree_house(s):
    """On its platform, 440 wide and 400 high."""
    for x, y in ((-150, 240), (150, 240)): s.wire(f'M{x} 160L{x * .3} {y}', 18, '#54301f')
    s.p([(-180, -80), (180, -80), (170, 152), (-170, 152)], WOOD[1], INK, 2.4)
    for i in range(9):
        x = -170 + i * 38
        s.board((x + 18, -92), (x + 18, 150), 37, WOOD, .62 - i * .035, True, i)
    s.p([(-180, -92), (0, -196), (180, -92)], WOOD[2], INK, 2.4)
    for i in range(4): s.board((-160 + i * 40, -104 - i * 24), (160 - i * 40, -104 - i * 24), 25, WOOD, .5, False, i)
    for a in (-1, 1):
        for i in range(6):
            t = i / 6
            x, y = a * (226 - 200 * t), -66 - 128 * t
            s.p([(x, y), (x - a * 44, y - 30), (x - a * 50, y - 10), (x - a * 6, y + 20)],
                s.slant(SLATE[4], SLATE[3], SLATE[2]) if a < 0 else s.slant(SLATE[3], SLATE[2], SLATE[1]), INK, 2)
    s.disc(0, -128, 22, '#1a2540')
    s.mark('M0 -148V-108M-20 -128H20', WOOD[4], 4, 1)
    s.p('M-44 152V0Q0 -40 44 0V152Z', s.down('#0a0a12', '#20182a'), INK, 3)
    s.p('M-44 152V0Q0 -40 44 0V152', 'none', WOOD[4], 6)
    for x in (-112, 112):
        s.p([(x - 28, -20), (x + 28, -20), (x + 28, 46), (x - 28, 46)], s.down('#16223a', '#2d4668'), WOOD[4], 6)
        s.p(f'M{x} -20V46M{x - 28} 13H{x + 28}', 'none', WOOD[4], 4)
    s.board((-222, 160), (222, 160), 24, WOOD, .7, True, 3)


# Of the tree house from near: its knots, and which of them a vine joins, see the game.
KNOTS = ((70, 95), (220, 95), (370, 95), (520, 95), (150, 175), (450, 175), (60, 255), (225, 255), (300, 175), (555, 255),
    (390, 255), (60, 335), (230, 335), (400, 335), (570, 335), (140, 405), (320, 405), (60, 472), (230, 472), (400, 472))
VINES = (102, 107, 203, 205, 209, 304, 306, 406, 410, 507, 508, 609, 610, 708, 712, 713, 809, 811, 911, 1014, 1015, 1113,
    1114, 1216, 1316, 1317, 1415, 1417, 1520, 1618, 1619, 1719, 1819, 1920)


def vine(s, ends, thick=1.):
    """It bows from knot to knot."""
    a, b = (KNOTS[k - 1] for k in divmod(ends, 100))
    rnd, long, side = random.Random(ends), math.dist(a, b), 1 if ends % 2 else -1
    ux, uy = (b[0] - a[0]) / long, (b[1] - a[1]) / long

    def at(t, out=0.):
        """Along the vine, and aside from it."""
        bow = side * (.12 * long * math.sin(math.pi * t) + 4 * math.sin(math.tau * 1.5 * t)) + out
        return a[0] + ux * long * t - uy * bow, a[1] + uy * long * t + ux * bow
    for i in range(int(long / 21)):
        t, way = (i + 1 + rnd.uniform(-.25, .25)) * 21 / long, 1 if i % 2 else -1
        if not 14 < t * long < long - 14: continue
        foot, tall = 5 / long, rnd.uniform(13, 18)
        s.p([at(t - foot, way * 2), at(t + foot * 1.6, way * tall), at(t + foot, way * 2)],
            s.slant(VINE[5], VINE[4], VINE[2]), VINE[0], 1.5)
    d = smooth([at(i / 10) for i in range(11)])
    for colour, w in ((VINE[0], 12.5), (VINE[2], 9), (VINE[3], 6)): s.p(d, 'none', colour, w * thick)
    with s.g(at=(-1.2, -1.6)): s.p(d, 'none', VINE[5], 1.8 * thick, .8)
    for x, y in (a, b):  # what is left when a knot is cut
        s.oval(x, y, 8.5, None, s.slant(VINE[5], VINE[3], VINE[1]), VINE[0], 2)


def brambles(s):
    """They have overgrown the tree house."""
    with s.g(at=(-289, -242), scale=.88):
        for ends in VINES: vine(s, ends, 1.4)
        for k, at in enumerate(KNOTS, 1):
            if k not in (3, 8, 13, 14):
                with s.g(at=at, turn=k * 37, scale=1.2): thorn(s)


def shutters(s, w=150, h=190, state='closed'):
    """The door on the balcony, its foot at 0 0. Behind the shutters there is light."""
    a = w / 2
    s.p([(-a - 16, 0), (-a - 16, -h - 14), (a + 16, -h - 14), (a + 16, 0)],
        s.across(STONE[5], STONE[4], STONE[3]), INK, 2.4)
    s.p([(-a, 0), (-a, -h), (a, -h), (a, 0)], s.down(LAMP[3], LAMP[4], LAMP[3]), INK, 2.4)
    if state == 'open':
        s.p([(-a, 0), (-a * .56, -26), (a * .56, -26), (a, 0)], s.down(WOOD[4], WOOD[3]))
        s.p([(-a * .56, -26), (-a * .56, -h * .9), (a * .56, -h * .9), (a * .56, -26)], s.down(LAMP[5], LAMP[4]),
            LAMP[2], 2)
        s.p([(-a * .4, -26), (-a * .4, -h * .5), (-a * .1, -h * .5), (-a * .1, -26)], WOOD[2], op=.85)
        for i in range(3): s.p([(-a * .38, -h * (.24 + .08 * i)), (-a * .12, -h * (.24 + .08 * i))], 'none', LAMP[3], 3)
    for side in (-1, 1):
        with s.g(scale=(side, 1)):
            if state == 'open': p = [(a, 0), (a, -h), (a * 1.62, -h - 12), (a * 1.62, 14)]
            else: p = [(1, -2), (1, -h + 2), (a - 1, -h + 2), (a - 1, -2)]
            s.p(p, s.across(tone(WALL, .66), tone(WALL, .42)), INK, 2.4)
            (x0, y0), (_, y1), (x1, y2), (_, y3) = p
            for i in range(1, 12):
                t = i / 12
                s.p([(x0 + (x1 - x0) * .14, y1 + (y0 - y1) * t), (x1 - (x1 - x0) * .14, y2 + (y3 - y2) * t)], 'none',
                    WALL[5] if i % 2 else WALL[1], h * .016, .8)
    if state != 'open':
        s.p([(-3, -h + 4), (-3, -4)], 'none', LAMP[4], 3, .9)
        s.solid(f'M-26 {-h * .5:.0f}h52v16h-52Z', 'iron', 1.6)


def balustrade(s, x0, x1, y, h, ramp=STONE, gap=34):
    """Its foot at y."""
    s.p([(x0, y - h * .12), (x1, y - h * .12), (x1, y), (x0, y)], s.down(ramp[4], ramp[2]), INK, 2)
    count = round((x1 - x0) / gap)
    for i in range(count):
        x, k = x0 + (x1 - x0) * (i + .5) / count, gap * .3
        with s.g(at=(x, y)):
            s.p(f'M{n(-k * .7)} {n(-h * .1)}Q{n(-k * 1.5)} {n(-h * .42)} {n(-k * .6)} {n(-h * .62)}'
                f'L{n(-k)} {n(-h * .84)}H{n(k)}L{n(k * .6)} {n(-h * .62)}'
                f'Q{n(k * 1.5)} {n(-h * .42)} {n(k * .7)} {n(-h * .1)}Z',
                s.across(ramp[5], ramp[3], ramp[1]), INK, 1.6)
    s.p([(x0 - 6, y - h), (x1 + 6, y - h), (x1 + 6, y - h * .82), (x0 - 6, y - h * .82)], s.down(ramp[5], ramp[3]),
        INK, 2)


def tied_ladder(s):
    """A rope ladder, rolled up and tied to a post with old rope."""
    post(s)
    for i in range(6):
        y = -26 + i * 17
        s.wire(f'M-42 {y}Q0 {y + 12} 42 {y}', 13, '#c8a86c')
        if i % 2: s.wire(f'M-50 {y + 6}L50 {y + 2}', 10, '#8a5834')
    for a in (-1, 1): s.wire(f'M{-34 * a} -40Q0 22 {34 * a} 78', 9, '#6f5a3c')
    s.disc(0, 20, 13, '#6f5a3c', 11)


def post(s):
    """Of the quay; its foot at 0 130."""
    s.p('M-18 130V-110H18V130Z', s.across(WOOD[4], WOOD[3], WOOD[1]), INK, 2.4)
    s.oval(0, -110, 18, 7, WOOD[5], INK, 2)
    s.p('M-8 -96V120M6 -90V110', 'none', WOOD[1], 2, .5)

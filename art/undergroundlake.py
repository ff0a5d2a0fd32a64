"""The lake under the mountain: its rock, its water, and what grows on it. Two chapters show it, centuries apart. Each
brings its own colours."""
import shade
from kit import *


def sheet(m, w=1366, h=768, seed=3, water='cloth2'):
    """`m`: one of CHAPTER. `water`: which of its ramps the lake has; in the bonus chapter that is 'wall'."""
    s = Sheet(w, h, seed)
    s.m = dict(m, water=m[water])
    return s


def t(s, mat, v): return tone(s.m[mat], v)
def rect(x0, y0, x1, y1): return [(x0, y0), (x1, y0), (x1, y1), (x0, y1)]


# ---- Rock

def rock(s, outline, cell=56, lit=.44, spread=.4, fall=.1, seed=3):
    s.facets(outline, cell, s.m['stone'], lit, spread, fall, seed=seed)


def stone_tooth(s, x, y, wide, long, lit=.5):
    """It hangs from the roof, or stands up if `long` is less than nothing."""
    left, right, tip = (x - wide / 2, y), (x + wide / 2, y), (x + wide * .06, y + long)
    s.p([left, right, (x + wide * .2, y + long * .5), tip, (x - wide * .22, y + long * .46)],
        s.across(t(s, 'stone', lit + .24), t(s, 'stone', lit), t(s, 'stone', lit - .3)), t(s, 'stone', .04), 1.4)
    s.p([(x - wide * .3, y + long * .06), (x - wide * .12, y + long * .5)], 'none', t(s, 'stone', lit + .42), 1.6, .5)


def deep(s, x, y):
    """Light falls around x, y. The rest of the cave can only be guessed."""
    shade.colour(s, x, y, s.m['dark'], None, .8, .3, 64)


def near_teeth(s, *spots):
    """Each: where it stands, or hangs if it is long downwards, how wide and how long."""
    for x, wide, long in spots: stone_tooth(s, x, -8 if long > 0 else s.h + 8, wide, long, .06)


def cave(s, shore=412):
    """Its far wall with a ledge for the fall, and the near ones, which are darker. Light falls from above."""
    dark = s.m['dark']
    rock(s, rect(-10, -10, 1376, shore + 30), 58, .56, .42, .12, seed=21)
    s.p(rect(0, 0, 1366, 320), s.down((dark, .72), (dark, .34), (dark, 0)))
    s.glow(683, 210, 420, 330, s.m['light'], .42)
    for k in range(7):
        s.p([(640 - k * 14, -10), (726 + k * 14, -10), (800 + k * 34, 470), (560 - k * 34, 470)],
            s.down((s.m['light'], .11), (s.m['light'], .05), (s.m['light'], 0)))
    for x, wide, long in ((452, 40, 96), (500, 26, 62), (540, 34, 120), (806, 36, 116), (850, 26, 66), (900, 46, 138),
            (962, 30, 74)): stone_tooth(s, x, -6, wide, long + 30, .42)
    rock(s, [(-10, -10), (262, -10), (236, 90), (258, 190), (214, 290), (232, 380), (196, 470), (-10, 490)], 66, .3,
        .34, .1, seed=5)
    rock(s, [(1376, -10), (1056, -10), (1088, 80), (1070, 170), (1118, 262), (1108, 350), (1150, 470), (1376, 490)], 66,
        .27, .32, .1, seed=8)
    for x, wide, long in ((250, 50, 104), (1066, 60, 150), (1126, 40, 90), (1180, 66, 176)):
        stone_tooth(s, x, -6, wide, long + 20, .2)


def shine_on_water(s, x, y0, y1, spread, count, colour, op=.7, seed=4):
    rnd = random.Random(seed)
    for _ in range(count):
        k = rnd.random() ** 1.2
        y, long = y0 + (y1 - y0) * k, rnd.uniform(12, 44) * (.5 + k)
        at = x + rnd.gauss(0, spread * (.5 + .5 * k))
        s.p(f'M{n(at - long / 2)} {n(y)}q{n(long / 2)} {n(1 + 2 * k)} {n(long)} 0', 'none', colour, 1 + 2 * k,
            op * rnd.uniform(.4, 1))


def water(s, y0=412, y1=768, x=683):
    """From its far shore to us, brightest under the fall."""
    s.p(rect(-10, y0, 1376, y1), s.down((0, t(s, 'sky', .66), 1), (.2, t(s, 'water', .56), 1),
        (.6, t(s, 'water', .34), 1), (1, t(s, 'water', .12), 1)))
    s.glow(x, y0 + 30, 420, 120, s.m['light'], .6)
    shine_on_water(s, x, y0 + 6, y0 + 190, 230, 110, s.m['light'])
    for dx, dy, wide in ((-330, 14, 260), (300, 18, 300), (-60, 60, 420)):
        s.glow(x + dx, y0 + dy, wide, 24, s.m['light'], .3)
    shine_on_water(s, x, y0 + 20, y0 + 230, 420, 60, t(s, 'water', .12), .6, 9)


def far_stones(s, y=412, free=(560, 800), seed=7):
    """They break the line where the wall meets the water. None stands before the fall."""
    rnd = random.Random(seed)
    x = 190
    while x < 1180:
        wide, tall = rnd.uniform(34, 92), rnd.uniform(10, 34)
        if x + wide < free[0] or x > free[1]:
            s.oval(x + wide / 2, y + 9, wide * .62, 7, t(s, 'water', .14), op=.55)
            rock(s, [(x, y + 8), (x + wide * .16, y - tall * .7), (x + wide * .5, y - tall),
                (x + wide * .84, y - tall * .5), (x + wide, y + 8)], 26, .42, .4, .3, int(x))
            s.p(f'M{n(x - 4)} {y + 9}h{n(wide + 8)}', 'none', s.m['light'], 1.6, .5)
        x += wide + rnd.uniform(4, 40)


def pebbles(s, spots, seed=2):
    rnd = random.Random(seed)
    for x, y, r in spots:
        s.oval(x + 2, y + r * .5, r * 1.2, r * .4, s.m['dark'], op=.5)
        rock(s, [(x - r, y + r * .4), (x - r * .7, y - r * .3), (x + r * .1, y - r * .6), (x + r * .8, y - r * .2),
            (x + r, y + r * .4)], r * .8, .5, .4, .3, rnd.randrange(99))


def moss_patch(s, x, y, w, seed=1):
    rnd = random.Random(seed)
    for _ in range(int(w / 5)):
        dx, r = rnd.gauss(0, w * .26), rnd.uniform(5, 11)
        s.oval(x + dx, y + rnd.gauss(0, 4), r * 1.5, r * .6, s.down(t(s, 'leaf', .6), t(s, 'leaf', .3)), op=.85)


def shore(s, edge, bottom=790, cell=52, lit=.4, seed=6):
    """Rock at our feet, with a wet line where the water touches it."""
    s.p(smooth([(x, y - 5) for x, y in edge]), 'none', s.m['light'], 3, .4)
    rock(s, [*edge, (edge[-1][0], bottom), (edge[0][0], bottom)], cell, lit, .36, .34, seed)
    s.p(line(edge, False), 'none', t(s, 'stone', .92), 3, .8)


# ---- The fall: its foot at 0 0

def sheet_of_water(w, h):
    left = [(-.34, -1), (-.4, -.8), (-.41, -.5), (-.46, -.22), (-.5, 0)]
    right = [(.5, 0), (.45, -.25), (.42, -.52), (.38, -.8), (.33, -1)]
    return [(x * w, y * h) for x, y in left + right]


def strands(s, w, h, count, colours, seed, broken=True):
    rnd = random.Random(seed)
    for i in range(count):
        u = (i + rnd.uniform(.2, .8)) / count * 2 - 1
        a, b = (rnd.uniform(0, .6), rnd.uniform(.35, 1)) if broken else (0, rnd.uniform(.8, 1))
        if b < a + .2: b = min(1, a + .4)
        x = lambda k: u * w * (.33 + .15 * k * k)
        s.p(f'M{n(x(a))} {n(h * (a - 1))}Q{n(x((a + b) / 2))} {n(h * ((a + b) / 2 - 1))} {n(x(b))} {n(h * (b - 1))}',
            'none', rnd.choice(colours), min(w, 200) * rnd.uniform(.01, .036), rnd.uniform(.45, .95))


def foam(s, w, seed=1):
    rnd = random.Random(seed)
    s.glow(0, 0, w * .95, w * .24, '#ffffff', .75)
    for i in range(17):
        x = (i / 16 * 2 - 1) * w * .58
        r = w * rnd.uniform(.05, .095) * (1.2 - abs(x) / w)
        s.oval(x, rnd.uniform(-.03, .04) * w, r * 1.3, r, s.down('#ffffff', t(s, 'sky', .9)), op=.9)


def groove(s, w, h):
    """Wet rock behind the fall, and the mouth that it comes from."""
    edge = [(-.3, -1.06), (-.12, -1.12), (.14, -1.1), (.33, -1.05), (.43, -.9), (.41, -.72), (.5, -.55), (.47, -.36),
        (.57, -.2), (.58, .03), (-.58, .03), (-.6, -.16), (-.5, -.34), (-.52, -.52), (-.43, -.7), (-.45, -.88)]
    rock(s, [(x * w, y * h) for x, y in edge], w * .16, .36, .36, .1, 12)
    s.oval(0, -h * 1.005, w * .35, h * .055, s.down(t(s, 'water', .06), t(s, 'water', .34)), t(s, 'stone', .1), 1.6)


def fall(s, w, h, phase=0):
    body = sheet_of_water(w, h)
    d = smooth(body[:5]) + 'L' + smooth(body[5:])[1:] + f'Q0 {n(-h * 1.07)} {n(body[0][0])} {n(body[0][1])}Z'
    s.p(d, s.down((0, t(s, 'sky', .9), .96), (.1, '#ffffff', .96), (.4, t(s, 'sky', .72), .92),
        (1, t(s, 'sky', .94), .96)))
    # The gap behind it is guessed.
    s.oval(0, -h * .3, w * .27, h * .27, s.round((t(s, 'water', .08), .72), (t(s, 'water', .18), .5),
        (t(s, 'water', .3), 0)))
    near = 1 if w < 240 else 1.7
    strands(s, w, h, int(24 * near), (t(s, 'sky', .6), t(s, 'water', .7), t(s, 'water', .56)), 31 + phase)
    strands(s, w, h, int(42 * near), ('#ffffff', t(s, 'sky', .95), t(s, 'sky', .86)), 11 + phase)
    # It parts on stones, and some of it runs beside.
    for side, far, top in ((-1, .56, .5), (1, .55, .62), (-1, .5, .78), (1, .6, .3)):
        x = side * w * far
        s.p(f'M{n(x - side * w * .12)} {n(-h * top)}Q{n(x)} {n(.05 * h - h * top)} {n(x)} 0', 'none', t(s, 'sky', .9),
            w * .022, .8)
    foam(s, w, phase)


HOLE = [(-.2, -.04), (-.25, -.2), (-.17, -.34), (-.2, -.45), (-.05, -.56), (.06, -.5), (.19, -.47), (.2, -.3),
    (.27, -.18), (.2, -.03)]


def frozen(s, w, h, broken=0, seed=2):
    """Pillars of ice. `broken`, from 0 to 1: how much of it is broken out."""
    rnd = random.Random(seed)
    edge, pale = t(s, 'water', .3), t(s, 'sky', .96)
    order = sorted(range(11), key=lambda i: -abs(i - 5) % 3)
    for i in order:
        u = (i - 5) / 5
        wide, top = w * rnd.uniform(.07, .1), -h * rnd.uniform(.97, 1.03)
        a, b, low = u * w * .33, u * w * .46, rnd.uniform(-.01, .035) * h
        s.p([(a - wide * .7, top), (a + wide * .7, top), (b + wide, low - h * .1), (b + wide * .7, low),
            (b - wide * .8, low), (b - wide, low - h * .12)], s.across(pale, '#a9d2f2', t(s, 'water', .62)), edge, 1.5)
        s.p([(a - wide * .2, top + h * .06), (b - wide * .3, low - h * .12)], 'none', '#ffffff', wide * .22, .85)
        for k in (.3, .58, .82):
            x, y = a + (b - a) * k, top * (1 - k) + rnd.uniform(-.05, .05) * h
            s.p([(x - wide * .9, y), (x + wide * .9, y - h * .02), (x + wide * .1, y + h * .14)],
                s.down('#f4fbff', '#7fb2e0'), edge, 1.1)
    s.snow_on([(x * w, y * h) for x, y in ((-.44, -.93), (-.3, -.99), (-.12, -1.02), (.06, -1.03), (.22, -1), (.36,
        -.97), (.45, -.92))], w * .09)
    for i in range(10):
        x = (i / 9 * 2 - 1) * w * .56
        s.p([(x - w * .07, h * .03), (x - w * .02, -h * rnd.uniform(.05, .12)), (x + w * .07, h * .03)],
            s.across('#f4fbff', '#8fbde6'), edge, 1.1)
    if broken: broken_out(s, w, h, broken)


def hole(w, h, part=1): return [(x * w * part, (-.25 + (y + .25) * part) * h) for x, y in HOLE]


def broken_out(s, w, h, part=1):
    around = hole(w, h, part)
    s.p([(x * 1.17, y * 1.08 + h * .015) for x, y in around], '#eaf8ff', t(s, 'water', .3), 2)
    s.p(around, t(s, 'water', .04), t(s, 'water', .2), 2)
    with s.inside(around): passage(s, w, h)
    for i, (x, y) in enumerate(around[1:-1]):
        s.p([(x, y), (x * 1.5, y * 1.12 - (i % 2) * h * .03)], 'none', '#ffffff', 2, .9)


def passage(s, w, h):
    """Behind the fall steps lead up to a warm light."""
    s.p([(-w * .34, 6), (-w * .34, -h * .4), (0, -h * .6), (w * .34, -h * .4), (w * .34, 6)],
        s.down(t(s, 'water', .04), t(s, 'water', .16)))
    s.glow(0, -h * .27, w * .26, h * .24, t(s, 'lamp', .62), .95)
    s.p([(-w * .075, -h * .2), (-w * .075, -h * .34), (0, -h * .42), (w * .075, -h * .34), (w * .075, -h * .2)],
        s.down(t(s, 'lamp', .95), t(s, 'lamp', .7)), t(s, 'lamp', .3), 2)
    for i in range(5):
        y, wide = -h * (.2 - i * .045), w * (.09 + i * .035)
        s.p(rect(-wide, y, wide, y + h * .05), s.down(t(s, 'stone', .82 - i * .1), t(s, 'stone', .2)),
            t(s, 'stone', .03), 1.2)


# ---- On the water

def lily_leaf(s, x, y, r, turn=0, flat=.42, lit=.6):
    """Round, with a notch."""
    s.oval(x + r * .06, y + r * .16, r * 1.04, r * flat * 1.05, s.m['dark'], op=.4)
    with s.g(at=(x, y), scale=(1, flat)), s.g(turn=turn):
        d = f'M0 0L{n(r * .96)} {n(-r * .24)}A{n(r)} {n(r)} 0 1 0 {n(r * .96)} {n(r * .24)}Z'
        s.p(d, s.slant(t(s, 'leaf', lit + .24), t(s, 'leaf', lit), t(s, 'leaf', lit - .24)), t(s, 'leaf', .03),
            r * .045)
        for a in range(40, 330, 36):
            c, i = math.cos(math.radians(a)), math.sin(math.radians(a))
            s.p([(c * r * .12, i * r * .12), (c * r * .86, i * r * .86)], 'none', t(s, 'leaf', lit + .34), r * .025, .6)


def lily(s, x, y, r, mat='cloth'):
    """Open, seen from the side."""
    with s.g(at=(x, y), scale=r / 40):
        for turn, lit in ((-72, .62), (72, .5), (-46, .74), (46, .6), (-22, .84), (22, .72), (0, .9)):
            with s.g(turn=turn):
                s.p('M0 4Q-15 -18 0 -42Q15 -18 0 4Z', s.down(t(s, mat, lit + .1), t(s, mat, lit - .16)),
                    t(s, mat, .08), 1.8)
        s.oval(0, -2, 9, 6, t(s, 'gold', .8), t(s, 'gold', .2), 1.4)

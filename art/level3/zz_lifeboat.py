"""In the lifeboat: a ring without air, a locker that a wheel shuts, and something under rust."""
import dim
import items
import linerdeck
import things
from places import *

s = Place(linerdeck.COLOURS, (-60, -70, 830, 200), (380, 96), 900, seed=6, w=760, h=520)
LOCKER, RUST = (282, 372), (506, 388)
BROWN = ['#1c0d0a', '#3f1c10', '#6b2f16', '#96481e', '#c06a2c', '#dd9450']


RAIL = (-90, 330), (20, 206), (170, 116), (380, 82), (590, 116), (740, 206), (850, 330)  # its edge, around the bow
KEEL = (-60, 540), (150, 400), (262, 316), (380, 292), (498, 316), (610, 400), (820, 540)  # where side and bottom meet


def scenery():
    """It hangs beside the ship, with nothing but fog below."""
    m = s.m['sky']
    s.p(rect(0, 0, 760, 300), s.down(m[0], m[2], m[3]))
    s.glow(140, 10, 320, 190, s.m['light'], .7)
    s.p(rect(0, 74, 760, 300), s.down(m[3], m[1]))
    for _ in range(34):
        x, y = 150 + s.rnd.gauss(0, 90), s.rnd.uniform(78, 150)
        s.p(f'M{n(x)} {n(y)}h{n(s.rnd.uniform(8, 30))}', 'none', '#dfe4f8', 1.6, .6)
    for x, way in ((690, -1),):  # the davit that holds it
        for colour, w in ((s.t('iron', .02), 22), (s.t('iron', .5), 15), (s.t('iron', .84), 4)):
            s.p(f'M{x + 60} 250V60Q{x + 56} 14 {x - 8} 18', 'none', colour, w)
        s.p(f'M{x - 8} 20V150', 'none', s.t('paper', .05), 8)
        s.p(f'M{x - 8} 20V150', 'none', s.t('paper', .7), 4)


def strake(k): return [(a + (c - a) * k, b + (d - b) * k) for (a, b), (c, d) in zip(RAIL, KEEL)]


def side():
    """One looks along it, towards the bow: planks, ribs, and a rope around the edge."""
    for k in range(6):
        d = smooth(strake(k / 6)) + 'L' + smooth(strake((k + 1.1) / 6)[::-1])[1:] + 'Z'
        s.p(d, s.across(s.t('wood', .3 - k * .02), s.t('wood', .44 - k * .03), s.t('wood', .66 - k * .05),
            s.t('wood', .86 - k * .06)), s.t('wood', .03), 2.4)
    for i, k in ((1, 0), (2, 0), (4, 0), (5, 0), (2, .5), (4, -.5)):
        at = lambda p: [a + (b - a) * abs(k) for a, b in zip(p[i], p[i + (1 if k > 0 else -1 if k < 0 else 0)])]
        (x, y), (u, v) = at(RAIL), at(KEEL)
        for colour, wide in ((s.t('wood', .03), 17), (s.t('wood', .4 if x < 380 else .74), 12)):
            s.p(f'M{n(x)} {n(y)}Q{n(x + (u - x) * .2)} {n(y + (v - y) * .7)} {n(u)} {n(v)}', 'none', colour, wide)
    for colour, wide, y in ((s.t('wood', .02), 27, 0), (s.t('cloth', .56), 20, 0), (s.t('cloth', .9), 4, -6)):
        s.p(smooth([(a, b + y) for a, b in RAIL]), 'none', colour, wide)


def bottom():
    s.p(smooth(KEEL) + 'V560H-60Z', s.t('wood', .2), s.t('wood', .02), 3)
    with s.inside(smooth(KEEL) + 'V560H-60Z'):
        for i in range(-5, 6):
            a, b = 380 + i * 30, 380 + i * 104
            s.p([(a - 13, 280), (a + 15, 280), (b + 50, 540), (b - 48, 540)], s.down(s.t('wood', .36), s.t('wood',
                .62)),
                s.t('wood', .04), 2.4)
            s.p([(a - 9, 290), (b - 38, 536)], 'none', s.t('wood', .86), 1.6, .5)
        s.glow(380, 300, 260, 60, s.m['dark'], .8)


def bench(y, x0, x1, tall, deep):
    """From side to side."""
    s.p([(x0 + 6, y + tall), (x1 - 6, y + tall), (x1 - 16, y + tall + 24), (x0 + 16, y + tall + 24)], s.m['dark'],
        op=.5)
    s.p([(x0 + 12, y), (x1 - 12, y), (x1, y + deep), (x0, y + deep)], s.down(s.t('wood', .74), s.t('wood', .94)),
        s.t('wood', .02), 2.6)
    s.p(rect(x0, y + deep, x1, y + tall), s.across(s.t('wood', .4), s.t('wood', .6)), s.t('wood', .02), 2.6)
    s.p([(x0 + 20, y + deep * .5), (x1 - 20, y + deep * .46)], 'none', s.t('wood', .5), 2, .7)


def canvas():
    """In the bow, thrown over something."""
    d = 'M266 196Q262 150 312 146Q340 116 384 128Q428 112 452 146Q500 152 494 198Q440 222 380 214Q318 224 266 196Z'
    s.p(d, s.slant('#d8ceb0', '#a09678', '#5c5748'), INK, 3)
    with s.inside(d):
        for q in ('M300 150Q320 180 296 214', 'M350 126Q372 168 352 220', 'M412 122Q400 170 424 216',
            'M456 150Q440 180 462 210'):
            s.p(q, 'none', '#6a6450', 6, .7)
            s.p(q, 'none', '#f0e8cc', 2, .6)


def oars():
    """Along its right side, their blades towards the bow."""
    for x0, y0, x1, y1 in ((792, 452, 590, 176), (800, 500, 560, 190)):
        s.wire(f'M{x0} {y0}L{x1} {y1}', 12, '#c08a54')
        a = math.atan2(y1 - y0, x1 - x0)
        with s.g(at=(x1, y1), turn=math.degrees(a)):
            s.solid('M-8 -6Q20 -17 62 -14Q72 0 62 14Q20 17 -8 6Z', '#d8a468', 2.4)
            s.p('M0 0H60', 'none', '#8a5a30', 2.4)


def wheel(symbol=False):
    """Without its middle it does not turn."""
    for i in range(8):
        (x, y), (u, v) = things.polar(62, i * 45 + 22), things.polar(26, i * 45 + 22)
        s.wire(f'M{x:.1f} {y:.1f}L{u:.1f} {v:.1f}', 8, '#a86a3a')
    s.wire('M-46 0a46 46 0 1 0 92 0a46 46 0 1 0 -92 0', 9, '#b87a44')
    s.disc(0, 0, 29, 'brass')
    s.disc(0, 0, 22, '#1a1014', None, 1.4)
    if symbol: s.lay(items.helm_symbol, 0, 0, .54, high=0)


def locker(opened=0, symbol=False, turn=0):
    x, y = LOCKER
    with s.g(at=LOCKER):
        s.shadow(0, 86, 130, 18, .6)
        s.p([(-96, -82), (-76, -108), (116, -108), (96, -82)], s.t('wood', .86), s.t('wood', .02), 2.6)
        s.p([(96, -82), (116, -108), (116, 62), (96, 84)], s.t('wood', .3), s.t('wood', .02), 2.6)
        s.p(rect(-96, -82, 96, 84), s.slant(s.t('wood', .8), s.t('wood', .5)), s.t('wood', .02), 3)
        if opened: s.p(rect(-80, -68, 80, 70), s.down(s.m['dark'], s.t('wood', .16)), s.t('gold', .6), 4)
        with s.g(at=(-80 * opened, 0), scale=(1 - .68 * opened, 1)):
            s.p(rect(-80, -68, 80, 70), s.slant(s.t('cloth2', .72), s.t('cloth2', .46)), s.t('wood', .02), 3)
            with s.g(turn=turn): wheel(symbol)


def arrow(): s.lay(items.harpoon_arrow, RUST[0], RUST[1] + 14, 1.4, -14)


LUMP = ((-70, 50), (-76, 26), (-62, 10), (-66, -10), (-46, -22), (-40, -40), (-16, -38), (2, -52), (22, -40), (42, -34),
    (48, -12), (64, 2), (60, 24), (72, 44), (50, 58), (14, 54), (-20, 62), (-48, 56))


def lump():
    """Old iron, long since one piece with its chain: blisters, holes and scales, and nothing that shines."""
    rnd = random.Random(4)
    d = smooth(LUMP, True)
    s.p(d, s.down(BROWN[3], BROWN[2], BROWN[1]), INK, 3)
    with s.inside(d):
        for _ in range(60):
            s.oval(rnd.uniform(-74, 70), rnd.uniform(-50, 60), rnd.uniform(4, 15), rnd.uniform(3, 9), rnd.choice(BROWN[1:5]),
                op=rnd.uniform(.4, .8))
        for x, y, rx in ((-36, 8, 16), (-18, 26, 8), (40, -22, 6)):  # eaten through
            s.oval(x, y, rx, rx * .6, BROWN[0])
            s.p(f'M{x - rx} {y + 1}a{rx} {rx * .6} 0 0 0 {2 * rx} 0', 'none', BROWN[4], 2.4)
        for _ in range(170):
            x, y, r = rnd.uniform(-74, 70), rnd.uniform(-50, 60), rnd.uniform(.8, 2.6)
            s.oval(x, y, r, r * .8, rnd.choice((BROWN[0], BROWN[0], BROWN[4], BROWN[5])), op=.8)
    for x, y, turn, size in ((-58, -2, -20, 1), (-14, -34, 10, 1.2), (50, 20, 30, 1.1)): scale(x, y, turn, size)
    for i, (x, y, turn) in enumerate(((4, 4, 30), (22, 20, 52), (32, 42, 64), (40, 66, 50), (60, 80, 14), (84, 80, -10))): link(x, y, turn, i % 2)


def link(x, y, turn, edge):
    """Of a chain: every other one is seen from its edge."""
    with s.g(at=(x, y), turn=turn):
        d = 'M-15 0H15' if edge else 'M-8 -9H8a9 9 0 0 1 0 18H-8a9 9 0 0 1 0 -18Z'
        for colour, w in ((INK, 12), (BROWN[3], 7.4)): s.p(d, 'none', colour, w)
        s.p('M-12 -2H12' if edge else 'M-8 -10H8', 'none', BROWN[5], 2.4)
        for u in (-9, 1, 10): s.oval(u, 0 if edge else 9, 1.7, None, BROWN[1])


def scale(x, y, turn, size):
    """It comes off, and throws a little shade."""
    with s.g(at=(x, y), turn=turn, scale=size):
        s.p([(-13, 3), (-7, -6), (4, -5), (13, 1), (6, 8), (-4, 6)], BROWN[0], op=.8)
        s.p([(-13, 0), (-7, -9), (4, -8), (13, -2), (6, 5), (-4, 3)], s.slant(BROWN[5], BROWN[3]), BROWN[0], 1.4)


def rust(part=1, acid=0):
    """What is left of it, and how much acid is on it."""
    arrow()
    with s.g(at=RUST):
        with s.g(at=(0, 10 * (1 - part)), scale=part): lump()
        for i in range(int(22 * acid)):
            a, r = i * 2.4, 12 * math.sqrt(i)
            s.oval(r * math.cos(a) * 1.2 * part, 4 + r * math.sin(a) * .7 * part, 5 + i % 4 * 2.4, None, '#c8f060',
                '#4c7c14', 1.6, .9)


def crust():
    """What it has left on the floor: stains that run along the planks, and crumbs."""
    x, y = RUST
    s.p(smooth([(x - 108, y + 44), (x - 62, y + 24), (x + 10, y + 18), (x + 80, y + 26), (x + 116, y + 50),
        (x + 84, y + 64), (x + 92, y + 108), (x + 50, y + 76), (x + 8, y + 72), (x - 2, y + 118), (x - 30, y + 74),
        (x - 74, y + 70)], True), BROWN[2], op=.7)
    rnd = random.Random(9)
    for _ in range(40):
        s.oval(x + rnd.gauss(0, 70), y + 56 + rnd.uniform(-18, 34), rnd.uniform(1.4, 4), None, rnd.choice(BROWN[2:5]),
            op=.9)


with s.g('zz_lifeboat'):
    scenery()
    side()
    bottom()
    canvas()
    bench(218, 150, 612, 46, 26)
    oars()
    crust()
    dim.pool(s, 330, 250, 380, .85, .62, 0)
    s.p(rect(0, 0, 760, 520), s.across((s.m['light'], .16), (s.m['light'], 0)))
with s.g('spr_lifeboat_deflatedbuoyring'): s.lay(items.buoy_ring, 92, 442, 1.2, -8)
with s.g('spr_lifeboat_krakententacle14'): s.lay(items.tentacle, 326, 188, 1.4, which=1)
with s.g('anm_lifeboat_wheel_hh'):
    for turn in (0, 7, -7, 0):
        with s.still(): locker(turn=turn)
with s.g('anm_lifeboat_wheel_use'):
    for start in (0, .24):
        with s.still(start): locker()
    for i, turn in enumerate(in_steps(0, 60)):
        with s.still(.28 + .04 * i): locker(0, True, turn)
    for i, opened in enumerate(in_steps(.1, 1)):
        with s.still(.64 + .03 * i): locker(opened, True, 60)
s.moves('anm_lifeboat_wheel_use', items.helm_symbol, (0, LOCKER[0] + 60, LOCKER[1] + 60, 30), (.24, *LOCKER), size=.56, end=.29)
with s.g('spr_lifeboat_harpoonarrow'): arrow()
with s.g('anm_lifeboat_acid_hh'):
    for glow in (0, .7, 0):
        with s.still():
            rust()
            if glow: s.glow(*RUST, 84, 60, s.m['lamp'][4], glow)
with s.g('vid_lifeboat_acid'):
    for start, acid in ((0, 0), (.16, .3), (.24, .6), (.32, 1)):
        with s.still(start): rust(1, acid)
    for i, part in enumerate(in_steps(.96, .06, steps=9)):
        with s.still(.4 + .06 * i): rust(part, min(1, part * 1.4))
s.moves('vid_lifeboat_acid', items.acid, (0, RUST[0] + 70, RUST[1] - 130, -40), (.12, RUST[0] + 40, RUST[1] - 96, -120), (.3,
    RUST[0] + 10, RUST[1] - 96, -128), (.38, RUST[0] + 60, RUST[1] - 130, -40), end=.46, corked=False)
with s.g('spr_lifeboat_awl'): s.lay(items.awl, LOCKER[0] + 26, LOCKER[1] + 20, .98, -30)
with s.g('spr_lifeboat_collect2_item_12'): s.lay(things.jigsaw, 676, 442, .84, 14)
s.save()

"""What stands in the castle tower of the past. Each is drawn around its middle, as large as in its close-up."""
import items
from past import NIGHT
from places import *


def gilt(s): return s.slant(s.t('gold', .92), s.t('gold', .6), s.t('gold', .32))


def steel(s): return s.slant(s.t('iron', .9), s.t('iron', .55), s.t('iron', .28))


def lit_up(s, x, y, glow, r=70):
    if glow: s.glow(x, y, r, r, s.m['lamp'][4], glow)


def evening(s, x0, y0, x1, y1, castle=True):
    """What the tower looks out on: the sun goes down behind the other castle, and a river runs through the woods."""
    with s.g(at=(x0, y0), scale=((x1 - x0) / 230, (y1 - y0) / 300)):
        s.p(rect(-4, -4, 234, 304), s.down('#3c3f6e', '#8a5578', '#e0805a', '#ffc878', '#ffe6a8'))
        s.glow(142, 190, 130, 100, '#fff0b0', .95)
        s.oval(142, 184, 17, None, '#fffbe0')
        for x, y, w in ((50, 64, 70), (176, 96, 84), (88, 122, 60), (210, 44, 50)):
            s.p(f'M{x - w} {y}Q{x - w * .3} {y - 13} {x} {y - 5}Q{x + w * .5} {y - 14} {x + w} {y}Q{x} {y + 7} '
                f'{x - w} {y}Z',
                '#ffb48a', op=.75)
        for y, k, c in ((196, 26, '#a8688a'), (212, 18, '#7a4f80')):
            s.p(smooth([(x, y - k * abs(math.sin(x / 37 + k))) for x in range(-10, 251, 20)]) + 'V304H-10Z', c)
        if castle: other_castle(s)
        else: first_stars(s)
        s.p('M20 224Q70 206 120 222Q180 212 240 226V304H-10V230Z', '#4a3c62')
        s.p('M150 224Q120 234 150 244Q196 258 140 276Q110 290 128 306H186Q160 288 190 272Q226 248 170 236Q150 230 '
            '160 224Z',
            s.down('#ffd890', '#c07a78'))
        r = random.Random(7)
        for y, c in ((246, '#3a3458'), (272, '#28304a'), (304, '#161f33')):
            for i in range(11):
                x, k = i * 23 + r.uniform(-8, 8), r.uniform(34, 54)
                if 116 < x < 196 and y < 300: continue
                s.p([(x, y - k), (x + k * .2, y - k * .5), (x + k * .11, y - k * .5), (x + k * .3, y + 4),
                    (x - k * .3, y + 4),
                    (x - k * .11, y - k * .5), (x - k * .2, y - k * .5)], c)
        for x, y in ((120, 80), (134, 70), (106, 92)): s.p(f'M{x} {y}q5 -6 9 0q4 -6 9 0', 'none', '#2a2040', 1.8)


def other_castle(s):
    """There is still light in it."""
    for x, w, h, r in ((54, 12, 44, 20), (70, 17, 62, 28), (88, 13, 38, 18), (102, 10, 30, 15)):
        s.p(rect(x - w / 2, 214 - h, x + w / 2, 218), '#43305c')
        s.p([(x - w * .7, 214 - h), (x, 214 - h - r), (x + w * .7, 214 - h)], '#2f2148')
    s.p(rect(48, 194, 108, 222), '#43305c')
    for x, y in ((70, 166), (60, 204), (88, 190)): s.p(rect(x - 1.6, y, x + 1.6, y + 6), '#ffe08a')


def first_stars(s):
    """What the telescope looks for."""
    for x, y, k in ((120, 34, 5), (168, 58, 3.4), (28, 104, 3.4), (196, 24, 4), (96, 88, 2.6)):
        s.p(f'M{x} {y - k * 1.6}L{x + k * .4} {y - k * .4}L{x + k * 1.6} {y}L{x + k * .4} {y + k * .4}L{x} '
            f'{y + k * 1.6}L{x - k * .4} {y + k * .4}'
            f'L{x - k * 1.6} {y}L{x - k * .4} {y - k * .4}Z', '#fffbe4')
    s.p([(-10, 226), (34, 168), (60, 190), (96, 148), (128, 200), (150, 226)], '#5c3f6e')
    s.p([(96, 148), (108, 170), (96, 176), (86, 168)], '#f0b0a0', op=.8)


def outlook(s, x, y, w, h, rise, castle=True):
    """A tall window without glass: the evening comes in. x, y is the middle of its sill."""
    out = lambda grow: arched(x, y, w, h, rise, True, grow=grow)
    s.p(out(22), s.slant(s.t('stone', .86), s.t('stone', .5)), s.t('stone', .02), 3.4)
    s.p(out(0), s.across(s.t('stone', .9), s.t('stone', .3)), s.t('stone', .02), 3.4)
    with s.inside(out(0)):
        inner = arched(x + 9, y - 12, w - 24, h - 24, rise * .94, True)
        with s.inside(inner): evening(s, x - w / 2, y - h, x + w / 2 + 10, y - 10, castle)
        s.p(inner, 'none', s.t('stone', .05), 2.4)


# ---- The telescope looks up to the left. A lectern, its lens and a wheel can be missing

BOOK, LENS, WHEEL = (186, 118), (-196, -138), (20, 78)


def leg(s, a, b, w=15):
    """Turned wood with a brass foot."""
    for c, wide in ((s.t('wood', .02), w + 5), (s.t('wood', .42), w), (s.t('wood', .8), w * .25)): s.p([a, b], 'none',
        c, wide)
    for k in (.22, .27, .72):
        x, y = (p + (q - p) * k for p, q in zip(a, b))
        s.oval(x, y, w * .62, 4, s.t('gold', .6), s.t('gold', .02), 2)
    s.oval(*b, w * .7, 6, s.t('gold', .7), s.t('gold', .02), 2.4)


def tube(s, x0, x1, r0, r1):
    s.p([(x0, -r0), (x1, -r1), (x1, r1), (x0, r0)], s.down(s.t('gold', .62), s.t('gold', .98), s.t('gold', .7),
        s.t('gold', .42), s.t('gold', .16), s.t('gold', .34)), s.t('gold', .02), 3.4)


def collar(s, x, r, w=9):
    s.p(rounded(x - w, -r, x + w, r, 5), s.down(s.t('gold', .7), s.t('gold', 1), s.t('gold', .6), s.t('gold', .2)),
        s.t('gold', .02), 2.8)


def telescope(s):
    leg(s, (24, 40), (40, 216), 13)
    s.p([(-58, 172), (34, 150), (98, 176)], 'none', s.t('gold', .3), 3)
    with s.g(at=(10, -26), turn=31):
        for x in (-96, 6): s.p(rect(x - 5, -70, x + 5, -40), s.t('gold', .5), s.t('gold', .02), 2)
        with s.g(at=(0, -72)):  # a small one helps to find
            tube(s, -136, 60, 11, 9)
            for x in (-132, 56): collar(s, x, 14, 5)
        tube(s, 136, 222, 27, 24)
        tube(s, 0, 150, 42, 36)
        tube(s, -244, 22, 52, 46)
        s.p([(-176, -50), (-66, -48), (-66, 48), (-176, 50)], s.down('#2c3a72', '#5468b0', '#27305e', '#10142e'),
            s.t('gold', .02), 3)
        for x, y, k in ((-158, -26, 1), (-130, -4, 1.5), (-100, -28, 1.1), (-150, 20, .9), (-84, 6, 1), (-112, 28, .8)):
            s.p(f'M{x} {y - 8 * k}Q{x + 1} {y - 1} {x + 8 * k} {y}Q{x + 1} {y + 1} {x} {y + 8 * k}Q{x - 1} {y + 1} '
                f'{x - 8 * k} {y}Q{x - 1} {y - 1} {x} {y - 8 * k}Z', s.t('gold', .86))
        for x, r in ((-236, 57), (-176, 54), (-66, 52), (16, 50), (146, 41), (216, 30)): collar(s, x, r)
        s.oval(-246, 0, 16, 55, s.t('gold', .8), s.t('gold', .02), 3)
        s.oval(-247, 0, 11, 45, s.across('#0a0816', '#2a2038'), s.t('gold', .1), 3)
    for a, b in (((12, 36), (-96, 240)), ((30, 36), (130, 242))): leg(s, a, b)
    s.p('M-2 52L1 -20a20 20 0 1 1 40 0L42 52Q20 62 -2 52Z', s.slant(s.t('gold', .96), s.t('gold', .6), s.t('gold', .3)),
        s.t('gold', .02), 3)
    s.oval(21, -18, 8, None, s.t('gold', .3), s.t('gold', .02), 2.4)
    s.p([(20, 38), WHEEL], 'none', s.t('iron', .02), 20)
    s.p([(20, 38), WHEEL], 'none', s.t('iron', .66), 13)
    s.oval(*WHEEL, 15, None, s.t('iron', .9), s.t('iron', .02), 3)
    s.p(rect(WHEEL[0] - 6, WHEEL[1] - 6, WHEEL[0] + 6, WHEEL[1] + 6), s.t('iron', .3), s.t('iron', .02), 2)
    lectern(s)


def lectern(s):
    """Stars are carved into its edge."""
    x, y = BOOK
    s.oval(x, 240, 42, 10, s.across(s.t('wood', .6), s.t('wood', .2)), s.t('wood', .02), 3)
    s.p(f'M{x - 11} {y + 44}Q{x - 5} 190 {x - 9} 206Q{x - 14} 224 {x - 26} 238H{x + 26}Q{x + 14} 224 {x + 9} 206Q{x + 5} 190 '
        f'{x + 11} {y + 44}Z', s.across(s.t('wood', .72), s.t('wood', .26)), s.t('wood', .02), 3)
    s.p([(x - 80, y + 42), (x - 64, y - 48), (x + 64, y - 48), (x + 80, y + 42)], s.slant(s.t('wood', .82),
        s.t('wood', .42)), s.t('wood', .02), 3.4)
    s.p([(x - 66, y + 32), (x - 54, y - 38), (x + 54, y - 38), (x + 66, y + 32)], s.slant(s.t('wood', .2), s.t('wood',
        .44)), s.t('wood', .04), 2.4)
    s.p(rect(x - 86, y + 38, x + 86, y + 58), s.down(s.t('wood', .9), s.t('wood', .4)), s.t('wood', .02), 3)
    for i in range(-4, 5):
        s.p(f'M{x + i * 18} {y + 41}l2 5l5 2l-5 2l-2 5l-2 -5l-5 -2l5 -2Z', s.t('gold', .84), s.t('wood', .1), 1)


def star_map(s, lift=0): s.lay(items.star_map, BOOK[0], BOOK[1] - 2 - lift, 1.22, high=0)


def lens(s, lift=0):
    with s.g(at=(LENS[0] - 4 - lift, LENS[1] - 14 - lift), turn=31, scale=(.5, 1.16)): items.lens(s)


def wheel(s, turn=0, lift=0): s.lay(items.spinner, WHEEL[0] + lift, WHEEL[1] + lift, 1.1, turn, high=0)


# ---- The planets, on arms around a sun that is a lamp. Two arms are empty

SATURN, EARTH = (-212, -52), (212, -52)
WORLDS = ((-112, -112, 22, '#b8543c'), (112, -118, 17, '#8f7ab0'), (-96, 72, 19, '#5a9a8c'), (104, 70, 25, '#c8a060'))


def rod(s, d, w=5, lit=.74):
    for c, wide in ((s.t('gold', .02), w + 5), (s.t('gold', lit), w), (s.t('gold', lit + .22), w * .3)):
        s.p(d, 'none', c, wide)


def half_ring(s, rx, ry, front):
    """Half a hoop around the sun, with a notch for each week."""
    y, way = -8, 0 if front else 1
    rod(s, f'M{-rx} {y}A{rx} {ry} 0 0 {way} {rx} {y}', 6.4 if front else 4.4, .8 if front else .5)
    for i in range(1, 16):
        a = math.pi * i / 16 * (1 if front else -1)
        u, v = math.cos(a), math.sin(a)
        s.p([(u * (rx - 3), y + v * (ry - 3)), (u * (rx + 3), y + v * (ry + 3))], 'none', s.t('gold', .08), 1.6)


def world(s, x, y, r, colour):
    """Its day is where the sun is."""
    far = math.hypot(x, y)
    u, v = 50 - 34 * x / far, 50 - 34 * y / far
    s.oval(x, y, r, None, s.grad('radial', f'cx="{u:.0f}%" cy="{v:.0f}%" r="78%"', ((0, mix(colour, '#fff3c8', .75), 1),
        (.3, mix(colour, '#ffd890', .2), 1), (.62, colour, 1), (1, mix(colour, '#140a1e', .78), 1))), s.t('gold', .02),
        2.6)
    with s.inside(circle(r - 1, x, y)):
        for k, w in ((-.42, .2), (.1, .12), (.44, .24)):
            s.p(f'M{x - r} {y + k * r}q{r} {r * .34} {2 * r} 0', 'none', mix(colour, '#2a1020', .5), r * w, .4)


def cradle(s, x, y, lit=.84):
    """Three claws for a planet."""
    for d in (f'M{x - 30} {y + 8}Q{x - 28} {y + 34} {x} {y + 34}Q{x + 28} {y + 34} {x + 30} {y + 8}',
            f'M{x} {y + 34}V{y + 16}'):
        rod(s, d, 6.4, lit)
    for u, v in ((-30, 8), (30, 8), (0, 14)): s.oval(x + u, y + v, 5.4, None, s.t('gold', lit + .12), s.t('gold', .02),
        2)


def model(s):
    s.oval(0, 182, 118, 20, s.t('gold', .22), s.t('gold', .02), 3.4)
    s.p('M-118 176Q-116 160 -84 156Q-40 150 -30 128Q-20 108 -26 92Q-12 78 -15 30H15Q12 78 26 92Q20 108 30 128Q40 150 '
        '84 156Q116 160 118 176Q60 196 0 196Q-60 196 -118 176Z', s.across(s.t('gold', .3), s.t('gold', .62),
        s.t('gold', .96), s.t('gold', .6), s.t('gold', .2)), s.t('gold', .02), 3.4)
    for d in ('M-88 157Q0 178 88 157', 'M-30 128Q0 138 30 128', 'M-26 93Q0 101 26 93'):
        s.p(d, 'none', s.t('gold', .08), 2.6)
    half_ring(s, 222, 92, False)
    half_ring(s, 122, 56, False)
    for x, y, r, colour in WORLDS[:2]:
        rod(s, f'M0 0Q{x * .7} {y * .3} {x} {y}', 4.6, .56)
        world(s, x, y, r, colour)
    for x, y in (SATURN, EARTH): rod(s, f'M0 12Q{x * .6} 22 {x} {y + 34}', 6, .82)
    for i in range(16):
        k = 77 if i % 2 else 66
        with s.g(turn=i * 22.5): s.p(f'M-9 -46Q-2 -58 {3 if i % 2 else 0} {-k}Q4 -58 9 -46Z', s.t('lamp', .7),
            s.t('gold', .02), 2.2)
    s.oval(0, 0, 50, None, s.round('#ffffff', '#fff6d0', s.t('lamp', .86), s.t('lamp', .56)), s.t('gold', .1), 3.4)
    for k in (-30, 0, 30): s.p(f'M{k * .3} -49Q{k * 1.7} 0 {k * .3} 49', 'none', s.t('lamp', .4), 1.6, .5)
    half_ring(s, 122, 56, True)
    for x, y, r, colour in WORLDS[2:]:
        rod(s, f'M{x * .2} 40Q{x * .6} {y * .9} {x} {y}', 5, .78)
        world(s, x, y, r, colour)
    half_ring(s, 222, 92, True)
    for at in (SATURN, EARTH): cradle(s, *at)


def saturn(s, lift=0): s.lay(items.planet, SATURN[0], SATURN[1] - 6 - lift, 1.08, high=0)
def earth(s, lift=0): s.lay(items.earth_and_moon, EARTH[0] + 8, EARTH[1] - 8 - lift, .94, high=0)


# ---- The door to the throne hall, 300 across and 410 high, its foot at 0. Iron bars lock it

GATE = arched(0, 0, 300, 400, 120)


def gate(s, dusk=0):
    """`dusk`: how much of its stones lies in the shade."""
    ring = arched(0, 0, 300, 400, 120, grow=30)
    s.p(ring, s.slant(*(mix(s.t('stone', v), NIGHT, dusk) for v in (.92, .6))), s.t('stone', .02), 4)
    with s.inside(ring):
        for a in range(12, 180, 26):
            u, v = math.cos(math.radians(a)), -math.sin(math.radians(a))
            s.p([(u * 146, -280 + v * 118), (u * 196, -280 + v * 164)], 'none', s.t('stone', .12), 3)
        for y in (-56, -122, -194, -262):
            for a in (-1, 1): s.p([(a * 148, y), (a * 186, y)], 'none', s.t('stone', .12), 3)
    s.p(GATE, s.m['dark'], s.t('stone', .02), 4)


def gate_leaf(s, part=0):
    """`part`: how far it is open."""
    with s.g(at=(-150 * .84 * part, 0), scale=(1 - .84 * part, 1)):
        s.p(GATE, s.across(s.t('wood', .7), s.t('wood', .5), s.t('wood', .32)), s.t('wood', .02), 4)
        with s.inside(GATE):
            r = random.Random(8)
            for _ in range(26):
                x, y = r.uniform(-146, 146), r.uniform(-380, -40)
                s.p(f'M{x} {y}q{r.uniform(-4, 4)} 30 0 {r.uniform(40, 90)}', 'none', s.t('wood', .18), 1.8, .6)
            for x in (-90, -30, 30, 90):
                s.p([(x, 0), (x, -410)], 'none', s.t('wood', .08), 4.4)
                s.p([(x + 4, 0), (x + 4, -410)], 'none', s.t('wood', .8), 1.4, .5)
            for y in (-318, -44):  # its hinges reach across, and end in a leaf
                s.p(f'M-152 {y - 13}H70Q84 {y - 30} 100 {y - 16}L124 {y}L100 {y + 16}Q84 {y + 30} 70 {y + 13}H-152Z',
                    steel(s), s.t('iron', .02), 3)
                for x in (-120, -60, 0, 60): s.oval(x, y, 6, None, s.t('iron', .94), s.t('iron', .05), 2)
            for x in (-120, -60, 0, 60, 120):
                for y in (-236, -154, -86): s.oval(x, y, 4.6, None, s.t('iron', .7), s.t('iron', .02), 2)
        s.oval(96, -180, 17, None, 'none', s.t('iron', .02), 11)
        s.oval(96, -180, 17, None, 'none', s.t('iron', .8), 6)


def bar(s, a, b, y):
    """Round and as thick as an arm; rust has begun where the wet runs."""
    for c, w in ((s.t('iron', .02), 30), (s.t('iron', .34), 24), (s.t('iron', .58), 16)): s.p([(a, y), (b, y)], 'none',
        c, w)
    s.p([(a, y - 7), (b, y - 7)], 'none', s.t('iron', .96), 4)
    if abs(b - a) > 60:
        for k in (.3, .62): s.p(f'M{a + (b - a) * k} {y + 2}q6 5 {(b - a) * .16} 3', 'none', '#a0603a', 4, .7)


def gate_bars(s, eaten=0):
    """`eaten`: how much of them the acid has taken."""
    for y in (-270, -190, -110):
        if not eaten: bar(s, -176, 176, y)
        for a in (-1, 1) if eaten else ():
            end = a * (150 if eaten == 1 else 130 * eaten)
            bar(s, a * 176, end, y)
            if eaten < 1:  # the end runs down in drops
                with s.g(at=(end, y), scale=(-a, 1)):
                    s.p('M-7 -12Q10 -15 12 -2Q10 8 11 20Q8 32 4 20Q4 12 0 14Q-1 26 -5 15Z',
                        s.down('#eaffb0', '#a6d24a', '#56803a'), '#24401c', 2.4)
        for x in (-176, 176):
            s.p(rounded(x - 17, y - 25, x + 17, y + 25, 5), steel(s), s.t('iron', .02), 3)
            for v in (-16, 16): s.oval(x, y + v, 3.4, None, s.t('iron', .2))
    if not eaten:
        s.p('M-50 -240H50V-172Q46 -142 0 -130Q-46 -142 -50 -172Z', steel(s), s.t('iron', .02), 4)
        s.p('M-40 -230H40V-174Q36 -150 0 -141Q-36 -150 -40 -174Z', 'none', s.t('gold', .6), 3)
        for x in (-31, 31): s.oval(x, -221, 4, None, s.t('iron', .2))
        s.oval(0, -196, 11, None, s.m['dark'])
        s.p('M-5 -194H5L8 -162H-8Z', s.m['dark'])


def hall_behind(s):
    """Behind the open door lies the throne hall, lit for somebody."""
    with s.inside(GATE):
        s.p(rect(-154, -404, 154, 4), s.down('#2a1220', '#6a2c26', '#a8552c'))
        s.p([(-154, 4), (-70, -112), (70, -112), (154, 4)], s.down('#c07a44', '#5c3024'), '#2a1218', 2)
        for k in (-.6, -.2, .2, .6): s.p([(k * 70, -112), (k * 154, 4)], 'none', '#4a2420', 2, .7)
        for y in (-92, -62, -20): s.p([(-154, y), (154, y)], 'none', '#4a2420', 2, .7)
        s.p(arched(0, -150, 84, 190, 60, True), s.down('#8a5578', '#e0805a', '#ffd890'), '#2a1218', 4)
        s.p([(0, -340), (0, -150)], 'none', '#2a1218', 3)
        for x, w, top in ((106, 26, -404), (64, 15, -330)):
            for a in (-1, 1):
                s.p(rect(a * x - w / 2, top, a * x + w / 2, -112 + (x - 64) * 1.3), s.across('#5c2c28', '#d08a54',
                    '#4a2226'), '#1c0c14', 3)
                s.p(rect(a * x - w * .8, -118 + (x - 64) * 1.3, a * x + w * .8, -106 + (x - 64) * 1.3), '#9a5c3c',
                    '#1c0c14', 2)
        s.glow(0, -170, 160, 170, '#ffd08a', .7)
        s.p([(-66, 4), (-30, -112), (30, -112), (66, 4)], s.down('#d8483a', '#7a1c28'), '#2a0a14', 2.4)
        for i in range(3): s.p(rect(-60 + i * 10, -100 - i * 13, 60 - i * 10, -87 - i * 13), s.down('#ffdca0',
            '#b0703c'), '#2a1218', 2.4)
        s.p('M-26 -126V-196L-30 -214L0 -232L30 -214L26 -196V-126Z', s.slant('#c88a3a', '#5c3018'), '#1c0c14', 3)
        s.p(rect(-16, -192, 16, -148), '#a02430', '#1c0c14', 2)
        s.p(rect(-30, -150, 30, -136), '#c43c3c', '#1c0c14', 2.4)


# ---- The cage: 260 across. The crow sits in it on the lens. It is seen a little from above

def bars_of(near, gate=False):
    """Where they begin on the tray, from the left: those behind the crow, or those before him."""
    for i in range(7):
        a = math.pi * (i + (0 if near else .5)) / (6 if near else 7)
        x, y = -124 * math.cos(a), 16 * math.sin(a) * (1 if near else -1)
        if gate or not 2 <= i <= 4: yield x, y


def cage_back(s):
    """What of it is behind the crow: half its bars, and straw."""
    s.oval(0, 134, 130, 20, s.t('gold', .12), s.t('gold', .02), 3)
    r = random.Random(4)
    for _ in range(34):
        x, y = r.uniform(-108, 108), r.uniform(124, 146)
        s.p([(x, y), (x + r.uniform(-22, 22), y + r.uniform(-6, 6))], 'none', s.t('gold', r.uniform(.4, .8)), 2.4)
    for x, y in bars_of(False, True):
        for c, w in ((s.t('gold', .02), 7), (s.t('gold', .4),
            3)): s.p(f'M0 -186Q{x} {-180 + y} {x} {-92 + y}V{130 + y}', 'none', c, w)
    for y in (-100, 20): s.p(f'M-124 {y}Q0 {y - 22} 124 {y}', 'none', s.t('gold', .1), 6)
    for y in (-100, 20): s.p(f'M-124 {y}Q0 {y - 22} 124 {y}', 'none', s.t('gold', .4), 3)


def cage(s, opened=0):
    rod(s, 'M-18 -208a18 18 0 1 0 36 0a18 18 0 1 0 -36 0', 6)
    for x, y in bars_of(True, not opened): rod(s, f'M0 -186Q{x} {-180 + y} {x} {-92 + y}V{136 + y}', 5, .74)
    rod(s, 'M-124 -100Q0 -76 124 -100', 6, .8)
    if not opened: rod(s, 'M-124 20Q0 44 124 20', 6, .8)
    s.oval(0, -190, 15, 9, s.t('gold', .9), s.t('gold', .02), 2.6)
    s.p('M-140 130Q-70 162 0 162Q70 162 140 130L128 164Q60 186 0 186Q-60 186 -128 164Z', s.across(s.t('gold', .5),
        s.t('gold', .95), s.t('gold', .66), s.t('gold', .84), s.t('gold', .3)), s.t('gold', .02), 3.4)
    for i in range(-4, 5): s.oval(i * 28, 172 - i * i * .9, 4, None, s.t('gold', .2), s.t('gold', .98), 1.2)
    if opened:  # its gate stands out towards us
        with s.g(at=(62, 4), scale=(.34 + .3 * (1 - opened), 1)):
            for x in (0, 42, 84, 126): rod(s, [(x, -90), (x, 142)], 7)
            for y in (-90, 30, 142): rod(s, [(0, y), (126, y + 8)], 6, .84)


MOON, SUN = (-212, -30), (212, -30)


def ornament_place(s, which, filled=False, lift=0):
    """A plate beside the cage, with a hollow for a moon or a sun."""
    x, y = (MOON, SUN)[which]
    thing = (items.moon_ornament, items.sun_ornament)[which]
    s.oval(x, y, 66, None, gilt(s), s.t('gold', .02), 3.4)
    for i in range(24):
        a = i * math.tau / 24
        s.oval(x + 60.5 * math.cos(a), y + 60.5 * math.sin(a), 2, None, s.t('gold', .1))
    s.oval(x, y, 55, None, s.slant('#0c0a1c', '#2c2a5a'), s.t('gold', .05), 3)
    s.p(f'M{x - 36} {y + 38}A52 52 0 0 0 {x + 38} {y + 36}', 'none', s.t('gold', .8), 2.4, .7)
    if filled: return s.lay(thing, x, y - lift, .94, high=0)
    with s.g(op=.34): s.lay(thing, x, y, .94, high=0)


def wing(s, x, way, colour):
    """Spread, its feathers like fingers. `way`: 1 is up, -1 is down."""
    tips = (-8, 92), (-14, 78), (-26, 88), (-30, 70), (-44, 76), (-44, 56), (-58, 58), (-54, 38)
    s.p(f'M{x + 16} -6Q{x + 14} {-60 * way} ' + 'L'.join(f'{x + u} {-v * way}' for u, v in tips)
        + f'Q{x - 40} {-14 * way} {x - 18} 10Z', s.slant(colour, '#161c36'), '#0a0c18', 2.2)
    for u, v in ((-16, 74), (-32, 66), (-46, 52)): s.p([(x + 2, -8 * way), (x + u, -v * way)], 'none', '#8ea6d8', 1.3,
        .4)


def crow(s, x, y, size=1.7, flies=0):
    """`flies`: which way his wings are."""
    ink, sheen = '#0a0c18', '#8ea6d8'
    with s.g(at=(x, y), scale=size):
        if flies: wing(s, 22, flies, '#1c2440')
        for u, v, c in ((-58, 32, '#10142a'), (-60, 24, '#161c34'), (-55, 15, '#1e2644')):  # his tail
            s.p([(-20, 4), (u, v - 3), (u + 1, v + 6), (-14, 22)], c, ink, 1.8)
        if not flies:
            for u in (2, 15): s.p(f'M{u} 26V40M{u - 6} 43Q{u} 37 {u + 8} 43M{u} 40V45', 'none', '#4a3c38', 3)
        s.p('M-30 10Q-20 -14 2 -20Q10 -26 14 -36Q20 -48 35 -45Q48 -42 47 -28Q48 -14 42 0Q34 24 8 30Q-14 33 -30 10Z',
            s.slant('#56689e', '#2a3458', '#10142a'), ink, 2.4)
        s.p('M20 -10l5 9l5 -7l4 9l5 -8M18 2l5 8l5 -7l4 8l5 -8', 'none', sheen, 1.3, .4)  # the ruff at his throat
        if flies: wing(s, 0, flies, '#3a4874')
        else:
            s.p('M-42 21Q-24 -14 4 -12Q20 -8 16 6Q8 22 -14 25L-18 20L-26 24L-29 19Z', s.slant('#44548a', '#161c36'),
                ink, 2)
            for d in ('M-30 14Q-16 2 4 0', 'M-26 19Q-10 10 10 7', 'M-12 -4Q0 -8 10 -5'): s.p(d, 'none', sheen, 1.5, .55)
        s.p('M43 -37Q60 -36 67 -24Q58 -27 45 -25Z', s.down('#8a8898', '#3a3848'), ink, 2)
        s.p([(45, -30), (60, -28)], 'none', ink, 1.4)
        s.p('M14 -34Q20 -46 34 -44', 'none', sheen, 2, .7)
        s.oval(36, -33, 4.8, None, '#ffd070', ink, 1)
        s.oval(37, -33, 2.4, None, ink)
        s.oval(38, -34.4, 1, None, '#ffffff')
        s.p('M30 -38Q36 -40 42 -36', 'none', ink, 2.2)


# ---- The window: 240 across; its shutter is locked. A thick candle stands beside it

PANE = arched(0, 150, 230, 300, 110)


def window_frame(s, dusk=0):
    """The wall is thick: one looks out through it. `dusk`: how much of it lies in the shade."""
    ring = arched(0, 150, 230, 300, 110, grow=30)
    s.p(ring, s.slant(*(mix(s.t('stone', v), NIGHT, dusk) for v in (.92, .6))), s.t('stone', .02), 4)
    with s.inside(ring):
        for a in range(0, 181, 20):
            u, v = math.cos(math.radians(a)), -math.sin(math.radians(a))
            s.p([(u * 100, -40 + v * 96), (u * 160, -40 + v * 156)], 'none', s.t('stone', .12), 3)
        for y in (20, 78, 130):
            for x in (-1, 1): s.p([(x * 112, y), (x * 150, y)], 'none', s.t('stone', .12), 3)
    s.p(PANE, s.across(s.t('stone', .94), s.t('stone', .7), s.t('stone', .3)), s.t('stone', .02), 4)
    with s.inside(PANE):
        out = arched(12, 138, 190, 274, 92)
        with s.inside(out): evening(s, -84, -140, 108, 140)
        s.p(out, 'none', s.t('stone', .06), 3)
        s.p([(-118, 153), (-84, 136), (108, 136), (118, 153)], s.t('stone', .96), s.t('stone', .06), 3)


def shutter(s, part=0, key=0):
    with s.g(at=(-115 * part * 1.76, 0), scale=(1 - .76 * part, 1)):
        s.p(PANE, s.across(s.t('wood', .7), s.t('wood', .48), s.t('wood', .34)), s.t('wood', .02), 4)
        with s.inside(PANE):
            for x in (-58, 0, 58):
                s.p([(x, -160), (x, 150)], 'none', s.t('wood', .06), 5)
                s.p([(x, -130 + abs(x)), (x, 150)], 'none', '#ffb868', 2.2)  # the evening behind it
                s.p(f'M{x - 32} -90q6 60 -2 120q-5 50 3 110M{x - 18} -60q-4 90 2 190', 'none', s.t('wood', .2), 1.8, .6)
            for y in (-40, 104): s.p(rect(-120, y - 12, 120, y + 12), steel(s), s.t('iron', .02), 3)
        s.p('M56 12H100V62Q78 84 56 62Z', gilt(s), s.t('gold', .02), 3)
        s.oval(78, 32, 7, None, s.m['dark'])
        s.p('M74 34H82L85 56H71Z', s.m['dark'])
        if key: s.lay(items.vintage_key, 78, 66, .8, 90 * (key - 1), high=0)


def thick_candle(s, wax=True):
    """Its foot is at 0, and it is 190 high. Something square is in the wax."""
    s.oval(0, -6, 78, 17, s.across(s.t('gold', .7), s.t('gold', .3)), s.t('gold', .02), 3.4)
    s.oval(0, -11, 70, 13, s.across(s.t('gold', .96), s.t('gold', .5)), s.t('gold', .1), 2)
    if not wax: return
    s.p('M-50 -18V-176Q-46 -166 -42 -176Q0 -160 42 -176Q47 -166 50 -176V-18Q0 -2 -50 -18Z', s.across('#fff8e0',
        '#f0dcb0', '#c09c78', '#8c6a66'), '#3a2230', 3.4)
    s.p('M-20 -134L22 -141L27 -72L-15 -64Z', s.slant('#8a5c3c', '#6a4434'), op=.7)
    s.p('M-20 -134L5 -110L22 -141M-15 -64L5 -110', 'none', '#f0d8b0', 2, .4)
    for x, y, r in ((-41, -96, 9), (-24, -150, 6), (38, -60, 9), (30, -148, 6)):  # what ran down
        s.p(f'M{x - r} -178V{y}Q{x} {y + r * 2.2} {x + r} {y}V-172Z', s.across('#fffbec', '#d8b890'), '#a88468', 1.8)
    s.oval(0, -177, 50, 11, s.across('#fffbea', '#e6cba0'), '#3a2230', 3)
    s.oval(2, -177, 32, 6, '#d8b080')
    s.p([(0, -176), (3, -204)], 'none', '#2a1a12', 6)


def fire(s, size=1, lean=0):
    s.glow(0, -236, 110 * size, 110 * size, s.m['lamp'][3], .55)
    with s.g(at=(2, -200), scale=size, turn=lean):
        s.p('M0 0Q-26 -18 -14 -46Q-8 -58 2 -82Q10 -56 18 -42Q26 -16 0 0Z', s.down('#fff6c8', '#ffc04a', '#e0701f'),
            '#7a2f10', 2.6)
        s.p('M0 -4Q-10 -16 0 -40Q10 -16 0 -4Z', '#fffbe8')


def melted(s):
    s.p('M-62 -24Q-70 -46 -34 -44Q-10 -60 16 -44Q60 -50 62 -24Z', s.down('#fffbe8', '#d8c090'), '#3a2a18', 3)


# ---- The order's shield, 330 across, and the hollow behind it

def shield(s):
    s.p('M-160 -150Q-80 -126 0 -160Q80 -126 160 -150Q176 60 0 180Q-176 60 -160 -150Z', steel(s), s.t('iron', .02), 4)
    s.p('M-132 -118Q-66 -102 0 -128Q66 -102 132 -118Q142 42 0 144Q-142 42 -132 -118Z',
        s.slant(s.t('cloth', .72), s.t('cloth', .5), s.t('cloth', .3)), s.t('iron', .04), 3)
    for y in (-36, 26, 88):
        w = 84 - max(0, y) * .3
        for c, k in ((s.t('gold', .02), 26), (s.t('gold', .8), 18)):
            s.p(f'M{-w} {y + 26}L0 {y - 26}L{w} {y + 26}', 'none', c, k)


def gap(s):
    s.p(rect(-150, -120, 150, 130), s.down(s.m['dark'], s.t('stone', .2)), s.t('stone', .02), 5)
    s.p([(-150, 130), (-128, 96), (128, 96), (150, 130)], s.t('stone', .5), s.t('stone', .02), 3)


def strongbox(s, opened=0):
    """200 across. Its lid has a hollow in the shape of a rune."""
    if opened:
        top = -22 - 96 * opened
        s.p([(-98, -18), (-84, top), (84, top), (98, -18)], s.down(s.t('wood', .7), s.t('wood', .3)), s.t('wood', .02),
            4)
        s.p([(-84, -22), (-72, top + 10), (72, top + 10), (84, -22)], s.down(s.t('cloth', .5), s.t('cloth', .2)),
            s.t('gold', .7), 3)
        s.p([(-98, -22), (98, -22), (98, 12), (-98, 12)], s.down(s.m['dark'], s.t('cloth', .24)), s.t('wood', .02), 3)
    top = 8 if opened else -26
    s.p(rect(-98, top, 98, 84), s.slant(s.t('wood', .74), s.t('wood', .5), s.t('wood', .3)), s.t('wood', .02), 4)
    for y in (top + 30, top + 62): s.p([(-96, y), (96, y)], 'none', s.t('wood', .12), 3)
    s.p([(-96, top + 3), (96, top + 3)], 'none', s.t('wood', .98), 2, .7)
    for x in (-84, 84):
        s.p(rect(x - 14, top, x + 14, 86), gilt(s), s.t('gold', .02), 3)
        for y in (top + 12, 42, 74): s.oval(x, y, 4, None, s.t('gold', .98), s.t('gold', .1), 1.6)
    if opened: return
    s.p('M-100 -26Q-96 -62 -84 -78H84Q96 -62 100 -26Z', s.down(s.t('wood', .94), s.t('wood', .62), s.t('wood', .34)),
        s.t('wood', .02), 4)
    for x in (-80, 80): s.p([(x - 15, -27), (x * .9 - 11, -77), (x * .9 + 11, -77), (x + 15, -27)], gilt(s),
        s.t('gold', .02), 3)
    s.p([(-92, -52), (92, -52)], 'none', s.t('wood', .2), 2.4, .7)
    s.oval(0, 28, 48, None, gilt(s), s.t('gold', .02), 3)
    s.oval(0, 28, 39, None, s.slant(s.t('gold', .3), s.t('gold', .66)), s.t('gold', .1), 2)
    with s.g(at=(-12, -2), scale=(1.2, 1.14)):
        s.p(SIGNS[3], 'none', s.t('gold', .98), 10)
        s.p(SIGNS[3], 'none', s.m['dark'], 7.4)


def blade(s, up=0, handle=False):
    """Stuck in the stone by its point."""
    with s.g(at=(0, -up)):
        s.p('M-18 -66H18L16 20L12 60L0 88L-12 60L-16 20Z', s.across('#ffffff', '#d4dce8', '#8a94a8', '#4e566a'),
            s.t('iron', .02), 3.4)
        s.p([(0, -60), (0, 84)], 'none', '#5c6478', 2.6)
        s.p('M0 -66H18L16 20L12 60L0 88Z', '#3a4258', op=.36)
        with s.g(at=(-6, -46), scale=(.6, .8)): s.p(SIGNS[6], 'none', '#3a4258', 3.4)
        s.p('M-17 -20l5 4l-5 5ZM16 30l-5 3l4 5Z', s.t('iron', .02))  # it has been used
        s.p(rect(-8, -94, 8, -64), s.across(s.t('iron', .8), s.t('iron', .4)), s.t('iron', .02), 3)
        if handle: s.lay(items.dagger_handle, 0, -108, 1, high=0)


def stump(s):
    """Split where the point went in."""
    rock = [(-98, 112), (-90, 82), (-62, 66), (-38, 52), (-14, 60), (0, 72), (16, 58), (42, 47), (68, 72), (92, 86),
        (98, 114), (44, 127), (-40, 128)]
    ramp = ['#1c1530', '#42364e', '#776674', '#b0948e', '#eccfae', '#fff4dc']
    s.facets(rock, 40, ramp, .5, .34, .5, light=(-.3, -.9), seed=11)
    s.p(rock, 'none', s.t('stone', .02), 3.6)
    s.p('M0 72L-8 92L4 106L-2 122M4 106L22 112M-8 92L-26 98', 'none', '#1c1530', 3)
    for ridge in (rock[2:5], rock[6:9]): s.p(line(ridge, False), 'none', ramp[5], 2.4, .8)


CUPBOARD = arched(0, 110, 200, 240, 90)


def cupboard(s):
    s.p(arched(0, 110, 200, 240, 90, grow=17), gilt(s), s.t('gold', .02), 3.4)
    s.p(arched(0, 110, 200, 240, 90, grow=8), 'none', s.t('gold', .16), 2.4)
    s.p(CUPBOARD, s.down(s.m['dark'], s.t('cloth', .36)), s.t('gold', .02), 3.4)
    with s.inside(CUPBOARD):
        s.p([(-100, -140), (-78, -120), (-78, 92), (-100, 112)], s.across(s.t('cloth', .1), s.t('cloth', .4)))
        s.p([(100, -140), (78, -120), (78, 92), (100, 112)], s.across(s.t('cloth', .3), s.t('cloth', .08)))
        s.p([(-100, 112), (-78, 92), (78, 92), (100, 112)], s.t('cloth', .56))
        s.p([(-104, 36), (-80, 22), (80, 22), (104, 36)], s.t('wood', .84), s.t('wood', .02), 2.4)
        s.p(rect(-104, 35, 104, 46), s.down(s.t('wood', .66), s.t('wood', .3)), s.t('wood', .02), 2.4)
        velvet_board(s)


def velvet_board(s):
    """It leans on the shelf, and keeps the shape of the fish that lay on it."""
    s.p([(-62, 32), (-50, -78), (50, -78), (62, 32)], gilt(s), s.t('gold', .02), 3)
    s.p([(-53, 24), (-43, -70), (43, -70), (53, 24)], s.down(s.t('paper', .9), s.t('paper', .62)), s.t('gold', .1), 2)
    with s.g(at=(0, -26), scale=-.84):
        s.p('M-42 -34Q-20 -52 6 -26Q26 -4 24 30Q46 18 50 44Q34 40 30 48Q-2 18 -22 4Q-44 -10 -42 -34Z', s.t('paper', .4))


def cupboard_door(s, up=0, hilt=False):
    """It slides up into the wall."""
    with s.inside(CUPBOARD), s.g(at=(0, -250 * up)):
        s.p(CUPBOARD, s.across(s.t('leaf', .72), s.t('leaf', .5), s.t('leaf', .26)), s.t('leaf', .02), 6)
        s.p(arched(0, 98, 172, 214, 76), 'none', s.t('leaf', .12), 9)
        s.p(arched(0, 98, 172, 214, 76), 'none', s.t('gold', .78), 4.4)
        for a in (-1, 1):  # vines of gold
            d = f'M{a * 16} 84Q{a * 66} 74 {a * 58} 30Q{a * 40} 2 {a * 60} -34Q{a * 70} -70 {a * 30} -86'
            s.p(d, 'none', s.t('gold', .74), 3.4)
            for x, y in ((60, 54), (48, 6), (62, -14), (64, -58), (40, -82)):
                s.p(f'M{a * x} {y}q{a * 12} -10 {a * 2} -20q{a * -12} 8 {a * -2} 20Z', s.t('gold', .84),
                    s.t('leaf', .04), 1.4)
        s.p('M-26 -62H26L18 58H-18Z', gilt(s), s.t('gold', .02), 3)
        for y in (-52, 48): s.oval(0, y, 3.4, None, s.t('gold', .2))
        if hilt: s.lay(items.ornate_hilt, 0, -8, 1, high=0)
        else: s.p('M-6 -40H6V38H-6Z', s.m['dark'], s.t('gold', .02), 2)

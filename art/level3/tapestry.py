"""The tapestry of the throne room, 600 across; its halves meet at 0. It tells how a ship came to a castle, and what sat
below on its gold. What is looked for is woven in the colours of what is around it, and something lies across it."""
import items
from kit import *

TORN = [(-300 + i * 30, (-11, 9)[i % 2] + (i * 7 % 5)) for i in range(21)]
FLAP = 186, 32, 286, 186
GROUND, NIGHT = '#4a4796', '#17143a'
SILVER, SHADE, RED, WINE, GREEN, MOSS = '#d9d4ee', '#aba6cc', '#c8505a', '#96384c', '#6f9a5c', '#47705c'
BLUE, DEEP, GILT, HONEY, BROWN = '#8a8ee0', '#5f64b8', '#e8b84c', '#bd8a38', '#8a5c40'
# Where each picture is woven: its place, size and turn.
UPPER = dict(sun=(-176, -72, .66, 8), hors=(66, -54, .7, 0), moon=(-190, -143, .5, -16), flowers=(226, -112, .72, 4))
LOWER = dict(butterfly=(-34, 54, .58, 24), fruit=(-24, 134, .58, 14), cat=(-210, 134, .66, 0), berd=(118, 126, .64, -4))


def woven(s, outline, colour, w=2):
    """Flat, with a dark thread around it."""
    s.p(outline, colour, NIGHT, w)


def thread(s, d, colour, w=5):
    s.p(d, 'none', NIGHT, w + 3)
    s.p(d, 'none', colour, w)


# ---- What is looked for

def flowers(s):
    for d in ('M0 52Q-4 10 -24 -10', 'M0 52Q2 0 4 -24', 'M0 52Q8 16 27 0'): thread(s, d, GREEN)
    for x, y, colour in ((-25, -14, RED), (4, -30, SILVER), (28, -4, RED)):
        woven(s, items.petals(17, 5, x, y), colour)
        s.oval(x, y, 5, None, GILT)


def horse(s):
    woven(s, 'M-44 40L-36 10Q-42 -6 -28 -12Q-6 -16 8 -14L20 -40L26 -52L32 -42Q44 -36 50 -22L44 -14L30 -20Q30 0 22 8'
        'L34 22L28 40H20L22 26L6 12Q-10 16 -20 10L-28 24L-34 40Z', SILVER)
    thread(s, 'M-34 -8Q-52 -6 -50 20', SHADE)
    s.p('M20 -42Q8 -34 6 -16', 'none', SHADE, 6)
    s.oval(34, -32, 2.4, None, NIGHT)


def sun(s):
    rays = [items.polar((29, 42)[i % 2], i * 15) for i in range(24)]
    woven(s, rays, GILT, 2.4)
    s.oval(0, 0, 21, None, GILT, HONEY, 4)
    s.oval(0, 0, 6, None, HONEY)


def moon(s): woven(s, 'M8 -44A44 44 0 1 0 44 22A37 37 0 0 1 8 -44Z', SILVER, 3)


def butterfly(s):
    for k in (-1, 1):
        woven(s, f'M0 -4Q{k * 14} -44 {k * 46} -36Q{k * 48} -6 {k * 6} 4Z', RED)
        woven(s, f'M0 2Q{k * 36} 4 {k * 32} 32Q{k * 12} 40 0 10Z', GILT)
        s.oval(k * 28, -20, 6, None, GILT)
    s.p('M0 -14V26M0 -14L-10 -32M0 -14L10 -32', 'none', NIGHT, 4)


def bird(s):
    woven(s, 'M-50 -10L-34 -20Q-26 -32 -12 -26Q0 -20 8 -6L50 6L44 18L14 18Q-6 26 -22 12Q-34 2 -34 -10Z', BLUE)
    woven(s, 'M-8 -2Q10 -14 26 -32Q34 -6 10 12Z', BLUE)
    s.p('M0 2Q14 -8 22 -18M6 6Q18 -2 24 -10', 'none', SILVER, 3.4)
    s.oval(-24, -16, 2.8, None, NIGHT)


def fruit(s):
    thread(s, 'M-2 -22Q2 -38 12 -44', BROWN, 4)
    woven(s, 'M4 -30Q24 -50 42 -32Q24 -18 4 -30Z', GREEN)
    woven(s, 'M0 -22Q34 -38 36 -2Q32 34 10 38Q0 32 -10 38Q-34 34 -36 -2Q-34 -38 0 -22Z', RED, 2.6)
    s.p('M-24 -8Q-22 -20 -12 -22', 'none', '#e89088', 5)


def cat(s):
    thread(s, 'M26 34Q52 26 42 -4', GILT, 8)
    woven(s, 'M-26 40Q-30 6 -14 -8L-26 -16L-28 -48L-14 -38H4L18 -48L16 -16L6 -8Q34 4 30 40Z', GILT)
    for x in (-15, 5): s.oval(x, -25, 3, 4, NIGHT)
    s.p('M-5 -16v4M-38 -18l14 2M28 -18l-14 2M-8 38V16M10 38V16', 'none', NIGHT, 2)


DRAWN = dict(flowers=flowers, hors=horse, sun=sun, moon=moon, butterfly=butterfly, berd=bird, fruit=fruit, cat=cat)


def picture_of(s, name):
    x, y, size, turn = (UPPER | LOWER)[name]
    with s.g(at=(x, y), turn=turn, scale=size): DRAWN[name](s)


# ---- What else is woven in: none of it can pass for what is wanted

def tower(s, c=SILVER): woven(s, 'M-22 40V-12H-30V-40H-18V-28H-6V-40H6V-28H18V-40H30V-12H22V40H8V18Q0 6 -8 18V40Z', c)


def battlement(x0, x1, y, foot):
    """A wall with its teeth."""
    d, k = [(x0, foot)], round((x1 - x0) / 9) | 1
    for i in range(k):
        a, b, top = x0 + (x1 - x0) * i / k, x0 + (x1 - x0) * (i + 1) / k, y - 9 * (i % 2 == 0)
        d += [(a, top), (b, top)]
    return d + [(x1, foot)]


def castle(s):
    for x0, x1, y, foot, colour in ((-14, 168, -92, -12, SILVER), (-42, -2, -138, -10, SHADE), (32, 76, -166, -90,
        SILVER),
            (124, 166, -148, -10, SHADE)):
        woven(s, battlement(x0, x1, y, foot), colour)
    for x, y in ((-22, -112), (54, -140), (144, -122), (144, -84), (-22, -74), (54, -110)):
        s.p(f'M{x - 4} {y + 8}V{y - 3}Q{x} {y - 9} {x + 4} {y - 3}V{y + 8}Z', NIGHT)
    for y in (-76, -58, -40):
        for x in range(4 + (y == -58) * 12, 122, 26): s.p(f'M{x} {y}h13', 'none', SHADE, 3)
    for x, y, way in ((54, -176, 1), (144, -158, 1)):
        s.p(f'M{x} {y}v-22', 'none', HONEY, 3)
        woven(s, f'M{x} {y - 22}l{26 * way} 6l{-26 * way} 7Z', RED, 1.6)


def shield(s, x, y, r=16):
    """Round, of gold, with its boss."""
    woven(s, items.circle(r, x, y), GILT)
    s.oval(x, y, r * .66, None, 'none', HONEY, 3)
    s.oval(x, y, r * .26, None, HONEY, NIGHT, 1.2)
    for a in range(0, 360, 60):
        u, v = items.polar(r * .84, a)
        s.oval(x + u, y + v, 1.6, None, HONEY)


SHIELDS = -252, -222, -192, -146, -116


def ship(s):
    thread(s, 'M-188 -76V-196', BROWN, 6)
    sail = 'M-244 -184H-130Q-112 -140 -132 -100H-242Q-222 -140 -244 -184Z'
    woven(s, sail, SILVER)
    with s.inside(sail):
        for x in (-240, -142): s.p(f'M{x} -190Q{x + 22} -140 {x} -94', 'none', RED, 17)
        for x, y, w in ((-216, -168, 30), (-176, -172, 26), (-222, -120, 26), (-182, -112, 34), (-160, -134, 20)):
            s.p(f'M{x} {y}q{w * .4:.0f} 12 {w} 8', 'none', NIGHT, 2)
            s.p(f'M{x + 2} {y + 4}q{w * .4:.0f} 11 {w - 4} 7', 'none', SHADE, 4)
    s.p(sail, 'none', NIGHT, 2)
    woven(s, 'M-286 -116Q-272 -112 -268 -82H-104Q-98 -108 -78 -112Q-88 -100 -90 -76Q-98 -38 -130 -36H-240'
        'Q-272 -42 -276 -88Q-276 -104 -286 -116Z', BROWN)
    for y in (-62, -48): s.p(f'M-262 {y}H-98', 'none', '#6a442e', 2.4)
    for x in SHIELDS: shield(s, x, -76)


def waves(s, x0, x1, rows, seed=0):
    """Each row lies before the one behind it."""
    for i, y in enumerate(rows):
        for k, x in enumerate(range(x0 - (i % 2) * 16, x1, 32)):
            colour = (BLUE, DEEP)[(i + k + seed) % 2]
            woven(s, f'M{x - 2} {y + 14}Q{x - 2} {y - 8} {x + 15} {y - 9}Q{x + 34} {y - 8} {x + 34} {y + 14}Z',
                colour, 1.6)
            s.p(f'M{x + 5} {y + 2}Q{x + 10} {y - 4} {x + 20 + k % 3 * 3} {y - 3}', 'none', SILVER, 3 + (i + k) % 3, .85)


def lance(s, x, top, colour, way=1, foot=-14):
    """With its pennon, and a knob on top."""
    thread(s, f'M{x} {foot}V{top}', GREEN if colour == SILVER else HONEY, 3)
    woven(s, f'M{x + 2 * way} {top + 6}L{x + 34 * way} {top + 12}L{x + 20 * way} {top + 18}L{x + 34 * way} {top + 26}'
        f'L{x + 2 * way} {top + 28}Z', colour, 1.6)
    s.oval(x, top, 5.5, None, GILT, NIGHT, 1.6)


LANCES = (192, -178, RED, 1), (210, -128, SILVER, -1), (250, -166, SILVER, 1), (262, -120, RED, -1), (278, -186, RED,
    -1)


def hills(s, points, colour):
    woven(s, smooth(points) + 'V220H-300Z', colour)


def upper_scene(s):
    for x, y in ((-90, -176), (100, -186), (-40, -186), (180, -196), (-276, -150), (-66, -128)):
        s.p(f'M{x - 20} {y}q4 -12 14 -8q8 -12 18 -2q12 -2 10 10Z', DEEP, BLUE, 1.6)
    for x, top, colour, way in LANCES: lance(s, x, top, colour, way)
    hills(s, [(-80, -10), (-20, -26), (80, -20), (190, -30), (300, -18)], MOSS)
    castle(s)
    for x, y in ((176, -26), (200, -20), (236, -26), (272, -20), (-56, -18)): bush(s, x, y, .8)
    ship(s)
    waves(s, -296, -60, (-40, -26, -12))


def bush(s, x, y, size=1):
    with s.g(at=(x, y), scale=size):
        woven(s, 'M-22 14Q-32 0 -18 -8Q-16 -24 0 -20Q16 -24 18 -8Q32 0 22 14Z', GREEN)
        for u, v in ((-10, -4), (4, -10), (10, 4), (-4, 6)): s.p(f'M{u - 4} {v}q4 -6 8 0', 'none', MOSS, 3)


def goblet(s, c=GILT): woven(s, 'M-24 -36H24Q24 0 5 6V26L20 36H-20L-5 26V6Q-24 0 -24 -36Z', c)
def crown(s, c=GILT): woven(s, 'M-34 26L-40 -20L-18 2L0 -32L18 2L40 -20L34 26Z', c)


def harp(s, c=GILT):
    s.p('M-14 -20V24M-2 -24V14M10 -26V4', 'none', HONEY, 3)
    thread(s, 'M-26 34V-30Q-4 -12 26 -38Q28 4 -26 34Z', c, 7)


def coins(s, spots):
    for x, y in spots:
        woven(s, f'M{x - 11} {y}a11 7 0 1 0 22 0a11 7 0 1 0 -22 0Z', GILT, 1.6)
        s.oval(x, y, 5, 3, HONEY)


def hoard(s):
    """Gold upon gold."""
    woven(s, 'M-298 200Q-296 130 -262 122Q-240 92 -206 98Q-166 92 -150 122Q-110 132 -84 200Z', HONEY)
    for thing, x, y, size, turn in ((harp, -262, 122, .74, -12), (goblet, -160, 112, .62, 14), (crown, -128, 152, .5,
        10),
            (goblet, -254, 170, .58, -70), (crown, -222, 100, .5, -12), (goblet, -190, 106, .5, -24), (crown, -166,
                146, .44, 8)):
        with s.g(at=(x, y), scale=size, turn=turn): thing(s)
    rnd = random.Random(3)
    coins(s, sorted(((rnd.uniform(-276, -100), rnd.uniform(140, 186)) for _ in range(26)), key=lambda at: at[1]))


SPINE = (-226, 62), (-196, 34), (-150, 42), (-118, 82), (-74, 108), (-30, 92), (12, 104), (26, 142), (0, 172)


def tail(s):
    """It closes the ring."""
    woven(s, 'M43 138Q42 186 -2 190Q-50 190 -74 158L-92 160L-80 128L-54 142L-62 152Q-40 170 -6 156Q8 150 10 138Z', RED)
    s.p('M-92 160L-80 128L-54 142Z', GILT, NIGHT, 2)
    s.p('M30 142Q28 174 0 178Q-40 178 -62 156', 'none', GILT, 5)


def dragon(s):
    """It lies around its gold, with one wing up."""
    woven(s, 'M-104 84Q-128 30 -84 20Q-70 40 -52 22Q-34 44 -8 22Q2 44 26 34Q20 84 -34 98Z', WINE)
    for x, y in ((-84, 22), (-52, 24), (-8, 24), (25, 36)): thread(s, f'M-78 96Q{x} 66 {x} {y}', RED, 4)
    for w, colour in ((39, NIGHT), (34, RED)): s.p(smooth(SPINE), 'none', colour, w)
    s.oval(-20, 134, 52, 40, WINE, NIGHT, 2)
    belly = [(x - 2, y + 9) for x, y in SPINE[1:-1]]
    s.p(smooth(belly), 'none', GILT, 7)
    for (x, y), (u, v) in zip(SPINE[2:], SPINE[3:]):
        a, b = (x + u) / 2, (y + v) / 2
        woven(s, [(a - 7, b - 13), (a + 2, b - 27), (a + 8, b - 12)], GILT, 1.4)
    tail(s)
    woven(s, 'M-214 34Q-236 30 -252 44L-286 50Q-292 62 -280 66L-250 70Q-232 86 -212 70Z', RED)
    woven(s, 'M-228 36L-238 14L-218 30L-212 10L-206 34Z', GILT, 1.6)
    s.p('M-284 59H-258', 'none', NIGHT, 2.4)
    s.oval(-244, 48, 4.4, None, GILT, NIGHT, 1.6)
    thread(s, 'M-288 62q-8 4 -10 0', GILT, 2)


def lower_scene(s):
    hills(s, [(-300, 70), (-200, 60), (-60, 74), (60, 58), (300, 66)], MOSS)
    woven(s, 'M44 200Q30 96 76 84H300V200Z', DEEP)
    waves(s, 62, 190, (92, 108, 124, 140, 156, 172, 188), 1)
    for x, y in ((48, 40), (84, 46), (160, 36), (-286, 96)): bush(s, x, y, .9)
    with s.g(at=(122, 44), scale=.74): tower(s, SHADE)
    hoard(s)
    dragon(s)


# ---- Its halves

def half(s, low):
    """The upper half of the tapestry, or the lower one. What has been found leaves its stitches."""
    edge = TORN + ([(300, 206), (-300, 206)] if low else [(300, -214), (-300, -214)])
    s.p(edge, s.across(GROUND, '#5a58ae', '#413e8a', '#4f4ca0'), '#100e2c', 3)
    with s.inside(edge):
        (lower_scene if low else upper_scene)(s)
        for name, (x, y, *_) in (LOWER if low else UPPER).items():
            if name == 'moon': x, y = x - 12, y + 4  # under its body
            for a in range(0, 360, 72):
                (u, v), (p, q) = items.polar(4, a), items.polar(11, a + 12)
                s.p([(x + u, y + v), (x + p, y + q)], 'none', SILVER, 2.4, .7)
        for x0, y0, x1, y1, w, colour in ((-291, -205, 291, 197, 17, NIGHT), (-291, -205, 291, 197, 13, '#3a3780'),
                (-284, -198, 284, 190, 2.4, GILT), (-297, -211, 297, 203, 3, GILT)):
            s.p(rect(x0, y0, x1, y1), 'none', colour, w)
        border(s, low)
        s.p(''.join(f'M-300 {y}H300' for y in range(-212, 208, 5)), 'none', NIGHT, 1, .2)
        fold(s)
    if low: fringe(s)


def border(s, low):
    for i in range(29):
        x = -280 + i * 20
        for y in (197,) if low else (-205,): s.p([(x - 5, y), (x, y - 4), (x + 5, y), (x, y + 4)], GILT)
    for i in range(9):
        y = (16 if low else -190) + i * 20
        for x in (-291, 291): s.p([(x - 4, y), (x, y - 5), (x + 4, y), (x, y + 5)], GILT)


def fold(s):
    """It hangs in soft folds."""
    for x in range(-270, 300, 90):
        s.p(rect(x - 45, -220, x + 45, 210), s.across((NIGHT, 0), (NIGHT, .2), ('#ffffff', .07), (NIGHT, 0)))


def rect(x0, y0, x1, y1): return [(x0, y0), (x1, y0), (x1, y1), (x0, y1)]


def leaves(s, low):
    """What lies across the edges of the pictures: never over what one knows them by."""
    if not low:
        for x in (-192, -146): shield(s, x, -76)
        bush(s, 40, -22, .7)
        bush(s, 96, -20, .62)
        lance(s, 210, -128, SILVER, -1)
        lance(s, 250, -166, SILVER, 1)
        bush(s, 236, -60, .8)
        return
    thread(s, 'M-78 96Q-52 66 -52 24', RED, 4)
    tail(s)
    for thing, x, y, size, turn in ((goblet, -182, 152, .5, 16), (crown, -226, 172, .46, -4)):
        with s.g(at=(x, y), scale=size, turn=turn): thing(s)
    coins(s, ((-246, 168), (-190, 178), (-180, 182)))
    waves(s, 78, 158, (140,), 1)


def fringe(s):
    for x in range(-294, 300, 14): s.p([(x, 206), (x, 222)], 'none', tone(GOLD, .62), 6)


def seam(s):
    """The halves are sewn together again."""
    s.p(line(TORN, False), 'none', '#100e2c', 2.4)
    for x, y in TORN[1:-1]: s.p([(x - 3, y - 12), (x + 3, y + 12)], 'none', GILT, 3.4)


def upper(s, found=False):
    """The half that is sewn on again, with its pictures until somebody finds them."""
    half(s, False)
    if found: return leaves(s, 0)
    for name in UPPER: picture_of(s, name)


def lower_pictures(s):
    for name in LOWER: picture_of(s, name)
    leaves(s, 1)


def cord(s):
    """Stretched along the wall, with a ring for each loop."""
    s.p([(-316, -236), (316, -236)], 'none', s.t('gold', .02), 17)
    s.p([(-316, -238), (316, -238)], 'none', s.t('gold', .66), 12)
    for x in (-318, 318): s.oval(x, -237, 13, None, s.slant(s.t('gold', .95), s.t('gold', .4)), s.t('gold', .02), 2.4)
    for x in range(-284, 290, 71): s.oval(x, -224, 10, 14, 'none', s.t('gold', .78), 5)


def loose_cord(s, sag=44):
    """It has nothing to hold."""
    loose = smooth([(x, -214 + (sag if i % 2 else 0)) for i, x in enumerate(range(-284, 290, 71))])
    s.p(loose, 'none', s.t('paper', .05), 11)
    s.p(loose, 'none', s.t('paper', .8), 6.4)


def remains(s, sag=44):
    """The upper half was torn off: shreds of it still hang there."""
    for x, wide, long in ((-284, 46, 70), (-213, 26, 34), (-71, 34, 44), (142, 30, 32), (213, 40, 58), (284, 30, 92)):
        way = -1 if x > 0 else 1
        d = [(x - 12 * way, -212), (x + wide * way, -212), (x + wide * .8 * way, -212 + long * .5),
            (x + wide * .5 * way, -212 + long * .44), (x + wide * .34 * way, -212 + long), (x + wide * .1 * way,
                -212 + long * .7),
            (x - 6 * way, -212 + long * .86)]
        s.p(d, s.down('#5a58ae', GROUND), '#100e2c', 2.4)
        s.p([(x - 11 * way, -203), (x + (wide - 3) * way, -203)], 'none', GILT, 3.4)
        for u, v in d[2:]: s.p([(u, v), (u + 2, v + 10)], 'none', SHADE, 1.8, .8)
    loose_cord(s, sag)


def flap(s, down=0):
    """A corner with nothing behind it, one would think."""
    x0, y0, x1, y1 = FLAP
    if not down:
        s.p(rect(x0, y0, x1, y1), s.slant('#5a58ae', '#403d88'), '#100e2c', 2.4)
        s.p(rect(x0 + 7, y0 + 7, x1 - 7, y1 - 7), 'none', s.t('gold', .62), 3)
        with s.g(at=((x0 + x1) / 2, (y0 + y1) / 2)): tower(s, GILT)
        return
    s.p(rect(x0, y0, x1, y1), s.down(s.m['dark'], s.t('stone', .26)), s.t('stone', .03), 4)
    s.p(rect(x0 + 8, y1 - 16, x1 - 8, y1), s.t('stone', .56))
    low = y1 + 76 * down - 30
    s.p([(x0, y1 - 4), (x1, y1 - 4), (x1 + 8, low), (x0 - 8, low)], s.down('#8a7a5c', '#b8a67c'), '#100e2c', 2.6)


def hidden_key(s): s.lay(items.chest_key, (FLAP[0] + FLAP[2]) / 2, 106, .98, high=0)

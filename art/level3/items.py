"""What is carried in chapter 3. Each is drawn once, as in things.py: around its middle, about 100 across.

What opens, breaks or gets something back is one function with a word for each of its looks. A piece of something lies
where it belongs in the whole: s.fit brings it to the middle, s.lay of all pieces at one place puts them together."""
import things
from kit import *
from things import IVORY, polar, ticket

SEA, CORAL, ROYAL, WINE, VIOLET = '#2f8088', '#cf5f48', '#3d4a98', '#8c2438', '#6c4a9a'
STONE, GRASS, PARCHMENT, SEPIA = '#8f9488', '#6d9c3c', '#e0cb9b', '#5d4028'


# ---- Shapes that several things share

def corners(r, sides, x=0, y=0, turn=0, hole=False):
    return line([(x + a, y + b) for a, b in (polar(r, turn + (-i if hole else i) * 360 / sides)
        for i in range(sides))])


def star(far, near, tips, x=0, y=0):
    return line([(x + a, y + b) for a, b in (polar(near if i % 2 else far, i * 180 / tips - 90)
        for i in range(2 * tips))])


def petals(r, count, x=0, y=0, turn=-90):
    """A blossom from above."""
    step = 360 / count
    at = lambda far, i: '{} {}'.format(*(n(a + b) for a, b in zip((x, y), polar(r * far, turn + i * step))))
    return 'M' + at(.5, -.5) + ''.join(f'C{at(1.22, i - .42)} {at(1.22, i + .42)} {at(.5, i + .5)}'
        for i in range(count)) + 'Z'


def order_sign(s, x, y, size, colour, w=5):
    """The sign of the order, on all that it has left."""
    with s.g(at=(x - 10 * size, y - 25 * size), scale=size): s.mark(SIGNS[3], colour, w, 1)


def anchor_sign(s, x, y, size, colour='gold', w=5):
    with s.g(at=(x, y), scale=size):
        s.mark('M0 -14V20M-10 -6H10M-18 6Q-14 20 0 21Q14 20 18 6M0 -21m-6 0a6 6 0 1 0 12 0a6 6 0 1 0 -12 0', colour, w,
            1)


def tapered(points, wide):
    """The outline of something soft that gets thinner towards its end."""
    left, right = [], []
    for i, (x, y) in enumerate(points):
        (ax, ay), (bx, by) = points[max(0, i - 1)], points[min(len(points) - 1, i + 1)]
        long, half = math.hypot(bx - ax, by - ay) or 1, wide * (1 - .86 * i / (len(points) - 1)) / 2
        u, v = (by - ay) / long * half, (ax - bx) / long * half
        left.append((x + u, y + v))
        right.append((x - u, y - v))
    return smooth(left + right[::-1], True)


def cut(s, outline, draw, *more):
    """Only what lies within. A ruler would measure the rest, too."""
    if not isinstance(s, Ruler):
        with s.inside(outline): draw(s, *more)


def mesh(s, gap=13, w=2.4):
    for i in range(-10, 11):
        s.mark(f'M{i * gap - 60} -60L{i * gap + 60} 60M{i * gap + 60} -60L{i * gap - 60} 60', '#e6cf9c', w, .95)


# ---- Of the throne room

def magnifying_glass(s):
    s.wire('M16 18L46 48', 13, '#6e2a34')
    s.wire('M12 14L21 23', 10, 'brass')
    s.solid(circle(38, -12, -12) + circle(28, -12, -12, hole=True), 'brass')
    s.disc(-12, -12, 28, '#a8d2d8', None, 1.2)
    s.patch('M-34 -14Q-32 -34 -10 -35Q-26 -26 -28 -10Z', '#ffffff', .8)


def ring_wrench(s):
    s.solid('M-22 -8H30V8H-22Z', 'silver')
    s.mark('M-8 0H16', INK, 4, .4)
    for x, r in ((-42, 25), (44, 19)): s.solid(circle(r, x) + corners(r * .58, 6, x, 0, 0, True), 'silver')


def broken_sword(s):
    """What is left of a broad blade."""
    s.solid('M-46 -15L-36 -4L-50 2L-38 6L-42 15H14V-15Z', 'silver')
    s.mark('M-30 0H12', INK, 5, .35)
    s.mark('M-40 -11H12', '#ffffff', 2.4, .8)
    s.solid('M12 -32q10 -5 13 4v56q-3 9 -13 4Z', 'gold')
    s.solid('M24 -7h32v14h-32Z', WINE)
    s.mark('M31 -7v14M40 -7v14M49 -7v14', 'gold', 2.8, .9)
    s.disc(62, 0, 11, 'gold')


def monster_horn(s):
    s.solid('M-40 6Q-6 8 12 -14Q26 -32 22 -58Q56 -28 42 10Q26 46 -40 48Z', '#d6c096')
    s.mark('M-20 8Q-8 26 -14 47M2 0Q18 18 14 38M18 -18Q34 -4 38 14', '#7a5c38', 3.4, .8)
    s.patch('M22 -58Q44 -38 45 -12Q36 -24 24 -34Q25 -46 22 -58Z', '#4a2e3c', .85)
    s.solid('M-54 2Q-44 -2 -36 2V50Q-46 55 -54 50Q-60 26 -54 2Z', 'gold')


def round_foot(s, w=27, colour='gold'):
    s.solid(f'M{-w} 40v9q{w} 13 {2 * w} 0v-9Z', colour)
    s.disc(0, 40, w, colour, 8)


def knight_figurine(s):
    round_foot(s)
    for x in (-14, 3): s.solid(f'M{x} 8h11v31h-13q0 -5 3 -7Z', 'pewter')
    s.wire('M27 -52V22', 5, 'silver')
    s.wire('M18 2H36', 5, 'gold')
    s.solid('M-20 -24Q0 -32 20 -24L29 0L20 4L14 -8L16 14Q0 20 -16 14Z', 'pewter')
    s.solid('M-38 -18H-10V2Q-12 18 -24 24Q-36 18 -38 2Z', WINE)
    s.mark('M-36 2L-24 -10L-12 2M-30 12L-24 6L-18 12', 'gold', 3.8, 1)
    s.solid('M-2 -54Q0 -76 26 -70Q14 -62 12 -48Z', '#c23a3e')
    s.solid('M-14 -28V-42Q-14 -58 0 -58Q14 -58 14 -42V-28Q0 -21 -14 -28Z', 'pewter')
    s.mark('M-11 -41H9M-1 -41V-27', INK, 4, 1)


def dragon_figurine(s):
    """It guards the throne with the knight."""
    round_foot(s, 32)
    s.solid('M8 -16Q30 -28 38 -64Q46 -50 62 -52Q54 -36 64 -24Q48 -22 46 -6Q28 -12 12 4Z', '#8a4a2c')
    s.mark('M38 -60L14 -8M60 -50L14 -6M62 -24L16 -2', INK, 2.4, .7)
    s.solid('M-16 40Q-26 16 -18 -2Q-10 -20 -20 -34L2 -50Q20 -34 16 -14Q40 0 30 40Z', '#b8703c')
    s.mark('M-14 -22Q-2 -24 2 -30M-16 -8Q-2 -8 4 -16M-20 6Q-4 8 2 0M-20 20Q-4 22 2 14', '#f0c088', 3, .9)
    s.solid('M12 40Q2 20 16 10Q34 8 34 40Z', '#b8703c')
    s.solid('M8 -42L22 -62L0 -58L-6 -70L-16 -56Q-34 -56 -50 -40Q-50 -32 -42 -30L-22 -32Q-6 -28 8 -42Z', '#b8703c')
    s.dot(-16, -47, 3.6, '#ffe39a')
    s.mark('M-46 -36L-26 -38', INK, 2.4, .8)
    s.wire('M26 36Q50 44 30 52Q0 60 -26 50Q-40 42 -34 32', 7, '#b8703c')
    s.solid('M-34 38L-44 26L-34 14L-26 28Z', '#8a4a2c', 1.4)


def tapestry(s):
    """The upper half. The lower one still hangs there."""
    for x in range(-45, 46, 18): s.wire(f'M{x - 4} -32V-44H{x + 4}V-32', 3.6, 'gold', 1.2)
    s.solid('M-56 -36H56V22L46 30L37 19L26 34L14 22L3 35L-9 21L-20 33L-32 20L-43 31L-56 20Z', '#5350a2')
    s.mark('M-48 14V-28H48V14', 'gold', 3.4, 1)
    s.patch('M-37 -24Q-26 -21 -14 -24V-3Q-26 0 -37 -3Z', '#e8e4f6')  # a ship comes to a castle
    for x in (-37, -18): s.patch(f'M{x} -24h4v21h-4Z', '#c8505a')
    s.patch('M-26 -19A6 6 0 1 0 -20 -9A6 6 0 0 1 -26 -19Z', '#5350a2')
    s.patch('M-44 -2Q-26 6 -8 -2Q-10 11 -18 11H-34Q-42 11 -44 -2Z', '#e8b84c')
    s.patch('M4 11V-20H8V-16H11V-20H15V-8H21V-25H25V-21H28V-25H32V-8H36V-17H44V11Z', '#d9d4ee')
    s.patch('M22 11V2Q26 -4 30 2V11Z', '#5350a2')
    s.patch('M27 -25V-34L37 -30L29 -27V-25Z', '#c8505a')


def order_ring(s):
    s.wire(circle(25, 0, 20), 10, 'silver')
    s.solid('M-30 -38L-16 -52H16L30 -38V-12L16 2H-16L-30 -12Z', 'silver')
    s.solid('M-22 -35L-12 -45H12L22 -35V-15L12 -5H-12L-22 -15Z', '#a22a40', 1.2)
    order_sign(s, 0, -25, .62, '#ffe39a', 7)


def chest_key(s):
    """A king's: its bow is a crown."""
    s.wire('M0 -14V52', 9, 'gold')
    s.solid('M2 22H28V32H18V39H28V50H2Z', 'gold')
    s.solid('M-28 -18L-34 -52L-16 -36L0 -62L16 -36L34 -52L28 -18Q0 -8 -28 -18Z', 'gold')
    s.mark('M-25 -23Q0 -15 25 -23', '#6b4218', 2.4, .9)
    s.disc(0, -33, 7, '#c22a44', None, 1.3)


def rope_ladder(s):
    for y in (-42, -18, 6, 30): s.wire(f'M-32 {y}Q0 {y + 3} 32 {y}', 9, '#a0683c')
    for x in (-23, 23): s.wire(f'M{x} -60Q{x + 5} -50 {x} -42T{x} -18T{x} 6T{x} 30T{x + 4} 54', 5.6, '#d3b47c')


def blossom(s, x, y, r, colour):
    s.solid(petals(r, 5, x, y), colour, 1.3)
    s.dot(x, y, r * .3, '#ffe39a')


def stavesacre(s):
    """A bag of it, and what grows from it."""
    for d in ('M0 0Q-4 -24 -24 -36', 'M2 0Q4 -26 2 -50', 'M4 0Q8 -20 28 -34'): s.wire(d, 4, '#4e7a3c', 1.2)
    for x, y, r in ((-26, -36, 15), (3, -52, 15), (30, -33, 15)): blossom(s, x, y, r, '#6a6ad8')
    with s.g(at=(0, 20), scale=1.02): things.pouch(s, '#cdb487')


def half_crown(s):
    s.solid('M-32 44L-22 30L-34 18L-22 4L-30 -8L-18 -24L-14 -52L4 -6L22 -42L28 -2L52 -28L42 44Z', 'gold')
    s.mark('M-24 20L45 20', '#6b4218', 3, .9)
    for x, y in ((22, -44), (53, -30)): s.disc(x, y, 7, IVORY, None, 1.3)
    s.disc(14, 32, 7, VIOLET, 6, 1.2)
    s.disc(35, 32, 5, '#c22a44', None, 1.2)


def nut(s):
    s.solid(corners(46, 6, 0, 6, 30) + circle(20, 0, 6, hole=True), 'iron')
    s.solid(corners(46, 6, 0, -2, 30) + circle(21, 0, -2, hole=True), 'brass')
    s.mark(circle(32, 0, -2), '#fff0b8', 2, .7)


def bucket(s, full=False):
    """`full`: of water with stavesacre."""
    if not full: s.wire('M-36 -18Q-42 -62 0 -62Q42 -62 36 -18', 5, 'iron')
    s.solid('M-40 -22H40L30 42Q0 54 -30 42Z', '#9a6238')
    s.mark('M-21 -12L-16 47M0 -10V49M21 -12L16 47', INK, 2, .6)
    for y, w in ((-8, 38), (24, 33)):
        s.solid(f'M{-w} {y}Q0 {y + 13} {w} {y}V{y + 9}Q0 {y + 22} {-w} {y + 9}Z', 'iron', 1.3)
    s.disc(0, -22, 40, '#58bcd0' if full else '#2a1a14', 13)
    if not full: return
    s.mark('M-28 -24Q-10 -32 12 -30', '#ffffff', 3, .8)
    s.solid('M24 -14Q40 -12 36 4Q34 20 28 14Q28 0 20 -10Z', '#58bcd0', 1.3)
    for x, y, r in ((-16, -30, 14), (14, -24, 13)): blossom(s, x, y, r, '#6a6ad8')
    s.solid('M-30 -24Q-54 -32 -56 -50Q-34 -48 -26 -28Z', GRASS, 1.3)


def snail_grass(s):
    """Juicy, and a snail's favourite."""
    for d, colour in (('M-8 40Q-20 0 -52 -14Q-30 -26 -6 8Z', '#4d7c30'), ('M8 40Q18 2 52 -10Q32 -26 6 6Z', '#4d7c30'),
            ('M-8 42Q-28 -20 -30 -56Q-2 -30 4 20Z', GRASS), ('M8 42Q28 -14 32 -48Q4 -26 -4 20Z', '#86b44a'),
            ('M-8 44Q-6 -20 2 -66Q14 -20 8 44Z', '#9cc85a')): s.solid(d, colour)
    s.mark('M0 32Q0 -10 2 -44', '#e4f4b0', 2.4, .8)
    s.wire('M-12 36Q0 42 12 36', 6, '#c9a468')
    s.dot(-27, -30, 4.5, '#e8fbff')


def crown_gem(s):
    s.solid('M-42 -14L-22 -38H22L42 -14L0 46Z', '#cf2f4c')
    s.patch('M-22 -38L-14 -14H-42Z', '#ffffff', .45)
    s.patch('M-14 -14H14L0 46Z', '#ffffff', .2)
    s.mark('M-42 -14H42M-22 -38L-14 -14L0 -38L14 -14L22 -38M-14 -14L0 46L14 -14', '#ffe0e0', 2, .8)


def tower_emblem(s):
    for a in range(45, 360, 90): s.disc(*polar(43, a), 9, 'gold')
    s.disc(0, 0, 42, 'gold')
    s.disc(0, 0, 33, ROYAL, None, 1.4)
    s.solid('M-20 24V-2H-25V-22H-15V-14H-5V-22H5V-14H15V-22H25V-2H20V24Z', 'silver', 1.4)
    s.patch('M-7 24V10Q0 0 7 10V24Z', INK)


def large_spoon(s, on=None):
    """`on`: what sticks to it, dirt or glue."""
    s.solid('M-16 -5Q14 -6 46 -9Q66 0 46 9Q14 6 -16 5Z', 'silver')
    s.disc(-36, 0, 30, 'silver', 22)
    s.dot(-36, 1, 23, '#454b56', .5, 15)
    s.mark('M-56 -6Q-48 -15 -34 -15', '#ffffff', 4, .95)
    if on == 'dirt':
        s.solid('M-64 -6Q-58 -24 -38 -20Q-20 -26 -12 -10Q4 -10 0 2Q-6 4 -8 12Q-18 14 -22 28Q-30 30 -32 20Q-46 22 -50 '
            '12Q-64 10 -64 -6Z', '#5b4022')
        s.mark('M-50 -6q8 -6 14 0M-32 6q8 -6 14 -2', '#a2804e', 3.4, .9)
        for x, y, r in ((14, -2, 5), (28, 4, 4), (42, -1, 4.5)): s.dot(x, y, r, '#5b4022')
    if on == 'glue':  # it lies low in the bowl and draws threads
        for x, y, long, r in ((-53, 14, 30, 6), (-39, 18, 54, 8), (-22, 16, 38, 5.5)):
            s.solid(f'M{x - 7} {y - 10}Q{x - 2} {y} {x - 1.6} {y + long - 12}Q{x - r} {y + long - 4} {x - r} {y + long}'
                f'A{r} {r} 0 0 0 {x + r} {y + long}Q{x + r} {y + long - 4} {x + 1.6} {y + long - 12}Q{x + 2} {y} {x + 7} '
                f'{y - 10}Z', '#d8cf7a', 1.3)
        s.solid('M-62 2Q-52 -6 -36 -4Q-18 -7 -10 2Q-14 18 -36 21Q-58 18 -62 2Z', '#d8cf7a', 1.3)
        s.mark('M-52 3Q-42 -1 -30 1M-40 9l8 1', '#fffde0', 3.4, .95)


def spear(s):
    s.wire('M-74 0H24', 10, '#a67248')
    for x in (4, 11, 18): s.wire(f'M{x} 4l-7 22', 4, '#c23a3e', 1.2)
    s.solid('M2 -7h22v14h-22Z', '#c23a3e')
    s.solid('M22 -7L38 -24L88 0L38 24L22 7Z', 'silver')
    s.mark('M28 0H80', INK, 2.4, .5)


def whole_toad(s):
    for k in (-1, 1):
        s.solid(f'M{k * 20} 20Q{k * 62} -8 {k * 56} 34Q{k * 62} 44 {k * 46} 44H{k * 24}Z', STONE)
    s.solid('M-40 26Q-48 -10 -30 -22Q-32 -44 -18 -44Q-8 -44 -6 -32H6Q8 -44 18 -44Q32 -44 30 -22Q48 -10 40 26Q20 42 0 42'
        'Q-20 42 -40 26Z', STONE)
    for k in (-1, 1):
        s.solid(f'M{k * 8} 14Q{k * 26} 10 {k * 22} 34L{k * 30} 44H{k * 6}L{k * 10} 34Z', '#a2a79a')
        s.dot(k * 18, -33, 5.5, INK)
        s.dot(k * 18 - 2, -35, 1.8, '#ffffff', .9)
    s.mark('M-28 -12Q0 6 28 -12', INK, 4, .9)
    for x, y, r in ((-30, 8, 4), (30, 6, 4), (0, -22, 3), (-46, 22, 4), (46, 20, 3.5)): s.dot(x, y, r, '#5f7a44', .9)


BREAK = 'M1 -29L-4 -22L6 -10L-10 6L-40 2M-10 6L8 30L12 40'
TOAD_PIECES = (([(-80, -70), (1, -70), (1, -30), (-4, -22), (6, -10), (-10, 6), (-50, -1), (-80, -1)], (-7, -7), -8),
    ([(1, -70), (80, -70), (80, 70), (14, 70), (14, 44), (8, 30), (-10, 6), (6, -10), (-4, -22), (1, -30)], (8, -1), 7),
    ([(-80, -1), (-50, -1), (-10, 6), (8, 30), (14, 44), (14, 70), (-80, 70)], (-6, 7), -4))


def toad(s, broken=False):
    """Of stone, from the monument."""
    if not broken: return whole_toad(s)
    for edge, at, turn in TOAD_PIECES:
        with s.g(at=at, turn=turn), s.inside(edge):
            whole_toad(s)
            s.mark(BREAK, '#d9dccf', 8, 1)
            s.mark(BREAK, INK, 4.4, 1)


# ---- Of the lake and the sanctuary

def freezing_sphere(s):
    for a, r in ((-170, 50), (-118, 46), (-62, 52), (-8, 46), (34, 54), (88, 50), (140, 54)):
        s.solid([polar(28, a - 22), polar(r, a), polar(28, a + 20)], '#d4eef8')
    s.disc(0, 0, 34, '#5aa9dc')
    for a in range(0, 180, 60):
        with s.g(turn=a): s.mark('M-24 0H24M-17 -7L-10 0L-17 7M17 -7L10 0L17 7', '#f4fcff', 4, 1)
    s.mark('M-26 -12Q-22 -24 -8 -28', '#ffffff', 3, .7)


def glowing_gem(s):
    s.patch(circle(58), s.round((0, '#fff0a0', .95), (.5, '#ffd860', .5), (1, '#ffd860', 0)))
    for a in range(0, 360, 45):
        (x, y), (u, v) = polar(43, a + 22), polar(54, a + 22)
        s.mark(f'M{x:.1f} {y:.1f}L{u:.1f} {v:.1f}', '#fff4b8', 4.4, 1)
    s.solid('M-14 -36H14L28 -18V18L14 36H-14L-28 18V-18Z', '#f0b62e')
    s.patch('M-9 -24H9L18 -12V12L9 24H-9L-18 12V-12Z', '#fffbd8', .85)
    s.mark('M-14 -36L-9 -24M14 -36L9 -24M28 -18L18 -12M28 18L18 12M14 36L9 24M-14 36L-9 24M-28 18L-18 12M-28 -18L-18 '
        '-12', '#fff4b8', 2, .8)


def steel_file(s):
    s.solid('M-64 -5L-54 -12H20V12H-54L-64 5Z', 'silver')
    for x in range(-50, 16, 9): s.mark(f'M{x} 11L{x + 12} -11M{x + 12} 11L{x} -11', INK, 2, .7)
    s.solid('M24 -9Q38 -17 50 -14Q66 -12 66 0Q66 12 50 14Q38 17 24 9Z', '#c0622e')
    s.solid('M17 -10h9v20h-9Z', 'brass')


def chain_with_hook(s):
    for i, (x, y, turn) in enumerate(((-46, 26, 80), (-44, 4, 100), (-34, -16, 128), (-15, -29, 160), (7, -30, 10),
            (22, -16, 60))):
        with s.g(at=(x, y), turn=turn):
            if i % 2: s.wire('M-11 0H11', 8, 'iron')
            else: s.wire('M-7 -8H7a8 8 0 0 1 0 16H-7a8 8 0 0 1 0 -16Z', 5.4, 'pewter')
    s.wire('M27 0V12Q52 24 44 44Q34 60 14 52Q2 44 6 30', 10, 'pewter')
    s.solid('M-2 36L4 16L16 32Z', 'pewter')
    s.solid(circle(10, 27, -1) + circle(4, 27, -1, hole=True), 'pewter')


def helmet_feather(s):
    s.solid('M-38 42Q-42 -6 -18 -36Q8 -66 40 -52Q58 -40 48 -24Q40 -34 34 -28Q46 -16 34 -2Q26 -12 20 -6Q30 6 16 18'
        'Q6 8 2 14Q8 26 -8 32Q-18 26 -24 46Z', '#c42f45')
    s.mark('M-30 40Q-28 -8 30 -42M-20 4Q-6 6 6 4M-8 -16Q8 -12 22 -16M-28 18Q-20 24 -12 24', '#ffc8b8', 3, .9)
    s.solid('M-42 34L-20 38L-26 62H-38Z', 'gold')


def sphere_key(s):
    """Its bit is a star, its bow a small sphere."""
    s.wire('M0 -10V40', 9, 'silver')
    s.solid('M-11 2H11V10H-11Z', 'silver', 1.4)
    s.solid(star(26, 11, 4, 0, 42), 'silver')
    s.solid(circle(27, 0, -32) + circle(18, 0, -32, hole=True), 'silver')
    s.disc(0, -32, 16, '#7c5fe0', None, 1.4)
    s.dot(-5, -38, 5, '#ffffff', .85)


def crystal_shard(s):
    s.solid('M-36 18L-16 -52L14 -60L34 -14L20 30L10 16L2 40L-10 24L-20 44Z', '#8d74ea')
    s.patch('M-16 -52L14 -60L2 -10L-20 10L-36 18Z', '#ffffff', .42)
    s.mark('M14 -60L2 -10L20 30M2 -10L-10 24M2 -10L34 -14', '#f0eaff', 2.4, .9)


def force_sphere(s):
    """It holds up the shield of the sanctuary."""
    s.patch(circle(60, 0, -6), s.round((0, '#8af4e0', 1), (.6, '#58d6c4', .6), (1, '#58d6c4', 0)))
    for x in (-22, 0, 22): s.solid(f'M{x * 1.1 - 6} 46L{x * 1.5 - 5} 16L{x * 1.5 + 5} 16L{x * 1.1 + 6} 46Z', 'gold')
    s.disc(0, -6, 36, '#2fa898')
    s.dot(0, -6, 24, '#eafff8', .5)
    cut(s, circle(34, 0, -6), honeycomb)
    s.solid('M-20 30Q0 40 20 30L26 44Q0 56 -26 44Z', 'gold')


def honeycomb(s):
    for x, y in ((0, -6), (0, -32), (0, 20), (-22, -19), (22, -19), (-22, 7), (22, 7)):
        s.mark(corners(15, 6, x, y), '#f4fffb', 2.8, .95)


def old_saw(s):
    teeth = ''.join(f'L{x - 5} {17 + (x + 60) * .1:.0f}L{x - 10} {6 + (x + 60) * .1:.0f}' for x in range(24, -50, -10)
        if x not in (-6, -16))
    s.solid(f'M-62 -14L30 -24V14{teeth}L-62 4Z', '#a3826c')
    for x, y, r in ((-36, -6, 8), (-8, -12, 6), (12, 0, 7)): s.dot(x, y, r, '#7c3e22', .8, r * .6)
    s.solid('M24 -30H50Q70 -22 66 -4L62 24Q50 36 26 28ZM38 -12Q36 6 40 14Q50 14 52 2Q54 -12 38 -12Z', '#8a5a34')


def metal_flower(s):
    """A stem grew into it."""
    s.wire('M0 10Q4 36 0 58', 8, '#5b8a3c')
    metal_petals(s)


def metal_petals(s):
    for a in range(30, 360, 60):
        with s.g(turn=a): s.solid('M0 0Q-20 -22 0 -48Q20 -22 0 0Z', '#8ea2c4')
    for a in range(0, 360, 60):
        with s.g(turn=a):
            s.solid('M0 0Q-16 -18 0 -38Q16 -18 0 0Z', 'silver')
            s.mark('M0 -8V-28', '#5a6680', 2, .8)
    s.disc(0, 0, 10, 'gold')


def battle_axe(s):
    s.wire('M0 -52V62', 9, '#7b4a30')
    for y in (30, 39, 48): s.wire(f'M-6 {y + 2}L6 {y - 2}', 4, WINE, 1)
    for k in (-1, 1):
        s.solid(f'M{k * 3} -38Q{k * 24} -32 {k * 38} -58Q{k * 62} -20 {k * 38} 18Q{k * 24} -8 {k * 3} -4Z', 'silver')
        s.mark(f'M{k * 40} -50Q{k * 56} -20 {k * 40} 10', '#ffffff', 3, .9)
    s.solid('M-9 -44H9V2H-9Z', 'gold')
    s.solid('M-6 -52L0 -68L6 -52Z', 'silver')


# ---- In pieces

HEART = [(50 * math.sin(a) ** 3, -3.1 * (13 * math.cos(a) - 5 * math.cos(2 * a) - 2 * math.cos(3 * a)
    - math.cos(4 * a))) for a in (i * math.tau / 72 for i in range(72))]
HEART_CUTS = -90, -14, 44, 106, 188  # where five pieces meet, in degrees


def heart_piece(s, which):
    """Of iron, cast in five pieces: 1 to 5."""
    a, b = HEART_CUTS[which - 1], HEART_CUTS[which % 5]
    b += 360 if b < a else 0
    piece = clip(HEART, [(0, 0), *(polar(160, a + (b - a) * t) for t in (0, .5, 1))])
    s.solid(piece, '#858c9c', 2.2)
    cut(s, piece, heart_inlay)


def heart_inlay(s):
    inner = line([(x * .74, y * .74 - 1) for x, y in HEART])
    s.mark(inner, INK, 7, .9)
    s.mark(inner, '#e08a4c', 4, 1)


def iron_heart(s):
    for which in range(1, 6): heart_piece(s, which)


TENTACLE = [(4, 8), (12, 25), (28, 36), (46, 31), (52, 15), (43, 4), (32, 8), (33, 18), (40, 19)]


def tentacle(s, which):
    """Four make the kraken in a lock: 1 to 4."""
    points = TENTACLE
    for _ in range(which): points = [(-y, x) for x, y in points]
    s.solid(tapered(points, 25), ('#2f9088', '#3a7f9c', '#4c9a70', '#6a78b0')[which - 1], 2)
    for i in range(1, 6): s.dot(*points[i], 5 - i * .5, '#f0d9a0')


def kraken(s):
    for which in range(1, 5): tentacle(s, which)


def phone_sign(s, half=0):
    """It broke in two: 1 is its left half, 2 the right one."""
    cut = ('', '2 22L-10 6L8 -10L-4 -26', '2 22L-10 6L8 -10L-4 -26')[half]
    s.solid((circle(46), f'M4 -46A46 46 0 0 0 -8 45L{cut}Z', f'M4 -46A46 46 0 0 1 -8 45L{cut}Z')[half], 'brass', 2)
    field = (circle(37), f'M2 -37A37 37 0 0 0 -7 36L{cut}Z', f'M2 -37A37 37 0 0 1 -7 36L{cut}Z')[half]
    s.patch(field, '#24508a')
    with s.inside(field), s.g(turn=-38):
        s.patch('M-30 -4Q-30 -20 0 -20Q30 -20 30 -4V10H12V-4Q0 -8 -12 -4V10H-30Z', '#f4ead0')


# ---- Of the liner

def flashlight(s):
    s.patch('M-38 -22L-76 -40V40L-38 22Z', s.across(('#fff0a0', 0), ('#fff0a0', .95)))
    s.solid('M-18 -12H52Q60 0 52 12H-18Z', '#b8402e')
    s.solid('M-44 -24L-18 -14V14L-44 24Z', 'silver')
    s.disc(-44, 0, 7, '#fff6c0', 24)
    s.solid('M-18 -14h7v28h-7Z', 'brass', 1.3)
    s.disc(12, -6, 6, INK, 4, 1)
    s.mark('M28 -8V10M36 -8V10M44 -8V10', INK, 2.4, .6)


def helm_symbol(s):
    for i in range(8):
        (x, y), (u, v) = polar(52, i * 45), polar(8, i * 45)
        if i == 0: s.disc(0, 0, 36, '#1f5f92')
        s.wire(f'M{x:.1f} {y:.1f}L{u:.1f} {v:.1f}', 8, 'gold')
    s.wire(circle(31), 9, 'gold')
    s.disc(0, 0, 12, 'gold')


def buoy_ring(s):
    """Without air."""
    s.solid('M-58 10Q-60 -18 -34 -20Q-18 -34 6 -24Q34 -36 48 -16Q66 -2 54 18Q46 36 20 30Q-4 42 -24 32Q-52 34 -58 10Z'
        'M-26 4Q-12 16 6 10Q20 14 28 2Q16 -8 4 -2Q-12 -10 -26 4Z', '#e0702e')
    for d in ('M-34 -20Q-26 -26 -18 -27L-14 -3L-24 2Z', 'M40 -24L48 -16L53 -11L27 0L18 -4Z',
            'M-24 32Q-14 36 -6 35L-6 13L-16 10Z', 'M20 30Q32 33 40 30L22 9L12 11Z'): s.patch(d, '#f6ead4')
    s.mark('M-50 -2Q-42 6 -46 18M36 20Q44 12 44 2M-2 -24Q4 -16 2 -8', INK, 2.8, .5)
    s.solid('M-60 -6l-9 -6l5 -8l11 6Z', '#3a3036', 1.3)


def awl(s):
    s.solid('M4 -5L-64 0L4 5Z', 'silver')
    s.solid('M10 -10Q24 -24 44 -20Q62 -16 62 0Q62 16 44 20Q24 24 10 10Z', '#a8582e')
    s.mark('M28 -17Q24 0 28 17M50 -17Q56 0 50 17', '#f0b880', 2.4, .7)
    s.solid('M0 -9h12v18h-12Z', 'brass')


def foot_pump(s):
    s.wire('M38 28Q66 30 60 2Q54 -26 30 -44', 7, '#3c3a44')
    s.solid('M36 -40L20 -56L14 -48L28 -34Z', 'brass')
    s.solid('M-44 32L-40 -12L42 24V32Z', '#4b4450')
    for x, y in ((-44, 22), (-43, 11), (-42, 0)): s.mark(f'M{x} {y}L38 29', '#a89cac', 2.6, .9)
    s.solid('M-52 30H48V42H-52Z', '#b8352e')
    s.solid('M-50 -30L46 16L42 27L-54 -18Z', '#d0443a')
    for x in (-40, -28, -16): s.mark(f'M{x} {x * .48 + 2:.0f}l5 -9', INK, 3, .8)


def lift_lever(s):
    """Its fork grips the axle."""
    s.solid('M-34 30L-22 22L-14 34Q-8 42 0 38L6 50Q-12 60 -26 48Z', 'brass')
    s.wire('M-10 38L20 -26', 10, 'silver')
    s.solid('M4 -10L18 -4L24 -16L10 -22Z', 'brass')
    s.disc(27, -41, 18, '#23202a')
    s.dot(21, -48, 5, '#ffffff', .85)


def clock_button(s):
    """Flat, with a dial on it, above its spring: a player who has moved strikes it."""
    s.solid('M-6 16H6V50H-6Z', 'pewter')
    for y in (24, 33, 42): s.wire(f'M-13 {y + 3}L13 {y - 3}', 5, 'silver', 1.2)
    s.solid('M-22 8H22V20Q0 28 -22 20Z', 'brass')
    s.solid('M-44 -20V2Q-40 18 0 18Q40 18 44 2V-20Z', '#c8372f')
    s.disc(0, -20, 44, '#e0584a', 18)
    s.disc(0, -20, 31, '#f6ead0', 12, 1.3)
    s.mark('M0 -20V-28M0 -20L15 -17', INK, 3.6, 1)


def yarn(s): things.twine(s, '#c8503c', 36)


def dial_hand(s):
    """From a dial of the elevator."""
    s.wire('M-40 0H16', 6, 'gold')
    s.solid('M-66 0A20 20 0 0 1 -34 -16A17 17 0 0 0 -34 16A20 20 0 0 1 -66 0Z', 'gold')
    s.solid(circle(15) + circle(7, hole=True), 'gold')
    s.solid('M14 -26L66 0L14 26Q26 0 14 -26Z', 'gold')


def liftman_badge(s):
    """Up and down."""
    s.solid('M-30 -44Q-14 -40 0 -54Q14 -40 30 -44L36 10Q28 42 0 54Q-28 42 -36 10Z', 'brass')
    s.solid('M-23 -34Q0 -32 23 -34L27 8Q20 32 0 42Q-20 32 -27 8Z', '#2a6a4c', 1.4)
    s.patch('M0 -28L17 -4H-17ZM0 30L17 6H-17Z', '#ffe39a')


NET = 'M-12 -40Q-18 4 -54 32Q-26 48 0 42Q26 48 54 32Q18 4 12 -40Z'


def net(s):
    """Free of all that was caught in it."""
    s.solid(NET, '#6e5a3c')
    cut(s, NET, mesh)
    s.wire('M-54 32Q-26 48 0 42Q26 48 54 32', 5, '#d3b47c')
    for x, y in ((-52, 33), (-27, 43), (0, 43), (27, 43), (52, 33)): s.disc(x, y, 8, '#d0563c', None, 1.3)
    s.wire('M-13 -38Q0 -32 13 -38M0 -40Q-16 -64 6 -62Q18 -56 2 -40', 5.4, '#d3b47c')


CATCH = 'M-50 8Q-54 -24 -24 -30Q2 -46 28 -28Q56 -18 50 12Q46 40 14 40Q-12 48 -32 36Q-50 30 -50 8Z'


def full_net(s):
    """Tangled, with much in it."""
    with s.g(at=(34, -30), turn=-34, scale=.82): things.fish(s, '#9fc4cc')
    with s.g(at=(-30, -28), turn=-32, scale=.72): things.bottle(s, '#3f8a5c', False)
    s.solid(CATCH, '#463e30')
    anchor_sign(s, -20, 4, 1.2, '#dfe4ea', 9)
    with s.g(at=(23, 6), scale=.74): things.starfish(s, '#f0863a')
    cut(s, CATCH, mesh, 19, 2)
    s.wire('M-48 18Q-70 30 -56 46M38 34Q52 52 66 40', 4.6, '#d3b47c')


def acid(s, corked=True):
    s.solid('M-11 -50H11V-20L42 34Q46 50 30 50H-30Q-46 50 -42 34L-11 -20Z', '#c0dcd4')
    s.patch('M-22 4Q-8 -4 4 3T23 4L39 34Q42 46 29 46H-29Q-42 46 -39 34Z', '#8fdc2e')
    for x, y, r in ((-14, 20, 6), (8, 12, 4.5), (18, 32, 6.5), (-4, 36, 4), (2, -12, 4), (-4, -28, 3)):
        s.dot(x, y, r, '#f2ffc0', .9)
    if corked: s.solid('M-16 -58H16V-46H-16Z', '#8d5b36')
    s.mark('M-8 -38V-20L-32 26', '#ffffff', 3.4, .75)


def harpoon_arrow(s):
    s.wire('M-48 0H26', 8, 'pewter')
    s.solid('M70 0L24 -26L34 -7H14V7H34L24 26Z', 'silver')
    s.solid('M-14 -8h9v16h-9Z', 'copper')
    s.solid(circle(13, -56) + circle(6, -56, 0, hole=True), 'pewter')


def gun(s, arrow=False, line=False):
    """The harpoon: `arrow` and `line` are what it has got back."""
    s.solid('M-54 -2Q-36 -22 -12 -20H24V8H4Q-6 12 -10 24L-14 46H-36L-32 20Q-42 18 -46 30L-62 20Z', '#b86e3a')
    s.wire('M-12 10Q-10 32 12 26V10', 5, 'iron', 1.2)
    if arrow: gun_arrow(s)
    s.solid('M-18 -28H40V-4H-18Z', 'pewter')
    for x in (-12, 30): s.solid(f'M{x} -33h11v34h-11Z', 'brass')
    if line: gun_line(s)


def gun_arrow(s):
    s.wire('M36 -16H56', 10, 'silver')
    s.solid('M92 -16L42 -50L55 -23V-9L42 18Z', 'silver')


def gun_line(s):
    for x in (4, 13, 22): s.wire(f'M{x} -32Q{x + 7} -16 {x - 2} 3', 8, '#e0503a', 1.4)
    s.wire('M21 2Q30 36 46 24Q54 10 50 -8', 6, '#e0503a', 1.4)


def harpoon(s): gun(s, True, True)


def captain_cap(s):
    s.solid('M-46 -2Q-66 -38 -18 -42Q0 -50 18 -42Q66 -38 46 -2Q0 12 -46 -2Z', '#f2eee2')
    s.solid('M-46 -4Q0 12 46 -4V14Q0 30 -46 14Z', '#26304e')
    s.solid('M-44 14Q0 30 44 14Q52 34 0 44Q-52 34 -44 14Z', '#1d1c24')
    s.mark('M-34 28Q0 38 34 28', '#ffffff', 3, .5)
    s.wire('M-45 14Q0 30 45 14', 4.4, 'gold', 1.1)
    s.disc(0, -4, 15, 'gold')
    anchor_sign(s, 0, -4, .46, INK, 6)


def chess_foot(s):
    """All figures of the game stand on the same."""
    s.solid('M-12 14H12Q12 28 22 34V40H-22V34Q-12 28 -12 14Z', IVORY)
    s.solid('M-28 40H28V50Q0 57 -28 50Z', IVORY)


def chess_captain(s):
    chess_foot(s)
    s.solid('M-26 18Q-28 -12 0 -14Q28 -12 26 18Q0 28 -26 18Z', '#2c4478')
    s.mark('M0 -8V22', 'gold', 2, 1)
    for y in (0, 11): s.mark(f'M-9 {y}h.1M9 {y}h.1', 'gold', 6, 1)
    s.disc(0, -26, 15, '#e8c49a')
    s.patch('M-13 -24Q0 -18 13 -24Q12 -8 0 -7Q-12 -8 -13 -24Z', '#f4f0e4')
    s.solid('M-19 -36Q-27 -56 0 -58Q27 -56 19 -36Q0 -30 -19 -36Z', '#f4f0e4')
    s.solid('M-19 -39Q0 -33 19 -39V-32Q0 -25 -19 -32Z', '#1d1c24', 1.3)


def chess_seahorse(s):
    chess_foot(s)
    s.solid('M24 -20Q42 -16 36 4Q24 6 20 -2Z', '#e09a4a')
    s.solid('M-36 -34L-34 -24L-14 -22Q-4 -20 -8 -8Q-22 10 -8 24Q8 32 16 20Q18 8 6 8Q2 12 6 16Q-2 16 0 8Q4 0 14 -2'
        'Q32 -16 24 -38Q14 -60 -8 -52L-12 -62L-18 -48Q-22 -40 -36 -34Z', '#3fa39a')
    s.dot(-7, -40, 4, INK)
    s.mark('M22 -30L10 -26M24 -18L10 -16M18 -6L4 -8', '#d8fff0', 3, .8)


def hard_brush(s):
    s.solid('M-50 2H50L56 38L46 34L38 41L28 35L18 42L8 35L-2 42L-12 35L-22 42L-32 35L-42 41L-56 38Z', '#e0b560')
    for x in range(-40, 41, 10): s.mark(f'M{x} 8L{x * 1.08:.0f} 34', '#6e4a1c', 2.4, .8)
    s.solid('M-54 -14Q-50 -32 0 -32Q50 -32 54 -14V6H-54Z', '#8a4f30')
    s.mark('M-44 -14Q-30 -24 4 -24', '#f0b880', 3.4, .7)


def brush(s, colour, handle='#7b4a2c'):
    """For paint, upright, 76 long. Its bristles are cut flat."""
    s.solid('M-4 0H4L2.6 38H-2.6Z', handle, 1.2)
    s.solid('M-7 -14L-10 -37L-5 -33L-1 -38L3 -33L8 -37L7 -14Z', colour, 1.3)
    s.mark('M-3 -17L-5 -30M1 -17V-31M4 -17L6 -30', INK, 1.4, .6)
    s.solid('M-7 -15H7V-1H-7Z', 'silver', 1.2)


def artist_amulet(s):
    """Two brushes crossed."""
    s.wire('M-12 -40Q-30 -64 0 -64Q30 -64 12 -40', 5, WINE, 1.2)
    s.disc(0, 4, 46, 'copper')
    s.disc(0, 4, 38, '#f0e2bc', None, 1.4)
    for turn, colour in ((42, '#d8372f'), (-42, '#2c6ad0')):
        with s.g(at=(0, 4), turn=turn, scale=.9): brush(s, colour)


def sea_crown(s):
    """Of coral, for the king of the sea."""
    for x, y, a in ((-46, -22, -8), (-24, -40, -4), (0, -54, 0), (24, -40, 4), (46, -22, 8)):
        s.wire(f'M{x * .8} 22L{x} {y}M{x * .92:.0f} {y * .4:.0f}l{-9 + a} -10M{x * .9:.0f} {y * .1:.0f}l{9 + a} -10', 8,
            CORAL)
        s.disc(x, y - 4, 7, '#f4ecdc', None, 1.3)
    s.solid('M-48 12Q0 28 48 12L42 44Q0 58 -42 44Z', SEA)
    s.mark('M-45 19Q0 35 45 19M-41 38Q0 52 41 38', 'gold', 3.4, 1)
    with s.g(at=(0, 24), scale=.44): things.shell(s, '#f4d8b8')


def gold_knob(s):
    """Of a door, with its plate and the square rod that goes through the wood."""
    s.solid('M24 -7H64V7H24Z', 'pewter')
    s.mark('M28 -1H60', '#ffffff', 2.4, .6)
    s.disc(20, 0, 13, 'brass', 36)
    s.disc(14, 0, 12, 'gold', 34)
    s.solid('M-16 -12Q0 -6 14 -15V15Q0 6 -16 12Z', 'gold')
    s.solid('M-60 0Q-60 -33 -34 -34Q-10 -33 -9 -13V13Q-10 33 -34 34Q-60 33 -60 0Z', 'gold')
    s.mark('M-17 -25Q-24 0 -17 25', '#6b4218', 2.6, .7)
    s.dot(-44, -14, 7.5, '#ffffff', .85)


def letter_a(s):
    s.solid('M-48 46V34H-39L-12 -46H12L39 34H48V46H12V34H20L16 20H-16L-20 34H-12V46ZM-11 7H11L0 -26Z', 'gold', 2.2)


def letter_g(s):
    s.solid('M42 -14H30Q24 -34 2 -34Q-28 -34 -28 0Q-28 34 4 34Q18 34 24 28V12H8V0H46V36Q30 48 2 48Q-44 48 -46 0'
        'Q-44 -48 0 -48Q18 -48 28 -40L32 -46H42Z', 'gold', 2.2)


def marine_amulet(s):
    """The waves of the sea."""
    for i in range(-4, 5): s.disc(i * 8, -38 - abs(i) ** 1.6 * 2.4, 4.6, '#f4ecdc', None, 1.1)
    s.solid('M0 -36Q44 -8 42 16Q36 52 0 54Q-36 52 -42 16Q-44 -8 0 -36Z', 'silver')
    s.solid('M0 -24Q33 -4 32 16Q28 42 0 44Q-28 42 -32 16Q-33 -4 0 -24Z', '#1f7f96', 1.4)
    for y, w in ((2, 16), (16, 24), (30, 19)):
        s.mark(f'M{-w} {y}q{w / 4} -9 {w / 2} 0t{w / 2} 0t{w / 2} 0t{w / 2} 0', '#dffcff', 5, 1)


def trident(s):
    s.wire('M0 -16V70', 9, '#2f8f96')
    s.wire('M-28 -42V-28Q-26 -4 0 -4Q26 -4 28 -28V-42', 9, 'gold')
    s.wire('M0 -4V-50', 9, 'gold')
    for x, y in ((-28, -38), (0, -50), (28, -38)): s.solid([(x - 12, y), (x, y - 30), (x + 12, y)], 'gold')
    s.disc(0, -2, 11, CORAL)
    s.solid('M-8 18H8V27H-8ZM-8 50H8V59H-8Z', 'gold', 1.3)


def captain_ring(s):
    s.wire(circle(26, 0, 20), 10, 'gold')
    s.disc(0, -24, 33, 'gold', 26)
    s.disc(0, -24, 25, '#1f4f9a', 18.5, 1.3)
    anchor_sign(s, 0, -24, .74, '#ffe9b0', 6)


def dark_brooch(s):
    """A black rose among thorns."""
    s.solid(star(54, 37, 10), 'silver')
    s.disc(0, 0, 33, '#3a1c4c', 28, 1.4)
    s.solid(petals(23, 5), '#8a4a9e', 1.4)
    s.mark('M-9 3Q-9 -10 3 -9Q13 -6 9 4Q4 11 -3 6Q-5 0 1 -1', '#f0c8f8', 3, 1)


def suitcase_key(s):
    s.wire('M-22 -4Q-44 4 -34 20', 3, WINE, 1.2)
    s.solid('M-52 18L-22 14L-14 46L-46 50Z', '#9a6ac0')
    s.mark('M-42 28L-24 25M-39 38L-22 35', '#f4e4ff', 3.4, 1)
    s.wire('M-2 -14L48 -14', 8, 'silver')
    s.solid('M30 -12H38V4H30ZM42 -12H51V8H42Z', 'silver')
    s.solid(circle(21, -16, -16) + circle(9, -20, -16, hole=True), 'silver')


def newspaper(s):
    """Torn out. The liner is on it."""
    s.solid('M-42 -50L38 -54L44 -10L38 8L42 50L20 46L4 54L-14 47L-40 52L-44 10L-38 -8Z', '#d9d2bc')
    s.mark('M-32 -40L30 -43', INK, 8, .9)
    s.patch('M-33 -29L33 -32V8L-33 10Z', '#8f9a98')
    s.patch('M-28 -2H28L22 6H-22Z', '#2a2c34')
    s.patch('M-16 -10H18V-2H-16ZM-10 -22H-3V-10H-10ZM4 -22H11V-10H4Z', '#2a2c34')
    for y in (18, 26, 34, 42): s.mark(f'M-32 {y}H-4M5 {y}H31', INK, 2.8, .65)


PANEL = {1: [(-62, -74), (38, -74), (46, -40), (10, -12), (-52, -20)], 2: [(46, -40), (74, -28), (74, 60), (38, 66),
    (18, 22), (10, -12)], 3: [(-70, 4), (-52, -20), (10, -12), (18, 22), (8, 64), (-64, 58)]}


def panel_carving(s):
    """A kraken in a ring, cut into a square door."""
    s.mark('M-68 -68H68V68H-68Z', '#e0a868', 4, .9)
    s.mark(circle(45), '#4a2414', 9, 1)
    s.mark(circle(45, -1, -1), '#e0a868', 3, 1)
    for a in range(0, 360, 45):
        with s.g(turn=a): s.mark('M0 -12Q10 -22 0 -32Q-8 -38 -11 -30', '#4a2414', 7, 1)
    s.dot(0, 0, 14, '#4a2414')
    s.dot(-1, -1, 9, '#d99a54')


def panel_piece(s, which):
    """Three are missing in the door, 1 to 3."""
    s.solid(PANEL[which], ('#a0602f', '#8f5128', '#b06f3a')[which - 1], 2.2)
    cut(s, PANEL[which], panel_carving)


def panel_door(s, there=()):
    """150 across, with the pieces that are `there` again."""
    s.solid('M-75 -75H75V75H-75Z', '#96572b', 2.2)
    panel_carving(s)
    for which, outline in PANEL.items():
        if which in there: panel_piece(s, which)
        else: s.patch(line(outline), '#1c1014')


def ship_symbol(s):
    s.wire('M0 18V-56', 5, 'silver')
    s.solid('M-5 -50Q-46 -22 -40 8H-5Z', 'silver')
    s.solid('M5 -44Q40 -16 36 8H5Z', 'silver')
    s.solid('M-56 14H56Q48 46 24 46H-26Q-50 44 -56 14Z', 'copper')
    s.mark('M-42 26q10 -8 20 0t20 0t20 0t20 0', '#ffe6cc', 4, .9)


# ---- Paper, and what opens

def sketch_throne(s):
    s.mark('M-16 34V-18Q-16 -34 0 -36Q16 -34 16 -18V34M-26 34V6H-16M26 34V6H16M-16 12H16M-34 38H34', SEPIA, 4, .95)
    s.mark('M-10 -38L-14 -50L-5 -45L0 -54L5 -45L14 -50L10 -38', '#a06a1c', 3.4, 1)
    s.patch('M-10 -14Q0 -26 10 -14V8H-10Z', '#b05a50', .6)


def throne_drawing(s):
    """Cut out of its frame."""
    s.solid('M-41 -54L-10 -56L4 -53L40 -56L42 -10L39 6L42 54L8 56L-6 53L-42 55L-39 14L-42 0Z', '#ead7a8')
    sketch_throne(s)


def sketch_herb(s):
    s.mark('M0 34Q-2 6 0 -12M0 16Q-14 14 -18 2M0 22Q14 18 18 6', '#4e6a34', 4, 1)
    for x, y in ((0, -22), (-18, -6), (18, -2)): s.patch(petals(13, 5, x, y), '#6a6ad8')


def sketch_snail(s):
    s.mark('M-28 22H18Q28 18 26 2M26 2l-5 -9M26 2l7 -8', SEPIA, 5, 1)
    s.mark('M-20 18Q-30 -14 -4 -18Q18 -16 14 6Q8 18 -6 12Q-12 2 -2 -2Q6 0 3 5', '#8a5a2c', 5, 1)


def sketch_tomb(s):
    s.patch('M-28 -2H28V26H-28ZM-32 -14H32V-4H-32Z', '#8a7f8c')
    s.mark('M-28 -2H28V26H-28ZM-32 -14H32V-4H-32Z', SEPIA, 3, 1)
    order_sign(s, 0, 12, .34, SEPIA, 9)


def scroll(s, shows=None):
    """Sealed, or open at one of its pictures: herb, snail, tomb, throne."""
    if not shows:
        with s.g(turn=-34):
            s.solid('M-56 -17H56Q63 0 56 17H-56Q-63 0 -56 -17Z', PARCHMENT)
            s.disc(56, 0, 6, '#f0e0b8', 17, 1.4)
            s.mark('M56 -8q4 8 0 15', SEPIA, 2, .9)
            s.solid('M-9 -19H9V19H-9Z', WINE, 1.3)
        s.solid(smooth([polar((24, 20, 22)[i % 3], i * 40) for i in range(9)], True), '#c8303a')
        return order_sign(s, 0, 0, .5, '#ffd8b0', 7)
    s.solid('M-40 -40H40V40H-40Z', '#ecdab0')
    sketch = dict(herb=sketch_herb, snail=sketch_snail, tomb=sketch_tomb, throne=sketch_throne)[shows]
    with s.g(at=(0, 2), scale=.84): sketch(s)
    for x in (-44, 44):
        s.solid(f'M{x - 10} -46Q{x} -51 {x + 10} -46V46Q{x} 51 {x - 10} 46Z', PARCHMENT)
        s.disc(x, -46, 10, '#b9965c', 4, 1.2)


def closed_sphere(s, awake=False):
    """Its keyhole is a star. `awake`: its signs shine, and want to be pressed."""
    light = '#9ffcf0' if awake else '#d8b45c'
    if awake: s.patch(circle(53), s.round((.7, '#58e0d0', 1), (1, '#58e0d0', 0)))
    s.disc(0, 0, 45, '#5c4a78')
    s.wire('M-44 0Q0 22 44 0', 8, 'gold')
    s.wire('M0 -44Q-18 0 0 44', 8, 'gold')
    for x, y in ((-26, -22), (22, -24), (-24, 28), (27, 24)):
        s.patch(f'M{x} {y - 9}L{x + 5} {y}L{x} {y + 9}L{x - 5} {y}Z', light)
    s.disc(-6, 7, 24, 'gold')
    s.dot(-6, 7, 18.5, '#46365e')
    s.patch(star(17, 6.5, 4, -6, 7), '#eafffb' if awake else INK)


def folder(s, open=False):
    """Dark Vozo's. `open`: the brooch is back in its clasp."""
    if open: return open_folder(s)
    s.solid('M-36 -42L44 -46L48 30L-34 36Z', '#ecdcb4', 1.4)
    s.solid('M-50 -34H42Q48 -34 48 -28V38Q48 44 42 44H-50Z', '#4a2e5c')
    s.solid('M-56 -36H-42V46H-56Z', '#2f1c3c')
    s.mark('M-34 -26H40V36H-34Z', '#b99ad0', 2.4, .8)
    s.solid('M10 -8H52V18H10Z', '#6e4a86')
    s.disc(14, 5, 22, 'silver')
    s.patch(star(19, 12, 10, 14, 5), INK)  # the shape of her brooch


def open_folder(s):
    for k in (-1, 1): s.solid(f'M0 -34L{k * 60} -42V38L0 46Z', '#4a2e5c')
    for k in (-1, 1): s.solid(f'M{k * 5} -28L{k * 52} -34V30L{k * 5} 37Z', '#ecdcb4', 1.3)
    s.mark('M-44 -20L-12 -16M-44 -10L-12 -6M-44 0L-20 3M-44 10L-14 14M-44 20L-16 24', SEPIA, 3, .8)
    with s.g(at=(30, -8), turn=7):
        s.solid('M-15 -16H15V14H-15Z', '#b8a98c', 1.3)
        s.patch('M-10 9Q-8 -2 0 -2Q8 -2 10 9Z', '#4a3a34')
        s.dot(0, -7, 5, '#4a3a34')
    with s.g(at=(-2, 38), scale=.3): dark_brooch(s)


def james_connector(s, shows=None):
    """`shows`: that it can search, its list, or the photo that it has found."""
    things.james_connector(s, liner_photo if shows == 'photo' else shows)


def liner_photo(s):
    """Her deck, as it was: a funnel, a rail and the speaking tube."""
    s.patch('M-16 -20H2L5 12H-18Z', '#6a4426')
    s.patch('M-17 -14H3V-8H-17Z', '#f4e4bc')
    s.mark('M-32 12H32M-32 20H32M-26 12V24M-8 12V24M10 12V24M28 12V24', '#6a4426', 2.6, 1)
    s.mark('M22 12V-6Q22 -14 13 -14', '#a8641c', 5, 1)
    s.patch('M14 -22V-6L4 -10V-18Z', '#a8641c')

"""What stands in the captain's cabin, drawn once: as in things.py, for the room and for its close-ups."""
import items
from places import *

BEAR, PALE, CLAW, STRAW = '#6f4a2e', '#a57a4c', '#e9dcbc', '#d9b45c'
SCALES, BELLY = '#5f7d5c', '#cfc79c'
PARCHMENT, SEA = '#dcc594', '#7d9c8c'


def shaggy(points, tuft=9, every=15, seed=1):
    """An outline of hair, all around these points."""
    rnd = random.Random(seed)
    along = list(points_of(smooth(points, True)))
    turn = 1 if sum(a[0] * b[1] - b[0] * a[1] for a, b in zip(along, along[1:] + along[:1])) > 0 else -1
    out, gone = [], 0
    for (x0, y0), (x1, y1) in zip(along, along[1:] + along[:1]):
        long = math.hypot(x1 - x0, y1 - y0)
        while long and gone < long:
            t, dx, dy = gone / long, (x1 - x0) / long, (y1 - y0) / long
            x, y = x0 + (x1 - x0) * t, y0 + (y1 - y0) * t
            out.append((x, y))
            tall = tuft * rnd.uniform(.6, 1.1)
            out.append((x + dx * every * .5 + dy * turn * tall, y + dy * every * .5 - dx * turn * tall + tall * .5))
            gone += every * rnd.uniform(.8, 1.2)
        gone -= long
    return out


def hairs(s, where, colour, w=2.2, op=.5):
    """Short strokes that hang down."""
    s.mark(''.join(f'M{x} {y}q{3 if i % 2 else -3} 8 {1 if i % 2 else -2} 15' for i, (x, y) in enumerate(where)),
        colour, w, op)


# ---- The stuffed bear: 0 0 is its chest, its feet are 335 below, its ears 250 above.

SOCKET, PAW, NECK, TONGUE = (33, -184), (196, 28), (0, -34), (4, -84)
PALM = (226, 20), (292, 22)  # what lies in the open paw


def bear(s):
    """One eye is lost, its mouth is shut, and one paw is drawn apart."""
    for k in (-1, 1):
        s.solid(shaggy([(k * 20, 150), (k * 104, 140), (k * 122, 240), (k * 112, 322), (k * 62, 336), (k * 20, 322),
            (k * 26, 240)], seed=k + 3), mix(BEAR, '#150a12', .14))
        for x in (44, 66, 88): s.solid(f'M{k*x-6} 322Q{k*x} 350 {k*x+k*4} 346Q{k*x+8} 334 {k*x+7} 322Z', CLAW, 1.2)
    # The arm that hangs, and the one that reaches out.
    s.solid(shaggy([(-70, -78), (-118, -72), (-168, -10), (-196, 62), (-168, 84), (-140, 72), (-108, 20), (-84, 10)],
        seed=5), BEAR)
    s.solid(shaggy([(70, -78), (116, -70), (150, -20), (196, 2), (196, 48), (146, 44), (96, 24)], seed=6),
        mix(BEAR, '#150a12', .2))
    s.solid(shaggy([(0, -124), (78, -104), (122, -50), (142, 40), (132, 134), (92, 206), (0, 224), (-92, 206),
        (-132, 134), (-142, 40), (-122, -50), (-78, -104)], 10, 17), BEAR)
    s.patch(shaggy([(0, -62), (58, -30), (82, 50), (70, 140), (0, 176), (-70, 140), (-82, 50), (-58, -30)], 8, 15, 2),
        PALE, .3)
    # Sewn up in front, and straw comes out.
    s.mark('M0 -70Q8 40 0 186', INK, 3, .75)
    s.mark(''.join(f'M{-9+i%2*2} {-52+i*26}l18 -8' for i in range(9)), '#d9c8a0', 3, .95)
    s.mark('M2 96l26 8M2 100l22 18M2 104l14 24M4 92l26 -4', STRAW, 3.4, 1)
    hairs(s, [(-104, -20), (-116, 40), (-104, 96), (-86, 150), (98, -16), (114, 48), (104, 104), (84, 152), (-40, -86),
        (44, -88), (-150, 10), (-166, 44), (60, -92)], '#2c1a10')
    for x, y, turn in ((-198, 72, 10), (-184, 84, 0), (-168, 88, -6), (-152, 82, -14)):
        with s.g(at=(x, y), turn=turn): s.solid('M-6 -6Q-8 18 2 28Q9 14 7 -6Z', CLAW, 1.3)
    head(s)


def head(s):
    for k in (-1, 1):
        s.disc(k * 64, -218, 20, BEAR)
        s.disc(k * 63, -214, 10, '#3c241a', None, 1.2)
    s.solid(shaggy([(0, -242), (70, -212), (88, -160), (68, -112), (0, -92), (-68, -112), (-88, -160), (-70, -212)], 9,
        14, 4), BEAR)
    hairs(s, [(-62, -170), (-54, -136), (60, -150), (50, -126), (-14, -232), (14, -230), (0, -222)], '#2c1a10')
    with s.g(at=(-33, -184), scale=.33): items.eye(s)
    s.disc(*SOCKET, 15, '#150b0a', 13, 1.6)
    s.mark('M17 -196l-7 -6M33 -202v-8M49 -196l7 -6M50 -176l8 4', '#d9c8a0', 2.6, .9)
    s.mark('M-56 -206Q-34 -212 -14 -196M56 -206Q34 -212 14 -196', '#2c1a10', 6, .9)
    s.solid('M-20 -186Q0 -194 20 -186Q28 -164 46 -142Q46 -108 0 -104Q-46 -108 -46 -142Q-28 -164 -20 -186Z', PALE)
    s.solid('M-22 -160Q0 -172 22 -160Q16 -142 0 -140Q-16 -142 -22 -160Z', '#1d1216', 1.4)
    s.dot(-8, -160, 3.6, '#ffffff', .7)
    s.mark('M0 -140V-126M-34 -124Q-14 -112 0 -126Q14 -112 34 -124', INK, 3.6, .9)
    for k in (-1, 1): s.solid(f'M{k*17} -118l{k*9} -2l{-k*3} 15Z', CLAW, 1.1)


def bear_eye(s, gape=1):
    """The new eye, and what it does: the jaw drops."""
    with s.g(at=SOCKET, scale=.36): items.eye(s)
    if not gape: return
    y = -124 + 46 * gape
    s.solid(f'M-38 -118Q-40 {y} -22 {y+16}Q0 {y+28} 22 {y+16}Q40 {y} 38 -118Q0 -134 -38 -118Z', PALE)
    s.solid(f'M-30 -118Q-30 {y-4} -16 {y+6}Q0 {y+14} 16 {y+6}Q30 {y-4} 30 -118Q0 -130 -30 -118Z', '#3a0f14', 1.4)
    s.solid('M-46 -142Q-46 -106 0 -118Q46 -106 46 -142Q24 -128 0 -130Q-24 -128 -46 -142Z', PALE, 1.4)
    s.patch(f'M-17 {y-8}Q0 {y-22} 17 {y-8}Q14 {y+6} 0 {y+9}Q-14 {y+6} -17 {y-8}Z', '#b04a4e')
    for k in (-1, 1):
        s.solid(f'M{k*15} -116l{k*10} 1l{-k*4} {10+8*gape}Z', CLAW, 1.1)
        s.solid(f'M{k*12} {y+4}l{k*8} -5l{-k*2} {-14*gape}Z', CLAW, 1.1)


def paw(s, opened=0):
    """Around 0 0. Shut it hides what lies in it; a pale ring of worn hair shows where a bracelet was."""
    s.solid(shaggy([(-54, -30), (-8, -38), (8, 0), (-8, 38), (-54, 26)], 7, 13, 8), mix(BEAR, '#150a12', .12))
    if not opened:
        s.solid(shaggy([(-14, -40), (34, -44), (66, -14), (60, 30), (24, 46), (-16, 36)], 7, 13, 9), BEAR)
        for x, y in ((22, -34), (42, -20), (50, 2), (44, 24)):
            s.disc(x, y, 14, mix(BEAR, '#fff3d0', .1), 12, 1.3)
            s.solid(f'M{x+6} {y-5}Q{x+22} {y+2} {x+4} {y+14}Q{x+8} {y+4} {x+2} {y+3}Z', CLAW, 1.2)
    else:
        w = 124 * opened
        s.solid(shaggy([(-20, -26), (w * .5, -36), (w, -24), (w + 22, 6), (w * .8, 36), (w * .3, 44), (-16, 30)], 7, 13,
            9), BEAR)
        s.solid(f'M-4 -4Q{w*.5} -28 {w+4} -6Q{w+8} 16 {w*.6} 26Q{w*.2} 30 -4 16Z', '#3c241a', 1.3)
        for i, t in enumerate((.42, .64, .84, 1)):
            x, y = 20 + w * t, -34 + i * 17
            s.disc(x, y, 12, BEAR, 10, 1.3)
            s.solid(f'M{x+4} {y-8}Q{x+30} {y-10} {x+32} {y-20}Q{x+34} {y+4} {x+4} {y+8}Z', CLAW, 1.2)


def worn(s):
    """Where a bracelet belongs."""
    s.solid('M-46 -36Q-32 -40 -24 -36Q-16 0 -26 34Q-36 36 -48 30Q-38 0 -46 -36Z', '#c9a878', 1.3)
    s.mark('M-38 -30Q-30 0 -40 26', '#7a5a3a', 2, .7)


def cuff(s):
    """The bracelet, as it is worn."""
    s.solid('M-50 -40Q-34 -46 -20 -40Q-12 0 -22 38Q-36 42 -52 34Q-42 0 -50 -40Z', 'silver', 1.6)
    s.mark(''.join(f'M{-45+i%2*2} {-32+i*11}l26 6' for i in range(6)), INK, 2.6, .7)
    s.disc(-32, 0, 8, 'gold', 10, 1.4)


def gift(s):
    """The open paw, with the bracelet that opened it."""
    paw(s, 1)
    cuff(s)


def thong(s):
    """It hangs around the neck."""
    s.wire('M-58 -62Q-40 -26 0 -14Q40 -26 58 -62', 4, '#c08a50')


# ---- The long pike over the shelf

SLIT = 'M-66 14Q-20 -8 58 10Q10 40 -66 14Z'


def pike(s):
    """Stuffed, and opened along its side: straw is seen. `sewn` covers that."""
    s.solid('M-10 -38Q20 -76 54 -66Q48 -46 66 -34ZM64 26Q78 52 104 54Q98 34 108 20ZM-60 32Q-50 60 -20 62Q-24 44 -10 '
        '38Z', '#a5673a', 1.5)
    s.solid('M112 -14Q140 -40 176 -50Q160 0 178 48Q140 36 112 16Z', '#a5673a', 1.6)
    s.solid('M-176 -4Q-130 -20 -96 -34Q-20 -56 60 -36Q100 -26 126 -12Q132 0 126 12Q90 30 40 42Q-40 54 -100 32L-168 18'
        'L-130 8Z', SCALES)
    s.patch('M-128 10Q-60 20 126 4Q120 14 88 26Q40 40 -10 42Q-60 42 -100 28L-160 15Z', BELLY, .9)
    s.mark('M-88 -28Q-72 0 -92 26', INK, 3, .6)
    for i in range(12): s.dot(-62 + i * 15, -24 + i % 3 * 9, 4.4, '#d8d79a', .85)
    s.mark('M-176 -2L-130 8L-168 17', INK, 2.4, .8)
    s.patch('M-166 3l5 7l4 -5l5 7l4 -5l4 5Z', CLAW)
    s.disc(-112, -13, 9, '#f0c24a', None, 1.4)
    s.dot(-112, -13, 4, INK)
    s.solid(SLIT, '#26130f', 1.8)
    s.mark('M-40 12l20 6M-24 6l16 14M-2 6l-14 14M10 6l-2 20M24 8l-16 16M40 12l-18 8', STRAW, 3.2, 1)


def sewn(s, left=1.0):
    """What holds it shut: `left` of the red thread."""
    s.patch(SLIT, BELLY)
    s.mark('M-66 14Q-4 20 58 10', INK, 3, .8)
    for i in range(round(9 * left)): s.mark(f'M{-58+i*13} 26l7 -20', '#d03a34', 4, 1)


# ---- The chart on the table, 520 x 380. Two ships and a compass belong into it.

SHIPS, ROUND, WORDS = ((-164, -92), (-164, 88)), (120, -70), (84, 110)
HULL = ('M-28 -48H28Q17 -26 28 -6H8V5H29Q43 2 50 -17Q60 14 36 31H-31Q-46 22 -48 5Q-60 -17 -48 -31L-65 -26Q-62 -43 '
    '-43 -41Q-32 -31 -37 -14Q-36 2 -24 5H-8V-6H-28Q-38 -26 -28 -48Z')


def chart(s):
    s.solid('M-258 -182Q-130 -194 0 -186T256 -190Q262 -60 256 20T260 186Q120 192 0 186T-262 190Q-254 60 -260 -20T-258 '
        '-182Z', PARCHMENT)
    s.patch('M-250 -174Q-130 -182 -20 -176Q20 -120 -30 -60Q-70 0 -40 70Q-20 130 -80 180Q-180 184 -252 180Q-246 0 -250 '
        '-174Z', SEA, .5)
    s.patch('M40 -176Q150 -182 248 -180Q252 -120 250 -60Q200 -20 190 20Q120 60 30 24Q10 -20 36 -70Q64 -120 40 -176Z',
        '#b58f56', .42)
    s.patch('M-20 178Q0 90 90 62Q180 50 250 70V178Z', SEA, .36)
    s.mark('M-20 -176Q20 -120 -30 -60Q-70 0 -40 70Q-20 130 -80 180M40 -176Q64 -120 36 -70Q10 -20 30 24Q120 60 190 20'
        'Q200 -20 250 -60M-20 178Q0 90 90 62Q180 50 250 70', '#5d4326', 3, .8)
    s.mark('M-164 -36V34M-112 -92Q-40 -120 62 -84M-112 84Q0 60 76 -26', '#9c3a2a', 4, .9)
    s.mark('M-250 0L250 -120M-250 -120L250 90M-60 -180L60 180', '#5d4326', 1.4, .4)
    for x, y in ((-226, -150), (-220, 150), (-80, 20), (0, 140), (216, 150)):
        s.mark(f'M{x-12} {y}q6 -8 12 0t12 0M{x-4} {y+10}q6 -8 12 0', '#4f6e62', 2.6, .8)
    s.mark('M60 -150l12 -18l12 18M80 -148l12 -20l14 20M190 -110l12 -18l12 18', '#6b4a28', 3, .8)
    for x, y in SHIPS:
        with s.g(at=(x, y), scale=(1 if y < 0 else -1, 1)): hollow(s, HULL)
    with s.g(at=ROUND): hollow(s, 'M-56 0a56 56 0 1 0 112 0a56 56 0 1 0 -112 0Z')


def hollow(s, d):
    """Cut into the table, with a rim of brass."""
    s.solid(d, '#2c1510', 4)
    s.p(d, 'none', METAL['brass'][1], 4)
    with s.inside(d), s.g(at=(5, 7)): s.p(d, '#4d2a1c')


# Each 44 across, and as the cipher has it.
SIGN = dict(anchor='M0 -17V19M-9 -9H9M-17 6Q-15 19 0 19Q15 19 17 6',
    fish='M-19 0Q-3 -17 10 0L20 -10V10L10 0Q-3 17 -19 0Z',
    sun='M-6 0a6 6 0 1 0 12 0a6 6 0 1 0 -12 0M0 -12V-19M0 12V19M-12 0H-19M12 0H19M-9 -9L-14 -14M9 9L14 14M9 -9L14 -14'
        'M-9 9L-14 14', star='M0 -19L5 -5L19 -3L8 6L12 19L0 11L-12 19L-8 6L-19 -3L-5 -5Z',
    moon='M8 -18A18 18 0 1 0 8 18A23 23 0 0 1 8 -18Z', boat='M-19 4Q-17 17 -9 17H9Q17 17 19 4ZM0 4V-18L14 -3H0')
WANTED = 'anchor', 'fish', 'sun'


def sign(s, name, x, y, size=1, colour='#1e4f78', w=4.4, op=1):
    with s.g(at=(x, y), scale=size): s.mark(SIGN[name], colour, w, op)


def signs(s, count=3):
    """As they come to light on the chart."""
    s.glow(0, 0, 150, 80, '#ffe08a', .8)
    for i, name in enumerate(WANTED[:count]):
        for w, colour, op in ((15, '#ffb53c', .4), (8, '#a8481a', 1), (4, '#fff3c0', 1)):
            sign(s, name, -72 + 72 * i, 0, 1.3, colour, w, op)


def strip(s):
    """A slip of birch bark to write on."""
    s.solid('M-60 -22Q0 -30 60 -20L57 24Q0 16 -61 26Z', '#eddcae')
    s.mark('M-50 -8h14M-30 14h18M20 -12h16M30 10h14', '#b09562', 2, .7)


def sundial(s):
    """For the pocket."""
    s.wire('M-8 -46a8 8 0 1 0 16 0a8 8 0 1 0 -16 0', 4, 'brass', 1.2)
    s.disc(0, 0, 40, 'brass')
    s.disc(0, 0, 32, '#efe0b4', None, 1.3)
    for i in range(9):
        x, y = math.cos(math.pi * i / 8), -math.sin(math.pi * i / 8)
        s.mark(f'M{x*19:.1f} {y*19-2:.1f}L{x*28:.1f} {y*28-2:.1f}', '#7a3a1c', 3.4, 1)
    s.patch('M0 14L-20 -14L-6 14Z', '#4a3222', .55)
    s.solid('M-4 14L4 14L16 -24Z', 'silver', 1.6)


# ---- On the walls

def shield(s, x, y, r, kind, a, b):
    """Round, of painted boards. An odd number of fields: four would be a cross."""
    s.oval(x + r * .12, y + r * .16, r * 1.02, None, s.m['dark'], op=.4)
    s.oval(x, y, r, None, s.slant(s.t(a, .72), s.t(a, .46), s.t(a, .26)), s.t('iron', .04), 2)
    light = s.slant(s.t(b, .82), s.t(b, .6), s.t(b, .34))
    at = lambda t, q: (x + math.sin(t) * r * q, y - math.cos(t) * r * q)
    for i in range(3):
        t = i * math.tau / 3 + kind * .5
        p, q, m = at(t, .9), at(t + .95, .9), at(t + .5, .62)
        if kind % 2: s.p(f'M{n(x)} {n(y)}L{n(p[0])} {n(p[1])}A{n(r*.9)} {n(r*.9)} 0 0 1 {n(q[0])} {n(q[1])}Z', light)
        else: s.p(f'M{n(x)} {n(y)}Q{n(m[0])} {n(m[1])} {n(p[0])} {n(p[1])}A{n(r*.9)} {n(r*.9)} 0 0 1 {n(q[0])} '
            f'{n(q[1])}Q{n(at(t+1.2, .5)[0])} {n(at(t+1.2, .5)[1])} {n(x)} {n(y)}Z', light)
    for i in (-.5, 0, .5):
        h = r * math.sqrt(1 - i * i) * .94
        s.p([(x + r * i, y - h), (x + r * i, y + h)], 'none', s.m['dark'], 1, .45)
    s.oval(x, y, r * .95, None, 'none', s.t('iron', .62), r * .1)
    s.oval(x, y, r * .26, None, s.slant(s.t('iron', .95), s.t('iron', .55), s.t('iron', .25)), s.t('iron', .03), 1.8)


def strakes(s, x0, x1, mat='wall', lit=.42, tall=43, rib=172):
    """The side of a ship: each plank lies over the one below it, held by rivets; ribs stand before them."""
    _, y0, _, y1 = s.back
    rows = round((y1 - y0) / tall)
    tall = (y1 - y0) / rows
    for i in range(rows):
        y = y0 + i * tall
        for a, b in ((x0, x0 + (x1 - x0) * (.36 + .27 * (i % 2))), (x0 + (x1 - x0) * (.36 + .27 * (i % 2)), x1)):
            t = lit + s.rnd.uniform(-.045, .045)
            s.p([(a, y), (b, y), (b, y + tall + 1), (a, y + tall + 1)],
                s.down(s.t(mat, t - .2), (.2, s.t(mat, t - .03), 1), (.8, s.t(mat, t + .03), 1), s.t(mat, t + .1)))
            for _ in range(max(1, int((b - a) / 90))):
                u, v = s.rnd.uniform(a, b - 40), y + tall * s.rnd.uniform(.3, .8)
                s.p(f'M{n(u)} {n(v)}q20 {n(s.rnd.uniform(-3, 3))} {n(min(b - u, s.rnd.uniform(40, 90)))} 0', 'none',
                    s.t(mat, t - .16), 1.1, .55)
        s.p([(x0, y + tall - 1), (x1, y + tall - 1)], 'none', s.t(mat, lit + .3), 1.4, .55)
        s.p([(x0, y + tall + 1), (x1, y + tall + 1)], 'none', s.t(mat, .03), 2.2)
        x = x0 + 16
        while x < x1:
            s.oval(x, y + tall - 8, 2.3, None, s.t('iron', .66), s.t(mat, .03), .8)
            x += 43
    count = max(1, round((x1 - x0) / rib))
    for i in range(count + 1):
        x = x0 + (x1 - x0) * i / count
        s.box(max(x0, x - 9), y0, min(x1, x + 9), y1, 0, 13, 'wood', .4, 1.4)


def near(seed=1):
    """A close-up of the cabin."""
    return Place(CHAPTER['two'], (-70, -90, 830, 640), (380, 250), 900, seed=seed, w=760, h=520)


def planks(s, turn=0):
    """The wall behind, from near. `turn`: which way it leaves us."""
    s.p(rect(0, 0, s.w, s.h), s.t('wood', .08))
    with s.on('back'), s.turned(380, 0, turn): strakes(s, -560, 560, tall=104, rib=373)


def fire_bowl(s, x, y, size=1):
    """It hangs from the beams."""
    s.glow(x, y - 30, 280 * size, 240 * size, s.m['lamp'][3], .6)
    with s.g(at=(x, y), scale=size):
        for k in (-1, 1): s.p([(k * 74, 0), (k * 14, -400)], 'none', '#0c0806', 5)
        for k in (-1, 1): s.p([(k * 74, 0), (k * 14, -400)], 'none', '#8a6a44', 2)
        for u, h in ((-44, 52), (-16, 84), (16, 70), (42, 46)):
            for k, c in ((1, '#f08028'), (.66, '#ffb840'), (.34, '#fff4c0')):
                s.p(f'M{u - 20 * k} 2Q{u - 22 * k} {-h * k * .4} {u} {-h * k}Q{u + 20 * k} {-h * k * .4} {u + 20 * k} 2Z', c)
        s.p('M-82 0H82Q66 54 0 56Q-66 54 -82 0Z', s.across(s.t('gold', .9), s.t('gold', .5), s.t('gold', .2)),
            '#0c0806', 3.4)


def dusk(s, x, y, warm=.34):
    """The light of the fire at x, y, and the dark around it."""
    s.glow(x, y, 460, 340, s.m['lamp'][3], warm)
    c = s.m['dark']
    Sheet.p(s, rect(0, 0, s.w, s.h), s.grad('radial', 'cx="48%" cy="46%" r="74%"', ((.5, c, 0), (1, c, .62))))

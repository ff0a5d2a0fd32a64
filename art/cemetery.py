"""The family's cemetery in the fog: what its room and its close-ups both show, around 0 0 and as large as in a
close-up."""
import items  # of the chapter that draws
import things
from cast import tube
from grounds import foliage, iron_gate, name_over_gate, woods
from kit import *

C = CHAPTER['two']
SKY, STONE, WOOD, LEAF, IRON, LAMP, DARK = (C[k] for k in ('sky', 'stone', 'wood', 'leaf', 'iron', 'lamp', 'dark'))
BARK = ['#0d0d0a', '#211f17', '#3b3727', '#5e573c', '#8c8159', '#c8bd8c']
AMBER = ['#4a1c08', '#8c3f0c', '#d07a16', '#f5b234', '#ffdc78', '#fff6cf']
PATINA = ['#0c1a18', '#19332e', '#2b5549', '#467c69', '#78ab90', '#c0e0c4']
HIGH = '#e8f0cc'


def fog(s, w, horizon, moon=None):
    """Sky and a low moon, which the fog makes large."""
    s.p(f'M0 0H{w}V{horizon + 10}H0Z', s.down(SKY[0], SKY[1], SKY[2], SKY[3], mix(SKY[3], SKY[4], .8)))
    if not moon: return
    x, y, r = moon
    s.glow(x, y, r * 9, r * 7, SKY[5], .6)
    s.oval(x, y, r, None, s.slant('#ffffff', '#f0f4dc', '#c6d4b4'))
    for a, b, c in ((-.3, -.2, .22), (.3, .2, .3), (.1, -.5, .12), (-.2, .4, .14)):
        s.oval(x + a * r, y + b * r, c * r, c * r * .85, '#aebf9f', op=.35)


def ground(s, w, y, foot, tufts=150, seed=3):
    """Moss and old grass."""
    s.p(f'M-5 {y}Q{w * .3:.0f} {y - 12} {w * .6:.0f} {y}T{w + 5} {y - 4}V{foot}H-5Z',
        s.down(mix(LEAF[4], SKY[4], .3), LEAF[3], LEAF[2], LEAF[1]))
    rnd = random.Random(seed)
    for _ in range(tufts):
        t = rnd.random() ** 1.3
        x, v, h = rnd.uniform(0, w), y + 12 + (foot - y) * t, 4 + 10 * t
        s.p(f'M{n(x)} {n(v)}q{n(h * .2)} {n(-h)} {n(h * .8)} {n(-h * 1.4)}M{n(x)} {n(v)}q{n(-h * .1)} {n(-h * .8)} '
            f'{n(-h * .5)} {n(-h)}', 'none', LEAF[4 if t < .5 else 3], 1.5, .6)


def long_shadow(s, x, y, half, long, moon):
    """The moon stands behind everything, so its shadow comes towards us."""
    lean = (x - moon[0]) / (y - moon[1]) * long
    s.p([(x - half, y), (x + half, y), (x + half * 1.5 + lean, y + long), (x - half * 1.5 + lean, y + long)],
        s.down(('#0c1a12', .5), ('#0c1a12', 0)))


def gloom(s, w, moon, foot=520):
    """Over a close-up: the moon stands on one side, fog drifts through, and the other side lies in the dark."""
    x, y = moon
    for to, wide, op in ((w * .3, 130, .1), (w * .64, 170, .12)):
        s.p([(x - 40, y), (x + 40, y), (to + wide, foot), (to - wide, foot)], s.down((SKY[5], 0), (.2, SKY[5], op), (1,
            SKY[5], 0)))
    for u, v, rx, ry, op in ((.2, .72, .34, .06, .34), (.72, .78, .4, .06, .28), (.45, .9, .5, .05, .2)):
        s.glow(w * u, foot * v, w * rx, foot * ry, SKY[5], op)
    dark = (DARK, .66), (.4, DARK, .12), (1, DARK, 0)
    s.p(f'M0 0H{w}V{foot}H0Z', s.across(*(dark if x > w / 2 else ((DARK, 0), (.6, DARK, .12), (1, DARK, .66)))))
    s.p(f'M0 {foot - 70}H{w}V{foot}H0Z', s.down((DARK, 0), (DARK, .6)))


def near_grave(s, x, y, size, kind=0, turn=0):
    """Between us and the light: hardly more than its outline."""
    with s.g(at=(x, y), scale=size, turn=turn): grave(s, kind, .12)
    s.glow(x, y, 130 * size, 30 * size, DARK, .9)


def near_bough(s, x, y, way=1, size=1):
    """Bare, from beyond the edge."""
    with s.g(at=(x, y), scale=(way * size, size)):
        for d, wide in (('M-20 -14Q70 26 150 6T300 44', 17), ('M84 14Q120 50 176 62', 9), ('M150 6Q190 -20 236 -16', 8),
                ('M206 16Q236 44 244 78', 6), ('M40 6Q50 50 34 96', 8), ('M38 60Q60 76 66 108', 5)):
            s.p(d, 'none', DARK, wide)
            s.p(d, 'none', BARK[1], wide * .5)


def stone_block(s, x0, y0, x1, y1, lit=.7, w=2):
    s.p([(x0, y0), (x1, y0), (x1, y1), (x0, y1)], s.slant(tone(STONE, lit + .18), tone(STONE, lit), tone(STONE,
        lit - .26)), INK, w)
    s.p([(x0 + 3, y0 + 3), (x1 - 3, y0 + 3)], 'none', HIGH, w, .5)


def moss(s, x, y, wide, seed=1):
    """It hangs over an edge."""
    rnd = random.Random(seed)
    d, k = f'M{n(x)} {n(y - 4)}', max(3, int(wide / 12))
    for i in range(k):
        drop = rnd.uniform(5, 20)
        half = n(wide / k * .5)
        d += f'q{n(wide / k * .2)} {n(drop)} {half} {n(drop)}q{n(wide / k * .4)} 0 {half} {n(-drop)}'
    s.p(d + 'Z', s.down(LEAF[4], LEAF[3]), LEAF[1], 1.2)


def grass_at(s, x0, x1, y, seed=1):
    """At the foot of a stone."""
    rnd = random.Random(seed)
    d, x = f'M{n(x0)} {n(y + 5)}', x0
    while x < x1:
        wide, high = rnd.uniform(5, 9), rnd.uniform(7, 20)
        d += f'L{n(x + wide * .6)} {n(y - high)}L{n(x + wide)} {n(y - 2)}'
        x += wide
    s.p(d + f'L{n(x)} {n(y + 5)}Z', s.down(LEAF[4], LEAF[3], (LEAF[2], .9)))


def grave(s, kind=0, lit=.6):
    """About 80 wide and 110 high, its foot at 0 0."""
    s.shadow(0, 2, 60, 11, .5)
    fill = s.slant(tone(STONE, lit + .26), tone(STONE, lit), tone(STONE, lit - .26))
    if kind == 0: s.p('M-34 0V-74Q-32 -106 0 -108Q32 -106 34 -74V0Z', fill, INK, 2.2)
    if kind == 1: s.p('M-30 0V-82L-40 -88L0 -120L40 -88L30 -82V0Z', fill, INK, 2.2)
    if kind == 2:  # a broken column
        s.p('M-20 -14V-98L-8 -88L2 -106L12 -94L20 -100V-14Z', fill, INK, 2.2)
        s.p('M-8 -20V-84M6 -20V-92', 'none', STONE[1], 2.4, .6)
        s.p('M-32 0V-16H32V0Z', fill, INK, 2.2)
    if kind == 3: s.p('M-22 0L-13 -128L0 -146L13 -128L22 0Z', fill, INK, 2.2)
    if kind in (0, 1): s.p('M-18 -66H18M-18 -52H18M-12 -38H12', 'none', STONE[1], 3, .7)
    if kind == 0: s.p('M-29 -70Q-27 -101 0 -103', 'none', HIGH, 2.4, .6)
    grass_at(s, -42, 40, 2, kind + 5)


def wall(s, x0, x1, top, foot, lit=.5):
    """Around the cemetery."""
    s.p([(x0, top), (x1, top), (x1, foot), (x0, foot)], s.down(tone(STONE, lit + .1), tone(STONE, lit - .2)), INK, 1.8)
    rows = max(2, round((foot - top) / 24))
    high = (foot - top) / rows
    for r in range(rows):
        if r: s.p([(x0, top + r * high), (x1, top + r * high)], 'none', STONE[1], 1.6, .6)
        x = x0 + (16 if r % 2 else 38)
        while x < x1 - 4:
            s.p([(x, top + r * high), (x, top + (r + 1) * high)], 'none', STONE[1], 1.6, .6)
            x += 46
    s.p([(x0 - 3, top + 3), (x1 + 3, top + 3), (x1 + 3, top - 9), (x0 - 3, top - 9)],
        s.down(tone(STONE, lit + .4), tone(STONE, lit + .08)), INK, 1.6)


def pillar(s, tall=270, wide=66):
    """Its foot at 0 0, with a ball on it."""
    a = wide / 2
    s.p([(-a, 0), (-a, -tall), (a, -tall), (a, 0)], s.across(tone(STONE, .84), tone(STONE, .56), tone(STONE, .3)), INK,
        2.4)
    for y in range(44 - tall, -44, 44): s.p([(-a + 2, y), (a - 2, y)], 'none', STONE[1], 2.6, .7)
    stone_block(s, -a - 9, -tall - 18, a + 9, -tall, .72)
    s.disc(0, -tall - 38, 22, '#a5a290')


# ---- The angel

VASE = 138, -16  # the middle of its rim


def angel_wing(s, k):
    with s.g(scale=(k, 1)):
        s.solid('M22 -96Q60 -196 150 -238Q206 -240 210 -190Q214 -120 176 -60L164 -74L156 -22L138 -42L124 12L106 -14L88 '
            '34L64 0Q34 -30 22 -96Z', '#a9aa98', 2.4)
        s.mark('M44 -90Q84 -170 186 -214M54 -62Q104 -136 196 -168M62 -34Q116 -96 190 -120M156 -24Q164 -60 160 -96'
            'M124 10Q130 -30 126 -64M88 32Q94 -6 90 -36', '#4e5044', 3.2, .7)


def angel(s):
    """It holds a vase out; on its plinth are the family's arms. From -240 to 262."""
    s.shadow(0, 262, 250, 26, .5)
    angel_alone(s)
    angel_plinth(s)
    vase(s)


def angel_alone(s):
    angel_wing(s, -1)
    angel_wing(s, 1)
    s.solid('M-38 -112Q0 -128 38 -112Q52 -60 46 -10Q58 40 68 92H-68Q-58 40 -46 -10Q-52 -60 -38 -112Z', '#d6d6c4', 2.4)
    s.mark('M-24 -4Q-34 40 -38 88M-6 6Q-8 50 -10 88M16 4Q22 44 22 88M36 -2Q44 40 48 86', '#6a6b5c', 3.4, .65)
    s.mark('M-44 -12Q0 8 44 -12', '#6a6b5c', 4, .7)
    s.solid('M-40 -106Q-62 -84 -60 -44Q-56 -22 -26 -30L-8 -44L-16 -56L-36 -50Q-34 -74 -24 -92Z', '#dedecc', 2.2)
    s.solid('M30 -108Q58 -104 78 -70Q96 -44 122 2Q130 16 116 20Q104 22 96 10Q72 -20 40 -64Z', '#dedecc', 2.2)
    s.solid('M-13 -126H13V-104Q0 -96 -13 -104Z', '#c4c4b0', 2)
    s.solid('M-28 -160Q-28 -122 0 -116Q28 -122 28 -160Q26 -190 0 -190Q-26 -190 -28 -160Z', '#e0e0d0', 2.2)
    s.solid('M-34 -138Q-40 -196 0 -200Q40 -196 34 -138Q30 -168 8 -178Q-22 -172 -34 -138Z', '#b3b39e', 2.2)
    s.mark('M-18 -152q6 5 12 0M6 -152q6 5 12 0M-5 -132q5 3 10 0', '#4e5044', 2.8, .85)


def angel_plinth(s):
    stone_block(s, -186, 88, 186, 112, .82, 2.4)
    stone_block(s, -168, 112, 168, 232, .62, 2.4)
    stone_block(s, -200, 232, 200, 262, .7, 2.4)
    items.arms(s, 0, 172, 2)
    for x in (-104, 104): niche(s, x)
    moss(s, -186, 94, 110, 3)
    moss(s, 96, 94, 80, 4)
    grass_at(s, -214, 214, 264, 4)


def niche(s, x):
    """In the plinth; what lies in it is drawn by whoever draws."""
    s.p([(x - 50, 120), (x + 50, 120), (x + 50, 226), (x - 50, 226)], s.down('#050604', STONE[1]), INK, 3)


def slabs(s, down=0):
    """They shut the niches, until the vase is heavy enough."""
    for x in (-104, 104):
        with s.inside([(x - 52, 118), (x + 52, 118), (x + 52, 228), (x - 52, 228)]), s.g(at=(0, down)):
            stone_block(s, x - 50, 120, x + 50, 226, .8, 3)
            s.p(f'M{x - 34} 136H{x + 34}V210H{x - 34}Z', 'none', STONE[1], 3, .6)
            s.p(f'M{x} 150L{x + 18} 173L{x} 196L{x - 18} 173Z', STONE[2], INK, 2)


def vase(s):
    x, y = VASE
    s.solid(f'M{x - 28} {y}Q{x - 34} {y + 40} {x - 10} {y + 52}L{x - 20} {y + 66}H{x + 20}L{x + 10} {y + 52}'
        f'Q{x + 34} {y + 40} {x + 28} {y}Z', '#8f9a78', 2.2)
    s.mark(f'M{x - 26} {y + 16}H{x + 26}M{x - 24} {y + 24}H{x + 24}', '#3a4230', 2.6, .7)
    s.oval(x, y, 30, 9, '#1a1f12', INK, 2.2)
    s.p(f'M{x - 30} {y}a30 9 0 0 0 60 0', 'none', '#cdd6b0', 3.4)


def bouquet(s, x=VASE[0], y=VASE[1] - 42, size=1.08): s.lay(items.flowers, x, y, size, 0, high=0)


# ---- The clock monument

CLOCK = 0, -42  # the middle of its face


def monument(s):
    """An owl without wings over a clock; below it two small doors, a niche for a tablet, and a box at the side. From
    -240 to 250."""
    s.shadow(10, 246, 230, 24, .5)
    stone_block(s, 124, 20, 232, 222, .56, 2.4)
    s.p([(142, 44), (222, 44), (222, 206), (142, 206)], s.down('#050604', STONE[1]), INK, 3)
    s.p([(142, 126), (222, 126)], 'none', STONE[4], 6)
    s.p('M-132 226V-60Q-130 -112 0 -118Q130 -112 132 -60V226Z', s.across(tone(STONE, .9), tone(STONE, .7),
        tone(STONE, .4)), INK, 2.6)
    s.p('M-124 218V-58Q-120 -104 0 -110', 'none', HIGH, 3, .55)
    chamber(s)
    s.p('M-104 140H104V206H-104Z', s.down(STONE[1], STONE[3]), INK, 3)
    s.p('M-90 154l10 -6M90 154l-10 -6M-90 192l10 6M90 192l-10 6', 'none', STONE[4], 4)
    stone_block(s, -164, 222, 246, 250, .78, 2.4)
    moss(s, -160, 228, 100, 8)
    grass_at(s, -176, 256, 252, 7)
    owl(s)
    clock(s)


def chamber(s):
    """Below the clock. Its doors, when they are open, stand at both sides."""
    s.p('M-106 24H106V128H-106Z', s.down('#060805', '#25301f'), INK, 3)
    s.p('M-84 108H84L106 128H-106Z', s.down(STONE[4], STONE[3]), INK, 2)
    for k in (-1, 1):
        s.p([(k * 106, 24), (k * 88, 34), (k * 88, 120), (k * 106, 128)], s.across(PATINA[3], PATINA[4]), INK, 2.4)


def doors(s, apart=0):
    """They open towards the sides."""
    for k in (-1, 1):
        x = k * 104 * apart
        s.p([(k * 106, 24), (x, 24 + 6 * apart), (x, 128 - 6 * apart), (k * 106, 128)], s.slant(PATINA[5], PATINA[3],
            PATINA[1]), INK, 2.6)
        at = lambda u, v: (k * 106 + (x - k * 106) * u, v + (76 - v) * .11 * apart * u)
        s.p([at(.13, 38), at(.87, 38), at(.87, 114), at(.13, 114)], 'none', PATINA[1], 3.4, .8)
        s.disc(*at(.89, 76), max(2, 6 * (1 - apart)), 'brass', 6, 1.6)


def owl(s):
    """It lacks its wings: two sockets of brass are left."""
    s.solid('M-44 -116Q-60 -170 -42 -206L-50 -240L-20 -224Q0 -230 20 -224L50 -240L42 -206Q60 -170 44 -116Z', '#9a9c84',
        2.4)
    for k in (-1, 1):
        s.disc(19 * k, -194, 17, '#d9d8bc', None, 2)
        s.disc(19 * k, -194, 9, '#e2a02c', None, 1.6)
        s.dot(19 * k, -194, 4.4, INK)
        s.disc(49 * k, -152, 9, 'brass', None, 1.8)
        s.mark(f'M{10 * k} -116v-8M{22 * k} -116v-8', '#e8c070', 5, 1)
    s.solid('M0 -192L9 -176L0 -164L-9 -176Z', '#e0a850', 1.8)
    s.mark('M-26 -156q8 10 16 0q10 10 20 0q8 10 16 0M-22 -138q8 10 14 0q8 10 16 0q6 10 14 0', '#4c4e3c', 3, .7)


def owl_wings(s, up=0, apart=0):
    """In their sockets."""
    for k in (-1, 1): s.lay(items.owl_wing, k * (40 + apart), -130 - up, 1.12, 0, high=0, k=k)


def clock(s, turn=-150):
    """It has stopped at twenty past seven, unless somebody winds it up."""
    x, y = CLOCK
    s.disc(x, y, 62, 'brass', None, 2.4)
    s.disc(x, y, 52, '#f1e6c0', None, 2)
    for i in range(12):
        (a, b), (c, d) = things.polar(46, i * 30), things.polar(38 if i % 3 else 32, i * 30)
        s.mark(f'M{x + a:.1f} {y + b:.1f}L{x + c:.1f} {y + d:.1f}', INK, 5 if i % 3 == 0 else 3, .9)
    for way, long, wide in ((turn + 180, 40, 5), (turn * .3 + 170, 27, 7)):
        a, b = things.polar(long, way)
        s.mark(f'M{x} {y}L{x + a:.1f} {y + b:.1f}', INK, wide, 1)
    s.disc(x, y, 7, '#2a1c12', None, 1.6)  # here it is wound up


def clock_key(s, turn=0):
    """Its shaft is in the clock, so one sees the wings from the front."""
    s.lay(items.winding_key, CLOCK[0], CLOCK[1] + 4, .74, 180 + turn, high=0)


def side_lid(s, shut=True):
    """Of the box at the side."""
    if shut:
        stone_block(s, 136, 36, 228, 212, .74, 3)
        s.p('M150 52H214V196H150Z', 'none', STONE[1], 3, .6)
        return s.p('M182 100L198 124L182 148L166 124Z', STONE[2], INK, 2)
    s.p([(228, 36), (228, 212), (262, 232), (262, 18)], s.across(tone(STONE, .8), tone(STONE, .5)), INK, 3)


def tablet(s, x=0, y=173, size=1.4): s.lay(items.tablet, x, y, size, 0, high=0)


# ---- The founder's tomb

LOOP, KEYHOLE, ROBOT = (0, -70), (0, 66), (226, 92)


def vault(s):
    """Two columns and a gable; its door is drawn by tomb_door. From -310 to 290, its foot at 250."""
    s.shadow(0, 256, 320, 30, .55)
    s.p([(-240, 214), (-240, -190), (240, -190), (240, 214)], s.across(tone(STONE, .72), tone(STONE, .54),
        tone(STONE, .3)), INK, 2.6)
    for i in range(1, 9): s.p([(-238, -190 + i * 45), (238, -190 + i * 45)], 'none', STONE[1], 2.4, .45)
    for x in (-186, 186):
        s.p([(x - 30, 200), (x - 26, -170), (x + 26, -170), (x + 30, 200)], s.across(tone(STONE, .98), tone(STONE, .74),
            tone(STONE, .38)), INK, 2.6)
        for u in (-12, 2, 15): s.p([(x + u, 190), (x + u, -160)], 'none', STONE[2], 3, .5)
        stone_block(s, x - 40, -194, x + 40, -168, .8, 2.4)
        stone_block(s, x - 40, 196, x + 40, 220, .74, 2.4)
    s.p([(-276, -200), (0, -306), (276, -200)], s.slant(tone(STONE, .9), tone(STONE, .66), tone(STONE, .4)), INK, 3)
    s.p([(-206, -210), (0, -288), (206, -210)], s.down(STONE[2], STONE[3]), INK, 2.4)
    items.arms(s, 0, -240, 1.5)
    stone_block(s, -282, -206, 282, -188, .86, 2.4)
    for i, y in enumerate((218, 236)): stone_block(s, -250 - i * 24, y, 250 + i * 24, y + 20, .8 - i * .08, 2.4)
    moss(s, -276, -190, 110, 2)
    moss(s, 130, -190, 130, 6)
    grass_at(s, -300, -120, 258, 3)
    grass_at(s, 130, 300, 258, 5)


def doorway(lift=0): return f'M-104 218V-90Q-100 -158 0 -164Q100 -158 104 -90V218Z'


def tomb_door(s, loop=False, key=None, opened=0):
    """Of bronze, with a hollow like a loop and a keyhole. `opened`: how far it has turned on its hinges, at the right."""
    s.p('M-122 218V-92Q-116 -174 0 -182Q116 -174 122 -92V218Z', s.across(tone(STONE, 1), tone(STONE, .7)), INK, 3)
    s.p(doorway(), s.down('#050604', '#20180e'), INK, 3)
    if opened: tomb_stairs(s)
    if opened == 1:
        s.p([(104, 218), (104, -92), (48, -66), (48, 176)], s.across(PATINA[2], PATINA[4]), INK, 3)
        with s.g(at=(76, -26), scale=(.34, .9)): s.lay(items.eternal_life, 0, 0, 1, 0, high=0)
    else:
        with s.g(at=(76 * opened, 0), scale=(1 - .73 * opened, 1)): tomb_leaf(s, loop, key)


def tomb_stairs(s):
    s.glow(0, 120, 120, 150, LAMP[3], .75)
    for i in range(5):
        w, y = 92 - i * 11, 204 - i * 24
        s.p([(-w, y), (w, y), (w - 8, y - 22), (8 - w, y - 22)], s.down(mix(STONE[4], LAMP[3], .3), STONE[2]), INK, 2)


def tomb_leaf(s, loop, key):
    s.p(doorway(), s.slant(PATINA[4], PATINA[3], PATINA[1]), INK, 3)
    s.p('M-88 204V-84Q-84 -142 0 -148Q84 -142 88 -84V204Z', 'none', PATINA[1], 4, .8)
    s.p('M-84 -6H84M-84 128H84', 'none', PATINA[1], 5, .8)
    for x in (-94, 94):
        for y in (-60, 20, 110, 196): s.disc(x, y, 5, 'brass', None, 1.4)
    x, y = LOOP
    hollow = f'M{x} {y}c20 -34 60 -32 60 0c0 32 -40 34 -60 0c-20 -34 -60 -32 -60 0c0 32 40 34 60 0'
    s.p(hollow, 'none', PATINA[5], 25, .7)
    s.p(hollow, 'none', '#0a100c', 20)
    x, y = KEYHOLE
    s.disc(x, y, 34, 'brass', 42, 2.4)
    s.dot(x, y - 8, 11, '#0a0806')
    s.patch(f'M{x - 5} {y - 6}h10l7 30h-24Z', '#0a0806')
    if loop: s.lay(items.eternal_life, *LOOP, 1.06, 0, high=0)
    if key is not None: s.lay(items.tomb_key, KEYHOLE[0], KEYHOLE[1] + 8, 1.1, key, high=0)


def robot(s, awake=False):
    """Much too new for this place. Asleep its eye is shut. From -110 to 90."""
    s.shadow(0, 88, 70, 12, .6)
    for k in (-1, 1): s.wire(f'M{k * 18} 30L{k * 42} 60L{k * 36} 84', 9, 'iron')
    for k in (-1, 1): s.disc(k * 38, 84, 16, '#e8842f', 8, 1.8)
    s.wire('M0 -36V-6', 16, 'iron')
    s.solid('M-42 -16Q-40 -32 -24 -32H24Q40 -32 42 -16L34 30Q30 42 16 42H-16Q-30 42 -34 30Z', '#dfe6e0', 2)
    s.mark('M-28 10H28M-26 20H26', '#3b7f9c', 5, .9)
    s.wire('M18 -80L28 -102', 4, 'silver', 1.4)
    s.disc(28, -104, 6, '#ff5a3c' if awake else '#3a2a28', None, 1.6)
    s.solid('M-38 -60Q-38 -90 0 -92Q38 -90 38 -60Q36 -32 0 -30Q-36 -32 -38 -60Z', '#e8842f', 2)
    s.disc(-4, -60, 20, '#232a2c', None, 2)
    s.disc(-4, -60, 14, '#fff0a0' if awake else '#2c3638', None, 1.4)
    if awake: return
    s.solid('M-24 -60Q-22 -80 -4 -80Q14 -80 16 -60Q-4 -50 -24 -60Z', '#b8621e', 1.8)
    s.mark('M-10 -2L2 6L-8 12L6 22', '#4a3a30', 3, .9)


def robot_light(s):
    """It falls before the door."""
    s.p([(-8, -74), (-8, -46), (-300, 120), (-236, -150)], s.across(('#fff0a0', .08), ('#fff0a0', .62)))
    s.glow(-4, -60, 60, 60, '#fff0a0', .8)


# ---- The ancient tree

CLEFT, RESIN = (84, 30), (-150, 96)
OPENING = 'M0 190Q-106 150 -98 10Q-90 -120 6 -168Q96 -116 100 14Q100 150 0 190Z'


def limb(s, points, widths, ramp=BARK, fade=False, lit=.62):
    """A bough. With `fade` its first end melts into what is under it."""
    d = tube(points, widths)
    if not fade: s.p(d, s.slant(tone(ramp, lit + .2), tone(ramp, lit), tone(ramp, lit - .3)), INK, 2.4)
    else: s.p(d, s.down((0, tone(ramp, lit + .04), 1), (.6, tone(ramp, lit), 1), (1, tone(ramp, lit - .08), 0)))
    s.p(smooth([(x - w * .22, y - w * .1) for (x, y), w in list(zip(points, widths))[1 if fade else 0:]]), 'none',
        ramp[5], max(1.4, widths[0] * .05), .35)


TRUNK = ('M-356 262Q-250 226 -214 120Q-184 0 -214 -110Q-236 -200 -300 -280{}300 -280Q226 -190 214 -100Q196 0 226 110'
    'Q262 226 366 262Q270 242 214 264Q160 236 96 270Q30 244 -40 268Q-110 238 -170 266Q-250 244 -356 262')


def monument_light(s):
    """A red glass with a candle, its foot at 0 0. Somebody still comes here, then."""
    s.shadow(0, 0, 30, 6, .7, DARK)
    s.p('M-8 -2V-32H8V-2Z', s.across('#f2e4c4', '#b89a70'), INK, 1.6)
    s.p('M0 -50Q9 -40 5 -33H-5Q-9 -40 0 -50Z', '#ffe9a8', '#ff9a48', 2)
    s.p('M-17 -52Q-20 -4 -15 0H15Q20 -4 17 -52Z', '#e05a34', INK, 2.2, .42)
    s.p('M-12 -46Q-14 -20 -11 -8', 'none', '#ffe0b0', 2.4, .8)
    s.p('M-20 -54H20L10 -66H-10Z', BARK[3], INK, 2)


def trunk_light(s):
    """The trunk as it lights up. Towards its boughs the light goes out."""
    def light(op): return s.down((0, '#ffe69e', 0), (.4, '#ffe69e', op), (1, '#ffe69e', op))
    s.p(TRUNK.format('L') + 'Z', light(.16))
    for w, op in ((30, .08), (20, .14), (11, .3), (4, .9)): s.p(TRUNK.format('M'), 'none', light(op), w)


def trunk(s):
    """With a cleft as high as a man. Its top is left open for boughs. From -270 to 260."""
    s.shadow(0, 250, 360, 34, .6)
    s.p(TRUNK.format('L') + 'Z', s.across(BARK[4], tone(BARK, .68), BARK[3], BARK[2], BARK[1]))
    s.p(TRUNK.format('M'), 'none', INK, 3)
    for d, w in (('M-196 220Q-150 80 -178 -60T-230 -260', 6), ('M-130 244Q-100 110 -126 -20T-150 -270', 5),
            ('M-70 250Q-60 190 -50 170M-60 -130Q-70 -200 -60 -274', 5), ('M180 230Q186 120 196 40T230 -250', 6),
            ('M120 246Q140 220 150 200M160 -110Q150 -200 166 -274', 5), ('M30 -170Q20 -220 30 -276', 5),
            ('M-290 246Q-230 200 -200 150M290 244Q240 210 214 170', 5)):
        s.p(d, 'none', BARK[1], w, .75)
        s.p(d, 'none', BARK[5], 1.6, .3)
    with s.g(at=CLEFT):
        s.p(OPENING, s.down('#050604', '#18200f'), BARK[5], 9)
        with s.inside(OPENING):
            for d in ('M-90 120Q-20 60 -50 -20T20 -150', 'M80 150Q20 70 60 0T-10 -140', 'M-90 -30Q0 -10 40 60T100 90',
                    'M-60 180Q0 110 90 -60'): s.p(d, 'none', BARK[2], 9, .8)
        s.p(OPENING, 'none', INK, 3)
    for x, wide, seed in ((-350, 160, 3), (-60, 130, 5), (190, 170, 7)): grass_at(s, x, x + wide, 262, seed)


EDGES = ((-300, -280), (-244, -200), (-214, -110), (-198, 0), (-214, 120), (-262, 200), (-356, 262))


def grain(u, y):
    """Where the bark has grown to at that height; u is -1 at the left edge of the trunk and 1 at the right one."""
    for (x0, y0), (x1, y1) in zip(EDGES, EDGES[1:]):
        if y <= y1 or y1 == 262: return -u * (x0 + (x1 - x0) * (y - y0) / (y1 - y0))


def bark(s, ridges=34, top=-290):
    """As deep as a hand. It flows down into the roots."""
    rnd = random.Random(12)
    for i in range(ridges):
        u, y = -.97 + i * 1.97 / ridges, top - rnd.uniform(0, 60)
        while y < 255:
            long = rnd.uniform(50, 130)
            run = [(grain(u + math.sin(v * .03 + i) * .012, v), v) for v in (y, y + long * .33, y + long * .66,
                y + long)]
            for colour, w, side, op in ((BARK[1], rnd.uniform(4, 8), 0, .75), (BARK[5], 2, -4, .34)):
                s.p(smooth([(x + side, v) for x, v in run]), 'none', colour, w, op)
            y += long + rnd.uniform(6, 26)


IRON_BARK = ['#0e1214', '#23292c', '#434c4f', '#6c7678', '#a0a9a8', '#e2e8e4']
GROWN = (((-128, 122), (-60, 96), (-6, 120), (60, 84), (128, 104)),
    ((-128, 20), (-60, 50), (0, 20), (64, 40), (130, -6)),
    ((-120, -76), (-50, -40), (10, -70), (70, -40), (122, -84)),
    ((-66, 200), (-70, 110), (-30, 30), (-60, -60), (-30, -160)),
    ((70, 190), (40, 110), (66, 20), (30, -70), (50, -152)), ((-110, 70), (-40, 0), (40, -20), (100, -130)))


def iron_boughs(s, cut=0):
    """They have grown across the cleft, as hard as iron. So many are cut."""
    with s.g(at=CLEFT):
        for i, points in enumerate(GROWN):
            if i < cut: continue
            widths = [9, 21, 20, 17, 6][:len(points) - 1] + [6]
            for (x, y), up in zip(points[1:-1], (-1, 1, -1)):  # twigs
                limb(s, [(x, y), (x + 16, y + 14 * up), (x + 20, y + 34 * up)], [11, 7, 2], IRON_BARK)
            limb(s, points, widths, IRON_BARK)


STUMPS = (-100, 112, -6), (-98, 30, 18), (-90, -66, 24), (100, 20, 166), (96, 94, 196), (90, -64, 150)


def stumps(s):
    """What the saw has left, still hot."""
    with s.g(at=CLEFT):
        for x, y, turn in STUMPS:
            with s.g(at=(x, y), turn=turn):
                s.wire('M-18 0H14', 19, '#7c8587', 2)
                s.disc(16, 0, 5, '#ff9a5c', 10, 1.6)


def resin(s, scraped=False):
    with s.g(at=RESIN):
        s.p('M-52 -40Q-40 -78 2 -74Q50 -76 56 -30Q66 10 44 40Q46 84 32 90Q20 84 22 58Q0 66 -12 56Q-14 104 -26 106'
            'Q-40 100 -36 50Q-66 20 -52 -40Z', s.slant(AMBER[4], AMBER[3], AMBER[2], AMBER[1]), INK, 2.4)
        s.p('M-40 -36Q-30 -62 -2 -62', 'none', AMBER[5], 6, .9)
        if scraped: s.p('M-30 -34Q0 -60 34 -32Q42 8 22 34Q-4 44 -26 28Q-40 0 -30 -34Z', BARK[1], AMBER[1], 4)

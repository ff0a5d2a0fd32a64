"""The lake before the order drained it: the arch of the elements where the fall will be, a boat, a thicket, and a stone
cup before a small door."""
import items
import things
import undergroundlake as lake
from kit import *
from undergroundlake import rect

# Rock that has never seen the sun: blue where it is dark, and warm where a light falls in.
COLOURS = CHAPTER['extra'] | dict(stone=['#06141c', '#132833', '#2b4752', '#56726f', '#9cab98', '#f0ebca'], dark='#020b11')
s = lake.sheet(COLOURS, water='wall')
ARCH, BOAT, THICKET, CUP = (683, 442), (506, 574), (322, 608), (976, 590)  # where they stand
HOT = 846, 446  # where the rock glows
FIRE, EARTH, WATER = (-200, -262), (0, -376), (200, -262)  # the hollows in the arch
ELEMENTS = dict(fire=(FIRE, items.fire_stone, '#ff8a3c'), earth=(EARTH, items.earth_stone, '#a8e45c'),
    water=(WATER, items.water_stone, '#6cd8ff'))
GATE = [(-112, 0), (-116, -190), (-84, -262), (0, -300), (84, -262), (116, -190), (112, 0)]


def t(mat, v): return lake.t(s, mat, v)
def edge(mat): return t(mat, .03)


# ---- The arch: 600 x 440, its foot at 0 0

STONES = ([(-286, 8), (-280, -98), (-112, -104), (-106, 8)], [(-272, -94), (-282, -200), (-116, -192), (-114, -100)],
    [(-286, -196), (-262, -338), (-138, -352), (-80, -262), (-114, -188)],
    [(-148, -346), (-110, -436), (112, -440), (146, -346), (82, -258), (0, -300), (-84, -258)])


def arch():
    s.shadow(0, 6, 340, 30, .6)
    for i, stone in enumerate(STONES):
        for side in (-1, 1) if i < 3 else (1,):
            shape = [(x * side, y) for x, y in stone]
            s.p(shape, s.slant(t('stone', .92), t('stone', .66), t('stone', .36)), edge('stone'), 4)
            x, y = shape[1]
            s.p([(x + 8 * side, y + 7), (shape[2][0] - 8 * side, shape[2][1] + 7)], 'none', t('stone', .99), 4, .7)
    worn()
    for name in ELEMENTS: hollow(name)


def worn():
    """Cracks and moss: it is old already."""
    for d in ('M-262 -30l26 -14l10 -24l24 -6', 'M-150 -190l-16 22l8 20l-18 14', 'M276 -142l-30 10l-12 22l-22 4',
            'M140 -8l14 -28l24 -8', 'M-92 -424l14 22l-8 18l16 20', 'M240 -330l-20 16l-26 -4', 'M92 -306l-10 -18l8 -18'):
        s.p(d, 'none', t('stone', .14), 4, .8)
        with s.g(at=(3, 4)): s.p(d, 'none', t('stone', .96), 2.4, .6)
    for i, (x, y, w) in enumerate(((-216, -346, 90), (70, -438, 110), (250, -100, 80), (-236, 4, 100),
            (196, 6, 120))):
        lake.moss_patch(s, x, y, w, i)


def hollow(name):
    (x, y), _, colour = ELEMENTS[name]
    s.oval(x, y, 50, 50, s.down(t('stone', .04), t('stone', .36)), edge('stone'), 4)
    s.p(f'M{x - 40} {y + 34}Q{x} {y + 64} {x + 40} {y + 34}', 'none', t('stone', .98), 4, .8)
    sign = dict(fire='M0 -28Q26 0 16 22Q0 32 -16 22Q-26 4 -8 -6Q-2 -14 0 -28Z',
        earth='M-22 24Q-28 -18 24 -26Q24 20 -22 24ZM-22 24L10 -12',
        water='M-28 -8q14 -16 28 0t28 0M-28 12q14 -16 28 0t28 0')[name]
    with s.g(at=(x, y)): s.p(sign, 'none', mix(colour, t('stone', .5), .35), 5)


def stone_in(name, size=1, lit=True):
    (x, y), thing, colour = ELEMENTS[name]
    if lit: s.glow(x, y, 110, 110, colour, .8)
    s.lay(thing, x, y, .98 * size, high=0)


def gate():
    s.p(GATE, s.down(t('wall', .02), t('wall', .2)))
    with s.inside(GATE): lake.passage(s, 420, 470)


def embers():
    x, y = HOT
    s.glow(x, y + 4, 60, 34, '#ff7a2c', .8)
    s.oval(x, y + 8, 30, 9, s.round('#ffd86c', '#f06a1c', '#4a140a'), '#1a0a06', 2)


def lightning(phase=0):
    """From side to side; nobody passes."""
    rnd = random.Random(40 + phase)
    s.glow(0, -140, 150, 190, '#9ae8ff', .65)
    for k in range(5):
        y = -34 - k * 50
        bolt = [(-112 + i * 32, y + (rnd.uniform(-26, 26) if 0 < i < 7 else 0)) for i in range(8)]
        for colour, w, op in (('#2a9ad8', 15, .4), ('#8ae4ff', 8, .9), ('#ffffff', 3.4, 1)):
            s.p(line(bolt, False), 'none', colour, w, op)


def all_lit():
    for name in ELEMENTS: stone_in(name)
    s.p(GATE, 'none', '#fff0a8', 9, .9)
    s.glow(0, -130, 190, 220, '#ffe89a', .5)


# ---- The boat: 680 long; the middle of its chest at 0 0

LID = [(-116, -62), (116, -62), (130, 46), (-130, 46)]


def hull():
    s.oval(0, 178, 330, 26, s.m['dark'], op=.5)
    s.p('M-344 -52Q-200 54 0 58Q200 54 344 -52Q200 -76 0 -78Q-200 -76 -344 -52Z', s.down(t('wood', .1),
        t('wood', .36)), edge('wood'), 4)
    for side in (-1, 1):
        s.p([(side * x, y) for x, y in ((176, -70), (216, -66), (226, 30), (174, 44))], s.down(t('wood', .6),
            t('wood', .82)), edge('wood'), 3)
    chest()
    side = 'M-344 -52Q-270 150 -150 172Q0 192 150 172Q270 150 344 -52Q200 52 0 56Q-200 52 -344 -52Z'
    s.p(side, s.down(t('wood', .86), t('wood', .54), t('wood', .2)), edge('wood'), 4)
    with s.inside(side):
        for y in (94, 132): s.p(f'M-344 {y - 100}Q-200 {y} 0 {y + 4}Q200 {y} 344 {y - 100}', 'none', edge('wood'), 3.4)
    s.p('M-344 -52Q-200 52 0 56Q200 52 344 -52', 'none', t('gold', .62), 9)
    s.p('M-344 -55Q-200 49 0 53Q200 49 344 -55', 'none', t('gold', .9), 3)


def chest():
    s.p(LID, s.down('#0a0c08', t('cloth', .3)), edge('wood'), 4)
    s.p([(-130, 44), (130, 44), (124, 100), (-124, 100)], s.down(t('wood', .7), t('wood', .3)), edge('wood'), 4)


CARP = ('M22 22Q46 18 50 44Q34 40 30 48Q20 46 14 32Z', 'M-6 -30Q8 -46 22 -36Q20 -20 8 -14Z',
    'M-26 -2Q-40 10 -34 22Q-18 20 -12 8Z', 'M-42 -34Q-20 -52 6 -26Q26 -4 24 30L14 34Q-2 18 -22 4Q-44 -10 -42 -34Z')


def carp_hollow(x, black):
    s.oval(x, -8, 48, 40, '#12161c' if black else '#f0eadc', t('gold', .62), 5)
    with s.g(at=(x, -8), scale=-.74 if black else .74):
        for part in CARP: s.p(part, '#3c4a5e' if black else '#b8ac94', '#8c9cb4' if black else '#6a5a44', 3)


def lid(carps=()):
    s.p(LID, s.slant(t('cloth', .72), t('cloth', .5), t('cloth', .3)), edge('cloth'), 4)
    s.p([(x * .93, y * .88) for x, y in LID], 'none', t('gold', .7), 4)
    for x, black in ((-62, True), (62, False)):
        carp_hollow(x, black)
        if black in carps: s.lay(items.carp, x, -8, .82, high=0, black=black)


def open_lid():
    """Pushed back, with both carps still in it."""
    with s.g(at=(0, -112), scale=(.96, .82)): lid((True, False))


# ---- The thicket: 440 x 300, its foot at 0 0

def thicket(left=-200, right=200, tall=lambda x: 250 - abs(x) * .5, seed=4, gap=None):
    """Willow shoots, row before row, and canes across them: nobody gets through. `gap`: an x where the shoots part."""
    rnd = random.Random(seed)
    s.shadow((left + right) / 2, 8, (right - left) / 2 + 30, 26, .7)
    for row, (y, lit, long) in enumerate(((-26, .02, 1.16), (-8, .16, .96), (8, .32, .62), (18, .46, .34))):
        x = left + 14 * (row % 2)
        while x < right:
            if gap is None or row == 0 or row == 3 or abs(x - gap) > 46:
                away = 0 if gap is None or row == 0 else 26 * math.copysign(max(0, 1 - abs(x - gap) / 120), x - gap)
                shoot(rnd, x, y + rnd.uniform(-5, 5), rnd.uniform(-15, 15) + away + (x - (left + right) / 2) * .05,
                    tall(x) * long * rnd.uniform(.84, 1.12), lit)
            x += rnd.uniform(20, 32) * (right - left + 400) / 800
        if row == 1: canes(rnd, left, right, tall)
    for _ in range(int((right - left) / 16)):
        x = rnd.uniform(left - 10, right + 10)
        with s.g(at=(x, 24 + rnd.uniform(-6, 8)), turn=rnd.uniform(-50, 50)):
            s.p('M-9 2Q-12 -18 -4 -34Q2 -18 0 2ZM0 2Q4 -22 14 -30Q14 -12 8 2Z', s.down(t('leaf', .7), t('leaf', .3)),
                t('leaf', .04), 1.6)


def canes(rnd, left, right, tall):
    """Brambles: they rise, bend over and root again."""
    for i in range(int((right - left) / 62)):
        x, way = rnd.uniform(left + 20, right - 20), rnd.choice((-1, 1))
        high, wide = tall(x) * rnd.uniform(.5, .86), rnd.uniform(90, 170) * way
        bend = lambda k: (x + wide * k, 6 - high * 4 * k * (1 - k) * (1.1 - .3 * k))
        cane = [bend(k / 8) for k in range(9)]
        s.p(smooth(cane), 'none', '#140c0c', 8)
        s.p(smooth(cane), 'none', '#7c4a3c', 4.6)
        for u, v in cane[1:-1]: s.p([(u - 3, v), (u + 2 * way, v - 10), (u + 4, v + 1)], '#b07858', '#140c0c', 1.2)


def shoot(rnd, x, y, lean, long, lit):
    """Straight, with narrow leaves on both sides."""
    with s.g(at=(x, y), turn=lean):
        s.wire(f'M0 0Q{n(-lean * .1)} {n(-long / 2)} 0 {n(-long)}', 5, mix('#3c2c20', '#9a7848', lit * 2), 1.4)
        for k in range(int(long / 21)):
            v = -16 - k * 21
            if -v > long: break
            for side in (-1, 1):
                own = lit + rnd.uniform(-.07, .12)
                with s.g(at=(0, v + side * 5), turn=side * rnd.uniform(30, 56)):
                    s.p('M0 2Q10 -18 0 -46Q-10 -18 0 2Z', s.down(t('leaf', own + .24), t('leaf', own)),
                        t('leaf', max(0, own - .3)), 1.5)


def dug_earth():
    """Fresh earth beside cut turf, with the marks of a spade: it has been thrown back in a hurry."""
    rnd = random.Random(5)
    s.shadow(0, 44, 180, 34, .6)
    for x, y, turn in ((-142, 26, -10), (138, 34, 14), (96, 66, 4)):
        with s.g(at=(x, y), turn=turn):
            s.p(rect(-36, -12, 36, 18), s.down('#7a5434', '#38241a'), edge('wood'), 3)
            s.p('M-38 -8L-34 -26L-26 -12L-18 -30L-10 -12L0 -32L8 -12L16 -28L24 -12L34 -26L38 -8Z', s.down(t('leaf', .8),
                t('leaf', .4)), t('leaf', .04), 2)
    s.p(smooth([(-132, 40), (-104, -4), (-64, -46), (-14, -66), (38, -58), (92, -24), (128, 36), (60, 66), (-60, 68)],
        True),
        s.slant('#a87c50', '#6e4a30', '#2c1a12'), edge('wood'), 3.4)
    for _ in range(60):
        x, y, r = rnd.uniform(-108, 104), rnd.uniform(-44, 54), rnd.uniform(5, 13)
        if x * x / 12000 + y * y / 3000 < 1:
            s.p([(x - r, y + r * .4), (x - r * .5, y - r * .6), (x + r * .5, y - r * .7), (x + r, y + r * .1),
                (x + r * .3, y + r * .7)],
                s.slant('#c49a68', '#5e3e28'), '#38241a', 1.6)


def pit():
    """What was buried there is gone, and the shovel stays."""
    s.oval(0, 0, 112, 50, s.down('#120a06', '#5a2c18'), '#1a0a06', 5)
    s.lay(items.shovel, 126, -52, 1.5, 14)


# ---- The cup, 220 x 260, and the door, 440 x 420; the middle of each at 0 0

LOCK = 0, 1, 3, 4  # the signs that open the door, from the left


def cup():
    """Its bowl bears the signs."""
    s.shadow(0, 128, 140, 24, .6)
    for shape in ('M-74 130L-54 92H54L74 130Z', 'M-26 96L-20 10H20L26 96Z'):
        s.p(shape, s.across(t('stone', .92), t('stone', .62), t('stone', .3)), edge('stone'), 4)
    s.p('M-112 -78Q-104 34 0 38Q104 34 112 -78Z', s.across(t('stone', .96), t('stone', .68), t('stone', .32)),
        edge('stone'), 4)
    for x, y, kind in zip((-70, -24, 24, 70), (-17, 0, 0, -17), LOCK):
        for dx, c, op in ((1.6, t('stone', .98), .8), (0, edge('stone'), 1)):
            with s.g(at=(x - 8 + dx, y - 18 + dx), scale=(.78, .74), op=op): s.p(SIGNS[kind], 'none', c, 5.4)
    s.oval(0, -78, 114, 46, s.down(t('stone', .98), t('stone', .7)), edge('stone'), 4)
    s.oval(*MOUTH, s.down('#4c9cb0', '#b4ecf0'), edge('stone'), 3)


MOUTH = 0, -76, 94, 34


def ice():
    """Frozen to the rim, with something blue in it."""
    s.oval(*MOUTH, s.slant('#ffffff', '#b4ecf0', '#5cacbe'), '#1c4c58', 3)
    s.oval(2, -74, 34, 15, '#2c84c8', op=.7)
    for d in ('M-80 -84L-44 -72L-30 -52', 'M-44 -72L-20 -98', 'M40 -98L52 -78L84 -70M52 -78L40 -52'):
        s.p(d, 'none', '#ffffff', 3.4, .95)


def niche():
    s.p(rect(-214, -206, 214, 214), s.slant(t('stone', .8), t('stone', .5)), edge('stone'), 4)
    for side in (-1, 1):
        for y in (-170, -40, 90): s.p([(side * 180, y), (side * 212, y + 2)], 'none', edge('stone'), 4)
    s.p(rect(-178, -170, 178, 204), s.down('#080c0a', t('wall', .3)), edge('stone'), 4)


def door():
    s.p(rect(-178, -170, 178, 204), s.slant(t('wood', .8), t('wood', .52), t('wood', .3)), edge('wood'), 4)
    for x in (-90, 0, 90): s.p([(x, -168), (x, 202)], 'none', edge('wood'), 4)
    for y in (-146, 176): s.p(rect(-178, y - 13, 178, y + 13), s.down(t('gold', .74), t('gold', .34)), edge('gold'), 3)
    s.p(rect(-130, -118, 130, 148), s.slant(t('wood', .44), t('wood', .26)), t('gold', .66), 11)
    s.p(rect(-123, -111, 123, 141), 'none', t('gold', .05), 2.4)
    for x in (-62, 0, 62): s.p([(x, -112), (x, 142)], 'none', t('wood', .06), 3)
    for (x, y), kind in zip(((-62, -52), (62, -52), (-62, 74), (62, 74)), LOCK):  # where the four signs have been
        s.p(rect(x - 42, y - 46, x + 42, y + 46), (t('wood', .82), .3), t('wood', .1), 2)
        with s.g(at=(x - 14, y - 34), scale=1.35, op=.5): s.p(SIGNS[kind], 'none', t('wood', .04), 5)
    for x in (-116, 116):
        for y in (-104, 134): s.oval(x, y, 5, None, t('wood', .02))


def lock():
    """Four columns of signs, and under each a button."""
    s.p(rect(-178, -170, 178, 204), s.slant(t('gold', .74), t('gold', .3)), edge('gold'), 4)
    s.p(rect(-166, -158, 166, -84), s.down('#5a6a64', '#31403c'), edge('gold'), 3)
    for i, x in enumerate((-123, -41, 41, 123)):
        s.p(rect(x - 33, -72, x + 33, 158), s.down('#e8dcb4', '#b8a478'), edge('gold'), 3)
        for row in range(4):
            with s.g(at=(x - 7, -64 + row * 56), scale=.72): s.p(SIGNS[LOCK[(i + row) % 4]], 'none', '#3a2418', 6)
        s.oval(x, 180, 22, 11, '#e0523c', '#3a0c08', 3)


def open_door():
    """Turned towards us, its hinges on the right."""
    with s.g(at=(142, 0), scale=(.2, 1)):
        door()
        s.p(rect(-178, -174, 178, 190), s.slant(t('gold', .74), t('gold', .4)), edge('gold'), 4)
        for x in (-130, -44, 44, 130): s.p(rect(x - 30, -80, x + 30, 150), t('paper', .7), edge('gold'), 3)


def lamp(colour):
    s.glow(0, -188, 90, 60, colour, .8)
    s.oval(0, -188, 24, 13, s.slant('#ffffff', colour), edge('stone'), 4)


# ---- The place

def near(name, at, scale, draw, *look):
    """What a close-up shows, seen from afar."""
    with s.g('spr_undergroundlakeext_' + name), s.g(at=at, scale=scale): draw(*look)


DOOR = (1032, 428)
AFAR = .56, .35, .46, .42, .44  # arch, boat, thicket, cup, door


def cliffs():
    """The shore's own walls, nearer than the lake's: one holds the steps, the other the door."""
    lake.rock(s, [(-10, 60), (170, 96), (300, 150), (392, 236), (388, 330), (410, 420), (398, 510), (340, 492),
        (230, 500), (120, 488), (-10, 494)], 62, .46,
        .36, .06, 15)
    lake.rock(s, [(1376, 120), (1210, 160), (1060, 230), (964, 300), (958, 400), (938, 470), (930, 544), (1040, 528),
        (1150, 532), (1260, 512), (1376, 500)], 62,
        .46, .36, .06, 18)


HEWN = [(236, 446), (238, 250), (262, 206), (302, 188), (342, 204), (366, 250), (368, 446)]


def way_up():
    """Steps to the throne hall, which is lit. They are cut into the rock, and so is their arch."""
    def inward(x, y, part): return x + (683 - x) * part, y + (320 - y) * part

    s.p(HEWN, s.across(t('stone', .16), t('stone', .4), mix(t('stone', .7), t('lamp', .6), .5)), edge('stone'), 4)
    with s.inside(HEWN):
        for x, y in HEWN[1:5]: s.p([(x, y), inward(x, y, .13)], 'none', edge('stone'), 2.4, .7)
        far = [inward(x, y, .13) for x, y in HEWN]
        s.p(far, s.down(t('lamp', .86), t('lamp', .7), t('lamp', .5)), edge('stone'), 2.4)
        s.glow(336, 270, 50, 60, '#fffbe0', .9)
        for i in range(7, -1, -1):  # the higher, the further away
            (left, y), back = inward(234, 438 - i * 17, .016 * i), inward(234, 438 - i * 17, .016 * (i + 1))
            s.p(rect(left, y, 380, y + 24), s.across(t('stone', .3), mix(t('stone', .5), t('lamp', .5), .1 + .05 * i)),
                edge('stone'), 2)
            s.p([(back[0], y - 7 + i * .7), (380, y - 7 + i * .7), (380, y), (left, y)],
                s.across(mix(t('stone', .6), t('lamp', .6), .3), t('lamp', .72 + .02 * i)), edge('stone'), 1.8)


def doorstep():
    """Before the arch the rock is level, worn, and warm from the light."""
    lake.rock(s, [(196, 448), (232, 438), (372, 438), (414, 448), (424, 472), (400, 500), (200, 500), (180, 474)], 34, .4,
        .3, .5, 11)
    s.p([(232, 438), (372, 438), (412, 450), (398, 462), (206, 462), (194, 450)],
        s.down(t('stone', .92), t('stone', .66)), edge('stone'), 2.4)
    s.p([(240, 440), (366, 440), (392, 460), (222, 460)], s.down((t('lamp', .8), .8), (t('lamp', .66), .1)))
    s.glow(304, 452, 130, 40, t('lamp', .6), .5)


def brow():
    """Rough blocks around the arch catch the light that comes out."""
    s.glow(300, 320, 190, 220, t('lamp', .56), .6)
    for i, (x, y, w, h) in enumerate(((220, 412, 40, 62), (222, 346, 36, 66), (222, 284, 38, 58), (236, 224, 44, 56),
            (274, 184, 50, 40), (330, 184, 52, 42), (368, 226, 44, 56), (382, 286, 38, 60), (384, 348, 36, 64),
            (384, 412, 40, 62))):
        block = [(x + w * u, y + h * v) for u, v in ((-.5, .46), (-.44, -.44), (.1, -.52), (.5, -.36), (.46, .5))]
        lake.rock(s, block, 30, .56, .34, .1, i + 30)
        s.p(block, 'none', edge('stone'), 2)


def let_in():
    """The cabinet stands out of the rock, on a ledge. Light comes over the lake and throws its shadow to the right."""
    x0, y0, x1, y1 = 938, 337, 1126, 522
    s.shadow(x1 + 14, (y0 + y1) / 2 + 14, 96, 150, .9, s.m['dark'])
    s.shadow(1030, y1 + 36, 190, 20, .9, s.m['dark'])
    s.p([(x0 + 4, y0), (x0 - 17, y0 + 12), (x0 - 17, y1 - 6), (x0 + 4, y1)], s.across(t('stone', .96), t('stone', .78)),
        edge('stone'), 2)
    for y in (406, 466): s.p([(x0 - 16, y), (x0, y + 2)], 'none', edge('stone'), 2)
    front = [(x0 - 38, y1 + 10), (1010, y1 + 13), (x1 + 34, y1 + 10), (x1 + 30, y1 + 24), (x1 + 14, y1 + 36),
        (1060, y1 + 33), (x0 - 10, y1 + 37), (x0 - 32, y1 + 26)]
    lake.rock(s, front, 40, .42, .3, .5, 5)
    s.p(front, 'none', edge('stone'), 2.4)
    s.p([(x0 - 26, y1 - 8), (x1 + 18, y1 - 8), (x1 + 34, y1 + 11), (1010, y1 + 14), (x0 - 38, y1 + 11)],
        s.across(t('stone', .96), t('stone', .7), t('stone', .4)), edge('stone'), 2.4)
    s.p([(x0 - 14, y1 - 4), (x1, y1 - 4), (x1 + 16, y1 + 5), (x0 + 4, y1 + 5)], s.m['dark'], op=.45)
    lake.moss_patch(s, x1 + 8, y1 + 12, 60, 3)


def light_on_the_arch():
    s.glow(352, 330, 90, 170, t('lamp', .6), .42)
    s.p([(368, 250), (368, 444)], 'none', t('lamp', .8), 3, .8)


def backdrop():
    lake.cave(s)
    lake.water(s, x=ARCH[0])
    lake.far_stones(s, free=(500, 866))
    lake.rock(s, [(470, 452), (520, 432), (850, 430), (900, 452), (800, 476), (560, 478)], 34, .5, .4, .3, 4)
    with s.g('gzz_undergroundlakeext_archofelementsext'), s.g(at=ARCH, scale=AFAR[0]):
        with s.g('grm_undergroundlakeext_mtsanctuaryext'): gate()
        arch()
    embers()
    lake.shore(s, lit=.5, edge=[(-10, 460), (120, 470), (226, 466), (340, 480), (404, 508), (424, 570), (480, 622),
        (600, 646), (740, 640), (820, 606), (870, 556), (950, 530), (1040, 516), (1150, 510), (1260, 490), (1376, 480)])
    cliffs()
    brow()
    doorstep()
    with s.g('grm_undergroundlakeext_thronehallext'): way_up()
    light_on_the_arch()
    for i, (x, y, w) in enumerate(((250, 640, 90), (500, 652, 90), (890, 664, 100), (1150, 620, 90))):
        lake.moss_patch(s, x, y, w, i)
    lake.pebbles(s, ((770, 694, 17), (802, 700, 10), (1130, 650, 18)))
    with s.g('gzz_undergroundlakeext_boatext'), s.g(at=BOAT, scale=AFAR[1]): hull()
    with s.g('gzz_undergroundlakeext_thicketext'), s.g(at=THICKET, scale=AFAR[2]):
        thicket()
        with s.g(at=(178, 34), scale=.66): dug_earth()
    let_in()
    with s.g('gzz_undergroundlakeext_stonecupext'):
        with s.g(at=DOOR, scale=AFAR[4]): niche()
        with s.g(at=CUP, scale=AFAR[3]): cup()
    for x, wide, tall in ((40, 190, 230), (150, 120, 130), (1330, 210, 260), (1236, 120, 140)):
        lake.stone_tooth(s, x, 790, wide, -tall, .1)
    s.p(rect(0, 0, 1366, 768), s.across((s.m['dark'], .6), (s.m['dark'], 0), (s.m['dark'], 0), (s.m['dark'], .6)))


def nearer(shore, seed, edge_of=None):
    """The same from near: rock, water from `shore` on, and the bank at our feet."""
    lake.rock(s, rect(-10, -10, 770, shore + 20), 74, .52, .4, .14, seed)
    s.glow(380, shore - 60, 420, 220, s.m['light'], .3)
    s.p(rect(-10, shore, 770, 530), s.down(t('sky', .62), t('water', .5), t('water', .2)))
    lake.shine_on_water(s, 380, shore + 6, 510, 260, 70, s.m['light'], .6, seed)
    if edge_of: lake.shore(s, edge_of, 540, 64, .5)


def answers(name, quiet, more):
    """To a wrong press: it lights up and rests again."""
    with s.g(name):
        for lit in (False, True, False):
            with s.still():
                quiet()
                if lit: more()


def place():
    with s.g('rm_undergroundlakeext'): backdrop()
    with s.g('vid_undergroundlakeext_water_cycle'):
        for phase in range(3):
            with s.still(): lake.shine_on_water(s, 683, 486, 540, 130, 14, '#ffffff', .8, phase)
    with s.g('vid_undergroundlakeext_lightning'):
        for phase in range(4):
            with s.still(), s.g(at=ARCH, scale=AFAR[0]): lightning(phase)
    near('zz_thicketext_badger', (248, 616), .36, lambda: s.lay(items.badger_knob, 0, 0))
    near('zz_thicketext_pit', (404, 624), .304, pit)
    near('zz_boatext_frog', (488, 570), .26, lambda: s.lay(items.toad_knob, 0, 0, high=0))
    near('zz_boatext_book_3', (526, 570), .26, lambda: s.lay(items.book_part, 0, 0, high=0, part=2))
    near('zz_boatext_cap_closed', BOAT, AFAR[1], lid)
    for name, thing, x, look in (('owl', items.owl_amulet, -42, {}), ('book', items.book_part, 36, dict(part=1))):
        near('zz_thicketext_' + name, (404, 624), .304, lambda: s.lay(thing, x, -6, .9, high=0, **look))
    near('zz_boatext_splinter', (600, 644), .34, lambda: s.lay(items.splinter, 0, 0, 1, 20))
    for name, x, black in (('black', -62, True), ('white', 62, False)):
        near('zz_boatext_carp_' + name, BOAT, AFAR[1], lambda: s.lay(items.carp, x, -8, .82, high=0, black=black))
    near('zz_boatext_cap_opened', BOAT, AFAR[1], open_lid)
    near('stone_zz_stonecupext', CUP, AFAR[3], lambda: s.lay(items.water_stone, 0, -88, .74, high=0))
    near('lock_zz_stonecupext', DOOR, AFAR[4], lock)
    near('ice_zz_stonecupext', CUP, AFAR[3], ice)
    near('snake_zz_stonecupext', DOOR, 1, lambda: s.lay(items.snake_amulet, 0, 0, .8))
    near('door_zz_stonecupext', DOOR, AFAR[4], door)
    near('light_red_zz_stonecupext', DOOR, AFAR[4], lamp, '#ff4a2c')
    near('light_green_zz_stonecupext', DOOR, AFAR[4], lambda: [open_door(), lamp('#5cf07c')])
    near('lava_zz_archofelementsext', HOT, .5, lambda: s.lay(items.lava_crystal, 0, -14, .9, high=0))
    near('runa_zz_archofelementsext', (548, 452), .34, lambda: s.lay(items.rune, 0, 0))
    for number, name in enumerate(ELEMENTS, 1):
        near(f'{number}_zz_archofelementsext', ARCH, AFAR[0], stone_in, name)
    near('lights_zz_archofelementsext', ARCH, AFAR[0], all_lit)
    with s.g('spr_undergroundlakeext_replace_item'): s.lay(things.shell, 1052, 646, .56, high=.5)
    with s.g('spr_undergroundlakeext_collect_item'): s.lay(things.ship_bottle, 1052, 646, .6, -8, high=.5)
    with s.g('spr_undergroundlakeext_replace_morph_item'): s.lay(things.pebble, 888, 588, 1.9, high=.5)
    with s.g('spr_undergroundlakeext_collect_morph_item'): s.lay(things.fish, 888, 588, .8, -20, high=.5)
    s.save()


if __name__ == '__main__': place()

"""The castle corridor's own things, as they are seen in the room, from near and in its film. Each lies around 0 0."""
import items
import shade
from places import *
from tonight import TONIGHT

SHADE = '#081430'  # where the moon does not look
BONE, VERDIGRIS, STONE, HOLLOW = '#e6dcc0', '#4f9484', '#cfcaa4', '#1a100c'
CHAIN_OF_OFFICE = 'M-46 -44C-46 8 -26 26 0 30C26 26 46 8 46 -44'


def moonlight(s, x, y, ferns=True):
    """It falls in from the balcony. Ferns have come in since nobody sweeps here, dark and near."""
    s.ray((x + 260, -70), (x - 60, 500), 110, 330, op=.4)
    shade.pool(s, x, y, 74, .8)
    if ferns:
        for px, py, long, turn in ((776, 500, 150, -160), (784, 520, 170, -138), (776, 540, 150, -112),
            (750, 550, 120, -96)):
            frond(s, px, py, long, turn, lit=.14)


def seen_from_beside(s, x, y, w, h):
    """The corridor through one of its doors: dark stone, the red carpet, and the light of its candles."""
    s.p(rect(x - w, y - h - 9, x + w, y + 9), s.down(s.m['dark'], s.t('stone', .3), s.t('stone', .5)))
    s.p(rect(x - w, y - h * .16, x + w, y + 9), s.t('stone', .16), s.t('stone', .02), 2)
    s.p([(x - w * .16, y - h * .16), (x + w * .16, y - h * .16), (x + w * .34, y + 9), (x - w * .34, y + 9)],
        s.t('cloth', .44))
    s.glow(x, y - h * .6, w * .66, h * .36, s.m['lamp'][4], .9)


# ---- The magister's bust, with two strongboxes in its base

def magister(s):
    """An old man in a flat cap, of stone: a long beard, and a moustache whose ends turn up. He stands on 0 0."""
    pale, dim = '#e4dfbd', '#7d7858'
    s.solid('M-36 0H36L31 -8Q17 -10 17 -24H-17Q-17 -10 -31 -8Z', STONE, 2.4)
    s.solid('M-78 -28Q-88 -62 -52 -78Q-24 -90 0 -90Q24 -90 52 -78Q88 -62 78 -28Q60 -12 32 -18Q0 -6 -32 -18'
        'Q-60 -12 -78 -28Z', STONE, 2.4)
    s.patch('M20 -88Q88 -84 79 -29Q60 -13 34 -18Q56 -46 20 -88Z', dim, .34)
    for k in (-1, 1):  # the fur of his gown, and the folds beside it
        s.solid(f'M{k * 22} -90Q{k * 60} -74 {k * 50} -18Q{k * 40} -12 {k * 28} -17Q{k * 34} -52 {k * 8} -78Z', pale,
            1.8)
        s.mark(f'M{k * 66} -66Q{k * 74} -48 {k * 66} -26M{k * 58} -72Q{k * 62} -52 {k * 58} -30', dim, 2.2, .8)
        s.mark(f'M{k * 36} -72l{k * 6} 6M{k * 42} -56l{k * 5} 7M{k * 42} -40l{k * 4} 7M{k * 38} -27l{k * 5} 6', dim,
            2, .7)
        s.solid(f'M{k * 32} -142Q{k * 45} -146 {k * 42} -130Q{k * 40} -118 {k * 31} -120Z', STONE, 1.8)
    s.solid('M-34 -122Q-39 -168 0 -170Q39 -168 34 -122Q30 -94 0 -82Q-30 -94 -34 -122Z', pale, 2.4)
    s.patch('M14 -168Q38 -162 33 -122Q30 -98 10 -88Q26 -120 14 -168Z', dim, .4)
    for k in (-1, 1):
        s.patch(f'M{k * 5} -138Q{k * 14} -144 {k * 27} -138L{k * 25} -130Q{k * 15} -138 {k * 6} -130Z', dim, .55)
        s.solid(f'M{k * 7} -131Q{k * 15} -138 {k * 24} -130Q{k * 15} -125 {k * 7} -131Z', '#f0ebcc', 1.2)
        s.mark(f'M{k * 5} -131Q{k * 15} -140 {k * 26} -130', INK, 2, .7)
        s.solid(f'M{k * 4} -139Q{k * 16} -152 {k * 29} -139Q{k * 16} -144 {k * 4} -139Z', '#f0ebcc', 1.4)
        s.mark(f'M{k * 26} -122Q{k * 21} -115 {k * 23} -108', dim, 2, .8)
    s.solid('M-4 -138Q-5 -124 -10 -117Q-8 -109 0 -111Q8 -109 10 -117Q5 -124 4 -138Q0 -141 -4 -138Z', pale, 1.3)
    s.patch('M2 -138Q3 -122 9 -116Q7 -110 1 -111Q3 -124 2 -138Z', dim, .5)
    s.solid('M-36 -122Q-32 -102 -18 -103Q0 -100 18 -103Q32 -102 36 -122Q44 -96 34 -74Q34 -54 19 -46Q15 -30 1 -22'
        'Q-12 -30 -17 -44Q-33 -52 -33 -74Q-44 -96 -36 -122Z', '#efeacb', 2.2)
    s.mark('M-29 -100Q-33 -78 -20 -58M-17 -92Q-23 -72 -8 -44M-5 -90Q-10 -66 0 -34M8 -90Q2 -70 9 -46'
        'M19 -92Q12 -74 21 -56M29 -100Q24 -84 29 -70', dim, 2.2, .85)
    s.mark('M-24 -98Q-28 -76 -14 -54M-11 -90Q-16 -68 -4 -42M13 -90Q7 -72 15 -52', '#ffffff', 1.8, .8)
    s.mark('M-8 -96Q0 -91 8 -96', INK, 2.4, .75)
    s.solid('M0 -107Q-11 -115 -21 -107Q-30 -102 -40 -114Q-40 -97 -24 -95Q-9 -94 0 -102Q9 -94 24 -95Q40 -97 40 -114'
        'Q30 -102 21 -107Q11 -115 0 -107Z', '#fbf7e0', 1.8)
    s.solid('M-48 -151Q-78 -166 -42 -180Q0 -191 40 -183Q76 -172 62 -155Q54 -148 42 -151Q0 -168 -48 -151Z', '#a39d78',
        2.4)
    s.patch('M22 -186Q76 -176 62 -155Q54 -148 42 -151Q34 -155 24 -158Q48 -168 22 -186Z', dim, .5)
    s.mark('M-34 -158Q-38 -168 -24 -177M-12 -163Q-14 -172 -2 -181M14 -162Q18 -171 30 -176', '#5a563e', 2.4, .7)
    s.solid('M-42 -143Q0 -163 42 -143L41 -155Q0 -175 -42 -155Z', '#cfcaa4', 2)


def little_door(s, kind):
    """150 x 140. One has a hollow for a necklace, the other the magister's face without his moustache."""
    s.solid('M-72 -67H72V67H-72Z', 'brass', 3)
    s.solid('M-61 -56H61V56H-61Z', VERDIGRIS, 2)
    if kind == 'necklace':
        s.mark(CHAIN_OF_OFFICE, '#cfe3c2', 17, .5)
        s.mark(CHAIN_OF_OFFICE, HOLLOW, 12, 1)
        s.patch('M-17 20H17V34L0 50L-17 34Z', HOLLOW)
    else:
        s.solid('M-32 -30Q-34 -46 0 -48Q34 -46 32 -30V4Q34 40 0 54Q-34 40 -32 4Z', 'brass', 2)
        s.mark('M-25 -22q9 -7 18 0M7 -22q9 -7 18 0M-22 -15h12M10 -15h12M-1 -20L-6 0H5', INK, 3.2, .85)
        s.mark('M-22 26Q-18 40 -8 46M-8 28Q-8 40 -2 48M8 28Q8 40 3 48M22 26Q18 40 9 46', INK, 2.6, .7)
        s.solid('M-35 -32Q-54 -42 -28 -52Q0 -58 28 -52Q54 -42 35 -32Q0 -44 -35 -32Z', 'gold', 2)
        for k in (-1, 1):  # a groove for each half, as bent as it was
            with s.g(at=(0, 14), scale=(k * .74, .74)):
                s.mark('M5 -3Q20 -12 30 4Q40 18 50 6', '#ffe9b0', 13, .9)
                s.mark('M5 -3Q20 -12 30 4Q40 18 50 6', HOLLOW, 8, 1)


def used_door(s, kind):
    """With what opened it."""
    little_door(s, kind)
    if kind == 'necklace': s.lay(items.necklace, 0, -4, .98, high=0)
    else: s.lay(items.clock_hands, 0, 14, .74, high=0)


def strongbox(s):
    s.p(rect(-72, -67, 72, 67), s.t('gold', .4), s.t('gold', .02), 3)
    s.p(rect(-61, -56, 61, 56), s.down('#0d0a08', '#3a2418'), s.t('gold', .05), 2)
    s.p([(-61, 56), (-46, 36), (46, 36), (61, 56)], s.t('cloth', .5), s.t('cloth', .1), 1.5)


def worn_coin(s):
    s.disc(0, 0, 24, 'copper', 19, 2)
    s.disc(0, 0, 18, 'copper', 14, 1.2)
    with s.g(at=(-6, -9), scale=(.62, .36)): s.mark(SIGNS[0], '#3a1a10', 5, .7)


# ---- The coffee table

def clockwork_cup(s, opened=False, key=False):
    """A cup that only opens when it is wound up."""
    s.wire('M-44 -22C-82 -26 -80 40 -36 32', 9, 'brass')
    s.solid('M-48 -44H48Q50 30 22 46V58H36V70H-36V58H-22V46Q-50 30 -48 -44Z', VERDIGRIS, 2.4)
    s.solid('M-50 -48H50V-34H-50Z', 'brass', 2)
    for x in (-24, 0, 24): s.mark(f'M{x} -28Q{x} 20 {x * .6} 40', '#cfe3c2', 2, .45)
    s.disc(0, 4, 17, 'brass', None, 2)
    if key: s.lay(items.winding_key, 0, 6, .72, high=.3)
    else: s.patch('M-6 -2H6V10H-6Z', HOLLOW)
    if opened:
        s.disc(0, -48, 48, HOLLOW, 11, 2)
        with s.g(at=(48, -52), turn=68): lid(s, -48)
    else: lid(s, 0, -50)


def lid(s, x, y=0):
    s.solid(f'M{x - 50} {y}Q{x - 44} {y - 30} {x} {y - 34}Q{x + 44} {y - 30} {x + 50} {y}Z', 'brass', 2.2)
    s.disc(x, y - 40, 8, 'gold', None, 1.8)


# ---- The stone gate, barred with bones

# Half of a rib: how far along it, and how thick there. Its head sits on the wall, its tip meets the other half.
RIB = ((-.04, 0), (-.09, .9), (-.04, 1.8), (.05, 1.5), (.13, 1), (.36, .8), (.7, .8), (.88, 1), (.95, 1.4), (1, .9),
    (1.01, 0))


def rib(s, long, rise, w=7.4):
    def at(far, out):
        """On its bow, and `out` beside it."""
        x, slope = far * long, math.cos(far * 1.5) * 1.5 * rise / long
        k = math.hypot(1, slope)
        return x - out * w * slope / k, -rise * math.sin(far * 1.5) - out * w / k
    s.solid(smooth([at(far, out) for far, out in RIB] + [at(far, -out) for far, out in RIB[-2:0:-1]], True), BONE, 2.2)
    s.mark(smooth([at(far, .36) for far in (.12, .34, .6, .82)]), '#fffaf0', 2.6, .85)
    s.mark(smooth([at(far, -.5) for far in (.2, .44, .7, .86)]), '#7a5c44', 2, .45)
    s.mark(smooth([at(-.03, .5), at(.03, 0), at(-.02, -.5)]), '#7a5c44', 2, .6)


def bones(s, apart=0):
    """The ribs of something large bar the door. `apart`: 1 when something has pushed them away."""
    s.shadow_of(ribs, 5, 9, op=.4, apart=apart)
    ribs(s, apart)


def ribs(s, apart):
    for y in (-104, -62, -19, 25, 68):
        for side in (-1, 1):
            with s.g(at=(side * 119, y + 34 + side * 3), scale=(-side, 1)), s.g(turn=-58 * apart):
                rib(s, 118 - 36 * apart, 34)
        if not apart: s.disc(0, y, 5, '#b59a74', 8, 2)


# From where each grows to where, and how thick it begins: roots, boughs, and last the trunk.
SAPLING = (((0, 98), (-22, 106), (-46, 112)), 15), (((2, 98), (24, 108), (44, 110)), 14), (((-1, 62), (-32, 46),
    (-66, 34)), 9), (((2, 52), (34, 34), (70, 22)), 10), (((-2, 26), (-30, -2), (-62, -32)), 12), (((3, 14), (34, -14),
    (62, -50)), 12), (((-2, -18), (-20, -58), (-22, -100)), 10), (((2, -14), (18, -52), (28, -92)), 10), (((0, 110),
    (-7, 60), (5, 10), (0, -40)), 27)


def sapling(s, grown=1):
    """What becomes of the seeds."""
    rnd = random.Random(4)
    with s.g(scale=grown):
        for pts, w in SAPLING: tapered(s, pts, w)
        for pts, _ in SAPLING[2:-1]:
            _, (x, y), (u, v) = pts
            way = math.degrees(math.atan2(v - y, u - x))
            for k in (-.4, 0, .4, .7, 1):
                for side in (-58, 58) if k < 1 else (-70, -30, 4, 40, 78):
                    leaf(s, x + (u - x) * k, y + (v - y) * k, rnd.uniform(21, 30), way + side + rnd.uniform(-14, 14),
                        .42, 'leaf', rnd.uniform(.48, .76))


def tapered(s, pts, w):
    """Wood that grows thinner."""
    edges = [], []
    for i, (x, y) in enumerate(pts):
        (a, b), (c, d) = pts[max(0, i - 1)], pts[min(len(pts) - 1, i + 1)]
        k, half = math.hypot(c - a, d - b), w / 2 * (1 - .66 * i / (len(pts) - 1))
        for edge, side in zip(edges, (-half, half)): edge.append((x + (b - d) / k * side, y + (c - a) / k * side))
    s.solid(smooth([*edges[0], *edges[1][::-1]], True), '#8a6238', 1.8)


def alarm(s, lit=True):
    """A red lamp in a cage."""
    if lit: s.shine(0, 0, 120, 110, '#ff5a3c', .7)
    s.solid('M-26 30H26V44H-26Z', 'iron', 2)
    s.solid('M-22 30V-6Q-22 -34 0 -34Q22 -34 22 -6V30Z', '#ff5038' if lit else '#5a2c28', 2.2)
    if lit: s.dot(-4, -6, 12, '#ffe0b0', .9)
    s.wire('M-22 10H22M0 -36V30M-13 -30V30M13 -30V30', 2.4, 'iron', 1)


# ---- The archivist's door

def emblem(s, clean=False):
    """Black with age, or as it was."""
    s.disc(0, 0, 50, 'gold' if clean else '#3a352c', None, 3)
    s.disc(0, 0, 39, 'brass' if clean else '#29251f', None, 1.6)
    s.mark('M0 -16Q-14 -26 -28 -18V16Q-14 8 0 18Q14 8 28 16V-18Q14 -26 0 -16V18M-20 -8q8 -4 14 1M20 -8q-8 -4 -14 1',
        '#fff6d6' if clean else '#0f0d0a', 4.6, 1)


def crossed_chains(s):
    items.links(s, 'M-70 -72L70 62', 'silver', 12, 5)
    items.links(s, 'M70 -72L-70 62', 'silver', 12, 5)


def lock(s):
    s.wire('M-18 -18V-34Q-18 -52 0 -52Q18 -52 18 -34V-18', 8, 'iron')
    s.solid('M-32 -22H32V34H-32Z', 'brass', 2.4)
    for x in (-22, 22):
        for y in (-12, 24):
            s.disc(x, y, 6, 'silver', None, 1.2)
            s.mark(f'M{x - 4} {y - 2}l8 4', INK, 2, .9)
    s.patch('M-5 0a6 6 0 1 1 10 0L8 18H-8Z', HOLLOW)


# ---- Close-ups

def near(seed, w=760, h=520):
    """The corridor from nearer: light falls from the upper right, as in the room."""
    return Place(TONIGHT, (-200, -160, w + 200, h - 60), (w / 2, h * .38), 900, sun=(.3, -.7, .5), seed=seed,
        w=w, h=h)


def stone_wall(s):
    with s.on('back'): blocks(s, -40, s.w + 40, 'stone', 74, .62, y0=-20, y1=s.h - 60)
    foot, middle = s.h - 60, s.w / 2
    s.p(rect(0, foot, s.w, s.h), s.t('stone', .58), s.t('stone', .05), 3)
    for row, (y0, y1) in enumerate(((foot, foot + 22), (foot + 22, s.h + 4))):
        for i in range(-7, 8):
            if (i + row) % 2: continue
            at = lambda k, y: middle + k * 74 * (1 + (y - foot) / 90)
            s.p([(at(i, y0), y0), (at(i + 1, y0), y0), (at(i + 1, y1), y1), (at(i, y1), y1)], s.t('stone', .2))
    s.p(rect(0, foot, s.w, foot + 16), s.down((s.m['dark'], .5), (s.m['dark'], 0)))
    s.p(rect(0, 0, s.w, s.h), s.across((SHADE, .74), (SHADE, .5), (SHADE, .3)))
    window_on_wall(s)


@contextlib.contextmanager
def along(s, turn, deep=0):
    """A wall that leaves us to the right; what is drawn on it has the numbers of the picture."""
    with s.turned(s.w / 2, 0, turn), s.turned(0, -deep, 0), s.g(at=(-s.w / 2, 0)): yield


def wall_along(s, turn):
    """The corridor as one walks down it, with its chequered floor."""
    foot, half = s.h - 60, s.w / 2
    s.p(rect(0, 0, s.w, s.h), s.t('stone', .14))
    with s.turned(half, 0, turn):
        with s.laid(foot):
            s.p(rect(-560, 0, 760, 330), s.t('stone', .58))
            for i in range(-8, 11):
                for k in range(5):
                    if (i + k) % 2: s.p(rect(i * 74, k * 74, i * 74 + 74, k * 74 + 74), s.t('stone', .2))
            s.p(rect(-560, 0, 760, 60), s.down((s.m['dark'], .7), (s.m['dark'], 0)))
        blocks(s, -560, 760, 'stone', 74, .62, y0=-110, y1=foot)
        s.p(rect(-560, -110, 760, foot), s.across((SHADE, .74), (SHADE, .46), (SHADE, .56)))
    with along(s, turn): window_on_wall(s)


def reveal(s, turn, x, foot, top, deep):
    """How thick the wall is, on the far side of a door."""
    with s.turned(s.w / 2, 0, turn):
        d = [s.point(x - s.w / 2, y, -out) for y, out in ((top, 0), (top, deep), (foot, deep), (foot, 0))]
    s.p(d, s.across(s.t('stone', .8), s.t('stone', .44)), s.t('stone', .03), 2.6)


def window_on_wall(s):
    """The moon throws the balcony's window on it, and the leaves that grow before that."""
    x, k = s.w * .66, s.h / 520
    at = lambda u, v: (x + (u * 92 - v * 30) * k, (20 + v * 104 + u * 16) * k)
    s.glow(*at(1.1, 1.2), 300 * k, 250 * k, '#b4d0f0', .4)
    for i in range(2):
        for j in range(3): s.p([at(i + .05, j + .05), at(i + .95, j + .05), at(i + .95, j + .95), at(i + .05, j + .95)],
            '#bcd8f4', op=.42)
    for u, v, long, turn in ((.1, 2.7, 90, -60), (.5, 2.9, 110, -84), (1.4, 3, 96, -110), (1.9, 2.8, 80, -70)):
        a, b = at(u, v)
        for i in range(1, 7):
            c, d = math.cos(math.radians(turn)) * long * k * i / 7, math.sin(math.radians(turn)) * long * k * i / 7
            for way in (-1, 1):
                with s.g(at=(a + c, b + d),
                    turn=turn + 58 * way): s.p(f'M0 0Q{n(14 * k)} {n(-6 * k)} {n(30 * k)} 0Q{n(14 * k)} '
                    f'{n(6 * k)} 0 0Z', SHADE, op=.42)


def answers(s, draw, hint):
    """A wrong press lights up for a moment what is missing."""
    for op in (0, .8, 0):
        with s.still():
            draw()
            if op: s.p(hint, '#fff3c4', '#ffe39a', 5, .55)


def into(s, thing, x, y, size, turn=0, **look):
    """Stills in which something comes to its place."""
    for up, more in in_steps((56, 1.24), (0, 1)): yield lambda: s.lay(thing, x, y - up, size * more, turn, high=1, **look)

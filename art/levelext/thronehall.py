"""What the throne hall of the past and its close-ups share. All is drawn around 0 0, as large as in the close-up."""
import items
from places import *


def gilt(s): return s.slant(s.t('gold', .92), s.t('gold', .6), s.t('gold', .32))


# ---- The mirror in three parts: 660 across. Its wings are little doors

WINGS = dict(badger=-212, toad=212)
GLASS = arched(0, 132, 186, 290, 90)
WING = arched(0, 132, 168, 236, 70)


def cabinet(s):
    """Seen from the front."""
    for x in WINGS.values():
        with s.g(at=(x, 0)): cabinet_side(s, x > 0)
    cabinet_middle(s)
    s.p(rect(-340, 146, 340, 176), s.down(s.t('wood', .86), s.t('wood', .5)), s.t('wood', .02), 3)


def cabinet_middle(s):
    s.p('M-112 150V-128Q-104 -170 -84 -178Q-60 -226 0 -226Q60 -226 84 -178Q104 -170 112 -128V150Z',
        s.slant(s.t('wood', .84), s.t('wood', .54), s.t('wood', .3)), s.t('wood', .02), 4)
    for a in (-1, 1):  # carved leaves
        s.p(f'M{a * 12} -176Q{a * 60} -206 {a * 82} -168Q{a * 56} -180 {a * 44} -164Q{a * 30} -178 {a * 12} -176Z',
            gilt(s), s.t('gold', .02), 2.4)
        s.p(rect(a * 104 - 8, -108, a * 104 + 8, 140), s.across(s.t('gold', .5), s.t('gold', .96), s.t('gold', .3)),
            s.t('gold', .02), 2.6)
        for y in (-108, 16, 140): s.p(rounded(a * 104 - 12, y - 7, a * 104 + 12, y + 7, 4), gilt(s), s.t('gold', .02),
            2.4)
    s.p('M-30 -214L0 -254L30 -214L0 -184Z', s.slant('#ffb0a0', '#c43248', '#5a1024'), s.t('gold', .02), 3)
    s.p('M-30 -214H30M-12 -214L0 -254L12 -214L0 -184Z', 'none', '#ffd8c8', 1.6, .6)
    s.p(arched(0, 132, 186, 290, 90, grow=9), gilt(s), s.t('gold', .02), 3)
    s.p(GLASS, s.down(s.t('wood', .1), s.t('wood', .3)), s.t('wood', .02), 3)
    with s.inside(GLASS):  # the board behind the glass, and splinters that still hold
        for x in (-46, 6, 54): s.p([(x, -170), (x, 140)], 'none', s.t('wood', .02), 3)
        for d in ('M-94 140V84L-62 140Z', 'M94 140V62L78 118L40 140Z', 'M-94 -70L-78 -30L-94 10Z',
            'M94 -80L74 -64L94 -20Z', 'M-30 -160L-18 -132L8 -160Z'): s.p(d, s.slant('#c8d4e8', '#5c6a8a'), '#141428',
            1.8)


def cabinet_side(s, right=False):
    k = 1 if right else -1
    s.p(f'M{k * 112} 150V-96Q{k * 88} -160 0 -160Q{k * -62} -160 {k * -102} -128V150Z', s.slant(s.t('wood', .74),
        s.t('wood', .5), s.t('wood', .3)), s.t('wood', .02), 4)
    s.p(f'M{k * 92} -100Q{k * 74} -146 0 -146Q{k * -50} -146 {k * -92} -122', 'none', s.t('gold', .66), 3)
    recess(s)


def recess(s):
    s.p(arched(0, 132, 168, 236, 70, grow=8), gilt(s), s.t('gold', .02), 3)
    s.p(WING, s.down(s.t('cloth', .12), s.t('cloth', .34)), s.t('gold', .02), 3)
    with s.inside(WING):
        for y in (22, 122):
            s.p([(-90, y), (-74, y - 12), (74, y - 12), (90, y)], s.t('wood', .8), s.t('wood', .02), 2)
            s.p(rect(-90, y, 90, y + 14), s.down(s.t('wood', .6), s.t('wood', .3)), s.t('wood', .02), 2)


def shards(s, dust=1):
    """One piece still sticks in the frame."""
    s.lay(items.mirror_shard, 0, -20, 1.7, high=0)
    if not dust: return
    with s.g(op=dust):
        s.p('M-66 26L-48 -32L23 -118L60 -8L35 16L-10 74Z', '#332e2a', '#120e0c', 4)
        for x, y in ((-24, -10), (14, -50), (12, 14), (-8, 44)): s.oval(x, y, 16, 9, '#6a6258', op=.6)


def wing(s, animal, knob=False, part=0):
    """A door with its animal's ears above the place of the knob. `part`: how far it is open."""
    k = -1 if animal == 'badger' else 1
    with s.g(at=(k * 84 * part * 1.55, 0), scale=(1 - .72 * part, 1)):
        s.p(WING, s.across(s.t('leaf', .72), s.t('leaf', .5), s.t('leaf', .28)), s.t('leaf', .02), 4)
        s.p(arched(0, 120, 140, 208, 58), 'none', s.t('leaf', .1), 8)
        s.p(arched(0, 120, 140, 208, 58), 'none', s.t('gold', .78), 4)
        for a in (-1, 1):
            s.p(f'M0 104Q{a * 54} 104 {a * 46} 66Q{a * 36} 46 {a * 26} 66Q{a * 26} 82 {a * 38} 76', 'none',
                s.t('gold', .76), 3.4)
            s.p(f'M{a * 18} 100Q{a * 16} 82 0 76Q{a * 2} 94 {a * 18} 100Z', s.t('gold', .84), s.t('leaf', .04), 1.4)
        beast(s, animal)
        if knob: s.lay((items.toad_knob, items.badger_knob)[animal == 'badger'], 0, 22, .66, high=.4)
        else:
            s.oval(0, 22, 26, None, s.t('wood', .08), s.t('gold', .8), 5)
            s.oval(0, 22, 8, None, s.t('gold', .3))


def beast(s, animal):
    """As flat gold: stripes for the badger, round eyes and a wide mouth for the toad."""
    with s.g(at=(0, -48), scale=.86):
        if animal == 'badger':
            for side in (-1, 1): s.oval(side * 34, -26, 11, None, s.t('gold', .5), s.t('gold', .02), 3)
            s.p('M-42 -8Q-38 -40 0 -40Q38 -40 42 -8Q40 12 16 28Q0 42 -16 28Q-40 12 -42 -8Z', '#f6f0dc', s.t('gold',
                .05), 3)
            for side in (-1, 1):
                s.p(f'M{side * 9} -36Q{side * 32} -34 {side * 31} -10Q{side * 24} 10 {side * 9} 26Q{side * 14} 0 '
                    f'{side * 9} -36Z', s.t('wood', .3))
                s.oval(side * 20, -9, 5, None, s.t('gold', .95))
            return s.oval(0, 30, 10, 7, s.t('wood', .02))
        s.p('M-44 14Q-40 -12 -27 -14Q-26 -36 -12 -32L-5 -20H5L12 -32Q26 -36 27 -14Q40 -12 44 14Q28 38 0 38Q-28 38 -44 '
            '14Z', s.t('gold', .86), s.t('gold', .05), 3)
        for x in (-15, 15): s.oval(x, -20, 6, None, s.t('leaf', .06))
        s.p('M-32 12Q0 30 32 12', 'none', s.t('leaf', .1), 5)


# ---- The throne: its back hides an axe behind bars. Seven of the signs around it are wanted

NICHE = arched(0, 86, 150, 196, 64)
TILES = [(x, 42 + 62 * row) for x in (208, 270, 614, 676) for row in range(6)]  # in the wall, left and right of it
WANTED = {1: 8, 2: 13, 3: 3, 4: 22, 5: 6, 6: 17, 7: 10}  # on which tile each is carved
MARKS = dict(crown='M-28 20L-32 -18L-14 2L0 -26L14 2L32 -18L28 20Z',
    star=''.join(('ML' [i > 0]) + '{:.0f} {:.0f}'.format(*items.polar((32, 13)[i % 2], i * 36 - 90))
        for i in range(10)) + 'Z',
    eye='M-34 0Q0 -36 34 0Q0 36 -34 0ZM-10 0a10 10 0 1 0 20 0a10 10 0 1 0 -20 0',
    sword='M28 -31L25 -14L-4 14L4 22L-3 29L-12 20L-23 32L-31 24L-19 13L-28 4L-21 -3L-13 5L14 -26Z',
    sun='M-15 0a15 15 0 1 0 30 0a15 15 0 1 0 -30 0' + ''.join('M{:.0f} {:.0f}L{:.0f} {:.0f}'.format(
        *items.polar(22, a), *items.polar(33, a)) for a in range(0, 360, 45)),
    moon='M8 -30A31 31 0 1 0 30 16A27 27 0 0 1 8 -30Z')
ORDER = 'crown', 'star', 'eye', 'sword', 'sword', 'sun', 'moon'
# Nobody wants these. Each has something of a sign that is wanted.
OTHERS = dict(wall='M-28 22V-22H-18V-12H-6V-22H6V-12H18V-22H28V22Z',
    cross_star=''.join(('ML' [i > 0]) + '{:.0f} {:.0f}'.format(*items.polar((33, 11)[i % 2], i * 45 - 90))
        for i in range(8)) + 'Z', fish='M-34 0Q-8 -28 16 -4L32 -18V18L16 4Q-8 28 -34 0ZM-18 -4v.1',
    key='M-32 -10a11 11 0 1 0 22 0a11 11 0 1 0 -22 0M-10 -10H30V8H22V-2H14V6H8V-2',
    ring='M-26 2a26 26 0 1 0 52 0a26 26 0 1 0 -52 0M-12 2a12 12 0 1 0 24 0a12 12 0 1 0 -24 0',
    horns='M-32 -24Q-26 8 0 8Q26 8 32 -24Q34 26 0 28Q-34 26 -32 -24Z',
    leaf='M-28 26Q-32 -26 30 -28Q28 30 -28 26ZM-24 24L12 -14', flower=''.join('M{:.0f} {:.0f}a10 10 0 1 0 .1 0'.format(
        *items.polar(17, a)) for a in range(0, 360, 60)), spear='M30 -32L20 -8L-24 32L-31 25L8 -20Z',
    cup='M-24 -28H24Q24 6 5 10V20H18V28H-18V20H-5V10Q-24 6 -24 -28Z')


def tile(s, which=None, other=None, found=False):
    """52 across. Where a sign was found it is sunk into the wall, and shines."""
    if found:
        s.p(rect(-26, -26, 26, 26), s.t('gold', .2), s.t('gold', .02), 3)
        with s.g(scale=.62): s.p(MARKS[ORDER[which - 1]], s.t('gold', .8), s.t('gold', .9), 4)
        return
    s.p(rect(-26, -26, 26, 26), s.slant(s.t('stone', .76), s.t('stone', .56)), s.t('stone', .16), 2.4)
    sign, side = (MARKS[ORDER[which - 1]], 1) if which else other
    with s.g(scale=(.64 * side, .64)): s.p(sign, s.t('stone', .4), s.t('stone', .28), 3)


def other_tiles(s):
    """Some are signs of the wanted kinds, but the other way round."""
    signs = [(sign, side) for side in (1, -1) for sign in OTHERS.values()]
    free = [at for i, at in enumerate(TILES) if i not in WANTED.values()]
    for i, at in enumerate(free):
        with s.g(at=at): tile(s, other=signs[i * 7 % len(signs)])


def carved(s, which, bright=False):
    """A stone tile; `bright` while its sign is looked for."""
    s.p(rect(-40, -40, 40, 40), s.slant(s.t('stone', .82), s.t('stone', .56)), s.t('stone', .08), 3)
    sign = MARKS[ORDER[which - 1]]
    if bright:
        s.p(sign, 'none', s.t('gold', .02), 10)
        s.p(sign, s.t('gold', .8), s.t('gold', .9), 4)
    else: s.p(sign, s.t('stone', .4), s.t('stone', .3), 3)


def throne_niche(s):
    s.p(arched(0, 86, 150, 196, 64, grow=9), gilt(s), s.t('gold', .02), 3)
    s.p(NICHE, s.down(s.t('cloth', .08), s.t('cloth', .3)), s.t('gold', .02), 3)


def axe(s): s.lay(items.battle_axe, 0, -6, 1.35, -24, high=0)


def bars(s):
    with s.inside(NICHE):
        for x in (-50, -17, 17, 50):
            s.p([(x, -120), (x, 96)], 'none', s.t('iron', .02), 13)
            s.p([(x, -120), (x, 96)], 'none', s.t('iron', .74), 7)
        for y in (-46, 36):
            s.p([(-80, y), (80, y)], 'none', s.t('iron', .02), 13)
            s.p([(-80, y), (80, y)], 'none', s.t('iron', .62), 7)


def lily_hollow(s, lily=False, lift=0):
    s.oval(0, 0, 50, None, s.t('gold', .74), s.t('gold', .02), 3)
    s.oval(0, 0, 41, None, s.t('gold', .2), s.t('gold', .05), 2)
    if lily: s.lay(items.lily, 0, -lift, .66, high=0)
    else:
        with s.g(scale=.6): s.p('M0 -56Q18 -34 12 -6Q14 -34 34 -34Q52 -30 44 -8Q34 8 14 12Q16 40 28 42Q14 54 0 50'
            'Q-14 54 -28 42Q-16 40 -14 12Q-34 8 -44 -8Q-52 -30 -34 -34Q-14 -34 -12 -6Q-18 -34 0 -56Z', s.t('gold', 0),
            s.t('gold', .5), 3)


# ---- The painting: 420 across with its frame. Its sky, crown and meadow are bare

THICK = 30, 17, 10, 6, 3


def _grown():
    """The tree's boughs as lines, by how thick they are."""
    r, boughs = random.Random(12), {}

    def bough(x, y, angle, long, thick):
        u, v = (x + long * f(math.radians(angle)) for x, f in ((x, math.cos), (y, math.sin)))
        bend = r.uniform(-.16, .16) * long
        a = math.radians(angle + 90)
        boughs.setdefault(thick, []).append(f'M{n(x)} {n(y)}Q{n((x + u) / 2 + bend * math.cos(a))} '
            f'{n((y + v) / 2 + bend * math.sin(a))} {n(u)} {n(v)}')
        if thick == THICK[-1]: return
        thinner = THICK[THICK.index(thick) + 1]
        for way in (-1, 1) if thick < THICK[0] else (-1, .1, 1):
            turn = way * r.uniform(22, 40) - (angle + 90) * .1  # all of them strive upwards
            bough(u, v, angle + turn, long * r.uniform(.66, .8), thinner)
    bough(-34, 192, -86, 124, THICK[0])
    return {thick: ''.join(d) for thick, d in boughs.items()}


BOUGHS = _grown()


def painted_tree(s):
    """In ink over all of the painting, which is 688 across in its puzzle."""
    for colour, more in (('#3a1e10', 5), ('#7a4a2a', 0)):
        s.p('M-62 200Q-46 180 -46 140H-22Q-20 180 4 200Q-30 188 -62 200Z', colour, colour, more + 2)
        for thick, d in BOUGHS.items(): s.p(d, 'none', colour, thick + more * (.4 + thick / 50))
    s.p('M-42 184Q-36 120 -38 74M-28 150Q-26 110 -30 84', 'none', '#c08c58', 3.4, .9)


def dab(s, kind, x, y, k, turn):
    """One stroke of the brush, as the puzzle has them: of sky, of leaves, of grass."""
    if kind == 'sky': s.p(f'M{n(x - 15)} {n(y)}q{n(12 + 8 * k)} {-5 if k > .5 else 4} {n(24 + 10 * k)} 1', 'none',
        ('#b4d4e0', '#f4f8f4', '#d2e4e6')[int(k * 3)], 4.4)
    elif kind == 'leaf':
        with s.g(at=(x, y), turn=turn): s.p('M-8 0Q0 -7 8 0Q0 7 -8 0Z', ('#ffe27a', '#c98a1c', '#f6c93c')[int(k * 3)])
    else: s.p(f'M{n(x)} {n(y + 8)}q{n(turn / 9)} -9 {n(turn / 5)} -17', 'none', ('#7cc45a', '#256a2c',
        '#57ac48')[int(k * 3)], 2.8)


def canvas(s, painted=False):
    s.p(rect(-214, -156, 214, 156), gilt(s), s.t('gold', .02), 4)
    s.p(rect(-205, -147, 205, 147), 'none', s.t('gold', .2), 3)
    s.p(rect(-192, -134, 192, 134), s.slant('#f6e8c4', '#e6cf9c', '#c8a878'), s.t('gold', .1), 3)
    r = random.Random(6)
    crown = lambda x, y: ((x + 2) / 112) ** 2 + ((y + 44) / 68) ** 2
    hill = lambda x: 56 - 14 * math.cos((x + 20) / 62)
    with s.inside(rect(-191, -133, 191, 133)):
        # What he began with: a wet sky from the corner, and grass as far as the paint went.
        s.p('M-200 -140H-30Q-60 -104 -104 -96Q-128 -60 -200 -34Z', '#a4cfe0', op=.8)
        s.p('M-200 70Q-130 44 -60 50L-76 92L-98 140H-200Z', '#5aa04c', op=.85)
        for _ in range(900 if painted else 1500):
            x, y, k, turn = r.uniform(-195, 195), r.uniform(-140, 136), r.random(), r.uniform(-60, 60)
            kind = 'grass' if y > hill(x) else 'leaf' if crown(x, y) < 1 else 'sky'
            begun = dict(grass=x < -76 - (y - 60) * .5 + 34 * k, leaf=False, sky=(x + 195) + (y + 140) * 1.5 < 120
                + 50 * k)
            if painted or begun[kind]: dab(s, kind, x, y, k, turn)
        if not painted: sketch(s, hill)
        with s.g(scale=.58): painted_tree(s)


def sketch(s, hill):
    """In red chalk, with more than one line where he was not sure: a crown, a hill, and the castle behind it."""
    chalk = '#a05c40'
    for u, v, op in ((0, 0, .9), (5, -3, .5), (-4, 3, .4)):
        s.p(smooth([(-112 + u, -34 + v), (-92, -76 + v), (-46 + u, -106), (12, -112 + v), (66 + u, -98), (104, -62 + v),
            (106 + u, -24), (72, 10 + v), (14 + u, 22), (-56, 18 + v)], True), 'none', chalk, 2, op)
        s.p(smooth([(x, hill(x) + v) for x in range(-194, 200, 20)]), 'none', chalk, 2, op)
    for x, w, h in ((136, 15, 44), (154, 20, 62), (173, 14, 36)):
        s.p(f'M{x - w / 2} {hill(x)}V{hill(x) - h}H{x + w / 2}V{hill(x)}M{x - w * .7} {hill(x) - h}L{x} {hill(x) - h - 20}L'
            f'{x + w * .7} {hill(x) - h}', 'none', chalk, 1.8, .8)
    for x, y in ((140, -96), (158, -106), (126, -110)): s.p(f'M{x} {y}q5 -6 9 0q4 -6 9 0', 'none', chalk, 1.8, .8)
    for i in range(9): s.p([(20 + i * 11, 84 + i % 3 * 8), (32 + i * 11, 76 + i % 3 * 8)], 'none', chalk, 1.6, .5)


def behind_canvas(s):
    """The painting is a door: it stands open to the left, and there is a hollow in the wall of its frame."""
    s.p(rect(-214, -156, 214, 156), gilt(s), s.t('gold', .02), 4)
    s.p(rect(-192, -134, 192, 134), s.down(s.m['dark'], s.t('wood', .26)), s.t('gold', .1), 3)
    s.p(rect(-192, 96, 192, 134), s.down(s.t('wood', .74), s.t('wood', .5)), s.t('wood', .02), 3)
    with s.g(at=(-236, 0), scale=(.24, 1.1)): canvas(s, True)


def tray(s, used=False, lift=0):
    s.p('M-84 0H84L72 34H-72Z', s.down(s.t('wood', .8), s.t('wood', .45)), s.t('wood', .02), 3)
    s.p('M-84 0L-68 -16H68L84 0Z', s.t('wood', .26), s.t('wood', .02), 3)
    if used: s.lay(items.painted_miniature, 0, -42 - lift, .92, high=0)


def brush_pot(s, used=False, lift=0):
    if used: s.lay(items.twig_brush, 6, -46 - lift, 1, 10, high=0)
    s.p('M-38 -26H38L28 38H-28Z', s.across(s.t('clay', .86), s.t('clay', .6), s.t('clay', .3)), s.t('clay', .02), 3)
    if not used: s.oval(0, -26, 38, 10, s.t('clay', .08), s.t('clay', .02), 3)


# ---- The door of the old archives: 320 across and 460 high, its foot at 0

AMULETS = dict(owl=(-88, items.owl_amulet), snake=(0, items.snake_amulet), tree=(88, items.tree_amulet))
LEAF = arched(0, 0, 320, 460, 130)


def old_door(s):
    s.p(LEAF, s.across(s.t('wood', .72), s.t('wood', .5), s.t('wood', .3)), s.t('wood', .02), 4)
    with s.inside(LEAF):
        r = random.Random(3)
        for _ in range(30):
            x, y = r.uniform(-156, 156), r.uniform(-440, -40)
            s.p(f'M{x} {y}q{r.uniform(-4, 4)} 36 0 {r.uniform(40, 90)}', 'none', s.t('wood', .16), 1.8, .6)
        for x in (-96, -32, 32, 96):
            s.p([(x, 0), (x, -460)], 'none', s.t('wood', .06), 5)
            s.p([(x + 4, 0), (x + 4, -460)], 'none', s.t('wood', .84), 1.4, .5)
        for y in (-66, -330):
            s.p(f'M-164 {y - 15}H92Q112 {y - 36} 132 {y - 18}Q156 {y} 132 {y + 18}Q112 {y + 36} 92 {y + 15}H-164Z',
                s.down(s.t('iron', .84), s.t('iron', .34)), s.t('iron', .02), 3)
            for x in range(-130, 100, 54): s.oval(x, y, 6, None, s.t('iron', .9), s.t('iron', .02), 2)
        open_book(s)
        s.p(rect(-170, -286, 170, -142), s.down(s.t('gold', .9), s.t('gold', .56), s.t('gold', .24)), s.t('gold', .02),
            4)
        for y in (-277, -151):
            s.p([(-170, y), (170, y)], 'none', s.t('gold', .1), 2.6)
            for x in range(-150, 160, 30): s.oval(x, y, 4, None, s.t('gold', .96), s.t('gold', .1), 1.6)
    for name in AMULETS: hollow(s, name)


def open_book(s):
    """Carved above the band: here one reads."""
    with s.g(at=(0, -384)):
        for a in (-1, 1):
            s.p(f'M0 -14Q{a * 34} -36 {a * 74} -22V28Q{a * 34} 14 0 36Z', s.slant(s.t('wood', .86), s.t('wood', .44)),
                s.t('wood', .04), 3)
            for y in (-8, 4, 16): s.p(f'M{a * 12} {y + 4}Q{a * 34} {y - 10} {a * 62} {y - 4}', 'none', s.t('wood', .14),
                3)


def hollow(s, name, glow=0):
    x, thing = AMULETS[name]
    s.oval(x, -214, 43, 56, s.t('gold', .8), s.t('gold', .02), 3)
    s.oval(x, -214, 36, 49, s.slant('#120c1c', '#3a2a3c'), s.t('gold', .05), 3)
    with s.g(op=.34): s.lay(thing, x, -212, .72, high=0)
    s.p(f'M{x - 28} -184A35 48 0 0 0 {x + 28} -184', 'none', s.t('gold', .9), 2.4, .7)
    if glow: s.glow(x, -214, 70, 76, s.m['lamp'][4], glow)


def amulet(s, name, lift=0):
    x, thing = AMULETS[name]
    s.oval(x, -214, 43, 56, s.t('gold', .94), s.t('gold', .02), 3)
    s.lay(thing, x, -212 - lift, .82 + lift / 200, high=0)


def open_door(s, part=1):
    """Shelves full of books lie behind it, and somebody has left a lamp burning."""
    s.p(LEAF, s.down('#140c18', '#4a2a20'), s.t('wood', .02), 4)
    with s.inside(LEAF):
        s.p([(-170, 4), (-52, -96), (52, -96), (170, 4)], s.down('#d89a58', '#5a3426'), '#1c0f10', 2)
        s.p([(-78, 4), (-24, -96), (24, -96), (78, 4)], s.down('#a83c34', '#54142a'), '#1c0f10', 2)
        s.p(rect(-52, -330, 52, -96), s.down('#3c2028', '#a8643a'), '#1c0f10', 2.4)
        r = random.Random(5)
        for a in (-1, 1):
            s.p([(a * 170, -470), (a * 52, -330), (a * 52, -96), (a * 170, 4)], s.across(*('#2a1620', '#8a5230')[::-a]),
                '#1c0f10', 2.4)
            for row in range(5):
                level = lambda x, up: -96 - up * 234 + (abs(x) - 52) / 118 * (100 - up * 240)
                x = 54
                while x < 168:
                    w, tall = 5 + (x - 52) / 12 + r.uniform(0, 3), r.uniform(.62, .9)
                    u, v, y = x, min(170, x + w), row / 5 + .02
                    s.p([(a * u, level(u, y)), (a * v, level(v, y)), (a * v, level(v, y + tall / 5)),
                        (a * u, level(u, y + tall / 5))], r.choice(('#8a2c34', '#2f5c48', '#b4813a', '#4a4a7c',
                        '#c8a878')), '#1c0f10', 1.4)
                    x += w
                s.p([(a * 52, level(52, row / 5)), (a * 170, level(170, row / 5))], 'none', '#1c0f10', 5)
                s.p([(a * 52, level(52, row / 5)), (a * 170, level(170, row / 5))], 'none', '#c08448', 2.6)
        s.p([(-34, -96), (-28, -146), (28, -146), (34, -96)], '#5c3424', '#1c0f10', 2.4)
        s.p(rect(-40, -154, 40, -144), '#c8884c', '#1c0f10', 2.4)
        s.oval(0, -170, 9, 14, '#fff6d0', '#8a4a20', 2)
        s.glow(0, -172, 170, 170, s.m['lamp'][4], .9)
    with s.g(at=(-160 + 160 * (1 - .8 * part), 0), scale=(1 - .8 * part, 1)):
        old_door(s)
        for name in AMULETS: amulet(s, name)


# ---- The iron crow holds the lever of a grating: its post is 200 high, its foot at 0

def crow(s):
    s.p('M-46 22L-30 -2Q-22 -28 4 -30Q10 -46 26 -44L52 -32L30 -26Q32 4 8 14L-12 20Z',
        s.slant(s.t('iron', .8), s.t('iron', .4), s.t('iron', .16)), s.t('iron', 0), 3)
    s.p('M-26 4Q-4 -18 10 -8Q6 10 -22 14Z', s.t('iron', .3), s.t('iron', .02), 2)
    s.oval(22, -35, 3.4, None, s.t('lamp', .8))
    s.p('M-2 16V30M10 12V30', 'none', s.t('iron', .02), 5)


def post(s, caged=False):
    """Without the crow's weight the lever sinks."""
    s.p(rect(-9, -172, 9, 0), s.across(s.t('wood', .8), s.t('wood', .4)), s.t('wood', .02), 2.6)
    s.p(rect(-22, -12, 22, 4), s.down(s.t('stone', .8), s.t('stone', .4)), s.t('stone', .02), 2.4)
    end = (54, -150) if caged else (54, -178)
    s.p([(-26, -172), end], 'none', s.t('iron', .02), 11)
    s.p([(-26, -172), end], 'none', s.t('iron', .76), 6)
    s.oval(0, -172, 17, None, gilt(s), s.t('gold', .02), 2.6)
    s.oval(0, -172, 6, None, s.t('gold', .2))


def rope(s, a, b):
    """Twisted, so that nobody takes it for a pole."""
    s.p([a, b], 'none', '#2a1a0c', 10)
    s.p([a, b], 'none', '#e8c688', 6.4)
    k = int(math.hypot(b[0] - a[0], b[1] - a[1]) / 8)
    for i in range(k):
        x, y = (a[j] + (b[j] - a[j]) * (i + .5) / k for j in (0, 1))
        s.p([(x - 3.4, y + 1), (x + 3.4, y - 2)], 'none', '#7a5226', 2)


def frayed(s, x, y):
    for u, v in ((-8, 14), (-2, 18), (5, 16), (10, 9)): s.p([(x, y), (x + u, y + v)], 'none', '#e8c688', 2.6)


def large_page(s):
    """To be read: its words are laid over it."""
    s.p(rect(146, 56, 626, 476), s.m['dark'], op=.5)
    s.p('M140 52Q260 44 380 50T620 48Q626 160 620 260T622 468Q500 476 380 470T138 472Q144 360 140 260T140 52Z',
        s.slant(s.t('paper', .96), s.t('paper', .84), s.t('paper', .72)), s.t('paper', .05), 3)
    s.p(rect(160, 70, 600, 450), 'none', s.t('paper', .5), 2, .6)

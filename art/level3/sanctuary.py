"""What stands in the sanctuary, as large as in its close-ups. The room shows the same from afar."""
import cast
import items
from places import *
from things import IVORY

# A tree grows here: the stone is mossy, and its light falls through leaves.
COLOURS = dict(CHAPTER['three'], stone=['#0d1412', '#1d2a25', '#394940', '#5d6d5f', '#92a189', '#d3dbbf'],
    wall=['#0d1412', '#1d2a25', '#394940', '#5d6d5f', '#92a189', '#d3dbbf'], light='#eef6c4', dark='#040a07')
CYAN, PALE = '#58e0d0', '#d8fff6'
HEART = 5, 300  # in its breastplate


# ---- The armour: its eyes are at 0 0

ARMS = ((262, 350), (268, 236)), ((268, 250), (250, 62))  # one holds a gem, the other an axe
GEM, AXE = (-262, 104), (254, -14)


def armour(s):
    """Whole, in a room of its own or cut off by the frame."""
    cast.stand(s, 'knight', arms=ARMS, glow='#0a0d16', heart=False, plume=False)
    for x in (-26, 36): s.oval(x, -4, 29, 13, '#05060c')  # nobody looks out
    holder(s)


def holder(s, low=0):
    """Of its feather. It can be pushed down."""
    s.p(f'M-6 -148V{low - 182}H26V-148Z', s.across('#fff0b8', '#d8a850', '#6a4418'), INK, 3)
    s.oval(10, low - 182, 16, 6, '#2b1a10', INK, 2.6)


def axe(s): s.lay(items.battle_axe, *AXE, 2.5, high=0)


def gem(s): s.lay(items.glowing_gem, *GEM, 1.05, high=0)


def fingers(s, open=False):
    """Around the handle of the axe, or no longer."""
    steel = s.slant('#e6ebf4', '#7c869a', '#2c3142')
    for i in range(4):
        with s.g(at=(284 if open else 224, -22 + i * 18), turn=-28 + i * 16 if open else 0):
            s.p('M0 -10H54Q66 -10 66 0Q66 10 54 10H0Q-10 0 0 -10Z', steel, INK, 3)
            s.p('M26 -9V9', 'none', INK, 2.4)


def hollow(s, glow=0):
    """All five pieces of the heart fit in."""
    with s.g(at=HEART, scale=1.12):
        s.p(line(items.HEART), '#0a0d16', '#d8a850', 6)
        if glow: s.p(line(items.HEART), '#ff9a3c', op=glow)


def heart(s, glow=0):
    hollow(s)
    s.lay(items.iron_heart, *HEART, 1.05, high=0)
    if glow: s.glow(*HEART, 110, 100, '#ff9a3c', glow)


def feather(s, up=0): s.lay(items.helmet_feather, 45, -236 - up, 1.1, high=0)


def crest(f):
    """Its feather from the side: the armour looks to our right."""
    s = f.s
    s.p('M-26 -140V-180H6V-140Z', s.across('#fff0b8', '#d8a850', '#6a4418'), INK, 3)
    with s.g(at=(-10, 0), scale=(-1, 1)): s.lay(items.helmet_feather, 35, -234, 1.1, high=0)


def open_face(s, part=1):
    """The visor goes up. Nobody is in there."""
    s.p('M-80 -36Q4 -58 90 -36L84 56Q60 122 6 132Q-50 122 -72 56Z', '#06060e', INK, 4)
    s.p('M-66 40Q6 66 78 40L72 66Q48 112 6 120Q-42 112 -60 66Z', '#2a2036')
    y = 70 - 110 * part
    s.p(f'M-92 {y}Q4 {y - 34} 102 {y}L88 {y - 44}Q6 {y - 92} -74 {y - 44}Z', s.slant('#e6ebf4', '#697286', '#202432'),
        INK, 4)
    for x in (-40, -14, 24, 50): s.p(f'M{x} {y - 22}v-26', 'none', INK, 6)


# ---- The stones: the middle of each one's hollow is at 0 0

STONES = (-270, -90, 90, 270)


def stone(s, which):
    top = 76 + which * 13 % 20
    body = [(-76, 186), (-84, 60), (-78, -20), (-56, -top), (4, -top - 14), (60, -top + 4), (80, -10), (86, 70),
        (78, 188), (0, 200)]
    s.p(smooth(body, True), s.slant(s.t('stone', .9), s.t('stone', .62), s.t('stone', .3)), s.t('stone', .02), 3)
    s.p(f'M-68 40Q-72 -30 -50 {10 - top}Q-30 {-top} 4 {-top - 4}', 'none', s.t('stone', 1), 3, .6)
    s.oval(0, 0, 52, None, s.round(s.m['dark'], s.t('stone', .2)), s.t('gold', .66), 7)
    s.oval(0, 0, 56, None, 'none', s.t('gold', .02), 2)
    with s.g(at=(-14, 78), scale=1.4): s.p(SIGNS[(which + 1) % 7], 'none', s.t('stone', .1), 5)
    for i, x in enumerate((-74, -50, -30, 40, 62, 80)):
        for turn in (-125, -90, -55): leaf(s, x, 202, 26 + (which * 5 + i * 7) % 18, turn + i * 3, .36, lit=.42)


def sphere(s, size=1):
    s.glow(0, 0, 100, 100, CYAN, .55)
    s.lay(items.force_sphere, 0, 5, .86 * size, high=0)


# ---- The tomb chest: 0 0 is the middle of its front, 620 by 290

CRYSTAL, FLOWER, NICHE = (-180, -18), (180, -18), (0, 34)


def tomb_front(s):
    s.p(rect(-310, -145, 310, 145), s.slant(s.t('stone', .8), s.t('stone', .55), s.t('stone', .32)),
        s.t('stone', .02), 4)
    for x in (-84, 84):
        s.p(rect(x - 9, -145, x + 9, 145), s.across(s.t('stone', .92), s.t('stone', .62), s.t('stone', .4)),
            s.t('stone', .02), 3)
        for y in (-138, 118): s.p(rect(x - 14, y, x + 14, y + 20), s.t('stone', .74), s.t('stone', .02), 3)
    for x0, x1 in ((-298, -102), (-68, 68), (102, 298)): s.p(rect(x0, -128, x1, 128), 'none', s.t('gold', .6), 3)
    for i, x in enumerate((-52, -11, 30)):
        with s.g(at=(x, -116), scale=.86): s.p(SIGNS[i * 4 % 7], 'none', s.t('gold', .55), 5)
    for x, y in (CRYSTAL, FLOWER):
        s.oval(x, y, 84, None, s.slant(s.t('stone', .4), s.t('stone', .75)), s.t('stone', .02), 3)
        s.oval(x, y, 76, None, 'none', s.t('gold', .66), 5)
    s.p(arched(0, 106, 130, 140, 65), s.t('stone', .6), s.t('stone', .02), 4)
    with s.g(at=(-20, -8), scale=2): s.p(SIGNS[6], 'none', s.t('stone', .15), 4)


def half_crystal(s):
    """The lower half sits in its hollow. The upper one has broken off."""
    with s.g(at=CRYSTAL):
        s.oval(0, 0, 60, None, s.m['dark'])
        s.solid('M-32 12L-18 -4L-6 10L8 -8L20 6L32 -2L24 40L0 56L-24 40Z', '#6a50c4', 2.4)
        s.mark('M-18 -4L-10 34L0 54M8 -8L10 30L0 54', '#e0d4ff', 2.4, .8)


def whole_crystal(s, glow=.6):
    with s.g(at=CRYSTAL):
        s.oval(0, 0, 60, None, s.m['dark'])
        if glow: s.glow(0, 0, 100, 100, '#a08cff', glow)
        s.solid('M-32 4L-18 -40L0 -58L18 -40L32 4L24 40L0 56L-24 40Z', '#8d74ea', 2.4)
        s.mark('M-18 -40L-10 0L-10 34L0 54M18 -40L10 0L10 34L0 54M-32 4L-10 0H10L32 4', '#f0eaff', 2.6, .9)


def flower_hollow(s):
    with s.g(at=FLOWER):
        for colour, w in ((s.t('stone', .9), 9), (s.m['dark'], 4)):  # as many petals as the flower has
            for k, (wide, long) in enumerate(((26, 61), (20, 49))):
                for a in range(30 - 30 * k, 360, 60):
                    with s.g(turn=a): s.p(f'M0 0Q{-wide} {-long * .46:.0f} 0 {-long}Q{wide} {-long * .46:.0f} 0 0Z', s.m['dark'],
                        colour, w)
        s.oval(0, 0, 12, None, s.t('stone', .3))


def flower(s, turn=0):
    flower_hollow(s)
    with s.g(at=FLOWER, turn=turn, scale=1.28): items.metal_petals(s)


def open_niche(s, part=1):
    """Its door sinks into the chest."""
    hole = arched(0, 106, 130, 140, 65)
    s.p(hole, s.down(s.m['dark'], s.t('cloth2', .4)), s.t('gold', .66), 5)
    if part < 1:
        with s.inside(hole), s.g(at=(0, part * 130)): s.p(hole, s.t('stone', .6), s.t('stone', .02), 4)


# ---- The tree: the middle of its door is at 0 0

DOOR = 'M-62 100V-30Q-58 -84 0 -106Q58 -84 62 -30V100Z'


def bark(s, outline, lit=.5):
    s.p(outline, s.across(s.t('wood', lit + .22), s.t('wood', lit), s.t('wood', lit - .3)), s.t('wood', .02), 4)


def trunk(s, skin=None):
    """`skin` draws more bark, below the leaves."""
    bark(s, 'M-150 -900Q-84 -520 -128 -60Q-140 70 -290 150Q-160 132 -110 152Q-70 128 -20 150Q40 128 90 154Q150 128 '
        '300 156Q160 70 134 -60Q96 -520 200 -900Z')
    for x, k in ((-104, -22), (-84, 12), (84, -10), (106, 18), (-30, 8), (30, -8)):
        low = -130 if abs(x) < 50 else -20  # not into the door
        s.p(f'M{x * 1.1:.0f} -860Q{x * .76 + k:.0f} -460 {x} {low}', 'none', s.t('wood', .1), 5, .8)
    for d in ('M-118 20Q-140 100 -220 136', 'M112 20Q140 100 220 140', 'M-92 60Q-100 120 -76 136',
            'M92 60Q90 110 100 140'):
        s.p(d, 'none', s.t('wood', .1), 5, .8)
    s.p('M-98 -420Q-94 -200 -114 -60', 'none', s.t('wood', .95), 5, .5)
    for x, y in ((-64, -190), (70, -260), (-30, -380), (96, -150), (-100, -300)):
        s.p(f'M{x} {y - 34}Q{x + 18} {y} {x} {y + 34}Q{x - 18} {y} {x} {y - 34}Z', s.t('wood', .2), s.t('wood', .06), 3,
            .8)
    if skin: skin()
    for x, y, l in ((-128, 84, 54), (-104, -80, 40), (156, 100, 56), (-212, 138, 56), (118, -30, 40), (-96, -250, 44)):
        for turn in (-140, -90, -30, 40): leaf(s, x, y, l * (.8 if turn > -60 else 1), turn, .36, lit=.42)


def tree_door(s, open=0):
    """It leads to another time."""
    s.p(DOOR, s.t('wood', .3), s.t('gold', .5), 14)
    fill = s.down('#123a5c', CYAN, PALE) if open else s.across(s.t('wood', .5), s.t('wood', .24))
    s.p(DOOR, fill, s.t('wood', .02), 4)
    if open:
        for size, op in ((.78, .4), (.56, .6), (.34, .9)):  # a door behind a door behind a door
            with s.g(at=(0, 94 - 100 * size), scale=size): s.p(DOOR, '#ffffff' if size < .4 else 'none', PALE, 5, op)
        s.glow(0, 0, 210, 230, CYAN, .5)
        return
    for x in (-30, 0, 30): s.p([(x, -84 if x else -100), (x, 98)], 'none', s.t('wood', .04), 4)
    s.oval(40, 12, 9, None, s.t('gold', .8), s.t('gold', .02), 2)


# Where it goes, and how thick it is there.
BRANCH = ((84, -330, 80), (92, -236, 92), (80, -150, 84), (62, -70, 96), (20, 4, 104), (-40, 64, 92), (-96, 104, 72),
    (-150, 134, 54), (-200, 144, 34), (-240, 134, 12))


def along(k, side=0):
    """On the branch: k from 0 at the trunk to 1 at its tip, `side` from -1, above, to 1."""
    i = min(len(BRANCH) - 2, int(k * (len(BRANCH) - 1)))
    part = k * (len(BRANCH) - 1) - i
    (x, y, w), (u, v, z) = BRANCH[i:i + 2]
    wide = (w + (z - w) * part) * side / 2 / math.hypot(u - x, v - y)
    return x + (u - x) * part + (v - y) * wide, y + (v - y) * part - (u - x) * wide


def edge(side, steps=19):
    return [along(i / steps, side * (1 + .07 * math.sin(i * 2.3 + side))) for i in range(steps + 1)]


def outline(): return smooth(edge(-1) + edge(1)[::-1], True)


def branch(s, cut=0):
    """It grows out of the trunk, as thick as a leg, and right across the door."""
    r = random.Random(8)
    twig = [along(.86, -.4), (-206, 112), (-228, 78)]
    for col, w in ((.02, 22), (.56, 14)): s.p(smooth(twig), 'none', s.t('wood', col), w)
    s.p(outline(), s.down((0, s.t('wood', .5), 0), (.3, s.t('wood', .64), 1), (1, s.t('wood', .82), 1)))
    with s.inside(outline()):
        s.p(smooth(edge(.55)[4:] + edge(1.2)[:3:-1], True), s.t('wood', .04), op=.34)
        for i in range(86):  # the bark is cracked along it
            k, side, long = r.uniform(.12, .9), r.uniform(-.86, .86), r.uniform(.04, .1)
            run = [along(min(1, k + long * j / 2), side + r.uniform(-.05, .05)) for j in range(3)]
            s.p(smooth(run), 'none', s.t('wood', .1), r.uniform(2, 4.4), .75)
            with s.g(at=(-2, -2)): s.p(smooth(run), 'none', s.t('wood', .98), 1.3, .4)
        for k, side, size in ((.36, -.1, 17), (.62, .2, 13)):  # where twigs have been
            x, y = along(k, side)
            for q, col in ((1, .08), (.74, .4), (.36, .12)): s.oval(x, y, size * q, size * .76 * q, s.t('wood', col))
    for side in (-1, 1): s.p(smooth(edge(side)), 'none', s.t('wood', .02), 4)
    s.p(smooth([along(i / 19, -.82) for i in range(4, 17)]), 'none', s.t('wood', 1), 3.4, .4)
    for x, y, turn in ((-120, 94, -120), (-34, 118, 40), (70, 62, 30), (122, -70, 0), (36, -150, -160)):
        leaf(s, x, y, 52, turn, .4)
        leaf(s, x, y, 42, turn + 50, .4)
    if not cut: return
    x, y = 8 + 46 * cut, 2 + 44 * cut
    with s.inside(outline()):
        s.p(f'M-34 26L{x:.0f} {y:.0f}L30 -50L-24 -30Z', s.t('wood', .1), s.t('wood', .02), 3)
        s.p(f'M-34 26L{x:.0f} {y:.0f}L{x - 6:.0f} {y - 20:.0f}L-20 -2Z', '#f0c88c', s.t('wood', .02), 2.4)


def fallen(s):
    """It lies before the door."""
    with s.g(at=(60, 176), turn=74, scale=.62):
        s.p(outline(), s.t('wood', .54), s.t('wood', .02), 4)
        branch(s)
        s.oval(78, -330, 46, 18, '#f0c88c', s.t('wood', .02), 4)
        s.oval(78, -330, 24, 9, 'none', s.t('wood', .5), 3)


def boughs(s):
    """High up it holds the vault."""
    for d in ('M-40 -420Q-190 -520 -420 -480Q-200 -590 -40 -580Z', 'M60 -440Q170 -560 400 -530Q190 -640 60 -600Z'):
        bark(s, d, .4)


def leaves(s):
    for i in range(34):
        x = -430 + i * 25
        y = -500 - (i * 53 % 70) - 50 * (x > 0) + abs(x) * .06
        if -90 < x < 100 and i % 3: continue  # the trunk is seen between them
        for k in range(5):
            leaf(s, x + k * 3, y + (i * 31 % 40) + k * 9, 84 - k * 7, -20 + k * 38 + i * 47 % 40, .38,
                lit=.24 + .07 * k + .06 * (i % 3))


# ---- What hides here

def tin_soldier(s):
    s.solid('M-24 44H24V54H-24Z', '#3c6a48')
    for x in (-12, 2): s.solid(f'M{x} 12H{x + 10}V46H{x - 2}Z', '#33406e')
    s.solid('M-18 -20H18L15 16H-15Z', '#c23a3e')
    s.mark('M-14 -16L14 12M14 -16L-14 12', IVORY, 4, 1)
    for k in (-1, 1): s.wire(f'M{k * 20} -16V10', 8, '#c23a3e')
    s.disc(0, -30, 11, '#e8b890')
    s.solid('M-13 -34V-60Q0 -66 13 -60V-34Z', '#1c1a28')
    s.solid('M-4 -58Q0 -74 4 -58Z', 'gold', 1.2)
    s.wire('M26 14V-46', 4, 'iron')


def creeper(s):
    """Hangs from the tree."""
    s.wire('M0 -70Q-6 -20 2 14T0 58', 7, '#7b5038')
    for x, y, turn in ((12, -40, 30), (-12, -22, 150), (13, 0, 20), (-11, 18, 160), (11, 36, 40), (-2, 62, 90)):
        with s.g(at=(x, y), turn=turn): s.solid('M-13 0Q0 -11 15 0Q0 11 -13 0Z', '#5f8f4e', 1.6)


def serpent(s):
    """Wound around a creeper."""
    s.wire('M0 -70V58', 8, '#7b5038')
    s.wire('M-4 52Q30 44 6 28Q-28 14 2 2Q30 -10 4 -24Q-22 -36 4 -50', 11, '#4f9a54')
    s.mark('M10 40Q18 36 10 30M-10 18Q-16 12 -6 6M12 -6Q18 -12 10 -20', '#d6ea8a', 3, .9)
    s.solid('M-2 -58Q12 -74 30 -60Q36 -50 22 -46Q4 -42 -2 -50Z', '#4f9a54')
    s.dot(18, -58, 3, '#ffe39a')
    s.mark('M32 -54L46 -56L52 -62M46 -56L52 -50', '#c22a44', 2.6, 1)

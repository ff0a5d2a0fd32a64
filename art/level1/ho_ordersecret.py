"""The order's hiding place, a pit of stone seen from above: half of what is wanted there lies in pieces."""
import items
import search
import things
from hiding import Hiding
from kit import *
from search import Floor

BONE, FUR = '#e6dab8', '#6f7681'
s = Sheet()
hiding = Hiding(s, 'ordersecret')
wanted, across = hiding.wanted, hiding.across


# ---- What is wanted

def bone(s, x, y, long, wide, turn=0):
    l, w = long / 2, wide / 2
    with s.g(at=(x, y), turn=turn):
        s.solid(f'M{-w} {-l}Q{-w * .5} {-l - 5} 0 {-l + 1}Q{w * .5} {-l - 5} {w} {-l}Q{w * .3} 0 {w} {l}'
            f'Q{w * .5} {l + 5} 0 {l - 1}Q{-w * .5} {l + 5} {-w} {l}Q{-w * .3} 0 {-w} {-l}Z', BONE, 1.5)


LONG = .74, 1.12, .9  # no two alike, and the third wears a ring


def finger(s, k):
    foot = 40  # on the hand, however long it is
    for y, long, wide in ((24, 32, 17), (-8, 26, 15), (-33, 18, 13)):
        bone(s, 0, foot - (foot - y) * LONG[k - 1], long * LONG[k - 1], wide)
    if k == 3: s.solid('M-11 12Q0 18 11 12V23Q0 29 -11 23Z', 'gold', 1.4)


FINGERS = (-42, -40, -15), (0, -50, 0), (42, -40, 15)  # where each belongs, and its turn


def finger_there(s, k):
    x, y, turn = FINGERS[k - 1]
    with s.g(at=(x, y), turn=turn): finger(s, k)


def print_there(s, k):
    """What it has left on the cloth, for who looks which one belongs there."""
    x, y, turn = FINGERS[k - 1]
    top = 40 - 82 * LONG[k - 1]
    with s.g(at=(x, y), turn=turn):
        s.p(f'M-9 40Q-12 0 -8 {top + 8:.0f}Q0 {top - 8:.0f} 8 {top + 8:.0f}Q12 0 9 40Z', '#140a10', '#e6dab8', 1.6, .5)
        if k == 3: s.p('M-12 12Q0 18 12 12V23Q0 29 -12 23Z', '#140a10', '#ffd36a', 1.8, .8)


def hand(s, fingers=()):
    """A thumb, a little finger, and gaps between them."""
    for k in {1, 2, 3} - set(fingers): print_there(s, k)
    for x, y, long, turn in ((-26, 28, 46, -22), (0, 24, 50, 0), (26, 28, 46, 22)): bone(s, x, y, long, 17, turn)
    bone(s, -46, 44, 34, 16, -56)
    bone(s, -74, 22, 28, 15, -34)
    for x, y, long, turn in ((46, 40, 40, 46), (74, 16, 28, 36), (88, -8, 20, 26)): bone(s, x, y, long, 14, turn)
    for x, y, r in ((-18, 62, 12), (4, 60, 12), (24, 64, 11), (-6, 78, 11), (14, 80, 11)):
        s.disc(x, y, r, BONE, r * .84)
    for k in fingers: finger_there(s, k)


def horseshoe(s, half=0):
    rim = {0: 'M-20 48L-40 42Q-58 -44 0 -50Q58 -44 40 42L20 48L16 34Q34 -20 0 -24Q-34 -20 -16 34Z',
        1: 'M-20 48L-40 42Q-58 -44 0 -50L7 -42L-5 -34L2 -24Q-34 -20 -16 34Z',
        2: 'M20 48L40 42Q58 -44 0 -50L7 -42L-5 -34L2 -24Q34 -20 16 34Z'}[half]
    s.solid(rim, '#8a5a44')
    for side in (-1, 1):
        if half == (2 if side < 0 else 1): continue
        for x, y in ((31, 28), (37, 6), (34, -16), (20, -34)): s.dot(x * side, y, 3.6, INK)


SHARD = [(-6, -34), (24, -24), (30, 4), (6, 12), (-14, -8)]


def looking_glass(s, whole=True):
    s.wire('M0 40V76', 13, 'silver')
    s.disc(0, 82, 9, 'silver')
    s.disc(0, 0, 48, 'silver')
    s.disc(0, 0, 38, '#a9d4e2', None, 1.3)
    s.patch('M-30 -8Q-26 -28 -10 -32L-22 6Z', '#ffffff', .7)
    s.mark('M-14 -8L-37 6M6 12L2 37M30 4L37 8M-6 -34L-8 -37M6 12L-20 30', INK, 1.8, .8)
    if whole: shard(s)
    else: s.solid(SHARD, '#1a1216', 1.4)


def shard(s):
    s.solid(SHARD, '#a9d4e2', 1.5)
    s.patch([(0, -28), (8, -26), (0, 6), (-8, -6)], '#ffffff', .7)


def mushroom(s):
    s.solid('M-9 -2Q-6 20 -12 36Q0 42 12 36Q6 20 9 -2Z', '#eadfc4')
    s.solid('M-34 4Q-32 -34 0 -36Q32 -34 34 4Q0 16 -34 4Z', '#c8642e')
    for x, y, r in ((-16, -12, 5), (6, -22, 6), (18, -4, 4.6), (-3, -3, 4)): s.dot(x, y, r, '#f8e8c4', .95)


MUSHROOMS = (-38, 10, .9, -10), (36, 14, .84, 12), (0, -8, 1.1, 0)


def mushrooms(s, whole=True):
    s.solid('M-66 48Q-50 32 -20 38Q10 30 40 38Q62 36 68 50Q30 62 -10 58Q-50 62 -66 48Z', '#5c6a3c')
    if not whole:
        s.solid('M-10 40L-11 26L-4 30L2 24L10 28L9 40Z', '#eadfc4', 1.3)  # where the tallest broke off
    for x, y, size, turn in MUSHROOMS[:3 if whole else 2]:
        with s.g(at=(x, y), turn=turn, scale=size): mushroom(s)


CLAWS = (-34, -36, -16), (-12, -50, -5), (13, -50, 5), (35, -36, 16)


def claw(s):
    s.solid('M-9 16Q-12 -6 6 -24Q12 -2 9 16Q0 21 -9 16Z', '#2c2a30', 1.5)
    s.mark('M-3 10Q-4 -4 3 -14', '#c8ccd4', 2.4, .8)


def paw(s, whole=True):
    """One claw is torn out."""
    for i, (x, y, turn) in enumerate(CLAWS):
        if i != 2 or whole:
            with s.g(at=(x, y), turn=turn): claw(s)
    s.solid('M-28 4Q-34 40 -26 76L-12 70L0 80L14 70L28 76Q34 40 28 4Z', FUR)
    for x, y, turn in CLAWS:
        with s.g(at=(x * .9, y + 24), turn=turn): s.disc(0, 0, 14, FUR, 20)
    s.solid('M-26 14Q-20 -6 0 -6Q20 -6 26 14Q14 28 0 22Q-14 28 -26 14Z', '#3a343c', 1.4)
    if not whole: s.solid('M5 -38Q14 -46 21 -36Q20 -28 12 -27Q5 -30 5 -38Z', '#b5302e', 1.2)
    s.mark('M-18 44l4 14M-4 40l2 16M12 44l-2 14', '#c4cad4', 2.4, .6)


METAL = 'silver', 'copper'  # of each needle, and of the clasp that holds it


def needle(s, k):
    s.solid('M-5 -46Q0 -54 5 -46L3.4 20L0 50L-3.4 20Z', METAL[k - 1], 1.4)
    s.mark('M0 -44V-32', INK, 3, 1)


NEEDLES = -21, 21


def needle_there(s, k):
    with s.g(at=(NEEDLES[k - 1], -4), turn=5 * (-1) ** k): needle(s, k)


def thread(s, needles=()):
    """A reel, with a loose end that looks for an eye."""
    s.disc(0, 40, 38, '#a67a50', 11)
    s.solid('M-30 -28H30V36Q0 44 -30 36Z', '#3f78a8')
    for y in range(-20, 34, 8): s.mark(f'M-30 {y}Q0 {y + 7} 30 {y}', '#123450', 2, .7)
    s.disc(0, -30, 38, '#a67a50', 11)
    s.disc(0, -30, 9, INK, 3.4, 1)
    s.wire('M29 24Q58 20 56 44T74 58', 3.4, '#3f78a8', 1.1)
    for x, metal in zip(NEEDLES, METAL): s.solid(rect(x - 8, 2, x + 8, 11), metal, 1.4)
    for k in needles: needle_there(s, k)


def stone_face(s):
    s.solid('M-40 -30Q-36 -56 0 -56Q36 -56 40 -30Q44 20 22 46Q0 62 -22 46Q-44 20 -40 -30Z', '#a7a69c')
    s.patch('M-40 -30Q-36 -56 0 -56Q36 -56 40 -30Q0 -42 -40 -30Z', '#d4d2c4', .6)
    s.solid('M-7 -24L-13 12Q0 20 13 12L7 -24Z', '#bbb9ac', 1.3)
    for x in (-21, 21):
        s.patch(f'M{x - 12} -12Q{x} -22 {x + 12} -12Q{x} -4 {x - 12} -12Z', '#2c2c30')
        s.mark(f'M{x - 14} -22Q{x} -32 {x + 14} -22', '#4c4c4c', 4, .9)
    s.mark('M-15 32Q0 26 15 32', '#2c2c30', 5, .95)
    s.mark('M-34 6L-22 14L-26 26', '#4c4c4c', 2, .8)


def garlic(s):
    s.wire('M2 -24Q-2 -44 8 -58', 9, '#c9bd8c')
    s.solid('M0 -34Q12 -18 32 -8Q48 8 34 30Q18 44 0 40Q-18 44 -34 30Q-48 8 -32 -8Q-12 -18 0 -34Z', '#f0e8dc')
    s.mark('M0 -30Q-14 4 -6 40M0 -30Q16 4 8 40M-4 -24Q-34 0 -24 34M4 -24Q36 2 26 34', '#8a5a86', 2.4, .7)
    s.mark('M-8 41l-2 7M0 42v7M8 41l3 7', '#8a7a50', 2, .9)


def palm_leaf(s):
    s.wire('M0 26V68', 7, '#8fa04c')
    for i in range(-5, 6):
        with s.g(at=(0, 28), turn=i * 17):
            s.solid(f'M-5 0Q-9 -34 0 {-76 + abs(i) * 3}Q9 -34 5 0Z', '#5f9a48', 1.4)
            s.mark(f'M0 -4V{-62 + abs(i) * 3}', '#d2e08a', 1.6, .8)


def test_tube(s):
    s.solid('M-11 -44H11V38Q11 52 0 52Q-11 52 -11 38Z', '#c4e4ea')
    s.patch('M-9 -6Q0 -2 9 -6V38Q9 50 0 50Q-9 50 -9 38Z', '#a44ac8')
    s.solid('M-14 -48H14V-41H-14Z', '#dff2f4', 1.3)
    s.solid('M-9 -62H9V-46H-9Z', '#b08a58', 1.4)
    s.mark('M-5 -34V34', '#ffffff', 3, .8)


def oath(s):
    """The scroll, opened: a torn page with the order's signs."""
    s.solid('M-170 -226H168L176 -120L168 40L178 150L120 210L60 190L10 226L-60 196L-120 222L-176 180L-168 60L-178 -90Z',
        '#e3cfa0', 3)
    for i, k in enumerate((2, 5, 0)):
        with s.g(at=(-84 + i * 84, -168), scale=1.7): s.mark(SIGNS[k], '#7c1f30', 4.6, 1)
    for x, y in ((-60, 78), (-30, 84), (0, 76), (24, 85)):  # what is left of a name
        s.mark(f'M{x} {y}q6 -12 12 0', '#54402a', 3, .6)
    s.disc(96, 130, 26, '#9a2c26', None, 2)


# ---- The pit

def lay(where, *rows): search.lay(where, *rows, larger=1.36)


def stones(x, y, w, h, seed):
    """A wall of the pit, from above."""
    r, across = random.Random(seed), w > h
    at, end = (x if across else y), (x + w if across else y + h)
    while at < end:
        long = min(r.uniform(110, 190), end - at)
        if end - at - long < 60: long = end - at
        q = (at, y, at + long, y + h) if across else (x, at, x + w, at + long)
        s.solid([(q[0] + 2, q[1] + 2), (q[2] - 2, q[1] + 2), (q[2] - 2, q[3] - 2), (q[0] + 2, q[3] - 2)],
            r.choice(('#44566e', '#4c6078', '#3c4c64')), 2.4)
        crack = q[0] + r.uniform(.2, .7) * (q[2] - q[0])
        if r.random() < .4: s.mark(f'M{crack:.0f} {q[1] + 14}l9 8l-4 9', '#1c2636', 2, .7)
        at += long


NOT_HERE = (things.bottle, things.twine, things.claw, things.horn, things.scroll, things.feather, things.spike,
    things.nail, things.glove, things.glass_ball, things.candle, things.dividers, things.plate, things.coral,
    things.pistol, things.binoculars, things.hourglass, things.ship_bottle, things.razor, things.pencil, things.watch,
    things.lemon, things.starfish)


def pit():
    s.patch('M0 0H1366V768H0Z', '#141c2a')
    floor = Floor(s, 50, 62, 1266, 612)
    lay(floor, (things.cloth, 190, 180, 2.4, 10, dict(col='#33485c', dots=False)),
        (things.cloth, 330, 250, 2.1, -16, dict(col='#6d2d2b', dots=False)), (things.chart, 560, 190, 1.2, 8),
        (things.cloth, 800, 190, 2.1, 12, dict(col='#2f4a44', dots=False)),
        (things.cloth, 1050, 250, 2.3, -8, dict(col='#4a3558', dots=False)),
        (things.cloth, 1230, 160, 2.0, 60, dict(col='#5a3a2c', dots=False)),
        (things.cloth, 640, 400, 2.3, 4, dict(col='#5a3a2c', dots=False)),
        (things.cloth, 390, 520, 2.2, 12, dict(col='#b08a4a', dots=False)),
        (things.cloth, 150, 500, 2.3, 74, dict(col='#3b4a38')), (things.chart, 900, 420, 1.25, -12),
        (things.cloth, 960, 560, 2.1, -12, dict(col='#7a3a30', dots=False)),
        (things.cloth, 660, 600, 2.0, 0, dict(col='#33485c')),
        (things.cloth, 1210, 500, 2.4, 80, dict(col='#34506c', dots=False)))
    for _, x, y, size, _ in BROKEN.values(): floor.close(x - 82 * size, y - 80 * size, x + 82 * size, y + 80 * size)
    lay(floor, (things.book, 130, 140, 1.1, 8, dict(col='#7a2f2a')), (things.globe, 116, 330, 1, -6),
        (things.sabre, 470, 84, 1.2, 4), (things.open_book, 690, 130, .95, -10),
        (things.book, 930, 100, 1, 10, dict(col='#c9b58a')), (things.fiddle, 1210, 170, 1.1, 64),
        (things.tricorn, 470, 390, .92, -12), (things.book, 700, 286, 1, 16, dict(col='#33503f')),
        (things.cloth, 620, 340, .8, -20), (things.book, 880, 340, 1.05, -8, dict(col='#6d4a24')),
        (things.rope, 280, 408, .95, 20), (things.crest, 800, 440, .95, -12), (things.compass, 1030, 392, .9, 16),
        (things.sextant, 1140, 420, .95, 16), (things.lantern, 1256, 380, .95, 12), (things.dagger, 560, 500, 1, 66),
        (things.book, 130, 610, 1.1, -12, dict(col='#5b3a5a')), (things.wheel, 1240, 590, .95, 10),
        (things.open_book, 700, 614, .92, 6), (things.book, 296, 600, .95, 18, dict(col='#8a8f98')),
        (things.epaulette, 820, 560, .85, 12), (things.cup, 1100, 560, .95, -30), (things.padlock, 640, 440, .9, 10),
        (things.letter, 700, 510, .9, -12, dict(seal=None)), (things.flag, 560, 600, .9, 10))
    floor.stuff(26, 24, seed=9, without=NOT_HERE + tuple(floor.own))


# Each: thing, x, y, size, turn.
BROKEN = dict(hand=(hand, 330, 246, 1.12, 0), mirror=(looking_glass, 560, 196, 1.02, -38),
    horseshoe=(horseshoe, 806, 196, 1.1, 14), mushrooms=(mushrooms, 1040, 250, 1.1, 0),
    paw=(paw, 396, 520, 1, 0), thread=(thread, 968, 548, 1.1, 0))


def broken(name, picture, **look): wanted(picture, *BROKEN[name], **look)


def placed(name, picture, part, k):
    """A piece where it belongs."""
    _, *where = BROKEN[name]
    wanted(picture, part, *where, high=0, k=k)


def front():
    """What lies over the wanted things, and the edge of the pit."""
    lay(s, (things.key, 606, 262, .7, 38), (things.ring, 1112, 186, .62, 20), (things.key, 284, 626, .5, 30),
        (things.coin, 650, 166, .7, 0), (things.rope, 240, 412, .56, 20), (things.coin, 1016, 374, .7, 0))
    across('clew', 30, things.pouch, .78, 20, .95)
    across('face', 200, things.lemon, .95, 40, 1)
    across('garlic', 160, things.brush, .95, 70, .8)
    across('palm', 60, things.compass, .74, 0, .95)
    across('green_bottle', 200, things.flag, .8, 10, .9)
    across('tube', 250, things.starfish, .72, 0, .85)
    across('scroll', 20, things.card_back, .62, 24, .9)
    across('mushroom', 110, things.biscuit, .66, 0, .9)
    across('mirror_part', 90, things.coins, .8, 0, .9)
    across('paw_part', 60, things.button, 1, 20, 1)
    across('hand_part_1', 0, things.button, .84, 20, .86)
    across('hand_part_2', 170, things.tassel, .72, 20, .6)
    across('hand_part_3', 0, things.card, .5, -20, .9)
    across('needle_1', 0, things.gem, 1.2, 0, .5, col='#34506c')
    across('needle_2', 180, things.cork, 1.1, 20, .4)
    across('horseshoe_2', 90, things.twine, .6, 0, 1)
    # A second thing each, in the colours of what it lies on.
    across('clew', 200, things.pawn, .74, -30, 1, col='#a8402c')
    across('face', 20, things.padlock, .74, -16, 1)
    across('garlic', 330, things.letter, .5, 24, 1, seal=None)
    across('palm', 215, things.book, .5, 20, 1, col='#33503f')
    across('green_bottle', 20, things.inkpot, .8, 16, .94, col='#2f5f52')
    across('mushroom', 250, things.starfish, .74, 10, 1, col='#c8642e')
    across('paw_part', 230, things.padlock, .6, 30, .96)
    across('hand_part_2', 330, things.button, 1.05, 0, .7)
    stones(0, 0, 1366, 58, 2)
    stones(0, 676, 1366, 92, 3)
    stones(0, 58, 48, 618, 4)
    stones(1318, 58, 48, 618, 5)
    cold, none, dark = (0, '#cfe8ff', .12), (.42, '#10182a', 0), (1, '#04070f', .55)
    s.patch('M0 0H1366V768H0Z', s.grad('radial', 'cx="44%" cy="40%" r="78%"', (cold, none, dark)))


with s.g('ho_ordersecret'): pit()
broken('hand', 'hand_broken')
broken('horseshoe', 'horseshoe', half=1)
broken('mirror', 'mirror', whole=False)
broken('mushrooms', 'mushrooms', whole=False)
broken('paw', 'paw', whole=False)
broken('thread', 'thread')
for k in (1, 2, 3): placed('hand', f'hand_part_1_{k}', finger_there, k)
for k in (1, 2): placed('thread', f'needle_1_{k}', needle_there, k)
broken('hand', 'hand_all', fingers=(1, 2, 3))
broken('horseshoe', 'horseshoe_all')
broken('mirror', 'mirror_all')
broken('mushrooms', 'mushrooms_all')
broken('paw', 'paw_all')
broken('thread', 'thread_all', needles=(1, 2))
wanted('clew', things.twine, 784, 416, .95, 20, col='#a8402c')
wanted('face', stone_face, 306, 588, .78, 16)
wanted('hand_part_1', finger, 690, 138, 1.12, 76, k=1)
wanted('mirror_part', shard, 1030, 392, 1.02, 40)
wanted('garlic', garlic, 920, 420, .76, -18)
wanted('scroll', things.scroll, 934, 122, .9, 12)
wanted('needle_1', needle, 726, 604, 1.1, 82, k=1)
wanted('paw_part', claw, 868, 338, 1.4, 40)
wanted('hand_part_2', finger, 1120, 426, 1.12, -38, k=2)
wanted('palm', palm_leaf, 706, 284, .78, 40)
wanted('green_bottle', things.bottle, 560, 590, .95, -64, col='#2f5f52')
wanted('mushroom', mushroom, 624, 338, 1.1, -30)
wanted('horseshoe_2', horseshoe, 290, 410, 1.1, 100, half=2)
wanted('tube', test_tube, 930, 208, .86, 62)
wanted('hand_part_3', finger, 700, 506, 1.12, 68, k=3)
wanted('needle_2', needle, 566, 486, 1.1, 70, k=2)
with s.g('grd_ordersecret_front'): front()
with s.g('grm_ordersecret_mtcastletower'):
    s.solid('M174 3H303V56H174Z', '#5c728c', 2.4)
    s.solid([(202, 29), (226, 11), (226, 21), (254, 21), (254, 37), (226, 37), (226, 47)], 'brass', 1.8)
wanted('scroll_big', oath, 683, 376, 1)
wanted('win', items.stone_palm, 683, 384, 1.8)
s.save()

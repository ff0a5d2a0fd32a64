"""What stands in the hall below the liner's deck and is seen twice: from the room, and in its close-up. All is drawn as
large as in the close-up, around its middle; the floor is 240 below it."""
import itertools

import cast
import items
import things
from linerdeck import far, glows
from places import *

STONE = ['#1d1930', '#3c3756', '#655f82', '#928cae', '#c0bbd6', '#eceaf8']


# ---- Where the close-ups are: the panelled wall leaves us to one side

@contextlib.contextmanager
def on_wall(s, x, y, turn):
    """What stands or hangs there, around its own middle."""
    with s.turned(x, 0, turn), s.g(at=(0, y)): yield


def panelled(s, x, turn, lit=.42):
    """With the parquet before it, which has lain under water."""
    foot = s.back[3]
    s.p(rect(0, 0, s.w, s.h), s.t('wood', .1))
    with s.turned(x, 0, turn):
        with s.laid(foot):
            s.p(rect(-700, 0, 700, 260), s.t('wood', .3))
            r = random.Random(5)
            for row in range(4):
                for i in range(-11, 11):
                    for k in range(3):
                        u, v, a = i * 60, row * 60, 20 * k
                        s.p(rect(u + a, v, u + a + 19, v + 59) if (i + row) % 2 else rect(u, v + a, u + 59, v + a + 19),
                            s.t('wood', .4 + r.uniform(-.09, .09)))
        boarded(s, -640, 640, 'wood', lit)


def moon_from(s, x, y):
    """Through the porthole, cold against the lamps."""
    s.ray((x, y), (s.w / 2, s.h - 40), 80, 330, s.m['light'], .28)


def near_column(s, x):
    """Beside us, of dark wood with a ring of gold. `x` less than half: on the left."""
    way, edge = (1, s.w + 20) if x > s.w / 2 else (-1, -20)
    s.p([(x, -10), (edge, -10), (edge, s.h + 10), (x - way * 4, s.h + 10)],
        s.across(*(('#5c3a30', '#2c1a20', '#100a12')[::way])), '#080510', 4)
    for k in (.3, .6): s.p([(x + (edge - x) * k, -10), (x + (edge - x) * k, s.h)], 'none', '#0c0810', 5, .8)
    for y in (56, 436):
        u = sorted((x - way * 10, edge))
        s.p(rect(u[0], y, u[1], y + 20), s.down('#c08a40', '#4c2c18'), '#080510', 3)
    s.p([(x + way * 3, -10), (x, s.h)], 'none', '#ffc890', 2.4, .5)


# ---- The statue of the sea: a king in relief on a stone door

CROWN, TRIDENT, AMULET, FIST, SYMBOL = (0, -136), (-100, 0), (0, -18), (98, 26), (0, 118)
SLAB = arched(0, 236, 300, 430, 90)


def slab_frame(s):
    s.p(arched(0, 240, 348, 462, 110), s.slant(s.t(STONE, .8), s.t(STONE, .5), s.t(STONE, .3)), s.t(STONE, .02), 3.4)
    s.p(arched(0, 240, 314, 440, 96), s.m['dark'], s.t('gold', .6), 4)


def king(s):
    """Without crown, trident, amulet; his hands come apart from him."""
    s.p(SLAB, s.down('#3d5a86', '#2a3d66', '#1c2748'), s.t(STONE, .02), 2)
    for y in (-60, 20, 100, 180):
        s.p(f'M-146 {y}q18 -16 36 0t36 0t36 0t36 0t36 0t36 0t36 0t36 0', 'none', '#6f94bd', 4, .45)
    s.solid('M-36 -74Q-92 -66 -102 -18Q-112 90 -96 236H96Q112 90 102 -18Q92 -66 36 -74Z', STONE[1])
    for x in (-88, -74, 74, 88): s.mark(f'M{x * .84:.0f} -30Q{x * 1.1:.0f} 90 {x} 232', STONE[3], 3, .4)
    s.solid('M-40 -68Q-76 -60 -80 -28Q-68 8 -56 46L-64 236H64L56 46Q68 8 80 -28Q76 -60 40 -68Q0 -54 -40 -68Z', STONE[3])
    for row, y in enumerate(range(70, 220, 18)):
        for x in range(-48 + row % 2 * 12, 49, 24): s.mark(f'M{x - 12} {y}q12 20 24 0', STONE[1], 2.6, .6)
    s.solid('M-58 42Q0 58 58 42L60 60Q0 76 -60 60Z', STONE[4])
    s.wire('M-68 -42Q-128 -32 -124 12Q-118 44 -102 30', 24, STONE[3])
    s.wire('M68 -42Q126 -30 114 -4L100 10', 24, STONE[3])
    s.solid('M-42 -132Q-56 -92 -46 -46Q-34 -40 -26 -62H26Q34 -40 46 -46Q56 -92 42 -132Q20 -156 0 -154Q-20 -156 -42 '
        '-132Z', STONE[2])
    s.solid('M-31 -132Q-35 -92 -20 -74Q0 -64 20 -74Q35 -92 31 -132Q0 -148 -31 -132Z', STONE[4])
    s.mark('M-25 -117Q-15 -125 -6 -117M6 -117Q15 -125 25 -117', STONE[1], 4.4, .95)
    s.mark('M-21 -108Q-14 -102 -7 -108M7 -108Q14 -102 21 -108M0 -115L-6 -96Q0 -91 6 -96', STONE[1], 3, .9)
    s.solid('M-32 -102Q-44 -66 -30 -40Q-24 -54 -16 -34Q-8 -50 0 -28Q8 -50 16 -34Q24 -54 30 -40Q44 -66 32 -102'
        'Q22 -84 8 -90Q0 -84 -8 -90Q-22 -84 -32 -102Z', STONE[3])
    s.mark('M-9 -80Q0 -76 9 -80M-22 -76Q-26 -60 -18 -50M22 -76Q26 -60 18 -50M0 -68V-44', STONE[1], 3, .7)
    s.wire('M-40 -56Q-32 -8 0 -2Q32 -8 40 -56', 5, 'brass')
    s.disc(*AMULET, 25, '#2a2440', None, 2)
    with s.g(at=SYMBOL):
        s.p('M-44 4H44L30 30H-30ZM-4 0V-38L30 -4Z', s.m['dark'], s.t('gold', .7), 4)


def hand_at(s, x, y, how, up=1):
    """Of stone; its wrist is at x, y, and its fingers point up or down."""
    with s.g(at=(x, y), scale=(.46, -.46 * up)): cast.hand(s, STONE, how)


def grip(s): hand_at(s, TRIDENT[0], TRIDENT[1] + 28, 'fist')
def fist(s): hand_at(s, FIST[0], FIST[1] - 18, 'fist', -1)
def open_hand(s): hand_at(s, FIST[0], FIST[1] + 18, 'open')


def crown_on(s, up=0): s.lay(items.sea_crown, CROWN[0], CROWN[1] - 26 - up, .82, high=0)
def amulet_on(s, down=0): s.lay(items.marine_amulet, AMULET[0], AMULET[1] + down, .62, high=0)


def trident_in(s, away=0):
    s.lay(items.trident, TRIDENT[0] - away, TRIDENT[1] + 4, 1.5, high=0)
    grip(s)


def symbol_in(s): s.lay(items.ship_symbol, *SYMBOL, .86, high=0)


def king_with_all(s, symbol=True):
    king(s)
    crown_on(s)
    amulet_on(s)
    trident_in(s)
    open_hand(s)
    if symbol: symbol_in(s)


def king_as_door(s, apart=0, bolts=(0, 0)):
    """His halves slide into the wall, each as far as told; behind them is a cave. `bolts`: how far each has slid,
    if they are seen."""
    with s.inside(SLAB):
        s.p(rect(-150, -200, 150, 240), s.down('#3a2440', '#8a4a3c', '#e09a52'))
        s.p('M-150 240V150Q-60 120 0 150T150 140V240Z', s.t('wood', .3), s.t('wood', .02), 2)
        s.glow(0, 70, 120, 150, s.m['lamp'][4], .8)
        if apart: halves_of_king(s, apart)
    if not apart: halves_of_king(s, 0)  # shut, he reaches beyond his frame
    for y, slid in zip((42, 178), bolts or ()): bolt(s, -74 * slid, y)


def halves_of_king(s, apart):
    for way in (-1, 1):
        with s.g(at=(way * apart, 0)):
            with s.inside(rect(min(0, way * 190), -250, max(0, way * 190), 240)): king_with_all(s)
            s.p([(0, -200), (0, 240)], 'none', s.m['dark'], 7)
            s.p([(0, -200), (0, 240)], 'none', s.m['lamp'][4], 3)


def bolt(s, x, y):
    """Of brass, across the gap between the halves."""
    s.solid(f'M{x - 62} {y - 13}H{x + 62}V{y + 13}H{x - 62}Z', 'brass', 2.2)
    s.disc(x, y, 17, 'gold')


# ---- The picture under corals

def titan(s):
    """The fall of the titan: a giant of stone sinks, and the ship beside him is small."""
    s.p(rect(-240, -190, 240, 190), s.slant(s.t('gold', .9), s.t('gold', .6), s.t('gold', .3)), s.t('gold', .02), 4)
    s.p(rect(-204, -154, 204, 154), s.down('#e0a070', '#a8607c', '#3d4a86', '#1d2c5a'), s.t('gold', .02), 4)
    with s.inside(rect(-202, -152, 202, 152)):
        s.glow(-110, -60, 130, 110, '#ffe9b0', .8)
        rock = dict(ramp=STONE, lit=.42, spread=.3, fall=.3)
        s.facets([(4, 160), (26, 10), (34, -38), (72, -54), (70, -96), (100, -118), (134, -98), (134, -54), (172, -36),
            (186, 20), (200, 160)], 26, **rock)
        s.facets([(30, 32), (-22, 0), (-58, -66), (-66, -104), (-40, -112), (-24, -72), (4, -38), (50, -24)], 22,
            **rock)
        s.p('M112 -118L100 -84L114 -60L96 -14L118 30L100 90', 'none', '#ffd98a', 5)
        s.solid('M-170 62H-70L-86 90H-154Z', '#8c2f38')
        s.patch('M-122 60V-8L-76 54ZM-128 60V6L-160 54Z', '#f6ead0')
        for y in (84, 112, 138): s.p(f'M-210 {y}q26 -20 52 0t52 0t52 0t52 0t52 0t52 0t52 0t52 0V200H-210Z',
            ('#4f7fb0', '#346294', '#234774')[(y - 84) // 27], '#a9cbe6', 2)


def corals(s, part=1):
    """All over it. `part` of them are still there, from the left."""
    r = random.Random(4)
    for i in range(35):
        x, y = -190 + (i % 7) * 63 + r.uniform(-14, 14), -140 + i // 7 * 68 + r.uniform(-14, 14)
        size, turn = r.uniform(1, 1.35), r.uniform(-40, 40)
        colour = ('#e0566a', '#f08a4c', '#c85a9c', '#e8b45a')[i % 4]
        if x < -230 + 460 * part: s.lay(things.coral, x, y, size, turn, high=.4, col=colour)


# ---- The cabin door

LOCK, KNOB = (0, -60), (72, 84)


def door_frame(s):
    s.p(rect(-146, -212, 146, 240), s.slant(s.t('wood', .86), s.t('wood', .56), s.t('wood', .36)), s.t('wood', .02),
        3.6)
    s.p(rect(-118, -186, 118, 240), s.m['dark'], s.t('gold', .6), 4)


def door_leaf(s):
    s.p(rect(-114, -182, 114, 238), s.slant('#4d7a8c', '#31566c', '#1e384c'), '#0c1622', 3)
    for y0, y1 in ((-164, 36), (60, 220)): s.p(rect(-96, y0, 96 if y0 < 0 else 40, y1), s.slant('#3d677c', '#27495e'),
        s.t('gold', .6), 3)
    s.disc(*LOCK, 78, 'brass')
    s.disc(*LOCK, 66, '#152434')
    for a in range(45, 360, 90):
        u, v = math.cos(math.radians(a)), math.sin(math.radians(a))
        s.disc(LOCK[0] + u * 40, LOCK[1] + v * 40, 9, 'brass', None, 1.5)
    s.disc(*LOCK, 17, 'gold')
    s.solid(f'M{KNOB[0] - 18} {KNOB[1] - 32}h36v64h-36Z', 'brass')
    s.disc(*KNOB, 10, '#120c14')


def door_inside(s):
    """Its other side, as one sees it from the cabin: the same leaf, with the back of the lock and the inner knob."""
    s.p(rect(-114, -182, 114, 238), s.slant('#4d7a8c', '#31566c', '#1e384c'), '#0c1622', 3)
    for y0, y1 in ((-164, 36), (60, 220)): s.p(rect(-40 if y0 > 0 else -96, y0, 96, y1), s.slant('#3d677c', '#27495e'),
        s.t('gold', .6), 3)
    s.disc(*LOCK, 62, 'brass')
    for a in range(45, 360, 90):
        u, v = math.cos(math.radians(a)), math.sin(math.radians(a))
        s.disc(LOCK[0] + u * 44, LOCK[1] + v * 44, 6, 'gold', None, 1.5)
    s.solid(f'M-112 {LOCK[1] - 11}H24V{LOCK[1] + 11}H-112Z', 'iron', 2)  # the bolt
    s.solid(f'M{-KNOB[0] - 18} {KNOB[1] - 32}h36v64h-36Z', 'brass')
    s.disc(-KNOB[0], KNOB[1], 20, 'gold', None, 2)


def lock_tentacles(s, which=(1, 2, 3, 4), size=1.14):
    for i in which: s.lay(items.tentacle, *LOCK, size, high=0, which=i)


def knob_on(s, size=.62): s.lay(items.gold_knob, *KNOB, size, high=0)


def cabin_behind(s, leaf=True):
    """The door stands open to the left."""
    s.p(rect(-116, -184, 116, 240), s.down('#2c1c46', '#5c4284', '#32224a'), s.t('wood', .02), 2)
    s.p([(-116, 240), (-60, 172), (116, 172), (116, 240)], s.t('wood', .46))
    with s.inside(rect(-116, -184, 116, 240)): s.glow(50, 10, 110, 130, s.m['lamp'][4], .8)
    s.p(rect(8, 84, 100, 190), s.slant('#a8683e', '#55301c'), s.t('wood', .02), 3)
    s.p(rect(18, 100, 90, 180), 'none', s.t('gold', .66), 2.4)
    s.disc(54, 140, 20, 'brass', None, 1.6)
    s.disc(54, 140, 14, '#1c1020', None, 1.2)
    candlestick(s, 54, 84, 74, 3, lit=False)
    for x in (34, 54, 74): flame(s, x, 18, 14, False)  # their light is the next one: it stays in the door
    s.glow(54, 16, 60, 40, '#fff0b8', .7)
    if not leaf: return
    s.p([(-116, -184), (-62, -150), (-62, 206), (-116, 240)], s.across('#4d7a8c', '#1e384c'), '#0c1622', 3)
    s.disc(-72, 50, 7, 'gold', 12)


# ---- The captain of straw

HEAD, HAND, CHEST = (0, -90), (118, 58), (0, 50)


def captain(s):
    """In his armchair: his head is bare, his coat shut, and his hand closed."""
    s.shadow(0, 236, 220, 26, .6)
    s.solid('M-150 150V-60Q-150 -176 0 -182Q150 -176 150 -60V150Z', '#8c2838')
    for x in (-84, 0, 84):
        for y in (-128, -60): s.dot(x, y, 6, '#e8b45a')
    s.solid('M-140 120H140V206H-140Z', '#a8343f')
    for k in (-1, 1):
        s.solid(f'M{k * 118} 26Q{k * 200} 6 {k * 204} 60V222H{k * 134}V90Z', '#7a2030')
        s.solid(f'M{k * 140} 218h{k * 50}l{k * -8} 22h{k * -30}Z', '#5a3424')
    for k in (-1, 1):  # his knees come towards us, and his shins hang down
        s.solid(f'M{k} 112H{k * 78}Q{k * 100} 140 {k * 94} 164L{k * 84} 210H{k * 28}L{k * 18} 168'
            f'Q{k * 4} 146 {k} 112Z', '#efe4cc')
        s.mark(f'M{k * 24} 164Q{k * 56} 182 {k * 88} 162M{k * 40} 176L{k * 42} 206', '#8f7f66', 2.4, .6)
        s.patch(f'M{k * 26} 146Q{k * 52} 130 {k * 80} 146Q{k * 54} 158 {k * 26} 146Z', '#ffffff', .4)
        for x in (34, 50, 66, 78): s.wire(f'M{k * x} 200L{k * (x + 4)} 216', 4, '#e8c468', 1)
        s.solid(f'M{k * 26} 208H{k * 86}V232Q{k * 100} 236 {k * 96} 246H{k * 24}Z', '#2a2230')
    s.solid('M-82 -26Q0 -56 82 -26L90 128H-90Z', '#27488a')
    for k in (-1, 1): s.solid(f'M{k * 74} -28Q{k * 122} -8 {k * 136} 48L{k * 104} 68L{k * 70} 30Z', '#30569e')
    for y in (0, 34, 68, 102):
        for x in (-22, 22): s.disc(x, y, 6, 'gold', None, 1.3)
    for k in (-1, 1):  # epaulettes
        for x in range(62, 107, 9): s.wire(f'M{k * x} {x * .3 - 40:.0f}l{k * 2} 15', 4, 'gold', 1)
        s.solid(f'M{k * 52} -36Q{k * 84} -46 {k * 112} -12L{k * 104} -4Q{k * 80} -26 {k * 54} -24Z', 'gold')
    for x in range(-34, 35, 10): s.wire(f'M{x * .6:.0f} -40L{x} -22', 4, '#e8c468', 1)
    s.solid('M-44 -88Q-46 -140 0 -142Q46 -140 44 -88Q40 -42 0 -40Q-40 -42 -44 -88Z', '#d9b264')
    for x in (-30, -16, 0, 15, 29): s.wire(f'M{x} -134L{x * 1.5:.0f} -160', 4, '#f0d080', 1)
    for x in range(-36, 37, 9):  # straw under sacking
        s.mark(f'M{x * .9:.0f} {-132 + abs(x) * .4:.0f}Q{x * 1.16:.0f} -92 {x * .8:.0f} {-48 - abs(x) * .3:.0f}',
            '#8f6a2c', 2, .45)
    s.solid('M26 -126L44 -112L34 -96L18 -110Z', '#b5894a', 1.2)
    s.mark('M24 -126l-5 4M36 -118l4 -7M42 -108l7 1M30 -98l2 7M20 -108l-6 2', '#5a3a20', 2.4, .9)
    for x in (-16, 15):
        s.disc(x, -90, 8, '#2a2024', None, 1.2)
        s.mark(f'M{x - 3} -93l6 6M{x + 3} -93l-6 6', '#e8dcc0', 1.6, .9)
    s.mark('M-20 -64Q0 -52 20 -64M-12 -66v9M-4 -63v9M4 -63v9M12 -66v9', '#5a3a20', 3, .9)
    s.disc(-122, 58, 21, '#d9b264')
    for k in (-12, -4, 4, 12): s.wire(f'M{-122 + k} 70l{k * .5:.0f} 18', 4, '#e8c468', 1)


def closed_hand(s):
    s.disc(*HAND, 25, '#d9b264')
    for k in (-11, 0, 11): s.mark(f'M{HAND[0] + k} {HAND[1] - 18}v22', '#6a4820', 3, .9)


def ring_hand(s):
    x, y = HAND
    for k in (-18, -6, 6, 18): s.wire(f'M{x + k * .7:.0f} {y}L{x + k * 1.5:.0f} {y - 34}', 9, '#e8c468', 1.3)
    s.disc(x, y + 4, 22, '#d9b264')
    s.lay(items.captain_ring, x - 9, y - 20, .34, high=0)


def cap_on(s, up=0): s.lay(items.captain_cap, 0, -146 - up, 1.12, high=0)


def open_coat(s):
    """There is a hollow in the straw."""
    s.p('M-56 -18H56L62 116H-62Z', s.down(s.m['dark'], '#4a3018'), '#e8c468', 5)
    for k in (-1, 1): s.solid(f'M{k * 54} -20L{k * 92} -8L{k * 104} 112L{k * 60} 118Z', '#b03c43')


# ---- The chandelier

def fallen(s):
    """It has broken the floor, and leans on what is left of it. Its chain fell behind, its candles rolled away."""
    hole = [(-250, 62), (-196, 34), (-150, 44), (-96, 20), (-30, 30), (30, 14), (84, 28), (150, 16), (196, 40), (256,
        56),
        (204, 82), (214, 104), (130, 112), (84, 136), (12, 122), (-44, 142), (-110, 120), (-150, 128), (-214, 96)]
    s.p(hole, s.down(s.m['dark'], s.t('wood', .1)), s.t('wood', .02), 4)
    for (x, y), (u, v) in zip(hole[::2], hole[1::2]): s.p([(x, y), (u, v)], 'none', s.t('wood', .86), 4)
    for x, y, turn, long in ((-214, 50, 24, 90), (176, 34, -34, 96), (120, 120, 12, 84), (-120, 128, -16, 76)):
        with s.g(at=(x, y), turn=turn):
            s.p([(-long / 2, -8), (long / 2 - 20, -9), (long / 2, -2), (long / 2 - 14, 3), (long / 2 - 4, 8),
                (-long / 2 + 12, 9)], s.down(s.t('wood', .84), s.t('wood', .5)), s.t('wood', .02), 2.4)
    s.shadow(0, 76, 250, 70, .6)
    for i in range(24):
        x, y = -6 - 11 * i, -92 - 44 * math.sin(i * .2) + i * i * .24
        for colour, w in ((s.t('gold', .02), 7), (s.t('gold', .7), 4)):
            s.oval(x, y, 9, 4 if i % 2 else 7, 'none', colour, w)
    with s.g(turn=-8): fallen_ring(s)
    for x, y, turn, size in ((-224, 150, 70, .74), (190, 156, -62, .74), (40, 176, 84, .7), (-70, 172, 30, .5)):
        s.lay(things.candle, x, y, size, turn)


def fallen_ring(s):
    """Seen from above: the far half first, then its arms and what held it, then the near half."""
    r, e, tall = 214, 76, 17
    at = lambda a: (r * math.cos(math.radians(a)), e * math.sin(math.radians(a)))
    s.p(f'M{-r} 0A{r} {e} 0 0 1 {r} 0V{tall}A{r} {e} 0 0 0 {-r} {tall}Z', s.across(s.t('gold', .3), s.t('gold', .56),
        s.t('gold', .24)), s.t('gold', .02), 3)
    for a in (212, 250, 290, 328): cup(s, *at(a), .86, a != 290)
    for a in (250, 328, 180, 0, 132, 52):
        u, v = at(a)
        for colour, w in ((s.t('gold', .02), 13), (s.t('gold', .6), 8), (s.t('gold', .95), 2)):
            s.p(f'M0 -44Q{n(u * .45)} {n(v * .4 + 34)} {n(u * .7)} {n(v * .7 + 8)}T{n(u)} {n(v + 8)}', 'none', colour,
                w)
    s.p('M-19 -20Q-30 -58 -8 -74L-18 -96H6L8 -74Q30 -60 20 -20Q0 0 -19 -20Z', s.across(s.t('gold', .95), s.t('gold',
        .6),
        s.t('gold', .26)), s.t('gold', .02), 3)
    s.p('M-24 -46Q0 -36 25 -46', 'none', s.t('gold', .14), 3)
    s.oval(-6, -104, 12, 11, 'none', s.t('gold', .02), 10)
    s.oval(-6, -104, 12, 11, 'none', s.t('gold', .74), 5.6)
    s.p(f'M{-r} 0A{r} {e} 0 0 0 {r} 0V{tall}A{r} {e} 0 0 1 {-r} {tall}Z', s.across(s.t('gold', .95), s.t('gold', .7),
        s.t('gold', .36)), s.t('gold', .02), 3)
    s.p(f'M{-r + 2} 2A{r - 2} {e} 0 0 0 {r - 2} 2', 'none', s.t('gold', 1), 2.4, .8)
    for a in range(14, 180, 19):
        u, v = at(a)
        s.oval(u, v + tall * .56, 5, None, s.t('cloth', .56), s.t('gold', .04), 1.6)
    for a in (158, 112, 70, 26): cup(s, *at(a), 1.1, a in (158, 70))


def cup(s, x, y, size, candle=True):
    """For one candle. Some have lost theirs."""
    with s.g(at=(x, y), scale=size):
        if candle:
            s.p('M-8 -8V-42L-2 -46L8 -40V-8Z', s.across('#fff8e4', '#e4d2ac', '#a89474'), s.t('gold', .02), 2.2)
            s.p('M-1 -44q-4 -6 1 -11', 'none', INK, 2.4)
        s.p('M-17 -12H17L9 4H-9Z', s.across(s.t('gold', .95), s.t('gold', .6), s.t('gold', .3)), s.t('gold', .02), 2.2)
        s.oval(0, -12, 17, 5, s.t('gold', .86), s.t('gold', .02), 1.8)


# ---- The kraken, a ghost: one sees through it, and it shines by itself

GHOST = ['#0a2b40', '#17536e', '#2f8799', '#6cc9c8', '#b9f6ea', '#f2fffb']
# Each arm from where it leaves the head to its tip. The first two are behind the head, and hold the chandelier.
ARMS = (
    ((-40, 40), (-126, 62), (-182, 0), (-190, -104), (-158, -184), (-112, -228), (-80, -238), (-68, -216),
        (-84, -202), (-96, -212)),
    ((40, 40), (122, 50), (174, -16), (180, -114), (152, -188), (110, -228), (78, -236), (68, -214),
        (86, -202), (96, -212)),
    ((-40, 44), (-120, 92), (-186, 98), (-236, 134), (-240, 182), (-208, 200), (-188, 180), (-200, 162),
        (-214, 172)),
    ((40, 44), (112, 88), (168, 92), (222, 86), (268, 110), (284, 160), (266, 200), (242, 192), (244, 172),
        (258, 172)),
    ((-28, 36), (-72, 134), (-130, 182), (-182, 216), (-188, 254), (-156, 266), (-140, 246), (-154, 234),
        (-164, 246)),
    ((28, 36), (70, 130), (112, 170), (130, 212), (108, 242), (78, 232), (82, 210), (96, 214)),
    ((12, 30), (22, 140), (38, 192), (34, 240), (2, 254), (-12, 234), (2, 218), (12, 228)),
    ((-10, 30), (-30, 146), (-82, 206), (-92, 252), (-58, 272), (-36, 252), (-48, 234), (-60, 244)))
MANTLE = [(-74, -20), (-104, -70), (-116, -128), (-84, -180), (-20, -202), (52, -200), (112, -170), (138, -114),
    (126, -58), (92, -14), (0, 20)]
BROWS = [(-62, 96), (-84, 64), (-100, 22), (-96, -18), (-68, -44), (-30, -38), (0, -22), (32, -40), (72, -48),
    (100, -20), (102, 20), (86, 62), (64, 96)]


def ghost(s, wave=0, net=0, op=.8, angry=False):
    """`wave` moves its arms, `net` is how far the net has come down, 0 to 1."""
    with s.g(op=op):
        s.glow(0, 10, 300, 290, '#5fd8dc', .34)
        for i, arm in enumerate(ARMS):
            if i == 2: ghost_mantle(s)
            ghost_arm(s, arm, wave * (1 if i % 2 else -1))
        ghost_head(s)
    if net: thrown_net(s, net)
    with s.g(op=op): ghost_eyes(s, angry)


def shining(s, d, fill, wide):
    """Clear within, and bright towards its thin edge."""
    s.p(d, 'none', GHOST[3], 8, .16)
    s.p(d, fill, GHOST[4], 1.6)
    with s.inside(d):
        for k in (1, .66, .34): s.p(d, 'none', GHOST[4], wide * k, .16)


def ghost_mantle(s):
    """It sags to one side, and gathers where it hangs on the head."""
    d = smooth(MANTLE, True)
    shining(s, d, s.slant(mix(GHOST[3], GHOST[4], .5), GHOST[3], GHOST[2], GHOST[1]), 44)
    with s.inside(d):
        s.glow(10, -214, 120, 70, '#ffe2a0', .5)  # of the candles
        s.shadow(4, -30, 130, 70, .8, GHOST[0])
        for fold in ('M-78 -40C-100 -92 -84 -146 -40 -172', 'M-40 -50C-58 -96 -46 -126 -16 -150',
                'M-6 -36C-16 -70 -10 -96 8 -118', 'M38 -52C62 -90 66 -126 44 -158', 'M78 -50C112 -82 116 -128 92 -160'):
            s.p(cast.brushed(fold, 10), GHOST[0], op=.45)
            with s.g(at=(-6, -1)): s.p(cast.brushed(fold, 5), GHOST[4], op=.4)
        for x, y, r in ((-72, -128, 9), (-60, -150, 6), (10, -180, 8), (24, -136, 9), (112, -118, 8), (64, -182, 6)):
            s.oval(x, y, r, r * .8, GHOST[4], op=.3)


def ghost_head(s):
    """Below, it is lost in its arms."""
    d = smooth(BROWS)
    s.p(d + 'Z', s.down((0, GHOST[3], 1), (.4, GHOST[2], 1), (.74, GHOST[1], 1), (1, GHOST[1], 0)))
    edge = smooth(BROWS[1:-1])
    with s.inside(d + 'Z'):
        for k in (40, 27, 14): s.p(edge, 'none', GHOST[4], k, .16)
    s.p(edge, 'none', GHOST[4], 1.6)


def ghost_eyes(s, angry):
    """They lie deep under its brows."""
    lid = 9 if angry else 0
    for k in (-1, 1):
        with s.g(scale=(k, 1)):
            s.p('M6 30Q24 -20 94 -8Q98 44 50 48Q22 46 6 30Z',
                s.round((0, GHOST[0], .9), (.6, GHOST[0], .7), (1, GHOST[0], 0)))
            s.glow(52, 20, 56, 40, '#ffcf5a', .4)
            s.p('M18 24Q36 -4 82 4Q80 32 52 36Q32 36 18 24Z', s.round('#fff6c0', '#ffd24a', '#d08a24'), GHOST[0], 2)
            s.p('M36 21Q52 13 70 16Q54 27 36 21Z', '#0e1a2a')
            brow = f'C18 {-4 + lid} 46 {-8 + lid * .6:.0f} 97 {lid * .3:.0f}'
            s.p(f'M6 {22 + lid}{brow}C104 -16 90 -38 66 -38C36 -36 12 -16 6 {22 + lid}Z',
                s.down((0, GHOST[3], 0), (.5, GHOST[3], .9), (1, GHOST[2], 1)))
            s.p(cast.brushed(f'M5 {24 + lid}{brow}', 8), GHOST[0])
            s.p(cast.brushed(f'M12 {4 + lid}C26 -18 50 -24 84 -20', 5), GHOST[5], op=.7)


def ghost_arm(s, arm, wave):
    """With suckers along its lower side."""
    way = [0, *itertools.accumulate(itertools.starmap(math.dist, zip(arm, arm[1:])))]
    points = []
    for (x, y), t in zip(arm, (at / way[-1] for at in way)):
        sway = wave * (t if arm[-1][1] > 0 else 2 * t * (1 - t))  # what holds the chandelier does not let go
        points.append((x + 15 * sway * math.sin(4 * t), y + 9 * sway))
    thick = [58 * (1 - at / way[-1]) + 5 for at in way]
    # The suckers have their places on it, however it moves.
    suckers, free = '', 0
    still, moved = zip(*cast.sides(arm, thick)), list(zip(*cast.sides(points, thick)))
    last = arm[0]
    for i, (edge, other) in enumerate(still):
        free, last = free + math.dist(edge, last), edge
        r = math.dist(edge, other) * .13
        if i < 6 or free < r * 3.4 or r < 1.2: continue
        free = 0
        (x, y), (u, v) = moved[i]
        suckers += circle(r, x + (u - x) * .26, y + (v - y) * .26)
    with s.g():
        shining(s, cast.tube(points, thick), s.down(mix(GHOST[3], GHOST[4], .3), GHOST[2]), 20)
        s.p(suckers, GHOST[5], op=.8)


def thrown_net(s, down):
    """It falls over the head first. `down`: how far it is, 0 to 1."""
    low, wide = -120 + 310 * down, 150 + 90 * down
    outline = (f'M-84 -190Q10 -224 100 -186Q{wide:.0f} -150 {wide:.0f} {low:.0f}Q{wide * .5:.0f} {low + 52:.0f} 0 '
        f'{low + 30:.0f}Q{-wide * .5:.0f} {low + 52:.0f} {-wide:.0f} {low:.0f}Q{-wide:.0f} -140 -84 -190Z')
    ropes = [f'M{k - way * 200} -250Q{k} {20 * way} {k + way * 200} 250' for k in range(-468, 469, 52)
        for way in (-1, 1)]
    with s.inside(outline):
        for colour, w in (('#2a1c14', 3.2), ('#f0d49a', 1.7)):
            for rope in ropes: s.p(rope, 'none', colour, w)
    for colour, w in (('#2a1c14', 5), ('#f0d49a', 2.8)): s.p(outline, 'none', colour, w)
    for i in range(7):
        x = -wide + wide * i / 3
        s.disc(x, low + 34 - 30 * abs(i - 3) / 3, 7, 'iron', None, 1.4)


# ---- What changes places on the floor

def rat(s):
    s.wire('M30 20Q62 26 60 0Q58 -12 66 -16', 4, '#d08a8a', 1.2)
    s.solid('M-50 16Q-40 -10 -16 -10Q10 -34 34 -8Q46 14 34 28H-30Q-44 28 -50 16Z', '#7d7488')
    s.disc(-16, -12, 11, '#a8909c', 12, 1.4)
    s.dot(-34, 7, 3.4, INK)
    s.dot(-50, 16, 4, '#e0909a')
    for x in (-20, 18): s.solid(f'M{x - 8} 24h16v8h-18Z', '#d08a8a', 1.1)


# ---- The photo of the crew

BROWNED = ['#241610', '#523a24', '#8f6c44', '#c49e6c', '#e8cd9c', '#fff4d6']  # all that is left of their colours
cast.SKIN['photo'] = ['#2a1a12', '#6a4c30', '#b08a5c', '#dcbc8c', '#f2deb6', '#fff8e0']
# Where he stands, how tall he is, his coat, his mood, and how much of a beard he has.
CREW = ((-138, 18, .5, 'glad', 0), (-72, -8, .3, 'calm', .6), (76, -4, .42, 'calm', 0), (144, 20, .24, 'glad', .5),
    (0, -30, .06, 'glad', 1))


def crew_photo(s):
    """Brown with age: five on deck, the captain in the middle."""
    s.p(rect(-206, -170, 206, 190), s.slant('#f6ead0', '#dcc49a'), '#3a2a1c', 3)
    s.p(rect(-184, -148, 184, 126), s.down('#e8d2a4', '#c8a26a'), '#5a4228', 2.4)
    with s.inside(rect(-184, -148, 184, 126)):
        s.p('M-50 -20V-150H46V-20Z', '#a07a4a', '#5a4228', 3)
        s.p('M-50 -110H46V-80H-50Z', '#e8d2a4')
        s.p('M-184 60H184V130H-184Z', '#9a744a')
        for x in range(-180, 190, 40): s.p([(x, 60), (x, -8)], 'none', '#6a4e30', 4)
        s.p('M-184 -8H184M-184 26H184', 'none', '#6a4e30', 5)
        for one in CREW: sailor(s, *one)
    s.p('M-150 152Q-110 142 -70 152T10 152T90 152T150 150M-90 172Q-50 164 -10 172T80 172', 'none', '#5a4228', 3, .8)


def sailor(s, x, y, coat, mood, beard):
    """His eyes are at x, y. The captain wears white on his head, and two rows of buttons."""
    R = [mix(BROWNED[0], BROWNED[i], .3 + coat) for i in range(6)]
    captain = beard == 1
    with s.g(at=(x, y), scale=.25 if captain else .215):
        cast.torso(s, R, 176, 134, 700, 70)
        if captain:
            for u in (-40, 50):
                for v in (250, 320, 390): s.oval(u, v, 13, None, BROWNED[4], BROWNED[0], 3)
        cast.neck(s, 'photo', 40, 60, 170, 4)
        s.p('M-66 120Q4 160 74 118L92 168Q4 210 -86 168Z', s.slant(BROWNED[5], BROWNED[3]), BROWNED[0], 4)
        with cast.head(s):
            h = cast.face(s, mood, 4, 'photo', '#5a4228', BROWNED[1], man=True, blush=BROWNED[2], lips=BROWNED[2], thick=10,
                old=beard)
            if beard:
                s.p(h('M-76 20Q-70 64 -40 64Q0 50 40 64Q70 64 76 20L70 90Q40 146 0 148Q-40 146 -70 90Z', 4), BROWNED[5] if captain
                    else BROWNED[2], BROWNED[0], 4)
                s.p(h('M-24 74Q0 84 24 74', 6), 'none', BROWNED[0], 5)
            s.p('M-88 -46Q-104 -128 4 -136Q112 -128 98 -46Q4 -76 -88 -46Z', s.slant(*((BROWNED[5], BROWNED[4], BROWNED[3]) if
                captain else (R[5], R[3], R[2]))), BROWNED[0], 5)
            s.p('M-86 -46Q4 -78 96 -46L104 -22Q4 -56 -94 -22Z', s.down(BROWNED[2], BROWNED[0]), BROWNED[0], 4)


"""The ledge above the greenhouse, seen from above: what the plants have lifted up there lies between their leaves."""
import items
import things
import toys
from hiding import Hiding
from kit import *
from search import Floor, lay, way_back
from things import polar

BRASS, PAPER = '#c8963e', '#f2ead4'
PLATE, CATCHER = (520, 350), (836, 346)  # what is broken
s = Sheet()
hides = Hiding(s, 'abovegreenhouseext')

# What could pass for something wanted.
WITHOUT = (things.pearls, things.feather, things.ring, things.padlock, things.gem, things.tassel, things.epaulette,
    things.star, things.starfish, things.flag, things.plate, things.card, things.card_back, things.button, things.coral,
    things.letter)


# ---- What is wanted

def beads(s):
    for i in range(15):
        a = math.radians(i * 24 + 8)
        s.disc(46 * math.cos(a), 32 * math.sin(a), 10 if i % 3 else 13, '#5b8474' if i % 3 else '#a8683c', None, 1.4)


def bell(s):
    s.wire('M-9 -46a9 9 0 1 0 18 0a9 9 0 1 0 -18 0', 5, 'brass')
    s.disc(0, 42, 10, '#5c3a14')
    s.solid('M-15 -36Q0 -44 15 -36Q20 4 40 28Q44 40 32 40H-32Q-44 40 -40 28Q-20 4 -15 -36Z', 'brass')
    s.mark('M-34 25H34M-18 -14H18', '#7a5018', 3, .8)


def bow(s, col='#8a3340'):
    for k in (-1, 1):
        s.solid(f'M0 4L{k * 34} 50L{k * 24} 44L{k * 14} 54Z', col)
        s.solid(f'M0 0Q{k * 26} -40 {k * 56} -30Q{k * 62} 2 {k * 52} 24Q{k * 24} 26 0 0Z', col)
        s.mark(f'M{k * 12} -4Q{k * 30} -14 {k * 46} -14M{k * 12} 4Q{k * 30} 8 {k * 44} 10', INK, 2, .5)
    s.solid('M-11 -12Q0 -16 11 -12Q14 0 11 13Q0 17 -11 13Q-14 0 -11 -12Z', col)


def crane(s):
    """Folded from paper."""
    s.solid([(-8, 22), (-66, -30), (-20, 2)], PAPER)
    s.solid([(6, 22), (48, -42), (70, -22), (50, -26), (24, 6)], PAPER)
    s.solid([(-16, 10), (-30, -62), (16, 4)], '#d2c6a8')
    s.solid([(-22, 4), (20, -66), (28, 6), (2, 40)], PAPER)
    s.mark('M20 -66L2 40M-22 4L28 6', '#8a7a5c', 2, .8)


def horseshoe(s):
    s.solid('M-20 48L-42 42Q-60 -46 0 -52Q60 -46 42 42L20 48L16 34Q34 -20 0 -24Q-34 -20 -16 34Z', 'iron')
    for k in (-1, 1):
        for x, y in ((32, 28), (38, 6), (35, -17), (20, -36)): s.dot(x * k, y, 3.6, INK)


def palm(s):
    s.wire('M0 26V70', 7, '#7c8a48')
    for i in range(-5, 6):
        with s.g(at=(0, 28), turn=i * 17):
            s.solid(f'M-5 0Q-9 -34 0 {-78 + abs(i) * 3}Q9 -34 5 0Z', '#67894a', 1.4)


def rose(s, col='#8f2f38'):
    s.wire('M0 10Q6 34 -2 60', 5, '#3f7a46', 1.3)
    s.solid('M2 40Q24 18 38 28Q28 48 2 44Z', '#4f9a5a', 1.3)
    for x, y in (polar(14, a) for a in range(0, 360, 72)): s.disc(x, y - 10, 18, col)
    s.disc(0, -10, 17, col)
    s.mark('M-10 -8Q-8 -20 4 -18Q14 -12 8 -3Q0 4 -4 -4Q-4 -12 4 -10', INK, 3, .7)


CORNER = [(74, -8), (74, 56), (2, 56), (18, 34), (34, 30), (46, 8)]
REST = [(-74, -56), (74, -56)] + [CORNER[0], *CORNER[:2:-1], CORNER[2], (-74, 56)]


def cut(s, outline):
    """A tree between two hills, as far as this piece of the plate reaches."""
    s.solid(outline, BRASS)
    with s.inside(outline):
        s.mark('M-64 -46H64V46H-64Z', '#4a2c0c', 3, .9)
        s.mark('M-60 30Q-30 4 0 26Q30 6 60 30M-60 40Q0 26 60 40', '#4a2c0c', 3, .9)
        s.mark('M-6 28Q2 8 -2 -8M8 28Q2 8 4 -8M0 2L-20 -12M2 0L24 -14', '#4a2c0c', 3.4, .9)
        for x, y, r in ((-22, -18, 13), (0, -26, 16), (24, -18, 13)):
            s.mark(f'M{x - r} {y}a{r} {r} 0 1 0 {2 * r} 0a{r} {r} 0 1 0 {-2 * r} 0', '#4a2c0c', 2.6, .9)


def corner(s):
    with s.g(at=(-44, -28)): cut(s, CORNER)


def engraving(s, far=None):
    """The corner is missing, on its way, or in its place."""
    cut(s, REST)
    if far is not None:
        with s.g(at=(far, far * .7)): cut(s, CORNER)


def hoop(s):
    threads = [polar(41, a) for a in range(0, 360, 45)]
    inner = [polar(17, a + 22) for a in range(0, 360, 45)]
    for i, (x, y) in enumerate(threads):
        for u, v in (inner[i], inner[i - 1]): s.mark(f'M{n(x)} {n(y - 24)}L{n(u)} {n(v - 24)}', '#fff2d0', 2.2, 1)
    s.wire('M-44 -24a44 44 0 1 0 88 0a44 44 0 1 0 -88 0', 8, '#b5683c')
    s.disc(0, -24, 7, '#3fb0a0')


def feathers(s):
    for x, turn, col in ((-24, 14, '#e8e2d0'), (24, -14, '#e8e2d0'), (0, 0, '#4aa8b4')):
        with s.g(at=(x, 0), turn=turn):
            s.wire('M0 -36V-20', 2.4, '#e8d0a0', 1)
            s.solid('M0 -24Q16 -4 10 24Q6 38 0 44Q-6 38 -10 24Q-16 -4 0 -24Z', col, 1.5)
            s.mark('M0 -20V40M0 4l8 -8M0 16l9 -8M0 4l-8 -8M0 16l-9 -8', INK, 1.6, .6)
            s.disc(0, -26, 6, '#d8742e', None, 1.3)


def dreamcatcher(s, far=None):
    """Bare, or with its feathers."""
    if far is not None:
        with s.g(at=(0, 54 + far)): feathers(s)
    hoop(s)


# ---- The ledge

def ledge():
    s.patch('M0 0H1366V768H0Z', '#141f2c')
    rnd = random.Random(4)
    for row in range(6):
        for column in range(-1, 8):
            x, y = column * 196 + row % 2 * 98, row * 132 - 10
            s.solid(f'M{x + 3} {y + 5}L{x + 190} {y + 2}L{x + 192} {y + 126}L{x + 5} {y + 128}Z',
                mix('#3d5263', '#5a6a70', rnd.random()), 1.6)


def ivy(x, y, turn, long):
    """A shoot with its leaves."""
    with s.g(at=(x, y), turn=turn):
        s.wire(f'M0 0Q{long * .3} -22 {long * .6} 0T{long} 0', 5, '#3a5a34', 1.2)
        for i in range(int(long / 26)):
            with s.g(at=(i * 26 + 12, -6 + i % 2 * 12), turn=40 + i % 2 * 100):
                s.solid('M0 0Q-20 -6 -18 18Q-8 22 0 38Q8 22 18 18Q20 -6 0 0Z', ('#3f7a4c', '#2f6444')[i % 2], 1.4)


def heap():
    floor = Floor(s, 130, 66, 1110, 600)
    for x, y in (PLATE, CATCHER): floor.close(x - 66, y - 56, x + 66, y + 40)
    lay(floor, (things.cloth, 280, 180, 1.8, 12, dict(col='#4c1a35', dots=False)), (things.chart, 520, 170, 1.2, -8),
        (things.cloth, 800, 160, 1.9, 6, dict(col='#2b564b', dots=False)), (things.chart, 1090, 200, 1.2, 14),
        (things.cloth, 300, 420, 1.8, 70, dict(col='#4a300e', dots=False)),
        (things.cloth, 520, 350, 1.7, 4, dict(col='#28404f', dots=False)),
        (things.cloth, 836, 356, 1.7, -6, dict(col='#4c1a35', dots=False)), (things.chart, 470, 580, 1.2, 8),
        (things.cloth, 760, 580, 1.9, -4, dict(col='#4a300e', dots=False)),
        (things.cloth, 1060, 520, 2, 30, dict(col='#28404f', dots=False)))
    lay(floor, (things.book, 250, 130, 1.1, -12, dict(col='#33503f')), (things.open_book, 410, 220, 1, 10),
        (things.lantern, 560, 130, .95, 12), (things.book, 690, 230, 1, 78, dict(col='#7a2f2a')),
        (things.globe, 860, 140, .95, -8), (things.sextant, 1010, 250, .95, 10), (things.fiddle, 1160, 170, 1, 70),
        (things.hourglass, 220, 300, .95, 14), (things.book, 380, 460, 1.05, -16, dict(col='#34506c')),
        (things.rope, 260, 520, 1, 20), (things.open_book, 680, 430, .95, -8), (things.binoculars, 560, 520, .95, 20),
        (things.tricorn, 850, 530, 1, 8), (things.wheel, 1000, 430, 1, 0), (things.book, 1130, 400, 1.1, 12,
        dict(col='#6d4a24')), (things.casket, 1130, 570, .9, 0), (things.bottle, 690, 610, 1, 80))
    floor.stuff(48, 34, seed=9, without=WITHOUT + tuple(floor.own))


def light():
    warm, none, dark = (0, '#dcecff', .14), (.55, '#030812', 0), (1, '#030812', .62)
    s.patch('M0 0H1366V768H0Z', s.grad('radial', 'cx="50%" cy="44%" r="76%"', (warm, none, dark)))


LIES = dict(beads=(beads, 318, 226, .96, -12), rose_1=(rose, 690, 226, .9, 24), bell=(bell, 474, 170, .92, -24),
    bow_1=(bow, 800, 196, .84, -10), crane=(crane, 574, 226, .9, 8), horseshoe=(horseshoe, 960, 176, .96, 32),
    bow_2=(bow, 386, 446, .84, 14, dict(col='#42607c')), mask=(toys.mask, 1084, 300, 1, 8),
    rose_2=(rose, 1030, 436, .9, -30, dict(col='#b88a3c')), palm=(palm, 640, 544, .94, -32),
    ring=(things.ring, 680, 372, 1.2, 14), padlock=(things.padlock, 790, 560, 1.1, -16),
    bow_3=(bow, 934, 574, .84, 12, dict(col='#4c6b40')), rose_3=(rose, 350, 564, .9, 40, dict(col='#cfc0a4')))


def over():
    """What lies across the edges of the wanted things."""
    lay(s, (things.pencil, 318, 240, .9, 8), (things.brush, 296, 200, .7, 70), (things.key, 478, 196, .78, -20,
        dict(m='brass')), (things.brush, 962, 200, .9, 24), (things.knife, 646, 574, .62, 14), (things.spike, 790, 586,
        .72, -8), (things.pencil, 392, 470, .8, -20, dict(col='#3a5a4c')), (things.razor, 1096, 316, .9, -16),
        (things.spike, 920, 598, .74, 14), (things.scroll, 690, 252, .6, 12), (things.flute, 806, 222, .8, -12),
        (things.pencil, 578, 236, .9, -24), (things.paddle, 1034, 462, .7, 24), (things.scroll, 350, 584, .6, -14),
        (things.pencil, 676, 400, .4, -8, dict(col='#3a5a4c')))
    for name, side, thing, size, turn, far, look in (
            ('bow_1', 0, things.cloth, .6, 30, 1.15, dict(col='#8a3340', dots=False)),
            ('bow_2', 200, things.book, .6, 70, 1.25, dict(col='#42607c')),
            ('bow_3', 180, things.cloth, .6, -20, 1.1, dict(col='#4c6b40', dots=False)),
            ('rose_1', 250, things.cloth, .42, 60, 1.3, dict(col='#8f2f38', dots=False)),
            ('rose_2', 200, things.twine, .6, 0, 1, {}), ('ring', 150, things.key, .66, 50, .9, dict(m='brass')),
            ('horseshoe', 100, things.anchor, .5, 70, 1.3, {}), ('mask', 180, things.cloth, .44, 0, 1.2,
                dict(col='#4c2a6a', dots=False)), ('crane', 170, things.chart, .3, 30, 1.2, {}),
            ('beads', 150, things.twine, .56, 0, .9, {}), ('bell', 170, things.cloth, .4, 30, 1,
                dict(col='#8a5c2a', dots=False)), ('palm', 20, things.cloth, .46, 60, .9, dict(col='#4a6a38',
                dots=False)), ('horseshoe', 250, things.book, .5, 30, 1.3, dict(col='#4a545c')),
            ('padlock', 20, things.anchor, .44, 40, 1.2, {}), ('crane', 200, things.scroll, .6, 60, .9, {}),
            ('rose_3', 20, things.chart, .3, 20, 1.3, {}), ('rose_2', 20, things.cloth, .4, 0, 1.25,
                dict(col='#b88a3c', dots=False))): hides.across(name, side, thing, size, turn, far, **look)
    # On the corner that has come off.
    lay(s, (things.key, 1062, 536, .62, 24, dict(m='brass')), (things.pencil, 1106, 500, .6, 50))
    for x, y, turn, long in ((150, 80, 60, 200), (1230, 110, 110, 230), (1236, 660, 200, 190), (150, 470, -70, 170),
            (560, 64, 12, 190), (446, 306, 20, 150), (446, 500, 10, 100),
            (784, 284, 14, 120)): ivy(x, y, turn, long)


def place():
    name = 'abovegreenhouseext_'
    with s.g('ho_abovegreenhouseext'):
        ledge()
        heap()
        light()
    for what, (thing, x, y, size, turn, *look) in LIES.items():
        hides.wanted(what, thing, x, y, size, turn, **dict(*look))
    for what, thing, at, piece, (x, y) in (('engraving', engraving, PLATE, corner, (1090, 510)),
            ('dreamcatcher', dreamcatcher, CATCHER, feathers, (490, 530))):
        with s.g(f'spr_{name}{what}_1'): s.lay(thing, *at)
        with s.g(f'anm_{name}{what}'):
            for far in (34, 14, 0):
                with s.still(): s.lay(thing, *at, far=far)
        with s.g(f'spr_{name}{what}_all'): s.lay(thing, *at, far=0)
        with s.g(f'spr_{name}{what}_2'): s.lay(piece, x, y)
    with s.g(f'spr_{name}over'): over()
    with s.g(f'grm_{name}castlecorridorext'): way_back(s, '#5c728c')
    with s.g(f'spr_{name}win'):
        s.glow(683, 384, 130, 110, '#f4ffc4', .6)
        s.lay(items.accelerator, 683, 384, 1.6)
    s.save()


place()

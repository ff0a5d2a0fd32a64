"""All that can be carried in chapter 2, each drawn once, and as it looks when it has changed.

As in things.py: about 100 across, laid by s.lay(items.tongs, x, y, size, turn)."""
import things
from kit import *
from things import WOOD, locket, polar

STONE, PATINA, GEM = '#9b9a8e', '#4c8272', '#2f9a5c'
RED, CREAM = '#a02f35', '#ead9b0'  # of the family's arms


def arms(s, x, y, size=1):
    """What the family has on its flag, its ring and its necklace."""
    with s.g(at=(x, y), scale=size):
        s.solid('M-16 -18Q0 -14 16 -18Q19 8 0 22Q-19 8 -16 -18Z', CREAM, 1.6)
        s.patch('M-14.5 -16Q-7 -14 0 -14V2H-15.5Q-15.5 -8 -14.5 -16ZM0 2H15.5Q12 14 0 20Z', RED)
        s.mark('M0 -14V20M-15 2H15', INK, 1.2, .7)


# ---- The cave in the past

def lever(s, part=0):
    """It came apart in three: grip, bar and foot."""
    if part in (0, 1):
        s.solid('M-11 -34H11V-22L0 -12L-11 -22Z', 'iron')
        s.solid('M-16 -62Q0 -76 16 -62L18 -31H-18Z', '#c2502e')
        s.mark('M-16 -54H16M-17 -41H17', '#ffe0a0', 4, 1)
    if part in (0, 2):
        s.solid('M-12 -17L0 -7L12 -17V18L0 28L-12 18Z', 'silver')
        s.solid('M-17 -4H17V10H-17Z', 'brass', 1.4)
    if part in (0, 3):
        s.solid('M-12 23L0 33L12 23V40H32V64H14V53H-14V64H-32V40H-12Z', 'iron')
        s.disc(0, 44, 6, 'brass', None, 1.2)


def pickaxe(s):
    s.wire('M0 -30V58', 9.5, WOOD)
    s.mark('M-5 44H5M-5 50H5', '#e0c090', 2.4, .8)
    s.solid('M-60 -8Q-34 -46 0 -48Q34 -46 60 -8Q30 -28 0 -28Q-30 -28 -60 -8Z', 'silver')
    s.solid('M-10 -52h20v28h-20Z', 'iron', 1.5)


def tongs_arm(s, side=1, whole=True):
    """An eye above the bolt, a jaw below it."""
    k = side
    if whole:
        s.solid(f'M{17*k} 18Q{24*k} 36 {-4*k} 48Q{8*k} 62 {24*k} 58Q{46*k} 46 {36*k} 14Z', '#7d8a96')
        s.wire(f'M{-27*k} -38Q{-20*k} -12 0 0Q{20*k} 8 {27*k} 20', 12, '#7d8a96')
        s.mark(f'M{20*k} 18Q{28*k} 34 {8*k} 48', '#2c343e', 2, .5)
    else:
        s.wire(f'M{-27*k} -38Q{-20*k} -12 0 0Q{9*k} 4 {14*k} 9', 12, '#8a5a44')
        s.solid([(8 * k, 11), (13 * k, 24), (17 * k, 15), (27 * k, 15), (21 * k, 2)], '#e0b090', 1.3)


def tongs(s, broken=False, lone=False):
    """They hang from a ring. One arm broke, was taken out, and another came in."""
    s.wire('M-27 -38L0 -58L27 -38' if not lone else 'M27 -38L0 -58', 4.6, 'brass', 1.3)
    s.wire('M-8 -63a8 8 0 1 0 16 0a8 8 0 1 0 -16 0', 4.6, 'brass', 1.3)
    if not lone: tongs_arm(s, 1, not broken)
    tongs_arm(s, -1)
    s.disc(0, 0, 9, 'brass')


def tongs_half(s):
    tongs_arm(s)
    s.disc(-28, -42, 11, '#7d8a96')
    s.dot(-28, -42, 4.5, '#100c0c')
    s.dot(0, 0, 4, '#100c0c')


def bear(s):
    """Painted like the fresco from which it fell."""
    s.solid('M18 6L24 34H40L44 0ZM-26 4L-18 34H-4L-8 4Z', '#a58c68')
    s.solid('M-62 -6Q-60 -18 -46 -22Q-43 -34 -33 -27Q-12 -38 16 -35Q50 -34 54 -2L56 36H38L30 12Q12 16 -8 12L-14 '
        '36H-31L-32 '
        '6Q-42 4 -46 0Q-58 4 -62 -6Z', '#ece2c8')
    s.dot(-47, -13, 2.6, INK)
    s.patch('M-62 -7l8 -4l1 7Z', INK)
    s.mark('M-16 -20q14 -8 18 4q0 12 -12 10q-8 -4 -2 -10M16 -22q20 -4 26 14M10 -10q14 -4 18 8', '#a8452a', 4, .95)


def oil(s):
    s.wire('M12 -36Q44 -34 26 0', 6.5, '#9c4f2c')
    s.solid('M-13 -46H13L10 -32Q36 -16 32 14Q28 42 15 48H-15Q-28 42 -32 14Q-36 -16 -10 -32Z', '#b9673a')
    s.solid('M-10 -58H10L12 -44H-12Z', '#d2ab74', 1.4)
    s.solid('M0 -16Q17 8 14 18A14 14 0 0 1 -14 18Q-17 8 0 -16Z', '#f6c02e', 1.5)
    s.dot(-5, 16, 4, '#fff6cf', .9)


def bone_dagger(s):
    s.solid('M-66 6L-50 -9L-42 -6L-34 -16L-23 -11L-12 -18L8 -13V13Q-30 17 -66 6Z', '#f0e6ca')
    s.mark('M-52 3Q-24 6 4 1', '#8e7c58', 2, .7)
    s.solid('M6 -9H42Q41 -22 53 -19Q64 -11 58 0Q64 11 53 19Q41 22 42 9H6Z', '#cdb88c')
    s.wire('M11 -10V10M20 -10V10M29 -10V10', 6, '#9c3a2a', 1)


def meat(s):
    s.wire('M-2 -32Q-18 -58 2 -60Q20 -56 2 -32', 4.4, '#c9a76c')
    s.solid('M-18 -34Q4 -44 22 -30Q38 -6 30 24Q22 54 2 56Q-24 54 -30 22Q-34 -10 -18 -34Z', '#9c3a2a')
    s.mark('M-20 -24Q-30 0 -22 28Q-14 48 2 50', '#f0cda8', 7, .95)
    s.mark('M-2 -26Q10 -4 0 14T8 40M14 -20Q24 0 18 22', '#e0a07c', 4, .8)


def chainplate(s):
    """For the hull: a strap with bolts, and a ring for the rope."""
    s.wire('M-34 -66Q-12 -50 0 -40Q12 -50 34 -66', 9, '#d8b27a')
    s.mark('M-26 -62l5 8M-14 -54l6 7M26 -62l-5 8M14 -54l-6 7', '#6d5030', 2, .8)
    s.wire('M-17 -26a17 17 0 1 0 34 0a17 17 0 1 0 -34 0', 9, 'silver')
    s.solid('M-20 -12H20L24 44Q0 68 -24 44Z', 'iron')
    for x, y in ((-10, 4), (10, 4), (-11, 34), (11, 34)): s.disc(x, y, 5.5, 'copper', None, 1.3)
    s.mark('M0 -4V48', '#b8c0c8', 2, .5)


# ---- The ship

def ship(s, kind=1):
    """One of two emblems for a chart: 1 sails to the left, 2 to the right."""
    k, metal, sail = (1, 'copper', '#c23c32') if kind == 1 else (-1, 'silver', '#2f6d94')
    s.wire('M0 -42V6', 5, metal)
    s.solid(f'M-23 -40H23Q{23-9*k} -22 23 -5H-23Q{-23-9*k} -22 -23 -40Z', sail)
    s.mark(f'M-8 -39Q{-8-9*k} -22 -8 -6M9 -39Q{9-9*k} -22 9 -6', CREAM, 5, .9)
    s.solid(f'M{-40*k} 4Q{-50*k} -14 {-40*k} -26L{-54*k} -22Q{-52*k} -36 {-36*k} -34Q{-27*k} -26 {-31*k} -12Q{-30*k} 2 '
        f'{-20*k} 4H{24*k}Q{36*k} 2 {42*k} -14Q{50*k} 12 {30*k} 26H{-26*k}Q{-38*k} 18 {-40*k} 4Z', metal)
    for x in (-18, -2, 14): s.disc(x * k, 14, 6, 'gold', None, 1.2)


def ships(s, part=0):
    """Both, as they lie in the bar."""
    if part in (0, 1):
        with s.g(at=(-16, -28), scale=.86): ship(s, 1)
    if part in (0, 2):
        with s.g(at=(16, 32), scale=.86): ship(s, 2)


def coin(s):
    s.solid('M-38 -6Q-36 -34 -6 -39Q28 -40 38 -12Q42 22 16 36Q-18 44 -33 18Q-38 8 -38 -6Z', 'silver')
    s.mark('M-31 -4Q-28 -30 -4 -32Q24 -32 31 -10Q34 18 13 30Q-16 36 -27 14Q-31 6 -31 -4Z', '#4a4f58', 2, .7)
    s.mark('M0 -28V8', '#343a46', 3, 1)
    s.patch('M-14 -24H14Q9 -12 14 -2H-14Q-19 -12 -14 -24Z', '#343a46')
    s.mark('M-5 -22Q-9 -12 -5 -3M5 -22Q1 -12 5 -3', '#c8ccd0', 2.6, 1)
    s.patch('M-27 -6Q-23 -8 -21 -2Q-19 5 -12 5H12Q19 5 21 -2Q23 -8 27 -6Q27 12 12 18H-12Q-27 12 -27 -6Z', '#343a46')


def scale(s):
    """The round card of a compass."""
    s.disc(0, 0, 44, '#ecdcb0')
    s.mark('M-37 0a37 37 0 1 0 74 0a37 37 0 1 0 -74 0', '#7d5a2c', 2.4, .9)
    for i in range(8):
        long, wide = (34, 8) if i % 2 == 0 else (23, 6)
        tip, left, right = polar(long, i * 45), polar(wide, i * 45 - 40), polar(wide, i * 45 + 40)
        s.patch(line([tip, left, (0, 0)]), '#a33a2c' if i % 2 == 0 else '#2f5f7c')
        s.patch(line([tip, right, (0, 0)]), '#5f1e18' if i % 2 == 0 else '#1b3a4e')
    s.disc(0, 0, 7, '#241812', None, 1.3)


def needle(s):
    s.solid([(0, -58), (11, 0), (-11, 0)], '#d0402f')
    s.solid([(0, 58), (11, 0), (-11, 0)], '#5c87a8')
    s.disc(0, 0, 10, 'brass')
    s.dot(0, 0, 3.6, INK)


def compass(s, lid=False, inside=()):
    """Green with age. In it lay a coin; then come the scale and the needle. Without its lid if that is None."""
    if lid:
        s.solid('M-7 -50h14v12h-14Z', 'copper', 1.4)
        s.disc(0, 0, 42, 'copper')
        s.disc(0, 0, 34, PATINA, None, 1.4)
        for r, turn in ((30, 0), (20, 45)):
            for i in range(4): s.patch(line([polar(r, turn + i * 90), polar(6, turn + i * 90 + 45),
                (0, 0), polar(6, turn + i * 90 - 45)]), '#d8b070')
        return
    if lid is not None:
        s.disc(-17, -17, 40, PATINA)
        s.disc(-17, -17, 33, '#357064', None, 1.2)
    s.disc(9, 9, 42, 'copper')
    s.disc(9, 9, 35, '#2b211d', None, 1.4)
    for thing, size in ((coin, .76), (scale, .78), (needle, .6)):
        if thing.__name__ in inside:
            with s.g(at=(9, 9), scale=size, turn=35 if thing is needle else 0): thing(s)


def cannon(s):
    """An emblem, cut out of bronze."""
    with s.g(turn=14):
        s.solid('M-60 -22H-52V-18H18Q34 -22 40 -12Q50 -10 50 -4Q50 2 40 4Q34 12 18 10L-52 6V10H-60Z', 'copper')
        s.mark('M-40 -17V6M-22 -17V8M16 -17V9', INK, 3, .7)
    s.solid('M-26 22L10 -2L52 26V36H30Z', 'brass', 1.5)
    s.disc(0, 24, 23, 'copper')
    s.mark('M0 6V42M-18 24H18M-13 11L13 37M13 11L-13 37', INK, 3, .75)
    s.disc(0, 24, 7, 'brass', None, 1.4)


def wiper(s):
    """A pole with a head of wool."""
    s.wire('M-68 0H22', 8, '#a8753f')
    s.solid('M14 -15q7 -8 13 0q7 -8 13 0q7 -8 13 0q13 0 11 9q7 6 0 13q1 9 -11 9q-6 8 -13 0q-6 8 -13 0q-6 8 -13 0q-9 '
        '-3 -6 '
        '-11q-7 -5 0 -10q-2 -7 6 -10Z', '#e8dfcb')
    s.mark('M24 -6q6 5 0 12M38 -8q6 6 0 14M52 -5q5 5 0 10', '#5c5248', 3, .75)
    s.solid('M2 -8H12V8H2Z', 'iron', 1.3)


def cloth(s):
    """Torn off a sail."""
    s.solid('M-46 -34Q-14 -44 10 -35T48 -38L50 28L38 20L31 38L19 26L8 44L-5 28L-18 42L-30 26L-48 36Q-38 0 -46 -34Z',
        '#e9dcba')
    s.mark('M-28 -36Q-22 -4 -28 24M1 -36Q6 -4 1 32M30 -35Q34 -6 31 26', '#b03a32', 11, .95)
    s.mark('M-14 -34Q-8 0 -14 28M16 -30Q22 0 16 22', INK, 2.4, .3)


def torch(s, head='old'):
    """Its rag is rotten, gone, new, soaked with oil, or burns."""
    top = -16 if head else -50
    s.solid(f'M-10 {top}Q0 {top-5} 10 {top}L7 60Q0 65 -7 60Z', '#8a5831')
    s.mark('M-4 0Q-1 20 -4 48M4 8V36', INK, 1.8, .45)
    if not head:
        s.mark('M-10 -42L9 -47M-10 -32L9 -37M-9 -22L9 -27', '#3a2216', 3, .8)
        return s.solid('M-12 -10H12V0H-12Z', 'iron', 1.5)
    if head == 'burning':
        s.solid('M-2 -112Q8 -92 20 -86Q22 -94 18 -102Q44 -74 32 -46Q24 -28 0 -26Q-26 -28 -32 -48Q-38 -72 -18 -86Q-6 '
            '-96 -2 -112Z', '#f2762a')
        s.patch('M0 -88Q8 -74 16 -66Q22 -48 12 -38Q0 -32 -12 -38Q-24 -52 -12 -66Q-2 -76 0 -88Z', '#ffc93f')
        s.patch('M1 -66Q12 -50 6 -40Q0 -36 -6 -40Q-10 -52 1 -66Z', '#fffbe0')
    rag(s, head)
    s.solid('M-14 -14H14L11 -3H-11Z', 'iron', 1.5)


def rag(s, head='old'):
    if head == 'old':
        s.solid('M-14 -22L-25 4L-17 0L-14 14L-6 -18ZM8 -20L21 -2L20 9L12 2Z', '#7d6f5c', 1.4)  # its ends hang down
        s.solid('M-16 -52Q-6 -62 4 -57Q12 -62 17 -52Q24 -34 16 -12Q0 -7 -16 -12Q-24 -34 -16 -52Z', '#8f8068')
        s.patch('M-14 -51Q-6 -60 4 -55Q12 -59 15 -50Q10 -42 3 -47Q-6 -40 -14 -51Z', '#2c2420')
        s.patch('M5 -34q8 -3 9 4q-4 7 -9 2Z', '#5a3a22')
        return s.mark('M-19 -37L18 -46M-20 -24L4 -30M14 -33L20 -35M-17 -14L18 -22', INK, 3, .7)
    colours = dict(new='#efe2c0', oiled='#c98d1c', burning='#6a3418')
    s.solid('M-16 -54Q0 -64 16 -54Q25 -34 16 -10H-16Q-25 -34 -16 -54Z', colours[head])
    s.mark('M-18 -42L16 -50M-21 -26L21 -38M-17 -12L20 -24', '#b03a32' if head == 'new' else INK, 4, .75)
    if head == 'oiled':
        s.patch('M-14 -44q6 -12 18 -11q-10 6 -11 18q-6 2 -7 -7Z', '#fff2b0', .9)
        s.solid('M20 -10Q28 2 26 7A7 7 0 0 1 13 7Q13 2 20 -10Z', '#f2b62a', 1.3)


def bracelet(s):
    """Twisted silver; two beasts look at each other."""
    s.wire('M-18 32A38 38 0 1 1 18 32', 12, 'silver')
    for i in range(13):
        a, b = polar(44, 128 + i * 23.5), polar(32, 138 + i * 23.5)
        s.mark(f'M{a[0]:.1f} {a[1]:.1f}L{b[0]:.1f} {b[1]:.1f}', INK, 2.6, .7)
    for k in (-1, 1):
        s.solid(f'M{k*30} 20L{k*34} 36Q{k*22} 50 {k*4} 46L{k*4} 38L{k*10} 34Q{k*10} 24 {k*22} 20Z', 'gold')
        s.dot(k * 20, 33, 3, '#a02020')


def eye(s):
    """Of crystal, for a beast."""
    s.solid([polar(42, i * 45 + 22.5) for i in range(8)], '#a9dff2')
    for i in range(8):
        a, b = polar(41, i * 45 + 22.5), polar(26, i * 45 + 22.5)
        s.mark(f'M{a[0]:.1f} {a[1]:.1f}L{b[0]:.1f} {b[1]:.1f}', '#ffffff', 2, .8)
    s.disc(0, 0, 26, '#e08c1e', None, 1.5)
    s.mark('M-18 0H-12M12 0H18M-13 -13l4 4M13 13l-4 -4M13 -13l-4 4M-13 13l4 -4', '#ffe29a', 2.6, .9)
    s.patch('M0 -23Q10 0 0 23Q-10 0 0 -23Z', '#120c10')
    s.dot(-10, -12, 5, '#fff', .95)


def star(s):
    """The navigator's star."""
    s.wire('M-7 -56a7 7 0 1 0 14 0a7 7 0 1 0 -14 0', 4, 'gold', 1.3)
    points = [polar((56, 20, 36, 20)[i % 4], i * 22.5 - 90) for i in range(16)]
    s.solid(points, '#ffe08a')
    for i in range(0, 16, 2): s.patch(line([points[i], points[i - 1], (0, 0)]), '#1f5f9c')
    s.disc(0, 0, 11, '#f4f0e0', None, 1.5)


def paw(s):
    """The bear's charm."""
    for x, y, turn in ((-33, -8, -26), (-13, -27, -8), (13, -27, 8), (33, -8, 26)):
        with s.g(at=(x, y), turn=turn):
            s.solid('M-5 -10L0 -27L5 -10Z', '#f0e6ca', 1.4)
            s.disc(0, 0, 10, 'copper', 13)
    s.solid('M-30 20Q-28 -4 0 -6Q28 -4 30 20Q28 42 10 38Q0 34 -10 38Q-28 42 -30 20Z', 'copper')
    s.mark('M-14 20q0 -12 14 -13q14 1 14 13', 'gold', 4.5, 1)


# ---- The captain's cabin

def cipher(s):
    s.solid('M-60 -22Q0 -30 60 -20L57 24Q0 16 -61 26Z', '#eddcae')
    s.mark('M-41 -12V13M-48 -5H-34M-52 3Q-50 14 -41 14Q-32 14 -30 3', '#1e4f78', 4.4, 1)
    s.mark('M-21 0Q-5 -15 7 0L16 -9V9L7 0Q-5 15 -21 0Z', '#1e4f78', 4, 1)
    s.dot(39, 0, 5, '#1e4f78')
    for i in range(8):
        a, b = polar(8.4, i * 45), polar(13, i * 45)
        s.mark(f'M{39+a[0]:.1f} {a[1]:.1f}L{39+b[0]:.1f} {b[1]:.1f}', '#1e4f78', 3.4, 1)


def bone_key(s):
    s.solid('M36 4h9v20q-5 4 -9 0ZM50 4h10v27q-5 5 -10 0Z', '#d8c79c')
    s.solid('M-16 -7Q-12 -26 -28 -27Q-38 -27 -40 -18Q-62 -19 -62 0Q-62 19 -40 18Q-38 27 -28 27Q-12 26 -16 7H58Q66 0 58 '
        '-7Z', '#efe4c6')
    s.dot(-38, 0, 8, '#2a1c14')
    s.mark('M-6 -6V6M2 -6V6', '#9c3a2a', 3.6, .95)
    s.mark('M14 -2H46', '#8e7c58', 1.8, .7)


def fang(s):
    s.solid('M-40 -26Q-30 -54 8 -56Q58 -20 20 62Q18 4 -40 -26Z', '#f6ecd2')
    s.mark('M18 -38Q38 -6 26 30', '#ffffff', 5, .9)
    s.mark('M-26 -24Q-12 -40 10 -44M-14 -16Q0 -30 20 -34', '#a8875a', 2.6, .8)
    with s.g(at=(-16, -42), turn=-38):
        s.disc(0, 0, 25, '#c98a66', 12)
        s.disc(0, 0, 12, '#5a2a22', 5, 1.2)


def hook(s):
    """A needle with a hook, and red thread."""
    s.wire('M-46 -40L26 36Q44 54 54 36Q58 22 44 20', 6, 'silver')
    s.solid([(38, 14), (52, 16), (44, 27)], 'silver', 1.3)
    s.wire('M-46 -40Q-20 -66 -6 -42T36 -34T52 -8', 3.8, '#d03a34', 1.2)
    s.disc(-46, -40, 8, 'silver')
    s.dot(-46, -40, 3, INK)


def amulet(s, part=0):
    """It broke in two: 1 is round on the left, 2 on the right."""
    crack = 'L8 28L-7 12L9 -6L-8 -24Z'
    around = ('M-45 0A45 45 0 1 0 45 0A45 45 0 1 0 -45 0Z', 'M4 -45A45 45 0 0 0 -5 45' + crack,
        'M4 -45A45 45 0 0 1 -5 45' + crack)[part]
    s.solid(around, 'gold')
    with s.inside(around):
        s.mark('M-36 0a36 36 0 1 0 72 0a36 36 0 1 0 -72 0', '#6b4218', 2.6, .8)
        for i in range(8):
            x, y = polar(28, i * 45 + 22.5)
            s.dot(x, y, 3.6, '#6b4218', .9)
        s.patch('M-21 0a21 21 0 1 0 42 0a21 21 0 1 0 -42 0Z', INK)
        s.patch('M-18 0a18 18 0 1 0 36 0a18 18 0 1 0 -36 0Z', GEM)
        s.patch('M-13 -3Q-12 -13 1 -14Q-6 -8 -7 1ZM13 3Q12 12 1 14Q8 8 8 0Z', '#d8ffe4')


def casket(s, fang_in=True, halves=(), lid=1.):
    """That of the captain's chest. Both halves of the amulet open it; under the lid lies a lock of chips. `lid`: 1 is
    shut, 0 stands behind it."""
    things.casket(s)
    if lid < 1:
        s.solid([(-74, -20), (-26, -52), (82, -29), (38, 2)], '#3c2a3e', 1.4)
        s.mark('M-65 -20L-25 -47L73 -27L36 -3Z', '#d9a441', 1.8)
        chips = '#e0483c', '#ef8f2c', '#f4d24a', '#5cb85a', '#4a9ae0', '#a468d0', '#f4f4f4'
        for i, col in enumerate(chips):  # four behind, three in front, each in its groove
            along, back = (.16 + .23 * i, .68) if i < 4 else (.27 + .23 * (i - 4), .3)
            x, y = -74 + 110 * along + 46 * back, -20 + 22 * along - 31 * back
            s.mark(f'M{x - 6:.1f} {y + 4:.1f}L{x + 7:.1f} {y - 4:.1f}', '#0c0610', 10)
            s.disc(x, y - 1, 7.4, col, 5.6, 1.4)
            s.dot(x - 2, y - 3, 2.2, '#ffffff', .7, 1.3)
        c, i = math.cos(math.radians(112 * (1 - lid))), math.sin(math.radians(112 * (1 - lid)))
        at = lambda u, v: (-26 + 108 * u - 47 * v * c, -52 + 23 * u + 32 * v * c - 29 * v * i)
        s.solid([at(0, 0), at(0, 1), at(1, 1), at(1, 0)], '#6a5268' if lid < .6 else '#7a5238')
        if lid < .6: s.solid([at(.06, .1), at(.06, .88), at(.94, .88), at(.94, .1)], '#8a3448', 1.4)
    s.disc(-26, 35, 33, 'gold')
    s.disc(-26, 35, 27, '#8a5aa0', None, 1.4)
    s.mark('M-24 9L-32 22L-21 33L-31 46L-25 61', '#2a1638', 4, .9)
    for half in halves: casket_half(s, half)
    if fang_in:
        with s.g(at=(17, 54), scale=.62, turn=10): fang(s)


def casket_half(s, half):
    with s.g(at=(-26, 35), scale=.64): amulet(s, half)


CASKET = {half: lambda s, half=half: casket_half(s, half) for half in (1, 2)}


# ---- The cemetery

def necklace(s):
    s.wire('M-46 -46Q-44 4 -14 14M46 -46Q44 4 14 14', 5, 'gold')
    for x, y in ((-45, -34), (-41, -16), (-32, 0), (-19, 11)):
        for k in (-1, 1): s.disc(x * k, y, 6.5, 'gold', None, 1.3)
    arms(s, 0, 26, 1.6)


def flowers(s):
    """Folded from paper."""
    s.wire('M-24 -14Q-14 20 -2 54M2 -28V54M26 -8Q14 20 4 54', 4.4, '#5d8a48')
    s.solid('M4 20Q28 4 44 24Q22 38 4 20ZM-6 30Q-30 16 -42 32Q-24 46 -6 30Z', '#5d8a48', 1.4)
    for x, y, r, col in ((-29, -14, 27, '#ee7f9e'), (29, -10, 27, '#78b4ee'), (1, -38, 30, '#f8cf4e')):
        s.solid([(x + p, y + q) for p, q in (polar(r if i % 2 else r * .74, i * 30) for i in range(12))], col)
        for i in range(6):
            p, q = polar(r * .72, i * 60)
            s.mark(f'M{x} {y}L{x+p:.1f} {y+q:.1f}', '#7a3a30', 2.2, .5)
        s.disc(x, y, r * .27, '#fff8e0', None, 1.2)
    s.solid('M-13 32L17 32L12 46H-9Z', '#efe6d0', 1.4)


def greenland(s):
    """A piece of the globe, as Ireland is."""
    s.solid('M-10 -52Q10 -60 30 -50L27 -38Q38 -22 29 -6Q24 10 10 20Q4 36 -4 56Q-17 46 -18 28Q-28 14 -25 -4Q-36 -14 -33 '
        '-28Q-19 -32 -20 -44Z', '#6c8f5c')
    s.patch('M-8 -46Q8 -52 21 -44Q20 -36 22 -32Q29 -20 21 -8Q16 6 4 14Q-2 28 -5 40Q-12 32 -11 22Q-20 8 -17 -8Q-26 '
        '-16 -24 '
        '-23Q-12 -28 -13 -38Z', '#f4f8f6')
    s.mark('M-10 -22l8 -10l8 10M2 0l7 -9l7 9M-8 12l6 -8l6 8', '#8fa8b4', 3, .9)


def ireland(s):
    s.solid('M10 -46Q28 -48 34 -32Q38 -22 31 -12Q38 6 31 24Q22 40 -2 44Q-22 54 -42 45Q-30 33 -34 22Q-48 16 -38 4Q-28 '
        '-4 '
        '-38 -14Q-44 -28 -28 -30Q-15 -24 -10 -36Z', '#3f9a4c')
    s.patch('M-18 -14Q4 -24 18 -8Q16 14 -6 18Q-24 8 -18 -14Z', '#8fd070', .8)
    s.mark('M-16 28l8 -10l8 10M6 30l7 -9l7 9', '#1c5530', 3.4, .9)
    s.mark('M-2 -10Q8 0 -4 12', '#3f88b8', 3.6, .95)


def angel(s):
    for k in (-1, 1):
        s.solid(f'M{k*6} -8Q{k*22} -50 {k*50} -44Q{k*56} -20 {k*46} 4L{k*38} 0L{k*36} 16L{k*28} 10L{k*24} 24Q{k*10} 18 '
            f'{k*6} -8Z', '#c8c8bc')
        s.mark(f'M{k*14} -4Q{k*28} -26 {k*46} -30M{k*18} 6Q{k*30} -8 {k*44} -14', '#6d6c62', 2.4, .7)
    s.solid('M-14 -18Q0 -26 14 -18Q20 12 27 48H-27Q-20 12 -14 -18Z', '#eceade')
    s.mark('M-8 12Q-12 30 -13 46M8 12Q12 30 13 46M0 10V46', '#77766a', 2.4, .6)
    s.solid('M-12 -8L0 -17L12 -8L4 8H-4Z', '#d8d6ca', 1.4)
    s.disc(0, -33, 13, '#eceade')
    s.patch('M-12 -32Q-11 -46 0 -46Q11 -46 12 -32Q4 -40 -12 -32Z', '#a9a797')
    s.solid('M-34 46H34V58H-34Z', '#a3a294')


def stunner(s):
    """The stun device of chapter 1, after the robot."""
    s.wire('M-8 50Q-16 66 2 62M8 50Q10 62 22 58', 3.6, '#d0402f', 1.2)
    s.solid('M-26 -26H26V6L18 14L22 52H-18L-20 14L-26 6Z', '#4a4542')
    s.solid('M-26 -26H2L-4 -18L6 -12H-26Z', '#8f7a3a', 1.4)
    s.mark('M-18 -13L-12 -25M-6 -13L0 -25', INK, 5, 1)
    s.solid('M-21 -44H-13V-26H-21Z', 'iron', 1.4)
    s.solid('M12 -27L25 -44L32 -39L20 -24Z', 'iron', 1.4)
    s.mark('M24 -22L8 -4L16 4L2 22L12 30M8 -4L-8 4', '#e8d8c0', 3.4, .95)
    s.disc(-12, 8, 6, '#241c1c', None, 1.3)


def palette_knife(s):
    s.solid('M-64 -11Q-40 -17 -16 -8V8Q-40 17 -64 11Q-71 0 -64 -11Z', '#c25a2e')
    s.solid('M-18 -8H-6V8H-18Z', 'brass', 1.4)
    s.wire('M-6 0H0L8 12H16', 6, 'silver')
    s.solid('M12 -2Q44 -10 70 9Q46 27 12 24Q4 12 12 -2Z', 'silver')
    s.patch('M26 22Q32 8 46 10Q54 16 66 9Q46 26 26 22Z', '#2f55b8')


# ---- The secret room

def wolf(s, half=0):
    """A head from the front, in two halves: 1 is the left one."""
    for k in (-1, 1):
        if half and k != 2 * half - 3: continue
        s.solid(f'M{k*1.5} -26L{k*15} -31L{k*34} -58L{k*40} -18L{k*52} 6L{k*39} 9L{k*42} 24L{k*26} 24L{k*17} '
            f'42L{k*1.5} '
            '54Z', '#8f9fae')
        s.patch(f'M{k*22} -30L{k*32} -46L{k*34} -20Z', '#39424e')
        s.patch(f'M{k*3} 8L{k*14} 20L{k*13} 38L{k*3} 48Z', '#e4ebf0')
        s.patch(f'M{k*10} 2L{k*30} -10L{k*26} 4Z', '#ffd24a')
        s.patch(f'M{k*2} 26H{k*9}L{k*2} 38Z', '#15171c')
        s.mark(f'M{k*10} -4L{k*32} -14M{k*36} 8L{k*26} 12', '#2c343e', 3, .85)


def signet(s):
    s.wire('M-32 18a32 32 0 1 0 64 0a32 32 0 1 0 -64 0', 10, 'gold')
    s.disc(0, -18, 32, 'gold', 27)
    s.disc(0, -18, 25, '#7d5520', 21, 1.2)
    arms(s, 0, -19, .96)


def eternal_life(s):
    """A loop without an end."""
    s.wire('M0 0C20 -34 60 -32 60 0C60 32 20 34 0 0C-20 -34 -60 -32 -60 0C-60 32 -20 34 0 0', 14, 'gold')
    s.wire('M-13 -17L13 17', 14, 'gold', 1.4)
    s.mark('M-15 -19L15 19', '#ffeaa8', 3.4, .9)
    s.solid('M0 -13L10 0L0 13L-10 0Z', '#d0324c', 1.5)


def laser_crystal(s):
    s.solid('M-19 -30L0 -62L19 -30V30L0 62L-19 30Z', '#e0304e')
    s.patch('M-17.5 -30L-1 -58L-6 -26V26L-1 58L-17.5 30Z', '#ffb0ba', .85)
    s.patch('M17.5 -30L1 -58L8 -26V26L1 58L17.5 30Z', '#8f1030', .65)
    s.mark('M-18 -30L-6 -26H8L18 -30M-18 30L-6 26H8L18 30M-6 -26V26M8 -26V26', '#ffe8ea', 2, .9)
    s.patch('M0 -22L3 -7L14 -2L3 3L0 18L-3 3L-14 -2L-3 -7Z', '#ffffff', .95)


def saw_base(s):
    """A bow without a blade. Crystal, power and switch are missing."""
    s.wire('M16 -26H-46Q-60 -26 -60 -10V4', 10, '#8fa5b3')
    s.solid('M-72 4H-48V40H-72Z', '#566874', 1.6)
    s.patch('M-67 10H-53V34H-67Z', '#15171c')
    s.solid('M4 -40H50Q76 -38 74 -12L68 40Q52 54 34 44L28 34H4ZM52 2L47 27Q54 34 58 28L61 4Q58 -3 52 2Z', '#e8842f')
    s.solid('M11 -31H41V-5H11Z', '#1b1a1f', 1.4)
    s.mark('M10 -40L4 -52M20 -40L23 -53', '#ffd84a', 3.6, 1)
    s.disc(5, 22, 9, '#3c4852')


def saw_crystal(s):
    s.solid('M-68 12L-60 7L-52 12V32L-60 37L-68 32Z', '#e0304e', 1.3)
    s.patch('M-67 13L-61 9V35L-67 31Z', '#ffa8b4', .85)


def saw_stunner(s):
    with s.g(at=(27, -18), turn=90, scale=.3): stunner(s)


def saw_battery(s):
    s.solid('M14 -26H33V-10H14Z', '#2b9ad8', 1.4)
    s.solid('M33 -22H38V-14H33Z', 'silver', 1.1)
    s.mark('M18 -18H28', '#dff8ff', 4, 1)


def saw_switch(s):
    s.solid('M0 -52H28V-40H0Z', '#2c3038', 1.3)
    s.wire('M14 -48L2 -66', 6, 'silver', 1.3)
    s.disc(0, -69, 9, '#e03a30')


def saw_rays(s):
    s.solid('M-50 13H2V31H-50Z', '#ff4a66', 1.2)
    s.patch('M-49 18H2V26H-49Z', '#fff4f6')


SAW = dict(crystal=saw_crystal, shocker=saw_stunner, battery2=saw_battery, lever=saw_switch, rays=saw_rays)


def laser_saw(s):
    for part in (saw_base, saw_crystal, saw_battery, saw_switch, saw_rays): part(s)


def switch(s):
    s.wire('M-14 34Q-18 52 -32 50M14 34Q16 54 30 52', 4.4, '#d0402f', 1.2)
    s.solid('M-36 0H36V36H-36Z', '#39424c')
    for x in (-26, 26): s.disc(x, 18, 5, 'brass', None, 1.3)
    s.disc(0, 14, 13, 'silver')
    s.wire('M0 12L18 -30', 8, 'silver')
    s.disc(19, -36, 13, '#d8392e')


# ---- The founder's tomb

def tomb_key(s):
    """Its bow is a window of the tomb."""
    s.wire('M-14 0H60', 11, 'copper')
    s.solid('M28 4H38V20H46V4H62V36H48V28H42V36H28Z', 'copper')
    s.disc(-40, 0, 29, 'copper')
    for a in (45, 135, 225, 315):
        x, y = polar(12, a)
        s.dot(x - 40, y, 7.4, '#1d1512')
    s.solid('M-14 -14H-4V14H-14Z', 'brass', 1.4)


def flag(s):
    """The family's, on a pin for the globe."""
    s.solid([(-37, 24), (-27, 24), (-32, 60)], 'silver', 1.4)
    s.wire('M-32 -48V26', 6, '#8a5a34')
    s.disc(-32, -52, 7, 'gold')
    s.solid('M-29 -44Q0 -54 20 -44T54 -42L40 -20L54 4Q34 8 18 0T-29 2Z', RED)
    s.mark('M-27 -34Q0 -44 18 -34T47 -33M-27 -8Q0 -16 18 -9T48 -6', CREAM, 4, .95)
    arms(s, 4, -22, .85)


def developer(s):
    """For photographs."""
    s.solid('M-11 -62H11V-44H-11Z', '#24262c')
    s.solid('M-12 -46H12V-36L30 -22V48Q30 56 22 56H-22Q-30 56 -30 48V-22L-12 -36Z', '#7a3d1a')
    s.solid('M-29 -10H29V40H-29Z', '#f2ead6', 1.4)
    s.patch('M-21 -3H21V26H-21Z', '#38424c')
    s.patch('M-20 25L-6 6L4 18L10 11L20 25Z', '#dfe6ea')
    s.dot(11, 4, 4, '#ffffff')
    s.mark('M-20 33H12', '#8a7a5c', 3, .8)


def tile(s):
    """Of the picture on the tomb: a tower by the sea."""
    s.solid('M-46 -40L-40 -46H46V40L40 46H-46Z', STONE)
    s.patch('M-36 -36H36V36H-36Z', '#8fb6c0')
    s.patch('M-36 12Q-10 2 36 10V36H-36Z', '#4d6e42')
    s.solid('M-12 22V-16H-18V-30H-10V-24H-4V-30H6V-24H12V-30H20V-16H14V22Z', '#7d665e', 1.5)
    s.patch('M-4 -8H6V6H-4Z', '#f6cc52')
    s.mark('M-36 -36H36V36H-36Z', INK, 2, .7)


def harness(s):
    """A brass for the horse's breast."""
    s.solid('M-13 -62H13V-20H-13Z', '#6a3a22')
    s.mark('M-8 -60V-24M8 -60V-24', '#d8b070', 1.8, .8)
    s.solid('M-16 -34H16V-22H-16Z', 'brass', 1.4)
    s.disc(0, 12, 37, 'brass')
    s.mark('M-13 30L-17 26Q-24 -8 0 -10Q24 -8 17 26L13 30', '#3a2110', 9, .95)
    for x, y in ((-18, 8), (-11, -5), (11, -5), (18, 8)): s.dot(x, y, 2, '#ffe9a8')
    s.solid('M-7 47H7L11 64H-11Z', '#b5302e', 1.4)


def tablet(s):
    """Wide, for under a clock."""
    s.solid('M-66 -24L-57 -33H57L66 -24V24L57 33H-57L-66 24Z', '#c8c5b6')
    s.mark('M-57 -24H57V24H-57Z', '#5c5a50', 2.4, .7)
    s.mark('M-20 -11H20M-26 1H26M-16 13H16', '#3f3d36', 5, .9)
    for k in (-1, 1):
        s.mark(f'M{k*34} 16Q{k*50} 6 {k*42} -15', '#4d6e42', 3, 1)
        for x, y in ((37, 6), (46, 10), (40, -3), (50, -1), (38, -12), (48, -13)): s.dot(x * k, y, 4.4, '#5f8a50', 1, 3)


def tube(s, shut=True):
    """For maps: leather, with a bed for the latch that holds its lid."""
    if not shut:
        s.solid('M30 -10H64V10H30Z', things.LEAF)
        s.mark('M62 -6q5 6 0 12', INK, 2, .7)
    s.solid('M-56 -17H46V17H-56Q-62 0 -56 -17Z', '#2f5a46')
    s.mark('M-28 -16V16M-22 -16V16', '#e0b070', 2, .7)
    s.solid('M-64 -19H-46V19H-64Q-70 0 -64 -19Z', 'brass')
    if shut: s.solid('M38 -19H58Q64 0 58 19H38Z', 'brass')
    s.solid('M-4 -15H34V15H-4Z', 'brass', 1.5)
    s.patch('M1 -8L22 0L31 1.5V7L20 7L0 0Z', '#160f0c')  # where the latch lay
    for x, y in ((3, -11), (3, 10), (29, -9), (29, 11)): s.dot(x, y, 1.8, '#160f0c')


def forest_map(s, seen=True):
    """The drawing comes out only in the developer."""
    s.solid('M-46 -40Q0 -46 46 -40L43 40Q0 46 -44 40Z', '#e9d8ac')
    for y in (-42, 42): s.solid(f'M-52 {y-7}H52Q57 {y} 52 {y+7}H-52Q-57 {y} -52 {y-7}Z', '#c9ad78')
    if not seen: return s.mark('M-30 -18Q-10 -26 4 -16M10 16q10 8 20 0', '#b59a68', 3, .5)
    for x, y, r in ((-27, -12, 1), (-6, -19, .8), (26, -14, 1), (-27, 24, .8), (27, 23, 1)):
        s.patch(f'M{x} {y-13*r}L{x+11*r} {y+8*r}H{x-11*r}Z', '#2f6b3c')
        s.patch(f'M{x-2*r} {y+8*r}h{4*r}v{5*r}h{-4*r}Z', '#5a3a22')
    s.mark('M-34 4Q-14 -2 -6 8T12 6Q14 22 6 30', '#b8352c', 4, .95)


def panel(s, part=0):
    """The breast of a carved owl, in three pieces."""
    pieces = ('M-42 -46H-4L5 -24L-5 -3L-44 0Q-48 -22 -42 -46Z', 'M1 -46H42Q48 -22 44 0L0 -3L10 -24Z',
        'M-43 5L-3 2L43 5Q38 32 16 46Q0 54 -16 46Q-38 32 -43 5Z')
    for i, piece in enumerate(pieces):
        if part and part != i + 1: continue
        s.solid(piece, '#a86a34')
        if isinstance(s, Ruler): continue  # which would measure what is cut off, too
        with s.inside(piece):
            for row, y in reversed(list(enumerate((-62, -36, -10, 16)))):
                for x in range(-32 + row % 2 * 16, 49, 32):
                    for wide, long, colour in ((16, 38, '#5a2f18'), (13, 33, ('#f4e0b4', '#dba765')[row % 2])):
                        s.patch(f'M{x-wide} {y}Q{x-wide} {y+long*.7} {x} {y+long}Q{x+wide} {y+long*.7} {x+wide} {y}Z',
                            colour)
                    s.mark(f'M{x} {y+10}V{y+29}M{x-5} {y+16}L{x} {y+22}L{x+5} {y+16}', '#8a4a22', 2.2, .9)


def owl_wing(s, k=-1):
    """-1 is the one on our left."""
    def feather(x, y, long, wide, turn, col):
        with s.g(at=(x * k, y), turn=turn * k):
            s.solid(f'M0 {-wide}Q{wide*1.5} {long*.6} 0 {long}Q{-wide*1.5} {long*.6} 0 {-wide}Z', col, 1.5)
    for i in range(5): feather(10 + i * 7, -8 - i * 8, 48 + i * 5, 11, -3 - i * 12, ('#9c602e', '#c08448')[i % 2])
    for i in range(4): feather(11 + i * 8, -12 - i * 9, 27 + i * 2, 10, -5 - i * 15, ('#f0d09c', '#dcb478')[i % 2])
    s.wire(f'M{k*8} -12Q{k*12} -40 {k*44} -50', 10, '#8a5228')


def owl_wings(s):
    for k in (-1, 1): owl_wing(s, k)


# ---- The ancient cemetery

def nose(s):
    """Of a totem, painted."""
    s.solid('M-15 -52Q0 -58 15 -52L21 6Q44 8 43 28Q36 48 14 40Q0 50 -14 40Q-36 48 -43 28Q-44 8 -21 6Z', '#c2582c')
    s.patch('M-13 -44H13L15 -34H-14ZM-15 -24H16L17 -14H-16Z', '#f0dfb4')
    s.patch('M-14 -34H15L16 -24H-15Z', '#2f7f78')
    for k in (-1, 1): s.patch(f'M{k*9} 30Q{k*12} 16 {k*26} 18Q{k*35} 24 {k*28} 34Q{k*16} 38 {k*9} 30Z', '#1d100c')


def winding_key(s):
    """For a clock: two wings to turn it by."""
    s.solid('M-9 0H9V48H14V60H-14V48H-9Z', 'silver')
    s.patch('M-5 50H5V60H-5Z', '#15171c')
    for k in (-1, 1): s.wire(f'M0 -6Q{k*10} -46 {k*38} -42Q{k*60} -26 {k*40} -6Q{k*20} 8 0 2', 9.5, 'silver')
    s.disc(0, -4, 11, 'silver')
    s.dot(0, -4, 4, '#3a7fc0')


def time_sign(s):
    """Time goes round."""
    s.disc(0, 0, 45, '#b8432e')
    s.mark('M-37 0a37 37 0 1 0 74 0a37 37 0 1 0 -74 0', '#ffdf9a', 4, 1)
    s.solid('M-20 -27H20V-19Q18 -8 5 0Q18 8 20 19V27H-20V19Q-18 8 -5 0Q-18 -8 -20 -19Z', 'gold', 1.5)
    s.patch('M-13 -17H13Q10 -8 0 -2Q-10 -8 -13 -17ZM0 10L12 22H-12Z', '#5a1c14')


def life_sign(s):
    """A sign: a leaf."""
    s.wire('M-10 44L-20 60', 6, 'gold')
    s.solid('M-12 50Q-46 16 -30 -18Q-14 -48 24 -58Q46 -24 34 12Q20 44 -12 50Z', '#46a35a')
    s.mark('M-10 46Q4 4 20 -46M-4 26L-26 10M2 8L-22 -12M10 -14L-10 -32M-2 26L24 16M5 6L32 -8', 'gold', 4, 1)


def stone(s, dull=False):
    """Of the staff: one is dull, the other mends."""
    s.solid('M-34 4Q-36 -30 -4 -38Q32 -38 36 -2Q36 34 4 38Q-30 38 -34 4Z', '#a39aa6' if dull else '#2fc48a')
    if dull: return s.mark('M-14 -34L-4 -12L-16 6L-2 34M-4 -12L22 -22', '#2c282e', 4, .8)
    s.dot(0, 2, 23, '#b8ffdc', .45)
    s.mark('M0 2q8 -8 12 2q0 14 -14 13q-17 -3 -14 -19q6 -17 24 -12', '#f4fff8', 5, 1)
    s.dot(-17, -18, 5, '#ffffff', .9)


def staff(s, held='dull'):
    """The witch's. Its stone is dull, gone, or mends."""
    s.wire('M4 72Q-8 44 4 22Q7 8 0 -6', 14, '#8a5e3e')
    s.wire('M-2 48L-18 36', 7, '#8a5e3e')
    s.wire('M0 0Q-22 -10 -36 -30Q-40 -42 -32 -54', 10, '#8a5e3e')
    if held:
        with s.g(at=(0, -42), scale=.86): stone(s, held == 'dull')
    s.wire('M0 0Q22 -8 34 -28Q38 -38 31 -50', 10, '#8a5e3e')
    s.wire('M0 0Q-3 -12 -6 -22', 9, '#8a5e3e')


def water(s, corked=True):
    """The witch's: it makes all water clean."""
    if corked: s.solid('M-8 -62H8V-44H-8Z', '#c99a5c')
    s.solid('M-11 -48H11V-24Q36 -12 36 16Q36 48 0 50Q-36 48 -36 16Q-36 -12 -11 -24Z', '#bfeaf2')
    s.patch('M-32 8Q-16 0 0 8T32 8Q36 44 0 46Q-36 44 -32 8Z', '#2a9fd8')
    s.patch('M-22 18Q-10 12 2 18Q0 34 -12 36Q-24 32 -22 18Z', '#a8f0ff', .7)
    for x, y, r in ((12, 22, 4.5), (20, 12, 3), (6, 36, 3)): s.dot(x, y, r, '#e8fdff')
    s.wire('M-12 -28H12', 4.4, '#8a4f9c', 1.2)
    s.solid('M10 -28Q26 -34 30 -18Q16 -14 10 -28Z', '#5fae4c', 1.3)
    s.mark('M-24 0Q-22 -10 -12 -15', '#ffffff', 4, .9)

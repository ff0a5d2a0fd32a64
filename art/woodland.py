"""What one finds in old trees: what grows and lives there, and what storms and magpies have carried up."""
import things
import toys
from kit import *

STRAW, BARK = '#d8b464', '#7c5836'


# ---- What belongs there

def acorn(s):
    s.solid('M-24 -8H24Q26 30 0 46Q-26 30 -24 -8Z', '#b87c3c')
    s.solid('M-32 -6Q-30 -32 0 -32Q30 -32 32 -6Q0 4 -32 -6Z', '#6e4a28')
    s.wire('M0 -32Q2 -42 10 -46', 5, '#6e4a28')


def mushroom(s):
    s.solid('M-12 4H12L16 42Q0 50 -16 42Z', '#e4d4b0')
    s.solid('M-42 8Q-40 -36 0 -38Q40 -36 42 8Q0 20 -42 8Z', '#b8382e')
    for x, y, r in ((-18, -12, 6), (8, -22, 7), (24, -4, 5), (-2, 2, 4)): s.dot(x, y, r, '#f6e8cc')


def cone(s):
    s.solid('M0 -46Q34 -30 32 6Q26 40 0 46Q-26 40 -32 6Q-34 -30 0 -46Z', '#7a4c2a')
    for y, wide in ((-30, 16), (-16, 25), (-2, 30), (12, 30), (26, 24)):
        s.mark(f'M{-wide} {y}q{wide / 2} 14 {wide} 0q{wide / 2} 14 {wide} 0', '#e0b07c', 3, .8)


def nest(s):
    s.disc(0, 6, 54, '#8a6a40', 30)
    for i in range(11): s.mark(f'M{-50 + i * 7} {2 + i * 5 % 13}q18 {10 - i % 4 * 6} 34 {4 - i % 3 * 5}', '#e0c48c', 2.2, .7)
    s.disc(0, -4, 36, '#3c2818', 16)
    for x, y, turn in ((-16, -4, -14), (14, -3, 12), (0, 0, 0)):
        with s.g(at=(x, y), turn=turn): s.disc(0, 0, 11, '#a8d0cc', 14, 1.4)


def birdhouse(s):
    s.solid('M-30 -14H30V44H-30Z', '#b06a3a')
    s.solid('M-44 -10L0 -50L44 -10L36 -2L0 -34L-36 -2Z', '#4f7a6a')
    s.disc(0, 6, 12, '#1c100c', None, 1.6)
    s.wire('M0 24V34', 6, BARK)
    s.mark('M-30 20H-14M14 20H30M-30 34H30', INK, 1.4, .5)


def squirrel(s):
    s.solid('M22 40Q64 26 52 -12Q40 -46 14 -34Q34 -20 26 4Q22 18 8 28Z', '#b8622c')
    s.solid('M-14 44Q-30 10 -10 -8Q14 -6 24 18Q28 36 18 44Z', '#c87438')
    s.solid('M-34 -14Q-34 -34 -14 -34L-8 -46L0 -32Q8 -20 -4 -8Q-20 0 -34 -14Z', '#c87438')
    s.dot(-18, -20, 3.4, INK)
    s.solid('M-26 2Q-34 10 -30 18Q-22 18 -20 8Z', '#8a5a30', 1.3)


def butterfly(s, col='#8a4fa8'):
    for k in (-1, 1):
        s.solid(f'M{k * 3} -4Q{k * 20} -46 {k * 48} -34Q{k * 54} -6 {k * 5} 4Z', col)
        s.solid(f'M{k * 3} 4Q{k * 40} 2 {k * 34} 30Q{k * 16} 40 {k * 3} 12Z', mix(col, '#f4c070', .4))
        s.dot(k * 32, -20, 6, '#f4dca0')
        s.mark(f'M0 -18Q{k * 6} -34 {k * 14} -38', INK, 2, .9)
    s.wire('M0 -18V24', 7, '#3a2a24', 1.3)


# ---- What came with the wind

def balloon(s, col='#c8382e'):
    s.wire('M0 34Q14 46 2 58T8 78', 2.4, '#d8c8a0', 1)
    s.disc(0, -8, 34, col, 40)
    s.solid('M-7 30H7L4 38H-4Z', col, 1.3)
    s.patch('M-20 -22Q-16 -40 2 -40Q-12 -30 -14 -14Z', '#ffffff', .5)


def boot(s, col='#6a4630'):
    s.solid('M-24 -46H14V6Q20 14 42 18Q52 24 48 40H-24Z', col)
    s.solid('M-26 38H50V46H-26Z', '#2c1c14', 1.5)
    s.mark('M-24 -34H14M0 -20L14 -14M0 -8L14 -2M2 4L18 10', '#e0c090', 2.6, .7)


def straw_hat(s):
    s.disc(0, 12, 62, STRAW, 22)
    s.solid('M-32 10Q-34 -34 0 -36Q34 -34 32 10Q0 22 -32 10Z', STRAW)
    s.solid('M-33 -4Q0 10 33 -4L32 10Q0 22 -32 10Z', '#a8402c', 1.5)
    s.mark('M-24 -20Q0 -12 24 -20M-50 14Q0 36 50 14', '#8a6428', 2, .6)


def bell(s):
    s.wire('M-8 -40a8 8 0 1 0 16 0a8 8 0 1 0 -16 0', 4, 'brass')
    s.disc(0, 32, 9, 'iron')
    s.solid('M-12 -34Q0 -40 12 -34Q26 -20 26 8L38 28H-38L-26 8Q-26 -20 -12 -34Z', 'brass')
    s.mark('M-30 16H30M-20 -12H20', INK, 2, .5)


def mitten(s, col='#5f7fa8'):
    s.solid('M-24 24V-22Q-22 -44 0 -44Q22 -44 22 -20V-2Q34 -20 44 -10Q48 4 24 24Z', col)
    s.solid('M-28 22H28V44H-28Z', '#ecdcc0')
    s.mark('M-18 24V42M-8 24V42M2 24V42M12 24V42M22 24V42', INK, 1.6, .4)
    s.mark('M-16 -14l6 6l6 -6l6 6l6 -6l6 6', '#f4ead0', 3, .9)


def horseshoe(s):
    s.wire('M-26 38Q-48 -34 0 -36Q48 -34 26 38', 14, 'iron')
    for x, y in ((-31, 14), (-27, -10), (27, -10), (31, 14)): s.dot(x, y, 3, INK)


def scarf(s, col='#a8343c'):
    s.solid('M-60 -22Q-20 -34 12 -14T62 -18L58 8Q24 18 -4 4T-56 10Z', col)
    s.solid('M-20 -2L6 8L-6 50L-30 40Z', col)
    s.mark('M-44 -24L-40 6M-28 -26L-24 4M28 -14L28 12M44 -16L42 12M-18 28L4 36', '#f0d8b0', 5, .85)


def chime(s):
    s.wire('M-34 -30H34', 8, BARK)
    s.wire('M0 -30V-48', 3, '#d8c8a0', 1.1)
    for i, x in enumerate((-26, -9, 8, 25)):
        s.mark(f'M{x} -28V-14', '#d8c8a0', 2, .9)
        s.solid(f'M{x - 5} -14h10v{36 + i % 2 * 14}h-10Z', 'copper', 1.3)


IN_TREES = [(thing, size, dict(*look)) for thing, size, *look in ((acorn, 1.1), (acorn, .8), (mushroom, 1.1), (cone, 1.1),
    (cone, .8), (nest, 1.2), (birdhouse, 1.2), (squirrel, 1.15), (butterfly, 1.1), (butterfly, .9, dict(col='#c8702c')),
    (balloon, 1.1), (balloon, 1, dict(col='#7a3f9c')), (balloon, 1, dict(col='#d8a030')), (boot, 1.1),
    (boot, 1.1, dict(col='#3f5a44')), (straw_hat, 1.2), (bell, 1.05), (mitten, 1.05),
    (mitten, 1.05, dict(col='#a8402c')), (horseshoe, 1.05), (scarf, 1.2), (scarf, 1.1, dict(col='#6a4890')), (chime, 1.1),
    (things.fruit, 1.3), (things.fruit, 1.3, dict(col='#a8402c')), (things.lantern, 1.15), (things.rope, 1.05),
    (things.pearls, 1.1), (things.twine, 1.2), (things.snail, 1.2), (things.key, 1.2), (things.glove, 1.1),
    (toys.kite, 1.15), (toys.ball, 1.1), (toys.pinwheel, 1.1), (toys.bucket, 1.1), (toys.bird, 1.1),
    (toys.bird, 1, dict(col='#b8622c')), (toys.slingshot, 1.1), (toys.top, 1.1))]
SMALL_IN_TREES = [(thing, size, dict(*look)) for thing, size, *look in ((acorn, .36), (things.fruit, .5, dict(col='#a8402c')),
    (things.button, 1.1), (things.coin, 1), (things.pebble, .9), (mushroom, .34), (cone, .36), (things.ring, .6))]

"""The parts of the broken titan, all of one pale stone and each about 100 across, and the rubble between them."""
from kit import *

STONE, OLD = '#c9c0ac', '#a39a8a'


def face(s):
    s.solid('M-34 -40L-8 -50L30 -44L38 -6Q36 34 4 52Q-30 38 -38 -4Z', STONE)
    s.mark('M-26 -14Q-16 -22 -6 -14M8 -14Q18 -22 28 -14M2 -12L-4 12L8 14M-12 28Q2 22 16 28', INK, 4, .8)
    for x in (-15, 18): s.dot(x, -6, 4.5, INK)
    s.mark('M30 -42L16 -30L24 -22', INK, 2.4, .6)


def helmet(s):
    s.solid('M-14 -30Q-10 -58 30 -52Q56 -40 50 6Q40 -22 10 -28Z', '#9c5a48')
    s.solid('M-38 18Q-44 -34 2 -36Q42 -32 38 40H16L12 10L-10 6V40L-34 34Z', STONE)
    s.mark('M-36 -2Q0 -12 36 2', INK, 3, .7)


def sword(s):
    s.solid('M-10 -62L0 -76L10 -62V18H-10Z', STONE)
    s.solid('M-30 16H30V28H-30Z', OLD)
    s.solid('M-6 28H6V50H-6Z', OLD)
    s.disc(0, 56, 9, STONE)
    s.mark('M0 -60V12', INK, 2.4, .6)


def shield(s):
    s.disc(0, 0, 48, STONE)
    s.disc(0, 0, 34, OLD)
    s.disc(0, 0, 13, STONE)
    for x, y in ((0, -41), (41, 0), (0, 41), (-41, 0)): s.dot(x, y, 4, INK)


def hand(s):
    s.solid('M-26 52L-30 4L-50 -14L-42 -24L-24 -10L-24 -44H-12V-14L-8 -52H4V-14'
        'L10 -48H22L18 -10L28 -34L38 -28L26 14L22 52Z', STONE)
    s.mark('M-20 14Q0 4 18 16M-24 40H20', INK, 2.6, .6)


def eye(s):
    s.solid('M-48 2Q0 -48 48 2Q0 44 -48 2Z', STONE)
    s.disc(0, 0, 19, '#4f8a9c')
    s.dot(0, 0, 8, INK)


def finger(s):
    s.solid('M-46 -14Q0 -24 34 -16Q54 -8 50 6Q44 18 -44 16L-36 2Z', STONE)
    s.mark('M34 -12Q26 0 44 6M4 -18Q10 -4 4 14M-18 -18Q-12 -4 -18 14', INK, 2.6, .7)


def axe(s):
    s.solid('M-6 -50H6V60H-6Z', OLD)
    s.solid('M6 -40Q30 -40 44 -56Q56 -20 44 10Q28 -6 6 -8Z', STONE)
    s.solid('M-6 -40Q-30 -40 -44 -56Q-56 -20 -44 10Q-28 -6 -6 -8Z', STONE)


def horseshoe(s):
    s.solid('M-20 46H-38Q-62 -46 0 -48Q62 -46 38 46H20Q38 -24 0 -26Q-38 -24 -20 46Z', OLD)
    for x, y in ((-38, 16), (-34, -16), (-12, -36), (12, -36), (34, -16), (38, 16)): s.dot(x, y, 3.6, INK)


def feather(s):
    s.solid('M0 60L-4 34Q-34 0 4 -60Q32 -6 6 34Z', STONE)
    s.mark('M0 50L3 -46M0 20L-14 6M1 0L-14 -14M1 20L16 4M2 0L16 -16', INK, 2.6, .7)


def arms(s):
    s.solid('M-40 -46H40V0Q36 36 0 54Q-36 36 -40 0Z', STONE)
    s.patch('M-32 -38H0V44Q-30 30 -32 0Z', '#7c3a38')
    s.solid('M0 -28L10 -6L32 -4L14 10L20 32L0 20L-20 32L-14 10L-32 -4L-10 -6Z', 'gold')


def wheel(s):
    s.p(circle_line(46), 'none', INK, 17)
    s.p(circle_line(46), 'none', STONE, 12)
    for turn in range(0, 180, 45):
        with s.g(turn=turn): s.solid('M-44 -4H44V4H-44Z', OLD)
    s.disc(0, 0, 13, STONE)


def circle_line(r): return f'M{-r} 0A{r} {r} 0 1 1 {r} 0A{r} {r} 0 1 1 {-r} 0Z'


def block(s, colour=OLD):
    s.solid('M-52 -20L-20 -40L44 -30L54 14L20 38L-42 30Z', colour)
    s.mark('M-52 -20L12 -8L54 14M12 -8L20 38', INK, 2.4, .5)


def column(s, colour=OLD):
    s.solid('M-60 -26H44L60 -10L50 6L58 26H-60Z', colour)
    for y in (-12, 0, 12): s.mark(f'M-56 {y}H46', INK, 2.6, .5)


def chip(s, colour=STONE):
    s.solid('M-30 -8L-8 -24L26 -14L32 10L4 24L-24 16Z', colour)
    s.mark('M-30 -8L6 -2L32 10M6 -2L4 24', INK, 2, .45)


def capital(s, colour=STONE):
    """What a column ends in."""
    s.solid('M-54 -30H54V-16L34 -6L30 30H-30L-34 -6L-54 -16Z', colour)
    s.mark('M-46 -20Q-30 -20 -32 -8Q-42 -4 -42 -12M46 -20Q30 -20 32 -8Q42 -4 42 -12M-14 0V26M0 0V26M14 0V26', INK, 2.6,
        .6)


PARTS = (face, helmet, sword, shield, hand, eye, finger, axe, horseshoe, feather, arms, wheel)

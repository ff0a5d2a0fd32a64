"""Toys, as they lie in the tree house. Each is drawn around its middle, about 100 across."""
from things import *

RED, BLUE, YELLOW, CREAM, TEAL, PLUM = '#b8402f', '#3f6c94', '#dba63a', '#ecdcb4', '#3f8578', '#70426c'


# ---- What is looked for

def bear(s, col='#a5713f'):
    """Of plush, much hugged."""
    for k in (-1, 1):
        s.disc(k * 20, -44, 11, col)
        s.disc(k * 20, -44, 5.5, '#dcae78', None, 1)
        s.solid(f'M{k * 20} -8Q{k * 48} -14 {k * 46} 10Q{k * 36} 18 {k * 20} 12Z', col)
    s.disc(0, 12, 27, col, 28)
    for k in (-1, 1):
        s.disc(k * 22, 40, 15, col, 14)
        s.disc(k * 23, 42, 8, '#dcae78', 7, 1)
    s.disc(0, 16, 16, '#dcae78', 17, 1)
    s.disc(0, -28, 27, col, 24)
    s.disc(0, -20, 12, '#ead0a0', 9.5, 1)
    for k in (-1, 1): s.dot(k * 11, -34, 3, INK)
    s.dot(0, -24, 4, INK, 1, 3)
    s.mark('M0 -21V-16M-5 -14Q0 -11 5 -14', INK, 1.8, .9)
    s.solid('M-16 -6L0 -1L16 -6V6L0 1L-16 6Z', RED, 1.3)


def bird(s, col='#3f7c96'):
    """Of wood, with a painted wing."""
    s.solid('M30 2L62 -14L60 2L66 14L32 18Z', mix(col, '#10202c', .3))
    s.solid('M-36 -34Q-18 -44 -4 -30Q10 -16 34 -2Q40 16 18 28Q-10 38 -32 20Q-46 4 -42 -16Q-44 -28 -36 -34Z', col)
    s.solid('M-42 -26L-62 -18L-42 -12Z', YELLOW, 1.4)
    s.solid('M-12 -6Q14 -14 34 6Q16 24 -6 16Q-18 6 -12 -6Z', CREAM, 1.4)
    s.mark('M-2 0Q12 -2 22 6M0 8Q10 6 16 12', RED, 3, .95)
    s.dot(-28, -22, 4, '#fff')
    s.dot(-29, -22, 2.2, INK)
    s.wire('M-6 30V48M8 30V48', 4, '#8a5a34', 1.2)


def cloud(s):
    """A cushion, with its seam."""
    d = ('M-34 28Q-60 26 -58 4Q-56 -14 -36 -14Q-32 -40 -4 -38Q18 -38 24 -20Q52 -24 58 0Q60 26 34 28Q16 34 0 28Q-16 34 '
        '-34 28Z')
    s.solid(d, '#e9eef0')
    s.mark('M-34 20Q-50 18 -49 4Q-46 -8 -30 -6Q-26 -30 -4 -30Q14 -30 18 -12Q46 -16 49 2Q50 18 34 20', '#7f96a6', 1.8,
        .8)


def lollipop(s):
    s.wire('M0 10V62', 6, CREAM)
    s.disc(0, -18, 35, RED)
    s.mark('M0 -18Q8 -28 14 -16Q14 -2 -2 -2Q-20 -6 -18 -22Q-12 -42 8 -40Q28 -34 26 -12', CREAM, 7, 1)
    s.mark('M-26 -34Q-20 -44 -10 -47', '#ffffff', 3.4, .7)


def mask(s):
    """For carnival: it covers the eyes only."""
    for x, y, c in ((-34, -44, TEAL), (-14, -54, YELLOW), (10, -54, RED), (32, -46, TEAL)):
        s.solid(f'M{x * .6} -8Q{x - 12} {y + 8} {x} {y - 6}Q{x + 12} {y + 10} {x * .6 + 8} -8Z', c, 1.3)
    s.solid('M-60 -20Q-30 -26 0 -12Q30 -26 60 -20Q64 12 38 24Q14 28 0 10Q-14 28 -38 24Q-64 12 -60 -20Z', PLUM)
    for k in (-1, 1):
        s.patch(f'M{k * 14} 4Q{k * 22} -12 {k * 44} -6Q{k * 40} 12 {k * 24} 12Q{k * 16} 12 {k * 14} 4Z', '#120a10')
        s.mark(f'M{k * 12} 6Q{k * 20} -16 {k * 48} -9Q{k * 44} 16 {k * 24} 16', YELLOW, 2.6, 1)
    s.dot(0, -4, 5, YELLOW)


def racket(s):
    for x in (-18, -9, 0, 9, 18): s.mark(f'M{x} {-56 + abs(x) * .5}V{6 - abs(x) * .6}', CREAM, 1.8, 1)
    for y in (-44, -34, -24, -14, -4): s.mark(f'M-24 {y}H24', CREAM, 1.8, 1)
    s.wire('M0 12Q-30 4 -29 -26Q-26 -60 0 -60Q26 -60 29 -26Q30 4 0 12Z', 7, '#a5713f')
    s.wire('M0 14V34', 8, '#a5713f')
    s.solid('M-7 30H7V66H-7Z', '#5b3320')
    s.mark('M-7 40L7 34M-7 49L7 43M-7 58L7 52', '#d8b070', 1.8, .9)


def ship(s):
    """It swims, if one believes it."""
    s.wire('M0 16V-58', 5, '#8a5a34')
    s.solid('M6 -54Q42 -34 46 6H6Z', CREAM)
    s.solid('M-6 -44Q-34 -22 -38 6H-6Z', '#d9c08a')
    s.mark('M10 -22L37 -16M10 -6H44', RED, 4, .9)
    s.solid('M-56 12H58L42 40H-38Z', RED)
    s.mark('M-50 20H53', CREAM, 3.4, .95)
    s.solid('M0 -58L22 -62L18 -54L24 -48L0 -48Z', BLUE, 1.2)


def ball(s):
    s.disc(0, 0, 38, YELLOW)
    s.patch('M-10 -36Q-34 0 -10 36Q4 40 12 35Q-14 0 10 -36Q0 -40 -10 -36Z', BLUE)
    s.patch('M24 -29Q10 0 26 27Q38 14 37 -4Q36 -20 24 -29Z', BLUE)
    s.mark('M-10 -36Q-34 0 -10 36M10 -36Q-14 0 12 35M24 -29Q10 0 26 27', INK, 1.5, .8)
    s.dot(-18, -18, 6, '#ffffff', .75)


def zebra(s):
    for d in ('M-24 14L-28 50', 'M-10 16L-8 50', 'M22 16L18 50', 'M34 12L38 50'): s.wire(d, 8, '#e6e2d8')
    s.solid('M-34 -10Q-6 -18 20 -12L30 -44L28 -56L38 -52Q60 -46 64 -30Q60 -22 50 -26L46 -8Q46 16 30 20Q0 26 -28 20'
        'Q-42 10 -34 -10Z', '#ece8de')
    s.mark('M-24 -12L-20 18M-12 -14L-8 20M0 -15L4 21M12 -13L17 20M24 -14L32 14M26 -26L46 -10M30 -38L48 -22M36 -50L46 '
        '-34M-26 30L-20 32M-12 32L-4 32M18 32L26 32M32 30L40 32', '#26222a', 5, 1)
    s.mark('M26 -52Q20 -30 16 -16', '#26222a', 6, 1)
    s.dot(50, -38, 2.8, INK)
    s.wire('M-36 -4Q-48 8 -44 24', 4, '#26222a', 1)


# ---- What lies around

def drum(s):
    s.solid('M-44 -18V22Q0 46 44 22V-18Z', RED)
    s.mark('M-42 -4L-26 32L-10 4L6 36L22 4L34 28L43 0', YELLOW, 3, .95)
    s.solid('M-47 -22V-12Q0 12 47 -12V-22Z', '#d8b070', 1.4)
    s.disc(0, -20, 47, CREAM, 16)
    for a, b in ((-30, 26), (-6, 44)): s.wire(f'M{a} -26L{b} -48', 4, '#8a5a34', 1.2)


def top(s, col=TEAL):
    s.wire('M0 -50V-20', 7, '#8a5a34')
    s.solid('M-44 -14Q0 -34 44 -14Q36 14 4 44H-4Q-36 14 -44 -14Z', col)
    s.mark('M-42 -6Q0 12 42 -6', CREAM, 5, .95)
    s.mark('M-30 10Q0 24 30 10', YELLOW, 5, .95)


def block(s, col=BLUE, sign=1):
    """With a sign that no alphabet has."""
    s.solid('M-34 -22L-18 -38H40L26 -22Z', mix(col, '#ffffff', .3), 1.5)
    s.solid('M26 -22L40 -38V18L26 36Z', mix(col, '#000000', .35), 1.5)
    s.solid('M-34 -22H26V36H-34Z', col)
    s.solid('M-26 -14H18V28H-26Z', CREAM, 1.2)
    with s.g(at=(-12, -10), scale=.7): s.mark(SIGNS[sign], col, 7, 1)


def engine(s):
    s.solid('M-56 -2H8V24H-56Z', TEAL)
    s.solid('M8 -38H52V24H8Z', RED)
    s.solid('M16 -28H44V-8H16Z', '#1f2c34', 1.3)
    s.solid('M2 -46H58V-36H2Z', YELLOW, 1.4)
    s.solid('M-46 -30H-24L-28 -2H-42Z', YELLOW, 1.5)
    for x, r in ((-40, 13), (-10, 13), (32, 17)):
        s.disc(x, 30 if r < 15 else 26, r, '#33302e')
        s.dot(x, 30 if r < 15 else 26, 5, YELLOW)


def kite(s):
    s.wire('M0 58Q-22 70 -4 80Q16 90 -4 98', 2.6, '#d8b070', 1)
    for x, y in ((-12, 70), (6, 86)): s.solid(f'M{x - 9} {y - 5}L{x + 9} {y + 5}V{y - 5}L{x - 9} {y + 5}Z', TEAL, 1)
    s.solid('M0 -60L42 -14L0 58L-42 -14Z', RED)
    s.patch('M0 -58V-14H40ZM0 56V-14H-40Z', CREAM)
    s.mark('M0 -60V58M-42 -14H42', INK, 2.2, .8)


def yoyo(s):
    s.wire('M4 -30Q44 -66 50 -22Q54 10 62 20', 2.6, CREAM, 1)
    s.disc(0, 0, 32, PLUM)
    s.disc(0, 0, 20, YELLOW, None, 1.3)
    s.disc(0, 0, 8, PLUM, None, 1.2)


def trumpet(s):
    s.wire('M-58 0H26', 8, 'brass')
    s.wire('M-30 4Q-44 30 -10 28H8Q28 26 14 4', 6, 'brass')
    s.solid('M20 -7Q46 -8 62 -30V30Q46 8 20 7Z', 'brass')
    s.disc(-60, 0, 5, 'brass', 9, 1.3)
    for x in (-20, -8, 4): s.solid(f'M{x - 3} -20H{x + 3}V-2H{x - 3}Z', CREAM, 1)


def pinwheel(s):
    s.wire('M0 0V66', 5, '#8a5a34')
    for i, c in enumerate((RED, YELLOW, TEAL, BLUE)):
        (a, b), (x, y), (u, v) = polar(46, i * 90 - 90), polar(40, i * 90 - 45), polar(14, i * 90 - 20)
        s.solid(f'M0 0L{a:.1f} {b:.1f}L{x:.1f} {y:.1f}Q{u:.1f} {v:.1f} 0 0Z', c, 1.5)
    s.disc(0, 0, 6, CREAM, None, 1.3)


def xylophone(s):
    s.solid('M-60 -26L60 -14V-4L-60 -14ZM-60 26L60 14V4L-60 14Z', '#8a5a34', 1.4)
    for i, c in enumerate((RED, '#d8793a', YELLOW, '#7a9a4a', TEAL, BLUE, PLUM)):
        h, x = 38 - i * 3.4, -54 + i * 17
        s.solid(f'M{x} {-h}H{x + 13}V{h}H{x}Z', c, 1.5)


def bucket(s):
    s.wire('M-32 -24Q0 -76 32 -24', 4, 'iron', 1.2)
    s.solid('M-36 -24H36L26 42H-26Z', BLUE)
    s.mark('M-32 -2H32', CREAM, 6, .95)
    s.disc(0, -24, 36, '#22303c', 9)


def skittle(s, col=CREAM):
    s.solid('M-9 -30Q-14 -58 0 -60Q14 -58 9 -30Q26 6 18 50H-18Q-26 6 -9 -30Z', col)
    s.mark('M-10 -28H10M-11 -20H11', RED, 4, .95)


def slingshot(s):
    s.wire('M-28 -40Q-26 -4 0 6Q26 -4 28 -40M0 6V56', 10, '#8a5a34')
    s.wire('M-28 -40Q-12 -20 -8 -14M28 -40Q12 -20 8 -14', 4, '#8c3a30', 1.1)
    s.solid('M-12 -18H12V-6H-12Z', '#5b3320', 1.3)


TOYS = ((drum, 1.1, {}), (top, 1.2, {}), (top, 1.1, dict(col=PLUM)), (block, 1.1, {}),
    (block, 1, dict(col=RED, sign=6)), (block, 1, dict(col=TEAL, sign=2)), (engine, 1.1, {}), (kite, 1, {}),
    (yoyo, 1.1, {}), (trumpet, 1.1, {}), (pinwheel, 1.1, {}), (xylophone, 1.1, {}), (bucket, 1, {}), (skittle, 1.1, {}),
    (skittle, 1, dict(col='#7a9a4a')), (slingshot, 1.1, {}))

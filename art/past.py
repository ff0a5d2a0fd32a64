"""The castle centuries ago: its stone is new, its cloth has not faded, and the sun goes down."""
import shade
from kit import CHAPTER, INK, n, rounded

YOUNG = CHAPTER['extra'] | dict(
    sky=['#241d3a', '#3c3f6e', '#8a5578', '#e0805a', '#ffc878', '#ffe6a8'],
    stone=['#1d1711', '#46392b', '#806c54', '#b9a17e', '#e6d3ae', '#fff5dd'],
    cloth=['#20060d', '#560f20', '#932436', '#c5484a', '#ea8672', '#ffcdb0'],
    iron=['#0e1417', '#222d34', '#414f57', '#708188', '#abb9bb', '#ebf1ef'], light='#ffdf9c', dark='#0b0705')
NIGHT = '#141030'  # the shade, now that the sun goes down


def dusk(s, x, y, dark=.85, clear=.42, far='#080512'):
    """Around x, y there is still light; the rest lies in the evening. In a room it is not so deep."""
    shade.colour(s, x, y, NIGHT, far, dark, clear)


def near_curtain(s, x):
    """On the right, beside us: dark but for its rim."""
    for i in range(1 + int((s.w - x) / 26)):
        u = x + i * 26
        s.p(f'M{u + 20} -10Q{u - 14} 160 {u + 4} 300Q{u + 18} 420 {u - 4} {s.h + 20}H{s.w + 20}V-10Z',
            s.across('#58202e', '#1c0c1c'), '#0c0612', 2.6)
    s.p(f'M{x + 19} -10Q{x - 14} 160 {x + 4} 300Q{x + 18} 420 {x - 3} {s.h + 20}', 'none', '#e08a5a', 2.4, .6)


def lantern(s, x, y, size=1):
    """On the floor, burning, 100 tall."""
    gilt = s.slant('#fff0b8', '#b07a2a', '#4c2c18')
    s.glow(x, y - 50 * size, 280 * size, 230 * size, s.m['lamp'][3], .6)
    s.glow(x - 20 * size, y + 4, 270 * size, 54 * size, s.m['lamp'][4], .5)
    with s.g(at=(x, y), scale=size):
        s.p('M-22 -8V-66L0 -88L22 -66V-8Z', s.round('#fffbe0', '#ffc860', '#e08a3a'), INK, 3)
        for k, c in ((1, '#f08a30'), (.6, '#fff4c0')):
            s.p(f'M0 -12Q{n(-17 * k)} -20 {n(-8 * k)} {n(-12 - 26 * k)}L{n(3 * k)} {n(-12 - 44 * k)}Q{n(20 * k)} -24 0 '
                '-12Z', c)
        for k in (-22, 22): s.p([(k, -8), (k, -66)], 'none', INK, 8)
        for k in (-22, 22): s.p([(k, -8), (k, -66)], 'none', '#c8903c', 4)
        s.p([(-30, -64), (0, -96), (30, -64)], gilt, INK, 3)
        for c, w in ((INK, 8), ('#c8903c', 4)): s.p('M-11 -94a11 12 0 1 1 22 0', 'none', c, w)
        s.p(rounded(-32, -12, 32, 3, 3), gilt, INK, 3)

"""What Dark Vozo packed, each about 100 across, for the search and for its panel."""
import items
import things
from kit import *


def comb(s):
    teeth = ''.join(f'M{x} -6V30' for x in range(-40, 41, 8))
    s.wire(teeth, 4.6, '#c98a4a')
    s.solid('M-48 -2Q-44 -32 0 -34Q44 -32 48 -2V28H40V2H-40V28H-48Z', '#c98a4a')
    s.mark('M-34 -10Q0 -28 34 -10', '#fff0d0', 3, .7)


def mirror(s):
    s.solid('M-7 14H7L10 56H-10Z', 'silver')
    s.disc(0, -16, 36, 'silver')
    s.disc(0, -16, 27, '#9fd0dc')
    s.mark('M-14 -12L6 -32M-6 -2L16 -24', '#ffffff', 4, .8)


def candlestick(s):
    s.solid('M-9 -54H9V-22H-9Z', '#ece0c0')
    s.solid('M-22 -24H22L14 -12H7L9 24Q34 30 36 46H-36Q-34 30 -9 24L-7 -12H-14Z', 'gold')
    s.mark('M-9 4H9M-14 28H14', INK, 2.4, .6)


def perfume(s):
    s.wire('M8 -34Q34 -44 40 -24', 4, 'gold')
    s.disc(42, -14, 12, '#b0455c')
    s.solid('M-9 -42H9V-20H-9Z', 'gold')
    s.solid('M-14 -22H14L38 10L22 44H-22L-38 10Z', '#c76fa4')
    s.mark('M-14 -18L-20 10L-14 40M14 -18L20 10L14 40M-36 10H36', '#ffe4f4', 2.4, .7)


def cameo(s):
    s.p('M0 -46A36 46 0 1 1 -.1 -46Z', 'none', INK, 3)
    s.solid('M0 -46C48 -46 48 46 0 46C-48 46 -48 -46 0 -46Z', 'gold')
    s.patch('M0 -37C37 -37 37 37 0 37C-37 37 -37 -37 0 -37Z', '#35667c')
    s.patch('M-16 30Q-14 16 -4 12Q-14 2 -10 -14Q-4 -28 10 -22Q20 -16 14 -8L18 0L12 3'
        'Q13 12 5 12Q8 20 18 26Q0 40 -16 30Z', '#f4e6d0')


def ribbon(s):
    s.solid('M-4 4L-34 44L-18 42L-12 54L10 8Z', '#c23a4c')
    s.solid('M4 4L34 44L18 42L12 54L-10 8Z', '#c23a4c')
    s.solid('M0 0Q-36 -38 -50 -18Q-54 14 0 4Z', '#d84a5c')
    s.solid('M0 0Q36 -38 50 -18Q54 14 0 4Z', '#d84a5c')
    s.disc(0, 1, 10, '#c23a4c')


def thimble(s):
    s.solid('M-24 -26Q0 -50 24 -26L32 34Q0 46 -32 34Z', 'silver')
    for y in (-20, -6, 8):
        for x in range(-18, 19, 9): s.dot(x, y, 2.4, INK)
    s.mark('M-30 22Q0 34 30 22', INK, 3, .7)


def seal(s):
    s.solid('M-10 4Q-26 -44 0 -50Q26 -44 10 4Z', '#7a3b28')
    s.solid('M-14 2H14L18 18H-18Z', 'brass')
    s.solid('M-30 18H30V36H-30Z', 'brass')
    s.patch('M-30 34H30Q36 44 20 46H-22Q-36 44 -30 34Z', '#b8202c')


def wine_glass(s):
    s.solid('M-4 4H4V40Q24 42 26 50H-26Q-24 42 -4 40Z', '#b9d4d8')
    s.solid('M-26 -52H26Q32 0 0 8Q-32 0 -26 -52Z', '#b9d4d8')
    s.patch('M-26 -26H26Q24 0 0 4Q-24 0 -26 -26Z', '#8c1f38')
    s.mark('M-18 -46Q-20 -20 -10 -8', '#ffffff', 3, .8)


def wool(s): items.yarn(s)


# In the order of the list.
WANTED = (comb, mirror, candlestick, perfume, cameo, ribbon, things.glove, things.compass, thimble, seal, wine_glass,
    wool)

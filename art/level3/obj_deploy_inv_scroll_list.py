"""The sheet of the scroll, four pieces long: a herb, a snail, a tomb, and what somebody has hidden behind them."""
import items
from kit import *

s = Sheet(3300, 420)
MIDDLE, PIECE = (1650, 210), 460


def inked(x, draw):
    """On the paper, and not a thing that lies there."""
    with at(x, -36), s.g(op=.7): draw()


def at(x, y=0): return s.g(at=(MIDDLE[0] + x + 20, MIDDLE[1] + y))


def herb():
    s.mark('M0 92Q-6 20 4 -40M2 50Q-34 44 -44 14M2 30Q34 26 46 -6M4 0Q-16 -10 -24 -34', '#4e6a34', 7, 1)
    for x, y, turn in ((-26, 48, -150), (30, 30, -20), (-16, -4, -160), (20, 62, 10)):
        with s.g(at=(x, y), turn=turn): s.solid('M0 0Q16 -16 42 0Q16 14 0 0Z', '#6d9c3c', 1.6)
    for x, y, r in ((4, -58, 28), (-48, 2, 22), (50, -20, 24), (-28, -46, 17)):
        s.solid(items.petals(r, 5, x, y), '#6a6ad8', 1.6)
        s.dot(x, y, r * .3, '#ffe39a')
    s.mark('M0 92L-10 106M0 92L2 110M0 92L12 104', '#7a5a34', 4, 1)


def snail():
    s.solid('M-92 60Q-60 44 0 46Q54 46 62 10Q66 -12 82 -14Q98 -10 94 10Q88 58 46 64H-80Z', '#c9a468', 2)
    for x in (76, 92): s.wire(f'M{x} -10L{x + (x - 82)} -40', 4, '#c9a468', 1.4)
    s.solid('M-66 48Q-84 -20 -26 -50Q36 -66 50 -8Q52 46 4 50Z', '#b9743c', 2)
    s.mark('M-50 36Q-58 -10 -18 -30Q26 -34 30 2Q26 34 -8 30Q-28 20 -16 4Q-4 -8 6 4', '#5d3418', 6, .95)
    s.mark('M-120 66Q-104 58 -88 66T-60 66', '#9cc040', 8, .9)


def tomb():
    s.solid('M-82 6H82V70H-82Z', items.STONE, 2)
    s.solid('M-94 -22H94V8H-94Z', '#a2a79a', 2)
    for x in (-52, 52): s.mark(items.circle(17, x, 38), items.SEPIA, 4, .9)
    items.order_sign(s, 0, 38, .7, items.SEPIA, 6)
    s.lay(items.battle_axe, 0, -42, .74, 90, high=0)


with s.g('grd_deploy_inv_scroll_sheet'), at(0):
    s.p('M-340 -138H1600V138H-340Z', s.down('#f4e6c2', '#ecdab0', '#cdb483'), INK, 3)
    s.p('M-340 -128H1600M-340 128H1600', 'none', items.SEPIA, 2.4, .7)
    for i in range(-2, 13):
        for y in (-1, 1): s.p(f'M{i * 150 - 20} {y * 133}h40', 'none', items.SEPIA, 4, .35)
    for i in (0, 1, 2):
        x = -38 + i * PIECE + PIECE / 2
        s.p(f'M{x} -112Q{x + 6} 0 {x} 112', 'none', items.SEPIA, 2.4, .45)
    for x, y, r in ((-190, -90, 40), (160, 60, 26), (560, -70, 50), (1010, 80, 44), (1200, -80, 30)):
        s.glow(x, y, r * 1.6, r, '#a07a3c', .3)
with s.g('spr_deploy_inv_scroll_herb'): inked(-150, herb)
with s.g('spr_deploy_inv_scroll_stavesacre'), at(70, -34):
    s.mark('M0 -66V-30', items.WINE, 5, 1)
    s.lay(items.stavesacre, 0, 0, 1.2)
with s.g('spr_deploy_inv_scroll_snail'): inked(422, snail)
with s.g('spr_deploy_inv_scroll_tomb'): inked(882, tomb)
with s.g('spr_deploy_inv_scroll_throneroomdrawing'), at(1342, 0): s.lay(items.throne_drawing, 0, 0, 2, 4)
s.save()

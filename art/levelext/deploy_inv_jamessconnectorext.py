"""James's connector from near: a list, and two buttons that turn it."""
import items
from views import *

NAME = 'deploy_inv_jamessconnectorext'
KEY = 'deploy_inv_jamesconnectorext'
SCREEN = 62, 62, 444, 358  # left, top, right, bottom
ROWS, ROW_HIGH, BUTTONS = (140, 206, 272), 54, (512, (136, 284))


def rounded(x0, y0, x1, y1, r):
    return (f'M{x0} {y0 + r}Q{x0} {y0} {x0 + r} {y0}H{x1 - r}Q{x1} {y0} {x1} {y0 + r}V{y1 - r}Q{x1} {y1} {x1 - r} {y1}'
        f'H{x0 + r}Q{x0} {y1} {x0} {y1 - r}Z')


def device(s):
    s.shadow(330, 396, 300, 20, .6)
    s.solid(rounded(26, 24, 614, 396, 44), '#7a4a34', 3)
    s.mark(rounded(40, 38, 600, 382, 34), 'brass', 4, 1)
    s.solid(rounded(SCREEN[0] - 8, SCREEN[1] - 8, SCREEN[2] + 8, SCREEN[3] + 8, 18), 'brass', 2.4)
    s.p(rounded(*SCREEN, 12), s.slant('#3f8a70', '#2a6452', '#1a4438'), INK, 2.4)
    s.p(f'M{SCREEN[0] + 10} {SCREEN[1] + 90}V{SCREEN[1] + 24}q0 -14 14 -14h150Z', '#ffffff', op=.1)
    for x, y in ((46, 210), (594, 210)): s.disc(x + (4 if x < 300 else -4), y, 6, 'brass', None, 1.6)
    for v in range(5): s.mark(f'M{476 + v * 18} 210v.1', INK, 9, .8)


def button(s, x, y, way):
    s.disc(x, y, 50, 'brass', None, 2.6)
    s.disc(x, y, 39, '#6c3a26', None, 1.8)
    s.solid(f'M{x - 22} {y + 11 * way}H{x + 22}L{x} {y - 20 * way}Z', '#ffe9b0', 1.8)


def chosen(s, y):
    """The row that the list stands on."""
    x0, x1, h = SCREEN[0] + 16, SCREEN[2] - 16, ROW_HIGH / 2
    s.p(rounded(x0, y - h, x1, y + h, 10), '#b8ffd8', '#d8ffe8', 3, .18)
    for x, way in ((x0 + 14, 1), (x1 - 14, -1)): s.p(f'M{x} {y - 9}L{x + 13 * way} {y}L{x} {y + 9}Z', '#ffe9a8', INK,
        1.2)


def jug(s):
    """Of water."""
    s.wire('M20 -22Q46 -26 42 0Q38 18 20 20', 6, '#bfe4ee')
    s.solid('M-18 -44L-30 -46L-22 -34Q-14 -22 -24 -4Q-34 24 -20 44H20Q34 24 24 -4Q16 -22 20 -44Z', '#d8f2f6')
    s.solid('M-25 0Q-33 24 -19 42H19Q33 24 25 0Q12 8 0 1Q-12 -6 -25 0Z', '#2f9ad8', 1.4)
    s.mark('M-12 14Q-14 26 -8 34', '#ffffff', 4, .8)


def page(s, steps):
    """What the archive shows: the recipe, as far as it has come."""
    s.p(rounded(*SCREEN, 12), s.slant('#f4ffe4', '#cfeec0', '#9fce9a'), INK, 2.4)
    things = (items.ritual_cup, .6), (jug, .54), (items.buds, .56), (items.steam_drops, .56), (items.dagger, .48)
    for i, (thing, size) in enumerate(things[:steps]):
        x, y, last = 105 + 74 * i, 128, thing is items.dagger
        s.oval(x, y, 31, None, '#ffffff', '#4f9a6a', 2.4, .9)
        s.lay(thing, x, y + 3 * last, size, 40 * last, high=0)
        if i: s.mark(f'M{x - 41} {y}h8m-5 -5l5 5l-5 5', '#1f5a44', 3.4, 1)
    if steps > len(things):
        s.mark('M253 172v18m-9 -9l9 9l9 -9', '#1f5a44', 4, 1)
        s.glow(253, 272, 150, 84, '#2fe0b8', .55)
        s.lay(items.banishing_dagger, 258, 270, 1.02, 90, high=0)


s = case(NAME, 'extra', 'wall', .15)
with s.g(f'grd_{NAME}_body'): device(s)
for number, way in ((0, 1), (1, -1)):
    with s.g(f'obj_{KEY}_' + ('up', 'down')[number]): button(s, BUTTONS[0], BUTTONS[1][number], way)
for face in (1, 2):
    for row, y in enumerate(ROWS, 1):
        with s.g(f'spr_{KEY}_{face}_{row}_f'): chosen(s, y)
with s.g(f'anm_{NAME}_rituals'):
    for steps in range(1, 7):
        with s.still(): page(s, steps)
with s.g(f'anm_{NAME}_button_up_add'):
    x, y = BUTTONS[0], BUTTONS[1][0]
    s.oval(x, y, 66, None, s.round((0, '#ffe9a8', 0), (.5, '#ffe9a8', .15), (.72, '#ffe9a8', .85), (1, '#ffe9a8', 0)))
    s.p(f'M{x - 22} {y + 11}H{x + 22}L{x} {y - 20}Z', '#fffbe8', '#ffb84c', 2)
with s.g(f'spr_{NAME}_connectorwithhintext'): page(s, 6)
s.save()

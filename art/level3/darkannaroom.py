"""What stands in Dark Vozo's cabin and is seen twice: from the room, and in its close-up. All is drawn as large as in
the close-up, around its middle; the floor is 240 below it."""
import aboard
import cast
import items
import things
from linerdeck import far, glows
from places import *

# ---- The panel: a square door in the wall, and behind it what ticks

def panel_frame(s):
    s.p(rect(-180, -180, 180, 180), s.slant(s.t('wood', .86), s.t('wood', .54), s.t('wood', .34)), s.t('wood', .02),
        3.6)
    for x in (-169, 169):
        for y in (-169, 169):
            s.oval(x, y, 9, None, s.slant(s.t('gold', .9), s.t('gold', .4)), s.t('gold', .02), 2)
    for a, b in (((-150, -169), (150, -169)), ((-150, 169), (150, 169)), ((-169, -150), (-169, 150)), ((169, -150), (169, 150))):
        s.p([a, b], 'none', s.t('wood', .16), 4)
        s.p([(a[0] + 2, a[1] + 2), (b[0] + 2, b[1] + 2)], 'none', s.t('wood', .96), 1.6, .6)
    s.p(rect(-158, -158, 158, 158), s.m['dark'], s.t('gold', .6), 4)


def panel_shut(s):
    """Where its pieces are missing one sees wires, and something that glows."""
    s.lay(items.panel_door, 0, 0, 2, high=0)
    with s.inside(' '.join(line([(2 * x, 2 * y) for x, y in outline]) for outline in items.PANEL.values())):
        s.p(rect(-150, -150, 150, 150), s.down('#241420', '#160c14'))
        s.p('M-74 -54H84V74H-74Z', '#33222c', '#0c060a', 3)
        for x in (-60, 70):
            for y in (-40, 60): s.oval(x, y, 5, None, '#6a5058', '#0c060a', 1.6)
        for d, colour in (('M-150 -30Q-60 -90 0 -20T150 -40', '#7c2a30'), ('M-150 50Q-50 10 10 70T150 40', '#8a6a34'),
                ('M-40 -150Q-70 -40 -20 30T-60 150', '#2f5c48'), ('M90 -150Q40 -50 84 20T60 150', '#2f4c66')):
            s.p(d, 'none', '#0c060a', 11)
            s.p(d, 'none', colour, 6.5)
        s.glow(22, 14, 84, 74, '#ff5a3c', .6)
        s.oval(22, 14, 8, None, '#ff8a64', '#4a1010', 2)
        s.p(rect(-150, -150, 150, 150), s.down(('#0a0508', .7), ('#0a0508', .1), ('#0a0508', .3)))


def piece_in(s, which, x=0, y=0, turn=0): s.lay(items.panel_piece, x, y, 2, turn, high=0, which=which)


def bomb(s, door=True):
    """Four dials, four lamps and far too many wires. The door is open, turned inwards."""
    s.p(rect(-152, -152, 152, 152), s.down('#1c1020', '#38182a'))
    for x, y, colour in ((-60, -150, '#c8372f'), (-10, -150, '#e8b45a'), (50, -150, '#4c9a70'), (110, -150, '#3a7f9c')):
        s.wire(f'M{x} {y}Q{x + 40} {y + 30} {x - 6} {y + 66}', 7, colour, 1.4)
    s.solid('M-86 -90H140V118H-86Z', 'brass', 2.4)
    s.patch('M-74 -78H128V106H-74Z', '#3a2030')
    for i in range(4):
        x = -48 + 50 * i
        s.disc(x, -50, 12, '#ff6a4d' if i == 2 else '#6a2a2a', None, 1.6)
        s.disc(x, 4, 22, '#f2e3bd', None, 1.8)
        s.mark(f'M{x} 4L{x + (8, -10, 12, -4)[i]} {(-10, -6, 8, -12)[i]}', INK, 4, 1)
        s.solid(f'M{x - 17} 46H{x + 17}V78H{x - 17}Z', ('#c8372f', '#e8b45a', '#4c9a70', '#3a7f9c')[i], 1.6)
    s.glow(52, -50, 50, 50, '#ff6a4d', .8)
    if not door: return
    s.p([(-152, -152), (-104, -130), (-104, 130), (-152, 152)], s.across('#96572b', '#4a2818'), s.t('wood', .02), 3)
    s.disc(-114, 0, 6, 'gold', 10, 1.2)


# ---- The bed

SCONCE, CASE = (-300, -70), (150, 122)
VIOLET = ['#1a0c28', '#38205a', '#5f3f8c', '#8560ac', '#b08cca', '#e2cdf0']


def bed_side(s):
    """From its long side. One could hide a lot below it."""
    s.shadow(50, 196, 330, 30, .6)
    s.p(rect(-222, 30, 322, 186), s.down(s.m['dark'], s.t('wood', .14)))
    s.solid('M-246 200V-120Q-246 -164 -216 -164Q-196 -164 -196 -130V200Z', '#74442c', 2.4)
    s.solid('M306 200V-44Q306 -76 328 -76Q348 -76 348 -44V200Z', '#74442c', 2.4)
    s.solid('M-200 -34H310V34H-200Z', '#efe4d4', 2.2)
    s.solid('M-194 -36Q-200 -88 -140 -90Q-70 -92 -66 -60Q-64 -34 -84 -32H-190Z', '#fbf4e8', 2.2)
    s.p('M-90 -50Q100 -74 312 -46V86Q270 72 230 90Q190 76 150 92Q110 76 70 92Q30 76 -10 92Q-50 78 -90 90Z',
        s.slant(s.t(VIOLET, .82), s.t(VIOLET, .52), s.t(VIOLET, .3)), s.t(VIOLET, .02), 3)
    for x in range(-40, 300, 62): s.p(f'M{x} -30Q{x + 8} 20 {x} 66', 'none', s.t(VIOLET, .2), 3, .7)
    s.p('M-90 68Q-50 56 -10 70Q30 54 70 70Q110 54 150 70Q190 54 230 68Q270 50 312 64', 'none', s.t('gold', .75), 6)
    for k in (-221, 327): s.disc(k, -172 if k < 0 else -84, 15, 'brass')


def sconce(s, lit=False):
    """A lamp on the wall without a light of its own."""
    x, y = SCONCE
    s.wire(f'M{x - 40} {y + 70}Q{x} {y + 84} {x} {y + 46}', 8, 'brass')
    s.solid(f'M{x - 30} {y + 34}H{x + 30}L{x + 20} {y + 50}H{x - 20}Z', 'brass')
    s.solid(f'M{x - 26} {y + 34}Q{x - 50} {y - 12} {x - 18} {y - 44}H{x + 18}Q{x + 50} {y - 12} {x + 26} {y + 34}Z',
        '#ffe9a0' if lit else '#3a4560', 2.4)
    s.solid(f'M{x - 20} {y - 56}H{x + 20}V{y - 43}H{x - 20}Z', 'brass')
    if lit:
        s.lay(items.flashlight, x, y, .7, -90, high=0)
        s.glow(x, y, 150, 150, s.m['lamp'][4], .8)
        s.glow(-60, 130, 260, 70, s.m['lamp'][4], .6)


def suitcase(s, opened=False):
    x, y = CASE
    with s.g(at=(x, y)):
        s.shadow(0, 66, 130, 18, .6)
        if opened:
            s.solid('M-108 -8L-96 -112H96L108 -8Z', '#7a3a2a', 2.4)
            s.patch('M-92 -16L-82 -100H82L92 -16Z', '#c9a0c8')
            s.mark('M-86 -60H86', '#7a3a2a', 5, .9)
            for k, colour in ((-70, '#b8323a'), (-22, '#f2e8d8'), (26, '#3a7f9c'), (72, '#e8b45a')):
                s.solid(f'M{k - 30} 0Q{k - 26} -34 {k} -32Q{k + 26} -34 {k + 30} 0Z', colour)
        else: s.wire('M-28 -58Q-28 -80 0 -80Q28 -80 28 -58', 9, '#5a2c1c')
        top = -6 if opened else -56
        s.solid(f'M-108 {top}H108V64H-108Z', '#9a4a32', 2.4)
        for k in (-66, 66): s.solid(f'M{k - 9} {top}h18V64h-18Z', '#5a2c1c', 1.6)
        s.solid(f'M-17 {top + 8}H17V{top + 42}H-17Z', 'gold', 1.8)
        s.dot(0, top + 21, 5, INK)
        s.mark(f'M0 {top + 22}v10', INK, 4, 1)


# ---- The bedside table, and the bag beside it

DOOR, BAG = (60, 92), (-262, 160)


def bedside(s):
    s.shadow(60, 236, 190, 18, .6)
    s.solid('M-74 -44H194V234H-74Z', '#7a482e', 2.6)
    s.solid('M-92 -68H212V-42H-92Z', '#9a6040', 2.4)
    s.p(rect(-52, -18, 172, 204), s.m['dark'], s.t('gold', .6), 4)
    candlestick(s, 150, -66, 110, 3)
    s.lay(things.book, 0, -86, 1.1, 0, high=0, col='#4c3288')
    s.lay(aboard.bag, *BAG, 1.9)


def small_door(s, sign=False):
    """It has no handle, but a round hollow."""
    x, y = DOOR
    s.p(rect(-50, -16, 170, 202), s.slant('#a8683e', '#7a4428', '#55301c'), s.t('wood', .02), 3)
    s.p(rect(-34, 0, 154, 186), 'none', s.t('gold', .66), 3)
    s.disc(x, y, 58, 'brass')
    s.disc(x, y, 47, '#1c1020', None, 2)
    if sign: s.lay(items.phone_sign, x, y, 1, high=0)
    else: s.mark(f'M{x - 22} {y + 10}Q{x} {y - 30} {x + 22} {y + 10}', 'brass', 6, .6)


def small_door_open(s):
    s.p(rect(-50, -16, 170, 202), s.down('#2a1830', '#5a3050'), s.t('wood', .02), 3)
    s.glow(80, 120, 90, 90, s.m['lamp'][4], .6)
    s.p(rect(-12, 148, 170, 162), s.t('wood', .8), s.t('wood', .02), 2.4)
    s.p([(-50, -16), (-8, 6), (-8, 180), (-50, 202)], s.across('#a8683e', '#55301c'), s.t('wood', .02), 3)
    s.disc(-28, 92, 9, 'brass', 36, 1.6)


def in_bag(s):
    """The folder looks out of it."""
    with s.inside(rect(-380, -80, -140, BAG[1] - 40)): s.lay(items.folder, BAG[0], BAG[1] - 66, 1.25, -6, high=0)


# ---- The dressing table, with a box that two letters open

BOX = 180, 18


def dressing(s):
    s.shadow(0, 236, 330, 22, .6)
    for x in (-296, 296): s.solid(f'M{x - 20} 150H{x + 20}L{x + 12} 240H{x - 12}Z', '#6a3d2a', 2.2)
    s.p([(-290, 36), (290, 36), (330, 130), (-330, 130)], s.slant(s.t('wood', .95), s.t('wood', .66)), s.t('wood', .02),
        3)
    s.solid('M-330 128H330V176H-330Z', '#7a482e', 2.4)
    for x in (-165, 165):
        s.p(rect(x - 120, 138, x + 120, 168), 'none', s.t('gold', .6), 3)
        s.disc(x, 153, 7, 'brass')
    s.lay(things.bottle, -250, 12, 1, 0, high=.4, col='#8a3a6a')
    s.lay(things.bottle, -206, 24, .8, 0, high=.4, col='#3a7f9c')
    s.lay(things.pearls, -20, 58, .9, 0, high=.3)


def box_shut(s):
    x, y = BOX
    s.shadow(x, y + 66, 130, 14, .5)
    s.solid(f'M{x - 108} {y - 56}Q{x} {y - 84} {x + 108} {y - 56}V{y + 64}H{x - 108}Z', '#5a3f96', 2.6)
    s.wire(f'M{x - 108} {y - 44}Q{x} {y - 70} {x + 108} {y - 44}', 7, 'gold')
    for at in (x - 50, x + 50):
        s.solid(f'M{at - 40} {y - 36}H{at + 40}V{y + 50}H{at - 40}Z', 'brass', 2)
        s.patch(f'M{at - 32} {y - 28}H{at + 32}V{y + 42}H{at - 32}Z', '#1c1030')
    for thing, at in ((items.letter_g, x - 50), (items.letter_a, x + 50)):
        with s.g(op=.22): s.lay(thing, at, y + 7, .68, high=0)


def letter_in(s, which, size=.72, up=0):
    s.lay((items.letter_g, items.letter_a)[which], BOX[0] - 50 + 100 * which, BOX[1] + 7 - up, size, high=0)


def box_open(s, far=1):
    """The lid stands up behind, and the front has sunk: as far as told. What lies in it is seen above the front."""
    x, y = BOX
    front = y - 50 * (1 - far)
    s.shadow(x, y + 66, 130, 14, .5)
    with s.g(at=(0, y - 40), scale=(1, far)):
        s.solid(f'M{x - 108} 0V-70Q{x} -100 {x + 108} -70V0Z', '#4a3280', 2.6)
        s.p(rect(x - 96, -62, x + 96, 10), s.down('#c9a0e0', '#7a4fa0'))
    s.p(rect(x - 108, y - 44, x + 108, y + 6), s.m['dark'], s.t('gold', .7), 4)
    s.solid(f'M{x - 108} {n(front)}H{x + 108}V{y + 64}H{x - 108}Z', '#5a3f96', 2.6)
    for thing, at in ((items.letter_g, x - 50), (items.letter_a, x + 50)):
        s.lay(thing, at, (front + y) / 2 + 32, .72 - .22 * far, high=0)


def in_box(s):
    with s.inside(rect(60, -140, 300, BOX[1] + 1)): s.lay(items.phone_sign, BOX[0], BOX[1] - 26, .8, high=0, half=2)


SECOND = dict(col='#d8c6ec')  # the paper of her second letter


def flat_letter(s, x, y, size=1, turn=0, **paper):
    with s.g(at=(x, y), scale=(size, size * .62)): s.lay(things.page, 0, 0, 1, turn, high=.3, **paper)


def large_letter(s, col='#ecdcb4'):
    """Its words are laid over it."""
    s.lay(things.page, 0, 0, 3.9, 0, col=col, written=False)


# ---- The photo, the mirror, the candle that becomes a rose

def photo(s):
    """Two who smile, and nobody else."""
    s.p(rect(-52, -40, 52, 40), s.slant(s.t('gold', .95), s.t('gold', .5)), s.t('gold', .02), 2.4)
    s.p(rect(-43, -31, 43, 31), s.down('#e8cfa0', '#b08a5a'), s.t('gold', .05), 1.6)
    with s.inside(rect(-42, -30, 42, 30)):
        for who, x in (('anna', -18), ('james', 20)):
            with s.g(at=(x, 2), scale=.15): getattr(cast, who)(s, 'glad')


def dim_mirror(s, x, y):
    s.oval(x + 5, y + 7, 58, 88, s.m['dark'], op=.4)
    s.oval(x, y, 56, 86, s.slant(s.t('gold', .95), s.t('gold', .55), s.t('gold', .3)), s.t('gold', .02), 2.6)
    s.oval(x, y, 45, 74, s.slant('#8f94c6', '#3c3a70', '#6a6aa8'), s.t('gold', .02), 2)
    s.p(f'M{x - 28} {y + 20}L{x + 10} {y - 52}M{x - 10} {y + 44}L{x + 28} {y - 28}', 'none', '#dfe4f8', 6, .35)
    s.disc(x, y - 92, 11, 'gold')


def rose(s):
    s.wire('M0 6Q6 30 -2 52', 5, '#3f7a46', 1.3)
    s.solid('M2 34Q22 14 34 24Q26 42 2 38Z', '#4f9a5a', 1.3)
    s.disc(0, -10, 25, '#c02c44')
    s.mark('M-15 -8Q-12 -26 4 -24Q18 -18 12 -4Q2 8 -6 -4Q-6 -14 4 -12M-20 2Q-2 22 20 0', '#5a0c20', 3.4, .9)

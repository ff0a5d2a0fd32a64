"""The game of chess from near: each figure has its own field, and one field is free."""
import items
import linerdeck as deck
from places import *

s = Place(deck.COLOURS, (-60, -70, 830, 200), (380, 96), 900, seed=6, w=760, h=520)
MIDDLE = 380, 260
CLOCK = 662, 218


def here(): return s.g(at=MIDDLE)


def sea():
    """Behind the table, beyond the rail."""
    m = s.m['sky']
    s.p(rect(0, 0, 760, 110), s.down(m[1], m[2], m[3]))
    s.glow(150, 20, 300, 170, s.m['light'], .6)
    s.p(rect(0, 100, 760, 230), s.down(m[3], m[1]))
    for _ in range(40):
        x, y = 150 + s.rnd.gauss(0, 90), s.rnd.uniform(106, 190)
        s.p(f'M{n(x)} {n(y)}q10 -2 {n(s.rnd.uniform(16, 44))} 0', 'none', '#dfe4f8', 1.8, .5)
    s.p(rect(-10, 228, 770, 530), s.down(s.t('wood', .26), s.t('wood', .1)), s.t('wood', .02), 3)  # the deck
    for y in (262, 304, 356, 420): s.p([(-10, y), (770, y)], 'none', s.t('wood', .02), 3)
    for x in range(40, 760, 136): s.wire(f'M{x} 40V230', 9, '#a9a8c6')
    for y in (96, 150): s.wire(f'M-10 {y}H770', 6, '#8f8dae')
    s.p(rect(-10, 26, 770, 48), s.down(s.t('wood', .9), s.t('wood', .46)), s.t('wood', .02), 3)


def top():
    s.p([(50, 190), (726, 190), (830, 540), (-70, 540)], s.slant(s.t('wood', .72), s.t('wood', .5), s.t('wood', .36)),
        s.t('wood', .02), 3)
    for i in range(1, 7):
        y = 190 + 50 * i
        s.p([(50 - 17 * i, y), (726 + 15 * i, y - 2)], 'none', s.t('wood', .26), 2.4, .8)


def stands(which, field, lifted=0):
    x, y = deck.FIELDS[field - 1]
    if lifted: s.shadow(x, y, 50, 16, .4)
    deck.figure(s, which, x, y - lifted)


def shadow(name, field):
    """Its middle is that of the figure, with which it moves."""
    x, y = deck.FIELDS[field - 1]
    with s.g(name), here():
        s.p(rect(x - 54, y - 92, x + 54, y + 16), '#000000', op=.01)
        s.shadow(x, y, 46, 15, .7)


def used(name, which):
    with s.g(f'anm_chessboard_{name}_use'):
        for lifted in in_steps(70, 0):
            with s.still(), here(): stands(which, which, lifted)


def body(): s.lay(deck.clock_case, *CLOCK, 1, high=0)


with s.g('zz_chessboard'):
    sea()
    top()
    s.shadow(CLOCK[0] + 6, CLOCK[1] + 58, 92, 16, .6)
    body()
    s.p(rect(0, 0, 760, 520), s.grad('radial', 'cx="48%" cy="62%" r="70%"', ((.34, s.m['dark'], 0), (.66, s.m['dark'],
        .36), (1, s.m['dark'], .86))))
    s.glow(360, 330, 420, 260, s.m['lamp'][3], .34)  # of the lamp above the cabin's door
with s.g('spr_chessboard_table'), here(): deck.fields(s)
for i, field in enumerate((1, 2, 5, 3, 4), 1):
    shadow(f'spr_chessboard_shadow{i}', field)
    with s.g(f'spr_chessboard_figure{i}'), here(): stands(i, field)
with here():
    for name, field in (('seahorse', 1), ('chesspiece', 2)):
        deck.glows(s, f'anm_chessboard_{name}_hh', *deck.FIELDS[field - 1], 70, 40)
used('seahorse', 1)
used('chesspiece', 2)
with s.g('spr_chessboard_yarn'): s.lay(items.yarn, 76, 330, 1.1)
with s.g('anm_chessboard_button_hh'):
    for glow in (0, .8, 0):
        with s.still():
            s.lay(deck.clock_front, *CLOCK, 1, high=0)
            if glow: s.glow(CLOCK[0], CLOCK[1] - 54, 40, 34, s.m['lamp'][4], glow)
with s.g('anm_chessboard_button_use'):
    for i, y in enumerate(in_steps(-110, -72)):
        with s.still(.05 * i):
            s.lay(items.clock_button, CLOCK[0], CLOCK[1] + y, .86, high=0)
            s.lay(deck.clock_front, *CLOCK, 1, high=0)
    for i in range(10):  # its front falls off
        fall = (i / 9) ** 2
        with s.still(.5 + .04 * i):
            s.lay(items.clock_button, CLOCK[0], CLOCK[1] - 70, .86, high=0)
            body()
            s.lay(deck.clock_front, CLOCK[0] + 16 * fall, CLOCK[1] + 116 * fall, 1, 8 * fall)
with s.g('spr_chessboard_vintagearrow'): s.lay(items.dial_hand, CLOCK[0], CLOCK[1], .8, -8, high=0)
with s.g('anm_chessboard_secret_open'):
    for opened in in_steps(0, 1):
        with s.still(), here():
            deck.fields(s, free=False)
            deck.secret(s, opened)
            for i in sorted(deck.SOLVED, key=lambda i: deck.DEPTH[i - 1]): stands(i, i)
with s.g('spr_chessboard_goldknob'), here(): s.lay(items.gold_knob, -7, 138, .56, high=0)
s.save()

"""The wise man from near, on his pedestal. His stone hands once held a small book."""
import archives as own
import items
import past
from places import *

s = Place(past.YOUNG, (130, -60, 640, 330), (380, 170), 760, seed=7, w=760, h=520)
SIZE = .76
AT = 392, 192
HANDS = 392, AT[1] + 60


def amulet(lift=0, light=0):
    if light: s.glow(*HANDS, 190, 170, '#8affdc', light)
    s.lay(items.book_amulet, HANDS[0], HANDS[1] - lift, 1 + lift / 200, high=.3 + lift / 30)


def library():
    """He sits where the shelves meet, and light falls on him alone."""
    s.shell('stone', 'chequer', 'plain', wall_lit=.3, wall_tall=44, floor_size=70)
    for x in (86, 6, 674, 754): bookshelf(s, s.strip(x), w=150, h=420, rows=7)
    s.p(rect(0, 0, 760, 520), past.NIGHT, op=.5)
    s.p(arched(386, 250, 190, 330, 96, True, grow=14), '#2c2238', '#0c0818', 3)
    with s.inside(arched(386, 250, 190, 330, 96, True)):
        s.p(rect(280, -100, 490, 260), s.down('#2c2a5a', '#6a4a7c', '#c87a70'))
        for i in range(-4, 12):
            for way in (-1, 1): s.p([(386 + i * 30 - 200 * way, -60), (386 + i * 30 + 200 * way, 340)], 'none',
                '#1c1430', 3)


def pedestal_steps():
    s.shadow(AT[0] + 20, 496, 350, 40, .9, '#0a0614')
    for outline, lit in ((rect(130, 452, 654, 512), .44), ([(176, 412), (608, 412), (654, 456), (130, 456)], .72),
            (rect(250, 366, 534, 424), .5), ([(272, 348), (512, 348), (534, 370), (250, 370)], .74)):
        own.stripped(s, outline, 'stone', lit)


def those_who_asked():
    """They have left candles."""
    for x, y, h, r in ((316, 446, 40, 9), (340, 450, 24, 9), (452, 448, 32, 9)):
        s.shadow(x, y, 22, 5, .6)
        candle(s, x, y, h, r)


def place():
    with s.g('zz_wisemanstatueext'):
        library()
        s.ray((250, -90), (400, 460), 90, 330, '#ffdca8', .5)
        pedestal_steps()
        with s.g(at=(AT[0], AT[1] - 22), scale=SIZE): own.sage(s)
        s.glow(400, 430, 240, 130, s.m['lamp'][3], .5)
        past.dusk(s, 380, 260)
        those_who_asked()
    with s.g('spr_wisemanstatueext_whitecarpext'): s.lay(items.carp, 214, 408, .9, 12)
    with s.g('spr_wisemanstatueext_fileext'): s.lay(items.file, 586, 434, .9, -8)
    with s.g('anm_wisemanstatueext_book_hh'):
        for op in (0, .9, 0):
            with s.still():
                s.mark(f'M{HANDS[0] - 20} {HANDS[1] + 22}H{HANDS[0] + 20}', '#857258', 4, .8)
                if op: s.glow(*HANDS, 90, 70, s.m['lamp'][4], op)
    with s.g('anm_wisemanstatueext_book_use'):
        for lift, light in (*in_steps((70, 0), (0, 0)), *in_steps((0, 0), (0, .9), (0, .5), steps=6)):
            with s.still(): amulet(lift, light)
    s.save()


place()

"""The wise man from near, on his pedestal. His stone hands once held a small book."""
import archives as own
import items
import past
from places import *

s = own.near(7, past.YOUNG)
SIZE = .76
AT = 392, 192
HANDS = 392, AT[1] + 60


def amulet(lift=0, light=0):
    if light: s.glow(*HANDS, 190, 170, '#8affdc', light)
    s.lay(items.book_amulet, HANDS[0], HANDS[1] - lift, 1 + lift / 200, high=.3 + lift / 30)


def place():
    with s.g('zz_wisemanstatueext'):
        own.between_shelves(s)
        s.shadow(AT[0] + 30, 496, 330, 40)
        own.stripped(s, rect(130, 452, 654, 508), 'stone', .5)
        own.stripped(s, [(176, 412), (608, 412), (654, 456), (130, 456)], 'stone', .74)
        own.stripped(s, rect(250, 366, 534, 424), 'stone', .56)
        own.stripped(s, [(272, 348), (512, 348), (534, 370), (250, 370)], 'stone', .76)
        with s.g(at=(AT[0], AT[1] - 22), scale=SIZE): own.sage(s)
        own.side_light(s)
    with s.g('spr_wisemanstatueext_whitecarpext'): s.lay(items.carp, 214, 408, .9, 12)
    with s.g('spr_wisemanstatueext_fileext'): s.lay(items.file, 586, 434, .9, -8)
    with s.g('anm_wisemanstatueext_book_hh'):
        for op in (0, .9, 0):
            with s.still():
                s.mark(f'M{HANDS[0] - 20} {HANDS[1] + 22}H{HANDS[0] + 20}', '#857258', 4, .8)
                if op: s.glow(*HANDS, 90, 70, s.m['lamp'][4], op)
    with s.g('anm_wisemanstatueext_book_use'):
        for lift, light in ((70, 0), (20, 0), (0, .9), (0, .5)):
            with s.still(): amulet(lift, light)
    s.save()


place()

"""The wise man from near. His stone hands once held a small book."""
import archives as own
import items
import past
from places import *

s = own.near(7, past.YOUNG)
AT = 392, 256
HANDS = 392, 336


def amulet(lift=0, light=0):
    if light: s.glow(*HANDS, 190, 170, '#8affdc', light)
    s.lay(items.book_amulet, HANDS[0], HANDS[1] - lift, 1.1 + lift / 200, high=.3 + lift / 30)


def place():
    with s.g('zz_wisemanstatueext'):
        own.between_shelves(s)
        s.shadow(AT[0] + 30, 510, 230, 40)
        with s.g(at=AT): own.sage(s)
        for x0, x1, y in ((34, 232, 416), (566, 738, 428)):
            own.stripped(s, rect(x0 + 10, y + 18, x1 - 10, 540), 'stone', .56)
            own.stripped(s, rect(x0, y, x1, y + 24), 'stone', .7)
        own.side_light(s)
    with s.g('spr_wisemanstatueext_whitecarpext'): s.lay(items.carp, 134, 376, 1.05, 12)
    with s.g('spr_wisemanstatueext_fileext'): s.lay(items.file, 652, 414, 1.05, -8)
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

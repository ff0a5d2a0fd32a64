"""The telescope from near: it wants a map for its lectern, a lens, and a wheel to be turned by."""
import items
import mtcastletower as own
import past
import shade
import things
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (380, 220), 900, seed=5, w=760, h=520)


def here(): return s.g(at=(380, 236))


def near_charts():
    """The corner of the table on which somebody keeps them."""
    s.p([(596, 540), (634, 462), (790, 448), (790, 540)], s.slant(s.t('wood', .34), s.t('wood', .12)),
        s.t('wood', .01), 4)
    for x, y, turn, size in ((716, 448, -16, 1.3), (704, 468, 8, 1.4), (740, 432, -30, 1.2)): s.lay(things.scroll, x,
        y, size, turn, col='#8a7048')
    s.p(rect(590, 400, 770, 530), s.across((s.m['dark'], 0), (s.m['dark'], .5)))


def place():
    with s.g('zz_telescopeext'):
        s.shell('stone', 'flags', 'plain', wall_lit=.54, wall_tall=58, floor_lit=.56, floor_size=110)
        own.outlook(s, 168, 330, 216, 310, 110, False)
        with s.quiet(.25, .6): banner(s, 640, 20, 92, 210, 'cloth')
        s.ray((150, 60), (430, 520), 130, 330, '#ffab70', .3)
        s.shadow(400, 474, 190, 20, .6)
        with here(): own.telescope(s)
        shade.pool(s, 300, 230, 76, .84)
        near_charts()
    with s.g('spr_telescopeext_berries2ext'): s.lay(items.berries, 62, 452, .92, high=.6, part=2)
    with s.g('spr_telescopeext_saturnsext'): s.lay(items.saturn_ring, 170, 470, .96, high=.6)
    for name, draw, (x, y) in (('book', own.star_map, own.BOOK), ('lens', own.lens, own.LENS),
            ('valve', own.wheel, own.WHEEL)):
        with s.g(f'anm_telescopeext_{name}_hh'):
            for glow in (0, .8, 0):
                with s.still(), here():
                    s.oval(x, y, 8, None, s.m['dark'], op=.3)
                    own.lit_up(s, x, y, glow)
        with s.g(f'anm_telescopeext_{name}_use'):
            for lift in (60, 24, 0):
                with s.still(), here(): draw(s, lift=lift)
    s.save()


place()

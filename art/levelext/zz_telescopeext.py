"""The telescope from near: it wants a map for its lectern, a lens, and a wheel to be turned by."""
import items
import mtcastletower as own
import past
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (380, 220), 900, seed=5, w=760, h=520)


def here(): return s.g(at=(380, 236))


def place():
    with s.g('zz_telescopeext'):
        s.shell('stone', 'flags', 'plain', wall_lit=.54, wall_tall=58, floor_lit=.56, floor_size=110)
        window(s, 176, 322, 190, 290, 92, True, 'woods', (1, 2), 'stone')
        with s.quiet(.25, .6): banner(s, 640, 20, 92, 210, 'cloth')
        with here(): own.telescope(s)
        s.p(rect(0, 0, 760, 520), s.across((s.m['light'], .16), (s.m['dark'], 0), (s.m['dark'], .35)))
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

"""The model of the planets from near: two of its arms hold nothing."""
import items
import mtcastletower as own
import past
import shade
from places import *

s = Place(past.YOUNG, (-80, -60, 800, 330), (360, 150), 900, seed=5, w=720, h=410)


def model(): return s.g(at=(360, 196), scale=.92)


def place():
    with s.g('zz_systemmockupext'):
        s.shell('stone', 'flags', 'plain', wall_lit=.54, wall_tall=58)
        for x in (44, 676):
            with s.quiet(.25, .6): banner(s, x, -30, 84, 190, 'cloth')
        s.p(rect(0, 300, 720, 410), s.down(s.t('wood', .76), s.t('wood', .5), s.t('wood', .34)), s.t('wood', .02), 3)
        for y in (334, 376): s.p([(0, y), (720, y)], 'none', s.t('wood', .26), 2)
        s.shadow(364, 366, 150, 14, .6)
        with model(): own.model(s)
        s.glow(360, 188, 250, 170, s.m['lamp'][4], .5)
        shade.pool(s, 360, 196, 70, .84, 720, 410)
    with s.g('spr_systemmockupext_berries1ext'): s.lay(items.berries, 92, 338, .92, high=.6)
    with s.g('spr_systemmockupext_cagedecorationext'): s.lay(items.moon_ornament, 632, 340, .92, 14, high=.6)
    for name, draw, (x, y) in (('saturn', own.saturn, own.SATURN), ('earth', own.earth, own.EARTH)):
        with s.g(f'anm_systemmockupext_planet_{name}_hh'):
            for glow in (0, .8, 0):
                with s.still(), model():
                    s.p(f'M{x - 30} {y + 8}Q{x - 26} {y + 34} {x} {y + 34}Q{x + 26} {y + 34} {x + 30} {y + 8}', 'none',
                        s.t('gold', .95), 6)
                    own.lit_up(s, x, y, glow)
        with s.g(f'anm_systemmockupext_planet_{name}_use'):
            for lift in (60, 24, 0):
                with s.still(), model(): draw(s, lift)
    s.save()


place()

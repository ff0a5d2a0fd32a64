"""The cage from near: the crow sits on something, and a moon and a sun would open it."""
import items
import mtcastletower as own
import past
import shade
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (380, 220), 900, seed=5, w=760, h=520)


def here(): return s.g(at=(380, 250))


def on_its_lens(name, hops):
    with s.g('anm_cageext_bird_' + name):
        for hop in hops:
            with s.still(), here():
                s.lay(items.lens, 0, 98, .9, high=0)
                own.crow(s, -4, 44 - hop, 1.9)


def bird():
    on_its_lens('static', [0])
    on_its_lens('hh', (0, 10, 0))
    with s.g('anm_cageext_bird_use_berries'):
        for x, y, up in ((-4, 44, 0), (-4, 20, 1), (-8, -46, 0)):
            with s.still(), here():
                s.lay(items.lens, 0, 98, .9, high=0)
                s.lay(items.berries, 70, 60 if up or y > 0 else -10, .6, high=0)
                own.crow(s, x, y, 1.6, up)
    with s.g('anm_cageext_bird_static_2'), here():
        for c, w in ((s.t('wood', .02), 12), (s.t('wood', .7), 7)): s.p([(-112, 6), (112, 6)], 'none', c, w)
        own.crow(s, -4, -62, 1.6)
    with s.g('anm_cageext_bird_fly_away'):
        for x, y, up in ((40, -40, 1), (150, -110, -1), (270, -170, 1)):
            with s.still(), here(): own.crow(s, x, y, 1.7, up)
        with s.still(), here(): s.oval(300, -200, 2, None, s.m['dark'], op=.1)


def ornaments():
    for which, name in ((0, 'cagedecoration1'), (1, 'cagedecoration2')):
        with s.g(f'anm_cageext_{name}_hh'):
            for glow in (0, .8, 0):
                with s.still(), here():
                    own.ornament_place(s, which)
                    own.lit_up(s, *(own.MOON, own.SUN)[which], glow)
        with s.g(f'anm_cageext_{name}_use'):
            for lift in (60, 24, 0):
                with s.still(), here(): own.ornament_place(s, which, True, lift)


def place():
    with s.g('zz_cageext'):
        s.shell('stone', 'flags', 'plain', wall_lit=.54, wall_tall=58, floor_lit=.56, floor_size=110)
        with s.quiet(.2, .7), s.g(at=(930, 420), scale=1.25):  # the barred door is next to it
            own.gate(s)
            own.gate_leaf(s)
        s.ray((60, -60), (430, 480), 120, 330, '#ffab70', .4)
        s.p(rect(130, 420, 630, 540), s.down(s.t('stone', .86), s.t('stone', .5)), s.t('stone', .02), 3)
        for x in (168, 592): s.p(rect(x - 13, 264, x + 13, 424), s.across(s.t('gold', .8), s.t('gold', .4)),
            s.t('gold', .02), 3)
        s.p([(130, 420), (164, 398), (596, 398), (630, 420)], s.across(s.t('stone', .6), '#f0b080', s.t('stone', .6)),
            s.t('stone', .03), 3)
        s.shadow(380, 418, 150, 16, .6)
        shade.pool(s, 380, 230, 74, .8)
    bird()
    with s.g('spr_cageext_lensext'), here(): s.lay(items.lens, 0, 98, .9, high=0)
    with s.g('anm_cageext_cagedoor_hh'):
        for glow in (0, .6, 0):
            with s.still(), here():
                own.cage(s)
                own.lit_up(s, 0, 0, glow, 150)
    with s.g('anm_cageext_cagedoor_open'):
        for part in (.4, 1):
            with s.still(), here(): own.cage(s, part)
    with s.g('spr_cageext_cageext'), here(): own.cage(s, 1)
    with s.g('spr_cageext_vintagekeyext'): s.lay(items.vintage_key, 70, 440, .96, 60, high=.6)
    ornaments()
    s.save()


place()

"""The tomb chest from near: a crystal and an ornament open a small door in its front. Somebody knocks."""
import dim
import items
import sanctuary as own
from places import *

s = Place(own.COLOURS, (-120, -160, 880, 350), (380, 90), 900, seed=11, w=760, h=520)


def front(): return s.g(at=(380, 290), scale=1.05)


def lid():
    s.p([(16, 78), (744, 78), (728, 40), (32, 40)], s.across(s.t('stone', .98), s.t('stone', .7)), s.t('stone', .02), 3)
    s.p([(70, 68), (690, 68), (680, 50), (80, 50)], 'none', s.t('gold', .6), 3)
    s.p(rect(16, 78, 744, 138), s.down(s.t('stone', .84), s.t('stone', .5)), s.t('stone', .02), 3)
    s.p([(22, 84), (738, 84)], 'none', s.t('stone', 1), 3, .7)
    s.p(rect(34, 138, 726, 150), s.m['dark'], op=.5)


def glint(name, draw, spot):
    """Answers who has nothing to set there."""
    with s.g('anm_stonetombchest_' + name):
        for glow in (0, .7, 0):
            with s.still(), front():
                draw(s)
                if glow: s.glow(*spot, 90, 90, s.m['lamp'][4], glow)


def place():
    with s.g('zz_stonetombchest'):
        s.shell('stone', 'flags', 'plain', wall_lit=.36, wall_tall=58)
        dim.pool(s, 380, 220, 400, .8, .74, 0)
        dim.window_light(s, 250)
        s.shadow(390, 446, 400, 40, .8)
        s.p(rect(30, 436, 730, 470), s.down(s.t('stone', .78), s.t('stone', .4)), s.t('stone', .02), 3)
    with s.g('spr_stonetombchest_lid'):
        with front(): own.tomb_front(s)
        lid()
    with s.g('anm_stonetombchest_tomb_open'):
        for part in (.1, .4, .7, 1):
            with s.still(), front(): own.open_niche(s, part)
    glint('crystal_hh', own.half_crystal, own.CRYSTAL)
    with s.g('anm_stonetombchest_crystal_use'):
        for glow in (0, 1, .5):
            with s.still(), front():
                own.whole_crystal(s, glow)
    glint('element_hh', own.flower_hollow, own.FLOWER)
    for name in ('without', 'with'):
        with s.g(f'anm_stonetombchest_element_{name}_crystal'):
            for turn in (-50, -20, 0):
                with s.still(), front():
                    own.flower(s, turn)
                    if name == 'with': own.whole_crystal(s, .5 if turn else .8)
    with s.g('spr_stonetombchest_ironheart55'): s.fit(items.heart_piece, 380, 358, 92, which=5)
    s.save()


place()

"""The stones from near: three hold spheres that feed the dome, one is empty."""
import dim
import items
import sanctuary as own
from places import *

s = Place(own.COLOURS, (-120, -160, 880, 250), (380, 90), 900, seed=11, w=760, h=520)
SIZE, LEVEL = .98, 210
EMPTY = 380 + own.STONES[3] * SIZE, LEVEL


def at(which): return s.g(at=(380 + own.STONES[which] * SIZE, LEVEL), scale=SIZE)


def pulse(op, r=1):
    """What flows towards the dome from the empty hollow."""
    s.glow(*EMPTY, 90 * r, 90 * r, own.CYAN, op)
    s.oval(*EMPTY, 40 * r, None, 'none', own.PALE, 3, op)


def place():
    with s.g('zz_stoneswithspheres'):
        s.shell('stone', 'flags', 'plain', wall_lit=.34, wall_tall=52)
        dim.pool(s, 420, 220, 360, .8, .7, 0)
        s.glow(700, 40, 420, 260, own.CYAN, .4)
        for which in range(4):
            with at(which): s.shadow(14, 192, 120, 26, .7)
        for x in (20, 66, 700, 744):
            for turn in (-150, -115, -80, -45): leaf(s, x, 530, 84, turn, .3, lit=.36)
    with s.g('spr_stoneswithspheres_row'):
        for which in range(4):
            with at(which): own.stone(s, which)
    for which in range(3):
        with s.g(f'spr_stoneswithspheres_sphere_{which + 1}'), at(which): own.sphere(s)
    with s.g('anm_stoneswithspheres_anm_stone_light_phone'):
        for op in (.2, .5):
            with s.still(): pulse(op)
    with s.g('anm_stoneswithspheres_anm_phole_hh'):
        for op, r in ((.3, .6), (.9, 1), (.4, 1.3)):
            with s.still(): pulse(op, r)
    with s.g('anm_stoneswithspheres_anm_phole_off'):
        for lift, size in ((-70, 1.3), (0, 1.1), (0, 1)):
            with s.still(), at(3), s.g(at=(0, lift)): own.sphere(s, size)
    with s.g('spr_stoneswithspheres_file_lvl3'): s.lay(items.steel_file, 250, 452, 1.15, -12)
    with s.g('spr_stoneswithspheres_ironheart45'): s.lay(items.heart_piece, 506, 446, 1.9, which=4)
    with s.g('spr_stoneswithspheres_hacksaw_up_side'):
        s.facets([(150, 486), (158, 452), (186, 440), (214, 456), (220, 490)], 26, s.m['stone'], .62)
        s.p([(150, 486), (158, 452), (186, 440), (214, 456), (220, 490)], 'none', s.t('stone', .02), 2.4)
        for turn in (-150, -100, -50): leaf(s, 186, 488, 44, turn, .4)
    s.save()


place()

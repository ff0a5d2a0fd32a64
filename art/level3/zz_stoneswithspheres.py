"""The stones from near: three hold spheres that feed the dome, one is empty."""
import dim
import items
import sanctuary as own
from places import *

s = Place(own.COLOURS, (-120, -160, 880, 250), (380, 90), 900, seed=11, w=760, h=520)
RING = (0, 214, 1.04), (14, 190, .84), (-14, 190, .84), (0, 214, 1.04)  # the middle ones stand farther off
EMPTY = 380 + own.STONES[3] * .98, RING[3][1]


def at(which):
    x, y, size = RING[which]
    return s.g(at=(380 + own.STONES[which] * .98 + x, y), scale=size)


def clearing():
    """Where the roots have lifted the floor nobody walks any more. The spheres light it."""
    s.shell('stone', 'flags', 'plain', wall_lit=.3, wall_tall=52, floor_lit=.4)
    with s.g(at=(372, 150), scale=.86): own.bark(s,
        'M-150 -900Q-84 -520 -108 -60Q-120 90 -250 150Q0 190 260 156Q130 90 114 -60' 'Q96 -520 200 -900Z', .34)
    for x, k in ((-84, -12), (-46, 8), (0, -8), (44, 10), (82, -6)):
        s.p(f'M{372 + x} -10Q{372 + x + k} 120 {372 + x * 1.1} 250', 'none', s.t('wood', .06), 4, .8)
    dim.pool(s, 380, 230, 340, .8, .8, 0)
    s.glow(380, 200, 430, 250, own.CYAN, .3)
    s.glow(380, 440, 430, 70, own.CYAN, .34)


def beams():
    """From every sphere to the dome, high up on the right."""
    for which in range(3):
        x, y = 380 + own.STONES[which] * .98 + RING[which][0], RING[which][1]
        s.p([(x - 22, y - 26), (x + 22, y - 26), (760, -60), (690, -60)], s.down((own.CYAN, .34), (own.CYAN, .12)))
        s.p([(x - 5, y - 26), (x + 5, y - 26), (728, -60), (720, -60)], s.down((own.PALE, .6), (own.PALE, .2)))


def mist():
    for x, y, w in ((150, 432, 230), (560, 424, 260), (360, 470, 300), (690, 478, 200)): s.glow(x, y, w, 26, own.PALE,
        .2)


def pulse(op, r=1):
    """What flows towards the dome from the empty hollow."""
    s.glow(*EMPTY, 90 * r, 90 * r, own.CYAN, op)
    s.oval(*EMPTY, 40 * r, None, 'none', own.PALE, 3, op)


def place():
    with s.g('zz_stoneswithspheres'):
        clearing()
        beams()
        for which in range(4):
            with at(which): s.shadow(14, 192, 120, 26, .7)
        for x in (20, 66, 700, 744):
            for turn in (-150, -115, -80, -45): leaf(s, x, 530, 84, turn, .3, lit=.36)
    with s.g('spr_stoneswithspheres_row'):
        for which in (1, 2, 0, 3):
            with at(which):
                own.stone(s, which)
                if which == 3: continue  # the spheres light their own stones
                s.glow(0, 0, 110, 130, own.CYAN, .5)
        mist()
    for which in range(3):
        with s.g(f'spr_stoneswithspheres_sphere_{which + 1}'), at(which): own.sphere(s)
    with s.g('anm_stoneswithspheres_anm_stone_light_phone'):
        for op in (.2, .5):
            with s.still(): pulse(op)
    with s.g('anm_stoneswithspheres_anm_phole_hh'):
        for op, r in ((.3, .6), (.9, 1), (.4, 1.3)):
            with s.still(): pulse(op, r)
    with s.g('anm_stoneswithspheres_anm_phole_off'):
        for lift, size in in_steps((-70, 1.3), (0, 1)):
            with s.still(), at(3), s.g(at=(0, lift)): own.sphere(s, size)
    with s.g('spr_stoneswithspheres_file_lvl3'): s.lay(items.steel_file, 250, 452, 1.15, -12)
    with s.g('spr_stoneswithspheres_ironheart45'): s.lay(items.heart_piece, 506, 446, 1.9, which=4)
    with s.g('spr_stoneswithspheres_hacksaw_up_side'):
        s.facets([(150, 486), (158, 452), (186, 440), (214, 456), (220, 490)], 26, s.m['stone'], .62)
        s.p([(150, 486), (158, 452), (186, 440), (214, 456), (220, 490)], 'none', s.t('stone', .02), 2.4)
        for turn in (-150, -100, -50): leaf(s, 186, 488, 44, turn, .4)
    s.save()


place()

"""The tree from near: behind a thick branch is a door."""
import dim
import items
import sanctuary as own
from places import *

s = Place(own.COLOURS, (-120, -160, 880, 350), (380, 90), 900, seed=11, w=760, h=520)


def tree(): return s.g(at=(400, 286), scale=1.28)


def chop(turn, cut):
    own.branch(s, cut)
    s.lay(items.battle_axe, 120 - turn * .4, -40 + turn, 1.7, turn, high=0)


def place():
    with s.g('zz_tree_lvl3'):
        s.shell('stone', 'flags', 'plain', wall_lit=.34, wall_tall=54)
        dim.pool(s, 380, 230, 350, .9, .78, 0)
        dim.window_light(s, 290)
    with s.g('spr_tree_lvl3_trunk'), s.inside(rect(0, 0, 760, 520)), tree():
        own.trunk(s)
        own.tree_door(s)
    with s.g('anm_tree_lvl3_axe_hh'):
        for turn in (0, 1.5, -1.5, 0):
            with s.still(), tree(), s.g(turn=turn): own.branch(s)
    with s.g('anm_tree_lvl3_axe_use'):
        for turn, cut in ((60, 0), (-20, .3), (60, .5), (-20, 1)):
            with s.still(), tree(): chop(turn, cut)
        with s.still(), tree():
            own.tree_door(s, True)
            own.fallen(s)
    with s.g('spr_tree_lvl3_bluntsaw'): s.lay(items.old_saw, 104, 440, 1.25, -14)
    with s.g('spr_tree_lvl3_bluntsaw_over'):
        for x, turn in ((24, -110), (44, -60), (70, -130), (96, -80), (118, -40)): leaf(s, x, 496, 54, turn, .36)
    s.save()


place()

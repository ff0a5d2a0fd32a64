"""The tree from near: a cup stands on its root, and a dagger opens the bark."""
import items
import oldsanctuary as own
import past
import shade
import things
from places import *

s = Place(past.YOUNG, (-120, -160, 880, 350), (380, 90), 900, sun=(.3, -.7, .5), seed=11, w=760, h=520)


def tree(): return s.g(at=(400, 286), scale=1.28)


def cup(lift=0, blood=False): s.lay(items.blood_cup if blood else items.cup, 0, 70 - lift, .86, high=0)


with s.g('zz_treeext'):
    s.shell('stone', 'flags', 'plain', wall_lit=.5, wall_tall=54, floor_lit=.5)
    s.glow(380, 0, 460, 300, s.m['light'], .3)
    s.ray((560, -60), (260, 520), 120, 380, op=.4)
    shade.pool(s, 380, 180, 76, .86)
with s.g('spr_treeext_trunk'), s.inside(rect(0, 0, 760, 520)), tree(): own.trunk(s)
with s.g('anm_treeext_goblet_use'):
    for lift in (40, 12, 0):
        with s.still(), tree(): cup(lift)
with s.g('anm_treeext_knife_use'):
    for x, y in ((70, -80), (34, -50), (28, 0)):
        with s.still(), tree(): s.lay(items.dagger, x, y, 1, -140, high=0)
with s.g('anm_treeext_tree_blood'):
    for far in (.1, .4, .7):
        with s.still(), tree():
            own.blood(s, far)
            cup(0, far > .5)
with s.g('anm_treeext_shard_use'):
    for x, y in ((60, -40), (30, -10), (44, 20), (70, -30)):
        with s.still(), tree(): s.lay(items.mirror_shard, x, y, .8, -30, high=0)
with s.g('spr_treeext_treebloodext'), tree(): cup(0, True)
with s.g('spr_treeext_shovelext'): s.lay(items.shovel, 104, 420, 1.5, 24)
with s.g('spr_treeext_shovel_patch'):
    for x, turn in ((40, -120), (62, -60), (88, -130), (112, -80), (130, -40)): leaf(s, x, 506, 54, turn, .36)
with s.g('spr_treeext_collect2_item_18'): s.lay(things.jigsaw, 684, 462, .74, -12, high=.5)
s.save()

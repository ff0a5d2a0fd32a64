"""The tree from near: a cup stands on its root, and a dagger opens the bark."""
import items
import oldsanctuary as own
import past
import things
from places import *

s = Place(past.YOUNG, (-120, -160, 880, 350), (380, 90), 900, sun=(.3, -.7, .5), seed=11, w=760, h=520)


def tree(): return s.g(at=(400, 286), scale=1.28)


def cup(lift=0, blood=False): s.lay(items.blood_cup if blood else items.cup, 0, 70 - lift, .86, high=0)


def chamber():
    """The only daylight falls from where the tree has broken the vault, and candles burn among its roots."""
    own.chamber(s, 30)
    s.glow(520, -20, 330, 300, '#e8f0a8', .44)
    s.ray((600, -80), (330, 520), 120, 420, '#f0f4b8', .5)


def roots():
    """They come to us over the floor."""
    for pts, w in (([(480, 380), (600, 420), (690, 446), (800, 440)], 44), ([(330, 400), (230, 440), (176, 470),
        (150, 540)], 40), ([(430, 400), (500, 450), (530, 490), (600, 540)], 44), ([(360, 400), (330, 460), (350, 540)],
        36)): own.root(s, pts, w)


def before_us():
    own.sinks(s, 400, 230, .84)
    s.glow(560, 160, 120, 260, '#f0f4b8', .3)
    for x, y, k in ((606, 470, .6), (566, 502, .46), (250, 506, .6), (204, 484, .42)): own.candles(s, x, y, k)
    s.p('M-10 -10H150Q96 30 70 96Q40 150 -10 160Z', '#031012', op=.9)  # near us, boughs
    for x, y, turn, k in ((30, 120, 60, 74), (80, 74, 40, 80), (122, 24, 20, 76), (14, 156, 80, 60), (150, 6, 10, 60),
            (56, 20, 50, 80)):
        leaf(s, x, y, k, turn, .4, lit=.12)


with s.g('zz_treeext'): chamber()
with s.g('spr_treeext_trunk'), s.inside(rect(0, 0, 760, 520)):
    roots()
    with tree(): own.trunk(s)
    before_us()
with s.g('anm_treeext_goblet_use'):
    for lift in in_steps(40, 0):
        with s.still(), tree(): cup(lift)
with s.g('anm_treeext_knife_use'):
    for x, y in in_steps((70, -80), (34, -50), (28, 0), steps=9):
        with s.still(), tree(): s.lay(items.dagger, x, y, 1, -140, high=0)
with s.g('anm_treeext_tree_blood'):
    for far in (.1, .4, .7):
        with s.still(), tree():
            own.blood(s, far)
            cup(0, far > .5)
with s.g('anm_treeext_shard_use'):
    for x, y in in_steps((60, -40), (30, -10), (44, 20), (70, -30), steps=12):
        with s.still(), tree(): s.lay(items.mirror_shard, x, y, .8, -30, high=0)
with s.g('spr_treeext_treebloodext'), tree(): cup(0, True)
with s.g('spr_treeext_shovelext'): s.lay(items.shovel, 104, 420, 1.5, 24)
with s.g('spr_treeext_shovel_patch'):
    for x, turn in ((40, -120), (62, -60), (88, -130), (112, -80), (130, -40)): leaf(s, x, 506, 54, turn, .36)
with s.g('spr_treeext_collect2_item_18'): s.lay(things.jigsaw, 684, 462, .74, -12, high=.5)
s.save()

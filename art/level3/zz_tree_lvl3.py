"""The tree from near: behind a thick branch is a door."""
import dim
import items
import sanctuary as own
from places import *

s = Place(own.COLOURS, (-120, -160, 880, 350), (380, 90), 900, seed=11, w=760, h=520)


def tree(): return s.g(at=(400, 286), scale=1.28)


def old_bark():
    """Cracked, and lit from the left; moss has begun at its foot."""
    rnd = random.Random(5)
    for i in range(30):
        x, y = -116 + i * 8.2, -240 + rnd.uniform(-30, 10)
        while y < 118:
            long = rnd.uniform(30, 76)
            low = min(y + long, -132 + abs(x) * .7 + rnd.uniform(-16, 8) if abs(x) < 72 else 124)
            if low - y > 12:
                at = lambda v: x * (1 + max(0, v + 20) * (.0052 if abs(x) > 70 else .001)) + 3 * math.sin(v * .05 + i)
                run = [(at(v), v) for v in (y, (y + low) / 2, low)]
                s.p(smooth(run), 'none', s.t('wood', .08), rnd.uniform(2, 4.4), .7)
                s.p(smooth([(u + 2.6, v) for u, v in run]), 'none', s.t('wood', .96), 1.2, .34)
            y += long + rnd.uniform(4, 14)
    s.p('M-300 -240H310V170H-300Z', s.across((s.m['dark'], .3), (.3, s.m['dark'], 0), (.56, s.m['dark'], .1),
        (1, s.m['dark'], .8)))


def seeping_light():
    """What is behind the door shines through its cracks."""
    for x in (-30, 0, 30):
        s.p([(x, -82 if x else -98), (x, 98)], 'none', own.CYAN, 2, .9)
    s.p('M-58 101H58', 'none', own.PALE, 4)
    s.glow(0, 96, 130, 34, own.CYAN, .8)
    s.glow(0, 10, 96, 130, own.CYAN, .34)


def place():
    with s.g('zz_tree_lvl3'):
        s.shell('stone', 'flags', 'plain', wall_lit=.34, wall_tall=54)
        dim.pool(s, 380, 230, 350, .9, .78, 0)
        dim.window_light(s, 290)
    with s.g('spr_tree_lvl3_trunk'), s.inside(rect(0, 0, 760, 520)), tree():
        own.trunk(s, old_bark)
        own.tree_door(s)
        seeping_light()
    with s.g('anm_tree_lvl3_axe_hh'):
        for turn in (0, 1.5, -1.5, 0):
            with s.still(), tree(), s.g(turn=turn): own.branch(s)
    with s.g('anm_tree_lvl3_axe_use'):
        for start, cut in ((0, 0), (.22, .4), (.46, .7), (.68, 1)):
            with s.still(start), tree(): own.branch(s, cut)
        with s.still(.76), tree():
            own.tree_door(s, True)
            own.fallen(s)
    blows = ((start, 120 - turn * .4, -40 + turn, turn) for start, turn in ((0, 60), (.2, -20), (.32, 60), (.44, -20),
        (.56, 60), (.67, -20)))
    s.moves('anm_tree_lvl3_axe_use', items.battle_axe, *blows, at=(400, 286), scale=1.28, size=1.7, end=.78)
    with s.g('spr_tree_lvl3_bluntsaw'): s.lay(items.old_saw, 104, 440, 1.25, -14)
    with s.g('spr_tree_lvl3_bluntsaw_over'):
        for x, turn in ((24, -110), (44, -60), (70, -130), (96, -80), (118, -40)): leaf(s, x, 496, 54, turn, .36)
    s.save()


place()

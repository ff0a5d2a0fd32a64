"""The order's sanctuary: a tree has grown through its floor and its vault. A dome of light guards what matters."""
import cast
import figures
import items
import sanctuary as own
from places import *

s = Place(own.COLOURS, (392, 118, 984, 430), (683, 300), 800, seed=11)

ARMOUR = 462, 506, 326  # its foot, and how tall it is
STONES = (464, 556), .4
TOMB, TOMB_SIZE = (782, 536, 0), (232, 108, 84)
TREE = (1012, 470), .56
DOME = 'M622 566C600 40 1176 40 1154 566Q888 640 622 566Z'
WAY = 296  # to the lake, as it is seen on the left wall


# ---- What stays

def hall():
    s.shell('stone', 'flags', 'vault', ceiling_rise=150, ceiling_ribs=4, wall_tall=30, floor_size=70, floor_lit=.4)
    with s.quiet(.25, .6):
        for x in (532, 692): banner(s, x, 150, 58, 190, 'cloth2', 3)
        for x, y in ((612, 440), (812, 440)): column(s, x, y, 330, 38)


def way_out():
    """Down to the lake: its light plays on the steps."""
    x = s.strip(WAY)
    doorway(s, x, None, 118, 236, 60, True, 'stone', 'dark')
    with s.wall(x), s.inside(arched(x, s.back[3], 118, 236, 60, True)):
        s.p(rect(x - 60, 190, x + 60, 432), s.down('#081420', '#0e2c3a', '#1a5866'))
        roof = (-64, 190), (-50, 250), (-30, 236), (-8, 272), (14, 240), (40, 262), (64, 190)
        s.p(smooth([(x + dx, y) for dx, y in roof]), '#050b14')
        s.p(rect(x - 60, 316, x + 60, 432), s.down('#8af0e4', '#3aa8ac', '#12485a'))
        for i in range(6):
            s.p(f'M{x - 56 + i * 17 % 40:.0f} {326 + i * 10}q9 -5 18 0t18 0t18 0', 'none', '#e4fffa', 2, .7)
        for y, out in ((434, -2), (416, -14)): s.box(x - 62, y - 24, x + 62, y, out - 12, out, 'stone', .5, 1.4)


def light():
    """Through the hole that the tree has made."""
    s.ray((900, -60), (800, 560), 130, 420, op=.6)
    s.shine(WAY - 10, 400, 130, 110, own.CYAN, .3)


# ---- Things that their close-ups show, too

def at_armour():
    x, y, h = ARMOUR
    return s.g(at=(x, y - h * 1325 / 1460), scale=round(h / 1460, 4))


def armour():
    x, y, h = ARMOUR
    with s.spot(x, y): s.grounded(110, 50, 150)
    keep, s.shadow = s.shadow, lambda *a, **b: None
    with at_armour(): own.armour(s)
    s.shadow = keep


def stones():
    (x, y), size = STONES
    with s.spot(x, y + 74): s.grounded(290, 46, 50)
    for which, out in enumerate(own.STONES):
        with s.g(at=(x + out * size, y), scale=size):
            own.stone(s, which)
            if which < 3: own.sphere(s)


def front():
    """Where the front of the tomb chest is drawn as in its close-up."""
    w, h, d = TOMB_SIZE
    return s.spot(*TOMB), s.on(out=1), s.g(at=(0, -h / 2), scale=w / 620)


@contextlib.contextmanager
def at_front():
    with contextlib.ExitStack() as stack:
        for one in front(): stack.enter_context(one)
        yield


def lid(open=False):
    w, h, d = TOMB_SIZE
    aside = 70 * open
    def top(s, fw, fh, side):
        if side == 'top': panel(s, 12, 10, fw - 24, fh - 20, 'stone', .72, 6, True)
    with s.spot(*TOMB), s.turned(0, -d / 2, 16 if open else 0):
        s.box(-w / 2 - 8 - aside, -h - 17, w / 2 + 8 - aside, -h, -d / 2 - 8, d / 2 + 8, 'stone', .66, 2, top)


def tomb_chest():
    w, h, d = TOMB_SIZE
    with s.spot(*TOMB):
        s.grounded(w, d, h)
        s.box(-w / 2 - 8, -8, w / 2 + 8, 0, -d - 8, 8, 'stone', .6, 2)
        s.box(-w / 2, -h, w / 2, -6, -d, 0, 'stone', .56, 2,
            lambda s, fw, fh, name: s.p(rect(6, 6, fw - 6, fh - 6), s.m['dark']) if name == 'top' else None)
    with at_front():
        own.tomb_front(s)
        own.half_crystal(s)
        own.flower_hollow(s)


def set_right():
    """With all that belongs in its front."""
    own.whole_crystal(s)
    own.flower(s)
    own.open_niche(s)


def at_tree():
    at, size = TREE
    return s.g(at=at, scale=size)


def tree():
    (x, y), size = TREE
    with s.spot(x, y + 84): s.grounded(250, 70, 60)
    with at_tree():
        own.trunk(s)
        own.tree_door(s)


def near():
    """Dark, and beside us."""
    with s.quiet(.2, .7):
        column(s, 1350, 880, 900, 124)
        for x, y, r in ((1190, 706, 46), (1250, 730, 60), (120, 742, 66), (40, 736, 80)):
            edge = [(x + r * math.cos(a) * 1.2, y + r * .7 * math.sin(a)) for a in (0, 1, 2.1, 3.1, 4, 5.2)]
            s.shadow(x + 10, y + r * .6, r * 1.7, r * .4, .6)
            s.facets(edge, 30, s.m['stone'], .42)
            for turn in (-130, -90, -50): leaf(s, x - r * .7, y + r * .6, r * .8, turn, .36, lit=.3)


# ---- What changes

def changes():
    seen = lambda name: s.apart('spr_mtsanctuary_zz_' + name)
    (x, y), size = STONES
    with s.apart('spr_mtsanctuary_armour'): armour()
    with seen('armour_glowinggem'), at_armour(): own.gem(s)
    with seen('armour_battleaxe'), at_armour():
        own.axe(s)
        own.fingers(s)
    with seen('armour_heart'), at_armour(): own.heart(s)
    with s.apart('anm_mtsanctuary_zz_armour_feather'), at_armour():
        own.open_face(s)
        own.feather(s)
    with seen('stoneswithspheres_sphere'), s.g(at=(x + own.STONES[3] * size, y), scale=size): own.sphere(s)
    with seen('stoneswithspheres_saw'): s.lay(items.steel_file, x - 66, y + 60, .56, -14)
    with seen('stoneswithspheres_heart'): s.lay(items.heart_piece, x + 62, y + 58, .9, which=4)
    with seen('stonetombchest_stone'), at_front(): own.whole_crystal(s)
    with seen('stonetombchest_flower'), at_front(): own.flower(s)
    with seen('stonetombchest_lid'): lid()
    with seen('stonetombchest_open'):
        with at_front(): set_right()
        lid(True)
    with seen('tree_lvl3_branch'), at_tree(): own.branch(s)
    with seen('tree_lvl3_door'), at_tree():
        own.tree_door(s, True)
        own.fallen(s)
    with seen('tree_lvl3_saw'): s.lay(items.old_saw, 900, 556, .52, -14)


# ---- The dome

def dome(op):
    s.p(DOME, s.grad('radial', 'cx="50%" cy="60%" r="60%"', ((0, own.CYAN, .05 * op), (.7, own.CYAN, .2 * op),
        (1, own.PALE, .62 * op))))
    with s.inside(DOME):
        for row in range(9):
            for column_ in range(9):
                x, y = 640 + column_ * 66 + row % 2 * 33, 160 + row * 57
                s.p(items.corners(38, 6, x, y, 30), 'none', own.PALE, 2, .34 * op)
    s.p(DOME, 'none', own.CYAN, 9, .4 * op)
    s.p(DOME, 'none', own.PALE, 3, .95 * op)
    s.p('M664 430Q686 250 792 198', 'none', '#ffffff', 9, .5 * op)


def dome_changes():
    with s.g('anm_mtsanctuary_power_dome'):
        for op in (.8, 1):
            with s.still(): dome(op)
    with s.g('anm_mtsanctuary_power_dome_hh'):
        for r in (20, 46, 74):
            with s.still():
                s.glow(888, 360, 90, 90, own.PALE, .8)
                for k in (1, .66): s.oval(888, 360, r * k, None, 'none', '#ffffff', 5, .9)
    with s.g('anm_mtsanctuary_power_dome_off'):
        for op in (1, .5, .16):
            with s.still(): dome(op)


# ---- Who wakes

def morpheus(x=612, y=516, h=326, mood='calm', arms=('down', 'down')):
    person(s, x, y, h, cast.stand, 'morpheus', mood, arms=arms)


def battle(near=0, flash=1):
    """The armour strikes with its fists. He has no weapon but his light, and leans against it."""
    k = .22
    for x, y in ((436 + near, 512), (622 - near, 518)): s.shadow(x, y, 80, 12, .6)
    with s.g(at=(430 + near, 512 - 1326 * k), scale=k):
        figures.side(s, 'knight', 'walk', 'angry', lean=9, fingers='fist', arms=((104, 150), (52, 96)),
            crest=own.crest)
    with s.g(at=(630 - near, 518 - 1326 * k), scale=(-k, k)):
        figures.side(s, 'morpheus', 'push', 'angry', True, lean=4, fingers='open', arms=((72, 88), (84, 96)))
    if not flash: return
    x = 536
    s.glow(x, 300, 90 * flash, 120 * flash, '#b9a0f0', .9)
    s.p(f'M{x + 8} 214Q{x - 34} 300 {x + 8} 392', 'none', '#8a5cf0', 9 * flash)
    s.p(f'M{x + 8} 214Q{x - 34} 300 {x + 8} 392', 'none', '#f4ecff', 4)
    for a in range(0, 360, 45):
        u, v = math.cos(math.radians(a + 20)), math.sin(math.radians(a + 20))
        s.p([(x - 14 + u * 14, 284 + v * 14), (x - 14 + u * 40 * flash, 284 + v * 40 * flash)], 'none', '#f4ecff', 4)


def who_wakes():
    with s.g('anm_mtsanctuary_morpheus_static'): morpheus()
    with s.g('anm_mtsanctuary_morpheus_hh'):
        for mood, arms in (('talk', ('down', 'out')), ('calm', ('out', 'out')), ('calm', ('down', 'down'))):
            with s.still(): morpheus(mood=mood, arms=arms)
    with s.g('anm_mtsanctuary_morpheus_hh_over_all'):
        for op in (.1, .5, .1):
            with s.still(): s.glow(612, 330, 110, 170, '#b9a0f0', op)
    with s.g('anm_mtsanctuary_knight_battle'):
        for near, flash in in_steps((-20, 0), (0, .6), (8, 1.3), (0, .9)):
            with s.still(): battle(near, flash)
    with s.g('anm_mtsanctuary_knight_battle_static'):
        for near, flash in in_steps((0, .9), (7, 1.2), (0, .9), steps=7):
            with s.still(): battle(near, flash)


def place():
    with s.g('rm_mtsanctuary'):
        hall()
        with s.g('grm_mtsanctuary_unergroundlake'): way_out()
        with at_tree(): own.boughs(s)
        with s.g('gzz_mtsanctuary_tree_lvl3'): tree()
        with at_tree(): own.leaves(s)
        torch(s, s.strip(356), 262, 78)
        with s.g('gzz_mtsanctuary_stonetombchest'): tomb_chest()
        light()
        with s.g('gzz_mtsanctuary_stoneswithspheres'): stones()
        near()
        changes()
        with s.apart('gzz_mtsanctuary_armour'): armour()
        with s.apart('spr_mtsanctuary_replace_item', light=True): candlestick(s, 280, 604, 112, 3)
        with s.apart('spr_mtsanctuary_collect_item'): s.lay(own.tin_soldier, 280, 574, .66)
        with s.apart('spr_mtsanctuary_replace_morph_item'): s.lay(own.creeper, 1146, 252, .8, high=0)
        with s.apart('spr_mtsanctuary_collect_morph_item'): s.lay(own.serpent, 1146, 252, .8, high=0)
        s.finish()
    dome_changes()
    who_wakes()
    s.save()


if __name__ == '__main__': place()

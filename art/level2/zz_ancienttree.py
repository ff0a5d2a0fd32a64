"""The ancient tree from near: resin, a cleft behind boughs of iron, and above it a crown that is searched on three
levels."""
import items
import search
import things
import toys
import woodland
from cemetery import *
from search import Floor

s = Sheet(760, 520, 9)
LEAVES = ['#0c120a', '#1c2a14', '#34481f', '#56702e', '#8a9f4c', '#cdd68c']


def here(): return s.g(at=(380, 262))


# ---- What is looked for

def airplane(s):
    """A toy, seen from its side."""
    s.solid('M-10 -6L-34 -34H-20L14 -8Z', '#e8d8ac')
    s.solid('M-58 -26H-46L-36 -8H30Q50 -6 52 6Q50 18 30 20H-20Q-50 12 -58 -26Z', '#c8382e')
    s.solid('M-2 4H34L10 36H-10Z', '#e8d8ac')
    s.solid('M4 -8Q10 -22 24 -20L30 -8Z', '#8fc8dc', 1.4)
    s.solid('M52 -24Q60 -10 54 6Q60 22 52 36Q46 22 51 6Q46 -10 52 -24Z', '#8a5831', 1.4)
    s.disc(53, 6, 5, 'brass', None, 1.3)


def panel(s):
    """Carved: a leaf in a frame."""
    s.solid('M-42 -50H42V50H-42Z', '#8a5530')
    s.solid('M-30 -38H30V38H-30Z', '#c08a50', 1.6)
    s.mark('M0 30V-4M0 16L-14 4M0 8L14 -6', '#4a2816', 4, .9)
    s.solid('M0 -30Q22 -14 0 8Q-22 -14 0 -30Z', '#7a4a26', 1.6)


def basket(s):
    s.wire('M-40 -6Q-36 -54 0 -56Q36 -54 40 -6', 8, '#b98a4c')
    s.solid('M-48 -8H48L36 44H-36Z', '#c99a56')
    for y in (6, 20, 33): s.mark(f'M{-46 + y * .24} {y}H{46 - y * .24}', '#6a4420', 2.6, .8)
    for x in range(-36, 40, 12): s.mark(f'M{x} -6L{x * .8} 42', '#6a4420', 2.6, .8)
    s.solid('M-52 -14H52V0H-52Z', '#dcb374', 1.6)


def bag(s):
    """For a journey."""
    s.wire('M-20 -24Q-18 -50 0 -50Q18 -50 20 -24', 7, '#5a3020')
    s.solid('M-46 -20Q0 -34 46 -20L54 40Q0 50 -54 40Z', '#9a4a2c')
    s.solid('M-46 -20Q0 -34 46 -20L44 4Q0 14 -44 4Z', '#b8623a', 1.6)
    s.solid('M-8 -4H8V16H-8Z', 'brass', 1.5)


def bicycle(s):
    for x in (-36, 36):
        s.wire(f'M{x - 25} 18a25 25 0 1 0 50 0a25 25 0 1 0 -50 0', 5, '#4a4f54', 1.4)
        for a in (0, 45, 90, 135):
            u, v = things.polar(22, a)
            s.mark(f'M{x - u:.1f} {18 - v:.1f}L{x + u:.1f} {18 + v:.1f}', '#c8ccd0', 1.6, .9)
    s.wire('M-36 18L-16 -18H24L0 18H-36M-20 -28L0 18M36 18L20 -34', 6, '#2f8f9c', 1.4)
    s.wire('M20 -34H36', 5, 'silver', 1.3)
    s.solid('M-34 -36H-8L-14 -28H-28Z', '#6a3a22', 1.4)
    s.disc(0, 18, 7, 'brass', None, 1.3)


def trap(s):
    """For bears, but of tin: its teeth would hurt nobody."""
    s.wire('M-52 10Q0 44 52 10', 9, 'silver')
    s.wire('M-52 6Q0 -50 52 6', 9, 'silver')
    for i in range(-3, 4):
        x, up, low = i * 13, -22 + i * i * 2.2, 26 - i * i * 1.2
        s.solid(f'M{x - 6} {up}L{x} {up + 17}L{x + 6} {up}Z', 'silver', 1.4)
        s.solid(f'M{x - 6} {low}L{x} {low - 15}L{x + 6} {low}Z', 'silver', 1.4)
    for x in (-54, 54): s.disc(x, 8, 9, 'iron')
    s.disc(0, 34, 9, '#c8382e', None, 1.5)


def umbrella(s):
    s.wire('M0 -46V44Q0 58 -13 56Q-20 52 -18 44', 6, '#8a5831', 1.4)
    s.solid('M-58 4Q-54 -46 0 -50Q54 -46 58 4Q48 -8 38 4Q28 -8 19 4Q10 -8 0 4Q-10 -8 -19 4Q-28 -8 -38 4Q-48 -8 -58 4Z',
        '#7a3f9c')
    s.mark('M0 -50Q-22 -30 -19 2M0 -50Q22 -30 19 2M0 -50Q-44 -34 -38 2M0 -50Q44 -34 38 2', '#e8c8f4', 2.2, .7)
    s.solid('M-3 -50L0 -62L3 -50Z', 'brass', 1.2)


# Where they lie; no decoy may look like one of them.
LEVELS = {1: ('roots', dict(airplane=(airplane, 196, 150, 1, 18), arrow=(things.arrow, 420, 284, 1.1, -36),
        panno=(panel, 590, 392, .9, 14), buskets=(basket, 130, 398, .95, -8))),
    2: ('branches', dict(bag=(bag, 610, 168, .95, 10), bicycle=(bicycle, 236, 300, 1.05, -14),
        faketrap=(trap, 560, 400, .95, 8))),
    3: ('crown', dict(horn=(things.horn, 172, 236, 1.1, -10), umbrella=(umbrella, 566, 330, 1.05, 150)))}
# What each of them lies on, of its own colour, and what lies across its edge: thing, right, down, size, turn, look.
HOSTS = dict(airplane=((woodland.scarf, -10, 14, 1.2, 20), (woodland.cone, -46, 20, .62, 30)),
    arrow=((woodland.chime, 8, 26, 1.2, -30), (woodland.acorn, 8, 10, .5, -20)),
    panno=((woodland.birdhouse, 16, -10, 1.2, -6), (woodland.butterfly, -30, 32, .62, 20)),
    buskets=((woodland.straw_hat, 6, 10, 1.3, 12), (woodland.mitten, 42, 26, .66, 24)),
    bag=((woodland.boot, 20, 0, 1.2, -14), (toys.bird, -34, 34, .66, -8)),
    bicycle=((toys.kite, 30, -14, 1.3, 0), (woodland.bell, -38, 34, .62, -40)),
    faketrap=((woodland.horseshoe, -10, -14, 1.2, 64), (woodland.acorn, -46, 22, .6, 20)),
    horn=((woodland.nest, 4, 14, 1.2, -10), (woodland.mushroom, 34, 26, .6, 20)),
    umbrella=((woodland.scarf, 0, 6, 1.2, 40, dict(col='#6a4890')), (woodland.balloon, -34, -26, .6, 60,
        dict(col='#7a3f9c'))))
BOUGHS = {1: (([(-40, 470), (160, 330), (380, 360), (800, 180)], [96, 80, 66, 46]),
        ([(300, 540), (330, 360), (250, 200), (60, 40)], [90, 70, 50, 30]), ([(420, 350), (540, 200), (560, 60), (640,
        -40)], [56, 46, 40, 30])),
    2: (([(800, 480), (560, 300), (340, 240), (-40, 200)], [86, 70, 56, 34]), ([(420, 560), (400, 400), (440, 230),
        (380, -30)], [80, 66, 56, 40]), ([(420, 300), (240, 400), (60, 420)], [50, 36, 20])),
    3: (([(360, 560), (370, 380), (300, 220), (120, 90)], [60, 50, 36, 18]), ([(370, 400), (480, 260), (680, 180)],
        [46, 36, 18]), ([(330, 280), (400, 150), (390, -20)], [36, 26, 18]))}


def bower(level):
    """Boughs, leaves, and what storms and magpies have left between them."""
    s.p('M-5 -5H765V525H-5Z', s.down(*((SKY[2], SKY[3]), (SKY[3], SKY[4]), (SKY[3], SKY[5]))[level - 1]))
    if level == 3: s.glow(180, 60, 420, 360, '#ffffff', .5)
    rnd = random.Random(level)
    dark = [mix(c, SKY[2], .55) for c in LEAVES]
    for i in range(9): foliage(s, rnd.uniform(0, 760), rnd.uniform(0, 520), 110, 70, i + level * 20, dark, .42)
    for points, widths in BOUGHS[level]: limb(s, points, widths, lit=.56 + .06 * level)
    for i in range(16 - 2 * level):
        a = i * math.tau / (16 - 2 * level)
        foliage(s, 380 + 400 * math.cos(a), 260 + 280 * math.sin(a), 84, 52, i + level * 40, LEAVES, .46 + .04 * level)
    search.lying.clear()  # one sees a single level at a time
    floor = Floor(s, 30, 30, 700, 460)
    floor.close(326, 0, 434, 110)
    floor.close(326, 410, 434, 520)
    for name, (_, x, y, *_) in LEVELS[level][1].items():
        floor.close(x - 44, y - 36, x + 44, y + 36)
        lay_near(floor, x, y, HOSTS[name][0])
    floor.stuff(36 - 2 * level, 14, level + 3, (), woodland.IN_TREES, woodland.SMALL_IN_TREES)


def lay_near(on, x, y, row):
    thing, right, down, size, turn, *look = row
    on.lay(thing, x + right, y + down, size, turn, **dict(*look))


def over(level):
    """Things and twigs across the edges of what is looked for."""
    for i, (name, (_, x, y, *_)) in enumerate(LEVELS[level][1].items()):
        lay_near(s, x, y, HOSTS[name][1])
        side = -1 if (i + level) % 2 else 1
        with s.g(at=(x + side * 34, y + 34), turn=-side * 24):
            s.wire('M-46 10Q0 -8 50 6', 6, BARK[3], 1.4)
            for u, turn in ((-34, -30), (-10, 150), (12, -20), (36, 160)):
                with s.g(at=(u, 2), turn=turn): s.solid('M0 0Q16 -16 34 -2Q16 12 0 0Z', LEAVES[4 if u < 0 else 3], 1.4)


def sign(x, y, turn):
    """A board, and the way it points."""
    with s.g(at=(x, y), turn=turn):
        s.solid('M0 -42L38 0H18V38H-18V0H-38Z', '#d8a050', 2.2)
        s.mark('M0 -28L20 -6M0 -28L-20 -6M0 -24V28', '#6a3a16', 5, .8)


def climbing(level):
    for way, y, turn in (('up', 62, 0), ('down', 458, 180)):
        if (way, level) in (('up', 3), ('down', 1)): continue
        with s.g(f'spr_ancienttree_ho_{way}_{level}'): sign(380, y, turn)
        with s.g(f'spr_ancienttree_ho_{way}_{level}_focus'): s.oval(380, y, 44, None, LAMP[5])


# ---- The trunk

def scenery():
    fog(s, 760, 440, (60, 90, 40))
    woods(s, -10, 780, 430, 260, mix(SKY[3], SKY[4], .3), 2)
    s.glow(380, 440, 460, 60, SKY[5], .5)
    ground(s, 760, 436, 520, 80)
    gloom(s, 760, (60, 90))
    with here():
        trunk(s)
        with s.inside(TRUNK.format('L') + 'Z'):
            bark(s)
            s.p('M-370 -290H370V270H-370Z', s.across((HIGH, .2), (.28, HIGH, 0), (.5, DARK, .1), (.8, DARK, .7),
                (1, DARK, .9)))
            s.p('M-370 -290H370V-90H-370Z', s.down((DARK, .8), (DARK, 0)))
            s.glow(*RESIN, 190, 210, AMBER[3], .75)
        cleft()
        stumps(s)
        resin(s, True)
        s.glow(RESIN[0], RESIN[1] + 190, 120, 26, AMBER[4], .5)
    fireflies()
    near_bough(s, 776, 10, -1, 1.1)
    near_grave(s, 742, 560, 1.5, 1, 9)


def cleft():
    """Its edge has healed, and it is deep."""
    with s.g(at=CLEFT):
        s.p(OPENING, '#050604', BARK[2], 26)
        s.p(OPENING, s.down('#10201a', '#050604'), BARK[4], 12)
        with s.inside(OPENING):
            for d in ('M-90 120Q-20 60 -50 -20T20 -150', 'M80 150Q20 70 60 0T-10 -140'): s.p(d, 'none', BARK[1], 11, .9)
            s.glow(0, -170, 90, 130, SKY[5], .5)
        s.p(OPENING, 'none', INK, 3)


def fireflies():
    for x, y, r in ((64, 300, 3), (112, 372, 2.4), (34, 418, 3.4), (152, 470, 2.6), (250, 486, 3), (690, 330, 2.4)):
        s.glow(x, y, r * 8, r * 8, AMBER[4], .6)
        s.oval(x, y, r, None, AMBER[5])


def stuck(size=1):
    """Half of a wolf's head, in the resin."""
    with s.g(at=RESIN): s.lay(items.wolf, 18, -8, .72 * size, -12, high=0, half=1)


def clouded():
    """Resin over it: one sees that there is something, not what."""
    with s.g(at=RESIN): s.p('M-40 -46Q0 -70 42 -42Q52 10 30 44Q-4 52 -32 38Q-50 0 -40 -46Z', s.slant((AMBER[4], .5),
        (AMBER[2], .66)))


def sawing():
    for i in range(13):  # from bough to bough
        cut, x, y = i // 3, 40 + 24 * math.cos(i * 1.6), -90 + 12.5 * i
        with s.still(), here():
            iron_boughs(s, cut)
            x, y = CLEFT[0] + x, CLEFT[1] + y
            s.lay(items.laser_saw, x + 60, y, 1.5, 0, high=0)
            s.glow(x - 20, y + 32, 60, 60, '#ff8a70', .9)
            for turn in range(0, 360, 40):
                (a, b), (c, d) = things.polar(14, turn), things.polar(44, turn + 6)
                s.p(f'M{x - 20 + a:.0f} {y + 32 + b:.0f}L{x - 20 + c:.0f} {y + 32 + d:.0f}', 'none', '#ffe0a0', 4)


with s.g('zz_ancienttree'):
    with s.g('spr_ancienttree_trunk'): scenery()
with s.g('anm_ancienttree_hh_amulet'):
    for glow in (0, .7, 0):
        with s.still(), here():
            resin(s)
            stuck()
            clouded()
            if glow: s.glow(*RESIN, 90, 100, AMBER[5], glow)
with s.g('anm_ancienttree_get_amulet'):
    for start in (0, .4):
        with s.still(start), here():
            resin(s, start > 0)
            stuck()
            if not start: clouded()
s.moves('anm_ancienttree_get_amulet', items.palette_knife, *((start, RESIN[0] + x, RESIN[1] + y, 160) for start, x, y in
    ((0, 110, -50), (.3, 64, -10), (.45, 86, 20), (.6, 62, 30), (.8, 100, 60))), at=(380, 262), size=1.3)
with s.g('spr_ancienttree_chestofdrawersamules12'), here(): stuck()
with s.g('obj_ancienttree_use_lasersaw'), here():
    with s.g(at=CLEFT):
        for x, y, turn in STUMPS:  # where they grow out of the bark, nothing is hot yet
            with s.g(at=(x, y), turn=turn): s.solid('M-22 -15Q4 -19 26 -9Q30 0 26 9Q4 19 -22 15Z', IRON_BARK[3], 2)
    iron_boughs(s)
with s.g('vid_ancienttree_lasersaw'): sawing()
for level, (name, wanted) in LEVELS.items():
    with s.g('spr_ancienttree_' + name): bower(level)
    for thing, (draw, x, y, size, turn) in wanted.items():
        with s.g('spr_ancienttree_' + thing): s.lay(draw, x, y, size, turn)
    with s.g(f'grd_ancienttree_over_{level}'): over(level)
    climbing(level)
with s.g('spr_ancienttree_win'): s.lay(items.panel, 380, 260, 2.2, part=3)
s.save()

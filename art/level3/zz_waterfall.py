"""The fall from near. On the left clean water drips into a basin, on the right a jet springs from the rock."""
import items
import rm_unergroundlake as room
import undergroundlake as lake
from kit import *

s = room.s = lake.sheet(CHAPTER['three'], 760, 520)
FOOT, WIDE, HIGH = (380, 462), 290, 452
BASIN, JET = (112, 392), (652, 392)


def t(mat, v): return lake.t(s, mat, v)
def here(): return s.g(at=FOOT)


def frozen(up=1.0):
    """The ice climbs from the foot, in teeth."""
    top = FOOT[1] - HIGH * 1.2 * up
    teeth = [(200 + i * 24, top + (0, 34, 12, 46)[i % 4]) for i in range(16)]
    with s.inside([(0, 520), (0, top + 40), *teeth, (760, top + 40), (760, 520)]), here(): lake.frozen(s, WIDE, HIGH)


def flowing(phase):
    with here(): room.waterfall(WIDE, HIGH, phase)


def stone_table(x, y, w):
    s.shadow(x, y + 62, w * .7, 18, .6)
    lake.rock(s, [(x - w * .36, y + 66), (x - w * .4, y + 10), (x + w * .4, y + 10), (x + w * .34, y + 66)], 34, .4,
        .36, .2, int(x))
    s.oval(x, y + 8, w * .5, w * .13, s.slant(t('stone', .96), t('stone', .62), t('stone', .36)), t('stone', .03), 2.6)


def basin():
    stone_table(*BASIN, 170)
    s.oval(BASIN[0], BASIN[1] + 6, 66, 14, s.down(t('cloth2', .3), t('sky', .8)), t('stone', .04), 2.4)
    s.p(f'M{BASIN[0] - 30} 190Q{BASIN[0] + 4} 186 {BASIN[0] + 4} 230V{BASIN[1] + 4}', 'none', t('sky', .9), 5)
    for r in (16, 34): s.oval(BASIN[0] + 4, BASIN[1] + 6, r, r * .24, 'none', '#ffffff', 1.6, .8)
    spout(BASIN[0] - 34, 190)


def spout(x, y, way=1):
    lake.rock(s, [(x - 110 * way, y - 70), (x - 40 * way, y - 40), (x - 6 * way, y - 24), (x + 12 * way, y - 4),
        (x + 2 * way, y + 14), (x - 34 * way, y + 30), (x - 110 * way, y + 84)][::way], 26, .6, .4, .2, 7)


def jet():
    """It leaps from the rock, and opens as it falls."""
    x, y = JET
    stone_table(x, y, 170)
    s.p(f'M{x + 52} 164Q{x - 12} 158 {x - 18} {y + 4}H{x + 16}Q{x + 12} 196 {x + 54} 190Z',
        s.down((t('sky', .92), .95), (t('sky', .7), .85), (t('sky', .9), .9)))
    for i, colour in enumerate((t('cloth2', .6), '#ffffff', t('sky', .95), '#ffffff', t('cloth2', .66), '#ffffff')):
        way = f'M{x + 50} {168 + i * 4}Q{x - 10 + i * 4} {166 + i * 6} {x - 16 + i * 6} {y + 2}'
        s.p(room.cast.brushed(way, 7), colour, op=.85)
    s.glow(x, y + 2, 70, 26, '#ffffff', .95)
    for dx, dy in ((-34, -12), (-24, -26), (24, -20), (38, -8)): s.oval(x + dx, y + dy, 2.6, None, '#ffffff', op=.9)
    spout(x + 50, 176, -1)


RIM = JET[0], JET[1] - 59.5, 42, 11.5  # the opening of the bucket


def bucket(water=0., blossoms=0, **look):
    """`water`: how far it is filled."""
    s.lay(items.bucket, JET[0], JET[1] - 34, 1.16, high=0, **look)
    x, y, rx, ry = RIM
    if water:
        with s.inside(oval(*RIM)):
            s.oval(x, y + 2 * ry * (1 - water), rx * (.8 + .2 * water), ry, s.slant('#c8f0f8', '#58bcd0', '#2f8088'))
            s.p(f'M{x - 22} {n(y + 2 * ry * (1 - water) - 2)}q18 -6 38 -2', 'none', '#ffffff', 3, .9)
    for dx, dy, r in ((-14, 0, 13), (14, 3, 12))[:blossoms]: items.blossom(s, x + dx, y + dy, r, '#6a6ad8')


def oval(x, y, rx, ry): return f'M{x - rx} {y}a{rx} {ry} 0 1 0 {2 * rx} 0a{rx} {ry} 0 1 0 {-2 * rx} 0Z'


def spoon(x, y, dirty=0):
    """`dirty`: how much of the dirt is left on it."""
    s.lay(items.large_spoon, x, y, 1.3, -14, high=0)
    if dirty:
        with s.g(op=dirty): s.lay(items.large_spoon, x, y, 1.3, -14, high=0, on='dirt')
    if dirty and dirty < 1: s.glow(x - 18, y - 4, 40, 20, '#ffffff', .6)


def gap(op):
    """Dark behind the water."""
    x, y = FOOT[0], FOOT[1] - 134
    s.oval(x, y, 66, 108, s.round((t('cloth2', .02), op), (t('cloth2', .1), op * .8), (t('cloth2', .2), 0)))
    if op > .5: s.glow(x, y, 50, 70, t('lamp', .6), .6)


def crack(size):
    x, y = FOOT[0], FOOT[1] - 134
    for a in range(0, 360, 45):
        dx, dy = math.cos(math.radians(a)) * size, math.sin(math.radians(a)) * size
        s.p([(x, y), (x + dx * .5 + 5, y + dy * .5), (x + dx, y + dy)], 'none', t('cloth2', .2), 4)
        s.p([(x + 1, y + 1), (x + dx * .5 + 7, y + dy * .5), (x + dx, y + dy)], 'none', '#ffffff', 1.6)


with s.g('zz_waterfall'):
    lake.rock(s, lake.rect(-10, -10, 770, 530), 74, .5, .42, .14, 9)
    s.glow(380, 200, 420, 330, s.m['light'], .45)
    with here(): lake.groove(s, WIDE, HIGH)
    s.p(lake.rect(0, 444, 760, 520), s.down(t('cloth2', .6), t('cloth2', .26)))
    lake.shine_on_water(s, 380, 456, 512, 230, 36, s.m['light'])
    lake.deep(s, 380, 230)
    basin()
    jet()
    lake.near_teeth(s, (40, 120, 190), (120, 60, 110), (660, 60, 96), (734, 130, 220), (10, 130, -90))
    lake.moss_patch(s, 70, 468, 90, 2)
    lake.moss_patch(s, 700, 470, 90, 4)
with s.g('vid_waterfall_water_loop'):
    for phase in range(room.PHASES):
        with s.still(): flowing(phase)
# The water still falls where the ice has not come yet.
CLIMB = 12
with s.g('vid_waterfall_use_sphere'):
    for i in range(CLIMB + 1):
        with s.still(.16 + .7 * i / CLIMB if i else 0):
            if i < CLIMB: flowing(i % room.PHASES)
            if i: frozen(i / CLIMB)
s.moves('vid_waterfall_use_sphere', items.freezing_sphere, (0, 380, 250), (.1, 380, 410, 60), (.2, 380, 450, 120), size=1.5,
    end=.21)
with s.g('anm_waterfall_anm_sphere_hh'):
    for op in (.3, .95, .3):
        with s.still(): gap(op)
with s.g('spr_waterfall_ice'): frozen()
with s.g('anm_waterfall_anm_hh_spear'):
    for size in (26, 74, 26):
        with s.still(): crack(size)
with s.g('anm_waterfall_anm_use_spear'):  # each blow, then the hole
    for start, size in ((0, 26), (.16, 36), (.19, 44), (.36, 56), (.39, 68), (.55, 80)):
        with s.still(start): crack(size)
    for i in range(1, 9):
        with s.still(.57 + .03 * i), here(): lake.broken_out(s, WIDE, HIGH, i / 8)
s.moves('anm_waterfall_anm_use_spear', items.spear, *((start, x, 430 - x * .14, -34) for start, x in ((0, 220), (.16, 300),
    (.25, 230), (.36, 300), (.45, 220), (.55, 300))), size=1.7, end=.6)
SPOON = BASIN[0] + 20, BASIN[1] - 44
# To and fro under the water, until the dirt is off.
with s.g('vid_waterfall_spoon'):
    for i, left in enumerate((1, 1, .8, .6, .4, .2, 0, 0)):
        x, y = SPOON[0] + (0, 16, -8, 14, -8, 12, -4, 0)[i], SPOON[1]
        with s.still(i / 8, (x, y, -14)): spoon(x, y, left)
with s.g('spr_waterfall_spoon'): spoon(*SPOON)
with s.g('vid_waterfall_use_bucket'):
    for i in range(11):
        with s.still(i * .08): bucket(i / 10)
# The blossoms fall out of the bag, one after the other. Before that it is seen without the bag.
with s.g('vid_waterfall_use_stavesacre'):
    for start, blossoms in ((0, 0), (.45, 1), (.6, 2)):
        with s.still(start): bucket(1, blossoms)
    with s.still(.8): bucket(full=True)
with s.g('vid_waterfall_use_stavesacre_moves'):
    with s.still(0): pass
    for start, x, y, turn in ((.02, 30, -210, 40), (.3, -6, -150, 130), (.4, -6, -140, 140), (.5, -6, -152, 126),
            (.6, -6, -140, 140), (.75, 40, -230, 60)):
        x, y = JET[0] + x, JET[1] + y
        with s.still(start, (x, y, turn)): s.lay(items.stavesacre, x, y, 1.1, turn, high=0)
    with s.still(.8): pass
with s.g('spr_waterfall_buckerofwaterwithstavesacre'): bucket(full=True)
s.save()

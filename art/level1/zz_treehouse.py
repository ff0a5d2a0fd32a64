"""The tree house from near. Branches full of thorns grow over it, from knot to knot."""
import items
import things
from grounds import *
from room import Place

s = Place(C, (-120, -80, 880, 640), (700, 600), 1000, seed=5, w=760, h=520)
TURN, DEEP = -14, 190
BODY, GABLE, FLOOR = [(-180, -80), (180, -80), (170, 152), (-170, 152)], [(-206, -82), (0, -196),
    (206, -82)], rect(-222, 148, 222, 172)


@contextlib.contextmanager
def here():
    """We stand below it, and a little to its right."""
    with s.turned(330, 0, TURN), s.g(at=(0, 276), scale=1.14): yield


def behind_front():
    """Its long side, the boards that it stands on, and what the roof covers."""
    with here():
        s.thick(FLOOR, DEEP + 30, tone(WOOD, .2))
        s.thick(BODY, DEEP, tone(WOOD, .24))
        s.thick(GABLE, DEEP + 20, tone(SLATE, .2))
    seams = []
    with s.turned(330, 0, TURN):
        at = lambda x, y, k: s.point(x * 1.14, 276 + y * 1.14, -k)
        for i in range(1, 6): seams.append([at(180 - i * 1.8, -80 + i * 39, k) for k in (3, DEEP)])
        for k in range(20, DEEP + 20, 34): seams.append([at(x, 172, k) for x in (-222, 222)])
    for ends in seams: s.p(ends, 'none', tone(WOOD, .08), 2.6)


def bramble():
    """It has come up the house from behind."""
    for colour, w in ((VINE[0], 15), (VINE[2], 10), (VINE[4], 2.4)):
        s.p('M176 486Q110 500 62 452Q30 420 -14 446M62 452Q66 400 30 372', 'none', colour, w)


def scenery():
    night(s, 760, 520, None, 40)
    s.glow(720, 60, 360, 300, '#bfe4f5', .5)
    woods(s, -10, 780, 530, 190, SKY[1], 6)
    s.p('M250 530Q280 440 262 300H410Q400 440 440 530Z', s.across(BARK[4], BARK[3], BARK[1]), INK, 2.4)
    s.p('M400 60Q560 10 770 40V86Q600 66 470 120Z', s.down(BARK[4], BARK[2]), INK, 2.4)
    for i, (x, y, r) in enumerate(((40, 6, 120), (360, -34, 120), (700, -6, 96), (196, -14, 126), (540, -26, 110),
            (-6, 120, 60))): foliage(s, x, y, r, r * .6, i, lit=.5)


# The knots, and which of them a vine joins, see the game.
KNOTS = ((70, 95), (220, 95), (370, 95), (520, 95), (150, 175), (450, 175), (60, 255), (225, 255), (300, 175), (555, 255),
    (390, 255), (60, 335), (230, 335), (400, 335), (570, 335), (140, 405), (320, 405), (60, 472), (230, 472), (400, 472))
VINES = (102, 107, 203, 205, 209, 304, 306, 406, 410, 507, 508, 609, 610, 708, 712, 713, 809, 811, 911, 1014, 1015, 1113,
    1114, 1216, 1316, 1317, 1415, 1417, 1520, 1618, 1619, 1719, 1819, 1920)


def vine(a, b, seed):
    """It bows from knot to knot, and is thicker where it began."""
    rnd, long, side = random.Random(seed), math.dist(a, b), 1 if seed % 2 else -1
    ux, uy = (b[0] - a[0]) / long, (b[1] - a[1]) / long

    def at(t, out=0.):
        """Along the vine, and aside from it."""
        bow = side * (.12 * long * math.sin(math.pi * t) + 4 * math.sin(math.tau * 1.5 * t)) + out
        return a[0] + ux * long * t - uy * bow, a[1] + uy * long * t + ux * bow
    for i in range(int(long / 21)):
        t, way = (i + 1 + rnd.uniform(-.25, .25)) * 21 / long, 1 if i % 2 else -1
        if not 14 < t * long < long - 14: continue
        foot, tall = 5 / long, rnd.uniform(13, 18)
        s.p([at(t - foot, way * 2), at(t + foot * 1.6, way * tall), at(t + foot, way * 2)], s.slant(VINE[5], VINE[4], VINE[2]),
            VINE[0], 1.5)
    d = smooth([at(i / 10) for i in range(11)])
    for colour, w in ((VINE[0], 12.5), (VINE[2], 9), (VINE[3], 6)): s.p(d, 'none', colour, w)
    with s.g(at=(-1.2, -1.6)): s.p(d, 'none', VINE[5], 1.8, .8)
    for x, y in (a, b): s.oval(x, y, 8.5, None, s.slant(VINE[5], VINE[3], VINE[1]), VINE[0], 2)  # left when a knot is cut


def hand(x, y, turn=0): s.lay(items.gauntlet, x, y, .86, turn, high=0)


with s.g('zz_treehouse'):
    scenery()
    with s.g('spr_treehouse_house'):
        behind_front()
        with here(): tree_house(s)
        bramble()
        moonlit(s, 260, 210)
for ends in VINES:
    with s.g(f'spr_treehouse_branch_{ends}'): vine(KNOTS[ends // 100 - 1], KNOTS[ends % 100 - 1], ends)
for i in range(1, 21):
    with s.g(f'spr_treehouse_thorn_{i}'), s.g(at=(380, 260), turn=i * 37): thorn(s)
    with s.g(f'spr_treehouse_thorn_{i}_light'):
        s.oval(380, 260, 30, None, 'none', LAMP[3], 7, .55)
        s.oval(380, 260, 30, None, 'none', LAMP[5], 3)
with s.g('spr_treehouse_glove'): s.lay(items.gauntlet, 380, 260, .62, 90, high=0)
with s.g('spr_treehouse_ancientmcgrayknife'): s.lay(things.dagger, 196, 336, 1.1, -50)
with s.g('spr_treehouse_droneblade22'): s.lay(items.rotor_blades, 334, 404, .94, -30, part=2)
with s.g('spr_treehouse_neonlight'):
    s.p('M672 78Q668 110 676 132', 'none', INK, 5)
    s.p('M672 78Q668 110 676 132', 'none', '#d8b070', 2.6)
    s.lay(items.neon_tube, 678, 148, 1.1, 12, high=0)
with s.g('anm_treehouse_hand_hh'):
    for turn in (0, 12, -10, 0):
        with s.still(), s.g(at=(60, 450), turn=turn, scale=1.5): thorn(s)
with s.g('anm_treehouse_hand_use'):
    for x, y, a in ((170, 420, -60), (110, 440, -80), (66, 462, -90)):
        with s.still(None, (x, y, a)): hand(x, y, a)
s.save()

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


def hand(x, y, turn=0): s.lay(items.gauntlet, x, y, .86, turn, high=0)


with s.g('zz_treehouse'):
    scenery()
    with s.g('spr_treehouse_house'):
        behind_front()
        with here(): tree_house(s)
        bramble()
        moonlit(s, 260, 210)
for ends in VINES:
    with s.g(f'spr_treehouse_branch_{ends}'): vine(s, ends)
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
    with s.still(): pass  # the glove is to be seen
    for turn, size in ((0, 1.2), (12, 1.7), (-10, 1.7), (0, 1.2)):
        with s.still(), s.g(at=(60, 450), turn=turn, scale=size): thorn(s)
    with s.still(): pass
with s.g('anm_treehouse_hand_use'):
    for x, y, a in ((170, 420, -60), (110, 440, -80), (66, 462, -90)):
        with s.still(None, (x, y, a)): hand(x, y, a)
s.save()

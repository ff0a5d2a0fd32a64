"""The hole in the wall from near: ice that is too steep, a crack in it, and the island behind."""
import items
import rm_ballroom as room
import rm_frozenisland as island
from places import *

s = room.s = island.s = Place(CHAPTER['one'], (-200, -80, 900, 470), (380, 200), 900, seed=3, w=760, h=520)
B, S = ICE['berg'], ICE['snow']
TORN = [(150, 540), (166, 470), (140, 420), (172, 350), (146, 280), (176, 206), (150, 140), (196, 84), (238, 40),
    (290, 24), (330, -20)]
EDGE = [(770, -20), (720, 60), (664, 92), (620, 146), (548, 172), (520, 244), (470, 276), (420, 322), (356, 336),
    (296, 400), (226, 424), (150, 520)]
CRACK = 456, 330  # its upper end, where the hook will hold


def wall():
    """With the bracket that the extinguisher hangs on."""
    s.p(rect(0, 0, 340, 520), s.t('wood', .3))
    for x in (18, 156):
        for y, h in ((-60, 300), (270, 280)): panel(s, x, y, 116, h, 'wood', .46, 10)
    s.p(rect(0, 246, 170, 264), s.down(s.t('wood', .7), s.t('wood', .4)), s.t('wood', .05), 1.6)
    s.p(rect(38, 322, 118, 346), s.down(s.t('gold', .8), s.t('gold', .4)), s.t('gold', .02), 2)
    s.glow(70, 60, 260, 260, s.m['lamp'][3], .34)


def torn_edge():
    r = random.Random(5)
    edge = room.jagged(TORN, 11, 2)
    for shift, w, c in ((0, 22, s.t('iron', .14)), (-8, 11, s.t('wood', .3)), (-13, 6, s.t('wood', .88))):
        s.p(line([(x + shift, y + shift * .3) for x, y in edge], False), 'none', c, w)
    for x, y, a, l, w in ((164, 466, -16, 96, 28), (166, 350, 14, 80, 34), (150, 284, -8, 120, 26),
            (172, 204, 22, 70, 30), (152, 140, 38, 104, 30), (236, 42, 60, 90, 28), (292, 24, 74, 60, 32)):
        room.splinter(x, y, a, l, w, r)


def ice():
    s.facets(EDGE + [(150, 560), (780, 560)], 74, B, .66, .5, .25, light=(-.8, -.5), seed=12)
    s.p(line(EDGE, False), 'none', '#f4fbff', 5, .9)
    x, y = CRACK
    s.p([(x - 16, y - 8), (x + 26, y + 30), (x + 2, y + 56), (x + 40, y + 100), (x + 14, y + 158), (x + 20, y + 102),
        (x - 18, y + 62), (x + 4, y + 32)], s.down('#04070f', B[1]), B[0], 4)
    s.p(line([(x + 30, y + 30), (x + 7, y + 56), (x + 44, y + 100)], False), 'none', '#ffffff', 2.4, .8)
    for a, b, c, d in ((x + 40, y + 100, 46, 22), (x - 18, y + 62, -40, 20), (x + 26, y + 30, 34, -8)):
        s.p(f'M{a} {b} l{c * .5} {d * .2} l{c * .5} {d * .8}', 'none', B[1], 2.4, .8)


def snow():
    drift = [(-30, 500), (60, 470), (150, 452), (240, 470), (330, 500), (460, 530), (200, 560), (-30, 560)]
    s.p(smooth(drift, True), s.down(S[5], S[4], S[2]))
    s.p(smooth(drift[:6]), 'none', '#ffffff', 3, .9)


def hook(dx=0, dy=0, turn=0): s.lay(items.climbing_hook, CRACK[0] + dx, CRACK[1] + 34 + dy, 1.25, turn, high=0)


def tie(long):
    """From the ring of the hook down the ice, as far as it has come."""
    x, y = CRACK[0], CRACK[1] + 84
    points = [(x, y), (x - 10, y + 30), (x - 34, y + 60), (x - 66, y + 96), (x - 90, y + 140)]
    whole = int(long)
    if whole < long:
        (a, b), (c, d) = points[whole:whole + 2]
        points[whole + 1] = a + (c - a) * (long - whole), b + (d - b) * (long - whole)
        whole += 1
    items.tie_let_down(s, points[:whole + 1], 13)
    s.p(f'M{x - 14} {y - 4} q14 14 28 0', 'none', INK, 15)
    s.p(f'M{x - 14} {y - 4} q14 14 28 0', 'none', '#9c2838', 11)


with s.g('zz_iceberg'):
    with s.inside(room.jagged(TORN, 11, 2) + EDGE), s.g(at=(-450, -74), scale=1.08):
        island.backdrop()
        island.portal()
        island.doors(False)
        island.frozen_shut()
    with s.inside([(-10, 560)] + room.jagged(TORN, 11, 2) + [(330, -40), (-10, -40)]): wall()
    with s.g('spr_iceberg_wall'): ice()
    torn_edge()
    snow()
    s.p(rect(0, 0, 760, 520), s.across((s.m['dark'], .3), (s.m['dark'], 0), (s.m['dark'], 0), (s.m['dark'], .4)))
with s.g('spr_iceberg_fireextinguisher'): s.lay(items.extinguisher, 82, 338, 1.5, high=0)
with s.g('anm_iceberg_hook_use'):
    for dx, dy, turn in ((-150, 60, -60), (-60, -50, -20), (0, 0, 0)):
        with s.still(None, (CRACK[0] + dx, CRACK[1] + 34 + dy, turn)): hook(dx, dy, turn)
with s.g('anm_iceberg_verve_hh'): hook()
with s.g('anm_iceberg_verve_use'):
    for long in (.8, .9, 1.1, 1.3, 1.6, 1.9, 2.2, 2.5, 2.8, 3.1, 3.5, 4):
        with s.still():
            hook()
            tie(long)
s.lights_up('anm_iceberg_hook_use_hh', 456, 380, 75, 85)
s.save()

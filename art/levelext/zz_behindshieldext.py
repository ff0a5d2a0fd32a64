"""Behind the shield: a box with a hollow for a rune, a blade stuck in a stone, and a small door with a slot."""
import items
import mtcastletower as own
import past
import shade
import thronehall
import things
from archives import cobweb
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (380, 220), 900, seed=5, w=760, h=520)


def box(): return s.g(at=(150, 296))
def blade(): return s.g(at=(380, 262), scale=1.1)
def cupboard(): return s.g(at=(610, 252))


def glows(name, where, draw):
    with s.g('anm_behindshieldext_' + name):
        for glow in (0, .7, 0):
            with s.still(), where():
                draw(s)
                own.lit_up(s, 0, 10, glow)


def hollow():
    """Somebody has broken it out of the old wall, and nobody has dusted it since."""
    s.shell('stone', 'flags', 'plain', wall_lit=.4, wall_tall=58)
    hole = [(40, 60), (130, 36), (262, 46), (400, 30), (540, 44), (650, 34), (728, 70), (742, 190), (728, 310),
        (738, 420),
        (20, 424), (34, 300), (18, 180)]
    edge_of(hole)
    s.p(hole, s.m['dark'], s.t('stone', .02), 5)
    with s.inside(hole):
        s.facets([(70, 80), (700, 70), (690, 360), (76, 360)], 74, s.m['stone'], .34, .16, .16, light=(.2, -.8), seed=8)
        s.facets([(10, 20), (80, 76), (84, 360), (0, 440)], 64, s.m['stone'], .16, .08, seed=4)
        s.facets([(750, 20), (692, 70), (684, 360), (760, 440)], 64, s.m['stone'], .2, .08, seed=5)
        s.p([(0, 440), (78, 348), (690, 348), (770, 440)], s.down(s.t('stone', .3), s.t('stone', .66)),
            s.t('stone', .04), 3)
        for a, b in ((236, 170), (470, 500)): s.p([(a, 348), (b, 430)], 'none', s.t('stone', .12), 2.4)
        s.glow(400, 230, 330, 220, s.m['lamp'][4], .34)
        dust()
    for x, y, way in ((52, 62, 1), (716, 66, -1)): cobweb(s, x, y, way)


def edge_of(hole):
    """Rough stones around it, each by itself."""
    r = random.Random(5)
    ring = [*hole, hole[0]]
    for (x0, y0), (x1, y1) in zip(ring, ring[1:]):
        a, b = (x0 + x1) / 2 - 380, (y0 + y1) / 2 - 230
        g = math.hypot(a, b)
        out = lambda x, y, k: (x + a / g * k, y + b / g * k)
        s.p([(x0, y0), (x1, y1), out(x1, y1, r.uniform(30, 52)), out((x0 + x1) / 2, (y0 + y1) / 2, r.uniform(42, 60)),
            out(x0, y0, r.uniform(30, 52))], s.slant(s.t('stone', r.uniform(.76, .92)), s.t('stone',
                r.uniform(.42, .56))),
            s.t('stone', .03), 3.4)


def dust():
    """It lies thick, but for a trail where something has been pushed."""
    r = random.Random(9)
    for _ in range(90):
        x, y = r.uniform(60, 720), r.uniform(360, 422)
        s.oval(x, y, r.uniform(2, 9), r.uniform(1, 3), s.t('stone', r.uniform(.6, .9)), op=.5)
    for x, y, k in ((262, 388, 13), (286, 400, 8), (470, 380, 10), (492, 394, 15), (36, 410, 14)):
        s.p([(x - k, y), (x - k * .5, y - k * .8), (x + k * .5, y - k * .9), (x + k, y - k * .1),
            (x + k * .6, y + k * .3)],
            s.slant(s.t('stone', .8), s.t('stone', .4)), s.t('stone', .03), 2)


def near_shield():
    """It stands on the floor before us, and one sees its rim."""
    s.p('M560 540Q590 462 688 452Q742 448 780 470V540Z', s.slant(s.t('iron', .5), s.t('iron', .16)), s.t('iron', .01),
        4)
    s.p('M590 540Q616 482 694 474Q742 470 780 488V540Z', s.slant(s.t('cloth', .34), s.t('cloth', .14)),
        s.t('iron', .01), 3)


def place():
    with s.g('zz_behindshieldext'):
        hollow()
        with blade(): own.stump(s)
        with cupboard(): own.cupboard(s)
        for x, y, w in ((166, 384, 130), (386, 372, 70), (616, 368, 110)): s.shadow(x, y, w, 14, .6)
        s.ray((330, -40), (420, 420), 120, 380, s.m['lamp'][4], .3)
        shade.pool(s, 380, 230, 72, .8)
        near_shield()
    with s.g('spr_behindshieldext_fleurdelis1ext'): s.lay(items.lily, 84, 462, .8, -10, high=.6, half=1)
    glows('hh_box', box, own.strongbox)
    with s.g('anm_behindshieldext_open_box'):
        with s.still(), box():
            own.strongbox(s)
            s.lay(items.rune, 0, 28, .74, high=0)
        for part in (.5, 1):
            with s.still(), box(): own.strongbox(s, part)
    with s.g('spr_behindshieldext_paint2ext'): s.lay(items.paint, 112, 272, .7, high=.3, colour=items.PAINTS[1])
    with s.g('spr_behindshieldext_earthstoneext'): s.lay(items.earth_stone, 190, 276, .7, high=.3)
    glows('hh_blade', blade, own.blade)
    with s.g('anm_behindshieldext_get_blade'):
        for up in (0, 10, 60):
            with s.still(), blade(): own.blade(s, up, True)
    with s.g('spr_behindshieldext_ritualdaggerext'): s.lay(items.dagger, 380, 230, 1.5, high=.5)
    with s.g('spr_behindshieldext_paper'): s.lay(things.page, 656, 324, .6, 8, high=.3)
    with s.g('spr_behindshieldext_blackcarpext'): s.lay(items.black_carp, 610, 226, .84, high=.3)
    with s.g('spr_behindshieldext_experimentalconductorext'): s.lay(items.conductor, 574, 324, .74, high=.3)
    glows('hh_door', cupboard, own.cupboard_door)
    with s.g('anm_behindshieldext_open_door'):
        for up in (0, .4, .9):
            with s.still(), cupboard(): own.cupboard_door(s, up, True)
    with s.g('spr_behindshieldext_paper_big'): thronehall.large_page(s)
    s.save()


place()

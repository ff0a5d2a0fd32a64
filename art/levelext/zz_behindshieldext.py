"""Behind the shield: a box with a hollow for a rune, a blade stuck in a stone, and a small door with a slot."""
import items
import mtcastletower as own
import past
import thronehall
import things
from archives import cobweb
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (380, 220), 900, seed=5, w=760, h=520)
DEEP = ['#0a0818', '#1a1530', '#332a4c', '#5a4a66', '#94788a', '#d8b0a4']  # stone that has not seen the sun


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
    """Somebody has broken it out of the old wall. What light there is falls in over our shoulder."""
    s.p(rect(0, 0, 760, 520), '#2a2236')
    hole = [(34, 74), (124, 30), (262, 44), (400, 24), (540, 42), (650, 28), (726, 70), (744, 190), (728, 310),
        (742, 424), (18, 428), (32, 300), (14, 180)]
    s.p(hole, DEEP[0], '#080512', 5)
    with s.inside(hole):
        s.facets([(96, 60), (676, 50), (668, 346), (104, 350)], 66, DEEP, .4, .22, .2, light=(-.5, -.7), seed=8)
        s.facets([(10, 10), (100, 56), (106, 352), (0, 440)], 60, DEEP, .2, .1, seed=4)
        s.facets([(756, 10), (672, 48), (664, 348), (770, 440)], 60, DEEP, .5, .16, seed=5)
        s.facets([(10, 10), (750, 10), (674, 70), (98, 74)], 70, DEEP, .14, .08, seed=6)
        s.p([(0, 440), (104, 344), (668, 344), (770, 440)], s.down('#3a2e48', '#8a6c66'), '#0c0818', 3)
        for a, b in ((236, 150), (356, 360), (520, 580)): s.p([(a, 346), (b, 430)], 'none', '#1c1428', 2.6)
        s.p([(150, 386), (700, 386)], 'none', '#1c1428', 2.4, .7)
        s.glow(384, 384, 270, 66, '#ffc888', .8)
        s.glow(400, 220, 260, 220, '#e08a58', .34)
        roots()
        dust()
    for x, y, way in ((52, 62, 1), (712, 62, -1)): cobweb(s, x, y, way)
    edge_of(hole)


def roots():
    """They have looked for water, and found none."""
    for d, w in (('M250 20Q258 60 240 92Q230 116 244 140', 7), ('M262 30Q290 70 280 104', 4.4),
            ('M470 20Q462 60 480 84Q492 104 ' '482 128', 5), ('M238 96Q222 110 220 130', 3)):
        s.p(d, 'none', '#0c0818', w + 3)
        s.p(d, 'none', '#5c4450', w)


def edge_of(hole):
    """Rough stones around it, each by itself, and lit on the side of the hole."""
    r = random.Random(5)
    ring = [*hole, hole[0]]
    for (x0, y0), (x1, y1) in zip(ring, ring[1:]):
        a, b = (x0 + x1) / 2 - 380, (y0 + y1) / 2 - 230
        g = math.hypot(a, b)
        out = lambda x, y, k: (x + a / g * k, y + b / g * k)
        near, far = (x1, y1), (x0, y0)
        rim = [far, near, out(*near, r.uniform(56, 84)), out((x0 + x1) / 2, (y0 + y1) / 2, r.uniform(70, 96)),
            out(*far, r.uniform(56, 84))]
        lit = r.uniform(-.06, .08) + (.1 if b > 0 else 0)
        s.p(rim, s.down(*((tone(DEEP, v + lit) for v in ((.3, .62) if b < 0 else (.76, .34))))), '#0a0614', 5)
        inner = [out(*far, 9), out(*near, 9)]
        s.p([far, near, inner[1], inner[0]], tone(DEEP, .84 + lit), op=.8)
        x, y = out((x0 + x1) / 2, (y0 + y1) / 2, 26)
        s.p(f'M{x - 12} {y - 6}l11 7l5 -6l12 9', 'none', '#1a1228', 2.4, .7)


def dust():
    """It lies thick, but for where the box was pushed. He had begun to wall it all up."""
    r = random.Random(9)
    for _ in range(90):
        x, y = r.uniform(60, 720), r.uniform(360, 424)
        s.oval(x, y, r.uniform(2, 9), r.uniform(1, 3), '#c09a88', op=r.uniform(.12, .4))
    s.p([(60, 384), (250, 384), (330, 424), (110, 424)], '#241a30', op=.35)
    for x, y in ((486, 408), (528, 412), (508, 390)):
        s.p([(x - 21, y - 8), (x - 14, y - 18), (x + 24, y - 18), (x + 20, y - 8)], '#a8705c', '#0c0818', 2.4)
        s.p(rect(x - 21, y - 8, x + 20, y + 7), s.across('#8a5048', '#5c3438'), '#0c0818', 2.4)
    s.p('M440 402L474 412L448 420L436 414Z', s.slant('#a8a4b4', '#5c586c'), '#0c0818', 2.2)
    s.p('M438 408Q428 400 420 408L396 414', 'none', '#0c0818', 8)
    s.p('M438 408Q428 400 420 408', 'none', '#8a8698', 3.4)
    s.p([(420, 408), (396, 414)], 'none', '#7a4c38', 5)


def near_shield():
    """It stands on the floor before us, and one sees its rim."""
    s.p('M552 540Q590 458 688 448Q742 444 780 466V540Z', s.slant('#6a7488', '#1c1c2c'), '#080512', 4)
    s.p('M560 528Q598 462 690 453Q742 450 776 468', 'none', '#e8b088', 2.4, .7)
    s.p('M590 540Q616 482 694 474Q742 470 780 488V540Z', s.slant('#6a1c30', '#240c1c'), '#080512', 3)


def place():
    with s.g('zz_behindshieldext'):
        hollow()
        for x, y, w in ((156, 382, 140), (384, 386, 120), (616, 368, 130)): s.shadow(x, y, w, 15, .8, '#080512')
        with blade(): own.stump(s)
        with cupboard(): own.cupboard(s)
        s.ray((300, -60), (400, 430), 110, 330, '#ffc080', .5)
        past.dusk(s, 380, 280)
        near_shield()
    with s.g('spr_behindshieldext_fleurdelis1ext'):  # it leans against the stone
        s.shadow(286, 414, 34, 7, .9, '#080512')
        s.lay(items.lily, 294, 372, .84, 7, high=0, half=1)
    glows('hh_box', box, own.strongbox)
    with s.g('anm_behindshieldext_open_box'):
        with s.still(), box():
            own.strongbox(s)
            s.lay(items.rune, 0, 28, .74, high=0)
        for part in in_steps(.1, 1):
            with s.still(), box(): own.strongbox(s, part)
    with s.g('spr_behindshieldext_paint2ext'): s.lay(items.paint, 112, 272, .7, high=.3, colour=items.PAINTS[1])
    with s.g('spr_behindshieldext_earthstoneext'): s.lay(items.earth_stone, 190, 276, .7, high=.3)
    glows('hh_blade', blade, own.blade)
    with s.g('anm_behindshieldext_get_blade'):
        for up in in_steps(0, 60):
            with s.still(), blade(): own.blade(s, up, True)
    with s.g('spr_behindshieldext_ritualdaggerext'): s.lay(items.dagger, 380, 230, 1.5, high=.5)
    with s.g('spr_behindshieldext_paper'): s.lay(things.page, 656, 324, .6, 8, high=.3)
    with s.g('spr_behindshieldext_blackcarpext'): s.lay(items.black_carp, 610, 226, .84, high=.3)
    with s.g('spr_behindshieldext_experimentalconductorext'): s.lay(items.conductor, 574, 324, .74, high=.3)
    glows('hh_door', cupboard, own.cupboard_door)
    with s.g('anm_behindshieldext_open_door'):
        for up in in_steps(0, .9):
            with s.still(), cupboard(): own.cupboard_door(s, up, True)
    with s.g('spr_behindshieldext_paper_big'): thronehall.large_page(s)
    s.save()


place()

"""Photos that the agents have taken: small places, 480 by 340 from their upper left corner."""
import cast
import office
import things
from places import *

T = CHAPTER['one']


def box_of(s, x0, y0, x1, y1, r, fill): s.p(rounded(x0, y0, x1, y1, r), fill, INK, 2.4)


# ---- Photos: 480 by 340 from their upper left corner

def indoors(s, wall, floor, **more):
    near = Place(T, (96, 50, 384, 226), (240, 138), 420, (-.4, -.7, .6), 4, 480, 340, within=s)
    near.shell(wall, floor, 'beams', ceiling_gap=60, **more)
    return near


def attic(s):
    p = indoors(s, 'wood', 'boards', floor_wide=17)
    with p.wall(240): p.oval(240, 104, 27, None, p.slant('#c4e6f2', '#28567d'), tone(T['wood'], .04), 6)
    with p.wall(240): p.p('M240 78V130M214 104H266', 'none', tone(T['wood'], .3), 4)
    chest(p, 350, 262, 110, 44, 56, -14)
    crate(p, 112, 254, 62, 56, 50, 12)
    crate(p, 172, 240, 44, 40, 36, -8)
    barrel(p, 414, 318, 66, 84)
    armour(p, 272, 246, 120)
    some(s, (things.book, 110, 190, .5, -8), (things.globe, 176, 184, .5, 0), (things.bottle, 152, 262, .44, 10),
        (things.bottle, 64, 306, .6, -80, dict(col='#4a6a3c')), (things.rope, 240, 300, .6, 0), (things.tricorn, 350,
        190, .6, -4), (things.book, 170, 314, .6, 14, dict(col='#33503f')), (things.fiddle, 318, 308, .6, 20))


def some(s, *rows):
    for thing, x, y, size, turn, *look in rows: s.lay(thing, x, y, size, turn, **dict(*look))


def harbour(s):
    office.morning(s, 480, 340, .62, 30)
    with s.g(at=(250, 220), scale=.62): office.liner(s)
    s.p('M0 270H480V340H0Z', s.down(ICE['snow'][4], ICE['snow'][2]))
    for x, k in ((60, 1), (110, .7), (420, 1.1)): s.lay(things.box, x, 276, k, 0)


def lighthouse(s):
    office.morning(s, 480, 340, .62, 30)
    s.facets([(150, 340), (200, 250), (250, 226), (350, 230), (410, 270), (480, 340)], 30, ICE['rock'], .55, .4, .1)
    s.p([(272, 234), (284, 84), (324, 84), (336, 234)], s.across('#ffffff', '#e0d2c0', '#8a7a80'), INK, 2.4)
    for y in (112, 176): s.p([(282 - (y - 84) * .08, y), (326 + (y - 84) * .08, y), (330 + (y - 84) * .08, y + 28),
        (278 - (y - 84) * .08, y + 28)], s.across('#d9544a', '#7c1f30'))
    s.p([(290, 84), (290, 58), (318, 58), (318, 84)], '#fff0cc', INK, 2.4)
    s.p([(282, 58), (304, 36), (326, 58)], '#a3322f', INK, 2.4)
    s.p([(304, 70), (0, 20), (0, 120)], s.across(('#fff0cc', 0), ('#fff0cc', .7)))


def meadow(s, sky=('#7fbdd6', '#d5f0f4')):
    s.p('M0 0H480V340H0Z', s.down(*sky))
    for y, col in ((190, '#72a06a'), (226, '#5c8a4c'), (266, '#47733e')):
        s.p(smooth([(x, y + 12 * math.sin(x / 70 + y)) for x in range(-20, 521, 60)]) + ' V340 H-20 Z', col)


def tree(s, x, y, h, fruit=None):
    s.p([(x - h * .06, y), (x - h * .03, y - h * .5), (x + h * .04, y - h * .5), (x + h * .07, y)], s.across('#8a5a34',
        '#3a2418'), INK, 2)
    rnd = random.Random(x)
    for u, v, r in ((-.24, .5, .2), (.24, .52, .2), (-.13, .72, .22), (.15, .74, .21), (0, .56, .24), (0, .88, .17)):
        s.oval(x + h * u, y - h * v, h * r, None, s.slant('#94c06a', '#4f7a40'), '#1f3a1e', 1.6)
    for _ in range(9 if fruit else 0): s.oval(x + rnd.uniform(-.34, .34) * h, y - rnd.uniform(.42, .9) * h, h * .034,
        None, fruit, INK, 1)


def orchard(s):
    meadow(s)
    for x, y, h in ((70, 216, 130), (400, 214, 140), (240, 226, 160), (150, 282, 190), (350, 296, 210)):
        tree(s, x, y, h, '#7a4a92')
    some(s, (things.box, 60, 300, .9, 0), (things.lemon, 54, 284, .34, 0), (things.lemon, 74, 282, .34, 40),
        (things.glove, 240, 312, .5, 70), (things.rope, 430, 316, .6, 0), (things.pouch, 290, 318, .6, 0))
    ladder_of(s, 206, 300, 150)


def ladder_of(s, x, y, h):
    for i in range(6): s.board((x - 13, y - 16 - i * h / 6.4), (x + 13, y - 16 - i * h / 6.4), 5, T['wood'], .7)
    for a in (-1, 1): s.board((x + a * 14, y), (x + a * 10, y - h), 6, T['wood'], .7)


def bakery(s):
    p = indoors(s, 'plaster', 'flags', floor_size=30)
    fireplace(p, 240, w=110, h=100)
    for x in (132, 346):
        bookshelf(p, x, w=62, h=120, rows=3, full=0)
    table(p, 240, 316, 300, 74, 60)
    for i in range(9):  # loaves on each board
        s.lay(things.biscuit, 109 + i % 3 * 16, 141 + i // 3 * 34.5, .29, i * 20, high=0)
        s.lay(things.cork, 337 + i % 3 * 16, 144 + i // 3 * 34.5, .42, 90, high=0)
    for x, y, thing, size in ((150, 236, things.plate, .7), (140, 232, things.biscuit, .6), (160, 232, things.biscuit,
            .6), (151, 226, things.biscuit, .6), (212, 236, things.biscuit, .6)):
        with s.g(at=(x, y), scale=(1, .36)): s.lay(thing, 0, 0, size, high=0)
    some(s, (things.cup, 252, 214, .5, 0), (things.pouch, 292, 213, .6, 0, dict(col='#d8c8a2')), (things.pouch, 330, 206,
        .8, 0), (things.bottle, 366, 211, .5, 0))


def mine(s):
    s.p('M0 0H480V340H0Z', ICE['rock'][2])
    s.facets([(0, 0), (480, 0), (480, 340), (0, 340)], 48, ICE['rock'], .5, .45, .2, seed=5)
    s.p('M150 290V150Q240 70 330 150V290Z', s.round('#04070f', '#0c1730'), INK, 3)
    for a, b in (((150, 294), (150, 130)), ((330, 294), (330, 130)), ((132, 128), (348, 128))): s.board(a, b, 20,
        T['wood'], .6)
    s.p('M0 290H480V340H0Z', s.down(ICE['rock'][3], ICE['rock'][1]))
    for i in range(7): s.board((180 - i * 14, 292 + i * 8), (300 + i * 14, 292 + i * 8), 5 + i, T['wood'], .45)
    for a in (-1, 1): s.p([(240 + a * 40, 290), (240 + a * 110, 342)], 'none', '#a3b2bd', 5)
    some(s, (things.hammer, 90, 280, .8, 30), (things.pebble, 390, 300, 1, 0), (things.pebble, 420, 312, .8, 0))


def bridge(s):
    meadow(s, ('#ec9f78', '#ffe2b0'))
    s.p('M170 340Q200 250 230 214H270Q300 260 330 340Z', s.down('#b5d8dc', '#4f86a8'))
    s.p('M0 190Q240 110 480 190V250H350Q330 176 250 172Q170 176 150 250H0Z', s.down('#b0a294', '#6a6068'), INK, 2.6)
    for i in range(15): s.p([(i * 34, 200 - 30 * math.sin(i * 34 / 153)), (i * 34, 222 - 30 * math.sin(i * 34 / 153))],
        'none', '#4a4450', 2)
    s.p('M0 188Q240 108 480 188', 'none', '#e2d6c4', 7)
    tree(s, 50, 214, 150)
    tree(s, 436, 222, 170)


def barn(s):
    p = indoors(s, 'wood', 'boards', floor_wide=17, wall_lit=.5)
    for x, y in ((120, 262), (180, 246), (356, 260)): crate(p, x, y, 70, 54, 50, 6)
    barrel(p, 420, 310, 70, 92)
    for x, y, k in ((250, 250, 1), (300, 244, .9), (60, 318, 1.2), (120, 326, 1.1)): hay(s, x, y, k)
    ladder_of(s, 262, 214, 130)
    some(s, (things.rope, 356, 192, .6, 0), (things.spike, 190, 320, .8, 20), (things.pouch, 118, 192, .66, 0),
        (things.tricorn, 178, 188, .5, 0), (things.lemon, 330, 318, .5, 0), (things.hammer, 270, 310, .7, 70))


def hay(s, x, y, k):
    s.p(rounded(x - 40 * k, y - 46 * k, x + 40 * k, y, 7), s.slant('#f0cf7a', '#b98a3a', '#7a5520'), INK, 2)
    for i in range(12): s.p([(x + (-36 + i * 6.4) * k, y - (42 - i % 3 * 6) * k), (x + (-33 + i * 6) * k, y - (6 + i % 4
        * 7) * k)], 'none', '#6b4a1c', 1.4, .7)


def market(s):
    meadow(s, ('#8fc4e0', '#f4e6c8'))
    s.p('M0 236H480V340H0Z', s.down('#a89a8a', '#5f5660'))
    stalls = (96, '#c9483f', things.lemon), (246, '#3f6fb0', things.fish), (398, '#4f9a5a', things.biscuit)
    for x, col, goods in stalls:
        for a in (-1, 1): s.p([(x + a * 62, 110), (x + a * 62, 290)], 'none', tone(T['wood'], .4), 5)
        for i in range(7):
            left, right = ((x - 70 + k * 20, x - 62 + k * 17.6) for k in (i, i + 1))
            s.p([(left[0], 122), (left[1], 84), (right[1], 84), (right[0], 122)], '#fff6e6' if i % 2 else col, INK, 1.4)
        wood = s.down(tone(T['wood'], .7), tone(T['wood'], .4))
        s.p([(x - 68, 206), (x + 68, 206), (x + 72, 290), (x - 72, 290)], wood, INK, 2.4)
        for i in range(9): s.lay(goods, x - 50 + i % 5 * 25, 186 + i // 5 * 18, .36, i * 40)
    some(s, (things.pouch, 60, 314, .8, 0), (things.box, 172, 304, .8, 0), (things.box, 322, 306, .8, 0, dict(
        col='#6d3a24')), (things.bottle, 238, 314, .6, 0), (things.rope, 440, 318, .7, 0))


def james_asleep(s):
    beach(s)
    s.p([(120, 330), (210, 214), (330, 300), (310, 340)], s.slant('#fff6e6', '#c9483f'), INK, 3)
    with s.g(at=(214, 176), scale=.6, turn=-14): cast.james(s, 'calm', lid=-.6, mouth=(0, .1, .7))
    some(s, (things.book, 226, 300, .9, -10))


def robot(s):
    meadow(s)
    with s.g(at=(150, 170), scale=.66): cast.brown(s, 'glad')
    box_of(s, 290, 96, 400, 186, 14, s.slant('#cfd2cd', '#868a8b', '#575b5f'))
    for x in (322, 368): s.oval(x, 136, 13, None, '#8fe0ea', INK, 3)
    s.p('M318 164H372', 'none', INK, 5)
    s.p([(345, 96), (345, 66)], 'none', '#575b5f', 6)
    s.oval(345, 62, 9, None, '#da4f4a', INK, 2)
    box_of(s, 276, 192, 414, 316, 12, s.slant('#b98a44', '#7c5526'))
    for arm in ('M276 214q-40 30 -10 70', 'M414 214q40 30 24 70'): s.p(arm, 'none', '#868a8b', 12)
    s.lay(office.diamond, 345, 250, 1.3)


def beach(s, rain=0):
    sky = ('#5cb5da', '#d5f3f6') if not rain else ('#4a5a6c', '#8fa0ac') if rain < 2 else ('#3a4450', '#5f6c78')
    s.p('M0 0H480V340H0Z', s.down(*sky))
    s.p('M0 170H480V240H0Z', s.down('#2f8fae', '#8fe0ea') if not rain else s.down('#34506c', '#6c8aa3'))
    s.p('M0 236Q240 216 480 240V340H0Z', s.down('#ffe6b0', '#d9a860') if not rain else s.down('#a8997c', '#6f6456'))
    if not rain:
        s.glow(390, 70, 120, 120, '#fff6d6', .9)
        s.oval(390, 70, 30, None, '#fffbe6')
    s.p([(96, 300), (104, 120)], 'none', tone(T['wood'], .6), 6)
    for i in range(6): s.p([(104, 104), (24 + i * 27, 150 + 6 * (i % 2)), (51 + i * 27, 150 + 6 * ((i + 1) % 2))],
        '#fff6e6' if i % 2 else '#c9483f', INK, 1.6)
    rnd = random.Random(4)
    for _ in range(150 * rain):
        x, y = rnd.uniform(0, 500), rnd.uniform(-10, 330)
        s.p([(x, y), (x - 7, y + 24)], 'none', '#dceff6', 2, .6)


CASES = attic, harbour, lighthouse, orchard, bakery, mine, bridge, barn, market
HOLIDAYS = james_asleep, robot, beach, lambda s: beach(s, 1), lambda s: beach(s, 2)

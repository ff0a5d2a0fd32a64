"""What stands in the family's tomb, drawn once, for the room and for its close-ups: the founder's picture of sixteen
tiles and its device, the carved owl, the stone box. As large as in a close-up."""
import things
from level1 import items as earlier
from level2 import items
from places import *

def candlelight(s, x, y, reach=.7):
    """Over a close-up: around x, y it is warm, and the corners of the tomb stay dark."""
    s.glow(x, y, 330, 260, s.m['lamp'][3], .3)
    c = s.m['dark']
    Sheet.p(s, rect(0, 0, s.w, s.h), s.grad('radial', f'cx="{x / s.w:.2f}" cy="{y / s.h:.2f}" r="{reach}"', ((.3, c, 0),
        (1, c, .74))))


# ---- The founder's picture: 428 wide and high from its upper left corner, four tiles each way

TILE = 107
WHOLE = TILE * 4
MIXED = 15, 3, 10, 12, 4, 1, 8, 16, 13, 9, 11, 2, 6, 7, 14, 5  # as they lie at first, row by row
LOST = 8  # the tile with the tower
SKIN, HAIR, COAT = '#dba67c', '#ebe4d4', '#28503f'


def picture(s, number=0):
    """All of it, or what is seen of it on one tile. No two tiles look alike."""
    s.p(rect(0, 0, WHOLE, WHOLE), s.down('#4f8797', '#8fb6c0', '#f0dca2', '#f0dca2'))
    x, y = place_of(number) if number else (0, 0)
    reach = TILE if number else WHOLE
    for part, (x0, y0, x1, y1) in PARTS.items():
        if x0 < x + reach and x1 > x and y0 < y + reach and y1 > y: part(s)


def sun(s):
    s.glow(56, 52, 50, 50, '#fff2c0', .7)
    for i in range(12):
        with s.g(at=(56, 52), turn=i * 30): s.p([(-4, -33), (4, -33), (0, -48)], '#ffe08a')
    s.oval(56, 52, 26, None, '#ffe9a4', '#b9822e', 2.4)


def clouds(s):
    for x, y, k in ((350, 62, 1), (388, 38, .7), (152, 22, .6)):
        with s.g(at=(x, y), scale=k):
            s.p('M-44 14Q-46 -6 -22 -6Q-8 -26 12 -10Q40 -12 42 14Z', '#eef2e2', '#5d8794', 1.8)
    s.p('M262 30q9 -9 14 1q7 -9 15 -2M288 52q7 -7 11 1q6 -7 12 -2', 'none', '#2a4650', 3)


def sea(s):
    s.p(f'M-2 196H240V{WHOLE}H-2Z', s.down('#4f90a0', '#2b6376', '#1c4352'))
    for x, y in ((14, 232), (70, 250), (26, 276), (88, 290), (44, 306)):
        s.p(f'M{x} {y}q9 -7 18 0t18 0', 'none', '#a8d6d8', 2.6)
    s.p('M30 192H88L78 212H40Z', '#6a3a22', INK, 2)
    s.p('M58 192V132', 'none', INK, 3.4)
    s.p('M54 138Q30 160 30 184H54Z', '#f5ead0', INK, 2)
    s.p('M62 142Q90 158 86 184H62Z', '#b8483a', INK, 2)


def land(s):
    s.p('M226 330Q250 214 322 196Q380 178 430 190V430H226Z', s.down('#7f9a55', '#4d6e42', '#2f4a32'), '#24382a', 2.4)
    s.p('M430 230Q372 240 352 276T300 330', 'none', '#d8c08a', 9)
    for x, y, k in ((404, 296, 1), (380, 318, .8), (338, 240, .6)):
        s.p([(x, y - 46 * k), (x + 17 * k, y), (x - 17 * k, y)], '#274a34', '#14281e', 2)


def tower(s):
    """As on the tile that one carries here."""
    with s.g(at=(374, 168), scale=1.25):
        s.p('M-16 30V-18H-23V-36H-13V-28H-5V-36H5V-28H13V-36H23V-18H16V30Z', s.across('#b39c8c', '#7d665e', '#54443f'),
            INK, 2)
        s.p('M-6 -8H6V10H-6Z', '#f6cc52', INK, 1.4)


def coat(s):
    s.p('M62 430Q70 300 148 272L214 262L280 272Q358 300 366 430Z', s.across(mix(COAT, '#ffffff', .16), COAT, '#12281f'),
        INK, 3)
    for k in (-1, 1):
        with s.g(at=(214, 0), scale=(k, 1)):
            s.p('M34 258L84 276L98 318L62 326L4 440L2 380Z', s.across('#b8524a', '#7c2a2c'), INK, 2.4)
            for y in (352, 384): s.oval(78, y, 7, None, '#e3b452', INK, 1.8)
    items.arms(s, 214, 356, 1.1)
    s.p('M150 286Q176 336 200 342M278 286Q252 336 228 342', 'none', '#e3b452', 5)


def head(s):
    """Of an old man with a white beard."""
    s.p('M166 150Q164 222 214 236Q264 222 262 150Q250 116 214 116Q178 116 166 150Z', s.across(mix(SKIN, '#ffffff', .2),
        SKIN, '#a86c4c'), INK, 2.6)
    for k in (-1, 1):
        with s.g(at=(214, 0), scale=(k, 1)):
            s.p(smooth([(44, 136), (64, 160), (60, 204), (44, 196)], True), HAIR, INK, 2)
            s.oval(20, 164, 7, 5, '#fffaf0', INK, 1.6)
            s.oval(19, 164, 3.4, None, '#22414c')
            s.p('M8 150Q22 140 36 152', 'none', '#cfc6b4', 7)
    s.p('M210 160Q202 182 206 186Q214 192 224 185', 'none', '#8a5238', 3.4)
    beard = smooth([(168, 176), (190, 196), (214, 192), (238, 196), (260, 176), (268, 226), (246, 288), (214, 322),
        (182, 288), (160, 226)], True)
    s.p(beard, s.across('#fffaf0', HAIR, '#b5aa96'), INK, 2.6)
    s.p('M197 212Q214 221 231 212', 'none', '#8a3a34', 4)
    s.p('M186 230Q192 268 206 296M214 234V306M242 230Q236 268 222 296', 'none', '#a89c86', 2.6)


def hat(s):
    s.p('M112 128Q160 136 214 134Q268 136 316 128Q300 92 270 84Q258 52 214 50Q170 52 158 84Q128 92 112 128Z',
        s.across('#5c3324', '#3b2018', '#22120e'), INK, 3)
    s.p('M116 126Q160 120 178 92Q214 112 250 92Q268 120 312 126', 'none', '#d9a848', 5)


def table_top(s):
    s.p(rect(-4, 404, WHOLE + 4, WHOLE + 4), s.down('#b9804a', '#6b3e1d'), INK, 2.6)


def his_globe(s): s.lay(things.globe, 54, 364, .98, -8, high=.5)
def his_book(s): s.lay(things.open_book, 370, 382, .9, -8, high=.5)


# From the back to the front, and how far each reaches: left, top, right and bottom.
PARTS = {sun: (0, 0, 107, 107), clouds: (120, 0, 428, 107), sea: (0, 130, 240, 428), land: (224, 180, 428, 428),
    tower: (340, 118, 408, 210), coat: (60, 256, 368, 428), head: (146, 112, 282, 326), hat: (108, 46, 320, 138),
    table_top: (0, 400, 428, 428), his_globe: (0, 300, 118, 428), his_book: (300, 336, 428, 428)}


def place_of(number): return (number - 1) % 4 * TILE, (number - 1) // 4 * TILE


def tile(s, number, x, y):
    """One of the sixteen, its upper left corner at x, y."""
    a, b = place_of(number)
    with s.g(at=(x, y)):
        with s.inside(rect(1, 1, TILE - 1, TILE - 1)), s.g(at=(-a, -b)): picture(s, number)
        s.p(rect(2, 2, TILE - 2, TILE - 2), 'none', INK, 2.6)
        s.p(f'M4 {TILE-5}V4H{TILE-5}', 'none', '#fff6dc', 1.8, .7)


def mixed(s, places=range(1, 17)):
    """As nobody has touched it: one tile is lost."""
    if 1 in places: s.p(rect(-3, -3, WHOLE + 3, WHOLE + 3), s.slant('#0f100f', '#2c2b27'))
    for place in places:
        if MIXED[place - 1] == LOST: gap(s)
        else: tile(s, MIXED[place - 1], *place_of(place))


def gap(s):
    """Mortar, where a tile was."""
    x, y = place_of(MIXED.index(LOST) + 1)
    s.p(rect(x + 3, y + 3, x + TILE - 3, y + TILE - 3), s.slant('#171613', '#4a463c'), '#0a0a09', 2)
    s.p(f'M{x+18} {y+30}l20 -12M{x+52} {y+36}l26 -14M{x+20} {y+66}l24 -13M{x+56} {y+78}l26 -14', 'none', '#7d7766', 3.4)


def lost_tile(s): tile(s, LOST, *place_of(MIXED.index(LOST) + 1))


def ordered(s):
    s.p(rect(-3, -3, WHOLE + 3, WHOLE + 3), '#1a1916')
    for number in range(1, 17): tile(s, number, *place_of(number))


INNER = 6, 7, 10, 11  # the places of its middle
OUTER = tuple(place for place in range(1, 17) if place not in INNER)
HOLLOW = TILE, TILE, TILE * 3, TILE * 3  # behind the four tiles in the middle


def hollow(s):
    """Lined with red, and deep."""
    x0, y0, x1, y1 = HOLLOW
    s.p(rect(*HOLLOW), '#0d0706', INK, 3)
    s.p(rect(x0 + 22, y0 + 16, x1 - 22, y1 - 30), s.down('#3a1015', '#75252a'), '#160808', 2)
    s.p([(x0 + 2, y1 - 2), (x0 + 22, y1 - 30), (x1 - 22, y1 - 30), (x1 - 2, y1 - 2)], s.down('#8c3034', '#b34a42'),
        '#160808', 2)


def leaves(s, wide=1):
    """The founder's face is a door of two leaves. They swing out towards us."""
    x0, y0, x1, y1 = HOLLOW
    reach, drop = TILE * (1 - .5 * wide), 26 * wide
    for k, hinge in ((1, x0), (-1, x1)):
        edge = hinge - k * reach * wide if wide > .5 else hinge + k * reach
        s.p([(hinge, y0), (edge, y0 - drop), (edge, y1 + drop), (hinge, y1)], s.across('#8c6a3c', '#5f4426') if k > 0
            else s.across('#5f4426', '#3c2a18'), INK, 3)
        a, b = hinge + (edge - hinge) * .2, hinge + (edge - hinge) * .8
        s.p([(a, y0 + 18), (b, y0 + 18 - drop * .7), (b, y1 - 18 + drop * .7), (a, y1 - 18)], 'none', '#d9a848', 3)


# ---- The device beside it: it looks for the founder's face. 130 by 200 around 0 0

def device(s, photo=False):
    s.solid('M-56 -92H56L64 -84V84L56 92H-56L-64 84V-84Z', 'brass')
    s.mark('M-50 -80H50V80H-50Z', '#3c2814', 2.4, .8)
    for x in (-54, 54):
        for y in (-82, 82): s.disc(x, y, 4, 'silver', None, 1.2)
    s.solid('M-44 -28H44V74H-44Z', '#141c1d')
    if photo:
        s.lay(earlier.founder_photo, 0, 23, .88, high=0)
    else:
        s.mark('M-28 64Q-28 40 -9 38Q-16 28 -16 12Q-16 -10 0 -10Q16 -10 16 12Q16 28 9 38Q28 40 28 64', '#7fe0c0', 3.4,
            .95)
        s.mark('M-38 -10V-22H-26M38 -10V-22H26M-38 56V68H-26M38 56V68H26', '#7fe0c0', 2.4, .7)
    s.disc(0, -56, 20, 'silver')
    s.dot(0, -56, 14, '#3fe08a' if photo else '#b0302c')
    s.dot(-4, -61, 4.4, '#ffffff', .85)


# ---- The owl: carved in wood. 0 0 is the hole in its breast

PIECES = 1.55  # how large its breast is
WING = (157, 16), 204  # the middle of each, and the room that it has


def owl(s):
    """Its wings lie behind covers."""
    s.p(smooth([(-52, 118), (-86, 60), (-94, -40), (-78, -120), (0, -146), (78, -120), (94, -40), (86, 60), (52, 118),
        (0, 136)], True), s.across('#c98a4c', '#99602f', '#5f3618'), INK, 3)
    for k in (-1, 1):
        s.p(f'M{k*30} -196Q{k*74} -216 {k*88} -244Q{k*98} -196 {k*84} -160Z', s.down('#c98a4c', '#8a5228'), INK, 3)
    s.p('M-88 -160Q-84 -214 0 -212Q84 -214 88 -160Q88 -104 0 -92Q-88 -104 -88 -160Z', s.across('#d59a5a', '#a86a34',
        '#6b3e1d'), INK, 3)
    for k in (-1, 1):
        s.oval(k * 40, -156, 36, None, s.round('#f4dcaa', '#d8ac6c', '#a06a34'), INK, 2.4)
        for a in range(0, 360, 30):
            with s.g(at=(k * 40, -156), turn=a): s.p([(0, -22), (0, -33)], 'none', '#7a4a22', 2.4)
        s.oval(k * 40, -156, 18, None, '#f2b636', INK, 2.4)
        s.oval(k * 40, -156, 9, None, '#160f0c')
        s.oval(k * 40 - 4, -161, 3.4, None, '#ffffff')
        s.p(f'M{k*12} 118L{k*10} 150M{k*26} 120L{k*28} 152M{k*40} 116L{k*44} 148', 'none', INK, 11)
        s.p(f'M{k*12} 118L{k*10} 150M{k*26} 120L{k*28} 152M{k*40} 116L{k*44} 148', 'none', '#e0b45c', 7)
    s.p('M-13 -142Q0 -152 13 -142L0 -108Z', '#e0b45c', INK, 2.4)
    breast(s)


def breast(s):
    s.p('M-70 -74H70Q78 -30 70 10Q62 52 26 74Q0 86 -26 74Q-62 52 -70 10Q-78 -30 -70 -74Z',
        s.slant('#120a07', '#3f2412'), '#e0b45c', 4)


def owl_panel(s):
    """480 wide: the owl before a board, and what is behind its wings."""
    s.p(rect(-244, -262, 250, 204), s.m['dark'], op=.4)
    s.p(rect(-244, -268, 244, 196), s.slant(s.t('wood', .7), s.t('wood', .45), s.t('wood', .25)), s.t('wood', .02), 4)
    s.p(rect(-224, -248, 224, 176), s.down('#23382c', '#3f5c40'), s.t('wood', .02), 4)
    branch(s)
    owl(s)
    wing_hollows(s)


def branch(s):
    s.p('M-222 142Q-100 128 0 140T222 134V158Q100 166 0 162T-222 166Z', s.down('#b9804a', '#6b3e1d'), INK, 3)
    for x, y, k in ((-204, 138, -1), (-80, 138, -1), (204, 138, -1), (82, 138, -1)):
        s.p(f'M{x} {y}q-16 {k*16} 0 {k*34}q16 {-k*18} 0 {-k*34}Z', '#5f8a50', INK, 2)


def wing_hollows(s):
    for k in (-1, 1): s.p(wing_shape(k), s.slant('#0f0806', '#3a2010'), '#e0b45c', 3)


def wing_shape(k):
    return smooth([(k * x, y) for x, y in ((92, -96), (150, -112), (208, -84), (214, 10), (192, 92), (136, 118),
        (96, 70))], True)


def wing_covers(s, up=0):
    """Of wood, with a carved leaf. They slide up behind the moulding."""
    for k in (-1, 1):
        with s.inside(wing_shape(k)), s.g(at=(0, -up * 230)):
            s.p(wing_shape(k), s.across('#b9804a', '#8a5228', '#643a1c'), INK, 3)
            s.p(f'M{k*156} -84V96M{k*156} -30L{k*196} -62M{k*156} -30L{k*118} -62M{k*156} 20L{k*200} -12M{k*156} 20'
                f'L{k*112} -12M{k*156} 66L{k*188} 38M{k*156} 66L{k*122} 38', 'none', '#4a2812', 5)
            s.p(f'M{k*154} -84V96', 'none', '#e2ac6c', 2)
        s.p(wing_shape(k), 'none', INK, 5)
        s.p(wing_shape(k), 'none', '#e0b45c', 2.4)


def one_wing(s, k):
    (x, y), room = WING
    s.fit(items.owl_wing, k * x, y, room, k * 32, k=k)


def pieces(s, apart=0):
    for part, (x, y) in enumerate(((-1, -1), (1, -1), (0, 1)), 1):
        s.lay(items.panel, x * apart, y * apart, PIECES, part=part, high=0)


# ---- The stone box on the bench: 0 0 is the middle of its foot

LIFT = 112  # of its lid


def stone_box(s, lift=0, angel=False):
    """The lid rises, and what is in it lies on red cloth."""
    g = lambda a: s.across(s.t('stone', a + .18), s.t('stone', a), s.t('stone', a - .2))
    if lift:  # as wide as the lid, which lay there
        s.p([(-142, -98), (142, -98), (118, -128), (-118, -128)], g(.5), INK, 3)
        s.p([(-126, -96), (126, -96), (108, -122), (-108, -122)], s.down('#3a1015', '#8c3034'), INK, 2)
    s.p(rect(-130, -98, 130, 0), g(.6), INK, 3)
    panel(s, -114, -82, 228, 68, 'stone', .54, 7)
    for i, sign in enumerate((0, 10, 4, 6)):
        with s.g(at=(-88 + i * 50, -74)): s.p(SIGNS[sign], 'none', s.t('stone', .2), 4.4)
    s.p(rect(-138, -10, 138, 4), g(.68), INK, 2.6)
    if lift: s.p(rect(-142, -100, 142, -80), g(.7), INK, 3)
    with s.g(at=(0, -LIFT * lift)):
        s.p([(-142, -98), (142, -98), (118, -128), (-118, -128)], s.down(s.t('stone', .9), s.t('stone', .7)), INK, 3)
        s.p(rect(-142, -100, 142, -80), g(.7), INK, 3)
        if angel: s.lay(items.angel, 0, -166, 1, high=.3)
        else:
            s.oval(0, -113, 40, 9, s.t('stone', .16), INK, 2.4)
            s.p('M-40 -112Q0 -100 40 -112', 'none', s.t('stone', .95), 2)
    if lift:
        for x in (-122, 122):
            s.p([(x, -98), (x, -80 - LIFT * lift)], 'none', INK, 13)
            s.p([(x, -98), (x, -80 - LIFT * lift)], 'none', '#b98a44', 8)


def thimble(s):
    """Of silver."""
    s.solid('M-26 34Q-24 -18 -14 -32Q0 -42 14 -32Q24 -18 26 34Q0 42 -26 34Z', 'silver')
    for row in range(4):
        for i in range(-2 + row // 3, 3 - row // 3): s.dot(i * 8 + row % 2 * 3, 12 - row * 10, 2.2, '#4a505a')
    s.mark('M-26 24Q0 32 26 24', '#3e424b', 3, .8)

"""What stands in the hidden room of the McGrays, whenever one comes: a cabinet, the family tree, a bronze knight."""
from places import *

BRONZE, FAR, DEEP = '#a27c4c', '#66502f', '#4c3a26'


# ---- The cabinet: its front is 560 by 300, from the upper left corner

HOLLOW = 464, 104  # the middle of what lacks its amulet
DOOR = 148, 24, 220, 248  # the door's left, top, width and height


def cabinet_front(s, lit=.5):
    """Drawers around a door, and a plate with a hollow."""
    for i in range(3): small_drawer(s, 14, 20 + i * 88, 120, 80, lit)
    small_drawer(s, 382, 208, 164, 68, lit)
    x, y, w, h = DOOR
    s.p(rect(x, y, x + w, y + h), s.down(s.m['dark'], s.t('wood', .16)), s.t('wood', .02), 3)
    s.p(rect(x + 6, y + 142, x + w - 6, y + 152), s.t('wood', .5), s.t('wood', .03), 1.6)
    panel(s, 382, 20, 164, 176, 'wood', lit, 8)
    x, y = HOLLOW
    s.oval(x, y, 72, None, s.slant(s.t('gold', .9), s.t('gold', .55), s.t('gold', .3)), s.t('gold', .02), 3)
    s.oval(x, y, 63, None, s.t('wood', .3), s.t('gold', .1), 2)
    with s.g(at=(x, y + 2), scale=1.02): hollow(s)


def small_drawer(s, x, y, w, h, lit):
    panel(s, x, y, w, h, 'wood', lit + .06, 8, True)
    s.p(rect(x, y, x + w, y + h), 'none', s.t('wood', .03), 2)
    a, b = x + w / 2, y + h * .46
    s.p(f'M{a - 18} {b} Q{a} {b + 26} {a + 18} {b}', 'none', s.t('gold', .03), 8)
    s.p(f'M{a - 18} {b} Q{a} {b + 26} {a + 18} {b}', 'none', s.t('gold', .78), 5)
    for u in (-18, 18): s.oval(a + u, b, 5, None, s.t('gold', .9), s.t('gold', .03), 1.4)


def hollow(s):
    """For a wolf's head in two halves."""
    for k in (-1, 1):
        s.p(f'M{k * 1.5} -26L{k * 15} -31L{k * 34} -58L{k * 40} -18L{k * 52} 6L{k * 39} 9L{k * 42} 24L{k * 26} 24'
            f'L{k * 17} 42L{k * 1.5} 54Z', s.down(s.m['dark'], s.t('wood', .12)), s.t('gold', .75), 2)


def cabinet_door(s, lit=.56):
    """Shut, with a heart for a keyhole's plate."""
    x, y, w, h = DOOR
    panel(s, x + 3, y + 3, w - 6, h - 6, 'wood', lit, 9, True)
    s.p(rect(x + 3, y + 3, x + w - 3, y + h - 3), 'none', s.t('wood', .03), 3)
    panel(s, x + 30, y + 28, w - 60, h - 56, 'wood', lit + .04, 7)
    for v in (.2, .8):
        s.p(rect(x - 4, y + h * v - 14, x + 12, y + h * v + 14), s.across(s.t('gold', .9), s.t('gold', .4)),
            s.t('gold', .03), 1.8)
    a, b = x + w / 2, y + h / 2
    s.p(f'M{a} {b + 46} C{a - 62} {b + 4} {a - 44} {b - 44} {a} {b - 18} C{a + 44} {b - 44} {a + 62} {b + 4} {a} '
        f'{b + 46} Z',
        s.slant(s.t('gold', .95), s.t('gold', .62), s.t('gold', .34)), s.t('gold', .02), 2.6)
    s.oval(a, b, 8, None, s.m['dark'])
    s.p([(a - 3, b), (a + 3, b), (a + 6, b + 22), (a - 6, b + 22)], s.m['dark'])


def open_door(s, wide=1, lit=.5):
    """Turned on its hinges at the left: we see its inner side, and the key in it."""
    x, y, w, h = DOOR
    reach, drop = 120 * wide, 30 * wide
    q = [(x, y + 3), (x - reach, y - drop), (x - reach, y + h + drop), (x, y + h - 3)]
    s.p(q, s.across(s.t('wood', lit + .12), s.t('wood', lit - .1)), s.t('wood', .02), 3)
    mid = [(x - 14, y + 24), (x - reach + 16, y - drop + 34), (x - reach + 16, y + h + drop - 34), (x - 14, y + h - 24)]
    s.p(mid, s.across(s.t('wood', lit - .06), s.t('wood', lit - .2)), s.t('wood', .04), 2)
    s.p([(x - reach, y - drop), (x - reach, y + h + drop)], 'none', s.t('wood', .9), 3)


# ---- The family tree: painted, 400 by 440, from the upper left corner

FOUNDER, LARGER = (200, 246), 1.3
HATCH = 200, 352  # in the trunk
LEAVES = ((66, 196, 0), (334, 196, 1), (78, 88, 1), (322, 88, 0), (156, 134, 2), (244, 134, 1), (200, 48, 0))


def family_tree(s):
    s.p(rect(0, 0, 400, 440), s.grad('radial', 'cx="50%" cy="45%" r="75%"',
        (s.t('paper', .78), s.t('paper', .6), s.t('paper', .3))))
    with s.inside(rect(0, 0, 400, 440)): their_land(s)
    crown(s)
    trunk = ('M150 440 Q172 400 170 340 Q168 290 150 262 L250 262 Q232 290 230 340 Q228 400 250 440 Q222 424 200 436 '
        'Q178 424 150 440 Z')
    s.p(trunk, s.across(s.t('wood', .8), s.t('wood', .56), s.t('wood', .32)), s.t('wood', .04), 3)
    s.p('M182 300 Q190 360 176 424 M218 296 Q212 320 214 330 M222 380 Q220 404 230 424', 'none', s.t('wood', .25), 2.4)
    hatch(s)
    for x, y, who in LEAVES: ancestor(s, x, y, who)
    board(s)


def their_land(s):
    """Thin colour behind the tree: hills, the house that they built, and a sun that will not set on it."""
    sepia = lambda v: mix(tone(s.m['paper'], v), s.m['leaf'][2], .22)
    s.glow(318, 250, 130, 110, '#fff0c0', .6)
    for y, k, v in ((330, 26, .62), (356, 18, .5), (388, 12, .4)):
        s.p(smooth([(x, y - k * math.sin(x / (31 + k) + k)) for x in range(-10, 431, 22)]) + 'V450H-10Z', sepia(v),
            op=.8)
    house = 'M36 346V306H48V294L64 280L80 294V306H112V290L122 276L132 290V346Z'
    s.p(house, sepia(.34), tone(s.m['wood'], .2), 1.4, .85)
    for x, y in ((60, 304), (60, 324), (90, 322), (104, 322), (120, 302), (120, 324)): s.p(rect(x, y, x + 6, y + 9),
        '#f4d890', op=.9)
    for x, h in ((18, 26), (26, 34), (146, 28), (156, 20), (344, 30), (356, 40), (372, 26)):
        s.p([(x, 350 - h), (x + h * .24, 352), (x - h * .24, 352)], sepia(.26), op=.85)
    for x, y in ((300, 226), (316, 218), (286, 214)): s.p(f'M{x} {y}q4 -5 7 0q3 -5 7 0', 'none', tone(s.m['wood'], .3),
        1.4)


def crown(s):
    """Limbs and leaves."""
    rnd = random.Random(5)
    for x, y, r, l in ((90, 170, 78, .4), (312, 170, 78, .32), (200, 96, 96, .48), (92, 96, 66, .52), (310, 94, 66, .4),
            (200, 180, 80, .4)):
        pts = [(x + r * rnd.uniform(.86, 1.1) * math.cos(a * math.pi / 7), y + r * .82 * rnd.uniform(.86, 1.1)
            * math.sin(a * math.pi / 7)) for a in range(14)]
        s.p(smooth(pts, True), s.slant(s.t('leaf', l + .28), s.t('leaf', l), s.t('leaf', l - .16)), s.t('leaf', .1), 2)
    for d in ('M176 280 Q150 226 66 214', 'M224 280 Q250 226 334 214', 'M186 262 Q150 190 80 110',
            'M214 262 Q250 190 320 110', 'M200 260 Q196 160 200 70'):
        s.p(d, 'none', s.t('wood', .06), 15)
        s.p(d, 'none', s.t('wood', .56), 10.5)
    for _ in range(46):
        x, y = rnd.uniform(30, 370), rnd.uniform(26, 226)
        s.p(f'M{n(x)} {n(y)} q9 -9 18 0 q-9 9 -18 0 Z', s.t('leaf', rnd.uniform(.55, .9)))


def ancestor(s, x, y, who):
    """A head cut out of black paper, in a ring of gold."""
    s.oval(x, y, 29, 34, s.slant(s.t('gold', .95), s.t('gold', .55), s.t('gold', .3)), s.t('gold', .02), 2)
    s.oval(x, y, 23, 28, s.t('paper', (.95, .85, .9)[who]), s.t('gold', .1), 1.4)
    hair = ('M4 -20 Q18 -20 15 -4 Q14 4 8 4 Z', 'M6 -18 Q22 -26 18 -8 Q14 -4 8 0 Z',
        'M-8 -16 Q4 -27 13 -13 L11 0 Z')[who]
    with s.g(at=(x + 1, y + 2)):
        s.p('M-16 22 Q-14 12 -3 9 L-3 4 Q-10 5 -9 -1 L-13 -3 L-9 -9 Q-9 -19 2 -19 Q13 -18 12 -5 Q11 2 7 5 L7 9 '
            'Q16 12 17 21 Q2 30 -16 22 Z' + hair, s.t('wood', .08))


def board(s):
    """The founder's place: his head is larger, and his frame lacks its corners."""
    with s.g(at=FOUNDER, scale=LARGER): founder(s, 0, 0)


def founder_open(s, wide=1):
    """His portrait has swung aside like a lid: behind it is a niche, lined with red."""
    x, y, w, h = *FOUNDER, 30 * LARGER, 34 * LARGER
    s.oval(x, y, w, h, s.down(s.m['dark'], s.t('cloth', .5)), s.t('gold', .02), 2)
    s.oval(x, y, w - 2, h - 2, 'none', s.t('gold', .8), 2.4)
    lid = w * (1 - .74 * wide)
    s.oval(x - w + lid * (1 - 2 * wide), y, lid, h, s.across(s.t('gold', .95), s.t('gold', .6), s.t('gold', .35)),
        s.t('gold', .02), 2)


def founder(s, x, y):
    s.p(rect(x - 52, y - 44, x + 52, y + 44), s.slant(s.t('wood', .66), s.t('wood', .44), s.t('wood', .3)),
        s.t('wood', .02), 2.6)
    for a in (-1, 1):
        for b in (-1, 1):
            s.p([(x + a * 8, y + b * 40), (x + a * 48, y + b * 40), (x + a * 48, y + b * 8)], 'none',
                s.t('wood', .12), 3)
            s.oval(x + a * 40, y + b * 33, 4, None, s.m['dark'], s.t('wood', .8), 1)
    s.oval(x, y, 27, 31, s.t('gold', .8), s.t('gold', .02), 2)
    s.oval(x, y, 23, 27, s.round(s.t('cloth', .98), s.t('cloth', .74)), s.t('gold', .1), 1.4)
    with s.g(at=(x + 1, y + 1)):
        s.p('M-17 21 Q-12 14 -3 13 L-8 17 Q-15 12 -11 6 L-12 3 L-10 0 L-14 -2 L-10 -9 Q-10 -19 2 -19 Q12 -18 12 -8 '
            'Q17 -2 11 6 L9 10 Q16 13 18 20 Q2 31 -17 21 Z', s.t('wood', .04))


def hatch(s, wide=0):
    """In the trunk; behind it is a socket for a plug."""
    x, y = HATCH
    if wide:
        s.p(rect(x - 27, y - 30, x + 27, y + 30), s.down(s.m['dark'], s.t('iron', .3)), s.t('wood', .02), 2)
        s.p(rect(x - 20, y - 23, x + 20, y + 23), s.slant(s.t('gold', .9), s.t('gold', .55), s.t('gold', .35)),
            s.t('gold', .02), 1.6)
        s.oval(x, y, 15, None, s.t('iron', .2), s.t('gold', .05), 1.6)
        for a in (-6, 6): s.oval(x + a, y, 2.8, None, s.m['dark'], s.t('iron', .9), .9)
    if wide < 1:
        with s.inside(rect(x - 29, y - 32, x + 29, y + 32)):
            x += 56 * wide
            s.p(rect(x - 27, y - 30, x + 27, y + 30), s.across(s.t('wood', .72), s.t('wood', .5)), s.t('wood', .06), 2)
            s.p(f'M{x - 14} {y - 28} Q{x - 6} {y} {x - 16} {y + 28} M{x + 10} {y - 28} Q{x + 4} {y} {x + 14} {y + 28}',
                'none', s.t('wood', .25), 1.8)


def plugged_in(s):
    """The plug as it sits in the socket: we see its back, and the cable that hangs from it down to the right."""
    x, y = HATCH
    s.oval(x + 2, y + 3, 17, 19, s.m['dark'], op=.6)
    s.p(f'M{x - 12} {y - 15}L{x - 4} {y - 11}L{x - 4} {y + 19}L{x - 12} {y + 13}Z', '#9a5418', INK, 1.6)
    s.p(f'M{x - 12} {y - 15}H{x + 12}L{x + 20} {y - 11}H{x - 4}Z', '#ffc074', INK, 1.6)
    s.p(rounded(x - 4, y - 11, x + 20, y + 19, 4), s.slant('#f0a24c', '#e08a34', '#b5651e'), INK, 2)
    cable = f'M{x + 8} {y + 4} Q{x + 46} {y} {x + 54} {y + 40} T{x + 96} 470'
    for c, w in ((INK, 9.4), ('#56707c', 6.6), ('#93a9b2', 1.6)): s.p(cable, 'none', c, w)
    s.oval(x + 8, y + 4, 7, None, '#2c3036', INK, 1.4)


# ---- The knight: 320 high, his horse's feet around 0 0

def knight(s, bare=True):
    legs(s)
    horse_body(s)
    rider(s)
    if bare:
        bare_breast(s)
        bare_neck(s)


def legs(s):
    s.solid('M110 -130Q154 -136 154 -86Q156 -44 136 -16Q128 -40 130 -66Q128 -96 106 -106Z', DEEP)
    s.solid('M-62 -92L-124 -84Q-134 -78 -128 -66L-112 -40L-118 -26L-100 -22L-94 -42L-104 -64L-60 -66Z', FAR)
    s.solid('M50 -90L52 -58L64 -42L54 -12L48 0H70L72 -14L82 -42L76 -62L92 -90Z', FAR)
    s.solid('M-92 -96L-80 -46L-82 -14L-90 0H-66L-63 -14L-60 -46L-40 -84Z', BRONZE)
    s.solid('M70 -112Q60 -78 84 -60L102 -44L96 -14L90 0H114L114 -14L121 -48L113 -62Q130 -84 123 -118Z', BRONZE)


def horse_body(s):
    s.solid('M-120 -240L-114 -260L-102 -240Q-74 -226 -52 -180Q-40 -158 -14 -154Q40 -146 70 -156Q112 -160 124 -120Q126 '
        '-92 106 -78Q84 -64 40 -64Q-20 -58 -64 -68Q-98 -78 -106 -112Q-108 -140 -106 -168Q-114 -182 -128 -178Q-136 -166 '
        '-156 -164Q-174 -168 -170 -184Q-150 -214 -140 -232Q-132 -244 -120 -240Z', BRONZE)
    s.solid('M-110 -250Q-70 -238 -44 -178Q-40 -162 -22 -154Q-40 -148 -56 -156L-62 -178L-74 -174L-76 -196L-88 -194L-90 '
        '-216L-102 -214Q-100 -230 -116 -238Z', DEEP)
    s.patch('M-142 -216Q-134 -224 -126 -216Q-134 -210 -142 -216Z', INK)
    s.dot(-136, -217, 1.6, '#fff0b8')
    for x, w in ((-90, 24), (90, 24), (48, 22)): s.patch(f'M{x + 3} -9H{x + w - 1}L{x + w} -1H{x + 1}Z', DEEP)
    s.mark('M-168 -176l8 2M-164 -168Q-154 -176 -146 -176', INK, 2.4, .8)
    s.mark('M-100 -150Q-88 -120 -70 -104M92 -144Q80 -112 92 -84M-20 -70Q20 -62 50 -72', INK, 2.4, .4)
    s.wire('M-152 -172L-128 -194L-106 -238M-128 -194L-160 -200', 4.4, '#7a4a2c')
    s.disc(-128, -194, 4.4, 'gold')
    s.solid('M-36 -158Q10 -146 62 -158L72 -82Q10 -66 -46 -86Z', '#7c3a30')
    s.mark('M-42 -92Q10 -74 68 -90', '#e0ac4a', 5, .95)
    for i in range(5):  # stitched with gold
        x, y = -24 + i * 20, -118 + 3 * abs(i - 2) - 5
        s.mark(f'M{x} {y - 11}l8 11l-8 11l-8 -11Z', '#e0ac4a', 2.2, .7)
    s.mark('M-92 -232Q-74 -214 -66 -190M-86 -214Q-70 -196 -60 -174', INK, 2, .5)  # his mane
    s.patch('M-146 -200Q-130 -214 -118 -234Q-108 -212 -122 -196Q-136 -186 -150 -186Z', '#e2bd84', .34)
    s.patch('M84 -148Q112 -148 118 -120Q112 -106 98 -110Q102 -134 84 -148Z', '#e2bd84', .34)
    s.patch('M-98 -160Q-86 -128 -64 -108Q-88 -110 -98 -130Z', '#e2bd84', .3)


def rider(s):
    """Half turned to us."""
    s.solid('M12 -232Q64 -212 78 -146Q58 -130 30 -142L4 -176Z', '#7c3a30')
    s.solid('M-4 -172Q-42 -168 -54 -134Q-54 -122 -40 -120L20 -134Q34 -150 24 -166Z', BRONZE)
    s.solid('M-54 -138Q-60 -110 -50 -78H-26Q-18 -108 -24 -134Q-40 -146 -54 -138Z', BRONZE)
    s.solid('M-52 -84H-24L-22 -60Q-44 -54 -72 -60Q-72 -70 -52 -74Z', FAR)
    s.mark('M-54 -124Q-40 -116 -24 -122', INK, 2.4, .6)
    s.wire('M-46 -98V-128', 5, '#7a4a2c')
    s.wire('M-62 -56Q-64 -84 -46 -98Q-28 -84 -30 -56Z', 4, 'brass')
    s.solid('M-20 -258H16L22 -222H-26Z', FAR)
    s.wire('M-36 -216L-54 -192L-60 -176', 15, FAR)
    s.solid('M-40 -228Q-4 -246 34 -228Q42 -190 28 -150Q0 -140 -28 -150Q-46 -190 -40 -228Z', BRONZE)
    s.mark('M-30 -162Q0 -152 29 -162', DEEP, 8, 1)
    s.mark('M-2 -182V-168', INK, 2.4, .5)
    s.wire('M36 -216L42 -184L-40 -170', 16, BRONZE)
    for x, y, r in ((36, -222, 17), (-39, -219, 14)): s.disc(x, y, r, BRONZE)
    for x, y in ((-46, -170), (-62, -172)): s.disc(x, y, 10, FAR)
    s.wire('M-66 -170Q-108 -150 -152 -174', 3.4, '#7a4a2c')
    s.solid('M-28 -244V-272Q-26 -298 -2 -298Q22 -296 20 -266V-242Q-4 -232 -28 -244Z', BRONZE)
    s.mark('M-29 -267H4', INK, 5.4, 1)
    s.mark('M-23 -256v7M-14 -255v8M-5 -254v8', INK, 2.6, .8)
    s.mark('M8 -294Q14 -270 12 -238', DEEP, 2.6, .7)
    s.patch('M-22 -276Q-20 -292 -4 -294Q-14 -286 -16 -274Z', '#f0d4a0', .6)
    s.patch('M-34 -220Q-14 -232 8 -230Q-18 -220 -26 -196Q-34 -204 -34 -220Z', '#f0d4a0', .4)
    s.solid('M-6 -296Q8 -322 40 -306Q56 -284 42 -254Q32 -278 10 -286Z', '#7c3a30')
    s.mark('M2 -294Q24 -306 38 -274M8 -300Q30 -308 44 -284', '#3c1414', 2, .7)


def bare_breast(s):
    """The harness, and an empty setting on it."""
    s.wire('M-40 -126Q-70 -104 -104 -116', 10, '#4a2a1c')
    s.disc(-78, -109, 19, 'gold')
    s.disc(-78, -109, 14, '#140c0c', None, 1.2)


def bare_neck(s):
    """A groove for a chain, and a hollow in the shape of a shield."""
    chain = 'M-31 -{}C-28 -{} 18 -{} 23 -{}'
    s.mark(chain.format(230, 203, 203, 230), '#dcb47c', 4, .8)
    s.mark(chain.format(233, 206, 206, 233), INK, 5, 1)
    for x, y, size, colour in ((-3, -200, 1.16, '#dcb47c'), (-4, -202, 1.12, INK), (-3.4, -201, .84, DEEP)):
        with s.g(at=(x, y), scale=size): s.patch('M-16 -18Q0 -14 16 -18Q19 8 0 22Q-19 8 -16 -18Z', colour)

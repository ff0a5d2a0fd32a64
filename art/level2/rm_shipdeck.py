"""The deck of the longship, held in a cave of ice: light falls from above, and a fire still burns."""
import items
import things
from longship import *

s = Place(SHIP, (300, 60, 900, 430), (620, 232), 900, sun=(-.6, -.62, .5), seed=5)
CORNER, TURN = (892, 432), 30  # where the cabin meets the far side of the deck, and how far we look along her
TALL, RAIL = 236, 78  # the cabin, and the far side

# Three sides of the ship, all from that corner: along her, across her, and her deck.
with s.spot(*CORNER, TURN):
    o, a, b, c = s.frame
ALONG, CABIN, DECK = (o, a, b, c), (o, c, b, tuple(-v for v in a)), (o, a, c, tuple(-v for v in b))


def seen(frame, x, y, out=0):
    with s.on(frame): return s.point(x, y, out)


# ---- The cave

def ice():
    s.facets([(0, 0), (1366, 0), (1366, 768), (0, 768)], 84, B, .38, .28, .1, seed=4)
    s.p(rect(0, 0, 1366, 768), s.across((N[2], .1), (N[1], .35), (N[0], .7)))
    hole()
    # Pillars of ice behind the ship.
    s.facets([(640, 470), (664, 320), (690, 190), (664, 60), (640, -10), (860, -10), (830, 90), (800, 200), (830, 330),
        (850, 470)], 52, B, .42, .3, .1, seed=8)
    s.p(rect(440, 250, 900, 470), s.down((N[1], 0), (N[1], .55)))
    rnd = random.Random(9)
    for x in range(470, 1366, 52):
        w, l = rnd.uniform(12, 24), rnd.uniform(34, 110)
        s.p([(x - w, -5), (x + w, -5), (x + 2, l)], s.across(tone(B, .82), tone(B, .5), tone(B, .28)))
        s.p([(x - w * .4, 0), (x, l * .8)], 'none', S[5], 1.6, .5)


def hole():
    """Where the ice has broken one sees the sky; from there comes all the light."""
    edge = [(60, -10), (96, 50), (150, 72), (196, 124), (262, 130), (310, 110), (372, 96), (420, 40), (440, -10)]
    s.glow(250, 80, 460, 380, SH[2], .55)
    s.p(edge, s.down(N[2], N[3], N[4]))
    with s.inside(edge):
        for _ in range(40):
            s.oval(s.rnd.uniform(60, 440), s.rnd.uniform(0, 130), s.rnd.choice((.8, 1.2, 1.7)), None, '#eaf7ff',
                op=s.rnd.uniform(.4, .95))
        s.glow(262, 46, 130, 90, '#d8f2fc', .9)
        s.oval(262, 46, 30, None, s.slant('#ffffff', '#d5ecf5', '#a8cddd'))
        s.oval(254, 40, 7, 6, '#9cc3d6', op=.35)
        s.oval(272, 54, 9, 7, '#9cc3d6', op=.35)
    s.p(line(edge, False), 'none', S[5], 5, .85)
    s.p(line([(x + 3, y + 7) for x, y in edge], False), 'none', S[3], 6, .5)


# ---- The ship

def planks():
    with s.on(DECK):
        s.p(rect(-1000, 0, 0, 240), s.t('wood', .2))
        s.p(rect(-600, 200, 0, 700), s.t('wood', .2))
        wide, y = 25, 0
        while y < 640:
            far, x = -min(1100, (690 - .87 * y) / .5), 0
            while x > far:
                l = s.rnd.uniform(150, 300)
                t = .44 + s.rnd.uniform(-.06, .06)
                left = max(far, x - l)
                s.p(rect(left, y + .6, x - 1, y + wide - .6), s.across(s.t('wood', t + .05), s.t('wood', t - .03)))
                s.p([(left, y + 2), (x - 1, y + 2)], 'none', s.t('wood', t + .28), 1.1, .5)
                for _ in range(2):
                    u, v = s.rnd.uniform(left, x - 30), y + wide * s.rnd.uniform(.3, .8)
                    s.p([(u, v), (min(x, u + 46), v + 1)], 'none', s.t('wood', t - .2), 1, .6)
                x -= l
            y += wide


GAP = -612, -528  # in the far side: the way to the cave


def side():
    """The far side with her shields."""
    with s.on(ALONG):
        for i in range(12):
            x = -40 - i * 66
            if i != 3 and not GAP[0] - 40 < x < GAP[1] + 40: shield(s, x, -RAIL - 6, 31, i)
    for x0, x1 in ((GAP[1], 0), (-900, GAP[0])):
        with s.on(ALONG):
            for i in range(3):
                t = .5 - i * .07
                s.p(rect(x0, -RAIL + i * 26, x1, -RAIL + i * 26 + 27), s.down(s.t('wood', t + .06), s.t('wood',
                    t - .1)), s.t('wood', .04), 1.4)
                s.p([(x0, -RAIL + i * 26 + 3), (x1, -RAIL + i * 26 + 3)], 'none', s.t('wood', t + .28), 1.3, .5)
            for x in range(int(x0) + 60, int(x1), 92):
                s.box(x - 6, -RAIL, x + 6, 0, 0, 9, 'wood', .5, 1.4)
            s.box(x0 - 4, -RAIL - 9, x1 + 2, -RAIL + 3, -7, 12, 'wood', .62, 1.8)
        top = [seen(ALONG, x0 + (x1 - x0) * i / 9, -RAIL - 9, 3) for i in range(10)]
        s.snow_on(top, 7, seed=int(-x0))


def drift():
    """Snow has blown in."""
    back = [(-780 + i * 28, 1) for i in range(6)]
    front = [(x, 34 - 8 * (i % 2) if 0 < i < 5 else 3) for i, (x, _) in enumerate(back[::-1])]
    with s.on(DECK):
        s.p(smooth([(x + 3, y + 4) for x, y in back + front], True), N[0], op=.35)
        s.p(smooth(back + front, True), s.down(S[4], S[5], S[3]), op=.95)


def way_out():
    """A gangplank leads down into the cave, where somebody has a fire."""
    l, r = seen(ALONG, GAP[0], 0), seen(ALONG, GAP[1], 0)
    top = seen(ALONG, GAP[0], -RAIL)[1]
    m = (l[0] + r[0]) / 2
    s.p(smooth([(l[0], l[1]), (l[0] + 2, top - 20), (l[0] + 22, top - 62), (m + 6, top - 76), (r[0] - 12, top - 54),
        (r[0], top - 16), r]) + 'Z', s.down('#1a1a30', '#5a2c30', F[2], F[3]), N[0], 2)
    s.glow(m + 4, l[1] - 70, 60, 62, F[4], .95)
    s.p([(m - 18, l[1] - 66), (m + 20, l[1] - 69), r, l], s.down(tone(W, .78), tone(W, .5)), W[0], 2)
    for i in range(1, 6):
        t = i / 6
        s.p([(m - 18 + (l[0] - m + 18) * t, l[1] - 66 + 66 * t), (m + 20 + (r[0] - m - 20) * t, l[1] - 69
            + (r[1] - l[1] + 69) * t)], 'none', W[1], 3.4, .8)
    with s.on(ALONG):
        for x in GAP:
            s.box(x - 8, -RAIL - 60, x + 8, 2, -6, 12, 'wood', .6, 2)
            s.box(x - 11, -RAIL - 70, x + 11, -RAIL - 58, -9, 15, 'wood', .7, 2)


def cabin():
    with s.on(CABIN):
        s.p(rect(0, -TALL, 520, 0), s.across(s.t('wood', .4), s.t('wood', .48)))
        for i in range(15):
            x = i * 34
            t = .42 + s.rnd.uniform(-.04, .04)
            s.p(rect(x + .6, -TALL, x + 33.4, 0), s.across(s.t('wood', t + .1), s.t('wood', t), s.t('wood', t - .12)),
                s.t('wood', .04), 1.3)
            for _ in range(3):
                u, v = x + s.rnd.uniform(8, 28), -s.rnd.uniform(40, TALL - 10)
                s.p(f'M{n(u)} {n(v)} q3 14 0 30', 'none', s.t('wood', t - .2), 1.1, .7)
        s.p(rect(0, -TALL, 520, -TALL + 50), s.down((s.m['dark'], .6), (s.m['dark'], 0)))
        s.box(-6, -24, 520, 0, 0, 6, 'wood', .5, 1.6)
        s.box(-8, -TALL - 10, 12, 0, -4, 12, 'wood', .56, 2)
        eaves()
    top = [seen(CABIN, -26 + 44 * i, -TALL - 24, 10) for i in range(13)]
    s.snow_on(top, 16, seed=4)


def eaves():
    """A carved beam with a band of knots."""
    s.box(-26, -TALL - 24, 520, -TALL + 10, -30, 26, 'wood', .56, 2)
    with s.on(out=26):
        for i in range(12):
            x = 4 + i * 40
            s.p(f'M{x} {-TALL - 7} q10 -18 20 0 t20 0', 'none', s.t('wood', .12), 6)
            s.p(f'M{x} {-TALL - 7} q10 -18 20 0 t20 0', 'none', s.t('gold', .62), 3)
            s.p(f'M{x} {-TALL - 7} q10 18 20 0 t20 0', 'none', s.t('gold', .5), 3)


DOOR = 122, 222, 168  # left, right, and how tall


def doorway():
    """Broken open: splinters hang in the frame, and a lamp burns inside."""
    l, r, h = DOOR
    with s.on(CABIN):
        s.p(rect(l, -h, r, 0), s.down('#2a1420', F[0], F[1]), W[0], 2)
        for i in range(1, 6): s.p([(l + i * 17, -h), (l + i * 17, -36)], 'none', '#2a1420', 2, .8)
        s.p([(l, 0), (l, -22), (l + 18, -38), (r, -38), (r, 0)], s.down(tone(W, .6), tone(W, .34)), W[0], 1.6)
        shield(s, l + 66, -112, 20, 1)
        s.p([(l + 44, -52), (r, -52), (r, -42), (l + 40, -42)], s.down(tone(W, .9), tone(W, .6)), W[0], 2)
        for x in (l + 50, r - 12): s.p([(x, -42), (x, -14)], 'none', W[0], 7)
        s.lay(things.scroll, l + 74, -58, .3, 4, high=0)
    lamp = seen(CABIN, l + 34, -h + 44)
    s.glow(*lamp, 84, 96, F[3], .95)
    s.p([(lamp[0], lamp[1] - 52), (lamp[0], lamp[1] - 16)], 'none', W[0], 3)
    s.lay(things.lantern, *lamp, .42, high=0)
    with s.on(CABIN):
        for pts in ([(l, -h), (l + 30, -h), (l + 24, -h + 34), (l + 14, -h + 20), (l + 6, -h + 58), (l, -h + 50)],
                [(r, -h), (r - 22, -h), (r - 18, -h + 26), (r - 9, -h + 16), (r, -h + 66)],
                [(l, 0), (l + 26, 0), (l + 22, -30), (l + 13, -16), (l + 7, -44), (l, -30)],
                [(r, 0), (r - 26, 0), (r - 17, -22), (r - 10, -12), (r, -46)]):
            s.p(pts, s.slant(s.t('wood', .8), s.t('wood', .5)), s.t('wood', .03), 2)
        frame_of_door()


def frame_of_door():
    l, r, h = DOOR
    s.box(l - 12, -h - 2, l + 1, 0, 0, 8, 'wood', .62, 1.8)
    s.box(r - 1, -h - 2, r + 12, 0, 0, 8, 'wood', .62, 1.8)
    s.box(l - 17, -h - 18, r + 17, -h, 0, 11, 'wood', .66, 1.8)


def shut_door():
    """Of thick boards, with iron bands, a lock, and a shield for a target."""
    l, r, h = DOOR
    with s.on(CABIN):
        leaf_of(s, (l + r) / 2, 0, r - l, h, 'wood', 'planks', 0, .66, 0)
        shield(s, (l + r) / 2, -h * .52, 31, 0)
        s.box(r - 24, -56, r - 6, -30, 0, 4, 'gold', .6, 1.6)
        s.oval(r - 15, -46, 3, None, '#120a0c')
        s.p([(r - 15, -46), (r - 15, -37)], 'none', '#120a0c', 3)
        boot_print(s, l + 28, -36, .9, -78)


LOCKER = 18, 74, 128, 22  # a small door beside it: left, right, top, foot


def locker():
    l, r, t, f = LOCKER
    with s.on(CABIN):
        s.box(l - 5, -t - 5, r + 5, -f + 5, 0, 5, 'wood', .62, 1.8)
        with s.on(out=5):
            leaf_of(s, (l + r) / 2, -f, r - l, t - f, 'wood', 'planks', 0, .74, 0)
            s.box(r - 17, -72, r - 3, -56, 0, 4, 'gold', .62, 1.4)


def torch_there(thing=items.torch, **look):
    l, r, t, f = LOCKER
    x, y = seen(CABIN, l + 24, -(t + f) / 2, 9)
    s.lay(thing, x, y, .62, 8, high=0, **look)


def bolt_there():
    """It holds the torch until the lock has its coin."""
    l, r, t, f = LOCKER
    with s.on(CABIN, out=12):
        s.p(rect(l + 8, -(t + f) / 2 - 2, r - 15, -(t + f) / 2 + 5), s.t('iron', .7), s.t('iron', .02), 1.8)


# ---- The mast

MAST = 588, 520


def mast():
    x, y = MAST
    s.shadow(x + 40, y - 2, 110, 18, .5)
    s.p([(x - 19, y), (x - 13, -10), (x + 13, -10), (x + 19, y)], s.across(tone(W, .85), tone(W, .62), tone(W, .4),
        tone(W, .2)), W[0], 2.4)
    for i in range(14):
        v = 220 + i * 22
        s.p(f'M{x - 9 + i % 4 * 6} {v} q2 9 0 18', 'none', W[1], 1.4, .6)
    for v in (300, 312, 324, 456, 468):
        s.p(f'M{x - 17} {v} q17 8 34 0', 'none', W[0], 11)
        s.p(f'M{x - 17} {v} q17 8 34 0', 'none', tone(W, .82), 8)
        s.p(f'M{x - 12} {v + 1} q12 6 20 1', 'none', W[5], 2, .8)
    s.p([(x - 34, y + 10), (x - 27, y - 24), (x + 27, y - 24), (x + 34, y + 10)], s.across(tone(W, .74), tone(W, .3)),
        W[0], 2.4)
    s.p([(x - 28, y - 21), (x + 26, y - 21)], 'none', W[5], 2, .7)


def sail():
    """Furled on its yard; one end has come loose."""
    s.p([(470, 96), (880, -26)], 'none', W[0], 17)
    s.p([(470, 96), (880, -26)], 'none', W[3], 12)
    for i in range(9):
        x, y = 500 + i * 36, 92 - i * 10.7
        w = 40
        s.p(smooth([(x - 4, y - 8), (x + w * .5, y - 22), (x + w, y - 19), (x + w + 3, y + 14), (x + w * .5, y + 32),
            (x, y + 26)], True), s.down(*((RED, mix(RED, N[0], .5)) if i % 2 else (CREAM, mix(CREAM, N[1], .5)))),
            W[0], 1.8)
    for i in (1, 3, 5, 7):
        x, y = 502 + i * 36, 92 - i * 10.7
        s.p(f'M{x} {n(y - 20)} q-9 26 3 48', 'none', W[0], 7)
        s.p(f'M{x} {n(y - 20)} q-9 26 3 48', 'none', W[5], 4)


def crows_nest():
    x, y = MAST[0], 192
    beast(x + 20, y - 50)
    s.p(f'M{x - 52} {y - 70} L{x - 40} {y} Q{x} {y + 16} {x + 40} {y} L{x + 52} {y - 70} Q{x} {y - 52} {x - 52} '
        f'{y - 70} Z', s.across(tone(W, .86), tone(W, .6), tone(W, .26)), W[0], 2.6)
    for i in (-.66, -.33, 0, .33, .66):
        s.p(f'M{n(x + i * 52)} {n(y - 60 + 4 * abs(i))} L{n(x + i * 40)} {n(y + 10 - 8 * abs(i))}', 'none', W[0], 2)
    for v, w in ((y - 66, 53), (y - 12, 43)):
        s.p(f'M{x - w} {v} q{w} 22 {2 * w} 0', 'none', W[0], 12)
        s.p(f'M{x - w} {v} q{w} 22 {2 * w} 0', 'none', I[3], 8)
        s.p(f'M{x - w + 5} {v} q{w * .6} 16 {w} 10', 'none', I[5], 1.8, .8)


def beast(x, y):
    """Carved on the rim."""
    with s.g(at=(x, y), scale=.5): dragon_head(s)
    s.oval(*EYE, 5, None, '#120a0c')


EYE = MAST[0] + 35, 90
SATCHEL = MAST[0] - 34, 158


def satchel(opened):
    """Hangs from the crow's nest; it opens with a star."""
    x, y = SATCHEL
    s.p(f'M{x - 13} {y - 13} L{x - 6} {y - 34} L{x + 13} {y - 13}', 'none', W[0], 5)
    s.p(f'M{x - 13} {y - 13} L{x - 6} {y - 34} L{x + 13} {y - 13}', 'none', CREAM, 2.6)
    s.p(f'M{x - 17} {y - 14} Q{x} {y - 19} {x + 17} {y - 14} L{x + 19} {y + 15} Q{x} {y + 21} {x - 19} {y + 15} Z',
        s.slant('#cc8c58', '#8a4b2a', '#40201a'), W[0], 2.2)
    if opened:
        s.p(f'M{x - 15} {y - 13} Q{x} {y - 18} {x + 15} {y - 13} L{x + 14} {y - 3} Q{x} {y + 2} {x - 14} {y - 3} Z',
            '#12090c')
        s.lay(items.star, x, y + 8, .24, high=0)
    else: s.oval(x, y + 3, 6, None, GOLD[3], W[0], 1.6)


FEET = [seen(ALONG, -470 + i * 38, -RAIL - 6, 4) for i in range(4)]  # where the shrouds are fixed


def loose_shrouds():
    """Their chain plate is gone: they sag, and the lowest swing free."""
    top = MAST[0] - 14, 204
    lines = []
    for i, (x, y) in enumerate(FEET):
        sag = 62 - i * 9
        u, v = (x + top[0]) / 2, (y + top[1]) / 2
        lines.append([top, (u + 34 - i * 8, v - 30 + sag * .5), (u - 22 - i * 2, v + 30 + sag * .6),
            (x + 4, y + 6 + i * 3)])
    for one in lines: rope(s, one, 3.6, .7)
    for i, t in enumerate((.34, .52, .68)):
        a, b = [tuple(p + (q - p) * t for p, q in zip(one[0], one[3])) for one in (lines[0], lines[3])]
        rope(s, [(a[0] + 14, a[1] + 32), ((a[0] + b[0]) / 2 + 8, (a[1] + b[1]) / 2 + 46), (b[0] + 2, b[1] + 22)], 3, .6)
    for x, y in FEET:
        s.oval(x + 4, y + 10, 5, None, 'none', W[0], 5)
        s.oval(x + 4, y + 10, 5, None, 'none', I[4], 2.6)


def ladder_of_rope():
    """Tight, with steps, up to the crow's nest."""
    top = MAST[0] - 10, 198
    lines = [((top[0] - 12 + i * 7, top[1]), (x, y)) for i, (x, y) in enumerate(FEET)]
    at = lambda i, t: (lines[i][0][0] + (lines[i][1][0] - lines[i][0][0]) * t, lines[i][0][1] + (lines[i][1][1]
        - lines[i][0][1]) * t)
    for i in range(1, 9):
        t = .06 + i / 9.4
        s.board(at(0, t), at(3, t), 8, W, .74)
    for a, b in lines: rope(s, [a, b], 5, .7)
    for x, y in FEET:
        s.oval(x, y, 7, None, I[4], W[0], 2)
        s.p([(x, y + 4), (x, y + 24)], 'none', W[0], 8)
        s.p([(x, y + 4), (x, y + 24)], 'none', I[4], 5)


def torn_cloth():
    """Over the rail."""
    x, y = seen(ALONG, -492, -RAIL - 6, 8)
    s.lay(items.cloth, x, y + 14, .58, -8, high=0)


RING = MAST[0] + 34, 424  # on the mast, for a torch


def torch_ring():
    x, y = RING
    s.p([(x - 24, y + 16), (x - 6, y + 16)], 'none', W[0], 9)
    s.p([(x - 24, y + 16), (x - 6, y + 16)], 'none', I[4], 5)
    s.oval(x - 2, y + 16, 9, 4, 'none', W[0], 8)
    s.oval(x - 2, y + 16, 9, 4, 'none', I[4], 4.4)


# ---- The fire

POST = 792, 456


def fire_basket():
    """A carved post with an iron basket; it burns for whoever comes."""
    x, y = POST
    s.glow(x, 272, 240, 210, F[3], .55)
    s.shadow(x + 8, y, 46, 9, .6)
    s.p([(x - 15, y), (x - 11, 314), (x + 11, 314), (x + 15, y)], s.across(tone(W, .86), tone(W, .55), tone(W, .22)),
        W[0], 2.4)
    s.p([(x - 22, y + 4), (x - 18, y - 16), (x + 18, y - 16), (x + 22, y + 4)], s.across(tone(W, .8), tone(W, .3)),
        W[0], 2.2)
    for v in (332, 346): s.p(f'M{x - 12} {v} h24', 'none', GOLD[3], 4)
    burning(1)
    s.p(f'M{x - 38} 276 L{x - 22} 314 Q{x} 322 {x + 22} 314 L{x + 38} 276 Q{x} 292 {x - 38} 276 Z', '#1a1016', op=.72)
    for i in (-1, -.5, 0, .5, 1):
        s.p(f'M{n(x + i * 38)} {n(282 - 5 * abs(i))} L{n(x + i * 21)} {n(317 - 3 * abs(i))}', 'none', W[0], 7)
        s.p(f'M{n(x + i * 38)} {n(282 - 5 * abs(i))} L{n(x + i * 21)} {n(317 - 3 * abs(i))}', 'none', I[3], 4)
    for v, w in ((277, 39), (298, 30), (315, 23)):
        s.p(f'M{x - w} {v} q{w} 14 {2 * w} 0', 'none', W[0], 8)
        s.p(f'M{x - w} {v} q{w} 14 {2 * w} 0', 'none', I[4], 4.6)


def burning(phase):
    """The basket's rim stays before it."""
    x, _ = POST
    fire(s, x, 286, 80, phase, 0, .84)
    s.p(f'M{x - 39} 277 q39 14 78 0', 'none', W[0], 8)
    s.p(f'M{x - 39} 277 q39 14 78 0', 'none', I[4], 4.6)


def emblem_there():
    x, y = POST
    s.p(f'M{x - 8} 352 L{x} 344 L{x + 8} 352', 'none', W[5], 2.4)
    s.lay(items.cannon, x, 382, .54, 0, high=0)


# ---- The hold and the chest

HATCH, CHEST = (478, 626), (446, 524)
LONG, WIDE = 150, 76  # of the hatch, along and across


def on_hatch(up=0):
    """The deck where the hatch is; 0 0 is the middle of its near edge."""
    with s.spot(*HATCH, TURN): o, a, b, c = s.frame
    return s.on((o, a, c, tuple(-v for v in b)), up)


def hatch():
    """Open: things lie below."""
    with on_hatch():
        s.p(rect(-LONG / 2 - 12, -WIDE - 12, LONG / 2 + 12, 12), s.t('wood', .3), s.t('wood', .03), 2)
        s.p(rect(-LONG / 2, -WIDE, LONG / 2, 0), s.down('#0a0810', '#22151a'), W[0], 2)
    heap = ((things.cloth, 0, -38, .9, 0, dict(w=200, h=100, col='#6d2d2b', dots=False)),
        (things.anchor, -50, -48, .42, 40, {}),
        (things.book, -18, -52, .42, 14, dict(col='#34506c')), (things.rope, 18, -54, .4, 0, {}),
        (things.lemon, 52, -56, .3, 0, {}),
        (things.coins, -56, -16, .34, 0, {}), (things.star, 56, -26, .34, 0, {}), (things.scroll, 28, -32, .4, -20, {}),
        (things.starfish, -2, -28, .32, 0, {}), (things.axe, -30, -22, .42, 10, {}),
        (things.padlock, 14, -12, .34, 20, {}), (things.horn, 46, -10, .34, 0, {}))
    with on_hatch():
        with s.inside(rect(-LONG / 2, -WIDE, LONG / 2, 0)):
            for thing, x, y, size, turn, look in heap: s.lay(thing, x, y, size, turn, high=0, **look)
            s.p(rect(-LONG / 2, -WIDE, LONG / 2, 0), s.down(('#0a0810', .72), ('#0a0810', .12)))
    with s.spot(*HATCH, TURN):
        for x0, x1, o0, o1 in ((-LONG / 2 - 12, LONG / 2 + 12, -WIDE - 12, -WIDE),
            (-LONG / 2 - 12, -LONG / 2, -WIDE, 0),
                (LONG / 2, LONG / 2 + 12, -WIDE, 0), (-LONG / 2 - 12, LONG / 2 + 12, 0, 12)):
            s.box(x0, -11, x1, 0, o0, o1, 'wood', .6, 1.8)


def lattice():
    """Wood, frozen in."""
    with on_hatch(12):
        s.p(rect(-LONG / 2 - 4, -WIDE - 4, LONG / 2 + 4, 4), ICE['night'][1], op=.55)
        for i in range(4):
            y = -WIDE + (i + .5) * WIDE / 4
            s.p(rect(-LONG / 2 - 4, y - 5.5, LONG / 2 + 4, y + 4.5), s.down(s.t('wood', .86), s.t('wood', .5)), W[0],
                1.6)
        for i in range(7):
            x = -LONG / 2 + (i + .5) * LONG / 7
            s.p(rect(x - 6, -WIDE - 4, x + 5, 4), s.across(s.t('wood', .95), s.t('wood', .6)), W[0], 1.6)
        frost = ('#ffffff', .95), ('#c9ecf8', .8), ('#6fb4d4', .75)
        for pts in ([(-LONG / 2 - 12, -WIDE * .3), (-LONG / 2 - 4, -WIDE - 10), (-30, -WIDE - 8), (-42, -WIDE * .66),
                (-52, -WIDE * .5), (-46, -16), (-62, 8), (-LONG / 2 - 10, 8)],
                [(LONG / 2 + 12, -WIDE * .7), (LONG / 2 + 8, 10), (6, 12), (14, -8), (34, -20), (46, -WIDE * .6)],
                [(0, -WIDE - 9), (40, -WIDE - 10), (30, -WIDE + 12), (12, -WIDE + 20)]):
            s.p(pts, s.slant(*frost), '#f6fdff', 2)
            s.p([pts[0], pts[len(pts) // 2]], 'none', '#ffffff', 1.6, .8)
            s.p([pts[1], pts[-1]], 'none', '#ffffff', 1.6, .8)


def shards():
    """Of ice and lattice, beside the hatch; the pickaxe lies there, too."""
    x, y = CHEST
    s.lay(items.pickaxe, x + 84, y + 18, .66, 24, high=.7)
    with on_hatch(2):
        for x, y, turn, l in ((-62, 26, -12, 46), (LONG / 2 + 26, -30, 66, 40), (10, 28, 16, 34)):
            with s.g(at=(x, y), turn=turn): s.p(rect(-l / 2, -5, l / 2, 5), s.down(s.t('wood', .86), s.t('wood', .5)),
                W[0], 1.8)
        for x, y, r in ((-30, 26, 10), (-84, 10, 9), (44, 24, 12), (72, 18, 8), (LONG / 2 + 28, 2, 9), (-8, 34, 7)):
            s.p([(x - r, y + r * .5), (x - r * .4, y - r), (x + r, y - r * .5), (x + r * .7, y + r * .7)],
                s.slant('#ffffff', '#a9dff2', '#5fa6cc'), '#f0fbff', 1.2)


def open_chest():
    x, y = CHEST
    w, h, d = 116, 44, 58
    with s.spot(x, y, TURN):
        s.grounded(w, d, h)
        s.box(-w / 2, -h, w / 2, 0, -d, 0, 'wood', .56, 2, bands)
        with s.on((s.frame[0], s.frame[1], s.frame[3], tuple(-v for v in s.frame[2])), h + 1):
            s.p(rect(-w / 2 + 6, -d + 5, w / 2 - 6, -6), s.down('#08060c', '#4a1c22'), W[0], 2.4)
        emblem_plate(h, True)
        # Its lid hangs behind it.
        s.box(-w / 2 - 2, -h - 12, w / 2 + 2, -h + 2, -d - 9, -d - 1, 'wood', .7, 1.8)


def bands(s, w, h, name):
    if name in ('top', 'under'): return
    for i in (1, 2): s.p([(0, h * i / 3), (w, h * i / 3)], 'none', s.t('wood', .08), 1.4)
    for a in (.12, .88) if name in ('front', 'back') else ():
        s.p(rect(w * a - 5, 0, w * a + 5, h), s.across(s.t('iron', .8), s.t('iron', .4)), s.t('iron', .02), 1.4)


def emblem_plate(h, filled):
    """A hollow that a small cannon fits."""
    with s.on(out=1.5):
        s.oval(0, -h * .5, 18, 17, s.slant(GOLD[4], GOLD[3], GOLD[1]), W[0], 2)
        if filled: s.lay(items.cannon, 1, -h * .5, .25, high=0)
        else: s.p('M-13 -29 l22 5 l2 7 l-3 8 l-10 0 l-2 -8 l-10 -3 Z', '#1a0e0a')


def lid():
    x, y = CHEST
    w, h, d = 116, 44, 58
    with s.spot(x, y, TURN):
        arc = [(-d / 2 + (d / 2 + 3) * math.cos(math.pi * i / 12), -h - (d * .46) * math.sin(math.pi * i / 12))
            for i in range(13)]
        s.box(-w / 2 - 3, -h - 3, w / 2 + 3, -h + 4, -d - 2, 3, 'iron', .6, 1.4)
        s.prism(arc, -w / 2 - 2, w / 2 + 2, 'wood', .66, 2.2)
        emblem_plate(h, False)
        for a in (-.38, .38): s.prism([(u, v - 1) for u, v in arc], w * a - 5, w * a + 5, 'iron', .66, 1.4, ends=False)


def wiper_there():
    x, y = CHEST
    s.lay(items.wiper, x + 4, y - 58, .62, -10, high=0)


# ---- The cannon

GUN = 742, 590
BARREL = [(-88, 11), (-80, 21), (-70, 17), (-60, 23), (-50, 20), (14, 16), (22, 19), (30, 15), (86, 12), (96, 17),
    (106, 16)]  # along it: how thick


def at_gun(): return s.spot(*GUN, TURN)


def carriage():
    with at_gun():
        s.grounded(190, 60, 40)
        for x in (-44, 46): wheel(x, 24, -26)
        s.box(-78, -42, 70, -22, -20, 16, 'wood', .6, 2)
        s.p([(-78, -42), (-78, -56), (-44, -56), (-38, -48), (-6, -48), (0, -42)], s.t('wood', .66), s.t('wood', .03),
            2)
        for x in (-44, 46): wheel(x, 24, 18)


def wheel(x, r, out):
    with s.on(out=out):
        s.oval(x, -r, r, None, s.slant(s.t('wood', .8), s.t('wood', .44)), s.t('wood', .02), 2.2)
        s.oval(x, -r, r - 2.5, None, 'none', s.t('iron', .6), 4)
        for i in range(4):
            u, v = polar(r - 7, i * 45)
            s.p([(x - u, -r - v), (x + u, -r + v)], 'none', s.t('wood', .1), 3.4)
        s.oval(x, -r, 6.4, None, s.t('iron', .8), s.t('iron', .02), 1.6)


def barrel_of_gun(clean=True):
    """Bronze; what has been fired often is black in front."""
    with at_gun(), s.g(at=(0, -62), turn=-4):
        up, low = [(x, -r) for x, r in BARREL], [(x, r) for x, r in BARREL[::-1]]
        c = METAL['copper']
        s.p(up + low, s.down((0, c[0], 1), (.3, c[1], 1), (.7, c[2], 1), (1, c[3], 1)), W[0], 2.6)
        s.oval(-94, 0, 8, None, s.slant(c[0], c[1], c[3]), W[0], 2.2)
        for x, r in ((-65, 21), (-14, 19), (26, 17), (98, 17)):
            s.p([(x, -r), (x, r)], 'none', W[0], 8)
            s.p([(x, -r + 1), (x, r - 1)], 'none', s.down(GOLD[4], GOLD[2], GOLD[1]), 4.6)
        s.p([(-56, -12), (90, -6)], 'none', '#ffe9cc', 3, .8 if clean else .25)
        s.oval(0, 5, 7, None, c[2], W[0], 2)
        if not clean:
            s.p(smooth([(22, -17), (56, -14), (106, -18), (108, 16), (70, 14), (40, 4), (30, 12)], True), '#0d0a0e',
                op=.82)
            s.p(smooth([(-54, -20), (-34, -16), (-20, -2), (-44, 6), (-52, -4)], True), '#0d0a0e', op=.6)
            for x, y, r in ((14, -6, 5), (4, 8, 4), (-26, 10, 5), (-58, 8, 4)): s.oval(x, y, r, None, '#0d0a0e', op=.55)


def muzzle(out=0):
    with at_gun(): return s.point(112 + out, -70, 0)


def soot(k=1):
    x, y = muzzle()
    smoke(s, [(x + 10 * k, y - 8 * k, 15 * k), (x + 26 * k, y - 20 * k, 19 * k), (x + 44 * k, y - 38 * k, 13 * k)], .85,
        ('#1a1620', '#4a4652'))


def wiping(out):
    """The pole goes into the barrel, so many pixels are still outside."""
    a, b = muzzle(-6), muzzle(out)
    s.p([a, b], 'none', W[0], 9)
    s.p([a, b], 'none', '#a8753f', 6)
    x, y = b
    s.oval(x, y, 5, None, W[5], W[0], 2)


def wiper_left():
    with at_gun(): x, y = s.point(-118, -34)
    s.lay(items.wiper, x - 2, y - 6, .7, -64, high=0)


def cannonball(x=652, y=598, r=13):
    s.oval(x + 2, y + r * .9, r * 1.2, r * .3, N[0], op=.5)
    s.oval(x, y, r, None, s.slant(I[4], I[2], I[0]), W[0], 2)
    s.oval(x - r * .35, y - r * .4, r * .26, None, I[5], op=.9)


def breech():
    with at_gun(): return s.point(-62, -88)


def fuse(spark=0):
    x, y = breech()
    s.p(f'M{n(x)} {n(y + 6)} q-4 -18 -16 -16 q-14 4 -12 18', 'none', W[0], 6.4)
    s.p(f'M{n(x)} {n(y + 6)} q-4 -18 -16 -16 q-14 4 -12 18', 'none', CREAM, 3.6)
    if spark: sparks(x - 28, y + 10, 20 * spark, 10)


def sparks(x, y, r, many, seed=1):
    rnd = random.Random(seed)
    s.glow(x, y, r * 1.8, r * 1.8, F[3], .95)
    for i in range(many):
        a, l = rnd.uniform(0, 360), r * rnd.uniform(.5, 1.3)
        (u, v), (p, q) = polar(l, a), polar(l * .4, a)
        s.p([(x + p, y + q), (x + u, y + v)], 'none', rnd.choice((F[5], F[4], F[3])), max(1.6, r * .09))
    s.oval(x, y, r * .24, None, F[5])


def shot():
    """Flash and smoke, and the ball is on its way."""
    x, y = muzzle()
    s.glow(x + 30, y - 8, 150, 120, F[3], .95)
    for a, l in ((-60, 50), (-34, 84), (-8, 104), (16, 80), (42, 54)):
        u, v = polar(l, a)
        p, q = polar(17, a + 90)
        s.p([(x + p, y + q), (x + u, y + v), (x - p, y - q)], F[4])
    s.oval(x + 14, y - 2, 26, 20, F[5])
    ball = x + 104, y - 26
    s.p([(x + 40, y - 9), ball], 'none', F[5], 8, .6)
    cannonball(*ball, 12)
    smoke(s, [(x - 8, y - 26, 24), (x + 22, y - 46, 30), (x - 22, y - 58, 24), (x + 2, y + 18, 20)], .85)


def hit(phase):
    """The door holds, but it smoulders."""
    l, r, h = DOOR
    x, y = seen(CABIN, (l + r) / 2, -h * .52, 6)
    s.p([(x - 24, y - 14), (x - 6, y - 24), (x + 4, y - 10), (x + 24, y - 18), (x + 15, y + 4), (x + 25, y + 20),
        (x + 2, y + 14), (x - 12, y + 25), (x - 14, y + 6), (x - 28, y + 2)], '#120a0c', F[2], 3)
    sparks(x + (2, -4, 3)[phase], y + (0, 5, -3)[phase], (30, 38, 33)[phase], 16, phase + 2)
    smoke(s, [(x - 12 + phase * 6, y - 50 - phase * 9, 16 + phase * 2), (x + 12 - phase * 5, y - 76 - phase * 7, 20)],
        .6)


# ---- Small things

def drum(x, y):
    s.shadow(x, y + 24, 40, 8, .5)
    s.p([(x - 29, y - 14), (x - 23, y + 20), (x + 23, y + 20), (x + 29, y - 14)], s.across('#c8554a', RED, '#5a1c22'),
        W[0], 2.4)
    s.oval(x, y + 20, 23, 7, '#5a1c22', W[0], 2.4)
    s.p(f'M{x - 27} {y - 8} L{x - 15} {y + 22} L{x - 3} {y - 4} L{x + 8} {y + 24} L{x + 18} {y - 6} L{x + 24} {y + 14}',
        'none', CREAM, 2.8)
    s.oval(x, y - 14, 29, 10, CREAM, W[0], 2.4)
    s.p(f'M{x - 18} {y - 18} L{x + 26} {y - 34} M{x - 4} {y - 14} L{x + 36} {y - 20}', 'none', W[0], 6)
    s.p(f'M{x - 18} {y - 18} L{x + 26} {y - 34} M{x - 4} {y - 14} L{x + 36} {y - 20}', 'none', W[5], 3.4)


def amber(x, y):
    s.shadow(x, y + 24, 34, 8, .5)
    s.glow(x, y, 46, 42, F[3], .5)
    s.p(smooth([(x - 26, y + 6), (x - 18, y - 18), (x + 4, y - 28), (x + 24, y - 12), (x + 26, y + 10), (x + 6, y + 23),
        (x - 16, y + 20)], True), s.slant('#ffe39a', '#f0932a', '#8c3a14'), W[0], 2.4)
    s.p(smooth([(x - 14, y - 8), (x - 4, y - 19), (x + 8, y - 19)]), 'none', '#fff6d6', 4.4, .9)
    s.oval(x + 5, y + 3, 7, 5, '#4a1c10', op=.85)
    s.p(f'M{x} {y - 2} l-5 -5 M{x + 9} {y - 2} l5 -5 M{x - 1} {y + 7} l-6 4 M{x + 11} {y + 6} l6 4', 'none',
        '#4a1c10', 2)


PERCH = seen(ALONG, -246, -RAIL - 9, 2)


def bird(parrot):
    """On the rail, in the place of a shield."""
    x, y = PERCH
    body, wing, beak = (('#d8443c', '#2f7fb0', '#2a2024') if parrot else ('#f6f9fa', '#8fa3b0', '#f0a02c'))
    with s.g(at=(x, y)):
        s.p('M-6 0 v-9 M7 0 v-9', 'none', W[0], 4.6)
        s.p('M-6 0 v-9 M7 0 v-9', 'none', F[3], 2.6)
        tail = 'M16 -22 L44 26 L30 24 L6 -10 Z' if parrot else 'M14 -24 L48 -14 L42 -8 L12 -8 Z'
        s.p(tail, '#2f7fb0' if parrot else '#5d6c78', W[0], 2.2)
        s.p('M-16 -46 Q-24 -18 -6 -8 Q14 -4 24 -18 Q18 -42 0 -52 Z', body, W[0], 2.4)
        s.oval(-10, -54, 14, 13.4, body, W[0], 2.4)
        s.p('M-14 -42 Q-6 -34 4 -42 L0 -52 L-18 -50 Z', body)
        s.p('M0 -40 Q20 -36 26 -12 Q8 -8 -2 -22 Z', wing, W[0], 2)
        if parrot: s.p('M8 -33 Q18 -26 21 -14', 'none', '#ffd24a', 4)
        s.p('M-22 -59 Q-37 -58 -33 -43 Q-26 -44 -21 -50 Z' if parrot else 'M-22 -58 L-41 -51 L-21 -48 Z', beak, W[0], 2)
        s.oval(-14, -57, 4.4 if parrot else 2.6, None, '#ffffff' if parrot else '#10131a')
        if parrot: s.oval(-14, -57, 2.2, None, '#10131a')


def near():
    """What frames the picture: barrels, rope, a shield that has fallen."""
    with s.quiet(.1, .8):
        with s.g('spr_shipdeck_barrels'):
            barrel(s, 1236, 642, 98, 124)
            barrel(s, 1322, 716, 120, 150)
        with s.g('spr_shipdeck_crate'): crate(s, 120, 742, 150, 96, 110, 24)
    s.lay(things.rope, 262, 716, 1.15, -8, high=.6)


def moonlight():
    for x, w, to, wide, op in ((120, 60, 250, 150, .2), (200, 90, 420, 220, .26), (300, 40, 640, 90, .2),
        (356, 24, 770, 60, .14)):
        s.p([(x, -10), (x + w, -10), (to + wide, 640), (to, 640)], s.down((SH[3], op), (SH[3], op * .6), (SH[3], 0)))
    for _ in range(50):
        t = s.rnd.random()
        s.oval(200 + 330 * t + s.rnd.gauss(0, 90), 90 + 480 * t, s.rnd.uniform(.8, 2), None, SH[4],
            op=s.rnd.uniform(.3, .8))


def warmth():
    """Of the fire, on all around it."""
    s.glow(POST[0], 300, 330, 280, F[2], .3)
    with s.on(DECK): s.glow(-110, 40, 210, 130, F[3], .34)


def small(name, thing, x, y, size, turn=0, **look):
    with s.g('spr_shipdeck_zz_' + name): s.lay(thing, x, y, size, turn, high=0, **look)


def backdrop():
    with s.g('rm_shipdeck'):
        ice()
        side()
        with s.g('grm_shipdeck_frozencaveinpast_lvl2'): way_out()
        planks()
        with s.g('spr_shipdeck_deckhouse'): cabin()
        drift()
        with s.g('gmg_shipdeck_shootingdoor'), s.g('grm_shipdeck_captainscabin'): doorway()
        with s.g('gzz_shipdeck_door_lvl2'), s.g('spr_shipdeck_locker'): locker()
        sail()
        with s.g('gzz_shipdeck_pillar'): fire_basket()
        with s.g('spr_shipdeck_mast'): mast()
        with s.g('spr_shipdeck_ring'): torch_ring()
        with s.g('gzz_shipdeck_crowsnest'), s.g('spr_shipdeck_nest'):
            crows_nest()
            satchel(False)
        with s.g('gzz_shipdeck_storage'):
            with s.g('spr_shipdeck_chest'): open_chest()
            hatch()
        carriage()
        barrel_of_gun()
        near()
        warmth()
        moonlight()
        s.finish()


def place():
    backdrop()
    with s.g('vid_shipdeck_fire'):
        for i in range(3):
            with s.still(): burning(i + 1)
    with s.g('gzz_shipdeck_shrouds'): loose_shrouds()
    with s.g('spr_shipdeck_zz_crowsnest_eye'):
        s.oval(*EYE, 5, None, SH[3], W[0], 1.6)
        s.oval(EYE[0] - 1.4, EYE[1] - 1.4, 1.6, None, '#ffffff')
    with s.g('spr_shipdeck_zz_crowsnest_star'): satchel(True)
    for name, thing, x in (('scale', items.scale, -7), ('bracelet', items.bracelet, 7)):
        with s.g('spr_shipdeck_zz_crowsnest_' + name): s.lay(thing, SATCHEL[0] + x, SATCHEL[1] - 9, .15, high=0)
    with s.g('spr_shipdeck_zz_shrouds_ropestairs'): ladder_of_rope()
    with s.g('spr_shipdeck_zz_shrouds_torch_part'): torn_cloth()
    with s.g('spr_shipdeck_zz_pillar_cannon_amulet'): emblem_there()
    with s.g('spr_shipdeck_mg_shootingdoor_door'): shut_door()
    with s.g('vid_shipdeck_sparks_cycle'):
        for i in range(3):
            with s.still(): hit(i)
    with s.g('spr_shipdeck_door_torch'): torch_there()
    with s.g('spr_shipdeck_zz_door_lvl2_bolt'): bolt_there()
    with s.g('spr_shipdeck_zz_storage_brush'): wiper_there()
    with s.g('spr_shipdeck_zz_storage_cap2'): lid()
    with s.g('spr_shipdeck_zz_storage_debris'): shards()
    with s.g('spr_shipdeck_zz_storage_cap'): lattice()
    the_cannon()
    with s.g('spr_shipdeck_torch'): s.lay(items.torch, *RING, .62, 12, high=0, head='burning')
    with s.g('spr_shipdeck_replace_item'): drum(990, 562)
    with s.g('spr_shipdeck_collect_item'): amber(990, 562)
    with s.g('spr_shipdeck_replace_morph_item'): bird(False)
    with s.g('spr_shipdeck_collect_morph_item'): bird(True)
    with s.g('anm_shipdeck_haze_light'):
        for x, y, rx, ry, o in ((380, 450, 260, 50, .3), (620, 470, 260, 40, .22), (300, 300, 200, 90, .2)):
            s.glow(x, y, rx, ry, '#9fd0ff', o)
    s.save()


def the_cannon():
    """Black with soot; wiped and loaded; with a fuse; and fired."""
    with s.g('obj_shipdeck_clk_cannonball'): cannonball()
    with s.g('anm_shipdeck_hh_cannon'):
        with s.still(): barrel_of_gun(False)
        with s.still(.25):
            barrel_of_gun(False)
            soot()
        with s.still(.7): barrel_of_gun(False)
    with s.g('anm_shipdeck_use_brush'):
        for start, out in ((i * .036, 64 - 48 * math.sin(i * math.pi / 14) ** 2) for i in range(14)):
            with s.still(start):
                barrel_of_gun(False)
                wiping(out)
                soot(.8)
        with s.still(.52):  # and the ball goes in
            wiper_left()
            cannonball(*muzzle(14), 12)
        with s.still(.82): wiper_left()
    with s.g('anm_shipdeck_hh_torch'):
        with s.still(): fuse()
        with s.still(.3): fuse(1)
        with s.still(.7): fuse()
    with s.g('vid_shipdeck_use_torch'):
        x, y = breech()
        with s.still():
            fuse(.8)
            s.lay(items.torch, x - 62, y + 12, .7, 54, high=0, head='burning')
        with s.still(.35): fuse(1.6)
        with s.still(.6): shot()


if __name__ == '__main__': place()

"""What stands on the liner's deck and is seen twice: from the room, and in its close-up. All is drawn as large as in the
close-up, around its middle."""
import items
import things
from places import *

PAINT = ['#0f181f', '#223440', '#456069', '#76929b', '#b3c8cb', '#f2f7f0']  # white steel by night
# Fog over a green sea.
COLOURS = dict(CHAPTER['three'], sky=['#060f16', '#0e212d', '#1e4150', '#3d6b78', '#88b2b5', '#dfeee6'],
    light='#d6f0ee')


@contextlib.contextmanager
def far(s, at, size, ink=1.7):
    """From afar edges would vanish."""
    keep, s.ink = s.ink, ink
    with s.g(at=at, scale=size): yield
    s.ink = keep


def glows(s, name, x, y, rx, ry=None):
    """What is missing, after a wrong press."""
    s.lights_up(name, x, y, rx, ry or rx, s.m['lamp'][4])


# ---- Where the close-ups are: the wall leaves us to the left, and beyond it is the sea

def sea_beside(s, x):
    """Left of x: the moon over a fog that lies on the water, and the rail."""
    m = s.m['sky']
    s.p(rect(0, 0, s.w, 200), s.down(m[0], m[1], m[2], m[3]))
    s.p(rect(0, 196, s.w, s.h), s.down(m[3], m[2], m[0]))
    s.glow(x * .44, 74, 190, 170, '#d2ecec', .6)
    s.oval(x * .44, 74, 31, None, s.slant('#ffffff', '#e6eaf8', '#b4b9e0'))
    r = random.Random(6)
    for _ in range(40):
        k = r.random() ** 1.3
        s.p(f'M{n(x * .44 + r.gauss(0, 24 + 60 * k))} {n(204 + 150 * k)}q{n(8 + 12 * k)} -2 {n(16 + 24 * k)} 0', 'none',
            '#dfe4f8', 1 + 1.6 * k, r.uniform(.3, .8))
    for u, y, rx in ((.2, 198, 200), (.8, 188, 170)): s.glow(x * u, y, rx, 24, '#c4dcdc', .6)
    top, low = (lambda u: 246 + (x - u) * .24), (lambda u: 332 + (x - u) * .5)
    for u in (x - 16, x - 60, x - 120, x - 200, x - 300):
        for c, w in ((s.t(PAINT, .03), 9), (s.t(PAINT, .7), 5)): s.p([(u, top(u)), (u, low(u))], 'none', c, w)
    for k in (.36, .68):
        d = [(x, top(x) + k * (low(x) - top(x))), (-20, top(-20) + k * (low(-20) - top(-20)))]
        for c, w in ((s.t(PAINT, .03), 7), (s.t(PAINT, .66), 3)): s.p(d, 'none', c, w)
    s.p([(x, top(x) - 6), (-20, top(-20) - 10), (-20, top(-20) + 8), (x, top(x) + 4)], s.down(s.t('wood', .9),
        s.t('wood', .4)), s.t('wood', .02), 3)


def wet_wall(s, x0, x1, foot, seed=4):
    """Rust runs from its rivets, and weed hangs from its edge: she has lain below for long."""
    plates(s, x0, x1, PAINT, .54)
    r = random.Random(seed)
    for _ in range(9):
        x, y, l = r.uniform(x0, x1), r.choice((30, 150)), r.uniform(50, 130)
        for u, k in ((0, 1), (7, .6),
            (-6, .44)): s.p(f'M{n(x + u - 4)} {y}Q{n(x + u - 5)} {n(y + l * k * .5)} {n(x + u)} {n(y + l * k)}'
            f'Q{n(x + u + 3)} {n(y + l * k * .5)} {n(x + u + 4)} {y}Z', s.down(('#8a4a30', .6), ('#8a4a30', 0)))
    for _ in range(8):
        x, l = r.uniform(x0, x1), r.uniform(40, 110)
        for u in (0, 14): s.p(f'M{n(x + u)} -20Q{n(x + u + 12)} {n(l * .4)} {n(x + u - 4)} {n(l - u)}', 'none',
            '#0a1a1a', 13)
        for u in (0, 14): s.p(f'M{n(x + u)} -20Q{n(x + u + 12)} {n(l * .4)} {n(x + u - 4)} {n(l - u)}', 'none',
            '#2c5448', 8)


def puddle(s, x, y, w):
    s.oval(x, y, w, w * .13, s.across('#16303c', '#5c8a94', '#1c3a48'), op=.75)
    for k in (-.3, .1, .4): s.p(f'M{n(x + w * k - 16)} {n(y + k * 8)}h{n(w * .3)}', 'none', '#dfeee6', 1.8, .6)


def ship_lamp(s, x, y):
    """It still burns."""
    s.p([(x - 24, y + 20), (x + 24, y + 20), (x + 270, 540), (x - 270, 540)], s.down((s.m['lamp'][4], .34),
        (s.m['lamp'][3], 0)))
    s.p(f'M{x} {y - 22}V{y - 50}', 'none', INK, 13)
    s.p(f'M{x} {y - 22}V{y - 50}', 'none', s.t('gold', .6), 8)
    s.p([(x - 22, y - 24), (x + 22, y - 24), (x + 30, y + 18), (x - 30, y + 18)], s.round('#fffbe0', '#ffd070',
        '#d8843a'), INK, 3)
    for k in (-10, 10): s.p([(x + k, y - 22), (x + k * 1.4, y + 16)], 'none', s.t('gold', .3), 3)
    s.p(rounded(x - 38, y + 14, x + 38, y + 27, 4), s.slant(s.t('gold', .9), s.t('gold', .3)), INK, 3)
    s.glow(x, y, 190, 170, s.m['lamp'][4], .6)


# ---- The elevator

DIAL, BADGE, LEVER = (-40, -124), (250, -62), (250, 104)
DOOR = rect(-150, -46, 70, 236)
HOLLOW = 'M-30 -44Q-14 -40 0 -54Q14 -40 30 -44L36 10Q28 42 0 54Q-28 42 -36 10Z'  # as the badge


def elevator(s):
    """Its frame with the dial, and the panel beside it, both without what belongs there."""
    s.p('M-196 240V-170Q-196 -236 -40 -240Q116 -236 116 -170V240H72V-48H-152V240Z',
        s.slant(s.t('wood', .86), s.t('wood', .58), s.t('wood', .36)), s.t('wood', .02), 3.5)
    s.p('M-184 238V-166Q-184 -224 -40 -228Q104 -224 104 -166V238', 'none', s.t('gold', .72), 4)
    s.p('M-155 238V-50H75V238', 'none', s.t('gold', .62), 6)
    x, y = DIAL
    s.disc(x, y, 68, 'brass')
    s.disc(x, y, 57, '#f2e3bd', None, 1.5)
    for i in range(5):
        a = math.radians(180 + i * 45)
        u, v = math.cos(a), math.sin(a)
        s.disc(x + u * 44, y + v * 44, 7, ('#3d4a98', '#2f8088', '#6c4a9a', '#cf5f48', '#8c2438')[i], None, 1.2)
    s.mark(f'M{x - 40} {y + 22}q10 -9 20 0t20 0t20 0t20 0M{x - 28} {y + 36}q7 -7 14 0t14 0t14 0t14 0', '#2f6f8c', 4, .8)
    s.disc(x, y, 6, 'iron', None, 1.4)
    panel_with_hollows(s)


def panel_with_hollows(s):
    s.p('M178 -150Q250 -172 322 -150V208Q250 222 178 208Z', s.slant(s.t('gold', .78), s.t('gold', .5),
        s.t('gold', .3)), s.t('gold', .02), 3.4)
    s.p('M189 -140Q250 -158 311 -140V198Q250 209 189 198Z', s.slant(s.t('wood', .62), s.t('wood', .34)),
        s.t('gold', .04), 2)
    for x in (198, 302):
        for y in (-130, 188): s.disc(x, y, 4, 'brass', None, 1)
    with s.g(at=BADGE):
        s.p(HOLLOW, s.down(s.m['dark'], s.t('wood', .16)), s.t('gold', .86), 5)
        s.p('M-26 -36Q-12 -34 0 -44', 'none', s.m['dark'], 5)
    x, y = LEVER
    s.p(rect(x - 27, y - 66, x + 27, y + 66), s.slant(s.t('iron', .82), s.t('iron', .42)), s.t('iron', .02), 2.6)
    s.p([(x, y - 48), (x, y + 48)], 'none', s.m['dark'], 17)
    s.p([(x - 6, y), (x + 6, y)], 'none', s.t('gold', .7), 9)
    s.p(f'M{x - 50} {y - 38}l10 -15l10 15ZM{x - 50} {y + 38}l10 15l10 -15Z', s.t('gold', .85), s.t('gold', .02), 1.6)


def gate(s, shut=1):
    """A lattice that slides to the left, as far as told. Behind it is the shaft, or the cabin with its lamp."""
    lamp = s.m['lamp']
    s.p(DOOR, s.down(s.m['dark'], s.t('wall', .2)) if shut == 1 else s.down(lamp[4], lamp[3], lamp[2]), s.t('wood', .02), 3)
    if shut == 1:
        for x in (-96, 16): s.p([(x, -44), (x, 234)], 'none', s.t('iron', .34), 5)
    else: cabin(s)
    wide, many = 56 + 162 * shut, 7
    step = wide / many
    for i in range(many):
        x = -148 + i * step
        for y in range(-44, 220, 56):
            s.p(f'M{n(x)} {y}L{n(x + step)} {y + 56}M{n(x + step)} {y}L{n(x)} {y + 56}', 'none', s.t('gold', .03), 7)
            s.p(f'M{n(x)} {y}L{n(x + step)} {y + 56}M{n(x + step)} {y}L{n(x)} {y + 56}', 'none', s.t('gold', .66), 3.6)
    for i in range(many + 1):
        x = -148 + i * step
        s.p([(x, -44), (x, 234)], 'none', s.t('gold', .03), 6)
        s.p([(x, -44), (x, 234)], 'none', s.t('gold', .78), 3)
    s.disc(-148 + wide - 7, 96, 9, 'gold', 15)


def cabin(s):
    """Red cloth, a mirror and a lamp."""
    s.p(rect(-92, -44, 68, 176), s.across(s.t('cloth', .62), s.t('cloth', .74), s.t('cloth', .5)))
    for x in range(-72, 66, 26): s.p([(x, -44), (x, 176)], 'none', s.t('cloth', .4), 2.4, .7)
    s.p(rect(-46, 0, 36, 110), s.slant(s.t('sky', .95), s.t('sky', .6), s.t('sky', .8)), s.t('gold', .8), 6)
    s.p('M-36 80L10 12M-16 98L26 36', 'none', '#ffffff', 5, .5)
    s.p([(-92, 176), (68, 176), (70, 234), (-150, 234)], s.down(s.t('wood', .6), s.t('wood', .8)), s.t('wood', .02), 2)
    s.glow(-6, -30, 150, 130, s.m['lamp'][5], .9)
    s.disc(-6, -32, 20, '#fff0b8', 12)


def hand_set(s, turn=-90): s.lay(items.dial_hand, *DIAL, .78, turn)
def badge_set(s, size=1): s.lay(items.liftman_badge, *BADGE, size, high=.4)


def lever_set(s, turn=0):
    """Its fork sits on the axle, about which it turns."""
    with s.g(at=LEVER, turn=turn - 14): s.lay(items.lift_lever, 11, -37, .92)


# ---- The deck chair, a box and a bag

BOX, BAG = (-238, 86), (250, 74)


def deck_chair(s):
    """Somebody sat here and looked at the sea."""
    for k in (-1, 1):
        s.wire(f'M{k * 92 + 10} -214L{k * 152 + 10} 150', 15, '#8a5430')
        s.wire(f'M{k * 128 + 10} 20L{k * 186 + 10} 190', 13, '#74421f')
    s.wire('M-84 -196H104', 14, '#8a5430')
    side = lambda t: (12 - 84 - 34 * t, 12 + 84 + 34 * t)
    rows = [(t, -200 + 300 * t + 34 * math.sin(t * 2.4)) for t in (i / 12 for i in range(13))]
    for i in range(9):
        edge = lambda part: [(side(t)[0] + (side(t)[1] - side(t)[0]) * part, y + 26 * t * math.sin(part * math.pi))
            for t, y in rows]
        colour = 'cloth' if i % 2 == 0 else 'paper'
        lit = .62 if colour == 'cloth' else .8
        s.p(edge(i / 9) + edge((i + 1.06) / 9)[::-1], s.down((0, s.t(colour, lit + .14), 1), (.55, s.t(colour, lit), 1),
            (.8, s.t(colour, lit - .26), 1), (1, s.t(colour, lit + .06), 1)))
    outline = [(side(t)[0], y) for t, y in rows] + [(x, 134 + 26 * math.sin((x + 106) / 236 * math.pi))
        for x in range(-106, 131, 20)] + [(side(t)[1], y) for t, y in rows[::-1]]
    s.p(outline, 'none', s.t('cloth', .04), 3)
    s.wire('M-124 132Q10 166 146 132', 14, '#9c6238')
    for k in (-1, 1):
        s.solid(f'M{k * 112 + 10} -26L{k * 140 + 10} -26L{k * 176 + 10} 40L{k * 142 + 10} 44Z', '#a96c3e')


def tied_box(s, opened=False):
    """A tea chest with a cord around it. Open it reaches no further than shut, so that the one can cover the other."""
    with s.g(at=BOX):
        s.shadow(0, 66, 118, 20, .6)
        if opened:
            s.p('M-84 -20V-74Q-84 -112 -38 -114H42Q86 -112 86 -74V-20Z', s.t('wood', .66), s.t('wood', .02), 3)
            s.p('M-72 -20V-72Q-72 -100 -36 -102H40Q74 -100 74 -72V-20Z', s.down(s.t('cloth2', .9), s.t('cloth2', .5)),
                s.t('wood', .02), 2)
            s.p(rect(-82, -38, 82, -16), s.down(s.m['dark'], s.t('wood', .12)), s.t('wood', .02), 3)
        else: s.p('M-88 -18V-74Q-88 -116 -40 -118H44Q90 -116 90 -74V-18Z', s.slant(s.t('wood', .94), s.t('wood', .68),
            s.t('wood', .46)), s.t('wood', .02), 3)


def chest_front(s, opened=False):
    """Before what lies in it."""
    with s.g(at=BOX):
        s.p(rect(-84, -20, 84, 62), s.slant(s.t('wood', .8), s.t('wood', .6), s.t('wood', .44)), s.t('wood', .02), 3)
        for y in (6, 34): s.p([(-82, y), (82, y)], 'none', s.t('wood', .24), 2.4)
        if opened: return s.wire('M-58 -18Q-60 24 -34 40Q-6 56 6 30Q12 10 26 18', 6, '#e2c68c')
        for d in ('M-5 62V-116', 'M5 62V-116', 'M-86 -5H86', 'M-86 5H86'): s.wire(d, 7, '#e2c68c')
        hard_knot(s)


def hard_knot(s):
    """Turn upon turn, pulled tight, and no end that one could get hold of."""
    rope = '#e2c68c'
    s.shadow(2, 16, 28, 8, .6)
    for d in ('M-14 14l-9 12', 'M15 13l7 13', 'M-19 -13Q0 -27 19 -13', 'M-21 13Q0 27 21 13', 'M-22 -10Q-28 0 -22 10',
            'M22 -10Q28 0 22 10', 'M-18 -9L17 12', 'M-20 2L8 17', 'M-8 -17L20 -1', 'M16 -13L-15 12'): s.wire(d, 8, rope)


def in_box(s, which):
    """Stands in it, seen above its edge."""
    with s.g(at=BOX), s.inside(rect(-84, -130, 84, -18)):
        if which == 'lever': s.lay(items.lift_lever, -36, -48, .92, -10, high=0)
        else: s.lay(items.tentacle, 66, -34, 1.3, -20, high=0, which=2)


def travel_bag(s, opened=False, amulet=False):
    """Its clasp is round and waits for an amulet."""
    with s.g(at=BAG):
        s.shadow(0, 88, 126, 20, .6)
        if opened:
            s.wire('M-58 -52Q-72 -116 0 -120Q72 -116 58 -52', 10, '#6b3a26')
            s.solid('M-96 -28Q-70 -72 0 -74Q70 -72 96 -28Q60 -2 0 0Q-60 -2 -96 -28Z', '#7a4a2e')
            s.p('M-84 -29Q-60 -62 0 -64Q60 -62 84 -29Q54 -10 0 -9Q-54 -10 -84 -29Z', s.down(s.m['dark'],
                s.t('cloth', .3)), s.t('gold', .7), 4)
        else: s.wire('M-44 -40Q-44 -98 0 -98Q44 -98 44 -40', 10, '#6b3a26')
        top = 'M-98 -26Q-50 6 0 6Q50 6 98 -26' if opened else 'M-92 -30Q-46 -46 0 -46Q46 -46 92 -30'
        s.solid(top + 'Q118 40 104 84Q0 98 -104 84Q-118 40 -98 -26Z', '#5c4aa0')
        for x in (-66, -34, 34, 66):
            for y in (16, 52): s.mark(f'M{x} {y}m-9 0l9 -10l9 10l-9 10Z', '#c9b6f0', 3, .7)
        s.wire(top, 9, 'brass')
        x, y = 0, 22 if opened else 2
        s.disc(x, y, 33, 'brass')
        if amulet: s.lay(items.artist_amulet, x, y - 3, .62, high=0)
        else:
            s.disc(x, y, 27, '#2a1a20', None, 1.4)
            for turn in (42, -42):  # those of the amulet
                with s.g(at=(x, y), turn=turn, scale=.68): items.brush(s, '#f0cf84', '#c08a3c')


def bag_below(s):
    """What of the bag is the same, open or shut."""
    with s.g(at=BAG): s.solid('M-96 6Q0 20 96 6Q112 46 102 82Q0 94 -102 82Q-112 46 -96 6Z', '#5c4aa0')


def in_bag(s, thing, x):
    """It looks out of the open bag."""
    with s.g(at=BAG), s.inside(rect(-120, -160, 120, 0)): s.lay(thing, x, -52, .92, x / 5, high=0)


# ---- The game of chess

FIELDS = ((-135, 79), (125, 207), (-16, 13), (133, 76), (-148, 219), (-7, 143))
SOLVED = (1, 2, 3, 4, 5)
DEPTH = 2, 4, 0, 1, 5  # which stands before which


def sea_star(s):
    items.chess_foot(s)
    with s.g(scale=1.1): things.starfish(s, '#f0863a')


def anchor_figure(s):
    items.chess_foot(s)
    with s.g(at=(0, -20), scale=.86): things.anchor(s, 'pewter')


def lighthouse(s):
    items.chess_foot(s)
    s.solid('M-16 20L-11 -34H11L16 20Z', '#f4ecdc')
    s.patch('M-12 -22H12L13 -11H-13ZM-14 0H14L15 11H-15Z', '#c8372f')
    s.solid('M-16 -38H16V-32H-16Z', 'iron', 1.3)
    s.solid('M-9 -54H9V-38H-9Z', '#ffe07a', 1.3)
    s.solid('M-13 -54Q0 -70 13 -54Z', '#c8372f', 1.3)


FIGURES = items.chess_seahorse, items.chess_captain, sea_star, anchor_figure, lighthouse


def figure(s, which, x, y, size=.88):
    """Its foot stands at x, y."""
    s.lay(FIGURES[which - 1], x, y - 46 * size, size, high=0)


def fields(s, free=True):
    """The board: each field has the sign of its figure, but for the free one."""
    s.p([(-196, -34), (186, -34), (244, 254), (-252, 254)], s.slant(s.t('wood', .86), s.t('wood', .6),
        s.t('wood', .44)), s.t('wood', .02), 3.6)
    s.p([(-184, -24), (174, -24), (228, 243), (-236, 243)], 'none', s.t('gold', .72), 4)
    ways = ((3, 1), (3, 4), (1, 6), (4, 6), (6, 5), (6, 2), (3, 6), (1, 5), (4, 2))
    for a, b in ways: s.p([FIELDS[a - 1], FIELDS[b - 1]], 'none', s.t('gold', .5), 6, .8)
    for i, (x, y) in enumerate(FIELDS):
        k = .86 + (y - 13) / 206 * .2
        if i == 5 and not free: continue
        s.oval(x, y + 3, 63 * k, 29 * k, s.t('wood', .05))
        s.oval(x, y, 62 * k, 28 * k, s.slant(s.t('paper', .98), s.t('paper', .76)) if i < 5 else
            s.slant(s.t('cloth', .6), s.t('cloth', .42)), s.t('gold', .3), 3)
        if i < 5: sign(s, i, x, y + 6 * k, k)


def sign(s, i, x, y, k):
    """Flat on its field: before the foot of who stands there."""
    with s.g(at=(x, y), scale=(k * .62, k * .34)):
        keep, s.lying = s.lying, (0, .62, 1)
        (items.chess_seahorse, items.captain_cap, things.starfish, things.anchor, lighthouse)[i](s)
        s.lying = keep


def secret(s, opened):
    """Under the free field lies a hollow. `opened`: how far the field has slid aside, 0 to 1."""
    x, y = FIELDS[5]
    s.oval(x, y, 66, 31, s.down(s.m['dark'], s.t('wood', .2)), s.t('gold', .8), 4)
    if opened < 1: s.oval(x + 128 * opened, y + 4 * opened, 60, 27, s.slant(s.t('cloth', .6), s.t('cloth', .42)),
        s.t('gold', .3), 3)


def clock_case(s):
    """Of the clock for two players, open: something can lie in it."""
    s.solid('M-66 -42Q-66 -52 -56 -52H56Q66 -52 66 -42V48H-66Z', '#5e3522')
    s.patch('M-56 -42H56V42H-56Z', '#120a10')
    s.solid('M-72 46H72V58H-72Z', '#56301c')


def clock_front(s):
    """Two dials, so that nobody thinks too long."""
    s.solid('M-61 -47H61V45H-61Z', '#8a4c2a')
    for x in (-30, 30): dial(s, x, 0)


def dial(s, x, y):
    s.disc(x, y, 27, 'brass', None, 1.5)
    s.disc(x, y, 21, '#f6ead0', None, 1)
    for a in range(0, 360, 45): s.mark(f'M{x + 14 * math.cos(math.radians(a)):.1f} '
        f'{y + 14 * math.sin(math.radians(a)):.1f}L{x + 18 * math.cos(math.radians(a)):.1f} '
        f'{y + 18 * math.sin(math.radians(a)):.1f}', INK, 2.4, .9)
    s.mark(f'M{x} {y}V{y - 13}M{x} {y}L{x + 9} {y + 5}', INK, 3, 1)

"""What stands in the castle tower. Each is drawn once, around its middle and as large as its close-up shows it; the
room lays it smaller."""
import items
from places import *
from things import polar

GLOW, JUICE, GREEN = '#7fe8ff', '#8a4ac0', '#8ff05a'


# ---- Where the close-ups are: a wall that runs away from us, in one light

def askew(s, turn): return s.turned(s.w / 2, 0, turn)


@contextlib.contextmanager
def on_wall(s, turn, y, size):
    """What hangs there, around its own middle."""
    with s.on('back'), askew(s, turn), s.g(at=(0, y), scale=size): yield


def wall_and_floor(s, turn, lit=.44):
    ground, keep = s.back[3], s.near
    s.near += 330
    with s.on(((0, ground, -ground - 330), (1, 0, 0), (0, 0, 1), (0, -1, 0))): flags(s, lit=lit, size=96)
    s.near = keep
    with s.on('back'), askew(s, turn):
        blocks(s, -560, 900, lit=lit, tall=58) if turn > 0 else blocks(s, -900, 560, lit=lit, tall=58)
        s.p(rect(-900, ground - 60, 900, ground), s.down((s.m['dark'], 0), (s.m['dark'], .55)))


def fire_from(s, x, y, op=.5):
    """The machine's fire: warm against the moon, and restless."""
    for k, o in ((1, op), (.56, op * .8)): s.glow(x, y, 520 * k, 400 * k, s.m['lamp'][2 if k == 1 else 3], o)


def sparks(s, x, y, count=26, seed=2):
    r = random.Random(seed)
    for _ in range(count):
        k = r.random()
        u, v = x + r.gauss(0, 20 + 90 * k), y - 300 * k
        s.oval(u, v, r.uniform(1, 2.6), None, r.choice(('#ffd98a', '#ffb14d', '#fff4cf')), op=1 - k * .7)


def icicles(s, x0, x1, y, seed=4):
    """The tower has not been heated for long."""
    r, x = random.Random(seed), x0
    while x < x1:
        w, l = r.uniform(7, 15), r.uniform(12, 52)
        s.p(f'M{n(x)} {n(y)}L{n(x + w * .5)} {n(y + l)}L{n(x + w)} {n(y)}Z', s.across('#e8f8ff', '#8fc0d4', '#4f86a8'),
            '#163052', 1.4)
        x += w * r.uniform(.8, 2.4)


def near_pillar(s, x, side=1):
    """Beside us. One edge has the fire, the other the moon."""
    edge = s.w + 20 if side > 0 else -20
    s.p([(x, -10), (edge, -10), (edge, s.h + 10), (x - side * 8, s.h + 10)], s.across(*('#1c2c42', '#0c1626',
        '#05090f')[::side]), '#04070f', 4)
    for y in (90, 214, 338, 462): s.p([(x, y), (edge, y + 6)], 'none', '#04070f', 3, .8)
    s.p([(x + side * 2, -10), (x - side * 6, s.h)], 'none', '#ffb878', 3, .6)


# ---- The ancient door: a palm and an eye open it, and below them is a niche

PALM, EYE, NICHE, SILL = (0, -6), (0, -148), (0, 142), 235


def gate(s):
    w, h, rise = 400, 470, 130
    surround(s, 0, SILL, w, h, rise, 'stone', f=34, lit=.62)
    d = arched(0, SILL, w, h, rise)
    s.p(d, s.slant(s.t('stone', .74), s.t('stone', .52), s.t('stone', .32)), s.t('stone', .02), 4)
    with s.inside(d):
        for a in (-1, 1):
            panel(s, 151 * a - 33, -96, 66, 306, 'stone', .5, 8)
            for c, w in ((s.t('stone', .06), 5), (s.t('stone', .9), 1.6)):
                s.p([(a * 106 + (w < 2) * 4, -240), (a * 106 + (w < 2) * 4, 240)], 'none', c, w)
        s.p(rect(-220, -240, 220, -150), s.down((s.m['dark'], .6), (s.m['dark'], 0)))
    for (x, y), r in ((PALM, 76), (EYE, 62)):
        s.oval(x, y, r, None, s.slant(s.t('gold', .82), s.t('gold', .5), s.t('gold', .24)), s.t('gold', .02), 3.4)
        s.oval(x, y, r - 13, None, s.slant(s.t('stone', .4), s.t('stone', .66)), s.t('gold', .05), 3)
        for k in range(8): s.oval(*[v + q for v, q in zip((x, y), polar(r - 6.5, k * 45))], 3.2, None, s.t('gold', .1))
    hollow(s)


def hollow(s):
    """The niche, open. The lip of its plate is still to be seen."""
    x, y = NICHE
    s.p(rect(x - 96, y - 54, x + 96, y + 54), s.slant(s.t('iron', .7), s.t('iron', .3)), s.t('iron', .02), 3)
    s.p(rect(x - 84, y - 43, x + 84, y + 43), s.down(s.m['dark'], s.t('stone', .2)), s.t('iron', .02), 2.4)
    s.p([(x - 84, y + 43), (x - 72, y + 30), (x + 72, y + 30), (x + 84, y + 43)], s.t('stone', .42))
    s.glow(x, y + 12, 90, 40, GLOW, .3)


def plate(s, bolts=4, down=0):
    """It sinks into the door when nothing holds it."""
    x, y = NICHE
    with s.inside(rect(x - 98, y - 56, x + 98, y + 48)), s.g(at=(x, y + down)):
        s.p(rect(-88, -47, 88, 47), s.slant(s.t('iron', .84), s.t('iron', .55), s.t('iron', .3)), s.t('iron', .02), 3)
        s.p(rect(-42, -34, 42, 34), 'none', s.t('iron', .2), 3)
        s.p(rect(-40, -32, 44, 36), 'none', s.t('iron', .9), 1.4, .6)
        for k, (u, v) in enumerate(((-64, -23), (64, -23), (64, 23), (-64, 23))):
            if k < bolts: bolt(s, u, v)
            else: s.oval(u, v, 9, None, s.m['dark'], s.t('iron', .1), 2)


def bolt(s, x, y):
    """Its head is a star."""
    s.oval(x + 2, y + 3, 19, None, s.m['dark'], op=.5)
    star = [polar(18 if i % 2 else 10, i * 36) for i in range(10)]
    s.p([(x + a, y + b) for a, b in star], s.slant(s.t('gold', .96), s.t('gold', .5)), s.t('gold', .02), 2)


def signs(s, bright):
    """What joins palm and eye: it begins to glow when one of them is missed."""
    d = 'M0 -86V-82M0 72V86M-76 -6H-118M76 -6H118M-62 -148H-96M62 -148H96'
    s.p(d, 'none', s.t('stone', .1), 10)
    s.p(d, 'none', GLOW if bright else s.t('cloth2', .7), 5)
    for a in (-1, 1):
        for y, k in ((-72, 0), (2, 1), (76, 3), (150, 4)):
            with s.g(at=(151 * a - 9, y), scale=.9):
                s.p(SIGNS[k], 'none', s.t('stone', .08), 9)
                s.p(SIGNS[k], 'none', GLOW if bright else s.t('cloth2', .8), 5)
    if bright: s.glow(0, -10, 210, 230, GLOW, .45)


def hand_print(s):
    """As deep as a hand: items.stone_palm fits."""
    x, y = PALM
    for shift, colour in ((2.6, s.t('stone', .98)), (0, s.t('stone', .06))):
        with s.g(at=(x + shift * .5, y + 2 + shift), scale=1.12):
            for u, v, turn, l in ((-19, -8, -14, 34), (-6, -13, -4, 42), (8, -12, 5, 39), (21, -4, 15, 30)):
                with s.g(at=(u, v), turn=turn): s.p(items.slab(14, l, 6, 0, -l / 2 + 6), colour)
            with s.g(at=(-24, 20), turn=-52): s.p(items.slab(15, 34, 7, 0, -14), colour)
            s.p('M-27 -8Q0 -18 29 -4L26 30Q22 46 0 48Q-20 46 -24 28Z', colour)


LIDS = 'M-56 2Q-28 -40 4 -40Q34 -38 56 2Q30 38 0 38Q-30 38 -56 2Z'


def socket(s, eye=None, shut=0):
    """Lids of stone around nothing, or around the glass eye. It can blink."""
    x, y = EYE
    with s.g(at=(x, y)):
        s.p(LIDS, s.down(s.m['dark'], s.t('stone', .16)), s.t('stone', .02), 3)
        with s.inside(LIDS):
            if eye: s.lay(items.glass_eye, 0, 0, eye, high=0)
            if shut: s.p(rect(-60, -44, 60, -44 + 84 * shut), s.down(s.t('stone', .8), s.t('stone', .5)), INK, 3)
        s.p(LIDS, 'none', s.t('stone', .9), 6)
        s.p(LIDS, 'none', s.t('stone', .08), 2)


def palm(s, x=0, y=0, size=1.12): s.lay(items.stone_palm, PALM[0] + x, PALM[1] + 2 + y, size, high=0 if not x else 1)


# ---- The order's emblem: a sword behind a shield

MOUNT = 'M-82 -46Q-40 -32 0 -46Q40 -32 82 -46Q90 50 0 100Q-90 50 -82 -46Z'


def emblem(s):
    s.oval(12, 16, 188, None, s.m['dark'], op=.5)
    s.oval(0, 0, 186, None, s.slant(s.t('stone', .92), s.t('stone', .62), s.t('stone', .34)), s.t('stone', .02), 4)
    s.oval(0, 0, 178, None, 'none', s.t('stone', .98), 2, .6)
    for k in range(16):
        with s.g(turn=k * 22.5), s.g(at=(-8, -175), scale=.66):
            s.p(SIGNS[(0, 1, 3, 5)[k % 4]], 'none', s.t('stone', .16), 6)
    s.oval(0, 0, 137, None, s.slant(s.t('gold', .9), s.t('gold', .5), s.t('gold', .25)), s.t('gold', .02), 3)
    s.oval(0, 0, 126, None, s.round(s.t('cloth', .62), s.t('cloth', .46), s.t('cloth', .26)), s.t('gold', .02), 3)
    for k in range(4):
        with s.g(turn=k * 90):
            for y, w in ((-112, 26), (-94, 18)):
                s.p(f'M{-w} {y + 16}L0 {y}L{w} {y + 16}', 'none', s.t('gold', .8), 7)


def hung_sword(s): s.lay(items.sword, -10, 10, 3.1, 135, high=.8)


def mount(s, shut=True):
    """Where a shield belongs. Its claws hold the sword."""
    with s.g(at=(0, -4), scale=.76):
        s.p(MOUNT, s.slant(s.t('iron', .8), s.t('iron', .45), s.t('iron', .2)), s.t('iron', .02), 4)
        with s.g(at=(0, 3), scale=.84): s.p(MOUNT, s.down(s.m['dark'], s.t('stone', .24)), s.t('iron', .04), 3)
        s.p('M-32 20L0 -6L32 20M-22 46L0 28L22 46', 'none', s.t('iron', .26), 9)
    for k in (-1, 1): claw(s, k, shut)


def claw(s, k, shut):
    """A clasp around the blade on one side, around the grip on the other."""
    with s.g(at=(k * 98, -k * 98), turn=45 if shut else -45):
        s.p(items.slab(104 if k < 0 else 62, 20, 7), s.down(s.t('iron', .95), s.t('iron', .6), s.t('iron', .3)),
            s.t('iron', .02), 3)
        for x in (-1, 1): s.oval(x * (43 if k < 0 else 22), 0, 5, None, s.t('gold', .9), s.t('iron', .02), 2)


def set_shield(s, y=0):
    s.lay(items.shield, 0, -y, 1.46, high=.5 if not y else 2)


# ---- The steam machine: a wheel, a boiler, a press, and two cups for what it makes

WHEEL, BOILER, PRESS, CUPS = (-232, -104), (0, -122), (232, -104), (-130, 130)
SIGNALS = (0, -216), (232, -228)


def machine(s):
    s.p(rect(-318, 70, 318, 96), s.down(s.t('wood', .7), s.t('wood', .4)), s.t('wood', .02), 3)
    for x in (-300, 268):
        s.p(rect(x, 96, x + 32, 180), s.across(s.t('wood', .66), s.t('wood', .3)), s.t('wood', .02), 3)
    s.p(rect(-318, 176, 318, 206), s.down(s.t('iron', .66), s.t('iron', .3)), s.t('iron', .02), 3)
    s.p(rect(52, -262, 92, -170), s.across(s.t('iron', .78), s.t('iron', .4), s.t('iron', .2)), s.t('iron', .02), 3)
    s.p(rect(44, -222, 100, -208), s.t('iron', .6), s.t('iron', .02), 2.4)
    links(s, hot=True)
    for x, y in (WHEEL, PRESS):
        s.p([(x - 46, 72), (x - 22, y - 10), (x + 22, y - 10), (x + 46, 72)],
            s.across(s.t('iron', .66), s.t('iron', .3)), s.t('iron', .02), 3)
    furnace(s)
    boiler(s)
    for x in CUPS: cup(s, x)
    for x, y in SIGNALS: signal(s, x, y, False)


def boiler(s):
    d = 'M-122 -42V-138Q-122 -204 0 -204Q122 -204 122 -138V-42Q0 -22 -122 -42Z'
    copper = ('#f0b890', '#b0663c', '#743c22', '#451f14')
    s.p(d, s.across(copper[1], (.3, copper[0], 1), (.6, copper[1], 1), copper[3]), INK, 4)
    for y in (-172, -60):
        s.p(f'M{-122 + 20 * (y < -99)} {y}Q0 {y + 14} {122 - 20 * (y < -99)} {y}', 'none', INK, 16)
        s.p(f'M{-122 + 20 * (y < -99)} {y}Q0 {y + 14} {122 - 20 * (y < -99)} {y}', 'none', s.t('gold', .62), 11)
        for k in range(-4, 5): s.oval(k * 23, y + 7 - abs(k) * 1.1, 3, None, s.t('gold', .95), INK, 1)


def hatch(s, water=0, lid=0):
    """The boiler's mouth: dry, or full of water. Its lid rattles."""
    x, y = BOILER
    s.oval(x, y, 54, 50, s.slant(s.t('gold', .95), s.t('gold', .5), s.t('gold', .25)), s.t('gold', .02), 3.4)
    s.oval(x, y, 42, 38, s.down(s.m['dark'], s.t('clay', .24)), INK, 3)
    if water:
        with s.inside(circle(41, x, y, 37)):
            s.p(f'M{x - 50} {y + 38 - 60 * water}q25 -10 50 0t50 0V{y + 50}H{x - 50}Z', s.down('#a8f0ff', '#2f8cc0'),
                '#f0ffff', 3)
            for u, v, r in ((-16, 14, 5), (4, 22, 7), (20, 10, 4)): s.oval(x + u, y + v, r, None, 'none', '#ffffff', 2)
    else: s.p(f'M{x - 24} {y + 12}l14 -9l10 12l13 -10l14 8', 'none', s.t('clay', .62), 3.4)
    with s.g(at=(x - 46, y - 30), turn=-38 + lid):
        s.p(items.slab(16, 66, 8, 0, -30), s.across(s.t('gold', .9), s.t('gold', .4)), s.t('gold', .02), 3)


def furnace(s):
    s.p(rect(-104, -46, 104, 72), s.across(s.t('iron', .56), s.t('iron', .4), s.t('iron', .2)), s.t('iron', .02), 4)
    d = arched(0, 62, 132, 92, 40)
    s.p(d, s.down(s.m['dark'], s.t('lamp', .2)), s.t('iron', .02), 4)
    with s.inside(d):
        s.glow(0, 50, 110, 90, s.m['lamp'][2], .95)
        for x, h in ((-38, 46), (34, 52), (-6, 74), (16, 40)): flame(s, x, 60, h, False)
    s.p('M-62 62H62M-40 62V20M-14 62V4M14 62V4M40 62V20', 'none', s.t('iron', .03), 7)
    s.p(d, 'none', s.t('iron', .8), 2)


def links(s, hot):
    """Pipes from the boiler to the wheel, to the press and to the cups: red-hot once the machine is fed."""
    for a in (-1, 1):
        for d, w in ((f'M{a * 110} -72H{a * 170}V-30H{a * 214}', 24), (f'M{a * 100} -12H{a * 130}V66', 22)):
            ink, body, light = ((INK, '#d8622a', '#ffd890') if hot else
                (s.t('iron', .01), s.t('iron', .5), s.t('sky', .95)))
            for c, k in ((ink, w + (0 if hot else 5)), (body, w - 6), (light, 5)): s.p(d, 'none', c, k)
        for x, y in ((a * 170, -52), (a * 130, 22)):
            s.p(rect(x - 17, y - 6, x + 17, y + 6), s.t('gold', .7) if hot else s.t('iron', .75), INK, 2.4)


def cup(s, x):
    """What the machine makes drops into it."""
    s.p(f'M{x - 44} 128H{x + 44}Q{x + 40} 170 {x} 174Q{x - 40} 170 {x - 44} 128Z',
        s.across(s.t('gold', .92), s.t('gold', .55), s.t('gold', .26)), s.t('gold', .02), 3)
    s.oval(x, 128, 44, 10, s.t('gold', .16), s.t('gold', .02), 2.6)
    if x > 0: return
    for u, v, r in ((-24, 129, 3), (-14, 132, 4), (-4, 130, 5), (6, 133, 4), (17, 130, 3.4), (-9, 126, 3)):
        s.oval(x + u, v, r, r * .6, '#f08cc8')


def signal(s, x, y, on):
    s.oval(x, y, 17, None, s.t('gold', .55), s.t('gold', .02), 2.6)
    s.oval(x, y, 11, None, s.round('#ffffff', GREEN, '#3c9a2a') if on else s.t('cloth', .3), INK, 2)
    if on: s.glow(x, y, 54, 54, GREEN, .8)


def flywheel(s, turn=0, handle=True):
    with s.g(at=WHEEL):
        for c, w in ((s.t('iron', .02), 25), (s.t('cloth', .56), 18), (s.t('cloth', .85), 3)):
            s.oval(0, 0, 62, None, 'none', c, w)
        with s.g(turn=turn):
            for k in range(5):
                u, v = polar(54, k * 72)
                s.p([(0, 0), (u, v)], 'none', s.t('iron', .02), 14)
                s.p([(0, 0), (u, v)], 'none', s.t('iron', .6), 9)
            u, v = polar(62, -72)
            s.p(rect(u - 11, v - 11, u + 11, v + 11), s.t('iron', .9), s.t('iron', .02), 3)
        s.oval(0, 0, 18, None, s.slant(s.t('gold', .95), s.t('gold', .4)), s.t('gold', .02), 3)
        if handle:
            u, v = polar(62, -72 + turn)
            s.lay(items.crank, u + 32, v - 32, 1.06, high=.5)


def press(s, down=0, fruit=0):
    """`fruit`: 1 it lies in the bowl, 2 it is only juice."""
    x, y = PRESS
    with s.g(at=(x, y)):
        for a in (-60, 60): s.p(rect(a - 7, -96, a + 7, 60), s.across(s.t('wood', .85), s.t('wood', .4)), INK, 2.6)
        s.p(rect(-78, -108, 78, -84), s.down(s.t('wood', .8), s.t('wood', .45)), INK, 3)
        s.p(rect(-7, -106, 7, -44 + down), s.t('iron', .8), INK, 2.4)
        for k in range(4 + int(down / 12)): s.p([(-7, -76 + k * 11), (7, -80 + k * 11)], 'none', INK, 2)
        if fruit == 1: s.lay(items.mutagenic_fruit, 0, 12, .74, high=0)
        if fruit == 2:
            s.p('M-50 18Q-74 -8 -52 -18Q-40 4 -26 -4Q-10 -22 0 0Q16 -24 28 -4Q46 2 54 -20Q74 -4 50 18Z', JUICE, INK,
                2.4)
        s.p(rect(-46, -48 + down, 46, -32 + down), s.down(s.t('iron', .9), s.t('iron', .4)), INK, 3)
        s.p('M-58 14H58Q54 62 24 64H-24Q-54 62 -58 14Z', s.across(s.t('gold', .85), s.t('gold', .5), s.t('gold', .25)),
            INK, 3)
        if fruit == 2: s.p('M-52 18Q-56 48 -40 46Q-34 34 -24 42Q-12 56 0 36Q12 26 24 40Q38 56 44 34L52 18Z', JUICE)


# ---- The window: shutters, and a fruit tree behind them

PANE = 170, 134  # half its width and height


def opening(s):
    w, h = PANE
    surround(s, 0, h, 2 * w, 2 * h, 60, 'stone', f=28, lit=.62)
    with s.inside(arched(0, h, 2 * w, 2 * h, 60)):
        view(s, 'woods', -w, -h, w, h)
        s.p('M64 140Q78 60 52 10Q40 -30 70 -140H108Q84 -40 96 0Q112 70 118 140Z',
            s.across(s.t('wood', .55), s.t('wood', .2)), s.t('wood', .02), 3)
        for d, k in (('M62 10Q10 -16 -56 -40', 13), ('M76 -30Q130 -60 170 -50', 10), ('M56 40Q0 52 -60 44', 9)):
            s.p(d, 'none', s.t('wood', .03), k + 4)
            s.p(d, 'none', s.t('wood', .45), k)
        for x, y, a in ((-20, -34, -140), (-64, -46, 170), (30, -12, -70), (120, -62, -60), (150, -54, 20),
                (-60, 44, 160), (0, 46, 80), (40, -96, -150), (100, -110, -30), (-40, 48, -120)):
            leaf(s, x, y, 44, a, .42, 'leaf', .6)
    s.p(arched(0, h, 2 * w, 2 * h, 60), 'none', s.t('stone', .02), 4)
    s.p(rect(-226, h, 226, h + 26), s.down(s.t('stone', .92), s.t('stone', .5)), s.t('stone', .02), 3)


def fruits(s, sway=0, wrench=True, left=3):
    """They glow, and between them hangs a wrench."""
    with s.inside(arched(0, PANE[1], 2 * PANE[0], 2 * PANE[1], 60)):
        for x, y, size in ((-86, -8, .76), (-52, 76, .6), (138, -12, .56))[:left]:
            s.p([(x, y - 50), (x + sway, y - 20)], 'none', s.t('leaf', .3), 4)
            s.lay(items.mutagenic_fruit, x + sway, y, size, sway, high=0)
        if wrench: s.lay(items.ring_wrench, 4 + sway, 26, .74, 76 + sway, high=0)


def shutters(s, part=0):
    """Closed at 0, folded back against the wall at 1."""
    w, h = PANE
    for a in (-1, 1):
        if part < 1:
            x0, x1 = a * w, a * w * part
            lift = 22 * part
            with s.inside(arched(0, h, 2 * w + 4, 2 * h + 4, 62)):
                shutter(s, [(x0, -h), (x1, -h + lift), (x1, h - lift), (x0, h)])
        else:
            near, out = a * (w + 4), a * (w + 92)
            shutter(s, [(near, -h + 52), (out, -h + 30), (out, h + 16), (near, h - 2)])


def shutter(s, corners):
    """Four planks and two bands of iron, the hinge first."""
    (x0, t0), (x1, t1), (_, b1), (_, b0) = corners
    at = lambda u, v: (x0 + (x1 - x0) * u, (t0 + (t1 - t0) * u) * (1 - v) + (b0 + (b1 - b0) * u) * v)
    for k in range(4):
        q = [at(k / 4, 0), at((k + 1) / 4, 0), at((k + 1) / 4, 1), at(k / 4, 1)]
        s.p(q, s.down(s.t('wood', .66 - .07 * (k % 2)), s.t('wood', .42)), s.t('wood', .03), 2.6)
        for v in (.3, .62): s.p([at((k + .5) / 4, v), at((k + .5) / 4, v + .16)], 'none', s.t('wood', .22), 2)
    for v in (.26, .8):
        s.p([at(0, v - .035), at(.9, v - .035), at(.9, v + .035), at(0, v + .035)], s.t('iron', .52),
            s.t('iron', .02), 2.4)
        for u in (.14, .4, .7): s.oval(*at(u, v), 3.6, None, s.t('iron', .95), s.t('iron', .05), 1)


def long_bolt(s, lift=0):
    """Across both shutters."""
    with s.g(at=(-80, 8 - lift), turn=-lift * .5):
        s.p(rect(0, -10, 160, 10), s.down(s.t('iron', .95), s.t('iron', .6), s.t('iron', .3)), s.t('iron', .02), 3)
        s.oval(146, -14, 9, None, s.t('gold', .8), s.t('gold', .02), 2.4)
    for x in (-56, 46): s.p(f'M{x} -14V30H{x + 12}V-14', 'none', s.t('iron', .02), 7)


# ---- The castle in miniature, on a box with a drawer

def small_castle(s):
    """330 wide; it stands on 96 below its middle. There is light in it."""
    s.p('M-176 96Q-168 70 -132 66Q-60 44 0 56Q60 44 132 66Q168 70 176 96Z', s.slant('#5b748d', '#263750', '#101a2c'),
        '#070c18', 3)
    for x, y, w, h in ((-98, -6, 30, 44), (98, -10, 30, 44), (-46, -42, 36, 56), (50, -36, 34, 52), (2, -74, 46, 68)):
        turret(s, x, y, w, h)
    battlement(s, -120, 10, 120, 96, .4)
    for x, y, w, h in ((-138, -14, 52, 62), (138, -14, 52, 62)): turret(s, x, y, w, h)
    battlement(s, -92, 38, 92, 96, .62)
    for x, y in ((-66, 58), (-44, 58), (44, 58), (66, 58)): lit_slit(s, x, y, 5, 11)
    s.p(arched(0, 96, 60, 58, 30, grow=4), s.t('stone', .8), s.t('stone', .02), 2.6)
    s.p(arched(0, 96, 46, 50, 23), s.down('#ffd98a', '#e0812f', '#5a2418'), s.t('stone', .02), 3)
    s.p('M-12 50V96M0 46V96M12 50V96M-23 70H23', 'none', s.t('iron', .1), 3)
    # A wood, as high as a thumb.
    for x, h in ((-164, 30), (-112, 24), (-100, 30), (108, 32), (122, 22), (166, 26), (-176, 20)):
        for k in (1, .7, .42): s.p([(x, 98 - h * (1.5 - k * .62)), (x + h * .3 * k, 98 - h * (1 - k) * .9),
            (x - h * .3 * k, 98 - h * (1 - k) * .9)], s.across('#5b8a80', '#1c3c40', '#0c2028'), '#060f14', 1.6)


def lit_slit(s, x, y, w, h):
    """Small, and warm."""
    s.glow(x, y, w * 4, h * 2.4, '#ffc060', .5)
    s.p(arched(x, y + h / 2, w * 2, h * 1.5, w), '#ffe08a', s.t('stone', .02), 2)


def battlement(s, x0, y0, x1, y1, lit):
    k = max(2, round((x1 - x0) / 22))
    w = (x1 - x0) / (2 * k - 1)
    d = f'M{n(x0)} {y1}V{y0}' + ''.join(f'h{n(w)}v9h{n(w)}v-9' for _ in range(k - 1)) + f'h{n(w)}V{y1}Z'
    s.p(d, s.across(s.t('stone', lit + .24), s.t('stone', lit), s.t('stone', lit - .22)), s.t('stone', .02), 3)
    for j in range(int((y1 - y0 - 16) / 15)):
        for i in range(int((x1 - x0) / 34)):
            s.p(f'M{n(x0 + 14 + i * 34 + 15 * (j % 2))} {n(y0 + 24 + j * 15)}h12', 'none', s.t('stone', lit - .3), 2,
                .7)


def turret(s, x, y, w, roof):
    """Round, with a blue roof of slate."""
    battlement(s, x - w / 2, y, x + w / 2, 96, .7)
    s.p(f'M{n(x - w * .7)} {y + 2}Q{n(x - w * .22)} {n(y - roof * .4)} {x} {y - roof}Q{n(x + w * .22)} {n(y - roof * .4)} '
        f'{n(x + w * .7)} {y + 2}Q{x} {y + 11} {n(x - w * .7)} {y + 2}Z', s.across(s.t('cloth2', .94), s.t('cloth2', .62),
        s.t('cloth2', .2)), s.t('cloth2', .02), 3)
    for k in (.3, .55): s.p(f'M{n(x - w * .62 * (1 - k))} {n(y - roof * k * .8)}q{n(w * .6 * (1 - k))} 6 {n(w * 1.24 * (1 - k))} 0',
        'none', s.t('cloth2', .14), 2, .7)
    s.p([(x, y - roof), (x, y - roof - 13)], 'none', s.t('gold', .3), 2.4)
    s.p([(x, y - roof - 13), (x + 13, y - roof - 9), (x, y - roof - 5)], s.t('cloth', .66), s.t('cloth', .02), 1.6)
    lit_slit(s, x, y + 28, w * .1, w * .3)


def casket_front(s, lock=True):
    """The box that it stands on, 470 wide and 150 high. Its lock has the shape of a signet."""
    s.p(rect(-235, -75, 235, 75), s.down(s.t('wood', .74), s.t('wood', .5), s.t('wood', .34)), s.t('wood', .02), 4)
    panel(s, -205, -52, 410, 104, 'wood', .52, 9)
    for a in (-1, 1):  # leaves, cut into it
        for d in ('M72 34Q110 40 142 16Q168 -4 184 -30', 'M118 32Q112 4 88 -6', 'M150 10Q150 -16 128 -30'):
            with s.g(scale=(a, 1)):
                for dy, v, w in ((1.6, .8, 3), (0, .14, 3.4)):
                    with s.g(at=(0, dy)): s.p(d, 'none', s.t('wood', v), w)
        for x, y, turn in ((88, -6, 200), (102, 22, 60), (128, -30, 250), (150, -8, 20), (72, 34, 180), (170, 2, 40)):
            with s.g(at=(a * x, y), turn=a * turn, scale=(a, 1)): s.p('M0 0Q12 -12 26 0Q12 12 0 0ZM4 0H20',
                s.t('wood', .64), s.t('wood', .1), 2.4)
    for x in (-232, 186):
        s.p(rect(x, -75, x + 46, 75), s.slant(s.t('gold', .86), s.t('gold', .5), s.t('gold', .28)), s.t('gold', .02), 3)
        for y in (-58, 0, 58): s.oval(x + 23, y, 6, None, s.t('gold', .98), s.t('gold', .05), 2)
    if lock: signet_lock(s)


def signet_lock(s):
    s.oval(0, 0, 62, 60, s.slant(s.t('gold', .95), s.t('gold', .55), s.t('gold', .28)), s.t('gold', .02), 3.4)
    s.p('M-38 -34H38L42 6L23 28H-23L-42 6Z', s.down(s.m['dark'], s.t('cloth', .2)), s.t('gold', .02), 3.4)
    s.p('M-17 0L0 -15L17 0M-12 14L0 4L12 14', 'none', s.t('gold', .55), 5)


# ---- Things that lie only here

def dog(s):
    """Of wood, on wheels."""
    c = '#b07438'
    s.wire('M-34 -6Q-50 -18 -46 -32', 7, c)
    for x in (-26, 20): s.solid(items.slab(13, 30, 5, x, 22), c)
    s.solid('M-38 -10Q-34 -20 0 -18L22 -20L32 4Q30 16 -34 14Z', c)
    s.solid('M10 -24Q12 -46 32 -44L52 -34Q56 -24 44 -20L34 -18Q30 -6 16 -8Z', c)
    s.solid('M14 -42Q4 -38 6 -16Q16 -12 20 -26Z', '#5a3118', 1.4)
    s.dot(33, -34, 3, INK)
    s.dot(51, -31, 4, INK)
    s.solid('M12 -12L32 -8L30 0L10 -4Z', '#b5353a', 1.2)
    for x in (-26, 20): s.disc(x, 40, 9, '#b5353a', None, 1.5)


def gnome(s):
    s.solid('M-26 48Q-30 12 -14 4H14Q30 12 26 48Z', '#3a6a9c')
    s.solid('M-24 34H24V41H-24Z', '#5a3118', 1.2)
    s.disc(0, -6, 16, '#e8b48c')
    s.solid('M-18 -8Q-24 30 0 36Q24 30 18 -8Q8 2 0 -2Q-8 2 -18 -8Z', '#f0ece0')
    s.disc(0, -4, 6, '#d88a68', 5, 1.2)
    s.solid('M-22 -12Q-8 -44 8 -60Q12 -34 22 -12Q0 -20 -22 -12Z', '#b5353a')
    for x in (-7, 7): s.dot(x, -11, 2, INK)


def rapier(s):
    """Thin, with a basket of wires around the hand."""
    s.solid('M-22 -3L74 -1V1L-22 3Z', 'silver', 1.4)
    s.wire('M-30 0H-58', 7, '#3a2430')
    s.disc(-62, 0, 6, 'gold')
    s.wire('M-22 -20V20', 5, 'gold')
    s.wire('M-22 -16Q-44 -24 -56 -6M-22 16Q-44 24 -56 6M-22 0Q-18 22 -34 20', 4, 'gold', 1.4)


def shamrock(s):
    s.wire('M0 6Q4 30 16 42', 6, '#3a7b50')
    for a in (-90, 30, 150):
        with s.g(turn=a + 90):
            s.solid('M0 2Q-34 -12 -26 -34Q-14 -46 0 -32Q14 -46 26 -34Q34 -12 0 2Z', '#58a84e')
            s.mark('M0 -2V-24', '#d0f0a0', 2.4, .8)


def truck(s):
    """A cart for a toy ox, with hay on it."""
    s.wire('M34 12L66 2', 7, '#7a4a28')
    s.solid('M-44 -16Q-36 -46 -6 -44Q26 -46 34 -16Z', '#d8b04a')
    s.mark('M-30 -20Q-24 -34 -14 -38M-12 -20Q-8 -34 2 -40M8 -20Q12 -32 18 -36M24 -20Q24 -28 22 -32', '#8a6420', 2.6, .8)
    s.solid('M-52 -20H42L36 14H-46Z', '#a8683a')
    s.mark('M-50 -8H40M-48 3H38', INK, 2, .5)
    for x in (-34, -5, 24): s.solid(f'M{x - 3} -26H{x + 4}V16H{x - 3}Z', '#7a4a28', 1.3)
    for x in (-28, 22):
        s.disc(x, 20, 18, '#7a4a28', 13)
        for a in range(0, 180, 60):
            u, v = 15 * math.cos(math.radians(a)), 15 * math.sin(math.radians(a))
            s.mark(f'M{n(x - u)} {n(20 - v)}L{n(x + u)} {n(20 + v)}', '#7a4a28', 4, 1)
        s.disc(x, 20, 5, 'iron', None, 1.2)


def crow(s):
    s.solid('M-54 22L-22 2L-16 18L-48 32Z', '#1c2234')
    s.solid('M-30 10Q-18 -18 10 -20Q14 -44 34 -42Q48 -40 46 -24Q46 20 10 30Q-14 34 -30 10Z', '#2a3350')
    s.solid('M-34 16Q-14 -12 14 -4Q12 20 -10 26Z', '#12182a', 1.4)
    s.solid('M44 -34L66 -24L44 -22Z', '#8a8f98', 1.4)
    s.dot(36, -31, 4.4, '#ffd98a')
    s.dot(37, -31, 2, INK)
    s.wire('M4 28V46M16 26V46', 4, '#5a4a3a', 1.2)


def wax_seal(s):
    """Broken off a letter."""
    s.solid(smooth([polar(38 + 5 * (k % 2) - 3 * (k % 3), k * 30) for k in range(12)], True), '#b5303a')
    s.disc(0, 0, 27, '#8c1f2c', None, 1.4)
    s.mark('M-14 2L0 -13L14 2M-10 14L0 4L10 14', '#f0a08a', 5, .95)

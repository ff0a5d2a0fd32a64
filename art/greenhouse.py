"""What stands in the greenhouse, drawn once for the room, its close-ups and its films. Most things stand on 0 0."""
import cast
import items
import shade
from corridor import sapling, seen_from_beside
from places import *
from tonight import TONIGHT


def small(s, x, y, k, draw, *more, **named):
    """A thing of a close-up, seen from afar: its edges do not become thin."""
    keep, s.ink = s.ink, s.ink * k ** -.55
    with s.g(at=(x, y), scale=k): draw(s, *more, **named)
    s.ink = keep


def near(seed=1):
    """The paper of a close-up: the same light, and the same glass behind."""
    return Place(TONIGHT, (-130, -200, 890, 300), (380, 60), 900, sun=(-.6, -.6, .35), seed=seed, w=760, h=520)


def behind(s, low=60):
    glasshouse(s, 60, low, sun=(90, 10))
    s.p(rect(0, 0, 760, 520), s.across((s.m['light'], .22), (s.m['light'], .06), (s.m['dark'], .22)))


def planks(s, y, edge=410):
    """A table as one stands before it: from y down to its front edge."""
    s.p([(-20, y), (780, y), (800, edge), (-40, edge)], s.across(s.t('wood', .82), s.t('wood', .64), s.t('wood', .5)),
        s.t('wood', .03), 3)
    for k in (.3, .62): s.p([(-30, y + (edge - y) * k), (790, y + (edge - y) * k)], 'none', s.t('wood', .3), 2, .6)
    for i in range(9):
        x, v = 30 + i * 87, y + (edge - y) * (.14 + .3 * (i * 2 % 3))
        s.p(f'M{x} {n(v)} q30 -5 62 0', 'none', s.t('wood', .38), 1.8, .6)
    s.p(rect(-20, edge, 780, edge + 34), s.down(s.t('wood', .62), s.t('wood', .36)), s.t('wood', .03), 3)
    s.p([(-20, edge + 3), (780, edge + 3)], 'none', s.t('wood', 1), 2.4, .7)
    under(s, edge + 34)


def under(s, y):
    """Below the table it is dark: flagstones, its legs, and what a gardener pushes there."""
    s.p(rect(-20, y, 780, 540), s.down(s.m['dark'], s.t('stone', .2), s.t('stone', .34)))
    for x in range(-60, 900, 120): s.p([(380 + (x - 380) * .8, y + 10), (x, 540)], 'none', s.m['dark'], 2.4, .7)
    s.p([(-20, y + 46), (780, y + 46)], 'none', s.m['dark'], 2.4, .7)
    for x in (44, 704): s.p(rect(x - 15, y, x + 15, 540), s.across(s.t('wood', .34), s.t('wood', .16)),
        s.t('wood', .02), 3)
    for x, w, h in ((190, 74, 62), (262, 54, 44), (560, 84, 70)):
        s.p([(x - w / 2, y + 16), (x + w / 2, y + 16), (x + w * .36, y + 16 + h), (x - w * .36, y + 16 + h)],
            s.across(s.t('clay', .42), s.t('clay', .16)), s.t('clay', .02), 2.6)
        s.p(rect(x - w * .56, y + 10, x + w * .56, y + 24), s.across(s.t('clay', .5), s.t('clay', .2)),
            s.t('clay', .02), 2.6)
    s.p(rect(-20, y, 780, y + 34), s.down((s.m['dark'], .85), (s.m['dark'], 0)))


def overgrown(s, right=True):
    """What hangs and grows near us, dark against the light, frames the picture."""
    r = random.Random(11)
    for x, low, side in ((-4, 190, 0), (34, 120, 0), (74, 64, 0), *(((764, 150, 1), (728, 90, 1), (690, 44,
        1)) if right else ())):
        s.p(f'M{x} -20Q{x + 8} {low / 2} {x - 4} {low}', 'none', s.t('leaf', .08), 4)
        for i in range(int(low / 17) + 1):
            y = i * 17 - 4
            leaf(s, x + 3, y, r.uniform(26, 38), (150 if i % 2 else 30) + r.uniform(-18, 18), .44, 'leaf',
                r.uniform(.1, .28))
    moonlight(s)


def moonlight(s):
    """It falls in through the glass: silver on what it touches, and everything else lies in the blue of the night."""
    shade.colour(s, 330, 190, '#061430', None, .86, .26)
    for k, op in ((0, .3), (74, .22), (170, .26)):
        s.p([(150 + k, -20), (196 + k, -20), (400 + k * 1.5, 540), (310 + k * 1.5, 540)], s.down(('#d8ebff', op),
            ('#9cc4ec', op * .4)))
    s.glow(190, -10, 330, 240, '#dcecff', .5)
    r = random.Random(8)
    for _ in range(26):  # through leaves
        x, y = r.uniform(180, 640), r.uniform(330, 440)
        s.oval(x, y, r.uniform(5, 16), r.uniform(2, 5), '#d8ebff', op=r.uniform(.12, .34))


def gate_to_corridor(s, x, w=124, h=226):
    """The stone gate from within: what has grown in it holds both its green wings open."""
    y, rise = s.back[3], w / 2
    opening = arched(x, y, w, h, rise)
    with s.wall(x):
        surround(s, x, y, w, h, rise, 'stone', f=16, lit=.62)
        with s.hole(opening, 16, s.across(s.t('stone', .2), s.t('stone', .46))):
            seen_from_beside(s, x, y, w, h)
            with s.g(at=(x, y - h * .37), scale=h / 290): sapling(s, 1)
        s.p(opening, 'none', s.t('stone', .02), 1.8)
        for side, turn in ((1, 165), (-1, 58)):  # the far one lies on the wall
            with s.turned(x + side * w / 2, 0, -side * turn):
                with s.inside(arched(0, y, w, h, rise)):
                    leaf_of(s, -side * w / 4, y, w / 2, h, 'iron', 'panels', lit=.5, knob=0)


# ---- The poisonous flower

def blossom(s, x, y, r):
    """Its throat is deep: what gathers there steams."""
    for a in (-150, -90, -30, 30, 90, 150): leaf(s, x, y, r, a, .42, 'cloth', .3, .12)
    for a in (-120, -60, 0, 60, 120, 180): leaf(s, x, y, r * .72, a, .4, 'cloth', .52, .1)
    k = r / 68
    s.oval(x, y, 19 * k, 17 * k, s.round(s.t('leaf', .02), s.t('leaf', .3), s.t('leaf', .8)), s.t('leaf', .02),
        2 * k ** .5)
    for i in range(9):
        a = i * math.tau / 9 + .2
        s.oval(x + 18 * k * math.cos(a), y + 16 * k * math.sin(a), 3 * k, None, s.t('gold', .9), s.t('gold', .1),
            .8 * k ** .5)


def drops(s, x, y, k):
    for u, v, q in ((-11, 4, .8), (11, 5, .8), (0, 9, 1.1)):
        with s.g(at=(x + u * k, y + v * k), scale=k * q):
            s.p('M0 -14 Q10 -1 8 5 Q6 11 0 11 Q-6 11 -8 5 Q-10 -1 0 -14 Z', s.slant('#f6ffd0', '#a6e04a', '#4b8a1c'),
                '#16320c', 1.5 / k ** .4)
            s.p('M-4 2 Q-4 6 -1 8', 'none', '#ffffff', 2, .9)


def steam(s, x, y, k, strong=.75):
    for u, way in ((-13, 1), (4, -1), (18, 1)): wisp(s, x + u * k, y - 6 * k, 60 * k, 8 * k, '#f6ffe0', strong, way)


# ---- Thorns and buds

def stem(s, pts, w=9):
    """Through these points, with thorns on both sides."""
    d = smooth(pts)
    for c, k in ((s.t('leaf', .02), 1.44), (s.t('cloth', .3), 1)): s.p(d, 'none', c, w * k)
    s.p(smooth([(u - w * .22, v - 1) for u, v in pts]), 'none', s.t('cloth', .7), w * .22, .7)
    for (u, v), (e, f) in zip(pts, pts[1:]):
        g = math.hypot(e - u, f - v)
        ax, ay, nx, ny = (e - u) / g, (f - v) / g, (f - v) / g, (u - e) / g
        for t, side in ((.3, 1), (.75, -1)):
            p, o = u + (e - u) * t + nx * side * w * .44, v + (f - v) * t + ny * side * w * .44
            s.p([(p - ax * w * .56, o - ay * w * .56), (p + nx * side * w * 1.9 + ax * w * .8,
                o + ny * side * w * 1.9 + ay * w * .8), (p + ax * w * .56, o + ay * w * .56)],
                s.slant('#f3e2b8', '#9c5a3c'), '#1c0a0c', w * .17)


def bud(s, x, y, k):
    s.oval(x, y, k, k * 1.2, s.grad('radial', 'cx="36%" cy="30%" r="75%"',
        ('#fff0a8', '#ff9a3c', '#c2341c', '#5c1010')), '#2a0808', max(2, k * .07))
    for a in (-150, -30, -90): leaf(s, x, y + k * 1.1, k * (1.3 if a != -90 else .8), a, .4)


BUDS = (128, 112, 12), (92, 96, 15), (122, 72, 17), (70, 70, 14)


def stalks(s, x, y, k=1):
    """What is left when the buds are gone."""
    for u, v, q in BUDS:
        a = x + (u * .5 + 50) * k
        d = f'M{n(a)} {n(y - 46 * k)} Q{n(a)} {n(y - v * .8 * k)} {n(x + u * k)} {n(y - (v - q) * k)}'
        for c, w in ((s.t('leaf', .02), 7), (s.t('leaf', .6), 4.4)): s.p(d, 'none', c, w * k)


def buds(s, x, y, k=1):
    for u, v, q in BUDS: bud(s, x + u * k, y - v * k, q * k)


# ---- On the work table

def jug(s, full=True):
    for c, w in (('#12303a', 17), ('#a9d3da', 10)): s.p('M32 -128Q96 -120 58 -46', 'none', c, w)
    s.p('M-36 0Q-76 -72 -26 -112L-38 -150H36L26 -112Q76 -72 36 0Z', s.across('#f2fbff', '#bfe0e4', '#6d9ca8'),
        '#12303a', 3.4)
    if full:
        s.p('M-50 -76Q0 -66 50 -76Q54 -40 33 -4H-33Q-54 -40 -50 -76Z', s.across('#8fdcf4', '#3fa4cc', '#1f6a94'),
            '#12506c', 2)
        s.oval(0, -77, 49, 9, '#c8f4ff', '#12506c', 2)
    s.p('M-40 -50Q-42 -84 -22 -102', 'none', '#ffffff', 7, .9)
    s.oval(-1, -150, 37, 7, '#dff4f6', '#12303a', 3)


def cup_stand(s):
    """A ring of gold on three feet, and in it a small hollow."""
    for x in (-56, 0, 56):
        s.p([(x - 7, -12), (x + 7, -12), (x + 4, 8), (x - 4, 8)], s.t('gold', .5), s.t('gold', .02), 2)
    s.oval(0, -14, 74, 20, s.across(s.t('gold', .95), s.t('gold', .6), s.t('gold', .35)), s.t('gold', .02), 3)
    s.oval(0, -17, 50, 12, s.across(s.t('gold', .1), s.t('gold', .4)), s.t('gold', .02), 2)


def brew(s, what='empty'):
    """The ritual cup on its stand: empty, water, buds, steam, or done."""
    s.lay(items.ritual_cup, 0, -88, 1.5, high=0)
    if what == 'empty': return
    colour = dict(water=('#c8f4ff', '#4fb0d4'), buds=('#ffd27a', '#d8501c'), steam=('#e8ff9a', '#6fae2c'),
        done=('#d8fff4', '#2fae9c'))[what]
    s.oval(0, -145, 52, 13, s.across(*colour), '#1c2a2a', 2)
    if what == 'buds':
        for x, k in ((-26, 13), (4, 16), (30, 12)): bud(s, x, -150, k)
    if what == 'steam': steam(s, 0, -140, 1.7, .9)
    if what == 'done': s.glow(0, -160, 100, 90, '#8ffff0', .7)


def holder(s):
    """Whoever worked here read from a connector."""
    s.p('M-46 0H46L34 -24H-34Z M-9 -24V-70H9V-24Z', s.across(s.t('iron', .95), s.t('iron', .6), s.t('iron', .35)),
        s.t('iron', .02), 3)
    for c, w in ((s.t('iron', .02), 16), (s.t('iron', .78), 10)):
        s.p('M-62 -116V-74H62V-116', 'none', c, w)


def held(s): s.lay(items.james_connector, 0, -122, 1.24, high=0, recipe=True)


def strongbox(s, opened=False, used=False):
    """On its front a hollow with a hammer."""
    wood = lambda a, b: s.slant(s.t('wood', a), s.t('wood', b))
    if opened:
        s.p(rect(-92, -196, 92, -116), wood(.66, .34), s.t('wood', .02), 3)
        s.p(rect(-78, -184, 78, -124), s.t('cloth', .34), s.t('wood', .02), 2)
        s.p([(-94, -92), (-84, -122), (84, -122), (94, -92)], s.down('#150c0c', s.t('cloth', .26)), s.t('wood', .02), 3)
    else:
        s.p([(-98, -92), (-82, -128), (82, -128), (98, -92)], wood(.94, .7), s.t('wood', .02), 3)
        s.p([(-88, -100), (88, -100)], 'none', s.t('wood', .5), 2.4)
    s.p(rect(-94, -94, 94, 0), wood(.76, .42), s.t('wood', .02), 3)
    iron = s.across(s.t('iron', .85), s.t('iron', .4))
    for x in (-76, 76): s.p(rect(x - 9, -94, x + 9, 0), iron, s.t('iron', .02), 2)
    s.oval(0, -47, 46, 43, s.slant(s.t('gold', .9), s.t('gold', .4)), s.t('gold', .02), 2.6)
    if used: return s.lay(items.worker_amulet, 0, -46, .74, high=0)
    with s.g(at=(0, -49), scale=.86):
        s.p('M-34 -32H34L40 -8L24 44H-24L-40 -8Z', s.down('#1c100a', '#54301c'), s.t('gold', .02), 2)
        with s.g(at=(0, 4), turn=32): s.p('M-4 -10H4V32H-4Z M-18 -24H12L20 -16V-10H-18Z', s.t('gold', .9))


# ---- The glass cases: 200 wide, 250 high

def chair_of_straw(s):
    s.shadow(8, -58, 52, 9, .7)
    s.p(rect(-26, -160, 26, -96), s.slant(s.t('cloth', .66), s.t('cloth', .4)))
    for c, w in ((s.t('wood', .02), 13), (s.t('gold', .62), 8)):
        s.p('M-26 -58V-96H26V-58M-26 -96V-160H26V-96M-26 -132H26', 'none', c, w)
    s.p(rect(-32, -104, 32, -90), s.t('cloth', .7), s.t('cloth', .02), 3)


CHAIR, SMALL = (0, 84), .72


def before_it(s):
    with s.g(at=CHAIR, scale=SMALL): chair_of_straw(s)


def case(s, kind, chair=True):
    """The left one waits for a badge, before the right one stands an empty chair."""
    s.p(rect(-96, -220, 96, -44), s.slant(('#ffffff', .5), (s.t('leaf', .8), .35), (s.t('leaf', .3), .5)))
    for x in (-96, 96):
        s.p(rect(x - 6, -222, x + 6, -40), s.across(s.t('gold', .95), s.t('gold', .4)), s.t('gold', .02), 2.4)
    s.p([(-104, -220), (-78, -250), (78, -250), (104, -220)], s.across(s.t('gold', .95), s.t('gold', .5)),
        s.t('gold', .02), 3)
    s.p(rect(-108, -46, 108, 0), s.down(s.t('wood', .66), s.t('wood', .34)), s.t('wood', .02), 3)
    s.p(rect(-108, -50, 108, -42), s.across(s.t('gold', .95), s.t('gold', .5)), s.t('gold', .02), 2)
    if kind and chair: before_it(s)
    if not kind:
        s.oval(0, -22, 30, 20, s.slant(s.t('gold', .9), s.t('gold', .4)), s.t('gold', .02), 2.4)
        with s.g(at=(0, -22), scale=(.46, .34)):
            s.p('M0 -52Q10 -34 30 -36Q28 -16 46 0Q28 16 30 36Q10 34 0 52Q-10 34 -30 36Q-28 16 -46 0Q-28 -16 -30 '
                '-36Q-10 -34 0 -52Z', '#1c100a')


def pane(s, opened=False, side=-1):
    if opened:
        s.p([(side * 98, -46), (side * 142, -24), (side * 142, -238), (side * 98, -218)],
            s.slant(('#ffffff', .75), ('#bfeadd', .45)), s.t('gold', .3), 5)
        return
    s.p(rect(-88, -216, 88, -52), s.slant(('#ffffff', .55), ('#cfeedd', .26), ('#ffffff', .34)), s.t('gold', .3), 5)
    s.p([(-70, -100), (-4, -204)], 'none', '#ffffff', 14, .55)
    s.p([(-40, -90), (14, -176)], 'none', '#ffffff', 6, .5)


def in_lock(s): s.lay(items.badge, 0, -24, .56, high=0)
def seated(s): s.lay(items.straw_doll, 0, CHAIR[1] - 96, .68, high=0)
def extinguisher(s): s.lay(items.extinguisher, 0, -114, 1.1, high=0)
def gear_in(s): s.lay(items.gear, -60, -82, .6, high=0, m='silver', teeth=8)
def weight_in(s): s.lay(items.weight, 62, -96, .78, high=0)


# ---- The films

def film():
    s = Place(TONIGHT, (250, 60, 1116, 500), (683, 300), 800, sun=(-.6, -.6, .35), seed=6)
    keep_light(s)
    return s


PLANTS = (150, 600, 420, 'fern'), (400, 520, 250, 'palm'), (980, 520, 260, 'broad'), (1230, 610, 430, 'palm')


def garden(s, dark, plants=PLANTS):
    """The greenhouse behind those who are seen, the darker the worse it stands."""
    glasshouse(s, 120, 58, sun=(330, 90))
    with s.quiet(.3, .5):
        for one in plants: plant(s, *one)
    s.p(rect(0, 0, 1366, 768), '#120a24', op=dark)

"""The chest, and the hold below the deck: under an iced lattice lies what the crew has left."""
import items
import ui
from longship import *
from search import Floor
from hiding import Hiding

s = Sheet(760, 520, 4)
rnd = random.Random(6)
LEFT, TOP, RIGHT, FOOT = 26, 232, 734, 508  # of the hold
K = .76  # how large things lie in it
X, Y = 226, 214  # the foot of the chest


def boards(x0, y0, x1, y1, rows, lit):
    for i in range(rows):
        h = (y1 - y0) / rows
        s.board((x0, y0 + (i + .5) * h), (x1, y0 + (i + .5) * h), h + 1, W, lit - .03 * (i % 2), False, i)


def scenery():
    s.facets([(0, 0), (760, 0), (760, 90), (0, 90)], 60, B, .42, .3, seed=3)
    s.p(rect(0, 0, 760, 90), s.across(('#bfe4f5', .3), (N[0], .1), (N[0], .5)))
    for i in range(7): shield(s, 60 + i * 116, 40, 46, i)
    boards(-5, 38, 765, 126, 3, .5)
    s.p(rect(-5, 30, 765, 44), s.down(W[5], W[3]), W[0], 2.4)
    s.snow_on([(-5, 31), (150, 29), (330, 31), (520, 29), (765, 31)], 12, seed=5)
    for x in (70, 400, 730): s.p(rect(x - 9, 44, x + 9, 130), s.across(W[4], W[2]), W[0], 2)
    boards(-5, 124, 765, 240, 5, .44)
    boards(-5, 236, 765, 526, 9, .4)
    s.p(rect(0, 120, 760, 150), s.down((N[0], .6), (N[0], 0)))
    s.p(rect(0, 0, 760, 526), s.grad('radial', 'cx="76%" cy="34%" r="80%"', ((.2, N[0], 0), (.56, N[0], .34),
        (1, N[0], .84))))
    s.p([(90, -10), (190, -10), (360, 236), (180, 236)], s.down(('#bfe4f5', .4), ('#bfe4f5', .06)))
    s.glow(690, 150, 360, 220, '#ff9440', .6)  # the fire on the deck


# ---- The chest. What stays of it is in the backdrop, and a lid is over it all the time.

DOME = (f'M{X - 104} {Y - 76} V{Y - 100} Q{X - 100} {Y - 150} {X} {Y - 152} Q{X + 100} {Y - 150} {X + 104} {Y - 100} '
    f'V{Y - 76} Z')


def body():
    s.shadow(X + 14, Y + 2, 150, 18, .6)
    s.p(rect(X - 100, Y - 78, X + 100, Y), s.across(tone(W, .74), tone(W, .56), tone(W, .36)), W[0], 3)
    for i in (1, 2): s.p([(X - 98, Y - 78 + i * 26), (X + 98, Y - 78 + i * 26)], 'none', W[0], 2, .8)
    for x in (X - 80, X + 80):
        s.p(rect(x - 9, Y - 78, x + 9, Y), s.across(I[4], I[2]), W[0], 2)
        for y in (Y - 64, Y - 39, Y - 14): s.oval(x, y, 3, None, I[5], W[0], 1)


def plate(used):
    """A hollow that a small cannon fits."""
    s.oval(X, Y - 46, 45, 41, s.slant(GOLD[4], GOLD[3], GOLD[1]), W[0], 3)
    s.oval(X, Y - 46, 38, 34, 'none', GOLD[1], 2)
    if used: s.lay(items.cannon, X + 2, Y - 47, .56, high=0)
    else:
        with s.g(at=(X + 2, Y - 47), scale=.56):
            with s.g(turn=14): s.p('M-60 -22H-52V-18H18Q34 -22 40 -12Q50 -10 50 -4Q50 2 40 4Q34 12 18 10L-52 6V10H-60Z',
                '#1a0e0a')
            s.p('M-26 22L10 -2L52 26V36H30Z', '#1a0e0a')
            s.oval(0, 24, 24, None, '#1a0e0a')


def shut(used=False):
    body()
    wood()
    plate(used)


def wood():
    s.p(DOME, s.slant(tone(W, .86), tone(W, .62), tone(W, .36)), W[0], 3)
    for i, y in enumerate((Y - 134, Y - 116, Y - 97)):
        s.p(f'M{X - 98 + 22 * (i == 0)} {y} H{X + 98 - 22 * (i == 0)}', 'none', W[0], 2, .7)
    for x, t in ((X - 80, Y - 142), (X + 80, Y - 142)):
        s.p(f'M{x - 9} {Y - 76} V{t + 6} L{x + 9} {t if x < X else t + 12} V{Y - 76} Z', s.across(I[4], I[2]), W[0], 2)
    s.p(rect(X - 108, Y - 84, X + 108, Y - 72), s.down(I[5], I[2]), W[0], 2)
    s.p(f'M{X - 92} {Y - 112} Q{X - 84} {Y - 142} {X - 30} {Y - 146}', 'none', W[5], 3, .8)


def inside():
    body()
    s.p(f'M{X - 98} {Y - 76} V{Y - 86} H{X + 98} V{Y - 76} Z', '#12090c')
    rim_of_chest()
    plate(True)


def rim_of_chest(): s.p(rect(X - 104, Y - 82, X + 104, Y - 72), s.down(I[5], I[2]), W[0], 2)


def lid(turn):
    """From 0, shut, to 90: its wood goes up and out of sight, and its lining comes into view below."""
    a, hinge = math.radians(turn), Y - 76
    up, front = math.sin(a), math.cos(a)
    if up > .01:
        with s.g(at=(0, hinge * (1 - up)), scale=(1, up)): lining()
    if front > .01:
        with s.g(at=(0, hinge * (1 - front) - 76 * up), scale=(1, front)): wood()
    if turn: rim_of_chest()


def lining():
    s.p(DOME, s.slant('#7c3a34', '#5a2228', '#30121a'), W[0], 3)
    s.p(f'M{X - 92} {Y - 80} V{Y - 100} Q{X - 88} {Y - 139} {X} {Y - 141} Q{X + 88} {Y - 139} {X + 92} {Y - 100} '
        f'V{Y - 80}', 'none', tone(W, .7), 7)
    s.p(f'M{X - 94} {Y - 78} Q{X} {Y - 122} {X + 94} {Y - 78} Z', '#12090c')


# ---- The hold

def glass(s):
    """Green, as they were blown long ago."""
    s.solid('M-24 44Q-24 38 -6 36L-5 14Q-30 6 -30 -26L-27 -46H27L30 -26Q30 6 5 14L6 36Q24 38 24 44Z', '#4f8f74')
    s.patch('M-23 -24H23Q22 2 0 6Q-22 2 -23 -24Z', '#7a2c34', .85)
    s.patch('M-21 -42h9l-1 30h-5Z', '#ffffff', .55)
    s.mark('M-27 -46H27', '#d8ffe8', 3, .9)
    for x in (-14, 0, 14): s.dot(x, 20 if x == 0 else 10, 3.4, '#c8f0dc', .8)


TASKS = dict(bag=things.pouch, fish=things.fish, glass=glass, spoon=things.spoon, telescope=things.spyglass,
    compas=things.compass)
# What could pass for one of these, and what no longship had.
WITHOUT = (things.pouch, things.fish, things.bottle, things.ship_bottle, things.glass_ball, things.hourglass,
    things.spyglass, things.compass, things.watch, things.cup, things.inkpot, things.binoculars, things.pencil,
    things.card, things.card_back, things.epaulette, things.globe, things.sextant, things.pistol, things.tricorn,
    things.fiddle, things.corkscrew, things.razor, things.pawn, things.letter, things.dividers, things.glove,
    things.brush, things.knife, things.plate, things.button, things.coin, things.open_book, things.flute, things.fork,
    things.lemon, things.fruit, things.candle, things.pebble)
WIDE, HIGH = (RIGHT - LEFT) / K, (FOOT - TOP) / K
PITCH, MOSS, SLATE, OCHRE = '#4a3020', '#3a4a30', '#394450', '#77582c'

# Each wanted thing lies among others of its own colour.
HOSTS = (
    # The bag: leather, horn and rope.
    (things.rope, 66, 214, 1.15, 70, {}), (things.horn, 196, 318, 1.15, -150, {}), (things.snail, 66, 326, 1.1, 0, {}),
    (things.planks, 176, 130, 1.1, -14, {}),
    # The spoon: iron.
    (things.anchor, 318, 196, 1.35, 24, {}), (things.nails, 396, 98, 1, 30, {}), (things.padlock, 300, 330, 1, -20, {}),
    # The glass: what is green.
    (things.book, 448, 300, 1.15, 12, dict(col='#33503f')), (things.flag, 560, 214, 1.1, -16, dict(col='#2f5a48')),
    (things.wing, 470, 196, .9, 70, dict(col='#4a7050')),
    # The telescope: wood and brass.
    (things.paddle, 640, 330, 1.5, -12, {}), (things.oil_lamp, 560, 70, 1.05, 8, {}),
    (things.plank, 700, 280, 1.4, -16, {}),
    # The fish: steel and stone.
    (things.axe, 680, 96, 1.25, 30, {}), (things.dagger, 800, 168, 1.2, -20, {}), (things.pebble, 742, 164, .8, 10, {}),
    (things.ball, 760, 60, 1, 0, {}),
    # The compass: what is round, pale and golden.
    (things.biscuit, 886, 74, 1.1, 0, {}), (things.wheel, 850, 330, 1.1, 0, {}), (things.coins, 906, 250, .9, 0, {}),
    (things.shell, 806, 246, .9, 20, dict(col='#d8c49a')))


def pile():
    s.p(rect(LEFT, TOP, RIGHT, FOOT), '#1a1014')
    with s.inside(rect(LEFT, TOP, RIGHT, FOOT)), s.g(at=(LEFT, TOP), scale=K):
        for x, y, turn, w, h, c in ((120, 90, 14, 300, 240, PITCH), (370, 110, -8, 320, 260, SLATE),
                (540, 250, 10, 300, 250, MOSS), (720, 130, 70, 340, 300, SLATE), (160, 300, -10, 360, 200, PITCH),
                (690, 330, 6, 380, 180, PITCH), (890, 190, -12, 260, 380, OCHRE)):
            s.lay(things.cloth, x, y, 1, turn, col=c, w=w, h=h, dots=False)
        floor = Floor(s, 8, 8, WIDE - 16, HIGH - 16)
        for thing, x, y, size, turn, look in HOSTS: floor.lay(thing, x, y, size, turn, **look)
        floor.stuff(46, 22, 8, WITHOUT)


def shade():
    """The hold is deep: light falls onto its middle only. A wanted thing can be pressed where this covers less than a
    quarter of its light."""
    s.p(rect(LEFT, TOP, RIGHT, TOP + 76), s.down(('#0a0610', .8), ('#0a0610', 0)))
    s.p(rect(LEFT, TOP, LEFT + 110, FOOT), s.across(('#0a0610', .56), ('#0a0610', 0)))
    s.p(rect(RIGHT - 84, TOP, RIGHT, FOOT), s.across(('#0a0610', 0), ('#0a0610', .5)))
    s.p(rect(LEFT, FOOT - 60, RIGHT, FOOT), s.down(('#0a0610', 0), ('#0a0610', .45)))


def hidden():
    """Each wanted thing, and over all of them what covers an edge of it."""
    lying = Hiding(s, 'storage_ho')

    def wanted(name, x, y, size, turn, **look):
        with s.g(f'spr_storage_ho_{name}_1'), s.g(at=(LEFT, TOP), scale=K):
            lying.edges[name] = x, y, size, turn, size_of(TASKS[name], **look)
            s.lay(TASKS[name], x, y, size, turn, **look)
    wanted('bag', 122, 258, 1.2, -24, col='#97683c')
    wanted('fish', 742, 112, 1.2, 152)
    wanted('glass', 506, 262, 1.05, 118)
    wanted('spoon', 330, 214, 1.25, -66, m='pewter')
    wanted('telescope', 640, 296, 1.15, 166)
    wanted('compas', 836, 186, 1.05, 40)
    with s.g('spr_storage_over'):
        with s.g(at=(LEFT, TOP), scale=K):
            for name, side, thing, size, turn, far, look in OVER: lying.across(name, side, thing, size, turn, far,
                **look)
        shade()


OVER = (('bag', 130, things.rope, .7, 30, 1.1, {}), ('bag', -10, things.horn, .7, 100, 1.3, {}),
    ('fish', 150, things.pebble, 1.2, 0, .95, dict(col='#6a6f74')), ('fish', 20, things.axe, .8, 80, 1.1, {}),
    ('glass', 30, things.coral, .8, 40, 1, dict(col='#4f6a48')), ('glass', -95, things.feather, 1, 8, .95, {}),
    ('spoon', -66, things.padlock, .6, 30, 1.3, {}), ('spoon', -50, things.nail, 1.1, 20, .2, {}),
    ('telescope', 0, things.biscuit, 1, 0, .95, {}), ('telescope', 190, things.plank, .7, 80, 1, {}),
    ('compas', 150, things.starfish, .85, 20, 1.1, dict(col='#a8874a')), ('compas', -60, things.shell, .75, 0, 1.1, {}))


def rim():
    for x in (LEFT - 8, RIGHT + 8): s.board((x, TOP - 8), (x, FOOT + 8), 17, W, .6)
    for y in (TOP - 7, FOOT + 6): s.board((LEFT - 17, y), (RIGHT + 17, y), 17, W, .66, True)
    # Stumps of the lattice.
    for i in range(1, 9):
        x = LEFT + (RIGHT - LEFT) * i / 9
        l = 10 + 7 * (i * 5 % 3)
        s.p([(x - 9, TOP), (x + 9, TOP), (x + 6, TOP + l), (x, TOP + l - 6), (x - 6, TOP + l + 3)],
            s.down(W[4], W[3]), W[0], 2)


# ---- The lattice over it

def lattice(broken=0):
    """From 0, whole, to 3, hardly anything left."""
    for i in range(1, 4):
        y = TOP + (FOOT - TOP) * i / 4
        for a, b in (((LEFT, RIGHT),), ((LEFT, 300), (430, RIGHT)), ((LEFT, 180), (560, RIGHT)), ((LEFT, 70),))[broken]:
            s.board((a, y), (b, y + 1), 24, W, .62, False, i)
    for i in range(1, 9):
        x = LEFT + (RIGHT - LEFT) * i / 9
        if abs(x - 370) < (0, 60, 190, 330)[broken]: continue
        s.board((x, TOP - 4), (x + 1, FOOT + 4), 24, W, .72, True, i)
    if broken < 3: crust(broken)
    if broken: splinters(broken)


def crust(broken):
    frost = ('#ffffff', .94), ('#c9ecf8', .8), ('#6fb4d4', .72)
    parts = ([(0, 222), (210, 218), (250, 262), (180, 310), (150, 380), (60, 372), (0, 420)],
        [(250, 222), (470, 216), (520, 270), (440, 300), (400, 356), (320, 330), (270, 280)],
        [(520, 218), (760, 222), (760, 400), (690, 372), (640, 300), (560, 290)],
        [(0, 430), (80, 392), (170, 408), (240, 470), (250, 520), (0, 520)],
        [(270, 520), (290, 440), (370, 400), (470, 420), (520, 480), (500, 520)],
        [(530, 520), (560, 440), (650, 410), (760, 420), (760, 520)])
    for i, q in enumerate(parts):
        if broken and i in ((1, 4), (1, 4, 0, 5))[broken - 1]: continue
        s.p(q, s.slant(*frost), '#f6fdff', 2.6)
        c = sum(x for x, _ in q) / len(q), sum(y for _, y in q) / len(q)
        for k in range(0, len(q), 2): s.p([q[k], c], 'none', '#ffffff', 1.8, .7)


def splinters(k):
    r = random.Random(k)
    for _ in range(34):
        x, y, q = 380 + r.gauss(0, 90 + 40 * k), 340 + r.gauss(0, 60), r.uniform(6, 22)
        a = r.uniform(0, 6)
        s.p([(x + q * math.cos(a + v), y + q * math.sin(a + v)) for v in (0, 2.2, 4)], s.slant('#ffffff', '#a9dff2',
            '#5fa6cc') if r.random() < .7 else tone(W, .7), '#f6fdff', 1.2)


def hollow_glints():
    s.glow(X, Y - 46, 70, 64, F[4], .8)


with s.g('zz_storage'):
    scenery()
    inside()
    with s.g('spr_storage_hold'): pile()
    rim()
with s.g('anm_storage_cap_hh'):
    with s.still(): shut()
    with s.still(.3):
        shut()
        hollow_glints()
    with s.still(.7): shut()
with s.g('anm_storage_use_amulet'):
    for start in (0, .32):
        with s.still(start): shut()
    with s.still(.35):
        shut(True)
        hollow_glints()
    for i in range(10):
        with s.still(.5 + .045 * i): lid(i * 10)
with s.g('spr_storage_wiper'): s.lay(items.wiper, X + 2, Y - 98, 1.16, -10)
hidden()
with s.g('anm_storage_lattice_hh'):
    with s.still(): lattice()
    with s.still(.3):
        lattice()
        s.p([(250, 250), (330, 300), (360, 372), (450, 400), (520, 470)], 'none', '#ffffff', 5)
        s.glow(380, 360, 220, 130, '#d8f6ff', .6)
    with s.still(.7): lattice()
with s.g('anm_storage_use_pick'):
    for i, start in enumerate((0, .2, .45, .7)):
        with s.still(start): lattice(i)
s.moves('anm_storage_use_pick', items.pickaxe, *((start, x, y, turn) for start, x, y, turn in ((0, 480, 230, 44), (.18, 420,
    320, -14), (.32, 500, 240, 40), (.44, 400, 330, -14), (.58, 500, 240, 40), (.7, 450, 330, -14))), size=2, end=.8)
s.moves('anm_storage_use_amulet', items.cannon, (0, X + 50, Y - 96, 20), (.33, X, Y - 54), size=.8, end=.35)
with s.g('spr_storage_pickaxe'): s.lay(items.pickaxe, 446, 152, 1.24, 16)
with s.g('spr_storage_ancientcompass'): s.lay(items.compass, 380, 360, .9, lid=True)
with s.g('spr_storage_panel'): ui.plate(s, 136, 90, 12, 4, x=380, y=260)
with s.g('spr_storage_panel_picture'): s.fit(TASKS['bag'], 380, 260, 62)
with s.g('spr_storage_win'):
    s.glow(380, 260, 130, 110, F[3], .6)
    s.lay(items.compass, 380, 260, 1.9, lid=True)
s.save()

# What is to be found next, for the panel.
task = Sheet(80 * len(TASKS), 80)
for i, (name, thing) in enumerate(TASKS.items()):
    with task.g(name):
        task.oval(40 + 80 * i, 40, 32, None, N[0], op=.01)  # else each would be as large as its own thing
        task.fit(thing, 40 + 80 * i, 40, 62)
save_beside(task, 'zz_storage/task/things.svg')

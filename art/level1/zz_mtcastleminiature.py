"""The castle in miniature from near: the box below it opens with a signet, and its drawer is full."""
import items
import search
import things
import tower
from hiding import Hiding
from places import *

s = Place(CHAPTER['one'], (-80, -60, 840, 330), (380, 130), 900, seed=5, w=760, h=520)
LOCK = 380, 282


def here(): return s.g(at=LOCK, scale=1.04)


# What is looked for, and how it lies.
WANTED = dict(dog=(tower.dog, 548, 412, .76, -22), gnome=(tower.gnome, 176, 336, .74, -38),
    rapier=(tower.rapier, 372, 262, 1.02, 14), shamrock=(tower.shamrock, 588, 318, .62, 30),
    truck=(tower.truck, 262, 290, .74, 10), crystal13=(items.crystal, 372, 420, .86, 100))
LOOK = dict(crystal13=dict(part=1))

INSIDE = [(128, 216), (632, 216), (690, 468), (70, 468)]


def drawer():
    """Pulled out towards us."""
    s.shadow(380, 500, 390, 30, .7)
    s.p([(112, 204), (648, 204), (716, 474), (44, 474)], s.across(s.t('wood', .74), s.t('wood', .4)),
        s.t('wood', .02), 4)
    s.p(INSIDE, s.down(s.t('cloth', .16), s.t('cloth', .36)), s.t('wood', .02), 3)


def stuff():
    """Many things of a child who lived here."""
    with s.inside(INSIDE):
        # Each wanted thing lies on something of its own colour.
        for x, y, turn, w, h, colour in ((160, 330, 10, 200, 170, '#a8343a'), (560, 250, -8, 300, 110, '#8a9098'),
                (400, 250, 12, 260, 100, '#b3a27c'), (560, 420, -14, 260, 130, '#94602f'),
                (262, 296, 8, 190, 110, '#9c6a38'), (372, 420, -20, 190, 120, '#b8468e'),
                (600, 322, 16, 170, 110, '#4c9445'), (200, 430, 4, 200, 70, '#46607c')):
            s.lay(things.cloth, x, y, 1, turn, col=colour, w=w, h=h, dots=False)
        floor = search.Floor(s, 92, 220, 576, 244)
        for thing, x, y, size, turn, *look in ((things.book, 470, 330, .72, 8, dict(col='#34506c')), (things.fiddle,
                590, 396, .7, 64), (things.bottle, 640, 290, .66, 70, dict(col='#3f7a3c')), (things.flute, 420, 236, .9,
                14), (things.fruit, 140, 288, .6, 0, dict(col='#a8402c')), (things.glove, 470, 416, .66, 70,
                dict(col='#94602f')), (things.book, 318, 350, .6, -24, dict(col='#8a5a30')), (things.casket, 214, 240,
                .56, -6), (things.open_book, 240, 380, .6, 12), (things.globe, 560, 262, .6, 10), (things.card, 424,
                376, .56, 24), (things.pawn, 650, 440, .7, 30), (things.plate, 500, 268, .5, 0)):
            floor.lay(thing, x, y, size, turn, **dict(*look))
        floor.stuff(34, 22, 4, without=(things.dagger, things.knife, things.anchor, things.horse, things.sabre,
            things.gem) + tuple(floor.own))  # each could pass for what is looked for, or for a sign
        s.p(rect(60, 210, 700, 252), s.down((s.m['dark'], .6), (s.m['dark'], 0)))


def front():
    """Its board, with the lock."""
    s.p([(40, 470), (720, 470), (720, 516), (40, 516)], s.down(s.t('wood', .82), s.t('wood', .48)), s.t('wood', .02), 4)
    s.oval(380, 493, 40, 19, s.slant(s.t('gold', .95), s.t('gold', .4)), s.t('gold', .02), 3)


def pulled(full, out):
    """The full drawer; at 1 it has come all the way, and is searched."""
    wide = .62 + .38 * out
    with s.g(at=(380, 204), scale=(wide, out)), s.g(at=(-380, -204)): s.out += full
    with s.g(at=(380, 200 + 270 * out), scale=(wide, 2.26 - 1.26 * out)), s.g(at=(-380, -470)): front()


def wall():
    """The room's window is beyond the left edge. Its light passes behind the towers."""
    s.shell('stone', 'flags', 'plain', wall_lit=.42, wall_tall=58)
    s.p(rect(0, 0, 760, 520), s.across((s.m['dark'], 0), (s.m['dark'], .5)))
    s.ray((-60, -60), (560, 330), 150, 330, op=.42)
    s.glow(400, 150, 330, 190, s.m['light'], .3)


def table_top():
    s.p([(-30, 322), (790, 322), (880, 540), (-120, 540)], s.grad('radial', 'cx="62%" cy="6%" r="90%"',
        ('#8a6a5c', '#54342c', '#20141c')), s.t('wood', .02), 4)
    for x0, x1 in ((180, 110), (380, 376), (580, 640)): s.p([(x0, 324), (x1, 520)], 'none', s.t('wood', .1), 3)
    s.shadow(360, 372, 330, 34, .8)


def siege():
    """A child has left his army here. It has not got in."""
    for x, y, turn in ((76, 410, 0), (112, 424, 0), (148, 412, 0), (68, 446, 0), (128, 452, 84), (96, 466, 0)):
        with s.g(at=(x, y), turn=turn):
            if not turn: s.shadow(6, 1, 18, 5, .6)
            s.p('M-9 0Q-8 -12 -6 -22H6Q8 -12 9 0Z', s.across('#b06a5c', '#5a343a'), '#0c0810', 2)
            s.oval(0, -28, 6.4, None, s.across('#d4ccd0', '#746c80'), '#0c0810', 2)
            s.p([(9, 0), (9, -42)], 'none', '#0c0810', 4)
            s.p([(9, 0), (9, -42)], 'none', '#b8a89c', 1.8)


def near_column():
    s.p('M-20 -10H34Q28 200 40 530H-20Z', s.across('#0c1626', '#22344e'), '#04070f', 4)
    s.p('M33 -10Q27 200 39 530', 'none', '#8fc0d4', 2.4, .5)


with s.g('zz_mtcastleminiature'):
    wall()
    table_top()
    with here():
        s.p([(-235, -73), (-214, -96), (214, -96), (235, -73)], s.across(s.t('wood', .6), s.t('wood', .9)),
            s.t('wood', .02), 4)
        tower.casket_front(s, False)
        s.p(rect(-200, -50, 200, 52), s.down(s.m['dark'], s.t('wood', .12)), s.t('wood', .02), 4)
    s.glow(760, 420, 300, 220, s.m['lamp'][2], .4)  # the machine's fire
    lit_from(s, 410, 210, None, .8, 86)
    with s.g(op=.8): siege()
    with s.g(at=(380, 126), scale=.84): tower.small_castle(s)
    near_column()
with s.g('anm_mtcastleminiature_hh_ring'):
    for glow in (0, .8, 0):
        with s.still(), here():
            tower.casket_front(s)
            if glow: s.glow(0, 0, 90, 90, s.m['lamp'][4], glow)
with s.g('anm_mtcastleminiature_use_ring'):
    with s.still(0), here(): tower.casket_front(s)
    before, s.out = s.out, []
    drawer()
    stuff()
    full, s.out = s.out, before  # drawn once, since chance would fill it otherwise each time
    for i, out in enumerate(in_steps(.1, 1)):
        with s.still(.74 + i * .032): pulled(full, out)
s.moves('anm_mtcastleminiature_use_ring', items.signet, (0, 0, 90, 30), (.3, 0, 18, 0), (.45, 0, 18, 0), (.7, 0, 18, 60),
    size=1.3, at=LOCK, scale=1.04, end=.75)
hiding = Hiding(s, 'mtcastleminiature')
for name, where in WANTED.items(): hiding.wanted(f'ho_{name}_1', *where, **LOOK.get(name, {}))
with s.g('spr_mtcastleminiature_ho_over'), s.inside(INSIDE):
    across = lambda name, *more, **look: hiding.across(f'ho_{name}_1', *more, **look)
    across('dog', 150, things.scroll, .62, 66, .86)
    across('dog', 60, things.tassel, .6, -50, .95)
    across('gnome', 80, things.open_book, .5, 30, 1.05)
    across('gnome', 200, things.candle, .56, 40, 1, col='#a8452c')
    across('rapier', 0, things.plate, .4, 0, .55)
    across('rapier', 12, things.key, .62, 80, 1, m='brass')
    across('shamrock', 200, things.pencil, .7, 70, .8, col='#3a5a4c')
    across('shamrock', 60, things.fruit, .42, 10, 1.05)
    across('truck', 20, things.brush, .66, 60, .9)
    across('truck', 120, things.biscuit, .5, 0, 1)
    across('crystal13', 170, things.card_back, .5, 20, 1.05)
    across('crystal13', 20, things.spoon, .6, 70, 1.05)
with s.g('spr_mtcastleminiature_win'):
    s.glow(380, 260, 130, 110, '#ff9ad8', .6)
    s.lay(items.crystal, 380, 313, 1.9, part=1)  # the middle of that piece
with s.g('spr_mtcastleminiature_wheelhandle'): s.lay(items.crank, 672, 424, 1.06)
s.save()

# What is to be found next, for the panel.
task = Sheet(80 * len(WANTED), 80)
for i, (name, (thing, *_)) in enumerate(WANTED.items()):
    with task.g(name): task.on_card(thing, 40 + 80 * i, 40, **LOOK.get(name, {}))
save_beside(task, 'zz_mtcastleminiature/task/things.svg')

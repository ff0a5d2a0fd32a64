"""The service room from near: curtains before a locked door, and a full bag behind it."""
import aboard
import items
import things
from hiding import Hiding
from places import *
from search import Floor

s = Place(CHAPTER['one'], (-40, -60, 800, 452), (380, 250), 900, seed=5, w=760, h=520)
X, FOOT, W, H = 372, 452, 216, 356  # the doorway


def scenery():
    s.shell('wood', 'chequer', 'plain', wall_lit=.46, floor_mat='paper', floor_mat2='wood', floor_lit=.34,
        floor_dark=.2, floor_size=70)
    surround(s, X, FOOT, W, H, f=20)
    with s.inside(arched(X, FOOT, W, H)): cupboard_within()
    s.p(arched(X, FOOT, W, H), 'none', s.t('wood', .02), 3)
    for a in (-1, 1): curtain(s, X + a * 164, 74, 74, 384, 'cloth', a, 6)
    pelmet()
    with s.g(at=(690, 190), scale=1.35): candlestick(s, 0, 0, 64, 2, lit=False)
    for a in (-13, 13): flame(s, 690 + a, 122, 24, False)
    s.glow(690, 120, 200, 170, s.m['lamp'][3], .5)


def when_the_ship_struck():
    """A steward has let his tray fall. From the right, where the ice is, a cold light creeps over the floor."""
    s.p([(800, 470), (800, 540), (250, 540), (520, 462)], s.across((s.m['light'], 0), (s.m['light'], .34)))
    s.shadow(160, 500, 110, 12, .7)
    s.oval(158, 492, 86, 15, s.across(s.t('iron', .24), s.t('iron', .56), s.t('iron', .3)), s.t('iron', .02), 2.6)
    s.oval(158, 490, 70, 10, 'none', s.t('iron', .7), 1.6, .7)
    for x, y, turn in ((118, 478, 78), (196, 474, -84), (236, 494, 96)):
        with s.g(at=(x, y), turn=turn):
            s.p('M-9 -26Q-9 -6 0 -4Q9 -6 9 -26Z', s.across('#8aa4b4', '#3c5464'), '#101820', 1.8, .8)
            s.p('M0 -4V16M-8 17H8', 'none', '#101820', 4)
            s.p('M0 -4V16M-8 17H8', 'none', '#6a8494', 2)


def banister():
    """Of the stairs, beside us."""
    s.p('M-30 300Q20 300 40 250V226H76V540H-30Z', '#05060a', op=.5)
    s.p(rect(28, 214, 70, 540), s.across('#6a4428', '#2c1a18', '#120c12'), '#05060a', 4)
    s.p(rect(20, 204, 78, 224), s.across('#8a5c34', '#2c1a18'), '#05060a', 3)
    s.oval(49, 178, 31, None, s.grad('radial', 'cx="68%" cy="30%" r="78%"', ('#ffe0a0', '#a8742c', '#3a2210')),
        '#05060a', 3.4)
    s.p('M-20 246L24 232V258L-20 274Z', '#4c3020', '#05060a', 3)
    s.p(rect(-9, 262, 1, 540), '#2c1c18', '#05060a', 3)


def cupboard_within():
    """Shelves with what stewards need."""
    l, r, t = X - W / 2, X + W / 2, FOOT - H
    s.p(rect(l - 4, t - 4, r + 4, FOOT + 4), s.down(s.t('wood', .12), s.t('wood', .3)))
    for x in range(int(l), int(r), 36): s.p([(x, t), (x, FOOT)], 'none', s.t('wood', .06), 2, .7)
    for y, row in ((186, ('cloth2', 'paper', 'paper', 'leaf', 'clay')), (282, ())):
        s.p(rect(l, y, r, y + 12), s.down(s.t('wood', .62), s.t('wood', .34)), s.t('wood', .03), 1.6)
        s.p(rect(l, y + 12, r, y + 26), s.down((s.m['dark'], .5), (s.m['dark'], 0)))
        for k, mat in enumerate(row):
            x, h = l + 10 + k * 41, (26, 40, 32, 46, 36)[k]
            for j in range(int(h / 9)):
                s.p(rect(x, y - 9 - j * 9, x + 34, y - j * 9), s.across(s.t(mat, .56), s.t(mat, .34)), s.t(mat, .05),
                    1.2)
    s.p(rect(l, 434, r, FOOT + 4), s.down(s.t('wood', .42), s.t('wood', .26)))
    s.p(rect(l - 4, t - 4, r + 4, t + 50), s.down((s.m['dark'], .7), (s.m['dark'], 0)))
    s.glow(X, 340, 150, 120, s.m['lamp'][3], .26)


def pelmet():
    x0, x1, y, k = X - 216, X + 216, 54, 54
    s.p(f'M{x0} {y} H{x1} V{y + 34} ' + f'q{-k / 2} 30 {-k} 0 ' * 8 + 'Z',
        s.down(s.t('cloth', .75), s.t('cloth', .5), s.t('cloth', .3)), s.t('cloth', .04), 2.4)
    s.p(f'M{x1} {y + 29} ' + f'q{-k / 2} 30 {-k} 0 ' * 8, 'none', s.t('gold', .72), 5)
    for d, w, v in ((0, 18, .03), (-1, 13, .7), (-5, 3, .96)):
        s.p([(x0 - 12, y + d), (x1 + 12, y + d)], 'none', s.t('gold', v), w)


def leaf(turn=0):
    """The door, shut or turned towards us."""
    if not turn: return leaf_of(s, X, FOOT, W, H, lit=.54, knob=0)
    with s.wall(X), s.turned(X - W / 2, 0, -turn): leaf_of(s, W / 2, FOOT, W, H, lit=.54)


def lock():
    s.p(rect(X + 62, 248, X + 102, 324), s.slant(s.t('gold', .95), s.t('gold', .4)), s.t('gold', .02), 2.4)
    s.oval(X + 82, 270, 13, None, s.round(s.t('gold', 1), s.t('gold', .7), s.t('gold', .35)), s.t('gold', .02), 2)
    s.oval(X + 82, 298, 5.4, None, s.m['dark'])
    s.p([(X + 79, 298), (X + 85, 298), (X + 88, 315), (X + 76, 315)], s.m['dark'])


def drapes(part):
    """Two halves, closed at 0 and gathered at 1."""
    for a in (-1, 1):
        w = 216 - 142 * part
        curtain(s, X + a * (216 - w / 2), 74, w, 384, 'cloth', a if part > .8 else 0, 9)
        if part < .8:
            x0, x1 = sorted((X + a * 216, X + a * (216 - w)))
            dark = lambda x: (s.m['dark'], max(0, .62 - (x - X + 216) / 560))
            s.p(rect(x0, 74, x1, 458), s.across(dark(x0), dark(x1)))
            s.p(rect(x0, 300, x1, 458), s.down((s.m['dark'], 0), (s.m['dark'], .4)))
    pelmet()


def bag(opened=0):
    s.shadow(X, 436, 100, 14, .6)
    if opened:
        s.p(smooth([(X - 64, 372), (X - 30, 350), (X + 6, 362), (X + 40, 346), (X + 66, 374)]) + ' Z',
            s.down(s.t('cloth', .8), s.t('cloth', .4)), s.t('cloth', .03), 2)
    s.lay(aboard.bag, X, 384, 1.5, high=0)


# ---- The open bag, seen from above: one of each kind, between scarves and gloves.

LIES = dict(beads=(574, 396, .8, 10), cameo=(640, 250, .66, 34), clock=(262, 366, .8, -16), month=(346, 164, .7, 160),
    ribbon=(262, 214, .74, -40), sun=(446, 404, .62, 10), warmclothesplus=(470, 250, 1.16, -24))
KINDS = aboard.IN_THE_BAG | dict(warmclothesplus=items.warm_coat)
LIKE_WANTED = (things.watch, things.pearls, things.star, things.starfish, things.compass, things.crab,
    things.anchor, things.pistol, things.lantern, things.wheel, things.fish, things.coral, things.hammer, things.axe)
OUTER = [(206, 150), (300, 104), (440, 92), (590, 104), (690, 160), (716, 276), (684, 396), (570, 452), (430, 462),
    (280, 450), (190, 392), (168, 270)]
INNER = smooth([(444 + (x - 444) * .9, 276 + (y - 276) * .87) for x, y in OUTER], True)


def open_bag():
    s.shadow(444, 300, 330, 230, .8)
    s.wire('M330 104Q340 40 444 38Q548 40 560 104', 16, '#8a4b2a', 2.4)
    s.solid(smooth(OUTER, True), '#8a4b2a', 3)
    s.p(INNER, s.round(s.t('cloth2', .5), s.t('cloth2', .34), s.t('cloth2', .12)), s.t('wood', .02), 3)
    s.p(smooth([(444 + (x - 444) * .95, 276 + (y - 276) * .93) for x, y in OUTER], True), 'none', '#f0c890', 2.4, .6)
    with s.inside(INNER):
        # Each wanted thing lies on something of its own colour.
        for x, y, t, w, h, c in ((290, 380, 18, 260, 190, '#a8803c'), (610, 270, -24, 250, 230, '#a86a4c'),
                (300, 200, 8, 300, 170, '#2f7a6c'), (560, 410, -8, 300, 150, '#cfc4ac'), (470, 250, 12, 270, 210, '#a8323a'),
                (360, 130, -4, 220, 90, '#9aa2aa')):
            s.lay(things.cloth, x, y, 1, t, col=c, w=w, h=h, dots=False)
        floor = Floor(s, 186, 108, 520, 340)
        for row in ((things.book, 208, 276, .74, 74, '#2f6a5c'), (things.glove, 396, 346, .72, 60, '#a8323a'),
                (things.plate, 424, 140, .56, 0), (things.book, 566, 146, .8, 12, '#7a2f2a'), (things.open_book, 664,
                336, .66, -20), (things.ball, 690, 200, .5, 0), (things.hourglass, 210, 344, .62, 70), (things.bottle,
                346, 424, .7, 64), (things.razor, 336, 300, .7, -30), (things.brush, 226, 166, .7, -50), (things.coins,
                300, 404, .7, 0), (things.coins, 224, 410, .6, 0), (things.flute, 560, 320, .8, 66), (things.scroll,
                494, 166, .9, 12, '#b99a6a'), (things.shell, 630, 408, .6, 20), (things.plate, 506, 408, .52, 0)):
            thing, x, y, size, turn, *col = row
            floor.lay(thing, x, y, size, turn, **dict(col=col[0]) if col else {})
        floor.stuff(26, 16, 11, without=LIKE_WANTED)


def over():
    """What lies across the edges of the wanted things, and the shade under the bag's rim."""
    across = lambda name, *more, **look: hiding.across(f'ho_{name}_1', *more, **look)
    with s.inside(INNER):
        s.lay(things.cloth, 506, 322, 1, 24, col='#a8323a', w=190, h=64, dots=False)
        across('warmclothesplus', 205, things.book, .62, 30, .9, col='#8c2b34')
        across('warmclothesplus', 330, things.glove, .7, -120, .95)
        across('ribbon', 20, things.book, .5, 20, 1, col='#2f6a5c')
        across('ribbon', 200, things.pencil, .7, 60, .7)
        across('clock', 70, things.coins, .6, 0, 1.25)
        across('clock', 200, things.pencil, .7, 70, .95)
        across('month', 200, things.spoon, .8, 70, 1)
        across('beads', 20, things.shell, .5, 40, .9)
        across('beads', 190, things.card, .56, -24, .9)
        across('cameo', 160, things.key, .6, 70, .8)
        across('cameo', 60, things.pouch, .5, 10, 1)
        across('sun', 200, things.candle, .66, 62, .9)
        across('sun', 20, things.twine, .46, 0, 1)
        s.p(INNER, s.round((0, s.m['dark'], 0), (.6, s.m['dark'], .04), (.88, s.m['dark'], .26), (1, s.m['dark'], .56)))


with s.g('zz_serviceroom'):
    scenery()
    # The candles stand on the right.
    lit_from(s, 650, 130, s.m['lamp'][3], reach=96)
    when_the_ship_struck()
    banister()
with s.g('spr_serviceroom_hammer'): s.lay(things.hammer, 648, 484, .92, 82, high=0)
with s.g('spr_serviceroom_warmclothes'): bag()
with s.g('anm_serviceroom_open_bag'):
    with s.still(): bag()
    with s.still(): bag(1)
with s.g('spr_serviceroom_door'): leaf()
with s.g('anm_serviceroom_open_door'):
    with s.still(0):
        leaf()
        lock()
    for k in range(1, 11):
        with s.still(.4 + .05 * k): leaf(104 * k / 10)
s.moves('anm_serviceroom_open_door', items.service_key, (0, X + 150, 300, 180), (.2, X + 100, 300, 180), (.42, X + 100,
    300, 180), size=.9, end=.45)
with s.g('anm_serviceroom_hh_door'): lock()
with s.g('anm_serviceroom_curtain'): drapes(0)
with s.g('anm_serviceroom_curtain1'):
    for part in (0, .12, .24, .36, .48, .6, .72, .81, .9, 1):
        with s.still(): drapes(part)
with s.g('spr_serviceroom_drapetie'):
    s.p(f'M{X - 62} 262 Q{X} 284 {X + 62} 262', 'none', s.t('gold', .02), 18)
    s.p(f'M{X - 62} 262 Q{X} 284 {X + 62} 262', 'none', s.t('gold', .66), 13)
    s.lay(items.curtain_tie, X, 312, 1.2, high=0)
with s.g('spr_serviceroom_ho'): open_bag()
hiding = Hiding(s, 'serviceroom')
for name, where in LIES.items(): hiding.wanted(f'ho_{name}_1', KINDS[name], *where, high=0)
with s.g('grd_serviceroom_ho_over'): over()
with s.g('spr_serviceroom_win'):
    s.glow(380, 260, 130, 100, s.m['lamp'][3], .5)
    s.lay(items.warm_coat, 380, 260, 1.6)
s.save()

# What is to be found next, for the panel.
task = Sheet(80 * len(LIES), 80)
for i, name in enumerate(LIES):
    with task.g(name): task.on_card(KINDS[name], 40 + 80 * i, 40)
save_beside(task, 'zz_serviceroom/task/things.svg')

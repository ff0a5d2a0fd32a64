"""The service room from near: curtains before a locked door, and a full bag behind it."""
import aboard
import things
from places import *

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
    pelmet()


def bag(opened=0):
    s.shadow(X, 436, 100, 14, .6)
    if opened:
        s.p(smooth([(X - 64, 372), (X - 30, 350), (X + 6, 362), (X + 40, 346), (X + 66, 374)]) + ' Z',
            s.down(s.t('cloth', .8), s.t('cloth', .4)), s.t('cloth', .03), 2)
    s.lay(aboard.bag, X, 384, 1.5, high=0)


# ---- The open bag, seen from above: one of each kind, between scarves and gloves.

LIES = dict(beads=(366, 372, 1.05, -10), cameo=(618, 208, .96, 14), clock=(254, 246, 1, -16), month=(508, 366, .86, 10),
    ribbon=(392, 168, 1, -12), sun=(630, 352, .88, 0), warmclothesplus=(436, 268, 1.42, -6))


def open_bag():
    outer = [(206, 150), (300, 104), (440, 92), (590, 104), (690, 160), (716, 276), (684, 396), (570, 452), (430, 462),
        (280, 450), (190, 392), (168, 270)]
    inner = [(444 + (x - 444) * .9, 276 + (y - 276) * .87) for x, y in outer]
    s.shadow(444, 300, 330, 230, .8)
    s.wire('M330 104Q340 40 444 38Q548 40 560 104', 16, '#8a4b2a', 2.4)
    s.solid(smooth(outer, True), '#8a4b2a', 3)
    s.p(smooth(inner, True), s.round(s.t('cloth2', .5), s.t('cloth2', .34), s.t('cloth2', .12)), s.t('wood', .02), 3)
    s.p(smooth([(444 + (x - 444) * 1.05, 276 + (y - 276) * 1.06) for x, y in inner], True), 'none', '#f0c890', 2.4, .6)
    with s.inside(smooth(inner, True)):
        for x, y, t, w, h, c in ((300, 350, 18, 250, 170, '#4a6f8c'), (590, 270, -24, 240, 190, '#c9b58a'),
                (400, 190, 8, 330, 120, '#58764e'), (500, 400, -8, 260, 110, '#7a4a6c')):
            s.lay(things.cloth, x, y, 1, t, col=c, w=w, h=h, dots=False)
        s.lay(things.book, 282, 330, .9, 24, col='#3f5c50')
        s.lay(things.brush, 548, 178, 1, -24)
        s.lay(things.bottle, 560, 408, .8, 74, col='#7a5a8c')


with s.g('zz_serviceroom'): scenery()
with s.g('spr_serviceroom_hammer'): s.lay(things.hammer, X - 54, 246, .92, 74, high=0)
with s.g('spr_serviceroom_warmclothes'): bag()
with s.g('anm_serviceroom_open_bag'):
    with s.still(): bag()
    with s.still(): bag(1)
with s.g('spr_serviceroom_door'): leaf()
with s.g('anm_serviceroom_open_door'):
    with s.still():
        leaf()
        lock()
        s.lay(things.key, X + 120, 300, .9, 180, high=0)
    for turn in (40, 80, 104):
        with s.still(): leaf(turn)
with s.g('anm_serviceroom_hh_door'): lock()
with s.g('anm_serviceroom_curtain'): drapes(0)
with s.g('anm_serviceroom_curtain1'):
    for part in (0, .4, .75, 1):
        with s.still(): drapes(part)
with s.g('spr_serviceroom_drapetie'):
    s.p(f'M{X - 62} 262 Q{X} 284 {X + 62} 262', 'none', s.t('gold', .02), 18)
    s.p(f'M{X - 62} 262 Q{X} 284 {X + 62} 262', 'none', s.t('gold', .66), 13)
    s.lay(aboard.drape_tie, X, 312, 1.2, high=0)
with s.g('spr_serviceroom_ho'): open_bag()
for name, (x, y, size, turn) in LIES.items():
    with s.g(f'spr_serviceroom_ho_{name}_1'): s.lay(aboard.IN_THE_BAG[name], x, y, size, turn, high=0)
with s.g('spr_serviceroom_win'):
    s.glow(380, 260, 130, 100, s.m['lamp'][3], .5)
    s.lay(aboard.warm_coat, 380, 260, 1.6)
s.save()

# What is to be found next, for the panel.
task = Sheet(80 * len(LIES), 80)
for i, name in enumerate(LIES):
    with task.g(name): task.fit(aboard.IN_THE_BAG[name], 40 + 80 * i, 40, 62)
aboard.save_as(task, 'zz_serviceroom/task/things.svg')

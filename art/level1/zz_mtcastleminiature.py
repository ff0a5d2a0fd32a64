"""The castle in miniature from near: the box below it opens with a signet, and its drawer is full."""
import items
import search
import things
import tower
from places import *

s = Place(CHAPTER['one'], (-80, -60, 840, 330), (380, 130), 900, seed=5, w=760, h=520)
LOCK = 380, 282


def here(): return s.g(at=LOCK, scale=1.04)


# What is looked for, and how it lies.
WANTED = dict(dog=(tower.dog, 214, 262, .72, -14), gnome=(tower.gnome, 560, 402, .72, 62),
    rapier=(tower.rapier, 408, 300, 1, -18), shamrock=(tower.shamrock, 318, 416, .62, 20),
    truck=(tower.truck, 592, 268, .68, 14), crystal13=(items.crystal, 268, 346, .86, -64))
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
        for x, y, turn, w, h, colour in ((190, 290, 10, 240, 150, '#33485c'), (560, 300, -16, 260, 170, '#5a3a2c'),
                (380, 240, 4, 260, 90, '#44573d'), (420, 420, -6, 320, 130, '#6d4a24'),
                (160, 430, 14, 220, 120, '#5d3340'), (262, 344, -40, 130, 90, '#a04484'),
                (318, 420, 20, 120, 84, '#3f7a3c'), (600, 262, 8, 130, 80, '#a8842e')):
            s.lay(things.cloth, x, y, 1, turn, col=colour, w=w, h=h, dots=False)
        floor = search.Floor(s, 92, 220, 576, 244)
        for thing, x, y, size, turn, *look in ((things.book, 318, 250, .8, 8, dict(col='#34506c')),
                (things.open_book, 500, 340, .74, -12), (things.snail, 152, 348, .8, -6),
                (things.globe, 640, 344, .66, 10), (things.twine, 462, 250, .62, 0), (things.flute, 420, 446, 1, 4),
                (things.plate, 392, 372, .62, 0), (things.bottle, 226, 416, .66, 70, dict(col='#6b3f24')),
                (things.ball, 520, 252, .62, 0), (things.card, 344, 330, .6, 24), (things.pawn, 640, 424, .7, 30)):
            floor.lay(thing, x, y, size, turn, **dict(*look))
        floor.stuff(20, 10, 4, without=(things.dagger, things.knife, things.anchor, things.horse,
            things.gem))  # each could pass for what is looked for, or for a sign
        s.p(rect(60, 210, 700, 252), s.down((s.m['dark'], .6), (s.m['dark'], 0)))


def front():
    """Its board, with the lock."""
    s.p([(40, 470), (720, 470), (720, 516), (40, 516)], s.down(s.t('wood', .82), s.t('wood', .48)), s.t('wood', .02), 4)
    s.oval(380, 493, 40, 19, s.slant(s.t('gold', .95), s.t('gold', .4)), s.t('gold', .02), 3)


with s.g('zz_mtcastleminiature'):
    s.shell('stone', 'flags', 'plain', wall_lit=.4, wall_tall=58)
    s.p([(20, 330), (740, 330), (800, 530), (-40, 530)], s.down(s.t('wood', .46), s.t('wood', .66)),
        s.t('wood', .02), 4)
    for x0, x1 in ((200, 150), (380, 380), (560, 610)): s.p([(x0, 332), (x1, 520)], 'none', s.t('wood', .22), 3)
    s.shadow(380, 366, 300, 26, .7)
    with here():
        tower.casket_front(s, False)
        s.p(rect(-200, -50, 200, 52), s.down(s.m['dark'], s.t('wood', .12)), s.t('wood', .02), 4)
    with s.g(at=(380, 130), scale=.8): tower.small_castle(s)
    lit_from(s, 300, 250, s.m['light'], .78)
with s.g('anm_mtcastleminiature_hh_ring'):
    for glow in (0, .8, 0):
        with s.still(), here():
            tower.casket_front(s)
            if glow: s.glow(0, 0, 90, 90, s.m['lamp'][4], glow)
with s.g('anm_mtcastleminiature_use_ring'):
    for y, turn in ((70, 30), (18, 0), (18, 60)):
        with s.still(), here():
            tower.casket_front(s)
            s.lay(items.signet, 0, y, 1.3, turn, high=.5)
    with s.still():
        drawer()
        stuff()
        front()
for name, (thing, x, y, size, turn) in WANTED.items():
    with s.g(f'spr_mtcastleminiature_ho_{name}_1'): s.lay(thing, x, y, size, turn, **LOOK.get(name, {}))
with s.g('spr_mtcastleminiature_ho_over'):
    for thing, x, y, size, turn, *look in ((things.feather, 196, 286, .6, 30), (things.scroll, 372, 318, .56, 66),
            (things.key, 300, 362, .6, -30, dict(m='brass')), (things.coins, 620, 292, .5, 0),
            (things.lemon, 340, 440, .44, 20), (things.tassel, 582, 420, .5, -40)):
        s.lay(thing, x, y, size, turn, **dict(*look))
with s.g('spr_mtcastleminiature_win'):
    s.glow(380, 260, 130, 110, '#ff9ad8', .6)
    s.lay(items.crystal, 380, 260, 1.9, part=1)
with s.g('spr_mtcastleminiature_wheelhandle'): s.lay(items.crank, 672, 424, 1.06)
s.save()

# What is to be found next, for the panel.
task = Sheet(80 * len(WANTED), 80)
for i, (name, (thing, *_)) in enumerate(WANTED.items()):
    with task.g(name): task.fit(thing, 40 + 80 * i, 40, 62, **LOOK.get(name, {}))
save_beside(task, 'zz_mtcastleminiature/task/things.svg')

"""The end: a gown with nobody in it, James among his flowers, the way home, and somebody who
has kept the coffee warm."""
import archives as own
import cast
import castle
import films
import greenhouse
import items
import minded
from places import *

s = own.hall()


def silent_hall():
    """His gown lies there, and nobody is in it. What was smoke drifts away from the dagger."""
    hall = own.hall_within(s)
    own.walls(hall, .5)
    hall.finish()
    s.p(rect(0, 0, 1366, 768), s.grad('radial', 'cx="50%" cy="70%" r="62%"',
        ((0, s.m['dark'], 0), (1, s.m['dark'], .7))))
    for x, y, r in ((690, 400, 150), (610, 290, 120), (700, 200, 100), (820, 130, 80)):
        s.glow(x, y, r, r * .8, '#8a5cf0', .5)
    s.glow(683, 540, 430, 130, '#8ffff0', .5)
    empty_gown()
    s.lay(items.banishing_dagger, 816, 480, 1.8, 152)


def empty_gown():
    R = cast.DUSK
    s.shadow(660, 610, 380, 44, .8)
    d = smooth([(350, 600), (400, 560), (450, 566), (500, 510), (560, 524), (600, 478), (664, 492), (724, 486),
        (780, 530),
        (850, 540), (900, 576), (980, 590), (940, 622), (800, 616), (700, 634), (560, 620), (430, 632)], True)
    s.p(d, s.slant(R[4], (.4, R[3], 1), R[1]), cast.INK, 3.4)
    with s.inside(d):
        s.p('M560 520Q640 500 700 540Q760 590 840 640H640Q660 570 560 520Z', s.slant('#e4e9f5', '#9aa0c8', '#565a90'),
            cast.INK, 2.6)
        for fold in ('M600 484C560 530 500 560 380 606', 'M664 494C640 540 560 580 480 626',
            'M724 490C740 540 800 580 930 600',
                'M700 500C700 550 730 590 760 630', 'M520 520C500 550 450 570 400 580'):
            s.p(cast.brushed(fold, 12), R[0], op=.7)
            with s.g(at=(-6, -5)): s.p(cast.brushed(fold, 7), R[5], op=.5)
    for x, y, turn in ((500, 556, -20), (566, 522, -8)):  # silver from his shoulder
        with s.g(at=(x, y), turn=turn):
            s.p('M-50 20C-46 -26 46 -26 50 20C20 4 -20 4 -50 20Z', s.slant('#ffffff', '#a9b2cf', '#4a5080'), cast.INK,
                3)
    with s.g(at=(676, 470), turn=8):  # and his circlet
        for colour, w in ((cast.INK, 13), ('#e8d9a0', 7)):
            s.oval(0, 0, 62, 20, 'none', colour, w)
        s.p('M0 -14L9 8L30 16L9 24L0 48L-9 24L-30 16L-9 8Z', s.slant('#ffffff', '#b9a0ff', '#6a48c8'), cast.INK, 3)


def among_his_flowers():
    """At noon: the chain lies on the floor, and he waters what he has missed."""
    garden = Place(CHAPTER['extra'], (250, 60, 1116, 500), (683, 300), 800, sun=(-.6, -.6, .35), seed=6, within=s)
    greenhouse.keep_light(garden)
    greenhouse.garden(garden, .05)
    s.glow(600, 260, 520, 360, garden.m['light'], .5)
    s.lay(items.chain, 330, 596, 1.5, 74, high=.6)
    for x, y in ((1160, 420), (1060, 470), (936, 530), (826, 570)):  # their stems
        s.p(f'M{x} {y}Q{x + 20} 580 990 690', 'none', INK, 15)
        s.p(f'M{x} {y}Q{x + 20} 580 990 690', 'none', s.t('leaf', .5), 9)
    for x, y, turn in ((900, 600, 200), (1090, 590, -20), (980, 560, -70), (850, 640, 170), (1130, 650, 10)):
        leaf(s, x, y, 120, turn, .4, 'leaf', .5)
    with s.g(at=(560, 226), scale=.5):
        cast.stand(s, 'james', 'glad', ('down', ((250, 330), (338, 262))), hold=pours, turn=16)
    for colour, w in (('#2a7fa6', 17), ('#8fdcf4', 11), ('#ffffff', 4)):
        s.p('M842 376Q916 388 936 500', 'none', colour, w, .9)
    for x, y, r in ((1160, 410, 70), (1050, 470, 54), (936, 524, 64), (822, 570, 46)):
        greenhouse.blossom(garden, x, y, r)
    for x, y, r in ((900, 486, 5), (970, 478, 6), (984, 502, 4), (888, 506, 4), (956, 456, 4)):
        s.oval(x, y, r, None, '#c8f4ff', '#2a7fa6', 2)


def pours(s, x, y):
    with s.g(at=(x - 44, y + 64), turn=66, scale=(-1.7, 1.7)): greenhouse.jug(s)


def castle_sleeps():
    """The gate is shut, all windows are dark, and three friends look back once more."""
    castle.scene(s)
    castle.friends(s, ((404, 'brown', ('down', ((232, 330), (290, 404)))), (474, 'anna', ('down', 'down')),
        (544, 'james', (((222, 250), (286, 262)), 'down'))))


def home():
    """The next morning. There are four mugs."""
    there = minded.room(s, early=True)
    minded.sofa(there, 900, 560)
    minded.at_her_desk(there, 'glad', mugs=4)


with s.g('vid_battlingmorpheusext_outro'):
    for start, draw in ((None, silent_hall), (.3, among_his_flowers), (.6, castle_sleeps), (.77, home)):
        with s.still(start):
            draw()
            own.bars(s)
films.near(s, 'vid_battlingmorpheusext_outro', lambda: films.mist(s, '#8a5cf0', .4),
    lambda: films.leaves(s, s.m['leaf'], (-1,)),
    lambda: castle.meadow(s), (films.behind(s, 'brown', 810, 470, .5), films.behind(s, 'james', 1064, 462, .52),
        films.behind(s, 'anna', 946, 490, .5)))
s.save()

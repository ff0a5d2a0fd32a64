"""The hatch from near: a shaft, and water far below."""
import items
from places import *

s = Place(CHAPTER['three'], (60, 40, 360, 300), (210, 110), 500, seed=8, w=420, h=360)
HOLE = [(64, 62), (356, 62), (396, 316), (24, 316)]


def shaft():
    """Each course of stone lies deeper, and darker."""
    s.p(HOLE, s.m['dark'])
    with s.inside(HOLE):
        for i in range(6):
            t, y = .6 - .1 * i, 62 + 30 * i
            s.p(rect(40 + i * 10, y, 380 - i * 10, y + 32), s.t('stone', t), s.t('stone', .03), 2)
            for k in range(5):
                x = 60 + k * 74 + i % 2 * 34
                s.p([(x, y), (x, y + 30)], 'none', s.t('stone', .03), 2)
        for k in (-1, 1):
            side = [(210 + k * x, y) for x, y in ((146, 62), (92, 246), (92, 330), (190, 330))]
            s.p(side, s.t('stone', .22 - k * .06), s.t('stone', .03), 2)
        s.p([(118, 240), (302, 240), (302, 330), (118, 330)], s.down('#0c3440', '#2f8c9c'))
        for x, y in ((150, 262), (214, 280), (170, 300), (246, 258)):
            s.p(f'M{x} {y}q12 -7 24 0t24 0', 'none', '#9fe8ee', 3, .7)


def rim():
    """Slabs around it, as thick as a hand."""
    s.p('M0 0H420V360H0Z' + line(HOLE[::-1]), s.slant(s.t('stone', .76), s.t('stone', .5), s.t('stone', .36)),
        s.t('stone', .02), 3)
    for a, b in (((64, 62), (30, 0)), ((356, 62), (390, 0)), ((24, 316), (0, 344)), ((396, 316), (420, 344)),
            ((46, 180), (0, 180)), ((374, 180), (420, 180))): s.p([a, b], 'none', s.t('stone', .06), 3)
    s.p(HOLE, 'none', s.t('stone', .92), 3, .7)


def hooks(glow=0):
    for x in (222, 298):
        s.p(f'M{x} 44V64Q{x} 78 {x + 10} 74', 'none', s.t('iron', .02), 11)
        s.p(f'M{x} 44V64Q{x} 78 {x + 10} 74', 'none', s.t('iron', .72), 7)
    if glow: s.glow(262, 66, 80, 44, s.m['lamp'][4], glow)


def ladder(low):
    """Down to `low`."""
    for x in (226, 300): s.wire(f'M{x} 58Q{x + 6} {low / 2:.0f} {x - 4} {low}', 8, '#d3b47c')
    for y in range(84, low, 34): s.wire(f'M216 {y}Q262 {y + 5} 308 {y}', 11, '#a0683c')


def place():
    with s.g('zz_hatchinfloor'):
        shaft()
        rim()
        s.p([(70, 196), (148, 196), (140, 226), (62, 226)], s.t('stone', .7), s.t('stone', .02), 2.6)
    with s.g('anm_hatchinfloor_hh_for_ladder'):
        for glow in (0, .8, 0):
            with s.still(): hooks(glow)
    with s.g('anm_hatchinfloor_using_of_ladder1'):
        for low in (100, 170, 190):
            with s.still(): ladder(low)
    with s.g('anm_hatchinfloor_using_of_ladder2'):
        for low in (110, 200, 300):
            with s.still(): ladder(low)
    with s.g('spr_hatchinfloor_ironheart35'): s.lay(items.heart_piece, 92, 176, 1.5, which=3)
    s.save()


place()

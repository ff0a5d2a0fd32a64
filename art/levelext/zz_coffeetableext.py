"""The coffee table from near: a lemon on its plate, and a cup that wants to be wound up."""
import corridor as own
import items
import shade
import things
from places import *

s = own.near(5)
LEMON, CUP = (372, 372), (592, 262)


def table_top():
    """A runner lies across it, and moonlight falls past the curtain."""
    own.stone_wall(s)
    with s.quiet(.25, .6): banner(s, 470, -20, 110, 200, 'cloth2')
    s.p(rect(-10, -10, 60, 260), s.across('#a9c8e0', s.t('sky', .86)))
    s.p([(30, -10), (30, 260)], 'none', s.t('wood', .3), 7)
    curtain(s, 116, -30, 150, 600, 'cloth', 0, 6, .5)
    edge = lambda k, y: 60 - 90 * (y - 250) / 220 + (640 + 180 * (y - 250) / 220) * k
    s.p([(60, 250), (700, 250), (790, 470), (-30, 470)], s.slant(s.t('wood', .86), s.t('wood', .7), s.t('wood', .5)),
        s.t('wood', .03), 3)
    for y in (292, 344, 404): s.p([(edge(0, y), y), (edge(1, y), y)], 'none', s.t('wood', .28), 3)
    for i in range(26):
        y = 262 + i * 53 % 200
        k = (i * 37 % 90) / 100
        s.p(f'M{n(edge(k, y))} {y}q34 -4 {60 + i % 3 * 18} 0', 'none', s.t('wood', .4), 1.6, .6)
    strip = lambda k, m: [(edge(k, 250), 250), (edge(m, 250), 250), (edge(m, 470), 470), (edge(k, 470), 470)]
    s.p(strip(.29, .67), s.down(s.t('cloth', .62), s.t('cloth', .42)), s.t('cloth', .05), 2.6)
    for k, m in ((.305, .32), (.64, .655)): s.p(strip(k, m), s.t('gold', .66))
    for y in (296, 446):
        x, h = edge(.48, y), 12 + (y - 250) / 20
        s.p([(x, y - h), (x + 2.4 * h, y), (x, y + h), (x - 2.4 * h, y)], 'none', s.t('gold', .7), 3)
    s.p(rect(-30, 468, 790, 530), s.down(s.t('wood', .66), s.t('wood', .3)), s.t('wood', .03), 3)
    x0, x1 = edge(.29, 470), edge(.67, 470)
    s.p([(x0, 468), (x1, 468), (x1, 512), (x0, 512)], s.down(s.t('cloth', .5), s.t('cloth', .3)), s.t('cloth', .05),
        2.6)
    s.p([(x0, 500), (x1, 500)], 'none', s.t('gold', .66), 5)
    s.ray((20, -40), (430, 520), 60, 300, op=.3)


def plate():
    x, y = LEMON
    s.shadow(x + 4, y + 16, 104, 30, .5)
    s.oval(x, y + 8, 98, 34, s.slant('#f4f1e2', '#b9c4b2'), s.t('iron', .1), 2.6)
    s.oval(x, y + 6, 68, 21, s.slant('#d5dac8', '#f6f3e6'), s.t('iron', .5), 1.6)


def lemon(): s.lay(things.lemon, LEMON[0], LEMON[1] - 18, 1.7, high=.4)
def cup(**look): s.lay(own.clockwork_cup, *CUP, 1.26, high=.6, **look)


def cut():
    x, y = LEMON
    with s.g('anm_coffeetableext_use_knife'):
        for up, turn in in_steps((96, -50), (14, -84)):
            with s.still():
                lemon()
                s.lay(items.knife, x + 6, y - 18 - up, 1.3, turn)
        with s.still():
            halves()
            s.lay(items.knife, x + 6, y - 30, 1.3, -86)
        with s.still(): halves()


def halves():
    other_half()
    half()
    pips()


def other_half(): s.lay(items.half_lemon, LEMON[0] + 62, LEMON[1] - 14, .62, 150, high=.4)
def half(): s.lay(items.half_lemon, LEMON[0] - 46, LEMON[1] - 12, .84, high=.4)
def pips(): s.lay(items.seeds, LEMON[0] + 14, LEMON[1] + 10, .6, high=.3)


def juice():
    s.oval(LEMON[0] - 44, LEMON[1] + 12, 40, 11, '#efe08a', '#b8a040', 1.4, .9)


def wound_up():
    with s.g('anm_coffeetableext_use_handle'):
        for away in in_steps(60, 0):
            with s.still():
                cup()
                s.lay(items.winding_key, CUP[0] - away, CUP[1] + away, 1.1)
        with s.still(): cup(key=True)
        with s.still(): cup(key=True, opened=True)


with s.g('zz_coffeetableext'):
    with s.g('spr_coffeetableext_table'): table_top()
    shade.pool(s, 360, 280, 78, .78)
    with s.g('obj_coffeetableext_plate'): plate()
with s.g('spr_coffeetableext_screwext'): s.lay(items.screw, 92, 400, 1, 68, high=.6)
with s.g('spr_coffeetableext_figurineshards1ext'): s.lay(items.archivist_head, 206, 330, 1.34, 24, high=.6)
with s.g('anm_coffeetableext_hh_knife'):
    own.answers(s, lemon, [(LEMON[0] - 3, LEMON[1] - 58), (LEMON[0] + 3, LEMON[1] - 58), (LEMON[0] + 3, LEMON[1] + 16),
        (LEMON[0] - 3, LEMON[1] + 16)])
cut()
with s.g('anm_coffeetableext_use_knife_part1'): juice()
with s.g('anm_coffeetableext_use_knife_part4'): other_half()
with s.g('spr_coffeetableext_lemonhalfext'): half()
with s.g('spr_coffeetableext_seedsext'): pips()
with s.g('anm_coffeetableext_hh_handle'):
    own.answers(s, cup, f'M{CUP[0] - 8} {CUP[1] - 3}h16v16h-16Z')
wound_up()
with s.g('spr_coffeetableext_mtbadgeext'), s.inside(rect(500, 60, 690, CUP[1] - 54)):
    s.lay(items.badge, CUP[0], CUP[1] - 84, .84, high=0)
s.save()

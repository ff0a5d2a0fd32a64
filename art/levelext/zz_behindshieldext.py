"""Behind the shield: a box with a hollow for a rune, a blade stuck in a stone, and a small door with a slot."""
import items
import mtcastletower as own
import past
import thronehall
import things
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (380, 220), 900, seed=5, w=760, h=520)


def box(): return s.g(at=(150, 296))
def blade(): return s.g(at=(380, 262), scale=1.1)
def cupboard(): return s.g(at=(610, 252))


def glows(name, where, draw):
    with s.g('anm_behindshieldext_' + name):
        for glow in (0, .7, 0):
            with s.still(), where():
                draw(s)
                own.lit_up(s, 0, 10, glow)


def hollow():
    s.shell('stone', 'flags', 'plain', wall_lit=.54, wall_tall=58)
    s.p(rect(24, 44, 736, 424), s.down(s.t('stone', .12), s.t('stone', .28), s.t('stone', .4)), s.t('stone', .9), 8)
    s.p([(28, 420), (70, 356), (690, 356), (732, 420)], s.down(s.t('stone', .5), s.t('stone', .7)), s.t('stone', .04),
        3)


def place():
    with s.g('zz_behindshieldext'):
        hollow()
        with blade(): own.stump(s)
        with cupboard(): own.cupboard(s)
        s.p(rect(0, 0, 760, 520), s.across((s.m['light'], .16), (s.m['dark'], 0), (s.m['dark'], .35)))
    with s.g('spr_behindshieldext_fleurdelis1ext'): s.lay(items.lily, 84, 462, .8, -10, high=.6, half=1)
    glows('hh_box', box, own.strongbox)
    with s.g('anm_behindshieldext_open_box'):
        with s.still(), box():
            own.strongbox(s)
            s.lay(items.rune, 0, 28, .74, high=0)
        for part in (.5, 1):
            with s.still(), box(): own.strongbox(s, part)
    with s.g('spr_behindshieldext_paint2ext'): s.lay(items.paint, 112, 272, .7, high=.3, colour=items.PAINTS[1])
    with s.g('spr_behindshieldext_earthstoneext'): s.lay(items.earth_stone, 190, 276, .7, high=.3)
    glows('hh_blade', blade, own.blade)
    with s.g('anm_behindshieldext_get_blade'):
        for up in (0, 10, 60):
            with s.still(), blade(): own.blade(s, up, True)
    with s.g('spr_behindshieldext_ritualdaggerext'): s.lay(items.dagger, 380, 230, 1.5, high=.5)
    with s.g('spr_behindshieldext_paper'): s.lay(things.page, 656, 324, .6, 8, high=.3)
    with s.g('spr_behindshieldext_blackcarpext'): s.lay(items.black_carp, 610, 226, .84, high=.3)
    with s.g('spr_behindshieldext_experimentalconductorext'): s.lay(items.conductor, 574, 324, .74, high=.3)
    glows('hh_door', cupboard, own.cupboard_door)
    with s.g('anm_behindshieldext_open_door'):
        for up in (0, .4, .9):
            with s.still(), cupboard(): own.cupboard_door(s, up, True)
    with s.g('spr_behindshieldext_paper_big'): thronehall.large_page(s)
    s.save()


place()

"""The carved owl from near: its breast is in pieces, and its wings are shut away."""
import familytomb as own
import items
from places import *

s = Place(CHAPTER['two'], (-80, -60, 840, 600), (380, 230), 900, seed=7, w=760, h=520)
OWL = 380, 296


def on_owl(): return s.g(at=OWL)


def scenery():
    with s.on('back'): blocks(s, -80, 840, tall=74, lit=.4)
    s.p([(150, 90), (170, 60), (700, 60), (700, 540), (640, 540)], s.m['dark'], op=.36)  # its shadow
    with on_owl(): own.owl_panel(s)
    with s.quiet(.1, .8): plant(s, 694, -30, 250, 'ivy')
    own.candlelight(s, 250, 330)
    s.p(rect(-10, 492, 770, 530), s.across(s.t('stone', .7), s.t('stone', .14)), s.t('stone', .02), 3)
    for x, h in ((34, 120), (78, 76), (118, 44)):
        candle(s, x, 500, h, 13)
        s.glow(x, 486 - h, 70, 70, s.m['lamp'][4], .5)


def shut(light=0):
    with on_owl():
        own.breast(s)
        own.wing_covers(s)
    if light: s.glow(*OWL, 90, 90, s.m['lamp'][4], light)


def mended(apart, up):
    """With its breast whole the covers slide up, and free what is behind them."""
    with on_owl():
        own.breast(s)
        own.pieces(s, apart)
        own.wing_hollows(s)
        if up < 1: own.wing_covers(s, up)


with s.g('zz_panelpicture'):
    with s.g('spr_panelpicture_wood'): scenery()
with s.g('anm_panelpicture_hh_for_parts'):
    for light in (0, .7, 0):
        with s.still(): shut(light)
with s.g('anm_panelpicture_using_of_parts'):
    for apart, up in ((34, 0), (0, 0), (0, .5), (0, 1)):
        with s.still(): mended(apart, up)
with s.g('spr_panelpicture_developer'): s.lay(items.developer, OWL[0], OWL[1] - 2, 1.08, -8, high=.4)
for name, k in (('owlwings', -1), ('owlwings2', 1)):
    with s.g('spr_panelpicture_' + name), on_owl(): own.one_wing(s, k)
s.save()

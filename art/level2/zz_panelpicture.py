"""The carved owl from near: its breast is in pieces, and its wings are shut away."""
import familytomb as own
import items
from places import *

s = Place(CHAPTER['two'], (-80, -60, 840, 600), (380, 150), 900, seed=7, w=760, h=520)
OWL, TURN = (380, 286), 15


@contextlib.contextmanager
def on_owl():
    """The wall leaves us to the right; the candles stand at its near end."""
    with s.turned(OWL[0], 0, TURN), s.g(at=(0, OWL[1])): yield


def scenery():
    s.p(rect(0, 0, 760, 520), s.t('stone', .1))
    with s.turned(OWL[0], 0, TURN):
        blocks(s, -560, 640, tall=74, lit=.46, y0=-90, y1=620)
        s.p([(-200, -20), (300, 20), (330, 560), (-200, 560)], s.m['dark'], op=.5)  # its shadow
    with on_owl():
        s.thick(rect(-244, -268, 244, 196), 30, '#2a1410')
        own.owl_panel(s)
    with s.quiet(.1, .8): plant(s, 694, -30, 250, 'ivy')
    own.candlelight(s, 250, 330)
    ledge()
    for x, h in ((34, 120), (78, 76), (118, 44)):
        candle(s, x, 500, h, 13)
        s.glow(x, 486 - h, 70, 70, s.m['lamp'][4], .5)


def ledge():
    """Wax of three hundred years has run over it."""
    with s.turned(OWL[0], 0, TURN):
        back, front = [[s.point(x, 486, out) for x in (-560, 640)] for out in (0, 120)]
    s.p([*back, *front[::-1]], s.across(s.t('stone', .86), s.t('stone', .5), s.t('stone', .14)), s.t('stone', .02), 3)
    s.glow(90, 500, 260, 40, s.m['lamp'][4], .6)
    s.p('M16 504Q40 490 84 494Q132 490 146 504Q150 512 140 530H20Z', s.across('#f4e2bc', '#c09a70'), INK, 2)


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
    for apart, up in (*((35 - 7 * i, 0) for i in range(6)), *((0, i / 8) for i in range(1, 9))):
        with s.still(): mended(apart, up)
with s.g('spr_panelpicture_developer'), on_owl(): s.lay(items.developer, 0, -2, 1.08, -8, high=.4)
for name, k in (('owlwings', -1), ('owlwings2', 1)):
    with s.g('spr_panelpicture_' + name), on_owl(): own.one_wing(s, k)
s.save()

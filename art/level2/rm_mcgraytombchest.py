"""The family's tomb: candles under the founder's picture, a carved owl, a bench with a box, and the night outside."""
import familytomb as own
import items
import office
import things
from grounds import MCGRAY
from places import *

s = Place(CHAPTER['two'], (250, 84, 1116, 440), (683, 270), 900, seed=8)
PICTURE = (597, 112), .4  # its upper left corner, and how large
DEVICE = 812, 206
OWL = (962, 200), .38
BENCH = 992, 606
BOX = .47


def small(name):
    """What a close-up shows, seen from afar."""
    return s.g('spr_mcgraytombchest_zz_' + name)


# ---- The founder

def on_picture(): return s.g(at=PICTURE[0], scale=PICTURE[1])


def frame():
    (x, y), k = PICTURE
    w = own.WHOLE * k
    s.p(rect(x - 16, y - 12, x + w + 22, y + w + 26), s.m['dark'], op=.4)
    s.p(rect(x - 16, y - 16, x + w + 16, y + w + 16), s.slant(s.t('stone', .95), s.t('stone', .66), s.t('stone', .4)),
        s.t('stone', .02), 2.4)
    s.p(rect(x - 7, y - 7, x + w + 7, y + w + 7), s.slant(s.t('gold', .9), s.t('gold', .5)), s.t('gold', .02), 2)


def named(x, y, high, turn=0):
    """Both coffins bear the same name, in gold."""
    def letters(s, w, h, side):
        if side == 'top': return
        for i, d in enumerate(MCGRAY):
            with s.g(at=(12 + i * (w - 22) / 6, h / 2 - 4)): s.p(d, 'none', s.t('gold', .04), 1.9)
    with s.spot(x, y, turn): s.box(-48, -high - 16, 48, -high + 1, 8, 12, 'gold', .62, 1.6, letters)


def founders_tomb():
    frame()
    with on_picture():
        own.mixed(s, own.OUTER)
        own.hollow(s)
    with s.g(at=DEVICE, scale=.42): own.device(s)
    tomb(s, 683, 512, 300, 108, 84, lit=.62)
    named(683, 512, 108)
    for x in (556, 810):
        for a, h in ((-13, 30), (11, 44)): candle(s, x + a, 392, h, 6)


def after():
    """The picture in its order, its leaves open."""
    with on_picture():
        for place in own.OUTER: own.tile(s, place, *own.place_of(place))
        own.leaves(s)


def in_hollow(name, thing, x, turn, room=38):
    (a, b), k = PICTURE
    with small('foundertomb_' + name): s.fit(thing, a + x * k, b + 214 * k, room, turn)


def covered():
    """What hides the hollow: the tiles in the middle, as they lie at first."""
    with on_picture():
        s.p(rect(*own.HOLLOW), '#1a1916')
        own.mixed(s, own.INNER)


# ---- The owl

def on_owl(): return s.g(at=OWL[0], scale=OWL[1])


def owl_panel():
    with on_owl(): own.owl_panel(s)


# ---- The bench

def bench():
    x, y = BENCH
    with s.spot(x, y):
        s.grounded(272, 90, 60)
        s.box(-128, -112, 128, 0, -104, -84, 'stone', .5, 2)
        s.box(-136, -122, 136, -110, -108, -80, 'stone', .64, 2)
        for a in (-114, 80): s.box(a, -44, a + 34, 0, -76, -8, 'stone', .5, 2)
        s.box(-136, -62, 136, -44, -88, 0, 'stone', .66, 2.2)


def on_bench(): return s.g(at=(BENCH[0], BENCH[1] - 72), scale=BOX)


# ---- The place

def scenery():
    s.shell('stone', 'flags', 'vault', wall_lit=.5, floor_lit=.52)
    with s.g('grm_mcgraytombchest_mcgraycemetery_lvl2'): doorway(s, 366, w=108, h=222, rise=54, behind='night')
    with s.quiet(.3, .6):
        for x in (150, 1216):
            niche(s, s.strip(x), 300, 80, 120, 40)
            with s.facing(s.strip(x), 298, -8): bust(s, 0, 0, 66, lit=.6)
        plant(s, 492, 92, 120, 'ivy')
    carpet(s, 683, 752, 250, 1200, 'cloth2')
    s.shine(683, 320, 460, 300, None, .48)  # behind the picture: what changes in it is not lit
    with s.g('gzz_mcgraytombchest_foundertomb'), s.g('spr_mcgraytombchest_founder'): founders_tomb()
    with s.g('gzz_mcgraytombchest_panelpicture'), s.g('spr_mcgraytombchest_owl'): owl_panel()
    s.ray((330, 300), (500, 640), 90, 260, op=.3)
    with s.quiet(.2, .8), s.g('spr_mcgraytombchest_coffin'):
        tomb(s, 262, 664, 300, 84, 110, turn=24, lit=.58)
        named(262, 664, 84, 24)
    with s.g('gzz_mcgraytombchest_exedra'), s.g('spr_mcgraytombchest_bench'):
        bench()
        with on_bench(): own.stone_box(s)
    with s.quiet(.2, .7), s.g('spr_mcgraytombchest_bust'): bust(s, *pedestal(s, 1268, 700, 100, 150, lit=.3), 150, lit=.4)
    s.finish()


def states():
    with small('foundertomb_wolf'): s.lay(items.flag, 612, 364, .5, 8, high=.4)
    in_hollow('plate', items.tablet, 172, -6)
    in_hollow('tube', items.tube, 260, 60)
    with small('foundertomb_secret_patch'): covered()
    with small('foundertomb_tile'), on_picture(): own.lost_tile(s)
    with small('foundertomb_photo'), s.g(at=DEVICE, scale=.42): own.device(s, True)
    with small('foundertomb_after_patch'): after()
    with small('panelpicture_wings'), on_owl():
        for k in (-1, 1): own.one_wing(s, k)
    with small('panelpicture_wingscover'), on_owl(): own.wing_covers(s)
    with small('panelpicture_developer'), on_owl(): s.lay(items.developer, 0, 0, 1.05, -8, high=.3)
    with small('panelpicture_pieces'), on_owl(): own.pieces(s)
    with small('exedra_statue'), on_bench(): own.stone_box(s, 1, True)
    for name, x, turn, thing, look in (('ireland', -53, -6, items.ireland, {}), ('piece', 55, 8, items.panel, dict(part=1))):
        with small('exedra_' + name), on_bench(), s.inside(rect(-200, -200, 200, -100)):
            s.fit(thing, x, -138, 90, turn, **look)


with s.g('rm_mcgraytombchest'): scenery()
states()
with s.g('spr_mcgraytombchest_replace_item'): s.lay(things.candle, 322, 512, 1.15)
with s.g('spr_mcgraytombchest_collect_item'): s.lay(own.thimble, 322, 522, .76, 8)
with s.g('spr_mcgraytombchest_replace_morph_item'): s.lay(things.pebble, 488, 588, 1.8)
with s.g('spr_mcgraytombchest_collect_morph_item'): s.lay(office.cat, 488, 572, .8)
s.save()

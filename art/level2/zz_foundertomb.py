"""The founder's tomb from near: sixteen tiles show his face, and one of them is lost."""
import familytomb as own
import items
from places import *

s = Place(CHAPTER['two'], (-80, -60, 840, 470), (380, 230), 900, seed=5, w=760, h=560)
CORNER = 165.5, 5.5  # of the picture: there the tiles lie
DEVICE = (682, 214), 1.04
LOST = 433, 166


def on_picture(): return s.g(at=CORNER)
def on_device(): return s.g(at=DEVICE[0], scale=DEVICE[1])


def frame():
    x, y = CORNER
    w = own.WHOLE
    s.p(rect(x - 26, -10, x + w + 38, y + w + 34), s.m['dark'], op=.45)
    s.p(rect(x - 26, -10, x + w + 26, y + w + 24), s.slant(s.t('stone', .95), s.t('stone', .66), s.t('stone', .4)),
        s.t('stone', .02), 3)
    s.p(rect(x - 12, -10, x + w + 12, y + w + 11), s.slant(s.t('gold', .9), s.t('gold', .5)), s.t('gold', .02), 2.6)


def slab():
    """The tomb's, under the picture."""
    s.p([(0, 464), (760, 464), (790, 526), (-30, 526)], s.down(s.t('stone', .58), s.t('stone', .8)),
        s.t('stone', .02), 3)
    s.p(rect(-10, 524, 770, 570), s.down(s.t('stone', .66), s.t('stone', .36)), s.t('stone', .02), 3)
    for x, y, h in ((22, 496, 104), (640, 500, 74), (714, 496, 112)): candle(s, x, y, h, 13)


def scenery():
    with s.on('back'): blocks(s, -80, 840, tall=74, lit=.46)
    frame()
    with on_picture(): own.mixed(s)
    with on_device(): own.device(s)
    slab()
    s.p(rect(0, 0, 760, 560), s.across((s.m['light'], .08), (s.m['dark'], 0), (s.m['dark'], .3)))


def lost_tile(away=0):
    with s.g(at=(CORNER[0] + away, CORNER[1] + away)): own.lost_tile(s)


def solved():
    """The picture in its order, and the photograph in the device."""
    with on_picture(): own.ordered(s)
    with on_device(): own.device(s, True)


def board():
    """Behind the tiles, and behind the photograph of them. Its middle is that of the place: the tiles count from it."""
    with on_picture(): s.p(rect(-3, -3, own.WHOLE + 3, own.WHOLE + 3), s.slant('#0f100f', '#2c2b27'))
    s.p(rect(264, 446, 496, 557), s.down(s.t('wood', .5), s.t('wood', .24)), s.t('wood', .02), 3)


def tiles():
    """The game moves them. Steps of four pixels keep each in the middle of its measure."""
    for number in range(1, 17):
        x, y = 160.5 + (number - 1) % 4 * 108, 4.5 + (number - 1) // 4 * 108
        with s.g(f'spr_foundertomb_tile_{number}'): own.tile(s, number, x, y)
        with s.g(f'spr_foundertomb_tile_{number}_focus'):
            for colour, w in ((INK, 9), ('#ffd45c', 6)):
                s.p(rect(x + 6, y + 6, x + own.TILE - 6, y + own.TILE - 6), 'none', colour, w)


def photograph():
    """Of the whole picture."""
    s.p(rect(282, 282, 478, 538), s.slant('#fffaf0', '#d8c69c'), INK, 2.6)
    with s.g(at=(294, 294), scale=172 / own.WHOLE):
        with s.inside(rect(0, 0, own.WHOLE, own.WHOLE)): own.picture(s)
        s.p(rect(0, 0, own.WHOLE, own.WHOLE), 'none', INK, 5)
    s.p('M306 492q16 -12 30 0t30 0t30 0t30 0M306 514q12 -9 24 0t24 0t24 0', 'none', '#80674a', 3)


with s.g('zz_foundertomb'):
    with s.g('spr_foundertomb_stone'): scenery()
with s.g('spr_foundertomb_mcgrayflag'): s.lay(items.flag, 104, 428, 1.2, 4, high=.5)
with s.g('anm_foundertomb_tile_use_hh'):
    for light in (0, .8, 0):
        with s.still():
            with on_picture(): own.gap(s)
            if light: s.glow(*LOST, 62, 62, s.m['lamp'][4], light)
with s.g('anm_foundertomb_tile_use'):
    for away in range(36, -1, -6):
        with s.still(): lost_tile(away)
with s.g('anm_foundertomb_device_hh'):
    for light in (0, .7, 0):
        with s.still():
            with on_device(): own.device(s)
            if light: s.glow(682, 240, 70, 80, '#7fe0c0', light)
with s.g('anm_foundertomb_device_use'):
    for photo in (False, True):
        with s.still(), on_device(): own.device(s, photo)
with s.g('spr_foundertomb_tiles_after'): solved()
with s.g('anm_foundertomb_secret_open'):
    with s.still(), on_picture():
        for number in own.INNER: own.tile(s, number, *own.place_of(number))
    for wide in (.2, .4, .6, .8, 1):
        with s.still(), on_picture():
            own.hollow(s)
            own.leaves(s, wide)
with s.g('spr_foundertomb_mcgraydrawing'): s.lay(items.tube, 434, 222, 1.04, 68, high=.4)
with s.g('spr_foundertomb_memorialtablet'): s.fit(items.tablet, 340, 244, 104, -8)
with s.g('spr_foundertomb_mmg'): board()
with s.g('grd_foundertomb_board'), on_device(): own.device(s, True)
tiles()
with s.g('spr_foundertomb_mmg_connector'): photograph()
s.save()

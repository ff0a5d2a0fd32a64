"""The window from near: its shutter has a very old lock, and in the candle beside it there is something."""
import items
import mtcastletower as own
import past
import shade
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (380, 220), 900, seed=5, w=760, h=520)


def window_here(): return s.g(at=(230, 226), scale=1.02)
def candle_here(): return s.g(at=(560, 396), scale=1.24)


def sill():
    """Old stone, worn and chipped, with the wax of many evenings on it."""
    s.p([(-60, 382), (820, 382), (900, 474), (-140, 474)], s.slant(s.t('stone', .86), s.t('stone', .7),
        s.t('stone', .4)),
        s.t('stone', .02), 3)
    for a, b in ((136, 96), (404, 410), (690, 744)): s.p([(a, 382), (b, 474)], 'none', s.t('stone', .2), 3)
    s.p(rect(-10, 474, 770, 530), s.down(s.t('stone', .56), s.t('stone', .24)), s.t('stone', .02), 3)
    s.p([(-10, 479), (770, 479)], 'none', s.t('stone', .98), 3, .7)
    for x in (60, 300, 560): s.p(f'M{x} 474l14 13l20 -4l12 -9Z', s.t('stone', .3), s.t('stone', .05), 2)
    s.shadow(620, 412, 150, 24, .6)
    for x, y, w in ((484, 412, 34), (642, 424, 48), (520, 432, 26)):
        s.p(f'M{x - w} {y}Q{x - w * .6} {y - 11} {x} {y - 8}Q{x + w} {y - 12} {x + w} {y}Q{x + w * .5} {y + 12} {x} '
            f'{y + 8}Q{x - w * .8} '
            f'{y + 11} {x - w} {y}Z', s.slant('#fff6dc', '#d6c096'), '#6a5434', 2)


def near_curtain():
    """Beside us, and dark."""
    for i in range(4):
        x = 668 + i * 28
        s.p(f'M{x + 40} -10Q{x + 8 - i * 4} 180 {x + 20} 330Q{x + 34} 440 {x + 14} 540H{x + 60}V-10Z',
            s.across(s.t('cloth', .3), s.t('cloth', .1)), s.t('cloth', .01), 2.6)


def candle_films():
    with s.g('vid_windowext_candle_hh'):
        for r in (20, 46, 20):
            with s.still(), candle_here(): s.glow(2, -204, r, r, s.m['lamp'][4], .9)
    with s.g('vid_windowext_matches'):
        for x, y, size in ((70, -150, 0), (22, -196, .4), (12, -200, .8)):
            with s.still(), candle_here():
                if size: own.fire(s, size)
                s.lay(items.matches, x + 44, y + 20, .7, -30, high=0)
    with s.g('vid_windowext_candle_loop'):
        for size, lean in ((1, 0), (1.06, 5), (.95, -4), (1, 0)):
            with s.still(), candle_here(): own.fire(s, size, lean)
    with s.g('anm_windowext_use_note'):  # the candle is gone after a quarter of it
        for start, y, low, size in ((0, -262, 0, .9), (.24, -120, 138, .8), (.6, -90, 146, .5)):
            with s.still(start), candle_here():
                s.lay(items.leader_note, 14, y, size, 12, high=0)
                with s.g(at=(0, low)): own.fire(s, 1.5 - size * .6)
        with s.still(.88), candle_here(): wisp(s, 4, -50, 110, 12, '#fffbe8', .6)


def place():
    with s.g('zz_windowext'):
        s.shell('stone', 'flags', 'plain', wall_lit=.5, wall_tall=58)
        with window_here(): own.window_frame(s)
        sill()
        with candle_here(): own.thick_candle(s, False)
        s.ray((196, 60), (470, 500), 60, 250, '#ffb46a', .34)
        shade.pool(s, 330, 300, 70, .86)
        near_curtain()
    with s.g('spr_windowext_berry3ext'): s.lay(items.berries, 236, 338, .92, high=.5, part=3)
    with s.g('anm_windowext_window_hh'):
        for glow in (0, .8, 0):
            with s.still(), window_here():
                own.shutter(s)
                own.lit_up(s, 78, 40, glow)
    with s.g('anm_windowext_use_key'):
        for part, key in ((0, 1), (0, 2), (.5, 2), (1, 2)):
            with s.still(), window_here(): own.shutter(s, part, key)
    with s.g('spr_windowext_earthandmoonext'): s.lay(items.earth_and_moon, 104, 418, 1, high=.6)
    with s.g('spr_windowext_candle1'), candle_here(): own.thick_candle(s)
    candle_films()
    with s.g('spr_windowext_hallhintext'): s.lay(items.hall_drawing, 560, 330, .9, 8, high=.5)
    with s.g('spr_windowext_fleurdelis2ext'): s.lay(items.lily, 440, 440, .92, 12, high=.5, half=2)
    with s.g('spr_windowext_waxext'): s.lay(items.wax, 568, 350, 1, high=.5)
    s.save()


place()

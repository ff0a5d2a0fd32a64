"""Steps to the window over the greenhouse, in a frame of their own. The middle one is missing."""
import corridor as own
import items
from places import *

s = own.near(7, 480, 400)
EDGE = rect(14, 14, 466, 386)


def tread(y, w, h=26, deep=30, lit=.74):
    """One step: its top and its front."""
    s.p([(240 - w + 16, y - deep), (240 + w - 16, y - deep), (240 + w, y), (240 - w, y)],
        s.across(s.t('wood', lit - .1), s.t('wood', lit + .12)), s.t('wood', .03), 2.6)
    s.p(rect(240 - w, y, 240 + w, y + h), s.down(s.t('wood', lit - .14), s.t('wood', lit - .34)), s.t('wood', .03), 2.6)


def window_above():
    s.p(rect(96, 0, 384, 132), s.down(s.t('sky', .8), s.t('sky', .98)))
    for x in (150, 210, 300, 350): plant(s, x, 148, 84, 'fern', False, lit=.66)
    for x in (96, 192, 288, 384): s.p([(x, 0), (x, 136)], 'none', s.t('iron', .25), 9)
    s.p([(96, 62), (384, 62)], 'none', s.t('iron', .25), 6)
    s.p(rect(76, 128, 404, 148), s.down(s.t('stone', .95), s.t('stone', .6)), s.t('stone', .03), 2.6)


def stairs_up():
    own.stone_wall(s)
    window_above()
    for a in (-1, 1):
        s.p(rect(240 + a * 190 - 40, 0, 240 + a * 190 + 40, 400), s.across(s.t('cloth', .3), s.t('cloth', .66),
            s.t('cloth', .3)), s.t('cloth', .03), 2.6)
        for k in (-18, 8): s.p([(240 + a * 190 + k, 0), (240 + a * 190 + k, 400)], 'none', s.t('cloth', .16), 5, .6)
    s.p([(118, 184), (362, 184), (398, 400), (82, 400)], s.down('#1a120d', '#0c0806'))
    tread(184, 124)
    tread(338, 160, 60)
    for a in (-1, 1):
        s.p([(240 + a * 120, 206), (240 + a * 138, 206), (240 + a * 158, 342), (240 + a * 138, 342)],
            s.down(s.t('wood', .6), s.t('wood', .36)), s.t('wood', .03), 2.4)


def day_above():
    """It comes down the steps, but not to their foot; the curtains hold it back."""
    s.p(rect(0, 0, 480, 400), s.grad('radial', 'cx="50%" cy="20%" r="82%"', ((.2, own.SHADE, 0), (.56, own.SHADE, .34),
        (1, own.SHADE, .74))))
    s.glow(240, 50, 230, 150, '#dcecff', .5)
    for x in (144, 240, 336):
        s.p([(x - 38, 40), (x + 38, 40), (x * .94 + 48, 182), (x * .94 - 20, 182)], s.down(('#d8ebff', .1),
            ('#d8ebff', .34)))
        s.p([(x * .9 + 24 - 30, 160), (x * .9 + 24 + 30, 160), (x * .94 + 14 + 34, 182), (x * .94 + 14 - 34, 182)],
            '#d8ebff', op=.5)
    for a in (-1, 1):  # the curtains' lit edges
        s.p([(240 + a * 151, 0), (240 + a * 156, 0), (240 + a * 156, 300), (240 + a * 151, 300)],
            s.down(('#ffd8e8', .6), ('#ffd8e8', 0)))


def brackets():
    for x in (136, 344): s.p(rect(x - 24, 266, x + 24, 282), s.t('wood', .5), s.t('wood', .04), 2.4)


def new_step(up=0, tilt=0):
    with s.g(at=(0, -up)), s.g(at=(240, 254), turn=tilt), s.g(at=(-240, -254)): tread(258, 140, 22, 30, .92)


def bolt(up=0, turn=24): s.lay(items.screw, 240, 236 - up, .56 if up else .5, turn, high=.5)


def sunk_bolt():
    s.disc(240, 246, 15, 'silver', 9, 2)
    s.mark('M232 246L240 241L248 246L240 251Z', INK, 2, .8)


def border():
    for w, v in ((26, .03), (20, .5), (6, .86)): s.p(EDGE, 'none', s.t('gold' if w < 20 else 'wood', v), w)


with s.g('zz_balconyext'):
    with s.g('spr_balconyext_stairs'), s.inside(EDGE):
        stairs_up()
        day_above()
    border()
with s.g('spr_balconyext_stage'): brackets()
with s.g('anm_balconyext_hh_use_stage'):
    own.answers(s, lambda: s.p(rect(118, 226, 362, 264), '#0c0806', s.t('wood', .3), 2, .9), rect(126, 232, 354, 258))
with s.g('vid_balconyext_stage'):
    for up, tilt in in_steps((54, -12), (0, 3)):
        with s.still(): new_step(up, tilt)
with s.g('anm_balconyext_hh_use_bolt'):
    for tilt in in_steps(3, -3, 3, steps=7):
        with s.still():
            new_step(0, tilt)
            s.disc(240, 246, 9, '#1f120c', 5, 1.6)
with s.g('vid_balconyext_bolt'):
    for up in in_steps(70, 0):
        with s.still():
            new_step()
            bolt(up)
with s.g('vid_balconyext_wrench'):
    with s.still():
        new_step()
        bolt()
    for turn, x, y in in_steps((60, 44, 0), (110, 56, 30)):
        with s.still():
            new_step()
            sunk_bolt()
            s.lay(items.wrench, 240 + x, 226 + y, 1.1, turn + 180)
    with s.still():
        new_step()
        sunk_bolt()
with s.g('spr_balconyext_archivistsbrokenfigurineext'): s.lay(items.broken_archivist, 124, 318, .86, 78, high=.6)
s.save()

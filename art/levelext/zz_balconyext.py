"""Steps to the window over the greenhouse, in a frame of their own. The middle one is missing."""
import corridor as own
import items
from places import *

s = own.near(7, 480, 400)
EDGE = rect(14, 14, 466, 386)


# Each step: the back and the front of its tread, and how far its riser reaches down. We look down on them.
STEPS = (184, 222, 246), (246, 286, 312), (312, 358, 392)


def wide(y):
    """Half of the stair at that height of the picture."""
    return 118 + (y - 184) * .2


def tread(back, front, low, lit=.74):
    """Its top is worn hollow where everybody walks, and its edge catches the light."""
    a, b = wide(back), wide(front)
    top = [(240 - a, back), (240 + a, back), (240 + b, front), (240 - b, front)]
    s.p(rect(240 - b, front, 240 + b, low), s.down(s.t('wood', lit - .2), s.t('wood', lit - .42)), s.t('wood', .03), 2.6)
    s.p(top, s.down(s.t('wood', lit - .1), s.t('wood', lit + .1)), s.t('wood', .03), 2.6)
    y = (back + front) / 2
    s.oval(240, y + 3, b * .52, (front - back) * .3, s.round((s.t('wood', lit + .26), .6), (s.t('wood', lit + .2), 0)))
    for part, long in ((.26, .8), (.62, .6)):
        y = back + (front - back) * part
        for side in (-1, 1): s.p([(240 + side * wide(y) * (1 - long / 2), y), (240 + side * wide(y) * .94, y)], 'none',
            s.t('wood', lit - .34), 1.6, .6)
    s.p([(240 - b + 3, front + 3), (240 + b - 3, front + 3)], 'none', s.t('wood', lit + .3), 2.4, .8)


def cheeks():
    """The boards at both sides that carry the steps."""
    for k in (-1, 1):
        edge = lambda y, out: (240 + k * (wide(y) + out), y)
        s.p([edge(148, -2), edge(148, 15), edge(400, 25), edge(400, -2)], s.across(*[s.t('wood', v) for v in (.7,
            .5)][::k]), s.t('wood', .03), 2.6)
        s.p([edge(150, 2), edge(396, 3)], 'none', s.t('wood', .9), 2, .6)


def window_above():
    s.p(rect(96, 0, 384, 132), s.down(s.t('sky', .8), s.t('sky', .98)))
    with s.inside(rect(96, 0, 384, 132)):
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
    under_the_stair()
    cheeks()
    s.p(rect(118, 150, 362, 186), s.down(s.t('wood', .34), s.t('wood', .54)), s.t('wood', .03), 2.6)
    for at in (0, 2): tread(*STEPS[at])


def under_the_stair():
    """Where the middle step was one looks down into the dark."""
    s.p([(240 - wide(160), 160), (240 + wide(160), 160), (240 + wide(400), 400), (240 - wide(400), 400)],
        s.down((.3, '#050304', 1), (.7, '#1c120c', 1), (1, '#050304', 1)))


def day_above():
    """It comes down the steps, but not to their foot; the curtains hold it back."""
    s.p(rect(0, 0, 480, 400), s.grad('radial', 'cx="50%" cy="34%" r="82%"', ((.2, own.SHADE, 0), (.6, own.SHADE, .26),
        (1, own.SHADE, .74))))
    s.glow(240, 50, 230, 150, '#dcecff', .5)
    for (back, front, _), op in ((STEPS[2], .1), (STEPS[0], .3)):  # each pane lies on them
        for x in (-76, 0, 76):
            a, b = wide(back) / 118, wide(front) / 118
            s.p([(240 + (x - 28) * a, back + 2), (240 + (x + 28) * a, back + 2), (248 + (x + 28) * b, front - 1),
                (248 + (x - 28) * b, front - 1)], '#d8ebff', op=op)
    for a in (-1, 1):  # the curtains' lit edges
        s.p([(240 + a * 151, 0), (240 + a * 156, 0), (240 + a * 156, 300), (240 + a * 151, 300)],
            s.down(('#ffd8e8', .6), ('#ffd8e8', 0)))


HOLE = [(240 - wide(248), 248), (240 + wide(248), 248), (240 + wide(310), 310), (240 - wide(310), 310)]


def brackets():
    """What carried it is still there."""
    for k in (-1, 1):
        s.p([(240 + k * (wide(y) - far), y) for y, far in ((268, 0), (268, 28), (284, 30), (284, 0))], s.t('wood', .62),
            s.t('wood', .04), 2.4)


def new_step(up=0, tilt=0):
    with s.g(at=(0, -up)), s.g(at=(240, 276), turn=tilt), s.g(at=(-240, -276)): tread(*STEPS[1], .92)


def bolt(up=0, turn=24): s.lay(items.screw, 240, 250 - up, .56 if up else .5, turn, high=.5)


def sunk_bolt():
    s.disc(240, 264, 15, 'silver', 9, 2)
    s.mark('M232 264L240 259L248 264L240 269Z', INK, 2, .8)


def border():
    for w, v in ((26, .03), (20, .5), (6, .86)): s.p(EDGE, 'none', s.t('gold' if w < 20 else 'wood', v), w)


with s.g('zz_balconyext'):
    with s.g('spr_balconyext_stairs'), s.inside(EDGE):
        stairs_up()
        day_above()
    border()
with s.g('spr_balconyext_stage'): brackets()
with s.g('anm_balconyext_hh_use_stage'):
    own.answers(s, lambda: s.p(HOLE, '#0c0806', op=.05), HOLE)
with s.g('vid_balconyext_stage'):
    for up, tilt in in_steps((54, -12), (0, 3)):
        with s.still(): new_step(up, tilt)
with s.g('anm_balconyext_hh_use_bolt'):
    for tilt in in_steps(3, -3, 3, steps=7):
        with s.still():
            new_step(0, tilt)
            s.disc(240, 264, 9, '#1f120c', 5, 1.6)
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
            s.lay(items.wrench, 240 + x, 244 + y, 1.1, turn + 180)
    with s.still():
        new_step()
        sunk_bolt()
with s.g('spr_balconyext_archivistsbrokenfigurineext'): s.lay(items.broken_archivist, 150, 332, .8, 78, high=.6)
s.save()

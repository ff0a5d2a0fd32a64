"""The wall of portraits from near: six frames in a row, and below them a small door and a panel that gives way."""
import items
import things
from mcgraystudy import *

s = Place(CHAPTER['one'], (-200, -60, 960, 560), (380, 200), 900, seed=3, w=760, h=520)
W, H, TOP, EDGE = 112, 172, 34, 9  # of a portrait
FOUNDER, HEIR = 72, 688
PLATE = 42  # for a name, below the canvas
DOOR, SECRET, LOW = (270, 396), (524, 396), 300  # their middles, and where the wainscot begins


def wall():
    paper(s, -200, 960, low=560 - LOW, lit=.46)
    s.p(rect(-20, LOW - 6, 780, 520), s.down(s.t('wood', .46), s.t('wood', .3)))
    for x, w in ((-40, 200), (182, 176), (386, 276), (684, 120)): panel(s, x, 336, w, 126, 'wood', .42, 8)
    ledge()
    s.glow(230, 90, 430, 330, s.m['light'], .18)


def ledge():
    """As deep as a hand: what was left here stands on it."""
    back, near, foot = 266, 296, 313
    s.p(rect(-10, foot, 770, foot + 46), s.down((s.m['dark'], .75), (s.m['dark'], 0)))
    s.p([(-10, back - 14), (770, back - 14), (770, back), (-10, back)], s.down((s.m['dark'], 0), (s.m['dark'], .4)))
    s.p([(-10, back), (770, back), (800, near), (-40, near)], s.down(s.t('wood', .5), s.t('wood', .86)), s.t('wood', .04), 2)
    for y, v in ((275, .3), (286, .4)): s.p([(-20, y), (780, y)], 'none', s.t('wood', v), 1.2, .6)
    s.p(rect(-40, near, 800, foot), s.down(s.t('wood', .66), s.t('wood', .3)), s.t('wood', .02), 2.4)
    s.p([(-40, near + 2), (800, near + 2)], 'none', s.t('wood', 1), 2, .8)
    for x in (154, 378, 664):  # what carries it
        s.p([(x - 12, foot), (x + 12, foot), (x + 9, foot + 34), (x, foot + 44), (x - 9, foot + 34)],
            s.across(s.t('wood', .7), s.t('wood', .36)), s.t('wood', .02), 2)


def near_us():
    """The floor, a skirting, and the back of an armchair: we stand behind it."""
    s.p(rect(-10, 474, 770, 500), s.down(s.t('wood', .62), s.t('wood', .34)), s.t('wood', .02), 2.4)
    s.p([(-10, 500), (770, 500), (900, 530), (-140, 530)], s.down(s.t('wood', .24), s.t('wood', .5)), s.t('wood', .02), 2)
    s.p('M640 530Q632 448 664 440Q680 408 742 404Q800 402 820 440V530Z', s.across(s.t('cloth', .34), s.t('cloth', .14)),
        s.m['dark'], 3.4)
    s.p('M662 530Q656 462 684 452Q702 428 748 426Q790 424 800 450V530Z', s.across(s.t('cloth', .46), s.t('cloth', .2)),
        s.m['dark'], 2)
    for i in range(9):
        a = math.pi * (1.02 + i * .07)
        s.oval(760 + 106 * math.cos(a), 500 + 84 * math.sin(a), 3.4, None, s.t('gold', .8), s.t('gold', .02), 1)


def frame(x, canvas, name=True):
    """`canvas(s, w, h)` paints; the plate below is for a name."""
    l, t, b = x - W / 2, TOP, TOP + H
    for far in (4, 8, 12): s.p(rounded(l + far, t + far, l + W + far, b + far, 6), s.m['dark'], op=.22)
    if not name:  # the outer ones never move: we see their sides
        deep = (380 - x) / 44
        e = l + W if deep > 0 else l
        s.p([(e, t), (e + deep, t + 4), (e + deep, b - 1), (e, b)], s.t('gold', .3 if deep > 0 else .7), s.t('gold', .02), 1.6)
    s.p([(x - 26, t + 2), (x, t - 24), (x + 26, t + 2)], 'none', s.t('gold', .4), 2)
    s.p(rect(l, t, l + W, b), s.slant(s.t('gold', .92), s.t('gold', .6), s.t('gold', .34)), s.t('gold', .02), 2.6)
    s.p(rect(l + 3.5, t + 3.5, l + W - 3.5, b - 3.5), 'none', s.t('gold', .95), 1.4, .7)
    w, h = W - 2 * EDGE, H - 2 * EDGE - PLATE - 5
    with s.inside(rect(l + EDGE, t + EDGE, l + EDGE + w, t + EDGE + h)), s.g(at=(l + EDGE, t + EDGE)): canvas(s, w, h)
    s.p(rect(l + EDGE, t + EDGE, l + EDGE + w, t + EDGE + h), 'none', s.t('gold', .02), 2)
    s.p(rect(l + 6, b - EDGE - PLATE + 3, l + W - 6, b - 6), s.slant('#3a2418', '#20120e'), s.t('gold', .02), 1.6)
    if not name:
        with s.g(at=(x, b - 29), scale=.3): things.star(s)


def empty(s, w, h):
    """Dark: somebody has taken the picture away."""
    s.p(rect(0, 0, w, h), s.slant('#1a0e14', '#3d1c26'))
    s.p([(0, 0), (w, 0), (w, 7), (7, 7), (7, h), (0, h)], s.m['dark'], op=.7)


def hung(name, x, who, ground):
    """The picture comes from the right and goes into its frame."""
    with s.g(name):
        for dx, dy, turn in ((70 if x < 380 else -70, 96, 14), (24 if x < 380 else -24, 30, 6)):
            with s.still(None, (x + dx, 98 + dy, turn)):
                s.lay(items.painting, x + dx, 98 + dy, 1.16, turn, who=who, ground=ground)
        with s.still(): frame(x, founder if who == items.founder else heir, False)


def small_door(turn=0, monogram=False):
    """In the wainscot. `turn`: how far it stands open."""
    x, y = DOOR
    if turn:
        s.p(rect(x - 60, y - 56, x + 60, y + 56), s.slant('#080406', s.t('wood', .16)), s.t('wood', .02), 2.4)
        s.p([(x - 60, y + 56), (x - 44, y + 38), (x + 60, y + 38), (x + 60, y + 56)], s.t('wood', .34))
    w = 120 * math.cos(math.radians(turn))
    way = -1 if turn > 90 else 1
    l, r, k = x - 60, x - 60 + w, 9 * math.sin(math.radians(turn))
    s.p([(l, y - 56), (r, y - 56 - k), (r, y + 56 + k), (l, y + 56)],
        s.across(s.t('wood', .78), s.t('wood', .56)), s.t('wood', .02), 2.6)
    if way < 0 or turn > 50: return
    panel(s, l + 8, y - 47, w - 16, 94, 'wood', .62, 5)
    for dy in (-34, 34): s.p(rect(l - 5, y + dy - 8, l + 7, y + dy + 8), s.t('gold', .7), s.t('gold', .02), 1.6)
    letters(s, l + w / 2 + 2, y, .8)
    if monogram: s.lay(items.monogram, l + w / 2 + 2, y, .8, high=.4)


def open_door(): small_door(112, True)


def secret(part=1):
    """The panel sinks, and shows a hollow lined with velvet."""
    x, y = SECRET
    l, t, r, b = x - 118, y - 52, x + 118, y + 56
    s.p(rect(l, t, r, b), s.slant('#0a0508', s.t('cloth', .3)), s.t('wood', .02), 3)
    s.p([(l, b), (l + 18, b - 20), (r - 10, b - 20), (r, b)], s.down(s.t('cloth', .3), s.t('cloth', .6)))
    s.p(rect(l, t, r, t + 22), s.down((s.m['dark'], .8), (s.m['dark'], 0)))
    top = t + (b - t - 14) * part
    with s.inside(rect(l, t, r, b)): panel(s, l, top, r - l, b - t, 'wood', .5, 8)
    s.p([(l, top), (r, top)], 'none', s.t('gold', .7), 3)


with s.g('zz_wallwithportraits'):
    wall()
    for x in (FOUNDER, HEIR): frame(x, empty, False)
    # The window is on the left, with two bars.
    for x in (90, 210, 330): s.p([(x, 0), (x + 104, 0), (x + 254, 520), (x + 150, 520)], s.down((s.m['light'], .2), (s.m['light'], .1)))
    near_us()
    lit_from(s, 250, 230, None, .7)
for k, x in ((1, FOUNDER), (2, HEIR)):
    with s.g(f'anm_wallwithportraits_photo{k}_hh'):
        for glows in (False, True, False):
            with s.still():
                frame(x, empty, False)
                if glows: s.glow(x, TOP + 62, 50, 60, s.m['lamp'][4], .5)
hung('anm_wallwithportraits_photo1_use', FOUNDER, items.founder, '#3c4a2e')
hung('anm_wallwithportraits_photo2_use', HEIR, items.heir, '#7c2a30')
with s.g('spr_wallwithportraits_photo2_art'): frame(HEIR, heir, False)
for k in range(4):
    x = 200 + k * 120
    with s.g(f'spr_wallwithportraits_photo{k + 1}'): frame(x, lambda s, w, h, k=k: sitter(s, k, w, h))
    with s.g(f'spr_wallwithportraits_photo{k + 1}_light'):
        s.p(rect(x - W / 2, TOP, x + W / 2, TOP + H), '#ffd98a', '#fff4cf', 7, .7)
with s.g('spr_wallwithportraits_ducktape'): s.lay(items.duct_tape, 70, 264, .74, high=0)
with s.g('spr_wallwithportraits_collect2_item_4'): s.lay(things.jigsaw, 694, 262, .72, -6, high=0)
with s.g('anm_wallwithportraits_monogram_hh'):
    for colour in (None, s.t('gold', .95), None):
        with s.still():
            small_door()
            if colour: letters(s, DOOR[0] + 2, DOOR[1], .8, colour)
with s.g('anm_wallwithportraits_monogram_use'):
    with s.still(0): small_door()
    with s.still(.4): small_door(0, True)
    for k in range(1, 6):
        with s.still(.5 + .06 * k): small_door(16 * k, True)
    with s.still(.85): open_door()
s.moves('anm_wallwithportraits_monogram_use', items.monogram, (0, DOOR[0] + 60, DOOR[1] - 50, 14), (.36, *DOOR), end=.42)
with s.g('spr_wallwithportraits_chestofdrawerskey'): s.lay(items.drawer_key, *DOOR, .86, -16, high=.5)
with s.g('anm_wallwithportraits_open_secret'):
    for k in range(9):
        with s.still(): secret(.05 + .95 * k / 8)
with s.g('spr_wallwithportraits_cannon'): s.lay(items.cannon, SECRET[0] - 52, SECRET[1] + 2, .86, high=.4)
with s.g('spr_wallwithportraits_mouldingpiece34'): s.lay(items.moulding, SECRET[0] + 98, SECRET[1] - 26, 1.3, part=3)
s.save()

"""The bookcase: small things stand before the books, and a thick volume is missing."""
import archives as own
import items
import past
import things
import ui
from places import *

s = own.near(14, past.YOUNG)
GAP = 510, 262
BOOK = '#8a2f4c'


def hand(s):
    """Of wood, for who learns to draw."""
    s.solid('M-16 52V30Q-30 18 -30 -2L-42 -14Q-46 -24 -36 -26L-20 -10V-40Q-18 -48 -12 -48Q-6 -48 -6 -40V-14V-50'
        'Q-4 -58 2 -58Q8 -58 8 -50V-14L10 -44Q12 -52 18 -50Q24 -48 22 -40L20 -10L26 -30Q30 -36 35 -32Q38 -28 36 -22'
        'L30 12Q26 28 16 34V52Z', '#d8a468')
    s.mark('M-18 34H16M-6 -14V4M8 -14V4M20 -10L18 6', '#6a3f20', 2.6, .8)


def bell(s):
    s.wire('M-8 -44a8 8 0 1 0 16 0a8 8 0 1 0 -16 0', 4, 'brass')
    s.dot(0, 36, 9, '#5c3a14')
    s.solid('M-14 -34Q0 -42 14 -34Q20 0 36 24Q38 34 28 34H-28Q-38 34 -36 24Q-20 0 -14 -34Z', 'gold')
    s.mark('M-30 20H30M-18 -14H18', '#7a5018', 3, .8)


def magnifier(s):
    s.solid('M18 22L28 12L56 42Q56 54 46 54Z', '#7a4528')
    s.disc(-4, -10, 36, 'brass')
    s.disc(-4, -10, 27, '#bfe4e6', None, 1.5)
    s.patch('M-24 -16Q-20 -32 -2 -32Q-14 -22 -16 -6Z', '#fff', .85)


FEET = 138, 364, 510  # of what stands on the three boards
# On which board each stands, where, how large, how it is turned.
LIES = dict(lens=(magnifier, 0, 240, .64, 6), palm=(hand, 0, 566, .62, -6), bell=(bell, 1, 214, .64, 0),
    cup=(things.cup, 1, 664, .62, 0), glasses=(things.spectacles, 2, 420, .66, 8))
# What else stands there: each wanted thing stands a little behind others of its colour and shape, and none could pass for it.
OTHERS = (
    (0, (things.hourglass, 34, .74), (things.compass, 88, .72), (things.plate, 138, .6), (things.globe, 190, .78),
        (things.watch, 290, .84), (things.glass_ball, 340, .72), (things.inkpot, 388, .8),
        (things.ship_bottle, 456, .66), (things.pawn, 538, .96, 0, dict(col='#b98650')),
        (things.pouch, 600, .72), (things.horse, 676, .56), (things.biscuit, 736, .66)),
    (1, (things.casket, 46, .44), (things.coins, 112, .7), (things.oil_lamp, 170, .68), (things.tassel, 243, .8),
        (things.star, 280, .7), (things.epaulette, 324, .6), (things.lantern, 372, .74),
        (things.bottle, 634, .78, 0, dict(col='#7a4528')), (things.snail, 704, .74), (things.pulley, 748, .66)),
    (2, (things.shell, 34, .6), (things.dividers, 84, .76, 14), (things.padlock, 126, .8), (things.pearls, 180, .74),
        (things.key, 262, .72, -8), (things.razor, 352, .7, -4), (things.fork, 472, .66, 4), (things.pendant, 548, .7),
        (things.anchor, 598, .6), (things.candle, 640, .8), (things.rune, 682, .8), (things.twine, 730, .7)))


def stand(thing, board, x, size, turn=0, look=()):
    """With its foot on the board."""
    w, h, mx, my = size_of(thing, **dict(look))
    s.lay(thing, x - mx * size, FEET[board] + 4 - (my + h / 2) * size, size, turn, **dict(look))


def upright(x, y, w, h, mat, lit=.5):
    own.stripped(s, rect(x, y - h, x + w, y), mat, lit, 2)
    for v in (.18, .3, .84): s.p([(x + 2, y - h * v), (x + w - 2, y - h * v)], 'none', s.t('gold', .68), 3)


def neighbours():
    """All that stands among the wanted things, and in the same light."""
    for board, *row in OTHERS:
        for thing, x, size, *how in row: stand(thing, board, x, size, *how)


def volume(lift=0):
    """Whole again."""
    x, y = GAP
    own.stripped(s, rect(x - 48, y - 92 - lift, x + 48, y + 100 - lift), 'cloth', .46, 3)
    for v in (-70, -50, 60, 80): s.p([(x - 46, y + v - lift), (x + 46, y + v - lift)], 'none', s.t('gold', .75), 5)
    s.p([(x, y - 30 - lift), (x + 22, y - lift), (x, y + 30 - lift), (x - 22, y - lift)], s.t('gold', .7),
        s.t('gold', .02), 2)


def hollow():
    """Its pages are a box."""
    x, y = GAP
    own.stripped(s, [(x - 62, y - 84), (x - 112, y - 98), (x - 112, y + 106), (x - 62, y + 96)], 'cloth', .5, 3)
    own.stripped(s, rect(x - 64, y - 88, x + 76, y + 100), 'cloth', .4, 3)
    s.p(rect(x - 54, y - 78, x + 66, y + 90), s.t('paper', .85), s.t('paper', .05), 2)
    s.p(rect(x - 38, y - 62, x + 50, y + 74), s.down(s.m['dark'], s.t('cloth', .3)), s.t('paper', .05), 2.4)


def gap(op=0):
    x, y = GAP
    s.p(rect(x - 66, y - 96, x + 66, y + 100), s.down(s.m['dark'], s.t('wood', .2)), s.t('wood', .04), 2)
    if op: s.glow(x, y, 100, 130, s.m['lamp'][4], op)


def place():
    with s.g('zz_bookcaseext'):
        own.shelf_rows(s, ((138, (-20, 780)), (364, (-20, 436), (584, 780)), (510, (-20, 780))), lit=.62)
        gap()
        own.side_light(s, past.NIGHT)
    for name, lies in LIES.items():
        with s.g(f'spr_bookcaseext_ho_{name}_1'): stand(*lies)
    with s.g('spr_bookcaseext_before'): neighbours()
    with s.g('anm_bookcaseext_boor_hh'):
        for op in (0, .8, 0):
            with s.still(): gap(op)
    with s.g('anm_bookcaseext_use_book'):
        for lift in in_steps(60, 0):
            with s.still(None, (0, -lift)): volume(lift)
        with s.still(): hollow()
    with s.g('spr_bookcaseext_bronzekeyext'): s.lay(items.bronze_key, GAP[0] + 6, GAP[1] + 6, 1, 14)
    with s.g('spr_bookcaseext_magistersealext'): s.lay(items.magister_seal, 380, 260, 1.6)
    with s.g('spr_bookcaseext_panel'): ui.plate(s, 136, 90, 12, 4, x=380, y=260)
    with s.g('spr_bookcaseext_panel_picture'): s.fit(LIES['bell'][0], 380, 260, 62)
    with s.g('spr_bookcaseext_win'):
        s.glow(380, 260, 130, 110, s.m['lamp'][3], .6)
        s.lay(items.magister_seal, 380, 260, 1.6)
    s.save()


def panel_pictures():
    """What is to be found next."""
    task = Sheet(80 * len(LIES), 80)
    for i, (name, (thing, *_)) in enumerate(LIES.items()):
        with task.g(name): task.fit(thing, 40 + 80 * i, 40, 62)
    own.save_beside(task, 'zz_bookcaseext/task/things.svg')


place()
panel_pictures()

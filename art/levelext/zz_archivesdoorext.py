"""The archivist's door from near, and a chained niche beside it."""
import corridor as own
import items
from places import *

s = own.near(11)
NICHE, EMBLEM, FIGURE = (134, 226), (480, 138), (480, 330)
TURN, DEEP, FOOT = 15, 46, 460


def here(): return own.along(s, TURN)
def at_door(): return own.along(s, TURN, DEEP)


def door_and_niche():
    own.wall_along(s, TURN)
    with here():
        s.p(rect(272, -60, 688, FOOT), s.slant(s.t('stone', .95), s.t('stone', .62)), s.t('stone', .03), 3)
        for y in range(20, 440, 92):
            for x in (272, 658): s.p([(x, y), (x + 30, y)], 'none', s.t('stone', .2), 2.6)
        s.p(rect(302, -60, 658, FOOT), s.t('stone', .1), s.t('stone', .03), 3)
    with at_door():
        door_leaf()
        with s.inside(rect(304, -60, 656, FOOT)), s.g(at=(-92, 10), scale=1.08, op=.62): own.window_on_wall(s)
        hollow()
    with at_door(), s.g(at=EMBLEM, scale=1.24): own.emblem(s)
    own.reveal(s, TURN, 658, FOOT, -60, DEEP)
    letters()


def letters():
    """They have gone on pushing them under his door, for three weeks."""
    for x, y, turn, lit in ((330, 14, 8, .5), (392, 4, -14, .62), (372, 34, 22, .7), (432, 22, -4, .56), (350, 52, -30,
            .6)):
        with s.turned(380, 0, TURN), s.laid(FOOT), s.g(at=(x - 380, y), turn=turn):
            s.p(rect(-27, -13, 33, 25), s.m['dark'], op=.5)
            s.p(rect(-30, -18, 30, 18), s.t('paper', lit), s.t('paper', .05), 1.8)
            s.p([(-30, -18), (0, 4), (30, -18)], 'none', s.t('paper', .2), 1.8)
            s.oval(0, 4, 5, None, s.t('cloth', .4))


def hollow():
    """A figure has stood in it."""
    s.p(arched(480, 418, 130, 178, 60, grow=10), s.slant(s.t('gold', .9), s.t('gold', .4)), s.t('gold', .02), 3)
    s.p(arched(480, 418, 130, 178, 60), s.slant('#100a07', '#3a2418'), s.t('gold', .05), 2.4)


def grate():
    """Nobody stands in the niche before the symbol shines."""
    with s.inside(arched(480, 418, 130, 178, 60)):
        for d in ('M438 220V430M466 220V430M494 220V430M522 220V430', 'M400 300H560M400 366H560'):
            for colour, w in ((s.t('iron', .02), 13), (s.t('iron', .62), 8), (s.t('iron', .95), 2)): s.p(d, 'none', colour, w)
        s.p('M400 240H560V262H400Z', s.down((s.m['dark'], .8), (s.m['dark'], 0)))


def door_leaf():
    s.p(rect(304, -60, 656, FOOT), s.across(s.t('wood', .7), s.t('wood', .52), s.t('wood', .4)), s.t('wood', .02), 3)
    for x in (326, 566): panel(s, x, 60, 68, 380, 'wood', .56, 9, True)
    hollow()
    s.oval(632, 286, 14, None, s.slant(s.t('gold', 1), s.t('gold', .4)), s.t('gold', .02), 2.4)


def going_up(up):
    """The archivist is back, and his door goes up."""
    with at_door(), s.inside(rect(304, -60, 656, FOOT)):
        s.p(rect(300, -60, 660, FOOT), s.round('#ffe6a0', '#d08a3c', '#4a2414'))
        with s.g(at=(0, -up)):
            door_leaf()
            symbol(1)
            figure()


def niche_beside():
    x, y = NICHE
    s.p(arched(x, y + 110, 150, 214, 74, grow=14), s.slant(s.t('stone', .98), s.t('stone', .6)), s.t('stone', .03), 3)
    s.p(arched(x, y + 110, 150, 214, 74), s.slant('#14140c', s.t('stone', .34)), s.t('stone', .03), 2.4)


def table_leg():
    """Of the coffee table; the wrench lies behind it."""
    s.p(rect(46, 386, 72, 508), s.across(s.t('wood', .8), s.t('wood', .5), s.t('wood', .3)), s.t('wood', .02), 3)


def table_corner():
    s.shadow(40, 506, 90, 12, .6)
    table_leg()
    s.p([(-20, 358), (78, 358), (94, 376), (-20, 376)], s.t('wood', .84), s.t('wood', .02), 3)
    s.p(rect(-20, 376, 94, 394), s.down(s.t('wood', .6), s.t('wood', .36)), s.t('wood', .02), 3)
    s.p('M-20 356H22L32 376V420Q22 432 12 420Q2 432 -8 420L-20 428Z', s.down(s.t('cloth', .74), s.t('cloth', .44)),
        s.t('cloth', .03), 3)


def chained(tilt=0):
    with here(), s.g(at=NICHE, turn=tilt, scale=1.26):
        own.crossed_chains(s)
        own.lock(s)


def unscrewed():
    with s.g('vid_archivesdoorext_screwdriver'):
        for dx, dy, turn in in_steps((-28, -16, 40), (28, 30, 64)):
            with s.still():
                chained()
                with here(): s.lay(items.screwdriver, NICHE[0] + dx + 52, NICHE[1] + dy + 40, 1.2, turn)
        with s.still(), here(): s.lay(items.chain, *NICHE, 1.2)


def cleaned():
    with s.g('vid_archivesdoorext_lemon'):
        for dx, dy, k in in_steps((-26, -16, 0), (24, 6, 1), (-6, 30, 2), steps=12):
            with s.still():
                shine(k * .5)
                with at_door(): s.lay(items.half_lemon, EMBLEM[0] + dx, EMBLEM[1] + dy, .9, k * 40)
        with s.still(): shine(1)


def symbol(much):
    with s.g(at=EMBLEM, scale=1.24):
        own.emblem(s)
        if much:
            with s.g(op=much) if much < 1 else s.g(): own.emblem(s, True)


def shine(much):
    with at_door(): symbol(much)


def figure(up=0, size=1.24): s.lay(items.archivist, FIGURE[0], FIGURE[1] + 18 - up, size, high=.6)


def archivist(*how):
    with at_door(): figure(*how)


with s.g('zz_archivesdoorext'):
    with s.g('spr_archivesdoorext_door'): door_and_niche()
    with here(): niche_beside()
    own.moonlight(s, 400, 230)
    table_corner()
with s.g('spr_archivesdoorext_grate'), at_door(): grate()
with s.g('spr_archivesdoorext_cleansymbol'): shine(1)
with s.g('spr_archivesdoorext_wrenchext'): s.lay(items.wrench, 112, 468, 1.1, 74, high=.6)
with s.g('spr_archivesdoorext_wrench_over'): table_leg()
with s.g('vid_archivesdoorext_chain_hh'):
    for tilt in in_steps(0, -5, 4, 0, steps=9):
        with s.still(): chained(tilt)
with s.g('spr_vid_archivesdoorext_chain_hh'): chained()
unscrewed()
with s.g('spr_archivesdoorext_thinchainext'), here(): s.lay(items.chain, *NICHE, 1.2, high=.6)
cleaned()
with s.g('anm_archivesdoorext_figurine_hh'):
    with at_door(): own.answers(s, lambda: s.p(rect(420, 402, 540, 416), s.t('gold', .6), s.t('gold', .02), 2),
        f'M448 404V330Q448 284 480 280Q512 284 512 330V404Z')
with s.g('anm_archivesdoorext_figurine_use'):
    for up, size in in_steps((60, 1.5), (0, 1.24), steps=6):
        with s.still(): archivist(up, size)
    for up in in_steps(0, 200):
        with s.still(): going_up(up)
s.save()

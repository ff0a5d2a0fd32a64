"""The throne from near: an axe behind bars, a hollow for a lily, and signs in the wall around it."""
import items
import past
import shade
import thronehall as own
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (380, 220), 900, seed=8, w=760, h=520)
NICHE, LILY, FRAME = (440, 208), (440, 52), (98, 228)


def at(place): return s.g(at=place, scale=.92 if place == LILY else 1)


def throne_front():
    curtain(s, 820, -60, 200, 640, 'cloth', 0, 7, .3)
    s.p('M296 520V74L310 20L372 40L440 -34L508 40L570 20L584 74V520Z', s.slant(s.t('gold', .82), s.t('gold', .56),
        s.t('gold', .3)), s.t('gold', .02), 3)
    s.p(rect(322, 96, 558, 330), s.across(s.t('cloth', .5), s.t('cloth', .66), s.t('cloth', .4)), s.t('cloth', .03), 3)
    s.p('M318 302Q440 280 562 302L572 350Q440 372 308 350Z', s.down(s.t('cloth', .84), s.t('cloth', .6)),
        s.t('cloth', .03), 3)
    s.p('M308 350Q440 372 572 350V374Q440 396 308 374Z', s.down(s.t('cloth', .5), s.t('cloth', .3)), s.t('cloth', .03),
        3)
    s.p(rect(312, 384, 568, 540), s.down(s.t('wood', .6), s.t('wood', .36)), s.t('wood', .02), 3)


def frame(paper=False):
    s.p(rect(-76, -106, 76, 106), own.gilt(s), s.t('gold', .02), 3)
    s.p(rect(-62, -92, 62, 92), s.t('paper', .9) if paper else s.down(s.t('wood', .22), s.t('wood', .4)),
        s.t('gold', .05), 3)
    for x in (-69, 69):
        for y in (-99, 99): s.oval(x, y, 4, None, s.t('gold', .96), s.t('gold', .05), 2)
    if paper: return
    # A sheet has hung here for long: the wood behind it is paler, and its corners are still pinned.
    s.p(rect(-48, -76, 48, 76), s.t('wood', .52), op=.8)
    for x, y, a, b in ((-48, -76, 1, 1), (48, -76, -1, 1), (-48, 76, 1, -1), (48, 76, -1, -1)):
        s.p([(x, y), (x + 22 * a, y), (x + 12 * a, y + 7 * b), (x + 5 * a, y + 20 * b), (x, y + 24 * b)],
            s.t('paper', .86), s.t('paper', .05), 2)
        s.oval(x + 6 * a, y + 6 * b, 3.4, None, s.t('iron', .3))


def glows(name, place, draw):
    with s.g('anm_throneext_' + name):
        for glow in (0, .7, 0):
            with s.still(), at(place):
                draw()
                if glow: s.glow(0, 0, 76, 76, s.m['lamp'][4], glow)


def the_list():
    """A line for each kind of sign, and one that has two."""
    x, y = FRAME
    with s.g('spr_throneext_note_ho'), at(FRAME): frame(True)
    rows = [1, 2, 3, 4, 6, 7]
    for i, which in enumerate(rows):
        v = y - 74 + i * 30
        with s.g(f'spr_throneext_wanted_{which}'): small_sign(x - 38, v, which)
        with s.g(f'spr_throneext_note_{which}'):
            s.p(f'M{x + 26} {v}l8 9l15 -20', 'none', '#a8302c', 6)
        if which == 4:
            with s.g('spr_throneext_note_ho_2'): small_sign(x - 6, v, which)


def small_sign(x, y, which):
    with s.g(at=(x, y), scale=.38): s.p(own.MARKS[own.ORDER[which - 1]], s.t('gold', .4), s.t('wood', .1), 6)


def place():
    with s.g('zz_throneext'):
        s.shell('stone', 'chequer', 'plain', wall_lit=.56, wall_tall=58, floor_size=110)
        throne_front()
        with at(NICHE): own.throne_niche(s)
        own.other_tiles(s)
        for which, spot in own.WANTED.items():
            with at(own.TILES[spot]): own.tile(s, which, found=True)
        with at(FRAME): frame()
        s.ray((250, -60), (470, 520), 90, 260, op=.34)
        shade.pool(s, 400, 220, 76, .84)
    with s.g('spr_throneext_leadersnoteext'): s.lay(items.leader_note, 92, 446, 1, -10, high=.6)
    with s.g('spr_throneext_paint1ext'): s.lay(items.paint, 664, 468, .84, 40, high=.6)
    with s.g('spr_throneext_battleaxext'), at(NICHE): own.axe(s)
    with s.g('spr_throneext_battleaxeext_cover'), at(NICHE): own.bars(s)
    glows('hh_ho', FRAME, frame)
    with s.g('anm_throneext_note'):
        for lift in (60, 20, 0):
            with s.still(), at(FRAME):
                frame()
                s.lay(items.hall_drawing, lift, lift, 1.5, lift / 4, high=0)
        with s.still(), at(FRAME): frame(True)
    the_list()
    glows('hh_lis', LILY, lambda: own.lily_hollow(s))
    with s.g('anm_throneext_lis'):
        for lift in (-70, -26, 0):
            with s.still(), at(LILY): own.lily_hollow(s, True, lift)
    with s.g('anm_throneext_lis_indentation'):
        for glow in (0, .8, 0):
            with s.still(), at(LILY):
                own.lily_hollow(s, True)
                if glow: s.glow(0, 0, 90, 90, s.m['lamp'][4], glow)
    for which, spot in own.WANTED.items():
        with s.g(f'spr_throneext_ho_object_{which}'), at(own.TILES[spot]):
            own.tile(s, which)
            right = own.TILES[spot][0] / 380 - 1  # in the same light as its neighbours
            s.p(rect(-27, -27, 27, 27), s.m['dark' if right > 0 else 'light'],
                op=right * .35 if right > 0 else right * -.16)
    for part in ('', '_picture'):  # never seen: the note tells what is wanted
        with s.g('spr_throneext_panel' + part): s.p(rect(378, 258, 382, 262), s.t('gold', .5))
    with s.g('spr_throneext_win'): s.lay(items.battle_axe, 380, 260, 1.7, high=0)
    s.save()


place()

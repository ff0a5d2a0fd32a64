"""The throne from near: an axe behind bars, a hollow for a lily, and signs in the wall around it."""
import items
import past
import thronehall as own
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (380, 200), 900, seed=8, w=760, h=520)
NICHE, LILY, FRAME = (440, 208), (440, 52), (98, 228)


def wall(out=0):
    """It leaves us to the left; places count as if we stood before it."""
    return s.turned(380, out, -12)


@contextlib.contextmanager
def flat(out=0):
    with wall(out), s.g(at=(-380, 0)): yield


@contextlib.contextmanager
def at(place):
    with flat(), s.g(at=place, scale=.92 if place == LILY else 1): yield


def hall():
    """The last light comes through a window on the right, and makes every sign a little deeper."""
    with wall():
        blocks(s, -520, 560, 'stone', 62, .5, y0=-160, y1=434)
        s.p(rect(-520, -160, 560, 434), s.across((past.NIGHT, .7), (past.NIGHT, .34), (past.NIGHT, .5)))
        with s.laid(434):
            s.p(rect(-520, 0, 560, 300), '#2a1e30')
            for row in range(4):
                for i in range(-8, 9):
                    if (i + row) % 2: s.p(rect(i * 70, row * 62, i * 70 + 70, row * 62 + 62), '#8a7470')
            for d, lit in ((110, .36), (60, .52)): s.p(rect(-120 - d * .4, 0, 240 + d * .4, d), s.t('stone', lit),
                '#120c1c', 3)


def dusk_on(spot):
    """Each tile lies in its own light, whether it can be pressed or not."""
    x, y = own.TILES[spot]
    far = min(1, math.hypot((x - 470) / 420, (y - 190) / 330))
    with at((x, y)): s.p(rect(-27, -27, 27, 27), past.NIGHT, op=round(.1 + .46 * far, 2))


def throne_front():
    s.p('M310 540V90L330 40L386 60L454 -14L522 60L584 40L598 90V540Z', '#0c0818', op=.6)
    s.p('M296 520V74L310 20L372 40L440 -34L508 40L570 20L584 74V520Z', s.slant(s.t('gold', .82), s.t('gold', .56),
        s.t('gold', .3)), s.t('gold', .02), 3)
    s.p('M308 500V78L318 38L374 54L440 -16L506 54L562 38L572 78V500', 'none', s.t('gold', .16), 3)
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
        with s.g(f'spr_throneext_wanted_{which}'), flat(): small_sign(x - 38, v, which)
        with s.g(f'spr_throneext_note_{which}'), flat():
            s.p(f'M{x + 26} {v}l8 9l15 -20', 'none', '#a8302c', 6)
        if which == 4:
            with s.g('spr_throneext_note_ho_2'), flat(): small_sign(x - 6, v, which)


def small_sign(x, y, which):
    with s.g(at=(x, y), scale=.38): s.p(own.MARKS[own.ORDER[which - 1]], s.t('gold', .4), s.t('wood', .1), 6)


def place():
    with s.g('zz_throneext'):
        hall()
        with flat():
            throne_front()
        with at(NICHE): own.throne_niche(s)
        with at(FRAME): frame()
        s.ray((700, -80), (330, 520), 110, 330, '#ffb878', .4)
        past.dusk(s, 430, 210)
        with flat(): own.other_tiles(s)
        for which, spot in own.WANTED.items():
            with at(own.TILES[spot]): own.tile(s, which, found=True)
        for spot in range(len(own.TILES)): dusk_on(spot)
        past.near_curtain(s, 740)
    with s.g('spr_throneext_leadersnoteext'): s.lay(items.leader_note, 92, 446, 1, -10, high=.6)
    with s.g('spr_throneext_paint1ext'): s.lay(items.paint, 664, 468, .84, 40, high=.6)
    with s.g('spr_throneext_battleaxext'), at(NICHE): own.axe(s)
    with s.g('spr_throneext_battleaxeext_cover'), at(NICHE): own.bars(s)
    glows('hh_ho', FRAME, frame)
    with s.g('anm_throneext_note'):
        for lift in in_steps(60, 0):
            with s.still(), at(FRAME):
                frame()
                s.lay(items.hall_drawing, lift, lift, 1.5, lift / 4, high=0)
        with s.still(), at(FRAME): frame(True)
    the_list()
    glows('hh_lis', LILY, lambda: own.lily_hollow(s))
    with s.g('anm_throneext_lis'):
        for lift in in_steps(-70, 0):
            with s.still(), at(LILY): own.lily_hollow(s, True, lift)
    with s.g('anm_throneext_lis_indentation'):
        for glow in (0, .8, 0):
            with s.still(), at(LILY):
                own.lily_hollow(s, True)
                if glow: s.glow(0, 0, 90, 90, s.m['lamp'][4], glow)
    for which, spot in own.WANTED.items():
        with s.g(f'spr_throneext_ho_object_{which}'):
            with at(own.TILES[spot]): own.tile(s, which)
            dusk_on(spot)
    for part in ('', '_picture'):  # never seen: the note tells what is wanted
        with s.g('spr_throneext_panel' + part): s.p(rect(378, 258, 382, 262), s.t('gold', .5))
    with s.g('spr_throneext_win'): s.lay(items.battle_axe, 380, 260, 1.7, high=0)
    s.save()


place()

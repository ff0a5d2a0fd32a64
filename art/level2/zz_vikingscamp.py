"""The camp from near: meat hangs before a stretched hide, too tightly tied for bare hands."""
import items
import rm_frozencaveinpast_lvl2 as room
from kit import *

s = room.s = Sheet(760, 520, 4)
N, S, F = ICE['night'], ICE['snow'], ICE['warm']
RACK, SIZE = (478, 426), 1.5


def scenery():
    room.nearer(380, 9)
    # The ice with the two vikings stands behind.
    with s.g(at=(700, 380), scale=.9, op=.55): room.quarrel()
    with s.g('spr_vikingscamp_tent'), s.g(at=(166, 434), scale=1.3): room.tent()
    with s.g(at=RACK, scale=SIZE): room.rack()
    by_fire()
    with s.g(at=(676, 478), scale=1.25): room.fire()
    s.glow(676, 440, 130, 120, F[4], .6)


def by_fire():
    """It is all that keeps the cave from them. What stands around it throws its shadow away from it."""
    for x, y, half, long in ((610, 432, 9, 210), (346, 434, 9, 190), (250, 446, 60, 250)):
        s.p([(x - half, y), (x + half, y - 3), (x - long * .8, y + 24), (x - long, y + 34), (x - long * .7, y + 40)],
            s.across((N[0], .1), (N[0], .6)))
    s.p('M0 0H760V520H0Z', s.grad('radial', 'cx="82%" cy="84%" r="96%"', ((.16, N[0], 0), (.5, N[0], .3), (1, N[0],
        .88))))
    s.glow(660, 450, 470, 350, F[3], .55)
    s.glow(600, 476, 330, 50, F[4], .5)


def hanging(turn=0):
    with s.g(at=RACK, scale=SIZE): room.hanging_meat(turn)


def cut(meat=None):
    """`meat` is how far it has fallen."""
    with s.g(at=RACK, scale=SIZE): room.cut_rope()
    if meat: s.lay(items.meat, RACK[0], RACK[1] - 168 + meat, 1.5, meat / 3)


with s.g('zz_vikingscamp'): scenery()
with s.g('spr_vikingscamp_leverpiece23'): s.lay(items.lever, 214, 472, 1.6, 76, part=2)
with s.g('spr_vikingscamp_brokenhoisttongs'): s.lay(items.tongs, 352, 466, 1.1, 66, broken=True)
with s.g('anm_vikingscamp_hh_for_knife'):
    for turn in (0, 7, -6, 0):
        with s.still(): hanging(turn)
with s.g('anm_vikingscamp_using_of_knife'):
    for start in (0, .5):
        with s.still(start): hanging()
    for i in range(1, 8):
        with s.still(.5 + .05 * i): cut(i * i * 3.4)
    with s.still(.9): cut()
s.moves('anm_vikingscamp_using_of_knife', items.bone_dagger, (0, RACK[0] + 60, RACK[1] - 316, 14), (.2, RACK[0] + 20,
    RACK[1] - 292, -8), (.34, RACK[0] + 48, RACK[1] - 296, 0), (.48, RACK[0] + 16, RACK[1] - 290, -8), size=1.3, end=.54)
with s.g('spr_vikingscamp_jerkedmeat'): s.lay(items.meat, RACK[0], RACK[1] + 16, 1.4, 70)
s.save()

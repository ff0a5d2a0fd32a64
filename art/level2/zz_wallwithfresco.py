"""The fresco from near: its bear is missing, and a real one lies before the chest."""
import items
import rm_frozencaveinpast_lvl2 as room
from kit import *

s = room.s = Sheet(760, 520, 4)
N, S = ICE['night'], ICE['snow']
WALL, CHEST, BEAR, ASIDE = (214, 186), (588, 424), (566, 482), 122


def scenery():
    room.nearer(390, 5)
    for x, long, wide in ((452, 120, 34), (498, 70, 24), (700, 130, 36), (742, 80, 26)):
        s.p([(x - wide / 2, -6), (x + wide / 2, -6), (x + 3, long * .6), (x, long)], s.down(S[1], S[3], S[5]), N[1], 2)
    with s.g('spr_wallwithfresco_fresco'), s.g(at=WALL): room.fresco()
    with s.g('spr_wallwithfresco_chest'), s.g(at=CHEST): room.chest(lid=False)
    room.fire_beyond(330, 540)
    s.p([(20, -10), (330, -10), (560, 470), (-60, 470)], s.down(('#d5f0fb', .3), ('#d5f0fb', .1), ('#d5f0fb', 0)))


def slab(aside=0, figure=True):
    with s.g(at=(WALL[0] + aside * ASIDE, WALL[1] - 2 * aside)): room.slab(figure)


def chest(**how):
    with s.g(at=CHEST): room.chest(**how)


def in_chest(name, thing, x, turn):
    """Its foot is behind the front."""
    with s.g('spr_wallwithfresco_' + name), s.inside([(440, 100), (740, 100), (740, 336), (440, 336)]):
        s.lay(thing, x, 292, .92, turn, high=0)


def bear(**how):
    with s.g(at=BEAR): room.polar_bear(**how)


with s.g('zz_wallwithfresco'): scenery()
with s.g('spr_wallwithfresco_leverpiece13'): s.lay(items.lever, 108, 488, 1.5, 64, part=1)
with s.g('spr_wallwithfresco_oil'): s.lay(items.oil, WALL[0] + 2, WALL[1] + 2, .74, high=0)
with s.g('anm_wallwithfresco_frescofigurine_hh'): slab(figure=False)
with s.g('anm_wallwithfresco_frescofigurine_use'):
    for start, aside in ((0, 0), *((.4 + .05 * i, i / 9) for i in range(1, 10))):
        with s.still(start): slab(aside)
with s.g('anm_wallwithfresco_bearamulet_hh'): chest()
with s.g('anm_wallwithfresco_bearamulet_use'):
    for start, opened in ((0, 0), *((.4 + .05 * i, i / 9) for i in range(1, 10))):
        with s.still(start): chest(opened=opened, paw=True)
in_chest('ship22', lambda s: items.ship(s, 2), 538, -8)
in_chest('chainplate', items.chainplate, 640, 8)
with s.g('spr_wallwithfresco_tongshalf'): s.lay(items.tongs_half, 400, 458, 1.15, 74)
with s.g('anm_wallwithfresco_polar_bear_static'):
    for breath in room.BREATHS:
        with s.still(): bear(breath=breath)
with s.g('anm_wallwithfresco_polar_bear_hh'):
    with s.still(): bear(head=(-106, -64), asleep=False)
    with s.still(.3): bear(head=(-112, -96), turn=8, mouth=26, asleep=False, breath=1)
    with s.still(.75): bear(head=(-106, -64), asleep=False)
with s.g('anm_wallwithfresco_polar_bear_meat_use'):
    # It bends down to the meat, gets up with it and walks away: steps so small that it is never seen twice.
    for step in range(13):
        with s.still(step and .16 + .012 * step):
            bent = max(0, step / 6 - 1) if step > 6 else 0
            opened = min(1, step / 6)
            if step < 12: s.lay(items.meat, 376, 468, .8, 80)
            bear(head=(-106, -64 + 26 * bent), turn=-10 * bent, mouth=22 * opened if step < 12 else 0, asleep=False)
            if step == 12: s.lay(items.meat, 366, 478, .8, 70, high=0)
    for step in range(9):
        with s.still(.4 + .012 * step, BEAR if step == 8 else None), s.g(at=BEAR):
            room.bear_walks(True, 56 - 7 * step)
    with s.still(.97, (-240, 508)): s.oval(100, 400, 60, None, '#ffffff', op=.01)
s.save()

"""Two vikings in the ice, and before them the case they fought for."""
import items
import rm_frozencaveinpast_lvl2 as room
import things
from kit import *

s = room.s = Sheet(760, 520, 4)
N, S = ICE['night'], ICE['snow']
CASE, SIZE = (384, 458), 1.6


def ice():
    block = [(56, 430), (34, 250), (42, 90), (90, 6), (270, 30), (384, 2), (500, 30), (684, 4), (724, 100), (734, 270),
        (704, 430)]
    s.p(block, s.slant(('#f4feff', .56), ('#8fd3ef', .3), ('#2f73a8', .64)), '#e4fbff', 4)
    for pts, op in (((0, 1, (130, 210), (116, 400)), .16), ((1, 2, 3, (180, 150), (130, 210)), .3),
            ((3, 4, (250, 110), (180, 150)), .2), ((5, 6, (430, 130)), .28), ((7, 8, (610, 150)), .14)):
        s.p([block[q] if isinstance(q, int) else q for q in pts], '#ffffff', op=op)
    s.p([block[8], block[9], block[10], (600, 430), (610, 150)], N[2], op=.28)
    for d in ('M130 210L180 150L250 110L384 4', 'M130 210L116 400', 'M250 110L430 130L500 36',
        'M430 130L610 150L700 120',
            'M610 150L600 430'): s.p(d, 'none', '#f4feff', 3, .55)


def scenery():
    room.nearer(396, 12)
    with s.g('spr_conflict_viking'):
        room.fighters(384, 150, 126, .36)
        ice()
    s.snow_on([(90, 8), (180, 24), (270, 32), (330, 18), (384, 4), (440, 18), (500, 32), (590, 20), (684, 6)], 20)
    s.p(smooth([(-10, 426), (90, 408), (230, 424), (384, 412), (540, 426), (680, 408), (770, 422)]) + 'V530H-10Z',
        s.down(S[5], S[3], S[1]))
    s.p([(250, -10), (400, -10), (560, 470), (180, 470)], s.down(('#d5f0fb', .3), ('#d5f0fb', .04)))
    room.fire_beyond(240, 520)


def case(**how):
    with s.g(at=CASE, scale=SIZE): room.case(**how)


with s.g('zz_conflict'): scenery()
with s.g('spr_conflict_leverpiece33'): s.lay(items.lever, 624, 434, 1.4, 74, part=3)
with s.g('spr_conflict_frescofigurine'): s.lay(items.bear, 134, 434, 1)
with s.g('anm_conflict_amulet_hh'): case()
with s.g('anm_conflict_amulet_use'):
    for start, opened in ((0, 0), *((.4 + .05 * i, i / 9) for i in range(1, 10))):
        with s.still(start): case(opened=opened, locket=True)
with s.g('spr_conflict_medallion'), s.g(at=CASE, scale=SIZE): room.locket_in()
with s.g('spr_conflict_bonedagger'): s.lay(items.bone_dagger, CASE[0], CASE[1] - 132, 1.2, high=.5)
with s.g('spr_conflict_collect2_item_7'): s.lay(things.jigsaw, 206, 484, .62, -14)
s.save()

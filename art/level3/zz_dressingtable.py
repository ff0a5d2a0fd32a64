"""The dressing table from near: a letter, and a box that lacks two letters."""
import darkannaroom as own
import dim
import items
import things
from places import *

s = Place(CHAPTER['three'], (-70, -90, 830, 420), (380, 160), 900, seed=3, w=760, h=520)


def here(): return s.g(at=(380, 262))


def sea_outside():
    """The moon stands over the sea, and writes on her table with a cold finger."""
    porthole(s, 330, 84, 84, 'gold', 'sea')
    s.ray((350, 90), (420, 470), 150, 430, s.m['light'], .34)
    s.glow(420, 384, 330, 70, s.m['light'], .3)


with s.g('zz_dressingtable'):
    with s.on('back'): paper(s, *s.ends('back'), low=140)
    with s.on('floor'): boards(s, 'wood', .5)
    sea_outside()
    dim.pool(s, 360, 260, 350, .8, .78, .16)
    dim.drape(s, 690, 90, 'cloth')
with s.g('spr_dressingtable_table'), here(): own.dressing(s)
with s.g('spr_dressingtable_doorclosed'), here(): own.box_shut(s)
with s.g('anm_dressingtable_open_box'):
    with s.still(), here():
        own.box_shut(s)
        for which in (0, 1): own.letter_in(s, which)
    for far in in_steps(.04, 1):
        with s.still(), here(): own.box_open(s, far)
for which, name in enumerate('ga'):
    with here(): own.glows(s, f'anm_dressingtable_hh_{name}', own.BOX[0] - 50 + 100 * which, own.BOX[1] + 7, 56)
    with s.g(f'anm_dressingtable_use_{name}'):
        for up in in_steps(50, 0):
            with s.still(), here(): own.letter_in(s, which, .72 + up * .005, up)
with s.g('spr_dressingtable_phonesign22'), here(): own.in_box(s)
with s.g('spr_dressingtable_captainsignetring'), here(): s.lay(items.captain_ring, -66, 92, .74)
with s.g('spr_dressingtable_paper2'), here(): own.flat_letter(s, -160, 88, 1, 10, **own.SECOND)
with s.g('spr_dressingtable_paper'), here(): own.flat_letter(s, -110, 84, 1.3, -8)
with s.g('spr_dressingtable_collect2_item_11'), here(): s.lay(things.jigsaw, -270, 96, .84, 12, high=.4)
with s.g('spr_dressingtable_paper_big'), s.g(at=(380, 260)): own.large_letter(s)
with s.g('spr_dressingtable_paper2_big'), s.g(at=(380, 260)): own.large_letter(s, **own.SECOND)
s.save()

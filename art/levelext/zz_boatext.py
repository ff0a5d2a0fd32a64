"""The boat from near: its chest opens for two carps."""
import items
import rm_undergroundlakeext as room
import things
import undergroundlake as lake
from kit import *

s = room.s = lake.sheet(CHAPTER['extra'], 760, 520, water='wall')
BOAT = 380, 252
HOLLOWS = dict(black=(318, 244), white=(442, 244))


def there(draw, *look):
    with s.g(at=BOAT): draw(*look)


def carp(colour, x, y, size=.82): s.lay(items.carp, x, y, size, high=0 if size < 1 else 1, black=colour == 'black')


with s.g('zz_boatext'):
    room.nearer(116, 7)
    lake.far_stones(s, 118, (200, 560))
    lake.shore(s, [(-10, 372), (90, 384), (170, 410), (300, 440), (460, 446), (580, 426), (680, 400), (770, 392)], 540,
        64, .5)
    lake.moss_patch(s, 90, 408, 100, 2)
    with s.g('spr_boatext_hull'): there(room.hull)
with s.g('spr_boatext_tarredsplinterext'): s.lay(items.splinter, 74, 452, .9, 20)
with s.g('spr_boatext_toadknobext'): s.lay(items.toad_knob, 326, 250, .78, high=.5)
with s.g('spr_boatext_book2ext'): s.lay(items.book_part, 436, 248, .84, 8, high=.5, part=2)
with s.g('anm_boatext_cap_closed'): there(room.lid)
for colour, (x, y) in HOLLOWS.items():
    room.answers(f'anm_boatext_hh_use_{colour}_carp', lambda: there(room.carp_hollow, x - BOAT[0], colour == 'black'),
        lambda: s.oval(x, y, 48, 40, 'none', '#fff4b8', 7))
    with s.g(f'anm_boatext_use_{colour}_carp'):
        for up, size in ((-90, 1.2), (-40, 1), (0, .82)):
            with s.still(): carp(colour, x, y + up, size)
with s.g('anm_boatext_open_basket'):
    for up, high in ((0, 1), (-50, .92), (-112, .82)):
        with s.still(), s.g(at=(BOAT[0], BOAT[1] + up), scale=(1 + up / 2800, high)): room.lid((True, False))
with s.g('spr_boatext_collect2_item_17'): s.lay(things.jigsaw, 684, 456, .74, 12, high=.5)
s.save()

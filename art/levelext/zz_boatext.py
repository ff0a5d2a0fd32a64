"""The boat from near: its chest opens for two carps."""
import items
import rm_undergroundlakeext as room
import shade
import things
import undergroundlake as lake
from kit import *

s = room.s = lake.sheet(room.COLOURS, 760, 520, water='wall')
BOAT = 380, 252
HOLLOWS = dict(black=(318, 244), white=(442, 244))


def there(draw, *look):
    with s.g(at=BOAT): draw(*look)


def carp(colour, x, y, size=.82): s.lay(items.carp, x, y, size, high=0 if size < 1 else 1, black=colour == 'black')


def lens(far, near, wide=352, y=-8):
    """A boat's outline as one looks down on it: how far it bulges away from us, and towards us."""
    return (f'M{-wide} {y}C{-wide * .62:.0f} {y - far * 1.2:.0f} {wide * .62:.0f} {y - far * 1.2:.0f} {wide} {y}'
        f'C{wide * .62:.0f} {y + near * 1.2:.0f} {-wide * .62:.0f} {y + near * 1.2:.0f} {-wide} {y}Z')


def from_above():
    """It is tied up, and we stand over it."""
    w, dark = lambda v: room.t('wood', v), room.edge('wood')
    s.p(lens(120, 206, 360, 6), s.m['dark'], op=.45)
    s.p(lens(116, 176), s.down(w(.5), w(.5), w(.24)), dark, 4)
    s.p(lens(116, 140), s.down(w(.94), w(.7)), dark, 4)
    inside = lens(98, 118, 318)
    s.p(inside, s.down(w(.16), w(.4), w(.5)), dark, 4)
    with s.inside(inside):
        for y in (-74, -38, 0, 38, 74): s.p(f'M-330 {y * .3}Q0 {y * 1.25} 330 {y * .3}', 'none', dark, 3)
        for x in (-262, -214, 214, 262): s.p(f'M{x} -110Q{x * 1.1:.0f} 0 {x} 120', 'none', w(.72), 9)
        for side in (-1, 1):
            s.p([(side * x, y) for x, y in ((142, -112), (186, -112), (198, 120), (150, 120))], s.down(w(.66), w(.9)),
                dark, 3.4)
    room.chest()
    for side in (-1, 1):
        s.oval(side * 330, -8, 9, None, room.t('gold', .8), dark, 3)


def rope():
    """From its bow to a stone on the shore."""
    d = 'M52 246Q6 300 30 352Q44 384 92 376'
    for c, k in ((INK, 12), ('#c4a068', 7.5)): s.p(d, 'none', c, k)
    lake.rock(s, [(70, 402), (78, 352), (112, 338), (142, 356), (148, 402)], 24, .6, .4, .3, 5)
    for y in (366, 376):
        for c, k in ((INK, 11), ('#c4a068', 7)): s.p(f'M74 {y}Q110 {y + 14} 145 {y}', 'none', c, k)


with s.g('zz_boatext'):
    room.nearer(-20, 7)
    for i in range(5): s.p(f'M{60 + i * 30} {26 + i * 13}Q380 {-6 + i * 22} {700 - i * 30} {26 + i * 13}', 'none',
        s.m['light'], 2.4, .35)
    lake.shore(s, [(-10, 372), (90, 384), (170, 410), (300, 440), (460, 446), (580, 426), (680, 400), (770, 392)], 540,
        64, .5)
    lake.moss_patch(s, 210, 470, 100, 2)
    lake.moss_patch(s, 560, 470, 120, 4)
    with s.g('spr_boatext_hull'): there(from_above)
    rope()
    for x, y, r, turn in ((690, 60, 42, 20), (738, 110, 30, 150), (640, 26, 26, 80)): lake.lily_leaf(s, x, y, r, turn,
        .62)
    lake.lily(s, 700, 52, 22)
    shade.pool(s, 380, 240, 78, .74)
with s.g('spr_boatext_tarredsplinterext'): s.lay(items.splinter, 74, 452, .9, 20)
with s.g('spr_boatext_toadknobext'): s.lay(items.toad_knob, 326, 250, .78, high=.5)
with s.g('spr_boatext_book2ext'): s.lay(items.book_part, 436, 248, .84, 8, high=.5, part=2)
with s.g('anm_boatext_cap_closed'): there(room.lid)
for colour, (x, y) in HOLLOWS.items():
    room.answers(f'anm_boatext_hh_use_{colour}_carp', lambda: there(room.carp_hollow, x - BOAT[0], colour == 'black'),
        lambda: s.oval(x, y, 48, 40, 'none', '#fff4b8', 7))
    with s.g(f'anm_boatext_use_{colour}_carp'):
        for up, size in in_steps((-90, 1.2), (0, .82)):
            with s.still(None, (0, up)): carp(colour, x, y + up, size)
with s.g('anm_boatext_open_basket'):
    for up, high in in_steps((0, 1), (-112, .82)):
        with s.still(), s.g(at=(BOAT[0], BOAT[1] + up), scale=(1 + up / 2800, high)): room.lid((True, False))
with s.g('spr_boatext_collect2_item_17'): s.lay(things.jigsaw, 684, 456, .74, 12, high=.5)
s.save()

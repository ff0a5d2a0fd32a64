"""A broken stone from near. Mended, it shows the sign that it has kept."""
import items
import things
from old_stones import *

s = Sheet(760, 400, 5)


def here(): return s.g(at=(400, 222))


with s.g('zz_brokentombstone'):
    with s.g('spr_brokentombstone_base'):
        dawn(s, 760, 250, (150, 120, 70))
        woods(s, -10, 780, 240, 170, mix(SKY[4], SKY[5], .1), 6)
        ground(s, 760, 236, 400, 90)
        for x, y, k, kind in ((60, 262, .66, 1), (646, 258, .74, 0)):
            with s.g(at=(x, y), scale=k): standing(s, kind, .54, ((6, 1), (10, 4), (1, 0))[kind], None, x)
        s.p([(330, 300), (500, 300), (640, 410), (380, 410)], s.down((OLD[0], .5), (OLD[0], 0)))  # the moon is behind it
        with here(): stump(s)
        for x, y, rx, op in ((200, 300, 260, .4), (600, 330, 280, .34), (380, 392, 330, .3)): s.glow(x, y, rx, 22, SKY[5],
            op)
        s.p('M0 0H760V400H0Z', s.across((OLD[0], .4), (.3, OLD[0], 0), (.62, OLD[0], 0), (1, OLD[0], .62)))
        for x, y, k, kind in ((792, 440, 2.1, 1), (-52, 450, 2, 0)):
            with s.g(at=(x, y), scale=k): standing(s, kind, .1, (), None, x)
with s.g('spr_brokentombstone_symboloflife'), here(): s.lay(items.life_sign, *SOCKET, .84, high=0)
with s.g('anm_brokentombstone_anm_stone_hh'):
    for lift in (0, .06, 0):
        with s.still(), here(): rubble(s, lift)
with s.g('anm_brokentombstone_anm_stone_fixe'):
    for t in (i / 10 for i in range(10)):
        with s.still(), here():
            rubble(s, t)
            s.lay(items.staff, -210 + 40 * t, -20, 1.5, 24, high=0, held='mends')
            s.glow(-176 + 40 * t, -80, 80, 80, '#7affc0', .8)
    with s.still(), here(): stone_head(s, 0, 0, 1)
    with s.still(), here(): stone_head(s)
with s.g('spr_brokentombstone_totempiece'): s.lay(items.nose, 118, 332, 1.1, -68)
with s.g('spr_brokentombstone_collect2_item_9'): s.lay(things.jigsaw, 672, 344, .74, 12)
s.save()

"""A girl on the quay sees a ship sail away. Then she finds what was forgotten."""
import cast
import films
import items
import office
from kit import *

s = Sheet()


def quay(y):
    s.p(f'M0 {y}H1366V768H0Z', s.down('#6a4a5c', '#2a1c34'))
    for x in range(-900, 2300, 130): s.p(f'M{683 + (x - 683) * .5:.0f} {y}L{x} 768', 'none', '#1c1226', 3)
    s.p(f'M0 {y}H1366', 'none', '#d89a7a', 4)


def left_behind():
    office.morning(s, 1366, 768, .56, 40)
    with s.g(at=(900, 430), scale=.8): office.liner(s)
    quay(540)
    s.shadow(470, 646, 90, 14)
    with s.g(at=(470, 330), scale=.34): cast.back(s, 'girl')


def found():
    """She has bent down to it."""
    s.p('M0 0H1366V768H0Z', s.down('#3a2a4c', '#6a4a5c', '#3a2638'))
    for x in range(-40, 1400, 150): s.p(f'M{x} 0L{683 + (x - 683) * 1.5:.0f} 768', 'none', '#1c1226', 6)
    s.glow(860, 370, 380, 300, '#ffd98a', .75)
    s.lay(items.marine_amulet, 860, 370, 3.4, -8)


with s.g('vid_darkannaroom_flashback_1'):
    for start, picture in ((0, left_behind), (.48, found)):
        with s.still(start):
            picture()
            bars(s)


def gulls():
    for x, y, k in ((180, 190, 3), (1190, 260, 4)):
        s.p(f'M{x - 20 * k} {y - 4 * k}Q{x - 8 * k} {y - 16 * k} {x} {y}Q{x + 9 * k} {y - 15 * k} {x + 22 * k} {y - 2 * k}'
            f'Q{x + 8 * k} {y - 8 * k} {x} {y + 5 * k}Q{x - 8 * k} {y - 9 * k} {x - 20 * k} {y - 4 * k}Z', '#10162c')


films.near(s, 'vid_darkannaroom_flashback_1', gulls, films.behind(s, 'girl', 420, 400, 1.1))
s.save()

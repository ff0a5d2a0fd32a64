"""Anna is still on the quay, and the ship sails. She had gone back for a necklace."""
import cast
import films
import items
import office
from places import *

s = Sheet()


def quay(y):
    s.p(f'M0 {y}H1366V768H0Z', s.down('#6a4a5c', '#2a1c34'))
    for x in range(-900, 2300, 130): s.p(f'M{683 + (x - 683) * .5:.0f} {y}L{x} 768', 'none', '#1c1226', 3)
    s.p(f'M0 {y}H1366', 'none', '#d89a7a', 4)


def left_behind():
    """The ship is still so near that one sees the two at her stern."""
    office.morning(s, 1366, 768, .56, 40)
    with s.g(at=(1120, 486), scale=1.7): office.liner(s)
    for x, who in ((634, 'james'), (678, 'brown')):  # at the rail, with their backs to the quay
        with s.inside(rect(x - 40, 200, x + 40, 398)), s.g(at=(x, 338), scale=.085): cast.back(s, who)
    for y in (366, 382): s.p([(604, y), (712, y + 2)], 'none', '#f4fbff', 2.6)
    for x in range(604, 713, 18): s.p([(x, 364), (x, 398)], 'none', '#f4fbff', 2.4)
    for i in range(16): s.p(f'M{600 - i * 27} {490 + i * 2}q{12 + i} -5 {24 + 2 * i} 0', 'none', '#fff6e0', 3.4, .7)
    quay(540)
    person(s, 400, 650, 420, cast.back, 'anna')


def found():
    """She has bent down to it."""
    s.p('M0 0H1366V768H0Z', s.down('#3a2a4c', '#6a4a5c', '#3a2638'))
    for x in range(-40, 1400, 150): s.p(f'M{x} 0L{683 + (x - 683) * 1.5:.0f} 768', 'none', '#1c1226', 6)
    s.glow(860, 370, 380, 300, '#ffd98a', .75)
    s.lay(items.marine_amulet, 860, 370, 3.4, -8)


with s.g('vid_darkannaroom_flashback_1'):
    for start, picture in ((0, left_behind), (.58, found)):
        with s.still(start):
            picture()
            bars(s)


def gulls():
    for x, y, k in ((180, 190, 3), (1190, 260, 4)):
        s.p(f'M{x - 20 * k} {y - 4 * k}Q{x - 8 * k} {y - 16 * k} {x} {y}Q{x + 9 * k} {y - 15 * k} {x + 22 * k} {y - 2 * k}'
            f'Q{x + 8 * k} {y - 8 * k} {x} {y + 5 * k}Q{x - 8 * k} {y - 9 * k} {x - 20 * k} {y - 4 * k}Z', '#10162c')


films.near(s, 'vid_darkannaroom_flashback_1', gulls, films.behind(s, 'anna', 420, 400, 1.1))
s.save()

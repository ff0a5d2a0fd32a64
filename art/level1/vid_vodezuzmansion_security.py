"""The alarm is silent: Brown goes through the cemetery gate, and James wakes up."""
import cast
from grounds import *

s = Sheet(1366, 768, 9)


def bars():
    """Room for the words below, the same above."""
    s.p('M0 0H1366V70H0ZM0 660H1366V768H0Z', '#000000')


def gate():
    night(s, 1366, 470, (1080, 176, 40), 90)
    woods(s, -10, 1376, 470, 230, SKY[1], 5)
    s.p('M0 450Q683 420 1366 450V768H0Z', s.down(GRASS[4], GRASS[2], GRASS[0]))
    for x, h in ((560, 70), (650, 100), (760, 80), (850, 60)):
        s.p(f'M{x - 26} 480V{480 - h}Q{x} {444 - h} {x + 26} {480 - h}V480Z', s.across(STONE[5], STONE[3]), INK, 2)
    s.p('M560 500H806L980 768H380Z', s.down((STONE[5], .8), (STONE[3], .8)))
    for x in (430, 936):
        with s.g(at=(x, 640), scale=1.5): pillar(s, 270, 84)
    # Both wings have swung towards us.
    for a in (-1, 1):
        with s.g(at=(683 + a * 186, 420), scale=(a * .36, 1.5)), s.inside('M-110 -170H0V150H-110Z'): iron_gate(s)
    s.glow(683, 440, 260, 230, '#bfe4f5', .5)


def wakes():
    s.p('M0 0H1366V768H0Z', s.slant('#0c1424', '#1c2438', '#05070d'))
    for y in range(0, 768, 62):
        for x in range(-60, 1366, 130):
            s.p([(x + y % 124, y), (x + 126 + y % 124, y), (x + 126 + y % 124, y + 58), (x + y % 124, y + 58)],
                tone(STONE, .3 + .05 * ((x + y) % 3)), STONE[0], 2)
    s.glow(900, 200, 520, 460, LAMP[3], .45)
    with s.g(at=(650, 310), scale=1.1): cast.james(s, 'calm')


with s.g('vid_vodezuzmansion_security'):
    with s.still():
        gate()
        with s.g(at=(683, 290), scale=.25): cast.back(s, 'brown')
        bars()
    with s.still(.5):
        wakes()
        bars()
s.save()

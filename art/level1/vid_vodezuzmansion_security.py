"""The alarm is silent: Brown goes through the cemetery gate, is put out again, and James wakes up."""
import cast
import figures
import films
from grounds import *

s = Sheet(1366, 768, 9)


def wall(x0, x1, foot=626, tall=206):
    """To both sides of the gate. Nobody gets in past it."""
    s.p(rect(x0, foot - tall, x1, foot), s.down(tone(STONE, .5), tone(STONE, .26)), INK, 3)
    for row in range(1, 4): s.p([(x0, foot - tall + row * 52), (x1, foot - tall + row * 52)], 'none', STONE[0], 2.6, .6)
    for row in range(4):
        for x in range(int(x0) + 40 + row % 2 * 50, int(x1), 104):
            s.p([(x, foot - tall + row * 52), (x, min(foot, foot - tall + row * 52 + 52))], 'none', STONE[0], 2.4, .5)
    s.p(rect(x0, foot - tall - 14, x1, foot - tall + 10), s.down(STONE[5], STONE[3]), INK, 3)


def gate(shut=False):
    night(s, 1366, 470, (1080, 176, 40), 90)
    woods(s, -10, 1376, 470, 230, SKY[1], 5)
    s.p('M0 450Q683 420 1366 450V768H0Z', s.down(GRASS[4], GRASS[2], GRASS[0]))
    for x, h in ((560, 70), (650, 100), (760, 80), (850, 60)):
        s.p(f'M{x - 26} 480V{480 - h}Q{x} {444 - h} {x + 26} {480 - h}V480Z', s.across(STONE[5], STONE[3]), INK, 2)
    s.p('M560 500H806L980 768H380Z', s.down((STONE[5], .8), (STONE[3], .8)))
    with s.g(at=(683, 420), scale=(1.9, 1.5)): name_over_gate(s)
    for x0, x1 in ((-10, 400), (966, 1376)): wall(x0, x1)
    for x in (430, 936):
        with s.g(at=(x, 640), scale=1.5): pillar(s, 270, 84)
    if shut:
        with s.g(at=(683, 420), scale=(1.9, 1.5)): iron_gate(s)
        return
    # Both wings have swung towards us.
    for a in (-1, 1):
        with s.g(at=(683 + a * 186, 420), scale=(a * .36, 1.5)), s.inside('M-110 -170H0V150H-110Z'): iron_gate(s)
    s.glow(683, 440, 260, 230, '#bfe4f5', .5)


def gone():
    """Between the pillars light turns, warm and bright, and takes him."""
    gate()
    s.glow(683, 410, 330, 360, '#ffc978', .95)
    s.glow(683, 400, 150, 240, '#fffbe0', 1)
    r = random.Random(6)
    for k in range(16):
        a, long = r.uniform(0, 360), r.uniform(40, 170)
        with s.g(at=(683, 400), turn=a):
            s.p(f'M{n(long)} 0a{n(long)} {n(long)} 0 0 1 {n(-long * .3)} {n(long * .95)}', 'none', '#fff0c0',
                r.uniform(2, 6), .7)
    with s.g(at=(683, 300), scale=.2, op=.45): cast.back(s, 'brown')


def outside():
    """The gate is shut, and he sits before it."""
    gate(shut=True)
    s.glow(683, 380, 220, 230, '#ffc978', .4)
    s.shadow(640, 640, 190, 18, .7)
    with s.g(at=(600, 262), scale=.285), cast.lit_by(s, '#8ea6d8', .5): figures.side(s, 'brown', 'floor', 'worried')


def cell():
    """A room of stone, far from there. The moon shines in."""
    s.p('M0 0H1366V540H0Z', s.slant(STONE[2], STONE[1], STONE[0]))
    for row in range(10):
        for x in range(-120, 1366, 150):
            left, y = x + row % 2 * 75, row * 54
            s.p(rounded(left + 3, y + 3, left + 147, y + 51, 6), tone(STONE, .3 + .05 * ((row * 3 + x // 150) % 4)), STONE[0], 2)
    s.p('M0 520H1366V768H0Z', s.down(STONE[3], STONE[1], STONE[0]))
    for i in range(9): s.p([(683 + (i - 4) * 150, 520), (683 + (i - 4) * 330, 768)], 'none', STONE[0], 3, .7)
    for y in (560, 622): s.p([(0, y), (1366, y)], 'none', STONE[0], 3, .7)
    arch = 'M930 330V190Q930 120 1000 120T1070 190V330Z'
    s.p(arch, s.down(SKY[3], SKY[4]), INK, 10)
    s.oval(1020, 196, 26, None, '#f4fbff')
    for x in (965, 1000, 1035): s.p([(x, 122), (x, 330)], 'none', INK, 9)
    s.p([(930, 330), (1070, 330), (760, 660), (330, 660)], s.down(('#bfe4f5', .5), ('#bfe4f5', .12)))


def wakes(up):
    cell()
    if up:
        with s.g(at=(520, 606 - 1326 * .38), scale=.38), cast.lit_by(s, '#8ea6d8', .5):
            figures.side(s, 'james', 'kneel', 'worried', True, arms=((14, 40), (-14, 6)))
        return
    s.shadow(640, 612, 360, 24, .7)
    with s.g(at=(370, 566), scale=.44), cast.lit_by(s, '#8ea6d8', .5):
        figures.lie(s, 'james', legs=((3, 1), (34, -28, 26)))


with s.g('vid_vodezuzmansion_security'):
    with s.still():
        gate()
        with s.g(at=(683, 290), scale=.25), cast.lit_by(s, '#8ea6d8', .6): cast.back(s, 'brown')
        bars(s)
    with s.still(.35):
        gone()
        bars(s)
    with s.still(.48):
        outside()
        bars(s)
    for start, up in ((.65, False), (.82, True)):
        with s.still(start):
            wakes(up)
            bars(s)


def grate():
    """Bars between us and him."""
    for x in (70, 232, 1150, 1312):
        s.p(f'M{x} 40V700', 'none', INK, 40)
        s.p(f'M{x - 5} 40V700', 'none', '#2a3a54', 9)
    s.p('M-20 118H1386', 'none', INK, 34)
    s.p('M-20 112H1386', 'none', '#2a3a54', 7)


films.near(s, 'vid_vodezuzmansion_security', *[lambda: films.boughs(s)] * 3, grate, grate)
s.save()

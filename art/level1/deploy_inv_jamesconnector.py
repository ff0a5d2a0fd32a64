"""James's connector, in its leather case. Out on the island somebody answers."""
from connector import *

LEATHER = ['#1a0f0d', '#3a2019', '#643824', '#8f5633', '#bd7f4e', '#e9b783']
c = Connector('james', LEATHER, ('up', 'down', 'call', 'on'))
s = c.s


def lid(lift=0):
    """Of the case: shut, or on its way up."""
    low = 414 - lift
    s.p(rounded(14, 36, 626, low, 30), s.slant(LEATHER[4], LEATHER[3], LEATHER[1]), INK, 3.6)
    s.p(rounded(28, 50, 612, low - 14, 22), 'none', LEATHER[5], 3, .7)
    if lift: return
    s.p('M226 36H414V250Q414 286 378 286H262Q226 286 226 250Z', s.slant(LEATHER[3], LEATHER[2]), INK, 3)
    s.p('M238 40V250Q238 274 262 274H378Q402 274 402 250V40', 'none', LEATHER[5], 2.4, .6)
    s.disc(320, 244, 22, 'brass', None, 2.4)
    s.disc(320, 244, 9, '#3a2019')
    for a in (-1, 1):
        for y in (84, 366): s.disc(320 + a * 270, y, 8, 'brass', None, 1.8)
    with s.g(at=(320, 130), scale=2.3): items._waves(s, 0, 8, LEATHER[5])


c.screen()
with c.part('anm', 'no_connection'):
    s.p(rounded(70, 166, 350, 296, 10), '#5a2434', GLASS[0], 2)
    with s.g(at=(210, 204), scale=1.5):
        s.p(SIGNS_ON['call'], '#ffc0b0', GLASS[0], 1.6)
        s.p('M-22 16L22 -20', 'none', GLASS[0], 9)
        s.p('M-22 16L22 -20', 'none', '#ff8a70', 5)
with c.part('vid', 'shade_on'):
    for lit in (0, 1.4):
        with s.still(): c.on_screen(lambda s: s.p('M55 222H365V240H55Z', GLASS[5]), lit)
    with s.still(): c.shade('calm')
with c.part('vid', 'shade'):
    for wave in (0, 1):
        with s.still(): c.shade('calm', wave)
for line in (1, 3):
    with c.part('vid', f'shade_{line}_voc'):
        for i in range(4):
            with s.still(): c.shade('calm' if i % 2 else 'talk', i / 3)
with c.part('anm', 'connector_open'):
    for lift in range(0, 331, 33):
        with s.still(): lid(lift)
s.save()

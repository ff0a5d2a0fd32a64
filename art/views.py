"""Items from near. Each lies in the case in which everything is carried, lined in the colour of its chapter."""
from kit import *

MIDDLE = 320, 210
BRIGHT = '#fff3c4'


def case(name, chapter, lining='cloth', low=.2, ground=None):
    """The backdrop of a view: quilted, lit from the upper left, with a hem of gold. `ground` draws what else stays
    there, around the middle."""
    s = Sheet(640, 420)
    colours = CHAPTER[chapter]
    t = lambda v: tone(colours[lining], v)
    with s.g(name):
        s.p('M0 0H640V420H0Z', s.slant(t(low + .24), t(low + .08), t(low)))
        for i in range(-4, 13):
            for way in (-1, 1):
                d = f'M{i * 80 + 40} -10q{way * 110} 220 {way * 220} 440'
                s.p(d, 'none', t(low - .08), 5, .5)
                s.p(d, 'none', t(low + .42), 1.6, .3)
        s.glow(210, 130, 380, 300, colours['light'], .26)
        s.p('M0 0H640V420H0Z', s.round((0, colours['dark'], 0), (.62, colours['dark'], 0), (1, colours['dark'], .62)))
        s.p('M7 7H633V413H7Z', 'none', GOLD[1], 5)
        s.p('M7 7H633V413H7Z', 'none', GOLD[3], 2)
        if ground:
            with s.g(at=MIDDLE): ground(s)
    return s


def gap(s, x, y, rx, ry=None, under=None):
    """The answer to a press in vain: where something is missing it lights up for a moment. `under`: what is there."""
    for op in (0, .8, 0):
        with s.still():
            if under: under()
            s.oval(x, y, rx, ry, s.round((0, BRIGHT, op * .3 + .01), (.7, BRIGHT, op * .5 + .01), (1, BRIGHT, 0)))

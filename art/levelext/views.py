"""Items from near. Each lies on the lining of the case in which everything is carried."""
from kit import *

C = CHAPTER['extra']
MIDDLE = 320, 212
BRIGHT = '#fff3c4'


def case(name, lining='cloth', low=.14):
    """Quilted, and lit from the upper left. It is the backdrop of the view."""
    s = Sheet(640, 420)
    s.lining, s.low = C[lining], low
    with s.g(name):
        t = lambda v: tone(s.lining, v)
        s.p('M0 0H640V420H0Z', s.slant(t(low + .24), t(low + .08), t(low)))
        for i in range(-4, 13):
            for way in (-1, 1):
                x = i * 80 + 40
                d = f'M{x} -10q{way * 110} 220 {way * 220} 440'
                s.p(d, 'none', t(low - .08), 5, .5)
                s.p(d, 'none', t(low + .42), 1.6, .3)
        s.glow(210, 130, 380, 300, C['light'], .26)
        s.p('M0 0H640V420H0Z', s.round((0, C['dark'], 0), (.62, C['dark'], 0), (1, C['dark'], .62)))
        s.p('M7 7H633V413H7Z', 'none', GOLD[1], 5)
        s.p('M7 7H633V413H7Z', 'none', GOLD[3], 2)
    return s


def resting(s, thing, x=MIDDLE[0], y=MIDDLE[1], room=300, turn=0, high=2.4, **look):
    """As large as `room`, with its shadow on the cloth."""
    w, h, mx, my = size_of(thing, **look)
    size = room / max(w, h)
    s.shadow(x + 14, y + h * size / 2 - 4, w * size * .5, 18, .5)
    s.lay(thing, x - mx * size, y - my * size, size, turn, high=high, **look)


def gap(s, *outlines):
    """The answer to a press in vain: what is missing lights up for a moment."""
    for op in (0, .85, 0):
        with s.still():
            for d in outlines:
                s.p(d, BRIGHT, GOLD[4], 4, op * .6 + .01)
                if op: s.p(d, 'none', BRIGHT, 12, .3)

"""The duel in the greenhouse: a ring of light sweeps past James, and four times it must be stopped over him."""
from archives import save_beside
from greenhouse import *

s = film()
X, Y = 683, 330  # the middle of his chest, and of the ring when it hits
LIGHT, GREEN, SMOKE = '#ffe9a0', '#6dffb0', '#7a3fc8'


def scenery():
    garden(s, .4, [(340, 528, 190, 'fern'), *PLANTS[1:]])  # none before the door
    # Light cannot be pressed: it leaves the way back free.
    with s.g('grd_againstjamesext_back'): s.glow(X, 640, 420, 110, '#8a5be0', .5)
    s.p(rect(0, 0, 1366, 768), s.across((s.m['dark'], .6), (s.m['dark'], 0), (s.m['dark'], .6)))


def way_back():
    """The door to the corridor, in the left wall as always."""
    gate_to_corridor(s, s.strip(224), 130, 286)


def board():
    """For the four hits."""
    s.p(rect(X - 165, 60, X + 165, 124), s.slant(s.t('wood', .5), s.t('wood', .26)), s.t('wood', .02), 3)
    s.p(rect(X - 159, 66, X + 159, 118), 'none', s.t('gold', .5), 2)


def wisps(tall, op=.6):
    for x, h, way in ((570, 300, 1), (620, 380, -1), (750, 380, 1), (800, 300, -1)):
        wisp(s, x, 640, h * tall, 26, SMOKE, op, way)


def man(mood, arms):
    with s.g(at=(X, 234), scale=.31): cast.stand(s, 'james', mood, arms, possessed=True)


def waits():
    wisps(1)
    man('angry', ('out', 'out'))


def misses():
    """He laughs, and the smoke stands higher."""
    with s.still():
        wisps(1.2, .8)
        man('angry', ('up', 'out'))
    with s.still(.35):
        wisps(1.36, .9)
        man('glad', ('up', 'up'))


def bond(y, rx, front):
    """A ring around him: its far half goes behind him."""
    d = f'M{X - rx} {y}A{rx} {rx * .24} 0 0 {0 if front else 1} {X + rx} {y}'
    for colour, w, op in ((GREEN, 20, .3), ('#0c5a3c', 12, 1), (GREEN, 8, 1), ('#f0fff4', 3, 1)):
        s.p(d, 'none', colour, w, op)


def bound(rings, mood, smoke):
    if smoke: wisps(smoke, .5)
    for y, rx in rings: bond(y, rx, False)
    man(mood, ('down', 'down'))
    for y, rx in rings: bond(y, rx, True)


def caught():
    """The rings close one after the other, and the smoke sinks. What looks out of his eyes stays."""
    with s.still(): bound([(330, 130)], 'angry', 1)
    with s.still(.3): bound([(330, 86), (400, 120)], 'worried', .6)
    with s.still(.6): bound([(318, 78), (368, 78), (418, 78), (500, 74)], 'worried', 0)


def ring(p, x, y, r, colour, dark):
    """Open in the middle, with four points that aim inwards."""
    for c, w, op in ((colour, 18, .3), (dark, 12, 1), (colour, 7, 1), ('#ffffff', 2, .9)):
        p.oval(x, y, r, None, 'none', c, w, op)
    for a in range(0, 360, 90):
        with p.g(at=(x, y), turn=a): p.p([(-9, -r - 4), (9, -r - 4), (0, -r + 24)], colour, dark, 2.4)


def pieces():
    """What the game moves and lights, by their names."""
    p = Sheet(460, 200)
    with p.g('circle'): ring(p, 80, 100, 62, LIGHT, '#5a3a10')
    with p.g('addcirclegreen'):
        p.glow(260, 100, 94, 94, GREEN, .5)
        ring(p, 260, 100, 72, GREEN, '#0c5a3c')
    with p.g('bar'):
        p.oval(410, 100, 22, None, p.slant(*METAL['gold'][:3]), INK, 2.4)
        p.oval(410, 100, 15, None, p.slant('#d8ffe4', GREEN, '#1c9a5c'), INK, 2)
        p.oval(405, 94, 5, 3.6, '#ffffff', op=.85)
    return p


with s.g('mg_againstjamesext'):
    scenery()
    with s.g('grm_againstjamesext_greenhouseext'): way_back()
    with s.g('grd_againstjamesext_hits'): board()
with s.g('anm_againstjamesext_static'): waits()
with s.g('anm_againstjamesext_lose'): misses()
with s.g('anm_againstjamesext_win'): caught()
s.save()
save_beside(pieces(), 'layers/pieces.svg')

"""What is near the camera of a film. It passes by faster than the rest, so that one looks into a place."""
import cast
from kit import *

DARK = '#04060e'


def near(s, film, *pictures):
    """One for each still of the film, in their order: a function without arguments, several, or None."""
    with s.g(f'{film}_near'):
        for one in pictures:
            with s.still():
                for draw in one if isinstance(one, tuple) else (one,):
                    if draw: draw()


def flakes(s, count=34, colour='#f4fbff', seed=1, size=1.):
    """Snow, sparks or dust, out of focus."""
    rnd = random.Random(seed)
    for _ in range(count):
        x, y, r = rnd.uniform(0, 1366), rnd.uniform(70, 660), rnd.uniform(3, 13) * size
        s.oval(x, y, r, None, s.round((0, colour, .85), (.45, colour, .5), (1, colour, 0)))


def rocks(s, ramp=ICE['berg'], high=130, seed=3, snow=True):
    """In both lower corners."""
    for way, k in ((-1, 1), (1, .72)):
        x = lambda v: 683 + way * (760 - v)
        edge = [(x(0), 660 - high * k), (x(90), 650 - high * .82 * k), (x(210), 650 - high * .6 * k),
            (x(330), 648 - high * .2 * k), (x(440), 690)]
        s.facets([*edge, (x(0), 690)], 44, ramp, .14, .26, .2, seed=seed + way)
        if snow: s.snow_on(edge[:4][::way * -1], 13, seed=seed + way)


def icicles(s, seed=2, colours=('#0b1526', '#2d5a80', '#8fc4da')):
    rnd = random.Random(seed)
    for side in (-1, 1):
        for i in range(9):
            x, long = 683 + side * (690 - i * 44 - rnd.uniform(0, 14)), (150 - i * 14) * rnd.uniform(.6, 1.1)
            w = 13 + long * .1
            s.p([(x - w, 50), (x + w, 50), (x + w * .2, 74 + long)], s.down(*colours), DARK, 2)


def boughs(s, colour='#050a12', rim='#35597a', seed=4):
    """Bare twigs that reach in from both sides."""
    rnd = random.Random(seed)

    def twig(x, y, a, long, w, left):
        u, v = x + long * math.cos(a), y + long * math.sin(a)
        d = f'M{n(x)} {n(y)}Q{n((x + u) / 2 + rnd.uniform(-14, 14))} {n((y + v) / 2 - 16)} {n(u)} {n(v)}'
        s.p(d, 'none', colour, w)
        s.p(d, 'none', rim, w * .2, .5)
        if left:
            for turn in (-.5, .44): twig(u, v, a + turn + rnd.uniform(-.2, .2), long * .7, w * .62, left - 1)
    for x, y, a, long, w in ((-40, 210, .16, 150, 34), (-30, 520, -.5, 110, 24), (1410, 150, 2.9, 160, 36),
            (1400, 560, 3.7, 110, 22)): twig(x, y, a, long, w, 4)


def leaves(s, ramp, sides=(-1, 1), seed=5):
    """Large and dark, from the corners."""
    rnd = random.Random(seed)
    for side in sides:
        for i in range(9):
            x, y = 683 + side * rnd.uniform(560, 720), 690 - i * 34
            long, a = rnd.uniform(170, 270), -90 - side * rnd.uniform(14, 74)
            with s.g(at=(x, y), turn=a):
                s.p(f'M0 0C{n(long * .3)} -46 {n(long * .7)} -34 {n(long)} 0C{n(long * .7)} 34 {n(long * .3)} 46 0 0Z',
                    s.across(tone(ramp, .03), tone(ramp, .17)), tone(ramp, 0), 2)
                s.p(f'M0 0H{n(long * .92)}', 'none', tone(ramp, .34), 2, .7)


def pillar(s, ramp, x=60, w=170):
    """At one edge; its inner side has some light."""
    way = 1 if x < 683 else -1
    tones = [tone(ramp, v) for v in (.02, .08, .26)][::way]
    s.p([(x - w / 2, 40), (x + w / 2, 40), (x + w / 2, 700), (x - w / 2, 700)], s.across(*tones), DARK, 4)
    for y in (76, 590): s.p([(x - w * .62, y), (x + w * .62, y), (x + w * .56, y + 42), (x - w * .56, y + 42)],
        s.across(*tones), DARK, 4)


def mist(s, colour='#cfe0e6', op=.4, y=620):
    for x, rx in ((200, 460), (760, 520), (1260, 420)): s.glow(x, y, rx, 90, colour, op)


def behind(s, who, x, y, scale, light='#8a94b8', much=.7):
    """Over somebody's shoulder. Whoever stands beside us has the light before him: `light` is what reaches his back."""
    return lambda: _behind(s, who, x, y, scale, light, much)


def _behind(s, who, x, y, scale, light, much):
    with s.g(at=(x, y), scale=scale), cast.lit_by(s, light, much): cast.back(s, who, full=False)


def thief(s, x, y, take):
    """A black glove out of the dark on our right. `take()` draws what it carries off."""
    holding(s, x, y, take, 78, 2.6, cast.NIGHT)


def holding(s, x, y, take, turn=180, scale=2.2, R=cast.RED, other=None, sleeve=None):
    """A hand near us, its wrist at x, y, its arm out of the picture. `take()` draws what lies between its fingers and
    its thumb. The thumb is to the left of a hand that points down, with turn=0; scale=(-2, 2) gives the other hand.
    `other`: x, y, turn and scale of a second one that holds the same. `R`, `sleeve`: colours of both."""
    places = [(x, y, turn, scale)] + ([other] if other else [])
    for place in places: _hand(s, R, sleeve or R, 'fingers', *place)
    take()
    for place in places: _hand(s, R, sleeve or R, 'thumb', *place)


def _hand(s, R, sleeve, part, x, y, turn, scale):
    keep, s.ink = s.ink, s.ink * 1.5 / (scale[1] if isinstance(scale, tuple) else scale)
    with s.g(at=(x, y), turn=turn, scale=scale):
        if part == 'fingers':
            s.p('M-34 -16C-48 -120 -64 -260 -90 -420H90C64 -260 48 -120 34 -16Z', s.across(sleeve[4], sleeve[3],
                sleeve[1]), INK, 3)
        cast.hand(s, R, 'grip', part=part)
        if part == 'thumb' and R is cast.RED:
            with s.g(scale=.45): cast.wool(s, [(-84, -80), (0, -64), (84, -80), (78, -8), (0, 8), (-78, -8)], 15,
                cast.LAMB, 3,
                .98)
        elif part == 'thumb':
            C = cast.CRIMSON if R is cast.NIGHT else sleeve
            s.p('M-40 -34Q0 -20 40 -34L36 2Q0 14 -36 2Z', s.across(C[4], C[2], C[1]), INK, 3)
    s.ink = keep

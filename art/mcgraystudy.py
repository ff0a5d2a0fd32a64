"""What the study and its close-ups share: the family in oil, the signs above four niches, and the small door."""
import items
from places import *

# From the founder's son to the heir's mother. Each has the skin and the hair of the one before, a little changed.
FAMILY = (dict(skin='ruddy', hair='chestnut', coat='#6b4a30', beard=150),
    dict(skin='fair', hair='blond', coat='#2f6a78', long=True, eyes='#4f7a9a'),
    dict(skin='brown', hair='black', coat='#7a6a32', beard=132, eyes='#6b4a2a'),
    dict(skin='fair', hair='chestnut', coat='#34568f', long=True, eyes='#5a8a4a'))
GROUND = '#3a2c4a', '#4a3a22', '#23443f', '#53323a'


def sitter(s, k, w, h):
    """One of the four, from the upper left corner of the canvas."""
    s.p(rect(0, 0, w, h), s.grad('radial', 'cx="38%" cy="32%" r="85%"', (mix(GROUND[k], '#e8c890', .4), GROUND[k],
        mix(GROUND[k], '#0c0708', .6))))
    with s.g(at=(w / 2, h * .56), scale=w / 38): items.kin(s, **FAMILY[k])


def ancestor(s, who, ground, w, h):
    """The founder or the heir, as they are in the bar."""
    s.p(rect(0, 0, w, h), s.grad('radial', 'cx="38%" cy="32%" r="85%"', (mix(ground, '#ffe6b0', .34), ground,
        mix(ground, '#0c0708', .4))))
    with s.g(at=(w / 2, h * .56), scale=w / 36): who(s)


def founder(s, w, h): ancestor(s, items.founder, '#3c4a2e', w, h)
def heir(s, w, h): ancestor(s, items.heir, '#7c2a30', w, h)


def sign(s, k, x, y, size=1, colour=None, w=5):
    """Cut into stone or wood, its middle at x, y."""
    with s.g(at=(x, y), scale=size), s.g(at=(-10, -25)):
        s.p(SIGNS[k], 'none', s.m['dark'], w + 2.4, .8)
        s.p(SIGNS[k], 'none', colour or s.t('stone', .95), w * .6)


def letters(s, x, y, size, colour=None):
    """Where the monogram belongs: its outline, cut into the wood."""
    with s.g(at=(x, y), scale=size):
        for c, w in ((s.t('wood', .03), 13), (colour or s.t('gold', .3), 7)):
            s.p('M32 -26A40 40 0 1 0 38 16H12M-18 28V-24L0 6L18 -24V28', 'none', c, w)


# ---- The door without a handle: what stands in its four niches, and the sign above each

FIGURES = (('knight', items.toy_knight, 3), ('weight', items.weight, 1), ('cannon', items.cannon, 5),
    ('archer', items.archer, 0))


def raven(s):
    """Of black glass: a paperweight now and then."""
    s.solid('M-26 40Q0 32 26 40V47Q0 54 -26 47Z', 'brass')
    s.wire('M-5 26V40M8 26V40', 4, 'brass', 1.2)
    s.solid('M-50 30L-24 2Q-26 -22 -4 -32Q6 -46 22 -40Q32 -36 30 -28L50 -20L30 -16Q32 10 12 24Q-12 34 -26 20Z',
        '#2c2f44')
    s.mark('M-30 18Q-6 22 10 0M-22 8Q-4 10 8 -10', '#9fb4e0', 2.4, .8)
    s.dot(20, -28, 3.6, '#ffd24a')


def dial(s, x, y, r):
    """It turns when all four are there."""
    s.oval(x, y, r, None, s.slant(s.t('gold', .95), s.t('gold', .55), s.t('gold', .3)), s.t('gold', .02), 2)
    s.oval(x, y, r * .68, None, s.t('stone', .2), s.t('gold', .1), 1.6)
    for k in range(8):
        u, v = math.cos(k * math.pi / 4), math.sin(k * math.pi / 4)
        s.p([(x + r * .76 * u, y + r * .76 * v), (x + r * .92 * u, y + r * .92 * v)], 'none', s.t('gold', .1), r * .07)
    s.p([(x, y - r * .62), (x + r * .2, y + r * .14), (x - r * .2, y + r * .14)], s.t('gold', .92), s.t('gold', .05),
        1.4)

"""The dream that Morpheus keeps for James: a quay in the evening, a ship, and he may wait."""
import cast
import office
from places import *


def quay(s):
    """All of the picture. It is too beautiful to be true: everything is violet and gold."""
    office.morning(s, 1366, 768, .56, 60, seed=9)
    with s.g(at=(430, 470), scale=1.1): office.liner(s)
    s.glow(430, 486, 420, 24, '#fff0cc', .7)
    s.p('M0 540H1366V768H0Z', s.down('#8a6a9c', '#2c1c48'))
    for x in range(-900, 2300, 130): s.p(f'M{683 + (x - 683) * .5:.0f} 540L{x} 768', 'none', '#241638', 3)
    s.p('M0 540H1366', 'none', '#f0b8d8', 4)
    for x in (250, 1180):
        s.p([(x, 640), (x, 420)], 'none', INK, 13)
        s.p([(x, 640), (x, 420)], 'none', '#5a4a7c', 7)
        s.oval(x, 408, 17, 21, '#ffe9a0', INK, 3)
        s.glow(x, 408, 150, 150, '#ffd98a', .7)
    person(s, 650, 640, 350, cast.back, 'james')
    s.p(rect(0, 0, 1366, 768), s.grad('radial', 'cx="50%" cy="48%" r="62%"', ((0, '#8a5cf0', 0),
        (.6, '#6a3cd0', .3), (1, '#1c0c48', .95))))


def in_smoke(s, x, y, k):
    """The same, small, in a cloud of his."""
    s.glow(x, y, 900 * k, 560 * k, '#8a5cf0', .8)
    cloud = smooth([(x + k * u, y + k * v) for u, v in ((-560, 40), (-470, -150), (-250, -190), (-60, -270), (190, -220),
        (430, -180), (560, -10), (470, 170), (240, 200), (20, 260), (-230, 210), (-450, 190))], True)
    with s.inside(cloud), s.g(at=(x - 683 * k, y - 400 * k), scale=k): quay(s)
    for w, op in ((26, .3), (12, .6)): s.p(cloud, 'none', '#b9a0ff', w, op)

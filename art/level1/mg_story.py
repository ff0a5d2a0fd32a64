"""The torn photo on the side of a crate, out on the frozen island. The photo itself is painted."""
import level1.rm_frozenisland as island
from kit import *

N, S, B, R, W, I, F, SH, A = ICE.values()  # night, snow, berg, rock, wood, iron, warm, shade, aurora
s = island.s = Sheet(seed=8)
rnd = random.Random(3)
LEFT, TOP, RIGHT, BOTTOM = 322, 67, 1030, 613  # the crate; the photo covers all but its edge


def scenery():
    """The moon on the left, the mountain with its cave on the right."""
    s.p('M0 0H1366V580H0Z', s.down(N[0], N[1], N[2], N[3], N[4]))
    for _ in range(90): s.oval(rnd.uniform(0, 1366), rnd.uniform(0, 330), rnd.choice((.8, 1.1, 1.6)), None, '#dff1ff',
        op=rnd.uniform(.3, .9))
    s.glow(236, 180, 300, 270, '#bfe4f5', .6)
    s.oval(236, 180, 40, None, s.slant('#ffffff', '#d5ecf5', '#a8cddd'))
    for x, y, r in ((224, 170, 8), (248, 188, 12), (242, 162, 4)): s.oval(x, y, r, r * .85, '#9cc3d6', op=.35)
    s.p([(0, 470), (90, 420), (150, 436), (230, 396), (330, 470)], s.down(N[3], N[4]))
    s.p('M0 468H1366V600H0Z', s.down(N[4], N[3], N[1]))
    for _ in range(40):
        y = 474 + 80 * rnd.random()
        s.p(f'M{n(236 + rnd.gauss(0, 34 + (y - 470) * .4))} {n(y)}h{n(rnd.uniform(8, 34))}', 'none', '#d9f0f8', 1.8, .6)
    s.facets([(900, 580), (980, 330), (1040, 190), (1090, 130), (1130, 110), (1176, 160), (1250, 210), (1310, 196),
        (1376, 250), (1376, 580)], 52, B, .42, .55, .2, seed=11)
    s.snow_on([(1040, 192), (1090, 132), (1130, 112), (1176, 162), (1250, 212)], 15, seed=2)
    s.snow_on([(1250, 212), (1310, 198), (1376, 252)], 13, seed=5)


def ground():
    edge = [(-10, 556), (160, 548), (360, 560), (700, 570), (1000, 564), (1180, 556), (1376, 566)]
    s.p(smooth(edge) + 'V780H-10Z', s.down(S[4], S[3], S[2], S[1]))
    s.p(smooth(edge), 'none', S[5], 3, .8)
    for x0, x1, y, tall in ((-80, 340, 650, 34), (1000, 1420, 670, 34), (300, 900, 720, 30)):
        m = x0 + (x1 - x0) * .4
        s.p(smooth([(x0, y), (x0 + (m - x0) * .5, y - tall * .7), (m, y - tall), (m + (x1 - m) * .5, y - tall * .45),
            (x1, y)]) + f'Q{n((x0 + x1) / 2)} {y + 34} {x0} {y}Z', s.down((S[5], .6), (S[3], 0)))
    for i in range(8):
        t = i / 8
        x, y = 1090 - 60 * t * t + (10 + 12 * t) * (1 if i % 2 else -1), 574 + 110 * t
        s.oval(x, y, 5 + 8 * t, 2.6 + 3.4 * t, S[1], op=.5)


def crate():
    """Boards with an iron band at each corner; snow has drifted against them."""
    s.shadow(720, BOTTOM + 18, 430, 30, .7)
    s.p([(LEFT, BOTTOM - 4), (RIGHT, BOTTOM - 4), (RIGHT - 6, BOTTOM + 16), (LEFT + 6, BOTTOM + 16)],
        s.down(W[2], W[0]), W[0], 2)
    high = (BOTTOM - TOP) / 7
    for i in range(7):
        y = TOP + high * (i + .5)
        s.board((LEFT, y), (RIGHT, y), high + 1, W, .46, False, i)
    for x, a in ((LEFT, 1), (RIGHT, -1)):
        for y, b in ((TOP, 1), (BOTTOM, -1)): band(x, y, a, b)
    s.snow_on([(LEFT - 12, TOP + 3), (430, TOP - 2), (560, TOP + 2), (700, TOP - 3)], 15, seed=3)
    s.snow_on([(860, TOP + 1), (960, TOP - 2), (RIGHT + 10, TOP + 4)], 12, seed=6)
    s.p(smooth([(LEFT - 30, BOTTOM + 22), (420, BOTTOM + 8), (600, BOTTOM + 15), (800, BOTTOM + 7), (960, BOTTOM + 14),
        (RIGHT + 34, BOTTOM + 24)]) + f'Q680 {BOTTOM + 64} {LEFT - 30} {BOTTOM + 22}Z', s.down(S[5], (S[3], 0)))


def band(x, y, a, b):
    """Around a corner: a and b lead inwards."""
    p = lambda *points: [(x + a * u, y + b * v) for u, v in points]
    s.p(p((-4, -4), (84, -4), (76, 14), (14, 14), (14, 76), (-4, 84)), s.slant(I[5], I[3], I[2]), I[0], 2.2)
    for u, v in ((5, 5), (58, 5), (5, 58)): s.oval(x + a * u, y + b * v, 3.4, None, I[4], I[0], 1.4)


def cave():
    """The way back."""
    with s.g(at=(1092 - 712 * .86, 490 - 284 * .86), scale=.86):
        island.portal()
        island.doors(False)


def developing():
    """Between two stages: photo paper on which one hardly sees anything yet."""
    s.p('M332 77H1020V603H332Z', '#f0e4c4', '#1a1114', 2)
    s.p('M344 89H1008V591H344Z', s.down('#6b5844', '#4d3d30', '#33271f'))
    with s.inside('M344 89H1008V591H344Z'):
        s.glow(676, 330, 420, 300, '#d9bd8a', .5)
        s.p('M344 470L470 300L560 400L690 250L800 390L880 330L1008 460V591H344Z', '#2a201a', op=.35)
        s.oval(466, 190, 42, None, '#f5e8cb', op=.3)


with s.g('mg_story'):
    scenery()
    with s.g('grm_story_frozenisland'): cave()
    ground()
    crate()
with s.g('grd_story_gap'):
    s.p('M470 250H882V562H470Z', '#1a1114', op=.3)
    s.p('M474 254H878V558H474Z', 'none', '#f5e8cb', 3, .55)
with s.g('grd_story_loading'): developing()
s.save()

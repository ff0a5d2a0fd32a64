"""The front of the game: three people with a lantern, a door in the ice, and she whose face is Anna's."""
import cast
import office
import ui
from kit import *

N, S, F, A = (ICE[k] for k in ('night', 'snow', 'warm', 'aurora'))
DOOR = 1046, 424
HER = 1068, 216


def sky(s, moon=(346, 250, 176)):
    rnd = random.Random(12)
    s.p('M0 0H1366V520H0Z', s.down((0, N[0], 1), (.4, '#0d1d40', 1), (.72, N[2], 1), (.94, N[3], 1), (1, N[4], 1)))
    for _ in range(210):
        s.oval(rnd.uniform(0, 1366), rnd.uniform(4, 400), rnd.choice((.7, .9, 1.2, 1.9)), None, '#dff1ff',
            op=rnd.uniform(.2, .85))
    s.aurora([(-60, 260), (160, 190), (380, 250), (620, 170), (860, 190), (1080, 120), (1430, 250)], 190, A[2], .36,
        random.Random(3))
    s.aurora([(260, 130), (520, 96), (800, 120), (1010, 50), (1400, 190)], 130, A[4], .3, random.Random(5))
    # The moon stands behind the three.
    x, y, r = moon
    s.glow(x, y, r * 2.7, r * 2.4, '#bfe4f5', .5)
    s.oval(x, y, r, None, s.slant('#ffffff', '#d5ecf5', '#9cc3d6'))
    for u, v, q in ((-.55, -.5, .13), (.42, -.4, .17), (.65, .1, .1), (-.6, .28, .15), (.2, -.74, .07), (-.26, .74, .11)):
        s.oval(x + u * r, y + v * r, q * r, q * r * .85, '#9cc3d6', op=.3)


def her(s, mood='calm', **how):
    """She stands over the mountain, as high as the northern lights."""
    x, y = HER
    s.glow(x, y + 20, 330, 300, '#6fd3f5', .5)
    with s.g(at=HER, scale=.84, op=.86): cast.shade(s, mood, -14, **how)


def ice(s):
    """Sea, coast, and the mountain whose door is a keyhole full of light."""
    rnd = random.Random(9)
    BERG = ['#0b1526', '#182b47', '#2d4d70', '#557fa2', '#97c0d6', '#e4f3f9']
    s.p([(0, 496), (0, 440), (60, 410), (130, 432), (470, 448), (540, 420), (610, 452), (700, 440), (800, 470),
        (900, 496)], s.down(mix(N[4], N[3], .4), N[4]))
    s.p('M0 488H1366V768H0Z', s.down((0, N[4], 1), (.14, N[3], 1), (.5, N[2], 1), (1, N[0], 1)))
    for _ in range(150):
        y = 494 + 250 * rnd.random() ** 1.4
        x, l = 560 + rnd.gauss(0, 90 + (y - 480) * .8), rnd.uniform(10, 46) * (.5 + (y - 480) / 180)
        s.p(f'M{n(x - l / 2)} {n(y)} h{n(l)}', 'none', '#d9f0f8', rnd.uniform(1, 2.6), rnd.uniform(.14, .5))
    # Mist out of which she rises.
    for x, y, rx, ry, o in ((1044, 392, 330, 70, .5), (900, 430, 220, 50, .5), (1230, 420, 260, 60, .5)):
        s.glow(x, y, rx, ry, '#9fe0f2', o)
    peak = [(848, 500), (880, 448), (902, 404), (938, 392), (958, 352), (990, 340), (1012, 306), (1040, 318),
        (1068, 296), (1098, 336), (1136, 346), (1160, 388), (1214, 398), (1260, 360), (1300, 372), (1366, 330), (1366, 500)]
    s.facets(peak, 46, BERG, .5, .55, .25, seed=21)
    s.p([(1068, 296), (1098, 336), (1136, 346), (1160, 388), (1214, 398), (1260, 360), (1300, 372), (1366, 330),
        (1366, 500), (1150, 500), (1110, 400)], s.across((N[0], 0), (N[0], .5)))
    for edge, thick, seed in (((958, 354), (990, 342), (1012, 309), (1040, 321), (1068, 299), (1098, 338), (1136, 348)), 11,
            2), (((880, 450), (902, 406), (938, 394)), 9, 5), (((1214, 400), (1260, 363), (1300, 375), (1366, 334)), 11, 9):
        s.snow_on(edge, thick, seed=seed)
    x, y = DOOR
    s.glow(x, y, 210, 170, F[3], .75)
    s.facets([(x - 52, 500), (x - 52, y - 20), (x - 36, y - 62), (x, y - 80), (x + 36, y - 62), (x + 52, y - 20),
        (x + 52, 500)], 22, ICE['rock'], .55, .4, .1, seed=6)
    with s.g(at=(x, y + 4), scale=1.5):
        s.p('M0 -36 A18 18 0 0 1 10 -3 L17 45 H-17 L-10 -3 A18 18 0 0 1 0 -36 Z', s.down(F[5], F[4], F[3]), INK, 2.4)
    s.glow(x, y - 20, 70, 80, F[5], .55)
    s.snow_on([(x - 42, y - 54), (x - 20, y - 72), (x, y - 82), (x + 20, y - 72), (x + 42, y - 54)], 12, seed=4)
    s.p(smooth([(700, 512), (800, 500), (880, 490), (990, 500), (1090, 492), (1220, 502), (1366, 486)])
        + ' V536 L1230 526 L1090 530 L960 522 L820 526 Z', s.down(S[4], S[2]))
    s.glow(x, 506, 130, 14, F[4], .9)
    for i in range(26):
        v, w = 532 + i * 8, 20 + i * 5 + rnd.uniform(-8, 8)
        s.p(f'M{n(x - w + rnd.uniform(-14, 14))} {v} h{n(w * 1.6)}', 'none', F[3], 2.6, max(.06, .6 - i * .022))
    for fx, fy, w in ((640, 640, 130), (820, 640, 170), (760, 566, 80), (1240, 590, 110)):
        o = [(fx - w / 2, fy), (fx - w * .3, fy - w * .07), (fx + w * .2, fy - w * .08), (fx + w / 2, fy + 1),
            (fx + w * .22, fy + w * .07), (fx - w * .26, fy + w * .075)]
        s.p([(p, q + w * .05) for p, q in o], tone(BERG, .34))
        s.p(o, s.slant(S[5], S[3], S[2]))


def ship(s, puff=0):
    """Caught in the ice before the mountain. Once in a while her eyes light up."""
    if puff == 1:
        for x in (-48, 14): s.glow(HER[0] + x, HER[1] - 2, 30, 22, '#f2ffff', .5)
    with s.g(at=(904, 502), scale=.22):
        for i, x in enumerate((-104, -4, 96)):
            for k in range(4):
                r = 30 + 22 * k
                s.glow(x + 26 - 60 * k - 20 * ((puff + i) % 3), -226 - 44 * k - 14 * ((puff + i) % 3), r * 1.7, r,
                    '#cfe6f1', .44 - .09 * k)
        office.liner(s, steam=False)


def three(s):
    """Brown and James behind her; she holds the lantern."""
    for who, mood, x, y, turn in (('james', 'calm', 224, 268, 14), ('brown', 'worried', 452, 276, 16)):
        with s.g(at=(x, y), scale=.64): cast.stand(s, who, mood, turn=turn)
        s.shadow(x, y + 250, 170, 170, .9, N[0])
    with s.g(at=(338, 384), scale=.94): cast.anna(s, 'calm', 18, brow=(3, -3, -3), lid=1.08, look=(2, 0))
    s.glow(520, 650, 330, 260, F[3], .5)
    with s.g(at=(338, 384), scale=.94):
        cast.limb(s, [(216, 480), (262, 300), (222, 160)], [130, 96, 60], cast.RED, False, .4)
    with s.g(at=(498, 570), scale=.86): cast.lantern(s, 0, 0)
    with s.g(at=(338, 384), scale=.94), s.g(at=(214, 160), turn=58):
        cast.hand(s, cast.RED, 'fist')
        cast.cuff_of(s, cast.LAMB, s.across)


def shore(s):
    rnd = random.Random(4)
    for o, seed in (([(0, 768), (0, 660), (60, 640), (150, 676), (260, 700), (400, 716), (560, 768)], 3),
            ([(1366, 768), (1000, 768), (1110, 730), (1204, 706), (1262, 662), (1322, 644), (1366, 612)], 5)):
        s.facets(o, 40, ['#060b18', '#0c1730', '#182b47', '#28486e', '#3f6b92', '#6fa0bd'], .34, .45, .3, seed=seed)
        s.snow_on(o[2:] if seed == 5 else o[1:-1], 13, seed=seed)
    for _ in range(90):
        s.oval(rnd.uniform(0, 1366), rnd.uniform(0, 768), rnd.uniform(1, 3.4), None, '#ffffff', op=rnd.uniform(.2, .8))


def front(s):
    """All of it, 1366 x 768."""
    sky(s)
    her(s)
    ice(s)
    three(s)
    shore(s)


def quiet(s):
    """The same place with nobody there, for pages of text and pictures."""
    sky(s, (236, 150, 44))
    ice(s)
    ship(s)
    shore(s)

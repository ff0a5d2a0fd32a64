"""The cave on the island a thousand years ago: the room, and the things in it, which its close-ups show nearer."""
import cast
import items
import things
from kit import *
from level1 import rm_frozenisland as island
from longship import BOOT

N, S, B, R, W, I, F, SH, A = ICE.values()  # night, snow, berg, rock, wood, iron, warm, shade, aurora
FUR = ['#41607c', '#7c9db6', '#b5cddb', '#e3eef2', '#f8fbfa', '#ffffff']
RED, CREAM, OCHRE = '#a8452a', '#ece2c8', '#d59a4a'  # of the fresco and of the figure that fell out of it
s = Sheet(1366, 768, 7)
rnd = random.Random(5)


def near(name, draw, x, y, scale=1, **look):
    """What a close-up shows, seen from afar."""
    with s.g('spr_frozencaveinpast_lvl2_' + name), s.g(at=(x, y), scale=scale): draw(**look)


def small(name, thing, x, y, size, turn=0, **look):
    with s.g('spr_frozencaveinpast_lvl2_' + name): s.lay(thing, x, y, size, turn, high=0, **look)


# ---- Outside: sky, sea, and the ship

MOUTH = [(752, 500), (740, 420), (752, 350), (738, 290), (764, 226), (800, 180), (846, 128), (906, 108), (968, 78),
    (1046, 84), (1110, 104), (1160, 150), (1196, 210), (1214, 290), (1236, 360), (1226, 430), (1244, 500)]


def outside():
    s.p([(700, 40), (1290, 40), (1290, 372), (700, 372)], s.down(N[0], N[1], N[2], N[3], N[4]))
    for _ in range(70):
        s.oval(rnd.uniform(740, 1230), rnd.uniform(80, 320), rnd.choice((.8, 1.1, 1.6)), None, '#dff1ff',
            op=rnd.uniform(.3, .9))
    island.s = s
    island.aurora([(700, 250), (830, 220), (960, 262), (1100, 200), (1260, 230)], 130, A[2], .5)
    island.aurora([(720, 170), (900, 150), (1060, 180), (1250, 130)], 80, A[4], .3)
    s.p([(700, 372), (760, 340), (820, 352), (870, 330), (930, 356), (1000, 372)], s.down(N[3], N[4]))
    frozen_sea()


def frozen_sea():
    """Floes, grown together; where they meet the ice has piled up."""
    s.p([(700, 368), (1290, 368), (1290, 520), (700, 520)], s.down((0, mix(S[3], N[4], .4), 1), (.4, S[2], 1),
        (1, S[1], 1)))
    s.glow(980, 380, 300, 22, A[3], .5)
    for d in ('M700 392L790 384L860 396L960 382L1060 392L1290 380', 'M700 428L776 420L850 440L960 424L1290 420',
            'M790 384L776 420L740 470L752 520M860 396L850 440L884 500M960 382L960 424M1060 392L1090 424'):
        s.p(d, 'none', N[2], 3, .6)
        with s.g(at=(0, 2)): s.p(d, 'none', '#ffffff', 1.4, .5)
    for x, y, w in ((726, 392, 44), (786, 424, 52), (756, 464, 60), (836, 398, 40)): floes(x, y, w)


def floes(x, y, w):
    """Broken ice, pushed up on edge."""
    for u, lean, high in ((-.4, -.2, .3), (0, .1, .5), (.36, .3, .34)):
        a, top = x + u * w, y - high * w
        s.p([(a - w * .2, y), (a + lean * w, top), (a + w * .24, y + 2)], s.across(S[5], B[4], B[2]), N[2], 1.6)


def ship():
    """She lies along the quay, her dragon towards the cave."""
    rail = [(872, 352), (930, 382), (1010, 396), (1100, 394), (1190, 372), (1270, 330)]
    keel = [(886, 430), (940, 462), (1010, 474), (1100, 474), (1190, 466), (1270, 440)]
    # Mast, yard, and the sail that is tied up to it.
    s.p('M1088 392V92', 'none', W[0], 13)
    s.p('M1088 392V92', 'none', W[3], 9)
    s.p('M1085 392V92', 'none', W[5], 2)
    s.p('M1088 112L884 350M1088 112L1250 350M1088 112L1010 388M1088 112L1160 380', 'none', '#0a1020', 2)
    s.p('M976 170L1206 148', 'none', W[0], 11)
    s.p('M976 170L1206 148', 'none', W[4], 7)
    top = [(986, 172), (1040, 167), (1090, 162), (1140, 158), (1196, 153)]
    low = [(990, 196), (1014, 214), (1040, 196), (1064, 216), (1090, 194), (1114, 212), (1140, 188), (1166, 204),
        (1196, 176)]
    sail = smooth(top) + 'L' + smooth(low[::-1])[1:] + 'Z'
    s.p(sail, s.down('#f0e2c0', '#b8a588', '#6d6a70'), '#141a28', 2.2)
    with s.inside(sail):
        for x in (1004, 1052, 1102, 1152): s.p(f'M{x} 150q5 36 2 70h22q4 -36 2 -72Z', s.down('#c84a3a', '#7c2430'))
    for x in (1014, 1064, 1114, 1166): s.p(f'M{x} {171 - (x - 1014) * .09:.0f}q4 20 0 40', 'none', '#2a2028', 3)
    # The far side, then the near one, plank over plank.
    s.p(smooth([(862, 346), (960, 364), (1080, 370), (1200, 350), (1270, 320)]) + 'L1270 334L1190 376L1100 398L1010 400'
        'L930 386Z', s.down(W[3], W[1]), W[0], 2)
    rows = 5
    for i in range(rows):
        a, b = i / rows, min(1, (i + 1.3) / rows)
        up = [(p[0] + (q[0] - p[0]) * a, p[1] + (q[1] - p[1]) * a) for p, q in zip(rail, keel)]
        lo = [(p[0] + (q[0] - p[0]) * b, p[1] + (q[1] - p[1]) * b) for p, q in zip(rail, keel)]
        s.p(smooth(up) + 'L' + smooth(lo[::-1])[1:] + 'Z', s.across(tone(W, .78 - i * .11), tone(W, .56 - i * .1),
            tone(W, .32 - i * .06)), W[0], 1.8)
        s.p(smooth([(x, y + 2.5) for x, y in up]), 'none', tone(W, .95 - i * .14), 1.4, .5)
    s.p(smooth(rail), 'none', W[0], 10)
    s.p(smooth(rail), 'none', W[5], 5.6)
    dragon()
    for i, (x, y) in enumerate(((906, 380), (1062, 408), (1104, 406), (1146, 396), (1186, 384))):
        s.oval(x + 3, y + 5, 20, None, '#05070f', op=.5)
        s.oval(x, y, 20, None, s.slant(*(('#d8685a', '#9c2f30', '#4a1420'), ('#f4ead0', '#c4b08a', '#6a5a48'))[i % 2]),
            W[0], 2.4)
        s.oval(x, y, 6.5, None, s.slant(I[5], I[3], I[1]), I[0], 1.4)
    # It has closed around the hull, and climbs up on it.
    edge = [(806, 470), (836, 436), (862, 446), (884, 418), (912, 448), (950, 440), (974, 456), (1010, 442), (1046, 460),
        (1090, 446), (1130, 462), (1176, 440), (1214, 452), (1250, 424)]
    s.facets([*edge, (1250, 512), (790, 512)], 40, B, .74, .4, .1, seed=9)
    s.p(line(edge, False), 'none', '#ffffff', 3, .9)


def dragon():
    neck = [(888, 436), (856, 384), (834, 326), (836, 270), (866, 228)]
    s.p(smooth(neck), 'none', W[0], 36)
    s.p(smooth(neck), 'none', W[3], 31)
    s.p(smooth([(x - 9, y - 1) for x, y in neck]), 'none', W[5], 4, .8)
    for x, y in ((822, 262), (818, 282), (818, 302), (821, 322), (827, 342), (834, 362), (843, 382)):
        s.p(f'M{x} {y}q14 8 28 0', 'none', W[1], 2.6, .9)
    # A comb down its neck.
    for x, y, turn in ((862, 290, 0), (862, 318, -6), (868, 346, -12), (880, 374, -20)):
        with s.g(at=(x, y), turn=turn): s.p('M-12 -12Q8 -14 20 -26Q18 -2 -8 8Z', s.slant(W[5], W[2]), W[0], 2)
    # Its jaws are open towards who comes.
    s.p('M858 244Q836 262 800 262L780 254L792 248Q820 246 842 230Z', s.slant(W[4], W[2]), W[0], 2.4)
    s.p('M812 238Q788 244 766 236Q780 248 808 250Z', '#c84a3a', W[0], 1.8)
    s.p('M884 262Q904 230 884 200Q862 180 832 190L808 194Q786 190 772 204Q768 220 784 224L800 222L806 232L814 222L826 '
        '222L834 234L842 222Q852 232 852 250Z', s.slant(W[5], W[4], W[2]), W[0], 2.6)
    for d in ('M872 190Q880 160 912 160Q930 166 924 180Q914 172 904 180Q894 190 892 212Z',
            'M856 186Q856 160 874 146Q870 166 878 190Z'): s.p(d, s.slant(W[5], W[2]), W[0], 2.4)
    s.p('M786 208q-4 -6 4 -8', 'none', W[0], 2.4)
    s.p('M824 208Q836 196 850 204Q842 216 828 214Z', F[3], W[0], 2.2)
    s.oval(838, 207, 2.8, None, W[0])


def gangplank():
    """From the quay at 0 0 up to a gap in the rail, which is the way onto the ship."""
    s.p([(24, -174), (76, -170), (76, -136), (24, -138)], s.down('#0a0a12', W[1]), W[0], 2)
    s.glow(50, -156, 70, 54, F[3], .5)
    s.p([(22, -144), (78, -140), (46, 2), (-46, -4)], s.slant(W[5], W[4], W[2]), W[0], 2.6)
    for i in range(1, 8):
        t = i / 8
        a, b = (22 - 68 * t, -144 + 140 * t), (78 - 32 * t, -140 + 142 * t)
        s.p([a, b], 'none', W[1], 3.4, .85)
        s.p([(a[0] + 1, a[1] - 3), (b[0] - 1, b[1] - 3)], 'none', W[5], 1.4, .7)
    for x in (20, 80):
        s.p(f'M{x} -138V-200', 'none', W[0], 10)
        s.p(f'M{x} -138V-200', 'none', W[4], 6.6)
        s.oval(x, -202, 6.6, None, F[4], W[0], 2)


# ---- The cave

def walls():
    around = [(-10, -10), (1376, -10), (1376, 540), (1244, 540), *MOUTH[::-1], (752, 540), (-10, 540)]
    s.facets(around, 64, R, .42, .5, .1, seed=12)
    # Old ice in the rock, and the dark under the roof.
    s.facets([(500, 470), (486, 380), (520, 270), (560, 180), (620, 140), (690, 170), (738, 290), (752, 350), (744,
        470)],
        48, B, .5, .42, .1, seed=3)
    s.facets([(1196, 210), (1250, 190), (1330, 240), (1376, 260), (1376, 520), (1244, 520), (1226, 430)], 46, B, .32,
        .4,
        .1, seed=8)
    s.p('M0 0H1366V300H0Z', s.down((N[0], .82), (N[0], .35), (N[0], 0)))
    s.p('M0 0H330V560H0Z', s.across((N[0], .8), (N[0], 0)))
    s.p('M1200 0H1366V560H1200Z', s.across((N[0], 0), (N[0], .6)))
    s.p(smooth(MOUTH), 'none', N[0], 14, .7)
    s.p(smooth([(x - 3, y - 3) for x, y in MOUTH]), 'none', S[3], 3.2, .75)


def roof_hole():
    """The moon stands above it: the one light of the cave."""
    hole = [(262, -10), (290, 22), (312, 30), (330, 56), (376, 46), (404, 66), (446, 58), (470, 34), (500, 26), (520,
        -10)]
    s.facets([(230, -10), (262, 36), (300, 66), (344, 86), (410, 92), (470, 76), (524, 44), (552, -10)], 26, B, .62, .5,
        0, seed=6)
    s.p(hole, s.down(N[3], N[5]), S[5], 3)
    with s.inside(hole):
        s.glow(392, 4, 120, 90, '#ffffff', .9)
        s.oval(392, 2, 36, None, s.slant('#ffffff', '#d5ecf5', '#a8cddd'))
        for x, y, r in ((380, 10, 8), (404, 16, 10), (396, 26, 4)): s.oval(x, y, r, r * .85, '#9cc3d6', op=.35)
    for x, y, long in ((286, 58, 40), (332, 82, 54), (440, 86, 46), (494, 62, 34)):
        s.p([(x - 9, y - 6), (x + 9, y - 6), (x + 1, y + long)], s.down((S[5], .95), (S[3], .6)), N[1], 1)
    s.glow(392, 20, 260, 150, '#d5f0fb', .4)


def icicles():
    for x, long, wide in ((206, 120, 30), (252, 66, 20), (532, 128, 32), (574, 76, 22), (616, 106, 26), (668, 58, 20),
            (712, 134, 34), (764, 84, 24), (1120, 66, 20), (1166, 112, 28), (1216, 150, 38), (1274, 92, 28),
            (1322, 170, 42), (70, 170, 46), (136, 96, 32)):
        s.p([(x - wide / 2, -6), (x + wide / 2, -6), (x + wide * .12, long * .62), (x, long)],
            s.down((B[2], 1), (B[4], 1), (S[5], 1)), N[1], 1.6)
        s.p([(x - wide / 2 + 3, -6), (x - wide * .1, -6), (x - 1, long * .92)], '#ffffff', op=.28)


def ground():
    edge = [(-10, 446), (120, 434), (260, 426), (420, 430), (580, 448), (740, 474), (880, 492), (1040, 496),
        (1200, 490), (1376, 474)]
    s.p(smooth([(x, y + 8) for x, y in edge]) + 'V780H-10Z', N[1])
    s.p(smooth(edge) + 'V780H-10Z', s.down((0, S[3], 1), (.3, S[2], 1), (.7, S[1], 1), (1, S[0], 1)))
    s.p(smooth(edge), 'none', S[5], 3, .75)
    # Sheets of ice.
    for d in ('M-10 600L180 560L330 590L470 660L430 780', 'M330 590L620 520L760 540L860 640L1100 690L1376 650',
            'M760 540L960 560L1180 530L1376 560', 'M620 520L600 470M860 640L780 780M1100 690L1140 780'):
        s.p(d, 'none', N[1], 2.4, .28)
        with s.g(at=(0, 2.6)): s.p(d, 'none', '#ffffff', 1.5, .3)
    # Drifts: each a light back that ends in nothing.
    for x0, x1, y, tall, op in ((700, 1366, 596, 24, .4), (620, 1240, 690, 30, .4), (-80, 360, 560, 24, .4),
            (240, 760, 716, 26, .4)):
        m = x0 + (x1 - x0) * .4
        s.p(smooth([(x0, y), (x0 + (m - x0) * .5, y - tall * .7), (m, y - tall), (m + (x1 - m) * .5, y - tall * .45),
            (x1, y)]) + f'Q{n((x0 + x1) / 2)} {y + 26} {x0} {y}Z', s.down((S[4], op), (S[2], 0)))
    for x, y, rx, ry, op in ((370, 452, 210, 44, .6), (880, 560, 260, 40, .22), (1120, 620, 200, 40, .18)):
        s.glow(x, y, rx, ry, '#e4f6fd', op)
    for _ in range(60):
        s.oval(rnd.uniform(0, 1366), rnd.uniform(500, 768), rnd.uniform(.7, 1.7), None, '#ffffff', op=rnd.uniform(.2,
            .7))


def footprints(way, steps=15, size=1.):
    """A woman's boots went aboard, along these four points of a curve."""
    for i in range(steps):
        t, u = i / (steps - 1), 1 - i / (steps - 1)
        x, y = (u ** 3 * a + 3 * u * u * t * b + 3 * u * t * t * c + t ** 3 * d for a, b, c, d in zip(*way))
        dx, dy = (u * u * (b - a) + 2 * u * t * (c - b) + t * t * (d - c) for a, b, c, d in zip(*way))
        k = size * (1 - .4 * t)
        with s.g(at=(x, y), scale=(k, k * .62)), s.g(turn=math.degrees(math.atan2(dy / .62, dx))):
            with s.g(at=(0, 8 if i % 2 else -8)):
                with s.g(at=(0, 3)): s.p(BOOT, '#ffffff', op=.9)
                s.p(BOOT, s.down(N[2], N[4]))


def nearer(floor=400, seed=3):
    """The wall and the ground behind a close-up, with the moon on the upper left."""
    s.facets([(-10, -10), (770, -10), (770, 530), (-10, 530)], 78, R, .5, .45, .1, seed=seed)
    s.p('M0 0H760V520H0Z', s.across((N[0], .1), (N[0], .1), (N[0], .5)))
    edge = [(-10, floor + 6), (130, floor - 6), (300, floor + 2), (470, floor - 4), (640, floor + 6), (770, floor)]
    s.p(smooth([(x, y - 8) for x, y in edge]) + 'V530H-10Z', N[1], op=.5)
    s.p(smooth(edge) + 'V530H-10Z', s.down(S[4], S[3], S[1]))
    s.p(smooth(edge), 'none', S[5], 4, .8)
    for d in (f'M-10 {floor + 70}L190 {floor + 40}L420 {floor + 64}L770 {floor + 34}', f'M420 {floor + 64}L380 530'):
        s.p(d, 'none', N[1], 3, .25)
        with s.g(at=(0, 3)): s.p(d, 'none', '#ffffff', 2, .35)


def fire_beyond(x, y):
    """Over a close-up: the camp's fire burns beyond its edge, at x, y. The rest of the cave is cold and dark."""
    s.p('M0 0H760V520H0Z', s.grad('radial', f'cx="{x / 19 + 30:.0f}%" cy="54%" r="74%"', ((.3, N[0], 0),
        (.62, N[0], .3), (1, N[0], .86))))
    s.glow(x, y, 420, 270, ICE['warm'][3], .62)


def moonbeam():
    s.p([(300, 20), (488, 20), (600, 500), (210, 500)], s.down(('#d5f0fb', .34), ('#d5f0fb', .12), ('#d5f0fb', 0)))
    s.p([(350, 20), (430, 20), (500, 480), (330, 480)], s.down(('#ffffff', .2), ('#ffffff', 0)))
    for _ in range(40):
        t = rnd.random()
        s.oval(392 + rnd.uniform(-1, 1) * (80 + 110 * t), 40 + 430 * t, rnd.uniform(.8, 2), None, '#ffffff',
            op=rnd.uniform(.3, .8))


def corners():
    for pts, seed in (([(-10, 780), (-10, 560), (60, 590), (130, 660), (176, 716), (190, 780)], 2),
            ([(1376, 780), (1376, 540), (1320, 580), (1262, 650), (1210, 700), (1180, 780)], 5)):
        s.facets(pts, 40, R, .26, .34, .1, seed=seed)


# ---- The fresco: 400 x 340 around 0 0. Its bear fell out, and behind that lies a hollow.

SLAB = [(-62, -46), (58, -50), (66, 44), (-58, 50)]


def hunter(x, y, way=1):
    with s.g(at=(x, y), scale=(way, 1)):
        s.p('M0 -34Q-9 -8 -4 6L-14 40M-4 6L10 38M-5 -20L26 -14', 'none', RED, 7)
        s.oval(1, -44, 8, None, RED)
        s.p('M4 12L40 -44', 'none', OCHRE, 4)
        s.p([(36, -44), (48, -56), (46, -38)], OCHRE)


def fresco():
    wall = [(-206, -150), (-120, -172), (10, -166), (130, -178), (204, -146), (212, 20), (196, 158), (60, 172),
        (-90, 164), (-200, 172), (-214, 10)]
    s.p([(x + 9, y + 12) for x, y in wall], N[0], op=.5)
    s.p(wall, s.slant(R[5], R[4], R[3]), R[0], 3)
    s.p(smooth(wall[:5]), 'none', S[5], 4, .7)
    band = 'M-196 -128' + 'q14 -16 28 0t28 0' * 7
    for y, colour in ((0, RED), (270, OCHRE)):
        with s.g(at=(0, y)): s.p(band, 'none', colour, 6, .85)
    # A sun, hunters, and a ship on its way. On the right nothing is painted: that is where the slab goes.
    s.oval(-140, -74, 20, None, OCHRE, RED, 5)
    for i in range(10):
        a = i * math.tau / 10
        s.p([(-140 + math.cos(a) * 27, -74 + math.sin(a) * 27), (-140 + math.cos(a) * 38, -74 + math.sin(a) * 38)],
            'none', OCHRE, 5)
    hunter(-150, 38)
    hunter(-104, 52)
    s.p('M82 -78Q86 -106 70 -112M82 -78Q122 -58 164 -78Q170 -104 184 -108', 'none', RED, 9)
    s.p('M124 -70V-124', 'none', RED, 5)
    s.p('M106 -122H144Q138 -104 144 -88H106Q100 -104 106 -122Z', OCHRE)
    for x in (-60, -6, 48, 102): s.p(f'M{x} 98q18 -18 40 0q-22 18 -40 0l-12 -9v18Z', CREAM, op=.85)
    s.p('M-40 -166L-26 -128L-44 -96M196 90L160 104L150 130M-208 110L-176 116', 'none', R[1], 2.6, .8)
    # The hollow behind the slab.
    s.p(SLAB, '#04060d', R[0], 3)
    s.p([SLAB[0], SLAB[1], (48, -34), (-46, -30)], R[1])
    s.p([SLAB[0], (-46, -30), (-44, 38), SLAB[3]], R[2])


def slab(figure=False):
    """With a hollow like a bear, or with the bear in it."""
    s.p(SLAB, s.slant(R[5], R[4], R[3]), R[0], 3)
    s.p(line([SLAB[3], SLAB[0], SLAB[1]], False), 'none', S[4], 2, .6)
    if figure:
        s.glow(2, 0, 70, 50, F[3], .5)
        return s.lay(items.bear, 4, 0, .82, high=0)
    back = 'M-62 -6Q-60 -18 -46 -22Q-43 -34 -33 -27Q-12 -38 16 -35Q50 -34 54 -2'  # as items.bear has it
    with s.g(at=(4, 0), scale=.82):
        s.p(back + 'L56 36H38L30 12Q12 16 -8 12L-14 36H-31L-32 6Q-42 4 -46 0Q-58 4 -62 -6Z', '#0a1220', S[4], 3)
        s.p(back, 'none', N[0], 5)


# ---- The sea chest: 250 x 190, its foot at 0 0

def chest(opened=0, lid=True, paw=False):
    """`opened` from 0 to 1; without a lid only what stays of it."""
    s.shadow(0, 2, 160, 20, .6)
    up = 82 * opened
    if opened:
        s.p([(-116, -102), (-100, -102 - up), (100, -102 - up), (116, -102)], s.down(W[1], W[2]), W[0], 3)
        for x in (-1, 1): s.p([(x * 112, -102), (x * 97, -102 - up), (x * 82, -102 - up), (x * 95, -102)], I[3], I[0],
            2)
        s.p(f'M-100 {-102 - up:.0f}H100', 'none', W[4], 8)
    s.p([(-116, -110), (116, -110), (106, -84), (-106, -84)], '#07060c', W[0], 3)
    if opened: s.glow(0, -100, 110, 34, F[3], .6)
    s.p([(-116, -102), (116, -102), (112, 0), (-112, 0)], s.slant(W[5], W[3], W[2]), W[0], 3)
    for y in (-68, -34): s.p(f'M-114 {y}H114', 'none', W[0], 2.6, .8)
    for y in (-98, -64, -30): s.p(f'M-110 {y}H110', 'none', W[5], 1.8, .6)
    if lid and not opened:
        s.p('M-118 -100Q-116 -160 -84 -166H84Q116 -160 118 -100Z', s.slant(W[5], W[4], W[2]), W[0], 3)
        s.p('M-104 -128H104M-94 -148H94', 'none', W[0], 2.2, .7)
    for x in (-82, 82):
        over = f'L{x * .92 - 11:.0f} -166H{x * .92 + 11:.0f}L{x + 11} -102' if lid and not opened else ''
        s.p(f'M{x - 11} 0V-102{over}H{x + 11}V0Z', s.across(I[5], I[3], I[2]), I[0], 2.4)
        for y in (-18, -52, -86): s.oval(x, y, 3.4, None, I[5], I[0], 1.2)
    if lid: paw_plate(-56, paw)


def paw_plate(y, paw=False):
    """Its lock: a hollow like a paw."""
    s.oval(0, y, 38, None, s.slant(F[4], '#b07a2a', '#5a3414'), W[0], 3)
    if paw: return s.lay(items.paw, 0, y, .6, high=0)
    with s.g(at=(0, y + 3), scale=.58):
        for x, up, turn in ((-33, -8, -26), (-13, -27, -8), (13, -27, 8), (33, -8, 26)):
            with s.g(at=(x, up), turn=turn): s.p('M-9 0Q-10 -12 0 -27Q10 -12 9 0Q6 13 0 13Q-6 13 -9 0Z', W[0])
        s.p('M-30 20Q-28 -4 0 -6Q28 -4 30 20Q28 42 10 38Q0 34 -10 38Q-28 42 -30 20Z', W[0])


# ---- The polar bear: 380 x 250, lying, its belly at 0 0

def limb(*points, lit=5):
    """Of the bear: a leg, a foot."""
    s.p(smooth(points, True), s.slant(FUR[lit], FUR[lit - 1], FUR[lit - 3]), N[1], 2.8)


def leg(*points, soft=.34):
    """From the body down and up again: above it has no edge."""
    s.p(smooth(points, True), s.down((0, FUR[4], 0), (soft, FUR[4], 1), (.7, FUR[5], 1), (1, FUR[3], 1)))
    s.p(smooth(points), 'none', N[1], 2.8)


def toes(x, y):
    """Of a paw whose tip is at x, y: four, each with its claw."""
    for i in range(4):
        s.p(f'M{x + 9 + i * 11} {y - 9 - i * 2}q-6 5 -7 12', 'none', N[0], 3.2)
        if i: s.p(f'M{x + 10 + i * 11} {y - 12 - i * 2}q4 -5 9 -5', 'none', FUR[1], 2.2, .9)


def hair(*places):
    for x, y in places: s.p(f'M{x} {y}q8 -3 12 5M{x + 14} {y + 7}q8 -3 12 5', 'none', FUR[1], 2.4, .6)


def bear_head(x, y, turn=0, mouth=0, asleep=True):
    """From the side, the nose to the left."""
    with s.g(at=(x, y), turn=turn):
        s.oval(30, -62, 18, None, s.slant(FUR[4], FUR[2]), N[1], 2.8)
        s.oval(31, -60, 9, None, FUR[0], op=.7)
        if mouth:
            s.p(f'M-92 12Q-88 {26 + mouth} -54 {30 + mouth}Q-20 {36 + mouth * .6} 14 26L-10 0Z',
                s.slant(FUR[4], FUR[2]), N[1], 2.8)
            s.p(f'M-98 6Q-84 {14 + mouth} -52 {18 + mouth}Q-30 18 -14 8Z', '#7a2630', N[1], 2)
            s.p(f'M-86 8l5 13l5 -12M-40 10l4 11l5 -11M-72 {15 + mouth}l3 -11l5 12', '#fffdf0', N[1], 1)
        head = 'M56 -34Q40 -66 4 -64Q-26 -62 -44 -36Q-92 -30 -108 -12Q-114 2 -100 10Q-70 20 -32 18Q0 36 30 30'
        s.p(head + 'Q60 10 56 -34Z', s.slant(FUR[5], (.6, FUR[5], 1), (1, FUR[3], 1)))
        s.p(head, 'none', N[1], 2.8)
        s.p('M-112 -8Q-112 -20 -98 -21Q-88 -20 -90 -10Q-96 -2 -106 0Z', N[0])
        s.oval(-103, -15, 3, 2, '#a9c4d4')
        if not mouth: s.p('M-102 2Q-84 12 -56 6', 'none', N[1], 2.8)
        if asleep: s.p('M-44 -28Q-34 -20 -24 -28', 'none', N[0], 4)
        else:
            s.oval(-34, -29, 6, None, N[0])
            s.oval(-36, -31, 2, None, '#ffffff')
            s.p('M-48 -40L-24 -38', 'none', N[0], 4)


# Steps so small that no line is seen twice while one still melts into the next.
BREATHS = 0, .3, .7, 1, .7, .3, 0


def polar_bear(breath=0, head=(-104, -40), turn=0, mouth=0, asleep=True):
    s.shadow(0, 0, 210, 26, .6)
    up = breath * 5
    limb((152, -78), (174, -84), (188, -68), (180, -50), (160, -48), lit=4)  # its tail
    limb((-40, -44), (-110, -40), (-172, -32), (-198, -18), (-194, 0), (-164, 4), (-40, 2), lit=4)
    toes(-197, -2)
    back = [(-92, -4), (-104, -52), (-80, -104 - up), (-26, -132 - up), (34, -128 - up), (92, -136 - up),
        (146, -112 - up), (178, -64), (180, -18), (162, 2), (40, 4)]
    s.p(smooth(back, True), s.slant((0, FUR[5], 1), (.4, FUR[4], 1), (.75, FUR[2], 1), (1, FUR[1], 1)), N[1], 3)
    hair((-14, -108), (34, -106), (84, -116), (6, -80), (-40, -84))
    s.p(smooth([(34, -10), (40, -52), (74, -84), (118, -86), (146, -64)]), 'none', FUR[1], 4, .9)  # its thigh
    limb((152, -22), (110, -34), (66, -32), (38, -22), (30, -4), (52, 5), (130, 6), (160, 0))
    toes(31, 0)
    s.p(smooth([(16, -26), (8, -62), (-18, -92)]), 'none', FUR[1], 4, .9)  # its shoulder
    limb((20, -20), (-10, -38), (-70, -36), (-126, -26), (-152, -14), (-148, 6), (-118, 11), (-40, 10), (10, 6))
    toes(-151, 5)
    bear_head(*head, turn, mouth, asleep)


def bear_walks(meat=False, low=0):
    """Away with what it got: 400 x 220. `low`: how far it has still to get up."""
    s.shadow(10, 0, 200, 20, .5)
    knee = low * .5
    fore = ((-46, -110 + low), (-58, -60 + knee), (-74, -20), (-72, 3), (-130, 4), (-138, -10), (-116, -26),
        (-122, -60 + knee), (-124, -104 + low))
    hind = ((187, -132 + low), (184, -90 + low), (172, -52 + knee), (150, -30), (148, 3), (92, 4), (84, -10),
        (106, -26), (90, -60 + knee), (66, -110 + low))
    limb(*((x + 62, y) for x, y in fore), lit=3)
    limb(*((x - 58, y) for x, y in hind), lit=3)
    with s.g(at=(0, low)):
        limb((176, -150), (198, -150), (206, -130), (194, -114), (176, -120), lit=4)
        s.p(smooth([(-116, -92), (-138, -132), (-112, -172), (-52, -190), (10, -176), (84, -190), (150, -174),
            (186, -130), (180, -88), (130, -66), (40, -52), (-60, -60)], True),
            s.slant((0, FUR[5], 1), (.5, FUR[4], 1), (1, FUR[2], 1)), N[1], 3)
        hair((-30, -160), (24, -150), (80, -166), (0, -112), (30, -84))
    leg(*fore, soft=.1)
    leg(*hind)
    for x in (-136, 86): toes(x, 2)
    with s.g(at=(0, low)):
        if meat: s.lay(items.meat, -238, -88, .8, 70, high=0)
        bear_head(-146, -118, 6, asleep=False)


# ---- The camp: a tent of 320 x 290, a fire, and a rack of 190 x 250, their feet at 0 0

def tent():
    s.shadow(0, 0, 200, 24, .6)
    for a, b in (((-24, -278), (150, 4)), ((24, -278), (-150, 4))): s.board(a, b, 13, W, .5)
    sides = [(0, -250), (150, 0), (-150, 0)]
    s.p(sides, s.across('#f0e2c0', '#c9b48c', '#7a6a5c'), W[0], 3)
    with s.inside(sides):
        for a, b in ((-150, -116), (-84, -50), (50, 84), (116, 150)):
            s.p([(0, -250), (a, 0), (b, 0)], s.down('#b8442e', '#7a2626'))
        s.p([(0, -250), (150, 0), (60, 0)], N[0], op=.28)
    s.p([(0, -176), (54, 0), (-54, 0)], s.down('#08070e', '#2b1614', '#5a2c1c'), W[0], 3)
    s.p([(0, -176), (-54, 0), (-84, -6), (-30, -96)], s.slant('#fff2d0', '#b89a70'), W[0], 2.6)
    s.p(smooth([(-48, 0), (-20, -18), (14, -14), (50, 0)]) + 'Z', s.slant(W[5], W[3]), W[0], 2)
    # The ends of the poles look like beasts.
    for side in (-1, 1):
        with s.g(at=(side * 24, -278), scale=(side, 1)):
            s.p('M-6 12Q-2 -16 20 -22L42 -12L34 -4L44 2Q28 8 18 4Q14 12 8 18Z', s.slant(W[5], W[3]), W[0], 2.4)
            s.oval(22, -12, 2.6, None, W[0])
    s.snow_on([(-152, 2), (-110, 0), (-70, 4)], 18)
    s.snow_on([(84, 4), (120, 0), (158, 2)], 18, seed=5)


def fire():
    firelight()
    flames()


def firelight():
    s.glow(0, -40, 210, 150, F[2], .6)
    s.glow(0, 0, 170, 40, F[3], .5)


def flames():
    for a, b in (((-46, 4), (34, -10)), ((46, 4), (-34, -10))): s.board(a, b, 14, W, .34)
    for k, colours in ((1, (F[2], F[1])), (.7, (F[3], F[2])), (.42, (F[5], F[4]))):
        s.p(f'M{n(-36 * k)} -6Q{n(-48 * k)} {n(-40 * k)} {n(-18 * k)} {n(-66 * k)}Q{n(-14 * k)} {n(-46 * k)} '
            f'{n(-4 * k)} {n(-52 * k)}Q{n(-6 * k)} {n(-86 * k)} {n(10 * k)} {n(-108 * k)}Q{n(12 * k)} '
            f'{n(-76 * k)} {n(28 * k)} {n(-58 * k)}Q{n(46 * k)} {n(-30 * k)} {n(34 * k)} -6Q0 6 {n(-36 * k)} -6Z',
            s.down(*colours))
    for i in range(7):
        x = -54 + i * 18
        s.oval(x, 10 - abs(i - 3) * 2.4, 12, 8, s.slant(R[5], R[3], R[1]), R[0], 2)


def rack():
    """With a stretched hide, so that one sees what hangs there, and what no longer does."""
    for x in (-84, 84):
        s.board((x, 0), (x, -226), 13, W, .5)
        s.p(f'M{x} -222L{x - 14} -248M{x} -222L{x + 14} -248', 'none', W[0], 11)
        s.p(f'M{x} -222L{x - 14} -248M{x} -222L{x + 14} -248', 'none', W[4], 7)
    s.p(smooth([(-74, -214), (-30, -206), (20, -206), (74, -214), (68, -130), (76, -26), (26, -38), (-24, -36), (-76,
        -26),
        (-66, -120)], True), s.slant('#caa273', '#94683f', '#5a3a28'), W[0], 3)
    for x, y in ((-74, -214), (74, -214), (76, -26), (-76, -26)):
        s.p([(x, y), (x + (9 if x > 0 else -9), y - 4)], 'none', CREAM, 4)
    s.board((-104, -226), (104, -226), 15, W, .6)


def rope(d, w=4.4):
    s.p(d, 'none', W[0], w + 2.8)
    s.p(d, 'none', '#d9bd86', w)


def hanging_meat(turn=0):
    with s.g(at=(0, -228), turn=turn):
        rope('M0 0V64')
        s.lay(items.meat, 0, 116, 1.02, high=.6)
        rope('M-31 96Q0 112 32 92M-30 136Q0 152 31 132', 4)


def cut_rope():
    """And the dagger that did it, in the left post."""
    with s.inside([(-79, -180), (60, -180), (60, -40), (-79, -40)]):
        s.lay(items.bone_dagger, -36, -112, .84, -12, high=.5)
    rope('M0 -228Q4 -200 -3 -180')
    s.p('M-3 -182l-10 12M-3 -182l1 16M-3 -182l10 11', 'none', '#d9bd86', 2.6)


def empty_rack():
    rack()
    cut_rope()


# ---- The old quarrel: 260 x 300, their feet at 0 0

def fighters(x, apart, y, size):
    """Each grasps for the case; one lifts an axe, the other a sword."""
    for side, weapon, look in ((-1, (things.axe, -286, -66, 4, -64), {}), (1, (things.dagger, -292, -172, 4.4, 80),
            dict(blond=True))):
        with s.g(at=(x + side * apart, y), scale=(-side * size, size)):
            s.lay(*weapon, high=0)
            cast.stand(s, 'viking', 'angry', arms=('wields', 'ahead'), **look)


ICE_BLOCK = [(-146, 4), (-158, -120), (-154, -262), (-108, -326), (-10, -300), (50, -330), (120, -320), (158, -246),
    (160, -90), (148, 6)]


def quarrel_light():
    """One sees through ice, so only its edge lights up."""
    for w, op in ((26, .1), (16, .2), (8, .5), (4, 1)): s.p(ICE_BLOCK, 'none', '#ffe69e', w, op)


def quarrel():
    ice = ICE_BLOCK
    s.shadow(0, 0, 190, 24, .6)
    fighters(0, 62, -250, .19)
    s.p(ice, s.slant(('#f4feff', .6), ('#8fd3ef', .34), ('#2f73a8', .62)), '#e4fbff', 3)
    for pts, op in (((ice[1], ice[2], ice[3], (-98, -160)), .3), ((ice[4], ice[5], (30, -190)), .26),
            ((ice[6], ice[7], (104, -150)), .14), ((ice[0], ice[1], (-98, -160), (-110, -30)), .16)):
        s.p(list(pts), '#ffffff', op=op)
    s.p([ice[8], ice[9], (60, 4), (104, -150)], N[2], op=.3)
    for d in ('M-98 -160L-110 -30L-146 4', 'M-98 -160L30 -190L104 -150L156 -70', 'M30 -190L-10 -288', 'M104 -150L60 4'):
        s.p(d, 'none', '#f4feff', 2, .55)
    s.snow_on([(-108, -326), (-60, -314), (-10, -300), (20, -314), (50, -330), (84, -326), (120, -320)], 16)
    s.snow_on([(-166, 8), (-100, 2), (-30, 6), (50, 2), (110, 6), (168, 8)], 24, seed=4)


def case(opened=0, locket=False):
    """What they fought for: 190 x 106, its foot at 0 0. `opened` from 0 to 1."""
    s.shadow(0, 2, 120, 14, .6)
    red, gold = ['#2c0d14', '#5a1a20', '#94323a', '#c4564a', '#e8927a'], '#e3b452'
    if opened:
        lid = [(-97, -66), (-97, -98), (-84, -98 - 70 * opened), (84, -98 - 70 * opened), (97, -98), (97, -66)]
        s.p(lid, s.down(red[2], red[1]), W[0], 3)
        s.p(line(lid[1:5], False), 'none', gold, 4.6)
        s.p([(-92, -98), (92, -98), (88, -62), (-88, -62)], '#08060c', W[0], 2.6)
        s.p(smooth([(-86, -64), (-50, -90), (0, -84), (50, -92), (86, -64)]) + 'Z', s.down('#5c88bf', '#203765'))
    else: s.p([(-97, -64), (-82, -104), (82, -104), (97, -64)], s.slant(red[4], red[3], red[2]), W[0], 3)
    s.p([(-92, -66), (92, -66), (88, 0), (-88, 0)], s.slant(red[4], red[3], red[1]), W[0], 3)
    for x in (-84, 84): s.p(f'M{x} -62V-4', 'none', gold, 7)
    s.p('M-86 -6H86M-91 -65H91', 'none', gold, 4.6)
    s.oval(0, -42, 32, 31, s.slant('#ffe39a', '#b07a2a', '#6b4218'), W[0], 2.6)
    s.oval(0, -42, 24, 23.5, '#140a0c', W[0], 2)
    if locket: locket_in()


def locket_in():
    s.oval(0, -42, 24, 23.5, s.slant('#f0a878', '#b9673a', '#5a2a1c'), W[0], 2)
    s.oval(0, -42, 17, 16.5, '#8f2a30', W[0], 1.4)
    with s.g(at=(0, -49), scale=.6): s.p('M0 12q7 -8 12 2q0 14 -14 14q-18 -2 -17 -18q3 -18 22 -17', 'none', '#ffd98a',
        5)


# ---- The crane

def beam(a, b, wide, lit=.55): s.board(a, b, wide, W, lit, True, 4)


def crane():
    """Its post stands at 0 0, its rope ends at 118 -290."""
    s.shadow(0, 0, 74, 16, .6)
    beam((0, 0), (0, -356), 24)
    beam((4, -252), (90, -350), 13, .45)
    beam((-30, -336), (202, -364), 18, .62)
    beam((-38, -4), (0, -74), 13, .45)
    beam((40, -4), (0, -74), 13, .4)
    s.snow_on([(-28, -344), (18, -350), (78, -356), (128, -364), (196, -372)], 10)
    # The rope runs from the drum over the wheel.
    for colour, w in ((W[0], 5), ('#d9bd86', 2.8)): s.p('M10 -122L-16 -340L118 -346V-290', 'none', colour, w)
    s.oval(118, -346, 12, None, s.slant(I[5], I[3], I[1]), I[0], 2.4)
    winch(0, -122)


def winch(x, y, size=1):
    """A drum with a slot for the lever."""
    s.oval(x, y, 31 * size, None, s.slant(W[5], W[3], W[1]), W[0], 3)
    s.oval(x, y, 20 * size, None, s.slant(I[4], I[2]), I[0], 2.4)
    s.p(rectangle(x, y, 10 * size, 21 * size), '#05060c', I[0], 1)


def rectangle(x, y, w, h): return [(x - w / 2, y - h / 2), (x + w / 2, y - h / 2), (x + w / 2, y + h / 2), (x - w / 2,
    y + h / 2)]


def hook(tongs=False):
    """At the end of the rope, which is at 0 0."""
    d = 'M0 0V18M0 18Q18 22 16 38Q10 52 -6 48Q-16 42 -14 34'
    s.p(d, 'none', I[0], 9)
    s.p(d, 'none', I[4], 5.4)
    s.oval(0, 2, 6, None, I[5], I[0], 2)
    if tongs: s.lay(items.tongs, 0, 76, .62, high=0)


def cargo(size=1):
    """A crate of 120 x 110 and what is tied to it, its foot at 0 0."""
    with s.g(scale=size):
        s.shadow(4, 0, 84, 14, .6)
        s.p([(-62, -92), (-44, -112), (76, -112), (60, -92)], s.slant(W[5], W[4]), W[0], 2.6)
        s.p([(60, -92), (76, -112), (76, -18), (60, 0)], s.down(W[2], W[1]), W[0], 2.6)
        s.p([(-62, -92), (60, -92), (60, 0), (-62, 0)], s.slant(W[5], W[4], W[3]), W[0], 2.6)
        for y in (-62, -31): s.p(f'M-60 {y}H59', 'none', W[0], 2.2, .7)
        s.p([(-60, -90), (-46, -90), (58, -2), (42, -2)], s.slant(W[5], W[3]), W[0], 2)
        for x in (-56, 54):
            s.p(rectangle(x, -46, 13, 92), s.across(W[5], W[3]), W[0], 2)
            for y in (-82, -10): s.oval(x, y, 2.6, None, I[5], I[0], 1)
        # A log to lift it by, far too thick for a hook.
        s.p('M-32 -122H46Q55 -122 55 -109T46 -96H-32Z', s.down(W[5], W[3], W[1]), W[0], 2.6)
        s.oval(-32, -109, 8, 13, s.slant(W[5], W[4]), W[0], 2.4)
        s.oval(-32, -109, 3.4, 6, None, W[2], 1.4)
        for d in ('M-20 -92V0M24 -92V0', 'M-20 -92Q-6 -98 -8 -110T-14 -124M24 -92Q38 -98 36 -110T30 -124'):
            for colour, w in ((W[0], 8), ('#d9bd86', 4.8)): s.p(d, 'none', colour, w)


# ---- All together

CRANE, PLANK, ROPE = (900, 548), (1000, 546), (1018, 258)  # the foot of each, and where the rope ends


def backdrop():
    outside()
    with s.g('spr_frozencaveinpast_lvl2_vikingship'): ship()
    walls()
    roof_hole()
    with s.g('spr_frozencaveinpast_lvl2_icicles'): icicles()
    ground()
    footprints(((716, 668), (830, 690), (930, 640), (992, 560)))
    with s.g('gzz_frozencaveinpast_lvl2_conflict'), s.g(at=(646, 474), scale=.74):
        quarrel()
        with s.g(at=(28, 30), scale=.68): case()
    with s.g('gzz_frozencaveinpast_lvl2_gangplank'), s.g('spr_frozencaveinpast_lvl2_crane'):
        with s.g(at=PLANK): gangplank()
        with s.g(at=CRANE): crane()
    with s.g('grm_frozencaveinpast_lvl2_shipdeck'), s.g(at=PLANK): gangplank()
    with s.g('gzz_frozencaveinpast_lvl2_wallwithfresco'), s.g('spr_frozencaveinpast_lvl2_fresco'):
        with s.g(at=(366, 222), scale=.54): fresco()
    with s.g('spr_frozencaveinpast_lvl2_chest'), s.g(at=(472, 446), scale=.54): chest(lid=False)
    moonbeam()
    with s.g('gzz_frozencaveinpast_lvl2_vikingscamp'):
        with s.g('spr_frozencaveinpast_lvl2_tent'), s.g(at=(388, 640), scale=.59): tent()
        with s.g('spr_frozencaveinpast_lvl2_rack'), s.g(at=(560, 612), scale=.58):
            rack()
            hanging_meat()
    with s.g(at=(662, 624), scale=.6):
        firelight()
        with s.g('spr_frozencaveinpast_lvl2_fire'): flames()
    corners()


def place():
    with s.g('rm_frozencaveinpast_lvl2'): backdrop()
    with s.g('anm_frozencaveinpast_lvl2_haze_light'):
        for x, y, rx, ry, op in ((660, 474, 220, 26, .3), (1000, 486, 240, 24, .3)): s.glow(x, y, rx, ry, '#9fd0ff', op)
    with s.g('gzz_frozencaveinpast_lvl2_conflict_focus'), s.g(at=(646, 474), scale=.74): quarrel_light()
    small('oil', items.oil, 367, 224, .38)
    near('bear_cache', slab, 366, 222, .54)
    near('frescofigurine1', slab, 432, 220, .54, figure=True)
    near('chest_cap_1', chest, 472, 446, .54)
    near('chest_cap_2', chest, 472, 446, .54, opened=1, paw=True)
    for name, thing, x, turn in (('ship22', lambda s: items.ship(s, 2), 445, -8), ('chainplate', items.chainplate, 500, 8)):
        with s.g(f'spr_frozencaveinpast_lvl2_zz_wallwithfresco_{name}'), s.inside(rect(390, 300, 560, 398)):
            s.lay(thing, x, 375, .5, turn, high=0)  # its foot is behind the front of the chest
    small('zz_conflict_frescofigurine', items.bear, 640, 522, .42)
    small('tongshalf', items.tongs_half, 406, 430, .66, 76)
    with s.g('anm_frozencaveinpast_lvl2_polar_bear'):
        for breath in BREATHS:
            with s.still(), s.g(at=(418, 454), scale=.5): polar_bear(breath)
    small('leverpiece_3', items.lever, 250, 476, .8, 64, part=1)
    with s.g('spr_frozencaveinpast_lvl2_hook_before'), s.g(at=ROPE): hook()
    near('pliers_before', hook, *ROPE, tongs=True)
    near('hook_pliers_after', hook, *ROPE, tongs=True)
    near('boxes_before', cargo, 1012, 502)
    near('boxes_after', cargo, 1096, 600)
    small('pickaxe', items.pickaxe, 900, 420, .66, -14)
    small('levers', items.lever, 900, 398, .72, 16)
    near('meat', empty_rack, 560, 612, .58)
    small('lever', items.lever, 326, 648, 1, 74, part=2)
    small('pliers', items.tongs, 588, 632, .56, 60, broken=True)
    small('lever1', items.lever, 746, 490, .8, 70, part=3)
    near('open_case', case, 666.7, 496.2, .5032, opened=1, locket=True)
    small('knife', items.bone_dagger, 667, 456, .5)
    with s.g('gmg_frozencaveinpast_lvl2_vikingkeeper'), s.g(at=(694, 302), scale=.174):
        cast.stand(s, 'keeper', 'angry', arms=('hip', 'out'))
    with s.g('spr_frozencaveinpast_lvl2_replace_morph_item'): s.lay(things.horn, 786, 552, .66, high=0)
    with s.g('spr_frozencaveinpast_lvl2_collect_morph_item'): s.lay(things.snail, 786, 554, 1, high=0)
    s.save()


if __name__ == '__main__': place()

"""The torn photo on the side of a crate, out on the frozen island."""
import cast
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
        island.frozen_shut()


def developing():
    """Between two stages: photo paper on which one hardly sees anything yet."""
    s.p('M332 77H1020V603H332Z', '#f0e4c4', '#1a1114', 2)
    s.p('M344 89H1008V591H344Z', s.down('#6b5844', '#4d3d30', '#33271f'))
    with s.inside('M344 89H1008V591H344Z'):
        s.glow(676, 330, 420, 300, '#d9bd8a', .5)
        s.p('M344 470L470 300L560 400L690 250L800 390L880 330L1008 460V591H344Z', '#2a201a', op=.35)
        s.oval(466, 190, 42, None, '#f5e8cb', op=.3)


# ---- The photo. It is jumbled up, cut into strips and torn, so it is drawn once and shown through windows.

WIDE, HIGH = 576, 432
OLD = ['#2b1c14', '#5a412c', '#8f6f4a', '#bf9c6b', '#e2c893', '#f8e9c4']  # as photos turn in time
GEM = '#2f9a5c'


def ship(s, x, y):
    """At anchor, her sail in stripes."""
    for i in range(6):
        s.p(f'M{x - 60 + i * 21} {y - 92}q-6 34 2 66h21q-8 -32 -2 -66Z', '#93382f' if i % 2 else OLD[4])
    s.p(f'M{x} {y - 112}V{y - 6}M{x - 66} {y - 92}H{x + 72}', 'none', OLD[0], 5)
    s.p(f'M{x - 112} {y - 62}Q{x - 104} {y - 16} {x - 62} {y + 20}H{x + 62}Q{x + 100} {y - 14} {x + 108} {y - 56}'
        f'Q{x + 92} {y - 24} {x + 62} {y - 14}H{x - 62}Q{x - 96} {y - 20} {x - 112} {y - 62}Z', s.down(OLD[2], OLD[0]),
        OLD[0], 3)
    s.oval(x - 112, y - 64, 8, None, 'none', OLD[0], 5)
    for i in range(6):
        s.oval(x - 56 + i * 22, y - 6, 10, None, '#93382f' if i % 2 == 0 else OLD[4], OLD[0], 2.4)
        s.oval(x - 56 + i * 22, y - 6, 3, None, OLD[0])


def landscape(s):
    s.p(f'M0 0H{WIDE}V{HIGH}H0Z', s.down(OLD[4], OLD[5], OLD[3]))
    s.glow(130, 84, 120, 110, '#fffdf0', .9)
    s.oval(130, 84, 31, None, '#fffdf0')
    for far, peaks in ((.3, [(-20, 250), (60, 168), (118, 214), (196, 128), (262, 206), (330, 150), (420, 236), (520, 140),
            (600, 226)]), (.12, [(-20, 262), (30, 226), (96, 252), (180, 214), (280, 262), (470, 240), (596, 262)])):
        s.p(smooth([peaks[0]]) + 'L' + 'L'.join(f'{x} {y}' for x, y in peaks[1:]) + 'V300H-20Z',
            s.down(mix(OLD[2], OLD[5], far), mix(OLD[2], OLD[4], far)))
        if far < .3: continue
        for (x0, y0), (x, y), (x1, y1) in zip(peaks, peaks[1:], peaks[2:]):
            if y < min(y0, y1):
                a, b = (x + (x0 - x) * .42, y + (y0 - y) * .42), (x + (x1 - x) * .42, y + (y1 - y) * .42)
                s.p([a, (x, y), b, (x + 8, b[1] - 8), (x - 6, a[1] + 6)], '#ffffff')
    s.p(f'M0 258H{WIDE}V{HIGH}H0Z', s.down(OLD[3], OLD[2], OLD[1]))
    waves = random.Random(5)
    for _ in range(34):
        x, y = waves.uniform(0, WIDE), waves.uniform(266, 376)
        s.p(f'M{n(x)} {n(y)}h{n(waves.uniform(10, 44))}', 'none', OLD[5], 2, .6)
    ship(s, 122, 318)
    s.p(f'M0 392Q140 358 270 378T{WIDE} 372V{HIGH}H0Z', s.down(OLD[5], OLD[4]))
    s.p('M238 398Q230 330 246 302Q262 288 284 300Q298 336 294 398Z', s.across(OLD[3], OLD[2], OLD[1]), OLD[0], 3)
    for i, sign in enumerate((7, 2, 9)):
        with s.g(at=(257, 308 + i * 29), scale=.5): s.p(SIGNS[sign], 'none', OLD[0], 6)


def amulet(s):
    s.p('M-58 -126Q-40 -40 0 -28Q44 -40 62 -122', 'none', OLD[0], 11)
    s.p('M-58 -126Q-40 -40 0 -28Q44 -40 62 -122', 'none', '#e8b850', 6.4)
    s.glow(0, 10, 92, 92, '#ffe08a', .8)
    s.oval(0, 10, 42, None, s.slant('#fff0b8', '#e0ac4a', '#9a6a22'), OLD[0], 4)
    s.oval(0, 10, 28, None, s.slant('#a8f5c8', GEM, '#14503a'), OLD[0], 3.4)
    s.p('M0 -10L5 5L20 10L5 15L0 30L-5 15L-20 10L-5 5Z', '#ffffff')


def lady(s):
    """Anna's face, centuries before Anna."""
    with s.g(at=(428, 178), scale=.62):
        H, cloth = cast.HAIR['chestnut'], ['#2c0a14', '#541820', '#7c2a28', '#a0402f', '#c46844', '#e6a06c']
        s.p('M-86 -40C-112 30 -126 180 -104 260H116C130 160 112 20 88 -40Z', s.down(H[2], H[1]), INK, 4)
        coat = cast.torso(s, cloth, 172)
        with s.inside(coat):
            for x in (-78, 96): s.p(f'M{x} 180V480', 'none', '#e8b850', 12)
        cast.neck(s, 'fair', 31, 60, 190, 0)
        cast.fur(s, [(-70, 132), (-112, 142), (-136, 178), (-96, 206), (-40, 214), (6, 222), (52, 214), (104, 204),
            (142, 176), (116, 140), (74, 130), (40, 178), (4, 188), (-34, 178)], 13, cast.FUR, 4)
        cast.face(s, 'calm', 0, 'fair', '#4f8a76', H[1], lips='#b04a40')
        for a in (-1, 1):
            cast.braid(s, [(a * x, y) for x, y in ((88, 66), (100, 120), (106, 180), (104, 240), (98, 296))], 25, H,
                '#e8b850')
            s.p(f'M0 -92C{a * 44} -88 {a * 66} -44 {a * 70} 6C{a * 74} 40 {a * 78} 62 {a * 84} 84C{a * 116} 60 {a * 110} 10 '
                f'{a * 104} -34C{a * 98} -104 {a * 50} -136 0 -134Z', s.slant(H[4], H[3], H[1]), INK, 3.4)
        s.p('M-80 -70Q0 -108 80 -70', 'none', INK, 16)
        s.p('M-80 -70Q0 -108 80 -70', 'none', '#e8b850', 10)
        s.oval(0, -88, 10, None, GEM, INK, 3)
        with s.g(at=(4, 286), scale=1.12): amulet(s)


def picture(s):
    """Without its edge."""
    with s.inside(f'M0 0H{WIDE}V{HIGH}H0Z'):
        landscape(s)
        lady(s)
        s.p(f'M0 0H{WIDE}V{HIGH}H0Z', '#c08a48', op=.2)


def edge(s, w, h):
    """Photo paper has a white border."""
    s.p(f'M0 0H{w}V{h}H0Z' + line([(11, 11), (11, h - 11), (w - 11, h - 11), (w - 11, 11)]), OLD[5])
    s.p(f'M11 11H{w - 11}V{h - 11}H11Z', 'none', OLD[1], 2, .7)


def castle(s, w, h):
    """What has slipped in: another picture, by night."""
    s.p(f'M0 0H{w}V{h}H0Z', s.down('#0b1a3a', '#1d4470', '#3f7fa6'))
    stars = random.Random(9)
    for _ in range(90): s.oval(stars.uniform(0, w), stars.uniform(0, 300), stars.choice((1, 1.5, 2.2)), None, '#dff1ff')
    s.glow(440, 80, 120, 110, '#bfe4f5', .6)
    s.oval(440, 80, 34, None, '#eaf8ff')
    s.p(f'M0 420Q120 300 250 330T520 300T{w} 360V{h}H0Z', s.down('#2f6a52', '#143a34'))
    for x, y, wide, tall in ((186, 200, 76, 240), (446, 168, 88, 260), (300, 250, 120, 170)):
        s.p(f'M{x - wide / 2} {y + tall}V{y}h{wide}v{tall}Z', s.across('#7a8fb4', '#4a5f8c', '#2a3a60'), '#0a1226', 3)
        for i in range(4):
            u = x - wide / 2 - 5 + i * (wide + 10) / 3.5
            s.p(f'M{n(u)} {y + 4}v-22h{n(wide / 6)}v22Z', '#6a80a8', '#0a1226', 2.4)
        for v in range(y + 26, y + tall - 40, 52): s.p(f'M{x - 8} {v + 26}V{v + 8}a8 8 0 0 1 16 0V{v + 26}Z', '#ffd98a',
            '#0a1226', 2.4)
    for i in range(17):
        x, y, k = 20 + i * 41, 400 + 46 * (i * 3 % 4) / 3, 1 + (i * 5 % 3) * .3
        s.p(f'M{x} {n(y - 90 * k)}L{n(x + 32 * k)} {n(y + 40 * k)}H{n(x - 32 * k)}Z', s.across('#2f7a5a', '#0f3a34'), '#06201e', 2)
    s.p(f'M0 470Q200 440 380 466T{w} 458V{h}H0Z', '#cfe6f1')


def strips(s):
    """Two columns, two rows and two more columns of 42 are foreign: the others close up once those are gone."""
    size, w, h = 42, 504, 420
    with s.inside('M0 0H672V504H0Z'): castle(s, 672, 504)
    for x, from_x, wide in ((0, 0, 4), (6, 4, 4), (12, 8, 4)):
        for y, from_y, tall in ((0, 0, 4), (6, 4, 6)):
            left, top = (x - from_x) * size, (y - from_y) * size
            with s.inside([(x * size, y * size), ((x + wide) * size, y * size), ((x + wide) * size, (y + tall) * size),
                    (x * size, (y + tall) * size)]), s.g(at=(left, top)):
                with s.g(at=(-28, 0), scale=h / HIGH): picture(s)
                edge(s, w, h)


# How it is torn: seven pieces of a photo that is 400 by 300 by now.
KNOTS = dict(a=(0, 0), b=(140, 0), c=(268, 0), d=(400, 0), l=(0, 146), p=(104, 160), u=(140, 150), q=(202, 134),
    v=(268, 146), r=(302, 154), e=(400, 146), f=(0, 300), g=(104, 300), h=(206, 300), i=(302, 300), j=(400, 300))
PIECES = 'abupl', 'bcvqu', 'cderv', 'lpgf', 'puqhg', 'qvrih', 'reji'


def tear(a, b):
    """The same from both sides: from the knot that comes first to the other."""
    if a > b: return tear(b, a)[::-1]
    (x0, y0), (x1, y1) = KNOTS[a], KNOTS[b]
    if x0 == x1 in (0, 400) or y0 == y1 in (0, 300): return [(x0, y0), (x1, y1)]
    jag, long = random.Random(a + b), math.hypot(x1 - x0, y1 - y0)
    steps_ = max(2, round(long / 13))
    out = [(x0, y0)]
    for k in range(1, steps_):
        t, off = k / steps_, jag.uniform(-4.5, 4.5) + 7 * math.sin(k / steps_ * math.tau) * min(1, long / 120)
        out.append((x0 + (x1 - x0) * t - (y1 - y0) / long * off, y0 + (y1 - y0) * t + (x1 - x0) / long * off))
    return out + [(x1, y1)]


def torn(s, knots):
    shape = [q for a, b in zip(knots, knots[1:] + knots[0]) for q in tear(a, b)[:-1]]
    s.p(shape, OLD[5])
    with s.inside(shape):
        with s.g(scale=400 / WIDE): picture(s)
        with s.g(): edge(s, 400, 300)
        s.p(shape, 'none', '#fffaf0', 3.4)
        s.p(shape, 'none', OLD[1], 1.2, .8)


def layers():
    """What the game cuts up, by its names."""
    sheet = Sheet(672, 504)
    with sheet.g('photo'):
        picture(sheet)
        edge(sheet, WIDE, HIGH)
    with sheet.g('strips'): strips(sheet)
    for i, knots in enumerate(PIECES):
        with sheet.g(f'torn_{i + 1}'): torn(sheet, knots)
    return sheet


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
save_beside(layers(), 'layers/photo.svg')

"""The people of the game from the side: standing, walking, seated, kneeling, lying."""
from cast import *

# Angles from straight down, forwards: of the trunk; of thigh, shin and foot; of upper and lower arm. The near limb
# comes first. `hem`: a coat lies over the thighs as far as this at least.
SIDE = dict(stand=dict(legs=((3, -2), (-5, -8)), arms=((-6, 10), (8, 24))),
    walk=dict(lean=3, legs=((25, 10, -8), (-16, -42, 34)), arms=((-26, -8), (24, 48))),
    run=dict(lean=13, legs=((58, 4, -6), (-24, -88, 60)), arms=((-48, 34), (40, 118))),
    reach=dict(lean=4, legs=((8, 0), (-8, -14, 8)), arms=((78, 84), (4, 30))),
    talk=dict(legs=((3, -2), (-5, -8)), arms=((16, 92), (4, 34))),
    push=dict(lean=16, legs=((34, 2), (-20, -36, 20)), arms=((70, 88), (76, 92))),
    sit=dict(legs=((87, 4), (84, -6)), arms=((24, 26), (34, 34))),
    desk=dict(lean=6, legs=((87, -10), (84, -16)), arms=((36, 92), (30, 88))),
    floor=dict(lean=-6, legs=((131, 33), (95, 80, -66)), arms=((42, 78), (-22, -6)), hem=905),
    kneel=dict(lean=5, legs=((-4, -90, 80), (84, -4)), arms=((10, 22), (38, 34))),
    lie=dict(legs=((3, 1), (6, -3)), arms=((7, 20), (4, 10))))
HIP, THIGH, SHIN = 690, 285, 265


def along(a, l): return (l * math.sin(math.radians(a)), l * math.cos(math.radians(a)))
def plus(*v): return tuple(map(sum, zip(*v)))


def hull(points):
    """The line around some points."""
    def half(points):
        out = []
        for x, y in points:
            while len(out) > 1 and (out[-1][0] - out[-2][0]) * (y - out[-2][1]) <= (out[-1][1] - out[-2][1]) * (x - out[-2][0]):
                out.pop()
            out.append((x, y))
        return out[:-1]
    points = sorted(set(points))
    return half(points) + half(points[::-1])


class Side:
    """Somebody from the side. `ahead`: the light falls on the face, not on the back."""
    crest = None  # draws what a knight wears on the helmet in place of the plume

    def __init__(self, s, ahead=False): self.s, self.ahead = s, ahead

    def lit(self, *tones):
        """Tones from the light to the shade."""
        if self.ahead: tones = [one if isinstance(one, str) else (1 - one[0], *one[1:]) for one in reversed(tones)]
        return self.s.across(*tones)

    def coat(self, R): return self.lit(R[4], (.4, R[3], 1), (.7, R[2], 1), R[1])


# ---- Heads

PROFILE = dict(
    woman=('M-26 -108 C14 -120 52 -102 65 -64 C70 -48 72 -38 70 -27 C68 -18 67 -11 70 -4 L90 31 C95 41 89 48 77 49 '
        'C74 54 76 58 79 61 C87 67 85 74 76 77', (76, 77), (58, 78),
        ' C83 81 83 89 75 92 C72 97 76 102 74 108 C70 122 52 124 36 116 C20 108 2 96 -10 78 C-22 60 -24 40 -26 20 '
        'L-66 30 C-96 -30 -80 -92 -26 -108 Z'),
    man=('M-26 -110 C14 -122 56 -104 69 -66 C75 -50 79 -40 76 -28 C73 -18 70 -12 72 -4 L95 34 C100 46 92 54 80 54 C77 '
        '58 '
        '78 60 80 63 C85 67 83 71 77 73', (77, 73), (56, 74),
        ' C82 76 83 84 77 88 C74 94 82 100 80 112 C76 126 56 130 40 122 C18 114 -4 100 -14 80 C-24 60 -24 40 -26 20 '
        'L-66 30 C-96 -30 -80 -92 -26 -110 Z'))


def profile(f, mood='calm', skin='fair', eyes='#5d7f3d', brows='#3c1714', man=False, lips=None, asleep=False,
        blush='#e8604a', thick=None, smoky=None, ear=True, under=None):
    s, k, m = f.s, SKIN[skin], MOODS[mood]
    upper, lip, corner, lower = PROFILE['man' if man else 'woman']
    c, o, w = m['mouth']
    gape = o * 22
    # The lower jaw swings down: further at the lips than below the ear.
    swing = lambda q: re.sub(r'(-?\d+) (-?\d+)', lambda v: f'{v[1]} '
        f'{n(float(v[2]) + gape * max(0, min(1, (float(v[1]) + 10) / 70)) * (float(v[2]) > 75))}', q)
    d = f'{upper} L{corner[0]} {corner[1]} L{lip[0] - o * 3:.0f} {n(lip[1] + gape)}{swing(lower)}'
    if gape: s.p(f'M{corner[0] - 4} {corner[1] - 2} L80 {corner[1] - 4} L76 {n(corner[1] + gape + 6)} Z', '#3a0d16')
    s.p(d, f.lit(k[2], (.35, k[3], 1), k[4]) if f.ahead else f.lit(k[4], (.5, k[4], 1), k[3]), INK, 3)
    with s.inside(d):
        s.p('M-100 60 C-30 60 -4 100 40 104 C60 108 80 104 90 96 L90 150 H-100 Z', k[1], op=.24)
        s.p('M-60 -120 C30 -110 50 -70 76 -40 L60 -30 C40 -60 0 -76 -60 -70 Z', k[1], op=.16)
        s.glow(44, 36, 28, 20, blush, .44 if not man else .26)
        s.glow(86, 44, 18, 14, blush, .4)
        s.glow(34, -60, 40, 26, k[5], .5)
        s.glow(40, 26, 20, 12, k[5], .4)
        if under: under(s)
    if gape > 4: s.p(f'M{corner[0] + 2} {corner[1] - 1} L{lip[0]} {lip[1] - 1} L{lip[0] - 2} {lip[1] + 6} '
        f'L{corner[0] + 6} {corner[1] + 3} Z', '#fffaf2')
    s.p(f'M{corner[0] + 2} {corner[1]} Q{corner[0] - 3} {n(corner[1] + c * .4)} {corner[0] - 5} {n(corner[1] + c)}'
        + ('' if gape else f' M{corner[0]} {corner[1]} L{lip[0]} {lip[1]}'), 'none', k[0], 2.4, .85)
    if lips or not man:
        y = lip[1]
        s.p(f'M{corner[0] + 3} {y} C66 {y - 4} 74 {y - 12} 80 {y - 14} C86 {y - 8} 83 {y - 2} {lip[0]} {y} Z',
            lips or mix(k[2], '#c8403e', .5))
        s.p(f'M{corner[0] + 3} {n(y + gape * .3)} L{lip[0]} {n(y + gape + 1)} C82 {n(y + gape + 5)} 82 '
            f'{n(y + gape + 10)} 75 '
            f'{n(y + gape + 13)} C68 {n(y + gape + 10)} 62 {n(y + gape + 5)} {corner[0] + 3} {n(y + gape * .3)} Z',
            mix(lips or mix(k[2], '#c8403e', .5), '#ffffff', .1))
    s.p('M84 46 C79 40 73 42 72 48' if not man else 'M88 50 C82 42 74 44 73 52', 'none', k[0], 2.2, .6)
    # Eye, larger than life as those from the front
    U = 13 * m['lid'] * (.86 if man else 1)
    with s.g(at=(-13 if not man else -8, 0), scale=1.2 if not man else 1.12):
        if asleep:
            s.p(brushed('M64 5 C54 12 44 11 34 3', 6), INK)
            if not man: s.p('M62 6 l6 6 M54 9 l3 7', 'none', INK, 2.2)
        else:
            hole = f'M65 -1 C60 {n(-U)} 48 {n(-U - 2)} 35 2 C44 {n(10 - m["low"])} 56 {n(10 - m["low"])} 63 5 Z'
            s.p(f'M68 -4 C60 {n(-U - 6)} 44 {n(-U - 8)} 26 -2 L38 6 H62 Z', smoky or k[1], op=.42)
            s.p(hole, s.down('#d9d3d6', '#fffaf4'))
            with s.inside(hole):
                s.oval(57, -1, 7, 11, s.down(mix(eyes, '#000000', .6), eyes, mix(eyes, '#fff6c8', .5)), mix(eyes,
                    '#000000', .78), 1.8)
                s.oval(59, -1, 3, 5, '#0d0709')
                s.oval(55.6, -5, 2.4, 3.2, '#ffffff')
            s.p(f'M{69 if not man else 65} {n(-6)} C60 {n(-U - 4.6)} 48 {n(-U - 5)} 31 4 C46 {n(-U + 2)} 58 '
                f'{n(-U + 2)} 65 1 Z', INK)
            s.p(brushed(f'M64 {n(-U - 4)} C56 {n(-U - 8)} 44 {n(-U - 7)} 32 {n(-U + 4)}', 2.4), k[0], op=.5)
    a, b, c = m['brow']
    t = thick or (8.5 if man else 5)
    y = -25 if man else -29
    s.p(smooth([(73, y + a + t * .4), (72, y + a - t * .4), (58, y - 5 + (a + b) / 2 - t * .5), (40,
        y - 3 + b - t * .3),
        (24, y + 5 + c), (40, y - 2 + b + t * .4), (58, y - 4 + (a + b) / 2 + t * .5)], True), brows, mix(brows,
            '#000000', .4), .8)
    if ear:
        s.p('M-20 -8 C-10 -26 10 -20 8 0 C6 12 2 14 0 24 C-4 34 -16 32 -18 20 Z', mix(k[3], k[4],
            .1 if f.ahead else .4), mix(INK, k[0], .5), 2.6)
        s.p('M-12 -6 C-4 -14 4 -8 1 4 C-4 8 -2 14 -8 18', 'none', k[1], 2.2, .8)


def neck_of(f, skin, w=34):
    k = SKIN[skin]
    s = f.s
    s.p(f'M{-w - 28} 10 C{-w - 6} 90 {-w - 14} 130 {-w - 26} 190 H{w + 14} C{w} 150 {w - 6} 124 {w} 80 L0 10 Z',
        f.lit(k[3], k[2], k[1]), INK, 3)


def side_anna(f, mood, asleep):
    s, H = f.s, HAIR['chestnut']
    neck_of(f, 'fair', 30)
    s.p('M-46 118 C-20 146 20 150 46 122 L60 166 C20 200 -40 196 -66 160 Z', f.lit('#7fb6b4', '#3f7f86', '#1d4450'),
        INK, 3)
    s.p('M-44 134 C-14 162 26 162 52 140', 'none', '#16343e', 2.2, .6)
    wool(s, [(-52, 122), (-92, 136), (-100, 186), (-50, 222), (20, 246), (66, 262), (76, 214), (64, 168), (30, 190),
        (-30, 176)], 13, LAMB, 3, .95)
    profile(f, mood, 'fair', '#5a8a4a', H[1], lips='#c24a48', asleep=asleep, ear=False)
    braid(s, [(-58, 92), (-50, 122), (-40, 152), (-32, 182), (-28, 210), (-28, 238)], 25, H)
    d = ('M62 -76 C46 -124 -10 -140 -52 -116 C-100 -90 -108 -30 -98 20 C-94 54 -84 88 -62 108 C-48 112 -34 104 -26 92 '
        'C-14 70 '
        '4 50 12 24 C14 -10 20 -40 62 -76 Z')
    s.p(d, f.lit(H[4], (.35, H[3], 1), (.7, H[2], 1), H[1]), INK, 3)
    strands(s, ['M56 -82 C10 -80 -20 -30 -40 92', 'M50 -92 C-10 -96 -50 -40 -56 96', 'M36 -110 C-40 -110 -84 -50 -72 '
        '88',
        'M58 -78 C20 -60 0 -10 -24 80', 'M14 -124 C-60 -116 -98 -50 -88 50'], H[0], H[5])


def side_james(f, mood, asleep):
    s, H, R = f.s, HAIR['black'], NAVY
    neck_of(f, 'brown', 38)
    s.p('M-58 104 C-30 134 24 142 56 116 L70 176 C74 220 60 260 46 280 L-60 190 Z', f.lit('#fff6e2', '#e2d0b0',
        '#9d8468'), INK, 3)
    s.p('M-56 126 C-24 154 30 162 60 138', 'none', '#6d543f', 2.6, .8)
    s.p('M-78 84 C-40 112 0 140 22 160 L52 250 L30 300 C-10 270 -70 220 -104 190 C-104 150 -94 110 -78 84 Z',
        f.coat(R), INK, 3)
    s.p('M-72 94 C-36 122 0 146 18 168', 'none', R[5], 2.6, .6)

    def beard(s): s.p('M-30 -6 L8 -4 C6 30 14 50 30 58 C44 58 56 54 70 56 L84 62 L60 74 L90 84 L90 160 L-40 160 Z',
        '#191320', op=.86)
    profile(f, mood, 'brown', '#6b4a2a', H[0], man=True, blush='#b8432e', under=beard, asleep=asleep)
    rnd = random.Random(8)
    edge = [(-16 + (88 + rnd.uniform(-2.5, 3)) * math.cos(a), -46 + (90 + rnd.uniform(-2.5, 3)) * math.sin(a))
        for a in (math.radians(130 + i * 8.2) for i in range(26))]
    top = smooth(edge + [(66, -70), (52, -76), (36, -72), (26, -56), (18, -30), (4, -22), (-20, -18), (-28, 6), (-40,
        30)], True)
    s.p(top, f.lit(H[3], (.4, H[1], 1), H[0]), INK, 3)
    coils(s, top, (-108, -140, 70, 34), H, (-50, -100) if not f.ahead else (30, -100))


def side_brown(f, mood, asleep):
    s, H, R = f.s, HAIR['ginger'], GREEN
    s.p('M-60 96 C-110 100 -138 150 -116 200 C-90 230 -40 220 -10 190 L10 120 Z', f.coat(R), INK, 3.2)
    neck_of(f, 'ruddy', 36)
    with s.g(at=(0, -13)):
        s.p('M-56 112 C-24 142 26 150 56 120 L76 170 C30 206 -50 200 -76 158 Z', f.lit('#ffa477', '#c9563a', '#6e2420'),
            INK, 3)
        s.p('M-58 130 C-20 162 30 166 62 140', 'none', '#5a1a1a', 2.4, .6)
        s.p('M24 180 L40 290 L82 284 L64 176 Z', f.lit('#f08a5e', '#b4452f', '#6e2420'), INK, 3)
    profile(f, mood, 'ruddy', '#4b7f9a', H[2], man=True, asleep=asleep)
    s.p('M-2 -4 L46 -8', 'none', INK, 5.6)
    s.p('M-2 -4 L46 -8', 'none', '#d9a650', 2.6)
    s.oval(60, -1, 13, 24, '#dff4ff', INK, 6, .16)
    s.oval(60, -1, 13, 24, 'none', INK, 6)
    s.oval(60, -1, 13, 24, 'none', '#d9a650', 2.8)
    top = ('M-30 22 C-44 40 -56 44 -70 40 C-80 20 -92 0 -88 -20 C-98 -26 -108 -24 -114 -18 C-114 -40 -104 -54 -92 -60 '
        'C-98 -70 '
        '-106 -74 -114 -72 C-104 -96 -86 -104 -72 -104 C-74 -116 -80 -124 -90 -128 C-66 -142 -44 -138 -30 -128 C-24 '
            '-144 -10 '
        '-152 6 -154 C2 -144 4 -138 10 -132 C32 -144 58 -136 72 -118 C64 -118 60 -114 60 -108 C74 -102 84 -90 86 -74 '
            'C72 -82 58 '
        '-78 46 -70 C42 -60 34 -54 24 -52 C26 -40 20 -28 8 -20 L-4 -34 L-18 -16 Z')
    s.p(top, f.lit(H[5], (.3, H[4], 1), (.6, H[3], 1), H[1]), INK, 3)
    strands(s, ['M-20 -24 C-40 -50 -40 -90 -10 -120', 'M-44 20 C-76 -20 -76 -70 -50 -104', 'M10 -44 C0 -70 10 -100 30 '
        '-120',
        'M40 -70 C36 -90 44 -104 56 -112', 'M-62 30 C-84 -10 -84 -50 -74 -76'], H[1], H[5], 2.2)


def side_dark(f, mood, asleep):
    s, H, R = f.s, HAIR['raven'], NIGHT
    neck_of(f, 'moon', 30)
    s.p('M-96 44 C-40 70 10 110 40 190 L30 300 C-20 280 -90 230 -112 180 C-118 130 -110 80 -96 44 Z',
        f.lit('#d8425a', '#8e1734', '#3d0b20'), INK, 3)
    s.p('M-96 44 C-100 120 -60 200 30 300 C-20 290 -100 240 -116 184 C-120 130 -110 80 -96 44 Z', f.coat(R), INK, 2.6)
    profile(f, mood, 'moon', '#5a8a6a', H[0], lips='#8c1f3f', smoky='#3a1d4c', blush='#c08aa0', asleep=asleep,
        ear=False)
    d = ('M64 -74 C48 -124 -12 -142 -54 -116 C-102 -88 -112 -20 -112 50 C-116 120 -136 180 -126 250 C-110 262 -92 262 '
        '-78 290 '
        'C-66 240 -40 230 -34 180 C-30 130 -2 80 10 30 C14 -10 22 -40 64 -74 Z')
    s.p(d, f.lit(H[4], (.35, H[2], 1), (.7, H[1], 1), H[0]), INK, 3)
    strands(s, ['M56 -82 C4 -76 -30 0 -50 200', 'M46 -96 C-20 -96 -60 0 -72 230', 'M30 -110 C-50 -110 -92 0 -94 240',
        'M58 -76 C20 -50 0 20 -34 140', 'M10 -126 C-70 -110 -104 0 -110 200'], H[0], H[4])
    s.p('M60 -78 C30 -84 0 -40 -14 20 C-26 70 -44 100 -50 150 C-30 90 -4 60 6 20 C12 -10 24 -44 60 -78 Z',
        s.down('#ffffff', '#cfd3ee', '#8d8fc0'), INK, 2.2)


def side_morpheus(f, mood, asleep):
    s, H, R = f.s, HAIR['silver'], DUSK
    s.p('M20 150 C-120 190 -250 60 -216 -150 C-196 -40 -130 30 -30 60 Z', f.lit(R[4], (.4, R[2], 1), R[0]), INK, 3.4)
    s.p('M-213 -130 C-192 -30 -130 36 -40 64', 'none', '#e8d9a0', 6)
    for x, y, q in ((-206, -40, 3), (-190, 20, 4), (-150, 70, 3), (-120, 110, 3)):
        s.oval(x, y, q, None, '#e8ecff', op=.9)
    neck_of(f, 'pale', 36)
    s.p('M-60 110 C-20 150 30 156 62 124 L84 190 C60 240 30 260 0 270 L-90 190 Z', f.lit('#ffffff', '#a9b2cf',
        '#4a5080'), INK, 3)
    s.p('M-50 130 C-14 170 40 174 70 150', 'none', '#3c3f70', 2.4, .7)
    profile(f, mood, 'pale', '#7a4fd8', H[2], man=True, blush='#8a6ac0', thick=6.5, smoky='#4a3a86', lips='#9a7398',
        asleep=asleep, ear=False)
    g = MOODS[mood]['mouth'][1] * 20
    s.p(f'M58 {n(98+g)} C66 {n(94+g)} 78 {n(94+g)} 82 {n(98+g)} C92 {n(120+g)} 92 {n(142+g)} 80 {n(166+g)} C66 '
        f'{n(150+g)} 56 {n(120+g)} 58 {n(98+g)} Z', f.lit(H[4], H[5], H[4]), INK, 2.6)
    s.p('M82 58 C72 60 60 68 52 84 C50 92 50 98 52 106 C58 92 70 78 86 70 Z', H[4], INK, 2.2)
    d = ('M66 -78 C46 -130 -14 -146 -58 -118 C-106 -88 -114 -20 -114 50 C-118 120 -130 180 -120 262 C-100 268 -84 280 '
        '-66 300 '
        'C-58 240 -38 230 -32 180 C-28 130 0 80 12 30 C16 -10 24 -44 66 -78 Z')
    s.p(d, f.lit(H[5], (.4, H[4], 1), H[2]), INK, 3)
    strands(s, ['M56 -86 C4 -76 -30 0 -50 200', 'M46 -100 C-20 -96 -60 0 -72 230', 'M30 -114 C-50 -110 -92 0 -94 240',
        'M58 -80 C20 -50 0 20 -34 140', 'M10 -130 C-70 -110 -104 0 -110 200'], H[1], H[5])
    s.p('M72 -50 C30 -66 -40 -70 -100 -40', 'none', INK, 8.4)
    s.p('M72 -50 C30 -66 -40 -70 -100 -40', 'none', '#e8d9a0', 4.4)
    s.p('M72 -66 L79 -54 L88 -50 L79 -46 L72 -34 L66 -46 L60 -50 L66 -54 Z', s.slant('#ffffff', '#b9a0ff',
        '#6a48c8'), INK, 2.4)


def side_beard(f, H, low, mood, plait=False):
    s, g = f.s, MOODS[mood]['mouth'][1] * 18
    if plait: braid(s, [(64, low - 20), (66, low + 8), (67, low + 34)], 22, H, '#e0ac4a')
    s.p(f'M-16 0 C-2 30 12 54 36 60 C44 66 52 {n(80+g)} 60 {n(86+g)} C70 {n(92+g)} 80 {n(92+g)} 86 {n(96+g)} C96 120 '
        f'88 {low-24} 66 {low} C30 {low-10} -10 130 -20 90 C-26 60 -24 30 -16 0 Z',
        f.lit(H[4], (.5, H[4], 1), H[3]), INK, 3)
    strands(s, [f'M-10 40 C0 90 30 120 60 {low-14}', f'M10 58 C16 90 40 116 66 {low-20}', f'M40 80 C44 100 60 120 72 '
        f'{low-26}',
        f'M-14 70 C0 110 30 {low-30} 54 {low-8}'], H[1], H[5], 2.2)
    s.p('M92 56 C78 52 58 62 48 78 C42 86 34 88 26 86 C34 100 54 100 66 90 C76 82 84 74 92 70 Z', f.lit(H[4], H[5],
        H[4]), INK, 2.6)


def side_helm(f, gold='#d8a850', rings=False):
    s, R = f.s, STEEL
    dome = 'M-102 -16 C-112 -96 -60 -154 -8 -154 C44 -154 82 -104 80 -34 C40 -50 -60 -46 -102 -16 Z'
    s.p(dome, f.lit(R[5], (.3, R[4], 1), (.65, R[2], 1), R[1]), INK, 3.2)
    s.p('M-8 -154 C20 -140 50 -100 58 -46 L74 -42 C72 -104 40 -150 -8 -154 Z', f.lit(mix(gold, '#ffffff', .5), gold,
        '#6a4418'), INK, 2.4)
    s.p('M-106 -8 C-70 -40 40 -48 84 -28 L82 -50 C40 -72 -60 -66 -104 -32 Z', f.lit(mix(gold, '#ffffff', .55), gold,
        '#6a4418'), INK, 3)
    for i in range(6): s.oval(-86 + i * 31, -33 - 15 * (1 - ((i - 3) / 3) ** 2), 3.6, None, '#fff0c0', INK, 1.6)
    if rings: s.p('M30 -34 C30 32 72 40 78 -28 L70 -28 C68 18 40 18 40 -34 Z', f.lit(R[5], R[3], R[2]), INK, 2.6)
    s.p('M70 -48 L86 -44 L100 22 L88 26 L76 0 Z', f.lit(mix(gold, '#ffffff', .5), gold, '#6a4418'), INK, 2.8)


def side_keeper(f, mood, asleep):
    s, H = f.s, HAIR['blond']
    s.p('M-100 -20 C-112 40 -112 110 -90 170 L10 150 L0 0 Z', f.lit(H[3], H[2], H[1]), INK, 3)
    neck_of(f, 'ruddy', 42)
    fur(s, [(-60, 140), (-130, 170), (-150, 240), (-90, 272), (-20, 292), (60, 300), (110, 268), (104, 200), (60,
        150), (0, 170)], 21, FUR, 6, .62)
    s.oval(60, 240, 19, None, f.lit('#fff0b8', '#d8a850', '#6a4418'), INK, 3)
    profile(f, mood, 'ruddy', '#4f9fc4', H[2], man=True, thick=11, ear=False, asleep=asleep)
    side_beard(f, H, 186, mood, True)
    side_helm(f, rings=True)


def side_viking(f, mood, asleep):
    s, H = f.s, ['#260c0c', '#4c1a14', '#7d2f1e', '#a94b2b', '#d07a4a', '#f2b487']
    s.p('M-98 -20 C-108 40 -106 110 -86 160 L10 150 L0 0 Z', f.lit(H[3], H[2], H[1]), INK, 3)
    neck_of(f, 'ruddy', 40)
    fur(s, [(-56, 130), (-118, 160), (-132, 214), (-70, 232), (0, 236), (70, 240), (96, 200), (64, 150), (0, 164)],
        18, FUR, 2, .66)
    profile(f, mood, 'ruddy', '#6a7f4a', H[1], man=True, thick=10, ear=False, asleep=asleep)
    side_beard(f, H, 152, mood)
    side_helm(f, '#9a8a78')


def plume(f):
    s = f.s
    s.p('M-10 -150 C-30 -206 -110 -210 -160 -150 C-196 -100 -186 -20 -150 50 C-150 20 -144 0 -134 -14 C-130 10 -120 '
        '30 -104 44 '
        'C-110 0 -106 -40 -90 -80 C-70 -120 -40 -134 -10 -136 Z', f.lit(RED[5], (.3, RED[3], 1), RED[1]), INK, 3.2)
    strands(s, ['M-20 -146 C-90 -170 -140 -110 -136 -20', 'M-30 -164 C-110 -180 -166 -110 -154 0', 'M-30 -140 C-80 '
        '-140 -110 -80 -110 0'], RED[0], RED[5], 2.6)


def side_knight(f, mood, asleep, glow='#ff9a3c'):
    s, R = f.s, STEEL
    (f.crest or plume)(f)
    s.p('M-66 80 L-84 176 Q0 214 84 176 L60 80 Z', f.lit(R[4], R[2], R[1]), INK, 3.2)
    bowl = 'M-96 30 C-110 -90 -60 -152 -8 -152 C50 -150 84 -100 84 -30 L80 30 L50 112 Q-20 130 -70 104 Z'
    s.p(bowl, f.lit(R[5], (.3, R[4], 1), (.62, R[2], 1), R[1]), INK, 3.4)
    s.p('M-8 -153 C30 -140 58 -100 64 -40 L80 -40 C78 -104 40 -152 -8 -153 Z', f.lit('#fff0b8', '#d8a850',
        '#6a4418'), INK, 2.6)
    s.p('M10 -32 L88 -34 L90 30 L16 32 Z', '#05060c', INK, 3)
    if not asleep:
        s.glow(60, -1, 40, 30, glow, .75)
        s.p('M36 2 C44 -9 64 -12 78 -6 C74 8 50 10 36 2 Z', glow)
        s.p('M50 0 C56 -6 68 -7 74 -4 C70 4 58 5 50 0 Z', '#fff4cf')
    s.p('M4 -44 C40 -54 70 -46 92 -30 L94 -16 C60 -30 40 -30 6 -26 Z', f.lit('#fff0b8', '#d8a850', '#6a4418'), INK, 3)
    d = MOODS[mood]['mouth'][1] * 24
    s.p(f'M8 {n(20+d)} C40 {n(24+d)} 70 {n(20+d)} 98 {n(12+d)} L112 {n(58+d)} L78 {n(122+d)} Q40 {n(130+d)} 12 '
        f'{n(104+d)} Z', f.lit(R[4], (.5, R[4], 1), R[2]), INK, 3.4)
    for i in range(3): s.p(f'M{54+i*15} {n(54+d-i*2)} L{50+i*13} {n(94+d-i*4)}', 'none', INK, 5)
    s.oval(2, 8, 13, None, f.lit('#fff0b8', '#d8a850', '#6a4418'), INK, 3)


def side_guard(f, mood, asleep):
    s, H = f.s, HAIR['silver']
    R = OLIVE
    s.p('M-60 140 C-110 150 -140 220 -146 310 C-80 330 40 336 112 312 C112 240 90 160 50 146 Z', f.coat(R), INK, 3.2)
    strands(s, ['M-70 180 C-90 220 -96 260 -98 300', 'M-10 190 C-14 240 -16 270 -16 316', 'M50 180 C66 220 70 260 72 '
        '300'], R[0], R[5], 2.4)
    neck_of(f, 'ruddy', 38)
    s.p('M-58 108 C-24 138 26 146 56 118 L78 168 C30 206 -50 200 -78 156 Z', f.lit('#ffe08a', '#d59a32', '#7a4a18'),
        INK, 3)
    profile(f, mood, 'ruddy', '#5a7a8a', H[1], man=True, thick=11, blush='#d8402e', asleep=asleep)
    s.p('M92 54 C78 50 56 58 46 78 C44 88 48 96 54 98 C60 84 76 74 90 70 Z', f.lit(H[4], H[5], H[4]), INK, 2.6)
    s.p('M-28 20 C-50 30 -76 24 -90 0 L-80 -40 L10 -40 C16 -24 4 -10 -14 -6 Z', f.lit(H[4], H[2]), INK, 2.6)
    with s.g(at=(-6, -13)):
        s.p('M-92 -16 C-100 -100 -60 -142 -6 -144 C50 -142 80 -100 78 -30 Z', f.coat(R), INK, 3.2)
        s.p('M-95 -52 C-50 -78 40 -80 79 -62 L80 -34 C40 -56 -50 -50 -94 -20 Z', f.lit('#d59a32', '#7a4a18'), INK, 2.8)
        s.p('M-162 6 C-130 -36 -60 -50 0 -52 C60 -54 130 -44 152 -18 C120 -12 100 -26 60 -30 C0 -34 -70 -24 -162 6 '
            'Z', f.lit(R[5], (.4, R[4], 1), R[2]), INK, 3.2)


def side_girl(f, mood, asleep):
    s, H = f.s, HAIR['raven']
    k = SKIN['moon']
    s.p('M-36 60 L-40 134 H30 L26 70 Z', f.lit(k[3], k[1]), INK, 3)
    profile(f, mood, 'moon', '#5a8a6a', H[0], lips='#b8506a', blush='#e08a9a', asleep=asleep, ear=False)
    d = ('M66 -66 C50 -124 -12 -142 -54 -116 C-102 -88 -108 -20 -96 30 C-88 70 -60 90 -40 84 C-20 70 4 50 10 24 C14 '
        '-4 26 -30 66 -66 Z')
    s.p(d, f.lit(H[5], (.25, H[4], 1), (.6, H[2], 1), H[1]), INK, 3.2)
    strands(s, ['M56 -74 C10 -76 -20 -20 -36 70', 'M40 -96 C-20 -100 -60 -30 -56 76', 'M20 -116 C-50 -110 -90 -40 -74 '
        '60'], H[0], H[4], 2.4)
    braid(s, [(-34, 66), (-40, 96), (-42, 126), (-40, 154)], 26, H, '#c93b38')


# ---- Bodies

OLIVE = ['#12130f', '#262a22', '#414838', '#636d55', '#909b7c', '#c8d0ac']
TEAL = ['#0d1a20', '#1b333b', '#2f5560', '#4c7f88', '#85b4b8', '#c9e6e2']
BODY = dict(anna=(side_anna, RED, .94), james=(side_james, NAVY, 1.08), brown=(side_brown, GREEN, 1),
    dark=(side_dark, NIGHT, .92), morpheus=(side_morpheus, DUSK, 1.04), keeper=(side_keeper, TEAL, 1.14),
    viking=(side_viking, LEATHER, 1.08), knight=(side_knight, STEEL, 1.24), guard=(side_guard, OLIVE, 1.08),
    girl=(side_girl, DUSK, .9))
CHILD = dict(hem=860, legs=(SKIN['moon'], NIGHT), glove=SKIN['moon'], flare=24)


class Body(Side):
    def __init__(self, s, who, pose, ahead):
        super().__init__(s, ahead)
        self.head, self.R, self.k = BODY[who]
        self.look = CHILD if who == 'girl' else OUTFIT[who]
        if 'hem' in pose: self.look = dict(self.look, hem=max(pose['hem'], self.look['hem']))
        self.lean, self.legs, self.arms = pose.get('lean', 0), pose['legs'], pose['arms']
        self.crest = pose.get('crest')
        self.hip = self.trunk((-6, HIP))

    def trunk(self, *points):
        """Points of the upright trunk, as it leans."""
        c, i = math.cos(math.radians(self.lean)), math.sin(math.radians(self.lean))
        out = [(x * c - y * i, x * i + y * c) for x, y in points]
        return out if len(out) > 1 else out[0]

    def joints(self, thigh, shin, turn=0):
        knee = plus(self.hip, along(thigh, THIGH))
        return knee, plus(knee, along(shin, SHIN)), turn

    def sole(self):
        """How far down a foot, a knee or the seat reaches."""
        def low(leg):
            (_, knee), (_, y), turn = self.joints(*leg)
            i, c = math.sin(math.radians(turn)), math.cos(math.radians(turn))
            return max(self.hip[1] + 82, knee + 54, y + 74 * c + (92 * i if turn > 0 else -42 * i))
        return max(map(low, self.legs))

    def leg(self, angles, near):
        if 'legs' not in self.look: return
        s, lit, (T, B) = self.s, self.lit, self.look['legs']
        knee, ankle, turn = self.joints(*angles)
        down = lambda part: plus(knee, along(angles[1], SHIN * part))
        # Thigh, knee and shin are one shape, however far they are bent.
        x, y = knee
        d = (tube([self.hip, knee], [136 * self.k, 104]) + tube([knee, down(.5)], [104, 84])
            + f' M{n(x - 52)} {n(y)}a52 52 0 1 1 104 0a52 52 0 1 1 -104 0Z')
        s.p(d, INK, INK, 6.6)
        s.p(d, lit(T[4], T[3], T[1]) if near else lit(T[3], T[2], T[1]))
        if self.look.get('plate'): s.oval(x + 8, y, 52, 48, lit(T[5], T[3], T[1]), INK, 3.2)
        leather = lit(B[4], B[3], B[1]) if near else lit(B[3], B[2], B[1])
        s.p(tube([down(.34), down(.7), ankle], [100, 84, 76]), leather, INK, 3.2)
        with s.g(at=ankle, turn=turn):
            s.p('M-38 -20 C-40 20 -46 50 -42 66 H86 C104 60 92 34 62 24 C44 18 40 0 38 -20 Z', leather, INK, 3.2)
            s.p('M-44 62 H92 Q98 72 90 76 H-36 Q-46 74 -44 62 Z', B[0], INK, 2.6)

    def arm(self, angles, near, fingers='rest', hold=None):
        s, R = self.s, self.R
        upper, lower = (a + self.lean * .5 for a in angles)
        shoulder = self.trunk((-8, 214))
        elbow = plus(shoulder, along(upper, 192))
        wrist = plus(elbow, along(lower, 186))
        for part in ('fingers', 'thumb') if hold else (None,):
            with s.g(at=wrist, turn=-lower, scale=(-1, 1)):
                hand(s, self.look.get('glove') or R, 'grip' if hold else fingers, near, part=part)
            if part == 'fingers': hold(s, *plus(wrist, along(lower, 60)))
        points, thick = [shoulder, elbow, wrist], [104 * self.k, 84, 64]
        d, (front, behind) = tube(points, thick, .42), sides(points, thick)
        s.p(d, self.coat(R) if near else self.lit(R[3], R[2], R[1]))
        with s.inside(d):
            # Cloth gathers inside the elbow, the more the further it is bent.
            bent = min(1, abs(lower - upper) / 60)
            (x, y), (u, v) = front[5], behind[5]
            for f, o in ((-16, .5), (4, .7), (24, .5)) if not self.look.get('plate') else ():
                s.p(brushed(f'M{n(x)} {n(y + f)} C{n(x + (u - x) * .3)} {n(y + (v - y) * .3 + f + 9)} '
                    f'{n(x + (u - x) * .5)} {n(y + (v - y) * .5 + f + 8)} {n(x + (u - x) * .72)} '
                    f'{n(y + (v - y) * .72 + f - 3)}', 8), R[0], op=o * (.4 + .6 * bent))
            s.glow(shoulder[0] + (16 if self.ahead else -16), shoulder[1], 40, 70, R[5], .34 if near else .1)
        skip = 2 if near else 0
        for edge in (front, behind): s.p(smooth(edge[skip:]), 'none', INK, 3.4)
        if self.look.get('plate'): s.oval(*elbow, 47, 43, self.lit(R[5], R[3], R[1]), INK, 3.2)
        if near and self.head in (side_knight, side_morpheus): self.shoulder_plates(shoulder, upper)
        with s.g(at=wrist, turn=-lower):
            cuff_of(s, self.look.get('cuff') or R, self.lit)

    def shoulder_plates(self, shoulder, turn):
        s = self.s
        with s.g(at=shoulder, turn=-turn * .6, scale=1.24 if self.R is DUSK else 1.62):
            for i in (2, 1, 0):
                s.p(f'M-62 {i * 34 + 10}C-66 {i * 34 - 50} 66 {i * 34 - 50} 62 {i * 34 + 10}Q0 {i * 34 + 34} -62 {i * 34 + 10}Z',
                    self.lit('#ffffff', '#a9b2cf', '#4a5080') if self.R is DUSK else self.lit(STEEL[5], STEEL[3],
                        STEEL[1]),
                    INK, 3)

    def skirt(self, thigh, shin):
        """The coat around one leg, as a closed line, and the middle of its hem."""
        long, flare, k = max(40, self.look['hem'] - HIP + 30), self.look.get('flare', 14), self.k
        at = lambda t: plus(self.hip, along(thigh, min(t, THIGH)), along(shin, max(0, t - THIGH)))
        points = [at(long * i / 5) for i in range(6)]
        left, right = sides(points, [176 * k + flare * long * i / 1400 for i in range(6)])
        return left + right[::-1], at(long)

    def trunk_and_skirt(self):
        s, R, k = self.s, self.R, self.k * 1.12
        body = self.trunk(*((x * k, y) for x, y in ((36, 140), (74, 200), (90, 300), (80, 400), (72, 480), (78, 600),
            (64, 700), (-60, 710), (-84, 620), (-68, 500), (-72, 400), (-90, 290), (-82, 190), (-44, 136))))
        (one, low1), (other, low2) = (self.skirt(*leg[:2]) for leg in self.legs)
        long = max(40, self.look['hem'] - HIP + 30)
        short, plate = long < 100, self.look.get('plate')
        seat = [plus(self.hip, along(i * 36, min(92, long - 8) * self.k)) for i in range(10)]
        # A coat hangs from one leg to the other; a long gown goes with both.
        between = hull(one + other) if long < 200 else [self.hip, low1, low2]
        parts = [line(self.clockwise(part)) for part in (one, other)]
        parts += [smooth(self.clockwise(part), True) for part in (body, seat)]
        if math.dist(low1, low2) > 60: parts.append(line(self.clockwise(between)))
        d = ''.join(parts)
        s.p(d, INK, INK, 6.8)
        s.p(d, self.coat(R))
        with s.inside(d):
            x, y = self.hip
            back = 1 if self.ahead else -1
            s.shadow(*self.trunk((0, 150)), 120, 80, .5, R[0])
            s.shadow(*self.trunk((-back * 96 * k, 420)), 74, 300, .6, R[0])
            s.glow(*self.trunk((back * 46 * k, 260)), 46, 130, R[5], .26)
            if plate: return self.plates(k)
            if self.head is side_morpheus: self.night_sky(k)
            s.p(brushed(smooth(self.trunk((-90 * k, 470), (0, 490), (92 * k, 470))), 8), R[0], op=.8)
            if short:  # a seam and a pocket, no skirt
                s.p(smooth(self.trunk((16 * k, 510), (20 * k, 620), (14 * k, 740))), 'none', R[0], 3, .7)
                s.p(smooth(self.trunk((-40 * k, 556), (-4 * k, 566), (6 * k, 566))), 'none', R[0], 4, .8)
                return
            # Folds run from the hip along each leg.
            for (thigh, shin, *_), low in zip(self.legs, (low1, low2)):
                for side, o in ((-.5, .5), (0, .6), (.52, .4)):
                    a, b = along(thigh + 90, 60 * k * side), along(thigh + 90, 96 * k * side)
                    s.p(brushed(smooth([plus((x, y - 70), a), plus(self.hip, along(thigh, 60), a), plus(low, b)]), 6),
                        R[0],
                        op=o * .7)

    def plates(self, k):
        """Armour: a breastplate, and hoops around the hips."""
        s, R = self.s, self.R
        for y in range(700, 440, -52):
            a = self.trunk((-110 * k, y - 40), (0, y - 20), (110 * k, y - 40), (110 * k, y + 22), (0, y + 42),
                (-110 * k, y + 22))
            s.p(line(a), self.lit(R[5], (.35, R[3], 1), R[1]), INK, 3.2)
        d = smooth(self.trunk((-96 * k, 150), (40 * k, 130), (98 * k, 250), (92 * k, 380), (40 * k, 456),
            (-40 * k, 452),
            (-92 * k, 400)), True)
        s.p(d, self.lit(R[5], (.3, R[4], 1), (.65, R[2], 1), R[1]), INK, 3.4)
        s.p(smooth(self.trunk((40 * k, 200), (62 * k, 290), (52 * k, 380))), 'none', '#ffffff', 7, .5)

    def tasset(self):
        """The plate before the near thigh."""
        s, R = self.s, self.R
        with s.g(at=self.hip, turn=-self.legs[0][0]):
            s.p('M-84 -64Q0 -44 84 -64Q92 30 60 92Q0 122 -60 92Q-92 30 -84 -64Z', self.lit(R[5], (.4, R[3], 1), R[1]),
                INK, 3.2)
            s.p('M4 -46V100', 'none', INK, 2.6, .6)
            for u in (-62, 62): s.oval(u, -44, 5, None, '#e0ac4a', INK, 2)

    def night_sky(self, k):
        """Morpheus's gown: stars, and a pale front."""
        s, rnd = self.s, random.Random(5)
        s.p(line(self.trunk((50 * k, 130), (140 * k, 130), (260 * k, 1340), (110 * k, 1340), (60 * k, 480))),
            s.down('#e4e9f5', '#9aa0c8', '#565a90'), INK, 3)
        for _ in range(110):
            x, y = rnd.uniform(-240, 90), rnd.uniform(200, 1320)
            if x < 40 * k + y * .03: s.oval(*self.trunk((x, y)), rnd.uniform(1.4, 4.6), None, '#e8ecff', op=.8)

    @staticmethod
    def clockwise(p):
        """All parts run the same way round, or they would cut holes into one another."""
        return p if sum(a[0] * b[1] - b[0] * a[1] for a, b in zip(p, p[1:] + p[:1])) > 0 else p[::-1]

    def draw(self, mood, asleep, fingers, hold, head_at):
        self.arm(self.arms[1], False)
        self.leg(self.legs[1], False)
        self.leg(self.legs[0], True)
        self.trunk_and_skirt()
        if self.look.get('plate'): self.tasset()
        raised = self.arms[0][0] > 60  # then it passes before the face; else the collar lies on the shoulder
        if not raised: self.arm(self.arms[0], True, fingers, hold)
        with self.s.g(turn=self.lean), self.s.g(**head_at), head(self.s): self.head(self, mood, asleep)
        if raised: self.arm(self.arms[0], True, fingers, hold)


def side(s, who, pose='stand', mood='calm', ahead=False, asleep=False, fingers='rest', hold=None, **more):
    """Somebody who looks to our right, eyes at 0 0, soles at 1326; to look left, scale=(-1, 1) and ahead=True. Who
    bends the knees has the eyes lower. Seated: the seat is at 770, soles at 1045. `pose` is one of SIDE; `lean`,
        `legs`
    and `arms` change it. `hold(s, x, y)` draws what the near hand holds."""
    body = Body(s, who, dict(SIDE[pose], **more), ahead)
    small, upright = who == 'girl', pose not in ('sit', 'desk', 'lie')
    if upright: s.shadow(20, 1322 if not small else 922, 230 if not small else 140, 34 if not small else 20)
    with s.g(at=(0, (1326 - body.sole()) * (.68 if small else 1) if upright else 0)):
        if small:
            with s.g(at=(0, 20), scale=.68):
                body.draw(mood, asleep, fingers, hold, dict(at=(0, -64), scale=1 / .68))
        else: body.draw(mood, asleep, fingers, hold, {})


def lie(s, who, mood='calm', asleep=True, **more):
    """On the back, feet to our right, eyes at 0 0; the floor is 105 below."""
    with s.g(turn=-90): side(s, who, 'lie', mood, True, asleep, **more)

"""Those who lay here before the McGrays: standing stones, a totem and a pond, around 0 0 and as large as in a
close-up."""
from cemetery import *

MOSSY = ['#12140f', '#262a20', '#424838', '#666d54', '#959b78', '#d4d7b0']
OLD = ['#150e0a', '#2f2018', '#55402e', '#7d6246', '#a98b66', '#dcc49a']  # wood that has stood here for ages
RED, TEAL, CREAM = '#a8452a', '#2f7f78', '#e4d4a8'


def dawn(s, w, horizon, disc=None):
    """Fog, and something bright behind it."""
    s.p(f'M0 0H{w}V{horizon + 10}H0Z', s.down(SKY[1], SKY[2], SKY[3], SKY[4], mix(SKY[4], SKY[5], .6)))
    if disc:
        x, y, r = disc
        s.glow(x, y, r * 4, r * 3.4, SKY[5], .7)
        s.oval(x, y, r, None, s.down('#fbfbe6', '#dfe8c4', mix(SKY[4], SKY[5], .5)))


def carved(s, x, y, size, signs, colour=None):
    """Old signs, one below the other."""
    for i, sign in enumerate(signs):
        with s.g(at=(x - 10 * size, y + i * 62 * size), scale=size):
            if colour:
                s.p(SIGNS[sign], 'none', colour, 15, .35)
                s.p(SIGNS[sign], 'none', '#f4ffe0', 5)
            else: s.p(SIGNS[sign], 'none', MOSSY[1], 6, .9)


STONES = ([(-46, 0), (-52, -130), (-34, -214), (4, -236), (38, -206), (50, -110), (48, 0)],
    [(-40, 0), (-36, -170), (-14, -190), (26, -252), (44, -150), (42, 0)],
    [(-60, 0), (-64, -90), (-40, -146), (30, -152), (62, -100), (58, 0)])


def standing(s, kind=0, lit=.6, signs=(0, 3), glow=None, seed=3):
    """A stone, taller than a man; its foot at 0 0."""
    s.shadow(0, 2, 90, 14, .5)
    s.facets(STONES[kind], 34, MOSSY, lit, .34, .12, seed=seed + kind)
    s.p(STONES[kind], 'none', INK, 2.6)
    carved(s, 0, (-190, -150, -120)[kind], .9, signs[:2 if kind < 2 else 1], glow)
    grass_at(s, -66, 62, 2, seed)


# ---- The totem: from -420 to 262, its third face is seen only from afar

TIME, LIFE, NOSE = (-62, -96), (62, -96), (0, 112)
UPPER = 'M-132 30V-160Q-130 -196 -96 -200H96Q130 -196 132 -160V30Z'
MOUTH = 'M-84 176H84V236H-84Z'


def totem(s):
    """As it is when both its doors are open."""
    s.shadow(0, 258, 210, 26, .6)
    wings(s)
    s.p('M-130 258L-138 40L-120 -210L-92 -410Q0 -440 92 -410L120 -210L138 40L130 258Z',
        s.across(tone(OLD, .86), tone(OLD, .62), tone(OLD, .3)), INK, 3)
    bird(s)
    s.p([(-142, 30), (142, 30), (142, 54), (-142, 54)], s.across(RED, '#6a2a1c'), INK, 2.4)
    lower_face(s)
    gateway(s)
    grass_at(s, -160, 160, 262, 4)


def wings(s):
    for k in (-1, 1):
        with s.g(scale=(k, 1)):
            s.solid('M90 -380Q190 -420 292 -396L270 -366L286 -340L246 -330L250 -302L204 -300L200 -270L96 -280Z',
                '#7d6246', 2.6)
            s.mark('M110 -356L262 -378M108 -334L262 -346M106 -312L236 -318M104 -292L196 -290', RED, 8, .9)
            s.mark('M110 -345L262 -362M108 -323L240 -332', CREAM, 3.4, .8)


def bird(s):
    """The uppermost face."""
    for k in (-1, 1):
        s.disc(46 * k, -330, 30, CREAM, 26, 2.4)
        s.disc(44 * k, -328, 14, TEAL, None, 2)
        s.dot(44 * k, -328, 6, INK)
        s.mark(f'M{16 * k} -372Q{46 * k} -390 {82 * k} -362', RED, 12, .95)
    s.solid('M-26 -330Q0 -356 26 -330L16 -262L0 -228L-16 -262Z', '#d8a23c', 2.4)
    s.mark('M-14 -292Q0 -282 14 -292', INK, 3, .8)


def lower_face(s):
    """It lacks its nose; its mouth is a niche."""
    for k in (-1, 1):
        s.solid(f'M{k * 28} 96Q{k * 64} 62 {k * 112} 92Q{k * 70} 128 {k * 28} 96Z', CREAM, 2.4)
        s.disc(66 * k, 95, 13, RED, None, 2)
        s.dot(66 * k, 95, 6, INK)
        s.mark(f'M{k * 30} 72Q{k * 66} 46 {k * 116} 72', TEAL, 10, .95)
        s.mark(f'M{k * 96} 128L{k * 118} 150M{k * 84} 136L{k * 106} 162', RED, 7, .9)
    with s.g(at=NOSE):
        s.p('M-13 -40Q0 -46 13 -40L17 6Q36 8 35 24Q28 40 0 38Q-28 40 -35 24Q-36 8 -17 6Z', OLD[0], OLD[5], 3)
    s.p('M-98 162H98V250H-98Z', s.down(RED, '#7a2e1e'), INK, 2.6)
    s.p(MOUTH, s.down('#060403', OLD[1]), INK, 3)


def nose(s, x=NOSE[0], y=NOSE[1], size=.84): s.lay(items.nose, x, y, size, high=0)


def teeth(s, down=0):
    """They shut the mouth."""
    with s.inside('M-86 174H86V238H-86Z'), s.g(at=(0, down)):
        s.p(MOUTH, s.down(CREAM, '#a8936a'), INK, 3)
        s.p('M-56 176V236M-28 176V236M0 176V236M28 176V236M56 176V236M-84 206H84', 'none', INK, 4)


def behind_face(s):
    """Green light, and steps that lead up."""
    s.p(UPPER, s.down('#0c140a', '#2c4420', '#8aa850'), INK, 3)
    s.glow(0, -20, 110, 110, '#d8f08a', .8)
    for i in range(4):
        w, y = 78 - i * 12, 24 - i * 20
        s.p([(-w, y), (w, y), (w - 7, y - 18), (7 - w, y - 18)], s.down(MOSSY[4], MOSSY[2]), INK, 2)


def opening(s, wide):
    """The upper face, as its leaves turn aside. `wide`: how far."""
    behind_face(s)
    for k in (-1, 1):
        half = rect(min(0, k * 140), -210, max(0, k * 140), 40)
        with s.g(at=(k * 90 * wide, 0), scale=(1 - .68 * wide, 1)), s.inside(half):
            upper_face(s)
            time_in(s)
            life_in(s)


def gateway(s):
    """As it stands open: the leaves at both sides, with their signs."""
    behind_face(s)
    for k, sign in ((-1, items.time_sign), (1, items.life_sign)):
        s.p([(k * 132, 30), (k * 132, -166), (k * 90, -146), (k * 90, 6)], s.across(tone(OLD, .7), tone(OLD, .44)),
            INK, 3)
        with s.g(at=(k * 111, -80), scale=(.34, .9)): s.lay(sign, 0, 0, 1, high=0)


def inner_door(s):
    """At the end of the stairs. It opens only from within."""
    s.p('M-40 -42V-120Q0 -152 40 -120V-42Z', s.across(tone(OLD, .9), tone(OLD, .6)), INK, 3)
    s.p('M-14 -46V-132M14 -46V-132', 'none', OLD[1], 3, .8)
    s.disc(24, -84, 6, 'brass', None, 1.8)


def upper_face(s):
    """Two leaves of a door; its eyes are hollow."""
    s.p(UPPER, s.across(tone(OLD, .92), tone(OLD, .68), tone(OLD, .36)), INK, 3)
    for k in (-1, 1): s.mark(f'M{k * 18} -164Q{k * 62} -192 {k * 118} -160', TEAL, 12, .95)
    s.solid('M-20 -88Q0 -106 20 -88L32 -42Q0 -24 -32 -42Z', RED, 2.4)
    s.solid('M-92 -18Q0 -40 92 -18Q78 20 0 22Q-78 20 -92 -18Z', '#5a1f16', 2.6)
    s.patch('M-72 -19L-58 -2L-44 -24L-30 -4L-14 -28L0 -6L14 -28L30 -4L44 -24L58 -2L72 -19Q0 -36 -72 -19Z', CREAM)
    x, y = TIME
    s.oval(x, y, 48, None, OLD[0], OLD[5], 4)
    x, y = LIFE
    s.p(f'M{x - 14} {y + 52}Q{x - 48} {y + 18} {x - 32} {y - 18}Q{x - 14} {y - 50} {x + 26} {y - 60}Q{x + 48} {y - 24} '
        f'{x + 36} {y + 14}Q{x + 20} {y + 46} {x - 14} {y + 52}Z', OLD[0], OLD[5], 4)
    s.p('M0 -198V28', 'none', INK, 4)


def time_in(s, x=0, y=0, size=1): s.lay(items.time_sign, TIME[0] + x, TIME[1] + y, size, high=0)


def life_in(s, x=0, y=0, size=.95): s.lay(items.life_sign, LIFE[0] + x, LIFE[1] + y + 2, size, high=0)


# ---- The broken stone: its stump from -110 to 110 and down to 130

SOCKET = 0, 62


def stump(s):
    """In it there is a sign, behind what has fallen from above."""
    s.shadow(0, 130, 170, 18, .5)
    s.facets([(-104, 130), (-108, 20), (-70, -4), (-30, 20), (12, -10), (60, 14), (104, -6), (106, 130)], 40, MOSSY,
        .64, .3,
        .1, seed=6)
    s.p('M-104 130L-108 20L-70 -4L-30 20L12 -10L60 14L104 -6L106 130Z', 'none', INK, 3)
    x, y = SOCKET
    s.oval(x, y, 52, 56, MOSSY[0], MOSSY[5], 3)
    stone_block(s, -136, 128, 138, 152, .66, 2.4)
    grass_at(s, -150, 150, 154, 4)


HEAD = [(-108, 20), (-112, -80), (-84, -142), (0, -168), (84, -140), (110, -78), (104, -6), (60, 14), (12, -10), (-30,
    20),
    (-70, -4)]


def inscription(s):
    """Across the whole upper part, within a line that follows its edge."""
    for dy, colour, op in ((1.6, MOSSY[5], .5), (0, MOSSY[0], .9)):
        with s.g(at=(0, dy)):
            s.p('M-92 -6L-96 -74L-74 -126L0 -149L74 -124L94 -74L90 -14', 'none', colour, 3, op)
            s.p('M-94 -34H91', 'none', colour, 3, op)
            for i, sign in enumerate((4, 11, 2, 0, 10)):
                with s.g(at=(-75 + i * 32, -108 - (8, 20, 26, 20, 8)[i]), scale=1.16):
                    s.p(SIGNS[sign], 'none', colour, 4.4, op)


def stone_head(s, lift=0, turn=0, glow=0):
    """The upper part, as it was."""
    with s.g(at=(0, -lift), turn=turn):
        s.facets(HEAD, 62, MOSSY, .68, .16, .16, seed=9)
        inscription(s)
        s.p(HEAD, 'none', INK, 3)
        for d in ('M-108 20L-70 -4L-30 20L12 -10L60 14L104 -6', *CRACKS):
            s.p(d, 'none', '#2fc48a', 9, .35 + glow * .4)
            s.p(d, 'none', '#c8ffe0', 3)


CRACKS = 'M-111 -50L-62 -64L-2 -58L48 -74L108 -56', 'M-16 -163L8 -112L-2 -58L12 -10'
# It has broken into four slabs: where their middle was, and where and how each lies now.
SLABS = (([(-111, -50), (-112, -80), (-84, -142), (-16, -163), (8, -112), (-2, -58), (-62, -64)], (-56, -104),
    (-46, 58), -20), ([(-16, -163), (0, -168), (84, -140), (110, -78), (108, -56), (48, -74), (-2, -58), (8, -112)],
    (52, -108), (42, 62), 13), ([(-108, 20), (-111, -50), (-62, -64), (-2, -58), (12, -10), (-30, 20), (-70, -4)],
    (-52, -22), (-92, 120), 9),
    ([(12, -10), (-2, -58), (48, -74), (108, -56), (104, -6), (60, 14)], (54, -30), (62, 124), -7))


def slab(s, outline, middle, turn, lie=0., edge=INK):
    """Around 0 0: with its part of the inscription, and as thick as a hand. `lie`: how flat."""
    a = math.radians(-turn)
    u, v = (math.sin(a) * -15, math.cos(a) * 15)  # down, however it is turned
    with s.g(turn=turn), s.g(at=(-middle[0], -middle[1])):
        below = [(x + u, y + v) for x, y in outline]
        for k in range(len(outline)):
            b, c = outline[k], outline[(k + 1) % len(outline)]
            s.p([b, c, below[(k + 1) % len(outline)], below[k]], tone(MOSSY, .26), edge, 2.4)
        s.facets(outline, 62, MOSSY, .72 - .1 * lie, .14, .16, seed=9)
        with s.inside(outline): inscription(s)
        s.p(outline, 'none', edge, 2.6)


def rubble(s, t=0):
    """What the stone has lost. With t it flies back to its place."""
    for i, (outline, (u, v), (x, y), turn) in enumerate(SLABS):
        with s.g(at=(x + (u - x) * t, y + (v - y) * t), scale=(1, (.66 if i > 1 else .92) * (1 - t) + t)):
            slab(s, outline, (u, v), turn * (1 - t), i > 1, '#8fffc8' if t else INK)


# ---- The pond

def water(s, rx, ry, clean=False, phase=0):
    """Black and full of weed, or clear to its ground."""
    if clean: fill = s.round('#c8f4f0', '#6cc8d0', '#2a8498', '#1c5a70')
    else: fill = s.round('#1c2416', '#12180e', '#0a0e08')
    s.oval(0, 0, rx, ry, fill, INK, 3)
    r = random.Random(4)
    for i in range(14 if clean else 22):
        a, q = r.uniform(0, math.tau), r.uniform(.15, .86)
        x, y, w = math.cos(a) * q * rx, math.sin(a) * q * ry, r.uniform(.05, .13) * rx
        x += math.sin(phase * 2.1 + i) * rx * .03
        if clean: s.p(f'M{n(x - w)} {n(y)}q{n(w)} {n(-w * .2)} {n(w * 2)} 0', 'none', '#f0ffff', 2.2, .7)
        elif i % 3: s.oval(x, y, w, w * .34, tone(LEAF, .4 + .03 * (i % 5)), LEAF[1], 1.2)
        else: s.oval(x, y, w * .5, w * .3, '#2c3822', '#7c8c5c', 1.6)


def glimmer(s):
    """What lies at the bottom of the black water has not gone out altogether."""
    s.glow(46, 34, 92, 44, '#e8c04a', .42)
    s.oval(46, 34, 30, 13, 'none', '#e8c04a', 4, .3)


def artifact(s):
    """The ring of stones: the amulet would fit into its middle."""
    s.glow(0, 0, 110, 90, '#ffe27a', .8)
    s.solid(circle(54) + circle(27, hole=True), 'gold', 2.4)
    for i in range(8):
        x, y = things.polar(40.5, i * 45 + 22)
        s.disc(x, y, 10, ('#d0324c', '#2f9ad0', '#46a35a', '#e8e0f8')[i % 4], None, 1.4)


def rim(s, rx, ry, seed=2, low=0):
    """Stones around the water, the far ones first."""
    r = random.Random(seed)
    count = 26
    for i in range(count):
        a = -math.pi / 2 + (i // 2 + .5) * math.tau / count * (1 if i % 2 else -1)
        x, y = math.cos(a) * rx * 1.05, math.sin(a) * ry * 1.08
        if (y > 0) != bool(low): continue
        w = rx * r.uniform(.11, .15)
        s.p(smooth([(x - w, y + w * .3), (x - w * .6, y - w * .42), (x + w * .3, y - w * .5), (x + w, y), (x + w * .7, y
            + w * .5), (x - w * .5, y + w * .55)], True), s.slant(MOSSY[5], MOSSY[4], MOSSY[2]), INK, 2)

"""The turning stones in the monument. Where two or four of them meet is a medallion, and each face, which one knows by
its colour, has others. A medallion is whole while all its stones show the same face. Some hold what is wanted."""
import items
import signs
import things
import undergroundlake as lake
from kit import *

s = lake.sheet(CHAPTER['three'])
SIDE, STEP, FIRST = 168, 175, (463, 140)  # of the stones
FACES = (('#6d6790', 0), ('#4f7486', 2), ('#5f7a56', 5), ('#8a5a5c', 6))  # and the small sign on each side
# The column and row of each stone, and how many faces it has.
STONES = ((1, 0, 3), (0, 0, 4), (2, 0, 2), (1, 1, 3), (0, 1, 3), (2, 1, 3), (0, 2, 4), (1, 2, 4), (2, 2, 3))
# Where stones meet, in columns and rows, and which of these places a wanted figure has on which face.
MEET = tuple((x / 2, y / 2) for y in range(5) for x in range(5) if x % 2 or y % 2)
WANTED = {(.5, 0): 0, (1.5, .5): 0, (2, 1.5): 0, (1.5, 1.5): 1, (.5, 2): 2}
TAKEN = tuple(WANTED.items()) + (((1.5, .5), 1),)
BRONZE = '#d8a04c'
parked = [(x, y) for y in (84, 264, 444) for x in range(84, 1300, 180)]  # where what has no place of its own is drawn


def t(mat, v): return lake.t(s, mat, v)


def stone(x, y, colour, sign=None):
    """It fills its square to the edge, and no more."""
    r = SIDE / 2
    s.p(lake.rect(x - r, y - r, x + r, y + r), mix(colour, '#0c0818', .72))
    s.p([(x - r + 3, y - r + 3), (x + r - 3, y - r + 3), (x + r - 6, y + r - 6), (x - r + 3, y + r - 6)],
        s.slant(mix(colour, '#fff3e0', .34), colour, mix(colour, '#0c0818', .36)))
    s.p(line([(x - r + 5, y + r - 10), (x - r + 5, y - r + 5), (x + r - 8, y - r + 5)], False), 'none',
        mix(colour, '#ffffff', .6), 2.4, .8)
    rnd = random.Random(int(x + y))
    for _ in range(12):
        s.oval(x + rnd.uniform(-74, 74), y + rnd.uniform(-74, 74), rnd.uniform(2, 5), 2, mix(colour, '#0c0818', .4),
            op=.4)
    round_arrow(x, y, colour)
    if sign is None: return
    # The same small sign in the middle of each side.
    for turn in range(0, 360, 90):
        with s.g(at=(x, y), turn=turn), s.g(at=(-8, -74), scale=.8):
            s.p(SIGNS[sign], 'none', mix(colour, '#0c0818', .5), 5, .55)


def round_arrow(x, y, colour):
    """Cut into its middle: it turns."""
    for dy, c, w in ((1.6, mix(colour, '#ffffff', .5), 5), (0, mix(colour, '#0c0818', .62), 5)):
        for a in (20, 200):
            d = [items.polar(43, a + k * 14) for k in range(10)]
            s.p(smooth([(x + u, y + v + dy) for u, v in d]), 'none', c, w, .9)
            (u, v), (p, q), (e, f) = items.polar(32, a + 128), items.polar(54, a + 128), items.polar(43, a + 156)
            s.p([(x + u, y + v + dy), (x + p, y + q + dy), (x + e, y + f + dy)], c, op=.9)


def medallion(colour):
    s.oval(0, 0, 42, None, mix(colour, '#0c0818', .62))
    s.oval(0, 0, 38, None, s.slant(mix(colour, '#0c0818', .3), mix(colour, '#fff3e0', .2)))
    s.oval(0, 0, 38, None, 'none', t('gold', .6), 2.2)


def other(face, i):
    """What nobody asks for."""
    medallion(FACES[face][0])
    draw = signs.OTHERS[(face * 5 + i * 7) % len(signs.OTHERS)]
    for x, y in ((-1.6, 0), (1.6, 0), (0, -1.6), (0, 1.8)):
        with s.g(at=(x, y), scale=1.2): draw(s, INK)
    with s.g(scale=1.2): draw(s, s.slant('#f0cf94', BRONZE, '#8f5f2a'))


IN_THE_MIDDLE = (things.padlock, things.hourglass, things.lantern, things.pouch, things.fiddle, things.globe,
    things.bottle, things.anchor, things.box, things.wheel, things.glove, things.cup, things.watch, things.tricorn)


def face_of(number, face):
    """Of a stone, as it stands among the others."""
    column, row, _ = STONES[number - 1]
    x, y = FIRST[0] + column * STEP, FIRST[1] + row * STEP
    stone(x, y, *FACES[face])
    with s.inside(lake.rect(x - 82, y - 82, x + 80, y + 80)):
        for i, (u, v) in enumerate(MEET):
            if abs(u - column) > .5 or abs(v - row) > .5: continue
            if any(face == of and abs(u - a) + abs(v - b) < .4 for (a, b), of in TAKEN): continue
            with s.g(at=(FIRST[0] + u * STEP, FIRST[1] + v * STEP)): other(face, i)
    if (number, face) not in ((2, 2), (3, 1), (4, 2)) and (number + face) % 3:
        s.fit(IN_THE_MIDDLE[(number * 5 + face * 3) % len(IN_THE_MIDDLE)], x, y + 3, 58, number * 40 % 50 - 25)


def figure(name, draw, face, gaps):
    """`gaps` between its stones run down, across, or both ways."""
    x, y = parked.pop()
    with s.g(f'spr_onmonument_{name}_win'), s.g(at=(x - 34, y - 34)):
        s.oval(0, 0, 50, None, '#000000', op=.02)  # its pieces are cut from a square of 100
        medallion(FACES[face - 1][0])
        s.fit(draw, 0, 0, 60)
        for way in gaps: s.p('M0 -42V42' if way == 'd' else 'M-42 0H42', 'none', '#07050e', 7)


# ---- The figures: about 100 across, all of old gold


def swan(s):
    s.solid('M-44 18Q-30 -16 4 -12Q26 -12 48 -28Q46 14 20 30Q-10 42 -34 32Z', BRONZE)
    s.wire('M-34 18Q-52 -8 -30 -24Q-12 -38 -26 -50', 11, BRONZE)
    s.solid('M-20 -58Q-34 -64 -40 -52L-56 -44L-38 -42Q-24 -40 -20 -58Z', BRONZE)
    s.mark('M-14 6Q10 12 34 -8M-12 18Q8 22 26 10', INK, 3, .8)
    s.dot(-32, -52, 2.6, INK)


def rabbit(s):
    s.solid('M-2 -22Q-20 -60 -10 -64Q6 -58 10 -26Z', BRONZE)
    s.solid('M12 -24Q10 -62 22 -64Q32 -54 24 -22Z', BRONZE)
    s.disc(-36, 26, 11, BRONZE)
    s.solid('M-34 40Q-44 2 -6 -2Q0 -28 20 -28Q42 -24 40 -8Q36 4 26 6Q28 26 34 42Z', BRONZE)
    s.mark('M-20 38Q-24 14 0 16Q14 20 8 40', INK, 3, .8)
    s.dot(26, -14, 3, INK)


def lizard(s):
    for d in ('M-10 -8L-26 -30L-38 -28', 'M14 -10L26 -32L38 -30', 'M-12 8L-26 30L-40 28',
        'M14 8L28 28L40 24'): s.wire(d, 7, BRONZE)
    s.wire('M18 0Q44 0 48 20Q50 40 32 42', 8, BRONZE)
    s.solid('M-58 0Q-50 -16 -34 -10Q-6 -18 24 -6V8Q-6 18 -34 10Q-50 16 -58 0Z', BRONZE)
    for x in (-22, -8, 6): s.mark(f'M{x} -8V8', INK, 3, .8)
    s.dot(-46, -5, 2.8, INK)


def fish(s):
    s.solid('M24 0L54 -26Q46 0 54 26Z', BRONZE)
    s.solid('M-8 -24Q6 -44 24 -34L16 -16Z', BRONZE)
    s.solid('M-54 2Q-30 -32 4 -24Q26 -16 32 0Q20 22 0 26Q-32 30 -54 2Z', BRONZE)
    s.mark('M-24 -20Q-14 2 -24 22M-8 -12q8 8 0 16M8 -12q8 8 0 16', INK, 3, .8)
    s.dot(-36, -4, 3.6, INK)


def elephant(s):
    s.solid('M-12 -30Q20 -44 42 -22Q52 -6 48 40H30V18H8V40H-12V10Z', BRONZE)
    s.solid('M-10 -32Q-42 -40 -46 -10Q-46 8 -52 26Q-56 40 -64 34L-62 44Q-46 50 -40 26Q-38 10 -28 8Q-8 8 -4 -12Z',
        BRONZE)
    s.solid('M-18 -28Q10 -38 12 -10Q10 12 -8 10Q-22 0 -18 -28Z', BRONZE)
    s.mark('M46 -14Q58 -4 54 12', BRONZE, 5, 1)
    s.dot(-30, -14, 3, INK)


def tree(s):
    s.solid('M-8 50L-5 6H6L9 50L22 54H-22Z', BRONZE)
    for x, y, r in ((-26, -4, 20), (26, -4, 20), (-16, -30, 20), (18, -30, 20), (0, -14, 22)): s.disc(x, y, r, BRONZE)
    for x, y in ((-24, -8), (22, -6), (-10, -32), (14, -34), (0, -10)): s.dot(x, y, 3.6, '#c8402e')


def cat(s):
    s.wire('M22 36Q54 34 46 4Q42 -10 50 -18', 8, '#5a4a58')
    s.solid('M-26 44Q-30 4 -14 -8H12Q30 6 28 44Z', '#5a4a58')
    s.solid('M-32 -52L-18 -42H14L28 -52Q32 -10 -2 -6Q-36 -10 -32 -52Z', '#5a4a58')
    for x in (-14, 10): s.dot(x, -28, 5, '#e8d04c')
    s.mark('M-2 -20v5M-20 -16H-40M16 -16H36M-8 44V20M8 44V20', '#e8dce4', 2.2, .8)


def one_barrel(s, x, y):
    s.solid(f'M{x - 17} {y - 24}H{x + 17}Q{x + 28} {y} {x + 17} {y + 24}H{x - 17}Q{x - 28} {y} {x - 17} {y - 24}Z',
        '#8a5a38')
    for dy in (-13, 11): s.mark(f'M{x - 21} {y + dy}H{x + 21}', '#b9bcc4', 4.4, 1)


def barrels(s):
    for x, y in ((0, -26), (-26, 24), (26, 24)): one_barrel(s, x, y)


def skull(s):
    s.solid('M-20 24V42H20V24Z', '#cfc4a8')
    s.solid('M-40 -8Q-40 -48 0 -48Q40 -48 40 -8Q38 14 24 18V30H-24V18Q-38 14 -40 -8Z', '#dcd2b8')
    for x in (-16, 16): s.dot(x, -4, 11, INK)
    s.patch('M0 8L7 20H-7Z', INK)
    s.mark('M-10 30V42M0 30V42M10 30V42', INK, 2.6, .8)


def octopus(s):
    for k in (-1, 1):
        for far, low in ((50, 20), (40, 44), (16, 52)):
            s.wire(f'M{k * 12} 4Q{k * far} {low - 26} {k * far} {low}q{-k * 4} 10 {-k * 12} 2', 9, '#7a86a8')
    s.solid('M-26 10Q-42 -54 0 -56Q42 -54 26 10Q0 24 -26 10Z', '#7a86a8')
    for x in (-11, 11): s.dot(x, -10, 6, '#f0e8d0')
    for x in (-11, 11): s.dot(x, -10, 2.8, INK)


# ---- Around the stones

def frame():
    """The face of the monument from quite near."""
    lake.rock(s, lake.rect(-10, -10, 1376, 778), 84, .34, .3, .12, 4)
    s.glow(1240, 120, 420, 500, s.m['light'], .3)
    s.glow(120, 80, 360, 460, t('lamp', .5), .42)
    for x0, y0, x1, y1, lit in ((206, -20, 1070, 790, .5), (236, 10, 1040, 690, .62)):
        s.p(lake.rect(x0, y0, x1, y1), s.slant(t('stone', lit + .2), t('stone', lit), t('stone', lit - .22)),
            t('stone', .04), 3)
        s.p(line([(x0 + 4, y1), (x0 + 4, y0 + 4), (x1, y0 + 4)], False), 'none', t('stone', lit + .34), 2.4, .6)
    x0, y0, x1, y1 = FIRST[0] - 98, FIRST[1] - 98, FIRST[0] + 2 * STEP + 98, FIRST[1] + 2 * STEP + 98
    s.p(lake.rect(x0 - 8, y0 - 8, x1 + 8, y1 + 8), s.slant(t('gold', .8), t('gold', .5), t('gold', .3)),
        t('gold', .04), 3)
    s.p(lake.rect(x0 + 4, y0 + 4, x1 - 4, y1 - 4), '#07050e', t('gold', .06), 2.4)


# Gifts of those who came before, in the colours of stone and old metal. None looks like what is wanted.
GIFTS = ((things.shell, 292, 56, .9, -20, dict(col='#b8a4a8')),
    (things.rune, 296, 132, 1, 12, dict(kind=3, col='#8f8aa8')),
    (things.starfish, 276, 326, .9, 10, dict(col='#a87a6c')), (things.pearls, 312, 398, .8, 30),
    (things.coral, 330, 560, .8, 8,
    dict(col='#a8606c')), (things.star, 984, 66, .9, 12), (things.feather, 976, 156, .9, 60, dict(col='#9a94b8')),
    (things.glass_ball, 968, 236, .7, 0, dict(col='#5f7f94')), (things.key, 1006, 424, .9, 74, dict(m='brass')),
    (things.rune, 984, 500, 1, -14, dict(kind=5, col='#7f8a98')), (things.claw, 1000, 584, .9, 20),
    (things.pebble, 392, 640, 1.3, 0, dict(col='#6d6884')), (things.coins, 466, 638, .9, 0),
    (things.candle, 560, 636, .8, 78),
    (things.corkscrew, 650, 636, .7, 30), (things.ring, 724, 638, .8, 0),
    (things.dagger, 822, 632, .7, 4), (things.pawn, 918, 634, .7, 30, dict(col='#8c7a9a')))


def ivy(x, y, long, seed, way=1):
    """It hangs over what is hidden at the side."""
    rnd = random.Random(seed)
    points = [(x + way * 16 * math.sin(i * .9), y + i * long / 9) for i in range(10)]
    s.p(smooth(points), 'none', t('leaf', .2), 5)
    for i, (u, v) in enumerate(points * 2):
        with s.g(at=(u + rnd.uniform(-14, 14), v + rnd.uniform(-8, 8)), turn=rnd.uniform(0, 360),
            scale=rnd.uniform(.8, 1.2)):
            s.p('M0 12Q-18 8 -16 -6L-6 -4L0 -18L6 -4L16 -6Q18 8 0 12Z',
                s.slant(t('leaf', .84), t('leaf', .56), t('leaf', .3)), t('leaf', .06), 1.6)


def place():
    with s.g('ho_onmonument'):
        frame()
        for thing, x, y, size, turn, *look in GIFTS: s.lay(thing, x, y, size, turn, **dict(*look))
        with s.g('grm_onmonument_unergroundlake'):
            s.solid('M288 594H314V616H330L301 644L272 616H288Z', 'brass', 2)
    for number, (_, _, faces) in enumerate(STONES, 1):
        for face in range(faces):
            with s.g(f'spr_onmonument_face_{number}_{face + 1}'): face_of(number, face)
    x, y = parked.pop(0)
    with s.g('spr_onmonument_stone4'): stone(x, y, '#5b5672')
    for one in (('swan', swan, 1, 'd'), ('rabbit', rabbit, 1, 'da'), ('lizard', lizard, 1, 'a'),
            ('fish', fish, 2, 'da'), ('elephant', elephant, 2, 'da'), ('tree', tree, 3, 'd')): figure(*one)
    for name, draw, at in (('cat', cat, (463, 148)), ('barells', barrels, (813, 148)), ('skull', skull, (638, 323))):
        with s.g('spr_onmonument_' + name): s.fit(draw, *at, 92)
    with s.g('spr_onmonument_sphere'): s.lay(items.freezing_sphere, 638, 315, 1.1)
    with s.g('spr_onmonument_horse'): s.fit(things.horse, 296, 236, 100, col='#8b84a4')
    with s.g('spr_onmonument_octopus'): s.fit(octopus, 990, 322, 100)
    with s.g('spr_onmonument_snale'): s.fit(things.snail, 300, 478, 66, 12, col='#8b84a4')
    with s.g('grd_onmonument_ivy'):
        for x, y, long, seed in ((250, 10, 150, 1), (330, 372, 120, 2), (1026, 20, 330, 3), (948, 420, 200, 4),
                (250, 500, 190, 5), (334, 20, 216, 6), (246, 210, 70, 7), (1036, 300, 70, 9)):
            ivy(x, y, long, seed)
    # The list's own panel, for the last thing.
    with s.g('grd_onmonument_taskpanel'):
        s.p(lake.rect(384, 660, 984, 752), s.down(t('iron', .42), t('iron', .2)))
        s.p(lake.rect(389, 665, 979, 747), 'none', t('gold', .6), 2)
    with s.g('spr_onmonument_taskpanel_sphere'): s.fit(items.freezing_sphere, 684, 706, 76)
    with s.g('spr_onmonument_win'): s.lay(items.freezing_sphere, 683, 384, 1.7)
    s.save()


if __name__ == '__main__': place()

"""The cemetery from above: three stretches of it, each with its paths. Whoever walks keeps to them."""
from cemetery import *

s = Sheet(seed=8)
LEFT = 171  # the game counts from the left edge of a narrow screen
MOON = 560, -420
# Where guards and ways lead, see the game: all that is paved. From and to.
PATHS = (
    ((32, 175, 830, 175), (32, 411, 830, 411), (32, 175, 32, 411), (192, 175, 192, 411), (830, 175, 830, 411),
        (432, 411, 432, 600), (512, 411, 512, 600), (592, 411, 592, 600), (512, -60, 512, 175), (592, -60, 592, 175)),
    ((110, 201, 988, 201), (32, 438, 827, 438), (191, 123, 191, 438), (191, 123, 351, 123), (351, 123, 351, 201),
        (509, 123, 509, 282), (509, 123, 750, 123), (750, 123, 750, 201), (910, -60, 910, 201), (513, 282, 670, 282),
        (670, 123, 670, 438), (432, 438, 432, 620), (513, 438, 513, 620), (593, 594, 751, 594), (751, 438, 751, 594)),
    ((36, 211, 908, 211), (-48, 444, 431, 444), (431, -60, 431, 444), (512, 443, 908, 443), (272, 289, 272, 525),
        (272, 289, 911, 289), (272, 525, 749, 525), (749, 443, 749, 620), (512, 289, 512, 443), (911, 289, 911, 620),
        (830, 443, 830, 620)))
# Graves stand between the paths: where their feet are, and how large.
GRAVES = (((112, 346, .8), (330, 346, .9), (510, 346, .9), (700, 346, .9)),
    ((110, 376, .9), (300, 376, .9), (420, 376, .9), (800, 376, .9)),
    ((130, 376, .9), (352, 404, .62), (640, 404, .62), (800, 404, .62)))
# Beside the paths: what one knows from the cemetery, and smaller graves.
LANDMARKS = ((angel, 376, 540, .3), (monument, 366, 556, .3), (vault, 342, 588, .21))
SMALL = (((250, 128), (310, 122), (372, 128), (434, 122), (850, 126), (910, 122), (970, 128), (1090, 236), (1090, 396),
    (880, 552), (950, 546)), ((250, 132), (310, 126), (1120, 128), (1016, 126), (1120, 330), (1040, 540), (1110, 530),
    (512, 560)), ((250, 140), (318, 134), (386, 140), (454, 134), (700, 140), (768, 134), (836, 140), (904, 134),
    (972, 140), (560, 606)))
# Bushes fill the edges.
BUSHES = (((960, 320), (950, 480), (690, 560)), ((950, 400), (940, 590), (250, 590)),
    ((1000, 330), (480, 600), (30, 300)))

# Lamps along the way: the caretaker has lit them before he went home.
LAMPS = (((252, 306), (610, 306), (334, 536), (650, 536)), ((240, 326), (880, 330), (374, 562), (630, 556)),
    ((60, 336), (232, 604), (962, 470)))


def lawn(stage):
    """Each stretch has its own grass, so that one sees that Brown has come further."""
    near, far = ((LEAF[2], LEAF[1]), (mix(LEAF[2], SKY[3], .45), mix(LEAF[1], SKY[2], .5)),
        (mix(LEAF[2], WOOD[2], .35), mix(LEAF[1], WOOD[1], .4)))[stage]
    s.p('M0 0H1366V768H0Z', s.down(far, near, far))
    s.glow(420, 120, 900, 560, SKY[4], .4)  # the moon
    rnd = random.Random(stage)
    grass = ''
    for _ in range(260):
        x, y, h = rnd.randrange(1366), rnd.randrange(10, 768), rnd.randrange(6, 13)
        grass += f'M{x} {y}q1 {n(-h * .6)} -4 {-h}M{x} {y}q1 {n(-h * .7)} 5 {-h}'
    s.p(grass, 'none', LEAF[3], 1.6, .5)


def paving(stage):
    """Old slabs lie in rows over the whole ground, cut off at the edges, so crossings look like all else."""
    lines = [((x + LEFT, y), (u + LEFT, v)) for x, y, u, v in PATHS[stage]]
    kerb = s.down(mix(STONE[4], SKY[4], .4), mix(STONE[3], LEAF[2], .3))
    for colour, wide in ((LEAF[0], 35), (kerb, 32.4), (mix(STONE[0], LEAF[0], .4), 29)):
        s.p(around(lines, wide), colour)
    rnd = random.Random(stage + 4)
    shades = [''] * 6  # one path for all slabs of a shade: there are hundreds
    for row in range(-1, 25):
        for column in range(46):
            x, y = column * 29 + row % 2 * 14 + 62, row * 26
            if min(apart(x, y, *ends) for ends in lines) < 42: shades[rnd.randrange(6)] += slab(x, y, rnd)
    with s.inside(around(lines, 27)):
        for i, slabs in enumerate(shades):
            s.p(slabs, mix(tone(STONE, .46 + i * .04), SKY[3], .28), mix(STONE[1], LEAF[1], .4), 1.4)
        for x, y, rx, ry in ((MOON[0], 60, 520, 300), (300, 420, 300, 60), (940, 430, 260, 60)):  # they are wet
            s.glow(x, y, rx, ry, SKY[5], .34)


def around(lines, wide):
    """All paths as one outline."""
    out = ''
    for (x, y), (u, v) in lines:
        x, u, y, v = min(x, u) - wide, max(x, u) + wide, min(y, v) - wide, max(y, v) + wide
        out += f'M{x} {y}H{u}V{v}H{x}Z'
    return out


def apart(x, y, a, b):
    """How far from a path, which leads straight across or straight up."""
    u, v = (min(max(p, min(q, r)), max(q, r)) for p, q, r in zip((x, y), a, b))
    return math.hypot(x - u, y - v)


def slab(x, y, rnd):
    return line([(round(x + u * 13 + rnd.uniform(-2, 2)), round(y + v * 11.5 + rnd.uniform(-1.6, 1.6)))
        for u, v in ((-1, -1), (1, -1), (1, 1), (-1, 1))])


def leaves(stage):
    """What the old tree has lost, mostly along the kerbs."""
    rnd = random.Random(stage + 9)
    for colour in AMBER[2], AMBER[3], BARK[4]:
        d = ''
        for _ in range(46):
            x, y = rnd.uniform(30, 1336), rnd.uniform(60, 650)
            u, v = things.polar(rnd.uniform(4, 6.5), rnd.randrange(360))
            d += (f'M{n(x)} {n(y)}Q{n(x + u + v)} {n(y + v - u)} {n(x + u * 2)} {n(y + v * 2)}'
                f'Q{n(x + u - v)} {n(y + v + u)} {n(x)} {n(y)}')
        s.p(d, colour, op=.6)


def bush(x, y, i):
    long_shadow(s, x, y + 22, 56, 70, MOON)
    s.shadow(x, y + 24, 74, 20, .5)
    foliage(s, x, y, 62, 34, i, LEAF, .5)


def lamp_post(x, y):
    long_shadow(s, x, y, 4, 90, MOON)
    s.shadow(x, y, 26, 7, .5)
    s.p([(x, y), (x, y - 52)], 'none', INK, 8)
    s.p([(x, y), (x, y - 52)], 'none', tone(IRON, .55), 4.4)
    s.p([(x - 9, y - 74), (x + 9, y - 74), (x + 6, y - 50), (x - 6, y - 50)], s.down('#fff6cf', '#ffc65a'), INK, 2)
    s.p([(x - 13, y - 74), (x, y - 86), (x + 13, y - 74)], tone(IRON, .5), INK, 2)


def sign_board():
    """The game writes on it which crossing this is."""
    x, y = LEFT + 130, 40
    for k in (-70, 70): s.board((x + k, y + 58), (x + k, y - 26), 10, WOOD, .5)
    s.p([(x - 100, y - 20), (x + 100, y - 20), (x + 104, y + 18), (x - 104, y + 18)], s.down(WOOD[3], WOOD[2]), INK, 2.6)
    s.p([(x - 94, y - 15), (x + 94, y - 15)], 'none', WOOD[4], 2, .8)
    for k in (-1, 1): s.oval(x + k * 92, y, 3, None, IRON[4], INK, 1.2)


def stretch(stage):
    lawn(stage)
    paving(stage)
    s.p('M0 0H1366V768H0Z', mix(SKY[1], DARK, .4), op=.2)  # it is night
    leaves(stage)
    for x, y, size in GRAVES[stage]: long_shadow(s, x + LEFT, y, 34 * size, 130 * size, MOON)
    for x, y in SMALL[stage]: long_shadow(s, x, y, 15, 56, MOON)
    for x, y in LAMPS[stage]:
        s.glow(x + LEFT, y - 30, 190, 150, LAMP[3], .5)
        s.glow(x + LEFT, y, 90, 40, LAMP[4], .5)
    sign_board()
    for i, (x, y) in enumerate(SMALL[stage]):
        with s.g(at=(x, y), scale=.46): grave(s, (i * 3 + stage) % 4, .46)
    for i, (x, y) in enumerate(BUSHES[stage]): bush(x + LEFT, y, i)
    landmark, x, y, size = LANDMARKS[stage]
    long_shadow(s, x, y + 190 * size, 150 * size, 90, MOON)
    with s.g(at=(x, y), scale=size): landmark(s)
    if landmark is vault:
        with s.g(at=(x, y), scale=size): tomb_door(s)
    for x, y in LAMPS[stage]: lamp_post(x + LEFT, y)
    for x, y in ((300, 330), (760, 90), (1080, 520), (640, 640)): s.glow(x, y, 330, 90, SKY[5], .2)
    for i, x in enumerate((30, 96, 1270, 1336)): bush(x, 200 + 130 * ((i + stage) % 4), i + 7)
    s.p('M0 0H1366V768H0Z', s.across((DARK, .6), (DARK, 0), (DARK, 0), (DARK, .6)))


WAYS = '#ffd23f', '#5cd0ff', '#ff8ab4'


def plate(x, y, colour):
    """The game writes the number of a way on it."""
    s.p([(x - 26, y - 19), (x + 26, y - 19), (x + 31, y - 14), (x + 31, y + 14), (x + 26, y + 19), (x - 26, y + 19),
        (x - 31, y + 14), (x - 31, y - 14)], s.down('#3a2c16', '#1c150c'), INK, 2.4)
    s.p(f'M{x - 25} {y - 15}H{x + 25}V{y + 15}H{x - 25}Z', 'none', colour, 3.4)


def guard():
    """The light on the ground is as large as what must not touch Brown."""
    x, y = 683, 300
    s.glow(x, y, 66, 66, '#ffe9a0', .8)
    s.oval(x, y, 33, None, s.round((0, '#fffbd0', .85), (.6, '#fff0a0', .6), (1, '#ffd95a', .4)), '#fff6c0', 1.6, .8)
    with s.g(at=(x, y + 4), scale=.36): robot(s, True)


def footprint(colour):
    """A pair of soles that go up."""
    for x, y in ((676, 304), (690, 296)):
        s.p(f'M{x - 5} {y - 2}Q{x - 6} {y - 11} {x} {y - 11}Q{x + 6} {y - 11} {x + 5} {y - 2}L{x + 3} {y + 3}H{x - 3}Z'
            f'M{x - 3.5} {y + 5}H{x + 3.5}V{y + 9}Q{x} {y + 13} {x - 3.5} {y + 9}Z', colour, '#1a1408', 1.2)


def brown(step):
    """Small, so with a large head: ginger hair, green coat, red scarf. `step` is how far his feet are apart."""
    x, y = 683, 300
    s.oval(x, y + 29, 22, 4, DARK, op=.6)
    for k in (-1, 1):
        foot = x + k * (5 + step * 5), y + 28 - (3 if k * step > 0 else 0)
        s.p([(x + k * 5, y + 12), foot], 'none', INK, 10)
        s.p([(x + k * 5, y + 12), foot], 'none', '#4a5f86', 6.4)
        s.p([(foot[0] - 2, foot[1]), (foot[0] + 4, foot[1])], 'none', '#8a4f28', 6)
    s.p(f'M{x - 13} {y - 4}Q{x} {y - 10} {x + 13} {y - 4}L{x + 16} {y + 17}H{x - 16}Z', s.slant('#8fd07a', '#4f9a52',
        '#27603a'), INK, 2.2)
    for k in (-1, 1):
        s.p([(x + k * 14, y), (x + k * 18, y + 11 - step * k * 4)], 'none', INK, 9)
        s.p([(x + k * 14, y), (x + k * 18, y + 11 - step * k * 4)], 'none', '#5fae5a', 5.6)
    s.oval(x, y - 17, 14, 13, s.slant('#ffd9b8', '#eaa882'), INK, 2.2)
    s.p(f'M{x - 16} {y - 14}Q{x - 20} {y - 33} {x - 5} {y - 32}Q{x + 4} {y - 36} {x + 10} {y - 30}Q{x + 19} {y - 26} '
        f'{x + 16} {y - 14}Q{x + 10} {y - 23} {x} {y - 22}Q{x - 9} {y - 23} {x - 16} {y - 14}Z',
        s.slant('#ffb35a', '#e0762a', '#a8481a'), INK, 2)
    for k in (-1, 1): s.oval(x + 2 + k * 5, y - 15, 1.9, 2.5, INK)
    s.p(f'M{x - 12} {y - 5}Q{x} {y + 2} {x + 12} {y - 5}', 'none', INK, 8)
    s.p(f'M{x - 12} {y - 5}Q{x} {y + 2} {x + 12} {y - 5}', 'none', '#e2604a', 5)


def place():
    with s.g('mg_searchlights'): lawn(0)
    for i, colour in enumerate(WAYS):
        with s.g(f'spr_searchlights_soles_{i + 1}'): footprint(colour)
    for stage in range(3):
        with s.g(f'grd_searchlights_ground_{stage + 1}'): stretch(stage)
        for i, (x, y, size) in enumerate(GRAVES[stage]):
            with s.g(f'spr_searchlights_tombstone_{stage + 1}_{i + 1}'), s.g(at=(x + LEFT, y), scale=size):
                grave(s, (i + stage) % 4, .78)
        for i in range(3):
            with s.g(f'spr_searchlights_btn_{stage + 1}_{i + 1}'): plate(300 + i * 90, 690, WAYS[i])
        for i in range(stage + 1):
            with s.g(f'spr_searchlights_guard_{stage + 1}_{i + 1}'): guard()
    with s.g('anm_searchlights_brawn'):
        for step in (0, 1, 0, -1):
            with s.still(): brown(step)
    s.save()


if __name__ == '__main__': place()

"""The ride into the past: the river runs from the ice into the summer, and much comes down it towards the boat."""
from river import *

s = Sheet(seed=3)
LANES = range(150, 511, 90)  # see the game
SHORE, NEAR = 112, 574  # where the water begins and ends
BOAT = 386, 348  # so that the middle of its picture lies on the third lane


def scenery():
    """What does not move: the far land, the water, and the ground that shows between two stretches of the banks."""
    sunset(s, 0, 1366, 130, (1010, 64), 27)
    for peak in ([(60, 120), (170, 52), (240, 34), (330, 76), (420, 120)],
            [(380, 120), (520, 60), (640, 92), (740, 120)], [(700, 120), (820, 70), (900, 52), (980, 120)],
            [(1060, 120), (1180, 40), (1260, 26), (1366, 90), (1366, 120)]):
        s.p(peak, s.down(mix(ROCK[3], SKY[2], .4), SKY[3]))
    s.p(f'M0 84H1366V{SHORE + 4}H0Z', GRASS[2])
    s.p(f'M0 {SHORE}H1366V{NEAR + 8}H0Z', s.down((0, WATER[4], 1), (.1, WATER[3], 1), (.3, WATER[2], 1),
        (.62, '#41657f', 1), (1, WATER[1], 1)))
    s.glow(1010, 150, 330, 70, FOAM, .55)
    # The low sun lies on the water, wider towards us.
    rnd = random.Random(11)
    for _ in range(190):
        t = rnd.random() ** 1.2
        y, w = SHORE + 12 + t * (NEAR - SHORE - 20), 16 + 70 * t
        s.p(f'M{n(1010 - 150 * t + rnd.gauss(0, 34 + 110 * t) - w / 2)} {n(y)}h{n(w)}', 'none', rnd.choice((FOAM, SKY[4], '#fff6dc')),
            1.6 + 2.6 * t, rnd.uniform(.3, .85))
    with s.inside(f'M0 {SHORE}H1366V{NEAR}H0Z'):
        for x in (60, 1400): s.shadow(x, 500, 520, 320, .6, WATER[0])
    s.p([(0, SHORE + 7), (1366, SHORE + 7)], 'none', FOAM, 2.6, .8)
    # Where two lanes part, the water is a little lighter.
    for y in LANES[1:]:
        for x in range(-20, 1366, 92):
            s.p(f'M{x + y % 40} {y - 45}q22 -4 44 0', 'none', FOAM, 1.8, .42)
    s.p([(0, NEAR - 4), (1366, NEAR - 4)], 'none', FOAM, 3, .85)
    s.p(f'M0 {NEAR}H1366V768H0Z', s.down(GRASS[3], GRASS[2], GRASS[1], GRASS[0]), EDGE, 3)


def edge(y, seed, up):
    """A shore that begins and ends at y, so that any other may follow."""
    rnd = random.Random(seed)
    return [(-20, y), (24, y), *((x, y + up * rnd.uniform(2, 13)) for x in range(110, 1280, 90)), (1342, y), (1386, y)]


def current(seed, colours):
    """The water goes with the banks."""
    rnd = random.Random(seed)
    for _ in range(120):
        y = rnd.uniform(SHORE + 12, NEAR - 10)
        t = (y - SHORE) / (NEAR - SHORE)
        long = 24 + 90 * t * rnd.random()
        x = rnd.uniform(6, 1358 - long)
        s.p(f'M{n(x)} {n(y)}q{n(long / 2)} {n(-2 - 4 * t)} {n(long)} 0', 'none', rnd.choice(colours), 1.4 + 2.6 * t,
            rnd.uniform(.2, .55))


def ground(shape, winter, *tones):
    """Grass. On the first stretch lies snow, which ends with it."""
    s.p(shape, s.down(*tones))
    snow = FLOE[3] if len(tones) < 3 else FLOE[2]
    if winter: s.p(shape, s.across((0, snow, 1), (.62, snow, 1), (.92, snow, 0), (1, snow, 0)))


def snow_at(x, winter): return round(max(0, min(1, (1000 - x) / 300)), 2) if winter else 0


def woods_edge(foot, tall, seed, colour):
    """One tree behind the other. It ends as it begins."""
    rnd, x, d = random.Random(seed), 0, f'M-2 {foot}V{n(foot - tall * .5)}'
    while x < 1350:
        w = tall * rnd.uniform(.3, .5)
        top = foot - tall * rnd.uniform(.62, 1)
        d += f'L{n(x + w * .2)} {n(foot - tall * .42)}L{n(x + w * .5)} {n(top)}L{n(x + w * .8)} {n(foot - tall * .42)}'
        x += w
    s.p(d + f'L1368 {n(foot - tall * .5)}V{foot}Z', colour)


def near_woods(seed, winter):
    """Between us and the river: dark, and cut off below."""
    rnd = random.Random(seed + 7)
    for i in range(15):
        x, tall = 50 + i * 90 + rnd.uniform(-24, 24), rnd.uniform(110, 190)
        k, top = tall * .24, 790 - tall
        d = [(x, top)]
        for j in range(1, 6): d += [(x + k * j / 5, top + tall * j / 5), (x + k * j / 9, top + tall * j / 5 - 4)]
        d += [(2 * x - u, v) for u, v in d[::-1]]
        cold = snow_at(x, winter)
        s.p(d, s.down(mix(mix(EDGE, GRASS[0], .5), '#5c7f96', cold * .6), mix(EDGE, '#1c3348', cold * .6)))
    for i in range(70):
        x = rnd.uniform(10, 1356)
        s.p(f'M{n(x)} {NEAR + 12}q{n(rnd.uniform(-8, 8))} -16 {n(rnd.uniform(-6, 10))} {n(rnd.uniform(-34, -20))}', 'none',
            mix(GRASS[1], FLOE[1], snow_at(x, winter) * .6), 2.6, .9)


def far_bank(seed, winter):
    current(seed, (FOAM, SKY[3], WATER[0]))
    woods_edge(92, 66, seed, mix(mix(GRASS[1], SKY[2], .45), '#8fa9b8', .3 if winter else 0))
    woods_edge(96, 46, seed + 3, mix(mix(GRASS[0], SKY[1], .35), '#6d8a9c', .3 if winter else 0))
    shore = edge(SHORE, seed, 1)
    ground(smooth(shore) + 'V84H-20Z', winter, GRASS[3], GRASS[2])
    s.p(smooth([(x, y + 3) for x, y in shore]), 'none', BARK[2], 4)
    s.p(smooth([(x, y + 7) for x, y in shore]), 'none', FOAM, 2.6)
    rnd = random.Random(seed + 50)
    for i in range(17):
        x = 40 + i * 78 + rnd.uniform(-20, 20)
        if not winter and i % 7 == seed % 7: standing_stone(s, x, 108, 62, (0, 5, 6)[i % 3])
        else: fir(s, x, 106 + rnd.uniform(-8, 3), rnd.uniform(52, 84), snow=snow_at(x, winter))


def near_bank(seed, winter):
    shore = edge(NEAR, seed, -1)
    ground(smooth(shore) + 'V768H-20Z', winter, GRASS[3], GRASS[2], GRASS[1], GRASS[0])
    s.p(smooth([(x, y - 4) for x, y in shore]), 'none', FOAM, 3)
    s.p(smooth(shore), 'none', EDGE, 3)
    rnd = random.Random(seed + 80)
    for i in range(12):
        x = 60 + i * 112 + rnd.uniform(-30, 30)
        if i % 4 == seed % 4:
            with s.g(at=(x, NEAR + 36), scale=.7): boulder(s, seed + i, wet=False)
        elif i % 2: fir(s, x, NEAR + rnd.uniform(70, 100), rnd.uniform(78, 106), snow=snow_at(x, winter))
    near_woods(seed, winter)


def finish():
    """A gate of light between two stones."""
    s.p([(140, 118), (202, 118), (202, 570), (140, 570)], s.across((SKY[4], 0), (SKY[3], .75), (SKY[4], .9),
        (SKY[3], .75), (SKY[4], 0)))
    rnd = random.Random(2)
    for _ in range(46): s.oval(171 + rnd.gauss(0, 20), rnd.uniform(120, 560), rnd.uniform(1.4, 4.4), None, '#ffffff',
        op=rnd.uniform(.5, 1))
    for y, tall, sign in ((138, 84, 0), (614, 96, 6)):
        s.glow(171, y - tall / 2, 70, 66, SKY[3], .7)
        standing_stone(s, 171, y, tall, sign)


def wreck(k):
    """It breaks on what it ran into; its planks drift apart, and Brown holds on to one."""
    rnd = random.Random(9 + k)
    for far in (70, 120): s.oval(391, 350, far + 34 * k, (far + 34 * k) * .24, 'none', FOAM, 5 - k, .75)
    for i in range(8):
        a = i * math.tau / 8 + .4
        with s.g(at=(391 + math.cos(a) * (52 + 30 * k), 342 + math.sin(a) * (22 + 8 * k)), turn=rnd.uniform(-60, 60)):
            s.board((-24, 0), (24, 0), 13, BARK, .6, True, i)
    with s.inside('M300 200H480V352H300Z'), s.g(at=(391, 322), scale=.2): cast.brown(s, 'worried')
    if k: s.board((344, 350), (438, 346), 17, BARK, .7, True, 3)
    else:
        with s.g(at=(391, 352)): splash(s, 92, 3)


def light(k):
    """Our own time begins as light that comes up the river."""
    s.glow(1100 - 300 * k, 330, 420 + 420 * k, 300 + 300 * k, SKY[4], .9)
    if k: s.p('M0 0H1366V768H0Z', s.across((SKY[4], .25 * k), (SKY[4], .5 * k)))
    for i in range(15):
        a, x, far = i * math.tau / 15 + k * .1, 1100 - 300 * k, 1700
        s.p([(x, 330), (x + math.cos(a) * far, 330 + math.sin(a) * far), (x + math.cos(a + .09) * far,
            330 + math.sin(a + .09) * far)], SKY[4], op=.13)


def little_river():
    """From the ice to the sun. What is still to come lies in the shadow."""
    s.solid('M796 602H1050L1060 612V632L1050 642H796L786 632V612Z', '#6b4530')
    s.p('M806 613H1046V631H806Z', s.across(FLOE[3], WATER[3], SKY[3], SKY[4]), EDGE, 2.4)
    for x in range(824, 1030, 26): s.p(f'M{x} 623q7 -4 14 0', 'none', '#5c7688', 2, .7)


def place():
    with s.g('mg_waterfall'): scenery()
    for part, seed in (('begin', 4), ('1', 6), ('2', 9)):
        with s.g('spr_waterfall_trees_up_' + part): far_bank(seed, part == 'begin')
        with s.g('spr_waterfall_trees_bottom_' + part): near_bank(seed, part == 'begin')
    for i, kind in enumerate('abcdefghijklmn'):
        draw = floe if kind < 'f' else log if kind < 'k' else boulder
        with s.g('spr_waterfall_elements_' + kind), s.g(at=(600 + i % 5 * 130, LANES[i // 5])): draw(s, i + 1)
    with s.g('spr_waterfall_elements_z'): finish()
    with s.g('spr_waterfall_boat'), s.g(at=BOAT, scale=.46): boat(s, 'brown')
    with s.g('anm_waterfall_boat'):
        for stroke, strong in ((0, .35), (.5, 1), (1, .8)):
            with s.still(), s.g(at=BOAT, scale=.46):
                wake(s, strong)
                paddling(s, stroke)
    for y, lane in zip(LANES, range(1, 6)):
        with s.g(f'spr_waterfall_button_{lane}'):
            s.p(f'M0 {y - 44}H1366V{y + 44}H0Z', s.down((FOAM, 0), (FOAM, 1), (FOAM, 1), (FOAM, 0)))
    with s.g('anm_waterfall_losing'):
        for k in range(3):
            with s.still(): wreck(k)
    with s.g('anm_waterfall_winnings'):
        for k in range(3):
            with s.still(): light(k)
    with s.g('grd_waterfall_plate'): little_river()
    with s.g('spr_waterfall_plate_runner'), s.g(at=(814, 622), scale=.12): boat(s)
    s.save()


if __name__ == '__main__': place()

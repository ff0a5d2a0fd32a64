"""The cave a thousand years ago: cold within, and before its mouth the river in the evening sun."""
import things
from river import *

s = Sheet(seed=6)
rnd = random.Random(8)
DARK = ['#0b0a18', '#171630', '#2a2748', '#453d66', '#6f5f88', '#a892ae']  # rock that the sun does not reach
MOUTH = [(528, 506), (520, 430), (540, 352), (532, 286), (566, 214), (620, 160), (690, 128), (770, 104), (846, 118),
    (920, 142), (974, 196), (1010, 262), (1002, 340), (1026, 420), (1020, 506)]
SUN = 764, 316


def outside():
    sunset(s, 500, 1050, 400, SUN, 38)
    for peak, lit in (([(500, 400), (560, 300), (616, 268), (670, 340), (726, 400)], .72),
            ([(812, 400), (868, 330), (930, 262), (984, 296), (1050, 400)], .66)):
        s.p(peak, s.down(mix(tone(ROCK, lit), SKY[2], .3), SKY[3]))
    s.facets([(500, 420), (500, 250), (556, 262), (590, 330), (640, 380), (664, 412)], 34, ROCK, .45, .45, .1,
        light=(.8, -.4), seed=2)
    s.facets([(1050, 420), (1050, 220), (990, 250), (950, 330), (900, 372), (872, 412)], 34, ROCK, .42, .45, .1,
        light=(-.8, -.4), seed=5)
    s.snow_on([(500, 252), (556, 264), (590, 330)], 14, GRASS)
    s.snow_on([(950, 330), (990, 252), (1050, 222)], 14, GRASS, seed=5)


def water():
    """It begins in the cave and runs out towards the sun."""
    s.p('M480 396H1070V500L1180 600L1270 780H280L390 600L480 500Z', s.down((0, WATER[5], 1), (.12, WATER[4], 1),
        (.34, WATER[2], 1), (.65, WATER[1], 1), (1, WATER[0], 1)))
    s.glow(SUN[0], 404, 250, 26, FOAM, .8)
    for _ in range(150):
        t = rnd.random() ** 1.3
        y, long = 402 + 320 * t, 14 + 60 * t
        x = SUN[0] + rnd.gauss(0, 40 + 170 * t) - long / 2
        s.p(f'M{n(x)} {n(y)}q{n(long / 2)} {n(-2 - 4 * t)} {n(long)} 0', 'none', rnd.choice((FOAM, SKY[3], WATER[1])),
            1.1 + 2.4 * t, rnd.uniform(.3, .8) * (1 - .5 * t))


def walls():
    around = [(-10, -10), (1376, -10), (1376, 516), (1020, 516), *MOUTH[::-1], (528, 516), (-10, 516)]
    s.facets(around, 62, DARK, .42, .5, .1, light=(.5, -.6), seed=12)
    # Old ice in the rock.
    for shape, seed in (([(300, 500), (286, 380), (316, 280), (372, 210), (420, 250), (470, 330), (486, 500)], 3),
            ([(1096, 500), (1090, 400), (1130, 300), (1190, 250), (1250, 330), (1270, 500)], 8)):
        s.facets(shape, 42, ['#1b2348', '#34467c', '#5a79a8', '#93b4cc', '#cfe0e4', '#fff0d0'], .46, .5, .1,
            light=(.8 if seed == 3 else -.8, -.5), seed=seed)
    s.p('M0 0H1366V260H0Z', s.down((DARK[0], .85), (DARK[0], .3), (DARK[0], 0)))
    s.p('M0 0H300V600H0Z', s.across((DARK[0], .8), (DARK[0], 0)))
    s.p('M1160 0H1366V600H1160Z', s.across((DARK[0], 0), (DARK[0], .75)))
    # The edge of the mouth takes the sun.
    s.p(smooth(MOUTH), 'none', DARK[0], 15, .8)
    s.p(smooth([(x + (SUN[0] - x) * .016, y + (SUN[1] - y) * .02) for x, y in MOUTH]), 'none', SKY[3], 4.5, .95)


def icicles():
    for x, top, long, wide in ((590, 190, 62, 18), (640, 148, 92, 24), (700, 122, 54, 18), (742, 110, 110, 28),
            (806, 106, 66, 20), (852, 118, 96, 26), (912, 136, 58, 18), (950, 164, 74, 20)):
        s.p([(x - wide / 2, top - 6), (x + wide / 2, top - 6), (x + wide * .1, top + long * .6), (x, top + long)],
            s.down('#4a4a78', '#b99ab4', SKY[4]), EDGE, 1.5)
        s.p([(x + wide * .2, top - 2), (x + wide / 2 - 2, top - 4), (x + 1, top + long * .9)], '#ffffff', op=.6)
    for x, long, wide in ((60, 150, 40), (130, 90, 28), (206, 190, 44), (268, 100, 28), (340, 140, 34), (414, 74, 24),
            (1090, 90, 26), (1150, 150, 36), (1220, 100, 30), (1290, 180, 44), (1340, 110, 30)):
        s.p([(x - wide / 2, -6), (x + wide / 2, -6), (x + wide * .1, long * .6), (x, long)],
            s.down('#1c2144', '#4d5f92', '#a9b9d2'), DARK[0], 1.6)


def ledges():
    """Rock on both sides of the water, worn by those who came and went."""
    for edge, corner, light in (([(-10, 486), (150, 476), (330, 484), (470, 500), (540, 512), (508, 548), (430, 600),
            (400, 668), (350, 780)], (-10, 780), (.8, -.5)), ([(1376, 494), (1230, 486), (1110, 500), (1014, 510),
            (1048, 552), (1130, 610), (1170, 680), (1210, 780)], (1376, 780), (-.8, -.5))):
        s.facets(edge + [corner], 70, DARK, .5, .24, .5, light=light, tall=.6, seed=9)
        s.p(line(edge, False), 'none', SKY[3], 4, .7)
        s.p(line([(x, y + 8) for x, y in edge[3:]], False), 'none', DARK[0], 8, .4)
    s.glow(500, 540, 190, 60, SKY[2], .45)
    s.glow(1066, 545, 170, 56, SKY[2], .4)


def what_lies_there():
    """Somebody fishes here: rope, paddles, a basket. On the right the stone that still stands there today."""
    for x, y, tall, sign in ((1070, 528, 230, 6), (494, 516, 176, 0)):
        s.shadow(x, y, 60, 12, .6)
        standing_stone(s, x, y, tall, sign)
    s.shadow(352, 566, 120, 18, .5)
    s.lay(things.paddle, 262, 470, 2.1, -64, high=0)
    s.lay(things.paddle, 326, 474, 2.1, -84, high=0)
    s.lay(things.rope, 392, 552, 1.05)
    with s.g(at=(300, 546)):
        s.solid('M-40 -34Q0 -24 40 -34L32 30Q0 42 -32 30Z', '#8a5f38')
        s.mark('M-38 -16Q0 -4 38 -16M-36 0Q0 12 36 0M-34 16Q0 28 34 16M-20 -30L-16 34M0 -27V37M20 -30L16 34', INK,
            2, .6)
        s.p('M-40 -34Q0 -46 40 -34Q0 -24 -40 -34Z', '#2a1712', INK, 2)
    for x, y, a in ((290, 500, -58), (308, 498, -102)): s.lay(things.fish, x, y, .62, a, high=0)


def tied_boat(who=None):
    with s.g(at=(742, 560), scale=1.06): boat(s, who)


def rope():
    s.p('M590 500Q560 540 508 498', 'none', EDGE, 7)
    s.p('M590 500Q560 540 508 498', 'none', '#c8a86c', 4)
    s.p('M478 492Q496 502 512 492M478 500Q496 510 512 500', 'none', EDGE, 7)
    s.p('M478 492Q496 502 512 492M478 500Q496 510 512 500', 'none', '#c8a86c', 4)


def corners():
    for shape, seed in (([(-10, 780), (-10, 590), (60, 612), (120, 676), (176, 716), (196, 780)], 2),
            ([(1376, 780), (1376, 566), (1318, 600), (1262, 670), (1206, 716), (1180, 780)], 5)):
        s.facets(shape, 40, DARK, .2, .3, .1, seed=seed)


def cave(with_boat=True):
    outside()
    water()
    walls()
    icicles()
    ledges()
    what_lies_there()
    s.oval(742, 604, 190, 22, WATER[0], op=.5)
    if with_boat:
        with s.g('obj_frozencazeinpast_clk_brown_in_boat'): tied_boat()
        rope()
        for x, y, long in ((566, 612, 120), (640, 624, 200), (820, 616, 130)):
            s.p(f'M{x} {y}q{long / 2} -8 {long} 0', 'none', FOAM, 3, .7)
    s.glow(*SUN, 330, 260, FOAM, .16)
    corners()


def haze(phase):
    """The sun on the water, which never lies still."""
    r = random.Random(phase + 20)
    s.glow(764, 420, 220, 46, SKY[3], .5)
    for _ in range(40):
        t = r.random()
        y, long = 410 + 86 * t, 12 + 34 * t
        x = SUN[0] + max(-190, min(190, r.gauss(0, 50 + 60 * t))) - long / 2
        s.p(f'M{n(x)} {n(y)}q{n(long / 2)} -3 {n(long)} 0', 'none', FOAM, 1.4 + 1.6 * t, r.uniform(.4, .9))


def place():
    with s.g('rm_frozencazeinpast'): cave()
    with s.g('anm_frozencazeinpast_haze_light'):
        for phase in range(3):
            with s.still(): haze(phase)
    s.save()


if __name__ == '__main__': place()

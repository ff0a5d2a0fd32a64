"""The grounds of the mansion: tree house and cemetery on the left, the house with its balcony, the quay in front."""
import cast
import items
import things
from grounds import *

s = Sheet(1366, 768, 4)
DOOR = 839, 268  # the foot of the balcony's door


def backdrop():
    night(s, 1366, 470, (548, 104, 33), 110)
    woods(s, -10, 1376, 440, 210, mix(SKY[2], SKY[3], .45), 3)
    for x, rx in ((470, 230), (1240, 240)): s.glow(x, 410, rx, 54, '#9fc9dc', .4)
    woods(s, -20, 700, 452, 130, SKY[1], 8)
    woods(s, 1100, 1380, 460, 190, SKY[1], 5)
    lawn()
    house()


def lawn():
    s.p('M0 440Q340 424 683 440T1366 438V768H0Z', s.down(GRASS[4], GRASS[3], GRASS[2], GRASS[1]))
    rnd = random.Random(5)
    for _ in range(260):
        y = 452 + 300 * rnd.random() ** 1.2
        x, h = rnd.uniform(0, 1366), 3 + (y - 440) * .03
        s.p(f'M{n(x)} {n(y)}q{n(h * .2)} {n(-h)} {n(h * .7)} {n(-h * 1.5)}', 'none', GRASS[4 if x < 700 else 3], 1.4,
            .55)
    # The way from the water to the house: light gravel.
    s.p('M806 456H874Q820 500 742 560Q660 640 640 768H380Q470 640 600 560Q760 500 806 456Z',
        s.down((tone(STONE, .72), .95), (tone(STONE, .55), .9), (tone(STONE, .36), .9)))
    for _ in range(90):
        t = rnd.random()
        x, y = 840 - 330 * t ** .9 + rnd.uniform(-16 - 90 * t, 16 + 90 * t), 462 + 300 * t * t
        s.oval(x, y, 2 + 4 * t, 1 + 1.6 * t, STONE[4], op=.4)


def house():
    wing(600, 748, 178, 454, .62, (640, 706))
    wing(930, 1176, 178, 454, .46, (1000, 1080, 1146))
    middle()
    for x0, x1 in ((600, 744), (934, 1176)):  # shade under the eaves
        s.p([(x0, 191), (x1, 191), (x1, 214), (x0, 214)], s.down(('#04101a', .55), ('#04101a', 0)))
    s.p([(744, 130), (934, 130), (934, 154), (744, 154)], s.down(('#04101a', .55), ('#04101a', 0)))
    s.p([(934, 190), (990, 190), (990, 454), (934, 454)], s.across(('#04101a', .5), ('#04101a', 0)))
    garden()


def garden():
    """Ivy on the corner, box trees along the foot of the walls."""
    rnd = random.Random(2)
    for _ in range(90):
        t = rnd.random()
        x, y, r = 604 + rnd.uniform(-6, 10 + 34 * t * t), 196 + 250 * t, rnd.uniform(4, 8)
        s.p(f'M{n(x)} {n(y)}q{n(-r)} {n(-r * .4)} {n(-r * .7)} {n(r)}q{n(r * .9)} {n(r * .9)} {n(r * 1.4)} {n(-r * .2)}'
            f'q{n(-r * .1)} {n(-r * .7)} {n(-r * .7)} {n(-r * .8)}Z', tone(GRASS, rnd.uniform(.36, .74)), GRASS[0], .8)
    for i, x in enumerate((626, 668, 712, 754, 916, 948)):
        s.shadow(x, 462, 34, 7, .5)
        foliage(s, x, 446, 25, 17, 20 + i, lit=.48)


def wing(x0, x1, top, foot, lit, windows):
    s.p([(x0, foot), (x0, top), (x1, top), (x1, foot)], s.across(tone(WALL, lit + .08), tone(WALL, lit - .12)), INK,
        1.6)
    for i in range(1, 16):
        y = top + i * 18
        s.p([(x0, y), (x1, y)], 'none', WALL[1], 1, .35)
    roof = [(x0 - 16, top + 4), (x0 + 26, top - 88), (x1 - 16, top - 88), (x1 + 14, top + 4)]
    s.p(roof, s.slant(SLATE[4], SLATE[3], SLATE[2]), INK, 1.8)
    for i in range(1, 6):
        t = i / 6
        s.p([(x0 - 16 + 42 * t, top + 4 - 92 * t), (x1 + 14 - 30 * t, top + 4 - 92 * t)], 'none', SLATE[1], 1.4, .6)
    s.p([(x0 - 20, top + 2), (x1 + 18, top + 2), (x1 + 18, top + 13), (x0 - 20, top + 13)], s.down(STONE[5], STONE[3]),
        INK, 1.2)
    for i, x in enumerate(windows):
        pane(x, top + 102, 34, 66, i == 1)
        if x < 990: pane(x, top + 220, 34, 74, False)
    x = (x0 + x1) / 2 + 20
    s.p([(x, top - 76), (x, top - 132), (x + 32, top - 132), (x + 32, top - 76)], s.across(C['clay'][3], C['clay'][1]),
        INK, 1.6)
    s.p([(x - 5, top - 132), (x + 37, top - 132), (x + 37, top - 142), (x - 5, top - 142)], STONE[4], INK, 1.4)


def pane(x, y, w, h, lit=False):
    """A window; y is its foot."""
    a = w / 2
    if lit: s.glow(x, y - h / 2, w * 1.9, h * 1.2, LAMP[3], .5)
    s.p([(x - a - 5, y + 4), (x - a - 5, y - h - 5), (x + a + 5, y - h - 5), (x + a + 5, y + 4)], STONE[4], INK, 1)
    s.p([(x - a, y), (x - a, y - h), (x + a, y - h), (x + a, y)],
        s.down(LAMP[4], LAMP[3]) if lit else s.slant('#5c8fb0', '#1a3550', '#0e1c30'), INK, 1.2)
    s.p(f'M{x} {y}V{y - h}M{x - a} {y - h * .62:.0f}H{x + a}', 'none', STONE[3], 2.4)


def middle():
    """The bay with the balcony. Its front door has been walled up."""
    s.p([(744, 456), (744, 118), (934, 118), (934, 456)], s.across(tone(WALL, .78), tone(WALL, .56)), INK, 2)
    for i in range(1, 18):
        s.p([(744, 118 + i * 19), (934, 118 + i * 19)], 'none', WALL[1], 1, .35)
    for x in (744, 922):
        for i in range(12):
            s.p([(x, 130 + i * 27), (x + 12, 130 + i * 27), (x + 12, 144 + i * 27), (x, 144 + i * 27)], STONE[4],
                STONE[1], 1)
    s.p([(728, 122), (839, 22), (950, 122)], s.slant(SLATE[4], SLATE[3], SLATE[1]), INK, 2)
    s.p([(760, 116), (839, 46), (918, 116)], s.slant(WALL[4], WALL[2]), INK, 1.6)
    s.oval(839, 92, 15, None, s.round(LAMP[5], LAMP[3]), STONE[4], 4)
    s.p('M839 77V107M824 92H854', 'none', STONE[3], 2.4)
    s.p([(724, 118), (954, 118), (954, 130), (724, 130)], s.down(STONE[5], STONE[3]), INK, 1.4)
    s.p('M796 456V370Q839 330 882 370V456Z', s.across(STONE[5], STONE[3]), INK, 1.6)
    s.p('M806 456V376Q839 346 872 376V456Z', STONE[1], INK, 1.4)
    for r in range(6):
        for k in range(3):
            x = 807 + k * 22 + (r % 2) * 9 - 4
            s.p([(max(807, x), 380 + r * 13), (min(871, x + 20), 380 + r * 13), (min(871, x + 20), 391 + r * 13),
                (max(807, x), 391 + r * 13)], tone(C['clay'], .5 + .07 * ((r + k) % 3)), op=.9)


def balcony():
    with s.g('grm_vodezuzmansion_mcgraystudy'):
        with s.g(at=DOOR, scale=.56): shutters(s)
    ledge()


def ledge():
    """Of the balcony, and what keeps one from falling off it."""
    s.p([(760, 268), (918, 268), (926, 284), (752, 284)], s.down(STONE[5], STONE[3]), INK, 1.8)
    for x in (772, 892): s.p(f'M{x} 284H{x + 16}L{x + 13} 312Q{x + 2} 306 {x} 284Z', s.across(STONE[4], STONE[2]),
        INK, 1.4)
    balustrade(s, 758, 920, 274, 36, gap=15)


def tree():
    """An old oak, and what was built in it. Its foot is behind the wall."""
    far_wall()
    trunk()
    for i, (x, y, rx, ry) in enumerate(((66, 214, 76, 48), (176, 158, 80, 46), (404, 150, 60, 38), (110, 112, 96, 62),
            (330, 92, 88, 54), (222, 60, 106, 62))): foliage(s, x, y, rx, ry, i, lit=.46 + .02 * i)


def trunk():
    s.p('M176 528Q214 500 218 420Q216 300 140 190L184 172Q236 240 262 300Q286 236 340 180L372 196Q316 270 306 380'
        'Q304 480 330 528Z', s.across(BARK[4], BARK[3], BARK[1]), INK, 2.4)
    for d in ('M226 520Q250 420 232 320', 'M276 520Q284 420 276 330', 'M250 530Q262 450 254 390',
        'M200 240Q222 280 228 330'):
        s.p(d, 'none', BARK[1], 2.6, .7)


def cemetery():
    """Graves behind a wall; its gate stands in the middle."""
    for x, h in ((196, 40), (430, 36)):
        s.p(f'M{x - 13} 470V{470 - h}Q{x} {452 - h} {x + 13} {470 - h}V470Z', s.across(STONE[4], STONE[2]), INK, 1.3)
    wall_goes_back()
    for x0, x1 in ((-10, 268), (402, 470)):
        s.p([(x0, 536), (x0, 474), (x1, 474), (x1, 536)], s.down(tone(STONE, .56), tone(STONE, .3)), INK, 1.8)
        s.p([(x0 - 4, 476), (x1 + 4, 476), (x1 + 4, 466), (x0 - 4, 466)], s.down(STONE[5], STONE[3]), INK, 1.4)
        for k in range(int((x1 - x0) / 26)):
            s.p([(x0 + 14 + k * 26, 478 if k % 2 else 506), (x0 + 14 + k * 26, 504 if k % 2 else 534)], 'none',
                STONE[1],
                1.6, .6)
        s.p([(x0, 505), (x1, 505)], 'none', STONE[1], 1.6, .6)
    corner()


def wall_goes_back():
    """Round the corner to the trees, so that the gate is the only way in."""
    at = lambda u, v: (468 + 80 * u, 536 - 66 * v - u * (74 - 40 * v))  # v is 0 at its foot, 1 below the coping
    s.p([at(0, 0), at(0, 1), at(1, 1), at(1, 0)], s.across(tone(STONE, .36), tone(STONE, .2)), INK, 1.8)
    s.p([at(0, .5), at(1, .5)], 'none', STONE[0], 1.6, .6)
    for i, u in enumerate((.2, .4, .58, .72, .85)): s.p([at(u, .04 + .5 * (i % 2)), at(u, .46 + .5 * (i % 2))], 'none',
        STONE[0], 1.5, .6)
    s.p([at(0, .98), at(0, 1.16), at(1.02, 1.16), at(1.02, .98)], s.across(STONE[4], STONE[2]), INK, 1.4)


def corner():
    """Of the wall: a pier a little higher than it."""
    s.p([(456, 538), (456, 458), (482, 458), (482, 538)],
        s.across(tone(STONE, .72), tone(STONE, .5), tone(STONE, .26)), INK, 1.8)
    for i, y in enumerate((478, 498, 518)):
        s.p([(457, y), (481, y)], 'none', STONE[0], 1.6, .5)
        s.p([(464 + i % 2 * 10, y), (464 + i % 2 * 10, y + 18)], 'none', STONE[0], 1.4, .5)
    s.p([(451, 460), (487, 460), (484, 450), (454, 450)], s.across(STONE[5], STONE[3], STONE[2]), INK, 1.6)


def far_wall(x0=-10, x1=552):
    """The same wall on the far side of the graves, below the trees."""
    s.p([(x0, 463), (x0, 440), (x1, 440), (x1, 463)], s.down(tone(STONE, .4), tone(STONE, .24)), INK, 1.2)
    s.p([(x0, 442), (x1, 442), (x1, 437), (x0, 437)], tone(STONE, .66), INK, 1)
    for x in range(6, 552, 22): s.p([(x, 444), (x, 452)], 'none', STONE[0], 1, .4)
    s.p([(x0, 452), (x1, 452)], 'none', STONE[0], 1, .4)


def cemetery_gate():
    behind = [(284, 542), (284, 440), (386, 440), (386, 542)]
    s.p(behind, s.down(GRASS[3], GRASS[2], GRASS[2]))
    with s.inside(behind):
        far_wall(280, 390)
        trunk()
        s.oval(300, 536, 90, 14, GRASS[2])
    for x, h in ((312, 34), (352, 42)):
        s.p(f'M{x - 11} 520V{520 - h}Q{x} {504 - h} {x + 11} {520 - h}V520Z', s.across(STONE[5], STONE[3]), INK, 1.2)
    with s.g(at=(335, 488), scale=.5):
        name_over_gate(s)
        iron_gate(s)
    for x in (272, 398):
        with s.g(at=(x, 548), scale=.5): pillar(s, 250, 60)
    # A small screen on the right pillar: much too new for it.
    s.p([(389, 478), (407, 478), (407, 502), (389, 502)], '#16303c', INK, 1.6)
    s.oval(398, 486, 3.4, None, '#ff6a4d')


def porch():
    """On the right: a roof on posts, and a chair that rocks by itself."""
    s.p([(978, 446), (978, 340), (1136, 340), (1136, 446)], s.down(WALL[2], WALL[1]))
    s.p([(970, 446), (1146, 446), (1156, 462), (960, 462)], s.down(WOOD[4], WOOD[2]), INK, 1.6)
    with s.g(at=(1066, 394), scale=.27): rocking_chair(s)
    frame(1116, 394, .3)
    for x in (974, 1132):
        s.p([(x, 450), (x, 334), (x + 11, 334), (x + 11, 450)], s.across(WOOD[5], WOOD[3]), INK, 1.6)
    s.p([(956, 340), (976, 300), (1136, 300), (1158, 340)], s.slant(SLATE[4], SLATE[3], SLATE[2]), INK, 1.8)
    s.p([(952, 338), (1162, 338), (1162, 348), (952, 348)], s.down(WOOD[5], WOOD[3]), INK, 1.4)


def frame(x, y, k):
    """Of the picture on the porch's wall."""
    with s.g(at=(x, y), scale=k):
        s.p('M-44 -54H44V54H-44Z', '#2d4a44', '#b07a2a', 12)


def frame_open():
    """It is a door. Behind it are two shelves."""
    with s.g(at=(1116, 394), scale=.3):
        s.p('M-44 -54H44V54H-44Z', '#07090f', '#b07a2a', 12)
        s.p('M-38 4H38', 'none', WOOD[4], 8)


def lamp_of_porch(lit):
    s.p('M1022 346V356', 'none', INK, 3)
    s.p([(1000, 356), (1044, 356), (1048, 364), (996, 364)], IRON[4], INK, 1.4)
    if lit:
        s.glow(1022, 374, 90, 60, items.COLD, .8)
        s.p([(1000, 364), (1044, 364), (1044, 370), (1000, 370)], '#dffcff', items.COLD, 1.5)


def lake():
    s.p('M1366 500Q1180 496 1050 520T820 596Q770 660 790 768H1366Z', s.down(SKY[4], SKY[3], SKY[2], SKY[1]))
    s.p('M1366 500Q1180 496 1050 520T820 596Q770 660 790 768', 'none', GRASS[5], 3, .7)
    rnd = random.Random(3)
    for _ in range(60):
        y = 545 + 215 * rnd.random()
        x, l = rnd.uniform(850, 1350), rnd.uniform(10, 40)
        s.p(f'M{n(x)} {n(y)}q{n(l / 2)} -3 {n(l)} 0', 'none', '#d9f0f8', rnd.uniform(1, 2.2), rnd.uniform(.2, .6))


def jetty():
    for x in (826, 934, 1042, 1106):
        s.p([(x, 640), (x, 560), (x + 13, 560), (x + 13, 640)], s.across(WOOD[3], WOOD[1]), INK, 1.6)
        s.p(f'M{x - 9} 640q15 -5 31 0', 'none', '#d9f0f8', 2, .7)
    for i in range(13):
        x = 778 + i * 27
        s.p([(x, 540), (x + 25, 540), (x + 29, 576), (x + 1, 576)], s.down(tone(WOOD, .82 - i * .02),
            tone(WOOD, .62 - i * .02)), WOOD[0], 1.6)
    s.p([(776, 576), (1132, 576), (1132, 587), (776, 587)], s.down(WOOD[3], WOOD[1]), INK, 1.6)
    with s.g(at=(944, 523), scale=.42): plinth(s)
    with s.g(at=(940, 489), scale=.42): wolf(s)
    with s.g(at=(812, 512), scale=.36): post(s)
    with s.g(at=(1084, 512), scale=.36): post(s)


def pedestal():
    """A garden urn that has lost its flowers."""
    s.shadow(572, 478, 34, 7, .5)
    s.p([(556, 478), (560, 448), (584, 448), (588, 478)], s.across(STONE[5], STONE[3], STONE[2]), INK, 1.6)
    s.p('M548 422Q550 448 572 448Q594 448 596 422Z', s.across(STONE[5], STONE[3], STONE[2]), INK, 1.6)
    s.p([(544, 424), (600, 424), (598, 416), (546, 416)], STONE[5], INK, 1.4)


MOON = 548, 104


def by_night():
    """The moon stands behind the grounds, and three windows are lit."""
    s.p('M0 442H1366V768H0Z', s.grad('radial', 'cx="46%" cy="10%" r="66%"', ((.2, SKY[0], 0), (.6, SKY[0], .34),
        (1, SKY[0], .62))))
    s.p('M930 178H1180V456H930Z', s.across((SKY[0], 0), (SKY[0], .5)))
    s.glow(610, 520, 240, 60, '#bfe4f5', .34)
    for x, rx in ((706, 120), (1080, 130)): s.glow(x, 470, rx, 26, LAMP[3], .5)
    for x, y, half, long in ((130, 534, 138, 90), (434, 534, 32, 90), (272, 546, 17, 150), (398, 546, 17, 150),
            (572, 476, 18, 110), (240, 524, 60, 170)):
        lean = (x - MOON[0]) / (y - MOON[1]) * long
        s.p([(x - half, y), (x + half, y), (x + half * 1.4 + lean, y + long), (x - half * 1.4 + lean, y + long)],
            s.down((SKY[0], .6), (SKY[0], 0)))
    s.p([(472, 536), (550, 462), (548, 500), (452, 624)], s.down((SKY[0], .5), (SKY[0], 0)))  # of the wall that goes back


def on_water():
    """The windows are seen in it a second time."""
    rnd = random.Random(7)
    s.p('M1366 500Q1180 496 1050 520T820 596Q770 660 790 768H1366Z', s.across((SKY[0], 0), (.4, SKY[0], .1),
        (1, SKY[0], .6)))
    for x, colour, many, wide in ((1078, LAMP[4], 18, 24), (880, '#e8f8ff', 30, 34)):
        for i in range(many):
            y = 602 + i * 8 if x > 1000 else 596 + i * 5.6
            half = wide * rnd.uniform(.3, 1) * (.5 + i / many)
            u = x + rnd.uniform(-8, 8) - (i * 1.4 if x < 1000 else 0)
            s.p(f'M{n(u - half)} {n(y)}Q{n(u)} {n(y - 3)} {n(u + half)} {n(y)}Q{n(u)} {n(y + 3)} {n(u - half)} {n(y)}Z',
                colour, op=.62 * (1 - .5 * i / many))


def near():
    """Dark bushes that frame the picture."""
    dark = ['#03070a', '#050d10', '#081519', '#0c2022', '#12302f', '#1b4440']
    for i, (x, y, rx, ry) in enumerate(((24, 716, 130, 84), (150, 764, 110, 60), (1352, 708, 120, 90), (1240, 768, 110,
            56))): foliage(s, x, y, rx, ry, 40 + i, dark, .5)


# ---- What comes and goes

def flying(x, y, size=1.15, turn=0, eye=None, **more):
    s.lay(items.drone, x, y, size, turn, high=0, parts='remote blades', **more)
    if eye: s.glow(x, y + 12, 46, 40, eye, .95)


def smoke(points):
    for i, (x, y) in enumerate(points): s.oval(x, y, 9 + i * 3, None, '#c4d4dc', op=.5 - i * .05)


def ladder(x, top, foot, wide=20):
    rungs = int((foot - top) / 15)
    for i in range(rungs): s.p([(x - wide, top + 10 + i * 15), (x + wide, top + 11 + i * 15)], 'none', INK, 7)
    for i in range(rungs): s.p([(x - wide, top + 10 + i * 15), (x + wide, top + 11 + i * 15)], 'none', WOOD[5], 4)
    for a in (-1, 1):
        s.p(f'M{x + a * wide * .8} {top}Q{x + a * wide} {(top + foot) / 2} {x + a * wide * .8} {foot}', 'none', INK,
            5.4)
        s.p(f'M{x + a * wide * .8} {top}Q{x + a * wide} {(top + foot) / 2} {x + a * wide * .8} {foot}', 'none',
            '#e0c48c', 3)


def silhouette(turned=False):
    s.glow(839, 210, 90, 90, items.VIOLET, .5)
    with s.g(at=(839, 179), scale=.067):
        if turned: cast.back(s, 'dark')
        else: cast.stand(s, 'dark', amulet=False)
    balustrade(s, 758, 920, 274, 36, gap=15)


def dark_writes(written):
    """She stands before the house, tall and near, and holds up Brown's own ticket. Her words burn on it."""
    s.p('M0 0H1366V768H0Z', s.grad('radial', 'gradientUnits="userSpaceOnUse" cx="610" cy="300" r="760"',
        ((0, '#150a2a', .4), (.4, '#0c0620', .66), (1, '#04030c', .9))))
    s.glow(560, 330, 400, 430, items.VIOLET, .55)

    def ticket(s, x, y):
        if written: s.glow(x + 62, y - 206, 250, 190, items.VIOLET, .9)
        s.lay(items.ticket, x + 62, y - 206, 3, -8, colour=items.GREEN, message=written)
    with s.g(at=(540, 222), scale=.64):
        cast.stand(s, 'dark', 'calm', ('down', ((238, 396), (322, 244))), hold=ticket, amulet=False)
    for x, y, rx, ry in ((380, 700, 260, 70), (600, 730, 330, 80), (800, 710, 260, 60)):
        s.glow(x, y, rx, ry, '#150a2a', .95)
        s.glow(x + 30, y - 10, rx * .7, ry * .4, items.VIOLET, .5)


def small(name, thing, x, y, size, turn=0, **look):
    """What a close-up shows, seen from afar."""
    with s.g('spr_vodezuzmansion_zz_' + name): s.lay(thing, x, y, size, turn, high=0, **look)


def changes():
    with s.g('anm_vodezuzmansion_silhouette'):
        with s.still(): silhouette()
        with s.still(.75): silhouette(True)
    with s.g('anm_vodezuzmansion_stairs'): ladder(839, 262, 452)
    with s.g('vid_vodezuzmansion_use_drone'):
        for x, y in ((760, 430), (800, 330), (838, 236)):
            with s.still(None, (x, y)): s.lay(items.drone, x, y, 1.1, 0, high=0)
        with s.still():
            ladder(839, 262, 452)
            flying(900, 150, .9, 12)
    with s.g('spr_vodezuzmansion_zz_balcony_open'):
        s.glow(839, 216, 130, 110, LAMP[3], .6)
        with s.g(at=DOOR, scale=.56): shutters(s, state='open')
        balustrade(s, 758, 920, 274, 36, gap=15)
    drone_story()
    far_things()


def drone_story():
    with s.g('anm_vodezuzmansion_drone_edit'):
        for start, x, y, k in ((0, 549, 128, .62), (.08, 530, 240, .8), (.16, 500, 360, 1), (.24, 487, 440, 1.15)):
            with s.still(start, (x, y)): flying(x, y, k, -8, '#ff6a4d' if k > 1 else None)
    with s.g('anm_vodezuzmansion_drone_static'): flying(487, 440)
    with s.g('anm_vodezuzmansion_drone_hh'): flying(487, 432, 1.2, -6, '#ff6a4d')
    # It comes down behind the porch; there it is found.
    with s.g('anm_vodezuzmansion_drone_stone_1'):
        with s.still(0, (487, 440)): flying(487, 440)
        with s.still(.3, (500, 424, 40)): flying(500, 424, 1.15, 40)
        for x, y, k, a in ((660, 300, 1, 110), (860, 270, .8, 200), (1020, 380, .6, 290)):
            with s.still(None, (x, y, 40)):
                smoke([(x - 30 - i * 26, y + 8 + i * (10 if x < 900 else -16)) for i in range(6)])
                flying(x, y, k, a)
    with s.g('anm_vodezuzmansion_drone_stone_2'):
        with s.still(0, (487, 560)): s.lay(things.pebble, 487, 560, 1.6, high=0)
        with s.still(.2, (486, 470)): s.lay(things.pebble, 486, 470, 1.3, high=0)
        with s.still(.35):
            star = [things.polar(54 if i % 2 else 22, i * 22.5) for i in range(16)]
            s.p([(487 + a, 440 + b) for a, b in star], '#ffe9a0', LAMP[2], 3)
        with s.still(.55): s.lay(things.pebble, 452, 566, 1.2, high=0)
    with s.g('spr_vodezuzmansion_stone'): s.lay(things.pebble, 487, 572, 1.7, high=.5)


def far_things():
    small('quay_mouldingpiece14', items.moulding, 1030, 560, .4, 48, part=1)
    with s.g('spr_vodezuzmansion_zz_quay_ladder1'), s.g(at=(812, 512), scale=.36): tied_ladder(s)
    with s.g('spr_vodezuzmansion_zz_quay_wolf'):
        with s.g(at=(944, 523), scale=.42): plinth(s, True)
        with s.g(at=(940, 489), scale=.42): wolf(s, True)
    small('quay_weigh', items.weight, 944, 541, .17)
    small('gate_hand', items.gauntlet, 316, 552, .3, 70)
    small('gate_blade', items.rotor_blades, 360, 557, .3, 14, part=1)
    with s.g('spr_vodezuzmansion_zz_treehouse_thorns'), s.g(at=(322, 262), scale=.42): brambles(s)
    with s.g('spr_vodezuzmansion_zz_treehouse_lamp'):
        s.p('M418 246V266', 'none', INK, 2.5)
        s.lay(items.neon_tube, 418, 274, .34, 20, high=0)
    with s.g('anm_vodezuzmansion_2pl'): lamp_of_porch(False)
    with s.g('anm_vodezuzmansion_2pl_light'): lamp_of_porch(True)
    with s.g('obj_vodezuzmansion_zz_rockingchair_dark'):
        s.p([(985, 446), (985, 349), (1132, 349), (1132, 446)], s.down(('#05070f', .94), ('#05070f', .82)))
        s.p([(985, 446), (1132, 446), (1138, 460), (978, 460)], '#05070f', op=.5)
    with s.g('obj_vodezuzmansion_zz_rockingchair_light'):
        s.p([(1000, 370), (1044, 370), (1092, 456), (972, 456)], s.down((items.COLD, .4), (items.COLD, .06)))
    with s.g('spr_vodezuzmansion_zz_rockingchair_frame'): frame_open()
    small('rockingchair_mcgraycane_light', items.cane, 1040, 424, .42, -8)
    small('rockingchair_brokendroneplus_light', items.drone, 1008, 438, .36, 14, parts='')
    with s.g('spr_vodezuzmansion_replace_item'): mushroom()
    with s.g('spr_vodezuzmansion_collect_item'): comb()
    with s.g('spr_vodezuzmansion_replace_morph_item'): s.lay(things.fruit, 572, 398, .8, high=0, col='#c23a34')
    with s.g('spr_vodezuzmansion_collect_morph_item'): butterfly()


def mushroom():
    s.p('M579 636Q584 620 580 608H598Q596 620 600 636Z', '#f2e6cc', INK, 1.6)
    s.p('M562 612Q564 586 590 584Q616 586 618 612Q590 620 562 612Z', s.slant('#f0705a', '#b5353a', '#6a1a26'), INK, 1.6)
    for x, y, r in ((576, 600, 4), (592, 594, 5), (606, 604, 3.6)): s.oval(x, y, r, r * .8, '#fff4e0')


def comb():
    s.p('M560 606Q590 588 620 606L616 616H564Z', s.slant('#fff6e0', '#d8c298', '#8f7650'), INK, 1.6)
    for i in range(9): s.p([(567 + i * 5.8, 615), (568 + i * 5.6, 636)], 'none', INK, 4.2)
    for i in range(9): s.p([(567 + i * 5.8, 614), (568 + i * 5.6, 635)], 'none', '#f2e2bc', 2.4)


def butterfly():
    for a in (-1, 1):
        with s.g(at=(572, 396), scale=(a, 1), turn=a * 8):
            s.p('M2 0Q10 -30 34 -26Q40 -6 12 4Q32 8 26 24Q12 26 2 6Z', s.slant('#ffd98a', '#e0812f', '#a33a2c'), INK,
                1.8)
            s.oval(24, -15, 5, None, '#fff4cf', INK, 1)
    s.p('M572 384V412', 'none', INK, 6)
    s.p('M572 384Q566 372 560 372M572 384Q578 372 584 372', 'none', INK, 1.8)


def place():
    with s.g('rm_vodezuzmansion'):
        backdrop()
        by_night()
        with s.g('gzz_vodezuzmansion_balcony'): balcony()
        tree()
        with s.g('gzz_vodezuzmansion_treehouse'), s.g(at=(322, 262), scale=.42): tree_house(s)
        with s.g('obj_vodezuzmansion_clk_porch'), s.g('gzz_vodezuzmansion_rockingchair'): porch()
        cemetery()
        with s.g('gzz_vodezuzmansion_cemeterygate'): cemetery_gate()
        with s.g('obj_vodezuzmansion_clk_lake'), s.g('gmg_vodezuzmansion_waterfall'):
            lake()
            on_water()
        with s.g('obj_vodezuzmansion_clk_jetty'), s.g('gzz_vodezuzmansion_quay'): jetty()
        pedestal()
        near()
    with s.g('gmg_vodezuzmansion_breakingsecurity'):
        s.glow(398, 490, 60, 60, items.COLD, .8)
        s.p([(380, 468), (416, 468), (416, 512), (380, 512)], '#8fe0ee', INK, 2)
        s.p('M388 480H408M388 490H402M388 500H406', 'none', '#17495a', 3.4)
    changes()
    with s.g('anm_vodezuzmansion_dark_vozo_2'):
        with s.still(): dark_writes(False)
        with s.still(.3): dark_writes(True)
    with s.g('spr_vodezuzmansion_change_player'):
        s.glow(683, 360, 130, 130, LAMP[3], .8)
        with s.g(at=(683, 360), scale=1.9): cast.portrait(s, 'james')
    s.save()


if __name__ == '__main__': place()

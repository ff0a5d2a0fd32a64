"""Brown paddles out of the cave, and the river takes him."""
import films
import level1.rm_frozencazeinpast as room
from river import *

s = room.s = Sheet(seed=11)
rnd = random.Random(4)


def sets_off():
    """He sits in the boat, and the rope is untied."""
    with s.g(at=(-430, -330), scale=1.5):
        room.cave(with_boat=False)
        with s.g(at=(742, 560), scale=1.06), cast.lit_by(s, '#ffc8a0', .5):
            boat(s, 'brown')
            paddling(s, .2)
            s.p('M-60 62q60 -9 120 0M-20 74q70 -9 140 0M70 58q40 -6 80 0', 'none', FOAM, 3, .8)


def goes():
    """From the dark of the cave: the sun, the river, and a small boat on it."""
    sunset(s, 0, 1366, 400, (850, 330), 62)
    for peak in ([(420, 400), (520, 300), (600, 262), (700, 340), (780, 400)],
            [(900, 400), (980, 320), (1080, 250), (1180, 300), (1260, 400)]):
        s.p(peak, s.down(mix(ROCK[3], SKY[2], .35), SKY[3]))
    s.p('M0 396H1366V768H0Z', s.down(WATER[5], WATER[4], WATER[3], WATER[2], WATER[1]))
    for _ in range(150):
        t = rnd.random() ** 1.4
        y, long = 404 + 260 * t, 16 + 90 * t
        x = 850 + rnd.gauss(0, 60 + 330 * t) - long / 2
        s.p(f'M{n(x)} {n(y)}q{n(long / 2)} {n(-3 - 4 * t)} {n(long)} 0', 'none', rnd.choice((FOAM, SKY[3], WATER[1])),
            1.2 + 3 * t, rnd.uniform(.35, .8))
    s.facets([(-10, 60), (210, 90), (300, 200), (360, 300), (470, 400), (380, 470), (180, 540), (-10, 600)], 60, ROCK,
        .42, .45, .1, light=(.8, -.4), seed=21)
    s.snow_on([(-10, 62), (210, 92), (300, 204), (360, 304)], 26, GRASS)
    with s.g(at=(742, 464), scale=.6), cast.lit_by(s, '#f4b090', .6):
        s.shadow(10, 62, 190, 18, .4, '#2a1a3a')
        wake(s)
        boat(s, 'brown')
        paddling(s, .7)


with s.g('vid_frozencazeinpast_brown_in_boat'):
    with s.still():
        sets_off()
        bars(s)
    with s.still(.48):
        goes()
        bars(s)


def mouth():
    """Of the cave, black against the light."""
    frame = [(-10, 60), (120, 60), (92, 170), (150, 280), (110, 400), (160, 520), (120, 670), (-10, 670)]
    s.facets(frame, 56, room.DARK, .2, .3, .1, light=(.8, -.4), seed=3)
    s.p(line(frame[1:7], False), 'none', SKY[3], 4, .8)
    right = [(1376, 60), (1160, 60), (1216, 150), (1190, 300), (1240, 420), (1206, 540), (1250, 670), (1376, 670)]
    s.facets(right, 56, room.DARK, .2, .3, .1, light=(-.8, -.4), seed=6)
    s.p(line(right[1:7], False), 'none', SKY[3], 4, .8)
    for x, long in ((190, 70), (250, 110), (330, 60), (1020, 80), (1096, 120), (1150, 70)):
        s.p([(x - 15, 66), (x + 15, 66), (x, 70 + long)], s.down('#1c2144', '#b99ab4'), EDGE, 1.6)


films.near(s, 'vid_frozencazeinpast_brown_in_boat',
    lambda: (films.rocks(s, room.DARK, 150, snow=False), films.flakes(s, 20, '#ffd9a0', 3, .7)), mouth)
s.save()

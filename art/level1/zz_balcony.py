"""On the balcony, high above the garden: a sentry, a ray that bars the way, and a shutter behind which there is light."""
import cast
import figures
import grounds
import items
from grounds import STONE, WALL, LAMP, GRASS, SKY
from places import *

s = Place(CHAPTER['one'], (40, -60, 470, 330), (250, 204), 450, (-.6, -.5, .4), 6, 760, 520)
keep_light(s)
DOOR = s.strip(600)  # on the house's wall, to our right
RAY, HIGH, LOW = 532, 92, 402
HOT = '#ff5a40'


def far_below():
    """The sky is at our height, the garden is not."""
    grounds.night(s, 760, 250, (150, 84, 30), 90)
    for y, tall, light, seed in ((236, 34, .5, 9), (262, 44, .36, 4), (300, 60, .2, 6)):
        grounds.woods(s, -10, 520, y, tall, mix(SKY[1], SKY[4], light), seed)
        s.p(rect(-10, y - 2, 530, 400), s.down((mix(SKY[2], SKY[4], light), .9), (SKY[2], .3)))
    s.p(smooth([(190, 400), (236, 330), (228, 296), (270, 268), (276, 400)], True), mix(GRASS[4], SKY[3], .4), op=.55)
    grounds.foliage(s, 338, 300, 60, 38, 3, lit=.4)
    with s.g(at=(338, 322), scale=.11): grounds.tree_house(s)
    s.glow(338, 326, 30, 22, LAMP[3], .7)
    s.glow(150, 260, 330, 90, '#bfe4f5', .22)


def rail_far():
    """Around the end of the balcony and along its left side."""
    with s.on('back'): grounds.balustrade(s, 36, 474, 330, 82, gap=36)
    with s.on('left'): grounds.balustrade(s, 40 - s.near, 44, 330, 82, gap=36)
    for x in (40, 462):
        with s.on('back'):
            s.box(x - 13, 236, x + 13, 330, -13, 13, STONE, .62)
            s.box(x - 17, 228, x + 17, 238, -17, 17, STONE, .74)


def flags():
    """Stone, worn by rain, with the moon and the shadows of the balusters on it."""
    with s.on('floor'):
        x0, x1, y0, y1 = 36, 474, 330, 330 + s.near
        s.p(rect(x0, y0, x1, y1), s.down(STONE[4], STONE[3], STONE[2]))
        rnd = random.Random(3)
        for row in range(int(s.near / 46) + 1):
            y = y0 + row * 46
            for col in range(-1, 6):
                x = x0 + col * 88 + row % 2 * 44
                a, b = max(x, x0), min(x + 88, x1)
                if b > a: s.p(rect(a, y, b, y + 46), tone(STONE, .56 + rnd.uniform(-.07, .07)), STONE[1], 1.6)
        s.p(rect(x0, y0, x0 + 300, y1), s.across(('#bfe4f5', .22), ('#bfe4f5', .14), ('#bfe4f5', 0)))
        for k in range(12): s.p([(x0 + 14 + k * 38, y0), (x0 + 30 + k * 38, y0), (x0 + 110 + k * 38, y0 + 130),
            (x0 + 86 + k * 38, y0 + 130)], s.down((SKY[0], .5), (SKY[0], 0)))
        s.p(rect(x1 - 70, y0, x1, y1), s.across((SKY[0], 0), (SKY[0], .6)))


def house():
    """Clapboards, and the cornice above."""
    with s.on('right'):
        x0, x1 = 470, 470 + s.near
        s.p(rect(x0, -400, x1, 330), s.across(tone(WALL, .5), tone(WALL, .66), tone(WALL, .5)))
        for y in range(-390, 330, 15):
            s.p([(x0, y), (x1, y)], 'none', WALL[1], 1.6, .7)
            s.p([(x0, y + 2), (x1, y + 2)], 'none', WALL[5], 1, .35)
        s.p(rect(x0, 306, x1, 330), s.down(STONE[4], STONE[2]), INK, 1.6)
        for i in range(14):
            w = 12 if i % 2 else 19
            s.p(rect(x0, 306 - i * 26, x0 + w, 330 - i * 26), STONE[4], STONE[1], 1.2)


def emitter(x, y, way):
    """The upper one hangs on an arm that comes out of the wall."""
    if way > 0: s.wire(f'M{x} {y - 8}L{x + 66} {y - 22}', 9, 'iron')
    with s.g(at=(x, y), scale=(.9, way * .9)):
        s.solid('M-24 -6H24L15 20H-15Z', 'iron')
        s.disc(0, 21, 9, HOT)


def ray(a, b):
    for w, c, op in ((26, HOT, .22), (11, HOT, .7), (4, '#fff0e0', 1)): s.p([a, b], 'none', c, w, op)


def whole_ray():
    ray((RAY, HIGH + 18), (RAY, LOW - 16))
    s.glow(RAY, LOW - 8, 70, 20, HOT, .6)


def sentry(x, foot, op=1):
    """As tall as we are: his eyes are at the height of ours."""
    with s.g(op=op):
        s.p([(x - 24, foot - 4), (x + 26, foot - 6), (x + 150, foot + 34), (x + 92, foot + 44)], s.across((SKY[0], .6),
            (SKY[0], 0)))
        with s.g(at=(x, 204 - (foot - 420) * .1), scale=(foot - 204) / 1326): cast.stand(s, 'knight')


def marches(start, x, foot, step):
    """To our left, one leg before the other."""
    legs, arms = ((((24, 8, -6), (-18, -34, 26)), ((-24, -8), (24, 44))), (((2, -4), (14, -34, 16)), ((-4, 8), (6, 24))))[step]
    with s.still(start, (x, foot)):
        s.shadow(x + 6, foot, 60, 9, .5)
        with s.g(at=(x, 204 - (foot - 420) * .1), scale=((204 - foot) / 1326, (foot - 204) / 1326)):
            figures.side(s, 'knight', 'stand', ahead=True, lean=2, legs=legs, arms=arms)


def turned():
    """The mirror stands in the ray and throws it against the shutter."""
    ray((RAY, HIGH + 18), (RAY, 232))
    ray((RAY, 246), (616, 268))
    s.glow(616, 268, 40, 40, HOT, .9)
    s.lay(items.mirror, RAY, 256, 1, 44, high=0)


def door(state='closed', burnt=False):
    with s.wall(DOOR), s.g(at=(DOOR, 318), scale=(.74, .92)): grounds.shutters(s, 150, 210, state)
    # Light falls out of it, however narrow the gap is.
    wide = 60 if state == 'open' else 5
    s.p([(600 - wide, 411 - wide * .3), (600 + wide, 411 + wide * .5), (520 + wide, 490), (440 - wide, 484)], s.down((LAMP[4], .6),
        (LAMP[4], 0)))
    s.glow(600, 270, 40 + wide, 190, LAMP[3], .3)
    if burnt:
        s.glow(616, 268, 100, 100, LAMP[3], .9)
        s.oval(616, 268, 27, 32, '#fff4cf', HOT, 7)


def near_us():
    """Where we have climbed over the rail: dark, with the hooks of the ladder."""
    s.p('M-10 530V494L770 482V530Z', s.down(STONE[2], STONE[0]), INK, 3)
    s.p('M-10 495L770 483', 'none', STONE[4], 3, .8)
    for x in (250, 342):
        s.wire(f'M{x} 530V482Q{x} 466 {x + 14} 466Q{x + 28} 466 {x + 28} 484', 9, 'iron')
        s.wire(f'M{x - 4} 530Q{x} 508 {x + 4} 530', 8, '#c8a86c')


with s.g('zz_balcony'):
    far_below()
    rail_far()
    house()
    flags()
    emitter(RAY, HIGH, 1)
    emitter(RAY, LOW, -1)
    s.p(rect(0, 0, 760, 520), s.grad('radial', 'cx="40%" cy="46%" r="74%"', ((.5, SKY[0], 0), (1, SKY[0], .62))))
with s.g('spr_balcony_shutter'): door()
with s.g('anm_balcony_use_mirror2'):
    with s.still(): door(burnt=True)
    with s.still(.5): door('open')
with s.g('spr_balcony_mouldingpiece23'): s.lay(items.moulding, 520, 440, 1.1, -44, part=2)
with s.g('anm_balcony_static'): sentry(176, 436)
with s.g('anm_balcony_goes'):
    with s.still(0, (176, 436)): sentry(176, 436)
    for i in range(12): marches(.05 + .075 * i, 172 - 27 * i, 437 + 4 * i, i % 2)
with s.g('spr_balcony_balustrade'): near_us()
with s.g('anm_balcony_lazer'): whole_ray()
with s.g('anm_balcony_lazer_hh'):
    for w in (1, 0, 1):
        with s.still():
            whole_ray()
            if w: s.glow(RAY, 240, 60, 200, HOT, .9)
with s.g('anm_balcony_lazer_static2'): turned()
with s.g('anm_balcony_use_mirror'):
    with s.still(): whole_ray()
    with s.still(): turned()
s.moves('anm_balcony_use_mirror', items.mirror, (0, 440, 300, 0), (.5, RAY, 256, 44), end=.54)
s.save()

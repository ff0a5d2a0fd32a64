"""The amulet is whole, the cabin fades like breath on a window, and in another time Brown stands before a wall."""
import films
import items
import rm_captainscabin as room
from places import *

s = Place(CHAPTER['two'], (-60, -60, 1426, 828), (683, 300), 900, seed=4)
MIST = '#dfe8cc'


def bars():
    """Room for the words below, the same above."""
    s.p('M0 0H1366V70H0ZM0 660H1366V768H0Z', '#000000')


class Nameless(Place):
    """For a room in a film: its objects are none here."""
    def g(self, name=None, *more, **others): return super().g(None, *more, **others)


def cabin_again():
    """As it was left."""
    room.s = Nameless(CHAPTER['two'], room.s.back, room.s.eye, 900, seed=6, within=s)
    room.backdrop()
    for name, thing, at, size, look in room.ON_CHART: room.on_chart(name, thing, at, size, **look)
    room.open_chest(False)
    room.on_bear('hand_opened', room.cabin.gift, room.cabin.PAW)
    room.on_bear('eye', room.cabin.bear_eye, (0, 0))


def whole():
    """On the chart, as large as two hands."""
    for i in range(7): s.board((-20, 80 + i * 100), (1390, 76 + i * 100), 102, s.m['wood'], .34 - .02 * (i % 2), seed=i)
    s.lay(room.cabin.chart, 640, 372, 2.1, -5, high=1)
    with s.g(at=(640, 372), turn=-5, scale=2.1):
        for _, thing, (x, y), size, look in room.ON_CHART: s.lay(thing, x, y, size, high=.4, **look)
    s.p(rect(0, 0, 1366, 768), s.grad('radial', 'cx="50%" cy="47%" r="60%"', ((0, s.m['dark'], 0),
        (1, s.m['dark'], .86))))
    s.glow(683, 362, 520, 420, '#ffe08a', .85)
    s.glow(683, 362, 260, 220, '#d8ffe4', .7)
    for i in range(18):
        t = i * math.tau / 18
        at = lambda q, r: (683 + math.cos(q) * r, 362 + math.sin(q) * r)
        s.p([at(t - .04, 205), at(t, 300 + 70 * (i % 2)), at(t + .04, 205)], '#fff3c0', op=.5)
    s.lay(items.amulet, 683, 362, 4, 0, high=1.4)
    s.p('M698 190L672 274L714 334L662 400L710 470L690 536', 'none', '#fffbe0', 9, .8)
    s.p('M698 190L672 274L714 334L662 400L710 470L690 536', 'none', '#ffffff', 3)
    bars()


def fading():
    """The last of it is a black glove."""
    cabin_again()
    clear = 0, MIST, 0
    s.p(rect(0, 0, 1366, 768), s.grad('radial', 'cx="47%" cy="50%" r="56%"', (clear, (.34, MIST, .12), (.62, MIST, .72),
        (1, MIST, .96))))
    films.thief(s, 1000, 330, lambda: s.lay(items.amulet, 742, 300, 2.2, -16, high=2))
    bars()


# ---- The cemetery wall

def night():
    sky = s.m['sky']
    s.p(rect(0, 0, 1366, 560), s.down(sky[0], sky[1], sky[2], sky[3]))
    r = random.Random(3)
    for _ in range(90): s.oval(r.uniform(0, 1366), r.uniform(70, 330), r.choice((.9, 1.3, 1.8)), None, sky[5],
        op=r.uniform(.3, .9))
    s.glow(980, 170, 300, 240, s.m['light'], .55)
    s.oval(980, 170, 38, None, s.slant('#ffffff', s.m['light']))
    for x, w in ((330, 60), (1090, -90)):  # somebody keeps watch
        s.p([(x - 8, 470), (x + 8, 470), (x + w * 3 + 90, -20), (x + w * 3 - 90, -20)],
            s.down((s.m['light'], .06), (s.m['light'], .5)))


def graves():
    """What looks over the wall."""
    c = lambda v: mix(s.m['stone'][1], s.m['sky'][3], v)
    for x, h in ((120, 200), (262, 250), (1156, 260), (1290, 200), (600, 170)):
        for k in range(4):
            w = h * (.12 + .1 * k)
            s.p([(x, 420 - h + k * h * .2), (x + w, 420 - h * .5 + k * h * .2), (x - w, 420 - h * .5 + k * h * .2)],
                mix(s.m['leaf'][0], s.m['sky'][2], .3))
    s.p('M700 430V290L790 226L880 290V430Z', s.across(c(.62), c(.3)), s.m['dark'], 2)
    s.p('M686 296L790 218L894 296Z', s.across(c(.72), c(.36)), s.m['dark'], 2)
    s.p('M762 430V340A28 28 0 0 1 818 340V430Z', s.m['dark'])
    for x, w, top in ((330, 54, 330), (430, 66, 312), (1010, 62, 320), (1100, 50, 340)):
        s.p(f'M{x} 440V{top + w / 2}A{w / 2} {w / 2} 0 0 1 {x + w} {top + w / 2}V440Z', s.across(c(.6), c(.25)),
            s.m['dark'], 2)


def ivy(x, r):
    """It hangs over the wall."""
    for i in range(6):
        strand = [(x + i * 9 + 6 * math.sin(j + i), 386 + j * r.uniform(16, 24)) for j in range(7 - abs(i - 3))]
        s.p(smooth(strand), 'none', s.t('leaf', .2), 2.4)
        for u, v in strand:
            for turn in (30, 150):
                leaf(s, u, v, r.uniform(15, 22), turn + r.uniform(-20, 20), .5, 'leaf', r.uniform(.3, .5))


def wall():
    with s.on('back'): blocks(s, -20, 1386, 'stone', 50, .46, .07, 402, 600)
    for i in range(13): s.box(i * 112 - 30, 376, i * 112 + 80, 404, 0, 16, 'stone', .62, 2)
    for x in (180, 236, 1090, 1150): ivy(x, random.Random(x))
    s.p(rect(0, 590, 1366, 768), s.down(s.t('leaf', .3), s.t('leaf', .1)))
    r = random.Random(5)
    for _ in range(120):
        x, y = r.uniform(0, 1366), r.uniform(592, 672)
        s.p(f'M{n(x)} {n(y)}q-2 -12 -7 -18M{n(x)} {n(y)}q2 -14 6 -20', 'none', s.t('leaf', r.uniform(.3, .6)), 2.4)


def before_the_wall():
    night()
    graves()
    wall()
    for x, y in ((300, 600), (760, 622), (1120, 596)): s.glow(x, y, 330, 44, MIST, .34)
    s.p(rect(0, 0, 1366, 768), s.grad('radial', 'cx="44%" cy="52%" r="70%"', ((.4, s.m['dark'], 0),
        (1, s.m['dark'], .7))))
    bars()


with s.g('vid_captainscabin_amulet_one_lvl2'):
    with s.still(): whole()
    with s.still(.35): fading()
    with s.still(.68): before_the_wall()
films.near(s, 'vid_captainscabin_amulet_one_lvl2', lambda: films.flakes(s, 30, '#fff3c0', 3, .8), None,
    (films.behind(s, 'brown', 520, 420, .9, '#7f9890'), lambda: films.boughs(s, '#070d0a', '#5f7f5a')))
s.save()

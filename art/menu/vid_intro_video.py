"""What the game is about, a picture for each line: the agency, its people, the report, ship and island, the shade, and
whose face she has."""
import cast
import films
import office
import title
import ui
from kit import *
from level2 import items

N, F = ICE['night'], ICE['warm']
s = Sheet()
rnd = random.Random(4)


def flakes(count, colour='#ffffff'):
    for _ in range(count):
        s.oval(rnd.uniform(0, 1366), rnd.uniform(70, 660), rnd.uniform(1.2, 4), None, colour, op=rnd.uniform(.3, .9))


def person(who, mood, x, y, scale, turn=9, **more):
    with s.g(at=(x, y), scale=scale): cast.PEOPLE[who](s, mood, turn, **more)


def sign():
    """The brass diamond over the agency's door, in falling snow."""
    s.p('M0 0H1366V768H0Z', s.round('#7a5752', '#3a2a34', '#100c16'))
    for row in range(38):
        for i in range(24):
            if rnd.random() < .3: s.p(office.rounded(i * 60 + 30 * (row % 2), row * 20, i * 60 + 30 * (row % 2) + 54,
                row * 20 + 16, 3), rnd.choice(('#8a6258', '#4d3a44', '#a87a66')), op=.28)
    s.p('M430 -10V150M936 -10V150', 'none', INK, 12)
    s.p('M430 -10V150M936 -10V150', 'none', '#c99849', 6)
    s.glow(683, 370, 560, 380, F[3], .6)
    with s.g(at=(683, 360)):
        ui.plate(s, 640, 420, 50, 12)
        s.lay(lambda t: office.diamond(t, 0, 0, 170), 0, 0)
    s.snow_on([(366, 152), (500, 146), (683, 150), (860, 146), (1000, 152)], 30, seed=4)
    flakes(120)


def agents():
    s.p('M0 0H1366V768H0Z', s.round('#ffe0a0', '#c9813a', '#4a1f18'))
    for i in range(16):
        a = i * math.tau / 16
        s.p([(683, 420), (683 + 1100 * math.cos(a), 420 + 1100 * math.sin(a)),
            (683 + 1100 * math.cos(a + .2), 420 + 1100 * math.sin(a + .2))], '#fff4cf', op=.13)
    person('james', 'calm', 400, 320, 1.06)
    person('brown', 'glad', 976, 326, 1.04, -9)


def stolen():
    """Somebody takes the report out of its folder, and does not want to leave a trace."""
    s.p('M0 0H1366V768H0Z', s.round('#7b5238', '#33211f', '#0d0709'))
    for y in range(90, 768, 96): s.p(f'M0 {y}H1366', 'none', '#1a0d0c', 4, .7)
    s.glow(620, 330, 560, 360, F[3], .55)
    s.lay(office.folder, 540, 370, 4.2, -5)
    films.thief(s, 1040, 350, lambda: s.lay(office.report, 812, 330, 3.5, 9, high=2))


def at_sea():
    title.sky(s, (236, 150, 44))
    title.ice(s)
    title.shore(s)
    with s.g(at=(330, 500), scale=.72): office.liner(s)
    s.glow(683, 300, 300, 260, '#8fe3ff', .8)
    s.lay(items.amulet, 683, 300, 3.1, high=1.4)


def night(*tones):
    s.p('M0 0H1366V768H0Z', s.round(*tones))


def shade():
    night('#2d6a9c', '#12305a', '#050a16')
    for i in range(9):
        x = 60 + i * 160 + rnd.uniform(-30, 30)
        s.p(smooth([(x, 700), (x + 8, 420), (x - 6, 90)]), 'none', '#0a1830', 26, .75)
        for k in range(4):
            y = 180 + 90 * k
            s.p(smooth([(x, y), (x + 50 * (-1) ** k, y - 40), (x + 90 * (-1) ** k, y - 90)]), 'none', '#0a1830', 9, .75)
    s.p(smooth([(-20, 610), (300, 580), (700, 606), (1100, 576), (1400, 604)]) + 'V768H-20Z',
        s.down('#cfe6f1', '#5f8db0'))
    flakes(150)


def faces():
    """One looks into a mirror, and the other looks back."""
    night('#6a3a78', '#241638', '#07050f')
    person('dark', 'calm', 966, 336, 1.34, amulet=False)
    s.p('M664 60H702V670H664Z', s.across(ui.BRASS[5], ui.BRASS[3], ui.BRASS[1]), INK, 4)
    s.p('M702 60H1366V670H702Z', s.slant(('#bfeeff', .2), ('#bfeeff', .02), ('#bfeeff', .14)))
    for x, w in ((820, 50), (900, 16), (1200, 80)): s.p([(x, 660), (x + 240, 70), (x + 240 + w, 70), (x + w, 660)],
        '#ffffff', op=.09)


BEGINS = 0, .174, .323, .471, .633, .795
with s.g('vid_intro_video'):
    for start, draw in zip(BEGINS, (sign, agents, stolen, at_sea, shade, faces)):
        with s.still(start):
            with s.inside('M0 0H1366V768H0Z'): draw()
            office.bars(s)
    with s.still(.975): s.p('M0 0H1366V768H0Z', '#000000')  # behind the title, which goes before the film ends


def she():
    person('shade', 'calm', 683, 310, 1.24)
    films.boughs(s)
    films.flakes(s, 30, seed=7)


films.near(s, 'vid_intro_video', lambda: films.flakes(s, 44), lambda: person('anna', 'glad', 683, 350, 1.3), None,
    lambda: (films.rocks(s), films.flakes(s, 34, seed=4)), she, lambda: person('anna', 'worried', 390, 336, 1.34, 14))
s.save()

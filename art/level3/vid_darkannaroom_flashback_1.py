"""Anna is still on the quay, and the ship sails. She had gone back for a necklace."""
import cast
import figures
import films
import items
import office
from places import *

s = Sheet()


def quay(y):
    s.p(f'M0 {y}H1366V768H0Z', s.down('#6a4a5c', '#2a1c34'))
    for x in range(-900, 2300, 130): s.p(f'M{683 + (x - 683) * .5:.0f} {y}L{x} 768', 'none', '#1c1226', 3)
    s.p(f'M0 {y}H1366', 'none', '#d89a7a', 4)


def stern(s, wave):
    """The liner from behind: her waterline from -104 to 104 at 0."""
    office.smoke(s, 0, -450, 150, '#dfe8ee', .62)
    for x in (-1, 1): s.p(f'M0 -500L{x * 110} -290', 'none', '#0c1424', 2.4)
    office.funnel(s, 0, -330, 84, 130, 0)
    for x, y, high, shade in ((78, -330, 50, .94), (100, -282, 50, .86), (122, -234, 90, .8)):
        s.p(rect(-x, y, x, y + high), s.across(*(tone(office.SNOW, shade - k) for k in (0, .2, .44))), INK, 1.8)
        s.p([(-x - 5, y), (x + 5, y)], 'none', '#ffffff', 4)
        for u in range(16 - x, x - 20, 26): s.p(rounded(u, y + 14, u + 14, y + 32, 2), office.WARM[4])
    for x in (-1, 1):
        s.p(f'M{x * 108} -262h{x * 44}q{x * -4} 24 {x * -22} 24t{x * -22} -24Z', '#e8d3a8', INK, 1.6)
    for x, who, arms in ((-44, 'james', ('out', 'down')), (42, 'brown', ('up', 'up'))):
        with s.g(at=(x, -236), scale=.098): cast.stand(s, who, 'worried', arms if wave else ('down', 'down'))
    hull = 'M-148 -152Q0 -138 148 -152Q150 -60 104 4Q0 14 -104 4Q-150 -60 -148 -152Z'
    s.p(hull, s.across('#4a7096', '#28466a', '#0f1a30'), INK, 2.6)
    with s.inside(hull):
        s.p('M-160 -30Q0 -18 160 -30V20H-160Z', s.across('#c04c42', '#7a2e30'))
        for x in range(-108, 120, 36): s.oval(x, -92 + (1 - (x / 120) ** 2) * 6, 7, None, office.WARM[4], INK, 1.4)
        s.p('M-10 14V-56H10V14Z', '#16223a', INK, 2)
    s.p('M-148 -152Q0 -138 148 -152', 'none', '#f4fbff', 5)
    for y in (-186, -170): s.p(f'M-146 {y}Q0 {y + 13} 146 {y}', 'none', '#f4fbff', 2.6)
    for x in range(-144, 150, 24): s.p(f'M{x} -188V-148', 'none', '#f4fbff', 2.4)


def wake(x, y, size):
    """White water, from the screws to the quay, and a wave on either side."""
    far, near = 104 * size, 300
    for k in (1, .8, .58, .34):
        s.p(f'M{n(x - far)} {y}Q{n(x - far * k)} 480 {n(x - near * k)} 570H{n(x + near * k)}Q{n(x + far * k)} 480 {n(x + far)} {y}Z',
            s.down(('#fff6e0', .3), ('#fff6e0', .08)))
    for way in (-1, 1):
        for i in range(13):
            t = (i / 12) ** 1.6
            u, v, k = x + way * (far + (near + 60 - far) * t), y + (560 - y) * t, .3 + t
            s.p(f'M{n(u - 26 * k)} {n(v)}q{n(26 * k)} {n(-12 * k)} {n(52 * k)} 0', 'none', '#fffaf0', 2 + 3 * t, .85)
    for i in range(18):
        t = ((i + .5) / 18) ** 1.5
        u = x + (far + (near - far) * t) * .7 * math.sin(i * 2.4)
        s.p(f'M{n(u - 10 - 24 * t)} {n(y + (560 - y) * t)}h{n(20 + 48 * t)}', 'none', '#ffffff', 1.6 + 2 * t, .6)
    s.glow(x, y + 4, far * 1.4, 16 * size + 4, '#ffffff', .9)


def left_behind(far):
    """She sails away from us, and the two at her stern look back. Then she is already small."""
    office.morning(s, 1366, 768, .44, 40)
    x, y, size = (818, 372, .3) if far else (830, 486, .84)
    wake(x, y, size)
    with s.g(at=(x, y), scale=size): stern(s, not far)
    quay(560)
    cast.against(s, lambda: person(s, 440, 654, 420, cast.back, 'anna', ('down', 'down' if far else 'up')), '#fff0cc',
        '#a890a8', .6, (1.4, -1.4))


def found():
    """What she had gone back for lies on the planks. The ship is a light far out."""
    office.morning(s, 1366, 768, .3, 30)
    wake(900, 236, .05)
    with s.g(at=(900, 236), scale=.1): stern(s, False)
    edge, low = 352, 768
    at = lambda x, y: (683 + (x - 683) * (y - 230) / (low - 230), y)
    r = random.Random(8)
    s.p(rect(0, edge, 1366, edge + 12), '#1c1226')
    for x in range(-2300, 3700, 150):
        t = r.uniform(-.1, .1)
        s.p([at(x, edge), at(x + 151, edge), at(x + 151, low), at(x, low)],
            s.down(*(tone(BOARDS, v + t) for v in (.62, .46, .34))))
        s.p([at(x, edge), at(x, low)], 'none', '#1c1226', 3)
        y = edge + (low - edge) * r.choice((.2, .34, .5, .72))
        s.p([at(x, y), at(x + 150, y)], 'none', '#1c1226', 2.4)
    s.p(f'M0 {edge}H1366', 'none', '#f0b890', 3)
    s.glow(790, 574, 240, 100, '#ffd98a', .7)
    necklace(790, 578)
    with s.g(at=(560, 622 - 1326 * .36), scale=.36), cast.lit_by(s, '#ffd2b4', .4):
        figures.side(s, 'anna', 'kneel', 'worried', True, lean=32, arms=((20, 34), (0, 24)), fingers='open')


BOARDS = ['#1c1226', '#3a2638', '#5a3c50', '#7a5464', '#a87c80', '#e0b09a']


def necklace(x, y):
    """It lies flat, so one sees it from the side."""
    with s.g(at=(x, y), scale=(.9, .5)), s.g(turn=-10):
        for i in range(27):
            a = math.radians(55 - i * 290 / 26)
            s.disc(62 * math.cos(a), -96 + 58 * math.sin(a), 5, '#f4ecdc', None, 1.1)
        s.lay(items.marine_amulet, 0, 20, 1.1)


with s.g('vid_darkannaroom_flashback_1'):
    for start, picture in ((0, lambda: left_behind(False)), (.28, lambda: left_behind(True)), (.58, found)):
        with s.still(start):
            picture()
            bars(s)


def gulls():
    for x, y, k in ((180, 190, 3), (1190, 260, 4)):
        s.p(f'M{x - 20 * k} {y - 4 * k}Q{x - 8 * k} {y - 16 * k} {x} {y}Q{x + 9 * k} {y - 15 * k} {x + 22 * k} {y - 2 * k}'
            f'Q{x + 8 * k} {y - 8 * k} {x} {y + 5 * k}Q{x - 8 * k} {y - 9 * k} {x - 20 * k} {y - 4 * k}Z', '#10162c')


def bollard():
    """Nothing is moored to it any more."""
    s.p('M1170 800Q1184 590 1170 530Q1140 526 1142 492Q1150 460 1246 458Q1342 460 1350 492Q1352 526 1322 530'
        'Q1308 590 1322 800Z', s.across('#5a4a5c', '#2a2238', '#0c0a18'), films.DARK, 4)
    s.p('M1150 486Q1170 470 1246 468', 'none', '#f0b890', 3, .7)


films.near(s, 'vid_darkannaroom_flashback_1', gulls, gulls, bollard)
s.save()

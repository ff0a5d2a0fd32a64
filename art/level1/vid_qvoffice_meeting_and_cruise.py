"""The three agents look at a map, go on board, and at midnight there is an iceberg."""
import boarding
import cast
import films
import items
import office
from kit import *

N, S, B, R, W, I, F, SH, A = ICE.values()  # night, snow, berg, rock, wood, iron, warm, shade, aurora
T = CHAPTER['one']
s = Sheet(seed=9)
rnd = random.Random(12)


def north(x, y, w, h):
    """The map on the wall: a coast, a route, and far in the north a place without a name."""
    s.p(rounded(x - 14, y - 14, x + w + 14, y + h + 14, 4), s.slant(W[5], W[3], W[1]), INK, 4)
    s.p([(x, y), (x + w, y), (x + w, y + h), (x, y + h)], s.slant('#bfe0e6', '#86b8c6', '#4f86a0'), INK, 2)
    at = lambda u, v: (x + w * u, y + h * v)
    for land in ([(0, .52), (.1, .5), (.2, .6), (.28, .58), (.33, .72), (.4, .8), (.38, 1), (0, 1)],
            [(.62, 1), (.66, .82), (.76, .78), (.8, .64), (.92, .6), (1, .48), (1, 1)],
            [(.3, 0), (.36, .12), (.5, .16), (.6, .1), (.72, .14), (.8, 0)]):
        pts = [at(*q) for q in land]
        s.p(pts, s.slant('#f0dca8', '#cfae74') if land[0][1] else s.slant('#ffffff', '#dceff6'), '#54402a', 2.4)
    for i in range(1, 8): s.p([at(i / 8, 0), at(i / 8, 1)], 'none', '#eaf6fa', 1.4, .5)
    for i in range(1, 5): s.p([at(0, i / 5), at(1, i / 5)], 'none', '#eaf6fa', 1.4, .5)
    route = [at(.3, .6), at(.42, .6), at(.5, .46), at(.53, .32), at(.55, .2)]
    s.out.append('  <g stroke-dasharray="12 9">')
    s.p(smooth(route), 'none', '#b03c43', 5)
    s.out.append('  </g>')
    for q, r in ((route[0], 9), (route[-1], 12)): s.oval(*q, r, None, '#da4f4a', '#470f1e', 2.6)
    s.oval(*route[-1], 26, None, 'none', '#da4f4a', 4)


def meeting():
    s.p('M0 0H1366V768H0Z', s.round(tone(T['wall'], .66), tone(T['wall'], .4), tone(T['wall'], .12)))
    s.p('M0 520H1366V768H0Z', s.down(W[3], W[1]))
    north(393, 106, 580, 330)
    for x in (250, 1116):
        s.glow(x, 210, 230, 230, F[3], .6)
        s.p(f'M{x - 30} 220L{x - 18} 176H{x + 18}L{x + 30} 220Z', s.down(F[5], F[4], F[3]), INK, 3)
        s.p(f'M{x} 220V250Q{x} 264 {x - 14} 264', 'none', '#d8a850', 6)
    s.lay(office.report, 900, 360, .95, -7, signed=True)
    # A drawing of what it is all about.
    with s.g(at=(486, 236), turn=-5):
        s.p(rect(-62, -70, 62, 74), '#1c110c', op=.35)
        s.p(rect(-66, -76, 58, 68), s.slant('#fff6dc', '#e8d3a4'), INK, 2.6)
        s.p('M-44 -74Q-30 -40 -4 -34Q22 -40 36 -74', 'none', '#b98a44', 4)
        cast.day_amulet(s, -4, 0, 36)
        s.p('M-44 48h80', 'none', '#7a5a34', 3, .7)
        s.oval(-4, -72, 6, None, '#b03c43', INK, 2)
    s.glow(683, 384, 560, 330, F[4], .16)
    bars(s)


def gangway():
    """Her colleagues go on board; Anna, who has the tickets, comes last. The ship is too large for the picture."""
    boarding.side_of_ship(s)
    s.p('M-20 604Q300 590 700 612Q1000 632 1386 616V768H-20Z', s.down(S[5], S[4], S[2]))
    s.p('M-20 604Q300 590 700 612Q1000 632 1386 616', 'none', '#ffffff', 4)
    boarding.gangway(s, (('brown', .54, boarding.with_case('#3f6b4a')), ('james', .84, boarding.with_case('#34568f'))))
    for _ in range(80): s.oval(rnd.uniform(0, 1366), rnd.uniform(70, 660), rnd.uniform(1.4, 4), None, '#ffffff',
        op=rnd.uniform(.4, .95))
    bars(s)


def iceberg():
    s.p('M0 0H1366V768H0Z', s.down(N[0], N[1], N[2], N[3]))
    for _ in range(160): s.oval(rnd.uniform(0, 1366), rnd.uniform(70, 420), rnd.choice((.9, 1.3, 2)), None, '#dff1ff',
        op=rnd.uniform(.3, .9))
    for x0, y0, c, o in ((0, 210, A[2], .34), (240, 160, A[4], .24)):
        for i in range(58):
            x = x0 + i * 24
            y = y0 + 44 * math.sin(i * .32 + x0)
            s.p([(x, y), (x + 25, y + 44 * (math.sin((i + 1) * .32 + x0) - math.sin(i * .32 + x0))), (x + 25, y - 130),
                (x, y - 130)], s.down((0, c, 0), (.72, c, o), (1, c, 0)))
    s.glow(250, 176, 200, 190, '#bfe4f5', .6)
    s.oval(250, 176, 34, None, s.slant('#ffffff', '#d5ecf5'))
    s.p('M0 528H1366V768H0Z', s.down(N[4], N[2], N[1]))
    berg = [(842, 540), (866, 452), (902, 420), (912, 330), (960, 262), (986, 168), (1030, 120), (1074, 156),
        (1106, 210), (1150, 232), (1184, 322), (1262, 372), (1300, 452), (1366, 480), (1366, 560), (842, 560)]
    s.facets(berg, 56, B, .62, .5, .2, seed=4)
    s.snow_on([(912, 332), (960, 264), (986, 170), (1030, 122), (1074, 158), (1106, 212)], 20, seed=2)
    s.snow_on([(1150, 234), (1184, 324), (1262, 374), (1300, 454)], 15, seed=4)
    with s.g(at=(500, 548), scale=1.12, turn=-2.4): office.liner(s)
    s.glow(500, 470, 460, 130, F[3], .25)
    # Where they meet: splinters, spray, and a crack that runs up.
    s.glow(874, 476, 190, 170, '#ffffff', .75)
    s.p([(872, 480), (902, 440), (894, 406), (934, 366), (926, 332), (958, 300)], 'none', N[1], 7)
    s.p([(872, 480), (902, 440), (894, 406), (934, 366), (926, 332), (958, 300)], 'none', SH[3], 2.6)
    for _ in range(54):
        a, d = rnd.uniform(-2.9, -.3), abs(rnd.gauss(60, 70))
        x, y, q = 872 + d * math.cos(a), 486 + d * math.sin(a), rnd.uniform(4, 20)
        s.p([(x + q * math.cos(a + k * 2.1), y + q * math.sin(a + k * 2.1)) for k in range(3)],
            s.slant('#ffffff', S[4], S[2]), '#ffffff', 1)
    for i in range(90):
        t = rnd.random() ** 1.4
        x = 250 + rnd.gauss(0, 30 + 90 * t) if i % 2 else rnd.uniform(180, 840)
        s.p(f'M{n(x)} {n(552 + 110 * t)}h{n(14 + 40 * t)}', 'none', '#dff1ff' if i % 2 else F[3], 1.6 + 2.4 * t,
            rnd.uniform(.25, .7))
    s.p(smooth([(150, 556), (300, 546), (500, 552), (700, 544), (880, 552), (880, 566), (500, 570), (150, 566)], True),
        '#eaf6fb', op=.75)
    bars(s)


with s.g('vid_qvoffice_meeting_and_cruise'):
    with s.still(): meeting()
    with s.still(.35): gangway()
    with s.still(.675): iceberg()


def they_look():
    for who, x, y in (('james', 396, 470), ('brown', 962, 478), ('anna', 676, 500)): films.behind(s, who, x, y, .98, '#b09c98')()


def tickets():
    """A fan in Anna's hand."""
    def fan():
        for turn in (-30, -8, 14):
            a = math.radians(turn)
            s.lay(items.ticket, 414 + 109 * math.sin(a) - 5, 506 - 109 * math.cos(a), 1.85, turn - 74)
    films.holding(s, 440, 616, fan, 170, (-2.2, 2.2))
    films.flakes(s, 30, seed=5)


films.near(s, 'vid_qvoffice_meeting_and_cruise', they_look, tickets,
    lambda: (films.rocks(s, B, 110), films.flakes(s, 30, seed=6)))
s.save()

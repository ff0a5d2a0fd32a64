"""The first picture of all: a liner in the harbour before sunrise, the agency on the quay, and an empty folder."""
import cast
import films
import office
from kit import *

N, S, B, R, W, I, F, SH, A = ICE.values()  # night, snow, berg, rock, wood, iron, warm, shade, aurora
WALL = ['#140f1c', '#2b2233', '#4d3a44', '#7a5752', '#ad8068', '#e2b690']  # bricks in the first light
s = Sheet(seed=6)
rnd = random.Random(8)


def snow_ground(y, seed=3):
    edge = [(x, y + 9 * math.sin(x / 90 + seed)) for x in range(-20, 1460, 60)]
    s.p(smooth(edge) + ' V768 H-20 Z', s.down(S[5], S[4], S[3], S[2]))


def lamp_post(x, y, h):
    s.p([(x, y), (x, y - h)], 'none', INK, h * .036 + 3)
    s.p([(x - 1, y), (x - 1, y - h)], 'none', I[3], h * .016 + 1)
    s.glow(x, y - h, h * .7, h * .7, F[3], .6)
    k = h * .06
    s.p([(x - k, y - h - k), (x + k, y - h - k), (x + k * .7, y - h + k * 1.3), (x - k * .7, y - h + k * 1.3)],
        s.down(F[5], F[4], F[3]), INK, 2.4)
    s.p([(x - k * 1.3, y - h - k), (x, y - h - k * 2.1), (x + k * 1.3, y - h - k)], I[1], INK, 2)
    s.snow_on([(x - k * 1.3, y - h - k * 1.1), (x, y - h - k * 2.1), (x + k * 1.3, y - h - k * 1.1)], k * .5)


def gull(x, y, k):
    s.p(f'M{x - 20 * k} {y - 4 * k}Q{x - 8 * k} {y - 14 * k} {x} {y}Q{x + 9 * k} {y - 13 * k} {x + 22 * k} {y - 2 * k}',
        'none', '#0c1730', 3.6 * k)


def harbour():
    office.morning(s, 1366, 768, .63, 110)
    with s.g(at=(760, 500), scale=1.42): office.liner(s)
    s.glow(760, 512, 460, 26, '#fff0cc', .6)
    snow_ground(588)
    # Houses on the quay: somebody is up already.
    for x, w, h, col in ((-30, 150, 300, 1), (112, 120, 240, 2), (224, 100, 190, 1)):
        s.p([(x, 610), (x, 610 - h), (x + w / 2, 610 - h - 54), (x + w, 610 - h), (x + w, 610)],
            s.across(WALL[col + 1], WALL[col], WALL[0]), INK, 2.4)
        s.snow_on([(x - 8, 612 - h), (x + w / 2, 556 - h), (x + w + 8, 612 - h)], 15, seed=x)
        for i in range(int(w / 40)):
            for j in range(int(h / 70)):
                lit = rnd.random() < .4 or x == 112
                u, v = x + 18 + i * 38, 636 - h + j * 62
                if lit: s.glow(u + 9, v + 14, 34, 34, F[3], .4)
                s.p([(u, v), (u + 18, v), (u + 18, v + 28), (u, v + 28)], F[4] if lit else N[3], INK, 2)
    for x in (390, 1180): lamp_post(x, 640, 190)
    for x, y, k in ((470, 220, 1.2), (540, 190, .8), (980, 180, 1), (1040, 214, .7)): gull(x, y, k)
    bars(s)


def window_of_two(x, y, w, h):
    """Light, and two heads that wait."""
    s.glow(x, y - h / 2, w * 1.5, h * 1.1, F[3], .55)
    outline = f'M{x - w / 2} {y}V{y - h + w * .3}Q{x} {y - h - w * .2} {x + w / 2} {y - h + w * .3}V{y}Z'
    s.p(outline, s.down(F[5], F[4], F[3]), INK, 7)
    with s.inside(outline):
        for u, who, turn in ((-.2, 'james', 9), (.22, 'brown', -9)):
            with s.g(at=(x + w * u, y - h * .42), scale=w / 520): cast.PEOPLE[who](s, 'worried', turn)
        s.p(outline, F[3], op=.16)
    s.p(f'M{x} {y}V{y - h}M{x - w / 2} {y - h * .55}H{x + w / 2}', 'none', W[1], 6)
    s.p(outline, 'none', W[2], 4)
    s.snow_on([(x - w / 2 - 14, y + 4), (x, y + 2), (x + w / 2 + 14, y + 4)], 13, seed=int(x))


def door(x, y):
    s.p(f'M{x - 78} {y}V{y - 210}Q{x} {y - 292} {x + 78} {y - 210}V{y}Z', s.across(W[4], W[3], W[1]), INK, 4)
    green = s.across('#2f8f8a', '#1f5a66', '#12303f')
    s.p(f'M{x - 60} {y}V{y - 200}Q{x} {y - 262} {x + 60} {y - 200}V{y}Z', green, INK, 3)
    for u in (-46, 6):
        for v, h in ((-186, 70), (-100, 84)): s.p(rounded(x + u, y + v, x + u + 40, y + v + h, 4), 'none',
            '#0f2f3a', 4)
    s.oval(x + 46, y - 96, 7, None, F[4], INK, 2)
    with s.g(at=(x, y - 326)): s.lay(lambda t: office.diamond(t, 0, 0, 48), 0, 0)
    s.glow(x, y - 326, 110, 110, F[4], .45)


def agency():
    """Anna comes home with her suitcase. Upstairs there is light."""
    office.morning(s, 240, 768, .7, 30)
    with s.g(at=(40, 540), scale=.6): office.liner(s)
    s.p('M180 0H1366V640H180Z', s.across(WALL[4], WALL[3], WALL[2], WALL[1]))
    for row in range(32):
        for i in range(20):
            if rnd.random() < .34:
                x, y = 184 + i * 60 + 30 * (row % 2), row * 20
                s.p(rounded(x, y, x + 54, y + 16, 3), rnd.choice(WALL[2:5]), op=.5)
    s.p('M170 0H196V640H170Z', s.across(WALL[5], WALL[3]), INK, 3)
    for x in (420, 1010): window_of_two(x, 470, 210, 270) if x == 420 else dark_window(x, 470, 210, 270)
    s.p('M180 96H1366V120H180Z', s.down(WALL[5], WALL[2]), INK, 2.4)
    s.snow_on([(180, 98), (500, 95), (900, 98), (1366, 95)], 20, seed=5)
    door(718, 612)
    snow_ground(612)
    s.p('M640 612H796L816 634H620Z', s.down(I[4], I[2]), INK, 2.4)
    for i in range(7): s.oval(820 + 18 * (i % 2), 654 + i * 8, 8, 3, S[1], op=.6)
    lamp_post(1170, 640, 330)
    office.from_behind(s, 'anna', 816, 650, 372)
    office.case(s, 858, 534, 1)
    for _ in range(90): s.oval(rnd.uniform(0, 1366), rnd.uniform(70, 660), rnd.uniform(1.4, 4), None, '#ffffff',
        op=rnd.uniform(.4, .95))
    bars(s)


def dark_window(x, y, w, h):
    outline = f'M{x - w / 2} {y}V{y - h + w * .3}Q{x} {y - h - w * .2} {x + w / 2} {y - h + w * .3}V{y}Z'
    s.p(outline, s.slant(N[5], N[3], N[1]), INK, 7)
    s.p(f'M{x} {y}V{y - h}M{x - w / 2} {y - h * .55}H{x + w / 2}', 'none', W[1], 6)
    s.p(outline, 'none', W[2], 4)
    s.snow_on([(x - w / 2 - 14, y + 4), (x, y + 2), (x + w / 2 + 14, y + 4)], 13, seed=int(x))


def archive():
    """At night, a drawer of folders, and a black glove that lifts one out."""
    s.p('M0 0H1366V768H0Z', s.round('#543629', '#33211f', '#0d0709'))
    for row in range(3):
        for i in range(6):
            x, y = 12 + i * 226, 76 + row * 112
            s.p(rounded(x, y, x + 216, y + 102, 6), s.down(W[3], W[2], W[1]), INK, 3)
            s.p(rounded(x + 66, y + 22, x + 150, y + 50, 3), '#e8d3a8', INK, 2.4)
            s.p(f'M{x + 78} {y + 32}h58M{x + 78} {y + 40}h40', 'none', '#6d5530', 2.6)
            s.p(f'M{x + 82} {y + 70}q26 18 52 0', 'none', INK, 9)
            s.p(f'M{x + 82} {y + 70}q26 18 52 0', 'none', '#d8a850', 5)
    s.p('M0 0H1366V768H0Z', '#0d0709', op=.5)
    s.glow(683, 330, 620, 400, F[3], .55)
    for i in range(9):  # folders in the open drawer
        y, k = 330 + i * 26, 1 + i * .06
        for side in (-1, 1):
            if i == 4: continue
            s.p([(683 - 330 * k, y), (683 + 330 * k, y), (683 + 330 * k, y + 260), (683 - 330 * k, y + 260)],
                s.down(*(('#efcf8a', '#b98a44') if i % 2 else ('#e0b870', '#a87a3a'))), INK, 2.6)
            break
        x = 683 - 300 * k + (i * 173 % 460) * k
        s.p(rounded(x, y - 24, x + 110 * k, y + 6, 7), '#fff0cc' if i % 2 else '#f3dca0', INK, 2.4)
        s.p(f'M{x + 14} {y - 10}h{76 * k}', 'none', '#7a4a2a', 4)
    films.thief(s, 1000, 330, lambda: s.lay(office.folder, 730, 270, 3.5, -9, high=2))
    s.p('M100 604H1266L1320 768H46Z', s.down(W[4], W[3], W[1]), INK, 4)
    s.p('M100 606H1266', 'none', W[5], 4)
    s.p(rounded(583, 622, 783, 660, 5), '#d8a850', INK, 3)
    for _ in range(50): s.oval(rnd.gauss(683, 260), rnd.uniform(90, 560), rnd.uniform(1, 3), None, F[4],
        op=rnd.uniform(.2, .8))
    bars(s)


with s.g('vid_qvoffice_intro'):
    with s.still(): harbour()
    with s.still(.197): agency()
    with s.still(.607): archive()


def bollard():
    """At the edge of the quay, with a rope around it."""
    s.p('M40 700V560Q40 530 90 530H190Q236 530 236 560V700Z', s.across(I[0], I[2], I[1]), INK, 4)
    s.p('M16 520Q140 480 262 520V560H16Z', s.across(I[0], I[3], I[1]), INK, 4)
    s.snow_on([(16, 522), (140, 496), (262, 522)], 22)
    for y in (600, 622): s.p(f'M30 {y}Q138 {y + 34} 246 {y}', 'none', W[2], 17)
    s.p('M236 610Q460 640 700 720', 'none', W[2], 17)
    films.flakes(s, 26, seed=2)


films.near(s, 'vid_qvoffice_intro', bollard, lambda: films.flakes(s, 40, seed=3),
    lambda: films.flakes(s, 16, F[4], 4, .6))
s.save()

"""The artifact wakes, and where the pond was there is a throne."""
import cast
import films
from old_stones import *

s = Sheet(1366, 768, 6)
VIOLET = '#a88cff'


def bars():
    """Room for the words below, the same above."""
    s.p('M0 0H1366V70H0ZM0 660H1366V768H0Z', '#000000')


def circle(signs):
    """The stones, from where Brown stands."""
    dawn(s, 1366, 330)
    woods(s, -10, 1376, 330, 200, mix(SKY[3], SKY[4], .6), 12)
    ground(s, 1366, 318, 768, 160, 8)
    for x, y, k, kind in ((250, 372, 1, 0), (430, 350, .8, 1), (930, 350, .84, 0), (1110, 376, 1.06, 1)):
        with s.g(at=(x, y), scale=k):
            standing(s, kind, .5, ((0, 1, 4, 6, 10)[x % 5], (1, 6, 0, 10, 4)[x % 5]), signs, x)


def wakes():
    """It rises out of the water, and the signs on the stones begin to shine."""
    circle('#ffe27a')
    with s.g(at=(683, 530)):
        rim(s, 400, 104)
        water(s, 400, 104, True)
        rim(s, 400, 104, low=1)
    s.p([(640, 300), (726, 300), (800, 540), (566, 540)], s.down(('#ffe27a', .7), ('#ffe27a', .1)))
    s.glow(683, 290, 360, 300, '#ffe27a', .8)
    with s.g(at=(683, 290), scale=1.7): artifact(s)


THRONE = '#6a6090', '#3c3558', '#1a1628'


def throne():
    """Of black stone, its back like a crown. Eyes of who sits on it at 0 0."""
    s.glow(0, -40, 620, 560, VIOLET, .8)
    s.p('M-300 640L-330 -170L-236 -96L-196 -300L-92 -170L0 -400L92 -170L196 -300L236 -96L330 -170L300 640Z',
        s.across(*THRONE), INK, 5)
    s.p('M-216 640V-40Q0 -260 216 -40V640Z', s.down('#6b48a4', '#38235c', '#1c1130'), '#9d8ad4', 5)
    for x, y in ((-266, 40), (-268, 190), (266, 40), (268, 190)): s.oval(x, y, 15, None, s.round('#f0e6ff', VIOLET,
        '#4a2a90'), INK, 3)


def arms_of_the_throne():
    for k in (-1, 1):
        s.p([(k * 186, 452), (k * 316, 440), (k * 330, 500), (k * 322, 700), (k * 196, 700)],
            s.across(*THRONE[::k]), INK, 4)
        s.p([(k * 190, 458), (k * 314, 446)], 'none', '#b7a0ff', 4, .6)


def sits():
    """Dark Vozo, hooded: one sees her face, her white strand, and her gloves."""
    hood = s.slant('#7a5a9a', '#4a3268', '#241636')
    s.p('M-168 250C-206 60 -170 -170 0 -220C170 -170 206 60 168 250Z', s.down(cast.NIGHT[1], cast.NIGHT[0]), INK, 4)
    s.full = dict(cast.OUTFIT['dark'], arms=(((232, 368), (262, 440)),) * 2)
    cast.dark(s, 'calm', -5, amulet=False)
    s.full = None
    # Its edge runs over her hair, and lies on her shoulders.
    s.p('M-184 240C-220 40 -186 -180 0 -242C186 -180 220 40 184 240C160 214 150 190 142 168C150 20 122 -136 0 -150'
        'C-122 -136 -150 20 -142 168C-150 190 -160 214 -176 236Z', hood, INK, 3.4)
    s.p('M-142 168C-150 20 -122 -136 0 -150C122 -136 150 20 142 168', 'none', INK, 13)
    s.p('M-142 168C-150 20 -122 -136 0 -150C122 -136 150 20 142 168', 'none', '#a01c3e', 8)
    s.p('M-166 190C-196 20 -160 -170 -14 -204', 'none', cast.NIGHT[5], 5, .8)
    for d in ('M-158 120C-170 20 -150 -80 -96 -146', 'M160 130C172 20 150 -80 92 -150', 'M-60 -182C-20 -196 20 -196 60 -180'):
        s.p(cast.brushed(d, 9), cast.NIGHT[0], op=.6)
    lap()


def lap():
    """Her coat, over her knees, and from there to the ground."""
    R = cast.NIGHT
    d = ('M-122 436Q5 462 132 436C160 466 178 508 184 556C190 620 196 690 204 790H-194C-186 690 -180 620 -174 556'
        'C-168 508 '
        '-150 466 -122 436Z')
    s.p(d, s.slant(R[4], (.36, R[3], 1), (.7, R[2], 1), R[1]), INK, 3.4)
    with s.inside(d):
        s.p('M-200 600Q-90 540 5 604Q100 540 210 600V800H-200Z', s.down((R[0], .75), (R[0], .2)))
        for k in (-1, 1):
            s.glow(5 + k * 92, 552, 92, 50, R[5], .55 if k < 0 else .34)
            for u, v in ((-56, -64), (-16, -20), (26, 34), (66, 82)):
                s.p(cast.brushed(f'M{5 + k * 92 + u * .7} 592Q{5 + k * 92 + u} 660 {5 + k * 96 + v * 1.1} 800', 10),
                    R[0], op=.7)
                s.p(cast.brushed(f'M{5 + k * 92 + u * .7 - 7} 600'
                    f'Q{5 + k * 92 + u - 8} 660 {5 + k * 96 + v * 1.1 - 8} 800', 7), R[5], op=.2)
        s.p(cast.brushed('M5 470C-2 520 2 570 5 620', 16), R[0], op=.9)
        for q in ('M-112 470C-140 500 -154 530 -158 560', 'M120 470C150 500 164 530 168 560'): s.p(cast.brushed(q, 9),
            R[0], op=.6)
    s.p('M-108 446Q0 474 118 446L122 464Q0 492 -112 464Z', s.across('#d8425a', '#8e1734', '#3d0b20'), INK, 3)


def waits():
    """The same stones in another light. The pond is gone."""
    circle(VIOLET)
    s.p('M0 0H1366V768H0Z', s.down('#120c2c', '#241848', '#0d0a1c'), op=.74)
    for x, y in ((250, 300), (430, 300), (930, 300), (1110, 300)): s.glow(x, y, 60, 110, VIOLET, .5)
    s.glow(683, 560, 520, 100, VIOLET, .7)
    with s.g(at=(806, 296), scale=.56):
        throne()
        arms_of_the_throne()
        sits()


with s.g('vid_ancientcemetery_outro_2'):
    for start, picture in ((0, wakes), (.43, waits)):
        with s.still(start):
            picture()
            bars()
films.near(s, 'vid_ancientcemetery_outro_2', lambda: films.flakes(s, 34, '#ffe27a', 3),
    (films.behind(s, 'brown', 330, 430, .92, '#8a78c0'), lambda: films.mist(s, VIOLET, .3)))
s.save()

"""The artifact wakes, and where the pond was there is a throne."""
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


def throne():
    """Of black stone. Whoever sits on it is only seen against the light."""
    s.glow(0, -150, 420, 360, VIOLET, .9)
    s.p('M-130 60L-142 -290L-104 -250L-78 -350L-40 -286L0 -400L40 -286L78 -350L104 -250L142 -290L130 60Z',
        s.across('#4b4466', '#2b2640', '#15121f'), INK, 3)
    s.p('M-94 40V-220Q0 -290 94 -220V40Z', s.down('#5a3c8c', '#2a1a44'), '#8f7ac0', 3)
    for k in (-1, 1): s.p([(k * 96, 60), (k * 100, -74), (k * 160, -66), (k * 158, 76)], s.across('#3c3654',
        '#1c182a'), INK, 3)
    s.p([(-170, 60), (170, 60), (200, 110), (-200, 110)], s.down('#4b4466', '#1c182a'), INK, 3)
    figure()


def figure():
    """Hooded, its hands on the arms of the throne, its robe down to the step."""
    robe = s.down('#2c2248', '#171028', '#0d0918')
    # It falls from the knees in folds and lies on the step.
    s.p('M-80 6Q-96 60 -128 106Q-90 122 -60 110Q-30 126 0 112Q30 126 60 110Q90 122 128 106Q96 60 80 6Z', robe, VIOLET,
        2.4)
    s.p('M-66 30Q-78 70 -92 106M-40 38Q-46 76 -56 108M-8 30Q-12 70 -14 108M10 30Q14 70 18 108M42 38Q48 76 60 108M66 30Q78 '
        '70 92 106', 'none', '#5d4a94', 3, .7)
    for k in (-1, 1):
        s.p(f'M{k * 4} -34Q{k * 60} -46 {k * 80} -14Q{k * 92} 20 {k * 68} 36Q{k * 34} 48 {k * 10} 28Q{k * 2} 0 {k * 4} -34Z',
            s.down('#5a4890', '#2c2250', '#171028'), VIOLET, 2.2)
        s.p(f'M{k * 22} -18Q{k * 54} -22 {k * 66} 2', 'none', '#b7a0ff', 3, .5)
    s.p('M-30 -168Q-76 -160 -84 -112L-62 -6H62L84 -112Q76 -160 30 -168Z', robe, VIOLET, 2.4)
    s.p('M0 -150V-10M-30 -140Q-20 -80 -26 -14M30 -140Q20 -80 26 -14', 'none', '#5d4a94', 3, .6)
    for k in (-1, 1):
        with s.g(scale=(k, 1)):
            s.p('M58 -156Q96 -146 110 -96Q120 -74 140 -66L138 -44Q104 -42 84 -66Q66 -96 58 -156Z', robe, VIOLET, 2.4)
            s.p('M134 -68Q156 -66 158 -48Q156 -38 150 -44Q146 -34 140 -42L132 -46Z', '#a89cc8', INK, 2)
    s.p('M0 -268Q52 -252 52 -196Q50 -160 34 -148Q0 -136 -34 -148Q-50 -160 -52 -196Q-52 -252 0 -268Z', robe, VIOLET, 2.4)
    s.p('M0 -242Q32 -232 32 -194Q28 -160 0 -152Q-28 -160 -32 -194Q-32 -232 0 -242Z', '#06040a', INK, 2)
    for k in (-1, 1):
        s.glow(12 * k, -196, 16, 12, '#ffffff', .8)
        s.p(f'M{5 * k} -193L{20 * k} -201L{18 * k} -192Z', '#f4ecff')


def waits():
    """The same stones in another light. The pond is gone."""
    circle(VIOLET)
    s.p('M0 0H1366V768H0Z', s.down('#120c2c', '#241848', '#0d0a1c'), op=.74)
    for x, y in ((250, 300), (430, 300), (930, 300), (1110, 300)): s.glow(x, y, 60, 110, VIOLET, .5)
    s.glow(683, 560, 520, 100, VIOLET, .7)
    with s.g(at=(690, 500), scale=.95): throne()


with s.g('vid_ancientcemetery_outro_2'):
    for start, picture in ((0, wakes), (.52, waits)):
        with s.still(start):
            picture()
            bars()
films.near(s, 'vid_ancientcemetery_outro_2', lambda: films.flakes(s, 34, '#ffe27a', 3),
    (films.behind(s, 'brown', 350, 360, .92), lambda: films.mist(s, VIOLET, .3)))
s.save()

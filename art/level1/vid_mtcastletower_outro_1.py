"""Palm and eye open the door, and behind it is no room."""
import cast
import films
import rm_mtcastletower as room
import tower
from places import *

s = room.s = Place(CHAPTER['one'], (330, 92, 1036, 440), (683, 270), 900, seed=5)
B, S = ICE['berg'], ICE['snow']


def water(x, y, w, h):
    """It falls between walls of ice."""
    r = random.Random(4)
    s.p([(x - w * .42, y), (x + w * .42, y), (x + w * .56, y + h), (x - w * .56, y + h)],
        s.across(S[3], S[5], S[4], S[2]))
    for _ in range(70):
        u, v, l = r.uniform(-.44, .44) * w, r.uniform(0, .8) * h, r.uniform(.08, .3) * h
        s.p(f'M{n(x + u)} {n(y + v)}q{n(u * .05)} {n(l * .5)} {n(u * .1)} {n(l)}', 'none',
            r.choice((S[5], S[2], B[3])), r.uniform(2, 7), .6)


def beyond():
    """Ice, and the roar of water."""
    s.p(rect(0, 0, 1366, 768), s.down(B[2], B[4], S[4]))
    water(720, 0, 300, 540)
    for side, seed in ((-1, 3), (1, 8)):
        s.facets([(683 + side * u, v) for u, v in ((700, -10), (110, -10), (200, 150), (130, 300), (240, 440),
            (210, 560), (700, 620))], 80, B, .52 - side * .1, .42, .2, light=(-.6 * side, -.6), seed=seed)
    s.p(smooth([(-10, 590), (300, 548), (683, 566), (1000, 544), (1380, 590)]) + 'V780H-10Z', s.down(S[5], S[3], S[2]))
    for x, k in ((600, 1), (720, 1.3), (850, 1)): s.glow(x, 545, 150 * k, 80 * k, '#ffffff', .8)


def answer():
    """Palm and eye are where they belong."""
    s.shell('stone', 'flags', 'plain', wall_lit=.34)
    s.p(rect(0, 0, 1366, 768), s.m['dark'], op=.45)
    with s.g(at=(683, 400), scale=1.34):
        tower.gate(s)
        tower.signs(s, True)
        tower.palm(s)
        tower.socket(s, .66)


def ajar():
    """The door has swung open. Cold light falls into the tower."""
    with s.g(at=(-342, -150), scale=1.5):
        room.hall()
        w, h, rise = 400, 470, 130
        with s.g(at=room.DOOR[0], scale=room.DOOR[1]):
            surround(s, 0, tower.SILL, w, h, rise, 'stone', f=34, lit=.62)
            with s.inside(arched(0, tower.SILL, w, h, rise)), s.g(at=(-420, -250), scale=.62):
                beyond()
                with s.g(at=(700, 352), scale=.17): cast.stand(s, 'anna', arms=('down', 'up'))  # a red coat
            leaf_ajar()
    s.glow(683, 420, 420, 330, S[4], .5)
    s.shadow(836, 648, 120, 18, .7)
    with s.g(at=(836, 290), scale=.27), cast.lit_by(s, '#8ea6d8', .6): cast.back(s, 'james')


def leaf_ajar():
    """It is as thick as a hand, and stands towards us."""
    s.p([(-200, -120), (-290, -170), (-290, 285), (-200, 235)], s.across(s.t('stone', .5), s.t('stone', .8)),
        s.t('stone', .02), 4)
    s.p([(-290, -170), (-308, -164), (-308, 280), (-290, 285)], s.t('stone', .95), s.t('stone', .02), 4)
    for y, r in ((-66, 46), (62, 58)): s.oval(-246, y, r * .42, r, s.t('gold', .6), s.t('gold', .02), 4)


def called():
    """Anna waves before the water."""
    beyond()
    s.glow(600, 400, 260, 300, '#ffffff', .6)
    with s.g(at=(596, 268), scale=.25), cast.lit_by(s, '#c0dcff', .5): cast.stand(s, 'anna', 'talk', arms=('up', 'down'))
    s.p(rect(0, 0, 1366, 768), s.across((s.m['dark'], .5), (s.m['dark'], 0), (s.m['dark'], 0), (s.m['dark'], .5)))


with s.g('vid_mtcastletower_outro_1'):
    for start, picture in ((0, answer), (.36, ajar), (.685, called)):
        with s.still(start):
            picture()
            bars(s)
films.near(s, 'vid_mtcastletower_outro_1', lambda: films.flakes(s, 20, '#8fe0e8', 2, .7),
    lambda: (films.pillar(s, s.m['stone'], 70), films.pillar(s, s.m['stone'], 1310)),
    (films.behind(s, 'james', 960, 380, 1.05), lambda: films.flakes(s, 40, seed=5)))
s.save()

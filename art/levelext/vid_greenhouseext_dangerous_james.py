"""James turns round, and it is not James who looks at us; then Anna before him."""
import films
import minded
from greenhouse import *

s = film()


def turns():
    garden(s, .62)
    for x, h, way in ((470, 520, 1), (560, 430, -1), (820, 450, 1), (910, 540, -1)):
        wisp(s, x, 640, h, 54, '#7a3fc8', .6, way)
    bars(s)


def faced():
    garden(s, .42)
    for x, h, way in ((810, 380, 1), (870, 330, -1), (960, 350, 1), (1010, 390, -1)):
        wisp(s, x, 620, h, 30, '#7a3fc8', .6, way)
    s.shadow(906, 630, 130, 18, .6)
    with s.g(at=(906, 226), scale=.3), cast.lit_by(s, '#a4a8dc', .4): cast.stand(s, 'james', 'angry', ('out', 'out'),
        possessed=True)
    bars(s)


with s.g('vid_greenhouseext_dangerous_james'):
    with s.still(): turns()
    with s.still(.53): faced()


def he():
    with s.g(at=(683, 300), scale=1.12), cast.lit_by(s, '#b0b0e4', .35): cast.james(s, 'angry', possessed=True)
    films.holding(s, 300, 690, lambda: minded.coffee(s, 330, 540, 2.4), 186, (-2.1, 2.1))  # for him


def she():
    """With the captain under her arm, who would not stay in the car."""
    with s.g(at=(616, 522), turn=10, scale=.62): cast.richard(s, 'worried', hand=False)
    films.behind(s, 'anna', 420, 320, .96)()


films.near(s, 'vid_greenhouseext_dangerous_james', he, she)
s.save()

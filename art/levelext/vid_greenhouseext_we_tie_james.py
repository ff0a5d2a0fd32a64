"""The chain holds him: first near, then with Anna, who pulls it tight."""
from greenhouse import *

s = film()


def caught():
    garden(s, .56)
    with s.g(at=(683, 290), scale=1.12): cast.james(s, 'worried', possessed=True, chained=True)
    cast.chain(s, [(120, 420), (300, 500), (460, 566)], 17)
    cast.chain(s, [(1240, 420), (1060, 500), (906, 562)], 17)
    bars(s)


def held_fast():
    garden(s, .3)
    for x in (560, 812): s.shadow(x, 630, 120, 18, .6)
    with s.g(at=(812, 222), scale=.305): cast.stand(s, 'james', 'angry', possessed=True, chained=True)
    with s.g(at=(560, 238), scale=.292): cast.stand(s, 'anna', 'angry', ('hip', 'out'))
    cast.chain(s, [(636, 420), (690, 404), (754, 336)], 6)
    bars(s)


with s.g('vid_greenhouseext_we_tie_james'):
    with s.still(): caught()
    with s.still(.5): held_fast()
s.save()

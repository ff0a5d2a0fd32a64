"""The chain holds him: first near, then with Anna, who pulls it tight."""
import figures
import films
from greenhouse import *

s = film()


def caught():
    garden(s, .56)
    bars(s)


def held_fast():
    garden(s, .3)
    for x in (470, 812): s.shadow(x, 632, 120, 18, .6)
    with s.g(at=(812, 222), scale=.305), cast.lit_by(s, '#a4a8dc', .4): cast.stand(s, 'james', 'angry',
        possessed=True, chained=True)
    with s.g(at=(420, 262), scale=.285), cast.lit_by(s, '#94a4d4', .5): figures.side(s, 'anna', 'push', 'angry',
        lean=-12,
        legs=((34, 20), (6, -10, 10)))
    cast.chain(s, [(558, 358), (660, 364), (764, 338)], 7)
    cast.chain(s, [(558, 358), (546, 470), (580, 560), (530, 640)], 7)
    bars(s)


with s.g('vid_greenhouseext_we_tie_james'):
    with s.still(): caught()
    with s.still(.5): held_fast()


def he():
    with s.g(at=(683, 290), scale=1.12), cast.lit_by(s, '#b0b0e4', .35): cast.james(s, 'worried', possessed=True,
        chained=True)
    cast.chain(s, [(-40, 350), (120, 420), (300, 500), (460, 566)], 17)
    cast.chain(s, [(1406, 350), (1240, 420), (1060, 500), (906, 562)], 17)


films.near(s, 'vid_greenhouseext_we_tie_james', he, lambda: films.leaves(s, s.m['leaf']))
s.save()

"""The letters of the scroll begin to move; then Anna stands in the tower, and it is long ago."""
import past
import films
from greenhouse import *
from mtcastletower import outlook

s = film()


def read():
    garden(s, .7)
    s.glow(683, 350, 520, 360, '#fff0a8', .8)
    s.lay(items.scroll_piece, 683, 350, 4.4, -4, opened=True)
    r = random.Random(5)
    for i in range(16):
        a, far = i * math.tau / 16, r.uniform(260, 420)
        x, y = 683 + far * math.cos(a), 340 + far * .58 * math.sin(a)
        with s.g(at=(x, y), turn=r.uniform(-40, 40), scale=r.uniform(.7, 1.3)):
            s.p(SIGNS[i % 7], 'none', '#fff6c8', 5, .95)
    bars(s)


def in_the_tower():
    """The sun goes down behind a castle that she knows as a ruin."""
    tower = Place(past.YOUNG, (300, 90, 1066, 560), (683, 350), 900, within=s)
    tower.shell('stone', 'flags', 'beams', wall_lit=.5, floor_lit=.42)
    outlook(tower, 683, 470, 330, 370, 130)
    for x in (400, 966): torch(tower, x, 330, 110)
    tower.glow(683, 330, 420, 320, '#ffb070', .34)
    tower.ray((683, 300), (683, 660), 240, 560, '#ffb070', .3)
    s.shadow(683, 650, 150, 18, .6)
    with s.g(at=(683, 300), scale=.272):
        cast.against(s, lambda: cast.back(s, 'anna', ('down', 'out')), '#ffd9a0', '#c8908c', .6, (5, -5))
    bars(s)


with s.g('vid_greenhouseext_vozo_in_past'):
    with s.still(): read()
    with s.still(.6): in_the_tower()
films.near(s, 'vid_greenhouseext_vozo_in_past', lambda: films.flakes(s, 34, '#fff6c8', 3, .8),
    lambda: films.flakes(s, 24, '#ffd98a', 4, .7))
s.save()

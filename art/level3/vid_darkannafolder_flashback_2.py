"""What her diary tells: with the amulet they took a day back, and fetched Anna. There was another one beside her."""
import figures
import films
import office
from level2 import items as earlier
from places import *

s = Place(CHAPTER['three'], (260, 92, 1106, 470), (683, 290), 900, seed=9)


def taken_back():
    """Three around a table. Over it the hands of a clock run the wrong way."""
    s.shell('paper', 'parquet', 'beams', wall_lit=.5)
    door(s, s.strip(150), None, 130, 260, ajar=30)
    for x in (470, 900): lamp(s, x, 300, 70)
    top = table(s, 760, 560, 300, 130, 120, cloth='cloth')
    x, y = top()
    s.glow(x, y - 110, 360, 300, '#9bf0b8', .9)
    clock(x, y - 110)
    s.lay(earlier.amulet, x, y - 110, 1.3)
    for x, y, size, who, pose, flip in ((560, 620, .3, 'james', 'reach', 1), (960, 620, .3, 'brown', 'reach', -1),
            (1050, 640, .31, 'guard', 'talk', -1)):
        with s.g(at=(x, y - 1320 * size), scale=(size * flip, size)): figures.side(s, who, pose, 'glad', ahead=flip < 0)


def clock(x, y):
    """Of light, without a face."""
    with s.g(at=(x, y), op=.8):
        s.oval(0, 0, 142, None, 'none', '#f4fff0', 4)
        for a in range(0, 360, 30):
            with s.g(turn=a): s.p('M0 -136V-118', 'none', '#f4fff0', 7 if a % 90 == 0 else 3.4)
        for r, a, b in ((96, 64, -8), (96, 214, 142)):
            (u, v), (p, q) = ((r * math.sin(math.radians(t)), -r * math.cos(math.radians(t))) for t in (a, b))
            s.p(f'M{n(u)} {n(v)}A{r} {r} 0 0 0 {n(p)} {n(q)}', 'none', '#f4fff0', 7)
            with s.g(at=(p, q), turn=b): s.p('M6 -17L-24 0L6 17Z', '#f4fff0')


def fetched():
    """On the quay, with the ship waiting. Nobody sees the one through whom the stars shine."""
    office.morning(s, 1366, 768, .6, 60)
    with s.g(at=(1010, 500), scale=1.7): office.liner(s)
    s.p('M0 540H1366V768H0Z', s.down('#6a4a5c', '#2a1c34'))
    for x in range(-900, 2300, 130): s.p(f'M{683 + (x - 683) * .5:.0f} 540L{x} 768', 'none', '#1c1226', 3)
    s.p('M0 540H1366', 'none', '#d89a7a', 4)
    for who, x, pose, mood, way in (('brown', 960, 'stand', 'glad', -1), ('james', 820, 'reach', 'glad', -1),
            ('anna', 560, 'reach', 'glad', 1)):
        with s.g(at=(x, 640 - 1326 * .31), scale=(.31 * way, .31)): figures.side(s, who, pose, mood, ahead=way < 0)
    s.glow(390, 400, 130, 260, '#9fd8ff', .5)
    with s.g(at=(380, 640 - 1326 * .31), scale=.31, op=.42): figures.side(s, 'anna', 'reach', 'worried')


with s.g('vid_darkannafolder_flashback_2'):
    for start, picture in ((0, taken_back), (.52, fetched)):
        with s.still(start):
            picture()
            bars(s)
films.near(s, 'vid_darkannafolder_flashback_2', lambda: films.flakes(s, 24, '#c8ffd8', 3, .7), lambda: films.flakes(s,
    16, '#fff0cc', 5, .6))
s.save()

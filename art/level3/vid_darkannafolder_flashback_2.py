"""What her diary tells: with the amulet they took a day back, and fetched Anna. There was another one beside her."""
import cast
import figures
import films
import office
from level2 import items as earlier
from places import *

s = Place(CHAPTER['three'], (260, 92, 1106, 470), (683, 290), 900, seed=9)


def stands(x, who, way, mood, lean, arms, pose='stand', **more):
    """`way`: 1 looks to our right, -1 to our left. Who means somebody leans towards them, and bends the elbows."""
    with s.g(at=(x, 626 - 1326 * .31), scale=(.31 * way, .31)), cast.lit_by(s, '#d4ccdc', .5):
        figures.side(s, who, pose, mood, way < 0, lean=lean, arms=arms, **more)


def taken_back():
    """Three around a table. Over it the hands of a clock run the wrong way."""
    s.shell('paper', 'parquet', 'beams', wall_lit=.5)
    door(s, s.strip(150), None, 130, 260, ajar=30)
    lamp(s, *table(s, 440, 486, 90, 66, 50)(), 70)
    top = table(s, 760, 560, 300, 130, 120, cloth='cloth')
    x, y = top()
    s.glow(x, y - 110, 360, 300, '#9bf0b8', .9)
    clock(x, y - 110)
    s.lay(earlier.amulet, x, y - 110, 1.3)
    stands(566, 'james', 1, 'glad', 9, ((30, 116), (40, 100)))
    stands(952, 'brown', -1, 'glad', 9, ((30, 116), (40, 100)))
    stands(1066, 'guard', -1, 'glad', 3, ((12, 104), (20, 92)))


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
    stands(962, 'brown', -1, 'glad', 3, ((56, 150), (10, 40)), fingers='open')
    stands(800, 'james', -1, 'glad', 7, ((22, 78), (34, 90)))
    stands(604, 'anna', 1, 'glad', 7, ((22, 80), (36, 92)))
    s.glow(390, 400, 130, 260, '#9fd8ff', .5)
    with s.g(op=.42): stands(380, 'anna', 1, 'worried', 9, ((48, 92), (20, 70)), 'walk', fingers='open')


with s.g('vid_darkannafolder_flashback_2'):
    for start, picture in ((0, taken_back), (.52, fetched)):
        with s.still(start):
            picture()
            bars(s)
films.near(s, 'vid_darkannafolder_flashback_2', lambda: films.flakes(s, 24, '#c8ffd8', 3, .7), lambda: films.flakes(s,
    16, '#fff0cc', 5, .6))
s.save()

"""What her diary tells: all eyes were on the amulet, and none on her. Now she turns the clock back."""
import cast
import figures
import films
import office
from places import *

s = Place(CHAPTER['three'], (260, 92, 1106, 470), (683, 290), 900, seed=9)


def chosen():
    """The agency celebrates. She stands at the door."""
    s.shell('paper', 'parquet', 'beams', wall_lit=.5)
    door(s, s.strip(150), None, 130, 260, ajar=30)
    for x in (470, 900): lamp(s, x, 300, 70)
    top = table(s, 760, 560, 300, 130, 120, cloth='cloth')
    x, y = top()
    s.glow(x, y - 60, 330, 260, '#8fe0ff', .9)
    s.lay(office.amulet, x, y - 62, 1.5)
    for x, y, size, who, pose, flip in ((560, 620, .3, 'james', 'reach', 1), (960, 620, .3, 'brown', 'reach', -1),
            (1050, 640, .31, 'guard', 'talk', -1)):
        with s.g(at=(x, y - 1320 * size), scale=(size * flip, size)): figures.side(s, who, pose, 'glad', ahead=flip < 0)
    s.p(rect(0, 0, 470, 768), s.across((s.m['dark'], .86), (s.m['dark'], 0)))


def turned_back():
    """A clock without end, and its hands run the wrong way."""
    s.p(rect(0, 0, 1366, 768), s.down('#140a2c', '#3a1c54', '#1c0e34'))
    with s.g(at=(850, 360)):
        s.glow(0, 0, 420, 400, '#a070e0', .7)
        s.solid(circle(262) + circle(226, hole=True), 'brass', 3)
        s.p(circle(226), s.round('#f4e6c2', '#cdb483'))
        for a in range(0, 360, 30):
            with s.g(turn=a): s.p('M0 -210V-178', 'none', INK, 8 if a % 90 == 0 else 4)
        with s.g(turn=-52): s.solid('M-8 30L-3 -170L0 -190L3 -170L8 30Z', '#c8303a', 2)
        with s.g(turn=-118): s.solid('M-11 26L-5 -110L0 -132L5 -110L11 26Z', INK, 2)
        for r, a, b in ((120, -20, -100), (150, 40, -40)):
            (x, y), (u, v) = ((r * math.sin(math.radians(t)), -r * math.cos(math.radians(t))) for t in (a, b))
            s.p(f'M{n(x)} {n(y)}A{r} {r} 0 0 0 {n(u)} {n(v)}', 'none', '#7a4ab0', 9, .8)
            with s.g(at=(u, v), turn=b): s.p('M4 -20L-30 0L4 20Z', '#7a4ab0', op=.9)
        s.disc(0, 0, 17, 'brass')


with s.g('vid_darkannafolder_flashback_2'):
    for start, picture in ((0, chosen), (.52, turned_back)):
        with s.still(start):
            picture()
            bars(s)


def she():
    with s.g(at=(400, 260), scale=1.02): cast.dark(s, 'angry', 12)


films.near(s, 'vid_darkannafolder_flashback_2', films.behind(s, 'dark', 250, 330, .86), she)
s.save()

"""The unfinished painting from near: its tray and its brush pot are empty, and the painter's steps lead away."""
import items
import past
import thronehall as own
from places import *

s = Place(past.YOUNG, (-140, -60, 900, 326), (300, 110), 800, seed=8, w=760, h=520)
CANVAS, TRAY, POT = (380, 186), (250, 418), (520, 420)


@contextlib.contextmanager
def canvas_here():
    """It is turned to the window."""
    with s.turned(CANVAS[0], 0, 13), s.g(at=(0, CANVAS[1]), scale=1.08): yield


def easel():
    for x, foot in ((366, (392, 470)), (306, (146, 560)), (446, (612, 560))): s.board((x, -20), foot, 26, s.m['wood'],
        .44)


def hall():
    s.shell('stone', 'chequer', 'plain', wall_lit=.34, wall_tall=58, floor_size=92)
    s.p(rect(0, 0, 760, 520), past.NIGHT, op=.42)
    s.glow(60, 60, 420, 360, '#ffb068', .5)
    s.p([(-40, 380), (250, 352), (560, 520), (90, 540)], s.across(('#ffc078', .62), ('#ffa868', .2)))
    other_canvases()


def other_canvases():
    """They lean against the wall, and show us their backs."""
    for x, y, w, h, lean in ((16, 392, 150, 190, 5), (74, 404, 130, 140, 9)):
        with s.g(at=(x, y), turn=lean):
            s.p(rect(0, -h, w, 0), s.slant('#8a6a5c', '#4a3644'), '#140c1c', 3)
            s.p(rect(13, 13 - h, w - 13, -13), s.slant('#b89878', '#6e5458'), '#140c1c', 2.4)
            s.p([(w / 2 - 5, 13 - h), (w / 2 + 5, 13 - h), (w / 2 + 5, -13), (w / 2 - 5, -13)], '#5c4248', '#140c1c', 2)


def steps_away():
    """He trod into the blue, and went without wiping his boots."""
    for x, y, turn in ((604, 500, 70), (508, 484, 84), (424, 508, 84), (318, 486, 82), (226, 510, 84)):
        with s.g(at=(x, y), turn=turn - 180, scale=(.84, 1.7)):
            for d in ('M-11 -14Q-10 -28 2 -28Q12 -26 11 -12Q10 -4 7 4H-7Q-9 -4 -11 -14Z',
                'M-7 8H7V15Q0 22 -7 15Z'): s.p(d, '#4f86c0', op=.3 + x / 1000)
    r = random.Random(4)
    for c, x, y, k in (('#c8483c', 654, 446, 13), ('#e8c85c', 630, 470, 9), ('#4f9a5a', 150, 476, 10), ('#5c96cc', 640,
            496, 24)):
        for _ in range(6): s.oval(x + r.gauss(0, k), y + r.gauss(0, 3), r.uniform(3, k * .8), r.uniform(2, k * .26), c,
            op=.9)


def near_cloth():
    """It hung over the painting."""
    s.p('M790 90Q700 120 704 240Q706 380 660 540H790Z', s.across('#a88474', '#3c2438'), '#0c0818', 3.4)
    for x, k in ((728, 10), (752, -6)): s.p(f'M{x + 12} 130Q{x - 12 + k} 290 {x + 8} 380Q{x + 12} 460 {x - 14} 540',
        'none', '#2a1830', 4, .7)
    s.p('M790 90Q700 120 704 240Q706 380 660 540', 'none', '#ffc890', 2.6, .7)


def place():
    with s.g('zz_paintingext'):
        hall()
        s.shadow(400, 476, 270, 24, .7, '#0c0818')
        easel()
        with s.g('spr_paintingext_canvas'), canvas_here(): own.canvas(s)
        with s.turned(CANVAS[0], 0, 13): s.board((-262, 366), (270, 366), 26, s.m['wood'], .66)
        s.board((112, 466), (648, 466), 24, s.m['wood'], .56)
        with s.g(at=TRAY): own.tray(s)
        with s.g(at=POT): own.brush_pot(s)
        steps_away()
        s.ray((-30, 20), (420, 500), 120, 380, '#ffb878', .3)
        past.dusk(s, 320, 220)
        near_cloth()
    with s.g('spr_paintingext_handkerchiefext'): s.lay(items.handkerchief, 72, 452, 1, -8, high=.6)
    with s.g('anm_paintingext_anm_door_hh'):
        for glow in (0, .7, 0):
            with s.still(), canvas_here():
                own.canvas(s)
                if glow: s.glow(0, -40, 130, 90, s.m['lamp'][4], glow)
    for name, spot, draw in (('paints', TRAY, own.tray), ('brush', POT, own.brush_pot)):
        with s.g(f'anm_paintingext_anm_{name}_use'):
            for lift in in_steps(60, 0):
                with s.still(), s.g(at=spot): draw(s, True, lift)
    s.save()


place()

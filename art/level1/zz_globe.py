"""The globe from near: two islands have broken off it, and a flag is missing."""
import items
from mcgraystudy import *

s = Place(CHAPTER['one'], (-160, -260, 920, 330), (380, 120), 900, seed=5, w=760, h=520)
X, Y, R = 380, 236, 204
# The northern sea with land around it, and Britain. Of the two islands that are gone one lay far in the north-west, the
# other close to Britain. Chapter 2 has both as items.
LAND = ([(176, 120), (226, 92), (262, 116), (270, 160), (252, 196), (274, 224), (252, 268), (266, 300), (232, 336),
        (196, 330), (160, 260)],
    [(470, 66), (520, 78), (560, 120), (590, 190), (590, 260), (580, 340), (520, 410), (470, 440), (436, 410),
        (412, 366), (430, 342), (480, 336), (488, 318), (508, 302), (514, 276), (502, 250), (512, 234), (492, 216),
        (478, 196), (490, 172), (470, 150), (476, 110)],
    [(432, 234), (457, 230), (453, 245), (469, 250), (459, 266), (467, 282), (475, 291), (471, 303), (475, 313),
        (452, 317), (424, 326), (435, 311), (422, 303), (429, 292), (439, 284), (431, 270), (435, 258), (424, 250)],
    [(216, 356), (256, 348), (290, 372), (306, 410), (280, 436), (236, 410)])
GREENLAND = [(307, 104), (329, 98), (352, 106), (348, 119), (355, 137), (350, 155), (343, 173), (329, 184),
    (324, 203), (314, 225), (301, 211), (298, 193), (290, 175), (290, 158), (280, 146), (281, 131), (293, 125),
    (296, 113)]
IRELAND = [(392, 254), (405, 256), (412, 266), (414, 274), (409, 282), (413, 297), (409, 312), (398, 324), (382, 328),
    (366, 333), (350, 329), (356, 319), (356, 310), (349, 303), (353, 295), (359, 288), (353, 281), (352, 271),
    (361, 267), (370, 270), (376, 262)]
FLAG = 448, 200


def room_behind():
    s.shell('paper', 'boards', 'plain', wall_lit=.44, floor_lit=.42)
    with s.quiet(.4, .6): bookshelf(s, 700, w=190, h=440, rows=5)
    for i in range(2):  # the window, thrown on the wall
        for j in range(3):
            x, y = 34 + i * 88 + j * 15, -30 + j * 88
            s.p([(x, y), (x + 78, y + 9), (x + 91, y + 88), (x + 13, y + 79)], s.m['light'], op=.3)
    s.glow(110, 90, 330, 300, s.m['light'], .4)
    s.oval(X + 120, Y + 4, R * 1.16, R * 1.12, s.m['dark'], op=.5)  # its shadow
    s.oval(X + 50, 440, 330, 46, s.m['dark'], op=.5)
    s.glow(770, 330, 300, 330, s.m['lamp'][3], .5)  # somebody has left the lamp on the desk alight


def ball():
    s.shadow(400, 476, 270, 40, .7)
    for a in (-1, 1):  # the legs
        d = f'M{X + a * 236} {Y + 20} Q{X + a * 170} {Y + 190} {X + a * 208} 520'
        for c, w in ((s.t('wood', .02), 34), (s.t('wood', .56 - a * .08), 28)): s.p(d, 'none', c, w)
        s.p(d, 'none', s.t('wood', .85), 4, .6)
    ball = circle(R, X, Y)
    s.p(ball, s.grad('radial', 'cx="34%" cy="30%" r="80%"', ('#b9e2e2', '#5aa0ae', '#23566e', '#0c2234')), '#07131f',
        4)
    with s.inside(ball):
        for pts in LAND:
            s.p(smooth([(x + 4, y + 6) for x, y in pts], True), '#07202e', op=.4)
            s.p(smooth(pts, True), s.slant('#f2d9a0', '#c89a58', '#8a6236'), '#3a2a1c', 2.2)
        for k in (-.66, -.33, 0, .33, .66):
            y, w = Y + k * R * 1.08, R * math.sqrt(1 - k * k)
            s.p(f'M{n(X - w)} {n(y)} Q{X} {n(y + 46)} {n(X + w)} {n(y)}', 'none', '#e6fafa', 1.6, .4)
        for k in (-1.4, -.7, 0, .7, 1.4):
            s.p(f'M{X} {Y - R} Q{n(X + k * R)} {Y} {X} {Y + R}', 'none', '#e6fafa', 1.6, .4)
        s.p(ball, s.grad('radial', 'cx="32%" cy="28%" r="84%"', ((.3, '#06101c', 0), (.62, '#06101c', .26),
            (.9, '#06101c', .72))))
        s.glow(X + R, Y + 66, 56, 170, s.m['lamp'][4], .7)  # the lamp reaches its other side
        s.glow(292, 116, 150, 110, '#ffffff', .5)
    for c, w in ((s.t('gold', .02), 20), (s.t('gold', .64), 15), (s.t('gold', .92), 3)):  # the meridian
        s.p(f'M{X} {Y - R - 16} A{R + 16} {R + 16} 0 0 1 {X} {Y + R + 16}', 'none', c, w)
    for a in (-1, 1):  # at the poles it is held
        s.oval(X, Y + a * (R + 10), 15, 12, s.slant(s.t('gold', .95), s.t('gold', .4)), s.t('gold', .02), 3)
    d = f'M{X - R - 42} {Y + 16} Q{X} {Y + 210} {X + R + 42} {Y + 16}'
    for c, w in ((s.t('wood', .02), 36), (s.across(s.t('wood', .82), s.t('wood', .6), s.t('wood', .36)), 30)):
        s.p(d, 'none', c, w)
    s.p(d, 'none', s.t('gold', .7), 3)


def laths(d, x, y, size=1):
    """What the globe is made of, around x, y. Dark holes with pegs would give it a face."""
    s.p(d, s.slant('#5c3a24', '#a87348'), '#1c0f0a', 5)
    with s.inside(d):
        for k in range(-6, 7):
            u = x + k * 17 * size
            s.p([(u - 50 * size, y + 80 * size), (u + 50 * size, y - 80 * size)], 'none', '#3a2114', 2.6 * size)
            s.p([(u - 47 * size, y + 80 * size), (u + 53 * size, y - 80 * size)], 'none', '#d0a070', 1.2 * size, .6)
        s.p(d, 'none', '#140a08', 13 * size, .5)


def gap(pts, lit=False):
    """Broken out: its edge is thick."""
    laths(smooth(pts, True), *(sum(q[i] for q in pts) / len(pts) for i in (0, 1)))
    s.p(smooth([(x + 3, y + 3) for x, y in pts], True), 'none', '#f2d9a0', 2.4, .8)
    if lit: s.p(smooth(pts, True), '#ffd98a', '#fff4cf', 5, .55)


def flag_hole(lit=False):
    x, y = FLAG
    plate = [(x, y - 22), (x + 17, y), (x, y + 22), (x - 17, y)]
    s.p(plate, s.slant(s.t('gold', .95), s.t('gold', .6), s.t('gold', .4)), s.t('gold', .02), 2.4)
    s.oval(x, y, 4.4, None, '#0c0608', s.t('gold', .1), 1.4)
    if lit: s.p(plate, '#ffd98a', '#fff4cf', 6, .7)


def place():
    with s.g('zz_globe'):
        room_behind()
        with s.g('spr_globe_sphere'): ball()
        lit_from(s, 270, 190, s.m['light'], .66)
    for name, draw in (('greenland', lambda lit: gap(GREENLAND, lit)), ('flag', flag_hole),
            ('ireland', lambda lit: gap(IRELAND, lit))):
        with s.g('anm_globe_hh_for_' + name):
            for lit in (False, True, False):
                with s.still(): draw(lit)
    with s.g('spr_globe_wolfpaw'): s.lay(items.wolf_paw, 96, 440, 1.1, -10)
    with s.g('spr_globe_archerfigurine'): s.lay(items.archer, 674, 410, 1.25, high=.6)
    s.save()


if __name__ == '__main__': place()

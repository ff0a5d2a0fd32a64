"""The warm clothes: red cloth, lambskin, a quilted lining. Something is sewn into it."""
import cast
import items
from views import *

NAME = 'deploy_inv_warmclothes'
X, Y = 320, 262  # the middle of what is sewn in
TEAL = ['#0d2a30', '#17424a', '#22616a', '#3a858a', '#74b4b0', '#c4e6dc']
PATCH = [(X - 104, Y - 84), (X + 96, Y - 92), (X + 108, Y + 78), (X - 96, Y + 90)]


def coat():
    """Thrown open, so that one looks at its lining."""
    s.shadow(330, 236, 320, 220, .6)
    for a in (-1, 1):
        sleeve = [(320 + a * x, y) for x, y in ((170, 78), (262, 120), (286, 250), (262, 330), (204, 326), (206, 210), (160, 170))]
        s.p(smooth(sleeve, True), s.slant('#e05a4a', items.RED, '#5c1420'), INK, 3)
        s.p(f'M{320 + a * 196} 196Q{320 + a * 226} 250 {320 + a * 216} 316', 'none', INK, 2, .5)
        cast.wool(s, [(320 + a * x, y) for x, y in ((196, 322), (232, 336), (272, 326), (268, 352), (230, 362), (196, 348))], 13,
            cast.LAMB, 4 + a, .95)
        front = [(320 + a * x, y) for x, y in ((92, 60), (176, 84), (196, 210), (188, 384), (112, 388), (116, 200))]
        s.p(smooth(front, True), s.slant('#e05a4a', items.RED, '#6d1a26'), INK, 3)
        for y in (204, 272, 340):
            s.p(f'M{320 + a * 140} {y}h{a * 36}', 'none', INK, 10)
            s.p(f'M{320 + a * 140} {y}h{a * 36}', 'none', '#e0c393', 5.4)
    lining = 'M200 74Q320 100 440 74L444 388Q320 400 196 388Z'
    s.p(lining, s.slant(TEAL[4], TEAL[3], TEAL[1]), INK, 3)
    with s.inside(lining):
        for i in range(-6, 14):
            for way in (-1, 1):
                s.p(f'M{196 + i * 44} 60l{way * 300} 380', 'none', TEAL[1], 3, .5)
                s.p(f'M{198 + i * 44} 60l{way * 300} 380', 'none', TEAL[5], 1.2, .4)
        s.p('M196 60H444V150Q320 190 196 150Z', s.down((TEAL[0], .7), (TEAL[0], 0)))
    cast.wool(s, [(186, 66), (210, 30), (268, 16), (320, 24), (372, 16), (430, 30), (454, 66), (440, 110), (392, 92), (320, 98),
        (248, 92), (200, 110)], 15, cast.LAMB, 3, .98)
    s.p('M304 52h32v12h-32Z', '#e8b850', INK, 2)


def sewn(light=0):
    """A patch that somebody else has sewn on, in a hurry. What is under it has a shape."""
    s.p(PATCH, s.slant('#d08a5a', '#a55f3c', '#7a3f2a'), INK, 3)
    with s.inside(PATCH):
        for d, w, c, op in (('M286 222V292Q288 322 322 320Q356 316 352 276', 34, '#5a2a1c', .45),
                ('M282 218V288Q284 318 318 316Q352 312 348 272', 18, '#f0b888', .5)): s.p(d, 'none', c, w, op)
        if light: s.p(PATCH, items.IVORY, op=light)
    for (x0, y0), (x1, y1) in zip(PATCH, PATCH[1:] + PATCH[:1]):
        for i in range(9):
            t = (i + .5) / 9
            x, y = x0 + (x1 - x0) * t, y0 + (y1 - y0) * t
            u, v = (0, 9) if abs(x1 - x0) > abs(y1 - y0) else (9, 0)
            s.p(f'M{n(x - u - 2)} {n(y - v - 2)}L{n(x + u + 2)} {n(y + v + 2)}', 'none', INK, 6)
            s.p(f'M{n(x - u - 2)} {n(y - v - 2)}L{n(x + u + 2)} {n(y + v + 2)}', 'none', '#f6ecdc', 3)


def hole():
    """The patch hangs down by one side."""
    s.p(PATCH, s.slant(TEAL[0], '#06161a'), INK, 3)
    s.p([(X - 96, Y + 90), (X + 108, Y + 78), (X + 120, Y + 110), (X + 30, Y + 126), (X - 88, Y + 118)],
        s.slant('#e0a070', '#a55f3c', '#7a3f2a'), INK, 3)
    for i in range(8): s.p(f'M{X - 94 + i * 25} {Y - 88 + i % 2 * 3}l{(i % 3 - 1) * 6} -12', 'none', '#f6ecdc', 2.6)


def hook(): s.lay(items.climbing_hook, X + 2, Y, 1.74, 4, high=1)


s = case(NAME, 'one', 'wood')
with s.g(f'grd_{NAME}_coat'): coat()
with s.g(f'anm_{NAME}_scissors_use'):
    with s.still(): sewn()
    with s.still(.4):
        sewn()
        s.p([(X - 30, Y - 86), (X + 98, Y - 92), (X + 106, Y - 10)], '#06161a', INK, 3)
    with s.still(.75): hole()
s.moves(f'anm_{NAME}_scissors_use', items.nail_scissors, (0, X + 96, Y - 70, -100), (.7, X - 60, Y - 84, -84), size=1.2,
    end=.75)
with s.g(f'spr_{NAME}_hook_shadow'): s.shadow(X + 12, Y + 14, 84, 92, .7, '#000408')
with s.g(f'spr_{NAME}_climbinghook'): hook()
with s.g(f'anm_{NAME}_scissors_hh'):
    for light in (0, .35, 0):
        with s.still(): sewn(light)
s.save()

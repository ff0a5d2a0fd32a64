"""The agency while its three are out: the other Anna minds the office, and there is always coffee."""
import archives
import cast
import figures
import office
from places import *


def room(film, early=False):
    """Its desk stands on the left, its sofa on the right, and the harbour lies behind the window."""
    s = Nameless(CHAPTER['one'], (190, 80, 1176, 470), (683, 250), 1000, (-.3, -.7, .6), seed=5, within=film)
    s.shell('paper', 'boards', 'beams', wall_lit=.5 if early else .36, floor_lit=.5 if early else .34)
    with s.quiet(.2, .4): bookshelf(s, 300, w=170)
    harbour(s, early)
    carpet(s, 690, 640, 620, 150, 'cloth')
    return s


def harbour(s, early):
    x, y, w, h = 760, 330, 330, 210
    surround(s, x, y, w, h, 46, 'wood', f=13)
    with s.hole(arched(x, y, w, h, 46), 12):
        with s.inside(arched(x, y, w, h, 46)), s.g(at=(x - w / 2 - 3, y - h - 3)):
            office.morning(s, w + 6, h + 6, .8)
            if not early: s.p(rect(0, 0, w + 6, h + 6), '#050b1e', op=.78)
        for i in (1, 2): s.p([(x - w / 2 + w * i / 3, y - h), (x - w / 2 + w * i / 3, y)], 'none', s.t('wood', .3), 7)
        s.p([(x - w / 2, y - h * .6), (x + w / 2, y - h * .6)], 'none', s.t('wood', .3), 6)


def coffee(s, x, y, size=1.):
    """A mug, and what rises from it."""
    for a, way in ((-9, 1), (10, -1)): wisp(s, x + a * size, y - 40 * size, 64 * size, 8 * size, '#fff6e0', .7, way)
    with s.g(at=(x, y), scale=size):
        s.p('M22 -30Q48 -30 44 -12Q40 2 20 0', 'none', INK, 12)
        s.p('M22 -30Q48 -30 44 -12Q40 2 20 0', 'none', '#e6d8b4', 6)
        s.p('M-26 -42H26L22 14H-22Z', s.across('#fff8e4', '#e6d8b4', '#a98f68'), INK, 3)
        s.oval(0, -42, 26, 7, '#3a1e12', INK, 3)
        office.diamond(s, -2, -14, 15)


def at_her_desk(s, mood='calm', mugs=1):
    """She stands behind it, and the lamp lights her from below."""
    person(s, 430, 600, 378, cast.stand, 'dark', mood, ('down', 'down'), amulet=False)
    desk(s, 440, 668, 360, 156, 110)
    s.glow(300, 454, 260, 200, s.m['lamp'][4], .4)
    lamp(s, 290, 502, 110)
    for i in range(mugs): coffee(s, 466 + i * 32, 500 - i % 2 * 7, .54)


def sofa(s, x, y, w=470):
    """Green, on short legs, with two cushions that many have slept on."""
    green = '#7ab8a4', '#4f8a7a', '#2c5a52', '#163430', '#0c201e'
    s.shadow(x, y + 70, w * .62, 20, .7)
    for u in (x - w / 2 + 34, x + w / 2 - 34):
        s.p([(u - 9, y + 46), (u + 9, y + 46), (u + 6, y + 74), (u - 6, y + 74)], '#54301f', INK, 2.4)
    back = rounded(x - w / 2, y - 130, x + w / 2, y + 20, 30)
    s.p(back, s.down(green[1], green[2], green[3]), INK, 3.4)
    with s.inside(back):
        for i in range(5):  # buttons pull it in
            u = x + (i - 2) * w * .2
            s.shadow(u, y - 74, 26, 34, .5, green[4])
            s.oval(u, y - 76, 4.6, None, green[0], INK, 1.6)
        s.p(f'M{n(x - w / 2 + 14)} {n(y - 116)}Q{x} {n(y - 126)} {n(x + w / 2 - 14)} {n(y - 116)}', 'none', green[0], 4,
            .5)
    s.p(rounded(x - w / 2 - 8, y + 14, x + w / 2 + 8, y + 56, 10), s.down(green[2], green[3]), INK, 3)
    for a, b in ((x - w / 2 + 6, x - 2), (x + 2, x + w / 2 - 6)):
        m = n((a + b) / 2)
        s.p(f'M{n(a + 12)} {y - 14}Q{m} {y - 24} {n(b - 12)} {y - 14}Q{n(b + 3)} {y + 4} {n(b - 8)} {y + 26}'
            f'Q{m} {y + 32} {n(a + 8)} {y + 26}Q{n(a - 3)} {y + 4} {n(a + 12)} {y - 14}Z',
            s.down(green[0], green[1], green[2]), INK, 2.8)
        s.p(f'M{n(a + 16)} {y + 17}Q{m} {y + 23} {n(b - 16)} {y + 17}', 'none', green[3], 2, .7)


def sleeps_badly(s):
    """James on the sofa; what he dreams hangs over him."""
    sofa(s, 900, 560)
    archives.cloud(s, 752, 518, 66, 320)
    with s.g(at=(744, 532), scale=.3): figures.lie(s, 'james', 'worried', legs=((3, 1), (34, -28, 26)))
    for side in (676, 1124):
        s.p(rounded(side - 26, 468, side + 26, 616, 20), s.across('#5c9a88', '#2a564e'), INK, 3.4)

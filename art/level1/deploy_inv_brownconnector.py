"""Brown's connector. It takes a picture of who calls; shut, it has a case behind its screen."""
import things
from connector import *

GREEN = ['#0b1d17', '#163628', '#26593f', '#3c8156', '#70b175', '#bfe6a8']
c = Connector('brown', GREEN, ('up', 'down', 'call', 'on', 'close'))
s = c.s


def shut(slide=1.):
    """A cover slides over screen and buttons."""
    s.p(rounded(22, 44, 618, 404, 42), s.slant(GREEN[4], GREEN[3], GREEN[1]), INK, 3.6)
    s.p(rounded(34, 56, 606, 392, 34), 'none', GREEN[5], 2.4, .6)


def covered(right):
    with s.inside(f'M0 0H{right}V420H0Z'): shut()
    if right < 600: s.p(f'M{right} 46V402', 'none', INK, 6)


def back(out=0):
    """The cover from outside, and a flat case in it that can be pressed out."""
    shut()
    s.p(rounded(118, 106, 522, 342, 16), GREEN[0], INK, 3)
    if out < 1:
        with s.g(at=(out * 90, out * 30)):
            s.p(rounded(124, 112, 516, 336, 12), s.slant('#a2a8ac', '#6c7c8b', '#3b4650'), INK, 3)
            s.p(rounded(138, 126, 502, 322, 8), 'none', '#e2ecf1', 2, .7)
            s.disc(320, 224, 44, '#50545b', None, 2.4)
            s.p('M320 200V238M302 224L320 242L338 224', 'none', '#ffd98a', 8)
    else: s.p(rounded(130, 118, 510, 330, 10), s.down('#3a2430', '#54303e'), INK, 2)


c.screen()
with c.part('vid', 'shade_1_voc'):
    for i in range(4):
        with s.still(): c.shade('calm' if i % 2 else 'talk', i / 3)
with c.part('anm', 'camera'):
    with s.still(): c.on_screen(lambda s: s.p('M55 105H365V355H55Z', '#ffffff'), 1.6)

    def caught(s):
        s.p('M55 105H365V355H55Z', s.down('#28567d', '#12203f'))
        with s.g(at=(210, 214), scale=.54): cast.brown(s, 'worried')
        for a in (-1, 1):
            for b in (-1, 1):
                x, y = 210 + a * 128, 230 + b * 98
                s.p(f'M{x - a * 34} {y}H{x}V{y - b * 34}', 'none', '#fff3c4', 5)
    with s.still(.2): c.on_screen(caught)
with c.part('anm', 'case_push'):
    for out in (0, .2, .4, .6, .8, 1):
        with s.still(): back(out)
with c.part('spr', 'brownticket'): s.lay(things.ticket, 236, 224, 1.6, -14, colour=items.GREEN)
with c.part('spr', 'connector'): s.lay(items.plug, 414, 226, 1.5, -10)
with c.part('anm', 'close'):
    for right in range(120, 641, 52):
        with s.still(): covered(right)
s.save()

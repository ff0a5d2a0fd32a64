"""The three agents in their frames, and the blank for whom has not joined."""
import cast
from ui import *

WHO = dict(agent='brown', james='james', gray='anna')


def blank(s, w, h):
    s.p(plaque(w - 4, h - 4, 5), s.slant('#33415c', '#141b30'), INK, 1)
    s.p(f'M{n(-w * .34)} {n(h * .46)} Q{n(-w * .3)} {n(h * .14)} 0 {n(h * .12)} Q{n(w * .3)} {n(h * .14)} {n(w * .34)} '
        f'{n(h * .46)} Z', '#0b1020')
    s.oval(0, -h * .1, w * .2, h * .2, '#0b1020')


def agents(name, w, h, c, t):
    """All four in their frames, side by side."""
    s = Sheet(4 * w, h, 3)
    for i, who in enumerate((*WHO, 'noname')):
        with told(s, name + who, ((i + .5) * w, h / 2), box=(i * w, 0, w, h)):
            if who in WHO:
                with s.inside(plaque(w - 4, h - 4, c)): cast.portrait(s, WHO[who], w - 4, h - 4, frame=False)
            else: blank(s, w, h)
            picture(s, w, h, c, t)
    s.save()

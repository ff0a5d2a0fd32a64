"""What the views of items share. Places count from the middle of the case, as they do in the scene file."""
import contextlib

from views import *

LAMP = '#ffd98a'


@contextlib.contextmanager
def part(s, name, x=0, y=0):
    """An object, with what is drawn in it around x, y."""
    with s.g(name), s.g(at=(MIDDLE[0] + x, MIDDLE[1] + y)): yield


def film(s, name, *draws, x=0, y=0, starts=()):
    """Each draws one picture, in its turn."""
    with s.g(name):
        for i, draw in enumerate(draws):
            with s.still(starts[i] if starts else None), s.g(at=(MIDDLE[0] + x, MIDDLE[1] + y)): draw(s)


def answer(s, name, draw, x=0, y=0, wide=80, high=None):
    """To a press that was in vain: it lights up, and rests as it was."""
    def lit(glow):
        def still(s):
            draw(s)
            if glow: s.glow(0, 0, wide, high or wide, LAMP, glow)
        return still
    film(s, name, *map(lit, (0, .8, 0)), x=x, y=y)


def nothing(s): s.oval(0, 0, 3, None, '#000000', op=.02)


def plate(s):
    """Of a small search: room for what is to be found next, and for how much of it is."""
    s.solid(rounded(-62, -82, 62, 82, 10), 'brass', 2.2)
    s.p(rounded(-54, -74, 54, 74, 7), s.down('#3a2c28', '#1f1614'), INK, 2)
    s.oval(0, -16, 45, None, '#1c3a48', '#b98a44', 3)

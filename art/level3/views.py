"""What is seen when an item in the bar is pressed: the thing itself, large, on dark leather. Places count from the middle,
as they do in the scene file."""
import contextlib

from kit import *

MIDDLE = 320, 210
LAMP = '#ffd98a'


class View(Sheet):
    def __init__(self, item, ground=lambda s: None):
        """`ground` draws what the thing lies on."""
        super().__init__(640, 420)
        with self.g('deploy_inv_' + item), self.g(at=MIDDLE):
            self.p('M-320 -210H320V210H-320Z', self.round('#4a3830', '#33261f', '#1d1512'))
            self.glow(0, -30, 290, 170, LAMP, .22)
            ground(self)

    @contextlib.contextmanager
    def part(self, name=None, x=0, y=0):
        """An object, with what is drawn in it around x, y."""
        with self.g(name), self.g(at=(MIDDLE[0] + x, MIDDLE[1] + y)): yield

    def film(self, name, *draws, x=0, y=0, starts=()):
        """Each draws one picture, in its turn."""
        with self.g(name):
            for i, draw in enumerate(draws):
                with self.still(starts[i] if starts else None), self.g(at=(MIDDLE[0] + x, MIDDLE[1] + y)): draw(self)

    def answer(self, name, draw, x=0, y=0, wide=80, high=None):
        """To a press that was in vain: it lights up, and rests as it was."""
        def lit(glow):
            def still(s):
                draw(s)
                if glow: s.glow(0, 0, wide, high or wide, LAMP, glow)
            return still
        self.film(name, *map(lit, (0, .8, 0)), x=x, y=y)


def nothing(s): s.oval(0, 0, 3, None, '#000000', op=.02)


def plate(s):
    """Of a small search: room for what is to be found next, and for how much of it is."""
    s.solid(rounded(-62, -82, 62, 82, 10), 'brass', 2.2)
    s.p(rounded(-54, -74, 54, 74, 7), s.down('#3a2c28', '#1f1614'), INK, 2)
    s.oval(0, -16, 45, None, '#1c3a48', '#b98a44', 3)

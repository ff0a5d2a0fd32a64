"""Wanted things of a search, and what lies across their edges."""
from kit import *


class Hiding:
    def __init__(self, s, word): self.s, self.word, self.edges = s, word, {}

    def wanted(self, name, thing, x, y, size=1, turn=0, high=1, **look):
        self.edges[name] = x, y, size, turn, size_of(thing, **look)
        with self.s.g(f'spr_{self.word}_{name}'): self.s.lay(thing, x, y, size, turn, high=high, **look)

    def across(self, name, side, thing, size, turn=0, far=.8, **look):
        """`side` is an angle: 0 lies to the right of it, 90 below. `far`: from its middle, 1 is its very edge."""
        x, y, k, lies, (w, h, mx, my) = self.edges[name]
        a, b = math.radians(lies), math.radians(side - lies)
        reach = far * k / 2 / math.hypot(math.cos(b) / w, math.sin(b) / h)
        x += k * (mx * math.cos(a) - my * math.sin(a)) + reach * math.cos(a + b)
        y += k * (mx * math.sin(a) + my * math.cos(a)) + reach * math.sin(a + b)
        w, h, mx, my = size_of(thing, **look)
        t = math.radians(turn)
        self.s.lay(thing, x - size * (mx * math.cos(t) - my * math.sin(t)), y - size * (mx * math.sin(t) + my * math.cos(t)),
            size, turn, **look)

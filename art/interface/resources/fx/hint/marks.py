"""What a hint points with: light that closes in on the thing. White, as the game gives it its colour."""
from ui import *


def mark(s, name, x, ring):
    """A ring, or for an item in the bar only the rays around its plate."""
    with told(s, name, (x, 32), box=(x - 32, 0, 64, 64)):
        for i, (r, op) in enumerate(((31, .25), (29.5, .6), (28, 1))):
            with s.g(f'{name}-{i + 1}', start=i / 4, op=op):
                s.oval(0, 0, r, None, 'none', '#ffffff', 2.2)
                s.oval(0, 0, r - 1, None, s.round((0, '#ffffff', 0), (.82, '#ffffff', 0), (1, '#ffffff', .5)))
                for k in range(0, 360, 45 if ring else 90):
                    with s.g(turn=k + 22.5): s.p([(0, 4 - r), (1.9, -r), (0, -r - 3), (-1.9, -r)], '#ffffff')


s = Sheet(140, 64, 3)
mark(s, 'anm_hint', 32, True)
mark(s, 'anm_hint_inventory', 108, False)
s.save()

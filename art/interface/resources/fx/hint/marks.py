"""What a hint points with: light that closes in on the thing. White, as the game gives it its colour."""
from ui import *


def mark(s, name, x, r, line):
    """A ring. For an item in the bar it stands around the plate, where no picture has its colour."""
    half = r + 4
    with told(s, name, (x, half), box=(x - half, 0, 2 * half, 2 * half)):
        for i, (out, op) in enumerate(((3, .25), (1.5, .6), (0, 1))):
            with s.g(f'{name}-{i + 1}', start=i / 4, op=op):
                s.oval(0, 0, r + out, None, 'none', '#ffffff', line)
                s.oval(0, 0, r + out - 1, None, s.round((0, '#ffffff', 0), (.82, '#ffffff', 0), (1, '#ffffff', .5)))
                for k in range(0, 360, 45):
                    with s.g(turn=k + 22.5): s.p([(0, 4 - r - out), (line * .86, -r - out), (0, -r - out - 3),
                        (-line * .86, -r - out)], '#ffffff')


s = Sheet(176, 104, 3)
mark(s, 'anm_hint', 32, 28, 2.2)
mark(s, 'anm_hint_inventory', 120, 46, 6)
s.save()

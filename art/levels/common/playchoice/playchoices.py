"""What the window that begins a story shows of one that nobody has begun: the sea, and the door in the ice."""
from ui import *

s = Sheet(720, 200, 3)
for i, (name, x, y, scale) in enumerate((('std', 0, 0, .2612), ('ext', 391, 16, .6))):
    with told(s, f'playchoice_{name}_miniback', (360 * i + 175, 100), box=(360 * i, 0, 350, 200)):
        with s.inside(rectangle(350, 200)), s.g(scale=scale), s.g(at=(-x, -y)): title_screen(s)
        picture(s, 350, 200, 7, 4)
s.save()

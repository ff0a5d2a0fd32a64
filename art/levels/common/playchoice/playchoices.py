"""What the window that begins a story shows of one that nobody has begun: the sea, and the door in the ice."""
import title
from ui import *

W, H = 800, 450  # as large as the small pictures of rooms that take its place later
s = Sheet(2 * W + 10, H, 3)
for i, (name, (x, y), scale) in enumerate((('std', (683, 384), .5859), ('ext', title.DOOR, 1.35))):
    left = (W + 10) * i
    with told(s, f'playchoice_{name}_miniback', (left + W / 2, H / 2), box=(left, 0, W, H)):
        with s.inside(rectangle(W, H)), s.g(scale=scale), s.g(at=(-x, -y)): title.quiet(s)
s.save()

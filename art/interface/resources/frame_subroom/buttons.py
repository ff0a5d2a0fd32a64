"""The light on the close button of a close-up, with its border and without."""
from ui import *

s = Sheet(92, 46, 3)
for i, name in enumerate(('button_focus', 'button2_focus')):
    with told(s, name, (46 * i + 23, 23), box=(46 * i, 0, 46, 46)): PIECES['close_lit'][3](s)
s.save()

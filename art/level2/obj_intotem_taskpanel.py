"""The panel of that search: a board that counts. It is as wide as the bar behind it."""
from old_stones import *

s = Sheet(712, 100)
with s.g('grd_intotem_taskpanel'):
    s.solid('M4 4H708V96H4Z', '#4c2e1b', 2.4)
    s.mark('M12 12H700V88H12Z', RED, 4, .9)
    for x in (48, 664): carved(s, x, 26, .95, (0 if x < 300 else 6,))
s.save()

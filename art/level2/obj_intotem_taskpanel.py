"""The panel of that search: a board that counts."""
from old_stones import *

s = Sheet(600, 92)
with s.g('grd_intotem_taskpanel'):
    s.solid('M8 4H592V88H8Z', '#4c2e1b', 2.4)
    s.mark('M16 12H584V80H16Z', RED, 4, .9)
    for x in (40, 560): carved(s, x, 22, .95, (0 if x < 300 else 6,))
s.save()

"""The panel of the star map: a strip of the figures that are wanted."""
import starmap as own
from kit import *

s = Sheet(600, 92)
with s.g('grd_constellationsext_taskpanel'):
    s.solid('M4 3H596V89H4Z', '#38251a', 2.4)
    s.p('M12 9H588V83H12Z', s.down('#04110d', own.NIGHT), own.GOLD_LINE, 1.6)
for k, name in enumerate(own.FIGURES, 1):
    with s.g(f'spr_constellationsext_taskpanel_part{k}'), s.g(at=(60 + 120 * ((k - 1) % 5), 46), scale=.74):
        own.figure(s, name)
s.save()

"""The panel of that search: four boxes, in each a triangle under a lid with three names."""
import records as own
from kit import *

s = Sheet(760, 100)
MIDDLES = [110 + 180 * k for k in range(4)]

with s.g('grd_ancientrecordsext_panel'):
    s.solid('M10 4H750V96H10Z', '#38251a', 2.4)
    s.mark('M14 8H746V92H14Z', '#e0ac4a', 2, .7)
    for x in MIDDLES: s.p(f'M{x - 86} 8h172v84h-172Z', s.down('#04110d', '#175433'), INK, 2)
for k, x in enumerate(MIDDLES, 1):
    with s.g(f'spr_ancientrecordsext_photo_panel_{k}'): own.triangle(s, k, x, 50, .9)
for k, x in enumerate(MIDDLES, 1):
    with s.g(f'spr_ancientrecordsext_shadowbox{k}'):
        s.solid(f'M{x - 86} 8h172v84h-172Z', '#5e412b', 2)
        for y in (23, 50, 77): s.p(f'M{x - 78} {y - 11}h156v22h-156Z', '#2c1a14', own.COLOURS[k - 1], 1.6)
s.save()

"""The panel of that search: four boxes, in each a triangle under a lid with three names."""
import panels
import records as own
from kit import *

s = Sheet(760, 100)


def front(k, x):
    for y in (23, 50, 77): s.p(f'M{x - 78} {y - 11}h156v22h-156Z', '#2c1a14', own.COLOURS[k - 1], 1.6)


panels.boxes(s, 'ancientrecordsext', '#38251a', ('#04110d', '#175433'), '#5e412b',
    lambda k, x: own.triangle(s, k, x, 50, .9), front)
s.save()

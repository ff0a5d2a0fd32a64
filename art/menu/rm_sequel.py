"""A look at the next case: where one is among the three pictures."""
import ui
from kit import *

s = Sheet()
with s.g('spr_sequel_circles'):
    ui.plate(s, 168, 34, 10, 3, x=683, y=700)
    for i in range(3): ui.gem(s, 635 + 48 * i, 700, 5, 7, ICE['iron'], .4)
with s.g('spr_sequel_circle'): ui.gem(s, 683, 700, 8, 11)
s.save()

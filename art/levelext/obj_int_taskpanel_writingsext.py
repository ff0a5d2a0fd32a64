"""The panel of that search: a groove of stone in which the signs lie in a row."""
from kit import *

s = Sheet(600, 92)
with s.g('grd_writingsext_panel'):
    s.solid('M10 2H590V90H10Z', '#50655a', 2.4)
    s.patch('M18 8H582V84H18Z', s.down('#07100d', '#22352e'))
s.save()

"""The panel of that search: a groove of stone in which the signs lie in a row."""
from kit import *

s = Sheet(600, 92)
with s.g('grd_writingsext_panel'):
    s.solid('M10 2H590V90H10Z', '#7f6b53', 2.4)
    s.patch('M18 8H582V84H18Z', s.down('#130e0a', '#413528'))
s.save()

"""The panel of the search in the suitcase: pictures instead of names, each on a card."""
import belongings
from kit import *

s = Sheet(1400, 100)

with s.g('grd_darkannabelongings_taskpanel'):
    s.solid('M4 4H596V96H4Z', '#3a2440', 2.4)
    s.mark('M9 9H591V91H9Z', '#e3b452', 2, .7)
for i, thing in enumerate(belongings.WANTED):
    with s.g(f'spr_darkannabelongings_taskpanel_subjects_{i + 1}'):
        x = 660 + i * 60
        s.solid(f'M{x - 52} 12H{x + 52}V88H{x - 52}Z', '#d8c8a2', 1.8)
        s.fit(thing, x, 50, 62)
s.save()

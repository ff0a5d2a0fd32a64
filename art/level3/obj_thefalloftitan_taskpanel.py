"""The panel of the search for the titan: pictures of his parts, each on a card, and later a name."""
import titan
from kit import *

s = Sheet(1400, 100)

for which in (1, 2):
    with s.g(f'grd_thefalloftitan_taskpanel_{which}'):
        s.solid('M4 4H596V96H4Z', '#24384a', 2.4)
        s.mark('M9 9H591V91H9Z', '#e3b452', 2, .7)
for i, thing in enumerate(titan.PARTS):
    with s.g(f'spr_thefalloftitan_taskpanel_part{i + 1}'):
        x = 660 + i * 60
        s.solid(f'M{x - 52} 12H{x + 52}V88H{x - 52}Z', '#5d7382', 1.8)
        s.fit(thing, x, 50, 62)
s.save()

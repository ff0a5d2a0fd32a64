"""The panel of the search for the titan: pictures of his parts, each on a card, and later a name."""
import panels
import titan
from kit import *

s = Sheet(1400, 100)
for which in (1, 2):
    with s.g(f'grd_thefalloftitan_taskpanel_{which}'): panels.plate(s, 4, 596, '#24384a')
panels.cards(s, 'thefalloftitan', {f'part{i}': thing for i, thing in enumerate(titan.PARTS, 1)}, '#5d7382')
s.save()

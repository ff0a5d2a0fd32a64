"""The panel of the search in the suitcase: pictures instead of names, each on a card."""
import belongings
import panels
from kit import *

s = Sheet(1400, 100)
with s.g('grd_darkannabelongings_taskpanel'): panels.plate(s, 4, 596, '#3a2440')
wanted = {f'subjects_{i}': thing for i, thing in enumerate(belongings.WANTED, 1)}
panels.cards(s, 'darkannabelongings', wanted, '#d8c8a2')
s.save()

"""The chest from near, and the crank that lies beside it."""
import items
from places import *

s = Place(CHAPTER['one'], (-160, -160, 920, 250), (380, 90), 900, w=760, h=520)
with s.g('zz_chest'):
    s.shell('paper', 'boards', 'plain')
    chest(s, 330, 440, 380, 150, 140)
with s.g('spr_chest_crank'): s.lay(items.crank, 630, 420, 1.2, 20)
s.save()

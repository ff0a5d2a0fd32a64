"""The chandelier from near, where the kraken let it fall, with what it had caught."""
import accomodationdeck as hall
import items
from places import *

s = Place(CHAPTER['three'], (-100, -200, 860, 150), (380, 20), 800, seed=6, w=760, h=520)
with s.g('zz_chandelier'):
    with s.on('back'): boarded(s, *s.ends('back'), 'wood', .36, 60)
    with s.on('floor'): parquet(s, 'wood', .52)
    carpet(s, 400, 600, 760, 300, 'cloth2')
    s.glow(620, 60, 380, 260, s.m['lamp'][3], .5)
with s.g('spr_chandelier_lamp'), s.g(at=(380, 250), scale=1.12): hall.fallen(s)
with s.g('spr_chandelier_krakententacle34'): s.lay(items.tentacle, 206, 366, 2, which=3)
with s.g('spr_chandelier_captaincap'): s.lay(items.captain_cap, 570, 394, 1.4, 8)
s.save()

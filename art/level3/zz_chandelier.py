"""The chandelier from near, where the kraken let it fall, with what it had caught."""
import accomodationdeck as hall
import dim
import items
from places import *

s = Place(CHAPTER['three'], (-100, -200, 860, 150), (380, 20), 800, seed=6, w=760, h=520)
with s.g('zz_chandelier'):
    with s.on('back'): boarded(s, *s.ends('back'), 'wood', .36, 60)
    with s.on('floor'): parquet(s, 'wood', .52)
    dim.pool(s, 400, 240, 330, .7, .8)
    s.p([(470, -10), (640, -10), (700, 520), (200, 520)], s.down((s.m['lamp'][4], .2), (s.m['lamp'][4], 0)))
    for x, y, r in ((190, 250, 120), (560, 230, 150), (380, 180, 130)): s.glow(x, y, r, r * .6, '#e8d8c0', .22)  # dust
    dim.fern(s, 14, 530, 190, 3)
with s.g('spr_chandelier_lamp'), s.g(at=(380, 262), scale=1.1): hall.fallen(s)
with s.g('spr_chandelier_krakententacle34'): s.lay(items.tentacle, 206, 366, 2, which=3)
with s.g('spr_chandelier_captaincap'): s.lay(items.captain_cap, 570, 394, 1.4, 8)
s.save()

"""The bed from near. It is dark below it, and the lamp has no light of its own."""
import darkannaroom as own
import dim
import items
from places import *

s = Place(CHAPTER['three'], (-70, -90, 830, 400), (380, 160), 900, seed=3, w=760, h=520)


def here(): return s.g(at=(380, 260))


with s.g('zz_bed'):
    with s.on('back'): paper(s, *s.ends('back'), low=130)
    with s.on('floor'): boards(s, 'wood', .44)
    carpet(s, 420, 560, 640, 200, 'cloth')
    dim.pool(s, 400, 210, 330, .8, .7, .2)
    dim.drape(s, 684, 100, 'cloth')
with s.g('spr_bed_bed'), here():
    own.bed_side(s)
    own.sconce(s)
    own.suitcase(s)
with here(): own.glows(s, 'anm_bed_lamp_hh', *own.SCONCE, 70)
with s.g('anm_bed_lamp_1'), here():
    own.sconce(s, True)
    own.suitcase(s)
with s.g('anm_bed_lamp'):
    with s.still(), here(): s.lay(items.flashlight, own.SCONCE[0] + 60, own.SCONCE[1] + 50, 1, -60)
    with s.still(.5), here():
        own.sconce(s, True)
        own.suitcase(s)
with s.g('spr_bed_trident'), here(): s.lay(items.trident, -80, 152, 1.3, 78)
with s.g('spr_bed_paper'), here(): own.flat_letter(s, -290, 190, .9, -12)
with here(): own.glows(s, 'anm_bed_suitcase_hh', *own.CASE, 120, 80)
with s.g('anm_bed_suitcase'):
    with s.still(), here():
        own.suitcase(s)
        s.lay(items.suitcase_key, own.CASE[0] + 30, own.CASE[1] + 20, .9, -30)
    with s.still(.5), here(): own.suitcase(s, True)
with s.g('spr_bed_paper_big'), s.g(at=(380, 260)): own.large_letter(s)
s.save()

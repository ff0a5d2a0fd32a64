"""The attic: dust, an old chest, and a window that nobody can open."""
from places import *

s = Place(CHAPTER['one'], back=(330, 88, 1036, 452), eye=(650, 282), far=900)
with s.g('rm_attic'):
    s.shell('paper', 'boards', 'beams')
    with s.g('grm_attic_ballroom'): door(s, 440)
    with s.g('obj_attic_use_crank'): window(s, 690, 300, 110, 150)
    with s.quiet(.4): bookshelf(s, 930)
    with s.g('gzz_attic_chest'): chest(s, 850, 600, turn=20)
    crate(s, 291, 640)
    top = table(s, 1075, 640)
    for x in (1030, 1075, 1120): lamp(s, x, top()[1], 50)
    s.finish()
with s.g('anm_attic_window'):
    with s.still(): window(s, 690, 300, 110, 150)
    with s.still(): window(s, 690, 300, 110, 150, behind='snow')
s.save()

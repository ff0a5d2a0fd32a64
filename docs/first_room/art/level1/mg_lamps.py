"""The three lamps on their table, from near."""
from places import *

s = Place(CHAPTER['one'], back=(330, 88, 1036, 452), eye=(650, 282), far=900)
with s.g('mg_lamps'):
    s.shell('paper', 'boards', 'beams')
    with s.g('grm_lamps_attic'): door(s, 440)
    table(s, 683, 660, 620, 130)
    s.finish()
for i, x in enumerate((483, 683, 883), 1):
    with s.g(f'spr_lamps_{i}'): lamp(s, x, 510, 170, lit=False)
    with s.g(f'spr_lamps_lit_{i}'): lamp(s, x, 510, 170)
s.save()

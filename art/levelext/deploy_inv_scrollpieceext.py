"""The torn scroll. Unrolled, its letters begin to move."""
import items
from views import *

NAME = 'deploy_inv_scrollpieceext'

s = case(NAME, 'wall', .16)
with s.g(f'spr_{NAME}_paper'):
    s.glow(320, 212, 300, 200, '#2fe0b8', .5)
    resting(s, items.scroll_piece, room=470, opened=True)
with s.g(f'spr_{NAME}_scroll'): resting(s, items.scroll_piece, room=300)
s.save()

"""The torn scroll. Unrolled, its letters begin to move."""
import items
from views import *

NAME = 'deploy_inv_scrollpieceext'

s = case(NAME, 'extra', 'wall', .16)
with s.g(f'spr_{NAME}_paper'):
    s.glow(320, 212, 300, 200, '#2fe0b8', .5)
    s.fit(items.scroll_piece, *MIDDLE, 470, opened=True)
with s.g(f'anm_{NAME}_letters'):
    for i in range(21):
        with s.still(): s.fit(items.scroll_piece, *MIDDLE, 470, opened=True, swims=i * .5)
with s.g(f'spr_{NAME}_scroll'): s.fit(items.scroll_piece, *MIDDLE, 300)
s.save()

"""The title screen: see title.py."""
import title
import ui
from kit import *

s = Sheet()
with s.g('rm_menu'), s.inside('M0 0H1366V768H0Z'): title.front(s)
with s.g('spr_menu_logo_ce'), s.g(at=(683, 100)): ui.PIECES['title'][-1](s)
with s.g('vid_menu_sheap'):
    for puff in range(3):
        with s.still(): title.ship(s, puff)
s.save()
s = Sheet()
with s.g('quiet'), s.inside('M0 0H1366V768H0Z'): title.quiet(s)
save_beside(s, 'layers/quiet.svg')

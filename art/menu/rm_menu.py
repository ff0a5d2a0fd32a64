"""The title screen: night over the ice, the liner at sea, and a mountain whose door is a keyhole full of light."""
import ui
from kit import *


def piece(name, x, y):
    with s.g(at=(x, y)): ui.PIECES[name][-1](s)


s = Sheet()
with s.g('rm_menu'), s.g(at=(683, 384)): ui.title_screen(s)
with s.g('spr_menu_logo_ce'): piece('title', 683, 100)
with s.g('vid_menu_sheap'):
    for puff in range(3):
        with s.still():
            piece('liner', 340, 440)
            for i, x in enumerate((307, 347, 387)):
                for k in range(3):
                    r = 9 + 7 * k
                    s.glow(x - 10 - 22 * k - 6 * ((puff + i) % 3), 368 - 15 * k - 5 * ((puff + i) % 3), r * 1.7, r,
                        '#cfe6f1', .34 - .08 * k)
s.save()

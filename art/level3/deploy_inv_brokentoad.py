"""The toad from the monument, in three pieces until it is glued."""
import items
from near import *

s = case('deploy_inv_brokentoad', 'three', 'cloth2', ground=lambda s: s.shadow(0, 142, 210, 24, .7))
AT = dict(x=0, y=26)


def pieces(s, apart=1, glue=False):
    """They lie on a cloth, and fit."""
    for edge, (x, y), turn in items.TOAD_PIECES:
        with s.g(scale=2.7), s.g(at=(x * apart, y * apart), turn=turn * apart), s.inside(edge):
            items.whole_toad(s)
            s.mark(items.BREAK, '#a8d848' if glue else '#d9dccf', 8, 1)
            if apart: s.mark(items.BREAK, INK, 3.4, 1)


def whole(s): s.lay(items.toad, 0, 0, 2.7, high=0)


answer(s, 'anm_deploy_inv_brokentoad_hh', pieces, wide=150, high=110, **AT)
film(s, 'anm_deploy_inv_brokentoad_using_of_glue', pieces, *(lambda s, apart=apart: pieces(s, apart, True)
    for apart in in_steps(1, 0)), whole, starts=(0, *(.3 + .06 * i for i in range(8)), .85), **AT)
s.moves('anm_deploy_inv_brokentoad_using_of_glue', items.large_spoon, (0, 130, -110, -40), (.15, -40, -40, -30), (.3, 50, 20,
    -30), (.42, 130, -110, -40), at=(MIDDLE[0] + AT['x'], MIDDLE[1] + AT['y']), size=1.4, end=.46, on='glue')
with part(s, 'spr_deploy_inv_brokentoad_monumenttoad', **AT): whole(s)
s.save()

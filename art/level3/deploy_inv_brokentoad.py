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


def glued(s):
    pieces(s, .4, True)
    s.lay(items.large_spoon, 96, -72, 1.4, -30, on='glue')


def whole(s): s.lay(items.toad, 0, 0, 2.7, high=0)


answer(s, 'anm_deploy_inv_brokentoad_hh', pieces, wide=150, high=110, **AT)
film(s, 'anm_deploy_inv_brokentoad_using_of_glue', lambda s: pieces(s, 1, True), glued, whole,
    starts=(0, .25, .7), **AT)
with part(s, 'spr_deploy_inv_brokentoad_monumenttoad', **AT): whole(s)
s.save()

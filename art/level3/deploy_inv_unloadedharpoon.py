"""The harpoon in its case. Two hollows in the velvet tell what has gone: an arrow and a ball of yarn."""
import items
from near import *

GUN, ARROW, YARN = dict(x=0, y=34), dict(x=-176, y=-86), dict(x=176, y=-86)


def wooden_case(s):
    s.solid(rounded(-290, -176, 290, 176, 14), '#74442c', 2.6)
    s.p(rounded(-276, -162, 276, 162, 10), s.down('#7a2338', '#4d1024'), INK, 3)
    for x in (-276, 276):
        for y in (-162, 162): s.disc(x * .985, y * .97, 5, 'brass', None, 1.2)
    for x in (-120, 120): s.solid(rounded(x - 18, 160, x + 18, 184, 4), 'brass', 1.6)
    with s.g(at=(ARROW['x'], ARROW['y'])): hollow(s, arrow_shape)
    with s.g(at=(YARN['x'], YARN['y'])): hollow(s, lambda s, colour: s.oval(0, 0, 62, 58, colour))
    s.shadow(10, 128, 190, 26, .7)


def hollow(s, draw):
    """As deep as what belongs there."""
    with s.g(at=(3, 4)): draw(s, '#a84458')
    draw(s, '#1d0510')


def arrow_shape(s, colour):
    s.p('M-78 -7H30V7H-78Z', colour, colour, 8)
    s.p('M84 0L28 -32L40 -8V8L28 32Z', colour, colour, 8)
    s.oval(-78, 0, 17, None, colour)


def gun(s): s.lay(items.gun, 8, 0, 2.5)
def arrow(s): s.lay(items.harpoon_arrow, 0, 0, 1.28)
def yarn(s): s.lay(items.yarn, 0, 0, 1.5)
def wound(s): s.lay(items.gun, 8, 0, 2.5, line=True)

def loaded(s):
    with s.g(at=(112, -22)): arrow(s)  # most of it is in the barrel
    wound(s)


def beside(s, draw, place):
    with s.g(at=(place['x'] - GUN['x'], place['y'] - GUN['y'])): draw(s)


def with_yarn(s):
    gun(s)
    beside(s, yarn, YARN)


def slides_in(x):
    def draw(s):
        with s.g(at=(x, -22)): arrow(s)
        wound(s)
    return draw


def place():
    s = case('deploy_inv_unloadedharpoon', 'three', 'cloth2', ground=wooden_case)
    with part(s, 'spr_deploy_inv_unloadedharpoon', **GUN): gun(s)
    answer(s, 'anm_deploy_inv_unloadedharpoon_hh_arrow', nothing, wide=120, high=60, **ARROW)
    answer(s, 'anm_deploy_inv_unloadedharpoon_hh_rope', nothing, wide=90, **YARN)
    film(s, 'anm_deploy_inv_unloadedharpoon_use_arrow_first', arrow, **ARROW)
    film(s, 'anm_deploy_inv_unloadedharpoon_use_rope', yarn, **YARN)
    film(s, 'anm_deploy_inv_unloadedharpoon_use_arrow', with_yarn, wound, *map(slides_in, in_steps(250, 112)),
        starts=(0, .3, *(.5 + .05 * i for i in range(8))), **GUN)
    s.moves('anm_deploy_inv_unloadedharpoon_use_arrow', items.harpoon_arrow, (0, ARROW['x'], ARROW['y']), (.2, 0, -130), (.48, 250,
        GUN['y'] - 22), at=MIDDLE, size=1.28, end=.52)
    with part(s, 'spr_deploy_inv_unloadedharpoon_harpoon', **GUN): loaded(s)
    s.save()


place()

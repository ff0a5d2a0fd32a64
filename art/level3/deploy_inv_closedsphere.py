"""The closed sphere. Its key turns the shell away, and under it shine more signs than anybody wants. One after
the other wakes it; the plate beside it shows which is next."""
import items
import signs
from near import *

s = case('deploy_inv_closedsphere', 'three', 'cloth2')
X, Y, R = -66, 8, 166
AT = dict(x=X, y=Y)
TEAL, GLASS = '#9ffcf0', '#1c3a48'
COLOURS = TEAL, '#ffe39a', '#c8b4ff', '#ffb89a'


def shell(s):
    """Of violet metal, in two halves."""
    s.disc(0, 0, R, '#5c4a78', None, 3)
    for turn in range(0, 360, 45):
        with s.g(turn=turn + 22): s.solid('M0 -150L13 -126L0 -102L-13 -126Z', 'gold', 1.6)
    s.wire(circle(R - 8), 7, 'gold')
    s.wire(f'M{-R + 4} 0Q0 54 {R - 4} 0', 15, 'gold')
    s.wire(f'M0 {-R + 4}Q-54 0 0 {R - 4}', 15, 'gold')


def lock(s):
    s.disc(-14, 16, 62, 'gold', None, 2.4)
    s.disc(-14, 16, 50, '#46365e', None, 2)
    s.solid(items.star(34, 15, 4, -14, 16), INK, 1.4)
    s.p(circle(16, -14, 16), INK)


def within(s):
    """The shell has gone, and there are signs all over."""
    s.disc(0, 0, R, 'gold', None, 3)
    s.oval(0, 0, R - 10, None, s.round('#3f8088', '#24505e', GLASS), INK, 3)
    s.glow(-40, -60, 120, 90, TEAL, .3)


def spots():
    """In rings, and a little off them."""
    rnd = random.Random(12)
    for r, count in ((0, 1), (45, 6), (89, 12), (131, 18)):
        for i in range(count):
            x, y = items.polar(r, i * 360 / count + r * .3)
            yield x + rnd.uniform(-3, 3), y + rnd.uniform(-3, 3), rnd.uniform(-24, 24), rnd.choice(COLOURS)


SPOTS = list(spots())
WHERE = dict(zip((11, 23, 30, 14, 35, 26), signs.WANTED))


def sign(s, i, draw):
    x, y, turn, colour = SPOTS[i]
    with s.g(at=(x, y), turn=turn, scale=.86): draw(s, colour)


def others(s):
    within(s)
    for i in range(len(SPOTS)):
        if i not in WHERE: sign(s, i, signs.OTHERS[i * 5 % len(signs.OTHERS)])


def opening(part):
    """The shell draws back to both sides."""
    def draw(s):
        others(s)
        for side in (-1, 1):
            with s.inside(rect(side * R * part, -200, side * 200, 200)): shell(s)
    return draw


def rect(a, b, c, d): return [(a, b), (c, b), (c, d), (a, d)]


def key_in(s):
    shell(s)
    lock(s)
    s.lay(items.sphere_key, -14, -10, 1.3)


def awake(s, light=1):
    within(s)
    s.glow(0, 0, R, None, TEAL, .9 * light)


def shut(s):
    shell(s)
    lock(s)


with part(s, 'spr_deploy_inv_closedsphere_body', **AT): shell(s)
with part(s, 'anm_deploy_inv_closedsphere_mini_ho_symbols_statics', **AT): others(s)
for i, draw in WHERE.items():
    with part(s, f'spr_closedsphere_ho_item{signs.WANTED.index(draw) + 1}_1', **AT): sign(s, i, draw)
answer(s, 'anm_deploy_inv_closedsphere_hh_use_key', lock, wide=90, **AT)
film(s, 'anm_deploy_inv_closedsphere_use_key_open_sphere', key_in, shut, *map(opening, in_steps(.05, 1)),
    others, starts=(0, .3, *(.42 + .05 * i for i in range(8)), .86), **AT)
film(s, 'anm_deploy_inv_closedsphere_sphere_on', others, lambda s: awake(s, .5), awake, **AT)
with part(s, 'anm_deploy_inv_closedsphere_sphere_activated_statics', **AT): awake(s, .5)
with part(s, 'spr_deploy_inv_closedsphere_forceshieldsphere', **AT): s.lay(items.force_sphere, 0, 6, 2)
with part(s, 'spr_closedsphere_panel', 214, 8): plate(s)
s.save()

task = Sheet(400, 60)
for i, (spot, draw) in enumerate(WHERE.items()):
    with task.g(f'item{i + 1}'), task.g(at=(30 + i * 66, 30), scale=1.2): draw(task, SPOTS[spot][3])
save_beside(task, 'inv_deploy/inv_closedsphere/task/signs.svg')

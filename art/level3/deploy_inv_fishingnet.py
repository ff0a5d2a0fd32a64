"""The fishing net, as it came up: full of what the sea has kept. Once all that is wanted is out, the rest goes back."""
import items
import search
import things
from near import *

s = case('deploy_inv_fishingnet', 'three', 'cloth2')
AT = dict(x=-62, y=6)
SACK = 'M-40 -176Q-90 -150 -150 -120Q-222 -40 -204 70Q-170 168 -20 172Q140 176 192 84Q224 -30 150 -120Q90 -150 40 -176Z'
# What is wanted, where it lies, how large, which way, and its look.
WANTED = ((things.bottle, -96, -18, 1, 116, dict(col='#3f7cb4')), (things.fish, 92, 92, 1, -24, {}),
    (things.anchor, 4, 36, .94, 32, {}), (things.shell, 128, -62, .74, -20, {}), (things.key, -40, 122, .96, 16, {}),
    (things.coin, -152, 66, .66, 0, dict(m='copper')), (things.starfish, 40, -104, .74, 14, {}),
    (items.liftman_badge, 146, 22, .6, -30, {}))
NOT_HERE = (things.bottle, things.fish, things.anchor, things.shell, things.key, things.coin, things.coins, things.star,
    things.starfish, things.symbol, things.ship_bottle, things.crest, things.button, things.watch, things.compass)


def mesh(s, gap, w, colour='#e6cf9c'):
    for i in range(-12, 13):
        for k in (-1, 1): s.p(f'M{i * gap - 200 * k} -200L{i * gap + 200 * k} 200', 'none', INK, w + 2.2)
        for k in (-1, 1): s.p(f'M{i * gap - 200 * k} -200L{i * gap + 200 * k} 200', 'none', colour, w)


def wide_mesh(s):
    """Over what is looked for: fine cords, far apart, that bulge with the catch."""
    for i in range(-3, 4):
        for k in (-1, 1):
            x = i * 96
            d = f'M{x - 190 * k} -190Q{x + 34 * i * .5:.0f} 0 {x + 190 * k} 190'
            s.p(d, 'none', INK, 3, .45)
            s.p(d, 'none', '#f0dcae', 1.8)


def rim(s):
    s.wire(SACK, 8, '#d3b47c')
    for x, y in ((-204, 70), (-120, 150), (-20, 172), (110, 152), (192, 84)): s.disc(x, y, 13, '#d0563c', None, 1.6)
    s.wire('M-44 -174Q0 -158 44 -174', 9, '#d3b47c')


def caught():
    """Seaweed, and all that nobody asked for."""
    s.p(SACK, s.down('#8aa596', '#4d6a64'))
    floor = search.Floor(s, -200, -160, 400, 330)
    floor.stuff(26, 40, 7, without=NOT_HERE)
    s.p(SACK, '#bcd4c8', op=.2)  # wet, and in the light: what is dark is still told apart


with part(s, 'spr_deploy_inv_fishingnet_light', **AT): s.shadow(0, 150, 230, 40, .8)
with part(s, 'spr_deploy_inv_fishingnet_net', **AT):
    s.p(SACK, '#4a3c28', op=.5)
    with s.inside(SACK): mesh(s, 34, 4)
    rim(s)
with part(s, 'spr_fishingnet_catch', **AT):
    with s.inside(SACK): caught()
for i, (thing, x, y, size, turn, look) in enumerate(WANTED):
    with part(s, f'spr_fishingnet_ho_item{i + 1}_1', **AT): s.lay(thing, x, y, size, turn, **look)
with part(s, 'spr_fishingnet_mesh', **AT):
    with s.inside(SACK): wide_mesh(s)
    rim(s)
with part(s, 'spr_fishingnet_panel', 226, 8): plate(s)
with part(s, 'spr_fishingnet_win'): s.lay(items.liftman_badge, 0, 0, 1.8)
s.save()

task = Sheet(800, 90)
for i, (thing, x, y, size, turn, look) in enumerate(WANTED):
    with task.g(f'item{i + 1}'): task.fit(thing, 45 + i * 90, 45, 72, **look)
save_beside(task, 'inv_deploy/inv_fishingnet/task/things.svg')

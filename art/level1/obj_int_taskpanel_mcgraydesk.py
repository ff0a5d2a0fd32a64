"""The panel of that search: four boxes, each with the outlines of three things on its lid and a piece of the photograph
in it."""
import items
import mcgraydesk as own
import panels
import things
from kit import *

s = Sheet(760, 100)


def piece(k, x):
    with s.g(at=(x, 50), scale=.76), s.g(at=(60 if k % 2 else -60, 50 if k < 3 else -50)): own.piece(s, k)


def front(_, x): s.mark(f'M{x - 80} 14h160v72h-160Z', '#e3b452', 1.6, .7)


def silhouette(thing, x, y, turn):
    """Burnt into the wood: dark, with a light edge below."""
    w, h, mx, my = size_of(thing)
    if turn == 90: w, h, mx, my = h, w, -my, mx
    k = min(50 / w, 60 / h)
    for down, colour in ((1.6, '#e0a468'), (0, '#1c0d0a')):
        with s.g(at=(x - mx * k, y - my * k + down), turn=turn): s.shadow_of(thing, 0, 0, k, 1, colour)
    if thing is own.floppy:  # else it is any square
        for a, b, c, e in ((-11, -22, 13, -7), (-15, 3, 15, 22)): s.p(rect(x + a, y + b, x + c, y + e), '#a06c46')
        s.p(rect(x + 3, y - 20, x + 9, y - 9), '#1c0d0a')


panels.boxes(s, 'mcgraydesk', '#3d2418', ('#0c0708', '#4a1c26'), '#7b4c2e', piece, front)
SOUGHT = dict(triangle=own.set_square, spoon=things.spoon, clamp=own.clamp, origami=own.paper_bird,
    wineglass=own.wine_glass, cake=own.cake, stamp=own.rubber_stamp, crystal=items.crystal, floppydisk=own.floppy,
    airplane=own.plane, magnifier=items.magnifier, totem=own.totem)
LYING = dict(spoon=90, magnifier=20, clamp=0)
for i, (name, thing) in enumerate(SOUGHT.items()):
    x = panels.BOXES[1 + i // 3] + 55 * (i % 3 - 1)
    with s.g(f'spr_mcgraydesk_{name}_shadow'): silhouette(thing, x, 50, LYING.get(name, 0))
s.save()

"""The panel of that search: four boxes, each with three names on its lid and a piece of the photograph in it."""
import mcgraydesk as own
import panels
from kit import *

s = Sheet(760, 100)


def piece(k, x):
    with s.g(at=(x, 50), scale=.76), s.g(at=(60 if k % 2 else -60, 50 if k < 3 else -50)): own.piece(s, k)


def front(_, x): s.mark(f'M{x - 80} 14h160v72h-160Z', '#e3b452', 1.6, .7)


panels.boxes(s, 'mcgraydesk', '#3d2418', ('#0c0708', '#4a1c26'), '#7b4c2e', piece, front)
for k, names in enumerate(('triangle spoon clamp', 'origami wineglass cake', 'stamp crystal floppydisk',
        'airplane magnifier totem'), 1):
    for row, name in enumerate(names.split()):
        with s.g(f'spr_mcgraydesk_{name}_shadow'):
            x, y = panels.BOXES[k], 23 + 27 * row
            s.solid([(x - 78, y - 11), (x + 78, y - 11), (x + 82, y), (x + 78, y + 11), (x - 78, y + 11), (x - 82, y)],
                '#2c1a14', 1.4)
            s.mark(f'M{x - 74} {y - 8}H{x + 74}M{x - 74} {y + 8}H{x + 74}', '#e3b452', 1.2, .6)
s.save()

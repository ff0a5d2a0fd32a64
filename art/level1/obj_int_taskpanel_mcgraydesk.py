"""The panel of that search: four boxes, each with three names on its lid and a piece of the photograph in it."""
import mcgraydesk as own
from kit import *

s = Sheet(760, 100)
MIDDLES = [110 + 180 * k for k in range(4)]

with s.g('grd_mcgraydesk_panel'):
    s.solid('M10 4H750V96H10Z', '#3d2418', 2.4)
    s.mark('M14 8H746V92H14Z', '#e3b452', 2, .7)
    for x in MIDDLES: s.p(f'M{x - 86} 8h172v84h-172Z', s.down('#0c0708', '#4a1c26'), INK, 2)
for k, x in enumerate(MIDDLES, 1):
    with s.g(f'spr_mcgraydesk_photo_panel_{k}'):
        with s.g(at=(x, 50), scale=.76), s.g(at=(60 if k % 2 else -60, 50 if k < 3 else -50)): own.piece(s, k)
for k, x in enumerate(MIDDLES, 1):
    with s.g(f'spr_mcgraydesk_shadowbox{k}'):
        s.solid(f'M{x - 86} 8h172v84h-172Z', '#7b4c2e', 2)
        s.mark(f'M{x - 80} 14h160v72h-160Z', '#e3b452', 1.6, .7)
for k, names in enumerate(('triangle spoon clamp', 'origami wineglass cake', 'stamp crystal floppydisk',
        'airplane magnifier totem')):
    for row, name in enumerate(names.split()):
        with s.g(f'spr_mcgraydesk_{name}_shadow'):
            x, y = MIDDLES[k], 23 + 27 * row
            s.solid([(x - 78, y - 11), (x + 78, y - 11), (x + 82, y), (x + 78, y + 11), (x - 78, y + 11), (x - 82, y)],
                '#2c1a14', 1.4)
            s.mark(f'M{x - 74} {y - 8}H{x + 74}M{x - 74} {y + 8}H{x + 74}', '#e3b452', 1.2, .6)
s.save()

"""The miniature: a drawing of the painting in the hall, before and after it gets its three colours."""
import items
from views import *

NAME = 'deploy_inv_paintingminiatureext'
X, Y, K = 320, 210, 3.7
COLOURS = dict(zip(('white', 'yellow', 'green'), items.PAINTS))
# The canvas, its ground, and the crown of the tree.
PARTS = dict(white='M-38 -30H38V10Q10 16 -10 8T-38 14Z', green='M-38 16Q-10 4 14 14T38 9V30H-38Z',
    yellow='M-25 -8a25 20 0 1 0 50 0a25 20 0 1 0 -50 0Z')


def painted(colour, strong=1):
    """Laid on with a broad brush, so that the drawing shows through."""
    with s.g(at=(X, Y), scale=K): s.p(PARTS[colour], COLOURS[colour], op=strong)


s = case(NAME, 'extra', 'wall', .15)
with s.g(f'spr_{NAME}_body'):
    s.shadow(X + 14, Y + 43 * K, 200, 18, .5)
    s.lay(items.miniature, X, Y, K, high=1.6, painted=False)
for colour in PARTS:
    with s.g(f'anm_{NAME}_{colour}_hh'):
        for op in (0, .7, 0):
            with s.still(): painted(colour, op + .01)
    with s.g(f'anm_{NAME}_{colour}'):
        x, y = dict(white=(-26, -22), yellow=(0, -8), green=(20, 20))[colour]
        with s.still(): s.lay(items.paint, X + x * K, Y + y * K - 40, 1.5, 160, colour=COLOURS[colour])
        with s.still():
            painted(colour, .55)
            s.lay(items.paint, X + (x + 14) * K, Y + y * K - 30, 1.5, 160, colour=COLOURS[colour])
        with s.still(): painted(colour, .8)
with s.g(f'spr_{NAME}_miniatureandpaintsext'):
    s.lay(items.miniature, X, Y, K, high=0)
s.save()

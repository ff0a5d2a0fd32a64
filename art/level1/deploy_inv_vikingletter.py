"""The letter of the Vikings, unfolded."""
from views import *

NAME = 'deploy_inv_vikingletter'
s = case(NAME, 'one')
with s.g(f'grd_{NAME}_sheet'):
    s.shadow(330, 214, 330, 210, .5)
    edge = random.Random(4)
    rough = [(40 + i * 28 + edge.uniform(-4, 4), 24 + edge.uniform(-5, 5)) for i in range(21)]
    rough += [(604 + edge.uniform(-7, 4), 50 + i * 28) for i in range(13)]
    rough += [(600 - i * 28 + edge.uniform(-4, 4), 396 + edge.uniform(-6, 5)) for i in range(21)]
    rough += [(36 + edge.uniform(-4, 7), 370 - i * 28) for i in range(13)]
    s.p(smooth(rough, True), s.slant('#f3e2b6', '#e0c78f', '#b8945c'), INK, 3)
    with s.inside(smooth(rough, True)):
        for x, y, rx, ry in ((90, 70, 110, 80), (560, 350, 130, 90), (520, 60, 90, 60), (80, 360, 90, 70)):
            s.glow(x, y, rx, ry, '#8a5a2c', .4)
        for y in (138, 282):  # where it was folded
            s.p(f'M30 {y}H610', 'none', '#8a6636', 3, .5)
            s.p(f'M30 {y + 3}H610', 'none', '#fff6d8', 2, .8)
    for i in range(12):
        for y, k in ((44, 0), (358, 5)):
            if y > 300 and 3 < i < 8: continue  # there it is folded again
            with s.g(at=(70 + i * 43, y), scale=.46): s.p(SIGNS[(i * 5 + k) % 12], 'none', '#7c2a1c', 5, .85)
with s.g(f'obj_{NAME}_letter_close'):
    s.p('M250 349H390L404 371L390 393H250L236 371Z', s.slant('#a5322c', '#7a1d1a'), INK, 2.6)
    s.p('M254 354H386L396 371L386 388H254L244 371Z', 'none', '#e8b850', 1.6)
s.save()

"""Everybody from the side, and all poses."""
from figures import *

s = Sheet(2640, 2090)
s.p([(0, 0), (s.w, 0), (s.w, s.h), (0, s.h)], s.down('#24405e', '#46688a', '#7f9fb6'))


def show(x, y, text, how, scale=.4):
    """Somebody, and the words that draw them."""
    s.put(f'<text x="{n(x)}" y="{n(y - 74)}" font-size="20" fill="#fff4dc" text-anchor="middle">{text}</text>')
    with s.g(at=(x, y), scale=scale): how()


for column, who in enumerate(BODY): show(130 + 262 * column, 110, who, lambda: side(s, who))
WHO = dict(floor='anna', kneel='james', sit='brown', desk='dark')
for column, pose in enumerate(one for one in SIDE if one not in ('stand', 'lie')):
    who = WHO.get(pose, ('james', 'brown', 'dark', 'anna', 'guard')[column % 5])
    show(150 + 280 * column, 810, f"side(s, '{who}', '{pose}')", lambda: side(s, who, pose, 'talk'))
for column, who in enumerate(('anna', 'brown', 'dark', 'guard')):
    show(150 + 640 * column, 1530, f"lie(s, '{who}')", lambda: lie(s, who))
show(300, 1700, "scale=(-1, 1), side(s, 'keeper', 'sit', ahead=True)",
    lambda: side(s, 'keeper', 'sit', ahead=True), (-.34, .34))
for column, how in enumerate(BARE):
    show(720 + 138 * column, 1750, f"'{how}'", lambda: hand(s, SKIN['brown'], how), 1.1)
    show(720 + 138 * column, 1960, '', lambda: hand(s, RED, how), .8)
for column, pose in enumerate(('down', 'hip', 'out', 'up', 'ahead')):
    show(1560 + 230 * column, 1700, f"stand(s, .., ('{pose}', ..))", lambda: stand(s, 'anna', arms=(pose, 'down')), .26)
s.save()

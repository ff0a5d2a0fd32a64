"""The icon of the window, and of the menu that starts the game."""
from ui import *

s = Sheet(128, 128)
with s.g('logo', at=(64, 64)):
    s.p(disc(63, 16), INK)
    bevel(s, disc(61, 16), disc(52, 16))
    bevel(s, disc(52, 16), disc(48, 16), BRASS, .4, -.3)
    s.p(disc(48, 16), s.round('#2a5f86', '#14304f', '#0a1226'), INK, 2)
    keyhole(s, 0, 23, .74)
    with s.g(at=(-40.5, -36), scale=.72):
        for edge in (9, 0):
            for pts, half in (([(56, 52), (93, 2)], [4.6, 6]), stem(95, 9.6, 0, 100, 7), stem(17, 7.4, 0, 100, -7),
                    ([(17, 2), (56, 54)], [9, 9])):
                ridge(s, pts, half, FROST, edge=edge)
s.save()

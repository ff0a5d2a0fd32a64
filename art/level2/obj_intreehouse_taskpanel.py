"""The panel of that search: pictures instead of names, each on a card. It is as wide as the bar behind it, and its ends
hide the cards that wait."""
import items
import panels
import things
import toys
from kit import *

s = Sheet(1400, 100)
WANTED = dict(bear=toys.bear, bird=toys.bird, cloud=toys.cloud, horse=things.horse, lolipop=toys.lollipop,
    mask=toys.mask, racket=toys.racket, shell=things.shell, shiep=toys.ship, sphere=toys.ball, zebra=toys.zebra,
    tombchestkey=items.tomb_key)

with s.g('grd_intreehouse_taskpanel'): panels.plate(s, 4, 708, '#54301f')
with s.g('grd_intreehouse_taskpanel_ends'):
    for x, wide in ((0, 50), (646, 66)):
        s.solid(f'M{x} 2h{wide}v96h{-wide}Z', '#6d4029', 2.4)
        s.mark(f'M{x + 7} 10h{wide - 14}v80h{14 - wide}Z', '#e3b452', 2, .8)
        s.disc(x + wide / 2, 50, 8, 'brass', None, 1.6)
panels.cards(s, 'intreehouse', WANTED, '#d8c8a2', 58)
s.save()

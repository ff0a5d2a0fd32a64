"""The panel of that search: pictures instead of names, each on a card. It is as wide as the bar behind it, and its ends
hide the cards that wait."""
import items
import things
import toys
from kit import *

s = Sheet(1400, 100)
WANTED = dict(bear=toys.bear, bird=toys.bird, cloud=toys.cloud, horse=things.horse, lolipop=toys.lollipop,
    mask=toys.mask, racket=toys.racket, shell=things.shell, shiep=toys.ship, sphere=toys.ball, zebra=toys.zebra,
    tombchestkey=items.tomb_key)

with s.g('grd_intreehouse_taskpanel'):
    s.solid('M4 4H708V96H4Z', '#54301f', 2.4)
    s.mark('M9 9H703V91H9Z', '#e3b452', 2, .7)
with s.g('grd_intreehouse_taskpanel_ends'):
    for x, wide in ((0, 50), (646, 66)):
        s.solid(f'M{x} 2h{wide}v96h{-wide}Z', '#6d4029', 2.4)
        s.mark(f'M{x + 7} 10h{wide - 14}v80h{14 - wide}Z', '#e3b452', 2, .8)
        s.disc(x + wide / 2, 50, 8, 'brass', None, 1.6)
for i, (name, thing) in enumerate(WANTED.items()):
    with s.g('spr_intreehouse_taskpanel_' + name):
        x = 660 + i * 60
        s.solid(f'M{x - 52} 12H{x + 52}V88H{x - 52}Z', '#d8c8a2', 1.8)
        s.fit(thing, x, 50, 58)
s.save()

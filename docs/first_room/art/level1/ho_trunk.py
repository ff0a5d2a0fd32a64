"""The trunk from above: what an attic keeps."""
import things
from kit import *
from search import Floor

wanted = things.spoon, things.watch, things.candle
s = Sheet()
with s.g('ho_trunk'):
    s.p('M0 0H1366V768H0Z', s.round((0, '#5a4030', 1), (1, '#1c1210', 1)))
    floor = Floor(s, 190, 76, 986, 560)
    for thing, x, y, size, turn in ((things.fiddle, 420, 300, 2, -30), (things.tricorn, 900, 260, 2, 12),
            (things.open_book, 660, 470, 1.9, 8), (things.lantern, 1060, 480, 1.8, 20)):
        floor.lay(thing, x, y, size, turn)
    floor.stuff(60, 50, seed=1, without=wanted + tuple(floor.own))
    with s.g('grm_trunk_attic'): s.solid('M250 80L300 40V62H350V98H300V120Z', 'brass')
for name, thing, x, y, turn in zip(('spoon', 'watch', 'candle'), wanted, (540, 760, 980), (330, 380, 360), (40, 0, 110)):
    with s.g('spr_trunk_' + name): s.lay(thing, x, y, 1.2, turn)
with s.g('spr_trunk_win'): s.lay(things.candle, 683, 384, 3)
s.save()

"""What the map lies on: a table in the colours of each chapter."""
from ui import *

s = Sheet(1366, 4 * 768)
for i, chapter in enumerate(('one', 'two', 'three', 'extra')):
    wood = CHAPTER[chapter]['wood']
    with told(s, f'table_{i + 1}', (0, 768 * i), box=(0, 768 * i, 1366, 768)), s.inside('M0 0H1366V768H0Z'):
        s.p('M0 0H1366V768H0Z', wood[1])
        for y in range(-20, 800, 96): s.board((-20, y + 48), (1400, y + 48), 94, wood, .3, seed=y + i)
        s.glow(683, 340, 760, 460, CHAPTER[chapter]['lamp'][3], .3)
        s.p('M0 0H1366V768H0Z', s.round((0, '#000000', 0), (.62, '#000000', .16), (1, '#000000', .76)))
s.save()

"""What the card of an achievement shows."""
from medals import *

OTHER = dict(fin_get3object_ho_3seconds='get3object_ho_3seconds', fin_get3object_ho_5seconds='get3object_ho_5seconds',
    fin_get3object_ho_10seconds='get3object_ho_10seconds', fin_1ho_1minutes='fin_1ho_1minute')
s = Sheet(72 * len(MEDALS), 72, 3)
for i, name in enumerate(MEDALS):
    with told(s, OTHER.get(name, name), (72 * i + 36, 36), box=(72 * i, 0, 72, 72)): medal(s, name)
s.save()

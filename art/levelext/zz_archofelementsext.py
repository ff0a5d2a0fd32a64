"""The arch from near: three hollows want earth, fire and water. Before it a crystal glows in the embers."""
import items
import rm_undergroundlakeext as room
import shade
import undergroundlake as lake
from kit import *

s = room.s = lake.sheet(room.COLOURS, 760, 520, water='wall')
ARCH, SIZE, HOT = (380, 446), .88, (690, 436)


def there(draw, *look):
    with s.g(at=ARCH, scale=SIZE): draw(*look)


def embers():
    x, y = HOT
    s.glow(x, y + 16, 110, 60, '#ff7a2c', .8)
    s.oval(x, y + 26, 58, 20, s.round('#ffd86c', '#f06a1c', '#4a140a'), '#1a0a06', 3)


def stone_comes(name):
    """From above into its hollow, which then shines."""
    (x, y), thing, _ = room.ELEMENTS[name]
    for up, size in in_steps((-60, 1.3), (0, 1)):
        with s.still(None, (0, up * SIZE)): there(lambda: s.lay(thing, x, y + up, size))
    with s.still(): there(room.stone_in, name)


def pincers(x, y, crystal):
    if crystal: s.lay(items.lava_crystal, x, y, .8, high=0)
    s.lay(items.pincers, x + 4, y - 54, 1.3, 180)


with s.g('zz_archofelementsext'):
    room.nearer(330, 9)
    lake.shore(s, [(-10, 404), (90, 396), (200, 414), (380, 420), (560, 410), (680, 392), (770, 398)], 540, 64, .5)
    shade.pool(s, 380, 250, 70, .9)
    s.glow(380, 320, 420, 300, '#6cd0ff', .4)
    s.glow(380, 480, 330, 60, '#8ae4ff', .5)
    there(room.gate)
    with s.g('spr_archofelementsext_stones'): there(room.arch)
    for x in (268, 492): s.glow(x, 350, 60, 150, '#8ae4ff', .5)
    s.glow(*HOT, 230, 170, '#ff8a3c', .5)
    lake.moss_patch(s, 140, 466, 110, 3)
    embers()
with s.g('vid_archofelementsext_lightning'):
    for phase in range(4):
        with s.still(): there(room.lightning, phase)
with s.g('spr_archofelementsext_mtruneext'): s.lay(items.rune, 62, 448, .9, -8)
with s.g('anm_archofelementsext_use_pliers'):
    for crystal, way in ((False, (-70, 0)), (True, (0, -70))):
        for up in in_steps(*way, steps=6):
            with s.still(None, (0, up)): pincers(HOT[0], HOT[1] + up, crystal)
with s.g('spr_archofelementsext_lavacrystalext'): s.lay(items.lava_crystal, *HOT, .8, high=0)
for name, word in (('fire', 'fire'), ('earth', 'sheet'), ('water', 'woter')):
    (x, y), _, colour = room.ELEMENTS[name]
    room.answers('anm_archofelementsext_hh_' + word, lambda: there(room.hollow, name),
        lambda: there(s.glow, x, y, 80, 80, colour, .9))
    with s.g('anm_archofelementsext_use_' + word): stone_comes(name)
with s.g('anm_archofelementsext_light_stone'):
    with s.still(): there(lambda: [room.stone_in(name) for name in room.ELEMENTS])
    with s.still(): there(room.all_lit)
s.save()

"""What lies in the bar, each on its plate, and how it looks there when it has changed."""
import items
import ui
from kit import *
from level1 import items as earlier

# Its name behind inv_, the thing, which way it lies, and how far it has got. In the order in which they are found, so
# that neighbours have plates of two colours. What opens has a plus at its upper right: nothing else should lie there.
ITEMS = (('annaticket_lvl2', earlier.ticket, -16, dict(message=True)), ('brownflashlight_lvl2', earlier.flashlight, -35),
    ('theoneamuletphoto_lvl2', earlier.amulet_photo, -4), ('pickaxe', items.pickaxe, 24),
    ('brokenhoisttongs', items.tongs, 0, dict(broken=True)), ('frescofigurine', items.bear, 0),
    ('oil', items.oil, 0), ('vikinglocket', items.locket, 0), ('bonedagger', items.bone_dagger, -40),
    ('jerkedmeat', items.meat, 8), ('tongshalf', items.tongs_half, 0), ('ancientcompass', items.compass, 0,
        dict(lid=True)), ('vikingscoin', items.coin, 0), ('canonsymbol', items.cannon, 0),
    ('wiper', items.wiper, -38), ('cloth_lvl2', items.cloth, 0), ('oldtorch', items.torch, -28),
    ('burningtorch', items.torch, 12, dict(head='burning')), ('navigationamulet', items.star, 0),
    ('compassarow', items.needle, 35), ('bearamulet', items.paw, 0), ('chainplate', items.chainplate, 0),
    ('locationscale', items.scale, 0), ('vikingsbracelet', items.bracelet, 0), ('cipher', items.cipher, -10),
    ('bonekey', items.bone_key, 40), ('halfofamulet1', items.amulet, 0, dict(part=1)), ('mysteriouscasket',
        items.casket, 0), ('fang', items.fang, 0), ('crystaleye', items.eye, 0), ('hookneedle', items.hook, 0),
    ('halfofamulet2', items.amulet, 0, dict(part=2)),
    ('brownticket_lvl2', earlier.ticket, -16, dict(colour=earlier.GREEN, message=True)),
    ('stunningdevice_lvl2', earlier.stun_device, 0), ('mcgrayfounderphoto_lvl2', earlier.founder_photo, 5),
    ('nanoscredriver_lvl2', earlier.nano_screwdriver, -35), ('familynecklace', items.necklace, 0),
    ('artificialflowers', items.flowers, 0), ('greenland', items.greenland, 0), ('angelfigurine', items.angel, 0),
    ('paletteknife', items.palette_knife, -35), ('brokenstunningdevice', items.stunner, 0),
    ('heirsignet', items.signet, 0), ('laserswbase', items.saw_base, 0), ('eternallifesymbol', items.eternal_life, 0),
    ('tombchestkey', items.tomb_key, 40), ('ireland', items.ireland, 0), ('mcgrayflag', items.flag, 0),
    ('developer', items.developer, 0), ('tombtile', items.tile, 0), ('harnessingsdecoration', items.harness, 0),
    ('lasercrystal', items.laser_crystal, 35), ('memorialtablet', items.tablet, 0), ('mcgraydrawing', items.tube, 32),
    ('switch', items.switch, 0), ('ancientlatch_lvl2', earlier.latch, 0), ('witchstaff', items.staff, -24),
    ('totempiece', items.nose, 0), ('silverswindingupkey', items.winding_key, 0), ('owlwings', items.owl_wings, 0),
    ('timesymbol', items.time_sign, 0), ('reparativestone', items.stone, 0), ('symboloflife', items.life_sign, 0),
    ('witchwater', items.water, 0))

# What an item becomes: its own name, the picture's, and how it looks then. Its plate stays.
CHANGED = (('brokenhoisttongs', 'hoisttongs_1', dict(lone=True)), ('brokenhoisttongs', 'hoisttongs', {}),
    ('ancientcompass', 'compass_2', dict(inside=('coin',))), ('ancientcompass', 'compass_3', {}),
    ('ancientcompass', 'compass_4', dict(inside=('scale',))),
    ('ancientcompass', 'compass', dict(inside=('scale', 'needle'))),
    ('oldtorch', 'torch_lvl2_2', dict(head=None)), ('oldtorch', 'torch_lvl2_3', dict(head='new')),
    ('oldtorch', 'torch_lvl2', dict(head='oiled')), ('mysteriouscasket', 'mysteriouscasket_2', dict(fang_in=False)),
    ('mysteriouscasket', 'mysteriouscasket_4', dict(fang_in=False, halves=(1, 2), lid=False)),
    ('witchstaff', 'reparativestaff_2', dict(held=None)), ('witchstaff', 'reparativestaff', dict(held='mends')))
OTHERS = (('laserswbase', 'lasersaw', items.laser_saw, 0), ('mcgraydrawing', 'forestmap_2', items.forest_map, -6,
    dict(seen=False)), ('mcgraydrawing', 'forestmap', items.forest_map, -6))

# What is gathered piece by piece: the item, the thing, and its pieces. Each flies into the bar as the picture beside
# it, the others as the item itself.
PIECES = (('leverpiece33', items.lever, dict(leverpiece1='leverpiece13', leverpiece2='leverpiece23', leverpiece3='')),
    ('ship22', items.ships, dict(ship1='ship12', ship2='')),
    ('chestofdrawersamules22', items.wolf, dict(chestofdrawersamules1='chestofdrawersamules12',
        chestofdrawersamules2='')),
    ('panelpicturepiece33', items.panel, dict(panelpicturepiece1='', panelpicturepiece2='panelpicturepiece23',
        panelpicturepiece3='')))

# Plates come in five colours, one after the other; these things would not be seen on theirs.
PLATES = dict(canonsymbol=0, navigationamulet=1, developer=4, laserswbase=2, brokenstunningdevice=3, oldtorch=0,
    witchstaff=2, chainplate=3)

ACROSS, ROOM = 12, 70
s = Sheet(100 * ACROSS, 100 * 9)
cells = iter((50 + 100 * (i % ACROSS), 50 + 100 * (i // ACROSS)) for i in range(ACROSS * 9))
plates = {name: i for i, (name, *_) in enumerate(ITEMS + PIECES)} | PLATES


def plate(name, at):
    with s.g(at=at): ui.item_plate(s, plates[name])


def as_wide(at):
    """The bar lays all parts of an item on its middle. So each has to reach as far as the plate, unseen."""
    s.oval(at[0], at[1] + 1.5, 48.5, None, INK, op=.01)


def lay_part(whole, part, at, room=ROOM):
    """Where it is in the whole thing: that is measured, only the part is drawn."""
    s.fit(lambda on: (whole if isinstance(on, Ruler) else part)(on), *at, room)


def item(picture, of, thing, turn=0, look={}):
    at = next(cells)
    with s.g('inv_' + picture):
        plate(of, at)
        s.fit(thing, *at, ROOM, turn, **look)
    return at


def gathered(name, thing, pieces):
    """The bar shows faintly what is still missing, and at the upper right how much is there."""
    def lay(what, at): lay_part(thing, what, (at[0] - 3, at[1] + 5), 64)

    def waiting(picture):
        at = next(cells)
        with s.g('inv_' + picture):
            plate(name, at)
            with s.g(op=.25): lay(thing, at)
            if picture != name: lay(piece, at)
        return at
    at = waiting(name)
    for i, (each, flying) in enumerate(pieces.items(), 1):
        piece = lambda on: thing(on, i)
        with s.g('spr_' + each):
            as_wide(at)
            lay(piece, at)
        if flying: waiting(flying)


def parts(name, at, whole, of):
    for each, part in of.items():
        with s.g(f'spr_{name}_{each}'):
            as_wide(at)
            lay_part(whole, part, at)


for name, *thing in ITEMS:
    at = item(name, name, *thing)
    if name == 'laserswbase': parts(name, at, items.saw_base, items.SAW)
    if name == 'mysteriouscasket': parts(name, at, items.casket, items.CASKET)
    if name != 'theoneamuletphoto_lvl2': continue
    with s.g('anm_' + name):
        for turn in (-7, 0, 7, 0):
            with s.still():
                as_wide(at)
                s.lay(earlier.ringing, at[0] - 30, at[1] - 28, .8, turn)
for one in PIECES: gathered(*one)
kinds = {name: more for name, *more in ITEMS}
for of, picture, look in CHANGED: item(picture, of, *kinds[of][:2], look)
for of, picture, *thing in OTHERS: item(picture, of, *thing)
s.save()

"""What lies in the bar, each on its plate, and how it looks when it has changed."""
import cast
import items
import office
import things
import ui
from kit import *

# Its name behind inv_, the thing, which way it lies, and how far it has got.
ITEMS = (('brownaccesscard', office.access_card, -6, dict(who='brown')),
    ('annaaccesscard', office.access_card, -6), ('qvamulet', office.amulet, 0),
    ('jamesaccesscard', office.access_card, -6, dict(who='james')), ('inkpot', things.inkpot, 0),
    ('zirnelreport', office.report, 0), ('annabag', items.handbag, 0, dict(open=False)),
    ('annaticket', items.ticket, -16), ('nailscissors', items.nail_scissors, 20),
    ('brownflashlight', items.flashlight, -35), ('jamesconnector', things.james_connector, -8),
    ('fireextinguisher', items.extinguisher, 0), ('chainwithanchor', items.anchor_chain, 0),
    ('serviceroomkey', items.service_key, -20), ('drapetie', items.curtain_tie, 0), ('hammer', things.hammer, 40),
    ('warmclothes', items.warm_coat, 0), ('climbinghook', items.climbing_hook, 12),
    ('theoneamuletphoto', items.amulet_photo, -4), ('nails', things.nails, 0), ('paddles', things.paddles, 0),
    ('planks', things.planks, 0), ('oldvikingaxe', things.axe, 0), ('arrowhead', items.arrowhead, -40),
    ('claw', things.claw, 0), ('lampad', things.oil_lamp, 0), ('vikingpendant', things.locket, 0),
    ('vikingletter', things.old_letter, 0), ('stone', things.pebble, 0),
    ('brownconnector', items.device, 8), ('brownticket', items.ticket, -16, dict(colour=items.GREEN)),
    ('connector', items.plug, -16), ('neonlight', items.neon_tube, -35),
    ('brokendrone', items.drone, 0), ('mcgraycane', items.cane, 24),
    ('roboknightglove', items.gauntlet, 8), ('mirror', items.mirror, 24), ('droneremote', items.remote_control, 0),
    ('ancientmcgrayknife', things.dagger, -40), ('ropeladder', items.rope_ladder, 8), ('drone', items.drone, 0),
    ('ducktape', items.duct_tape, 0), ('wolfpaw', items.wolf_paw, 0), ('archerfigurine', items.archer, 0),
    ('knightfigurine', items.toy_knight, 0), ('fingerprint', items.fingerprint, -12),
    ('heirdiary', items.heir_diary, -8), ('ancientlatch', items.latch, 0), ('picture1', items.painting, 0),
    ('picture2', items.painting, 0, dict(who=items.heir, ground='#7c2a30')), ('weigh', items.weight, 0),
    ('cannon', items.cannon, 0), ('mcgrayfounderphoto', items.founder_photo, 5), ('heircameo', items.cameo, 0),
    ('cemeterygatechip', items.gate_chip, 0), ('mcgraymonogram', items.monogram, 0),
    ('chestofdrawerskey', items.drawer_key, -16),
    ('nanoscrewdriverhandle', items.blunt_handle, -80),
    ('nanoscrewdriver', items.nano_screwdriver, -35), ('stunningdevice', items.stun_device, 0),
    ('jamesticket', items.ticket, -16, dict(colour=items.BLUE)), ('wheelhandle', items.crank, 0),
    ('ordersignet', items.signet, 0), ('bucketofwater', items.bucket, 0),
    ('emptyshield', items.shield, 0, dict(gem=False, crest=False)), ('wire', items.wire, 0),
    ('magnifyingglass', items.magnifier, -42), ('fruitcollector', items.fruit_picker, 24),
    ('mutagenicfruit', items.mutagenic_fruit, 0), ('ringwrench', items.ring_wrench, -38),
    ('powerglobe', items.power_globe, 0), ('helmet', items.helmet, 0), ('mtshield', items.shield, 0),
    ('sword', items.sword, -45), ('eye', items.glass_eye, 0), ('enhancedsword', items.sword, -45, dict(globe=True)),
    ('palm', items.stone_palm, 0))

# What an item becomes: its own name, the picture's, and how it looks then.
CHANGED = (('annabag', 'annabag_1', {}), ('annabag', 'annabag_2', dict(out='purse')), ('annabag', 'annabag_3', {}),
    ('annabag', 'annabag_4', dict(out='device')), ('annaticket', 'annaticket_1', dict(message=True)),
    ('warmclothes', 'climbinghook_2', dict(cut=True)), ('brownconnector', 'connector_1', dict(state='list')),
    ('brownconnector', 'connector_2', dict(state='calling')),
    ('brownconnector', 'jamesconnector_closed', dict(state='shut')),
    ('brownticket', 'brownticket_1', dict(colour=items.GREEN, message=True)),
    ('heirdiary', 'heirdiaryplus2', dict(state='open')), ('heirdiary', 'heirdiaryplus3', dict(state='read')),
    ('heirdiary', 'heirdiaryplus4', dict(state='chip')), ('heirdiary', 'heirdiaryplus5', dict(state='monogram')),
    ('emptyshield', 'mtshield1', dict(crest=False)), ('emptyshield', 'mtshield2', dict(gem=False)),
    ('emptyshield', 'mtshield3', {}))

# What is gathered piece by piece: the item, the thing, how a piece is drawn alone, then each piece and as what it flies
# into the bar. The last one flies as the item itself.
PIECES = (('vikingsymbolhalf1', things.symbol, 'half', dict(vikingsymbolhalf1='',
        vikingsymbolhalf2='vikingsymbolhalf2')),
    ('droneblade22', items.rotor_blades, 'part', dict(droneblade12='droneblade12', droneblade22='')),
    ('mouldingpiece44', items.moulding, 'part', dict(mouldingpiece1='mouldingpiece14',
        mouldingpiece2='mouldingpiece23', mouldingpiece3='mouldingpiece34', mouldingpiece4='')),
    ('crystal33', items.crystal, 'part', dict(crystal1='crystal13', crystal2='crystal23', crystal3='')))

# Plates come in five colours, one after the other; these things would not be seen on theirs.
PLATES = dict(brownconnector=1, brownflashlight=1, ancientmcgrayknife=1, sword=2, stone=2, arrowhead=1,
    nanoscrewdriverhandle=3, droneblade22=2, bucketofwater=0, stunningdevice=3, wolfpaw=0, mcgraycane=0, weigh=3)

ACROSS, ROOM = 12, 66
s = Sheet(100 * ACROSS, 100 * 10)
cells = iter((50 + 100 * (i % ACROSS), 50 + 100 * (i // ACROSS)) for i in range(ACROSS * 10))
plates = {name: i for i, (name, *_) in enumerate(ITEMS + PIECES)} | PLATES


def plate(name, at):
    with s.g(at=at): ui.item_plate(s, plates[name])


def as_wide(at):
    """The bar lays all parts of an item on its middle. So each has to reach as far as the plate, unseen."""
    s.oval(at[0], at[1] + 1.5, 48.5, None, INK, op=.01)


def lay_part(thing, at, room=ROOM, **look):
    """Where it is in the whole thing."""
    w, h, x, y = size_of(thing)
    size = room / max(w, h, math.hypot(w, h) * .8)
    s.lay(thing, at[0] - x * size, at[1] - y * size, size, **look)


def gathered(name, thing, part, pieces):
    at = next(cells)
    with s.g('inv_' + name): waiting(name, thing, at)
    for i, (piece, flying) in enumerate(pieces.items(), 1):
        with s.g('spr_' + piece):
            as_wide(at)
            lay_part(thing, at, high=0, **{part: i})
        if not flying: continue
        there = next(cells)
        with s.g('inv_' + flying):
            waiting(name, thing, there)
            lay_part(thing, there, high=0, **{part: i})


def waiting(name, thing, at):
    plate(name, at)
    with s.g(op=.22): lay_part(thing, at, high=0)


def broken_drone():
    at = next(cells)
    with s.g('inv_brokendrone'):
        plate('brokendrone', at)
        lay_part(items.drone, at, 82, parts='')
    for i, part in ((4, 'ladder'), (2, 'remote'), (3, 'blades')):
        with s.g(f'spr_brokendrone_drone_{i}'):
            as_wide(at)
            lay_part(items.drone, at, 82, parts=part, body=False, high=0)


for name, thing, turn, *look in ITEMS:
    if name == 'brokendrone':
        broken_drone()
        continue
    at = next(cells)
    with s.g('inv_' + name):
        plate(name, at)
        s.fit(thing, *at, ROOM, turn, **dict(*look))
    if name in ('brownconnector', 'jamesconnector'):
        with s.g('anm_' + name):
            for turn in (-14, 14):
                with s.still():
                    as_wide(at)
                    s.lay(items.ringing, at[0] - 30, at[1] - 28, .8, turn)
for one in PIECES: gathered(*one)
things_of = {name: (thing, turn) for name, thing, turn, *_ in ITEMS}
for name, picture, look in CHANGED:
    at = next(cells)
    with s.g('inv_' + picture):
        plate(name, at)
        s.fit(things_of[name][0], *at, ROOM, things_of[name][1], **look)
s.save()
cast.speakers('rm_qvoffice/layers/speakers.svg', 'james', 'brown')
cast.speakers('inv_deploy/speakers.svg', 'shade', 'vozo')

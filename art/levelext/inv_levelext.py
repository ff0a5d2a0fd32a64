"""What lies in the bar in the bonus chapter, each on its plate."""
import items
import ui
from kit import *

# Its name behind inv_ and before ext, the thing, and which way it lies: in five rows, one for each colour of plate,
# so that each thing stands out from its own.
ITEMS = (
    (('step', items.step, 0), ('knife', items.knife, -36), ('winduphandle', items.winding_key, 0),
        ('banishingdagger', items.banishing_dagger, 40), ('clockweight', items.weight, 0),
        ('saturn', items.planet, 0), ('battleax', items.battle_axe, 34), ('goldenkey', items.golden_key, 40),
        ('seeds', items.seeds, 0), ('wax', items.wax, 0), ('mtknightsignet', items.signet, 0),
        ('hallhint', items.hall_drawing, -4), ('matches', items.matches, 0), ('scroll', items.knight_scroll, 0),
        ('jamessconnector', items.james_connector, 0), ('spinner', items.spinner, 0),
        ('bookamulet', items.book_amulet, 0), ('magisterseal', items.magister_seal, 0),
        ('treeamulet', items.tree_amulet, 0)),
    (('screw', items.screw, 24), ('growthaccelerator', items.accelerator, 0), ('glue', items.glue, 0),
        ('cage', items.cage, 0), ('mtrune', items.rune, 0), ('file', items.file, -40),
        ('badgerknob', items.badger_knob, 0), ('leadersnote', items.leader_note, 4),
        ('connectorwithhint', items.james_connector, 0, dict(recipe=True)), ('whitecarp', items.carp, 0),
        ('waterstone', items.water_stone, 0), ('mirrorshard', items.mirror_shard, 0),
        ('ritualdagger', items.dagger, 40), ('cup', items.cup, 0), ('starskymap', items.star_map, -6),
        ('owlamulet', items.owl_amulet, 0), ('connector', items.connector, 14), ('archivist', items.archivist, 0),
        ('silverkey', items.silver_key, 40)),
    (('lemonhalf', items.half_lemon, 0), ('screwdriver', items.screwdriver, 40),
        ('magisternecklace', items.necklace, 0), ('racksmechanism', items.racks_mechanism, 0),
        ('tarredsplinter', items.splinter, 0), ('shovel', items.shovel, 36), ('bronzekey', items.bronze_key, 40),
        ('intricatehilt', items.ornate_hilt, 24), ('lavacrystal', items.lava_crystal, 0),
        ('saturnwithoutring', items.bare_planet, 0), ('paintingminiature', items.bare_miniature, 0),
        ('fireextinguisher', items.extinguisher, 0), ('workersamulet', items.worker_amulet, 0),
        ('cagedecoration2', items.sun_ornament, 0), ('handkerchief', items.handkerchief, 0),
        ('improvisedbrush', items.twig_brush, 30), ('vialwithacid', items.acid, 24),
        ('scrollpiece', items.scroll_piece, 0), ('experimentalconductor', items.conductor, -20)),
    (('wrench', items.wrench, 36), ('thinchain', items.chain, 0), ('waterglass', items.water_glass, 0),
        ('benthands', items.clock_hands, 0), ('elastics', items.elastics, 0),
        ('daggerhandle', items.dagger_handle, 30), ('archivistsbrokenfigurine', items.broken_archivist, 0),
        ('blackcarp', items.black_carp, 0), ('snakeamulet', items.snake_amulet, 0),
        ('archivistsseal', items.archivist_seal, 0), ('cagedecoration', items.moon_ornament, 0),
        ('treeblood', items.blood_cup, 0), ('miniatureandpaints', items.painted_miniature, 0),
        ('earthandmoon', items.earth_and_moon, 0), ('lens', items.lens, 0), ('mtbadge', items.badge, 0),
        ('earthstone', items.earth_stone, 0), ('silkgloves', items.gloves, 0),
        ('steamwaterdrops', items.steam_drops, 0)),
    (('lever', items.lever, 0), ('strawdoll', items.straw_doll, 0), ('explodingbuds', items.buds, 0),
        ('mechanismbase', items.mechanism, 0), ('vintagekey', items.vintage_key, 40),
        ('saturns', items.saturn_ring, 0), ('mechanicalpincers', items.pincers, 30),
        ('firestone', items.fire_stone, 0), ('emptyritualcup', items.ritual_cup, 0), ('toadknob', items.toad_knob, 0),
        ('antihypnosisparchment', items.hypnosis_parchment, 0), ('wallpicture', items.wall_picture, 0)))

# What is gathered piece by piece: its name, and each piece with its place on the plate and its size.
GEARS = ((-15, -15, .42, 'brass', 10), (17, -11, .36, 'copper', 8), (-15, 18, .34, 'silver', 8), (16, 19, .44, 'gold',
    12))
PIECES = (
    ('figurineshards', ((items.archivist_head, 0, -15, .64), (items.archivist_arm, -14, 17, .64),
        (items.archivist_foot, 17, 15, .64))),
    ('gears', [(items.gear, x, y, size, dict(m=m, teeth=teeth)) for x, y, size, m, teeth in GEARS]),
    ('berries', [(items.berries, x, y, .44, dict(part=i)) for i, x, y in ((1, 0, -13), (2, -18, 12), (3, 17, 14))]),
    ('fleurdelis', [(items.lily, 0, 2, .64, dict(half=i)) for i in (1, 2)]),
    ('paint', [(items.paint, x, 2, .5, dict(colour=colour)) for x, colour in zip((-21, 0, 21), items.PAINTS)]),
    ('book', [(items.book_part, x, y, .58, dict(part=i)) for i, x, y in ((1, -16, 6), (2, 2, -2), (3, 19, -8))]))

# What they turn into while something is still to be done inside: the picture, its plate, the thing.
CHANGED = (
    ('archivistext_1', 3, items.archivist, dict(cracks=True)), ('saturnext_2', 2, items.planet, dict(opened=True)),
    ('racksmechanismext_2', 4, items.mechanism, dict(gears=(1, 2, 3, 5))),
    ('scrollext_2', 0, items.knight_scroll, dict(opened=True)), ('paintingminiatureext_2', 2, items.miniature, {}))

ROW = 12
COUNT = sum(map(len, ITEMS))
s = Sheet(100 * ROW, 100 * -(-(COUNT + len(PIECES) + len(CHANGED)) // ROW))


def middle(i): return 50 + i % ROW * 100, 50 + i // ROW * 100


on_plates = [(plate, *row) for plate, rows in enumerate(ITEMS) for row in rows]
for i, (plate, name, thing, turn, *look) in enumerate(on_plates):
    x, y = middle(i)
    with s.g(f'inv_{name}ext'):
        with s.g(at=(x, y)): ui.item_plate(s, plate)
        # What is thin has more room on a round plate.
        w, h, *_ = size_of(thing, **dict(*look))
        s.fit(thing, x, y, 77 if max(w, h) > 2 * min(w, h) else 68, turn, **dict(*look))

for i, (name, pieces) in enumerate(PIECES):
    x, y = middle(COUNT + i)
    with s.g(f'inv_{name}1ext'), s.g(at=(x, y)): ui.item_plate(s, (3, 2, 4, 1, 0, 4)[i])
    # The last one first, so that what is nearest lies above.
    for number in range(len(pieces), 0, -1):
        thing, right, down, size, *look = pieces[number - 1]
        with s.g(f'spr_{name}{number}ext'): s.lay(thing, x + right, y + down, size, **dict(*look))

for i, (name, plate, thing, look) in enumerate(CHANGED):
    x, y = middle(COUNT + len(PIECES) + i)
    with s.g('inv_' + name):
        with s.g(at=(x, y)): ui.item_plate(s, plate)
        s.fit(thing, x, y, 68, **look)
s.save()

"""What lies in the bar, each on its plate. Five plates take turns, so that neighbours differ. The order is such that no
thing is lost on a plate of its own colour."""
import contextlib

import items
import ui
from kit import *

# Its name behind inv_, the thing, which way it lies, and its look.
PAST = (('monsterhorn', items.monster_horn), ('ringwrench_lvl3', items.ring_wrench, -40),
    ('brokensword', items.broken_sword, -45), ('magnifyingglass_lvl3', items.magnifying_glass),
    ('thronefigurine1', items.knight_figurine),
    ('thronefigurine2', items.dragon_figurine), ('chestkey', items.chest_key, 20),
    ('ropeladder_lvl3', items.rope_ladder), ('tapestrycanvas', items.tapestry), ('mtsignet', items.order_ring),
    ('stavesacre', items.stavesacre), ('snailgrass', items.snail_grass), ('crowndecoration', items.half_crown),
    ('shieldemblem', items.tower_emblem), ('bucket_lvl3', items.bucket),
    ('nut', items.nut), ('buckerofwaterwithstavesacre', items.bucket, 0, dict(full=True)),
    ('dirtyspoon', items.large_spoon, -35, dict(on='dirt')), ('crowngem', items.crown_gem), ('spear', items.spear, -45),
    ('monumenttoad', items.toad), ('snailglue', items.large_spoon, -20, dict(on='glue')),
    ('glowinggem', items.glowing_gem), ('freezingsphere', items.freezing_sphere), ('spoon', items.large_spoon, -35),
    ('file_lvl3', items.steel_file, -40), ('chainwithhook', items.chain_with_hook), ('feather', items.helmet_feather),
    ('tombchestshard', items.crystal_shard), ('spherekey', items.sphere_key, 25),
    ('battleaxe', items.battle_axe, 25), ('forceshieldsphere', items.force_sphere), ('bluntsaw', items.old_saw, -20),
    ('tombchestdecoration', items.metal_flower), ('scroll', items.scroll),
    ('closedsphere', items.closed_sphere), ('brokentoad', items.toad, 0, dict(broken=True)))
PRESENT = (('deflatedbuoyring', items.buoy_ring), ('helmsymbol', items.helm_symbol), ('awl', items.awl, -45),
    ('annaticket_lvl3', items.ticket, -16, dict(message=True)), ('flashlight_lvl3', items.flashlight, 35),
    ('footpump', items.foot_pump), ('vintagearrow', items.dial_hand, -40), ('yarn', items.yarn),
    ('elevatorlever', items.lift_lever), ('clockbutton', items.clock_button),
    ('net', items.net), ('liftmansymbol', items.liftman_badge), ('harpoon', items.harpoon, 25), ('acid', items.acid),
    ('harpoonarrow', items.harpoon_arrow, -45),
    ('scrub', items.hard_brush, -12), ('chessseahorse', items.chess_seahorse), ('artistamulet', items.artist_amulet),
    ('chessfigurine', items.chess_captain), ('captaincap', items.captain_cap),
    ('goldknob', items.gold_knob), ('monograma', items.letter_a), ('monogramg', items.letter_g),
    ('marineamulet', items.marine_amulet), ('marinecrown', items.sea_crown),
    ('darkannabrooch', items.dark_brooch), ('trident', items.trident, 30), ('newspapercutting', items.newspaper),
    ('suitcasekey', items.suitcase_key), ('captainsignetring', items.captain_ring),
    *((f'woodpanelpiece{i}', items.panel_piece, 0, dict(which=i)) for i in (1, 2, 3)),
    ('darkannafolder', items.folder), ('fishingnet', items.full_net),
    ('shipsymbol', items.ship_symbol), ('jamesconnector_lvl3', items.james_connector))
# What some of them turn into, on the same plate.
LATER = (('scroll', 1, items.scroll, dict(shows='herb')), ('scroll', 3, items.scroll, dict(shows='snail')),
    ('scroll', 4, items.scroll, dict(shows='tomb')), ('scroll', 5, items.scroll, dict(shows='throne')),
    ('closedsphere', 1, items.closed_sphere, dict(awake=True)), ('darkannafolder', 1, items.folder, dict(open=True)))
# Gathered one by one, and seen in their places: the plate, the whole, a piece, how it is told which, and how many.
GATHERED = (('ironheart', 4, items.iron_heart, items.heart_piece, 'which', 5),
    ('krakententacle', 3, items.kraken, items.tentacle, 'which', 4),
    ('phonesign', 1, items.phone_sign, items.phone_sign, 'half', 2))
# Small, beside what holds them.
HELD = (('scroll_bag', items.stavesacre), ('scroll_paper', items.throne_drawing),
    ('darkannafolder_key', items.suitcase_key), ('darkannafolder_paper', items.newspaper))
# Carried in a larger picture: the plate, the thing, its look and how large.
LARGE = (('throneroomdrawing', 2, items.throne_drawing, {}, 126),
    ('connectorwithhint', 1, items.james_connector, dict(shows='photo'), 190))

ACROSS, ROWS = 10, 13
s = Sheet(100 * ACROSS, 100 * ROWS + 140)
places = iter(range(ACROSS * ROWS))
plates = {}


def middle():
    """Of the next place on the sheet."""
    row, column = divmod(next(places), ACROSS)
    return 50 + column * 100, 50 + row * 100


@contextlib.contextmanager
def place(name, plate=None):
    x, y = middle()
    with s.g(name):
        if plate is None: s.oval(x, y, 48.5, None, '#000000', op=.02)  # as large as the plate that it will lie on
        else:
            with s.g(at=(x, y)): ui.item_plate(s, plate)
        yield x, y


def lay(thing, x, y, turn=0, within=None, **look):
    """In the middle, or where it belongs `within` something. What is thin may reach nearer to the rim."""
    w, h, mx, my = size_of(within) if within else size_of(thing, **look)
    size = (66 + 14 * (1 - min(w, h) / max(w, h))) / max(w, h, math.hypot(w, h) * .8)
    c, i = math.cos(math.radians(turn)), math.sin(math.radians(turn))
    s.lay(thing, x - (mx * c - my * i) * size, y - (mx * i + my * c) * size, size, turn, **look)


def item(plate, name, thing, turn=0, look={}):
    plates[name] = plate
    with place('inv_' + name, plate) as at: lay(thing, *at, turn, **look)


for bar in PAST, PRESENT:
    for plate, one in enumerate(bar): item(plate, *one)
for name, number, thing, look in LATER:
    with place(f'inv_{name}{number}', plates[name]) as at: lay(thing, *at, **look)
for name, plate, whole, piece, which, many in GATHERED:
    with place(f'inv_{name}{many}{many}', plate) as there, s.g(op=.3): lay(whole, *there)
    for i in range(1, many + 1):
        with s.g(f'spr_{name}{i}{many}'):  # where it belongs on the plate
            s.oval(*there, 48.5, None, '#000000', op=.02)
            lay(piece, *there, within=whole, **{which: i})
        if i < many:
            with place(f'inv_{name}{i}{many}', plate) as at: lay(piece, *at, **{which: i})
for name, thing in HELD:
    with place('spr_' + name) as (x, y): s.fit(thing, x - 24, y + 24, 34)
with place('inv_unloadedharpoon', 0) as at: lay(items.gun, *at, 25, items.harpoon)
for i, part in enumerate((items.gun_line, items.gun_arrow)):
    with place(f'spr_unloadedharpoon_{i + 1}') as at: lay(part, *at, 25, items.harpoon)
# Something can be done inside these: their plus shines now and then.
for name in ('scroll', 'brokentoad', 'closedsphere', 'fishingnet', 'unloadedharpoon', 'darkannafolder',
        'jamesconnector_lvl3'):
    x, y = middle()
    with s.g(f'anm_{name}_plus_light'):
        for op in (.1, .95):
            with s.still(): s.glow(x, y, 30, 30, '#ffe9a0', op)
# Its screen changes on its plate.
for name, shows in (('anm_jamesconnector_lvl3_1', 'search'), ('inv_jamesconnector_lvl3_2', 'list')):
    with place(name) as at: lay(items.james_connector, *at, shows=shows)
for i, (name, plate, thing, look, size) in enumerate(LARGE):
    with place(f'obj_{name}_inv', plate) as at: lay(thing, *at, **look)
    with s.g(f'obj_{name}_big'):
        x, y = 100 + 200 * i, 100 * ROWS + 70
        # It fills the area that the scene file gives it, or it would be stretched.
        s.p([(x - 100, y - 70), (x + 100, y - 70), (x + 100, y + 70), (x - 100, y + 70)], '#000000', op=.02)
        s.fit(thing, x, y, size, **look)
s.save()

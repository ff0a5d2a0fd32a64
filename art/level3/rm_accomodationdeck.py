"""The hall of the deck below. A ghost of a kraken sits before the cabin door and holds the chandelier."""
import accomodationdeck as hall
import items
import linerdeck as deck
import things
from places import *

s = Place(deck.COLOURS, (330, 88, 1036, 452), (683, 282), 900, seed=6)
# Where each thing stands, and how much smaller than in its close-up.
STATUE, PICTURE, DOOR = ((432, 342), .46), ((924, 236), .4), ((683, 342), .46)
CHAIR, LAMP, KRAKEN = ((890, 538), .5), ((490, 566), .5), ((683, 352), 1)
LIFT = s.strip(262)
SHADE = ['#060410', '#0b0716', '#100b1d', '#171127', '#1f1833', '#2a2142']  # what is near and dark


def seen(name, place, *draw):
    """What changes in a close-up, seen from afar."""
    with s.g('spr_accomodationdeck_zz_' + name), hall.far(s, *place):
        for one in draw: one(s)


def lift():
    """The way up, on the left wall."""
    with s.g('grm_accomodationdeck_linerdeck'):
        with s.wall(10, 8), s.g(at=(LIFT, 330), scale=.5):
            s.p(rect(-170, -80, 90, 240), s.slant(s.t('wood', .9), s.t('wood', .5)), s.t('gold', .6), 5)
            deck.gate(s, False)
            s.p(rect(-90, -146, 10, -92), s.t('gold', .7), s.t('gold', .02), 3)
            s.p('M-62 -104L-40 -134L-18 -104Z', s.m['dark'])


def backdrop():
    with s.g('rm_accomodationdeck'):
        s.shell('wood', 'parquet', 'coffers', ceiling_size=118)
        with s.quiet(.2, .7):
            porthole(s, s.strip(1130), 250, 44)
            for x in (560, 806): column(s, x, 462, 364, 34, 'wood', gold=True)
        lift()
        with s.g('gzz_accomodationdeck_statue_lvl3'), hall.far(s, *STATUE):
            hall.slab_frame(s)
            hall.king(s)
        with s.g('gzz_accomodationdeck_picture_lvl3'), hall.far(s, *PICTURE):
            with s.g('gho_accomodationdeck_thefalloftitan'): hall.titan(s)
        with s.g('gzz_accomodationdeck_darkannaroomdoor'), hall.far(s, *DOOR):
            hall.door_frame(s)
            with s.g('grm_accomodationdeck_darkannaroom'): hall.cabin_behind(s)
        carpet(s, 683, 690, 620, 210, 'cloth2')
        table(s, 1034, 486, 76, 62, 44)
        with s.g('gzz_accomodationdeck_armchair'), hall.far(s, *CHAIR):
            hall.captain(s)
            hall.closed_hand(s)
            with s.g(at=(-200, 176), turn=-12, scale=.24): hall.crew_photo(s)
        for x in (560, 806): wall_lamp(x)
        for x, tall in ((44, 330), (1330, 300)): plant(s, x, 800, tall, 'palm', mat=SHADE)
        s.finish()


def wall_lamp(x):
    """They burn again since the ship has guests."""
    s.wire(f'M{x} 262V246', 5, 'brass')
    s.solid(f'M{x - 12} 214H{x + 12}L{x + 8} 246H{x - 8}Z', '#ffe39a')
    s.glow(x, 228, 120, 130, s.m['lamp'][3], .7)


def statue():
    with s.g('spr_accomodationdeck_zz_statue_unloadedharpoon'): s.lay(items.gun, 366, 470, .66, 62)
    seen('statue_lvl3_hand', STATUE, hall.grip)
    seen('statue_lvl3_monogramg', STATUE, lambda s: s.lay(items.letter_g, 84, 8, .4, high=0))
    seen('statue_lvl3_phonesign12', STATUE, lambda s: s.lay(items.phone_sign, 112, 8, .4, high=0, half=1))
    seen('statue_lvl3_hand_closed_1', STATUE, hall.fist)
    seen('statue_lvl3_crown', STATUE, hall.crown_on)
    seen('statue_lvl3_hand2', STATUE, hall.trident_in)
    seen('statue_lvl3_sea_amulet', STATUE, hall.amulet_on)
    seen('statue_lvl3_hand_open_1', STATUE, hall.open_hand)
    seen('statue_lvl3_statue_part_1', STATUE, lambda s: hall.king_as_door(s, 104, None))


def others():
    seen('picture_lvl3_coralls', PICTURE, hall.corals)
    with s.g('spr_accomodationdeck_zz_picture_lvl3_bottle'): s.lay(items.acid, 1030, 402, .5)
    seen('darkannaroomdoor_door', DOOR, hall.door_leaf)
    seen('darkannaroomdoor_handle', DOOR, hall.knob_on)
    for i, which in ((1, (1,)), (2, (2,)), (4, (3, 4))):
        seen(f'darkannaroomdoor_lock_part_{i}', DOOR, lambda s, which=which: hall.lock_tentacles(s, which))
    with s.g('spr_accomodationdeck_zz_darkannaroomdoor_hardbrush'): s.lay(items.hard_brush, 768, 450, .5, -20)
    seen('armchair_hat', CHAIR, hall.cap_on)
    seen('armchair_head_after', CHAIR, hall.open_coat)
    seen('armchair_kraken_part', CHAIR, lambda s: s.lay(items.tentacle, -50, 40, .9, high=0, which=4))
    seen('armchair_chess_figure', CHAIR, lambda s: s.lay(items.chess_captain, 28, 62, .8, high=0))
    seen('armchair_hand_after', CHAIR, hall.ring_hand)
    seen('armchair_door_part', CHAIR, lambda s: s.lay(items.panel_piece, 146, 24, 1, high=0, which=1))


def lamp():
    with s.g('anm_accomodationdeck_candelier'):
        for lean in (-3, -2, 0, 2, 3, 2, 0, -2):
            with s.still(), s.g(at=(683, 34), turn=lean): chandelier(s, 0, 0, 190, 96, 8)
    for name in ('gzz_accomodationdeck_chandelier', 'obj_accomodationdeck_zz_chandelier'):
        with s.g(name), hall.far(s, *LAMP): hall.fallen(s)
    seen('chandelier_obeckt', LAMP, lambda s: s.lay(items.tentacle, -150, 110, 1.3, high=0, which=3))
    seen('chandelier_hat', LAMP, lambda s: s.lay(items.captain_cap, 170, 110, 1.1))


def film(name, *looks):
    """Of the kraken: a still for each look."""
    with s.g('vid_accomodationdeck_craken_' + name):
        for look in looks:
            with s.still(), hall.far(s, *KRAKEN, 1):
                harpoon = look.pop('harpoon', False)
                hall.ghost(s, **look)
                if harpoon: struck()


def struck():
    """The harpoon's arrow has come from our side."""
    s.glow(-6, -84, 90, 80, '#ffffff', .9)
    s.lay(items.harpoon_arrow, 44, -34, 1.5, -130)
    s.p('M-6 -84l-34 -34M-6 -84l2 -50M-6 -84l-50 4M-6 -84l-30 34M-6 -84l40 -36', 'none', '#ffffff', 5)


SWAYS = 0, .3, .6, .3, 0, -.3, -.6, -.3  # small steps: its arms are not to be seen twice


def kraken():
    film('start', dict(op=.1), dict(op=.4, wave=.6), dict(op=.8, wave=-.6, angry=True), dict(op=.8))
    film('idle', *(dict(wave=wave) for wave in SWAYS))
    film('hh', dict(), dict(wave=2, angry=True), dict())
    film('use_net', *(dict(net=net, wave=wave, angry=True) for net, wave in zip(in_steps(.2, 1), (.6, 0, -.6, 0) * 2)))
    film('net_idle', *(dict(net=1, wave=wave) for wave in SWAYS))
    film('net_hh', dict(net=1), dict(net=1, wave=2, angry=True), dict(net=1))
    film('dead', dict(net=1, harpoon=True, angry=True), dict(net=1, harpoon=True, op=.5, wave=.6), dict(op=.25, wave=2),
        dict(op=.04, wave=2))


def place():
    backdrop()
    with s.g('anm_accomodationdeck_haze_light'): s.glow(683, 500, 560, 90, '#aab2ee', .4)
    statue()
    others()
    lamp()
    kraken()
    with s.g('spr_accomodationdeck_replace_morph_item'): s.lay(hall.rat, 1070, 560, .7)
    with s.g('spr_accomodationdeck_collect_morph_item'): s.lay(things.crab, 1070, 560, .7)
    s.save()


if __name__ == '__main__': place()
